/*
 * Draws one capsule per item and marks the one whose `id` equals `activeKey`. The component keeps
 * no state: a press only reports an `id` through `onChange`, and the highlight moves when the
 * caller passes a new `activeKey`. `scrollEnabled` decides whether the row is returned as it is,
 * wrapping onto further lines, or inside a horizontal scroll view.
 */
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Text } from '../primitives'
import { useTheme } from '../theme'

export type QBCapsuleTabsProps = {
  items: { id: string; title: string }[]
  /** The `id` of the chosen capsule. */
  activeKey?: string
  /**
   * Also called when the chosen capsule is pressed again, as nothing compares the `id` with
   * `activeKey` first.
   */
  onChange?: (id: string) => void
  /** Lets a row wider than the screen scroll; otherwise it breaks. */
  scrollEnabled?: boolean
  /** Device units. */
  itemSpacing?: number
  /**
   * Applied last to every capsule, chosen or not, so a colour set here hides the difference
   * between them.
   */
  tabItemStyle?: StyleProp<ViewStyle>
}

/** A choice among short values. */
export function QBCapsuleTabs(props: QBCapsuleTabsProps) {
  const { items, activeKey, onChange, scrollEnabled, itemSpacing = px(8), tabItemStyle } = props
  const { colors } = useTheme()
  const capsules = (
    <View accessibilityRole="tablist" style={[styles.row, !scrollEnabled && styles.wrap, { gap: itemSpacing }]}>
      {items.map(({ id, title }) => {
        // With no `activeKey`, or one that matches no item, no capsule is marked.
        const chosen = id === activeKey
        return (
          <TouchableOpacity
            key={id}
            accessibilityRole="tab"
            accessibilityState={{ selected: chosen }}
            activeOpacity={0.6}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => onChange?.(id)}
            style={[
              styles.capsule,
              {
                borderColor: chosen ? colors.colorPrimary : colors.colorSeparateLine,
                backgroundColor: chosen ? colors.colorPrimarySecondary : colors.colorBackgroundWhite,
              },
              tabItemStyle,
            ]}
          >
            <Text variant={chosen ? 'fontT3_M' : 'fontT3'} color={chosen ? 'colorPrimary' : 'colorTextMain'}>
              {title}
            </Text>
          </TouchableOpacity>
        )
      })}
    </View>
  )
  if (!scrollEnabled) return capsules
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {capsules}
    </ScrollView>
  )
}

/**
 * The radius is half the height, 18 of 36, which makes the ends round; a taller capsule needs a
 * larger radius.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrap: { flexWrap: 'wrap' },
  capsule: {
    height: px(36),
    paddingHorizontal: px(16),
    borderRadius: px(18),
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
