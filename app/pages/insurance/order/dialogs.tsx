/*
 * Holds the questions a member may meet before an order, and the coupon offer made on leaving. The
 * pre-order check and the confirmation of the insured resolve with a boolean that says whether the
 * purchase goes on, and both use the caller's `pause` to leave a gap between one overlay and the
 * next. The coupon offer resolves once its popup is opened, and the member's choice there reaches
 * the caller through a callback.
 */
import RNBridge, { LOG_ITEM_INFO_KEY, type Navigation } from 'app/bridge'
import { withBlockingLoader, withPageLoading } from 'app/bridge/hostLoader'
import { untilInFront } from 'app/bridge/sight'
import { alertInTurn, confirmInTurn } from 'app/components'
import { toastFailure } from 'app/request'
import { getAmountWithCurrency, numberFont, wait } from 'app/utils'
import { Box, type ConfirmProps, IconFont, Modal, palette, px, Separator, Text } from 'design-kit'
import { StyleSheet } from 'react-native'
import { logClick } from '../analytics'
import { TextValue } from '../components/parts'
import { backToPolicies } from '../navigation'
import { dayText, fullName } from '../rules'
import { claimCoupon, createInsureOrderBefore, getInsureRetain } from '../service'
import type { FreePeriod, Insured, OrderBody, RetentionOffer } from '../types'

type Pause = (ms: number) => Promise<void>

/** In ms: the time between a loader and the next dialog, and between a dialog and what follows it. */
export const LOADER_LEAVES = 200
export const DIALOG_LEAVES = 300

/** Resolves with true if the member agrees. */
export const isConfirmed = (look: ConfirmProps) =>
  new Promise<boolean>(resolve => {
    // Cancelling and closing both count as a refusal, so the caller is not left waiting after
    // either. A promise settles once, so an `onClose` that comes after `onOk` cannot undo the
    // agreement.
    const refuse = () => resolve(false)
    confirmInTurn({ ...look, onOk: () => resolve(true), onCancel: refuse, onClose: refuse })
  })

/**
 * The one `failType` that lets the member go on. With any other value a shown message ends the
 * purchase.
 */
const WARNING = 2

/**
 * The back-end's check before an order. Resolves with false if it stops the purchase, or if the member stops after its
 * warning. A link that contains `homeLink` opens the member's policies.
 */
export async function passesPreOrderCheck(body: OrderBody, homeLink: string, navigation: Navigation, pause: Pause) {
  const reply = await withPageLoading(() => createInsureOrderBefore(body)).catch(toastFailure)
  await untilInFront(navigation)
  // Focus is read after the wait because the member may have left the screen during the request.
  // In that case the purchase stops without a dialog.
  if (!reply || !navigation.isFocused()) return false
  const { isShow, failType, tips, buttonContent, isJump, androidJumpUrl: link } = reply.data ?? {}
  // A reply without data leaves `isShow` undefined, so it counts as passed.
  if (!isShow) return true

  await pause(LOADER_LEAVES)
  if (failType === WARNING) {
    const goesOn = await isConfirmed({ content: tips, okText: 'Continue' })
    // The gap is needed only after agreement, when another dialog or a loader may follow.
    if (goesOn) await pause(DIALOG_LEAVES)
    return goesOn
  }
  const follow = () => {
    // Both the flag and a link are required; with one of them missing, the button leads nowhere.
    if (!isJump || !link) return
    if (link.includes(homeLink)) backToPolicies(navigation)
    else RNBridge.navigateToPage(link)
  }
  // The alert is not awaited: the check resolves with false at once, and the link is followed
  // later, when the member presses the button.
  alertInTurn({ content: tips, okText: buttonContent || 'OK', onPress: follow })
  return false
}

