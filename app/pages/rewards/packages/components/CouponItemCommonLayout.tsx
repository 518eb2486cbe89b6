/*
 * Frames its children in a card headed by a title on a ribbon. The packages, the empty-sale
 * notice, the guide and the purchase history share this frame.
 */
import { titleRibbon } from 'app/assets/coupon-package/pictures'
import { Card, SvgImageView } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Text } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type Props = { title?: string; style?: StyleProp<ViewStyle>; children?: ReactNode }

/** A white card with its title on a ribbon. */
export function CouponItemCommonLayout({ title, style, children }: Props) {
  // The picture comes before the text and fills the ribbon absolutely, so the title is drawn on
  // top of it.
  return (
    <Card padding="spacingX6" paddingTop="spacingNull" gap="spacingX6" style={style}>
      <View style={styles.ribbon}>
        <SvgImageView xml={titleRibbon} style={StyleSheet.absoluteFill} />
        <Text accessibilityRole="header" variant="fontT3_M" color="iconWhite" textAlign="center" numberOfLines={1}>
          {title}
        </Text>
      </View>
      {children}
    </Card>
  )
}

/**
 * The fixed width less both paddings leaves 190 for the title, which is cut after one line.
 */
const styles = AdaptStyleSheet.create({
  ribbon: { width: 222, height: 30, paddingHorizontal: 16, alignSelf: 'center', justifyContent: 'center' },
})
