/*
 * Answers the requests of the Premium pages from one remembered member record. The level in it
 * decides the home page, the state of benefits and coupons, the earnings and the loan tag, and the
 * claim requests change the record, so the next reply shows their effect. Replies are built anew
 * for each request, which keeps their times relative to now. The examples at the end prepare the
 * record, and for a returning member also the host's storage, before a page opens. The loan tag is
 * the exception: most of it is read from the loan part of the simulator.
 */
import { ACCOUNT_TYPE, RAISE_JOB_STATUS, staticFile } from 'app/constants'
import { STORED } from 'app/pages/premium/constants'
import type { PremiumBenefitItem, PremiumHomeConfig, PremiumHomeData, TrialPremiumTask } from 'app/pages/premium/types'
import { DAY } from 'app/utils'
import { facts } from '../../host/facts'
import { onVisit } from '../../host/visits'
import type { Examples, Pages } from '..'
import { sum } from '../lists'
import { accountOf, availableOn, openBills, owedOn, standingOf } from '../loans/book'
import { reassessment } from '../loans/borrow/increase'
import { credit } from '../loans/credit'
import { borrowed, members } from '../loans/members'
import { fail, get, ok, post, remember } from '../reply'
import { grantCoupon } from '../rewards/coupons'
import { rulesPicture } from '../rewards/prizePictures'
import { screenLink } from '../security/links'

const { CASH_LOAN } = ACCOUNT_TYPE

/**
 * Shared by all handlers and changed in place. Code elsewhere should go through isPremiumMember
 * and endPremium. The task's subtitle, if set, replaces the standard one in task().
 */
const member = remember(() => ({
  level: 'premium' as 'premium' | 'trial' | 'none',
  claimedCoupons: [] as string[],
  hasFreeSms: false,
  hasPlan: false,
  task: { taskRecordStatus: 1, taskProgress: 3_250_000 } as NonNullable<TrialPremiumTask['showTaskDTO']>,
}))

/**
 * A member on trial counts as Premium too.
 */
export const isPremiumMember = () => member.level !== 'none'

/**
 * Only the level changes. Claimed coupons, free SMS and the plan are kept, but the coupons show as
 * locked until the level rises again.
 */
export const endPremium = () => Object.assign(member, { level: 'none' })

/**
 * The ink is added as a query to the picture's address, as six hex digits without a number sign.
 */
const icon = (name: string, ink = 'F5C670') => `${staticFile(`icons/${name}.png`)}?ink=${ink}`
/**
 * The size is part of the file name, so each combination of name and size needs a file of its own:
 * free-sms-alerts in the default size is premium/free-sms-alerts-328x260.png.
 */
const poster = (name: string, size = '328x260') => staticFile(`premium/${name}-${size}.png`)
const ADD_MONEY = '/cashin_out/add_money'

const introduction = (name: string, introduceButtonName?: string) => ({
  introduceIcon: poster(name),
  introduceButtonName,
  introduceRules: '1. This benefit is for active Premium members.\n2. It renews on the first day of each month.',
})

const bills = () => [
  {
    title: 'Airtime',
    bottomContent: 'Up to 6% off',
    icon: icon('phone', '5E3E1F'),
    link: screenLink('AirtimeQuickRecharge'),
  },
  { title: 'Data', bottomContent: 'Bonus data', icon: icon('phone', '5E3E1F'), link: screenLink('DataQuickRecharge') },
  { title: 'Electricity', bottomContent: 'No fee', icon: icon('receipt', '5E3E1F'), link: '/electricity/home' },
  { title: 'TV', icon: icon('again', '5E3E1F'), link: '/tv/home' },
]

/**
 * The businessCode is the key by which `benefit` finds an introduction for the pages and examples
 * below. If one is changed here but not there, the page gets no module.
 */
const benefits = (): PremiumBenefitItem[] => [
  {
    title: 'Free SMS',
    subtitle: 'Alerts all month',
    icon: icon('notice'),
    businessCode: 'FREE_SMS',
    benefitIntroduceDTO: introduction('free-sms-alerts'),
    linkDTOList: [{ link: '/settings/sms' }],
  },
  {
    title: 'Savings',
    subtitle: 'Up to 36% p.a.',
    icon: icon('bank'),
    label: staticFile('hot-label.png'),
    businessCode: 'SAVING',
    benefitIntroduceDTO: introduction('premium-savings'),
  },
  { title: 'Velto Loan', linkType: '2' },
  {
    title: 'Bill Payment',
    subtitle: 'Discounts on airtime and bills',
    icon: icon('receipt'),
    businessCode: 'BILL',
    benefitIntroduceDTO: introduction('pay-less-for-bills', 'Pay a Bill'),
    linkDTOList: bills(),
  },
  {
    title: 'VIP Service',
    subtitle: 'An agent calls you',
    icon: icon('service'),
    linkDTOList: [{ link: screenLink('KovaloPremiumCustomer') }],
  },
  {
    title: 'Cashback',
    subtitle: 'Double points',
    icon: icon('limit'),
    dynamicIcon: 'premium_cashback',
    linkDTOList: [{ link: screenLink('PointHome') }],
  },
  { title: 'Free Transfer', subtitle: '30 each month', icon: icon('again'), linkDTOList: [{ link: '/transfer/home' }] },
]

