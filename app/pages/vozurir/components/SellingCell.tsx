/*
 * Draws an icon above a one-line label, and provides the icons for a grid of such cells. Icons and
 * labels are paired only by position, so a change of order must be made in both lists.
 */
import { AdaptStyleSheet, mediumFont, pxToDp } from 'app/utils'
import { Text } from 'design-kit'
import type { ComponentType } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { FastRideIcon, GoCashlessIcon, SecureIcon, ZeroFeeIcon } from '../assets/icons'
import { VOZURIR_THEME } from '../constants'

interface PictureSpec {
  /**
   * A component rather than an element, so that the cell sets the size.
   */
  image: ComponentType<{ size: number }>
}

/** In the same order as their labels. */
export const ACTIVATE_GRID_ICON_SPECS: PictureSpec[] = [
  { image: GoCashlessIcon },
  { image: ZeroFeeIcon },
  { image: FastRideIcon },
  { image: SecureIcon },
]

interface SellingCellProps {
  label: string
  /**
   * Without it, as for an index beyond the list of icons, only the label shows.
   */
  spec?: PictureSpec
  /**
   * Applied last, so it can override the cell's style, which sets neither width nor padding.
   */
  cellStyle?: StyleProp<ViewStyle>
}

/** One advantage of the service. */
export function SellingCell({ label, spec, cellStyle }: SellingCellProps) {
  return (
    <View style={[styles.cell, cellStyle]}>
      {spec && <spec.image size={pxToDp(28)} />}
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  cell: { alignItems: 'center', borderRadius: 12, backgroundColor: VOZURIR_THEME.illustrationBackground },
  label: { marginTop: 8, ...mediumFont(14, VOZURIR_THEME.primaryText, 'center') },
})
