import RNBridge from 'app/bridge'
import { useWhatsApp } from 'app/components'
import { PageLoading, Toast } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { logClick } from './actions'
import { getOverviewShareContent, type ShareContent } from './service'

/** Shares a text that the back-end writes about the month, by WhatsApp. */
export function useShare() {
  const { checkWhatsAppInstalled, openWhatsApp } = useWhatsApp()
  const [share, setShare] = useState<ShareContent>()
  const [isOpen, setIsOpen] = useState(false)
  /** Nothing is opened or told once the page has closed. */
  const page = useRef({
    isClosed: false,
    isLoading: false,
    notice: undefined as ReturnType<typeof setTimeout> | undefined,
  })
  useEffect(() => {
    const state = page.current
    state.isClosed = false
    return () => {
      state.isClosed = true
      clearTimeout(state.notice)
    }
  }, [])

  async function handleToRules() {
    if (page.current.isLoading) return
    page.current.isLoading = true
    logClick('monthly_overview_click_share_icon')
    PageLoading.show()
    const reply = await getOverviewShareContent({}).catch(() => undefined)
    PageLoading.hide()
    page.current.isLoading = false
    if (page.current.isClosed || !reply?.data) return
    setShare(reply.data)
    setIsOpen(true)
    RNBridge.logEvent('monthly_overview_share_popup_expose')
  }

  async function onOK() {
    setIsOpen(false)
    RNBridge.logEvent('monthly_overview_click_share_button')
    const isInstalled = await checkWhatsAppInstalled()
    if (page.current.isClosed) return
    if (isInstalled) {
      openWhatsApp({ message: share?.shareContent, useWebFallback: false }).catch(() => {})
    } else {
      page.current.notice = setTimeout(
        () => Toast.middle({ content: 'WhatsApp is not installed on this device' }),
        1000,
      )
    }
  }

  return { share, isOpen, close: () => setIsOpen(false), handleToRules, onOK }
}
