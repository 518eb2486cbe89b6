/*
 * Shows a plan for reading only: a card with the name, amount, frequency and period of a target,
 * and a line about where its deposits are taken from. Both get their values as props and keep no
 * state; a tap on the line's icon opens the full explanation in an alert.
 */
import { Card } from 'app/components'
import { getAmountWithCurrency, twoDigits } from 'app/utils'
import { Flex, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { Line } from '../components/parts'
import { dayText } from './PlanFields'

interface PlanSummaryProps {
  name?: string
  /** In minor units. */
  amount?: number
  /**
   * If it is missing or empty, the card has no frequency line, whereas a missing name or amount
   * shows two dashes.
   */
  schedule?: string
  start?: number
  end?: number
}

export const PlanSummary = ({ name, amount, schedule, start, end }: PlanSummaryProps) => (
  <Card backgroundColor="colorBackgroundGray" paddingHorizontal="spacingX6" paddingVertical="spacingX2">
    <Line label="Target Name" value={name || '--'} />
    <Line label="Target Amount" value={amount ? getAmountWithCurrency(amount) : '--'} />
    {!!schedule && <Line label="Frequency" value={schedule} />}
    <Line label="Period" value={`${dayText(start) || '--'} - ${dayText(end) || '--'}`} />
  </Card>
)

const DEDUCTIONS =
  'For each scheduled deposit of your Target Savings, we will initially deduct funds from your Kovalo Balance.\n\n If your Kovalo Balance is insufficient, the deduction will then be made from your Tillora account.\n\n Please ensure adequate funds in these accounts for smooth transactions.'

/** The account for the scheduled deposits, and their hour if it is known. */
export function DeductionLine({ saveHour }: { saveHour?: number }) {
  const { colors } = useTheme()
  // The comparison is with undefined because 0 is a valid hour: 0 gives " at 00:00", 9 gives " at
  // 09:00", and a missing hour adds nothing.
  const hour = saveHour === undefined ? '' : ` at ${twoDigits(saveHour)}:00`
  return (
    <Flex gap="spacingX2" marginTop="spacingX4">
      <Text variant="fontT2" color="colorTextAssist" flexShrink={1}>
        {`Taken from Kovalo Balance or Tillora${hour}`}
      </Text>
      <IconFont
        name="InformationOutline"
        size={px(14)}
        color={colors.colorTextAssist}
        accessibilityLabel="About deductions"
        onPress={() => Modal.alert({ content: DEDUCTIONS, okText: 'OK' })}
      />
    </Flex>
  )
}
