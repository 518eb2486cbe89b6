/*
 * Small pieces for showing an account's figures: a pressable interest tag, a bubble with
 * yesterday's gain and a titled amount. They hold no amounts and format none; callers pass
 * finished text. Whether amounts are visible is the caller's decision too, and a hidden one is
 * replaced by the same mask, so its length gives nothing away.
 */
import { pageToWebView } from 'app/bridge/links'
import { useInterestSwitch } from 'app/components/savings'
import { INTEREST_OFF } from 'app/components/savings/service'
import { unlessFastClick } from 'app/utils'
import { Box, IconRight, palette, px, Text, useTheme } from 'design-kit'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'

export const MASK = '****'

/** The rate of an account, or a text that the member has switched interest off. A press opens the web page about it. */
export function InterestView({
  interestRate,
  interestSwitchStatus,
}: {
  /**
   * Shown as it is, so it must carry its own unit, as in "15% p.a.".
   */
  interestRate: string
  interestSwitchStatus?: number
}) {
  const { colors, theme } = useTheme()
  // The hook's answer counts, not the prop, because the member can change the switch on a page
  // outside this one. With a prop of 1 the tag starts as "Interest off", and it shows the rate
  // once a return to the app finds interest on. The same value picks the page that a press opens.
  const isOff = useInterestSwitch(interestSwitchStatus) === INTEREST_OFF
  return (
    <TouchableOpacity
      accessibilityRole="link"
      hitSlop={12}
      onPress={unlessFastClick(() =>
        pageToWebView(isOff ? '/tillora/interest-setting' : '/tillora/interest-rates-overview.html?hideCalculator=1'),
      )}
      style={[styles.tag, { backgroundColor: theme === 'dark' ? '#18CC8D' : palette.green }]}
    >
      <Text variant="fontT1" color="iconWhite" allowFontScaling={false}>
        {isOff ? 'Interest off' : interestRate}
      </Text>
      <IconRight size={px(10)} color={colors.iconWhite} />
    </TouchableOpacity>
  )
}

/** A label below the balance, with an arrow that points up at it. */
export function YesterdayInterestAmountView({ amount, isShown }: { amount: string; isShown: boolean }) {
  const { colors } = useTheme()
  return (
    <Box alignItems="center" width="100%">
      <Svg width={px(12)} height={px(6)} viewBox="0 0 12 6">
        <Path d="M0 6l6-6 6 6z" fill={colors.colorBackgroundGray} />
      </Svg>
      <Box
        width="67%"
        alignItems="center"
        backgroundColor="colorBackgroundGray"
        borderRadius="borderRadiusX21"
        padding="spacingX3"
      >
        <Text variant="fontT2" numberOfLines={1} allowFontScaling={false} style={styles.label}>
          Yesterday’s Interest
        </Text>
        <Text variant="fontT2" allowFontScaling={false} style={styles.gain}>
          {isShown ? amount : MASK}
        </Text>
      </Box>
    </Box>
  )
}

interface AmountWithTitleViewProps {
  title: string
  value: string
  /**
   * Left out, the value is visible; only callers that can hide amounts need to pass it.
   */
  isShown?: boolean
  /**
   * One style for the outer box, despite the plural. It is renamed when unpacked, or it would hide
   * the style sheet of this module that the label needs.
   */
  styles?: StyleProp<ViewStyle>
}

export const AmountWithTitleView = ({ title, value, isShown = true, styles: style }: AmountWithTitleViewProps) => (
  <Box width="50%" alignItems="center" gap="spacingX1" style={style}>
    <Text variant="fontT2" allowFontScaling={false} style={styles.label}>
      {title}
    </Text>
    <Text variant="fontT4" color="colorTextMain">
      {isShown ? value : MASK}
    </Text>
  </Box>
)

const styles = StyleSheet.create({
  tag: {
    height: px(18),
    paddingLeft: px(6),
    paddingRight: px(3),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: px(12),
    borderBottomLeftRadius: px(2),
  },
  label: { color: '#939399' },
  gain: { color: '#38d79f' },
})
