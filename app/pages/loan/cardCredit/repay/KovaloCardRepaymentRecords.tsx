/*
 * Lists past repayments page by page, for one bill or without a bill id. `usePagedRows` asks for
 * the pages and `RecordList` draws them, and a tap on a row opens `KovaloCardRepaymentDetails`
 * with the row's `payId`.
 */
import type { Navigation } from 'app/bridge'
import { Figure } from 'app/components'
import { dataOf, usePagedRows } from 'app/request'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Flex } from 'design-kit'
import { useEffect } from 'react'
import { Arrow } from '../../components/parts'
import { Note, RepayPage } from '../../repayment'
import { trackLoanView } from '../../shared/tracking'
import { RecordList } from '../components/RecordList'
import { PAGE_SIZE } from '../constants'
import { formatRecordTime } from '../model'
import { queryRepaymentRecords } from '../service'

interface KovaloCardRepaymentRecordsProps {
  navigation: Navigation
  route: { params?: { billId?: number | string } }
}

export default function KovaloCardRepaymentRecords({ navigation, route }: KovaloCardRepaymentRecordsProps) {
  // May be undefined, and is passed to the request as it is.
  const billId = route.params?.billId
  const records = usePagedRows(
    async ({ pageNum, pageSize }) => {
      // `total` has to be handed on with the rows, since `end: 'total'` makes it the measure of
      // where the list ends.
      const { list, total } = dataOf(await queryRepaymentRecords({ pageNum, pageSize, billId }))
      return { rows: list, total }
    },
    { key: billId, pageSize: PAGE_SIZE, end: 'total', keepsFresh: true },
  )
  // Reports the view once per mount. `void` makes the effect return undefined, because React takes
  // a returned value for a cleanup function.
  useEffect(() => void trackLoanView('VeltoPay_RepaymentRecords_View'), [])

  return (
    <RepayPage title="Repayment Records" scrolls={false}>
      <RecordList
        records={records}
        emptyText="No Repayment Record"
        onPress={({ payId = '' }) => navigation.navigate('KovaloCardRepaymentDetails', { payId })}
        renderRow={({ amount, createTime, bizDesc }) => (
          <Flex gap="spacingX2">
            <Box flexGrow={1} gap="spacingX2">
              <Figure>{getAmountWithCurrency(amount)}</Figure>
              <Note>{formatRecordTime(createTime)}</Note>
            </Box>
            <Note flexShrink={1} textAlign="right">
              {bizDesc}
            </Note>
            <Arrow />
          </Flex>
        )}
      />
    </RepayPage>
  )
}
