import { getAmountWithCurrency } from 'app/utils/money/amounts'
import type { Examples, Pages } from '.'
import { RIDE } from './history'
import { type Outcome, settlePayment } from './payments'
import { fail, get, ok, post, remember } from './reply'

/**
 * The payment code of a passenger, and the riders who scan it. In the browser a rider scans it at every fifth request,
 * each time with another result.
 */

const RIDER_COMES = import.meta.env.MODE === 'test' ? Number.POSITIVE_INFINITY : 5
/** How long a code is valid, and how long the server renews it automatically, in ms. */
const [CODE_LIFE, SESSION] = [30_000, 300_000]

let lastOrder = 2_406_180_040

const PROCESSING = 3
const OUTCOMES: Record<number, Outcome> = { 1: 'paid', 2: 'refused', [PROCESSING]: 'running' }

type Result = { orderStatus: number } & Partial<
  Record<'amount' | 'payAmount' | 'discountAmount' | 'orderFailType', number>
>

/** Each ride costs ₦700; amounts in kobo. It is added to the history, unless the passenger cancelled it. */
function order(result: Result, orderId = `ZB${++lastOrder}`) {
  const { amount = 70_000, payAmount = amount, discountAmount } = result
  const lines = [
    { key: 'Fare', value: getAmountWithCurrency(amount) },
    ...(discountAmount ? [{ key: 'Discount', value: `-${getAmountWithCurrency(discountAmount)}` }] : []),
  ]
  const outcome = OUTCOMES[result.orderStatus]
  if (outcome) settlePayment({ orderNo: orderId, transType: RIDE, amount: payAmount, lines }, outcome)
  return { qrCodeOrderDTO: { orderId, amount, ...result } }
}
type RideOrder = ReturnType<typeof order>['qrCodeOrderDTO']

const refuse = (title: string, desc: string) => ({ qrCodeDTO: { error: { title, desc, button: 'Got it' } } })

/** The possible results of a ride, by name. */
const endings = {
  discount: () => order({ orderStatus: 1, payAmount: 50_000, discountAmount: 20_000 }),
  plain: () => order({ orderStatus: 1, payAmount: 70_000 }),
  processing: () => order({ orderStatus: PROCESSING }),
  free: () => order({ orderStatus: 1, payAmount: 0, discountAmount: 70_000 }),
  balance: () => order({ orderStatus: 2, orderFailType: 1 }),
  failed: () => order({ orderStatus: 2, orderFailType: 9 }),
  /** Above the limit: the host asks for the PIN, and the next reply contains the result. */
  pin: () => ({
    payOrderResultDTO: { flag: true, orderData: { amount: 620_000, coupon: null } },
    checkPayOtherDTO: { payType: 'QR' },
  }),
  limit: () => refuse('Daily Limit Reached', 'You have reached your daily payment limit. Raise it in the settings.'),
  yourself: () => refuse('Invalid Payment', 'You cannot pay yourself. Ask the rider to scan the code.'),
  expired: () => ({ qrCodeDTO: { qrCodeStatus: 2 } }),
}
type Ending = keyof typeof endings
const names = Object.keys(endings) as Ending[]

const limits = (chosen: number | undefined, amounts: number[]) => [
  ...amounts.map(amount => ({
    amount: amount * 100,
    amountDesc: `₦${amount.toLocaleString('en')}`,
    set: amount * 100 === chosen,
  })),
  { amountDesc: 'No Setting', set: false },
]

/** The passenger's actions. Tests add the riders' scans: `zubi.rides.push('free')`. */
export const zubi = remember(() => ({
  authStatus: 1,
  singleLimit: 100_000 as number | undefined,
  dailyLimit: undefined as number | undefined,
  rides: [] as Ending[],
  /** The order whose result the layer has not acknowledged yet. It is in each reply, and no other order is. */
  unheard: undefined as RideOrder | undefined,
  /** The last reply repeated that order. */
  isRepeated: false,
  /** The result of the host's check of a payment. */
  checked: undefined as boolean | undefined,
  /** The interval between the layer's requests, in ms. */
  pollInterval: 3000,
  codes: 0,
  codeSince: 0,
  sessionSince: Date.now(),
  timesAsked: 0,
}))

