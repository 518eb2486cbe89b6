/*
 * Keeps the member's insurance policies and orders, and answers the requests to list, renew and
 * pay for them. `policy` builds a policy from a product, both for the seeds and for new orders.
 * `placeOrder` records an order and leaves the policies alone until the payment succeeds; then it
 * adds a policy or, for a renewal, extends the existing one. The handlers find a policy through
 * `withPolicy`, which gives one common reply when there is none. Other insurance modules place
 * their orders here too and read the same book.
 */
import { staticFile } from 'app/constants'
import type { Insured, Policy } from 'app/pages/insurance/types'
import { DAY } from 'app/utils'
import { rowsOfPage } from '../lists'
import { paymentOf, whenPaid } from '../payments'
import { fail, get, ok, post, remember } from '../reply'
import { categoryList, coversOf, premiumsOf, productOf } from './products'

export const MEMBER: Insured = {
  firstName: 'Chidinma',
  lastName: 'Okafor',
  gender: 0,
  birthDay: '1992-04-18',
  mobileNo: '08031647725',
  bvn: '22214560873',
  address: '14 Allen Avenue',
  email: 'chidinma.okafor@example.com',
}

type Held = Policy & { orderId: string; durationType: number; paidTerms: number; isAutoDebit: boolean }

function policy(orderId: string, code: string | undefined, more: Partial<Held>): Held {
  const { insuranceName, insuranceType, orgName, kind, premium } = productOf(code)
  const { effectDate = Date.now(), durationType = 1 } = more
  // The duration type is an index: 1 is 30 days, 2 is 91 and 3 is 365. An unknown type falls back
  // to 30.
  const expireDate = effectDate + ([0, 30, 91, 365][durationType] ?? 30) * DAY
  const isPeriodPay = code === 'lw_jkx_030'
  // `more` is spread last and wins over the defaults, even where it holds undefined. The number is
  // built from the kind and the digits of the order: INS1001 for a health product gives
  // KV/HE/1001.
  return {
    ...{ orderId, insuranceName, insuranceType, orgName, premium, effectDate, expireDate, durationType, isPeriodPay },
    insuranceCode: code,
    policyNo: `KV/${kind.slice(0, 2).toUpperCase()}/${orderId.slice(3)}`,
    policyStatus: 2,
    routerType: Number(isPeriodPay),
    renewalSwitch: kind === 'motor' ? undefined : 1,
    expectedRenewalTime: expireDate - 7 * DAY,
    policyUrl: kind === 'accident' ? '' : staticFile(`insurance/${orderId}.pdf`),
    email: MEMBER.email,
    paidTerms: 3,
    isAutoDebit: true,
    ...(kind === 'health' && { telemedicineNumber: '+2347000000001', telemedicineUrl: 'Hello, I need a doctor.' }),
    ...more,
  }
}

const RELATIVES = ['Adaeze Okafor', 'Obinna Okafor', 'Nkechi Eze', 'Ifeanyi Eze', 'Uche Nwosu']
/**
 * The codes repeat after five policies, and the insured person changes at the same point, so the
 * first 25 seeds have different pairs of product and person.
 */
const CODES = ['axa_jkx_001', 'lw_jkx_030', 'mb_sx_001', 'axa_ywx_018', 'nem_jkx_010']
/**
 * The shares add up to 100. A policy that takes just the first heir therefore shows 60.
 */
const HEIRS = [
  { firstName: 'Emeka', lastName: 'Okafor', relation: 'Spouse', percent: 60, mobileNo: '08052219043' },
  { firstName: 'Kamsi', lastName: 'Okafor', relation: 'Child', percent: 40 },
]

