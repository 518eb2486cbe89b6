/*
 * Shows one line of notice text with an icon, or nothing when there is no text. `LoanNotifyBar`
 * trims the title and picks the icon for the theme; `Notice` lays them out.
 */
import { icn_loanHome_alert } from 'app/assets/loan/home/cards'
import { CachedImageView, Marquee, SvgImageView } from 'app/components'
import { nn_str, pickByTheme } from 'app/utils'
import { Flex, palette, Text } from 'design-kit'
import { StyleSheet } from 'react-native'
import type { LoanHomeAppearance, LoanNotice } from '../shared/homeModel'

/** The home's notice, which runs by like a ticker, also when it would fit. */
export function LoanNotifyBar({ info, appearance }: { info?: LoanNotice; appearance?: LoanHomeAppearance }) {
  const isDark = appearance === 'dark'
  // Trimming comes before the test, so a title of spaces alone takes no room.
  const text = nn_str(info?.title).trim()
  return text ? <Notice text={text} icon={pickByTheme(isDark, info?.icon, info?.iconDark)} isDark={isDark} /> : null
}

/**
 * The text is the ticker's `key`, so a new notice remounts it and starts the run afresh. Without
 * an icon address the bundled alert picture is used.
 */
const Notice = ({ text, icon, isDark }: { text: string; icon: string; isDark: boolean }) => (
  <Flex style={styles.bar}>
    {icon ? (
      <CachedImageView source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
    ) : (
      <SvgImageView xml={icn_loanHome_alert} style={styles.icon} />
    )}
    <Marquee key={text} speed={30} minDuration={1000} gap={48} style={styles.ticker}>
      <Text numberOfLines={1} ellipsizeMode="clip" style={[styles.text, { color: isDark ? '#FFFFFF' : palette.navy }]}>
        {text}
      </Text>
    </Marquee>
  </Flex>
)

const styles = StyleSheet.create({
  bar: { height: 32, marginHorizontal: 16 },
  icon: { width: 16, height: 16 },
  ticker: { flex: 1, marginLeft: 4 },
  text: { fontSize: 12, lineHeight: 16, includeFontPadding: false },
})
