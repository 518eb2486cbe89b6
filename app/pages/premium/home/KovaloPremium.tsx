/*
 * Composes the premium home from the state that `usePremiumHome` holds: the member card, trial
 * cards, benefits, coupons, cashback and a banner. Presses on the cards come back here and end in
 * a page jump, a dialog or a call to the hook, such as claiming a coupon. The opening animation
 * lies over everything, and its end triggers the pop-up ad.
 */
import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { ADMapping, AdBannerWrap, onShowImagePopAd } from 'app/components'
import { isIOS, unlessFastClick, usePause } from 'app/utils'
import { Modal, px } from 'design-kit'
import { useEffect } from 'react'
import { View } from 'react-native'
import { LIGHT_DIALOG } from '../components/dialogLook'
import { OpeningAnimation } from '../components/OpeningAnimation'
import { GoldLoadFailed, GoldLoading, PremiumFrame } from '../components/PremiumFrame'
import { ANIMATIONS, BENEFIT_STATUS } from '../constants'
import { KovaloTrialPremium, KovaloTrialPremiumActivate } from '../trial/homeCards'
import { PremiumTrialClaimedModal } from '../trial/PremiumTrialClaimedModal'
import type { PremiumBenefitItem, PremiumPrivilegeItem } from '../types'
import { KovaloPremiumActivities } from './components/KovaloPremiumActivities'
import { KovaloPremiumCoupon } from './components/KovaloPremiumCoupon'
import { KovaloPremiumNewPoint } from './components/KovaloPremiumNewPoint'
import { KovaloPremiumPersonCard } from './components/KovaloPremiumPersonCard'
import { hidePrivileges, showPrivileges } from './components/KovaloPremiumPrivilegesModal'
import { PremiumNotificationMarquee } from './components/PremiumNotificationMarquee'
import { usePremiumHome } from './usePremiumHome'

/**
 * Milliseconds to wait before a dialog opens.
 */
const DIALOG_DELAY = 200

