/*
 * Loads the pictures of the rules and hands them to the shared rules page, with a retry inside it
 * that repeats the same load after a failure.
 */
import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { usePremiumView } from '../analytics'
import { GoldLoadFailed } from '../components/PremiumFrame'
import { queryRules } from '../service'
import { RulesPage } from './RulesPage'

export default function KovaloPremiumRule({ navigation }: { navigation: Navigation }) {
  // `data` is the whole reply, so the pictures are in `data?.data`.
  const { data, isLoading, hasFailed, reload: handleRefresh } = useLoad(queryRules)
  usePremiumView('KovaloPremium', 'KovaloPremiumRulePage')
  return (
    <RulesPage navigation={navigation} list={data?.data} loading={isLoading}>
      {hasFailed && <GoldLoadFailed onRetry={handleRefresh} />}
    </RulesPage>
  )
}
