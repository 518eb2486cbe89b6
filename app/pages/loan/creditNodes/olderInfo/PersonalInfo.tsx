/*
 * Picks one of three question forms by the route's `type` and reports the member's progress. ENTER
 * is posted from an effect on mount, NEXT when the form calls back after its save. Failures of
 * both posts are swallowed, so neither holds up the member.
 */
import type { Navigation } from 'app/bridge'
import { useEffect, useEffectEvent } from 'react'
import { postUserInfo } from '../../api/applicantService'
import type { CreditStepParams } from '../../credit/route'
import { PersonalInfoFull, PersonalInfoIntention, PersonalInfoWork } from './components/variants'

const VARIANTS: Record<string, typeof PersonalInfoFull | undefined> = {
  1: PersonalInfoIntention,
  2: PersonalInfoWork,
  3: PersonalInfoFull,
}

/** The personal-information step of the older route, which the host walks. `type` says what it asks for. */
export default function PersonalInfo({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: CreditStepParams & { type?: string | number } }
}) {
  // A missing `type` means the full form; an unknown one, such as 4, finds no variant and renders
  // nothing.
  const { type = '3', applyId, customerTag, routePath, routeId, loanProduct } = route.params ?? {}
  const confirm = (event: 'ENTER' | 'NEXT') =>
    void postUserInfo({ applyId, customerTag, routePath, event, routeId }).catch(() => {})
  // Reads the current params without being a dependency, so the effect can keep its empty list.
  const enter = useEffectEvent(() => confirm('ENTER'))
  useEffect(() => enter(), [])

  const Variant = VARIANTS[type]
  return Variant ? <Variant {...{ navigation, applyId, loanProduct }} postNextActoin={() => confirm('NEXT')} /> : null
}
