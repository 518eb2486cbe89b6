import RNBridge, { type Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { SavingsPage } from 'app/components/savings'
import { toastFailure, useLoad } from 'app/request'
import { useEffect, useState } from 'react'
import { type ExperienceHomeData, getExperienceHome } from './service'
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
  const [home, setHome] = useState<ExperienceHomeData>({ activityIsOpen: true, experienceGoldIsOpen: true })
  const { isLoading, refresh } = useLoad(getExperienceHome, {
    onData: ({ data, respMsg }) =>
      data ? setHome(data) : RNBridge.showShortToast(respMsg || 'System Error, please try again.'),
    onFailure(error) {
      toastFailure(error)
      setHome({ ...home, experienceGoldIsOpen: false })
    },
  })
  const showsSignUp = !!home.activityIsOpen && !home.experienceGoldIsOpen

  useEffect(() => {
    if (params?.scene) logScreenView('Kovalo_TrialCash_Homepage', 'evetType', { evetType: 'TrialCash_Push_View' })
  }, [])
  // The sign-up ends the host's dialog itself, after a read of its own.
  const hasHostLoader = useOpeningLoader(params, isLoading || showsSignUp)

  if (isLoading) return <SavingsPage isWhite navigation={navigation} hudStatus={hasHostLoader ? 0 : 5} />
  if (showsSignUp) return <TrialCashSignUp navigation={navigation} callBack={refresh} nLoad={hasHostLoader} />
  return home.activityIsOpen ? (
    <TrialCashMemberHome data={home} showPart={params?.op} />
  ) : (
    <TrialCashEventEnded data={home} />
  )
}
