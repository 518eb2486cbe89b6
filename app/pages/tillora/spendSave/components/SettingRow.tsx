/*
 * Draws a pressable row with a label at the left, a value and an arrow. The value takes all free
 * width, is right aligned and is limited to one line, so a long one is cut and cannot push the
 * arrow out.
 */
import { IconRight, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'

/** A setting and its value; a press changes it. */
export function SettingRow({ label, value, onPress }: { label: string; value?: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress()} style={styles.row}>
      <Text variant="fontT3" color="colorTextMain">
        {label}
      </Text>
      <Text variant="fontT2_M" color="colorPrimary" textAlign="right" flex={1} numberOfLines={1}>
        {value}
      </Text>
      <IconRight size={px(16)} color={colors.colorTextAssist} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ row: { height: px(44), flexDirection: 'row', alignItems: 'center', gap: px(4) } })