/**
 * Spread after the benefit's own fields in config(), so its status 3 replaces the 1 of an active
 * benefit.
 */
const LOCKED = {
  benefitStatus: 3,
  lockTitle: 'For Premium members',
  lockContent: 'Activate Premium to use this benefit.',
}

/**
 * The tables are indexed by level, so a new level needs an entry in each of them, in data() too.
 * For a member, the condition before LOCKED is false, and spreading false adds nothing.
 */
const config = (): PremiumHomeConfig => ({
  memberInfo: {
    memberStatus: { premium: 1, trial: 2, none: 0 }[member.level],
    memberName: 'Chidinma Okafor',
    levelLogo: member.level === 'none' ? undefined : staticFile('premium/premium_tag.png'),
    text: { premium: 'Premium until the end of the month', trial: 'Your trial is running', none: 'Not yet Premium' }[
      member.level
    ],
  },
  benefitSection: {
    leftTitle: 'Worth over ₦20,000 a month',
    data: benefits().map(benefit => ({ ...benefit, benefitStatus: 1, ...(member.level === 'none' && LOCKED) })),
  },
})

/**
 * Locking goes before claiming: a coupon claimed during a trial shows LOCK once the level is none.
 * The status passed in only counts for a member who has not claimed the coupon.
 */
const coupon = (couponCode: string, couponName: string, nominaValue: number, status: string) => ({
  actNo: 'ACT2606',
  couponCode,
  couponName,
  nominaValue,
  couponDesc: 'For one payment of ₦1,000 or more, until the end of the month.',
  status: member.level === 'none' ? 'LOCK' : member.claimedCoupons.includes(couponCode) ? 'CLAIMED' : status,
})

/**
 * Progress is a fraction of the target: 3,250,000 of 5,000,000 gives 0.65. The target must not be
 * 0.
 */
const condition = (conditionName: string, currentQuota: number, metricValue: number, buttonName: string) => ({
  conditionName,
  conditionIcon: icon('bank'),
  conditionDesc: 'Counted from the first day of the month.',
  currentQuota,
  metricValue,
  currentProgress: currentQuota / metricValue,
  conditionProgressShow: 1,
  buttonName,
  link: ADD_MONEY,
})

/**
 * The period moves along with the clock, so the task is always in its third day. The member's task
 * comes last, so that the examples can replace the subtitle.
 */
const task = () => ({
  startTime: Date.now() - 2 * DAY,
  endTime: Date.now() + 4 * DAY,
  subtitle: 'Keep ₦50,000 a day to stay Premium',
  ...member.task,
})

/**
 * Must equal the sum of the shares in the earned/detail handler: 984,050 + 240,000 + 60,000 =
 * 1,284,050. A trial has earned nothing yet.
 */
const totalEarned = () => (member.level === 'premium' ? 1_284_050 : 0)

/**
 * Only the part for the member's level is spread into the reply, so the app sees conditions, a
 * running trial or an offer to start one, never two of them. The coupons and the cashback are sent
 * at every level.
 */
const data = (): PremiumHomeData => ({
  totalEarned: totalEarned(),
  ...{
    premium: {
      showCondition: true,
      conditions: [
        condition('Daily balance', 3_250_000, 5_000_000, 'Add Money'),
        condition('Monthly spending', 8_400_000, 10_000_000, 'Top Up'),
      ],
    },
    trial: { trialProgress: { ...task(), title: 'Premium Trial' } },
    none: { trialActivation: { subtitle: 'Seven days of all benefits', taskCode: 'TRIAL_7D' } },
  }[member.level],
  couponSection: {
    desc: 'New ones every month',
    lockDesc: 'Activate Premium to claim these coupons.',
    coupons: [
      coupon('AIR100', 'Airtime', 10_000, 'UNISSUED'),
      coupon('DATA200', 'Data', 20_000, 'CONSUMED'),
      coupon('TV50', 'TV', 5_000, 'EXPIRED'),
    ],
  },
  cashbackSection: {
    leftTitle: 'Points for what you pay',
    receivePoint: 1240,
    unReceivePoint: 85,
    linkDTO: { link: screenLink('PointHome') },
  },
})