/** The first two will end soon; the last four have ended. */
const seeds = () =>
  Array.from({ length: 28 }, (_, index) => {
    const code = CODES[index % CODES.length]
    const isPast = index >= 24
    // Gives text for the indexes 0, 1 and 24 and false for the rest, which then get no reminder
    // fields.
    const reminder = isPast
      ? index === 24 && 'Expired. Renew to stay insured.'
      : index < 2 && 'Your cover ends in 4 days.'
    // The first two began 26 days ago and last 30, which leaves the 4 days of the reminder. Index
    // 24 began 72 days ago and so ended 42 days ago. The fifth policy has its end date removed,
    // for a policy that shows none.
    return policy(`INS${1001 + index}`, code, {
      insuredName: RELATIVES[Math.floor(index / 5) % RELATIVES.length],
      effectDate: Date.now() - (isPast ? index * 3 : index < 2 ? 26 : index) * DAY,
      policyStatus: isPast ? 3 : ([2, 2, 2, 2, 6, 1, 7][index] ?? 2),
      beneficiaryList: code === 'mb_sx_001' ? HEIRS : HEIRS.slice(0, Number(code === 'axa_ywx_018')),
      ...(index === 4 && { expireDate: undefined }),
      ...(reminder && { expireRemind: reminder, expireRemindButton: index === 1 ? 'Pay' : 'Renew' }),
    })
  })

interface Order {
  policy: Held
  paymentAmount: number
  /** For an order without a checkout, or for a phone under review. */
  status?: number
}

export const book = remember(() => ({ policies: seeds(), orders: {} as Record<string, Order> }))

/**
 * An expired policy, status 3, does not count, so the same person can buy the product again.
 */
export const holds = (code: string | undefined, insuredName?: string) =>
  book.policies.some(held => held.insuranceCode === code && held.insuredName === insuredName && held.policyStatus !== 3)

/** An order becomes a policy when it is paid, unless `onPaid` does something else. */
export function placeOrder(code: string | undefined, paymentAmount: number, more: Partial<Held>, onPaid?: () => void) {
  // Orders are not removed from the book, so their count gives a new number. The first one is
  // INS2001.
  const orderId = `INS${2001 + Object.keys(book.orders).length}`
  const bought = policy(orderId, code, { premium: paymentAmount, ...more })
  const take = onPaid ?? (() => book.policies.unshift(bought))
  // The order is stored before the payment is awaited, so its result can be requested meanwhile.
  // Without an amount there is no checkout: the status is 1 at once and `take` runs right away.
  book.orders[orderId] = { policy: bought, paymentAmount, status: paymentAmount ? undefined : 1 }
  if (paymentAmount) whenPaid(orderId, take)
  else take()
  return ok({ orderId, isNeedCashier: paymentAmount > 0, calculationExtInfo: '{"scene":"insurance"}' })
}

const NOT_FOUND = fail('14020001', 'The policy was not found')

function withPolicy(orderId: string | undefined, answer: (held: Held) => ReturnType<typeof ok>) {
  const held = book.policies.find(found => found.orderId === orderId)
  return held ? answer(held) : NOT_FOUND
}

/**
 * `Object.assign` returns the policy, which is truthy, so the expression goes on to the empty
 * success reply.
 */
const change = (orderId: string | undefined, fields: Partial<Held>) =>
  withPolicy(orderId, held => Object.assign(held, fields) && ok())

/**
 * The first premium option is the base and the one for the duration type is laid over it. If that
 * option does not exist, the spread adds nothing and the base remains.
 */
const renewalOf = ({ insuranceCode, durationType }: Held) => ({
  ...premiumsOf(insuranceCode)[0],
  ...premiumsOf(insuranceCode)[durationType - 1],
  renewalIndex: durationType,
})

function planOf({ premium, paidTerms, isAutoDebit, expireRemind }: Held) {
  // Term 3 begins 4 days from now, to match the reminder, and the terms are 30 days apart. After a
  // renewal raises `paidTerms` from 3 to 4, the next payment is due in 34 days.
  const termStart = (term: number) => Date.now() + ((term - 3) * 30 + 4) * DAY
  // A reminder makes the coming term visible as well: with three paid terms, the terms 0 to 3 show
  // their date and premium, without a reminder 0 to 2.
  return {
    premium,
    isAutoDebit,
    currentPeriodLastDesc: 'Pay by',
    currentPeriodLastTime: termStart(paidTerms),
    isShowPayNow: !!expireRemind,
    haveBeenPeriodNum: paidTerms,
    totalPeriodNum: 6,
    periodPlanDTOList: Array.from({ length: 6 }, (_, term) => ({
      premium,
      planBeginDate: termStart(term),
      planEndDate: termStart(term + 1) - DAY,
      showDateAndPremium: term < paidTerms + Number(!!expireRemind),
      planStatus: term === paidTerms ? 3 : 1,
    })),
  }
}

