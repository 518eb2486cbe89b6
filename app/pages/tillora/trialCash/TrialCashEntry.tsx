import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { SavingsPage } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { useEffect } from 'react'
import { getExperienceHome } from './service'
import { TrialCashEventEnded } from './TrialCashEventEnded'
import { TrialCashMemberHome } from './TrialCashMemberHome'
import { TrialCashSignUp } from './TrialCashSignUp'

interface Params {
  /** Given when a push notice opened the page. */
  scene?: unknown
  /** Opens a member's home at the tasks. */
  op?: unknown
  /** The host shows a loading dialog, which the page has to end. */
  useLoading?: boolean
}

/** The way into trial cash: a member's home, the sign-up, or the end of the event. */
export default function TrialCashEntry({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const home = useLoad(() => getExperienceHome().then(dataOf))
  const { activityIsOpen, experienceGoldIsOpen } = home.data ?? {}
  const showsSignUp = !!activityIsOpen && !experienceGoldIsOpen

  useEffect(() => {
    if (params?.scene) logScreenView('Kovalo_TrialCash_Homepage', 'evetType', { evetType: 'TrialCash_Push_View' })
  }, [])
  // The sign-up hides the host's dialog itself, after its own load.
  const hasHostLoader = useOpeningLoader(params, home.isLoading || showsSignUp)

  /** The member has signed up: the offer goes, also when the home cannot be read at once. */
  function readAgain() {
    home.doubt()
    return home.refresh()
  }

  if (!home.data) return <SavingsPage isWhite navigation={navigation} load={hasHostLoader ? undefined : home} />
  if (showsSignUp) return <TrialCashSignUp navigation={navigation} callBack={readAgain} nLoad={hasHostLoader} />
  return activityIsOpen ? (
    <TrialCashMemberHome data={home.data} showPart={params?.op} />
  ) : (
    <TrialCashEventEnded data={home.data} />
  )
}
