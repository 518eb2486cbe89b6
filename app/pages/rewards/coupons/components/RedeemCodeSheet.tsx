/*
 * Takes a redemption code, sends it and tells the outcome. The whole exchange goes through run,
 * whose isRunning shows as the button's loader. Success closes the sheet through callBack and ends
 * in a toast, while a failure stays under the field as text. If the failure was not a verdict,
 * onUnanswered also has the owner read the list again.
 */
import { failureOf, isVerdict } from 'app/request'
import { AdaptStyleSheet, useOneAtATime, wait } from 'app/utils'
import {
  Box,
  Button,
  CloseButton,
  ErrorText,
  Flex,
  IconFont,
  palette,
  px,
  Text,
  TextField,
  Toast,
  useTheme,
} from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import type { TextInputInstance } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { exchangeRedeemCode } from '../service'

const COUPON_ITEM = 2
/** The sheet's opening animation, in ms. */
const FOCUS_DELAY = 500

interface Props {
  /** A code was redeemed, or the close mark pressed. */
  callBack: () => void
  /** Called if there was no reply: the code may have been redeemed nevertheless. */
  onUnanswered: () => void
}

export function RedeemCodeSheet({ callBack, onUnanswered }: Props) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { run, isRunning } = useOneAtATime()
  const field = useRef<TextInputInstance>(null)
  const [redeemCode, setRedeemCode] = useState('')
  const [error, setError] = useState('')

  // Focuses the field only once the sheet has opened. The cleanup stops the timer if the sheet
  // goes away earlier.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [])

  // Typing another code leaves the last error in place. It goes when the field is emptied, by
  // deleting or by the Clear mark, or is replaced by the next failure.
  function change(text: string) {
    setRedeemCode(text)
    if (!text) setError('')
  }

  // Updates the list even if the sheet was closed meanwhile.
  const redeem = () =>
    run(async () => {
      // The code is sent as typed, without trimming: 'KOVA 2025' leaves with its space.
      await exchangeRedeemCode({ itemType: COUPON_ITEM, redeemCode, isBlackBox: true })
      // Runs before the toast, which follows 100 ms later. It must not throw, because the catch
      // below would report a redeemed code as failed.
      callBack()
      await wait(100)
      Toast.success({ content: 'Redemption successfully' })
    }).catch(failure => {
      // The server's own message comes first; the fixed text is for failures that have none, such
      // as a lost connection.
      setError(failureOf(failure).respMsg || 'Redemption failed, please retry')
      // A verdict is the server's answer that the code was refused, so the coupons are unchanged
      // and need no new read.
      if (!isVerdict(failure)) onUnanswered()
    })

  // The line under the field takes the error colour first, then the text colour if a code is
  // typed, then the grey of an empty field.
  return (
    <Box padding="spacingX8" style={{ marginBottom: bottom }}>
      <Text accessibilityRole="header" variant="fontT5" color="colorTextMain" textAlign="center">
        Use Redemption Code
      </Text>
      <CloseButton size={px(16)} onPress={callBack} style={styles.close} />
      <Flex marginTop="spacingX8" gap="spacingX4">
        <TextField
          ref={field}
          value={redeemCode}
          onChangeText={change}
          placeholder="Enter redemption code"
          placeholderTextColor="#65646B"
          accept={text => (text.length > 20 ? undefined : text)}
          keyboardType="email-address"
          autoCapitalize="none"
          style={[styles.field, { color: colors.colorTextMain }]}
        />
        {!!redeemCode && (
          <IconFont
            name="CloseFill"
            size={px(18)}
            color={palette.silver}
            accessibilityLabel="Clear"
            onPress={() => change('')}
          />
        )}
      </Flex>
      <Box height={px(1)} backgroundColor={error ? 'colorError' : redeemCode ? 'colorTextMain' : 'colorSeparateLine'} />
      {!!error && (
        <ErrorText accessibilityRole="alert" marginTop="spacingX2">
          {error}
        </ErrorText>
      )}
      <Button block title="Redeem" disabled={!redeemCode} loading={isRunning} onPress={redeem} style={styles.redeem} />
    </Box>
  )
}

/**
 * minWidth 0 lets the field make room for the Clear mark; in a browser an input would otherwise
 * keep its own minimum width.
 */
const styles = AdaptStyleSheet.create({
  close: { position: 'absolute', top: 19, right: 16 },
  field: { flex: 1, minWidth: 0, height: 44, padding: 0, fontSize: 16 },
  redeem: { marginTop: 15 },
})
