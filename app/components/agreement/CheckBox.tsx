import { adjustRatio } from 'app/utils'
import { IconFont, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, View } from 'react-native'

type CheckBoxProps = {
  /** Controlled by the screen. */
  checked?: boolean
  disabled?: boolean
  /** The colour of the box. */
  color?: string
  onChange?: (checked: boolean) => void
  /** The sentence beside the box. A tap on it does not toggle the box, as it often contains links. */
  children?: ReactNode
}

/** The tick box before an agreement. */
export function CheckBox({ checked = false, disabled = false, color, onChange, children }: CheckBoxProps) {
  const isText = typeof children === 'string'
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-start' }}>
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={checked}
        aria-label={isText ? children : 'I agree'}
        disabled={disabled}
        hitSlop={14}
        onPress={() => onChange?.(!checked)}
        style={({ pressed }) => ({ opacity: disabled ? 0.4 : pressed ? 0.6 : 1 })}
      >
        <IconFont name={checked ? 'checkboxFilled' : 'unselected'} size={adjustRatio(16)} color={color} />
      </Pressable>
      <View style={{ flex: 1, marginLeft: adjustRatio(3) }}>
        {isText ? (
          <Text variant="fontT2" color="colorTextNormal">
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </View>
  )
}
