import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { isVerdict, useLoad } from 'app/request'
import { AgentPage } from '../components/AgentPage'
import QBATMCardPage from '../home/QBATMCardPage'
import { judgeWhiteListV2 } from '../service'
import { WhiteListedUsersGuideView } from './WhiteListedUsersGuideView'

/** The way in: the store for an agent, the guide for anybody else. */
export default function IssueCardIntroducePage({ navigation }: { navigation: Navigation }) {
  const whiteList = useLoad(() => judgeWhiteListV2({}))
  const result = whiteList.data?.data ?? {}
  if (whiteList.isLoading) return <AgentPage loading />
  // An agent is not sent away as none because a reply was lost. A refusal counts as "no agent".
  if (whiteList.hasFailed && !isVerdict(whiteList.error)) {
    return (
      <AgentPage>
        <LoadFailed onRetry={whiteList.reload} />
      </AgentPage>
    )
  }
  if (result.applyCardFlag) return <QBATMCardPage navigation={navigation} />
  return <WhiteListedUsersGuideView navigation={navigation} whiteListData={result} />
}
