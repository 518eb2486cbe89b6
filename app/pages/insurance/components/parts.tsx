/*
 * Supplies the small visual pieces from which the insurance screens are built: titles, links,
 * strips, rows, a picture header and the bar with the price. They hold no state and load no data;
 * what they show and what a press does come from props. Several change their role with an optional
 * handler: with it they are a button, without it plain content. Sizes that don't depend on the
 * theme sit in the shared styles at the end, while theme colours are read during render.
 */
import { CachedImageView, ThirdSizeImage } from 'app/components'
import { getAmountWithCurrency, mediumFont, numberFont } from 'app/utils'
import { Box, Button, type ButtonProps, Flex, IconFont, IconRight, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import type { Price } from '../types'

/**
 * Grows to fill its row, which pushes a neighbour such as the "More" link to the far edge, and
 * shrinks so that a long title wraps instead of pushing that neighbour out.
 */
export const CardTitle = ({ children }: { children: ReactNode }) => (
  <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" flexGrow={1} flexShrink={1}>
    {children}
  </Text>
)

/** A line that explains the purpose of a form. */
export const Hint = ({ children }: { children: ReactNode }) => (
  <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX6">
    {children}
  </Text>
)

/**
 * The props are spread last, so a `style` from the caller replaces the fixed height instead of
 * being merged with it.
 */
export const MainButton = (props: ButtonProps) => <Button block style={styles.button} {...props} />

interface LinkProps {
  text: string
  onPress?: () => void
  hasArrow?: boolean
}

/** Without `onPress` it is only a sign that the element around it can be pressed. */
export function Link({ text, onPress, hasArrow = true }: LinkProps) {
  const { colors } = useTheme()
  const words = (
    <Flex>
      <Text variant="fontT2_M" color="colorPrimary">
        {text}
      </Text>
      {hasArrow && <IconRight size={px(14)} color={colors.colorPrimary} />}
    </Flex>
  )
  // No inner `Pressable` is made without a handler, so the link does not compete for the press
  // with the element around it.
  return onPress ? (
    <Pressable accessibilityRole="button" hitSlop={14} onPress={onPress}>
      {words}
    </Pressable>
  ) : (
    words
  )
}

interface NoticeProps {
  text: string
  /** With it, the whole strip can be pressed. Without it, the strip starts with an icon. */
  action?: { title: string; onPress: () => void }
}

/** The orange strip of reminders. */
export function Notice({ text, action }: NoticeProps) {
  const { colors } = useTheme()
  // The icon and the pill's style take a colour value, unlike `Text`, which takes the name of a
  // theme colour.
  const orange = colors.colorTargetStatus3
  return (
    <Pressable
      accessible={!!action}
      accessibilityRole={action && 'button'}
      disabled={!action}
      onPress={action?.onPress}
      style={styles.notice}
    >
      <Flex gap="spacingX4" padding="spacingX4" borderRadius="borderRadiusX4" backgroundColor="colorAssistBackground">
        {!action && <IconFont name="information" size={px(14)} color={orange} />}
        <Text flex={1} variant="fontT2" color="colorTargetStatus3">
          {text}
        </Text>
        {action && (
          <Box style={[styles.pill, { backgroundColor: orange }]}>
            <Text variant="fontT2_M" color="iconWhite">
              {action.title}
            </Text>
          </Box>
        )}
      </Flex>
    </Pressable>
  )
}

/**
 * The title stands at the left and the value fills the rest, aligned to the right. A picture and
 * then a custom icon may follow it.
 */
interface TextValueProps {
  title: string
  value?: string
  /**
   * Makes the whole row a button. Without it the row is disabled and is not a single accessible
   * element.
   */
  itemCallback?: () => void
  frameStyle?: StyleProp<ViewStyle>
  /** Replaces the title's own style. */
  titleStyle?: StyleProp<TextStyle>
  /**
   * Is laid over the value's default style, so it needs to hold only the differences.
   */
  valueStyle?: StyleProp<TextStyle>
  localRightRequire?: ImageSourcePropType
  iconfontView?: ReactNode
}

/**
 * `titleStyle` is not merged: a caller that passes only a font weight loses the default size and
 * colour and has to give these as well.
 */
export function TextValue(props: TextValueProps) {
  const { title, value, itemCallback, frameStyle, titleStyle, valueStyle, localRightRequire, iconfontView } = props
  const { colors } = useTheme()
  return (
    <Pressable
      accessible={!!itemCallback}
      accessibilityRole={itemCallback && 'button'}
      disabled={!itemCallback}
      onPress={itemCallback}
      style={[styles.row, frameStyle]}
    >
      <Text style={titleStyle ?? { fontSize: px(14), color: colors.colorTextNormal }}>{title}</Text>
      <Text variant="fontT3" color="colorTextMain" textAlign="right" flex={1} marginLeft="spacingX8" style={valueStyle}>
        {value}
      </Text>
      {!!localRightRequire && <Image source={localRightRequire} resizeMode="contain" style={styles.picture} />}
      {iconfontView}
    </Pressable>
  )
}

interface HeaderProps {
  detailHeaderImageUrl?: string
  topIconUrl?: string
  insuranceName?: string
  child?: ReactNode
}

/**
 * The order of the children is the order of the layers. The picture fills the header, the dark
 * theme's veil dims it, and the logo, name and `child` come later so that they stay bright above
 * both.
 */
export function InsuranceDetailHeader({ detailHeaderImageUrl, topIconUrl, insuranceName, child }: HeaderProps) {
  const { colors, theme } = useTheme()
  return (
    <Box backgroundColor="colorPrimarySecondary" style={styles.header}>
      <CachedImageView source={{ uri: detailHeaderImageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {theme === 'dark' && <Box style={styles.veil} />}
      {!!topIconUrl && <CachedImageView source={{ uri: topIconUrl }} resizeMode="contain" style={styles.logo} />}
      <Text numberOfLines={2} style={mediumFont(px(22), colors.colorTextMain)}>
        {insuranceName}
      </Text>
      {child}
    </Box>
  )
}

export const ProductPicture = ({ uri }: { uri?: string }) => <ThirdSizeImage fillsWidth uri={uri} style={styles.wide} />

/**
 * The button is enabled by the price unless `disabled` is given. An explicit false enables it even
 * while the price still shows as "--".
 */
interface PriceBarProps {
  price?: Price
  /** True by default while there is no price. */
  disabled?: boolean
  /** The button's label. */
  title?: string
  onNext: () => void
}

/** The price, the crossed-out full price beside it, and "Next". */
export function PriceBar({ price = {}, disabled, title = 'Next', onNext }: PriceBarProps) {
  // The default replaces an undefined payment amount, and the `??` below also covers null. The
  // lower amount is what is paid: 500 with a payment amount of 450 shows 450 beside a crossed-out
  // 500. With 600 the minimum is 500 again, equal to `amount`, so nothing is crossed out.
  const { amount, paymentAmount = amount } = price
  const toPay = amount === undefined ? undefined : Math.min(amount, paymentAmount ?? amount)
  return (
    <Flex gap="spacingX4">
      <Flex flex={1} flexWrap="wrap" alignItems="baseline" columnGap="spacingX2">
        <Text color="colorTextMain" numberOfLines={1} style={numberFont(px(22))}>
          {toPay === undefined ? '--' : getAmountWithCurrency(toPay)}
        </Text>
        {toPay !== amount && (
          <Text variant="fontT3" color="colorTextAssist" textDecorationLine="line-through">
            {getAmountWithCurrency(amount)}
          </Text>
        )}
      </Flex>
      <Box width={px(124)}>
        <MainButton title={title} disabled={disabled ?? toPay === undefined} onPress={onNext} />
      </Box>
    </Flex>
  )
}

/**
 * The header's top padding of 90 leaves 102 of its 192 for the logo, a name of up to two lines and
 * the `child`. Raise the height if more has to fit.
 */
const styles = StyleSheet.create({
  button: { height: px(44) },
  notice: { marginTop: px(12) },
  pill: { height: px(24), justifyContent: 'center', paddingHorizontal: px(12), borderRadius: px(16) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: px(12) },
  picture: { width: px(20), height: px(20), marginLeft: px(4) },
  header: { height: px(192), paddingTop: px(90), paddingHorizontal: px(16) },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)' },
  logo: { width: px(43), height: px(14), marginBottom: px(5) },
  wide: { marginTop: px(12), borderRadius: px(12) },
})
