import { Card } from 'app/components'
import { LOAN_PRODUCT } from 'app/constants'
import { useLoad } from 'app/request'
import { decimalToCents, getAmountWithCurrency, payableNaira, useToday } from 'app/utils'
import { Box } from 'design-kit'
import { useEffect } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { openRepaymentPreview, uploadLocation, useRepayCheckout } from '../checkout'
import { AmountField } from '../components/AmountField'
import { Line, Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { debtOf, toastRepayFailure } from '../model'
import { isBelowMinimum, judgeAmount } from '../repay/model'
import { useChosen } from '../useChosen'
import { DeviceStatusHeader, TempUnlockHintView } from './components/daily'
import { ProgressBar } from './components/ProgressBar'
import { calcTempUnlockDays, dayCount, mostTempUnlockDays, recalculateRepayAmount, toWholeNaira } from './model'
import { createMobileInstallmentRepayOrder, PHONE, queryMobileInstallmentRepaymentInfo } from './service'

/** Repays a financed phone by amount. Where the loan allows it, a part payment unlocks the phone for some days. */
export default function MobileInstallmentRepayHome() {
  // A debt grows by the day.
  const load = useLoad(() => queryMobileInstallmentRepaymentInfo().then(debtOf), { key: useToday(), keepsFresh: true })
  const checkout = useRepayCheckout({
    create: createMobileInstallmentRepayOrder,
    open: openRepaymentPreview,
    doubt: load.doubt,
  })
  const info = load.data ?? {}
  const [typed, setTyped] = useChosen<string>(info.totalUnpaidAmount ?? info.unpaidAmount)
  useEffect(() => void uploadLocation(), [])

  const { unpaidAmount = 0, loanNo, cardNo } = info
  const text = typed ?? toWholeNaira(unpaidAmount)
  const amount = decimalToCents(text)
  const owesLittle = isBelowMinimum(unpaidAmount)
  // Rounded up to whole naira, the amount may be some kobo above the debt.
  const payable = { totalUnpaidAmount: payableNaira(info.totalUnpaidAmount ?? unpaidAmount) * 100 }
  const { isLegal, error } = judgeAmount(text, { info: payable, isPhone: true, hasWaiver: false, owesLittle })
  const owes = payable.totalUnpaidAmount > 0
  const canRepay = isLegal && amount > 0 && !load.isLoading
  const days = calcTempUnlockDays(text, info)
  const mostDays = mostTempUnlockDays(info)

  function onRepay() {
    if (!canRepay) return
    const extension = { loanNo, ...(days && { tempUnlockDay: days, repaySource: 3 }) }
    checkout
      .pay({ ...PHONE, amount, cardNo, loanProduct: LOAN_PRODUCT.HIRE_PURCHASE, extension })
      .catch(toastRepayFailure)
  }

  return (
    <RepayPage
      avoidsKeyboard
      title="Repayment"
      load={load}
      footer={owes && <LoanButton title="Repay" disabled={!canRepay} onPress={onRepay} />}
    >
      <DeviceStatusHeader plan={load.data} />
      {load.data && !owes && <Nothing title="You have nothing to repay" />}
      {owes && (
        <>
          <Card gap="spacingX6">
            <Box>
              <Note>Repayment Amount</Note>
              <AmountField value={text} editable={!owesLittle} error={typed && error} onChange={setTyped} />
            </Box>
            {info.tempUnlock === 1 && !owesLittle && mostDays > 0 && (
              <>
                <TempUnlockHintView
                  data={{
                    type: days && isLegal ? 'amount' : 'min',
                    minAmount: info.dayRepayAmount,
                    inputAmount: amount,
                    days,
                  }}
                />
                <ProgressBar
                  startsAtMinimum
                  minimum={1}
                  total={mostDays}
                  allowed={mostDays}
                  value={days ?? 0}
                  label={dayCount}
                  onChange={count => setTyped(recalculateRepayAmount(count, info))}
                />
              </>
            )}
          </Card>
          <Card gap="spacingX6">
            <Line title="Due Now" value={getAmountWithCurrency(unpaidAmount)} />
            <Line title="Total Outstanding" value={getAmountWithCurrency(info.totalUnpaidAmount)} />
          </Card>
        </>
      )}
    </RepayPage>
  )
}
