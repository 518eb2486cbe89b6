/*
 * Loads everything for the page in one request, then measures its two remote pictures so that they
 * get the right height. The reply feeds a card with the fund's rate and buttons, a small chart of
 * past prices, the rules and an explanatory picture. `FundTop` is pulled up over the lower edge of
 * `TopPicture`, and the navigation bar floats above both. The loading indicator belongs either to
 * this page or to the host, depending on how the page was opened.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { hideLoadingDialog } from 'app/bridge/commands'
import { CachedImageView, NavigatorBar } from 'app/components'
import { DetailTag, useColorForNum } from 'app/components/funds'
import { ArrowLink, FormCard, SavingsPage, tellRefusal } from 'app/components/savings'
import { staticFile } from 'app/constants'
import { TRY_AGAIN, useLoad } from 'app/request'
import { mediumFont, numberFont, onCheckBoolean, rateFmt, useScreenWidth } from 'app/utils'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import { MFFundTrendView } from '../charts/MFFundTrendView'
import { pricePointsOf } from '../charts/trendModel'
import { FundType } from '../constants'
import { fundOf } from '../navigation'
import { type FundRecord, fundRecommendPage } from '../service'
import { TransactionRules } from './components/TransactionRules'

interface Props {
  navigation: Navigation
  /** `useLoading` means that the opener shows the host's loading dialog, which this page hides. */
  route: { params?: { fundId?: string; useLoading?: boolean } }
}

/**
 * A reply without data is turned into a rejection, so it takes the same failure path as a failed
 * request and the page never treats it as loaded. The rejected object carries a `respMsg`, as a
 * refusal would.
 */
async function fundRecommendPageOp(fundId?: string) {
  const { data } = await fundRecommendPage({ fundId })
  return data ?? Promise.reject({ respMsg: 'System Error, please try again.' })
}

/** In pixels; undefined until it is known. */
function usePictureSize(url?: string) {
  // `Image.getSize` reports through callbacks; the promise lets `useLoad` run it like a request.
  const measure = () =>
    new Promise<{ width: number; height: number }>((resolve, reject) =>
      Image.getSize(url ?? '', (width, height) => resolve({ width, height }), reject),
    )
  // Nothing is measured while there is no `url`. The key makes the measuring depend on the
  // address, which arrives only with the page's own reply.
  return useLoad(measure, { key: url, enabled: !!url }).data
}

/** The page that a campaign for one fund opens. */
export default function FundRecommendPage({ navigation, route }: Props) {
  const { fundId } = fundOf(route.params)
  // True means the host's dialog is already on screen, so the page must not show a second
  // indicator and has to close the first.
  const hostShowsLoader = onCheckBoolean('useLoading', route.params)
  const isDark = useTheme().theme === 'dark'
  const screenWidth = useScreenWidth()
  const load = useLoad(() => fundRecommendPageOp(fundId), { onFailure: error => tellRefusal(error, TRY_AGAIN) })
  // Before the reply, `fund` is an empty record and the rest is undefined. Hooks and sections
  // below must cope with that, since they run from the first render on.
  const { fundBaseInfoDetail: fund = {}, topPicUrl, knowledgePicUrl, fundPriceHistory, fundType } = load.data ?? {}
  const topSize = usePictureSize(topPicUrl)
  const knowledgeSize = usePictureSize(knowledgePicUrl)
  // A missing history gives an empty list, and the chart is then left out altogether.
  const points = pricePointsOf(fundPriceHistory)
  const width = screenWidth - px(32)
  // The top picture is made for a screen that is 375 wide, with three pixels to the point.
  const scale = screenWidth / 375

  useScreenView('FundRecommendPage_View', 'evet_Type', { element_name: fundId })
  // Runs when the load ends, and when the page unmounts before that.
  useEffect(() => {
    // The effect itself does nothing but hand React a cleanup. When `isLoading` turns false,
    // through success or failure, React runs that cleanup and so closes the dialog. A failed
    // bridge call is swallowed, because the page has no use for its result.
    if (hostShowsLoader && load.isLoading) return () => void RNBridge.nativeBridge(hideLoadingDialog()).catch(() => {})
  }, [hostShowsLoader, load.isLoading])

  // On a screen 390 wide, `scale` is 1.04: a top picture 900 pixels high gets 1.04 * 900 / 3 =
  // 312, and the card overlaps it by 45 * 1.04 = 46.8. The other picture fills `width` and keeps
  // its proportions, so 1000 by 2000 pixels at a width of 350 becomes 700 high. Testing its
  // measured width first also rules out a division by zero. The bar comes after `SavingsPage` so
  // that it is drawn on top of it.
  return (
    <Box flex={1}>
      <SavingsPage
        isUseCustomNav
        load={load}
        hudStatus={load.isLoading && !hostShowsLoader ? 5 : 0}
        viewStyle={{ paddingHorizontal: 0, paddingTop: load.hasFailed ? px(80) : 0 }}
      >
        <TopPicture url={topPicUrl} height={topSize ? (scale * topSize.height) / 3 : px(245)} />
        <Box paddingHorizontal="spacingX8">
          <FundTop navigation={navigation} fundId={fundId} fund={fund} overlap={45 * scale} />
          {points.length > 0 && (
            <MFFundTrendView
              fundType={fundType ?? fund.fundType ?? FundType.UnitPriced}
              priceType={0}
              data={points}
              width={width}
              height={px(80)}
              style={{ marginTop: px(12) }}
            />
          )}
          <TransactionRules />
          {!!knowledgeSize?.width && (
            <CachedImageView
              source={{ uri: knowledgePicUrl }}
              resizeMode="stretch"
              style={[
                styles.knowledge,
                { height: (knowledgeSize.height / knowledgeSize.width) * width, opacity: isDark ? 0.3 : 1 },
              ]}
            />
          )}
          <Flex justifyContent="center" gap="spacingX2" marginTop="spacingX8">
            <Image accessibilityLabel="NDIC" source={INSURER_LOGO} resizeMode="contain" style={styles.logo} />
            <Text variant="fontT2" color="colorTextMain" flexShrink={1}>
              Fund/Portfolio services are provided by OAML
            </Text>
          </Flex>
          <Text variant="fontT1" color="colorTextAssist" textAlign="center" style={styles.disclaimer}>
            This page is not a legal document, and the revenue data is for reference only. Past performance does not
            predict future performance, so investment should be made with caution.
          </Text>
        </Box>
      </SavingsPage>
      <NavigatorBar navigation={navigation} theme={isDark ? 'light' : 'dark'} style={styles.bar} />
    </Box>
  )
}

