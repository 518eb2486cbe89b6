/*
 * Decides which dialogs follow a paid loan and shows them one at a time. Three queries start once
 * the order is given, and their replies form an ordered list of the dialogs that are due. The
 * number of closed dialogs is the index into that list, so each `onClosed` moves on to the next
 * one. The dialogs stay mounted and are opened through their refs, which is why the returned
 * element has to be rendered by the screen.
 */
import { useIsFocused } from '@react-navigation/native'
import RNBridge, { getSignedInUser } from 'app/bridge'
import { ACCOUNT_TYPE } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { type BorrowAgainData, queryCanBorrowAgain } from '../../api/homeService'
import type { DialogControls } from '../../components/useDialog'
import { CreditAlertDialog, LoanActionSheet, type MessageHost } from '../../credit'
import { isHomePopupReady, isRnResultGuideReady, type MultiLoanInfo, parseMultiLoanInfo } from '../../shared/multiLoan'
import { type BorrowOrder, queryIFirstLoan } from '../service'
import {
  type BorrowAgainOffer,
  CashBorrowAgainDialog,
  type FirstRepayDate,
  FirstRepayDateDialog,
  InstallmentBorrowAgainDialog,
  MultiLoanClaimDialog,
  UpgradeInstallmentDialog,
} from './components/offers'
import { queryInstallmentAccount } from './service'

/** The offer of a further loan in a reply. */
export function useMultiLoanInfo(data?: { multiLoanInfo?: unknown }, options?: { requireRnResultGuide?: boolean }) {
  const info = parseMultiLoanInfo(data?.multiLoanInfo)
  // Only a caller that asks for the result guide loses an offer that is not ready for it; others
  // get whatever was parsed.
  return options?.requireRnResultGuide === true && !isRnResultGuideReady(info) ? undefined : info
}

const logView = (name: string, record: object) => RNBridge.logEvent(name, { event_type: 'View_Event', ...record })

/** The dialogs after a loan, one after another. Pass `order` once it is paid out. */
export function useOffers(order: BorrowOrder | undefined, accountType: number) {
  const isDarkMode = useTheme().theme === 'dark'
  const [closed, setClosed] = useState(0)
  // Turns false while another screen is on top. The dialog that is due then waits, and is shown on
  // return.
  const isFocused = useIsFocused()
  const firstDateDialog = useRef<DialogControls<FirstRepayDate>>(null)
  const upgradeDialog = useRef<DialogControls<BorrowAgainData>>(null)
  const cashDialog = useRef<DialogControls<BorrowAgainOffer>>(null)
  const installmentDialog = useRef<DialogControls<BorrowAgainOffer>>(null)
  const multiLoanDialog = useRef<DialogControls<MultiLoanInfo | undefined>>(null)
  const actionSheetRef = useRef<MessageHost>(null)
  const overHeaderAlertRef = useRef<MessageHost>(null)

  // Without an order `payId` is empty, which keeps the first-loan query from starting.
  const { payId = '', orderNo, transAmount, currency, largeRepaymentPlan } = order ?? {}
  const firstLoan = useLoad(() => queryIFirstLoan({ payId }).then(dataOf), {
    enabled: !!payId,
    onData({ ifFirstTrade }) {
      const mobile_phone = getSignedInUser().phoneNumber ?? ''
      if (ifFirstTrade) {
        logView('FirstBorrowSuccess', { mobile_phone, value: transAmount, currency, transaction_id: orderNo })
      }
    },
  })
  // A boolean as the dependency logs this once, not again for each new order object.
  const lacksPayId = !!order && !payId
  useEffect(() => {
    if (lacksPayId) logView('BorrowResultNoPayId', { orderNo })
  }, [lacksPayId])

  const installment = useLoad(() => queryInstallmentAccount().then(dataOf), {
    enabled: !!order && accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN,
  })
  // Asked for every account type, even if the multi-loan offer later takes the place of this
  // reply.
  const again = useLoad(() => queryCanBorrowAgain({ currentLoanAccountType: accountType }).then(dataOf), {
    enabled: !!order,
  })
  const multiLoan = useMultiLoanInfo(installment.data, { requireRnResultGuide: true })

  const repaymentDate = largeRepaymentPlan?.[0]?.repaymentDate
  const responseData = again.data
  // A button text of blanks counts as none. The multi-loan dialog is then not due, and the other
  // offers stay possible.
  const claimsMultiLoan = isHomePopupReady(multiLoan) && !!multiLoan?.popupCtaText?.trim()
  // Until the installment account has loaded, it is open whether the multi-loan offer replaces the
  // others, so they are held back.
  const hasOffers = !installment.isLoading && !claimsMultiLoan
  // The order of the keys is the order of the dialogs. With `firstDate` and `upgrade` due,
  // `closed` 0 shows the first, 1 the second, and 2 finds nothing. Entries may only be added
  // behind those already shown, or the index would point to the wrong one; hence the wait for the
  // first-loan reply, whose entry leads the list.
  const due = Object.entries({
    firstDate: firstLoan.data?.ifPopUp && repaymentDate,
    multiLoan: claimsMultiLoan,
    upgrade: hasOffers && responseData?.availableOpenInstallmentLoan,
    again: hasOffers && responseData?.borrowAgainAble,
  }).flatMap(([name, isDue]) => (isDue ? name : []))
  // A dialog is a window of its own: it would cover a screen that an earlier dialog has opened.
  const next = isFocused && !firstLoan.isLoading ? due[closed] : undefined

  // Runs only when `next` changes, so a render with new data does not open the same dialog twice.
  useEffect(() => {
    // The account that can be borrowed on next picks the dialog, not the one just used.
    const isCash = responseData?.canBorrowAccountType === ACCOUNT_TYPE.CASH_LOAN
    if (next === 'firstDate') firstDateDialog.current?.show({ repaymentDate, accountType })
    if (next === 'multiLoan') multiLoanDialog.current?.show(multiLoan)
    if (next === 'upgrade') upgradeDialog.current?.show(responseData ?? {})
    if (next === 'again') (isCash ? cashDialog : installmentDialog).current?.show({ accountType, responseData })
  }, [next])

  // Counts from the value of this render, so a dialog that reports its closing twice in one render
  // skips nothing.
  const onClosed = () => setClosed(closed + 1)
  const borrowAgain = { onClosed, borrowPrepareOptions: { actionSheetRef, overHeaderAlertRef, isDarkMode } }
  return (
    <>
      <FirstRepayDateDialog ref={firstDateDialog} onClosed={onClosed} />
      <MultiLoanClaimDialog ref={multiLoanDialog} onClosed={onClosed} />
      <UpgradeInstallmentDialog ref={upgradeDialog} onClosed={onClosed} />
      <CashBorrowAgainDialog ref={cashDialog} {...borrowAgain} />
      <InstallmentBorrowAgainDialog ref={installmentDialog} {...borrowAgain} />
      <LoanActionSheet ref={actionSheetRef} />
      <CreditAlertDialog ref={overHeaderAlertRef} />
    </>
  )
}
