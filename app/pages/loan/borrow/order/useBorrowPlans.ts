import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { PRODUCT_TYPE } from 'app/constants'
import { dataOf, type ResponseEnvelope, toastFailure, useLoad } from 'app/request'
import { useOneAtATime, useToday } from 'app/utils'
import { type RefObject, useState } from 'react'
import type { DialogControls } from '../../components/useDialog'
import { reasonFor } from '../../shared/failures'
import { TYPING_PAUSE } from '../constants'
import {
  type BorrowCoupon,
  type DiscountWish,
  type PlanReply,
  queryBorrowAllDiscountConfig,
  queryBorrowCouponList,
  type RepaymentPlan,
} from '../service'
import { centsToInputYuan, floorMaxLoanAmt, inputYuanToCentsInt, isWholeStep } from './amounts'
import type { PricedLoan } from './order'
import { type Group, groupsOf, hasPlanCoupon } from './plans'

/** What differs between the two borrow screens. Amounts are minor units. */
interface PlanRules<Request> {
  /** Nothing is asked before the member is known to be able to borrow. */
  enabled: boolean
  maximum: number
  /** The first amount, if it is less than the maximum. */
  preset?: number | string
  productSubIdList?: number[]
  /** By which accounts an amount is priced, and whether it is a whole limit. Nothing for one that cannot be borrowed. */
  pricingOf(amount: number): { isAll: boolean; request: Request } | undefined
  ask(request: Request & DiscountWish): Promise<ResponseEnvelope<PlanReply>>
  /** Gives one of the plans of `groups`, or none. */
  choose(groups: Group[], before?: RepaymentPlan): RepaymentPlan | undefined
  /** After an amount that cannot be borrowed the choice begins anew. */
  forgetsChoice?: boolean
  couponSheet: RefObject<DialogControls | null>
}

/** The answer to one amount. One that cannot be borrowed has no reply. */
interface Offer {
  amount: number
  groups: Group[]
  reply?: PlanReply
}

const NO_GROUPS: Group[] = []
const DISCOUNTED: number[] = [PRODUCT_TYPE.CASH, PRODUCT_TYPE.SHORT_CASH]

const tellUnanswered = (error: unknown) => toastFailure(error, reasonFor(error), RNBridge.showLongToast)

/**
 * The amount, its plans, the chosen one and its coupon. While a new amount is priced the old plans stay on the screen;
 * only `priced` may be ordered, and it is there only while the plans are those of the amount in the field.
 */
export function useBorrowPlans<Request extends object>(rules: PlanRules<Request>) {
  const { enabled, maximum, preset, productSubIdList, pricingOf, ask, choose, forgetsChoice, couponSheet } = rules
  /** What a loan costs is worked out by the day. */
  const today = useToday()
  const [edit, setEdit] = useState<{ text: string; count: number }>()
  const [choice, setChoice] = useState<RepaymentPlan>()
  /** What the member has said of coupons: null is none. Until then the back-end applies one. */
  const [couponChoice, setCouponChoice] = useState<BorrowCoupon | null>()
  const [lastReply, setLastReply] = useState<PlanReply>()
  const [couponList, setCouponList] = useState<BorrowCoupon[]>([])
  const coupons = useOneAtATime()

  const text = edit?.text ?? centsToInputYuan(Math.min(floorMaxLoanAmt(preset) || maximum, maximum))
  const amount = inputYuanToCentsInt(text)
  const pricing = amount > 0 && isWholeStep(amount) ? pricingOf(amount) : undefined
  /** The discount is for asking for the whole limit, not for finding it in the field. */
  const isAll = !!edit && !!pricing?.isAll

  const discountedProduct = productSubIdList?.find(id => DISCOUNTED.includes(id))
  const { data: discount } = useLoad(() => queryBorrowAllDiscountConfig(discountedProduct).then(dataOf), { enabled })

  const earnsDiscount = isAll && !!discount?.ifMatchTag

  async function queryRepaymentPlanData(coupon = couponChoice): Promise<Offer> {
    if (!pricing) return { amount, groups: NO_GROUPS }
    const wish = coupon !== undefined && { couponId: coupon?.couponId, ifUseCoupon: !!coupon }
    const reply = dataOf(await ask({ ...pricing.request, ifUseBorrowAllDiscount: earnsDiscount && !coupon, ...wish }))
    return { amount, reply, groups: groupsOf(reply, amount) }
  }

  const load = useLoad(() => queryRepaymentPlanData(), {
    enabled,
    key: [text, edit?.count, pricing?.request, earnsDiscount, today],
    keepsFresh: true,
    delay: edit ? TYPING_PAUSE : 0,
    keepsPrevious: true,
    onData({ reply, groups }) {
      if (reply || forgetsChoice) setChoice(choose(groups, choice))
    },
  })

  const offer = load.data
  if (offer?.reply && offer.reply !== lastReply) setLastReply(offer.reply)
  const groups = offer?.groups ?? NO_GROUPS
  const plan = choose(groups, choice)
  const isCurrent = offer?.amount === amount && !load.isLoading && !coupons.isRunning
  // The limit may have fallen since the amount was priced.
  const priced: PricedLoan | undefined = pricing && isCurrent && plan ? { amount, plan, discount } : undefined

  /** The list is read once, for the plan of that moment. */
  async function queryCouponList() {
    if (!plan) return
    const list = couponList.length
      ? couponList
      : await coupons
          .run(() => behindHostLoader(async () => (await queryBorrowCouponList(plan)).data ?? []))
          .catch(tellUnanswered)
    if (!list) return
    setCouponList(list)
    if (list.length) couponSheet.current?.show()
    else RNBridge.showShortToast('No coupons available')
  }

  /** Nothing changes until the plans have come back with the coupon, or without. */
  async function updateRepaymentPlanDataWithCoupon(coupon: BorrowCoupon | null) {
    if (!pricing) return
    const next = await coupons.run(() => behindHostLoader(() => queryRepaymentPlanData(coupon))).catch(tellUnanswered)
    if (!next) return
    setCouponChoice(coupon)
    load.setData(next)
  }

  const onChangeText = (typed: string) => setEdit(last => ({ text: typed, count: (last?.count ?? 0) + 1 }))

  /** For who is back from the checkout: nothing is left with which to take the same loan twice. */
  function startOver() {
    onChangeText('')
    setChoice(undefined)
    setCouponChoice(undefined)
    setCouponList([])
  }

  return {
    text,
    onChangeText,
    startOver,
    fillAll: () => onChangeText(centsToInputYuan(maximum)),
    isAll,
    isValid: !!pricing,
    discount,
    groups,
    plan,
    choosePlan: setChoice,
    priced,
    /** The plans on the screen are those of an earlier amount. */
    isStale: !isCurrent,
    isFirstLoad: !edit && load.isLoading,
    isLoading: load.isLoading,
    hasFailed: load.hasFailed && !load.isLoading,
    /** The back-end has no plan for an amount within the range. */
    hasNoPlans: isCurrent && !!pricing && !groups.some(group => group.plans.length),
    reload: load.reload,
    /** It outlasts amounts that cannot be borrowed. */
    lastReply,
    couponList,
    /** The member's coupon is not for this amount. */
    lacksCoupon: !!couponChoice && !!plan && !hasPlanCoupon(plan),
    lastCoupon: hasPlanCoupon(plan) ? plan?.coupon : undefined,
    queryCouponList,
    updateRepaymentPlanDataWithCoupon,
  }
}

export type BorrowPlans = ReturnType<typeof useBorrowPlans>
