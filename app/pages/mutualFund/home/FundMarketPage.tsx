/*
 * Builds the market tab of the fund home: greeting, top earners, top products, lesson banners and
 * the provider footer. Beside the layout it runs side tasks on mount, namely a view log, an image
 * ad, a possible fund-of-the-week offer and a request that tells the host whether the market
 * answers. The host hears about loading through onHudCB and about success through onNotGetDataCB.
 */
import { MarketPicture } from 'app/assets/mutualFund/pictures'
import { getSignedInUser, type Navigation } from 'app/bridge'
import { ADMapping, onShowImagePopAd } from 'app/components'
import { FundTopProductsPage } from 'app/components/funds'
import { FormCard, SectionTitle } from 'app/components/savings'
import { useLoad } from 'app/request'
import { isIOS, mediumFont } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { useFundView } from '../analytics'
import { FundBanner, FundMarquee } from '../components/ads'
import { ProviderFooter } from '../components/ProviderFooter'
import type { Trader } from '../leaderboard/service'
import { getFundList, getRecommendedFund } from '../service'
import { offerFundOfTheWeek } from './components/fundOfTheWeek'
import { TopEarners } from './components/topEarners'

interface FundMarketPageProps {
  style?: StyleProp<ViewStyle>
  navigation: Navigation
  topEarners?: Trader[]
  /** The home shows its loader already: the page then does not request the list. */
  hud?: boolean
  /** Called with 5 while the page loads, then with 0. */
  onHudCB?: (state: number) => void
  /**
   * The type admits only false: the page reports that data did arrive and stays silent otherwise.
   */
  onNotGetDataCB?: (isNotGetData: false) => void
}

/**
 * Ad slots differ by platform. Both entries need the same shape, since the page picks one and
 * reads it without further checks.
 */
const SLOTS = {
  ios: {
    marquee: 'B0E7CF4E68B547998505A29D1E470319',
    banners: ['27E7938EC57A405F90FF879E285BEAD1', '64A1BEB4CDF44E3E87A7F6A218E5A373'],
  },
  android: {
    marquee: 'F45D13FBC1D6412CA3F9E8D4B837092F',
    banners: ['FEF9D34C6DDF437BBCAE07ACCAA812C3', '3EEDB4005AD24135AE94A4F8399BAF05'],
  },
}

export function FundMarketPage({ style, navigation, topEarners, hud, onHudCB, onNotGetDataCB }: FundMarketPageProps) {
  const { nickName, fullName } = getSignedInUser()
  const slots = SLOTS[isIOS() ? 'ios' : 'android']
  // Taken from the first render only. If the host's loader goes away later, hud changes but no
  // late request is started.
  const [asksForList] = useState(!hud)

  useFundView('Mutualfunds_market', 'Fund Market', 'event_type')
  // The list is not shown: its reply only proves that the market can be reached.
  const list = useLoad(getFundList, { enabled: asksForList, onData: () => onNotGetDataCB?.(false) })
  // The cleanup sends the 0, so it goes out when loading ends and also when the page is unmounted
  // midway; the host is not left with a loader. A render that is not loading sends nothing.
  useEffect(() => {
    if (!list.isLoading) return
    onHudCB?.(5)
    return () => onHudCB?.(0)
  }, [list.isLoading])
  // The arrow returns the result of the call, which React then treats as the effect's cleanup.
  // Braces around the body would drop it.
  useEffect(() => onShowImagePopAd(ADMapping.fundHomeImageAd.slotId), [])
  // The offer needs an explicit true; a missing reply or flag opens nothing.
  useLoad(getRecommendedFund, {
    onData: ({ data }) => data?.isRecommend === true && offerFundOfTheWeek(data, navigation),
  })

  return (
    <Box flex={1} style={style}>
      <FundMarquee slotId={slots.marquee} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box
          backgroundColor="colorBackgroundWhite"
          borderBottomLeftRadius="borderRadiusX12"
          borderBottomRightRadius="borderRadiusX12"
          paddingHorizontal="spacingX8"
        >
          <Flex paddingTop="spacingX4">
            <Box flex={1} gap="spacingX2">
              <Text variant="fontT3" color="colorTextNormal" numberOfLines={1}>
                {`Hi ${nickName || fullName || 'Kovaloer'}`}
              </Text>
              <Text color="colorTextMain" style={mediumFont(px(22))}>
                {'Grow your wealth with\nMutual Funds'}
              </Text>
            </Box>
            <MarketPicture size={80} />
          </Flex>
          <TopEarners navigation={navigation} items={topEarners} />
        </Box>
        <Box paddingHorizontal="spacingX8" paddingBottom="spacingX5">
          <FundTopProductsPage entry="fundhome" navigation={navigation} />
          <Lessons slotIds={slots.banners} />
          <ProviderFooter />
        </Box>
      </ScrollView>
    </Box>
  )
}

const BANNER = { width: px(304), height: px(82), marginTop: px(12), marginLeft: 0 }

/** Hidden if banners have failed and none has loaded. */
function Lessons({ slotIds }: { slotIds: string[] }) {
  // Each success adds 10 and each failure takes 1, so one success outweighs the other banner's
  // failure. One of each gives 9 and shows the title, two failures give -2 and hide the card, and
  // 0 means that none has reported yet, so the card stands without a title. This works while
  // failures stay below ten for each success.
  const [score, setScore] = useState(0)
  // The updater form matters because both banners may report before the next render, and each
  // result has to count.
  const count = (hasLoaded: boolean) => setScore(before => before + (hasLoaded ? 10 : -1))
  return (
    // A hidden block stays in the layout, so that its other banner can still load.
    <FormCard marginTop="spacingNull" style={score < 0 && { height: 0, padding: 0, opacity: 0 }}>
      {score > 0 && <SectionTitle>Learn</SectionTitle>}
      {slotIds.map(slotId => (
        <FundBanner key={slotId} slotId={slotId} layout={BANNER} resultCB={count} />
      ))}
    </FormCard>
  )
}
