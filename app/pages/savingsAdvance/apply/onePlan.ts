/*
 * Declares the route parameters of the target and fixed screens, and loads the fixed plan for
 * those that need it.
 */
import type { Navigation } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { tellRefusal } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { onAutoCheckKey } from 'app/utils'
import { FIXED_PLAN_TRANS_TYPE } from '../constants'
import { getPlanDetail } from '../fixedService'
import type { TargetOffer } from '../types'

export interface TargetProps {
  navigation: Navigation
  route: { params?: { tsId?: string; data?: TargetOffer } }
}

export interface FixedProps {
  navigation: Navigation
  /** `orderId` is the plan's id. */
  route: { params?: { orderId?: string; transType?: string; useLoading?: boolean } }
}

/** Loads the fixed plan in the route parameters. */
export function useFixedPlan(params: FixedProps['route']['params']) {
  const orderId = onAutoCheckKey('orderId', params) ?? ''
  // `||` also replaces an empty string, so the request does not go out with a blank type.
  const transType = onAutoCheckKey('transType', params) || FIXED_PLAN_TRANS_TYPE
  const plan = useLoad(() => getPlanDetail({ orderId, transType }).then(dataOr({})), {
    key: [orderId, transType],
    enabled: !!orderId,
    keepsFresh: true,
    onFailure: tellRefusal,
  })
  // The page's own loader shows only when the plan is loading and the host is not already covering
  // the screen, which avoids two loaders at once.
  const isBehindHost = useOpeningLoader(params, plan.isLoading)
  return { orderId, transType, plan, showsLoader: plan.isLoading && !isBehindHost }
}
