/*
 * Turns each kind of account into a `Product` with one or more `Debt` panels. Every view takes its
 * record as a prop and draws nothing when the matching `owesOn…` check finds no debt, so the
 * screen can mount them all unconditionally. Cash, installment and business cards navigate by way
 * of `waysOf`, while a listed account goes through `openDebt`. The views differ mainly in how they
 * decide that a debt is overdue and which record supplies the date.
 */
import type { Navigation } from 'app/bridge'
import { ACCOUNT_STATUS, ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { daysFromToday, type Today, unlessFastClick, useToday } from 'app/utils'
import { Flex, IconFont, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { openDebt } from '../../../actions/debts'
import { useLoanAccent } from '../../../components/LoanButton'
import { Arrow } from '../../../components/parts'
import { amountText } from '../../../shared/amounts'
import { type AccountType, loanProductToAccountType, resolveAccountType } from '../../../shared/products'
import { useWaiverInfo } from '../../../waiver'
import {
  type BusinessAccount,
  type CashAccount,
  dueOnBusiness,
  type InstallmentAccount,
  type InstallmentItem,
  type ListedAccount,
  owesOnBusiness,
  owesOnCash,
  owesOnInstallment,
  owesOnListed,
} from '../../accounts'
import { Note } from '../../components/parts'
import { Debt, Product, type ProductProps } from './frame'

/**
 * How many installment loans show before the list is unfolded.
 */
const FOLDED = 3

type Look = Pick<ProductProps, 'icon' | 'title'>

/**
 * `satisfies` makes the type check fail if an account type has no look here.
 */
const LOOKS = {
  [ACCOUNT_TYPE.CASH_LOAN]: { icon: 'cash', title: 'Cash Loan' },
  [ACCOUNT_TYPE.INSTALLMENT_LOAN]: { icon: 'installment', title: 'Installment Loan' },
  [ACCOUNT_TYPE.BUSINESS_LOAN]: { icon: 'business', title: 'Business Loan' },
  [ACCOUNT_TYPE.VELTO]: { icon: 'velto', title: 'Velto Credit' },
  [ACCOUNT_TYPE.KOVALO_CARD]: { icon: 'card', title: 'Kovalo Card' },
  [ACCOUNT_TYPE.MOBILE_INSTALLMENT]: { icon: 'phone', title: 'Phone Financing' },
} satisfies Record<AccountType, Look>

type Navigating = { navigation: Navigation }

/**
 * Builds the two handlers that `Debt` expects, to be spread into its props.
 */
function waysOf(navigation: Navigation, loanProduct: string, bill: number | string = '', cardNo?: string) {
  // Ids arrive as numbers or strings; the routes are given strings, so 42 becomes "42".
  const billId = String(bill)
  const accountType = loanProductToAccountType(loanProduct)
  return {
    onBill: () => navigation.navigate('LoanOutstandingBill', { billId, accountType, cardNo, loanProduct }),
    // `repayAllFlag` is false because the button belongs to this one bill.
    onRepay: () => navigation.navigate('LoanRepayHome', { repayAllFlag: false, billId, loanProduct }),
  }
}

/**
 * Only a day before today counts: -1 has passed, 0 has not. Without a day count 0 is assumed, so a
 * debt with no date is not called overdue.
 */
const hasPassed = (date: number | undefined, today: Today) => (daysFromToday(date, today) ?? 0) < 0

export function CashCardView({ navigation, cashLoanData }: Navigating & { cashLoanData?: CashAccount }) {
  const { currentCashLoanBill: bill, creditCard: card } = cashLoanData ?? {}
  // Runs before the check for a debt, because a hook may not follow an early return.
  const { waiverInfo } = useWaiverInfo(bill)
  const amount = bill?.outstandingAmount
  // The account's status decides here, not the date. It also selects the date: the bill's own when
  // overdue, the card's otherwise.
  const isOverdue = card?.accountStatus === ACCOUNT_STATUS.OVERDUE
  if (!owesOnCash(cashLoanData)) return null
  return (
    <Product {...LOOKS[ACCOUNT_TYPE.CASH_LOAN]}>
      <Debt
        amount={amount}
        waiver={waiverInfo}
        isOverdue={isOverdue}
        overdueFee={bill?.unpaidPenalty}
        repaymentDate={isOverdue ? bill?.repaymentDate : card?.repaymentDateStamp}
        {...waysOf(navigation, LOAN_PRODUCT.CASH_LOAN, bill?.billId, card?.cardNo)}
      />
    </Product>
  )
}

type InstallmentCardItemProps = Navigating & { item: InstallmentItem; cardNo: string; loanProduct: string }

/**
 * A component of its own because it calls hooks, which the list could not do in a loop of changing
 * length.
 */
export function InstallmentCardItem({ navigation, item, cardNo, loanProduct }: InstallmentCardItemProps) {
  // Once the current period is cleared, the panel has no repay button and shows 0 as due. The
  // amount then describes the next payment, so an item cleared with 5000 ahead shows 0 above and
  // hands 5000 to the date line.
  const { billId = '', loanNo = '', currentCleared = false, repaymentDateStamp } = item
  const { waiverInfo } = useWaiverInfo(item)
  const today = useToday()
  return (
    <Debt
      amount={item.currentOutstandingAmount}
      waiver={waiverInfo}
      isOverdue={hasPassed(repaymentDateStamp, today)}
      overdueFee={item.unpaidPenalty}
      repaymentDate={repaymentDateStamp}
      isNextPayment={currentCleared}
      canRepay={!currentCleared}
      {...waysOf(navigation, loanProduct, billId, cardNo)}
    >
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('LoanOverview', { loanNo, billId: String(billId) })}
      >
        <Flex marginTop="spacingX2">
          <Note>Total to be repaid: {amountText(item.totalOutstandingAmount)}</Note>
          <Arrow />
        </Flex>
      </Pressable>
    </Debt>
  )
}

export function InstallmentCardListView(props: Navigating & { installmentLoanData?: InstallmentAccount }) {
  const { navigation, installmentLoanData: account } = props
  const accent = useLoanAccent()
  const [isFolded, setIsFolded] = useState(true)
  // The subtitle counts this full list even when folded. With five loans it says 5 while three are
  // drawn; with exactly three there is no toggle.
  const items = account?.currentRepaymentDetail?.loanAreasDetailList ?? []
  if (!owesOnInstallment(account)) return null
  return (
    <Product {...LOOKS[ACCOUNT_TYPE.INSTALLMENT_LOAN]} subTitle={`Total of ${items.length} pending repayments`}>
      {(isFolded ? items.slice(0, FOLDED) : items).map((item, index) => (
        <InstallmentCardItem
          key={item.loanNo ?? `at ${index}`}
          navigation={navigation}
          item={item}
          cardNo={account?.installmentLoanCardInfo?.cardNo ?? ''}
          loanProduct={LOAN_PRODUCT.INSTALLMENT_LOAN}
        />
      ))}
      {items.length > FOLDED && (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={() => setIsFolded(!isFolded)}>
          <Flex justifyContent="center">
            <Text variant="fontT3" style={{ color: accent }}>
              {isFolded ? 'View all outstandings' : 'Fold up'}
            </Text>
            <IconFont name={isFolded ? 'down' : 'up'} size={px(18)} color={accent} />
          </Flex>
        </Pressable>
      )}
    </Product>
  )
}

/**
 * Passes no waiver, so `Debt` shows the plain amount and date here.
 */
export function BusinessCardView({
  navigation,
  businessLoanData,
}: Navigating & { businessLoanData?: BusinessAccount }) {
  const { currentRepaymentDetail: detail, currentLoanCardInfo: card } = businessLoanData ?? {}
  // The amount counts as the next payment only if the period is cleared and something is still
  // outstanding. Unlike an installment item, such a debt keeps its repay button.
  const { currentCleared, outstandingAmount = 0, billId } = detail?.cashRepaymentInfo ?? {}
  // The card's own number comes first, then the account's. The bill's id below follows the same
  // pattern, with the card's before that of the repayment details.
  const cardNo = card?.cardNo ?? businessLoanData?.cardNo
  if (!owesOnBusiness(businessLoanData)) return null
  return (
    <Product {...LOOKS[ACCOUNT_TYPE.BUSINESS_LOAN]}>
      <Debt
        amount={dueOnBusiness(businessLoanData)}
        isOverdue={card?.accountStatus === ACCOUNT_STATUS.OVERDUE}
        overdueFee={detail?.unpaidPenalty}
        repaymentDate={detail?.repaymentDate}
        isNextPayment={currentCleared === true && outstandingAmount > 0}
        {...waysOf(navigation, LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, card?.billId ?? billId, cardNo)}
      />
    </Product>
  )
}

/** An account about which only the data of the loan home is known. */
export function ListedCardView({ account }: { account: ListedAccount }) {
  const { waiverInfo } = useWaiverInfo(account)
  const today = useToday()
  // Narrowing to a real debt comes after both hooks, which must run on every render.
  if (!owesOnListed(account)) return null
  const { productTitle, repaymentDateStamp: repaymentDate } = account
  // Widened to any number so that a type without a look gives undefined and reaches the fallback
  // below.
  const looks: Record<number, Look | undefined> = LOOKS
  // The server's `productTitle`, if not empty, still replaces this title. The handlers below
  // ignore a rapid second tap, which could otherwise open the debt twice.
  const { icon, title } = looks[resolveAccountType(account) ?? 0] ?? { icon: 'cash', title: 'Loan' }
  return (
    <Product icon={icon} title={productTitle || title}>
      <Debt
        amount={account.billOutstandingAmount}
        waiver={waiverInfo}
        isOverdue={hasPassed(repaymentDate, today)}
        overdueFee={account.penalty}
        repaymentDate={repaymentDate}
        onBill={unlessFastClick(() => openDebt('bill', account))}
        onRepay={unlessFastClick(() => openDebt('repay', account))}
      />
    </Product>
  )
}
