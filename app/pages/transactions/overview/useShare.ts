/*
 * Fetches a text about the month, holds it for the share popup, and hands it to WhatsApp once the
 * user confirms. `handleToRules` has to succeed before `onOK` is of use, because `onOK` sends the
 * text that was stored then. The request and the check for WhatsApp go through the same `run`.
 */
import RNBridge from 'app/bridge'
import { withReadLoading } from 'app/bridge/hostLoader'
import { useWhatsApp } from 'app/components'
import { toastFailure } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Toast } from 'design-kit'
import { useState } from 'react'
import { logClick } from './actions'
import { getOverviewShareContent, type ShareContent } from './service'

/** Shares a text of the back-end about the month with WhatsApp. */
export function useShare() {
  const { checkWhatsAppInstalled, openWhatsApp } = useWhatsApp()
  const { run } = useOneAtATime()
  const pause = usePause()
  const [share, setShare] = useState<ShareContent>()
  const [isOpen, setIsOpen] = useState(false)

  const handleToRules = () =>
    run(async () => {
      logClick('monthly_overview_click_share_icon')
      return withReadLoading(() => getOverviewShareContent({}))
    }).then(reply => {
      // The popup opens only with a text to share: a reply without data leaves it closed.
      if (!reply?.data) return
      setShare(reply.data)
      setIsOpen(true)
      RNBridge.logEvent('monthly_overview_share_popup_expose')
    }, toastFailure)

  async function onOK() {
    setIsOpen(false)
    RNBridge.logEvent('monthly_overview_click_share_button')
    if (await run(checkWhatsAppInstalled)) {
      // The rejection is swallowed here, since nothing awaits this call and it would otherwise
      // surface as an unhandled one.
      openWhatsApp({ message: share?.shareContent, useWebFallback: false }).catch(() => {})
    } else {
      await pause(1000)
      Toast.middle({ content: 'WhatsApp is not installed on this device' })
    }
  }

  return { share, isOpen, close: () => setIsOpen(false), handleToRules, onOK }
}
