/*
 * Holds the state of the deposit form and runs its requests. The home data fills the form first; a
 * site chosen later replaces all but the amount, once its items have loaded. What the page shows
 * is computed on each render from the form and the loaded data, and `pay` checks and orders
 * exactly that. Answers can arrive after the user has moved on, so the updates for the home data
 * and the items look at the current form before they write. Two kinds of refused order lead to a
 * dialog that can send the request again with one change.
 */
import { withPageLoading } from 'app/bridge/hostLoader'
import { useSight } from 'app/bridge/sight'
import { useCheckout } from 'app/bridge/useCheckout'
import { getMemberId } from 'app/bridge/user'
import { TRANS_TYPE } from 'app/constants'
import { dataOf, dataOr, failureOf, listIn, toastFailure, useLoad } from 'app/request'
import { nn_str, useOneAtATime } from 'app/utils'
import { Toast } from 'design-kit'
import { useState } from 'react'
import { Alert } from 'react-native'
import { useAsked } from '../useAsked'
import { listsIn } from './billers'
import { checkForm, chooseSite, type DepositForm, emptyForm, fillForm, isSameSite, limitsOf, orderOf } from './form'
import {
  type BettingBiller,
  type BettingBillerLists,
  type BettingHomeInfo,
  type BettingOrderRequest,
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

/** The account on the site seems to belong to somebody else. */
const CONFIRM_USER_ID = 'BET00001'
/** The site only accepts whole hundreds of naira. */
const ADJUST_AMOUNT = 'A000009'
/**
 * In minor units, with the digits grouped as naira and kobo.
 */
const HUNDRED_NAIRA = 100_00

const toast = (content: string) => Toast.middle({ content })
const tell = (error: unknown, fallback: string) => toastFailure(error, fallback, toast)

/** A refusal, or a request without a usable reply. */
interface Failure {
  respCode?: string
  respMsg?: string
  /**
   * The code can be on the error itself or in here; `answerRefusal` looks in that order.
   */
  response?: { respCode?: string }
}

interface BettingDepositOptions {
  /** Called with the amount in minor units, and with the ordered item. */
  onOrderCreated: (
    orderNo: string,
    amount: number,
    calculationExtInfo: string | undefined,
    request: BettingOrderRequest,
  ) => void
}

const queryItems = async (billerId: string) => listIn((await getPaymentItemList(billerId)).data) ?? []

/** The payment items of a site. At first the item of the last payment is selected, or else the first one. */
async function readItems({ billerId = '' }: BettingBiller) {
  // Both requests run side by side, but only the items are essential. If the last payment cannot
  // be read, the first item is selected instead.
  const [items, recent] = await Promise.all([
    queryItems(billerId),
    queryRecentItem({ billerId }).catch(() => undefined),
  ])
  const recentId = recent?.data?.paymentItemId
  // Without the test of `recentId`, an item without an id would match a missing last payment. For
  // items A1 and A2, a last payment to A2 selects A2, and one to an unknown A9 selects A1.
  return { items, first: items.find(({ paymentItemId }) => recentId && paymentItemId === recentId) ?? items[0] }
}

/** The state of the deposit form, and its requests. */
export function useBettingDeposit({ onOrderCreated }: BettingDepositOptions) {
  const screen = useSight()
  const claim = useOneAtATime()
  const checkout = useCheckout({
    onReturn(outcome) {
      // After a failure the amount stays for another attempt.
      if (outcome !== 'failed') change({ amount: '' })
      // A deposit changes the history in the lists.
      setBillerLists(undefined)
    },
  })
  const [homeInfo, setHomeInfo] = useState<BettingHomeInfo>({})
  const [form, setForm] = useState(emptyForm)
  // Merges into the current form and not the rendered one, so that a change made after an `await`
  // does not undo others.
  const change = (changes: Partial<DepositForm>) => setForm(current => ({ ...current, ...changes }))

  const { isLoading: isHomeLoading, refresh: loadHomeInfo } = useLoad(queryBettingHomeInfo, {
    keepsFresh: true,
    onData({ data }) {
      const bettingHome = data?.bettingHome
      if (!bettingHome) return
      setHomeInfo(data)
      // A reload, for example of the coupon, does not overwrite what the user has selected meanwhile.
      setForm(current => (current.biller ? current : fillForm(current, bettingHome)))
    },
    // Once there is home data, a failed reload stays silent and the page keeps what it has.
    onFailure: error => !homeInfo.bettingHome && tell(error, 'Failed to load home info'),
  })
  const { bettingHome } = homeInfo

  const { biller, item } = form
  const isDefaultSite = isSameSite(biller, bettingHome?.defaultBiller ?? null)
  const hasSeveralItems = (bettingHome?.itemCount ?? 0) > 1
  const billerId = biller?.billerId ?? ''
  const itemId = item?.paymentItemId ?? ''
  const ofItem = { key: [billerId, itemId], enabled: !!billerId && !!itemId }
  const amounts = useLoad(() => queryOptionsAmount(billerId, itemId).then(dataOr([])).then(listIn), ofItem)
  const account = useLoad(() => queryUserID(billerId, itemId), ofItem)
  // Loads the items for a site that came with the home data, since `chooseSite` already brings
  // them for the others. If that site has one item and it is selected, there is nothing to choose
  // and no request.
  useLoad(() => queryItems(billerId), {
    key: billerId,
    enabled: !!billerId && !form.items.length && (hasSeveralItems || !itemId),
    keepsFresh: true,
    onData: items =>
      setForm(current => {
        // Another site may have been selected since the last render.
        if (!isSameSite(current.biller, biller)) return current
        return { ...current, items, item: current.item?.paymentItemId ? current.item : (items[0] ?? null) }
      }),
  })
  const tips = useLoad(() => queryBettingDiscount(billerId).then(dataOr({})), {
    key: billerId,
    enabled: !!billerId && !biller?.userIdTips && !biller?.amountTip && (!isDefaultSite || hasSeveralItems),
  })

  // The amounts in the home data belong to the default item of the default site. They fill in for
  // that item while its own list is loading or empty, and must not appear for another one.
  const firstAmounts = isDefaultSite && itemId === bettingHome?.defaultItem?.paymentItemId && bettingHome?.amountList
  // An undefined `userId` shows the known account. A field that the user has emptied holds an
  // empty text, which `??` keeps, so the known account does not come back.
  const shown = {
    ...form,
    userId: form.userId ?? nn_str(account.data?.data),
    amountOptions: amounts.data?.length ? amounts.data : firstAmounts || [],
    userIdTips: biller?.userIdTips || tips.data?.userIdTips,
    amountTip: biller?.amountTip || tips.data?.amountTip,
  }

  const depositLimits = limitsOf(bettingHome?.amtLimit)
  const itemLimits = limitsOf(item ?? undefined)
  // Both ranges apply, so the narrower bound wins: 10000 to 5000000 together with an item's
  // minimum of 50000 gives 50000 to 5000000.
  const limits = {
    minAmount: Math.max(depositLimits.minAmount, itemLimits.minAmount),
    maxAmount: Math.min(depositLimits.maxAmount, itemLimits.maxAmount),
  }

  // Wanting the list and having its data are separate, so that it opens only when both are true
  // and loaded data serves the next opening.
  const [isListWanted, setIsListWanted] = useState(false)
  const [billerLists, setBillerLists] = useState<BettingBillerLists>()
  const lists = useLoad(() => getBettingBillerList().then(dataOf).then(listsIn), {
    enabled: isListWanted && !billerLists,
    onData: setBillerLists,
    onFailure(error) {
      tell(error, 'Failed to load betting sites')
      // Without this the next press would change nothing, and the request would not start again.
      setIsListWanted(false)
    },
  })

  /** The site changes together with its items. The form keeps the old site until they have loaded. */
  const site = useAsked(readItems, {
    onAnswer: ({ items, first }, chosen) => setForm(current => chooseSite(current, chosen, items, first)),
    onFailure: error => tell(error, 'Failed to load this betting site'),
  })

  // Stores the shown account in the form, because the new item starts another account request and
  // the field could be empty until the answer.
  function selectItem(itemId: string) {
    const chosen = form.items.find(({ paymentItemId }) => paymentItemId === itemId)
    // The known account is the same for all items.
    if (chosen) change({ item: chosen, userId: shown.userId || form.userId })
  }

  // Sends the given request without reading the form again, so that `answerRefusal` can repeat it
  // with one field changed.
  const submitBettingOrder = (request: BettingOrderRequest) =>
    void checkout
      .pay(async () => {
        // The failed press loads the items again.
        if (!request.paymentItemId) throw new Error('The site has no item')
        const { data } = await withPageLoading(() => createBettingOrder(request))
        // Only an explicit `false` stops here, and then no order is opened.
        if (data?.validateCustomerResp?.exists === false) return void change({ userIdError: 'User ID is invalid' })
        change({ amountError: '', userIdError: '' })
        const { calculationExtInfo } = data ?? {}
        return {
          orderNo: data?.orderNo,
          open: orderNo => onOrderCreated(orderNo, request.businessAmount, calculationExtInfo, request),
        }
      })
      .catch(error => answerRefusal(error, request))

  function answerRefusal(error: unknown, request: BettingOrderRequest) {
    const failure = failureOf(error) as Failure
    const code = failure.respCode || failure.response?.respCode
    const ask = async (title: string, onContinue: () => void) => {
      await screen.untilInFront()
      Alert.alert(title, failure.respMsg || 'Create order failed', [
        { text: 'Change', style: 'cancel' },
        { text: 'Continue', onPress: onContinue },
      ])
    }
    if (code === CONFIRM_USER_ID) {
      void ask('Confirm User ID', () => submitBettingOrder({ ...request, verifyPhone: false }))
    } else if (code === ADJUST_AMOUNT) {
      void ask('Adjust Amount', () => {
        // Rounds down: 125050 becomes 120000, so ₦1,250.50 turns into ₦1,200. Anything below ₦100
        // becomes 0 and is not sent.
        const businessAmount = Math.floor(request.businessAmount / HUNDRED_NAIRA) * HUNDRED_NAIRA
        if (businessAmount <= 0) return void toast('Please enter a valid amount')
        change({ amount: String(businessAmount) })
        submitBettingOrder({ ...request, businessAmount })
      })
    } else tell(error, 'Create order failed')
  }

  function pay() {
    // Checking `form` would reject a known account that the user never typed. Storing all three
    // results also clears errors that no longer apply.
    const errors = checkForm(shown, limits)
    change(errors)
    if (Object.values(errors).every(error => !error)) submitBettingOrder(orderOf(shown))
  }

  // If the promotion cannot be read, neither the claim nor the reload runs.
  const claimCoupon = () =>
    void claim
      .run(async () => {
        const { data } = await getBettingPromotion(TRANS_TYPE.BETTING)
        // A claim without a reply may have been made nevertheless.
        await claimBettingCoupon(data?.claimId ?? '', getMemberId()).finally(loadHomeInfo)
      })
      .catch(error => tell(error, 'We could not confirm this. Please check your coupons.'))

  return {
    isLoading: isHomeLoading || claim.isRunning,
    isPaying: checkout.isRunning,
    homeInfo,
    billerLists,
    isListOpen: isListWanted && !!billerLists,
    openList: () => setIsListWanted(true),
    closeList: () => setIsListWanted(false),
    selectBiller(chosen: BettingBiller) {
      setIsListWanted(false)
      // Choosing the current site again only matters if the entry brings an account, which then
      // replaces the one in the form.
      if (chosen.customerId || !isSameSite(chosen, biller)) site.ask(chosen)
    },
    /** The list or the selected site is loading. */
    isChoosing: lists.isLoading || site.isAsking,
    giveUpChoosing() {
      setIsListWanted(false)
      site.ask()
    },
    form: shown,
    limits,
    selectItem,
    setUserId: (userId: string) => change({ userId, userIdError: '' }),
    setAmount: (amount: string) => change({ amount, amountError: '' }),
    pay,
    claimCoupon,
  }
}
