import RNBridge, { type Navigation } from 'app/bridge'
import { VXStyleSheet } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { amountFmt, numberFont } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { isLoss } from '../model'
import { getMonthReport } from '../reportService'
import type { TotalIncome } from '../service'
import { inkOf } from './Breakdown'
import { LinkRow } from './parts'

/** The total earnings, and a link to last month's report. */
export function TotalCard({ record = {}, navigation }: { record?: TotalIncome; navigation: Navigation }) {
  const recent = [
    { name: 'Yesterday', amount: record.yesterdayIncome },
    { name: 'This Month', amount: record.monthIncome },
  ]
  return (
    <FormCard style={styles.card}>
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
      <EarningsMonthReportCard navigation={navigation} />
    </FormCard>
  )
}

function EarningsMonthReportCard({ navigation }: { navigation: Navigation }) {
  const { data, hasFailed, reload } = useLoad(() => getMonthReport().then(dataOf), { keepsFresh: true })
  if (hasFailed) {
    return (
      <Flex backgroundColor="colorBackgroundGray" style={styles.report}>
        <Text variant="fontT2" color="colorTextNormal" numberOfLines={1} flex={1}>
          Last month’s earnings
        </Text>
        <LinkRow hint="Retry" ink="colorPrimary" onPress={reload} />
      </Flex>
    )
  }
  if (!data) return null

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
  card: { marginTop: 15 },
  total: { ...numberFont(26), textAlign: 'center', marginTop: 2, marginBottom: 10 },
  recent: { ...numberFont(14), marginTop: 2 },
  report: { marginTop: 8, padding: 8, borderRadius: 4 },
  amount: numberFont(12),
})
