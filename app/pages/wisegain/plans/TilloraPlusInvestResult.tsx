/*
 * Confirms a saved plan from the route parameters alone, without a request. The page's button and
 * the phone's back button share one function that jumps home, so neither of them leads back into
 * the set-up.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { useBackHandler } from 'app/bridge/back'
import { ADMapping } from 'app/components'
import { getFrequency, PlanResultPage, resultRow, type SavedPlan, SavingsAd } from 'app/components/savings'
import { formatLocalTime, thousandNumberFilter } from 'app/utils'
import { jumpHome } from '../steps'

interface Props {
  navigation: Navigation
  route: { params?: SavedPlan & { isShowHighLevelCustomer?: boolean; highLevelCustomerText?: string } }
}

export default function TilloraPlusInvestResult({ navigation, route }: Props) {
  // Opened without parameters, the page still renders.
  const plan = route.params ?? {}
  // An empty result shows as "--", so that the message doesn't end in a gap.
  const nextDate = formatLocalTime(plan.nextPurchaseDate, 'MMM DD, YYYY') || '--'
  const complete = () => jumpHome(navigation)
  useScreenView('Wisegain_RecurringSaveResult', 'evet_Type')
  useBackHandler(navigation, complete)

  // The notice needs the flag to be exactly true; the text alone doesn't bring it up.
  return (
    <PlanResultPage
      navigation={navigation}
      title="Wisegain"
      message={`Your recurring save plan is successfully set-up. Next recurring save date is ${nextDate}`}
      notice={plan.isShowHighLevelCustomer === true ? plan.highLevelCustomerText : undefined}
      rows={[
        resultRow('Recurring save amount', `₦${thousandNumberFilter(plan.autoSaveAmount)}`),
        resultRow('Frequency', getFrequency(plan.savingFrequencyType, plan.savingFrequencyDate)),
      ]}
      onComplete={complete}
    >
      <SavingsAd slot={ADMapping.tillPlusInvestResultAd} width={360} height={48} />
    </PlanResultPage>
  )
}
