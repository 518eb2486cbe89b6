/*
 * Draws an option as a pressable row: icon, one-line label and selection mark. The row holds no
 * state; its parent decides what is selected and what a press does. Callers can replace the icon
 * and the mark with render functions of their own, and their styles are applied last.
 */
import { mediumFont } from 'app/utils'
import { type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

export interface PickerOption<Value extends string | number = string | number> {
  /** Matched exactly: 1 is not "1". */
  value: Value
  label: string
  /**
   * Dims the row to half opacity and blocks its press. `PickerPopup` checks it again, because a
   * row from `renderOption` may not.
   */
  disabled?: boolean
  /** In the multi-choice sheet. */
  logo?: string | ImageSourcePropType
  /**
   * A text is taken as the image's URI. Not drawn when `renderLogo` is given.
   */
  icon?: string | ImageSourcePropType
  /** "input" opens a text box. */
  type?: string
  /** `customInput` is the text that was confirmed for an "input" option. */
  data?: { customInput?: string; [field: string]: unknown }
}

/** Selected, and not. */
const MARKS: Record<string, [GlyphName, GlyphName] | undefined> = {
  circle: ['checkCircleFilled', 'CircleOutline'],
  checkbox: ['CheckboxFill', 'CheckboxOutline'],
  dot: ['CircleFill', 'CircleOutline'],
}

interface PickerOptionItemProps {
  option: PickerOption
  isSelected?: boolean
  /**
   * Chooses the glyphs and also the accessibility role: "checkbox" is announced as such, the
   * others, even "none", as a radio button.
   */
  selectionStyle?: 'circle' | 'checkbox' | 'dot' | 'none'
  onPress?: () => void
  /**
   * Takes the mark's place entirely: returning null leaves the row without one, with no fallback
   * to the glyph.
   */
  renderIndicator?: (isSelected: boolean) => ReactNode
  renderLogo?: (option: PickerOption) => ReactNode
  /** In design units. */
  height?: number
  showBorder?: boolean
  /**
   * Comes last in the row's style list, so it can override the height, opacity and border.
   */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** One row of a sheet of options. */
export function PickerOptionItem({
  option,
  isSelected = false,
  selectionStyle = 'circle',
  onPress,
  renderIndicator,
  renderLogo,
  height = 60,
  showBorder = true,
  style,
  textStyle,
  testID,
}: PickerOptionItemProps) {
  const { colors } = useTheme()
  const { label, icon, disabled } = option
  // "none" has no entry in `MARKS`, so no mark is drawn. An unselected "dot" takes index 1,
  // `CircleOutline`.
  const glyph = MARKS[selectionStyle]?.[isSelected ? 0 : 1]
  const idleColor = selectionStyle === 'circle' ? colors.colorTextMain : colors.colorTextDisable

  return (
    <Pressable
      accessibilityRole={selectionStyle === 'checkbox' ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[
        styles.row,
        { height: px(height), opacity: disabled ? 0.5 : 1 },
        showBorder && { borderBottomWidth: 1, borderBottomColor: colors.colorBackgroundGray },
        style,
      ]}
    >
      {renderLogo
        ? renderLogo(option)
        : !!icon && <Image source={typeof icon === 'string' ? { uri: icon } : icon} style={styles.icon} />}
      <Text
        numberOfLines={1}
        color={disabled ? 'colorTextDisable' : 'colorTextMain'}
        style={[styles.label, mediumFont(px(14)), textStyle]}
      >
        {label}
      </Text>
      {renderIndicator
        ? renderIndicator(isSelected)
        : glyph && <IconFont name={glyph} size={px(20)} color={isSelected ? colors.colorPrimary : idleColor} />}
    </Pressable>
  )
}

/**
 * The label's `flex: 1` fills the free width and so pushes the mark to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(8) },
  icon: { width: px(24), height: px(24), borderRadius: px(12) },
  label: { flex: 1 },
})
