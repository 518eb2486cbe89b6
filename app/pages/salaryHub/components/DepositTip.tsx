/*
 * Renders the strip about saving part of the month's salary, in one of two forms: praise with the
 * amount saved, or a suggestion with a button. Both open the same dialog, which shows the account
 * number and a suggested amount and offers to copy the number. Opening it also posts a record to
 * the back-end, whose result never reaches the user.
 */
import RNBridge from 'app/bridge'
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { VXButton, VXStyleSheet } from 'app/components'
import { numberFont, numToCents, rateFmt, shortNaira } from 'app/utils'
import { Box, Flex, IconFont, Modal, palette, px, Text, Toast } from 'design-kit'
import { showSuggestAmount } from '../model'
import { postDepositRecord, type SalaryInfo } from '../service'

function copyNumber(accountNumber: string | undefined) {
  RNBridge.logClickEvent('SalaryHub_AddMoneyPop_Copy_Click')
  // Shared by both ways to fail: no account number to copy, and a clipboard call that rejects.
  const tellCopyFailed = () => Toast.failed({ content: 'copy failed, please try again' })
  if (!accountNumber) return void tellCopyFailed()
  // Failure is the second argument of then, not a later catch, so it answers only a failed copy
  // and not an error raised while showing the success toast.
  tryCopyToClipboard(accountNumber).then(() => Toast.success({ content: 'copy successful' }), tellCopyFailed)
}

const Line = ({ label, value }: { label: string; value: string }) => (
  <Flex justifyContent="space-between">
    <Text variant="fontT2" color="colorTextNormal">
      {label}
    </Text>
    <Text color="colorTextMain" style={styles.value}>
      {value}
    </Text>
  </Flex>
)

/** Shows the account for the deposit, and reports to the back-end that it was shown. */
function depositRecord(info: SalaryInfo) {
  RNBridge.logClickEvent('SalaryHub_AddMoney_Click')
  RNBridge.logViewEvent('SalaryHub_AddMoneyPop_View')
  Modal.alert({
    title: 'Add Money',
    okText: 'Copy Number',
    content: (
      <Box
        alignSelf="stretch"
        backgroundColor="colorBackgroundGray"
        borderRadius="borderRadiusX6"
        padding="spacingX6"
        gap="spacingX6"
      >
        <Line label="Account Number" value={info.accountNumber || '--'} />
        <Line label="Suggested Amount" value={showSuggestAmount(info)} />
      </Box>
    ),
    // Copies the number from the info the dialog was opened with, the same one it displays, even
    // if the record is refreshed meanwhile.
    onPress: () => copyNumber(info.accountNumber),
  })
  // Sent without waiting, after the dialog is up. The empty catch keeps a failed report from
  // becoming an unhandled rejection.
  postDepositRecord().catch(() => {})
}

/** The amount saved from this month's salary, or a suggestion to save. */
export function DepositTip({ info }: { info: SalaryInfo }) {
  // A salary of 0 counts as none. An undefined hasDeposit means it is not known which form fits,
  // so neither is shown; false leads to the suggestion.
  if (!info.monthlySalary || info.hasDeposit === undefined) return null
  if (info.hasDeposit) {
    return (
      <VXButton hitExpand={0} pressedAlpha={0.6} onAction={() => depositRecord(info)}>
        <Flex style={styles.row}>
          <Text variant="fontT2" color="colorTextMain" flex={1}>
            Good job! You saved{' '}
            <Text color="colorPrimary" style={styles.saved}>
              {`${info.depositAmount === undefined ? '₦--' : shortNaira(info.depositAmount)}(${rateFmt(info.depositRate) || '--%'})`}
            </Text>{' '}
            from your salary this month. You're quite the salary management pro!
          </Text>
          <IconFont name="ArrowRight" size={px(16)} color={palette.slate} />
        </Flex>
      </VXButton>
    )
  }
  // The rate here uses ??, so a suggested 0 is shown as 0% and only a missing one as --%.
  return (
    <Flex style={styles.row}>
      <Text variant="fontT2" color="colorTextMain" flex={1}>
        Deposit {numToCents(info.suggestedDepositRate) ?? '--'}% of your salary into Kovalo and earn higher returns.
      </Text>
      <VXButton pressedAlpha={0.8} onAction={() => depositRecord(info)}>
        <Box backgroundColor="colorPrimary" style={styles.pill}>
          <Text variant="fontT2_M" color="colorTextWhite">
            Add Money
          </Text>
        </Box>
      </VXButton>
    </Flex>
  )
}

const styles = VXStyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  saved: numberFont(12),
  value: numberFont(14),
  pill: { height: 24, borderRadius: 12, paddingHorizontal: 10, justifyContent: 'center' },
})
