/*
 * Renders the screen that borrows from one account and holds the state its parts share. The reply
 * of `canBorrow` gives the range, an amount within it is priced into plans, and the priced plan
 * becomes `loan`, without which nothing can be ordered. A press on the button goes through
 * `onBorrow`, for one loan product by way of a reminder that must be signed, to the checkout. The
 * callback given to the order hook clears the plans and the consent together, so that a new loan
 * needs a new tick.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LoadFailed, useConsent } from 'app/components'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { getBorrowCreditStatusErrorDialogParams } from 'app/request/responseCodes'
import { useEffect, useRef, useState } from 'react'
import type { DialogControls } from '../../components/useDialog'
import { resolveLoanProduct } from '../../shared/products'
import { useGuarantorAddendum } from '../addendum/useGuarantorAddendum'
import { type EarlyPayOption, getDeductionAgreementTypeByEarlyPayOption, offeredOptionOf } from '../agreements'
import { BorrowEventName } from '../constants'
import { canBorrow, type IncreaseOffer, queryRepaymentPlan, type SignPrompt } from '../service'
import { rangeOf } from './amounts'
import { AmountBlock } from './components/AmountBlock'
import { BorrowFoot, BorrowPage, PlanArea } from './components/BorrowPage'
import { BusinessLoanProduct } from './components/BusinessLoanProduct'
import { LimitBanner, queryQuotaChangeData } from './components/LimitBanner'
import {
  AutoRepaymentReminderDialog,
  type CreditStatusDialogHandle,
  CreditStatusErrorDialog,
  IncreaseLimitDialog,
} from './components/notices'
import { PersonalProduct } from './components/PersonalProduct'
import { BorrowCreditValidityBanner, hasBorrowCreditValidityNotice } from './components/rows'
import { SelectCoupon } from './components/SelectCoupon'
import { agreementParamsOf, type Borrowing } from './order'
import { chooseHomePlan, isBusinessLoanAccount } from './plans'
import { trackBusinessClick } from './tracking'
import { useBetterLoan } from './useBetterLoan'
import { useBorrowOrder } from './useBorrowOrder'
import { useBorrowPlans } from './useBorrowPlans'
import { useLeaving } from './useLeaving'

interface Props {
  navigation: Navigation
  /** `loanTerm` and `loanAmount` (minor units) are what the screen starts with, if it can. */
  route: {
    params?: Partial<Record<'accountType' | 'loanTerm' | 'loanAmount', number | string>> & { Home_Source?: string }
  }
}

