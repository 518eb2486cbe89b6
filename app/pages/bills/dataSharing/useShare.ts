/*
 * Runs the share flow of the campaign's home. A tap asks the back-end for a link; success leads to
 * the host's share dialog or a copied link, and a refusal to a dialog or a toast. The request goes
 * through useOneAtATime, whose isRunning leaves the hook as isSharing.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { useLeaveUnseen } from 'app/bridge/back'
import { copyToClipboard } from 'app/bridge/clipboard'
import { share } from 'app/bridge/commands'
import { pageToAppPage } from 'app/bridge/links'
import { getMemberId } from 'app/bridge/user'
import { failureOf, toastFailure, useLoad } from 'app/request'
import { isIOS, useOneAtATime } from 'app/utils'
import { Modal } from 'design-kit'
import { generateShareLink } from './service'

/** Tells the host what to share. */
const BUSINESS_TYPE = 56
/** The first host version with the share sheet. */
const SHARE_SHEET_VERSION = 51500

const INELIGIBLE = '11700002'
const MUST_BUY_FIRST = '11700003'

/** Shares the offers, if the back-end allows the user to take part. */
export function useShare(navigation: Navigation) {
  const { data: version = 0 } = useLoad(() => RNBridge.getVersionToNumber())
  const { run, isRunning } = useOneAtATime()
  const leaveUnseen = useLeaveUnseen(navigation)

  // The host's version picks the way: 51500 opens the share sheet, while 51400 shows the older
  // dialog on Android and on iOS copies the link, if there is one. The click is logged in each
  // case.
  function start(link?: string) {
    if (version >= SHARE_SHEET_VERSION) {
      const options = { shareTitle: 'Share data, Get commission', showCopyLink: true, ignoreContact: true }
      RNBridge.nativeBridge(share(BUSINESS_TYPE, options)).catch(() => {})
    } else if (!isIOS()) RNBridge.commonShareDialog(String(BUSINESS_TYPE), '', '')
    else if (link) copyToClipboard(link)
    logClickEvent('BucketDataClick_Share', 'BucketDataClick')
  }

  function topUp() {
    pageToAppPage(isIOS() ? 'home/buydatabundle' : 'arouter://quick_teller/buy_bundle_ng', navigation)
    leaveUnseen()
  }

  function tellShareRefusal(error: unknown) {
    const { respCode, respMsg } = failureOf(error)
    const dialog = { title: 'Ineligible to participate', content: respMsg, animationType: 'fade' } as const
    if (respCode === INELIGIBLE) Modal.alert({ ...dialog, okText: 'Confirm' })
    else if (respCode === MUST_BUY_FIRST) {
      // Of the refusals, only this one offers a way on: its OK button runs topUp.
      Modal.confirm({ ...dialog, okText: 'Top up Now', cancelText: 'Cancel', onOk: topUp })
    }
    // 11700007, a refusal for other reasons, has a message of its own.
    else toastFailure(error)
  }

  // The refusal handler is the second argument of then, so it gets failures of the request but not
  // errors thrown by start.
  const getShareLinkResult = () =>
    void run(() => generateShareLink({ memberId: getMemberId() })).then(
      reply => reply && start(reply.data),
      tellShareRefusal,
    )

  return { getShareLinkResult, isSharing: isRunning }
}
