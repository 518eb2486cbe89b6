import type { Navigation } from 'app/bridge'
import { usePagedRows } from 'app/request'
import dayjs from 'dayjs'
import { useState } from 'react'
import { SavingsPage } from '../SavingsPage'
import { type HistoryFilter, HistoryFilters } from './HistoryFilters'
import { MonthHistory, type MonthHistoryProps } from './MonthHistory'
import { MonthHeader } from './rows'

/** `endTime` is 00:00 on the last day of the picked month, in ms; -1 while none was picked. */
// UNCONFIRMED(back-end): that the day of `endTime` still counts.
type HistoryQuery<Field extends string> = Record<Field, string> & Record<'pageNum' | 'pageSize' | 'endTime', number>

interface Props<Row, Field extends string> extends Pick<MonthHistoryProps<Row>, 'timeOf' | 'keyOf' | 'renderRow'> {
  navigation: Navigation
  /** By the field of the request that each one sets; `first` is sent until the member chooses. */
  filters: Record<Field, Omit<HistoryFilter, 'chosen' | 'onChoose'> & { first: string }>
  /** The earliest day that the month picker offers, "YYYY-MM-DD". */
  firstDay: string
  /** Called for no page after `lastPage`, and for none after a page that is not full. */
  read: (query: HistoryQuery<Field>) => Promise<{ list?: Row[]; lastPage?: number }>
}

/** "Transaction History": entries under month headers, with filters above them. */
export function FilteredHistoryPage<Row, Field extends string>(props: Props<Row, Field>) {
  const { navigation, filters, firstDay, read, ...rows } = props
  const fields = Object.keys(filters) as Field[]
  const [chosen, setChosen] = useState<Partial<Record<Field, string>>>({})
  const [endTime, setEndTime] = useState(-1)
  const keys = Object.fromEntries(fields.map(field => [field, chosen[field] ?? filters[field].first]))

  const list = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { list = [], lastPage = 1 } = await read({ ...keys, pageNum, pageSize, endTime } as HistoryQuery<Field>)
      return { rows: list, hasMore: list.length >= pageSize && pageNum < lastPage }
    },
    { key: [keys, endTime], pageSize: 20, end: 'hasMore', keepsFresh: true },
  )

  return (
    <SavingsPage
      isWhite
      isNotUseScroll
      navigation={navigation}
      title="Transaction History"
      viewStyle={{ paddingHorizontal: 0 }}
    >
      <HistoryFilters
        filters={fields.map(field => ({
          ...filters[field],
          chosen: chosen[field],
          onChoose: key => setChosen({ ...chosen, [field]: key }),
        }))}
      >
        <MonthHistory
          {...rows}
          ignoresYear
          list={list}
          pickedTime={endTime}
          renderMonth={month => (
            <MonthHeader
              month={month}
              firstTime={dayjs(firstDay).valueOf()}
              onPick={({ end }) => setEndTime(dayjs(end).subtract(1, 'day').valueOf())}
            />
          )}
        />
      </HistoryFilters>
    </SavingsPage>
  )
}
