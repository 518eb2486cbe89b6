import { copyToClipboard } from 'app/bridge/clipboard'
import { withPageLoading } from 'app/bridge/hostLoader'
import { sendDeviceEvent } from 'app/bridge/notices'
import { Card, customerServiceEntry, LoadFailed, PrivateImage, TransactionHelpBlock } from 'app/components'
import { BUCKET_FOLDERS } from 'app/components/photos/privateLinks'
import { dataOf, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Button, Modal, px } from 'design-kit'
import { openCustomerService, tellFailure, tellSuccess } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { CopyRow, Row, StatusChip, Title } from '../components/parts'
import { ISSUE_CARD_REFRESH_CODE, SaleStatus } from '../constants'
import { timeOf } from '../model'
import { issueCard } from '../service'
import { saleStatus } from '../statuses'

const PRIVATE = { isPrivate: true, folders: ['/private/'], pathMarkers: [...BUCKET_FOLDERS, '/private/'] }
const PORTRAIT = { width: px(40), height: px(40), borderRadius: px(20), marginTop: -px(36), backgroundColor: '#E7DEFF' }

export default function IssuedCardHistoryDetailPage({
  route: { params },
}: {
  route: { params?: { orderId?: string; rn_data_json?: string } }
}) {
  const orderId = params?.rn_data_json || params?.orderId || ''
  const detail = useLoad(() => issueCard.sellCardDetail({ orderId }).then(dataOf), {
    key: orderId,
    keepsFresh: true,
    onFailure: tellFailure,
  })
  const { run } = useOneAtATime()
  const sale = detail.data

  const cancel = () =>
    run(async () => {
      await withPageLoading(() => issueCard.revokeSellCard({ orderId })).then(
        () => tellSuccess('Cancelled Successfully'),
        tellFailure,
      )
      sendDeviceEvent(ISSUE_CARD_REFRESH_CODE.ISSUE_CARD)
      await detail.reloadStale()
    })

  const askToCancel = () =>
    Modal.confirm({
      title: 'Are you sure you want to cancel this order?',
      okText: 'Cancel Order',
      cancelText: 'Later',
      onOk: () => void cancel(),
    })

  return (
    <AgentPage title="Issued Detail" loading={detail.isLoading}>
      {detail.hasFailed && <LoadFailed onRetry={detail.reload} />}
      {sale && (
        <>
          <Card alignItems="center" gap="spacingX4" marginTop="spacingX10">
            {!!sale.headPortrait && <PrivateImage {...PRIVATE} privateUri={sale.headPortrait} style={PORTRAIT} />}
            <Title variant="fontT4_M">Issue Card</Title>
            <StatusChip look={saleStatus(sale.cardChannelStatus)} />
          </Card>
          <Card gap="spacingX8">
            <Row label="Card Number">{sale.showCardNo || '-'}</Row>
            <Row label="Barcode Number">{sale.barCode || '-'}</Row>
            <Row label="Customer Name">{sale.userName || '-'}</Row>
            <Row label="Kovalo Account No.">{sale.phone || '-'}</Row>
            <Row label="Issue Time">{timeOf(sale.issueTime, 'MM DD,YYYY, HH:mm') || '-'}</Row>
            {sale.orderId ? (
              <CopyRow label="Order ID" value={sale.orderId} onCopy={() => copyToClipboard(sale.orderId ?? '')} />
            ) : (
              <Row label="Order ID">-</Row>
            )}
          </Card>
        </>
      )}
      {!!(sale || detail.hasFailed) && <TransactionHelpBlock entries={[customerServiceEntry(openCustomerService)]} />}
      {sale?.cardChannelStatus === SaleStatus.ToBeActivated && (
        <Button block type="text" title="Cancel This Order" onPress={askToCancel} />
      )}
    </AgentPage>
  )
}
