/*
 * Shows the interest earned on a product: a header card from the caller above a card of months,
 * each of which unfolds into its days. The caller owns the load and passes its state and the
 * months in; the page itself only remembers which months are open. Amounts arrive in minor units
 * and are formatted here, except yesterday's interest, which comes as finished text.
 */
import type { Navigation } from 'app/bridge'
import { formatLocalTime, getAmountWithCurrency, isFastClick, numberFont, type Time } from 'app/utils'
import { Box, IconFont, LinearGradient, Loading, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NavigatorBar } from '../frame/NavigatorBar'
import { Card } from '../layout/Card'
import { EmptyNote } from '../states/EmptyNote'
import { LoadFailed } from '../states/EmptyView'
import type { PageLoad } from './SavingsPage'
import { SavingsStatusBar } from './SavingsStatusBar'

/** Amounts in minor units. */
export interface DailyIncome {
  date?: Time
  income?: number
  /** The order that paid it. */
  orgOrderNo?: string
}

export interface IncomeMonth {
  monthDate?: Time
  totalIncome?: number
  /**
   * Needed up front, because unfolding a month requests nothing: it only shows the days given
   * here. When missing, the month unfolds to nothing.
   */
  dailyIncomeList?: DailyIncome[]
}

/**
 * A missing `totalAmount` reads "--", while 0 is formatted as a real amount. Leave it undefined as
 * long as the total is not known, or the member sees a zero balance of interest.
 */
interface InterestCardProps {
  title: string
  /** In minor units. */
  totalAmount?: number
  /** Ready to be shown. */
  yesterdayInterest: string | number
  children?: ReactNode
}

/** The head of an interest page. */
export const InterestCard = ({ title, totalAmount, yesterdayInterest, children }: InterestCardProps) => (
  <Card alignItems="center" gap="spacingX2" paddingHorizontal="spacingX6">
    <Text variant="fontT3" color="colorTextMain">
      {title}
    </Text>
    <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(32))}>
      {totalAmount === undefined ? '--' : getAmountWithCurrency(totalAmount)}
    </Text>
    <Text variant="fontT2" color="colorTextNormal">
      {'Yesterday’s interest '}
      <Text variant="fontT2_M" color="colorSuccess">
        {yesterdayInterest}
      </Text>
    </Text>
    {children}
  </Card>
)

interface TotalInterestPageProps {
  navigation: Navigation
  title: string
  load: PageLoad
  /** As a rule an `InterestCard`. */
  header: ReactNode
  /**
   * Missing counts as empty: "No Transaction" appears, unless the load has failed.
   */
  months?: IncomeMonth[]
  /**
   * Without it the days are plain lines: disabled, and not announced as buttons.
   */
  onDay?: (day: DailyIncome) => void
}

/** The interest of a product, month by month; a month unfolds into its days. */
export function TotalInterestPage({ navigation, title, load, header, months = [], onDay }: TotalInterestPageProps) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // The spinner replaces the header as well as the months, whereas a failure leaves both in place
  // and adds the retry view below any months already there. The status bar is forced to light text
  // because the coloured glow lies behind it in either theme. The glow is positioned absolutely
  // and comes first, so that the bar and the cards are drawn over it.
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <SavingsStatusBar isLight />
      <LinearGradient
        colors={[colors.colorPrimary, colors.colorPrimary, colors.colorBackgroundGray]}
        style={styles.glow}
      />
      <NavigatorBar navigation={navigation} title={title} theme="light" />
      {load.isLoading ? (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      ) : (
        <ScrollView contentContainerStyle={[styles.column, { paddingBottom: bottom + px(12) }]}>
          {header}
          <Card
            borderWidth={ONE_PIXEL}
            borderColor="colorSeparateLine"
            paddingHorizontal="spacingX6"
            paddingVertical="spacingNull"
          >
            {months.map((month, index) => (
              <Month key={`${month.monthDate} ${index}`} {...month} onDay={onDay} />
            ))}
            {load.hasFailed && <LoadFailed onRetry={load.reload} style={{ marginTop: px(24), marginBottom: px(32) }} />}
            {!load.hasFailed && months.length === 0 && <EmptyNote text="No Transaction" paddingVertical="spacingX20" />}
          </Card>
        </ScrollView>
      )}
    </Box>
  )
}

/**
 * One month's line and, while it is open, its days. The index is part of the keys here and in the
 * page, so equal or missing dates don't clash.
 */
function Month({
  monthDate,
  totalIncome,
  dailyIncomeList = [],
  onDay,
}: IncomeMonth & Pick<TotalInterestPageProps, 'onDay'>) {
  const { colors } = useTheme()
  // Each month has its own flag, so several can be open at once. The flags are lost when
  // `isLoading` turns true again, since the spinner then unmounts the list.
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text variant="fontT3_M" color="colorTextMain" flex={1}>
          {formatLocalTime(monthDate, 'MMM, YYYY')}
        </Text>
        <Text color="colorTextMain" style={numberFont(px(14))}>
          {getAmountWithCurrency(totalIncome)}
        </Text>
        <IconFont name={isOpen ? 'up' : 'down'} size={px(16)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      {isOpen &&
        dailyIncomeList.map((day, index) => (
          <TouchableOpacity
            key={`${day.date} ${index}`}
            accessible={!!onDay}
            accessibilityRole={onDay && 'button'}
            disabled={!onDay}
            onPress={() => isFastClick() || onDay?.(day)}
            style={[styles.row, styles.day, { borderColor: colors.colorSeparateLine }]}
          >
            <Text variant="fontT3" color="colorTextNormal" flex={1}>
              {formatLocalTime(day.date, 'DD MMM, YYYY')}
            </Text>
            <Text variant="fontT3" color="colorTextNormal">
              {getAmountWithCurrency(day.income)}
            </Text>
          </TouchableOpacity>
        ))}
    </>
  )
}

/**
 * A day has no arrow, so its right padding of 20 makes up for the month's icon of 16 plus the gap
 * of 4, and the amounts line up in one column. Change these three numbers together.
 */
const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: '35%' },
  column: { paddingHorizontal: px(12), gap: px(12) },
  row: { height: px(50), flexDirection: 'row', alignItems: 'center', gap: px(4) },
  day: { paddingRight: px(20), borderTopWidth: ONE_PIXEL },
})
