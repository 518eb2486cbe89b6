/*
 * Lays out one entry of a history list as a card that is a single press target. HistoryCard fixes
 * the frame of title, status chip and time, and the caller fills the middle through children.
 * Batch is such a filling for quantities, while IssuedCardHistoryItem maps a whole sale record
 * onto the frame and opens its detail.
 */
import type { Navigation } from 'app/bridge'
import { Card, Figure } from 'app/components'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Flex, px, Separator } from 'design-kit'
import type { ReactNode } from 'react'
import { type IssuedCard, timeOf } from '../model'
import { type StatusLook, saleStatus } from '../statuses'
import { Body, Hint, StatusChip, Tap, Title } from './parts'

interface HistoryCardProps {
  title?: string
  /**
   * A ready look with name and colours. The caller translates its own status code first, as
   * IssuedCardHistoryItem does with saleStatus.
   */
  status: StatusLook
  time?: number
  /** Says what to do in the detail. Not a button itself. */
  marker?: string
  /**
   * Stacked above the time, in the left column.
   */
  children: ReactNode
  onPress: () => void
}

/** A sale, a retrieval or a restock in a list. */
export const HistoryCard = ({ title, status, time, marker, children, onPress }: HistoryCardProps) => (
  <Tap onPress={onPress}>
    <Card gap="spacingX6" flex={1}>
      <Flex justifyContent="space-between" gap="spacingX4">
        <Title numberOfLines={1} maxWidth={px(180)} flexShrink={1}>
          {title}
        </Title>
        <StatusChip look={status} />
      </Flex>
      <Separator />
      <Flex justifyContent="space-between" alignItems="flex-end">
        <Box gap="spacingX4" flexShrink={1}>
          {children}
          <Hint color="colorTextAssist">{timeOf(time)}</Hint>
        </Box>
        {!!marker && (
          <Box
            borderWidth={1}
            borderColor="colorPrimary"
            borderRadius="borderRadiusX8"
            paddingHorizontal="spacingX6"
            paddingVertical="spacingX2"
          >
            <Hint color="colorPrimary">{marker}</Hint>
          </Box>
        )}
      </Flex>
    </Card>
  </Tap>
)

/**
 * A missing quantity reads as QTY 0, but a missing amount goes to the formatter as undefined. The
 * fragment lets both lines take the gap of the surrounding column.
 */
export const Batch = ({ quantity = 0, amount }: { quantity?: number; amount?: number }) => (
  <>
    <Hint>{`QTY ${quantity}`}</Hint>
    <Figure size={14}>{getAmountWithCurrency(amount)}</Figure>
  </>
)

/**
 * The route parameter is a string even for a record without an orderId.
 */
export const IssuedCardHistoryItem = ({ navigation, record }: { navigation: Navigation; record: IssuedCard }) => (
  <HistoryCard
    title={record.showCardNo}
    status={saleStatus(record.cardChannelStatus)}
    time={record.agentSalesTime}
    onPress={() => navigation.navigate('IssuedCardHistoryDetailPage', { orderId: record.orderId ?? '' })}
  >
    <Body>{record.memberName}</Body>
  </HistoryCard>
)
