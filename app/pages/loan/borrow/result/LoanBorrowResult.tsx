/*
 * Follows a borrow order until its outcome is known and shows the result with the next steps.
 * useOrderPoll supplies the order, outcomeOf reduces it to a key of OUTCOMES, and this outcome
 * decides the message, the cards, the offers and where going back leads. The exits made by leave
 * share a guard against fast taps and a tracking call. Loan details need identifiers of their own,
 * which are resolved when the entry is pressed. The calendar and bank card dialogs stay mounted
 * and are opened through refs.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Card, ResultPicture } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { formatLocalTime, getAmountWithCurrency, isFastClick, numberFont, useOneAtATime } from 'app/utils'
import { Flex, isIOS, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { LoanButton } from '../../components/LoanButton'
import type { DialogControls } from '../../components/useDialog'
import { backToLoanHome } from '../../credit/loanHome'
import { useOrderPoll } from '../../shared/useOrderPoll'
import { EarlyDeductResultCard, LoanFigureRow, TallEntry } from '../components/cards'
import { GreyBorrowPage } from '../components/GreyBorrowPage'
import { type BorrowOrder, queryBorrowOrder } from '../service'
import { type CalendarReminderHandle, GetCalendarReminder } from './components/GetCalendarReminder'
import { AutoRepayCardDialog } from './components/offers'
import { isPaid, outcomeOf, trackResultNavClick } from './model'
import { type LoanIdentifiers, useBorrowDetailParams } from './useBorrowDetailParams'
import { useOffers } from './useOffers'

interface Props {
  navigation: Navigation
  route: { params?: LoanIdentifiers & { orderNo?: string; accountType?: number | string } }
}

// UNCONFIRMED(host): the way to its "Me" tab.
const backToTabMe = () =>
  isIOS() ? RNBridge.navigateToPage('kovalo://main/me') : RNBridge.navigateToPage('/main/home', { tab: 'me' })

/** Where the host lands after the checkout of a borrow order. */
export default function LoanBorrowResult({ navigation, route: { params = {} } }: Props) {
  const { orderNo = '' } = params
  // A missing type becomes NaN, which equals no account type, so the loan is then treated as not
  // being a business loan.
  const accountType = Number(params.accountType)
  const isBusiness = accountType === ACCOUNT_TYPE.BUSINESS_LOAN
  const calendarDialog = useRef<CalendarReminderHandle>(null)
  const cardDialog = useRef<DialogControls>(null)
  const lookup = useOneAtATime()

  const { order, isLoading } = useOrderPoll(queryBorrowOrder, {
    orderNo,
    // A pending order is the one case that keeps the poll waiting; a failed payout counts as
    // settled too.
    isSettled: settled => outcomeOf(settled) !== 'pending',
  })
  const outcome = outcomeOf(order)
  const { resolveDetailParams } = useBorrowDetailParams({
    accountType,
    payStatus: order?.payStatus,
    amount: order?.transAmount,
    routeParams: params,
  })
  // The hook runs on every render but receives the order only after success, so that no offer is
  // based on a failed or pending one.
  const offers = useOffers(outcome === 'success' ? order : undefined, accountType)
  const { largeRepaymentPlan = [], earlyDeductResultInfo } = order ?? {}
  // Undefined for an empty plan, which hides the first repayment rows and the calendar entry.
  const [firstRepayment] = largeRepaymentPlan

  // Builds a press handler. A fast repeat is dropped before anything else, so it neither tracks
  // nor navigates twice, and the click is tracked before the page is left.
  const leave = (clickType: string, go: () => unknown) => () => {
    if (isFastClick()) return
    trackResultNavClick(order, orderNo, clickType)
    go()
  }
  const toLoanHome = () => void backToLoanHome(navigation)
  // Only a failed order leads back to the borrow screen: after any other the same loan could be taken twice.
  const onBack = leave('back', outcome === 'failed' ? () => RNBridge.pop(navigation) : toLoanHome)
  useBackHandler(navigation, onBack)

  // Resolves the identifiers and opens the details. An empty result ends quietly; one with neither
  // loanNo nor applyId shows the toast, because billId alone is not enough for the details page to
  // load a loan.
  async function onDetail() {
    const found = await lookup.run(resolveDetailParams)
    if (!found) return
    const { applyId, billId, loanNo } = found
    if (loanNo || applyId) navigation.navigate('LoanAmountDetails', { applyId, billId, loanNo, earlyDeductResultInfo })
    else RNBridge.showLongToast('Unable to load loan details. Please try again.')
  }

  const button = { flex: 1, useThemePrimary: isBusiness }
  // Hangs on isPaid rather than on the outcome, so an order that is not paid has no buttons here
  // and is left by going back.
  const foot = isPaid(order) && (
    <Flex gap="spacingX8">
      <LoanButton {...button} type="secondary" title="Complete" onPress={leave('complete', toLoanHome)} />
      <LoanButton {...button} title="Check Balance" onPress={leave('check_balance', backToTabMe)} />
    </Flex>
  )

  // Outcome waits for loading to end, or the text for an unknown result could flash up while the
  // order is still being fetched. Success alone brings the repayment cards.
  return (
    <GreyBorrowPage useScroll title="Loan Result" onBack={onBack} loading={isLoading} foot={foot}>
      {!isLoading && <Outcome order={order} />}
      {outcome === 'success' && (
        <>
          <Card marginTop="spacingX6" gap="spacingX4">
            {firstRepayment && (
              <>
                <LoanFigureRow
                  label="First Repay Date"
                  value={formatLocalTime(firstRepayment.repaymentDate, 'MMM DD, YYYY')}
                />
                <LoanFigureRow label="Amount Due" value={getAmountWithCurrency(firstRepayment.outstandingAmount)} />
              </>
            )}
            <AutomaticDebitView isBusiness={isBusiness} />
          </Card>
          <EarlyDeductResultCard info={earlyDeductResultInfo} />
          <Card gap="spacingX6" marginTop="spacingX6" marginBottom="spacingX6">
            <TallEntry title="Loan Details" onPress={() => void onDetail()} />
            {firstRepayment && <TallEntry title="Calendar Reminder" onPress={() => calendarDialog.current?.show()} />}
            {!isBusiness && <TallEntry title="Repay from a Bank Card" onPress={() => cardDialog.current?.show()} />}
          </Card>
        </>
      )}
      {offers}
      <AutoRepayCardDialog ref={cardDialog} />
      <GetCalendarReminder
        ref={calendarDialog}
        largeRepaymentPlan={largeRepaymentPlan}
        productType={isBusiness ? 'Kovalo Business' : 'Velto'}
        accountType={accountType}
      />
    </GreyBorrowPage>
  )
}

