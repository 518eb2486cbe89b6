/*
 * Lays out a label and a right-aligned value on one line. The discount variant reuses the plain
 * row and overrides only the value's font and colour, so spacing, wrapping and separator are the
 * same for both.
 */
import { AdaptStyleSheet, mediumFont, numberFont, pxToDp, regularFont } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

interface RechargeRowProps {
  label: string
  value: string
  /**
   * Applied after the row's own value style, so its keys win over the default font, `flex` and
   * alignment.
   */
  valueStyle?: StyleProp<TextStyle>
  /** Adds a line above the row. */
  isSeparate?: boolean
  /** Shown after the value. */
  children?: ReactNode
}

/** One line of a recharge card. */
export function RechargeRow({ label, value, valueStyle, isSeparate, children }: RechargeRowProps) {
  const { colors } = useTheme()
  return (
    <View style={[styles.row, isSeparate && [styles.separate, { borderTopColor: colors.colorSeparateLine }]]}>
      <Text color="colorTextNormal" style={styles.label}>
        {label}
      </Text>
      <Text color="colorTextMain" numberOfLines={2} style={[styles.value, valueStyle]}>
        {value}
      </Text>
      {children}
    </View>
  )
}

/** The back-end's text for the discount. Renders nothing without an offer. */
export function DiscountRow({ discount, isSeparate }: { discount?: string; isSeparate?: boolean }) {
  const { colors } = useTheme()
  // An empty text ends here like a missing one. The return stands below `useTheme`, so the hook
  // runs in every render, whether or not there is a discount.
  if (!discount) return null
  return (
    <RechargeRow
      label="Discount Amount"
      value={discount}
      valueStyle={numberFont(pxToDp(14), colors.colorPrimary)}
      isSeparate={isSeparate}
    />
  )
}

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: pxToDp(52), marginHorizontal: 16, paddingVertical: 8 },
  separate: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { ...regularFont(14), marginRight: 16 },
  value: { ...mediumFont(14), flex: 1, textAlign: 'right' },
})
