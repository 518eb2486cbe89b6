/*
 * Draws the sections of a restock order's detail page: status, parcel, address, cards, amounts,
 * order data and notes. Nothing is loaded here; the caller passes the order in and each section
 * picks out the fields it needs. Which parts appear depends mainly on the order's status and on
 * which amounts are set. Missing values mostly become '--' or leave their part out, so an
 * incomplete order can still be drawn.
 */
import type { Navigation } from 'app/bridge'
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { Card, Figure } from 'app/components'
import { H5_PATH } from 'app/constants'
import { getAmountWithCurrency } from 'app/utils'
import { Flex, Glyph, Separator } from 'design-kit'
import { openWebPage, tell } from '../actions'
import { LevelPicture } from '../components/PartnerLevelBadge'
import { Body, CopyRow, Hint, Row, StatusHead, StorePicture, Tap, Title } from '../components/parts'
import { ApplyType, CardPartnerLevel, RestockCardOrderStatus as Status } from '../constants'
import { type RestockOrder, timeOf } from '../model'
import { getStockCardExpressStatusImage, getStockCardExpressStatusName, restockStatus } from '../statuses'
import { AddressBox, AddressHead, CardCommissionTag, CardsHead } from './parts'

type OfOrder = { data: RestockOrder }

export const NewDetailOrderStatus = ({ data }: OfOrder) => <StatusHead look={restockStatus(data.applyStatus)} />

/** The position of the parcel. Renders nothing until the back-end has one. */
export function NewDetailExpressStatus({ data: { expressStatus, applyOrderId = '' } }: OfOrder) {
  // Only undefined hides the card, so a status of 0 would still be shown.
  if (expressStatus === undefined) return null
  return (
    <Tap
      onPress={() =>
        openWebPage(`${H5_PATH.RESTOCK_CARD_DELIVER_DETAIL}?orderId=${encodeURIComponent(applyOrderId)}&from=kovalo`)
      }
    >
      <Card flex={1} flexDirection="row" alignItems="center" gap="spacingX4">
        <StorePicture uri={getStockCardExpressStatusImage(expressStatus)} width={20} height={20} />
        <Title flex={1}>{getStockCardExpressStatusName(expressStatus)}</Title>
        <Glyph name="right" />
      </Card>
    </Tap>
  )
}

/**
 * The caller owns the folded state; a tap only asks for the opposite value. While folded, the
 * address box is not rendered at all.
 */
export const NewDetailDeliveryAddress = ({
  data,
  foldAddress,
  setFoldAddress,
}: OfOrder & { foldAddress: boolean; setFoldAddress: (isFolded: boolean) => void }) => (
  <Card gap="spacingX6">
    <Tap aria-expanded={!foldAddress} hitSlop={12} onPress={() => setFoldAddress(!foldAddress)}>
      <AddressHead>
        <Glyph name={foldAddress ? 'down' : 'up'} />
      </AddressHead>
    </Tap>
    {!foldAddress && <AddressBox delivery={data.agentDTO} />}
  </Card>
)

export function NewDetailOrderDetailArea({ data, navigation }: OfOrder & { navigation: Navigation }) {
  // The card list page gets total as a number, 0 if the quantity is missing, while the Quantity
  // row shows '--' in that case.
  const { applyStatus, applyOrderId = '', quantity: total = 0 } = data
  // The card list is offered only once the cards are delivered or their receipt is confirmed. The
  // page it opens also gets the status, along with the order ID and the total.
  return (
    <Card gap="spacingX6">
      <CardsHead />
      <Row label="Quantity">{String(data.quantity ?? '--')}</Row>
      <CardCommissionTag amount={data.sellCardCommissionAmount} />
      {(applyStatus === Status.BD_DELIVERED || applyStatus === Status.AGENT_CONFIRMED) && (
        <>
          <Separator />
          <Tap
            hitSlop={12}
            onPress={() => navigation.navigate('RestockCardCardNumberListPage', { applyStatus, applyOrderId, total })}
          >
            <Title flex={1}>Card List</Title>
            <Body color="colorTextNormal">View</Body>
            <Glyph name="right" />
          </Tap>
          <Hint color="colorPrimary">Please confirm if all received card barcodes match the card list</Hint>
        </>
      )}
    </Card>
  )
}

