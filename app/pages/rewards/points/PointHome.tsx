/*
 * Shows the cashback account and one month of its statement, which load separately but are
 * refreshed together. The month and the two filters form the query of the paged list, so changing
 * any of them asks for other rows. Claims run one at a time and end by reading both the account
 * and the statement again. Children only report taps; the state and the requests are kept here.
 */
import { CoinPicture } from 'app/assets/point/pictures'
import RNBridge from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { dataOr, toastFailure, useLoad, usePagedRows } from 'app/request'
import { isFastClick, useOneAtATime } from 'app/utils'
import dayjs from 'dayjs'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { RewardsPage } from '../components/RewardsPage'
import { useOpeningCover } from '../useOpeningCover'
import { type Choice, Filters } from './components/Filters'
import { MonthBar } from './components/MonthBar'
import { PointHomeClaimLayout } from './components/PointHomeClaimLayout'
import { PointHomeItem } from './components/PointHomeItem'
import { ALL_CATEGORIES, ALL_FLOWS, FIRST_MONTH } from './constants'
import { batchClaimAllPoint, type ClaimablePoints, pointAccountDetail, pointStatementList } from './service'

/**
 * Without a time this gives the start of the current month, because dayjs(undefined) is now.
 */
const monthOf = (time?: number) => dayjs(time).startOf('month').valueOf()

function pickMonth(shown: number) {
  const now = dayjs()
  // Today is moved by whole months, so the current month gives exactly now and does not pass
  // endDate. On 17 May with March shown, the difference is -2 and the picker opens on 17 March.
  const selected = now.add(dayjs(shown).diff(monthOf(), 'month'), 'month')
  return RNBridge.showDatePicker({
    selectDate: selected.valueOf(),
    startDate: dayjs(FIRST_MONTH).valueOf(),
    endDate: now.valueOf(),
    title: selected.format('MMM YYYY'),
  })
}

/** The member's cashback: what waits to be claimed, and the statement of one month. */
export default function PointHome({ route: { params } }: { route: { params?: { useLoading?: boolean } } }) {
  const { colors } = useTheme()
  const { run, isRunning } = useOneAtATime()
  const [month, setMonth] = useState(() => monthOf())
  const [choice, setChoice] = useState<Choice>({ flow: ALL_FLOWS, category: ALL_CATEGORIES })
  // The range runs from the first instant of the month to that of the next: for March, 1 March to
  // 1 April. The same object serves as the list's key, which ties the loaded pages to this month
  // and choice.
  const query = {
    startDate: month,
    endDate: dayjs(month).add(1, 'month').valueOf(),
    transTypeNum: choice.category.value,
    pointWaterType: choice.flow.value,
  }

  const account = useLoad(() => pointAccountDetail().then(dataOr({})), { keepsFresh: true })
  const statement = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { data } = await pointStatementList({ ...query, pageNum, pageSize })
      return { rows: data?.list, totals: data?.extData ?? {} }
    },
    { key: query, pageSize: 20, end: 'shortPage', keepsFresh: true },
  )
  const isCovered = useOpeningCover(params, account.isLoading)

  // Used after a claim and as the list's reload, so retrying from the list also reads the account
  // again.
  const refreshPage = () => Promise.all([account.reload(), statement.reload()])
  // The coins on screen are stale until the account has been read again, also when the reply to the claim was lost.
  const claim = (entries: ClaimablePoints[]) =>
    void run(async () => {
      // Entries without a bizId drop out, since flatMap flattens the empty array away. The failure
      // is caught here so that the steps below run whether or not the claim succeeded.
      await batchClaimAllPoint({ bizIdList: entries.flatMap(({ bizId }) => bizId ?? []) }).catch(toastFailure)
      account.doubt()
      // Awaited inside run, so the claim counts as running, and the loader stays, until both reads
      // have finished.
      await refreshPage()
    })

  // Takes the entries from the account itself, not from the coins drawn, so the blank coins that
  // the layout adds are not among them.
  function handleClaimAll() {
    const entries = account.data?.response?.claimablePointInfoList
    if (!isFastClick() && entries) claim(entries)
  }

  // The month changes only for a time above 0. Any other answer, or a rejection, leaves the shown
  // month as it is.
  const showMonthDialog = () =>
    void pickMonth(month).then(
      time => time > 0 && setMonth(monthOf(time)),
      () => {},
    )

  return (
    <RewardsPage
      title="Cashback"
      loading={!isCovered && (account.isLoading || statement.isLoading || isRunning)}
      style={{ backgroundColor: colors.colorBackgroundWhite }}
    >
      <Box paddingHorizontal="spacingX8" gap="spacingX2">
        <Flex gap="spacingX4" paddingLeft="spacingX2">
          <CoinPicture size={px(36)} sign="naira" />
          <Box flex={1}>
            <Text variant="fontT4_M" color="colorTextMain">
              Your cashback
            </Text>
            <Text variant="fontT2" color="colorTextNormal">
              {account.hasFailed ? 'Your coins could not be loaded' : 'Claim your coins before they expire'}
            </Text>
          </Box>
          {account.hasFailed && !statement.hasFailed && <Button type="text" title="Retry" onPress={account.reload} />}
        </Flex>
        <PointHomeClaimLayout
          detail={account.data}
          onItemPress={entry => claim([entry])}
          onClaimAllPress={handleClaimAll}
        />
      </Box>
      <Filters choice={choice} onChange={setChoice}>
        <MonthBar month={month} totals={statement.firstPage?.totals} onPress={showMonthDialog} />
        <PagedList
          // The page's own loader covers the list.
          list={{ ...statement, isLoading: false, reload: refreshPage }}
          empty={<EmptyPage title="No Cashback Records" containerStype={{ paddingTop: px(64) }} />}
          keyExtractor={({ loyaltyOrderId }) => String(loyaltyOrderId)}
          renderItem={({ item }) => <PointHomeItem item={item} />}
        />
      </Filters>
    </RewardsPage>
  )
}
