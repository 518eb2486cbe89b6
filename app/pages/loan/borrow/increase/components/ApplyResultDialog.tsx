/*
 * Presents the outcome of an application and decides where the member goes next. `show` on the
 * dialog's ref supplies the content, and `result` picks the success or the refusal text.
 * `lastCountResult` changes the button's title and target, and makes the close mark leave the page
 * too.
 */
import { Celebration } from 'app/assets/loan/home/offers'
import RNBridge, { type Navigation } from 'app/bridge'
import { numberFont, wholeNaira } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text } from 'design-kit'
import { CardText, CardTitle, CentredCard } from '../../../components/CentredCard'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import { backToLoanHome } from '../../../credit/loanHome'
import type { ApplyResult } from '../service'

interface ApplyResultProps {
  /**
   * The caller opens the dialog through this ref and passes the decision with it.
   */
  ref: DialogRef<ApplyResult>
  navigation: Navigation
  /** The close mark was pressed. */
  closeCallBack?: () => void
}

const Orange = ({ variant, children }: { variant: 'fontT1' | 'fontT2'; children: string }) => (
  <Box backgroundColor="colorAssistBackground" borderRadius="borderRadiusX3" padding="spacingX3">
    <Text variant={variant} color="colorAssist" textAlign="center">
      {children}
    </Text>
  </Box>
)

/** The decision on a higher limit. After the last application of the month its button opens the tasks that raise it. */
export function ApplyResultDialog({ ref, navigation, closeCallBack }: ApplyResultProps) {
  // There is no content before the first `show`, so the empty object lets the defaults below
  // apply.
  const { visible, content = {}, hide } = useDialog(ref)
  const { result, increaseQuota = 0, validityPeriod = 0, expectedIncreaseAmount = 0, lastCountResult } = content
  const accent = useLoanAccent()

  // Serves the close mark only; going back merely hides the dialog and leaves the form open, even
  // after the last application.
  function close() {
    closeCallBack?.()
    hide()
    if (lastCountResult) RNBridge.pop(navigation)
  }

  function goOn() {
    hide()
    // Replaces the form, so that going back from the tasks does not return to it.
    if (lastCountResult) return navigation.replace('FinanceManager')
    RNBridge.pop(navigation)
    void backToLoanHome()
  }

  // The hint about the expected amount compares wish and grant: 2,000,000 wished and 500,000
  // granted shows it, an equal grant does not. After a refusal without an `increaseQuota` the
  // grant counts as 0, so a positive wish shows it too.
  return (
    <CentredCard visible={visible} onClose={close} onBack={hide}>
      {result ? (
        <>
          <Box style={{ marginTop: px(-64) }}>
            <Celebration />
          </Box>
          <CardTitle>Your Loan Amount has increased</CardTitle>
          <Flex justifyContent="center" flexWrap="wrap" gap="spacingX3" marginTop="spacingX4">
            <Text style={numberFont(px(32), accent)}>+{wholeNaira(increaseQuota)}</Text>
            {validityPeriod > 0 && <Orange variant="fontT1">{`Expired in ${validityPeriod} days`}</Orange>}
          </Flex>
          <CardText>
            Total increase from {wholeNaira(content.beforeCreditSum)} to {wholeNaira(content.afterCreditSum)}
          </CardText>
        </>
      ) : (
        <>
          <IconFont name="warningFilled" size={px(56)} color={palette.orange} style={{ alignSelf: 'center' }} />
          <CardTitle>Sorry</CardTitle>
          <CardText>After credit assessment, you cannot get a higher amount for now</CardText>
        </>
      )}
      <Box marginVertical="spacingX6">
        {expectedIncreaseAmount > increaseQuota && (
          <Orange variant="fontT2">Borrow and repay on time for expected amount</Orange>
        )}
      </Box>
      <LoanButton title={lastCountResult ? 'Check Amount Increase Tasks' : 'Borrow Now'} onPress={goOn} />
      {!result && !lastCountResult && (
        <CardText style={{ color: accent }}>please keep borrowing and repay on time</CardText>
      )}
    </CentredCard>
  )
}
