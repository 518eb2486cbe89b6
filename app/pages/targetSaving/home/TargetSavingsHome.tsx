/*
 * Lays out the home page of a member who already saves: ads, balance, trending targets and the
 * member's own targets scroll, while the create button and the licence stay fixed below. The entry
 * data comes from the parent and is passed down, so this page requests none of it itself. Its own
 * state only opens the type sheet and notes the first scroll for the targets panel.
 */
import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { pageToOrderCS } from 'app/bridge/links'
import { ADMapping, AdMarqueeWrap, Card, NavigatorBar, onShowImagePopAd } from 'app/components'
import { License, SavingsAd } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, px, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FaqButton } from '../components/parts'
import { TargetTypeSheet } from '../components/TargetTypeSheet'
import { limitsOf } from '../config'
import { logElementClick } from '../events'
import { MyTargetsPanel } from '../lists/MyTargetsPanel'
import type { TargetSavingsEntry } from '../types'
import { SecurityGuaranteedBanner, TargetAccountCard } from './TargetAccountCard'
import { TrendingTargetsBlock } from './TrendingTargetsBlock'

/**
 * Logs the click before leaving for customer service, with the topic that belongs to this product.
 */
function openService() {
  logElementClick({ element_name: 'Target_CustomerService_Click' })
  pageToOrderCS('targetsavings')
}

export function TargetSavingsHome({ navigation, data }: { navigation: Navigation; data: TargetSavingsEntry }) {
  const isDark = useTheme().theme === 'dark'
  const { bottom } = useSafeAreaInsets()
  const [isChoosingType, setIsChoosingType] = useState(false)
  // Turns true with the first scroll event and is not set back while the page is mounted. Later
  // events set the same value, which changes nothing for `MyTargetsPanel`.
  const [hasScrolled, setHasScrolled] = useState(false)

  // Runs once per mount. New entry data reaches the page as props, so a refresh neither logs
  // another view nor asks for the pop-up again.
  useEffect(() => {
    logScreenView('TargetSavings_Homepage_View', 'evetType')
    onShowImagePopAd(ADMapping.targetSavingHomeImageAd.slotId)
  }, [])

  // The bar's theme names the opposite of the page's: "light" on a dark page, "dark" on a light
  // one. The bottom padding is the safe area if there is one: an inset of 34 gives 34, an inset of
  // 0 falls back to `px(16)`. The licence drops its own bottom padding because this box already
  // provides it. The sheet gets its limits from the same entry data as the card.
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <NavigatorBar
        navigation={navigation}
        title="Target Savings"
        theme={isDark ? 'light' : 'dark'}
        headerRight={
          <Flex gap="spacingX8">
            <IconFont
              name="service"
              size={px(24)}
              accessibilityLabel="Customer service"
              onPress={unlessFastClick(openService)}
            />
            <FaqButton onPress={() => logElementClick({ element_name: 'Target_FAQs_Click' })} />
          </Flex>
        }
      />
      <ScrollView showsVerticalScrollIndicator={false} scrollEventThrottle={100} onScroll={() => setHasScrolled(true)}>
        <Box marginHorizontal="spacingX8">
          <AdMarqueeWrap slotId={ADMapping.targetSavingTop.slotId} isDarkMode={isDark} />
        </Box>
        <Card marginHorizontal="spacingX8" marginTop="spacingX2" gap="spacingX6" padding="spacingX6">
          <SecurityGuaranteedBanner />
          <TargetAccountCard
            accountInfo={data.accountInfo}
            productRate={data.productRate}
            interestSwitchStatus={data.interestSwitchStatus}
          />
        </Card>
        <TrendingTargetsBlock />
        <Box marginLeft="spacingX8">
          <SavingsAd slot={ADMapping.targetSavingHomeBanner} />
        </Box>
        <MyTargetsPanel hasScrolled={hasScrolled} />
      </ScrollView>
      <Box
        backgroundColor="colorBackgroundWhite"
        paddingHorizontal="spacingX8"
        paddingTop="spacingX6"
        style={{ paddingBottom: bottom || px(16) }}
      >
        <Button block title="Create a New Target" style={{ height: px(44) }} onPress={() => setIsChoosingType(true)} />
        <License style={{ paddingBottom: 0 }} />
      </Box>
      <TargetTypeSheet visible={isChoosingType} onClose={() => setIsChoosingType(false)} params={limitsOf(data)} />
    </Box>
  )
}
