/*
 * Draws one pressable card with an icon, a title, an optional hint and a tag for the plan's state.
 * The caller supplies that state and handles the press, so nothing is loaded here. The tag has
 * three cases: "ON" for true, "Set Now" for false, and no tag for undefined, so that a plan still
 * being looked up is not offered as new.
 */
import { Box, Glyph, px, Text } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { FormCard } from '../formParts'

interface PlanEntryProps {
  title: string
  /**
   * Shown unless the caller passes false; the card keeps its minimum height either way.
   */
  hasHint?: boolean
  /** Whether a plan runs; undefined while that is not known. */
  isOn?: boolean
  disabled?: boolean
  onPress: () => void
}

/** The row on a product's home that opens its plan. */
export const PlanEntry = ({ title, hasHint = true, isOn, disabled, onPress }: PlanEntryProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} disabled={disabled} onPress={onPress}>
    <FormCard flexDirection="row" alignItems="center" gap="spacingX3" minHeight={px(60)}>
      <Glyph name="AutoSave" size={22} color="colorPrimary" />
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3_M" color="colorTextMain">
          {title}
        </Text>
        {hasHint && (
          <Text variant="fontT2" color="colorTextNormal">
            Save daily, weekly or monthly
          </Text>
        )}
      </Box>
      {isOn !== undefined && (
        <Box backgroundColor={isOn ? 'colorSuccessBackground' : 'colorPrimarySecondary'} style={styles.tag}>
          <Text variant="fontT2_M" color={isOn ? 'colorSuccess' : 'colorPrimary'}>
            {isOn ? 'ON' : 'Set Now'}
          </Text>
        </Box>
      )}
      <Glyph name="right" size={14} color="colorTextAssist" />
    </FormCard>
  </TouchableOpacity>
)

const styles = StyleSheet.create({ tag: { borderRadius: px(10), paddingHorizontal: px(8), paddingVertical: px(3) } })
