/*
 * Draws a leaderboard with two ranked lists, by total return and by return rate, side by side in a
 * row twice as wide as the card, so that a tab switch only shifts the row. The selected tab and
 * the period are held here and flow down to the lists and the footer, which therefore describe the
 * same ranking. The first consent answer from useJoinState may open the invitation sheet. Joining
 * or declining then goes through updateAuthorize, which closes the sheet, awaits change and, if
 * that succeeds, reloads both lists through their refs.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Beneath, GradientText, NavigatorBar } from 'app/components'
import { SavingsStatusBar } from 'app/components/savings'
import { boldFont, isIOS, usePause, useScreenWidth } from 'app/utils'
import { Box, Flex, IconFont, IconMenu, LinearGradient, Modal, Popover, px, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { SegmentedControl } from '../components/SegmentedControl'
import { AuthorizeGuide } from './components/AuthorizeGuide'
import { FundRankList, type RankListHandle } from './components/FundRankList'
import { Podium } from './components/Podium'
import { RankFooter } from './components/RankFooter'
import { isGuideDue, useJoinState } from './consent'
import { dateTypeText } from './format'
import { DateType, RankType } from './service'

/**
 * The popover reports the position of the tapped item, and DateChooser turns it back into a period
 * through this array, so the menu and the lookup must share one order.
 */
const DATE_TYPES = [DateType.PastWeek, DateType.PastMonth, DateType.AllTime]

export default function FundLeaderboard({ navigation }: { navigation: Navigation }) {
  const { colors, theme } = useTheme()
  // The card has a margin of px(16) on either side, hence px(32). If px left numbers unscaled, a
  // screen 375 wide would give lists of 343, a row of 686 and a shift of -343 for the second tab.
  // A change to the card margin has to be repeated here.
  const pageWidth = useScreenWidth() - px(32)
  const pause = usePause()
  const [segment, setSegment] = useState(0)
  const [hasSeenRates, setHasSeenRates] = useState(false)
  // Setting state during render makes React render again at once, and the guard keeps that from
  // looping. The flag never goes back to false, so the second list stays rendered after a return
  // to the first tab.
  if (segment === 1 && !hasSeenRates) setHasSeenRates(true)
  const [dateType, setDateType] = useState(DateType.PastWeek)
  const [isGuideShown, setIsGuideShown] = useState(false)
  const byReturn = useRef<RankListHandle>(null)
  const byRate = useRef<RankListHandle>(null)
  // A ref suffices, since nothing on screen depends on it and setting it must not cause a render.
  const hasRead = useRef(false)

  // The applies test comes first, so isGuideDue is not asked when the guide is ruled out anyway.
  // The view event is logged only when the sheet really opens.
  async function showAuthorizedGuideIfNeeded(applies: boolean) {
    if (!applies || !(await isGuideDue())) return
    setIsGuideShown(true)
    RNBridge.logViewEvent('LeaderboardNewUserPopup_View')
  }

  const { state, change } = useJoinState(isJoined => {
    // Only on the first load: a member who has just revoked the consent is not invited again.
    void showAuthorizedGuideIfNeeded(!isJoined && !hasRead.current)
    // The argument in the call above is evaluated before this line runs, so the first load still
    // passes false for hasRead, although the guide check itself is asynchronous.
    hasRead.current = true
  })

  // The sheet closes before the request is awaited, so it does not cover the page meanwhile. A
  // falsy result from change leaves both lists as they were.
  async function updateAuthorize(join: boolean) {
    setIsGuideShown(false)
    if (!(await change(join))) return
    byReturn.current?.refresh()
    byRate.current?.refresh()
  }

  // Closing the sheet counts as a refusal and is sent as one. That call is not awaited: it hides
  // the sheet synchronously, then the pause lets the sheet go before the alert appears, whatever
  // the request returns.
  async function onCloseAuthorizeGuide() {
    void updateAuthorize(false)
    RNBridge.logClickEvent('LeaderboardNewUserPopup_Quit_Click')
    await pause(500)
    Modal.alert({
      title: 'Keep earning with Kovalo!',
      content:
        'Since you have not authorized us to display your fund information, you will not be able to see your ranking on the leaderboard starting tomorrow.',
    })
  }

  // Both lists share the period, so choosing another one reloads the hidden list as well as the
  // visible one.
  const list = { dateType, navigation, style: { width: pageWidth } }
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <Beneath isCovered={isGuideShown}>
        <SavingsStatusBar />
        <LinearGradient colors={[colors.colorPrimaryDisabled, colors.colorBackgroundGray]} style={styles.glow} />
        <NavigatorBar
          navigation={navigation}
          theme={theme === 'dark' ? 'light' : 'dark'}
          headerRight={<Menu navigation={navigation} />}
        />
        <Box alignItems="center" gap="spacingX2" style={{ marginTop: -px(12) }}>
          <GradientText
            text="Trading Leaderboard"
            colors={[colors.colorTextMain, colors.colorPrimary]}
            style={styles.title}
          />
          <Text variant="fontT4" color="colorTextNormal" lineHeight={px(21)}>
            Top 100 fund traders, updated daily
          </Text>
        </Box>
        <Podium style={styles.podium} />
        <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
          <Flex justifyContent="space-between" paddingHorizontal="spacingX8" paddingVertical="spacingX7">
            <SegmentedControl titles={['Total Return', 'Return Rate']} selectedIndex={segment} onChanged={setSegment} />
            <DateChooser dateType={dateType} onChoose={setDateType} />
          </Flex>
          <Box flex={1} flexDirection="row" style={{ width: 2 * pageWidth, marginLeft: -segment * pageWidth }}>
            <FundRankList {...list} ref={byReturn} type={RankType.TotalReturn} />
            <FundRankList {...list} ref={byRate} type={RankType.ReturnRate} isUnseen={!hasSeenRates} />
          </Box>
        </Box>
        <RankFooter
          isJoined={state.data}
          rankType={segment === 0 ? RankType.TotalReturn : RankType.ReturnRate}
          dateType={dateType}
          onJoin={() => updateAuthorize(true)}
        />
      </Beneath>
      <AuthorizeGuide
        visible={isGuideShown}
        onClose={onCloseAuthorizeGuide}
        onAuthorize={() => updateAuthorize(true)}
      />
    </Box>
  )
}

