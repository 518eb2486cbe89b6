/*
 * Shows what a plan costs and when it is repaid, as cost rows, as a timeline or as a table. The
 * components hold no state and work from the plan they are given, so a new plan simply redraws
 * them. A missing schedule counts as empty: the service fee is then 0 and no repayments are
 * listed.
 */
import {
  AdaptStyleSheet,
  amountFormat,
  formatLocalTime,
  getAmountWithCurrency,
  intervalDiffDays,
  mediumFont,
} from 'app/utils'
import { Box, Flex, palette, Text, TextLink } from 'design-kit'
import { View } from 'react-native'
import { amountText, percentText } from '../../../shared/amounts'
import type { RepaymentPlan, ScheduleRow } from '../../service'
import { formatDailyInterestPct, hasPlanCoupon } from '../plans'
import { InfoMark, Row } from './rows'

interface CostProps {
  plan: RepaymentPlan
  useThemePrimary?: boolean
  /** If passed, the coupon's discount has a row of its own. */
  onCouponLabelClick?: () => void
}

/** What a plan costs. */
export function CostRows({ plan, useThemePrimary, onCouponLabelClick }: CostProps) {
  // The fee is added up from the repayments, and a row without one counts as 0: fees of 500, none
  // and 300 make 800. A total of 0 hides the Service Fee row.
  const serviceFee = (plan.repaymentPlanList ?? []).reduce((sum, row) => sum + (row.serviceFee ?? 0), 0)
  const rates = {
    title: 'Interest Rate',
    content: `${percentText(plan.originInterestRatio)} daily rate before repayment date;\n${percentText(plan.penaltyRatio)} daily rate after repayment date.`,
  }
  // Built even for a plan without a coupon, but shown only when the coupon has a nominaValue other
  // than 0.
  const limit = {
    title: '',
    content: `The deduction amount cannot exceed the upper limit ${getAmountWithCurrency(plan.coupon?.nominaValue)}`,
  }
  // An undefined interestRatio shows as "--", while a ratio of 0 is formatted as a real rate. The
  // discount line needs both the callback and a coupon on the plan, so a caller that shows the
  // coupon elsewhere leaves the callback out.
  return (
    <>
      <Row
        label="Daily Interest"
        mark={<InfoMark label="About the interest rate" info={rates} useThemePrimary={useThemePrimary} />}
        value={plan.interestRatio === undefined ? '--' : `${formatDailyInterestPct(plan.interestRatio)}%`}
      />
      <Row label="Total Interest" value={amountText(plan.interestSum)} />
      {onCouponLabelClick && hasPlanCoupon(plan) && (
        <Flex gap="spacingX2" justifyContent="flex-end">
          <TextLink variant="fontT2" color="colorAssist" accessibilityRole="button" onPress={onCouponLabelClick}>
            After {getAmountWithCurrency(plan.coupon?.actualDiscountAmount)} off by coupon
          </TextLink>
          {!!plan.coupon?.nominaValue && (
            <InfoMark label="About the coupon's limit" info={limit} useThemePrimary={useThemePrimary} />
          )}
        </Flex>
      )}
      {serviceFee > 0 && <Row label="Service Fee" value={getAmountWithCurrency(serviceFee)} />}
      <Row label="Total Repayment" value={amountText(plan.outstandingAmountSum)} />
    </>
  )
}

/**
 * The fee is mentioned only if it is there and not 0, while the interest is always named.
 */
const costsOf = ({ interest, serviceFee }: ScheduleRow) =>
  `Interest ${getAmountWithCurrency(interest)}${serviceFee ? `, service fee ${getAmountWithCurrency(serviceFee)}` : ''}`

