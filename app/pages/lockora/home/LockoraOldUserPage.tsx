/*
 * Puts together the home of a Lockora saver: advertisements, the title band, the balance, the auto
 * deposit entry and the recent history. It loads nothing itself and hands the navigation object to
 * the cards, under the prop name `navigate`. Web pages are opened through `opens`, from the menu
 * as well as from the link under the title.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { pageToWebView } from 'app/bridge/links'
import { ADMapping, AdMarqueeWrap } from 'app/components'
import { ArrowLink, GlowPage, License, MoreMenu, MoreMenuRows, SavingsAd } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import { Glyph, px, useTheme } from 'design-kit'
import { logTargetClick } from '../analytics'
import { TitleBand } from '../components/TitleBand'
import { FAQ_PAGE } from '../constants'
import { LockoraAutoDepositCard, LockoraHistoryCard } from './cards'
import { LockoraBalanceCard } from './LockoraBalanceCard'

/** The home of a member who saves in Lockora. Each card reads for itself. */
export function LockoraOldUserPage({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  useScreenView('LockoraOldUserPage_View', 'evetType')
  return (
    <GlowPage
      navigation={navigation}
      title="Lockora"
      headerRight={<MoreMenu icon="Menu" Content={SSMoreDialog} />}
      foot={<License style={{ paddingVertical: px(8) }} />}
    >
      <AdMarqueeWrap slotId={ADMapping.lockoraAdTop.slotId} isDarkMode={theme === 'dark'} />
      <TitleBand title="Lock it, grow it">
        <SecurityGuaranteedCard />
      </TitleBand>
      <LockoraBalanceCard navigate={navigation} />
      <LockoraAutoDepositCard navigate={navigation} />
      <SavingsAd slot={ADMapping.lockoraAdMiddle} />
      <LockoraHistoryCard navigate={navigation} />
    </GlowPage>
  )
}

/**
 * Returns a press handler and does not open the page itself, so it can be called while rendering.
 * The handler is wrapped against fast repeated presses, which would otherwise log and open twice.
 */
const opens = (page: string, element: string) =>
  unlessFastClick(() => {
    logTargetClick(element)
    pageToWebView(page)
  })

function SSMoreDialog({ onClose }: { onClose: () => void }) {
  // The menu receives this component as `Content`, and its props carry only `onClose`, so the
  // navigation comes from the hook.
  const navigation = useNavigation<Navigation>()
  return (
    <MoreMenuRows
      onClose={onClose}
      rows={[
        {
          text: 'Customer Service',
          icon: 'service',
          onPress: opens('/h5/help/service?entryType=tillora', 'Target_CustomerService_Click'),
        },
        { text: 'FAQ', icon: 'Question', onPress: opens(FAQ_PAGE, 'Target_FAQs_Click') },
        {
          text: 'Download Statement',
          icon: 'Download',
          // A screen of the app's own navigator and not a web page, so it does not go through
          // `opens`.
          onPress: () => navigation.navigate('LockoraDownloadStatement'),
        },
      ]}
    />
  )
}

/**
 * Passed to the title band as its child, so it stands below the title.
 */
const SecurityGuaranteedCard = () => (
  <ArrowLink
    text="Security Guaranteed"
    color="colorSuccess"
    onPress={opens('/tillora/lockora/security-guaranteed', 'Target_Security_Click')}
  >
    <Glyph name="Security" size={16} color="colorSuccess" />
  </ArrowLink>
)
