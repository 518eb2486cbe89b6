/*
 * Draws the kit's button in its types, fills and sizes. `useButton` turns the properties into
 * measures, colours and the properties of the touchable area; `Button` then picks one of three
 * contents: a bare label, a spinner, or icon, title and mark. Colours stay theme tokens in
 * `coloursOf` and are looked up in `useButton`, except the title's, which `Label` receives as a
 * token.
 */
import { type LayoutProps, layout, type SpacingProps, spacing } from '@shopify/restyle'
import type { ReactNode } from 'react'
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native'
import { Loading } from '../feedback/Loading'
import { px, touchSlop } from '../helpers'
import { Label } from '../Label'
import { styling } from '../primitives'
import { type ColorToken, type Theme, useTheme } from '../theme'

export type ButtonType = 'primary' | 'secondary' | 'text'
/**
 * Each name is a key of `sizes`. `full` is not offered, as it is what a button without a size
 * uses.
 */
export type ButtonSize = 'large' | 'middle' | 'small' | 'mini'
type Corner = 'leftTop' | 'leftBottom' | 'rightTop' | 'rightBottom'

type Look = {
  type?: ButtonType
  /**
   * Left out, the button is filled. 'none' takes away background and border but keeps the height
   * and padding, unlike the type 'text'.
   */
  fill?: 'outline' | 'none'
  /** A pill of this size; without one the button is 48 high. */
  size?: ButtonSize
  disabled?: boolean
}
export type ButtonProps = Look & {
  title?: ReactNode
  /** Takes the whole width. */
  block?: boolean
  /**
   * Goes into the style as it is, without `px`; `block` wins over it.
   */
  width?: DimensionValue
  /** Shows a spinner in place of the content, and takes no presses. */
  loading?: boolean
  /**
   * Not called while `loading` or `disabled`.
   */
  onPress?: () => void
  /** Device units; a button with a `size` keeps its own corners. */
  borderRadius?: number
  /**
   * Stands before the title, in a box of 18 units; in a 'text' button it follows the title at its
   * own size.
   */
  icon?: ReactNode
  /** A badge in a corner. */
  mark?: ReactNode
  markPosition?: Corner
  markStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
} & SpacingProps<Theme> &
  Omit<LayoutProps<Theme>, 'width'> &
  Omit<TouchableOpacityProps, 'onPress' | 'disabled' | 'style'>

/** Heights in design units; the spinner is measured in device units. */
const sizes = {
  large: { height: 36, spinner: 20, ring: 1.5, variant: 'fontT2_M' },
  middle: { height: 32, spinner: 20, ring: 1.5, variant: 'fontT2_M' },
  small: { height: 26, spinner: 16, ring: 1.5, variant: 'fontT2_M' },
  mini: { height: 24, spinner: 16, ring: 1.5, variant: 'fontT2_M' },
  full: { height: 48, spinner: 24, ring: 2, variant: 'fontT4_M' },
} as const

/** About what a bare label takes, with its padding. */
const TEXT_HEIGHT = 24

type Colours = { background: ColorToken; border: ColorToken; title: ColorToken; spinner: ColorToken }

/**
 * The cases are tested in order: 'text' or 'none' first, then 'outline', then filled. A 'text'
 * button with an outline fill therefore still gets no border.
 */
function coloursOf({ type = 'primary', fill, disabled }: Look): Colours {
  const brand = disabled ? 'colorPrimaryDisabled' : 'colorPrimary'
  const onBrand = disabled ? 'whiteDisable' : 'whiteFont'
  // The title on a secondary background, which keeps its own colour when disabled: only the title
  // and spinner change.
  const onTint = disabled ? 'whiteDisable' : 'colorPrimary'

  if (type === 'text' || fill === 'none') {
    return { background: 'transparent', border: 'transparent', title: brand, spinner: brand }
  }
  if (fill === 'outline') {
    return type === 'secondary'
      ? {
          background: 'transparent',
          border: 'colorPrimarySecondary',
          title: 'colorPrimarySecondary',
          spinner: 'colorPrimarySecondary',
        }
      : { background: 'transparent', border: brand, title: brand, spinner: 'colorPrimary' }
  }
  return type === 'secondary'
    ? { background: 'colorPrimarySecondary', border: 'colorPrimarySecondary', title: onTint, spinner: onTint }
    : { background: brand, border: brand, title: onBrand, spinner: onBrand }
}

const styleButton = styling([spacing, layout])