const TO_POLICIES = 'coreImpl/rn_host?rn_module_name=InsuranceHome&tabIndex=1'
export const POLICIES_LINKS = { androidJumpUrl: `arouter://${TO_POLICIES}`, iosJumpUrl: TO_POLICIES }

export const handlers = [
  get('/api/finance-insure-product/v1/insure/product/market', () => {
    // An expired policy can carry a reminder too, so the status is checked as well. The seeds give
    // 2; when none is left, the notice is null.
    const due = book.policies.filter(held => held.expireRemind && held.policyStatus === 2).length
    const title = due === 1 ? 'A policy ends soon' : `${due} policies end soon`
    return ok({
      categoryList,
      insureMember: due ? { title, desc: 'Keep your family covered', ...POLICIES_LINKS } : null,
    })
  }),
  post<{ pageNum: number; pageSize: number; type: number }>(
    '/api/finance-insure-product/v1/insure/order/policyList',
    ({ body: { pageNum = 1, pageSize = 20, type } }) => {
      // Type 2 asks for the expired policies; other values, or none, give the rest.
      const all = book.policies.filter(({ policyStatus }) => (policyStatus === 3) === (type === 2))
      return ok({ list: rowsOfPage(all, { pageNum, pageSize }) })
    },
  ),
  get('/api/finance-insure-product/v1/insure/order/policyDetail', ({ query }) =>
    withPolicy(query.orderId, held => ok({ ...held, insuranceCoversList: coversOf(held.insuranceCode) })),
  ),
  get('/api/finance-insure-product/v1/insure/order/cashierResultInfo', ({ query: { orderId = '' } }) => {
    const order = book.orders[orderId]
    if (!order) return NOT_FOUND
    // A status set on the order itself comes first. Otherwise the checkout decides, and a payment
    // without an outcome counts as running.
    const orderStatus = order.status ?? { paid: 1, refused: 2, running: 3 }[paymentOf(orderId) ?? 'running']
    return ok({ ...order.policy, orderStatus, paymentAmount: order.paymentAmount, durationNum: 1, payerAccountType: 1 })
  }),
  get('/api/finance-insure-product/v1/insure/renewal/preview', ({ query }) =>
    withPolicy(query.orderId, held => {
      const { insuranceCode, insuranceName, insuredName = '' } = held
      // The name is split at the space. An empty name gives an empty first name and no last name.
      const [firstName, lastName] = insuredName.split(' ')
      const insured = { firstName, lastName }
      return ok({
        insuranceCode,
        insuranceName,
        insured,
        premiumDTO: renewalOf(held),
        insuranceCoversList: coversOf(insuranceCode),
      })
    }),
  ),
  post<{ orderId: string; renewalSwitch: number }>(
    '/api/finance-insure-product/v1/insure/renewal/createOrder',
    ({ body }) =>
      withPolicy(body.orderId, held => {
        const { paymentAmount = 0, months = 1 } = renewalOf(held)
        // The new term starts at the old end or now, whichever is later. With 4 days left, one
        // month leads to 34 days from now; for an expired policy it leads to 30.
        const expireDate = Math.max(held.expireDate ?? 0, Date.now()) + months * 30 * DAY
        // The empty reminder also ends the notice on the market page and hides the button to pay
        // now.
        const renewed = {
          expireDate,
          policyStatus: 2,
          expireRemind: '',
          renewalSwitch: body.renewalSwitch,
          paidTerms: held.paidTerms + 1,
        }
        // The values are worked out when the order is placed but applied to the existing policy
        // when it is paid. Passing a function here keeps `placeOrder` from adding a second policy.
        return placeOrder(held.insuranceCode, paymentAmount, held, () => Object.assign(held, renewed))
      }),
  ),
  post<{ orderId: string; renewalSwitch: number }>(
    '/api/finance-insure-product/v1/insure/renewal/updateSwitch',
    ({ body }) => change(body.orderId, { renewalSwitch: body.renewalSwitch }),
  ),
  get('/api/finance-insure-product/v1/insure/period/planList', ({ query }) =>
    withPolicy(query.orderId, held => ok(planOf(held))),
  ),
  post<{ orderId: string; autoDebitSwitch: number }>(
    '/api/finance-insure-product/v1/insure/period/updateAutoDebitSwitch',
    ({ body }) => change(body.orderId, { isAutoDebit: body.autoDebitSwitch === 1 }),
  ),
]
