/*
 * Takes a member from the press on a card to its order page, or to the reason why there is none.
 * The hook asks the back-end about the member, one check at a time. An answer goes to goOn, which
 * tests the obstacles in a fixed order, while a failed request goes to tellOfRefusal, which
 * chooses a message by its code. Some of the obstacles and refusals are also reported as events.
 */
import RNBridge from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { openCardCredit } from 'app/pages/loan/cardCredit'
import { dataOf, failureOf, isLeftToHost } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { isIOS, Modal, Toast } from 'design-kit'
import { CardType, ErrorCode, EventType } from './constants'
import { BVN_OR_NIN_PAGE, BVN_PAGE, link2Customer, openCardPage } from './links'
import { creditOpening, failureText } from './model'
import type { MemberCardInfo } from './records'
import { DebitCardService } from './service'

/**
 * A failed report is dropped here, so it neither disturbs the dialog that follows nor leaves an
 * unhandled rejection.
 */
const report = (checkType: EventType) => void DebitCardService.eventReport({ checkType }).catch(() => {})

/**
 * Does not wait for the dialog. Without onPress, the button has no action of its own.
 */
const tell = (title: string, content: string, okText: string, onPress?: () => void) =>
  void Modal.alert({ title, content, okText, onPress })

/**
 * The two platforms know this page by different addresses.
 */
const openUpgrade = () => void RNBridge.navigateToPage(isIOS() ? 'kovalo://profile/kovalo_level' : '/account/upgrade')

/** Stops at the first obstacle. */
function goOn(info: MemberCardInfo, cardType: CardType) {
  // The order decides what the member hears: with both a low level and no stock, only the upgrade
  // is shown and reported.
  if (info.needUpgradeLevel) {
    report(EventType.kyc需要升级)
    const text = 'To apply for a Kovalo Debit Card, you must be a Tier 2 account user at least.'
    return tell('Upgrade your KYC Level', text, 'Upgrade Now', openUpgrade)
  }
  // The one flag that must be present to pass: a missing hasDayStock counts as sold out, while the
  // other flags stop the member only when set.
  if (!info.hasDayStock) {
    report(EventType.库存不足)
    return tell('Sold Out for Today', 'Sorry, this card is out of stock due to high demand. Try again tomorrow!', 'OK')
  }
  if (info.needBVNValidation) return pageToWebView(BVN_PAGE)
  if (info.needBvnOrNin) return pageToWebView(BVN_OR_NIN_PAGE)
  if (info.needWhiteListValidation) {
    const text =
      'To qualify for card application privileges, please boost your transaction volume. We will inform you promptly when you meet the requirements.'
    return tell('Sorry', text, 'Go Now')
  }
  // Unlike the credit offer, this does not need the partner bank's authorisation.
  if (info.needCredit && cardType === CardType.BlackCard) return void openCardCredit(...creditOpening(cardType))
  // Also reached when needCredit is set for a card other than the black one.
  openCardPage('apply', cardType)
}

function tellOfRefusal(error: unknown) {
  // Reports the reason and offers customer service. The text comes from the error unless the
  // caller gives its own, as the case of the linked face does.
  const failed = (reason: EventType, text = failureText(error)) => {
    report(reason)
    tell('Application Failed', text, 'Customer Service', link2Customer)
  }
  switch (failureOf(error).respCode) {
    case ErrorCode.非白名单用户:
      return tell(
        'Oops! Sorry!',
        'This feature is currently undergoing internal testing. Feel free to check out other features.',
        'Check out other features',
      )
    case ErrorCode.自然人已领卡:
      return failed(
        EventType.人脸识别不通过,
        'Sorry, we cannot process your application for a new card at this time. Your face is already linked to an existing card.',
      )
    case ErrorCode.BVN认证失败:
      return failed(EventType.bvn认证不通过)
    case ErrorCode.NIN认证失败:
      return failed(EventType.nin认证不通过)
    // Other codes get a short notice and no report; errors left to the host show nothing here.
    default:
      if (!isLeftToHost(error)) Toast.middle({ content: failureText(error) })
  }
}

/** Checks whether the member can have a card, and opens its order page or says why not. */
export function useCardApplication() {
  const { run, isRunning } = useOneAtATime()
  const handlePhysicalCardApply = (cardType: CardType) => {
    const isBlackCard = cardType === CardType.BlackCard
    // Both handlers belong to one then, so tellOfRefusal hears of a failed check but not of an
    // error thrown inside goOn. An empty result opens nothing.
    run(() => withPageLoading(() => DebitCardService.queryMemberCardInfo({ isBlackCard, cardType }).then(dataOf))).then(
      info => info && goOn(info, cardType),
      tellOfRefusal,
    )
  }
  return { handlePhysicalCardApply, isChecking: isRunning }
}
