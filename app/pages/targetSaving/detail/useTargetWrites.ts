import RNBridge, { type Navigation } from 'app/bridge'
import { CashierShowExtra, openNewCashier } from 'app/bridge/cashier'
import { getBridgeParams } from 'app/bridge/commands'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { tellRefusal } from 'app/components/savings'
import { isIOS, nn_str, ok_str, usePause } from 'app/utils'
import { Toast } from 'design-kit'
import { TOP_UP, TRY_LATER } from '../constants'
import { payoutName } from '../model'
import { cancelTarget, createTopUpOrder, joinStrictMode, updatePayOut, updateTargetPic } from '../service'
import type { PayoutCode } from '../types'

interface Options {
  navigation: Navigation
  tsId: string
  /** The toast after a target was locked. */
  lockedText: string
  /** The back-end needs this time until the detail shows the lock, in ms. */
  lockDelay: number
  /** Marks the detail and the activities as stale. */
  doubt: () => void
  refresh: () => unknown
}

/** A sheet needs this time to close, in ms. No other window can open before. */
const SHEET_LEAVES = 425

const CAMERA = 0
const ALBUM = 1

/** Resolves with the address of the uploaded picture, or with an empty text. */
async function pickImage(row: number) {
  const type = !isIOS() && row === 1 ? CAMERA : ALBUM
  const upload = getBridgeParams('photo', 'upload', { type, number: 1, private: false, maxLength: 1_048_576 })
  const reply = await RNBridge.nativeBridge(upload).catch(() => undefined)
  return isIOS() ? nn_str(reply?.entry) : ok_str(reply, 'entry.photoUrl')
}

/** The changes that a detail page can make to its target, one at a time. None of them rejects. */
export function useTargetWrites({ navigation, tsId, lockedText, lockDelay, doubt, refresh }: Options) {
  const pause = usePause()
  const { pay, run } = useCheckout({
    // Nothing to do: the sheet has closed, and the target reloads.
    onReturn: () => {},
    onResult: ({ orderNo }) =>
      navigation.navigate('TargetSavingTransResult', { transType: TOP_UP.transType, orderId: orderNo }),
  })

  const onCashierPay = (orderId: string, principal: number, productRate?: string) => {
    const lines = productRate ? [CashierShowExtra('Interest Rate', `${productRate} p.a.`)] : []
    openNewCashier(principal, orderId, TOP_UP.transType, '', lines, { subTransType: TOP_UP.subTransType })
  }

  const onCreateOrder = async (principal: number) => {
    await pause(SHEET_LEAVES)
    const { data } = await withBlockingLoader(() => createTopUpOrder({ tsId, principal, isBlackBox: true }))
    doubt()
    return { orderNo: data?.orderId, open: (orderNo: string) => onCashierPay(orderNo, principal, data?.productRate) }
  }

  const keepSavingOp = async (payoutOptionType: PayoutCode) => {
    const { data } = await withBlockingLoader(() => updatePayOut({ tsId, payoutOptionType }))
    if (!data) return RNBridge.showShortToast(TRY_LATER)
    const told = `Your payout amount will be saved in ${payoutName(payoutOptionType)}. You can click Payout Preference or Settings to edit.`
    Toast.success({ content: data.payOutSettingDesc || told })
  }

  const onCancelConfirm = async () => {
    await withBlockingLoader(() => cancelTarget({ tsId }))
    Toast.success({ content: 'Target cancelled successfully!' })
  }

  const joinStrictModeOp = async () => {
    const { data } = await withBlockingLoader(() => joinStrictMode({ tsId }))
    RNBridge.showShortToast(data ? lockedText : TRY_LATER)
  }

  const updateTargetPicOp = async (row: number) => {
    const targetPic = await pickImage(row)
    if (!targetPic) return
    const { data } = await updateTargetPic({ tsId, targetPic })
    if (data) RNBridge.showShortToast('Target picture updated successfully')
  }

  const tell = (error: unknown) => tellRefusal(error, TRY_LATER)
  /** Reloads the target after every change, even a failed one: a change without a reply may have been made. */
  const change = async (work: () => Promise<unknown>, delay = 0) => {
    await run(work).catch(tell)
    doubt()
    await pause(delay)
    refresh()
  }
  return {
    /** In minor units. */
    topUp: (principal: number) => void pay(() => onCreateOrder(principal)).catch(tell),
    setPayout: (option: PayoutCode) => void change(() => keepSavingOp(option)),
    cancel: () => void change(onCancelConfirm, 200),
    lock: () => void change(joinStrictModeOp, lockDelay),
    /** `row` is the row of the photo sheet, from 1. */
    changePicture: (row: number) => void change(() => withBlockingLoader(() => updateTargetPicOp(row))),
  }
}