/** The look of a button, and what its touchable area takes. */
export function useButton(props: ButtonProps) {
  // The names with an underscore are taken out only so that they do not end up in `others` and on
  // the touchable area; `Button` reads them from the properties itself.
  const {
    title: _title,
    type = 'primary',
    fill,
    size,
    block,
    width,
    disabled = false,
    loading = false,
    onPress,
    borderRadius,
    icon: _icon,
    mark: _mark,
    markPosition: _markPosition,
    markStyle: _markStyle,
    textStyle: _textStyle,
    style,
    ...others
  } = props
  const theme = useTheme()
  const { colors, borderRadii } = theme
  // Spacing and layout properties become `themeStyle`; what is left in `rest` is meant for the
  // touchable area.
  const { style: themeStyle, ...rest }: TouchableOpacityProps = styleButton(others, theme)

  const measures = sizes[size ?? 'full']
  const colours = coloursOf({ type, fill, disabled })
  // A 'text' button counts as 24 high whatever its `size`. This height also sets the touch margin
  // and, as a radius larger than half the button, rounds a sized one into a pill.
  const height = px(type === 'text' ? TEXT_HEIGHT : measures.height)
  // Order decides here. Callers may replace the role, state and touch margin, which stand before
  // `rest`, but not what follows it. In the style list later entries win: `style` overrides the
  // look, yet its height is finally turned into a minimum. A `style` with height 40 gives
  // `minHeight` 40, and the button can still grow.
  const touchableProps: TouchableOpacityProps = {
    accessibilityRole: 'button',
    accessibilityState: { disabled, busy: loading },
    hitSlop: { top: touchSlop(height), bottom: touchSlop(height) },
    ...rest,
    disabled,
    // `loading` does not set `disabled`, so a busy button keeps its normal colours and swallows
    // the press here.
    onPress: () => {
      if (!loading) onPress?.()
    },
    activeOpacity: disabled ? 1 : 0.6,
    style: [
      themeStyle,
      { width: block ? '100%' : width },
      styles.base,
      { backgroundColor: colors[colours.background], borderRadius: borderRadius ?? borderRadii.borderRadiusX6 },
      type !== 'text' && {
        borderWidth: fill === 'none' ? 0 : 1,
        borderColor: colors[colours.border],
        ...(size && { borderRadius: height, paddingVertical: 0 }),
      },
      style,
      // With large letters a label needs more than the height that was given.
      type !== 'text' && { height: undefined, minHeight: StyleSheet.flatten(style)?.height ?? height },
    ],
  }
  return {
    iconSize: measures.spinner,
    borderSize: measures.ring,
    textVariant: type === 'text' ? ('fontT3' as const) : measures.variant,
    textColor: colours.title,
    indicatorColor: colors[colours.spinner],
    touchableProps,
  }
}

export function Button(props: ButtonProps) {
  const { type, size, loading, icon, mark, markPosition = 'rightTop', markStyle, textStyle, children } = props
  const { iconSize, borderSize, textVariant, textColor, indicatorColor, touchableProps } = useButton(props)
  // `title` wins over `children`, even as an empty string, for which `Label` draws nothing.
  const content = props.title ?? children
  // Only strings and numbers get this look; an element is drawn as it came. A sized button keeps
  // its title on one line, others may wrap.
  const title = (
    <Label
      variant={textVariant}
      color={textColor}
      textAlign="center"
      flexShrink={1}
      numberOfLines={size && type !== 'text' ? 1 : undefined}
      style={textStyle}
    >
      {content}
    </Label>
  )

  // For a busy button without a name of its own, Android would read out "busy" in place of the title.
  const name = loading && typeof content === 'string' ? content : undefined
  // Tested before `loading`, so a busy 'text' button keeps its label and shows no spinner.
  if (type === 'text') {
    return (
      <TouchableOpacity accessibilityLabel={name} {...touchableProps}>
        {title}
        {icon}
      </TouchableOpacity>
    )
  }
  // The spinner replaces title, icon and mark together. `name` stands before the spread, so an
  // `accessibilityLabel` from the caller replaces it.
  if (loading) {
    return (
      <TouchableOpacity accessibilityLabel={name} {...touchableProps}>
        <Loading color={indicatorColor} size={iconSize} borderSize={borderSize} />
      </TouchableOpacity>
    )
  }
  return (
    <TouchableOpacity {...touchableProps}>
      {icon && <View style={styles.icon}>{icon}</View>}
      {title}
      {mark && <View style={[styles.mark, corners[markPosition], markStyle]}>{mark}</View>}
    </TouchableOpacity>
  )
}

/**
 * `alignSelf` keeps a button as wide as its content unless `block` or `width` says otherwise.
 * `base` comes after `themeStyle` in the style list, so for a key that both set, `base` counts.
 */
const styles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: px(16),
    paddingVertical: px(4),
  },
  icon: { width: px(18), height: px(18), marginRight: px(4), alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute' },
})

/**
 * Applied before `markStyle`, which can therefore shift a badge away from its corner.
 */
const corners = StyleSheet.create({
  leftTop: { left: 0, top: 0 },
  leftBottom: { left: 0, bottom: 0 },
  rightTop: { right: 0, top: 0 },
  rightBottom: { right: 0, bottom: 0 },
})
