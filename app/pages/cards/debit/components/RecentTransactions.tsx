/*
 * Lists a card's latest transactions, with a link to the full history and a press on each row for
 * its details. `data` selects what is shown: undefined means a spinner or a retry row, an empty
 * array the "no history" picture, and anything else the rows with an end mark. The list does no
 * loading itself; a retry goes back to the owner through `onRetry`.
 */
import { pageToWebView } from 'app/bridge/links'
import { Figure } from 'app/components'
import { useToday } from 'app/utils'
import { Box, type ColorToken, Flex, Loading, ONE_PIXEL, Text } from 'design-kit'
import { CardType, cardPicture } from '../constants'
import type { CardTransaction } from '../records'
import { logButtonEvent } from '../tracking'
import { openTransaction, transactionTime } from '../transactions'
import { ArrowLink, InsetCard, Note, RetryRow, StaticPicture, Tap, Title } from './parts'

/**
 * A status without an entry is shown in the main text colour. "Successful" needs none, because the
 * row leaves that status out.
 */
const STATUS_COLOURS: Record<string, ColorToken> = {
  Failed: 'colorError',
  Pending: 'colorAssist',
  Refunded: 'colorPrimary',
}

/**
 * The last row has no line below it, since the end mark follows. The time text is worked out
 * against the current day from `useToday`.
 */
function Row({ transaction, isLast }: { transaction: CardTransaction; isLast: boolean }) {
  const { transTypeDesc, createTime, displayAmount, orderStatus } = transaction
  return (
    <Box
      flexDirection="row"
      gap="spacingX6"
      paddingVertical="spacingX6"
      borderColor="colorSeparateLine"
      borderBottomWidth={isLast ? 0 : ONE_PIXEL}
    >
      <Box flex={1} gap="spacingX2">
        <Title variant="fontT3" numberOfLines={1}>
          {transTypeDesc}
        </Title>
        <Note color="colorTextAssist">{transactionTime(createTime, useToday())}</Note>
      </Box>
      <Box alignItems="flex-end" gap="spacingX2">
        <Figure size={14}>{displayAmount}</Figure>
        {!!orderStatus && orderStatus !== 'Successful' && (
          <Text variant="fontT2" color={STATUS_COLOURS[orderStatus] ?? 'colorTextMain'}>
            {orderStatus}
          </Text>
        )}
      </Box>
    </Box>
  )
}

interface RecentTransactionsProps {
  /** Undefined until it has loaded. */
  data?: CardTransaction[]
  /** Only passed after a failed load. */
  onRetry?: () => unknown
  /**
   * Goes into the address of the history page for every type but the virtual card.
   */
  cardSchemeDesc: string
  cardType: CardType
}

/**
 * `onRetry` matters only while `data` is undefined: it replaces the spinner with the retry row.
 * Once there is data, even an empty array, it is ignored. A row's key is its order number, or its
 * position if it has none.
 */
export function RecentTransactions({ data, onRetry, cardSchemeDesc, cardType }: RecentTransactionsProps) {
  // The virtual card has a history page of its own and needs no scheme. The other types share one
  // page and are told apart by the query, so a black card opens it with `cardScheme=Verve`.
  function openHistory() {
    logButtonEvent('Recent Transactions More', cardType)
    pageToWebView(
      cardType === CardType.VirtualCard
        ? '/kovalo-card/virtual-card/transaction-history?back=close'
        : `/kovalo-card/card-transaction-history?cardScheme=${cardSchemeDesc}&back=close`,
    )
  }
  return (
    <InsetCard>
      <Flex justifyContent="space-between">
        <Title>Recent Transactions</Title>
        <ArrowLink onPress={openHistory}>More</ArrowLink>
      </Flex>
      {!data && (
        <Box alignItems="center" paddingVertical="spacingX8">
          {onRetry ? <RetryRow text="Transactions could not be loaded." onRetry={onRetry} /> : <Loading />}
        </Box>
      )}
      {data?.length === 0 && (
        <Box alignItems="center" gap="spacingX4" paddingVertical="spacingX10">
          <StaticPicture uri={cardPicture('tile-agreements')} width={56} />
          <Note>No Transaction History In 6 Months</Note>
        </Box>
      )}
      {data?.map((transaction, index) => (
        <Tap key={transaction.orderNo ?? index} hitSlop={0} onPress={() => openTransaction(transaction, cardType)}>
          <Row transaction={transaction} isLast={index === data.length - 1} />
        </Tap>
      ))}
      {!!data?.length && (
        <Note color="colorTextAssist" textAlign="center">
          -End-
        </Note>
      )}
    </InsetCard>
  )
}
