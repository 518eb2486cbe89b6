/*
 * Offers the ways in which a business can be verified as a list of cards, of which one can be
 * selected. The selection is not kept here: a press hands the whole method to the parent, which
 * has to return its code in `selectedCode` before the card changes. Codes are compared as text
 * throughout.
 */
import { CachedImageView, Card } from 'app/components'
import { Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import type { VerificationMethod } from './settings'

interface PreferredVerificationSectionProps {
  /**
   * Without items the section is left out entirely, including its heading.
   */
  items?: VerificationMethod[]
  selectedCode?: string | number | null
  onSelect?: (item: VerificationMethod) => void
}

export function PreferredVerificationSection({ items, selectedCode, onSelect }: PreferredVerificationSectionProps) {
  if (!items?.length) return null
  // Null and undefined become an empty string, which selects nothing, even if a method has an
  // empty code. As text, a stored 2 matches a method with the code "2".
  const selected = String(selectedCode ?? '')
  return (
    <Card marginTop="spacingX6" gap="spacingX6">
      <Text variant="fontT2" color="colorTextMain">
        How would you prefer us to verify your business?
      </Text>
      {items.map(item => (
        <MethodCard
          key={String(item.code) || item.name}
          method={item}
          isSelected={selected !== '' && selected === String(item.code)}
          onSelect={onSelect}
        />
      ))}
    </Card>
  )
}

/**
 * Draws one method as a radio button. The description unfolds only on the selected card. Pressing
 * a selected card reports it again; it does not clear the selection.
 */
function MethodCard({
  method,
  isSelected,
  onSelect,
}: { method: VerificationMethod; isSelected: boolean } & Pick<PreferredVerificationSectionProps, 'onSelect'>) {
  const { colors } = useTheme()
  const { name, iconUrl, badge, description } = method
  // Only colours and corners depend on the selection. The border width is the same in both states,
  // so a card's frame does not shift when it is pressed.
  const look = isSelected
    ? { backgroundColor: colors.colorPrimarySecondary, borderColor: colors.colorPrimary, borderRadius: px(8) }
    : { backgroundColor: colors.colorBackgroundWhite, borderColor: colors.colorTextDisable, borderRadius: px(10) }
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onSelect?.(method)}
      style={[styles.card, look]}
    >
      <Flex gap="spacingX4">
        <CachedImageView source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />
        <Flex flex={1} gap="spacingX3">
          <Text variant="fontT3_M" color="colorTextMain" style={styles.name}>
            {name}
          </Text>
          {!!badge && (
            <Text variant="fontT1" style={[styles.badge, isSelected && styles.filledBadge]}>
              {badge}
            </Text>
          )}
        </Flex>
        <IconFont
          name={isSelected ? 'checkCircleFilled' : 'circle'}
          size={px(20)}
          color={isSelected ? colors.colorPrimary : colors.colorTextAssist}
        />
      </Flex>
      {isSelected && !!description && (
        <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX4">
          {description}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * A long name shrinks while the badge keeps its width, so the badge stays readable beside it.
 * `overflow` clips the badge's background to its rounded corners, which iOS does not do for text
 * by itself.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, padding: px(12) },
  icon: { width: px(22), height: px(22) },
  name: { flexShrink: 1 },
  badge: {
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: px(4),
    paddingVertical: px(1),
    borderWidth: 1,
    borderRadius: px(4),
    borderColor: palette.orange,
    color: palette.orange,
  },
  filledBadge: { backgroundColor: palette.orange, color: '#FFFFFF' },
})
