/*
 * Shows the free withdrawal days of a plan as a grid with the next one highlighted, and puts the
 * fee rule under it. `DaysAndRule` takes the fields from a plan and hands them to the grid, so
 * callers pass a plan, which may be empty.
 */
import { Grid } from 'app/components'
import { FormCard } from 'app/components/savings'
import { Box, px, Text } from 'design-kit'
import { feeRule, formatDate } from '../model'
import type { FreeDaysPlan } from '../service'

interface FreeWithdrawalDaysProps {
  /** Each is "MM-DD". */
  days?: string[]
  /** "YYYY-MM-DD". */
  nextDay?: string
  /**
   * Only chooses the label of the highlighted day, "Free Today" or "Next Free"; it highlights
   * nothing by itself.
   */
  isToday?: boolean
}

/**
 * Twelve days make four rows of three and 3 days make one row; other counts, such as 4 or 6, go in
 * rows of two.
 */
export const FreeWithdrawalDays = ({ days = [], nextDay = '', isToday }: FreeWithdrawalDaysProps) => (
  <FormCard padding="spacingNull" overflow="hidden">
    <Box backgroundColor="colorPrimarySecondary" padding="spacingX6">
      <Text variant="fontT3_M" color="colorPrimary" textAlign="center">
        Your Free Withdrawal Days in a Year
      </Text>
    </Box>
    <Box paddingHorizontal="spacingX8" paddingTop="spacingX12">
      <Grid columns={days.length === 12 || days.length === 3 ? 3 : 2} spacing={24} spacingY={24}>
        {days.map(day => {
          // `nextDay` carries a year and `day` does not: "2025-11-05" includes "11-05". With an
          // empty `nextDay` no date matches.
          const isNext = nextDay.includes(day)
          return (
            <Box
              key={day}
              height={px(48)}
              alignItems="center"
              justifyContent="center"
              borderRadius="borderRadiusX4"
              backgroundColor={isNext ? 'colorSuccessBackground' : 'colorBackgroundGray'}
            >
              <Text variant="fontT3_M" color="colorTextMain">
                {formatDate(day)}
              </Text>
              {isNext && (
                <Text variant="fontT1" color="colorSuccess">
                  {isToday ? 'Free Today' : 'Next Free'}
                </Text>
              )}
            </Box>
          )
        })}
      </Grid>
    </Box>
  </FormCard>
)

/** The free days of a plan, and the fee on all other days. */
export const DaysAndRule = ({ plan }: { plan: FreeDaysPlan }) => (
  <>
    <FreeWithdrawalDays days={plan.allWithdrawDate} nextDay={plan.nextWithdrawDate} isToday={plan.isFreeWithdrawDate} />
    <Text variant="fontT2" color="colorTextNormal" lineHeight={px(18)} marginVertical="spacingX6">
      {feeRule(plan.withdrawFeeRate)}
    </Text>
  </>
)