/** A second confirmation, only for products with a free period. `dash` is between its two dates. */
export async function confirmsInsured(
  { insured, period, dash }: { insured?: Insured; period?: FreePeriod; dash: string },
  pause: Pause,
) {
  // Without a free period there is nothing to confirm, so the purchase goes on with no pause.
  if (!period) return true
  await pause(DIALOG_LEAVES)
  const content = (
    <Box alignSelf="stretch">
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginBottom="spacingX6">
        Kindly confirm the insured information
      </Text>
      <Separator />
      <TextValue title="Insured" value={fullName(insured)} />
      <TextValue title="Free duration" value={dayText(period.startFreeDate) + dash + dayText(period.endFreeDate)} />
      {!!period.reminderMessage && (
        <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6">
          <Text variant="fontT2" color="colorTextNormal">
            {period.reminderMessage}
          </Text>
        </Box>
      )}
    </Box>
  )
  const isRight = await isConfirmed({ title: 'Reminder', content })
  if (isRight) await pause(DIALOG_LEAVES)
  return isRight
}

/** The longest wait for an offer when a member is about to leave, in ms. */
const PATIENCE = 3000

/**
 * Offers a coupon to a member who is about to leave; `onUse` continues the purchase. Resolves with false if there is no
 * offer.
 */
export async function getInsureRetainOp(
  insuranceCode: string | undefined,
  orderAmount: number,
  onUse: () => void,
  navigation?: Navigation,
) {
  // The request races a timer. If no reply comes within 3000 ms, the timer's undefined wins and a
  // later reply is ignored, though the request itself is not cancelled. A failed request also
  // becomes undefined, so the member can leave without an error message.
  const reply = await withBlockingLoader(() =>
    Promise.race([getInsureRetain({ insuranceCode, orderAmount }), wait(PATIENCE).then(() => undefined)]),
  ).catch(() => undefined)
  // The flag alone is not enough: without a coupon the popup would have no amount or date to show.
  if (!reply?.data?.isRetain || !reply.data.insureCoupon) return false
  if (navigation) await untilInFront(navigation)
  showPopup(reply.data, insuranceCode, onUse)
  return true
}

function showPopup(offer: RetentionOffer, insuranceCode: string | undefined, onUse: () => void) {
  const isHeld = offer.existCoupon === 1
  const action = isHeld ? 'Coupon_Use' : 'Coupon_Claim'
  const view = { evet_Type: 'View_Event', screen_name: 'PopWindowName', [LOG_ITEM_INFO_KEY]: action }
  RNBridge.logEvent('Insurance_PopWindowShow', view)

  // A coupon already held is used at once, while a new one must be claimed before `onUse` runs.
  // Because `toastFailure` is the second argument of `then`, it handles a failed claim but not an
  // error thrown by `onUse`.
  function take() {
    logClick(action, 'PopWindowName')
    if (isHeld) onUse()
    else withBlockingLoader(() => claimCoupon(insuranceCode)).then(onUse, toastFailure)
  }

  Modal.alert({
    title: offer.title || 'Exclusive offer',
    closeable: true,
    okText: isHeld ? 'Use it' : 'Claim it',
    onPress: take,
    content: (
      <Box alignSelf="stretch" gap="spacingX6">
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {offer.content}
        </Text>
        <Box backgroundColor="colorPrimarySecondary" borderColor="colorPrimary" style={styles.coupon}>
          <Text color="colorPrimary" style={numberFont(px(30))}>
            {getAmountWithCurrency(offer.insureCoupon?.amount)}
          </Text>
          <Text
            variant="fontT2"
            color="colorTextNormal"
          >{`Valid until ${dayText(offer.insureCoupon?.validDate)}`}</Text>
          <IconFont
            name="CouponsFill"
            size={px(36)}
            color={`${palette.purple}26`}
            style={[styles.ornament, { left: px(6) }]}
          />
          <IconFont
            name="Security"
            size={px(36)}
            color={`${palette.purple}26`}
            style={[styles.ornament, { right: px(6) }]}
          />
        </Box>
      </Box>
    ),
  })
}

/**
 * The ornaments are positioned absolutely, so they take no room from the amount and date. Each
 * adds its own left or right offset where it is drawn.
 */
const styles = StyleSheet.create({
  coupon: { alignItems: 'center', padding: px(16), borderWidth: 1, borderStyle: 'dashed', borderRadius: px(12) },
  ornament: { position: 'absolute', bottom: px(2) },
})
