import { useHostLoader } from 'app/bridge/hostLoader'
import { useLoad } from 'app/request'
import { useEffect } from 'react'
import { queryBusinessLoanVersionControl } from '../../api'
import { CHANNEL_ENUM } from '../../shared/channels'
import { askProgressAhead } from '../../shared/stores/pages'
import { CREDIT_PLATFORM_REQUIRED_VERSION, useTimelyVersionCheck } from '../../shared/versions'
import OlderLanding from '../BusinessLoanPre'
import { BlankPage } from '../components/BlankPage'
import type { LandingProps } from '../model'
import NewerLanding from './CreditLanding'

const RELEASE_TAG = '20251104_01'

/**
 * The newer landing for credit if the app is new enough and the merchant is in the grey group. Otherwise the older one,
 * also if the group could not be loaded.
 */
export default function BusinessLoanCreditApplyCompt(props: LandingProps) {
  const channelEnum = props.route.params?.channelEnum || CHANNEL_ENUM.CREDIT_APPROVAL
  const { isVersionLoading, isVersionSupported } = useTimelyVersionCheck(CREDIT_PLATFORM_REQUIRED_VERSION)
  const group = useLoad(() => queryBusinessLoanVersionControl({ channelEnum, version: RELEASE_TAG }), {
    key: channelEnum,
    enabled: isVersionSupported,
    keepsFresh: true,
  })
  useHostLoader(group.isLoading)
  // Both landings show the same record.
  useEffect(() => (isVersionSupported ? askProgressAhead() : undefined), [isVersionSupported])

  if (isVersionLoading || group.isLoading) return <BlankPage />
  const Landing = group.data?.data?.isGray ? NewerLanding : OlderLanding
  const retry = () => {
    if (group.hasFailed) void group.refresh()
    props.onRetry?.()
  }
  return <Landing {...props} onRetry={retry} />
}
