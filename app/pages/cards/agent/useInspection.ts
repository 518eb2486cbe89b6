import type { Navigation } from 'app/bridge'
import { withReadLoading } from 'app/bridge/hostLoader'
import { dataOr, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { tellFailure } from './actions'
import type { preCardInspection } from './inspections'
import type { AgentHomeInfo } from './model'
import { issueCard } from './service'

const readHome = () => issueCard.agentIndexInfo({}).then(dataOr({}))

/** The store's record, and the actions that need it. If it has not loaded, a press loads it first. */
export function useInspection(navigation: Navigation, given?: AgentHomeInfo) {
  const home = useLoad(readHome, { given, keepsFresh: true, onFailure: tellFailure })
  const { run } = useOneAtATime()
  const inspect = (check: typeof preCardInspection) =>
    void run(async () => home.data ?? withReadLoading(readHome)).then(
      homeInfo => homeInfo && check({ navigation, homeInfo }),
      tellFailure,
    )
  return { home, inspect }
}
