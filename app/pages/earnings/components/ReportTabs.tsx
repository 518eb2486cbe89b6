/*
 * Shows a month's report as a card with two tabs, one for earnings and one for the invested
 * balance. The chosen tab's index is the only state, and it selects both the summary and the
 * product list that goes to the chart below. The summaries get their half of the result as a prop
 * and load nothing themselves. Amounts are formatted by shared helpers, which also decide the sign
 * that the colours and the arrow follow.
 */
import { useNavigation } from '@react-navigation/native'
import { TrendArrow } from 'app/assets/financeTab/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { VXButton, VXStyleSheet } from 'app/components'
import { FormCard } from 'app/components/savings'
import { boldFont, getAmountWithCurrency, numberFont } from 'app/utils'
import { Box, Flex, palette, Text } from 'design-kit'
import { useState } from 'react'
import { isLoss, setProfitDifference } from '../model'
import type { MonthReportEarning, MonthReportInvest } from '../reportService'
import { BusinessLine } from './BusinessLine'
import { LinkRow } from './parts'

/**
 * The order matters: the component below compares the index with 0 to choose the earnings, so
 * moving an entry means changing those checks too.
 */
const TABS = [
  // In analytics, this tab has the event of the information button.
  { name: 'Earnings', event: 'EarningsReport_Tip_Click' },
  { name: 'Balance', event: 'EarningsReport_BalanceTab_Click' },
]

/**
 * BusinessLine has the tab as its key, so a switch mounts a new one and no state of the other
 * tab's chart is carried over. The card itself has no padding, which lets the tabs reach its
 * edges; the summary brings its own.
 */
export function ReportTabs({ result }: { result: { earnings: MonthReportEarning; investment: MonthReportInvest } }) {
  const [tab, setTab] = useState(0)
  const { earnings, investment } = result
  return (
    <FormCard padding="spacingNull">
      <Flex>
        {TABS.map(({ name, event }, index) => (
          <VXButton
            key={name}
            hitExpand={0}
            style={[styles.tab, index === tab && styles.chosen]}
            onAction={() => {
              // Pressing the tab that is already chosen logs its event again, though nothing
              // changes on the screen.
              RNBridge.logEvent(event)
              setTab(index)
            }}
          >
            <Text variant="fontT3" color={index === tab ? 'colorPrimary' : 'colorTextMain'}>
              {name}
            </Text>
          </VXButton>
        ))}
      </Flex>
      <Box marginTop="spacingX8" paddingHorizontal="spacingX8">
        {tab === 0 ? <EarningsSummary data={earnings} /> : <BalanceSummary data={investment} />}
      </Box>
      <BusinessLine key={tab} data={(tab === 0 ? earnings : investment).productMonthList} />
    </FormCard>
  )
}

function EarningsSummary({ data }: { data: MonthReportEarning }) {
  const navigation = useNavigation<Navigation>()
  // The default title stands in for an undefined one only, so an empty text from the server is
  // shown as it is. For a profitDifference of -5000 and a compareMonth "May", the note reads
  // "-₦50.00 from May" with the arrow down. A missing difference reads "+₦0.00" with the arrow up,
  // and without a compareMonth the "from" part is left out.
  const { title = ' Earnings', monthIncome, profitDifference, compareMonth } = data

  function openDetails() {
    RNBridge.logEvent('EarningsReport_EarningsDetail_Click')
    navigation.navigate('FinanceEarnings')
  }

  return (
    <>
      <LinkRow hint="Details" onPress={openDetails}>
        <Box flex={1}>
          <Text color="colorTextMain" style={styles.heading}>
            {title}
          </Text>
          <Text color={isLoss(monthIncome) ? 'colorError' : 'colorSuccess'} style={styles.income}>
            {setProfitDifference(monthIncome)}
          </Text>
        </Box>
      </LinkRow>
      <Flex alignSelf="flex-start" style={styles.note}>
        <TrendArrow size={12} isDown={isLoss(profitDifference)} />
        <Text variant="fontT2" color="colorTextNormal" marginLeft="spacingX2">
          {setProfitDifference(profitDifference) + (compareMonth ? ` from ${compareMonth}` : '')}
        </Text>
      </Flex>
    </>
  )
}

/**
 * The balance is a holding and no gain or loss, so unlike the income it has neither a forced sign
 * nor a colour for its direction.
 */
function BalanceSummary({ data }: { data: MonthReportInvest }) {
  const { title = 'End-of-Month Investment Balance', monthEndTotalInvest, investTipsShow } = data

  // The row with the tip shows whenever there is a text, even without a link. A press is then
  // logged but opens nothing.
  function openTip() {
    RNBridge.logEvent('EarningsReport_BalanceTips_Click')
    if (investTipsShow?.androidJumpUrl) RNBridge.navigateToPage(investTipsShow.androidJumpUrl)
  }

  return (
    <>
      <Text color="colorTextMain" style={styles.heading}>
        {title}
      </Text>
      <Text color="colorTextMain" style={styles.balance}>
        {getAmountWithCurrency(monthEndTotalInvest)}
      </Text>
      {!!investTipsShow?.tips && (
        <LinkRow style={styles.note} onPress={openTip}>
          <Text variant="fontT2" color="colorTextNormal" flex={1} marginRight="spacingX2">
            {investTipsShow.tips}
          </Text>
        </LinkRow>
      )}
    </>
  )
}

/**
 * Each tab has a bottom border of 2, white unless chosen. Choosing one changes just the colour, so
 * the labels don't move.
 */
const styles = VXStyleSheet.create({
  tab: { flex: 1, height: 44, alignItems: 'center', borderBottomWidth: 2, borderColor: '#fff' },
  chosen: { borderColor: palette.purple },
  heading: { ...boldFont(12), marginBottom: 4 },
  income: numberFont(20),
  balance: boldFont(20),
  note: { marginTop: 4, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: '#F5F5F5' },
})
