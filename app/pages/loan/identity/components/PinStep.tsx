import { withPageLoading } from 'app/bridge/hostLoader'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { toastFailure } from 'app/request'
import { Box, ErrorText, Flex, px, Text, TextField, Toast, theme } from 'design-kit'
import { useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { reasonFor } from '../../shared/failures'
import { askPin, isComplete, NO_PIN, typePin } from '../pin'

/** The dots are dark on every page. */
const { colorSuccessBackground: FILLED, colorBackgroundGray: EMPTY } = theme.darkTheme.colors

/** Asks members for their PIN, to confirm who they are. */
export function PinStep() {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const [pin, setPin] = useState(NO_PIN)
  const [focused, setFocused] = useState<number>()
  const [error, setError] = useState('')
  const fields = useRef<(TextInputInstance | null)[]>([])

  const check = async (typed: string[]) => {
    const answer = await askPin(typed)
    if (answer?.validate) return Toast.success({ content: 'Success', duration: Toast.SHORT })
    setPin(NO_PIN)
    setError(answer?.errorMessage ?? '')
  }

  const type = (cell: number, text: string) => {
    const { pin: typed, next } = typePin(pin, cell, text)
    const isEntered = typed !== pin && isComplete(typed)
    const nextField = isEntered ? undefined : fields.current[next]
    if (nextField) nextField.focus()
    else fields.current[cell]?.blur()
    setPin(typed)
    if (isEntered || (!text && cell > 0)) setError('')
    if (!isEntered) return
    withPageLoading(() => check(typed)).catch(failure =>
      toastFailure(failure, reasonFor(failure), content => Toast.middle({ content })),
    )
  }

  const takeBack = (cell: number) => {
    setPin(typePin(pin, cell, '').pin)
    setError('')
    fields.current[cell]?.focus()
  }

  return (
    <Box paddingTop="spacingX12">
      <Text variant="fontT6" fontWeight="600" color="colorTextMain" textAlign="center">
        Input Kovalo PIN
      </Text>
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX4">
        Please verify your identity with your PIN first
      </Text>
      <Flex marginTop="spacingX12">
        {pin.map((digit, cell) => (
          <View key={cell} style={styles.cell}>
            <View
              style={[
                styles.dot,
                { borderColor: cell === focused ? primaryColor : EMPTY },
                digit !== '' && { borderColor: FILLED, backgroundColor: FILLED },
              ]}
            />
            <TextField
              ref={field => {
                fields.current[cell] = field
              }}
              accessibilityLabel={`Digit ${cell + 1} of ${pin.length}`}
              value={digit}
              secureTextEntry
              keyboardType="number-pad"
              autoComplete="off"
              caretHidden
              contextMenuHidden
              selectionColor="transparent"
              style={styles.field}
              onChangeText={text => type(cell, text)}
              // Backspace in an empty cell deletes the digit before it.
              onKeyPress={({ nativeEvent }) => {
                if (nativeEvent.key === 'Backspace' && !digit && cell > 0) takeBack(cell - 1)
              }}
              onFocus={() => setFocused(cell)}
              onBlur={() => setFocused(current => (current === cell ? undefined : current))}
            />
          </View>
        ))}
      </Flex>
      {!!error && (
        <ErrorText textAlign="center" marginTop="spacingX6">
          {error}
        </ErrorText>
      )}
    </Box>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: px(48), alignItems: 'center', justifyContent: 'center' },
  dot: { width: px(24), height: px(24), borderRadius: px(12), borderWidth: 2 },
  /** Gets the taps and the typed text, but is invisible. */
  field: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    fontSize: 1,
    color: 'transparent',
  },
})
