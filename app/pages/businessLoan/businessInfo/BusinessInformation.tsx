/*
 * Wires the form to the adapter that saves through the business-information service, and to a back
 * handler for closing the page. The store and the form get the same completed parameters, while
 * the adapter and the back handler work from those the page was given.
 */
import { useEffect } from 'react'
import { getScenario, useBusinessLoanNodeTracking } from '../route'
import { GlobalModalContainer } from '../shared/dialogs'
import { useLegacyBusinessInfoAdapter } from './adapters'
import { PAGE_CONFIG, TRACKED_NODE } from './constants'
import { BusinessInfoCore } from './page/BusinessInfoCore'
import { useBusinessInfoNavigation } from './page/useBusinessInfoNavigation'
import { type BusinessInfoScreenProps, isAddCreditOf } from './params'
import { BusinessInfoProvider } from './store'

const DEFAULTS = { pageName: 'businessInfoLegacy', title: PAGE_CONFIG.TITLES.BUSINESS_INFO }

/** The business-information form outside any node: a step of the host's older route, or its contact step alone. */
export default function BusinessInformation({ navigation, route }: BusinessInfoScreenProps) {
  const given = route.params ?? {}
  // Given values win over the defaults. The contact step alone gets no defaults, so its `pageName`
  // and `title` are whatever the caller passed.
  const params = given.isStep2Only ? given : { ...DEFAULTS, ...given }
  const adapter = useLegacyBusinessInfoAdapter({ navigation, route })
  const { handleBack } = useBusinessInfoNavigation({ ...given, navigation, isAddCredit: isAddCreditOf(given) })
  const { trackNodeShow } = useBusinessLoanNodeTracking()

  // The empty list reports the visit once per mount. The first scenario that isn't empty counts:
  // the parameter, then `getScenario()`, then a fallback by step.
  useEffect(() => {
    const scenario = given.scenario || getScenario() || (given.isStep2Only ? 'IncreaseAmount' : 'ApplyForCredit')
    trackNodeShow(
      TRACKED_NODE,
      { scenario, source: 'BusinessInformation', agentModuleSource: 'BusinessContactInformation' },
      given.isStep2Only ? 'Address' : 'BasicInformation',
    )
  }, [])

  return (
    <GlobalModalContainer>
      <BusinessInfoProvider routeParams={params}>
        <BusinessInfoCore navigation={navigation} route={{ params }} adapter={adapter} onClosePage={handleBack} />
      </BusinessInfoProvider>
    </GlobalModalContainer>
  )
}
