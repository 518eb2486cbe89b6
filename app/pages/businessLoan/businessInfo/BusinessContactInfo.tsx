import type { BusinessInfoScreenProps } from './params'
import UnifiedBusinessInfo from './UnifiedBusinessInfo'

/** The node's contact step alone, on which a merchant corrects the business address. */
export default function BusinessContactInfo({ navigation, route }: BusinessInfoScreenProps) {
  const params = { ...route.params, displayMode: 'STEP2_ONLY', STEP2_ONLY: 1 }
  return <UnifiedBusinessInfo navigation={navigation} route={{ params }} />
}
