/*
 * Lists the repaid advances page by page and opens the detail of the one that is pressed. The
 * paging hook asks for a page, the reply is split into rows and a total, and these decide whether
 * another page is requested.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { EmptyPage, PagedList } from 'app/components'
import { FormCard, SavingsPage, tellRefusal } from 'app/components/savings'
import { usePagedRows } from 'app/request'
import { px } from 'design-kit'
import { jumpDetail } from '../actions'
import { AdvanceHead, DetailRow, Opener } from '../components/parts'
import { PAGE_SIZE } from '../constants'
import { formatAmount, formatListDate, parseCollateralList, savingsTypeOf } from '../model'
import { getRepayHistoryList } from '../service'

/** Where the reply does not say how many there are. */
const ASSUMED_PAGES = 10

export default function SavingsAdvanceHistory({ navigation }: { navigation: Navigation }) {
  const history = usePagedRows(
    async ({ pageNum, pageSize }) => {
      // The reply may be a bare array, in which case there is no total, or an object with a list
      // and further fields.
      const { list, total } = parseCollateralList((await getRepayHistoryList({ pageNum, pageSize })).data)
      // The total is compared with pageNum, so it counts pages and not rows. With a pageSize of 20
      // and a total of 3, a full page 2 asks for page 3, and page 3 ends the list. A page of 19
      // rows ends it at once. Without a total, or with 0, reading stops after page 10.
      return { rows: list, hasMore: list.length >= pageSize && pageNum < (total || ASSUMED_PAGES) }
    },
    { pageSize: PAGE_SIZE, end: 'hasMore', keepsFresh: true, onFailure: tellRefusal },
  )
  useScreenView('AdvanceRepayHistory_View', 'event_type')

  // The page's own scrolling and side padding are switched off in favour of the list's. The status
  // is fixed text, as the rows are repayments already made.
  return (
    <SavingsPage isNotUseScroll navigation={navigation} title="Repay History" viewStyle={{ paddingHorizontal: 0 }}>
      <PagedList
        list={history}
        empty={<EmptyPage title="No repay history" />}
        keyExtractor={(advance, index) => advance.advanceNo ?? String(index)}
        contentContainerStyle={{ paddingHorizontal: px(16) }}
        renderItem={({ item }) => (
          <Opener onPress={() => jumpDetail(navigation, item)}>
            <FormCard paddingBottom="spacingX4">
              <AdvanceHead hasArrow status="Repaid" />
              <DetailRow label="Total Repayable Amount" value={formatAmount(item.totalRepayableAmount)} />
              <DetailRow label="Savings Type" value={savingsTypeOf(item)} />
              <DetailRow label="Repaid Date" value={formatListDate(item.repaidTime)} />
            </FormCard>
          </Opener>
        )}
      />
    </SavingsPage>
  )
}
