/*
 * Provides a bar that names the secure keypad, for a page to place at its bottom while the iOS
 * keyboard is open. The hook returns the page's `navigatorBottom` setting instead of an element,
 * so the caller only has to pass it on.
 */
import { isIOS, useKeyboardHeight } from 'app/utils'
import { Flex, IconFont, type PageContainerProps, Text, useTheme } from 'design-kit'

export const SECURE_KEYPAD_ACCESSORY_ID = 'qb-secure-keypad-tips'

function SecureKeypadTips() {
  const { colors } = useTheme()
  return (
    <Flex
      nativeID={SECURE_KEYPAD_ACCESSORY_ID}
      height={44}
      justifyContent="center"
      backgroundColor="colorSeparateLine"
      style={{ gap: 4 }}
    >
      <IconFont name="Security" size={16} color={colors.colorSuccess} />
      <Text fontSize={14} fontFamily="Roboto-Regular" color="colorTextMain">
        Kovalo Secure Keypad
      </Text>
    </Flex>
  )
}

/** A bar above the iOS keyboard. The page needs `avoidsKeyboard`. */
export function useSecureKeypadTips(): PageContainerProps['navigatorBottom'] {
  const hasKeyboard = useKeyboardHeight() > 0
  // Returns `undefined` on other platforms or with the keyboard closed, so the page then gets no
  // bar.
  if (!isIOS() || !hasKeyboard) return undefined
  return { render: () => <SecureKeypadTips />, style: { paddingHorizontal: 0, paddingVertical: 0 } }
}
