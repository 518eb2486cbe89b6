/*
 * Shows the Velto account, its limit and its open debt, and offers the card's credit in a popup.
 * `useVeltoHome` supplies the finance page and the popup's flags, and an effect opens or closes
 * the popup whenever those flags change. The popup has two ways on: an upgrade hides it and opens
 * the card credit, while the terms wait until it has finished hiding.
 */
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { ACCOUNT_STATUS, APPLY_STATUS, LOAN_PRODUCT } from 'app/constants'
import { isFastClick, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { isIOS } from 'design-kit'
import { useEffect, useEffectEvent, useRef } from 'react'
import { goVeltoRepay } from '../actions/debts'
import { BILL_AGREEMENT_PATH, ensureLoanBankSilentAuth, openCardCredit, openLoanCreditWebProtocol } from '../cardCredit'
import type { DialogControls } from '../components/useDialog'
import { Note, RepayPage } from '../repayment'
import { CreditBanner, Freeze, LimitCard, OutstandingBill } from './components/blocks'
import { PaymentGrid } from './components/PaymentGrid'
import { QBCardCreditPopup } from './components/QBCardCreditPopup'
import { useVeltoHome } from './useVeltoHome'

const RESULT_PATH = '/kovalo-card/credit/credit-result?back=ATM_CARD_RN'

/** In ms. iOS opens no page while a sheet is still sliding out. */
const SHEET_GOES = 450

/** The home of the Velto credit line. Once a week it offers the credit line of the card. */
export default function LoanVelto() {
  const { financePage, creditPopUp, load, markVeltoQBCardPopupShownThisWeek, postOpenVeltoSource } = useVeltoHome()
  const { run } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()
  const popup = useRef<DialogControls>(null)
  // The page to open once the popup is gone. It is a ref because setting it must not render, and
  // the hide callback has to read the newest value.
  const pendingPath = useRef<string>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // An effect event, so that the effect below depends on `creditPopUp` alone and other renders
  // don't offer again.
  const offerByItself = useEffectEvent(() => {
    popup.current?.show()
    void markVeltoQBCardPopupShownThisWeek()
  })
  useEffect(() => {
    // With `shouldShowQBCardPopup` alone the popup is left as it is, so one opened from the banner
    // survives a reload. With neither flag, or before the data has come, it is hidden.
    if (creditPopUp?.shouldAutoShowQBCardPopup) offerByItself()
    else if (!creditPopUp?.shouldShowQBCardPopup) popup.current?.hide()
  }, [creditPopUp])
  // Keeps a delayed terms page from opening after the screen has gone.
  useEffect(() => () => clearTimeout(timer.current), [])

  const handleUpgradeNow = () =>
    run(async () => {
      popup.current?.hide()
      void postOpenVeltoSource()
      // `isOpen` is read after the wait, because the screen may have closed during the sign-in. On
      // either failure the steps below are skipped and no application opens.
      if (!(await ensureLoanBankSilentAuth()) || !isOpen.current) return
      load.doubt()
      void openCardCredit('KOVALO_CARD_OPEN_VELTO', RESULT_PATH)
      // The application takes as long to come up as a checkout.
      await pause(CHECKOUT_COMES)
    }).catch(() => {})

  const showTerms = () => {
    // Has to be set before `hide`, since the hide callback looks for it.
    pendingPath.current = BILL_AGREEMENT_PATH
    popup.current?.hide()
  }
  const handleCreditPopUpDidHide = () => {
    const path = pendingPath.current
    // Closing the popup or pressing upgrade also ends here, with no path set, and opens nothing.
    if (!path) return
    // Cleared before the page opens; otherwise the next time the popup hides, the terms would open
    // again.
    pendingPath.current = undefined
    clearTimeout(timer.current)
    // On iOS the terms follow 450 ms after the hide callback, on Android at once.
    if (isIOS()) timer.current = setTimeout(() => openLoanCreditWebProtocol(path), SHEET_GOES)
    else openLoanCreditWebProtocol(path)
  }

  const { yaCardAccount: account, userOutstandingInfoResp: debt } = financePage ?? {}
  const repay = () => {
    // Stops before `load.doubt()`, so an ignored press changes nothing.
    if (isFastClick()) return
    load.doubt()
    goVeltoRepay({ cardNo: account?.cardNo, billId: debt?.billId, loanProduct: LOAN_PRODUCT.YA_CARD })
  }
  return (
    <>
      <RepayPage title="Velto" hasGreyBar load={load}>
        {financePage && (
          <>
            {account?.accountStatus === ACCOUNT_STATUS.FROZEN && <Freeze />}
            {account?.applyStatus === APPLY_STATUS.ACTIVE ? (
              <LimitCard account={account} />
            ) : (
              <Note>You have no Velto limit yet. Apply for one on the Loan page.</Note>
            )}
            {!!debt?.billOutstandingAmount && <OutstandingBill debt={debt} onRepay={repay} />}
            {creditPopUp?.shouldShowBanner && (
              <CreditBanner
                amount={creditPopUp.amount}
                onPress={creditPopUp.shouldShowQBCardPopup ? () => popup.current?.show() : undefined}
              />
            )}
            <PaymentGrid />
          </>
        )}
      </RepayPage>
      <QBCardCreditPopup
        ref={popup}
        amount={creditPopUp?.amount}
        onUpgrade={handleUpgradeNow}
        onTerms={showTerms}
        onDidHide={handleCreditPopUpDidHide}
      />
    </>
  )
}
