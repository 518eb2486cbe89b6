/*
 * Lets the member check or correct a phone number and hands the valid local form to the caller.
 * The field holds formatted text, which each edit formats anew, and the number is validated only
 * on confirmation. The caller owns the sheet's visibility and the loading state, so confirming
 * does not close anything here.
 */
import RNBridge from 'app/bridge'
import { getPhoneNumberWithoutCountryCode } from 'app/bridge/phone'
import { AdaptStyleSheet, acceptLocalDigits, formatPhone, mediumFont, validLocalNumber } from 'app/utils'
import { Box, Button, CloseButton, Flex, IconFont, ONE_PIXEL, px, Text, TextField, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { extractAndConcatNumbers } from '../model'

interface Props {
  /** The initial number, with or without its country code. */
  phoneNumber?: string
  /** Called once, with a valid local number. */
  onConfirm: (number: string) => void
  /**
   * Called by the close button only, before setVisible, and not after a confirmation.
   */
  onClose?: () => void
  setVisible: (isVisible: boolean) => void
  /**
   * Concerns the confirm button alone. The close button still calls setVisible(false), so a caller
   * that has to hold the sheet open must decide that itself.
   */
  loading?: boolean
}

/** The content of the sheet that asks for a winner's phone number. */
export function KovaPrizePushNumberDialog({ phoneNumber = '', onConfirm, onClose, setVisible, loading }: Props) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Runs on mount only, so a later change of phoneNumber does not overwrite what was typed. The
  // digits are extracted first, then the country code is dropped, and the rest is formatted.
  const [text, setText] = useState(() =>
    formatPhone(getPhoneNumberWithoutCountryCode(extractAndConcatNumbers(phoneNumber))),
  )
  // A ref takes effect at once, while state would let a second press through before the next
  // render. It stays true until the sheet is mounted anew.
  const isConfirmed = useRef(false)

  function confirm() {
    const number = validLocalNumber(text, RNBridge.getCountryLocale())
    // An invalid number leaves the flag unset, so the member can correct the text and press again.
    if (!number || isConfirmed.current) return
    isConfirmed.current = true
    onConfirm(number)
  }

  function close() {
    onClose?.()
    setVisible(false)
  }

  return (
    <Box padding="spacingX8" gap="spacingX8" style={{ marginBottom: bottom }}>
      <Text accessibilityRole="header" variant="fontT5" color="colorTextMain" textAlign="center">
        Please confirm the number
      </Text>
      <CloseButton onPress={close} style={styles.close} />
      <Text variant="fontT3" color="colorTextNormal">
        We'll contact you at your provided number to arrange your prize delivery.
      </Text>
      <Flex borderBottomWidth={ONE_PIXEL} borderColor="colorSeparateLineDark">
        <TextField
          accept={acceptLocalDigits}
          value={text}
          onChangeText={digits => setText(formatPhone(digits))}
          placeholder="Enter Mobile Number"
          placeholderTextColor="#C6BEA8"
          keyboardType="numeric"
          returnKeyType="done"
          style={[styles.field, { color: colors.colorTextMain }]}
        />
        <IconFont name="EditFill" size={px(18)} color={colors.colorTextAssist} />
      </Flex>
      <Button block title="Confirm" disabled={!text} loading={loading} onPress={confirm} />
    </Box>
  )
}

/**
 * Without a minimum width of 0 the field might not shrink enough to leave room for the icon beside
 * it.
 */
const styles = AdaptStyleSheet.create({
  close: { position: 'absolute', top: 17, right: 16 },
  field: { flex: 1, minWidth: 0, height: 48, padding: 0, ...mediumFont(24) },
})
