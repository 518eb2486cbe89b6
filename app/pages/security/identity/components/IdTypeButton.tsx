/*
 * One option in a choice between ID types, drawn as a bordered button. The parent owns the
 * selection and passes it as `isChosen`; a press only reports back. When chosen, the border, name
 * and corner mark share the given `color`, and the radio role with its checked state tells screen
 * readers the same.
 */
import { Box, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'

type IdTypeButtonProps = { name: string; isChosen: boolean; color: string; onPress: () => void }

export function IdTypeButton({ name, isChosen, color, onPress }: IdTypeButtonProps) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.button, { borderColor: isChosen ? color : colors.colorSeparateLineDark }]}
    >
      <Text variant="fontT4_M" style={{ color: isChosen ? color : colors.colorTextMain }}>
        {name}
      </Text>
      {isChosen && <SelectedCornerMark color={color} />}
    </Pressable>
  )
}

/**
 * Lies over the whole button, with a thumb on the left and a tick in the right corner. The first
 * path goes from (0,0) to (35,0) to (35,25) and back, which fills the top right corner as a
 * triangle. The button's `overflow: 'hidden'` trims it to the rounded border.
 */
const SelectedCornerMark = ({ color }: { color: string }) => (
  <Box style={StyleSheet.absoluteFill} flexDirection="row" justifyContent="space-between">
    <IconFont name="ThumbupFill" size={px(14)} color={color} style={{ margin: px(5) }} />
    <Svg width={px(35)} height={px(25)} viewBox="0 0 35 25">
      <Path d="M0 0h35v25z" fill={color} />
      <Path d="M22 8l3 3 6-7" fill="none" stroke="#FFFFFF" strokeWidth={1.8} strokeLinecap="round" />
    </Svg>
  </Box>
)

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: px(48),
    borderWidth: 1,
    borderRadius: px(8),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
})
