import { pageRequest } from 'app/request'

/** Texts as the operator writes them. */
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
  /** Dialled when the operator refuses to move the line. */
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
