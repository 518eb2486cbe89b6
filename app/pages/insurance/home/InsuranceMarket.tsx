/*
 * Shows the products on offer, grouped by category, below a renewal shortcut and a picture of a
 * pending screen warranty. The market and the warranty are loaded separately, so either can appear
 * without the other. The market's answer supplies the shortcut and the categories; a category
 * shows its first products and passes the full set to the product list when "More" is pressed.
 * Loading, failure and an empty offer are shown under the header, which stays in place.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { ADMapping, AnimatedIconLoading, EmptyPage, LoadFailed, ThirdSizeImage } from 'app/components'
import { FormCard, SavingsAd } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { isFastClick, isIOS } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Fragment, useDeferredValue } from 'react'
import { Pressable, ScrollView } from 'react-native'
import { CLICK, logClick } from '../analytics'
import { CardTitle, Link } from '../components/parts'
import { warrantyPage } from '../constants'
import { categoriesIn } from '../model'
import { getMarket, pendingScreenPolicyDetail } from '../service'
import type { MemberShortcut } from '../types'
import { ProductCards } from './ProductCards'

/** How many products of a category the market shows before "More". */
const SHOWN = 3
/** This many categories fill the screen. The others render after them. */
const FIRST_CATEGORIES = 2

function TabLoader() {
  const { colors } = useTheme()
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding="spacingX8">
      <AnimatedIconLoading size={px(20)} color={colors.colorPrimary} />
    </Box>
  )
}

/** `cb` switches the home to the policies. */
function InsuranceMarketHeader({ cb, insureMember }: { cb?: () => void; insureMember?: MemberShortcut }) {
  const { colors } = useTheme()
  // There is no loader or error for this request: until it yields a picture address, the picture
  // is simply left out.
  const pending = useLoad(pendingScreenPolicyDetail, { keepsFresh: true })
  const { orderId, screenDescUrl } = pending.data?.data ?? {}

  // The press is logged first, whichever way it goes. A link to the policies tab of this home is
  // answered by `cb`, which switches in place instead of opening another page. Other links go to
  // the host, using the one for the platform; without a link nothing opens.
  function openShortcut() {
    const { androidJumpUrl, iosJumpUrl } = insureMember ?? {}
    const link = isIOS() ? iosJumpUrl : androidJumpUrl
    logClick('My_Policies_Renew', undefined, CLICK)
    if (androidJumpUrl?.includes('InsuranceHome&tabIndex=1')) cb?.()
    else if (link && !isFastClick()) RNBridge.navigateToPage(link)
  }

  // The shortcut needs a title and the picture an address, so with neither the header takes no
  // space.
  return (
    <>
      {!!insureMember?.title && (
        <Pressable accessibilityRole="button" onPress={openShortcut}>
          <FormCard flexDirection="row" alignItems="center" gap="spacingX5" marginTop="spacingX2">
            <IconFont name="Security" size={px(28)} color={colors.colorPrimary} />
            <Box flex={1} gap="spacingX1">
              <Text variant="fontT3_M" color="colorTextMain">
                {insureMember.title}
              </Text>
              <Text variant="fontT2" color="colorTextNormal">
                {insureMember.desc}
              </Text>
            </Box>
            <Link text="Renew" />
          </FormCard>
        </Pressable>
      )}
      {!!screenDescUrl && (
        <Pressable
          accessibilityRole="link"
          aria-label="Your pending screen warranty"
          onPress={() => isFastClick() || pageToWebView(warrantyPage(orderId))}
        >
          <ThirdSizeImage fillsWidth uri={screenDescUrl} style={{ marginTop: px(12), borderRadius: px(12) }} />
        </Pressable>
      )}
    </>
  )
}

export function InsuranceMarket({ navigation, cb }: { navigation: Navigation; cb: () => void }) {
  // An answer without data is replaced by an empty object, which lets the page tell "loaded, but
  // nothing on offer" from "not loaded yet".
  const market = useLoad(() => getMarket().then(dataOr({})), { keepsFresh: true })
  const categories = market.data && categoriesIn(market.data)
  // When the categories arrive, the deferred flag is still false for one render, so only the first
  // ones are drawn. React then renders again with true and draws the rest: of five categories, two
  // come first and then all five. The flag depends on whether there are categories, not on which,
  // so a refresh does not cut the list short again.
  const drawn = useDeferredValue(!!categories) ? categories : categories?.slice(0, FIRST_CATEGORIES)

  // Four products give three cards and a "More" link; three give no link, as there is nothing more
  // to see. The advertisement follows the first category only, so it is absent when there are
  // none.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: px(16), paddingBottom: px(40) }}
    >
      <InsuranceMarketHeader cb={cb} insureMember={market.data?.insureMember} />
      {market.isLoading && <TabLoader />}
      {market.hasFailed && <LoadFailed onRetry={market.reload} />}
      {market.data && !categories?.length && <EmptyPage title="No products are on offer right now" />}
      {drawn?.map(({ title, products }, index) => (
        <Fragment key={index}>
          <Flex marginTop="spacingX10">
            <CardTitle>{title}</CardTitle>
            {products.length > SHOWN && (
              <Link text="More" onPress={() => navigation.navigate('InsuranceProductList', { title, products })} />
            )}
          </Flex>
          <ProductCards navigation={navigation} products={products.slice(0, SHOWN)} />
          {index === 0 && <SavingsAd slot={ADMapping.insuraceMiddleAd} height={70} />}
        </Fragment>
      ))}
    </ScrollView>
  )
}
