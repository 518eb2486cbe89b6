import { formatLocalTime, isFastClick, mediumFont, numberFont } from 'app/utils'
import { Box, IconFont, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { type MonthSpan, pickMonth, spanOfMonth } from './months'

interface MonthHeaderProps {
  /** "YYYY-MM". */
  month: string
  /** The earliest time that the picker offers, in ms. */
  firstTime: number
  onPick: (month: MonthSpan) => void
  /** Under the month's name. */
  children?: ReactNode
}

/** The name of a month, which opens the host's month picker. */
export function MonthHeader({ month, firstTime, onPick, children }: MonthHeaderProps) {
  const pick = async () => {
    const picked = !isFastClick() && (await pickMonth(month, firstTime))
    if (picked) onPick(picked)
  }
  return (
    <Box
      backgroundColor="colorBackgroundWhite"
      paddingHorizontal="spacingX8"
      paddingVertical="spacingX6"
      gap="spacingX2"
    >
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={pick} style={styles.month}>
        <Text color="colorTextMain" style={mediumFont(px(20))}>
          {formatLocalTime(spanOfMonth(month).start, 'MMM')}
        </Text>
        <IconFont name="ArrowFill" size={px(14)} />
      </TouchableOpacity>
      {children}
    </Box>
  )
}

interface HistoryRowProps {
  icon?: ReactNode
  title?: string
  /** Between the title and the date. */
  subtitle?: string
  date: string
  /** Ready to be shown. */
  amount: string
  /** Under the amount: a status, or a balance. */
  note?: string
  noteColor?: string
  onPress?: () => void
}

/** One entry of a history, under a hairline. It holds no state, so that lists can recycle it. */
export function HistoryRow({ icon, title, subtitle, date, amount, note, noteColor, onPress }: HistoryRowProps) {
  const { colors } = useTheme()
  return (
    <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8">
      <TouchableOpacity
        accessible={!!onPress}
        accessibilityRole={onPress && 'button'}
        activeOpacity={onPress ? 0.6 : 1}
        onPress={onPress}
        style={[styles.row, { borderTopColor: colors.colorSeparateLine }]}
      >
        {icon}
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT3" color="colorTextMain" numberOfLines={2}>
            {title}
          </Text>
          {!!subtitle && (
            <Text variant="fontT2" color="colorTextNormal" numberOfLines={1}>
              {subtitle}
            </Text>
          )}
          <Text variant="fontT2" color="colorTextAssist" numberOfLines={1}>
            {date}
          </Text>
        </Box>
        <Box alignItems="flex-end" gap="spacingX1">
          <Text color="colorTextMain" style={numberFont(px(16))}>
            {amount}
          </Text>
          {!!note && (
            <Text variant="fontT2" style={{ color: noteColor ?? colors.colorTextAssist }}>
              {note}
            </Text>
          )}
        </Box>
      </TouchableOpacity>
    </Box>
  )
}

const styles = StyleSheet.create({
  month: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: px(4) },
  row: { flexDirection: 'row', alignItems: 'center', gap: px(10), paddingVertical: px(14), borderTopWidth: ONE_PIXEL },
})
