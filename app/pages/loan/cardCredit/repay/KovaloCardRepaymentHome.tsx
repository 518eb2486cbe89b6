/*
 * Lets the user repay all bills or a single one. The loaded debt fills the amount field, and the
 * text in that field drives the error, the selected tag and the spread over the bills. Repaying
 * creates an order first and then opens the host's cashier with the order's number. Amounts are
 * compared in minor units, while the field and the breakdown work with naira text.
 */
import type { Navigation } from 'app/bridge'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { Card } from 'app/components'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { writeText } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { decimalToCents, getAmountWithCurrency, numToYuan, useToday } from 'app/utils'
import { Box, Flex } from 'design-kit'
import { useRef } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { Entry } from '../../components/parts'
import type { DialogControls } from '../../components/useDialog'
import {
  AmountField,
  BtnAdView,
  callVeltoNativeCashier,
  Heading,
  InfoIcon,
  Line,
  Note,
  openPaymentLink,
  RepayPage,
} from '../../repayment'
import { MIN_REPAYMENT } from '../../repayment/constants'
import { debtOf, toastRepayFailure } from '../../repayment/model'
import { useChosen } from '../../repayment/useChosen'
import { trackLoanClick } from '../../shared/tracking'
import { EmptyRecordView } from '../components/RecordList'
import { ORIGIN_KEY } from '../constants'
import { createVeltoOrder, queryOutstandingInfo } from '../service'
import { amountErrorOf, amountTagsOf } from './model'
import { AmountTag, CardRepaymentBreakdown, RepaymentAllocationModal } from './parts'

interface KovaloCardRepaymentHomeProps {
  navigation: Navigation
  route: {
    params?: {
      cardNo?: string
      /** 0 or undefined means all bills. */
      billId?: number | string
      billedFlag?: boolean
      isFromKovaCardHomePage?: number
    }
  }
}

/** Takes an amount, shows how it spreads over the bills, and hands it to the host's checkout. */
export default function KovaloCardRepaymentHome({ navigation, route }: KovaloCardRepaymentHomeProps) {
  const { billId = 0, billedFlag, isFromKovaCardHomePage } = route.params ?? {}
  const explanation = useRef<DialogControls>(null)
  // The card number is sent empty; the reply brings one, which serves below when the route has
  // none.
  const load = useLoad(() => queryOutstandingInfo({ cardNo: '', billId, billedFlag }).then(debtOf), {
    // A debt grows by the day.
    key: [billId, useToday()],
    keepsFresh: true,
  })
  const info = load.data
  // Also 0 before the first reply, so the empty view additionally checks `info`.
  const unpaid = info?.unpaidAmount ?? 0
  const cardNo = route.params?.cardNo || info?.cardNo

  const [typed, type] = useChosen<string>(unpaid)
  // Undefined means no choice yet and shows the whole debt. An emptied field is an empty string,
  // which `??` keeps, so the user can clear it.
  const text = typed ?? numToYuan(unpaid)
  const amount = decimalToCents(text)
  // An empty field shows no error.
  const error = text ? amountErrorOf(amount, unpaid) : undefined
  // Such a debt can be repaid in full alone, so the field is locked. `amountErrorOf` accepts an
  // amount below the minimum when it equals the debt.
  const isSmallAmount = unpaid < MIN_REPAYMENT

  // Covers the first load alone. A later reload leaves the page in view and disables the button
  // instead.
  useHostLoader(load.isLoading && !info)
  // This checkout reports no outcome, so the debt is reloaded.
  const { pay, run, isRunning } = useCheckout({ onReturn() {} })

  const repay = () =>
    pay(async () => {
      trackLoanClick('VeltoPay_RepayPage_Repay_Click')
      // `KovaloCardRepaymentResult` reads this to find the way back. Without an origin an empty
      // string is written, so that one left by an earlier repayment cannot apply.
      void writeText(ORIGIN_KEY, String(isFromKovaCardHomePage ?? ''))
      // The order must exist before the cashier opens, as the cashier needs its number.
      // `repayAllFlag` is true when the amount matches the loaded debt exactly.
      const { data } = await behindHostLoader(() =>
        createVeltoOrder({
          amount,
          cardNo,
          billId,
          operateType: 2,
          loanProduct: LOAN_PRODUCT.KOVALO_CARD,
          transType: 'g7',
          billedFlag,
          extensionInfo: JSON.stringify({ orderNo: info?.loanNo, repayAllFlag: amount === unpaid }),
        }),
      )
      // Reached after the order was created. An error thrown before this line goes to
      // `toastRepayFailure` and skips both the reload and the cashier.
      load.doubt()
      // Uses the same amount, bill and card as the order above, even if the field has changed
      // since.
      return { orderNo: data?.orderId, open: orderNo => callVeltoNativeCashier({ amount, billId, cardNo, orderNo }) }
    }).catch(toastRepayFailure)

  // Without a debt this is false, and the page has no button.
  const footer = unpaid > 0 && (
    <Box gap="spacingX4">
      <BtnAdView />
      <LoanButton title="Repay" disabled={!amount || !!error || load.isLoading} loading={isRunning} onPress={repay} />
    </Box>
  )
  // `isLoading` is overridden because the host's loader already covers the wait. The body stays
  // empty until the first reply, then shows either the empty view or the form.
  return (
    <RepayPage title="Repayment" avoidsKeyboard load={{ ...load, isLoading: false }} footer={footer}>
      {info && unpaid <= 0 && <EmptyRecordView text="You have nothing to repay" />}
      {unpaid > 0 && (
        <>
          <Card gap="spacingX6">
            <Heading>Repayment Amount</Heading>
            <AmountField value={text} onChange={type} error={error} editable={!isSmallAmount} />
            <Flex gap="spacingX4">
              {amountTagsOf(unpaid, info?.unpaidBillList).map(tag => (
                <AmountTag
                  key={tag.label}
                  label={tag.label}
                  isSelected={tag.amount === amount}
                  onPress={() => type(numToYuan(tag.amount))}
                />
              ))}
            </Flex>
            {isSmallAmount && <Note>You owe less than ₦100, so please repay all of it.</Note>}
            <Line title="Total Outstanding" value={getAmountWithCurrency(unpaid)} />
          </Card>
          {!!info?.unpaidBillList?.length && (
            <Flex gap="spacingX2">
              <Heading>Repayment Allocation</Heading>
              <InfoIcon about="Repayment Allocation" onPress={() => explanation.current?.show()} />
            </Flex>
          )}
          <CardRepaymentBreakdown unpaidBillList={info?.unpaidBillList} repayAmount={text} />
          <Card gap="spacingX6">
            <Entry
              title="Ask Family & Friends to Pay"
              remark="Share a payment link"
              onPress={() =>
                void run(() => openPaymentLink(navigation, { cardNo, accountType: ACCOUNT_TYPE.KOVALO_CARD }))
              }
            />
          </Card>
        </>
      )}
      <RepaymentAllocationModal ref={explanation} />
    </RepayPage>
  )
}
