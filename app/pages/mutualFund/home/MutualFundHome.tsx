/*
 * Switches between the fund market and the member's portfolio with a segmented control in the bar.
 * The state holds the segment on show, the segments built so far and the route's tabIndex that it
 * was last matched to. The top earners load once here and go to both pages. The market page
 * reports a number through its callback, and a loader lies over the market while that number is
 * above 0.
 */
import type { Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { SavingsStatusBar } from 'app/components/savings'
import { listIn, useLoad } from 'app/request'
import { nn_int, onAutoCheckKey } from 'app/utils'
import { Box, Loading, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SegmentedControl } from '../components/SegmentedControl'
import { rankTop } from '../leaderboard/service'
import { SSMoreDialog } from './components/SSMoreDialog'
import { FundMarketPage } from './FundMarketPage'
import { FundPortfolioPage } from './FundPortfolioPage'

interface Props {
  navigation: Navigation
  /** A new `tabIndex` switches the home: an odd number to the portfolio, an even one to the market. */
  route: { params?: { tabIndex?: number } }
}

const MARKET = 0
const PORTFOLIO = 1
const TOP_EARNERS = 5

/** The market and the member's portfolio. Each mounts when it is first shown, and stays mounted. */
export default function MutualFundHome({ navigation, route }: Props) {
  const tabIndex = nn_int(onAutoCheckKey<unknown>('tabIndex', route.params))
  const { colors, theme } = useTheme()
  // The tabIndex is kept beside the segment so that a later render can tell a new route parameter
  // from a choice the member made by hand.
  const [shown, setShown] = useState({ tabIndex, segment: tabIndex % 2, built: [tabIndex % 2] })
  const [hud, setHud] = useState(0)
  const { data: topEarners } = useLoad(async () => listIn((await rankTop(TOP_EARNERS)).data))

  // The Set keeps a segment from being listed twice when the member returns to it.
  const show = (segment: number) => setShown({ tabIndex, segment, built: [...new Set([...shown.built, segment])] })
  // Sets state during render, which React allows when a condition ends it: show stores the current
  // tabIndex, so the next pass finds them equal. From tabIndex 0 to 3, 3 % 2 gives 1, the
  // portfolio opens, and built becomes [0, 1].
  if (shown.tabIndex !== tabIndex) show(tabIndex % 2)
  // The page that is not on show gets display none instead of being unmounted, so it keeps its
  // state.
  const page = (segment: number) => ({ navigation, topEarners, style: segment !== shown.segment && styles.away })

  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <SavingsStatusBar />
      <NavigatorBar
        navigation={navigation}
        theme={theme === 'dark' ? 'light' : 'dark'}
        style={{ backgroundColor: colors.colorBackgroundWhite }}
        headerCenter={
          <Box flex={1} alignItems="center">
            <SegmentedControl
              titles={['Fund Market', 'My Portfolio']}
              itemWidth={96}
              selectedIndex={shown.segment}
              onChanged={show}
            />
          </Box>
        }
        headerRight={<SSMoreDialog navigation={navigation} />}
      />
      {shown.built.includes(MARKET) && <FundMarketPage {...page(MARKET)} hud={hud > 0} onHudCB={setHud} />}
      {shown.built.includes(PORTFOLIO) && <FundPortfolioPage {...page(PORTFOLIO)} />}
      {hud > 0 && shown.segment === MARKET && (
        <Box style={styles.hud}>
          <Loading />
        </Box>
      )}
    </Box>
  )
}

/**
 * The loader covers the whole screen, but with pointerEvents none the touches still reach the page
 * beneath.
 */
const styles = StyleSheet.create({
  away: { display: 'none' },
  hud: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