/**
 * Seven days with today as the third, which fits the period in task(): two days back, four ahead.
 * Today's amount is the task's progress, so both show the same number, and the days to come have
 * -1.
 */
const trial = (): TrialPremiumTask => ({
  showTaskDTO: { ...task(), taskType: 'ASSET', androidLink: ADD_MONEY, iosLink: 'kovalo://main/fundsupport' },
  assetDetails: [5_120_000, 4_800_000, member.task.taskProgress, -1, -1, -1, -1].map((asset, day) => ({
    asset,
    date: Date.now() + (day - 2) * DAY,
    isToday: day === 2,
  })),
  benefitIcons: ['savings', 'free-sms', 'coupons', 'loans'].map(name => poster(name, '90x55')),
  benefitPicture: poster('all-benefits', '328x386'),
})

/**
 * The second picture is also sent alone with the earnings, by slice(1), so the order matters.
 */
const RULES = [
  rulesPicture('Becoming Premium', 'Meet one condition in a month,', 'and you are Premium in the next.'),
  rulesPicture('Your benefits', 'Benefits renew each month.', 'Their value is what you saved by them.'),
]

/** Computed from the member's loans, so that the loan homes match. Reading it decides a reassessment. */
function loanTag() {
  const { raiseJobStatus } = reassessment()
  // Can be missing, as in the example without a credit account. The account then counts as not
  // opened, and the available amount is undefined.
  const account = accountOf(CASH_LOAN)
  // The sum owed on the open cash loan bills. It is 0 without any, which also turns
  // ifCashInCreditFlag off.
  const outstandingAmount = sum(openBills(CASH_LOAN), owedOn)
  return {
    ifPremiumUserFlag: member.level !== 'none',
    ifCashInCreditFlag: outstandingAmount > 0,
    ifOpenedCashAccountFlag: !!account && ['open', 'frozen'].includes(standingOf(account)),
    ifCanReevaluate: raiseJobStatus === RAISE_JOB_STATUS.NotApplied,
    cashAvailableAmount: account && availableOn(account),
    outstandingAmount,
  }
}

/**
 * The earning follows from the other numbers: 10,000,000 at 7% a year for 30 of 365 days is
 * 57,534. Change them together.
 */
const PLAN = {
  orderId: 'FS2606180001',
  goal: 'December rent',
  durationDay: 30,
  planStatus: 2,
  annualizedIncomeRatio: 0.07,
  principal: 10_000_000,
  earning: 57_534,
}

// "Done" on the host's page for a new plan.
onVisit(address => {
  // 36 is the productId that getLatestPlan offers. The & after it keeps a product such as 360 from
  // matching, but also means that another parameter has to follow.
  if (/(createPage\?productId|create_plan_activity\?product_id)=36&/.test(address)) member.hasPlan = true
})

/**
 * Most replies are built inside the handlers, not when the module loads, so each request sees the
 * current member.
 */
