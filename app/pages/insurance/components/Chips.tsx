/*
 * Draws a set of options of which one can be marked as selected. The parent controls it: the
 * selected index comes in, and a press only reports the index of the pressed chip. The layout is
 * decided for the group as a whole, so a single description turns every chip into a card.
 */
import { CachedImageView } from 'app/components'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'

interface ChipsProps {
  /** If one option has a `desc`, all of them are cards. */
  options: { name?: string; desc?: string; markerUrl?: string }[]
  /**
   * A position in `options`. A value outside the list, such as -1, leaves every chip unselected.
   */
  selectedIndex: number
  /**
   * Also called when the selected chip is pressed again, so the handler must accept an unchanged
   * index.
   */
  onSelect: (index: number) => void
  /** Two in a row; otherwise all are in one row. */
  isPaired?: boolean
}

/** A choice between a few options, such as a duration or a package. */
export function Chips({ options, selectedIndex, onSelect, isPaired }: ChipsProps) {
  const { colors } = useTheme()
  // An empty description counts as none, both here and where the text is drawn.
  const areCards = options.some(({ desc }) => desc)
  // A single option gets a fixed width instead of stretching across the row. This applies only to
  // plain chips; cards and paired chips take half the row even when alone.
  const lone = options.length === 1 ? styles.lone : styles.shared
  return (
    <Flex flexWrap="wrap" alignItems="stretch" justifyContent="space-between" columnGap="spacingX4" rowGap="spacingX6">
      {options.map(({ name, desc, markerUrl }, index) => {
        const isSelected = index === selectedIndex
        // The name is the key, so names must differ within one list; the index stands in only
        // where a name is absent.
        return (
          <Pressable
            key={name ?? index}
            accessibilityRole="radio"
            aria-checked={isSelected}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => onSelect(index)}
            style={[
              styles.chip,
              areCards || isPaired ? styles.half : lone,
              areCards && styles.card,
              { borderColor: isSelected ? colors.colorPrimary : colors.colorSeparateLine },
            ]}
          >
            <Text
              variant={areCards ? 'fontT3_M' : 'fontT3'}
              color={isSelected ? 'colorPrimary' : 'colorTextMain'}
              numberOfLines={1}
            >
              {name}
            </Text>
            {!!desc && (
              <Text variant="fontT2" color="colorTextAssist" numberOfLines={2} marginTop="spacingX2">
                {desc}
              </Text>
            )}
            {isSelected && (
              <Box style={styles.corner}>
                <Svg width={px(16)} height={px(16)} viewBox="0 0 16 16">
                  <Path d="M0 0h11a5 5 0 0 1 5 5v11z" fill={colors.colorPrimary} />
                  <Path d="M8 4.6l2 2 3.4-3.6" stroke="#FFF" strokeWidth={1.3} fill="none" />
                </Svg>
              </Box>
            )}
            {areCards && !isSelected && !!markerUrl && (
              <CachedImageView source={{ uri: markerUrl }} resizeMode="contain" style={styles.marker} />
            )}
          </Pressable>
        )
      })}
    </Flex>
  )
}

/**
 * Two halves take 97% of the row and leave 3% for the column gap; if they needed more, the second
 * chip would wrap. The marker is 16 high and starts at -8, so half of it rises above the card. It
 * shares the right corner with the tick, which is why a selected card does not show it.
 */
const styles = StyleSheet.create({
  chip: { height: px(32), alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: px(6) },
  lone: { width: px(96) },
  shared: { flex: 1 },
  half: { width: '48.5%' },
  card: { height: px(78), alignItems: 'flex-start', paddingHorizontal: px(10) },
  corner: { position: 'absolute', top: 0, right: 0 },
  marker: { position: 'absolute', top: px(-8), right: 0, width: px(80), height: px(16) },
})
