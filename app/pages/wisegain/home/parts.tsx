/*
 * Supplies the frame and the sections that both homes share. The header wraps the content of a
 * home, with the bar and the banner above it and the licence below it; the strip and the benefits
 * are placed inside by the homes themselves. Nothing is loaded here: texts and yield arrive as
 * props. `isNewer` only chooses between two sets of event names and doesn't alter what is drawn.
 */
import { GrowthPicture } from 'app/assets/wisegain/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { ADMapping, AdMarqueeWrap, Grid } from 'app/components'
import { FormCard, GlowPage, License } from 'app/components/savings'
import { boldFont, rateFmt, unlessFastClick } from 'app/utils'
import { Box, Flex, type GlyphName, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useEffect } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { logClick } from '../analytics'
import { GOLD, PREMIUM_GROUND } from '../constants'

/**
 * The FAQ icon in the bar and the "Details" link of the member's card both open this page.
 */
export const openAbout = () => pageToWebView('/tillora/fund/wisegain')

interface HeaderProps {
  navigation: Navigation
  isNewer?: boolean
  /** Shows the link to the history. */
  showRight?: boolean
  /** The page below the banner. */
  children: ReactNode
}

/** The bar and the banner of both homes. The banner scrolls with the content. */
export function TilloraPlusHeader({ navigation, isNewer, showRight, children }: HeaderProps) {
  const { colors, theme } = useTheme()
  // Spread into both icons of the bar, so that they stay alike and follow the theme.
  const icon = { size: px(22), color: colors.colorTextMain }

  function openFaq() {
    RNBridge.logEvent(isNewer ? 'Wisegain_NewUser_FAQ_Click' : 'Wisegain_OldUser_FAQ_Click')
    openAbout()
  }
  // Needs no name for newer users, because `TilloraPlusNewUserSave` doesn't set `showRight` and so
  // has no history icon.
  function openHistory() {
    logClick('OldUser_History')
    navigation.navigate('TilloraPlusHistory')
  }

  // The advertisement slot at the top is the same for both homes. The children come after the
  // banner and before the licence, in the order the home gives them.
  return (
    <GlowPage
      navigation={navigation}
      headerRight={
        <Flex gap="spacingX8">
          <IconFont {...icon} name="questionCircle" accessibilityLabel="FAQ" onPress={unlessFastClick(openFaq)} />
          {showRight && (
            <IconFont {...icon} name="TransactionHistory" accessibilityLabel="History" onPress={openHistory} />
          )}
        </Flex>
      }
    >
      <AdMarqueeWrap slotId={ADMapping.tillPlusOldTopAd.slotId} isDarkMode={theme === 'dark'} />
      <Flex gap="spacingX4">
        <Box flex={1} gap="spacingX2">
          <Text color="colorTextMain" style={boldFont(px(26))}>
            Wisegain
          </Text>
          <Text variant="fontT2" color="colorTextNormal">
            Your savings go into a fund. The income can change.
          </Text>
        </Box>
        <GrowthPicture size={92} />
      </Flex>
      {children}
      <License showFund />
    </GlowPage>
  )
}

/** A strip. The card below overlaps its lower edge. */
export function TilloraPlusVipEntry(props: { isNewer?: boolean; highLevelCustomerText?: string }) {
  // Both homes leave the strip out if the account has no such text, so an empty strip is neither
  // drawn nor logged as seen.
  const { isNewer, highLevelCustomerText = '' } = props
  // Logs one view per mount, as each home passes a fixed `isNewer`. New account data renders the
  // strip again but doesn't count as another view.
  useEffect(() => {
    RNBridge.logEvent(isNewer ? 'Wisegain_NewUser_Vip_View' : 'Wisegain_OldUser_Vip_View')
  }, [isNewer])

  // Runs through `unlessFastClick`, which guards the event and the page together, so that a double
  // tap doesn't log a click without opening anything.
  function open() {
    RNBridge.logEvent(isNewer ? 'Wisegain_NewUser_Vip_Click' : 'Wisegain_OldUser_Vip_Click')
    pageToWebView('/tillora/fund/wisegain-high-level')
  }

  return (
    <TouchableOpacity
      accessibilityRole="link"
      activeOpacity={0.85}
      onPress={unlessFastClick(open)}
      style={styles.under}
    >
      <LinearGradient {...PREMIUM_GROUND} style={styles.strip}>
        <IconFont name="finance" size={px(16)} color={GOLD} />
        <Text variant="fontT2" flex={1} style={{ color: GOLD }}>
          {highLevelCustomerText}
        </Text>
        <IconFont name="right" size={px(14)} color={GOLD} />
      </LinearGradient>
    </TouchableOpacity>
  )
}

/**
 * Can be drawn before the yield is known: its tile then reads "-- p.a.", and the other tiles don't
 * depend on it.
 */
export function TilloraPlusBenefits({ yearReturnRate }: { yearReturnRate?: number }) {
  const { colors } = useTheme()
  // Glyph, first line and second line of each tile. The first line is also the React key, so it
  // must differ between tiles.
  const tiles: [GlyphName, string, string][] = [
    ['Grow', 'High Return', `${rateFmt(yearReturnRate) || '--'} p.a.`],
    ['Security', 'Capital Preservation', 'and Safety'],
    ['Exchange', 'Easy to Entry', 'and Withdraw'],
    ['Friends', 'Professional', 'Management'],
  ]
  return (
    <FormCard paddingBottom="spacingNull">
      <Text accessibilityRole="header" variant="fontT3_M" color="colorTextMain" marginBottom="spacingX6">
        Benefits
      </Text>
      <Grid columns={2} spacingY={16}>
        {tiles.map(([glyph, first, second]) => (
          <Box key={first} alignItems="center" gap="spacingX3">
            <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX6" padding="spacingX5">
              <IconFont name={glyph} size={px(22)} color={colors.colorPrimary} />
            </Box>
            <Text variant="fontT2" color="colorTextMain" textAlign="center">
              {`${first}\n${second}`}
            </Text>
          </Box>
        ))}
      </Grid>
    </FormCard>
  )
}

/**
 * The bottom margin of -24 pulls the next card up over the strip. The bottom padding of 22, which
 * is 12 more than at the top, keeps the text clear of that overlap, so change the two together.
 */
const styles = StyleSheet.create({
  under: { marginTop: px(12), marginBottom: px(-24) },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(6),
    paddingHorizontal: px(12),
    paddingTop: px(10),
    paddingBottom: px(22),
    borderTopLeftRadius: px(12),
    borderTopRightRadius: px(12),
  },
})
