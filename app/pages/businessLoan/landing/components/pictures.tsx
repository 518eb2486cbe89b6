/*
 * Places the decorative pictures behind a landing and calculates their sizes. The background has
 * known pixel dimensions, so its height follows from a width before loading; the hero picture
 * learns its proportions from the load event.
 */
import { useState } from 'react'
import { Image, type ImageLoadEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export const PRE_CREDIT_TOP_BG_PIXEL_WIDTH = 1125
export const PRE_CREDIT_TOP_BG_PIXEL_HEIGHT = 1410

/**
 * A width of 375 gives 375 * 1410 / 1125 = 470.
 */
export const preCreditTopBackgroundHeightForWidth = (width: number) =>
  (width * PRE_CREDIT_TOP_BG_PIXEL_HEIGHT) / PRE_CREDIT_TOP_BG_PIXEL_WIDTH

/** Scales the picture around its centre until it extends `extraHeight` further down. */
export function preCreditTopBackgroundScaledLayoutForWidth(width: number, extraHeight = 0) {
  const height = preCreditTopBackgroundHeightForWidth(width)
  // Width must be above zero if extraHeight is. For 375 and 47 the factor is 517 / 470 = 1.1, so
  // the width becomes 412.5 and left is -18.75. The top edge does not move.
  const factor = extraHeight > 0 ? (height + extraHeight) / height : 1
  return { width: width * factor, height: height * factor, left: (width - width * factor) / 2 }
}

/**
 * If the caller's style sets one of these, the built-in proportions are left out, as they would
 * compete with it.
 */
const HEIGHT_KEYS = ['height', 'minHeight', 'maxHeight', 'aspectRatio'] as const

/** The picture behind the top of a landing. */
export function BackgroundImage({ imageUrl, style }: { imageUrl?: string; style?: StyleProp<ViewStyle> }) {
  if (!imageUrl?.trim()) return null
  const own = StyleSheet.flatten(style) ?? {}
  const hasHeight = HEIGHT_KEYS.some(key => own[key] !== undefined)
  return (
    <View style={[styles.layer, !hasHeight && styles.proportions, style]}>
      <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />
    </View>
  )
}

/** The decorations on that picture, in their own proportions. */
export function PreApplyHero({ iconsImageUrl, absoluteTopPx = 0 }: { iconsImageUrl?: string; absoluteTopPx?: number }) {
  // The layer has no height of its own, so it needs a starting ratio until the picture has loaded.
  const [aspectRatio, setAspectRatio] = useState(113 / 60)
  if (!iconsImageUrl?.trim()) return null
  const measure = ({ nativeEvent }: ImageLoadEvent) => {
    const { width = 0, height = 0 } = nativeEvent.source ?? {}
    // A zero size would give a useless ratio, so the previous one stays.
    if (width > 0 && height > 0) setAspectRatio(width / height)
  }
  return (
    <View style={[styles.layer, { top: absoluteTopPx, aspectRatio }]}>
      <Image source={{ uri: iconsImageUrl }} resizeMode="contain" style={styles.picture} onLoad={measure} />
    </View>
  )
}

/**
 * Without pointerEvents none, these layers could catch touches meant for content they overlap.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, width: '100%', alignItems: 'center', pointerEvents: 'none' },
  proportions: { aspectRatio: PRE_CREDIT_TOP_BG_PIXEL_WIDTH / PRE_CREDIT_TOP_BG_PIXEL_HEIGHT },
  picture: { width: '100%', height: '100%' },
})
