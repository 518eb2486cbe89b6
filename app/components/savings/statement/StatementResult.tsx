/*
 * Tells the member that the request went through and where the statement will arrive, with one
 * button that pops the screen. It sends and checks nothing itself: the product and the address are
 * shown just as they are passed in.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Box, Button, px, Text, useStatusBarHeight } from 'design-kit'
import { ResultPicture } from '../../orders/ResultPicture'
import { SavingsPage } from '../SavingsPage'

interface StatementResultProps {
  /**
   * Used only by the button, to pop this screen.
   */
  navigation: Navigation
  /** As in "Your … statement". */
  product: string
  /**
   * Shown in the primary colour inside the sentence. When it is absent, that part stays empty and
   * the words around it do not change.
   */
  email?: string
}

/** Replaces a `StatementForm` after its request was accepted. */
export const StatementResult = ({ navigation, product, email }: StatementResultProps) => (
  <SavingsPage isUseCustomNav viewStyle={{ paddingTop: useStatusBarHeight() + px(96) }}>
    <Box alignItems="center" gap="spacingX6" marginBottom="spacingX18">
      <ResultPicture name="success" size={48} />
      <Text variant="fontT4_M" color="colorTextMain">
        Submit Successful
      </Text>
      <Text variant="fontT3" color="colorTextMain" textAlign="center" lineHeight={px(20)}>
        {`Your ${product} statement will be sent to your email address `}
        <Text color="colorPrimary">{email}</Text>
        {' within 24 hours.'}
      </Text>
    </Box>
    <Button block title="Confirm" onPress={() => RNBridge.pop(navigation)} />
  </SavingsPage>
)
