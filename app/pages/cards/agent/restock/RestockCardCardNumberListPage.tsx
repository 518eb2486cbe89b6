/*
 * Lists the barcodes and card numbers of one delivery page by page, below a heading with the total
 * that the caller passed.
 */
import { Card } from 'app/components'
import { AgentPage } from '../components/AgentPage'
import { Row, Title } from '../components/parts'
import { StoreList } from '../components/StoreList'
import { issueCard } from '../service'

type Params = { applyStatus?: number | ''; applyOrderId?: string; total?: number }

/** The cards of a delivery, to check against the parcel. */
export default function RestockCardCardNumberListPage({ route }: { route: { params?: Params } }) {
  // A missing total is shown as 0. The list gets the total only together with an applyOrderId;
  // otherwise it is passed undefined and has to do without the number. Each request combines the
  // status and the order id with the page's own fields.
  const { applyStatus, applyOrderId, total = 0 } = route.params ?? {}
  return (
    <AgentPage isFixed title="Card Number">
      <Title marginHorizontal="spacingX8" marginBottom="spacingX2">{`Total quantity ${total}`}</Title>
      <StoreList
        ask={page => issueCard.queryAgentCard({ applyStatus, applyOrderId, ...page })}
        pageSize={10}
        total={applyOrderId ? total : undefined}
        idOf={card => card.barCode}
        renderRow={card => (
          <Card gap="spacingX4">
            <Row label="Barcode">{card.barCode ?? ''}</Row>
            <Row label="Card No.">{card.showCardNo ?? ''}</Row>
          </Card>
        )}
        emptyTitle="No Cards"
      />
    </AgentPage>
  )
}