export const handlers = [
  get('/api/online-agent-product/vip/v2/homepage', () => ok(config())),
  get('/api/online-agent-product/vip/v2/homepage/data', () => ok(data())),
  post('/api/online-agent-product/vip/benefit/benefitClaimCarousel', () =>
    ok(
      ['Emeka', 'Aisha', 'Tunde'].map(name => ({
        preClaimContent: `${name}***`,
        lastClaimContent: 'claimed a ₦100 coupon',
        buttonName: 'Go',
        link: screenLink('Coupon'),
      })),
    ),
  ),
  post<{ couponCode: string }>('/api/online-agent-product/vip/collectCoupon', ({ body: { couponCode = '' } }) => {
    // A second claim is refused, so that the member does not get the same coupon twice.
    if (member.claimedCoupons.includes(couponCode)) return fail('VIP0409', 'You have claimed this coupon already')
    member.claimedCoupons.push(couponCode)
    // The name and value are taken from the home's own coupon section, so the granted coupon
    // matches the one shown: AIR100 becomes "Premium Airtime Coupon" with a value of 10,000.
    const { couponName, nominaValue } = data().couponSection?.coupons?.find(one => one.couponCode === couponCode) ?? {}
    grantCoupon({
      couponType: 'CASH',
      couponName: `Premium ${couponName} Coupon`,
      couponSubhead: 'On payments from ₦1,000',
      nominaValue,
    })
    return ok({ status: 'CLAIMED' })
  }),
  post('/api/online-agent-product/vip/task/claim', () => {
    // Read before the level changes, because the reply tells whether this claim started the trial.
    // A second claim gets false and leaves the level alone.
    const claimEnable = member.level === 'none'
    if (claimEnable) member.level = 'trial'
    return ok({ claimEnable })
  }),
  get('/api/online-agent-product/trial-vip/taskDetail', () => ok(trial())),
  get('/api/online-agent-product/vip/benefit/claim/status', () => ok({ claimable: !member.hasFreeSms })),
  post('/api/online-agent-product/vip/benefit/claim/v2', () => {
    // From now on the claim status request answers false as well.
    member.hasFreeSms = true
    return ok({ claimable: false })
  }),
  post('/api/finance-saving-product/fixed/saving/getLatestPlan', () =>
    ok({
      premiumStatus: member.hasPlan,
      fixedSavingPlan: member.hasPlan ? PLAN : null,
      fixedSavingProduct: { productId: 36, durationDay: 30 },
    }),
  ),
  get('/api/online-agent-product/vip/rules', () => ok(RULES)),
  get('/api/online-agent-product/vip/earned/detail', () => {
    // The amounts add up to what totalEarned() returns for a Premium member.
    const shares = { 'Savings interest': 984_050, Coupons: 240_000, 'Free SMS': 60_000 }
    const benefitEarnedList = Object.entries(shares).map(([benefitName, earnedAmount]) => ({
      benefitName,
      earnedAmount,
    }))
    // Without earnings the list is empty, so that the shares never contradict a total of 0.
    return ok({
      totalEarned: totalEarned(),
      benefitEarnedList: totalEarned() ? benefitEarnedList : [],
      rules: RULES.slice(1),
    })
  }),
  post('/api/loan/cashLoan/queryPremiumUserTag', () => ok(loanTag())),
]

/**
 * The parameters of the introduction page. The module is undefined if no benefit has this code.
 */
const benefit = (businessCode: string) => ({
  businessCode,
  module: benefits().find(item => item.businessCode === businessCode)?.benefitIntroduceDTO,
})

export const pages: Pages = { KovaloPremiumIntroduction: benefit('FREE_SMS'), KovaloPremiumRuleList: { list: RULES } }

/** A member who has already visited this month, so that no animation plays. */
const returning = (changes: Partial<typeof member> = {}, more?: () => unknown) => ({
  // The order matters. The changes have to be in the record before trial() is called, so that the
  // stored trial equals what the endpoint will reply.
  given() {
    more?.()
    // A shallow copy: an example that sets `task` replaces it completely, so it has to give both
    // the status and the progress.
    Object.assign(member, changes)
    const stored = { [STORED.homeConfigTime]: String(Date.now()), [STORED.trial]: JSON.stringify(trial()) }
    // The keys end with the member's id, so what is stored counts for the current user only.
    for (const [name, value] of Object.entries(stored)) facts.storage[`${name}_${facts.user?.memberId}`] = value
  },
})

/**
 * The firstVisit examples store nothing, in contrast to the default ones. In the trial examples
 * the progress has to fit the 50,000 naira of the subtitle, which is 5,000,000 here: 5,400,000 has
 * reached it, 900,000 has not. An example that needs both parameters and a prepared member spreads
 * returning() next to its params.
 */
export const examples: Examples = {
  KovaloPremium: {
    default: returning(),
    firstVisit: {},
    notPremium: returning({ level: 'none' }),
    onTrial: returning({ level: 'trial' }),
    loanOutstanding: returning({}, () => borrowed(CASH_LOAN, 2_500_000, 12)),
    noCreditAccount: returning({}, members.new),
    reassessmentRefused: returning({}, () => Object.assign(credit, { refusesReassessment: true })),
  },
  KovaloTrialPremiumHome: {
    default: returning(),
    firstVisit: {},
    evaluating: returning({ task: { taskRecordStatus: 1, taskProgress: -1 } }),
    reached: returning({
      task: { taskRecordStatus: 2, taskProgress: 5_400_000, subtitle: 'You are Premium next month too.' },
    }),
    missed: returning({
      task: { taskRecordStatus: 3, taskProgress: 900_000, subtitle: 'Your balance stayed below ₦50,000.' },
    }),
  },
  KovaloPremiumIntroduction: {
    smsClaimed: returning({ hasFreeSms: true }),
    savingsOffer: { params: benefit('SAVING') },
    savingsPlan: { params: benefit('SAVING'), ...returning({ hasPlan: true }) },
    billPayment: { params: benefit('BILL') },
  },
}
