/*
 * Shows one month's income or expenses below a chart of monthly totals. The chosen month is state
 * of the page and goes to both overview hooks, the totals hook and the open tab. It changes in two
 * ways: a pick on the chart sets the month alone, while the date picker also sets the month the
 * chart is asked for. The chart and the open tab have separate results, so each can fail without
 * hiding the other.
 */
import RNBridge from 'app/bridge'
import { LoadFailed, Page } from 'app/components'
import { AdaptStyleSheet, formatLocalTime, isIOS, mediumFont, pxToDp, unlessFastClick } from 'app/utils'
import dayjs from 'dayjs'
import { IconFont, Loading, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LineChartSummary, type MonthPick } from './chart/LineChartSummary'
import { AiInsightView } from './components/AiInsightView'
import { ExpenseView } from './components/ExpenseView'
import { IncomeView } from './components/IncomeView'
import { SegmentedControl } from './components/SegmentedControl'
import { SharePopup } from './components/SharePopup'
import { TabType } from './constants'
import { readMonth, toMonth } from './model'
import { getExpenseOverview, getIncomeOverview } from './service'
import { useMonthOverview } from './useMonthOverview'
import { useShare } from './useShare'
import { useTotals } from './useTotals'

const INCOME = 0
/**
 * The place in this list is the tab's index. "Income" must stay at the index in INCOME, because
 * the page treats every other index as expenses.
 */
const TITLES = ['Income', 'Expenses']

/** One month of the user's money: where it came from and where it went. */
export default function MonthlyOverviewPage() {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const [selectDate, setSelectDate] = useState(() => toMonth())
  // Kept apart from selectDate so that a tap on the chart does not change it. `picks` grows with
  // each choice in the date picker, so choosing the same month again still gives a different
  // value.
  const [chartEnd, setChartEnd] = useState({ month: selectDate, picks: 0 })
  const [tab, setTab] = useState(INCOME)
  // Both hooks run on every render, as React needs a fixed order of hooks. The last argument is
  // true only for the tab that is open.
  const income = useMonthOverview(getIncomeOverview, selectDate, tab === INCOME)
  const expenses = useMonthOverview(getExpenseOverview, selectDate, tab !== INCOME)
  const overview = tab === INCOME ? income : expenses
  // What remains besides the data, such as hasFailed and reload, goes into `chart`, which mirrors
  // how `overview` is used below.
  const { data: totals, ...chart } = useTotals(chartEnd, selectDate)
  const sharing = useShare()
  const month = readMonth(selectDate)

  async function showMonthDialog() {
    // The first selectable month is the oldest one in the totals. Without totals it is five months
    // before the current one: in June, 1 January.
    const choice = {
      selectDate: month?.valueOf(),
      startDate: totals?.months[0]?.yearMonth || dayjs().startOf('month').subtract(5, 'month').valueOf(),
      endDate: Date.now(),
      title: isIOS() ? '' : 'Select Month',
    }
    try {
      const time = await RNBridge.showDatePicker(choice)
      // No time means no choice: both states keep their values.
      if (!time) return
      setSelectDate(toMonth(time))
      // The updater reads the latest `picks`, because the value from the render that opened the
      // picker may be old after the wait.
      setChartEnd(({ picks }) => ({ month: toMonth(time), picks: picks + 1 }))
    } catch {
      // The user left the picker.
    }
  }

  // Leaves chartEnd as it is. The chart drops its selection when it gets another list object, so
  // asking for new totals here could move the marker away from the month just tapped. A pick
  // without a month changes nothing.
  const showPickedMonth = ({ item }: MonthPick) => {
    if (item?.yearMonth) setSelectDate(toMonth(item.yearMonth))
  }

  // The full-page failure needs both parts to have failed, and its retry reloads both. If only the
  // chart failed, its own retry takes its place and the tab stays usable. The loader lies over the
  // chart while there are neither totals nor a failure.
  return (
    <Page
      statusBar={{ backgroundColor: colors.colorBackgroundGray }}
      title="Monthly Overview"
      navStyle={{ backgroundColor: colors.colorBackgroundGray }}
      navRight={
        <IconFont
          name="share"
          size={px(22)}
          color={colors.colorTextMain}
          accessibilityLabel="Share"
          onPress={sharing.handleToRules}
        />
      }
      style={{ backgroundColor: colors.colorBackgroundGray }}
      iosBottomSafeArea={false}
    >
      {chart.hasFailed && overview.hasFailed ? (
        <LoadFailed onRetry={() => Promise.all([overview.reload(), chart.reload()])} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bottom + px(24) }}>
          <AiInsightView data={totals?.insight} />
          <View style={styles.chart}>
            {chart.hasFailed ? (
              <LoadFailed onRetry={chart.reload} style={styles.failure} />
            ) : (
              <LineChartSummary data={totals?.months} onMonthSelect={showPickedMonth} />
            )}
            {!totals && !chart.hasFailed && (
              <View style={[StyleSheet.absoluteFill, styles.loader]}>
                <Loading color={colors.colorPrimary} />
              </View>
            )}
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityHint="Opens the months to choose from"
            activeOpacity={0.6}
            onPress={unlessFastClick(showMonthDialog)}
            style={styles.month}
          >
            <Text color="colorTextMain" style={styles.monthName}>
              {formatLocalTime(month?.valueOf(), 'MMMM YYYY')}
            </Text>
            <IconFont name="down" size={pxToDp(16)} color={colors.colorTextMain} />
          </TouchableOpacity>
          <View style={styles.tabs}>
            <SegmentedControl titles={TITLES} selectedIndex={tab} onChanged={setTab} />
            {tab === INCOME ? (
              <IncomeView overview={income} selectMonth={selectDate} />
            ) : (
              <ExpenseView overview={expenses} type={TabType.EXPENSE} selectMonth={selectDate} />
            )}
          </View>
        </ScrollView>
      )}
      <SharePopup
        visible={sharing.isOpen}
        message={sharing.share?.shareContent}
        onOK={sharing.onOK}
        onClose={sharing.close}
      />
    </Page>
  )
}

/**
 * `alignSelf` keeps the month button as wide as its content instead of the whole row. The minimum
 * height of `tabs` keeps the area from collapsing when a tab has little to show.
 */
const styles = AdaptStyleSheet.create({
  chart: { marginHorizontal: 16, marginTop: 12 },
  failure: { marginTop: 0, marginBottom: 12 },
  loader: { alignItems: 'center', justifyContent: 'center' },
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginHorizontal: 16,
    paddingVertical: 12,
  },
  monthName: { ...mediumFont(18), marginRight: 4 },
  tabs: { minHeight: 480 },
})
