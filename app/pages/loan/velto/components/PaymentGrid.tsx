/*
 * Draws a card with a grid of bill payments, three to a row, from the fixed list `BILLS`. A press
 * opens the host page for the running platform through the bridge, unless `isFastClick` reports a
 * repeated press, in which case the `||` stops before the navigation. The icons follow the theme.
 */
import RNBridge from 'app/bridge'
import { CachedImageView, Card, Grid } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, isFastClick } from 'app/utils'
import { Box, isIOS, px, Text, useTheme } from 'design-kit'
import { Pressable, View } from 'react-native'
import { Heading, Note } from '../../repayment'

/**
 * Paths differ by platform: the Android ones start with a slash, the iOS ones don't, so one can't
 * stand in for the other. `menuName` is also the React key and has to be unique. `icon` becomes
 * part of a file name, so a new entry needs both a light and a dark image. `hasCorner` adds a
 * label whose text is fixed in the markup and not set per bill.
 */
const BILLS = [
  { menuName: 'Airtime', icon: 'airtime', ios: 'home/topupairtime', android: '/airtime/top_up_airtime' },
  {
    menuName: 'Data bundle',
    icon: 'data',
    ios: 'home/buydatabundle',
    android: '/quick_teller/buy_bundle_ng',
    hasCorner: true,
  },
  { menuName: 'Betting', icon: 'betting', ios: 'quick_teller/betting', android: '/quick_teller/betting_home' },
  { menuName: 'TV', icon: 'tv', ios: 'quick_teller/tv_home', android: '/quick_teller/tv_home' },
  {
    menuName: 'Electricity',
    icon: 'bolt',
    ios: 'quick_teller/electricity_home',
    android: '/quick_teller/electricity_home',
  },
  {
    menuName: 'Internet',
    icon: 'internet',
    ios: 'quick_teller/internet_home?billType=23',
    android: '/quick_teller/internet_home',
  },
]

/** The host's bill pages that accept Velto. */
export function PaymentGrid() {
  // Goes between the icon's name and the extension: 'bolt' gives `fact-bolt-dark.png` in the dark
  // theme and `fact-bolt.png` in any other.
  const shade = useTheme().theme === 'dark' ? '-dark' : ''
  return (
    <Card gap="spacingX6" paddingBottom="spacingX2">
      <Box gap="spacingX2">
        <Heading size={16} style={{ fontWeight: '700' }}>
          Velto Repayment
        </Heading>
        <Note>The following bills can be paid with Velto</Note>
      </Box>
      <View>
        <Grid columns={3} spacing={16}>
          {BILLS.map(({ menuName, icon, ios, android, hasCorner }) => (
            <Pressable
              key={menuName}
              accessibilityRole="button"
              style={styles.cell}
              onPress={() => isFastClick() || RNBridge.navigateToPage(isIOS() ? ios : android)}
            >
              <CachedImageView
                source={{ uri: staticFile(`loan/cards/fact-${icon}${shade}.png`) }}
                style={styles.icon}
              />
              <Note color="colorTextMain">{menuName}</Note>
              {hasCorner && (
                <Box backgroundColor="colorAssist" style={styles.corner}>
                  <Text color="iconWhite" fontSize={px(8)}>
                    ₦1000 OFF
                  </Text>
                </Box>
              )}
            </Pressable>
          ))}
        </Grid>
      </View>
    </Card>
  )
}

/**
 * The corner is positioned absolutely, so it takes no room and its cell stays in line with the
 * others. It starts at the middle of the cell and rises 4 above the top.
 */
const styles = AdaptStyleSheet.create({
  cell: { alignItems: 'center', paddingTop: 4 },
  icon: { width: 36, height: 36, marginBottom: 4 },
  corner: {
    position: 'absolute',
    top: -4,
    left: '50%',
    width: 52,
    alignItems: 'center',
    paddingVertical: 1,
    borderTopLeftRadius: px(6),
    borderBottomRightRadius: px(6),
  },
})
