/*
 * Loads the payout options and draws them as a radio list, while the selection itself lives with
 * the caller. `usePayoutChoice` holds the selected code and hands out `list`, the properties to
 * spread on `PayoutListView`. When the options arrive, the view first reports the read and then,
 * if nothing is selected, passes the code of the default option up through `onPress`, the same
 * path that a tap takes.
 */
import { useScreenView } from 'app/bridge/analytics'
import { WhenRead } from 'app/components'
import { useLoad } from 'app/request'
import { Box, IconFont, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { isSamePayOut } from '../model'
import { getListPayOut } from '../service'
import type { PayoutCode, PayoutOption } from '../types'

interface PayoutListViewProps {
  selectedPayOut?: PayoutCode
  /** Also called with the default option, without a tap, if nothing is selected. */
  onPress?: (option: PayoutCode | undefined) => void
  /**
   * Called once the options have arrived, even if there are none.
   */
  onRead?: () => void
  /** For use in a sheet: without heading and margin. */
  isDialog?: boolean
}

/**
 * The selected payout, and the properties for its list. Do not submit until `isKnown`: the default option may still
 * change it.
 */
export function usePayoutChoice(first?: PayoutCode) {
  // `first` counts on the first render only. A later change of the argument does not move the
  // selection.
  const [code, setCode] = useState(first)
  const [hasRead, setHasRead] = useState(false)
  const list: PayoutListViewProps = { selectedPayOut: code, onPress: setCode, onRead: () => setHasRead(true) }
  // With a code from the start, `isKnown` is true at once. Otherwise it waits for the read, and if
  // that brings no default option it becomes true while `code` is still undefined.
  return { code, isKnown: !!code || hasRead, list }
}

/** The possible payouts at the end of a target. */
export function PayoutListView({ selectedPayOut, onPress, onRead, isDialog = false }: PayoutListViewProps) {
  const { colors } = useTheme()
  const payouts = useLoad(async () => (await getListPayOut()).data ?? [], {
    onData: list => {
      onRead?.()
      const preset = list.find(({ isDefault }) => isDefault === true)
      if (preset && !selectedPayOut) onPress?.(preset.payoutOptionType)
    },
  })

  useScreenView('SelectTargetType_View', 'event_type')

  const draw = (options: PayoutOption[]) => (
    <Box
      accessibilityRole="radiogroup"
      backgroundColor="colorBackgroundWhite"
      marginTop={isDialog ? undefined : 'spacingX4'}
    >
      {!isDialog && (
        <Text variant="fontT2" color="colorTextMain">
          Payout Preference
        </Text>
      )}
      {options.map(({ payoutOptionType: code, payOutName, label, isDefault }, index) => {
        // The default flag decides only while nothing is selected. If A is the default and the
        // member picks B, A loses its mark although its `isDefault` is still true.
        const isSelected = selectedPayOut ? isSamePayOut(selectedPayOut, code) : isDefault === true
        return (
          <TouchableOpacity
            key={String(code)}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => onPress?.(code)}
            style={[styles.row, index > 0 && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine }]}
          >
            <Text variant="fontT3_M" color="colorTextMain" flexShrink={1}>
              {payOutName}
            </Text>
            {!!label && (
              <Text variant="fontT1" color="colorPrimary" backgroundColor="colorPrimarySecondary" style={styles.badge}>
                {label}
              </Text>
            )}
            <IconFont
              name={isSelected ? 'CircleFill' : 'circle'}
              size={px(20)}
              color={isSelected ? colors.colorPrimary : colors.colorTextAssist}
              style={{ marginLeft: 'auto' }}
            />
          </TouchableOpacity>
        )
      })}
    </Box>
  )
  // An empty list draws nothing at all, not even the heading.
  return <WhenRead load={payouts}>{options => options.length > 0 && draw(options)}</WhenRead>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(6), minHeight: px(48) },
  badge: { paddingHorizontal: px(6), paddingVertical: px(2), borderRadius: px(4), overflow: 'hidden' },
})
