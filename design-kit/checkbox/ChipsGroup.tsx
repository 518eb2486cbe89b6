import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Flex, Text } from '../primitives'
import { useTheme } from '../theme'
import { type CheckboxChoice, useCheckbox } from './useCheckbox'

/** The shape of a chip. */
export enum TypeEnum {
  CAPSULE = 'capsule',
  PAPER = 'paper',
}

/** How a chosen chip stands out: by its border or by its ground. */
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

  const look = (chosen: boolean): ViewStyle => {
    const line = chosen ? colors.colorPrimary : colors.colorSeparateLine
    if (styleType === StyleTypeEnum.LINE) return { borderColor: line }
    const face = chosen ? colors.colorPrimarySecondary : colors.colorBackgroundGray
    return { borderColor: face, backgroundColor: face }
  }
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
          <ChipLabel chosen={status === 'checked'}>{label}</ChipLabel>
        </TouchableOpacity>
      ))}
    </Flex>
  )
}

function ChipLabel({ chosen, children }: { chosen: boolean; children: ReactNode }) {
  if (typeof children !== 'string') return children
  return (
    <Text variant="fontT3" color={chosen ? 'colorPrimary' : 'colorTextMain'}>
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  chip: { minHeight: px(36), paddingHorizontal: px(16), borderWidth: 1, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
})