/**
 * Items are told apart by position: index 0 opens the rules and any other index opens the profile,
 * so a reordered or added item needs a change in clickItem too.
 */
function Menu({ navigation }: { navigation: Navigation }) {
  function openRules() {
    navigation.navigate('FundLeaderboardRules')
    RNBridge.logClickEvent('FundTradingLeaderboard_RulesAndConsent_Click')
  }
  // The profile page lies outside this navigator and goes by a different route name on each
  // platform.
  function editProfile() {
    RNBridge.navigateToPage(isIOS() ? 'main/profilehome' : 'arouter://main/personal_info')
    RNBridge.logClickEvent('FundTradingLeaderboard_Edit Profile_Click')
  }
  return (
    <Popover.Items
      accessibilityLabel="Menu"
      width={px(177)}
      items={[
        { title: 'Rules And Consent', icon: <IconFont name="Agreements" size={px(20)} /> },
        { title: 'Edit Profile', icon: <IconFont name="DataEdit" size={px(20)} /> },
      ]}
      clickItem={({ index }) => (index === 0 ? openRules() : editProfile())}
    >
      <IconMenu size={px(24)} />
    </Popover.Items>
  )
}

/**
 * An index without an entry in DATE_TYPES falls back to the current period, so onChoose always
 * receives a valid value.
 */
const DateChooser = ({ dateType, onChoose }: { dateType: DateType; onChoose: (dateType: DateType) => void }) => (
  <Popover.Items
    offset={-10}
    items={DATE_TYPES.map(code => ({
      title: (
        <Text variant="fontT3" color={code === dateType ? 'colorPrimary' : 'colorTextMain'}>
          {dateTypeText(code)}
        </Text>
      ),
    }))}
    clickItem={({ index }) => onChoose(DATE_TYPES[index] ?? dateType)}
  >
    <Flex height={px(32)} gap="spacingX2">
      <Text variant="fontT2" color="colorTextMain">
        {dateTypeText(dateType)}
      </Text>
      <IconFont name="ArrowFill" size={px(14)} />
    </Flex>
  </Popover.Items>
)

/**
 * The negative bottom margin of the podium pulls the card up over its base. The hidden overflow of
 * the card clips the list that lies beside the selected one; without it the neighbour would show
 * in the margin.
 */
const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%' },
  title: { ...boldFont(px(26)), lineHeight: px(34) },
  podium: { marginTop: px(7), marginBottom: -px(45) },
  card: {
    flex: 1,
    marginHorizontal: px(16),
    borderTopLeftRadius: px(12),
    borderTopRightRadius: px(12),
    overflow: 'hidden',
  },
})
