import { getMemberId } from 'app/bridge'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { onPayResult } from 'app/bridge/notices'
import { TRANS_TYPE } from 'app/constants'
import { failureOf, isLeftToHost, toastFailure } from 'app/request'
import { nn_str, useOneAtATime, usePause } from 'app/utils'
import { Toast, useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Alert } from 'react-native'
import { checkForm, chooseSite, type DepositForm, emptyForm, fillForm, isSameSite, limitsOf, orderOf } from './form'
import {
  type BettingBiller,
  type BettingBillerLists,
  type BettingHome,
  type BettingHomeInfo,
  type BettingOrderRequest,
  type BettingPaymentItem,
  claimBettingCoupon,
  createBettingOrder,
  getBettingBillerList,
  getBettingPromotion,
  getPaymentItemList,
  queryBettingDiscount,
  queryBettingHomeInfo,
  queryOptionsAmount,
  queryRecentItem,
  queryUserID,
} from './service'
import { useTask } from './useTask'

/** The account on the site seems to be somebody else's. */
const CONFIRM_USER_ID = 'BET00001'
/** The site takes whole hundreds of naira alone. */
const ADJUST_AMOUNT = 'A000009'
const HUNDRED_NAIRA = 100_00

const toast = (content: string) => Toast.middle({ content })
const tell = (error: unknown, fallback: string) => toastFailure(error, fallback, toast)
const ignore = () => {}

const NO_ORDER = 'Create order failed'

/** A refusal, or a request that got no usable reply. */
interface Failure {
  respCode?: string
  respMsg?: string
  response?: { respCode?: string }
}

interface BettingDepositOptions {
  /** Gets the amount in minor units, and at the end what was ordered. */
  onOrderCreated: (
    orderNo: string,
    amount: number,
    calculationExtInfo: string | undefined,
    request: BettingOrderRequest,
  ) => void
}

