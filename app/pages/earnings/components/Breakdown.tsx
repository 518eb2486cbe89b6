/*
 * Lists what each product earned in the period chosen elsewhere, with a link on each row. The
 * period's date and type feed the request and its key, so a new choice leads to a new load. While
 * there are no rows, the card shows a spinner or an explanation, with a retry after a failure.
 */
import { pageToPlatformLink } from 'app/bridge/links'
import { EmptyPicture } from 'app/components'
import { type MinorUnits, numberOf } from 'app/components/periods'
import { FormCard } from 'app/components/savings'
import { listIn, useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import dayjs from 'dayjs'
import { Box, px, Text, TextLink } from 'design-kit'
import { ActivityIndicator } from 'react-native'
import { listOf, type Period } from '../model'
import { getIncomeBreakdown } from '../service'
import { LinkRow } from './parts'

/**
 * Zero and missing figures share the neutral colour, because both are falsy.
 */
export function inkOf(income: MinorUnits) {
  const value = numberOf(income)
  if (!value) return 'colorTextNormal'
  return value > 0 ? 'colorSuccess' : 'colorError'
}

/** The earnings of each product in the selected period. */
export function Breakdown({ period }: { period?: Period }) {
  // The zeros only satisfy the types while no period is chosen; enabled holds the request back in
  // that case.
  const { date = 0, type = 0 } = period ?? {}
  const breakdown = useLoad(() => getIncomeBreakdown({ date, type }), {
    key: [date, type],
    enabled: !!period,
    keepsFresh: true,
  })
  // Falls back through both helpers, so the code below can treat missing data as an empty list.
  const dailyIncomeList = listOf(listIn(breakdown.data?.data))
  // A day's figures are published during the next day.
  const latestDay = dayjs().subtract(1, 'day').format('YYYYMMDD')
  // Cuts the latest published day to the length of the date, so that days and years compare as
  // text of equal length. If that day is 20240314, the day 20240313 is over, and so is 2023, but
  // 2024 is not because "2024" equals its prefix.
  const isOver = String(date) < latestDay.slice(0, String(date).length)
  const noEarnings = isOver ? 'No earnings for this period' : 'No earnings recorded yet'
  // A failure takes precedence, so that a load error is not presented as a period without
  // earnings.
  const whyEmpty = breakdown.hasFailed ? 'The breakdown could not be loaded' : noEarnings

  return (
    <FormCard paddingHorizontal="spacingX8">
      <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} style={{ marginBottom: px(10) }}>
        Earnings Breakdown {period && <Text variant="fontT2" color="colorTextNormal">{`(${period.label})`}</Text>}
      </Text>
      {breakdown.isLoading && <ActivityIndicator size="small" color="#C8C8C8" style={{ marginVertical: px(10) }} />}
      {!breakdown.isLoading && !dailyIncomeList.length && (
        <Box alignItems="center" style={{ marginVertical: px(10) }}>
          <EmptyPicture size={120} />
          <Text variant="fontT3" color="colorTextAssist" textAlign="center">
            {period ? whyEmpty : 'Choose a period to see its earnings'}
          </Text>
          {breakdown.hasFailed && (
            <TextLink
              accessibilityRole="button"
              variant="fontT3"
              color="colorPrimary"
              padding="spacingX4"
              onPress={breakdown.reload}
            >
              Try again
            </TextLink>
          )}
        </Box>
      )}
      {dailyIncomeList.map((row, index) => (
        <LinkRow
          key={index}
          glyph="ArrowRight"
          disabled={row.androidUrl === ''}
          style={{ paddingVertical: px(12) }}
          onPress={() => pageToPlatformLink(row)}
        >
          <Text variant="fontT3" color="colorTextMain" flex={1}>
            {row.productName}
          </Text>
          <Text variant="fontT3" color={inkOf(row.income)} textAlign="right" flex={1}>
            {amountFmt(row.income, true) || '--'}
          </Text>
        </LinkRow>
      ))}
    </FormCard>
  )
}
