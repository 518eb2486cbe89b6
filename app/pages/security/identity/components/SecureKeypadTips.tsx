import { isIOS } from 'app/utils'
import { Flex, IconFont, Text, useTheme } from 'design-kit'
import { InputAccessoryView } from 'react-native'

export const SECURE_KEYPAD_ACCESSORY_ID = 'qb-secure-keypad-tips'

/** A bar over the iOS keyboard, for the field that names it as its accessory. */
export function SecureKeypadTips() {
  const { colors } = useTheme()
  if (!isIOS()) return null
  return (
    <InputAccessoryView nativeID={SECURE_KEYPAD_ACCESSORY_ID}>
      <Flex height={44} justifyContent="center" backgroundColor="colorSeparateLine" style={{ gap: 4 }}>
        <IconFont name="Security" size={16} color={colors.colorSuccess} />
        <Text fontSize={14} fontFamily="Roboto-Regular" color="colorTextMain">
          Kovalo Secure Keypad
        </Text>
      </Flex>
    </InputAccessoryView>
  )
}