/**
 * Both discounts follow one convention: 0 or missing means no discount, a positive value is an
 * amount to take off, and a negative value is shown as "Free". The total is taken from orderAmount
 * and not added up from the rows.
 */
export function NewDetailOrderAmountArea({ data }: OfOrder) {
  const {
    deliveryFeeAmount: fee = 0,
    deliveryDiscountAmount: feeDiscount = 0,
    cardDiscountAmount: discount = 0,
    grade = 0,
  } = data
  // The level picture needs a grade above Rookie, so a Rookie agent sees the plain label.
  const discountLabel = (
    <Flex gap="spacingX2">
      <Body color="colorTextNormal">Card Discount</Body>
      {grade > CardPartnerLevel.Rookie && <LevelPicture level={grade} />}
    </Flex>
  )
  // With a fee of 1000 and a fee discount of 300, the 1000 is struck through and 700 follows. A
  // fee discount of 1000 or more, or a negative one, gives "Free" instead. A card discount of 500
  // is shown with a minus sign, and one of 0 drops its row.
  return (
    <Card gap="spacingX6">
      <Row label={`Original Price(QTY ${data.quantity ?? ''})`}>
        <Figure size={14}>{getAmountWithCurrency(data.totalAmount)}</Figure>
      </Row>
      <Row label="Delivery Fee">
        <Figure
          size={14}
          color={feeDiscount ? 'colorTextAssist' : 'colorTextMain'}
          textDecorationLine={feeDiscount ? 'line-through' : 'none'}
        >
          {fee ? getAmountWithCurrency(fee) : '--'}
        </Figure>
        {feeDiscount !== 0 && (
          <Figure size={14}>
            {feeDiscount > 0 && feeDiscount < fee ? getAmountWithCurrency(fee - feeDiscount) : 'Free'}
          </Figure>
        )}
      </Row>
      {discount !== 0 && (
        <Row label={discountLabel}>
          <Figure size={14} color={discount > 0 ? 'colorError' : 'colorPrimary'}>
            {discount > 0 ? `-${getAmountWithCurrency(discount)}` : 'Free'}
          </Figure>
        </Row>
      )}
      <Separator />
      <Row label="Total Payment">
        <Figure size={18} color="colorPrimary">
          {data.orderAmount ? getAmountWithCurrency(data.orderAmount) : '--'}
        </Figure>
      </Row>
    </Card>
  )
}

function IdRow({ label, id = '' }: { label: string; id?: string }) {
  // The empty second handler swallows a failed copy: the agent gets no success message, and the
  // rejection does not go unhandled.
  const copy = () =>
    tryCopyToClipboard(id).then(
      () => tell(`${label} copied to clipboard`),
      () => {},
    )
  return <CopyRow label={label} value={id || '--'} onCopy={copy} />
}

/**
 * Falls back to '--' whenever timeOf gives an empty result.
 */
const moment = (time?: number) => timeOf(time, 'MM DD,YYYY, HH:mm:ss') || '--'

/**
 * The transaction ID is listed only for Express orders, and the completion time only for orders
 * that have ended, by confirmation or by cancelling.
 */
export const NewDetailOrderInfoArea = ({ data }: OfOrder) => (
  <Card gap="spacingX6">
    <IdRow label="Order ID" id={data.applyOrderId} />
    {data.applyType === ApplyType.Express && <IdRow label="Transaction ID" id={data.transactionID} />}
    <Row label="Start Time">{moment(data.createTime)}</Row>
    {(data.applyStatus === Status.AGENT_CONFIRMED || data.applyStatus === Status.AGENT_CANCELS_ORDER) && (
      <Row label="Completion Time">{moment(data.completeTime)}</Row>
    )}
  </Card>
)

/**
 * The title stays even without a remark; only the text below it is left out.
 */
export const NewDetailNotesView = ({ remark }: { remark?: string }) => (
  <Card gap="spacingX2">
    <Title>Notes(Optional)</Title>
    {!!remark && <Hint>{remark}</Hint>}
  </Card>
)
