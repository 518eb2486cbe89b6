/*
 * Collects an amount and a purpose, sends them as an application for a higher limit and shows the
 * decision in a dialog. The monthly allowance is loaded beside the form and serves two ends: it
 * tells the member how many tries are left, and it reveals whether an application without a reply
 * was counted. Picking a purpose and applying share one `run`. Local checks come first, so an
 * incomplete form sends nothing.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { Card } from 'app/components'
import { dataOf, isVerdict, toastFailure, useLoad } from 'app/request'
import { decimalToCents, useOneAtATime } from 'app/utils'
import { ErrorText, Flex, IconFont, Input, palette, px, Text } from 'design-kit'
import { useRef, useState } from 'react'
import { Keyboard, Pressable } from 'react-native'
import { LoanButton } from '../../components/LoanButton'
import type { DialogControls } from '../../components/useDialog'
import { GreyBorrowPage } from '../components/GreyBorrowPage'
import { ApplyResultDialog } from './components/ApplyResultDialog'
import { type ApplyResult, applyNeedForLoan, queryCreditIncrease, queryNeedForLoan, readDialogPop } from './service'

/** What is wrong with a wished increase, in minor units. */
function amountMessageOf(amount: number) {
  // Both limits are themselves allowed: ₦500 is 50,000 minor units and passes, ₦499.99 is 49,999
  // and gets the second message, and ₦50,000 is 5,000,000 and passes. An empty string means that
  // the amount is fine.
  if (amount <= 0) return 'This item must be filled in'
  if (amount < 50_000) return 'We recommend to enter amount higher than ₦500'
  return amount > 5_000_000 ? 'We recommend to enter amount less than ₦50,000' : ''
}

const Message = ({ children }: { children: string }) => (
  <ErrorText role="alert" marginTop="spacingX3" marginLeft="spacingX8">
    {children}
  </ErrorText>
)

/** Asks for a higher cash-loan limit. */
export default function LoanAmountApply({ navigation }: { navigation: Navigation }) {
  // Undefined until the member types, which keeps the error hidden on a fresh form; an empty
  // string means that the field was touched.
  const [typed, setTyped] = useState<string>()
  const [usageOfLoan, setUsageOfLoan] = useState('')
  const [lacksPurpose, setLacksPurpose] = useState(false)
  const dialog = useRef<DialogControls<ApplyResult>>(null)
  const { run } = useOneAtATime()
  // Only the first group of the reply is used for the picker.
  const purposes = useLoad(async () => (await queryNeedForLoan()).data?.[0]?.values ?? [], { onFailure: toastFailure })
  const allowance = useLoad(() => queryCreditIncrease().then(dataOf))
  const expectedIncreaseAmount = decimalToCents(typed)
  const amountMessage = amountMessageOf(expectedIncreaseAmount)
  const applicationsLeft = allowance.data?.residueApplyNumber

  async function choosePurpose() {
    // If the purposes have not loaded yet, or failed to, the press itself loads them again.
    const options = purposes.data ?? (await purposes.reload())
    // Options without a `keyText` are dropped, as the empty array adds nothing to the flattened
    // list.
    const listData = options?.flatMap(option => option?.keyText ?? []) ?? []
    if (!listData.length) return
    Keyboard.dismiss()
    const picker = { listData, selectedIndex: 0, title: 'Usage of Loan Amount' }
    // If the picker rejects, the lines below are skipped and the press handler swallows the
    // rejection, so the earlier choice and any warning stay.
    setUsageOfLoan(await RNBridge.showCommonPopViewWithArray(picker))
    setLacksPurpose(false)
  }

  /** Each application uses up one of the allowed ones, so the form must be filled in again for another. */
  function clear() {
    setTyped(undefined)
    setUsageOfLoan('')
  }

  async function apply() {
    // Turns an untouched field into an empty one, because the message is only shown once `typed`
    // is defined.
    if (amountMessage) return setTyped(typed ?? '')
    if (!usageOfLoan) return setLacksPurpose(true)
    Keyboard.dismiss()
    await behindHostLoader(async () => {
      // Not awaited yet, so that `finally` below can call `allowance.doubt` on success and on
      // failure alike.
      const application = applyNeedForLoan({ expectedIncreaseAmount, usageOfLoan })
      const result = dataOf(await application.finally(allowance.doubt))
      // Comes after `dataOf`, so a failed application leaves the form as it was filled in.
      clear()
      void allowance.refresh()
      dialog.current?.show(result)
      // A failure here is swallowed, since the decision is already on screen and `onFailed` would
      // otherwise treat the whole application as failed.
      if (result.result) await readDialogPop({ type: 'quotaChange' }).catch(() => {})
    }, 'Application in progress, \nPlease wait')
  }

  /** Without a reply, the application may still have counted: the number of applications left shows it. */
  async function onFailed(error: unknown) {
    // A verdict is an answer, so there is no need to work out whether the application arrived.
    if (isVerdict(error)) {
      void allowance.refresh()
      return toastFailure(error)
    }
    // Infinity stands for an unknown number, which makes the next test report the failure instead
    // of claiming success.
    const left = (await behindHostLoader(allowance.refresh))?.residueApplyNumber ?? Infinity
    // `applicationsLeft` is the number from the render in which Apply was pressed. With 3 before
    // and 2 now the application has counted; with 3 still left it has not, and the error is shown.
    // If the earlier number was unknown, 0 takes its place and the error is shown as well.
    if (left >= (applicationsLeft ?? 0)) return toastFailure(error)
    clear()
    RNBridge.showLongToast('Application submitted. Please check your loan limit for the result.')
  }

  return (
    <GreyBorrowPage useScroll avoidsKeyboard title="Amount Apply">
      <Card gap="spacingX6" marginTop="spacingX6">
        <Input.Amount
          label="Expected Loan Amount Increase"
          placeholder="Enter 500 - 50,000"
          fontFamily="KovaloNum-Bold"
          payButton={false}
          wingBlank={false}
          value={typed ?? ''}
          onChangeText={setTyped}
        />
      </Card>
      {typed !== undefined && !!amountMessage && <Message>{amountMessage}</Message>}
      <Card gap="spacingX6" marginTop="spacingX6">
        <Text variant="fontT3" color="colorTextMain">
          Need for Loan
        </Text>
        <Pressable accessibilityRole="button" hitSlop={12} onPress={() => void run(choosePurpose).catch(() => {})}>
          <Flex>
            <Text variant="fontT4" color={usageOfLoan ? 'colorTextMain' : 'colorTextDisable'} flex={1}>
              {usageOfLoan || 'Please select'}
            </Text>
            <IconFont name="down" size={px(18)} color={palette.grey} />
          </Flex>
        </Pressable>
      </Card>
      {lacksPurpose && <Message>This item must be selected</Message>}
      <LoanButton title="Apply" marginTop="spacingX16" onPress={() => void run(() => apply().catch(onFailed))} />
      {applicationsLeft !== undefined && (
        <Text variant="fontT2" color="colorTextNormal" textAlign="center" marginVertical="spacingX6">
          Note: You can apply <Text color="colorAssist">{applicationsLeft}</Text> times in this month
        </Text>
      )}
      <ApplyResultDialog ref={dialog} navigation={navigation} />
    </GreyBorrowPage>
  )
}
