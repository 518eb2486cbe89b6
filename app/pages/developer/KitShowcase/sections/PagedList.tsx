import { Box, InfiniteDataList, ListItem } from 'design-kit'
import { Specimen } from '../Specimen'

const PAGE_SIZE = 500
const PAGES = 20

interface Row {
  id: string
  amount: number
}

/** 10,000 rows, page by page; the search asks for those whose number holds the text. */
async function queryRows({ pageIndex = 1, search = '' }: { pageIndex?: number; search?: string }) {
  await new Promise(resolve => setTimeout(resolve, 300))
  const first = (pageIndex - 1) * PAGE_SIZE
  const rows = Array.from(
    { length: PAGE_SIZE },
    (_, index): Row => ({ id: `${first + index + 1}`, amount: (index % 97) * 50 }),
  )
  return { pageIndex, rows: rows.filter(({ id }) => id.includes(search)) }
}

export const PagedList = () => (
  <Specimen title="InfiniteDataList: 10,000 rows, a search, pull to reload" isWide>
    <Box height={560}>
      <InfiniteDataList
        service={queryRows}
        queryPageParams={{ indexKey: 'pageIndex', sizeKey: 'pageSize', sizeValue: PAGE_SIZE }}
        responseDataKeys={['rows']}
        haveNext={reply => reply.pageIndex < PAGES}
        keyExtractor="id"
        showSearchBar
        searchValueKey="search"
        renderItem={(row: Row) => <ListItem title={`Transfer ${row.id}`} brief="Kovalo" extra={`₦${row.amount}.00`} />}
      />
    </Box>
  </Specimen>
)