/** The repayments of a plan, as a timeline. */
export function RepaymentDetails({ repaymentPlanData }: { repaymentPlanData: RepaymentPlan }) {
  const rows = repaymentPlanData.repaymentPlanList ?? []
  return rows.map((row, index) => {
    // Undefined for the last repayment, which therefore gets neither a connecting line nor a pill
    // with the days in between.
    const next = rows[index + 1]
    // The line is drawn before the dot so that the dot covers it. The pill needs both dates, so a
    // missing date leaves the line without a pill. Math.abs keeps the number of days positive
    // whichever date is later.
    return (
      <Flex key={row.repaymentDate ?? index} style={styles.stop}>
        <View style={styles.date}>
          <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.strong}>
            {formatLocalTime(row.repaymentDate, 'MMM DD')}
          </Text>
          <Text variant="fontT2" color="colorTextNormal">
            {formatLocalTime(row.repaymentDate, 'YYYY')}
          </Text>
        </View>
        <View style={styles.track}>
          {next && <View style={styles.line} />}
          <View style={styles.dot} />
          {!!next?.repaymentDate && !!row.repaymentDate && (
            <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX21" style={styles.pill}>
              <Text variant="fontT1" color="colorTextNormal">
                {Math.abs(intervalDiffDays(row.repaymentDate, next.repaymentDate))} days
              </Text>
            </Box>
          )}
        </View>
        <Box flex={1}>
          <Text color="colorTextMain" style={styles.strong}>
            Repay: {amountText(row.outstandingAmount)}
          </Text>
          <Text variant="fontT2" color="colorTextNormal">
            {costsOf(row)}
          </Text>
        </Box>
      </Flex>
    )
  })
}

/** The same as a table, on the cash-loan screen. */
export function VeltoLoanRepaymentDetails({ plan }: { plan: RepaymentPlan }) {
  // Makes a heading cell. The flex values must equal those of the body cells, 1.2 for the date and
  // 1 for each amount, or the headings no longer stand above their columns.
  const head = (title: string, flex: number) => (
    <Text color="colorTextMain" style={[styles.cell, styles.headCell, { flex }]}>
      {title}
    </Text>
  )
  // The principal is taken from the first of principal, principalAmount and loanAmount that is
  // neither null nor undefined, so a principal of 0 is kept. The first row has no top border.
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" paddingHorizontal="spacingX4">
      <Flex style={styles.head}>
        <View style={styles.index} />
        {head('Due Date', 1.2)}
        {head('Principal (₦)', 1)}
        {head('Repay (₦)', 1)}
      </Flex>
      {plan.repaymentPlanList?.map((row, index) => (
        <Flex
          key={row.repaymentDate ?? index}
          borderTopWidth={index ? 1 : 0}
          borderTopColor="colorSeparateLine"
          style={styles.tableRow}
        >
          <Text color="colorTextMain" style={[styles.cell, styles.index]}>
            {index + 1}
          </Text>
          <Text color="colorTextMain" style={[styles.cell, { flex: 1.2 }]}>
            {formatLocalTime(row.repaymentDate, 'MMM DD, YYYY')}
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit color="colorTextMain" style={[styles.cell, { flex: 1 }]}>
            {amountFormat(row.principal ?? row.principalAmount ?? row.loanAmount)}
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit color="colorTextMain" style={[styles.cell, styles.due]}>
            {amountFormat(row.outstandingAmount)}
          </Text>
        </Flex>
      ))}
    </Box>
  )
}

/**
 * The timeline sizes depend on one another. A stop is 80 high, so its dot is centred at 40. The
 * line starts there and runs for 80, down to the centre of the next dot. The pill starts at 69 and
 * is 22 high, so its middle is at 80, on the boundary between two stops. A different stop height
 * means working out track, line and pill again. In the table, index is 28 wide in the heading and
 * in the body, which keeps the columns aligned.
 */
const styles = AdaptStyleSheet.create({
  stop: { height: 80 },
  date: { width: 52, alignItems: 'flex-end' },
  strong: { ...mediumFont(14), lineHeight: 20 },
  track: { width: 48, height: 80, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 12, backgroundColor: palette.grey },
  line: { position: 'absolute', top: 40, width: 1, height: 80, backgroundColor: palette.grey },
  pill: { position: 'absolute', top: 69, width: 48, height: 22, alignItems: 'center', justifyContent: 'center' },
  head: { height: 40 },
  tableRow: { height: 48 },
  index: { width: 28, textAlign: 'center' },
  cell: { fontSize: 12, lineHeight: 16 },
  headCell: mediumFont(12),
  due: { flex: 1, fontFamily: 'KovaloNum-Bold', fontWeight: '400' },
})