/** The deposit form, and all that it asks of the back-end. */
export function useBettingDeposit({ onOrderCreated }: BettingDepositOptions) {
  const { run, ...task } = useTask()
  const payment = useOneAtATime()
  const pause = usePause()
  const [homeInfo, setHomeInfo] = useState<BettingHomeInfo>({})
  const [billerLists, setBillerLists] = useState<BettingBillerLists>()
  const [form, setForm] = useState(emptyForm)
  const latestForm = useLatest(form)
  const change = (changes: Partial<DepositForm>) => setForm(current => ({ ...current, ...changes }))

  const depositLimits = limitsOf(homeInfo.bettingHome?.amtLimit)
  const limits = {
    minAmount: Math.max(depositLimits.minAmount, form.itemLimits.minAmount),
    maxAmount: Math.min(depositLimits.maxAmount, form.itemLimits.maxAmount),
  }

  /** Takes over what a late reply tells of a site, as long as that site is still the chosen one. */
  const learn = (biller: BettingBiller, changesOf: (form: DepositForm) => Partial<DepositForm>) =>
    setForm(current => (isSameSite(biller, current.biller) ? { ...current, ...changesOf(current) } : current))

  /** The preset amounts of an item, and the user's account, unless one has been entered. */
  function loadItemDetails(biller: BettingBiller, item: BettingPaymentItem | null | undefined) {
    const { billerId } = biller
    const itemId = item?.paymentItemId
    if (!billerId || !itemId) return
    const learnOfItem = (changesOf: (form: DepositForm) => Partial<DepositForm>) =>
      learn(biller, current => (current.item?.paymentItemId === itemId ? changesOf(current) : {}))
    queryOptionsAmount(billerId, itemId).then(
      ({ data }) => data?.length && learnOfItem(() => ({ amountOptions: data })),
      ignore,
    )
    queryUserID(billerId, itemId).then(
      ({ data }) =>
        learnOfItem(({ userId, isUserIdTyped }) => (userId || isUserIdTyped ? {} : { userId: nn_str(data) })),
      ignore,
    )
  }

  function showHome(info: BettingHomeInfo, home: BettingHome) {
    setHomeInfo(info)
    setForm(current => fillForm(current, home))
    const { defaultBiller, defaultItem, itemCount = 0 } = home
    if (!defaultBiller?.billerId) return
    loadItemDetails(defaultBiller, defaultItem)
    if (itemCount > 1) {
      getPaymentItemList(defaultBiller.billerId).then(
        ({ data }) => learn(defaultBiller, () => ({ items: data ?? [] })),
        ignore,
      )
    }
  }

  /** Gives nothing when the task has failed, and tells why. */
  const attempt = <Result>(task: () => Promise<Result>, failure: string) =>
    run(task).catch((error: unknown) => {
      tell(error, failure)
      return undefined
    })

  async function loadHomeInfo(onLoaded?: () => void) {
    const reply = await attempt(queryBettingHomeInfo, 'Failed to load home info')
    if (!reply) return
    if (reply.data?.bettingHome) showHome(reply.data, reply.data.bettingHome)
    onLoaded?.()
  }
  const start = useEffectEvent(() => void loadHomeInfo())
  useEffect(() => start(), [])

  // A deposit changes the history among the lists.
  useEffect(() => onPayResult(() => setBillerLists(undefined)), [])

  /** Gives whether there is a list to choose from. */
  async function loadBillerLists() {
    if (billerLists) return true
    const reply = await attempt(getBettingBillerList, 'Failed to load betting sites')
    if (reply) setBillerLists(reply.data ?? {})
    return !!reply
  }

  /** The site changes together with its items: until they are there, the form keeps the site that it has. */
  async function selectBiller(biller: BettingBiller) {
    const { billerId = '', customerId } = biller
    if (isSameSite(biller, form.biller) && !customerId) return
    const replies = await attempt(
      () => Promise.all([getPaymentItemList(billerId), queryRecentItem({ billerId }).catch(() => undefined)]),
      'Failed to load this betting site',
    )
    if (!replies) return
    const [{ data }, recent] = replies
    const items = data ?? []
    const recentId = recent?.data?.paymentItemId
    const item = items.find(({ paymentItemId }) => recentId && paymentItemId === recentId) ?? items[0]
    setForm(current => chooseSite(current, biller, items, item))
    loadItemDetails(biller, item)
    queryBettingDiscount(billerId).then(({ data }) => {
      const { userIdTips, amountTip } = data ?? {}
      learn(biller, current => ({ biller: { ...current.biller, userIdTips, amountTip } }))
    }, ignore)
  }

  function selectItem(itemId: string) {
    const item = form.items.find(({ paymentItemId }) => paymentItemId === itemId)
    if (!item || !form.biller || item.paymentItemId === form.item?.paymentItemId) return
    change({ item, itemLimits: limitsOf(item), amountOptions: [] })
    loadItemDetails(form.biller, item)
  }

  const submitBettingOrder = (request: BettingOrderRequest) =>
    payment.run(async () => {
      const reply = await run(() => createBettingOrder(request)).catch((error: unknown) => {
        answerRefusal(error, request)
        return undefined
      })
      if (!reply) return
      const { orderNo, calculationExtInfo, validateCustomerResp } = reply.data ?? {}
      if (validateCustomerResp?.exists === false) return change({ userIdError: 'User ID is invalid' })
      change({ amountError: '', userIdError: '' })
      if (!orderNo) return toast(NO_ORDER)
      onOrderCreated(orderNo, request.businessAmount, calculationExtInfo, request)
      await pause(CHECKOUT_COMES)
    })

  function answerRefusal(error: unknown, request: BettingOrderRequest) {
    if (isLeftToHost(error)) return
    const failure = failureOf(error) as Failure
    const code = failure.respCode || failure.response?.respCode
    const message = failure.respMsg || NO_ORDER
    const ask = (title: string, onContinue: () => void) =>
      Alert.alert(title, message, [
        { text: 'Change', style: 'cancel' },
        { text: 'Continue', onPress: onContinue },
      ])
    if (code === CONFIRM_USER_ID) {
      ask('Confirm User ID', () => void submitBettingOrder({ ...request, verifyPhone: false }))
    } else if (code === ADJUST_AMOUNT) {
      ask('Adjust Amount', () => {
        const businessAmount = Math.floor(request.businessAmount / HUNDRED_NAIRA) * HUNDRED_NAIRA
        if (businessAmount <= 0) return void toast('Please enter a valid amount')
        change({ amount: String(businessAmount) })
        void submitBettingOrder({ ...request, businessAmount })
      })
    } else toast(message)
  }

  function pay() {
    const errors = checkForm(form, limits)
    change(errors)
    if (Object.values(errors).every(error => !error)) void submitBettingOrder(orderOf(form))
  }

  async function claimCoupon() {
    const reply = await attempt(async () => {
      const { data } = await getBettingPromotion(TRANS_TYPE.BETTING)
      return claimBettingCoupon(data?.claimId ?? '', getMemberId())
    }, 'Failed to claim the coupon')
    // The reloaded page has the claimed coupon; the form stays as the user has filled it in.
    if (reply) await loadHomeInfo(() => setForm(latestForm.current))
  }

  return {
    ...task,
    isPaying: payment.isRunning,
    homeInfo,
    billerLists,
    loadBillerLists,
    form,
    limits,
    selectBiller,
    selectItem,
    setUserId: (userId: string) => change({ userId, isUserIdTyped: true, userIdError: '' }),
    setAmount: (amount: string) => change({ amount, amountError: '' }),
    pay,
    claimCoupon,
  }
}
