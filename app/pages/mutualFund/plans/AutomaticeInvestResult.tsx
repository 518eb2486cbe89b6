/*
 * Confirms a saved plan with its next purchase date, fund, amount and frequency, then leads the
 * member out. The way out depends on `from`: visitors from a web page go to the fund home, others
 * return to where they opened the editor.
 */
import { type Navigation, resetTo } from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { getFrequency, PlanOperation, PlanResultPage, resultRow, type SavedPlan } from 'app/components/savings'
import { formatLocalTime, onAutoCheckKey, thousandNumberFilter } from 'app/utils'
import { useFundView } from '../analytics'
import type { FundParams } from '../constants'
import { closeScreens } from '../navigation'

interface Props {
  navigation: Navigation
  route: { params?: SavedPlan & FundParams & { from?: string } }
}

/**
 * Without params the page still renders, with "--" as the date.
 */
export default function AutomaticeInvestResult({ navigation, route: { params: plan = {} } }: Props) {
  const wasEdited = plan.operateType === PlanOperation.Edit
  useFundView(wasEdited ? 'Mutualfunds_autoinvest_modify_Result' : 'Mutualfunds_AutoInvest_Result', plan.fundName)

  function complete() {
    // The two screens are this one and the editor. With the home below them the index is 2, so
    // both are popped; with nothing below it is 1, and the whole layer closes.
    if (onAutoCheckKey('from', plan) !== 'h5') return closeScreens(navigation, 2)
    const hasHome = navigation.getState().routes.some(({ name }) => name === 'MutualFundHome')
    // A web page opened the editor. If the editor stayed in the stack, it would offer the same plan again.
    if (hasHome) backToPage(navigation, 'MutualFundHome')
    else resetTo(navigation, 'MutualFundHome')
  }

  return (
    <PlanResultPage
      navigation={navigation}
      message="Your Auto-investment plan has been successfully set-up. Your next purchase date is"
      highlight={formatLocalTime(plan.nextPurchaseDate, 'MMM DD, YYYY') || '--'}
      rows={[
        resultRow('Fund Name', plan.fundName),
        resultRow('Investment Amount', `₦${thousandNumberFilter(plan.autoSaveAmount)}`),
        resultRow('Invest Frequency', getFrequency(plan.savingFrequencyType, plan.savingFrequencyDate)),
      ]}
      onComplete={complete}
    />
  )
}
