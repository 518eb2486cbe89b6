import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { PRODUCT_TYPE } from 'app/constants'
import { asReceived, dataOf, type ResponseEnvelope, toastFailure, useLoad } from 'app/request'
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

/** The rules of a borrow screen. Amounts are minor units. */
interface PlanRules<Request> {
  /** False until it is known that the member can borrow. */
  enabled: boolean
  maximum: number
  /** The first amount, if it is less than the maximum. */
  preset?: number | string
  productSubIdList?: number[]
  /**
   * The request that prices an amount, and whether that is the whole limit; undefined for an amount that cannot be
   * borrowed.
   */
  pricingOf(amount: number): { isAll: boolean; request: Request } | undefined
  ask(request: Request & DiscountWish): Promise<ResponseEnvelope<PlanReply>>
  /** Returns the plan to select, if any. `before` is the previous one. */
  choose(groups: Group[], before: RepaymentPlan | undefined, hasTyped: boolean): RepaymentPlan | undefined
  /** After an amount without plans, the previous plan is not selected again. */
  forgetsChoice?: boolean
  couponSheet: RefObject<DialogControls | null>
}

/** The plans for one amount. An amount that cannot be borrowed has no `reply`. */
interface Offer {
  amount: number
  groups: Group[]
  reply?: PlanReply
}

const NO_GROUPS: Group[] = []
const DISCOUNTED: number[] = [PRODUCT_TYPE.CASH, PRODUCT_TYPE.SHORT_CASH]

const tellUnanswered = (error: unknown) => toastFailure(error, reasonFor(error), RNBridge.showLongToast)

/**
 * The amount, its plans, the selected plan and its coupon. The old plans stay on screen while a new amount is being
 * priced. Only order `priced`: it is undefined until the plans belong to the amount in the field.
 */
export function useBorrowPlans<Request extends object>(rules: PlanRules<Request>) {
  const { enabled, maximum, preset, productSubIdList, pricingOf, ask, choose, forgetsChoice, couponSheet } = rules
  /** Prices change every day. */
  const today = useToday()
  const [edit, setEdit] = useState<{ text: string; count: number }>()
  const [choice, setChoice] = useState<RepaymentPlan>()
  /** The coupon that the member has chosen; null for none. While it is undefined, the back-end applies one. */
  const [couponChoice, setCouponChoice] = useState<BorrowCoupon | null>()
  const [lastReply, setLastReply] = useState<PlanReply>()
  const [couponList, setCouponList] = useState<BorrowCoupon[]>([])
  const coupons = useOneAtATime()

  const text = edit?.text ?? centsToInputYuan(Math.min(floorMaxLoanAmt(preset) || maximum, maximum))
  const amount = inputYuanToCentsInt(text)
  const pricing = amount > 0 && isWholeStep(amount) ? pricingOf(amount) : undefined
  /** The discount is for members who ask for the whole limit, not for those who find it already filled in. */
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
    onData({ groups }) {
      const next = choose(groups, choice, !!edit)
      if (next || forgetsChoice) setChoice(next)
    },
  })

  const offer = load.data
  if (offer?.reply && offer.reply !== lastReply) setLastReply(offer.reply)
  const groups = offer?.groups ?? NO_GROUPS
  const plan = choose(groups, choice, !!edit)
  const isCurrent = offer?.amount === amount && !load.isLoading && !coupons.isRunning
  // The limit may have been lowered since the amount was priced.
  const priced: PricedLoan | undefined = pricing && isCurrent && plan ? { amount, plan, discount } : undefined

  /** The list is loaded once, for the plan that is selected at that moment. */
  async function queryCouponList() {
    if (!plan) return
    const list = couponList.length
      ? couponList
      : await coupons
          .run(() => behindHostLoader(async () => (await queryBorrowCouponList(asReceived(plan))).data ?? []))
          .catch(tellUnanswered)
    if (!list) return
    setCouponList(list)
    if (list.length) couponSheet.current?.show()
    else RNBridge.showShortToast('No coupons available')
  }

  /** Keeps the old coupon and plans until the new plans have loaded. */
  async function updateRepaymentPlanDataWithCoupon(coupon: BorrowCoupon | null) {
    if (!pricing) return
    const next = await coupons.run(() => behindHostLoader(() => queryRepaymentPlanData(coupon))).catch(tellUnanswered)
    if (!next) return
    setCouponChoice(coupon)
    load.setData(next)
  }

  const onChangeText = (typed: string) => setEdit(last => ({ text: typed, count: (last?.count ?? 0) + 1 }))

  /** Call this when the member returns from the checkout, so that the same loan cannot be ordered twice. */
  function startOver() {
    onChangeText('')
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
    /** The plans on screen belong to an earlier amount. */
    isStale: !isCurrent,
    isFirstLoad: !edit && load.isLoading,
    isLoading: load.isLoading,
    hasFailed: load.hasFailed && !load.isLoading,
    /** The back-end has no plan for an amount within the range. */
    hasNoPlans: isCurrent && !!pricing && !groups.some(group => group.plans.length),
    reload: load.reload,
    /** Kept while the amount cannot be borrowed. */
    lastReply,
    couponList,
    /** The member's coupon does not apply to this amount. */
    lacksCoupon: !!couponChoice && !!plan && !hasPlanCoupon(plan),
    lastCoupon: hasPlanCoupon(plan) ? plan?.coupon : undefined,
    queryCouponList,
    updateRepaymentPlanDataWithCoupon,
  }
}

export type BorrowPlans = ReturnType<typeof useBorrowPlans>
