/*
 * Shows the earnings ranking with one tab for each month that the server lists, plus an optional
 * promotion from the same reply. The page component loads the months and passes the list, the
 * promotion and a retry callback down. That callback is present only after a failure, and this is
 * how the tabs tell a failed load from an empty ranking. The figures of a month are left to
 * RankingList, which gets the month's item.
 */
import { RankingAwardPicture } from 'app/assets/financeTab/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { pageToPlatformLink } from 'app/bridge/links'
import { CachedImageView, Card, EmptyPage, LoadFailed, NavigatorBar, VXButton, VXStyleSheet } from 'app/components'
import { License, SavingsStatusBar } from 'app/components/savings'
import { isVerdict, TRY_AGAIN, toastFailure, useLoad } from 'app/request'
import { mediumFont } from 'app/utils'
import { Box, Flex, PageContainer, palette, Tabs, Text } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { RankingList } from './components/RankingList'
import { listOf } from './model'
import { getRankTitle, type LastMonth, type RankingBottomAd } from './reportService'

/**
 * Turns a reply without data into a rejection, so that useLoad reports a failure and the page can
 * offer a retry. The spread keeps the other fields of the reply for the failure handler.
 */
async function getRankTitleOp() {
  const reply = await getRankTitle()
  // The words of a success would belie the failure view.
  if (!reply.data) throw { ...reply, respMsg: '' }
  return reply.data
}

/**
 * Picks the words passed to toastFailure by the kind of error: one that isVerdict accepts gets the
 * system error text, and anything else gets TRY_AGAIN.
 */
const tellRankingFailure = (error: unknown) =>
  toastFailure(error, isVerdict(error) ? 'System Error, please try again.' : TRY_AGAIN)

/** The members who earned most, with a tab for each recent month. */
export default function FinanceReportRanking({ navigation }: { navigation: Navigation }) {
  // The handler is a module constant, so the hook gets the same function on each render.
  const months = useLoad(getRankTitleOp, { onFailure: tellRankingFailure })

  useScreenView('EarningsRank_View', 'evet_Type')

  return (
    <PageContainer loading={months.isLoading} iosBottomSafeArea={false} style={styles.page}>
      <SavingsStatusBar isLight />
      <NavigatorBar navigation={navigation} title="Earnings Ranking" theme="light" style={styles.violet} />
      {!months.isLoading && (
        <RankingMonthTabs
          titleList={listOf(months.data?.lastMonthList)}
          rankingBottomAd={months.data?.rankingBottomAd}
          onRetry={months.hasFailed ? months.reload : undefined}
        />
      )}
    </PageContainer>
  )
}

interface RankingMonthTabsProps {
  /**
   * An empty list is read together with onRetry: with a callback the load has failed, without one
   * there is no ranking to show.
   */
  titleList: LastMonth[]
  /**
   * When absent, the strip under the card is left out altogether.
   */
  rankingBottomAd?: RankingBottomAd
  /** Set when the months could not be read. */
  onRetry?: () => unknown
}

/**
 * Fills the card with the tabs, the retry view or the empty view, depending on the number of
 * scenes and on onRetry.
 */
function RankingMonthTabs({ titleList, rankingBottomAd, onRetry }: RankingMonthTabsProps) {
  // The page container leaves out the bottom inset on iOS, so it is added as padding here.
  const { bottom } = useSafeAreaInsets()
  // Keys are positions in the list, not descriptions, so two months with equal or missing
  // descriptions remain separate tabs. Two months give the keys "0" and "1".
  const scenes = titleList.map((item, index) => ({
    key: String(index),
    title: item.monthDesc ?? '',
    // Being a function, the scene renders nothing while this array is built; Tabs decides when a
    // month's list is created.
    scene: () => <RankingList item={item} />,
  }))
  return (
    <Box flex={1} style={{ paddingBottom: bottom }}>
      <Box style={[styles.violet, styles.band]}>
        <Text color="colorTextWhite" style={styles.top}>
          Top 100
        </Text>
        <Text variant="fontT2" color="colorTextWhite">
          See the Top 100 Earners on Kovalo
        </Text>
        <Box style={styles.award}>
          <RankingAwardPicture size={108} />
        </Box>
      </Box>
      <Card padding="spacingNull" overflow="hidden" style={styles.card}>
        {scenes.length > 0 && <Tabs lazy scenes={scenes} indicatorStyle={styles.indicator} />}
        {onRetry && <LoadFailed onRetry={onRetry} />}
        {!scenes.length && !onRetry && <EmptyPage title="No Ranking" />}
      </Card>
      {rankingBottomAd && <Promotion ad={rankingBottomAd} />}
      <License showFund style={styles.license} />
    </Box>
  )
}

/**
 * Shows the texts of the promotion as the server sent them. The icon test is forced to a boolean
 * because an empty string would otherwise become a child of the row, and React Native does not
 * accept bare text outside a Text element.
 */
function Promotion({ ad }: { ad: RankingBottomAd }) {
  // Logs the click before leaving the page. Both addresses are handed over, so the choice between
  // platforms is not made here.
  function open() {
    RNBridge.logEvent('EarningsRank_Button_Click')
    pageToPlatformLink({ iosUrl: ad.iosJumpUrl, androidUrl: ad.androidJumpUrl })
  }
  return (
    <Box backgroundColor="colorBackgroundWhite" paddingVertical="spacingX6">
      <Flex backgroundColor="colorBackgroundGray" style={styles.promotion}>
        {!!ad.icon && <CachedImageView source={{ uri: ad.icon }} resizeMode="contain" style={styles.icon} />}
        <Box flex={1} marginRight="spacingX4">
          <Text variant="fontT3" color="colorTextMain">
            {ad.title}
          </Text>
          <Text variant="fontT2" color="colorTextAssist">
            {ad.subTitle}
          </Text>
        </Box>
        <VXButton pressedAlpha={0.8} waitInterval={800} style={[styles.violet, styles.pill]} onAction={open}>
          <Text variant="fontT2" color="colorTextWhite">
            {ad.buttonContent}
          </Text>
        </VXButton>
      </Flex>
    </Box>
  )
}

/**
 * The card overlaps the violet band: the band keeps 70 of padding below its text and the card
 * moves up by 44, which leaves 26 of violet between them. Change the two values together. The
 * award picture is positioned absolutely so that it does not push the text, and it lets touches
 * pass through.
 */
const styles = VXStyleSheet.create({
  page: { backgroundColor: palette.mist },
  violet: { backgroundColor: palette.purple },
  band: { paddingHorizontal: 16, paddingTop: 9, paddingBottom: 70 },
  top: { ...mediumFont(28), marginBottom: 1 },
  award: { position: 'absolute', top: -30, right: 10, pointerEvents: 'none' },
  card: { flex: 1, marginHorizontal: 16, marginTop: -44, marginBottom: 16 },
  indicator: { width: '33%' },
  promotion: { marginHorizontal: 16, paddingHorizontal: 16, paddingVertical: 12, borderRadius: 8 },
  icon: { width: 36, height: 36, marginRight: 8 },
  pill: { borderRadius: 16, paddingHorizontal: 12, paddingVertical: 4 },
  license: { paddingVertical: 8 },
})
