/*
 * Asks the member to confirm or correct the phone number to be called. The text is kept formatted
 * in local state, starting from the given number without its country code, and is validated for
 * the current locale when it is confirmed. The parent owns visibility and the request: this sheet
 * reports a valid number and stays open until the parent hides it.
 */
import RNBridge from 'app/bridge'
import { getPhoneNumberWithoutCountryCode } from 'app/bridge/phone'
import { AdaptStyleSheet, acceptLocalDigits, formatPhone, mediumFont, regularFont, validLocalNumber } from 'app/utils'
import { Flex, IconFont, Loading, px, Text, TextField } from 'design-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { colorTextMain } from '../../components/dialogLook'
import { GoldButton } from '../../components/GoldButton'
import { SheetHeader, useSheetFoot } from '../../components/sheets'
import { COLORS } from '../../constants'

interface Props {
  /** The initial number. */
  phoneNumber?: string
  loading: boolean
  onConfirm: (number: string) => void
  onClose?: () => void
  setVisible: (visible: boolean) => void
}

export function KovaloPremiumPushNumberDialog({ phoneNumber, loading, onConfirm, onClose, setVisible }: Props) {
  // The initializer runs once per mount, so a later change of phoneNumber does not replace what
  // has been typed.
  const [typed, setTyped] = useState(() => formatPhone(getPhoneNumberWithoutCountryCode(phoneNumber)))
  function close() {
    onClose?.()
    setVisible(false)
  }
  function confirm() {
    const number = validLocalNumber(typed, RNBridge.getCountryLocale())
    // The button stays enabled while its title is a spinner, so this test is what stops a second
    // request. A number that fails validation is not passed on either, and the text remains for
    // correction.
    if (!loading && number) onConfirm(number)
  }
  // useSheetFoot is a hook although it is called inside the JSX, so no early return may be put
  // above it.
  return (
    <View style={useSheetFoot()}>
      <SheetHeader
        title="Please confirm the number"
        color={COLORS.black}
        closeColor={COLORS.panelText}
        onClose={close}
      />
      <View style={styles.body}>
        <Text style={styles.tip}>Please double-check your phone number to ensure we can reach you promptly.</Text>
        <Flex style={styles.field}>
          <TextField
            accept={acceptLocalDigits}
            value={typed}
            placeholder="Enter Mobile Number"
            placeholderTextColor="#C6BEA8"
            keyboardType="numeric"
            returnKeyType="done"
            onChangeText={digits => setTyped(formatPhone(digits))}
            style={styles.input}
          />
          <IconFont name="Edit" size={px(20)} color={COLORS.panelText} />
        </Flex>
        <GoldButton
          title={loading ? <Loading color={colorTextMain} borderSize={2} /> : 'Confirm'}
          disabled={!typed}
          onPress={confirm}
        />
      </View>
    </View>
  )
}

/**
 * minWidth: 0 lets the input shrink within the row, so a long number does not push out the edit
 * icon.
 */
const styles = AdaptStyleSheet.create({
  body: { paddingHorizontal: 16 },
  tip: { ...regularFont(12, COLORS.panelText, 'center'), marginTop: 8, lineHeight: 17 },
  field: { marginTop: 16, marginBottom: 24, borderBottomWidth: 1, borderColor: COLORS.panelMuted },
  input: { ...mediumFont(20, COLORS.black), flex: 1, minWidth: 0, height: 44, padding: 0, outlineWidth: 0 },
})
