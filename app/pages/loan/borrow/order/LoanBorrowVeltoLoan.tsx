/*
 * Renders the screen that prices one amount on all of the member's cash accounts together.
 * `readAccounts` splits the reply into accounts that may borrow or a reason why none can. The
 * widest range of those accounts limits the amount, and a single request asks for plans on them.
 * Only the chosen plan settles the account, and with it the loan product, the paying card and the
 * list of terms in the order.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LoadFailed, useConsent } from 'app/components'
import { AgreementType } from 'app/constants'
import { asReceived, type ResponseEnvelope, useLoad } from 'app/request'
import { useRef } from 'react'
import type { DialogControls } from '../../components/useDialog'
import { accountTypeToLoanProduct } from '../../shared/products'
import { type BorrowableAccount, canBorrowVeltoLoan, queryVeltoLoanRepaymentPlan } from '../service'
import { resolveManualAmountCardLoanItems, widestRange } from './amounts'
import { AmountBlock } from './components/AmountBlock'
import { BorrowFoot, BorrowPage, PlanArea } from './components/BorrowPage'
import { VeltoLoanSelectCoupon } from './components/SelectCoupon'
import { VeltoLoanProduct } from './components/VeltoLoanProduct'
import { agreementParamsOf, type Borrowing } from './order'
import { chooseVeltoPlan, collectLoanTermsByAccountType } from './plans'
import { useBorrowOrder } from './useBorrowOrder'
import { useBorrowPlans } from './useBorrowPlans'
import { useLeaving } from './useLeaving'

interface Props {
  navigation: Navigation
  route: { params?: { accountType?: number | string; loanAmount?: number | string; Home_Source?: string } }
}

/** The accounts that may borrow; when there are none, why, if the back-end says. */
function readAccounts({ data, respMsg = '' }: ResponseEnvelope<{ items?: BorrowableAccount[] }>) {
  // A reply without data or with null entries counts as one without those accounts, so the code
  // below can read fields freely.
  const items = data?.items?.filter(Boolean) ?? []
  // Only an explicit false shuts an account out; one that says nothing about `can` may borrow.
  const accounts = items.filter(({ can }) => can !== false)
  // One usable account is enough. `refusal` then stays undefined, and the messages of refused
  // accounts are not shown.
  if (accounts.length) return { accounts }
  const refusal = items.find(({ msg }) => msg)?.msg ?? ''
  // The message of a reply without accounts may be no more than "success".
  const reason = /^success$/i.test(respMsg) ? '' : respMsg
  // An account's own message is both shown and toasted. Without any accounts the reply's message
  // is only toasted: "Limit in review" gives the refusal '' and that toast, "Success" gives '' for
  // both.
  return { accounts, refusal, toast: items.length ? refusal : reason }
}

/**
 * One array for all renders, so that the accounts do not look changed each time while there is no
 * reply.
 */
const NO_ACCOUNTS: BorrowableAccount[] = []

/** Borrowing from all of the member's cash accounts at once: the chosen plan decides which one pays. */
export default function LoanBorrowVeltoLoan({ navigation, route: { params = {} } }: Props) {
  const wishedAccount = Number(params.accountType) || undefined
  const couponSheet = useRef<DialogControls>(null)
  const config = useLoad(() => canBorrowVeltoLoan().then(readAccounts), {
    keepsFresh: true,
    // Compares with the refusal held so far. A first reply with accounts sets undefined against
    // undefined and stays silent, while one without accounts brings at least '' and is told.
    onData({ refusal, toast }) {
      if (refusal !== config.data?.refusal) RNBridge.showLongToast(toast)
    },
  })
  const accounts = config.data?.accounts ?? NO_ACCOUNTS
  const range = widestRange(accounts)

  const plans = useBorrowPlans({
    enabled: accounts.length > 0,
    maximum: range.maximum,
    preset: params.loanAmount,
    productSubIdList: accounts.flatMap(account => account.productSubIdList ?? []),
    // An amount passes if it reaches one account's minimum and stays within one account's maximum,
    // not necessarily the same one. With ranges of 100,000 to 500,000 and 2,000,000 to 30,000,000,
    // the amount 1,000,000 is asked for on both. Matching any account's maximum, such as 500,000,
    // counts as borrowing all.
    pricingOf(amount) {
      const verdict = resolveManualAmountCardLoanItems(accounts, amount)
      if (!verdict.valid) return undefined
      const { useBorrowAll: isAll, cardLoanItems } = verdict
      return { isAll, request: { cardLoanItems } }
    },
    ask: queryVeltoLoanRepaymentPlan,
    // Once the member has typed, no first plan is chosen for them.
    choose: (groups, before, hasTyped) =>
      before || !hasTyped ? chooseVeltoPlan(groups, before, wishedAccount) : undefined,
    couponSheet,
  })
  const { plan, groups, priced } = plans
  // Undefined until a plan is chosen, so code that needs an account before that has to fall back
  // on something else.
  const accountType = plan?.accountType
  const [isAgreed, setIsAgreed] = useConsent([AgreementType.BORROW_CONTRACT])
  const order = useBorrowOrder(false, config, () => {
    plans.startOver()
    setIsAgreed(false)
  })
  const leaving = useLeaving(navigation, {
    accountType: accountType ?? wishedAccount,
    hasSeenPlans: !!plans.lastReply,
    hasOrdered: order.hasOrdered,
  })
  useHostLoader(config.isLoading || plans.isFirstLoad)

  // The card is that of the plan's account, or the first account's if the plan's is not in the
  // list. The plan goes back in the form the server sent it, not as this app has converted it, and
  // the terms are those of the same account.
  const loan: Borrowing | undefined = priced && {
    ...priced,
    accountType,
    loanProduct: accountTypeToLoanProduct(accountType),
    payerAccountId: (accounts.find(account => account.accountType === accountType) ?? accounts[0])?.cardNo,
    orderExtend: {
      choseRepaymentPlan: plan && asReceived(plan),
      availableTermList: collectLoanTermsByAccountType(groups, accountType),
    },
  }

  function toAgreement() {
    const agreement = loan && agreementParamsOf(loan)
    if (agreement) navigation.navigate('AgreementCommonPage', agreement)
  }

  const foot = (
    <BorrowFoot
      showsAgreement={!!plans.lastReply}
      isReady={!!loan}
      isBusy={order.isBusy}
      isTicked={isAgreed}
      onTick={setIsAgreed}
      onAgreement={toAgreement}
      onBorrow={() => loan && order.callCashierDesk(loan)}
    />
  )

  // The retry and the amount depend on separate conditions, so a failed reload does not by itself
  // take away accounts that are still held.
  return (
    <BorrowPage title="Velto Loan" onBack={leaving.onBack} foot={foot}>
      {config.hasFailed && <LoadFailed onRetry={config.reload} />}
      {config.data && <AmountBlock plans={plans} range={range} refusal={config.data.refusal} isBusy={order.isBusy} />}
      <PlanArea plans={plans}>
        <VeltoLoanProduct
          groups={groups}
          plan={plan}
          couponList={plans.couponList}
          onRepaymentPlanChange={plans.choosePlan}
          onCouponViewClick={() => void plans.queryCouponList()}
        />
      </PlanArea>
      <VeltoLoanSelectCoupon
        ref={couponSheet}
        couponList={plans.couponList}
        lastCoupon={plans.lastCoupon}
        onChange={(_index, coupon) => void plans.updateRepaymentPlanDataWithCoupon(coupon)}
      />
      {order.dialogs}
      {leaving.dialogs}
    </BorrowPage>
  )
}
