/*
 * Looks a name up in the glyph table and draws the result in one size and colour. A solid glyph
 * becomes an SVG with a path for each string, while an outline glyph is a Lucide component that
 * receives the same values as props. The named icons at the end are the same component with its
 * name filled in.
 */
import { createElement } from 'react'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { touchSlop } from '../helpers'
import { useTheme } from '../theme'
import { type GlyphShape, glyphs, type SolidGlyph } from './glyphs'

export type GlyphName = keyof typeof glyphs
export const glyphNames = Object.keys(glyphs) as GlyphName[]

export type IconProps = {
  /** Device units; 16 when missing. */
  size?: number
  /** A colour value, not a token; the main text colour when missing. */
  color?: string
  style?: StyleProp<ViewStyle>
  /** Needs an `accessibilityLabel`. */
  onPress?: () => void
  accessibilityLabel?: string
  testID?: string
}
/** Names may come from the server: one that the table lacks draws nothing. */
export type IconFontProps = IconProps & { name: GlyphName | (string & {}) }

/**
 * Solid glyphs are arrays of paths and Lucide icons are components, so the array test is enough to
 * tell them apart.
 */
const isSolid = (glyph: GlyphShape): glyph is SolidGlyph => Array.isArray(glyph)
/**
 * `hasOwn` keeps a name such as `constructor` from finding a member inherited from
 * `Object.prototype`.
 */
const glyphOf = (name: string): GlyphShape | undefined =>
  Object.hasOwn(glyphs, name) ? glyphs[name as GlyphName] : undefined

/** A glyph of the kit. With `onPress` it is a button with a touch area of its own. */
export function IconFont({ name, size = 16, color, style, onPress, accessibilityLabel, testID }: IconFontProps) {
  // The hook stands before the early return, because a name may change from unknown to known
  // between renders and React needs the same hooks each time.
  const { colors } = useTheme()
  const glyph = glyphOf(name)
  if (!glyph) return null

  // With `||` an empty string also falls back to the theme's colour.
  const ink = color || colors.colorTextMain
  // A pressable icon wears `style` on its touchable; on the drawing as well, a margin would count
  // twice.
  const ownStyle = onPress ? undefined : style
  const drawing = isSolid(glyph) ? (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={ownStyle}>
      {glyph.map(path => (
        <Path key={path} d={path} fill={ink} fillRule="evenodd" />
      ))}
    </Svg>
  ) : (
    createElement(glyph, { size, color: ink, style: ownStyle })
  )
  if (!onPress) return drawing
  // At size 16 the slop is (44 - 16) / 2 = 14 on each side, so the touch area is 44 wide; from
  // size 44 up it is 0.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={touchSlop(size)}
      onPress={onPress}
      activeOpacity={0.6}
      style={style}
      testID={testID}
    >
      {drawing}
    </TouchableOpacity>
  )
}

/**
 * Called at module level, so that each icon keeps one component type; a call during render would
 * make a new type and remount the icon each time.
 */
const icon = (name: GlyphName) => (props: IconProps) => <IconFont name={name} {...props} />

export const IconAddressbook = icon('Addressbook')
export const IconAgreements = icon('Agreements')
export const IconArrowLeft = icon('arrowLeft')
export const IconArrowRight = icon('ArrowRight')
export const IconCheckboxFilled = icon('checkboxFilled')
export const IconCheckboxOutline = icon('CheckboxOutline')
export const IconClose = icon('close')
export const IconConfirm = icon('confirm')
export const IconCoupons = icon('CouponsFill')
export const IconCustomerService = icon('CustomerService')
export const IconInformation = icon('information')
export const IconLoan = icon('LoanFill')
export const IconMenu = icon('Menu')
export const IconRight = icon('right')
export const IconService = icon('service')
export const IconTransactionHistory = icon('TransactionHistory')
