import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading, withReadLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { showCommonAlert } from 'app/components'
import { FB_OPEN_ERROR_CODE } from 'app/constants'
import { failureOf, TRY_AGAIN, toastFailure } from 'app/request'
import { isFastClick, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Modal } from 'design-kit'
import { useState } from 'react'
import { createTilloraCouponOrder, getTilloraNewcomer, type UserCoupon } from './service'

/** The source of a deposit: the coupon screens. */
const FROM_COUPONS = 3
const ANSWERED_BY_HOST = ['CFRONT_000019', 'CFRONT_000002', 'CFRONT_000009']
const NO_SLOTS = '14003057'
const TOLD_IN_RESULT = ['14003054', '14003055', '14003056']

/** In ms: how long a loader and a dialog need to disappear. */
const LOADER_GOES = 300
const DIALOG_GOES = 500

async function openPrize(coupon: UserCoupon) {
  if (!(await askForPin({ path: '/account/authentication' }))) return
  RNBridge.navigateToPage('/main/coupon_detail_page', {
    extra_name: coupon.couponName,
    extra_id: coupon.couponId,
    extra_data_1: coupon.createTime,
    extra_data_2: coupon.endTime,
    business_data: coupon.actNo,
    business_type: coupon.couponCode,
    categoryId: coupon.spreaderId ?? '',
  })
}

/** The action of "Use". Call this hook in the list, not in a card: cards are recycled while an order runs. */
export function useCouponUse(coupons: { doubt: () => void; refresh: () => unknown }) {
  const navigation = useNavigation<Navigation>()
  const isOpen = useIsOpen()
  const pause = usePause()
  const claiming = useOneAtATime()
  const confirming = useOneAtATime()
  const [dialog, setDialog] = useState<'newcomer' | 'result'>()
  // Kept while a dialog closes.
  const [coupon, setCoupon] = useState<UserCoupon>({})
  const [message, setMessage] = useState<string>()

  const closeDialogs = () => setDialog(undefined)

  async function tellRefusal(error: unknown, isNewcomer: boolean) {
    const { respCode = '', respMsg } = failureOf(error)
    if (ANSWERED_BY_HOST.includes(respCode)) return
    // The coupon may be gone: used on another phone, or by this deposit if only its reply was lost.
    void coupons.refresh()
    if (!isNewcomer) await pause(LOADER_GOES)
    if (TOLD_IN_RESULT.includes(respCode)) {
      setMessage(respMsg)
      return setDialog('result')
    }
    const needsSwitch = respCode === FB_OPEN_ERROR_CODE
    if (needsSwitch && !isNewcomer) return showCommonAlert(respMsg)
    closeDialogs()
    await pause(DIALOG_GOES)
    const title = needsSwitch ? 'Switch Account to Continue' : respCode === NO_SLOTS ? 'No Slots Available' : 'OOPS!'
    Modal.alert({ title, content: respMsg || TRY_AGAIN, okText: needsSwitch ? 'Confirm' : 'Okay' })
  }

  function createOrder({ couponId, nominaValue }: UserCoupon, isNewcomer: boolean) {
    const order = { couponId: String(couponId), fromType: FROM_COUPONS }
    // No checkout follows, so a member who has left would never see the result. The dialog for new members has its own
    // loader.
    const created = isNewcomer
      ? createTilloraCouponOrder(order)
      : withPageLoading(() => createTilloraCouponOrder({ ...order, isBlackBox: true }))
    return created.finally(coupons.doubt).then(
      ({ data }) => {
        if (!isOpen.current) return
        RNBridge.navigateToPage('/manage_money/tillora_main_activity', {
          orderAmount: nominaValue,
          orderNo: data?.orderId,
        })
        if (isNewcomer) closeDialogs()
        else RNBridge.pop(navigation)
      },
      error => (isOpen.current ? tellRefusal(error, isNewcomer) : undefined),
    )
  }

  async function claimTilloraCoupon(chosen: UserCoupon) {
    setCoupon(chosen)
    const { data } = await withReadLoading(getTilloraNewcomer)
    if (!data || !isOpen.current) return
    if (!data.tilloraMemberStatus) return createOrder(chosen, false)
    await pause(LOADER_GOES)
    setDialog('newcomer')
  }

  function handleToUse(chosen: UserCoupon) {
    const { couponType = '', androidLinkUrl = '' } = chosen
    if (claiming.isRunning || confirming.isRunning) return
    if (couponType === 'RECHARGE') claiming.run(() => claimTilloraCoupon(chosen)).catch(toastFailure)
    else if (isFastClick()) return
    else if (couponType === 'PRIZE') void openPrize(chosen)
    else RNBridge.jumpCouponRouter(couponType, androidLinkUrl)
  }

  return {
    handleToUse,
    dialog,
    coupon,
    message,
    /** A dialog stays open while its deposit is being made. */
    closeDialogs: () => !confirming.isRunning && closeDialogs(),
    isConfirming: confirming.isRunning,
    confirmAsNewcomer: () => void confirming.run(() => createOrder(coupon, true)),
  }
}
