/*
 * Shows one fund that the user holds, with its figures, its daily returns and the buttons to
 * invest or redeem. Three reads run side by side for the same fund: the holding, a reminder about
 * losses and the paged daily incomes. The holding decides what the page is, because an empty one
 * replaces the list with a notice, while the other two only add to it. Actions pass through one
 * wrapper that logs the tap before it navigates.
 */
import type { Navigation } from 'app/bridge'
import { EmptyPage, ListFoot, WhenRead } from 'app/components'
import { DayIncomeRow, dayIncomesOf } from 'app/components/funds'
import { ArrowLink, FormCard, SavingsPage, SectionTitle } from 'app/components/savings'
import { dataOf, dataOr, useLoad, usePagedRows } from 'app/request'
import { Box, FlashList, Flex, px, Text, TextLink } from 'design-kit'
import { logFundClick, logFundView } from '../analytics'
import { FundMarquee, marqueeOf } from '../components/ads'
import { InvestBar } from '../components/notices'
import type { FundParams } from '../constants'
import { usePortfolioView } from '../hooks'
import { fundOf } from '../navigation'
import { dailyIncomeHistoryList, getLossEducationReminder, myHoldingFundDetail } from '../service'
import { HoldingCard } from './components/HoldingCard'
import { AutoInvestCard, DividendNote } from './components/offers'

interface Props {
  navigation: Navigation
  route: { params?: FundParams }
}

export default function MutualFundHoldDetail({ navigation, route }: Props) {
  const { fundId, fundName: openedName } = fundOf(route.params)
  // Shared by the three reads, so that they depend on the same fund and none is enabled without an
  // id.
  const ofFund = { key: fundId, enabled: !!fundId, keepsFresh: true }
  const load = useLoad(() => myHoldingFundDetail(fundId).then(dataOr({})), ofFund)
  const reminder = useLoad(() => getLossEducationReminder({ source: 0, fundId }).then(dataOf), ofFund)
  // No page total is taken from the reply; the end of the list is left to the 'shortPage' rule
  // with pages of 100.
  const incomes = usePagedRows(
    async ({ pageNum, pageSize }) => ({
      rows: (await dailyIncomeHistoryList({ fundId, pageNum, pageSize })).data?.list,
    }),
    { ...ofFund, pageSize: 100, end: 'shortPage' },
  )
  // Until a reply is there this is an empty object, so the fields below can be read without
  // checks.
  const holding = load.data ?? {}
  // An empty object stands for a fund that is not held. It is still truthy as load.data, so the
  // bottom bar appears in that case too, with Redeem disabled and Invest available.
  const isHeld = Object.keys(holding).length > 0
  // The name handed over by the previous page fills in until the reply brings one.
  const { fundName = openedName, fundType, dividendContent } = holding
  // Only an explicit 0 closes the fund to purchases; a missing flag counts as open.
  const isClosed = holding.allowSubscription === 0
  const fund = { fundId, fundName }
  const days = dayIncomesOf(incomes.rows)

  // Uses the name from the route, because the view may be logged before the holding has arrived.
  usePortfolioView(() => logFundView('Mutualfunds_MyPortfolio_Detail', openedName))

  // Returns a handler and does not run anything itself. The tap is logged first, then the action
  // follows.
  const logged = (element: string, open: () => void) => () => {
    logFundClick(element, fundName)
    open()
  }
  const openDetail = logged('MyPortfolioDetail_Detail', () => navigation.navigate('FundDetail', { ...fund, fundType }))
  const autoInvest = logged('MyPortfolioDetail_AutoInVestGo', () => navigation.navigate('AutomaticeInvestCreate', fund))
  const invest = logged('MyPortfolioDetail_Invest', () => navigation.navigate('FundPurchase', fund))
  const redeem = logged('MyPortfolioDetail_Redeem', () => {
    // Units that were redeemed are not offered again.
    load.doubt()
    // These units come from the render in which the button was drawn, so marking the read as
    // doubtful just before does not change what is passed on.
    navigation.navigate('FundRedeem', { ...fund, units: holding.availableUnits })
  })

  // Goes into the list as its header so that it scrolls along with the rows. The title card has
  // square lower corners because the white rows continue it and the rounded footer closes it,
  // which makes the three look like one card.
  const header = (
    <>
      <FundMarquee slotId={marqueeOf(fundId, 'holding')} />
      <Box paddingHorizontal="spacingX8" paddingTop="spacingX4">
        <Flex gap="spacingX4">
          <Text variant="fontT4_M" color="colorTextMain" flex={1}>
            {fundName}
          </Text>
          <ArrowLink text="Details" onPress={openDetail} />
        </Flex>
        <HoldingCard holding={holding} reminder={reminder.data} />
        {!!dividendContent && <DividendNote text={dividendContent} amount={holding.quarterlyDividendAmount ?? 0} />}
        <AutoInvestCard onPress={autoInvest} />
        {days.length > 0 && (
          <FormCard style={{ borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }}>
            <SectionTitle>Return Details</SectionTitle>
          </FormCard>
        )}
      </Box>
    </>
  )

  // The page's own scrolling is off because FlashList scrolls by itself. Loading and failure of
  // the page follow the holding alone, but reload is replaced so that one retry repeats all three
  // reads. The state of the incomes is shown in the list's footer.
  return (
    <SavingsPage
      isNotUseScroll
      navigation={navigation}
      title="Fund"
      load={{ ...load, reload: () => Promise.all([load.reload(), incomes.reload(), reminder.reload()]) }}
      viewStyle={{ paddingHorizontal: 0 }}
      navRight={
        <TextLink
          variant="fontT3"
          color="colorTextNormal"
          onPress={() => navigation.navigate('MutualFundTransHistoryList', fund)}
        >
          History
        </TextLink>
      }
      bottomView={
        load.data && (
          <InvestBar
            isClosed={isClosed}
            other={{ title: 'Redeem', disabled: !isHeld, onPress: redeem }}
            invest={{ disabled: isClosed, onPress: invest }}
          />
        )
      }
    >
      {isHeld ? (
        <FlashList
          data={days}
          renderItem={({ item }) => (
            <Box backgroundColor="colorBackgroundWhite" marginHorizontal="spacingX8" paddingHorizontal="spacingX6">
              <DayIncomeRow day={item} />
            </Box>
          )}
          onEndReached={incomes.loadMore}
          onEndReachedThreshold={0.3}
          ListHeaderComponent={header}
          ListFooterComponent={
            <Box
              backgroundColor="colorBackgroundWhite"
              borderBottomLeftRadius="borderRadiusX6"
              borderBottomRightRadius="borderRadiusX6"
              marginHorizontal="spacingX8"
              marginBottom="spacingX8"
            >
              <WhenRead load={incomes}>{days.length > 0 && <ListFoot list={incomes} endText="- End -" />}</WhenRead>
            </Box>
          }
        />
      ) : (
        <EmptyPage title="You do not hold this fund" containerStype={{ paddingTop: px(96) }} />
      )}
    </SavingsPage>
  )
}
