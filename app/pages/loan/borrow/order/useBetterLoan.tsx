/*
 * Asks the back-end whether the same amount can be borrowed for less, and if so puts the question
 * to the member in a sheet. The answer comes back as a promise: true lets the present loan go on,
 * false means that the screen is being replaced. A failed query or a reply without a better option
 * counts as true, so this step never blocks borrowing by an error of the query.
 */
import RNBridge, { type Navigation, resetTo } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { ACCOUNT_TYPE } from 'app/constants'
import { usePause } from 'app/utils'
import { useRef } from 'react'
import type { DialogControls } from '../../components/useDialog'
import { trackLoanClick } from '../../shared/tracking'
import { queryBetterLoan } from '../service'
import { type BetterLoanOffer, BetterLoanSheet } from './components/BetterLoanSheet'
import type { Borrowing } from './order'

/** The sheet's closing animation, in ms. */
const SHEET_LEAVES = 300

/**
 * The keys are the possible answers of the sheet, so the answer itself picks the event to log.
 */
const EVENTS = { take: 'RecommendDEFQClick', keep: 'RecommendCLClick', close: 'RecommendClose' }

/** Offers a cheaper way to borrow the same amount. The screen renders `sheet`. */
export function useBetterLoan(navigation: Navigation) {
  const sheet = useRef<DialogControls<BetterLoanOffer>>(null)
  const pause = usePause()

  /** Resolves with true if the member keeps this loan. The better loan opens on a new borrow screen. */
  async function queryBetterLoanIfNeeded({ amount, plan, payerAccountId = '' }: Borrowing) {
    const { productSubId = 0, loanDays = 0, interestRatio = 0, outstandingAmountSum = 0, interestSum = 0 } = plan
    // A failure is logged as keeping the loan and leaves `reply` undefined, which the next check
    // turns into true.
    const reply = await behindHostLoader(() =>
      queryBetterLoan({
        cardNo: payerAccountId,
        loanAmount: amount,
        accountType: ACCOUNT_TYPE.CASH_LOAN,
        productSubId,
        loanDays,
        interestDailyRate: interestRatio,
        totalFee: outstandingAmountSum,
        totalInterest: interestSum,
      }),
    ).catch(() => void trackLoanClick(EVENTS.keep))
    const better = reply?.data
    if (!better?.hasBetterOption) return true

    RNBridge.logEvent('RecommendDEFQ', { event_type: 'View_Event' })
    // Only the sheet's callbacks settle this promise, so `sheet` must be mounted by then. The
    // first one counts: a close reported after a press on either button changes nothing.
    const answer = await new Promise<keyof typeof EVENTS>(resolve =>
      sheet.current?.show({
        expectedSavings: better.savedAmount ?? 0,
        borrowDays: better.loanDays ?? 0,
        currentDailyRate: interestRatio,
        betterDailyRate: better.interestDailyRate ?? 0,
        currentTotalInterest: interestSum,
        betterTotalInterest: better.totalInterest ?? 0,
        onTakeBetterLoan: () => resolve('take'),
        onKeepCurrentLoan: () => resolve('keep'),
        onClose: () => resolve('close'),
      }),
    )
    trackLoanClick(EVENTS[answer])
    // Closing the sheet without a choice keeps the present loan, just like the button for it.
    if (answer !== 'take') return true
    // Lets the sheet finish closing before the navigation replaces the screen under it.
    await pause(SHEET_LEAVES)
    const { accountType = ACCOUNT_TYPE.INSTALLMENT_LOAN, loanTerm, loanAmount } = better
    resetTo(navigation, 'LoanBorrowHome', { accountType, loanTerm, loanAmount })
    return false
  }

  return { queryBetterLoanIfNeeded, sheet: <BetterLoanSheet ref={sheet} /> }
}
