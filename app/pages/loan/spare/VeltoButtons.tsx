/*
 * Lays out a borrow and a pay button, side by side or stacked, and hands each press to the
 * caller's callback.
 */
import { Box, Flex } from 'design-kit'
import { LoanButton } from '../components/LoanButton'

/** The two buttons of a view that shows the card credit and the cash loans together. */

interface Actions {
  onBorrow: () => void
  onPayWithVelto: () => void
}

/**
 * Shows both buttons whatever accounts exist, at equal width.
 */
export const HorizontalBtnLayout = ({ onBorrow, onPayWithVelto }: Actions) => (
  <Flex gap="spacingX6">
    <LoanButton flex={1} type="secondary" title="Pay with Velto" onPress={onPayWithVelto} />
    <LoanButton flex={1} title="Borrow" onPress={onBorrow} />
  </Flex>
)

/**
 * A flag left out hides its button, so without flags the box is empty.
 */
export const VerticalBtnLayout = (props: Actions & { hasCashLoanAccount?: boolean; hasVeltoAccount?: boolean }) => (
  <Box gap="spacingX6">
    {props.hasCashLoanAccount && <LoanButton title="Borrow" onPress={props.onBorrow} />}
    {props.hasVeltoAccount && <LoanButton type="secondary" title="Pay with Velto" onPress={props.onPayWithVelto} />}
  </Box>
)
