import { pageRequest } from 'app/request'

/** The texts are the operator's own. */
export interface TariffPlan {
  tariffPlan?: string
  subscriptionId?: string
  /** In the corner of the card. */
  topRightText?: string
  desc?: string
  bonusOnAllRecharges?: string
  callRate?: string
}

interface TariffPlans {
  tariffPlanList?: TariffPlan[]
  /** The code to dial if the operator refuses to change the plan. */
  ussdNum?: string
}

export interface Migration {
  phone: string
  code: string
  tariffPlan: string
  subscriptionId: string
}

export const getTariffPlanList = (code: string) =>
  pageRequest<TariffPlans>({
    url: '/api/wavecord-gw-service/v2/operator/shareAirtime/getTariffPlanList',
    params: { code },
  })

export const confirmMigration = (record: Migration) =>
  pageRequest({
    url: '/api/wavecord-gw-service/v2/operator/shareAirtime/modifyTariffPlan',
    method: 'post',
    data: record,
    hideErrorToast: true,
  })
