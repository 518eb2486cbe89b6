/*
 * Asks for the threshold of one alert in a dialog. The amount comes in as minor units, is edited
 * as whole naira, and leaves as minor units again when it is confirmed.
 */
import { decimalToCents, mediumFont, numberFont, thousandNumberFilter } from 'app/utils'
import { Box, Button, ErrorText, Modal, px, Separator, Text, TextField, useTheme } from 'design-kit'
import { useState } from 'react'
import { acceptThreshold, type EmailAlertItem } from '../model'

type Props = {
  visible: boolean
  data?: EmailAlertItem
  /** Minor units as text, as `onConfirm` gets them; empty for none. */
  initialAmount: string
  onClose: () => void
  onConfirm: (amount: string) => void
}

/**
 * The key changes with the alert and with `visible`, so each opening mounts a new Threshold.
 * Otherwise text from an abandoned edit would still be there next time.
 */
export const NotifyAmountInputModal = (props: Props) => (
  <Modal.WithInput
    position="center"
    maskColor="rgba(0,0,0,0.45)"
    visible={props.visible}
    onClose={props.onClose}
    bodyContainerStyle={{ marginHorizontal: px(24), borderRadius: px(16) }}
  >
    <Threshold key={`${props.data?.title} ${props.visible}`} {...props} />
  </Modal.WithInput>
)

function Threshold({ data, initialAmount, onConfirm }: Props) {
  const { colors } = useTheme()
  // Undefined means untouched, while an empty text means the member cleared the field. If the two
  // were one, clearing would bring the initial amount back.
  const [typed, setTyped] = useState<string>()
  // '250000' becomes 2500 and shows as 2,500. An empty amount, or one below 100, gives 0 and
  // leaves the field blank.
  const text = typed ?? thousandNumberFilter(Math.floor(Number(initialAmount) / 100) || '')
  const amount = decimalToCents(text)
  // Confirm is disabled at 0 from the start, but the error waits until something was typed or
  // deleted.
  return (
    <Box gap="spacingX8" paddingHorizontal="spacingX10" paddingBottom="spacingX10">
      <Text accessibilityRole="header" color="colorTextMain" style={mediumFont(px(16), undefined, 'center')}>
        {data?.amountLabel} (₦)
      </Text>
      <Box borderRadius="borderRadiusX6" backgroundColor="colorBackgroundGray" paddingHorizontal="spacingX6">
        <TextField
          autoFocus
          accessibilityLabel="Amount"
          keyboardType="number-pad"
          placeholder="0"
          placeholderTextColor={colors.colorTextDisable}
          selectionColor={colors.colorPrimary}
          accept={acceptThreshold}
          value={text}
          onChangeText={setTyped}
          style={[numberFont(px(22), colors.colorTextMain, 'center'), { height: px(48), padding: 0, outlineWidth: 0 }]}
        />
        {typed !== undefined && amount === 0 && (
          <>
            <Separator thin backgroundColor="colorError" />
            <ErrorText textAlign="center" marginVertical="spacingX4">
              Please enter an amount of ₦1 or more.
            </ErrorText>
          </>
        )}
      </Box>
      <Button block title="Confirm" disabled={amount <= 0} onPress={() => onConfirm(String(amount))} />
    </Box>
  )
}
