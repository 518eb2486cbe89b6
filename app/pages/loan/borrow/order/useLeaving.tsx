/*
 * Decides what the back button does: leave at once, or first show one dialog. A reminder for
 * business loans goes before the question about the reason, and if neither has loaded the member
 * simply leaves. Both are fetched as soon as plans have been seen, and `onBack` serves the
 * system's back action as well as the screen's own button.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { dataOf, useLoad } from 'app/request'
import { useRef } from 'react'
import { Keyboard } from 'react-native'
import { BizType, queryDueRemainUserInfo, type RemainUserInfo } from '../../api/merchantService'
import type { DialogControls } from '../../components/useDialog'
import { type NonBorrowReasons, queryNonBorrowReasons, submitNonBorrowReason } from '../service'
import { NonBorrowReasonDialog } from './components/NonBorrowReasonDialog'
import { RemainUserInfoDialog } from './components/notices'
import { isBusinessLoanAccount } from './plans'
import { trackBusinessClick } from './tracking'

interface Visit {
  accountType?: number
  hasSeenPlans: boolean
  hasOrdered: boolean
}

/**
 * The back button of a borrow screen. A member who has seen plans but not borrowed is asked once for the reason. The
 * reasons load in advance, so that leaving never waits for the network. The screen renders `dialogs`.
 */
export function useLeaving(navigation: Navigation, { accountType, hasSeenPlans, hasOrdered }: Visit) {
  const isBusiness = isBusinessLoanAccount(accountType)
  const reasonSheet = useRef<DialogControls<NonBorrowReasons>>(null)
  const remainDialog = useRef<DialogControls<RemainUserInfo>>(null)
  // A ref, because the handler must see the change at once and nothing on screen depends on it.
  const wasAsked = useRef(false)
  const reasons = useLoad(() => queryNonBorrowReasons({ accountType }).then(dataOf), { enabled: hasSeenPlans }).data
  const reminder = useLoad(() => queryDueRemainUserInfo(BizType.MERCHANT_LOAN), {
    enabled: hasSeenPlans && isBusiness,
  }).data

  const leave = () => RNBridge.pop(navigation)

  function onBack() {
    if (isBusiness) trackBusinessClick('BACK')
    if (hasOrdered || wasAsked.current) return leave()
    // Set before anything is shown, so a second press of back leaves even while a dialog is open
    // or after the reminder was dismissed.
    wasAsked.current = true
    Keyboard.dismiss()
    if (reminder) remainDialog.current?.show(reminder)
    else if (reasons?.showFlag && reasons.reasonList?.length) reasonSheet.current?.show(reasons)
    else leave()
  }
  useBackHandler(navigation, onBack)

  function submit(reasonId: number) {
    // The answer is sent without waiting, and a failure is ignored, so that it cannot hold the
    // member on the screen.
    submitNonBorrowReason({ accountType, reasonId }).catch(() => {})
    leave()
  }

  const dialogs = (
    <>
      <NonBorrowReasonDialog ref={reasonSheet} onClosed={leave} onSubmit={submit} />
      <RemainUserInfoDialog ref={remainDialog} />
    </>
  )
  return { onBack, dialogs }
}
