/*
 * Lists repayments page by page, with the amount, time and outcome of each. The hook fetches pages
 * of ten and tells the caller when the first has arrived. The page component hands the hook's
 * whole result to the list, whose rows turn the numeric status into a word and a colour.
 */
import { Figure, PagedList } from 'app/components'
import { usePagedRows } from 'app/request'
import { getAmountWithCurrency, useToday } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { formatTransactionTime } from './model'
import { queryMobileInstallmentTransactions, type Transaction } from './service'

const PROCESSING = ['Processing', 'colorAssist'] as const
const SUCCESSFUL = ['Successful', 'colorSuccess'] as const
/** By `status`. */
const STATES = [PROCESSING, SUCCESSFUL, ['Failed', 'colorError'], SUCCESSFUL] as const

export function useMobileInstallmentTransactions(onDataLoaded?: () => void) {
  const pages = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { list, total } = (await queryMobileInstallmentTransactions({ pageNum, pageSize })).data ?? {}
      return { rows: list, total }
    },
    { pageSize: 10, end: 'total', keepsFresh: true },
  )
  const hasLoaded = !!pages.firstPage
  // Reads the newest callback without making it a dependency, so a parent that passes a new
  // function on each render does not cause another report. The effect calls it when the first page
  // appears, not when later pages follow.
  const tell = useEffectEvent(() => onDataLoaded?.())
  useEffect(() => {
    if (hasLoaded) tell()
  }, [hasLoaded])
  return { ...pages, loading: pages.isLoading, transactions: pages.rows, fetchData: pages.pull }
}

function Row({ transaction: { totalAmount, createTime, status = 0 } }: { transaction: Transaction }) {
  // Status 1 and 3 both read Successful and 2 reads Failed. A missing status defaults to 0, and
  // one beyond the table, such as 7, falls back to Processing, so an unknown outcome is not shown
  // as final.
  const [word, color] = STATES[status] ?? PROCESSING
  return (
    <Flex
      marginHorizontal="spacingX8"
      paddingVertical="spacingX6"
      borderBottomWidth={0.5}
      borderColor="colorSeparateLine"
    >
      <Box flex={1} gap="spacingX2">
        <Figure size={14}>{getAmountWithCurrency(totalAmount)}</Figure>
        <Note color="colorTextAssist">{formatTransactionTime(createTime, useToday())}</Note>
      </Box>
      <Text variant="fontT3" color={color}>
        {word}
      </Text>
    </Flex>
  )
}

/** The repayments of a financed phone, with how each has ended. */
export default function Transactions({ onDataLoaded }: { onDataLoaded?: () => void }) {
  const list = useMobileInstallmentTransactions(onDataLoaded)
  return (
    <RepayPage title="Repayment Transactions" scrolls={false}>
      <Box flex={1} backgroundColor="colorBackgroundWhite">
        <PagedList
          list={list}
          onEndReachedThreshold={0.1}
          empty={<Nothing title="No Transaction History" />}
          renderItem={({ item }) => <Row transaction={item} />}
        />
      </Box>
    </RepayPage>
  )
}