/** The member's level, how to keep it, and its benefits. */
export default function KovaloPremium({ navigation }: { navigation: Navigation }) {
  const home = usePremiumHome()
  // The content stays up as long as there is a `config`, even after a failure, and the retry view
  // is then added below it. Only a failure without any `config` leaves the retry view without
  // cards above it.
  const { config, data } = home
  const pause = usePause()
  // Returns `hidePrivileges` as the cleanup, so it runs on unmount. The list is opened by a
  // function call and is not part of this page's tree, so leaving the page would not remove it by
  // itself.
  useEffect(() => hidePrivileges, [])

  const infoDialog = (title = '', content = '', okText = '') =>
    void pause(DIALOG_DELAY).then(() => Modal.alert({ ...LIGHT_DIALOG, title, content, okText }))
  const personDialog = (title?: string, content?: string) => infoDialog(title, content, 'Confirm')
  // Does nothing when there is no explanation to show, which spares the member an empty dialog.
  const explain = unlessFastClick((title?: string, content?: string) => content && infoDialog(title, content, 'OK'))

  const jumpToPage = ({ link }: { link?: string }) => pageToAppPage(link, navigation)
  // Choosing an entry of the list ends in the same `jumpToPage` as a direct press.
  const showJumpPageDialog = (list: PremiumPrivilegeItem[]) => showPrivileges(list, jumpToPage)

  // An open benefit goes to its introduction if it has one, otherwise straight to its links. A
  // locked one explains itself if it has a text. Any other status, or a locked benefit without a
  // text, leaves the press without effect.
  function handleBenefitClick(benefit: PremiumBenefitItem) {
    const { benefitStatus, businessCode, benefitIntroduceDTO: module, linkDTOList: links = [] } = benefit
    // Two or more links open the list to choose from, and a single one is followed at once. With
    // none, `jumpToPage` gets an empty object and so passes on an undefined link.
    const click = () => (links.length > 1 ? showJumpPageDialog(links) : jumpToPage(links[0] ?? {}))
    if (benefitStatus === BENEFIT_STATUS.OPEN) {
      // The introduction receives `click` unexecuted and runs it from its own button, so the jump
      // happens one step later than without a module.
      if (module) navigation.navigate('KovaloPremiumIntroduction', { businessCode, module, click })
      else click()
    } else if (benefitStatus === BENEFIT_STATUS.LOCKED && benefit.lockContent) {
      personDialog(benefit.lockTitle, benefit.lockContent)
    }
  }

  /** The card's link is one for Android. */
  const openTrial = (link: string) =>
    link && !isIOS() ? jumpToPage({ link }) : navigation.navigate('KovaloTrialPremiumHome')

  // A coupon without a link of its own leads to the general coupon page.
  const spendCoupon = ({ link }: { link?: string }) => (link ? jumpToPage({ link }) : navigation.navigate('Coupon'))

  // `KovaloPremiumActivities` can tell two cases apart: undefined means that there is no `config`
  // yet, and null that the `config` has no benefit section. The coupon section, in contrast, is
  // left out entirely when its list is missing or empty. The dialog for a granted trial ignores
  // presses on its mask, so it closes through its own controls, which all call `hideGranted`.
  return (
    <PremiumFrame
      navigation={navigation}
      link={{ title: 'Rules', onPress: () => navigation.navigate('KovaloPremiumRule') }}
      header={
        <PremiumNotificationMarquee
          notifications={home.notices}
          style={{ marginHorizontal: px(16) }}
          onPress={unlessFastClick(jumpToPage)}
        />
      }
      overlay={home.playsAnimation && <OpeningAnimation name={ANIMATIONS.home} onEnd={showPopUpAd} />}
    >
      {(config || !home.hasFailed) && (
        <>
          <KovaloPremiumPersonCard
            model={config?.memberInfo}
            totalEarned={data?.totalEarned}
            conditionModel={data?.conditions}
            showCondition={data?.showCondition}
            navigation={navigation}
            isClick={unlessFastClick(jumpToPage)}
            isInfoClick={({ conditionName, conditionDesc }) => explain(conditionName, conditionDesc)}
          />
          <KovaloTrialPremiumActivate model={data?.trialActivation} isClick={home.claimTrialPremium} />
          <KovaloTrialPremium model={data?.trialProgress} isClick={unlessFastClick(openTrial)} />
          <KovaloPremiumActivities
            model={config && (config.benefitSection ?? null)}
            isClick={unlessFastClick(handleBenefitClick)}
          />
          {!!data?.couponSection?.coupons?.length && (
            <KovaloPremiumCoupon
              model={data.couponSection}
              isClaimClick={unlessFastClick(home.handleClaimCoupon)}
              isItemClick={unlessFastClick(spendCoupon)}
              isLockClick={unlessFastClick((text: string) => personDialog('Coupons', text))}
              isInfoClick={({ couponName, couponDesc }) => explain(couponName, couponDesc)}
            />
          )}
          {data?.cashbackSection && <KovaloPremiumNewPoint model={data.cashbackSection} navigation={navigation} />}
          <View style={{ marginHorizontal: -px(16) }}>
            <AdBannerWrap slotId={ADMapping.kovaloPremiumPImageAd.slotId} />
          </View>
        </>
      )}
      {home.hasFailed && <GoldLoadFailed onRetry={home.reload} />}
      <GoldLoading loading={home.isClaiming} />
      <Modal
        visible={home.granted.visible}
        position="center"
        animationType="fade"
        header={false}
        maskClosable={false}
        onClose={home.hideGranted}
        bodyContainerStyle={{ backgroundColor: 'transparent' }}
      >
        <PremiumTrialClaimedModal msg={home.granted.msg} isClick={home.hideGranted} isClose={home.hideGranted} />
      </Modal>
    </PremiumFrame>
  )
}

/**
 * Passed as the animation's `onEnd`, so the ad does not compete with it for the screen. It uses no
 * state of the page and can stay outside the component.
 */
const showPopUpAd = () => onShowImagePopAd(ADMapping.kovaloPremiumHomePopAd.slotId)
