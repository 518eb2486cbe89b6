/*
 * Loads one trader's portfolio by the bizId from the route and lays it out from top to bottom:
 * identity and amount, ranking summary, composition chart, then a card for each fund. SavingsPage
 * receives the load object along with the content, while the page itself reads the data with empty
 * fallbacks, so it can render before anything has arrived. Pressing a fund card leads on to the
 * page of that fund.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useColorForNum } from 'app/components/funds'
import { FormCard, SavingsPage, SectionTitle } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { numberFont, onAutoCheckKey, rateFmt } from 'app/utils'
import { Box, Flex, IconRight, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { TouchableOpacity } from 'react-native'
import { colorInTurn } from '../charts/circleModel'
import { MFFundCircleView } from '../charts/MFFundCircleView'
import { Portrait } from '../components/Avatar'
import { TitledFigure } from '../components/figures'
import { ProviderFooter } from '../components/ProviderFooter'
import { dateTypeText, formatNairaShort, rankTypeText } from './format'
import { getRankDetail, type TradedFund, type TraderPortfolio } from './service'

/**
 * Both params and bizId are optional, so the id is read through onAutoCheckKey instead of directly
 * from the route.
 */
interface Props {
  navigation: Navigation
  route: { params?: { bizId?: string } }
}

/** A trader's portfolio, as other investors see it. */
export default function FundPortfolioDetail({ navigation, route }: Props) {
  const bizId = onAutoCheckKey('bizId', route.params)
  // The id is also the key of the load, which ties the loaded data to one trader.
  const load = useLoad(() => getRankDetail({ bizId }).then(dataOf), { key: bizId })
  // The empty object lets the destructuring below work while data is still undefined. Both lists
  // then default to empty arrays, so the chart is left out and no fund cards are drawn.
  const trader = load.data ?? {}
  const { fundHoldingProportionInfoList: shares = [], fundRankHoldingInfoList: funds = [] } = trader

  // The empty dependency list logs the view once per mount, not again when the data arrives.
  useEffect(() => {
    RNBridge.logViewEvent('PortfolioDetails_View')
  }, [])

  // The fund id goes into the click event as well as the route, so the log tells which card was
  // pressed.
  function openFund({ fundId }: TradedFund) {
    RNBridge.logClickEvent('PortfolioDetails_Detials_Click', { element_name: fundId })
    navigation.navigate('FundDetail', { fundId })
  }

  // The ranking card needs a summary and the chart needs at least one share. The length is
  // compared with 0 because a bare 0 would be rendered as a child, which React Native rejects
  // outside a Text. Slice colours follow the position in the list, so a different order recolours
  // the chart. A fund without an id uses its index as key.
  return (
    <SavingsPage navigation={navigation} title="Portfolio Details" load={load}>
      <Box alignItems="center" gap="spacingX2" paddingTop="spacingX8" paddingBottom="spacingX2">
        <Portrait url={trader.icon} size={56} />
        <Text variant="fontT4_M" color="colorTextMain">
          {trader.nickName}
        </Text>
        <Text variant="fontT2" color="colorTextNormal">
          {'Portfolio Amount: '}
          <Text style={numberFont(px(12))}>{formatNairaShort(trader.amount, 2, false)}</Text>
        </Text>
      </Box>
      {trader.fundRankMemberAggr && <RankingCard {...trader.fundRankMemberAggr} />}
      {shares.length > 0 && (
        <FormCard>
          <SectionTitle>Fund composition</SectionTitle>
          <MFFundCircleView
            width={244}
            stroke={26}
            infos={shares.map(({ fundName, proportion }, index) => ({
              compositionName: fundName,
              compositionRate: proportion,
              color: colorInTurn(index),
            }))}
          />
        </FormCard>
      )}
      {funds.map((fund, index) => (
        <PortfolioDetailCell key={fund.fundId ?? index} fund={fund} onPress={() => openFund(fund)} />
      ))}
      <ProviderFooter isShort />
    </SavingsPage>
  )
}

/**
 * The headline with the rank appears for ranks 1 to 100: rank 100 is shown, 101 is not, and a
 * missing or zero rank is turned into false by the double negation. The figures per period below
 * it do not depend on the rank and are drawn in either case.
 */
function RankingCard(summary: NonNullable<TraderPortfolio['fundRankMemberAggr']>) {
  // This dateType belongs to the headline. The entries of rankingList carry their own, renamed to
  // span in the loop so that the two are not mixed up. An entry without a period gets a key such
  // as "0.", whose dot keeps it apart from a plain integer key.
  const { ranking, dateType, rankingType, rankingList = [] } = summary
  const colorOf = useColorForNum()
  return (
    <FormCard gap="spacingX6">
      {!!ranking && ranking <= 100 && (
        <Text variant="fontT3" color="colorTextMain" textAlign="center">
          {dateTypeText(dateType)} {rankTypeText(rankingType)}
          {':  '}
          <Text variant="fontT3_M" color="colorPrimary">{`No.${ranking}`}</Text>
        </Text>
      )}
      <Flex gap="spacingX4" alignItems="stretch">
        {rankingList.map(({ dateType: span, totalIncome, totalIncomeRate }, index) => (
          <Box
            key={span ?? `${index}.`}
            flex={1}
            alignItems="center"
            backgroundColor="colorBackgroundGray"
            borderRadius="borderRadiusX4"
            paddingVertical="spacingX4"
          >
            <Text variant="fontT2_M" color="colorTextMain">
              {dateTypeText(span)}
            </Text>
            <Text marginTop="spacingX4" style={numberFont(px(14), colorOf(totalIncome))}>
              {formatNairaShort(totalIncome)}
            </Text>
            <Text marginTop="spacingX1" style={numberFont(px(12), colorOf(totalIncomeRate))}>
              {rateFmt(totalIncomeRate)}
            </Text>
          </Box>
        ))}
      </Flex>
    </FormCard>
  )
}

/**
 * Missing figures become '--' in two ways: the amounts use ??, which replaces null and undefined,
 * while the rate uses ||, which also replaces an empty string. Colours are chosen from the raw
 * numbers, not from the formatted text.
 */
function PortfolioDetailCell({ fund, onPress }: { fund: TradedFund; onPress: () => void }) {
  const { fundName, amount, totalIncome, totalIncomeRate } = fund
  const { colors } = useTheme()
  const colorOf = useColorForNum()
  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.7} onPress={onPress}>
      <FormCard gap="spacingX6">
        <Flex>
          <Text variant="fontT3_M" color="colorTextMain" flex={1}>
            {fundName}
          </Text>
          <IconRight size={px(16)} color={colors.colorTextAssist} />
        </Flex>
        <Flex justifyContent="space-between">
          <TitledFigure title="Amount" text={formatNairaShort(amount, 2, false) ?? '--'} />
          <TitledFigure
            title="Total Return"
            text={formatNairaShort(totalIncome) ?? '--'}
            color={colorOf(totalIncome)}
            align="center"
          />
          <TitledFigure
            title="Return Rate"
            text={rateFmt(totalIncomeRate, true) || '--'}
            color={colorOf(totalIncomeRate)}
            align="flex-end"
          />
        </Flex>
      </FormCard>
    </TouchableOpacity>
  )
}
