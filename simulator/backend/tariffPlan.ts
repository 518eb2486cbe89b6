/*
 * Lists the tariff plans of a mobile operator and answers a request to change to one. Nothing is
 * stored, so a change that succeeds does not show in a later query.
 */
import type { Migration, TariffPlan } from 'app/pages/bills/tariffPlan/service'
import type { Pages } from '.'
import { fail, get, ok, post } from './reply'

const OPERATOR = '/api/wavecord-gw-service/v2/operator/shareAirtime'

/** Only lines without borrowed airtime can change to this plan. */
const STRICT_PLAN = 'WC-PULSE-21'

const tariffPlanList: TariffPlan[] = [
  {
    tariffPlan: 'Wavecord Share',
    subscriptionId: 'WC-SHARE-04',
    topRightText: 'Recommended',
    desc: 'Send airtime from this line as often as you like. No monthly fee.',
    bonusOnAllRecharges: '10% bonus',
    callRate: '15.36k/s',
  },
  {
    tariffPlan: 'Wavecord Pulse',
    subscriptionId: STRICT_PLAN,
    topRightText: 'For students',
    desc: 'Night browsing from midnight to 5 am, and free minutes among ten friends.',
    bonusOnAllRecharges: '500MB weekly',
    callRate: '13.8k/s',
  },
  {
    tariffPlan: 'Wavecord Trader Plus',
    subscriptionId: 'WC-TRADE-11',
    topRightText: 'All day',
    desc: 'One rate to all networks, for people who call customers all day.',
    bonusOnAllRecharges: '5% bonus',
    callRate: '11k/s',
  },
]

/**
 * The outcome depends on the chosen plan alone: the strict one is refused with code 34000060 each
 * time, which lets the app show its message for borrowed airtime. Any other id succeeds, even one
 * that is not in the list.
 */
export const handlers = [
  get(`${OPERATOR}/getTariffPlanList`, () => ok({ tariffPlanList, ussdNum: '*348*1#' })),
  post<Migration>(`${OPERATOR}/modifyTariffPlan`, ({ body }) =>
    body.subscriptionId === STRICT_PLAN
      ? fail('34000060', 'You have borrowed airtime on this line. Pay it back by USSD, then change your plan.')
      : ok(),
  ),
]

export const pages: Pages = { RechargeToCashTariffPlanPage: { phone: '08031647725', code: 'A2C-7725' } }
