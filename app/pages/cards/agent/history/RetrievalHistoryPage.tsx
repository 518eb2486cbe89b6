import type { Navigation } from 'app/bridge'
import { AgentPage } from '../components/AgentPage'
import { Batch, HistoryCard } from '../components/HistoryCard'
import { StoreList } from '../components/StoreList'
import { RETRIEVAL_OPEN } from '../constants'
import type { Retrieval } from '../model'
import { issueCard } from '../service'
import { retrievalStatus } from '../statuses'

const RetrievalHistoryItem = ({ navigation, data }: { navigation: Navigation; data: Retrieval }) => (
  <HistoryCard
    title="Kovalo Card Retrieval"
    status={retrievalStatus(data.applyStatus)}
    time={data.gmtCreated}
    marker={data.applyStatus === RETRIEVAL_OPEN ? 'Accept' : undefined}
    onPress={() => navigation.navigate('RetrievalDetialPage', { retrieveOrderNo: data.retrieveOrderNo ?? '' })}
  >
    <Batch quantity={data.retrieveNum} amount={data.totalAmount} />
  </HistoryCard>
)

export default function RetrievalHistoryPage({ navigation }: { navigation: Navigation }) {
  return (
    <AgentPage isFixed title="Retrieval History">
      <StoreList
        ask={issueCard.agentPageQueryRetrieveExport}
        pageSize={10}
        idOf={data => data.retrieveOrderNo}
        renderRow={data => <RetrievalHistoryItem navigation={navigation} data={data} />}
        emptyTitle="No Retrieval History"
      />
    </AgentPage>
  )
}