/** Borrowing from one account: the installment loan's, the business loan's or the cash loan's. */
export default function LoanBorrowHome({ navigation, route: { params = {} } }: Props) {
  // A missing or unreadable parameter becomes NaN, which is falsy like 0, so both fall back to the
  // installment loan.
  const accountType = Number(params.accountType) || ACCOUNT_TYPE.INSTALLMENT_LOAN
  const loanTerm = Number(params.loanTerm) || undefined
  const isBusiness = isBusinessLoanAccount(accountType)
  // What the member picked, which the current plan may not offer. Use `earlyPayOption` below for
  // anything that is shown, agreed to or ordered.
  const [wishedOption, setWishedOption] = useState<EarlyPayOption>('original')
  // Remembers a signed reminder for later presses, so that the dialog is not shown again on this
  // screen.
  const [hasSigned, setHasSigned] = useState(false)
  const couponSheet = useRef<DialogControls>(null)
  const statusDialog = useRef<CreditStatusDialogHandle>(null)
  const increaseDialog = useRef<DialogControls<IncreaseOffer>>(null)
  const reminderDialog = useRef<DialogControls<SignPrompt>>(null)

  const { data: quotaChange } = useLoad(queryQuotaChangeData)
  const configLoad = useLoad(() => canBorrow(accountType).then(dataOf), {
    key: accountType,
    keepsFresh: true,
    // `config` is declared further down, so this callback can only run after the render has passed
    // that line. A first refusal is told because `config` is still undefined then; a refusal that
    // follows another one stays silent.
    onData({ can, msg }) {
      if (can === false && config?.can !== false) RNBridge.showLongToast(msg)
    },
  })
  const config = configLoad.data
  /** It has a dialog, also when only the return from the checkout has shown it. */
  const creditStatus = configLoad.hasFailed ? getBorrowCreditStatusErrorDialogParams(configLoad.error) : null
  // The account comes last so that the one from the route wins over one in the reply. Before a
  // reply the maximum is 0, because a missing limit counts as 0.
  const range = rangeOf({ ...config, accountType })

  const plans = useBorrowPlans({
    enabled: !!config?.can,
    maximum: range.maximum,
    preset: params.loanAmount,
    productSubIdList: config?.productSubIdList,
    // Undefined means that the amount is not priced. The maximum is already cut to a whole step,
    // so a limit of 30,005,000 gives 30,000,000, and it is that amount which counts as borrowing
    // all.
    pricingOf(loanAmount) {
      if (loanAmount < range.minimum || loanAmount > range.maximum) return undefined
      const isAll = loanAmount === range.maximum
      return { isAll, request: { loanAmount, cardNo: config?.cardNo } }
    },
    ask: queryRepaymentPlan,
    // The first group's account decides which plan is chosen; the route's account only stands in
    // when the group names none.
    choose: (groups, before) => chooseHomePlan(groups, before, groups[0]?.accountType || accountType, loanTerm),
    forgetsChoice: true,
    couponSheet,
  })
  const { priced, lastReply } = plans
  // Falls back on what the plan offers, so a wish made on one plan cannot slip into an order on
  // another.
  const earlyPayOption = offeredOptionOf(plans.plan?.earlyDeductInfo, wishedOption)
  const hasSeenPlans = !!lastReply
  const usesTempQuota = lastReply?.useTempQuota === true
  const addendum = useGuarantorAddendum(usesTempQuota)
  const mandate = getDeductionAgreementTypeByEarlyPayOption(earlyPayOption)
  // The consent belongs to this list of documents. Another deduction option brings another
  // mandate, and a temporary quota adds the addendum, so the member has to agree to the new list.
  const [isAgreed, setIsAgreed] = useConsent(usesTempQuota ? [mandate, 'ADDENDUM'] : [mandate])
  const order = useBorrowOrder(isBusiness, configLoad, () => {
    plans.startOver()
    setIsAgreed(false)
  })
  const betterLoan = useBetterLoan(navigation)
  const leaving = useLeaving(navigation, { accountType, hasSeenPlans, hasOrdered: order.hasOrdered })
  useHostLoader(configLoad.isLoading || plans.isFirstLoad)

  useEffect(() => {
    if (isBusiness) RNBridge.logEvent(BorrowEventName.PAGE_SHOW)
  }, [isBusiness])

  // Depends on the code and not on the object, which is worked out anew in every render. An object
  // that differs each time would make the dialog show again and again.
  useEffect(() => {
    if (creditStatus) statusDialog.current?.show(creditStatus)
  }, [creditStatus?.respCode])

  // Waits for the first plans, so the offer does not cover a screen that is still loading.
  // `config` is there by then, since plans are only asked for once it allows borrowing. It is left
  // out of the dependencies so that a reload alone does not repeat the offer.
  useEffect(() => {
    if (!hasSeenPlans || !config?.isIncreaseAmount || !config.increaseAmountDto) return
    increaseDialog.current?.show(config)
    RNBridge.logEvent('BusinessLoanIncreaseLimitPopupShow')
  }, [hasSeenPlans])

  // Undefined as long as the amount has no price. The order and the agreement both test for that,
  // so neither can use an amount without its plan.
  const loan: Borrowing | undefined = priced && {
    ...priced,
    accountType,
    loanProduct: resolveLoanProduct({ loanProduct: lastReply?.loanProduct, accountType }),
    payerAccountId: config?.cardNo,
    earlyPayOption: isBusiness ? earlyPayOption : undefined,
  }

  const track: typeof trackBusinessClick = element => {
    if (isBusiness) trackBusinessClick(element)
  }

  // Without a priced loan there is nothing to fill the agreement with, and the tap opens no page.
  function toAgreement() {
    track('AGREEMENT')
    const agreement = loan && agreementParamsOf(loan)
    if (agreement) navigation.navigate('AgreementCommonPage', agreement)
  }

  function queryCouponList() {
    track('COUPON')
    void plans.queryCouponList()
  }

  // Takes the signature as an argument because state set in the same event is not visible yet:
  // `onReminderClosed` would still see `hasSigned` as false here and show the reminder a second
  // time.
  function onBorrow(isSigned: boolean) {
    if (!loan) return
    RNBridge.logEvent('submitBorrow', { accountType: String(accountType) })
    if (loan.loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN && !isSigned) {
      return reminderDialog.current?.show({ signDto: config?.signDto })
    }
    // Only a cash loan is first compared with a better one, and only a temporary quota brings an
    // addendum that the order has to carry.
    order.callCashierDesk(loan, {
      confirm: accountType === ACCOUNT_TYPE.CASH_LOAN ? () => betterLoan.queryBetterLoanIfNeeded(loan) : undefined,
      addendum: usesTempQuota ? addendum : undefined,
    })
  }

  // Closing the reminder unsigned ends the attempt, and the next press shows it again. Signing
  // goes straight on to the order.
  function onReminderClosed(isSigned: boolean) {
    setHasSigned(isSigned)
    if (isSigned) onBorrow(true)
  }

  const foot = (
    <BorrowFoot
      isBusiness={isBusiness}
      showsAgreement={hasSeenPlans}
      isReady={!!loan}
      isBusy={order.isBusy}
      earlyPayOption={earlyPayOption}
      isTicked={isAgreed}
      onTick={isTicked => {
        track('AGREEMENT_CHECK')
        setIsAgreed(isTicked)
      }}
      onAgreement={toAgreement}
      onAddendum={usesTempQuota ? () => void addendum.open() : undefined}
      onBorrow={() => {
        track('SUBMIT')
        onBorrow(hasSigned)
      }}
    />
  )
  const product = {
    accountType,
    groups: plans.groups,
    plan: plans.plan,
    couponList: plans.couponList,
    onRepaymentPlanChange: plans.choosePlan,
    onCouponViewClick: queryCouponList,
  }

  // A failed load offers a retry only if its code has no dialog of its own, since that dialog
  // leaves the screen when it is dismissed. The refusal is undefined only when borrowing is
  // allowed; an empty string is still a refusal, one without a reason.
  return (
    <BorrowPage title={isBusiness ? 'Business Loan' : 'Borrow'} onBack={leaving.onBack} foot={foot}>
      {hasBorrowCreditValidityNotice(config) && (
        <BorrowCreditValidityBanner daysUntilValidityExpiry={config?.daysUntilValidityExpiry} />
      )}
      {configLoad.hasFailed && !creditStatus && <LoadFailed onRetry={configLoad.reload} />}
      {config && (
        <AmountBlock
          plans={plans}
          range={range}
          isBusiness={isBusiness}
          isBusy={order.isBusy}
          refusal={config.can ? undefined : (config.msg ?? '')}
          banner={<LimitBanner change={quotaChange} isBusiness={isBusiness} />}
          onAll={() => track('AMOUNT_ALL')}
        />
      )}
      <PlanArea plans={plans}>
        {isBusiness ? (
          <BusinessLoanProduct
            {...product}
            quotaChangeData={quotaChange}
            borrowAllDiscountData={plans.discount}
            earlyPayOption={earlyPayOption}
            onEarlyPayOptionChange={setWishedOption}
          />
        ) : (
          <PersonalProduct
            {...product}
            loanTerm={loanTerm}
            onCouponCheckChange={(coupon, checked) =>
              void plans.updateRepaymentPlanDataWithCoupon(checked ? coupon : null)
            }
          />
        )}
      </PlanArea>
      <SelectCoupon
        ref={couponSheet}
        accountType={accountType}
        couponList={plans.couponList}
        lastCoupon={plans.lastCoupon}
        onChange={(_index, coupon) => void plans.updateRepaymentPlanDataWithCoupon(coupon)}
      />
      <CreditStatusErrorDialog
        ref={statusDialog}
        useThemePrimary={isBusiness}
        onDismiss={() => RNBridge.pop(navigation)}
      />
      <IncreaseLimitDialog ref={increaseDialog} />
      <AutoRepaymentReminderDialog ref={reminderDialog} onClose={onReminderClosed} />
      {betterLoan.sheet}
      {order.dialogs}
      {leaving.dialogs}
    </BorrowPage>
  )
}
