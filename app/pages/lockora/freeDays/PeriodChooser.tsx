/*
 * Offers a period of one to four months in a bar and reports the choice only when it is confirmed.
 * The caller owns both the visibility and the confirmed period; the choice in progress lives in
 * `Periods`.
 */
import { ButtonPair, License } from 'app/components/savings'
import { Box, IconFont, px, QBActionBar, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { periodText } from '../model'

/** In months. Also the initial choice of members who have not chosen a period. */
export const RECOMMENDED_PERIOD = 3

interface ChoiceProps {
  period: number
  onConfirm: (period: number) => void
  onClose: () => void
}

/**
 * The key changes with `visible`, so `Periods` mounts anew each time the bar opens and starts from
 * the caller's period. Without it, a choice that was cancelled could still be marked at the next
 * opening.
 */
export const PeriodChooser = ({ visible, ...choice }: ChoiceProps & { visible: boolean }) => (
  <QBActionBar
    visible={visible}
    title="Choose"
    actionType="none"
    onClose={choice.onClose}
    content={<Periods key={String(visible)} {...choice} />}
  />
)

function Periods({ period, onConfirm, onClose }: ChoiceProps) {
  const { colors } = useTheme()
  // A draft: pressing a row changes only this, and Cancel closes the bar without reporting it.
  const [pending, setPending] = useState(period)
  return (
    <Box>
      {[1, 2, 3, 4].map(months => (
        <TouchableOpacity
          key={months}
          accessibilityRole="radio"
          aria-checked={months === pending}
          onPress={() => setPending(months)}
          style={styles.row}
        >
          <IconFont
            name={months === pending ? 'SelectedFill' : 'CircleOutline'}
            size={px(20)}
            color={months === pending ? colors.colorPrimary : colors.colorTextDisable}
          />
          <Text variant="fontT3" color="colorTextMain">
            {periodText(months)}
          </Text>
          {months === RECOMMENDED_PERIOD && <IconFont name="ThumbupFill" size={px(16)} color={colors.colorAssist} />}
        </TouchableOpacity>
      ))}
      <ButtonPair
        onCancel={onClose}
        onConfirm={() => {
          // Closing comes first, so the bar is already told to go when `onConfirm` starts a
          // request.
          onClose()
          onConfirm(pending)
        }}
      />
      <License />
    </Box>
  )
}

const styles = StyleSheet.create({ row: { height: px(48), flexDirection: 'row', alignItems: 'center', gap: px(8) } })
