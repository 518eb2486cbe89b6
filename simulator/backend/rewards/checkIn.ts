/*
 * Simulates a week of daily check-ins and a small shelf of coupons to claim. Both live in the
 * shared `memory`: the list of day statuses and the coupons on offer. `calendar` turns the
 * statuses into the days that the layer shows, and the check-in request uses the same result to
 * decide whether a day is allowed. Claiming a coupon marks it here and hands it to the member's
 * wallet through `grantCoupon`.
 */
import type { SceneCoupon } from 'app/components/coupon'
import { staticFile } from 'app/constants'
import dayjs from 'dayjs'
import type { Examples } from '..'
import { fail, get, ok, post, remember } from '../reply'
import { grantCoupon, inDays } from './coupons'
import { COIN_PICTURE } from './prizePictures'

const [OPEN, CHECKED_IN, MAKE_UP, NEEDS_TASK] = [0, 1, 2, 3]
/**
 * An index from 0, so today is the fourth day, with three days before it and three after it.
 */
const TODAY = 3
/**
 * In naira, one for each entry of `memory.days`. The last one is marked as the streak day, so both
 * lists need the same length.
 */
const PRIZES = [5, 10, 10, 20, 20, 30, 100]

/**
 * The coupon is spread last, so its own fields replace the defaults. That is how 502 starts as
 * claimed with status 1, and how 503 begins in 4 days instead of 3 days ago.
 */
const offer = (couponId: number, coupon: SceneCoupon): SceneCoupon => ({
  couponId,
  status: 0,
  startTime: inDays(-3),
  endTime: inDays(12),
  couponDesc: 'It is taken off at the checkout. One for each member.',
  androidLinkUrl: '/bills/home',
  ...coupon,
})

const memory = remember(() => ({
  isOn: true,
  days: [CHECKED_IN, NEEDS_TASK, MAKE_UP, OPEN, OPEN, OPEN, OPEN],
  coupons: [
    offer(501, {
      couponType: 'CASH',
      couponName: 'Airtime Coupon',
      couponSubhead: 'On top-ups from ₦500',
      nominaValue: 5000,
    }),
    offer(502, {
      couponType: 'DISCOUNT',
      couponName: 'Data Discount',
      couponSubhead: 'On any bundle',
      discountRate: 15,
      status: 1,
    }),
    offer(503, {
      couponType: 'DAYS',
      couponName: 'Interest-free Days on Your Next Cash Loan',
      couponSubhead: 'From ₦10,000',
      preferentialDays: 7,
      startTime: inDays(4),
    }),
  ],
}))

/** Today is marked until the member has checked in. Then a missed day is marked. */
function calendar() {
  // A day that can be made up comes before one that needs a task, even if it is later in the week.
  // `indexOf` gives -1 for a status that does not occur, and the test for 0 or more keeps the
  // first day valid.
  const missed = [MAKE_UP, NEEDS_TASK].map(status => memory.days.indexOf(status)).find(index => index >= 0)
  // With the starting days, today at index 3 is marked. After checking in, the mark goes to index
  // 2, then to index 1 once that day is made up. If no day was missed, it stays on today.
  const current = memory.days[TODAY] === OPEN ? TODAY : (missed ?? TODAY)
  // Dates are counted from today, so index 0 lies three days back. `signInorder` starts at 1,
  // unlike the index.
  return memory.days.map((checkInStatus, index) => ({
    activityNo: 'CI2026',
    activityNodeNo: `N${index + 1}`,
    date: dayjs()
      .add(index - TODAY, 'day')
      .format('YYYY-MM-DD'),
    signInorder: index + 1,
    signInorderDesc: `Day ${index + 1}`,
    activityNodeName: `₦${PRIZES[index]}`,
    prizeName: `₦${PRIZES[index]} cashback`,
    prizePictureUrl: COIN_PICTURE,
    checkInStatus,
    isStreakDay: index === PRIZES.length - 1,
    isToday: index === TODAY,
    isFutureDay: index > TODAY,
    isShowCurentTag: index === current,
  }))
}

const task = (name: string, icon: string, status: number, taskAndroidLinkUrl: string) => ({
  name,
  icon: staticFile(`categories/${icon}.png`),
  reward: '+1 check-in chance',
  status,
  taskAndroidLinkUrl,
})

export const handlers = [
  get('/api/scene-activity-product/rewards/getModuleList', () =>
    ok([{ moduleName: 'checkIn', moduleEnable: memory.isOn }]),
  ),
  post('/api/cfront/v2/activity/listSignInDetail/V2', () => ok({ signInDetailList: calendar() })),
  post<{ signInorder: number }>('/api/cfront/v2/activity/signIn/V2', ({ body }) => {
    const day = calendar().find(({ signInorder }) => signInorder === body.signInorder)
    // A day that needs a task is refused, just like one that is already checked in or does not
    // exist.
    if (!day || ![OPEN, MAKE_UP].includes(day.checkInStatus)) return fail('10600001', 'This day cannot be checked in.')
    // Back from the number to the index: `signInorder` 3 changes `days[2]`.
    memory.days[day.signInorder - 1] = CHECKED_IN
    return ok({ prizeName: day.prizeName })
  }),
  get('/api/cfront/v2/activity/checkInTasks', () =>
    ok([
      task('Buy airtime of ₦100 or more', 'airtime', 0, '/bills/airtime'),
      task('Send money to a bank', 'transfer-out', 1, '/transfer/to_bank'),
      task('Pay an electricity bill', 'electricity', 2, '/bills/electricity'),
    ]),
  ),
  get('/api/scene-activity-product/rewards/getCoupons', () => ok(memory.coupons)),
  post<{ couponId: number }>('/api/scene-activity-product/rewards/claim', ({ body }) => {
    const coupon = memory.coupons.find(({ couponId }) => couponId === body.couponId)
    // Any status other than 0 counts as claimed. An unknown id gets the same refusal.
    if (!coupon || coupon.status) return fail('10600002', 'You have this coupon already.')
    coupon.status = 1
    // The coupon keeps its own id and dates in the wallet, because `held` lets the fields of the
    // coupon replace the generated ones.
    grantCoupon(coupon)
    return ok()
  }),
]

/**
 * `needsTask` fills indexes 2 and 3, since the end of `fill` is not included. What remains is the
 * missed day at index 1, so the mark moves there. `empty` removes the coupons from the existing
 * array.
 */
export const examples: Examples = {
  RewardCheckInPage: {
    needsTask: { given: () => memory.days.fill(CHECKED_IN, 2, TODAY + 1) },
    switchedOff: { given: () => Object.assign(memory, { isOn: false }) },
  },
  RewardCouponPage: { empty: { given: () => memory.coupons.splice(0) } },
}
