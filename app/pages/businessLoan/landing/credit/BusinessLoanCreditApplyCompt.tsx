import { useEffect } from 'react'
import { CHANNEL_ENUM } from '../../shared/channels'
import { askProgressAhead } from '../../shared/stores/pages'
import { useBusinessLoanVersionControl } from '../../shared/versionControl'
import { CREDIT_PLATFORM_REQUIRED_VERSION, useTimelyVersionCheck } from '../../shared/versions'
import OlderLanding from '../BusinessLoanPre'
import { BlankPage } from '../components/BlankPage'
import type { LandingProps } from '../model'
import NewerLanding from './CreditLanding'

const RELEASE_TAG = '20251104_01'

/** The newer landing for credit where the app is new enough and the merchant is in the grey group; else the older one. */
export default function BusinessLoanCreditApplyCompt(props: LandingProps) {
  const channelEnum = props.route.params?.channelEnum || CHANNEL_ENUM.CREDIT_APPROVAL
  const { isVersionLoading, isVersionSupported } = useTimelyVersionCheck(CREDIT_PLATFORM_REQUIRED_VERSION)
  const { isGray, isLoaded, error, queryVersionControl } = useBusinessLoanVersionControl()

  const askForGroup = () => void queryVersionControl({ channelEnum, version: RELEASE_TAG })
  useEffect(() => {
    if (isVersionSupported) askForGroup()
  }, [isVersionSupported, channelEnum])
  // Both landings show the same record.
  useEffect(() => (isVersionSupported ? askProgressAhead() : undefined), [isVersionSupported])

  if (isVersionLoading || (isVersionSupported && !isLoaded)) return <BlankPage />
  const retry = () => {
    if (error) askForGroup()
    props.onRetry?.()
  }
  return isVersionSupported && isGray ? (
    <NewerLanding {...props} onRetry={retry} />
  ) : (
    <OlderLanding {...props} onRetry={retry} />
  )
}
