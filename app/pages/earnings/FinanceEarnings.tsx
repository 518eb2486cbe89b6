import RNBridge, { type Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { hideOpeningLoader } from 'app/bridge/hostLoader'
import { LoadFailed, NavigatorBar, VXNormalPage, VXStyleSheet } from 'app/components'
import { FormCard, License, SavingsStatusBar, usePricedDay } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { isIOS } from 'app/utils'
import dayjs from 'dayjs'
import { IconFont, LinearGradient, Modal, px, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Calendar } from './calendars/Calendar'
import { EarningsMonthCalendar } from './calendars/EarningsMonthCalendar'
import { EarningsYearCalendar } from './calendars/EarningsYearCalendar'
import { Breakdown } from './components/Breakdown'
import { NoEarningsBlock } from './components/NoEarningsBlock'
import { ShareButton } from './components/parts'
import { RecommendationCarousel } from './components/RecommendationCarousel'
import { SwitchRow } from './components/SwitchRow'
import { EarningsMonthReportCard, Totals } from './components/TotalCard'
import {
  Frame,
  firstOfMonth,
  type Period,
  periodOf,
  readMonthText,
  startPeriodOf,
  TypeStyle,
  wholeWithin,
} from './model'
import { getTotalIncome } from './service'

/** A link passes these as strings. */
interface Params {
  chooseYear?: number | string
  /** From 1. */
  chooseMonth?: number | string
  /** The `Frame` to open at. */
  typeIndex?: number | string
}

const PURPLE = '#7B43FA'

/** From 6.20.0 on, the Android host shows a loading dialog of its own while this screen opens. */
const hasHostDialog = async () => !isIOS() && (await RNBridge.getVersionToNumber()) >= 62000

function showReminder() {
  logClickEvent('EarningsReminder', 'EarningsDetail_Reminder_Click')
  Modal.alert({
    title: 'Reminder',
    content:
      "The earnings shown are after tax and details only show the most recent year's data. This information is for reference only. In case of discrepancies, please refer to your transaction history. For any questions, contact our customer support.",
    okText: 'Confirm',
  })
}

export default function FinanceEarnings({ navigation, route }: { navigation: Navigation; route: { params?: Params } }) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const hostDialog = useLoad(hasHostDialog)
  // All figures end with yesterday, so the page reloads on a new day.
  const { day } = usePricedDay()
  const total = useLoad(() => getTotalIncome().then(dataOr({})), {
    key: day,
    enabled: !hostDialog.isLoading,
    dropsWhileBusy: true,
    keepsFresh: true,
    onData: ({ isNoTotalIncome }) =>
      total.data || RNBridge.logViewEvent(isNoTotalIncome ? 'EarningsDetail_New_View' : 'EarningsDetail_Exist_View'),
  })
  const record = total.data

  const [isOpening, setIsOpening] = useState(true)
  if (isOpening && !hostDialog.isLoading && !total.isLoading) setIsOpening(false)
  const isHostWaiting = isOpening && !!hostDialog.data
  useEffect(() => {
    if (isHostWaiting) return hideOpeningLoader
  }, [isHostWaiting])

  const chooseYear = wholeWithin(route.params?.chooseYear, 1000, 9999)
  const chooseMonth = wholeWithin(route.params?.chooseMonth, 1, 12)
  const startFrame = wholeWithin(route.params?.typeIndex, Frame.Day, Frame.Year) ?? Frame.Day

  const renderNaviRight = () => (
    <>
      <ShareButton color={colors.colorBackgroundWhite} />
      <IconFont
        name="questionCircle"
        accessibilityLabel="Reminder"
        size={px(20)}
        color="#FFFFFF"
        onPress={showReminder}
      />
    </>
  )

  return (
    <VXNormalPage
      isUseCustomNav
      isNotUseScroll
      viewStyle={styles.page}
      hudStatus={total.isLoading && !isHostWaiting ? 5 : 0}
    >
      <SavingsStatusBar isLight />
      <LinearGradient colors={[PURPLE, PURPLE, colors.colorBackgroundGray]} style={styles.top} />
      <NavigatorBar navigation={navigation} title="Earnings Details" theme="light" headerRight={renderNaviRight()} />
      <ScrollView
        key={day}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <FormCard style={styles.total}>
          {total.hasFailed ? <LoadFailed onRetry={total.reload} style={styles.failure} /> : <Totals record={record} />}
          <EarningsMonthReportCard navigation={navigation} />
        </FormCard>
        {record?.isNoTotalIncome && (
          <>
            <NoEarningsBlock />
            <RecommendationCarousel />
          </>
        )}
        {!record?.isNoTotalIncome && (
          // Invisible until the total has loaded or failed, so that the first period loads at the same time.
          <View style={isOpening && styles.unseen}>
            <Periods
              key={[chooseYear, chooseMonth, startFrame].join()}
              startFrame={startFrame}
              yearParam={chooseYear}
              monthParam={chooseMonth}
            />
          </View>
        )}
        <License showFund style={isOpening && styles.unseen} />
      </ScrollView>
    </VXNormalPage>
  )
}

/** The three views, and the breakdown of what is chosen in them. */
function Periods({
  startFrame,
  yearParam,
  monthParam,
}: {
  startFrame: Frame
  yearParam?: number
  monthParam?: number
}) {
  const [frame, setFrame] = useState(startFrame)
  const [typeStyle, setTypeStyle] = useState(TypeStyle.Grid)
  const [period, setPeriod] = useState<Period | undefined>(() => startPeriodOf(frame, yearParam, monthParam))
  const view = { typeStyle, yearParam, monthParam }

  function changeFrame(next: Frame) {
    if (next === frame) return
    setFrame(next)
    setPeriod(startPeriodOf(next, yearParam, monthParam))
  }

  return (
    <>
      <FormCard paddingHorizontal="spacingNull" paddingVertical="spacingX4">
        <SwitchRow frame={frame} typeStyle={typeStyle} onFrame={changeFrame} onStyle={setTypeStyle} />
        {frame === Frame.Day && (
          <Calendar {...view} itemClick={date => setPeriod(date ? periodOf[frame](dayjs(date)) : undefined)} />
        )}
        {frame === Frame.Month && (
          <EarningsMonthCalendar
            {...view}
            itemClick={text => setPeriod(text ? periodOf[frame](readMonthText(text)) : undefined)}
          />
        )}
        {frame === Frame.Year && (
          <EarningsYearCalendar
            typeStyle={typeStyle}
            itemClick={year => setPeriod(periodOf[frame](firstOfMonth(year, 1)))}
          />
        )}
      </FormCard>
      <Breakdown period={period} />
    </>
  )
}

const styles = VXStyleSheet.create({
  page: { paddingHorizontal: 0 },
  top: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
  content: { paddingHorizontal: 16 },
  unseen: { display: 'none' },
  total: { marginTop: 15 },
  failure: { marginTop: 20, marginBottom: 28 },
})
