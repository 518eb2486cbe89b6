import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { tellIfNoReply } from '../actions'
import { AgentPage } from '../components/AgentPage'
import QBATMCardPage from '../home/QBATMCardPage'
import { judgeWhiteListV2 } from '../service'
import { WhiteListedUsersGuideView } from './WhiteListedUsersGuideView'

/** The way in: the store for an agent, the guide for anybody else. */
export default function IssueCardIntroducePage({ navigation }: { navigation: Navigation }) {
  const whiteList = useLoad(() => judgeWhiteListV2({}), { onFailure: tellIfNoReply })
  const result = whiteList.data?.data ?? {}
  if (whiteList.isLoading) return <AgentPage loading />
  if (result.applyCardFlag) return <QBATMCardPage navigation={navigation} />
  return <WhiteListedUsersGuideView navigation={navigation} whiteListData={result} />
}
