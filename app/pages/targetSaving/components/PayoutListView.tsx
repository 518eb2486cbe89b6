import { useScreenView } from 'app/bridge/analytics'
import { useLoad } from 'app/request'
import { Box, IconFont, Loading, ONE_PIXEL, PageLoading, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { isSamePayOut } from '../model'
import { getListPayOut } from '../service'
import type { PayoutCode } from '../types'

interface PayoutListViewProps {
  selectedPayOut?: PayoutCode
  /** Also told the default option, without a tap, when nothing is selected. */
  onPress?: (option: PayoutCode | undefined) => void
  /** In a sheet: without the heading and the margin, and the wait shows in its place. */
  isDialog?: boolean
}

/** Where a target's money goes at its end. The screen waits for the options: what it sends has to be what then shows. */
export function PayoutListView({ selectedPayOut, onPress, isDialog = false }: PayoutListViewProps) {
  const { colors } = useTheme()
  const [picked, setPicked] = useState({ code: selectedPayOut, over: selectedPayOut })
  if (picked.over !== selectedPayOut) setPicked({ code: selectedPayOut, over: selectedPayOut })
  const pick = (code: PayoutCode | undefined) => {
    setPicked({ ...picked, code })
    onPress?.(code)
  }
  const { data: options = [], isLoading } = useLoad(async () => (await getListPayOut()).data ?? [], {
    onData: list => {
      const preset = list.find(({ isDefault }) => isDefault === true)
      if (preset && !selectedPayOut) pick(preset.payoutOptionType)
    },
  })

  useScreenView('SelectTargetType_View', 'event_type')

  if (options.length === 0) {
    if (!isDialog) return <PageLoading loading={isLoading} />
    return <Box alignItems="center">{isLoading && <Loading />}</Box>
  }
  return (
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
        const isSelected = picked.code ? isSamePayOut(picked.code, code) : isDefault === true
        return (
          <TouchableOpacity
            key={String(code)}
            role="radio"
            aria-checked={isSelected}
            onPress={() => pick(code)}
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
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(6), minHeight: px(48) },
  badge: { paddingHorizontal: px(6), paddingVertical: px(2), borderRadius: px(4), overflow: 'hidden' },
})
