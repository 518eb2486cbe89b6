import { useLoad } from 'app/request'
import { queryPreCreditLandingPageRouteType } from '../api'
import { getUserIdFromBridge } from '../shared/host'
import { PRE_CREDIT_ENTRY_REQUIRED_VERSION, useTimelyVersionCheck } from '../shared/versions'
import BusinessLoanPreWrapper from './BusinessLoanPre'
import { WaitingPage } from './components/BlankPage'
import BusinessLoanCreditApplyCompt from './credit/BusinessLoanCreditApplyCompt'
import { type LandingProps, PreCreditLandingRouteType } from './model'
import BusinessLoanCreditPreApplyWrapper from './offer/BusinessLoanCreditPreApply'

const { CREDIT, PRE_CREDIT } = PreCreditLandingRouteType

/** The back-end wants "android" from every phone. */
const fetchRouteType = () =>
  queryPreCreditLandingPageRouteType({ userId: getUserIdFromBridge(), systemType: 'android' }).then(({ data }) =>
    Number(data?.routeType ?? CREDIT),
  )

/** The one screen that the host opens. It renders the landing that fits the app and the merchant. */
export default function BusinessLoanPreEntry(props: LandingProps) {
  const { isVersionLoading, isVersionSupported } = useTimelyVersionCheck(PRE_CREDIT_ENTRY_REQUIRED_VERSION)
  const routeType = useLoad(fetchRouteType, { enabled: isVersionSupported, keepsFresh: true })

  if (isVersionLoading || routeType.isLoading) return <WaitingPage navigation={props.navigation} />
  if (!isVersionSupported) return <BusinessLoanPreWrapper {...props} />
  if (routeType.data === PRE_CREDIT) return <BusinessLoanCreditPreApplyWrapper {...props} />

  // No channel is handed on: the credit landing runs with its own.
  const { isDarkMode = false, remainingDate } = props.route.params ?? {}
  const route = { ...props.route, params: { isDarkMode, remainingDate } }
  // This landing also shows if the type could not be loaded. Its retry then loads the type again.
  const onRetry = routeType.hasFailed ? routeType.refresh : undefined
  return <BusinessLoanCreditApplyCompt {...props} route={route} onRetry={onRetry} />
}
