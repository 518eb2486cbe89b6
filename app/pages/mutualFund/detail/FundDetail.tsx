/*
 * Loads one fund's record by its id and spreads it over the page: key figures, a trend chart,
 * facts and rules, with the investing buttons at the foot. The record's `fundType` decides whether
 * there is a chart and whether it has price tabs, and `allowSubscription` decides the state of the
 * foot. The selected price type is held here because the tabs set it and the chart reads it. Both
 * buttons log the press and then open another screen with the fund's id and name.
 */
import type { Navigation } from 'app/bridge'
import { ADMapping } from 'app/components'
import { SavingsPage, tellRefusal } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { useScreenWidth } from 'app/utils'
import { Box, px, useTheme } from 'design-kit'
import { useState } from 'react'
import { logFundClick, useFundView } from '../analytics'
import { MFFundTrendView } from '../charts/MFFundTrendView'
import { FundBanner, FundMarquee, marqueeOf } from '../components/ads'
import { InvestBar } from '../components/notices'
import { ProviderFooter } from '../components/ProviderFooter'
import { type FundParams, FundType, PriceType } from '../constants'
import { fundOf } from '../navigation'
import { getFundBaseInfo } from '../service'
import { FundInformation } from './components/FundInformation'
import { FundPriceTab } from './components/FundPriceTab'
import { TopItemDetail } from './components/TopItemDetail'
import { TransactionRules } from './components/TransactionRules'

interface Props {
  navigation: Navigation
  /** `fundType` is not read: the fund's own record has it. */
  route: { params?: FundParams & { fundType?: number } }
}

const BANNER = { width: px(360), height: px(48), marginLeft: 0, marginTop: 0 }

/** One fund, before the member invests. Its sections show at once, and fill when the record has loaded. */
export default function FundDetail({ navigation, route }: Props) {
  const { fundId, fundName } = fundOf(route.params)
  const { colors } = useTheme()
  const width = useScreenWidth() - px(32)
  // Also the chart's `key`, so switching between the buying and the selling price mounts a new
  // chart and no state of the old one carries over. An income fund has no tabs, and its chart gets
  // null as the price type.
  const [priceType, setPriceType] = useState(PriceType.Buy)
  const load = useLoad(() => getFundBaseInfo(fundId).then(dataOf), {
    key: fundId,
    keepsFresh: true,
    onFailure: tellRefusal,
  })
  // An empty record stands in until the load delivers, so the sections can read their fields
  // without checks.
  const fund = load.data ?? {}
  const { fundType, allowSubscription } = fund
  // While the type is unknown, neither this nor the test for `FundType.Income` holds, so the chart
  // is not mounted before it can be told which kind to draw.
  const isPriced = fundType === FundType.UnitPriced
  // Anything but 1 disables both buttons, including undefined before the record is there. The
  // closed notice needs an explicit 0, so during loading the buttons are off but the banner shows,
  // and the fund is not announced as closed too early.
  const disabled = allowSubscription !== 1

  useFundView('Mutualfunds_FundDetail', fundName)

  function autoInvest() {
    logFundClick('FundDetail_AutoInvest')
    navigation.navigate('AutomaticeInvestCreate', { fundId, fundName: fund.fundName })
  }
  // The name from the route comes first, and the record's fills in if the page was opened without
  // one.
  function invest() {
    logFundClick('FundDetail_Invest')
    navigation.navigate('FundPurchase', { fundId, fundName: fundName ?? fund.fundName })
  }

  // `isLoading` is overridden for `SavingsPage` alone; the other fields of `load`, such as its
  // failure state, still reach it.
  return (
    <SavingsPage
      navigation={navigation}
      navBgColor={colors.colorBackgroundWhite}
      load={{ ...load, isLoading: false }}
      viewStyle={{ paddingHorizontal: 0 }}
      bottomView={
        <InvestBar
          isClosed={allowSubscription === 0}
          banner={<FundBanner slotId={ADMapping.fundDetailBottom.slotId} layout={BANNER} />}
          other={{ title: 'Auto-Invest', disabled, onPress: autoInvest }}
          invest={{ disabled, onPress: invest }}
        />
      }
    >
      <FundMarquee slotId={marqueeOf(fundId, 'detail')} />
      <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8" paddingTop="spacingX4">
        <TopItemDetail item={fund} />
        {isPriced && <FundPriceTab onSelect={setPriceType} />}
        {(isPriced || fundType === FundType.Income) && (
          <MFFundTrendView
            key={priceType}
            fundId={fundId}
            fundType={fundType}
            priceType={isPriced ? priceType : null}
            width={width}
            height={px(250)}
            style={{ marginBottom: px(16) }}
          />
        )}
      </Box>
      <Box paddingHorizontal="spacingX8">
        <FundInformation item={fund} />
        <TransactionRules />
        <ProviderFooter />
      </Box>
    </SavingsPage>
  )
}
