/*
 * Shows one year of salaries as a grid of month cards with a bar chart below, both drawn from the
 * same loaded points. A tap on a card stores year, month and amount as the target and opens the
 * amount dialog. After a save the parent is told first, then the months of this year are read
 * again. The points use the shared period types, so their day field holds a month number here.
 */
import { AssistArrow } from 'app/assets/salaryHub/pictures'
import RNBridge from 'app/bridge'
import { type ChartLook, VerticalBarChart, VXStyleSheet, WhenRead } from 'app/components'
import { type ChartPoint, magnified, PeriodGrid, PeriodHeader, usePeriod } from 'app/components/periods'
import { isIOS, useToday } from 'app/utils'
import dayjs from 'dayjs'
import { Box, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { FIRST_YEAR, minorDayStyle, monthAbbreviations } from '../model'
import { type SalaryTarget, useSalaryEntry } from '../salary'
import { getSalaryDetail } from '../service'
import { SalaryAmountInputModal } from './SalaryAmountInputModal'

const STRIP = 120
const HIGHEST_BAR = 100

function salaryLook(ink: string, line: string): ChartLook {
  // Room below the bars for the month labels, larger where the platform is not iOS. The base line
  // is placed from it: with a foot of 14, y is 120 - 14 - 0.5 = 105.5.
  const foot = px(isIOS() ? 14 : 17)
  return {
    marginTop: 0,
    height: STRIP,
    markerEnd: px(128),
    rules: [{ y: STRIP - foot - 0.5, width: 1, color: line }],
    colorOf: () => ink,
    // A month without salary gives false instead of a style, so it has no bar. Otherwise share
    // scales the bar up to HIGHEST_BAR: 0.5 passes 50 to magnified.
    barOf: (value, share) =>
      value > 0 && {
        height: magnified(share * HIGHEST_BAR),
        bottom: foot,
        backgroundColor: ink,
        borderTopLeftRadius: 2,
        borderTopRightRadius: 2,
      },
    // Months count from 1 and the array from 0, so month 3 reads index 2. The first dot, if there
    // is one, is dropped.
    labelOf: ({ day }) => monthAbbreviations[day - 1]?.replace('.', ''),
    noFigure: '',
    firstOf: points => points.length - 1,
  }
}

/** The salaries of one year, as cards to edit and as a chart. Calls `callBack` after each save. */
export function SalaryMonthGrid({ callBack }: { callBack: () => unknown }) {
  const { colors } = useTheme()
  const thisYear = dayjs(useToday()).year()
  const [year, setYear] = useState(thisYear)
  // Holds no month or amount until a card is tapped; edit fills in both before it opens the
  // dialog.
  const [tapped, setTapped] = useState<SalaryTarget>({ year })
  const months = usePeriod(
    year,
    () => getSalaryDetail(year),
    ({ month, salaryAmount }) => [month, salaryAmount],
  )
  const entry = useSalaryEntry(tapped, tapped, () => {
    callBack()
    months.doubt()
    void months.refresh()
  })

  function edit({ day: month, dailyIncome: amount }: ChartPoint) {
    RNBridge.logClickEvent('SalaryHub_MySalary_Month_Click')
    // The year is stored with the tap, so the target names a full month by itself. The new state
    // is seen from the next render on.
    setTapped({ year, month, amount })
    entry.open()
  }

  // The header steps back only above FIRST_YEAR and on only below the current year, which keeps
  // year between the two. The dialog stands outside WhenRead, so it does not depend on the months
  // being loaded.
  return (
    <>
      <PeriodHeader
        keepsLook
        canGoBack={year > FIRST_YEAR}
        canGoOn={year < thisYear}
        onStep={step => setYear(year + step)}
      >
        {year}
      </PeriodHeader>
      <WhenRead load={months}>
        {points => (
          <>
            <Box alignItems="center" marginBottom="spacingX4">
              <Box backgroundColor="colorBackgroundGray" style={styles.hint}>
                <Text variant="fontT2" color="colorTextNormal">
                  Tap the month card to edit Salary
                </Text>
              </Box>
              <AssistArrow color={colors.colorBackgroundGray} />
            </Box>
            <PeriodGrid
              columns={4}
              cells={points.map(point => ({
                ...minorDayStyle(point.dailyIncome),
                title: monthAbbreviations[point.day - 1],
                onPress: () => edit(point),
              }))}
            />
            <Box marginTop="spacingX8">
              <VerticalBarChart
                data={points}
                type={2}
                look={salaryLook(colors.colorPrimary, colors.colorSeparateLine)}
              />
            </Box>
          </>
        )}
      </WhenRead>
      <SalaryAmountInputModal {...entry.modal} />
    </>
  )
}

const styles = VXStyleSheet.create({
  hint: { height: 24, marginTop: 20, paddingHorizontal: 12, borderRadius: 12, justifyContent: 'center' },
})
