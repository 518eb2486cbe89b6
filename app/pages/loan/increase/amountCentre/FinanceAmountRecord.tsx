/*
 * Shows the history of two limits in two tabs. Each tab passes its type to one shared list view,
 * which looks up the request and the empty text in `LISTS`, loads the records and draws a row for
 * each.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { amountFormat, formatLocalTime, numberFont } from 'app/utils'
import { Box, px, Tabs, Text } from 'design-kit'
import { financeCashRecord, financeVeltoRecord } from '../../api/financeService'
import { useLoanAccent } from '../../components/LoanButton'
import { PlainPage } from '../../creditNodes'
import { RecordList } from '../components/RecordList'

/**
 * The keys are the types that the list view accepts, so a new kind of record needs an entry here
 * and a tab in `SCENES`.
 */
const LISTS = {
  cash: { ask: financeCashRecord, emptyText: 'No Loan Amount Records' },
  velto: { ask: financeVeltoRecord, emptyText: 'No Credit Limit Records' },
}

/**
 * A missing amount shows '--'. Otherwise 500 gets a plus sign in front, and so does 0, while -500
 * gets no sign here and is left to `amountFormat`.
 */
const LoanAmountRecordListItem = ({ title, time, amount }: { title?: string; time?: number; amount?: number }) => (
  <Card gap="spacingX6" flexDirection="row" alignItems="center">
    <Box flex={1} gap="spacingX2">
      <Text variant="fontT3_M" color="colorTextMain">
        {title}
      </Text>
      <Text variant="fontT2" color="colorTextAssist">
        {formatLocalTime(time, 'hh:mm A, MMM DD,YYYY')}
      </Text>
    </Box>
    <Text color="colorTextMain" style={numberFont(px(16))}>
      {amount === undefined ? '--' : `${amount < 0 ? '' : '+'}${amountFormat(amount, 0)}`}
    </Text>
  </Card>
)

function LoanAmountRecordListView({ type }: { type: keyof typeof LISTS }) {
  // A reply without data becomes an empty list, not a failure. The type is the load key, which
  // keeps the two lists apart.
  const records = useLoad(async () => (await LISTS[type].ask()).data ?? [], { key: type })
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <RecordList
        records={records}
        emptyText={LISTS[type].emptyText}
        renderItem={({ desc, createTime, changeQuota }) => (
          <LoanAmountRecordListItem title={desc} time={createTime} amount={changeQuota} />
        )}
      />
    </Box>
  )
}

const SCENES = [
  { title: 'Loan Amount', key: '2', scene: () => <LoanAmountRecordListView type="cash" /> },
  { title: 'Credit Limit', key: '1', scene: () => <LoanAmountRecordListView type="velto" /> },
]

/** Each change of the cash loan's amount and of the card's limit. */
export default function FinanceAmountRecord({ navigation }: { navigation: Navigation }) {
  const accent = useLoanAccent()
  return (
    <PlainPage title="Loan Amount Record" useScroll={false} onBack={() => RNBridge.pop(navigation)}>
      <Tabs lazy scenes={SCENES} activedColor={accent} indicatorStyle={{ backgroundColor: accent }} />
    </PlainPage>
  )
}