function currentCode(forceNew?: boolean) {
  const now = Date.now()
  if (forceNew) zubi.sessionSince = now
  if (forceNew || now - zubi.codeSince > CODE_LIFE) {
    zubi.codes += 1
    zubi.codeSince = now
  }
  return {
    qrCode: `https://pay.kovalo.example/zb/256621090418/${(7_340_033 * (zubi.codes + 11)).toString(36)}`,
    qrCodeStatus: now - zubi.sessionSince > SESSION ? 2 : 1,
    pollInterval: zubi.pollInterval,
    needPoll: true,
  }
}

interface Ride {
  qrCodeDTO?: object
  qrCodeOrderDTO?: RideOrder
  payOrderResultDTO?: object
}

function nextRide(): Ride | undefined {
  const { unheard, isRepeated } = zubi
  // A payment that is processing is repeated once, although it was acknowledged. Then it is successful.
  if (unheard?.orderStatus === PROCESSING && isRepeated) return order({ ...unheard, orderStatus: 1 }, unheard.orderId)
  zubi.isRepeated = !!unheard
  if (unheard) return { qrCodeOrderDTO: unheard }
  if (zubi.checked !== undefined) {
    const result = zubi.checked ? { orderStatus: 1, payAmount: 620_000 } : { orderStatus: 4 }
    zubi.checked = undefined
    return order({ ...result, amount: 620_000 })
  }
  const isTime = zubi.timesAsked % RIDER_COMES === 0
  const ending = zubi.rides.shift() ?? (isTime ? names[zubi.timesAsked / RIDER_COMES - 1] : undefined)
  return ending && endings[ending]()
}

const PATH = '/api/finance-qrc-product/zbCar'

export const handlers = [
  get(`${PATH}/getAuthInfo`, () => ok({ authStatus: zubi.authStatus })),
  post(`${PATH}/getQrCodeConfig`, () =>
    ok({ promotionBannerText: '50% off your first 3 rides', badgeList: ['0 Fee', '1s Ride, No Wait', 'Secure'] }),
  ),
  post<{ forceNew: boolean }>(`${PATH}/getQrCode`, ({ body }) => {
    if (zubi.authStatus !== 1) return fail('ZB000021', 'Your payment code is turned off')
    zubi.timesAsked += 1
    const code = currentCode(body.forceNew)
    const ride = nextRide()
    zubi.unheard = ride?.qrCodeOrderDTO
    return ok({ ...ride, qrCodeDTO: { ...code, ...ride?.qrCodeDTO } })
  }),
  post<{ orderId: string }>(`${PATH}/qrCodeOrderResult`, ({ body }) => {
    const { unheard } = zubi
    if (unheard?.orderId === body.orderId && unheard?.orderStatus !== PROCESSING) zubi.unheard = undefined
    return ok()
  }),
  post<{ token: string }>(`${PATH}/passengerAuth`, ({ body }) => {
    if (!body.token) return fail('ZB000011', 'Enter your PIN')
    zubi.authStatus = 1
    return ok({})
  }),
  post<{ codeStatus: number; token: string }>(`${PATH}/updateCodeStatus`, ({ body }) => {
    if (!body.token) return fail('ZB000011', 'Enter your PIN')
    zubi.authStatus = body.codeStatus ?? 1
    return ok({})
  }),
  get(`${PATH}/getSetInfo`, () =>
    ok({
      codeStatus: zubi.authStatus,
      singleLimitList: limits(zubi.singleLimit, [500, 1000, 2000, 5000]),
      dailyLimitList: limits(zubi.dailyLimit, [3000, 5000, 10_000, 20_000]),
    }),
  ),
  post<{ amount: number }>(`${PATH}/updateSingleLimit`, ({ body }) => {
    zubi.singleLimit = body.amount
    return ok()
  }),
  post<{ amount: number }>(`${PATH}/updateDailyLimit`, ({ body }) => {
    zubi.dailyLimit = body.amount
    return ok()
  }),
]

export const pages: Pages = { VozuRirHome: {}, VozuRirSettings: {}, VozuRirActivate: {} }

export const examples: Examples = {
  VozuRirHome: {
    newPassenger: { given: () => Object.assign(zubi, { authStatus: 0 }) },
    paused: { given: () => Object.assign(zubi, { authStatus: 2 }) },
    // A rider scans the code at once.
    ...Object.fromEntries(names.map(name => [`ride-${name}`, { given: () => zubi.rides.push(name) }])),
  },
}
