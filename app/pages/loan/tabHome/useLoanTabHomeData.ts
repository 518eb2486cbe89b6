import { getMemberId } from 'app/bridge'
import { useLoad } from 'app/request'
import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { useOnboarding } from './onboarding'
import { createTabs } from './tabs'

/** All that the screen shows, read again whenever the member comes back. A member who is signed in waits for `authReady`. */
export function useLoanTabHomeData({ enabled = true, authReady = true } = {}) {
  const [tabs] = useState(createTabs)
  const state = useStore(tabs.store)
  const onboarding = useOnboarding(state.selectedTab, state.loan)
  useEffect(() => {
    tabs.setConditions({ enabled, authReady })
    return () => tabs.setConditions({ enabled: false, authReady })
  }, [tabs, enabled, authReady])
  const [memberId] = useState(getMemberId)
  // Whoever has signed in meanwhile gets a screen of their own.
  useLoad(async () => memberId === getMemberId() && tabs.actions.fetchAllData({ silent: true }), { keepsFresh: true })
  return { ...state, ...tabs.actions, ...onboarding }
}
