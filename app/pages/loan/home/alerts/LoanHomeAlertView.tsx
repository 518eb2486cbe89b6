/*
 * Turns the alert chosen for the loan home into its card and gives the buttons their work. The
 * kind of the resolved content decides first, because it carries a payload; an alert whose kind
 * has no case there is told apart by its type, and a type without a case gets the coupon guide.
 * Buttons that start work go through onAction, which takes the alert away before or instead of
 * running the action, while closing calls onClose directly. The component keeps no state, so each
 * render rebuilds the handlers from the current props.
 */
import type { Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import type { ReactNode } from 'react'
import { actionBorrow, type LoanHomeAlertContext } from '../../actions/borrow'
import { actionBusinessLoanJump } from '../../actions/entries'
import { actionDueAlertRepay, actionRepayNow, actionVeltoUnfreezePay } from '../../actions/repay'
import type { LoanHomePopUps } from '../../api/financeService'
import { AlertModalShell, BARE_CARD } from './components/AlertModalShell'
import { AmountInterestAlertContent } from './components/AmountInterestAlertContent'
import { CouponGuideAlertContent } from './components/CouponGuideAlertContent'
import { LoanDueAlertContent, OverDueCouponAlertContent, TempQuotaAlertContent } from './components/dueAlerts'
import { CashLoanOpenBody, InstallmentChangeBody, UnfreezeBody } from './components/goodNews'
import { InstallmentOpenAlertContent } from './components/InstallmentOpenAlertContent'
import { SendCouponAlertContent } from './components/SendCouponAlertContent'
import { figure } from './figures'
import type { LoanHomeAlert } from './findPopUp'
import { promotionOf, resolveCouponGuideFlags } from './texts'

export interface AlertCallbacks {
  onClose(): void
  /** Takes the alert away, and runs the action unless the screen has closed. */
  onAction(action: () => void): void
}

interface LoanHomeAlertViewProps extends LoanHomeAlert, AlertCallbacks {
  navigation: Navigation
  context: LoanHomeAlertContext
}

/**
 * Adds the quotas of both accounts, so the card shows one sum. Either account may be absent from
 * the answer, and figure then gets undefined.
 */
const tempQuotaOf = ({ repaymentInfo }: LoanHomePopUps) =>
  figure(repaymentInfo?.cashCardInfo?.tempQuota) + figure(repaymentInfo?.veltoCardInfo?.tempQuota)

/** Renders the view of an alert, and connects its buttons to their actions. */
export function LoanHomeAlertView({
  type,
  pop,
  content,
  navigation,
  context,
  onClose,
  onAction,
}: LoanHomeAlertViewProps) {
  // Wraps twice on purpose: the outer call happens while rendering, and the action itself runs
  // only after a press, if onAction lets it.
  const on = (action: () => void) => () => onAction(action)
  // The fallback stands after the spread, so it replaces the one in the context. The installment
  // alerts need this to borrow their own product.
  const borrowFrom = (fallbackLoanProduct?: string) =>
    on(() => actionBorrow(navigation, pop, { ...context, fallbackLoanProduct }))
  const onBorrow = borrowFrom(context.fallbackLoanProduct)
  const onBorrowInstallment = borrowFrom(LOAN_PRODUCT.INSTALLMENT_LOAN)
  const due = { onClose, onRepay: on(() => actionDueAlertRepay(navigation, pop.repaymentInfo)) }

  const inCard = (body: ReactNode) => (
    <AlertModalShell visible onClose={onClose}>
      {body}
    </AlertModalShell>
  )
  // The content draws its own card here, so the shell's close mark is off. The content must
  // therefore get onClose itself, or only the back button would close it.
  const withOwnCard = (card: ReactNode) => (
    <AlertModalShell visible onClose={onClose} showClose={false} cardStyle={BARE_CARD}>
      {card}
    </AlertModalShell>
  )

  switch (content.kind) {
    case 'amount': {
      // Only kblIncrease leads to the business loan. The other amount alerts get onBorrow, even
      // those whose payload says dismissOnly.
      const onPrimary = content.payload.alertType === 'kblIncrease' ? on(() => actionBusinessLoanJump(pop)) : onBorrow
      return <AmountInterestAlertContent payload={content.payload} onClose={onClose} onPrimary={onPrimary} />
    }
    case 'cashOpen':
      return inCard(<CashLoanOpenBody payload={content.payload} onBorrow={onBorrow} />)
    case 'open':
      return withOwnCard(
        <InstallmentOpenAlertContent payload={content.payload} onBorrow={onBorrowInstallment} onClose={onClose} />,
      )
    case 'change':
      return inCard(<InstallmentChangeBody {...content.payload} onBorrow={onBorrowInstallment} onClose={onClose} />)
    case 'loanDue':
      return <LoanDueAlertContent payload={content.payload} {...due} />
    case 'coupon':
      return <OverDueCouponAlertContent payload={content.payload} {...due} />
  }
  // Reached only when no case above has returned.
  switch (type) {
    case 'overDueRepayTempQuota':
      return <TempQuotaAlertContent tempQuota={tempQuotaOf(pop)} {...due} />
    case 'sendCoupon':
      return withOwnCard(<SendCouponAlertContent onClose={onClose} />)
    case 'cashLoanUnfreeze':
      return inCard(
        <UnfreezeBody
          message="Your loan account is active again. You can borrow now."
          cta="Borrow"
          onPress={onBorrow}
        />,
      )
    case 'veltoUnfreeze':
      return inCard(
        <UnfreezeBody
          message="Your Velto credit is active again. You can pay with it now."
          cta="Use Now"
          onPress={on(() => void actionVeltoUnfreezePay())}
        />,
      )
    // The type picks the promotion, and its accounts are the ones to repay. If no promotion is
    // found, accounts is undefined and is passed on like that.
    default: {
      const accounts = promotionOf(pop, resolveCouponGuideFlags(type))?.outstandingAccounts
      const onRepay = on(() => actionRepayNow(navigation, accounts))
      return <CouponGuideAlertContent type={type} pop={pop} onClose={onClose} onBorrow={onBorrow} onRepay={onRepay} />
    }
  }
}

export { LoanHomeAlertView as ShowLoanHomeAlert }