/**
 * Keyed by what outcomeOf returns, so a new outcome needs an entry here.
 */
const OUTCOMES = {
  success: {
    picture: 'success',
    title: 'Loan Successful',
    text: 'The money has been paid to you.',
  },
  failed: {
    picture: 'fail',
    title: 'Loan Failed',
    text: 'The loan was not paid out. Please try again later.',
  },
  // The money may have arrived all the same: nobody is asked to try again.
  payoutFailed: {
    picture: 'fail',
    title: 'Loan Failed',
    text: 'Check your loan records before you borrow again.',
  },
  pending: {
    picture: 'pending',
    title: 'Processing',
    text: 'Your loan is being processed. Please check again later.',
  },
} as const

/**
 * Stands in when there is no order at all. Picture and title are those of pending, but the text
 * sends the member to the loan records, since a second loan could otherwise be taken by mistake.
 */
const UNHEARD = {
  ...OUTCOMES.pending,
  text: 'We do not know the result yet. Check your loan records before you borrow again.',
}

/**
 * An amount of 0 is still shown. The order's errorMsg replaces the text for failed alone, so
 * payoutFailed keeps its advice to check the records first.
 */
function Outcome({ order }: { order?: BorrowOrder }) {
  const { colors } = useTheme()
  const outcome = outcomeOf(order)
  const { picture, title, text } = order ? OUTCOMES[outcome] : UNHEARD
  return (
    <Card marginTop="spacingX6" alignItems="center" gap="spacingX4" paddingVertical="spacingX12">
      <ResultPicture name={picture} size={52} />
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
        {title}
      </Text>
      {order?.transAmount !== undefined && (
        <Text style={numberFont(px(32), colors.colorTextMain)}>{getAmountWithCurrency(order.transAmount)}</Text>
      )}
      <Text variant="fontT2" color="colorTextNormal" textAlign="center">
        {(outcome === 'failed' && order?.errorMsg) || text}
      </Text>
    </Card>
  )
}

const AutomaticDebitView = ({ isBusiness }: { isBusiness: boolean }) => (
  <Text variant="fontT1" color="colorTextNormal">
    {isBusiness ? (
      'Payment will be automatically deducted from your Kovalo and Kovalo Business accounts on the due date.'
    ) : (
      <>
        The{' '}
        <Text variant="fontT1_M" color="colorTextMain">
          automatic debit
        </Text>{' '}
        from your Kovalo balance/Tillora or bank card will occur on the due date.
      </>
    )}
  </Text>
)
