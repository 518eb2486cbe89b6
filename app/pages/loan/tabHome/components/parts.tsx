/*
 * Holds the pieces that the product cards share: their properties, the product icon, the veil over
 * an unusable card and the face of a small button. All of them are drawn from their properties
 * alone, without state. The icon first decides on a source and then draws a picture, a built-in
 * drawing or nothing.
 */
import { CachedImageView } from 'app/components'
import { mediumFont, pickByTheme } from 'app/utils'
import { Text } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import type { LoanHomeAppearance } from '../../shared/homeModel'
import { isIntegratedCardProduct } from '../model'
import type { LoanTabProduct } from '../service'
import { ACCENT, type ProductTheme } from '../theme'

/** The properties of every product card. */
export interface ProductCardProps {
  item: LoanTabProduct
  appearance: LoanHomeAppearance
  /**
   * The one-line card calls only this one; the large card uses the three below it and not this.
   */
  onPress: () => void
  onPrimary: () => void
  onButton2: () => void
  onCardBackground: () => void
}

/**
 * Only the fields needed for choosing an icon, so an object that is not a full product can be
 * passed too.
 */
type Pictured = Pick<LoanTabProduct, 'loanProduct' | 'accountType' | 'productIcon' | 'productIconDark'>

/** The card's credit line uses an icon of the layer. */
export const resolveProductIconSource = (product: Pictured, link?: string) =>
  isIntegratedCardProduct(product) ? 'card' : link ? { uri: link } : undefined

export function ProductIcon({ product, isDark, size }: { product: Pictured; isDark: boolean; size: number }) {
  // The string 'card' marks the built-in drawing and is tested before the source is used as an
  // image. A product that is not the card and has no link for this theme gives undefined, and no
  // space is kept for it.
  const source = resolveProductIconSource(product, pickByTheme(isDark, product.productIcon, product.productIconDark))
  if (!source) return null
  if (source !== 'card')
    return <CachedImageView source={source} style={{ width: size, height: size, borderRadius: size / 4 }} />
  // The drawing uses a grid of 24 by 24 that the viewBox scales to `size`, so its coordinates stay
  // the same at every size.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={ACCENT} />
      <Path
        d="M6 8h12v8.5H6zM6 11h12M8.5 14h2.5"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={1.4}
        strokeLinejoin="round"
      />
    </Svg>
  )
}

/** Covers a card that cannot be used. */
export const Veil = ({ theme }: { theme: ProductTheme }) => (
  <View style={[styles.veil, { backgroundColor: theme.cardBg, borderRadius: theme.cardRadius }]} />
)

/** The look of a small button. */
export const ButtonFace = ({ title, color }: { title: string; color: string }) => (
  <View style={[styles.pill, { backgroundColor: color }]}>
    <Text numberOfLines={1} style={mediumFont(13, '#FFFFFF')}>
      {title}
    </Text>
  </View>
)

/**
 * The veil has the card's own background colour at 0.3 opacity, so it fades the content instead of
 * darkening it. It must be the last child of the card to lie on top, and it lets touches through
 * to what is below.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, opacity: 0.3, pointerEvents: 'none' },
  pill: {
    minWidth: 72,
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
