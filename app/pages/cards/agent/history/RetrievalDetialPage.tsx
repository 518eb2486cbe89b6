import { withPageLoading } from 'app/bridge/hostLoader'
import { Card, Figure, LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { getAmountWithCurrency, useOneAtATime } from 'app/utils'
import { Button, Flex, Glyph, Separator } from 'design-kit'
import { acceptRetrieval, tellFailure, tellSuccess } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { Hint, Row, StatusHead, StorePicture, Title } from '../components/parts'
import { RETRIEVAL_OPEN } from '../constants'
import type { Retrieval } from '../model'
import { issueCard } from '../service'
import { retrievalStatus } from '../statuses'

const RetrievalDetailOrderStatus = ({ data }: { data?: Retrieval }) => (
  <StatusHead look={retrievalStatus(data?.applyStatus)} />
)

const RetrievalDetailOrderDetailArea = ({ data }: { data: Retrieval }) => (
  <Card gap="spacingX6">
    <Flex gap="spacingX4">
      <StorePicture name="card-purple" width={48} height={30} />
      <Title>Kovalo Card</Title>
    </Flex>
    {[...(data.retrievePriceNumList ?? []).entries()].map(([place, price]) => (
      <Row key={place} label={`Recall Price ${place + 1}`}>
        <Figure size={14}>{price}</Figure>
      </Row>
    ))}
    <Separator />
    <Row label="Refund Amount">
      <Figure size={14} color="colorPrimary">
        {data.totalAmount ? getAmountWithCurrency(data.totalAmount) : '--'}
      </Figure>
    </Row>
    <Flex alignItems="flex-start" gap="spacingX2">
      <Glyph name="questionCircle" size={12} />
      <Hint variant="fontT1" flexShrink={1}>
        {'The refund amount of the recycled card is the same\nas the actual amount paid for the purchased card'}
      </Hint>
    </Flex>
  </Card>
)

export default function RetrievalDetialPage({ route }: { route: { params?: { retrieveOrderNo?: string } } }) {
  const retrieveOrderNo = route.params?.retrieveOrderNo ?? ''
  const detail = useLoad(() => issueCard.agentQueryRetrieve({ retrieveOrderNo }).then(dataOf), {
    key: retrieveOrderNo,
    keepsFresh: true,
  })
  const { run } = useOneAtATime()

  const accept = () =>
    run(async () => {
      await withPageLoading(() => acceptRetrieval(retrieveOrderNo)).then(() => tellSuccess('Accepted'), tellFailure)
      await detail.reloadStale()
    })

  return (
    <AgentPage
      title="Retrieval Detail"
      loading={detail.isLoading}
      foot={detail.data?.applyStatus === RETRIEVAL_OPEN && <Button block title="Accept" onPress={accept} />}
    >
      {detail.hasFailed && <LoadFailed onRetry={detail.reload} />}
      {detail.data && (
        <>
          <RetrievalDetailOrderStatus data={detail.data} />
          <RetrievalDetailOrderDetailArea data={detail.data} />
        </>
      )}
    </AgentPage>
  )
}
