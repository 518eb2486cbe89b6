/*
 * Draws a question whose answers are a row of buttons, one of them selected. A press is kept in
 * local state and also reported through `onChange`, so the row works whether or not the parent
 * passes the answer back. A non-empty `value` from the parent takes precedence over the local
 * choice, and `instead` can take the place of the buttons, for example while they load.
 */
import { getPlatformFontStyle } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { TriangleCheck } from '../../form/fields/TriangleCheck'

interface ToggleOptionProps {
  label: string
  isSelected?: boolean
  onPress?: () => void
  showCheckmark?: boolean
  marginRight?: number
}

export function ToggleOptionButton(props: ToggleOptionProps) {
  const { label, isSelected = false, onPress, showCheckmark = true, marginRight = 0 } = props
  const { colors, borderRadii } = useTheme()
  // The unselected button keeps a transparent border, so its content does not shift when it is
  // selected.
  const look = isSelected
    ? { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimarySecondary }
    : { borderColor: 'transparent', backgroundColor: colors.colorBackgroundGray }
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.button, look, { borderRadius: borderRadii.borderRadiusX2, marginRight }]}
    >
      <Text
        color={isSelected ? 'colorPrimary' : 'colorTextMain'}
        style={[styles.label, getPlatformFontStyle(isSelected ? '500' : '400')]}
      >
        {label}
      </Text>
      {isSelected && showCheckmark && (
        <View style={styles.corner}>
          <TriangleCheck tick="small" color={colors.colorPrimary} />
        </View>
      )}
    </TouchableOpacity>
  )
}

export default ToggleOptionButton

interface ToggleProps {
  label: string
  options: { label: string; value: string }[]
  /** Rules unless it is empty. */
  value?: string
  /** Reported once, when the row shows without a value. */
  defaultValue?: string
  /**
   * Called on each press, also on the answer that is already selected, and once on mount if the
   * default applies.
   */
  onChange?: (value: string) => void
  /**
   * Adds "(Optional)" to the label and has no other effect.
   */
  optional?: boolean
  /** Replaces the answers. */
  instead?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A short question, with its answers as a row of buttons. */
export function PickToggleButton({
  label,
  options,
  value,
  defaultValue,
  onChange,
  optional,
  instead,
  style,
}: ToggleProps) {
  // The default is stored next to the choice so that a change of it can be noticed. With default
  // "a" and a press on "b" the state is a/b; when the default becomes "c" it turns into c/c and
  // the press is forgotten.
  const [own, setOwn] = useState({ defaultValue, chosen: defaultValue })
  // Setting state during render makes React render again at once, before the old choice is
  // painted. The condition is what stops this from looping.
  if (own.defaultValue !== defaultValue) setOwn({ defaultValue, chosen: defaultValue })

  // The empty dependency list limits this to the mount. A default that arrives or changes later is
  // highlighted but not reported.
  useEffect(() => {
    if (!value && defaultValue) onChange?.(defaultValue)
  }, [])

  function choose(chosen: string) {
    setOwn({ defaultValue, chosen })
    onChange?.(chosen)
  }

  return (
    <Box paddingHorizontal="spacingX8" paddingTop="spacingX4" paddingBottom="spacingX8" gap="spacingX4" style={style}>
      <Text variant="fontT2_M" color="colorTextMain">
        {label}
        {optional && (
          <Text variant="fontT2" color="colorTextNormal">
            {' (Optional)'}
          </Text>
        )}
      </Text>
      <Box role="radiogroup" accessibilityLabel={label} flexDirection="row" gap="spacingX4" minHeight={px(36)}>
        {instead ||
          options.map(option => (
            <ToggleOptionButton
              key={option.value}
              label={option.label}
              isSelected={option.value === (value || own.chosen)}
              onPress={() => choose(option.value)}
            />
          ))}
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: px(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    overflow: 'hidden',
  },
  label: { fontSize: px(14), lineHeight: px(18.2) },
  corner: { position: 'absolute', top: 0, right: 0 },
})
