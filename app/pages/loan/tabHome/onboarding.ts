/*
 * Decides whether the guide appears over the loan tab, and remembers that it was seen. Two
 * memories work together: a flag in this module for the current session, and a stored mark for
 * each member. The hook asks `guideOf` whenever the tab or the home data changes, shows the
 * pictures it gets, and on dismissal writes the mark and then tells the server.
 */
import { getMemberId } from 'app/bridge'
import { readText, removeText, writeText } from 'app/platform/storage'
import { useEffect, useState } from 'react'
import type { LoanHomeTab } from '../actions/tabSwitch'
import {
  DEBUG_FORCE_ONBOARDING,
  DEBUG_ONBOARDING_DARK,
  DEBUG_ONBOARDING_LIGHT,
  DEBUG_RESET_ONBOARDING_READ,
  ONBOARDING_READ_KEY_PREFIX,
} from '../shared/constants'
import { type LoanTabHomeData, loanTabOnboardingRead } from './service'

/** The guide shows once per start of the layer, and never again to a member who has finished it on this phone. */

export const onboardingStorageKey = (memberId = getMemberId()) =>
  memberId ? ONBOARDING_READ_KEY_PREFIX + memberId : null

/** Also true for a visitor, and when the storage cannot be read. */
export async function isOnboardingReadLocally() {
  const key = onboardingStorageKey()
  // Undefined stands for "cannot tell" and counts as read. For a member with nothing stored,
  // `readText` must therefore answer with something other than undefined, or that member would
  // count as having read the guide.
  const stored = key ? await readText(key) : undefined
  return stored === undefined || stored === '1'
}

/** Resolves with whether it was stored. */
export async function markOnboardingReadLocally() {
  const key = onboardingStorageKey()
  // Without a member there is no key, so nothing is written and the result is false.
  return !!key && writeText(key, '1')
}

export async function clearOnboardingReadLocally() {
  const key = onboardingStorageKey()
  if (key) await removeText(key)
}

/**
 * Kept in the module and not in React state, so it survives when the screen is closed and opened
 * again.
 */
let hasPresented = false

export const hasPresentedOnboardingThisSession = () => hasPresented
export function markOnboardingPresentedThisSession() {
  hasPresented = true
}
export function resetOnboardingSessionFlag() {
  hasPresented = false
}

interface Pictures {
  light: string[]
  dark: string[]
}

/** The guide to show, if any. Both themes need two pictures, whichever is in use. */
async function guideOf(home: LoanTabHomeData = {}): Promise<Pictures | undefined> {
  const { showOnboarding, onboardingLight: light = [], onboardingDark: dark = [] } = home
  const isWhole = light.length >= 2 && dark.length >= 2
  // Forcing ignores both the server's flag and the stored mark, and fills in debug pictures if the
  // real ones are incomplete. The session flag in the hook still applies.
  if (DEBUG_FORCE_ONBOARDING)
    return isWhole ? { light, dark } : { light: DEBUG_ONBOARDING_LIGHT, dark: DEBUG_ONBOARDING_DARK }
  if (!showOnboarding || !isWhole) return undefined
  // Storage is read last, only once the server wants the guide shown and the pictures are
  // complete.
  return (await isOnboardingReadLocally()) ? undefined : { light, dark }
}

export function useOnboarding(selectedTab: LoanHomeTab, home: LoanTabHomeData | undefined) {
  const [shown, setShown] = useState<Pictures>()
  const hideOnboardingOverlay = () => setShown(undefined)

  useEffect(() => {
    if (DEBUG_RESET_ONBOARDING_READ) void clearOnboardingReadLocally()
  }, [])

  useEffect(() => {
    if (selectedTab !== 'loan') return
    let isNewest = true
    void guideOf(home).then(pictures => {
      // Reading storage takes time, so the tab or the data may have changed meanwhile; the cleanup
      // then marks this answer as outdated. The session flag is checked after the wait and set in
      // the same step, so two screens cannot both show the guide. An answer without pictures
      // passes through and hides a guide that is open.
      if (!isNewest || (pictures && hasPresentedOnboardingThisSession())) return
      if (pictures) markOnboardingPresentedThisSession()
      setShown(pictures)
    })
    return () => {
      isNewest = false
    }
  }, [selectedTab, home])

  /** Never rejects. */
  async function markOnboardingDismissed() {
    // Hides first, so the member does not wait for storage or network. The server is told only
    // after the mark was stored, which leaves visitors out, and its failure is ignored because the
    // local mark already holds.
    hideOnboardingOverlay()
    if (await markOnboardingReadLocally()) await loanTabOnboardingRead().catch(() => {})
  }

  return {
    showOnboarding: !!shown,
    onboardingLight: shown?.light ?? [],
    onboardingDark: shown?.dark ?? [],
    markOnboardingDismissed,
    hideOnboardingOverlay,
  }
}
