/*
 * Lays out the anti-fraud page as a fixed frame around three scrolling sections. The glow is drawn
 * first, so the navigation bar and the sections lie over it. The page hands no data to the
 * sections, which read their texts from the constants themselves.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Box, deviceWidth, NavBar, px } from 'design-kit'
import { ScrollView, StatusBar } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg'
import { FeaturedScamCarousel } from './components/FeaturedScamCarousel'
import { GoldenRulesGrid, OfficialHotlineList } from './components/sections'
import { COLORS } from './constants'

/**
 * Side of the square glow, worked out once when the module loads: 280 on a screen 400 wide.
 */
const GLOW = 0.7 * deviceWidth

/**
 * The circle's centre is the top right corner and its radius is the full side, so only its lower
 * left quarter shows. The opacity falls from 1 to 0.4 halfway and 0 at the rim, which leaves no
 * visible edge.
 */
const HeaderGlow = () => (
  <Svg width={GLOW} height={GLOW} style={{ position: 'absolute', top: 0, right: 0, pointerEvents: 'none' }}>
    <Defs>
      <RadialGradient id="eduHeaderGlow" gradientUnits="userSpaceOnUse" cx={GLOW} cy={0} fx={GLOW} fy={0} r={GLOW}>
        <Stop offset={0} stopColor="#C5F4EC" />
        <Stop offset={0.5} stopColor="#C5F4EC" stopOpacity={0.4} />
        <Stop offset={1} stopColor="#C5F4EC" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Circle cx={GLOW} cy={0} r={GLOW} fill="url(#eduHeaderGlow)" />
  </Svg>
)

/** Shows borrowers how to spot a scam, and where the real help is. */
export default function LoanAntiFraudSecurityCenter({ navigation }: { navigation: Navigation }) {
  // The bottom inset goes into the scroll padding, not the frame, so content can pass behind the
  // home indicator yet still end above it.
  const { top, bottom } = useSafeAreaInsets()
  return (
    <Box flex={1} style={{ paddingTop: top, backgroundColor: COLORS.pageBg }}>
      <StatusBar barStyle="dark-content" />
      <HeaderGlow />
      <NavBar isLinearGradient title="Anti-Fraud Security Center" onBack={() => RNBridge.pop(navigation)} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: px(16), paddingTop: px(8), paddingBottom: px(24) + bottom }}
      >
        <FeaturedScamCarousel />
        <GoldenRulesGrid />
        <OfficialHotlineList />
      </ScrollView>
    </Box>
  )
}
