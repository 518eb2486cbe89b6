/*
 * Renders fund tags as coloured chips, in a scrolling row and in a popup that explains them.
 * TagList owns the flag that opens the popup; its chips and the icon at its right end set that
 * flag, and closing the popup clears it. The popup reuses the same chip without a press handler,
 * which makes it a plain label there.
 */
import { Card } from 'app/components'
import { isValidHexColor } from 'app/utils'
import { Box, IconMenu, LinearGradient, Popup, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import {
  Animated,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import type { TagRecord } from '../../service'

/**
 * Colours come with the tag data, so a missing or malformed one falls back to a theme colour
 * before it reaches a style.
 */
const validOr = (color: string | undefined, otherwise: string) => (isValidHexColor(color) ? color : otherwise)

/**
 * The handler decides what the chip is. With onPress it is announced as a button; without it the
 * chip is disabled and is not an accessibility element of its own.
 */
export function FundTag({ item, onPress }: { item: TagRecord; onPress?: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessible={!!onPress}
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: validOr(item.bgColor, colors.colorSuccessBackground) }]}
    >
      <Text variant="fontT2_M" style={{ color: validOr(item.color, colors.colorSuccess) }}>
        {item.tag || item.typeName}
      </Text>
    </Pressable>
  )
}

/**
 * Serves both as the width of the gradient and as the scroll distance over which it disappears, so
 * the two stay in step.
 */
const FADE = px(76)

interface TagListProps {
  tags: TagRecord[]
  /** If given, a press on the row explains them. */
  allTags?: TagRecord[]
  style?: StyleProp<ViewStyle>
}

/** One row of chips. It scrolls, and its right end fades while there are more. */
export function TagList({ tags, allTags, style }: TagListProps) {
  const { colors } = useTheme()
  const [isExplained, setIsExplained] = useState(false)
  // Starts opaque and changes only on scroll events. It is set to the width still hidden on the
  // right divided by FADE, capped at 1. If FADE is 76, content of 400 in a view of 300 scrolled by
  // 62 leaves 38, which gives 0.5; at the end of the row it is 0. An animated value avoids a React
  // render for each event.
  const opacity = useAnimatedValue(1)
  const explain = () => setIsExplained(true)
  // The gradient appends 00 to this string as its alpha, for example #FFFFFF00, so the theme
  // colour has to be a six-digit hex value.
  const ground = colors.colorBackgroundWhite

  return (
    <View style={[styles.row, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={allTags && { paddingRight: px(24) }}
        onScroll={({ nativeEvent: { contentSize, layoutMeasurement, contentOffset } }) =>
          opacity.setValue(Math.min(1, (contentSize.width - layoutMeasurement.width - contentOffset.x) / FADE))
        }
      >
        {tags.map((item, index) => (
          <FundTag key={index} item={item} onPress={explain} />
        ))}
      </ScrollView>
      {allTags && (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="About the tags"
            onPress={explain}
            style={styles.end}
          >
            <Animated.View style={{ opacity }}>
              <LinearGradient
                colors={[`${ground}00`, ground]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={{ width: FADE, height: px(24) }}
              />
            </Animated.View>
            <Box backgroundColor="colorBackgroundWhite">
              <IconMenu size={px(24)} />
            </Box>
          </Pressable>
          <TagAbout visible={isExplained} items={allTags} onClose={() => setIsExplained(false)} />
        </>
      )}
    </View>
  )
}

/**
 * Index keys are enough here, since the items hold no state and nothing guarantees that a tag is
 * unique.
 */
export function TagAbout({ visible, items, onClose }: { visible: boolean; items: TagRecord[]; onClose: () => void }) {
  const { colors } = useTheme()
  return (
    <Popup visible={visible} title="About" titleStyle={{ justifyContent: 'center' }} onClose={onClose}>
      <ScrollView style={{ backgroundColor: colors.colorBackgroundGray }}>
        <Card margin="spacingX8" padding="spacingX6" gap="spacingX6">
          {items.map((item, index) => (
            <Box key={index} alignItems="flex-start" gap="spacingX2">
              <FundTag item={item} />
              <Text variant="fontT3" style={{ color: validOr(item.descColor, colors.colorTextNormal) }}>
                {item.typeDesc}
              </Text>
            </Box>
          ))}
        </Card>
      </ScrollView>
    </Popup>
  )
}

/**
 * The end block lies over the scrolling row rather than beside it. The row's right padding equals
 * the icon's width, so the last chip can be scrolled clear of the icon.
 */
const styles = StyleSheet.create({
  row: { height: px(24) },
  end: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  chip: {
    minHeight: px(24),
    minWidth: px(42),
    marginRight: px(8),
    paddingHorizontal: px(6),
    borderRadius: px(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
