/*
 * Shows a dialog with one amount field and keeps the typed text as its only state; the amount and
 * the look of the field and button are derived from it on each render. Opening fills the field
 * from the initial amount and focuses it shortly after. Confirming hands the amount to the parent
 * and leaves the dialog open, so visibility stays entirely in the parent's hands.
 */
import RNBridge from 'app/bridge'
import { VXButton, VXStyleSheet } from 'app/components'
import type { MinorUnits } from 'app/components/periods'
import { decimalToCents, mediumFont, numberFont, regularFont, removeThousandNumberFilter, shortAmount } from 'app/utils'
import { Box, Flex, IconFont, Modal, px, Text, TextField, useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { Keyboard, type TextInputInstance } from 'react-native'
import { acceptTypedSalary } from '../model'

interface SalaryAmountInputModalProps {
  visible: boolean
  /** In minor units. */
  initialAmount?: MinorUnits
  title?: string
  onClose: () => void
  /** Gets minor units as a text. */
  onConfirm: (amount: string) => unknown
}

/**
 * In ms. The focus is delayed from the moment visible turns true, not requested in the same step.
 */
const FOCUS_AFTER = 120

/** Asks for a salary. The parent closes it, and saves the amount. */
export function SalaryAmountInputModal({
  visible,
  initialAmount = '',
  title = 'Edit Monthly Salary',
  onClose,
  onConfirm,
}: SalaryAmountInputModalProps) {
  const { colors } = useTheme()
  const field = useRef<TextInputInstance>(null)
  const [text, setText] = useState('')
  const amount = decimalToCents(text)
  // False for an empty field, for zero and also for NaN, since NaN > 0 is false. Colours, font,
  // clear icon and the confirm guard all hang on this one value.
  const hasAmount = amount > 0

  useEffect(() => {
    // Analytics count every change, even while the dialog is hidden.
    RNBridge.logEvent('SalaryHub_EnterSalaryPop_View', { evetType: 'Click_Event' })
    if (!visible) return
    // The amount may be a text with thousand separators, which Number would turn into NaN, so they
    // are removed first.
    const initial = Number(removeThousandNumberFilter(initialAmount))
    // Runs on each opening, so text left from a cancelled edit is replaced. Zero or an unreadable
    // amount empties the field and lets the placeholder show.
    setText(initial > 0 ? shortAmount(initial) : '')
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER)
    // Closing within the delay, or a new initial amount, cancels the pending focus, so the
    // keyboard does not come up for a dialog already closed.
    return () => clearTimeout(timer)
  }, [visible, initialAmount])

  function close() {
    Keyboard.dismiss()
    onClose()
  }

  function clear() {
    setText('')
    // Tapping the icon can take the focus away from the field; asking for it again lets the user
    // type on at once.
    field.current?.focus()
  }

  function confirm() {
    // The button only looks disabled without an amount and still gets taps, so the check has to be
    // here. Testing visible stops a late tap from confirming again once the parent has closed the
    // dialog.
    if (!hasAmount || !visible) return
    Keyboard.dismiss()
    onConfirm(String(amount))
  }

  return (
    <Modal.WithInput
      visible={visible}
      position="center"
      animationType="fade"
      duration={150}
      maskColor="rgba(0,0,0,0.45)"
      bodyContainerStyle={styles.card}
      onClose={close}
    >
      <Box paddingHorizontal="spacingX8" paddingBottom="spacingX8">
        <Text color="colorTextMain" style={styles.title}>
          {title}
        </Text>
        <Flex backgroundColor="colorBackgroundGray" style={styles.row}>
          <Text color="colorTextMain" style={[styles.number, styles.end]}>
            ₦
          </Text>
          <TextField
            ref={field}
            value={text}
            accept={acceptTypedSalary}
            keyboardType="numeric"
            placeholder="Please enter amount"
            placeholderTextColor={colors.colorTextDisable}
            onChangeText={setText}
            style={[
              styles.field,
              hasAmount ? styles.number : styles.regular,
              { color: hasAmount ? colors.colorTextMain : colors.colorTextDisable },
            ]}
          />
          <Box style={styles.end}>
            {hasAmount && (
              <IconFont
                name="CloseFill"
                accessibilityLabel="Clear"
                size={px(24)}
                color={colors.colorTextAssist}
                onPress={clear}
              />
            )}
          </Box>
        </Flex>
        <VXButton
          pressedAlpha={hasAmount ? 0.8 : 1}
          style={[styles.button, { backgroundColor: hasAmount ? colors.colorPrimary : colors.colorPrimaryDisabled }]}
          onAction={confirm}
        >
          <Text variant="fontT4_M" color="colorTextWhite">
            Confirm
          </Text>
        </VXButton>
      </Box>
    </Modal.WithInput>
  )
}

/**
 * The end style gives the currency sign and the box of the clear icon the same width of 24. That
 * box stays when the icon is gone, so the centred text neither shifts nor sits off the middle.
 */
const styles = VXStyleSheet.create({
  card: { margin: 12, borderRadius: 16 },
  title: { ...mediumFont(18), textAlign: 'center', marginBottom: 16 },
  row: { borderRadius: 12, paddingHorizontal: 12 },
  end: { width: 24 },
  field: { flex: 1, minWidth: 0, height: 48, padding: 0, textAlign: 'center', outlineWidth: 0 },
  number: numberFont(16),
  regular: regularFont(16),
  button: { height: 48, marginTop: 16, borderRadius: 12, alignItems: 'center' },
})