const INSURER_LOGO = { uri: staticFile('regulator/ndic-logo.png') }

/**
 * The height comes from the caller, so the box keeps its place in the layout whether or not the
 * picture is there. The placeholder is drawn after the picture and covers it until loading ends.
 */
function TopPicture({ url, height }: { url?: string; height: number }) {
  const [hasLoaded, setHasLoaded] = useState(false)
  // Serves success and error alike, so a picture that fails also removes the placeholder. Without
  // a `url` neither event comes, and the placeholder stays.
  const end = () => setHasLoaded(true)
  // Dimmed in the dark theme, where the back arrow on it is white.
  const picture = [StyleSheet.absoluteFill, useTheme().theme === 'dark' && { opacity: 0.5 }]
  return (
    <Box height={height}>
      {!!url && <CachedImageView source={{ uri: url }} onLoad={end} onError={end} style={picture} />}
      {!hasLoaded && (
        <Box style={styles.placeholder}>
          <Text color="colorTextWhite" style={mediumFont(px(38))}>
            Promising Fund
          </Text>
          <Text color="colorTextWhite" fontSize={px(15)}>
            Steady returns with rewarding growth
          </Text>
        </Box>
      )}
    </Box>
  )
}

/**
 * `overlap` becomes a negative top margin, which draws the card over the end of the picture above
 * it. The record may still be empty: the name, rate and return type then show as "--", and the row
 * of tags is empty.
 */
function FundTop(props: { navigation: Navigation; fundId?: string; fund: FundRecord; overlap: number }) {
  const { navigation, fundId, fund, overlap } = props
  const { fundName, fundType, tagInfoList = [] } = fund
  const colorOf = useColorForNum()
  // Unit-priced funds show their return rate; any other type, and a type not yet known, shows the
  // annualized one. The same value picks the colour, so number and colour cannot disagree.
  const rate = fundType === FundType.UnitPriced ? fund.returnRate : fund.annualizedReturnRate

  function openDetail() {
    RNBridge.logEvent('FundRecommendPage_Details_Click')
    // Passes on the name and type from the record, which are undefined if the button is pressed
    // before the reply has come.
    navigation.navigate('FundDetail', { fundId, fundName, fundType })
  }
  function invest() {
    RNBridge.logEvent('FundRecommendPage_InvestNow_Click', { element_name: fundId })
    navigation.navigate('FundPurchase', { fundId, fundName })
  }

  return (
    <FormCard gap="spacingX6" style={{ marginTop: -overlap }}>
      <Flex gap="spacingX4">
        <Text variant="fontT4_M" color="colorTextMain" flex={1}>
          {fundName || '--'}
        </Text>
        <ArrowLink text="Details" onPress={openDetail} />
      </Flex>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {tagInfoList.map((item, index) => (
          <DetailTag key={index} item={item} index={index} />
        ))}
      </ScrollView>
      <Box alignItems="center" borderTopWidth={1} borderColor="colorSeparateLine" paddingTop="spacingX6">
        <Text style={numberFont(px(28), colorOf(rate))}>{rateFmt(rate, true) || '--'}</Text>
        <Text variant="fontT2" color="colorTextNormal">
          {fund.returnType || '--'}
        </Text>
      </Box>
      <Button block title="Invest Now" onPress={invest} />
    </FormCard>
  )
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  placeholder: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: px(97), backgroundColor: '#00CCA8' },
  knowledge: { marginTop: px(12), borderRadius: px(12) },
  logo: { width: px(38), height: px(15) },
  disclaimer: { marginTop: px(4), marginBottom: px(44) },
})
