/*
 * Draws a standard bundle as a card whose gradient, border and lettering derive from the bundle's
 * own colour, with fallbacks when that colour is unusable. Optional texts and the image are left
 * out when empty. The extra validity line turns into the trigger of a popover if there is a
 * description to show.
 */
import { AdaptStyleSheet, boldFont, hexToRgba, isValidHexColor, wholeNaira } from 'app/utils'
import { Flex, IconFont, LinearGradient, Popover, px, Text } from 'design-kit'
import { Image, Pressable, TouchableOpacity } from 'react-native'
import { FIGURES, light } from '../../look'
import type { DataBundleItem } from '../service'

interface DataBundleNormalListItemProps {
  index: number
  item: DataBundleItem
  onPress: (item: DataBundleItem) => void
}

/** A standard bundle, tinted in its own colour. */
export function DataBundleNormalListItem({ index, item, onPress }: DataBundleNormalListItemProps) {
  const { validity, volume, volumeUnit, image, remark, validityExtDesc, description } = item
  // Left undefined for an invalid colour, so that each use can choose its own fallback: black
  // figures, a white gradient, a primary validity text.
  const accent = isValidHexColor(item.color) ? item.color : undefined
  const ink = { color: accent ?? light.black }
  // This is false without the extra validity text, and then the description has no place on the
  // card either.
  const extra = !!validityExtDesc && (
    <Flex gap="spacingX1">
      <Text variant="fontT2" color="colorTextNormal" numberOfLines={1} style={styles.small}>
        {validityExtDesc}
      </Text>
      {!!description && <IconFont name="information" size={px(12)} color={light.colorTextAssist} />}
    </Flex>
  )

  // The card and the volume inside it both handle the press. The innermost one takes a touch, so a
  // tap calls `onPress` once. The card is not accessible itself, because it would otherwise merge
  // its children into one element and hide the inner button from screen readers.
  return (
    <TouchableOpacity
      accessible={false}
      testID={`bundle-${index}`}
      activeOpacity={0.9}
      onPress={() => onPress(item)}
      style={styles.card}
    >
      <LinearGradient
        colors={[0.33, 0].map(opacity => hexToRgba(accent ?? light.white, opacity))}
        style={[styles.box, { borderColor: hexToRgba(accent ?? light.colorTextMain, 0.16) }]}
      >
        <Text variant="fontT3" style={{ color: accent ?? light.colorPrimary }}>
          {validity}
        </Text>
        <Pressable accessibilityRole="button" onPress={() => onPress(item)}>
          <Text style={[styles.volume, ink]}>
            {volume}
            <Text style={[styles.unit, ink]}>{volumeUnit || 'MB'}</Text>
          </Text>
          {!!image && <Image source={{ uri: image }} resizeMode="contain" style={styles.mark} />}
        </Pressable>
        <Text variant="fontT4" color="black" style={FIGURES}>
          {wholeNaira(item.price)}
        </Text>
        {!!remark && (
          <Text variant="fontT2" color="colorTextNormal" numberOfLines={1} style={styles.small}>
            {remark}
          </Text>
        )}
        {extra && description ? (
          <Popover width={px(200)} withCaret={false} content={description}>
            {extra}
          </Popover>
        ) : (
          extra
        )}
      </LinearGradient>
    </TouchableOpacity>
  )
}

/**
 * The mark is 16 wide and sits 17 beyond the right edge of the volume. Being absolute, it takes no
 * room, so the figure stays centred.
 */
const styles = AdaptStyleSheet.create({
  card: { width: '100%', aspectRatio: 24 / 29, borderRadius: px(8), overflow: 'hidden' },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: px(8) },
  volume: boldFont(18),
  unit: boldFont(12),
  mark: { position: 'absolute', top: 2, right: -17, width: 16, height: 16 },
  small: { maxWidth: px(88), flexShrink: 1 },
})
