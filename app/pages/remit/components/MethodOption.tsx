/*
 * Draws one choice of a radio group as a tile. It keeps no state: the parent decides which tile is
 * `selected` and reacts to `onPress`.
 */
import { staticFile } from 'app/constants'
import { Box, px, Text, useTheme } from 'design-kit'
import { Image, StyleSheet, TouchableOpacity } from 'react-native'

interface MethodOptionProps {
  label: string
  selected: boolean
  onPress: () => void
}

/**
 * The choice shows in the ground, border, font and corner mark, and `checked` tells it to screen
 * readers.
 */
export function MethodOption({ label, selected, onPress }: MethodOptionProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.option}
    >
      <Box
        backgroundColor={selected ? 'colorPrimarySecondary' : 'colorBackgroundGray'}
        borderRadius="borderRadiusX4"
        style={[styles.tile, selected && { borderWidth: 1, borderColor: colors.colorPrimary }]}
      >
        <Text variant={selected ? 'fontT3_M' : 'fontT3'} color={selected ? 'colorPrimary' : 'colorTextMain'}>
          {label}
        </Text>
        {selected && <Image source={{ uri: staticFile('remit/icons/selected-corner.png') }} style={styles.corner} />}
      </Box>
    </TouchableOpacity>
  )
}

/**
 * `flex: 1` gives tiles in one row equal widths. The corner mark lies over the tile's bottom
 * right, where `overflow: 'hidden'` cuts it to the rounded edge.
 */
const styles = StyleSheet.create({
  option: { flex: 1 },
  tile: { height: px(48), alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  corner: { position: 'absolute', right: 0, bottom: 0, width: px(20), height: px(20) },
})
