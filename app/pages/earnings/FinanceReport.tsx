/*
 * Shows the monthly earnings report, built from two requests whose results travel together as one
 * object to the report tabs. While they load, only the status bar and the navigator bar are drawn
 * inside the container. Afterwards the tabs depend on data and the retry card on failure, but the
 * recommendations, the ranking and the licence appear in either case.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { LoadFailed, NavigatorBar } from 'app/components'
import { FormCard, License, SavingsStatusBar } from 'app/components/savings'
import { dataOr, toastFailure, useLoad } from 'app/request'
import { IconFont, Modal, PageContainer, px, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ShareButton } from './components/parts'
import { RecommendationCarousel } from './components/RecommendationCarousel'
import { ReportTabs } from './components/ReportTabs'
import { RankingCard } from './components/ranking'
import { getMonthReportEarning, getMonthReportInvest } from './reportService'

/**
 * Gives useLoad a single promise for both halves of the report.
 */
async function getRecordTab() {
  // Both requests start at once, so the wait is that of the slower one. Promise.all rejects as
  // soon as either chain does, so a rejection fails the whole report instead of leaving half of it
  // on screen.
  const [earnings, investment] = await Promise.all([
    getMonthReportEarning().then(dataOr({})),
    getMonthReportInvest().then(dataOr({})),
  ])
  // These two property names are what ReportTabs receives as its result.
  return { earnings, investment }
}

/**
 * Serves as the press handler of the information icon; it uses no props or state and can stay
 * outside the component.
 */
function explain() {
  RNBridge.logEvent('EarningsReport_Tip_Click')
  Modal.alert({
    content:
      'The earnings report is updated on the 1st of every month. All earnings data are based on actual returns generated or paid in the previous month. In case of any discrepancies, please refer to your actual transaction records.',
    okText: 'Confirm',
  })
}

/** What the last completed month has earned, and what was invested at its end. */
export default function FinanceReport({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // The container's own bottom inset is turned off for iOS, so the scroll content adds this one to
  // its padding. With an inset of 34 the padding is px(12) + 34, which keeps the last item clear
  // of the screen edge.
  const { bottom } = useSafeAreaInsets()
  const report = useLoad(getRecordTab, {
    onFailure: toastFailure,
  })

  useScreenView('EarningsReport_View', 'evet_Type')

  return (
    <PageContainer
      loading={report.isLoading}
      iosBottomSafeArea={false}
      style={{ backgroundColor: colors.colorBackgroundGray }}
    >
      <SavingsStatusBar />
      <NavigatorBar
        navigation={navigation}
        title="Monthly Earnings Report"
        style={{ backgroundColor: colors.colorBackgroundWhite }}
        headerRight={
          <>
            <ShareButton color={colors.colorTextMain} />
            <IconFont name="InformationOutline" accessibilityLabel="About the report" size={px(22)} onPress={explain} />
          </>
        }
      />
      {!report.isLoading && (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingHorizontal: px(16), paddingBottom: px(12) + bottom }}
        >
          {report.data && <ReportTabs result={report.data} />}
          {report.hasFailed && (
            <FormCard padding="spacingNull">
              <LoadFailed onRetry={report.reload} style={{ marginTop: px(12), marginBottom: px(24) }} />
            </FormCard>
          )}
          <RecommendationCarousel />
          <RankingCard />
          <License showFund style={{ paddingBottom: 0 }} />
        </ScrollView>
      )}
    </PageContainer>
  )
}
