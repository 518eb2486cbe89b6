/*
 * Provides the two blocks about the member's total earnings: the figures themselves and a line
 * that leads to the monthly report. The figures come in as a prop, so whoever renders them does
 * the loading, while the report line loads its own data and stays away until it has some. The two
 * share nothing but the styles and the formatting helpers, so one can show without the other.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { VXStyleSheet } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { amountFmt, numberFont } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { isLoss } from '../model'
import { getMonthReport } from '../reportService'
import type { TotalIncome } from '../service'
import { inkOf } from './Breakdown'
import { LinkRow } from './parts'

/**
 * Without a record, as before it has loaded, the amounts are undefined. An amount whose formatted
 * text is empty is shown as "--", so the layout keeps its height.
 */
export function Totals({ record = {} }: { record?: TotalIncome }) {
  const recent = [
    { name: 'Yesterday', amount: record.yesterdayIncome },
    { name: 'This Month', amount: record.monthIncome },
  ]
  return (
    <>
      <Text variant="fontT2" color="colorTextNormal" textAlign="center">
        Total Earnings (After Tax)
      </Text>
      <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
        {amountFmt(record.totalIncome) || '--'}
      </Text>
      <Flex>
        {recent.map(({ name, amount }) => (
          <Box key={name} flex={1} alignItems="center">
            <Text variant="fontT2" color="colorTextNormal">
              {name}
            </Text>
            <Text color={inkOf(amount)} numberOfLines={1} adjustsFontSizeToFit style={styles.recent}>
              {amountFmt(amount, true) || '--'}
            </Text>
          </Box>
        ))}
      </Flex>
    </>
  )
}

/** A link to last month's report. Renders nothing until its figures have loaded. */
export function EarningsMonthReportCard({ navigation }: { navigation: Navigation }) {
  // The hook has to stay above the early return, because React needs the same hooks in the same
  // order in each render.
  const { data } = useLoad(() => getMonthReport().then(dataOf), { keepsFresh: true })
  if (!data) return null

  // The navigation comes as a prop here, so the card itself doesn't read it from the navigation
  // context.
  function openReport() {
    RNBridge.logEvent('EarningsDetailElementClick', { element_name: 'EarningsDetail_Report' })
    navigation.navigate('FinanceReport')
  }

  return (
    <Flex backgroundColor="colorBackgroundGray" style={styles.report}>
      <Text variant="fontT2" color="colorTextNormal" numberOfLines={1} adjustsFontSizeToFit flex={1}>
        {data.title || 'Earnings'}:{' '}
        <Text color={isLoss(data.monthIncome) ? 'colorError' : 'colorSuccess'} style={styles.amount}>
          {amountFmt(data.monthIncome, true)}
        </Text>
      </Text>
      <LinkRow hint="Details" ink="colorTextNormal" onPress={openReport} />
    </Flex>
  )
}

const styles = VXStyleSheet.create({
  total: { ...numberFont(26), textAlign: 'center', marginTop: 2, marginBottom: 10 },
  recent: { ...numberFont(14), marginTop: 2 },
  report: { marginTop: 8, padding: 8, borderRadius: 4 },
  amount: numberFont(12),
})
