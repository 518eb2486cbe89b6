import { Card } from 'app/components'
import { LOAN_PRODUCT } from 'app/constants'
import { useLoad } from 'app/request'
import { decimalToCents, getAmountWithCurrency } from 'app/utils'
import { Box } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { useOnNewDay } from '../../shared/useOnNewDay'
import { useOnUncovered } from '../../shared/useOnUncovered'
import { openRepaymentPreview, uploadLocation, useRepayCheckout } from '../checkout'
import { AmountField } from '../components/AmountField'
import { Line, Note } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { debtOf } from '../model'
import { isBelowMinimum, judgeAmount } from '../repay/model'
import { DeviceStatusHeader, TempUnlockHintView } from './components/daily'
import { ProgressBar } from './components/ProgressBar'
import {
  calcTempUnlockDays,
  dayCount,
  mostTempUnlockDays,
  recalculateRepayAmount,
  tellFailure,
  toWholeNaira,
} from './model'
import { createMobileInstallmentRepayOrder, queryMobileInstallmentRepaymentInfo } from './service'

/** Repays a financed phone by amount. Where the loan allows it, a part payment unlocks the phone for some days. */
export default function MobileInstallmentRepayHome() {
  const mayHavePaid = useRef(false)
  const checkout = useRepayCheckout(createMobileInstallmentRepayOrder, order => {
    mayHavePaid.current = true
    openRepaymentPreview(order)
  })
  const load = useLoad(() => queryMobileInstallmentRepaymentInfo().then(debtOf), { emptiesOnFailure: true })
  const [typed, setTyped] = useState<string>()
  useEffect(() => void uploadLocation(), [])
  function proposeAnew() {
    setTyped(undefined)
    return load.reload()
  }
  useOnNewDay(proposeAnew)
  // At each return: the payment may have been running at the last one.
  useOnUncovered(() => mayHavePaid.current && proposeAnew())

  const info = load.data ?? {}
  const { unpaidAmount = 0, loanNo, cardNo } = info
  const text = typed ?? toWholeNaira(unpaidAmount)
  const amount = decimalToCents(text)
  const owesLittle = isBelowMinimum(unpaidAmount)
  // The proposed amount is rounded, and may lie some kobo above the debt.
  const { isLegal, error } =
    typed === undefined
      ? { isLegal: amount > 0, error: undefined }
      : judgeAmount(typed, { info, isPhone: true, hasWaiver: false, owesLittle })
  const canRepay = isLegal && !load.isLoading
  const days = calcTempUnlockDays(text, info)
  const mostDays = mostTempUnlockDays(info)

  function onRepay() {
    if (!canRepay) return
    const extension = { loanNo, ...(days && { tempUnlockDay: days, repaySource: 3 }) }
    checkout.pay({ amount, cardNo, loanProduct: LOAN_PRODUCT.HIRE_PURCHASE, extension }).catch(tellFailure)
  }

  return (
    <RepayPage
      avoidsKeyboard
      title="Repayment"
      load={load}
      footer={load.data && <LoanButton title="Repay" disabled={!canRepay} onPress={onRepay} />}
    >
      <DeviceStatusHeader plan={load.data} />
      {load.data && (
        <>
          <Card gap="spacingX6">
            <Box>
              <Note>Repayment Amount</Note>
              <AmountField value={text} editable={!owesLittle} error={error} onChange={setTyped} />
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
