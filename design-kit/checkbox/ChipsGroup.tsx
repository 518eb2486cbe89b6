/*
 * Offers several options as chips that light up when chosen, with `useCheckbox` holding or
 * following the checked values. Each option comes back from the hook with its status and whether
 * it is fixed, and these set the chip's colours, its dimming and whether it takes presses. A press
 * hands the value and its present status to `handleChange`, which turns it over.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Label } from '../Label'
import { Flex } from '../primitives'
import { useTheme } from '../theme'
import { type CheckboxChoice, useCheckbox } from './useCheckbox'

/** The shape of a chip. */
export enum TypeEnum {
  /**
   * Its radius equals the least height of a chip, more than the half that round ends need.
   */
  CAPSULE = 'capsule',
  PAPER = 'paper',
}

/** How a chosen chip stands out: by its border alone or by its ground too. */
export enum StyleTypeEnum {
  LINE = 'line',
  FACE = 'face',
}

export type ChipsGroupProps<V> = CheckboxChoice<V> & {
  type?: TypeEnum
  styleType?: StyleTypeEnum
  containerStyle?: StyleProp<ViewStyle>
}

/** Several options to choose from, as small chips. */
export function ChipsGroup<V = string | number>(props: ChipsGroupProps<V>) {
  const { type = TypeEnum.CAPSULE, styleType = StyleTypeEnum.FACE, containerStyle } = props
  const { transformedOptions, handleChange } = useCheckbox(props)
  const { colors, borderRadii } = useTheme()

  // The border follows the choice in both styles, the ground only in `FACE`. The border's width
  // stays the same, so choosing a chip does not shift its neighbours.
  const look = (chosen: boolean): ViewStyle => ({
    borderColor: chosen ? colors.colorPrimary : colors.colorSeparateLine,
    backgroundColor:
      chosen && styleType === StyleTypeEnum.FACE ? colors.colorPrimarySecondary : colors.colorBackgroundWhite,
  })
  // `handleChange` does not check for fixed options; it is the touchable's `disabled` that keeps
  // them unchanged.
  return (
    <Flex flexWrap="wrap" gap="spacingX4" style={containerStyle}>
      {transformedOptions.map(({ value, label, status, disabled }) => (
        <TouchableOpacity
          key={String(value)}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: status === 'checked', disabled }}
          activeOpacity={0.5}
          disabled={disabled}
          hitSlop={4}
          onPress={() => handleChange(value, status)}
          style={[
            styles.chip,
            { borderRadius: type === TypeEnum.CAPSULE ? px(36) : borderRadii.borderRadiusX4 },
            look(status === 'checked'),
            disabled && styles.disabled,
          ]}
        >
          <Label variant="fontT3" color={status === 'checked' ? 'colorPrimary' : 'colorTextMain'}>
            {label}
          </Label>
        </TouchableOpacity>
      ))}
    </Flex>
  )
}

const styles = StyleSheet.create({
  chip: { minHeight: px(36), paddingHorizontal: px(16), borderWidth: 1, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
})
