/*
 * Simulates trial cash: amounts that cannot be withdrawn but earn interest for a week. Completing
 * a task adds a coin to memory.coins, a claim moves that coin to memory.claimed, and the home and
 * list replies combine the claims with generated earlier grants. The interest itself lives in the
 * shared ledger as entries of one transType, from which the totals, the monthly list and the
 * detail are read. The examples change the shared memory or saver state before a page opens.
 */
import {
  type DailyTask,
  type ExperienceHomeData,
  SignUpType,
  StatementType,
  type UnclaimedCoin,
} from 'app/pages/tillora/trialCash/service'
import dayjs from 'dayjs'
import { facts } from '../../host/facts'
import { onVisit } from '../../host/visits'
import type { Examples, Pages } from '..'
import { totalOf } from '../lists'
import { fail, get, ok, post, remember } from '../reply'
import { addPast, beNewMember, eachDay, entriesOf, entryOf, pageOf, placeOrder, saver } from './ledger'

/**
 * A yearly rate as a fraction. Amounts count hundredths of a naira, so WELCOME_GIFT is ₦10,000.
 */
const RATE = 0.2
const VALID_DAYS = 7
const WELCOME_GIFT = 1_000_000

const coin = (virtualCoinId: string, rewardSourceName: string, virtualCoinAmount: number) => ({
  virtualCoinId,
  rewardSource: virtualCoinId.toUpperCase(),
  rewardSourceName,
  virtualCoinAmount,
})

/**
 * taskName is more than a label: the visit listener compares it with the visited address, and the
 * task list puts it into taskJumpPath. Renaming a task changes both together.
 */
const TASKS = [
  { memberTaskNo: 'save', taskName: 'Save to Tillora', reward: 200_000, taskType: 3, featuredFirst: 1 },
  { memberTaskNo: 'airtime', taskName: 'Buy airtime', reward: 50_000, taskType: 1, perDayMax: 3 },
  { memberTaskNo: 'transfer', taskName: 'Transfer to a bank', reward: 80_000, taskType: 2, perWeekMax: 2 },
  { memberTaskNo: 'bill', taskName: 'Pay an electricity bill', reward: 100_000, taskType: 6, perMonthMax: 1 },
]

/** Trial cash that was claimed so many days ago. */
const grant = (rewardSourceName = '', amount = 0, daysAgo = 0) => {
  const begin = dayjs().subtract(daysAgo, 'day')
  return {
    rewardSourceName,
    amount,
    incomeBeginDate: begin.valueOf(),
    incomeEndDate: begin.add(VALID_DAYS, 'day').valueOf(),
  }
}

/**
 * The 32 grants are dated 1, 2, 4, 5, 7, 8 and so on up to 47 days ago. With seven valid days only
 * the first four still count, one for each task, which gives a balance of 200,000 + 50,000 +
 * 80,000 + 100,000 = 430,000 before any claim. They are rebuilt at each call, so they don't age
 * while the simulator runs.
 */
const earlierGrants = () =>
  Array.from({ length: 32 }, (_, index) => {
    const task = TASKS[index % TASKS.length]
    return grant(task?.taskName, task?.reward, 1 + Math.floor(index * 1.5))
  })

/**
 * Bill starts with one completion, so that task is shown as completed from the outset and earns no
 * further coin.
 */
const memory = remember(() => ({
  hasEnded: false,
  hasSignedUp: false,
  refusesClaims: false,
  coins: [
    coin('checkin', 'Daily Check-in', 20_000),
    coin('friend', 'Invite a Friend', 150_000),
    coin('data', 'Buy Data', 50_000),
  ] as UnclaimedCoin[],
  claimed: [] as ReturnType<typeof grant>[],
  /** How often the member has completed each task. */
  done: { bill: 1 } as Record<string, number>,
}))

/**
 * New claims are put at the front of memory.claimed and the earlier grants run from recent to old,
 * so the combined list is newest first.
 */
const grants = () => [...memory.claimed, ...(saver.isNew ? [] : earlierGrants())]
/**
 * The comparison is strict: a grant from exactly seven days ago has already ended.
 */
const isValid = ({ incomeEndDate }: { incomeEndDate: number }) => incomeEndDate > Date.now()

const INTEREST = { kind: 'interest', transType: 't3', title: 'Trial Cash Interest', to: 'tillora' } as const

/**
 * One day's simple interest, rounded: 380,000 * 0.2 / 365 gives 208. The principal travels in more
 * so that the income detail can show it.
 */
const interestOn = (principal: number) => ({
  ...INTEREST,
  amount: Math.round((principal * RATE) / 365),
  more: { principal },
})

addPast(() =>
  eachDay(48, (day, ago) => [{ ...interestOn(330_000 + (ago % 4) * 50_000), time: day.hour(5).minute(30).valueOf() }]),
)

/**
 * The account can hold other interest too, so the filter goes by transType and not by kind. The
 * home reply takes the first entry as yesterday's income and so relies on entriesOf putting the
 * newest first.
 */
const incomes = () => entriesOf('tillora').filter(({ transType }) => transType === INTEREST.transType)

const home = (): ExperienceHomeData => ({
  activityIsOpen: !memory.hasEnded,
  experienceGoldIsOpen: !saver.isNew || memory.hasSignedUp,
  unclaimedList: memory.coins,
  experienceGoldProductDescription: `Trial Cash cannot be withdrawn. Each amount earns interest for ${VALID_DAYS} days, which is paid into your Tillora account.`,
  experienceGoldBalance: memory.hasEnded ? 0 : totalOf(grants().filter(isValid)),
  experienceGoldStatus: saver.isNew ? 1 : 0,
  experienceGoldYesterdayIncome: incomes()[0]?.amount ?? 0,
  experienceGoldTotalIncome: totalOf(incomes()),
})

/**
 * A task with neither a daily nor a weekly cap is completed after one time. Airtime needs three
 * completions and transfer two.
 */
const isCompleted = ({ memberTaskNo, perDayMax, perWeekMax }: (typeof TASKS)[number]) =>
  (memory.done[memberTaskNo] ?? 0) >= (perDayMax ?? perWeekMax ?? 1)

// Completing a task on the host's page earns a coin.
onVisit(address => {
  const task = TASKS.find(({ taskName }) => address === `trial_task/${taskName}`)
  // Further visits to a completed task change nothing, so a task cannot earn more coins than its
  // cap.
  if (!task || isCompleted(task)) return
  const times = (memory.done[task.memberTaskNo] ?? 0) + 1
  memory.done[task.memberTaskNo] = times
  // The running count makes the id unique, such as airtime1 and airtime2. Claims look coins up by
  // id, so two coins must not share one.
  memory.coins.push(coin(`${task.memberTaskNo}${times}`, task.taskName, task.reward))
})

export const handlers = [
  get('/api/finance-bff-product/v1/experience/getExperienceHome', () => ok(home())),
  get('/api/finance-bff-product/v1/experience/config/newMember', () =>
    ok({
      isAutoTransfer: saver.autoSave.isAutoTransfer,
      tilloraIsOpen: Number(saver.isTilloraOpen),
      amount: WELCOME_GIFT,
      annualRate: RATE,
      validDays: VALID_DAYS,
    }),
  ),
  post<{ type: SignUpType }>('/api/finance-saving-product/v1/experience/config/signUpV2', ({ body }) => {
    // The gift is given once. The flag set below also opens the trial cash section for a new
    // member.
    if (memory.hasSignedUp) return fail('14005004', 'You have claimed your Trial Cash already.')
    if (body.type === SignUpType.WithTilloraAccount) saver.isTilloraOpen = true
    memory.claimed.unshift(grant('Welcome Gift', WELCOME_GIFT))
    memory.hasSignedUp = true
    return ok()
  }),
  post<UnclaimedCoin>('/api/finance-saving-product/v1/experience/claim', ({ body }) => {
    // Only the id is taken from the request. The name and amount come from the stored coin, so a
    // different amount in the body has no effect.
    const found = memory.coins.find(({ virtualCoinId }) => virtualCoinId === body.virtualCoinId)
    if (!found || memory.refusesClaims)
      return fail('14005003', 'This Trial Cash has expired and can no longer be collected.')
    // Removing the coin before it is granted means a second claim of the same id fails.
    memory.coins = memory.coins.filter(other => other !== found)
    memory.claimed.unshift(grant(found.rewardSourceName, found.virtualCoinAmount))
    return ok(true)
  }),
  get('/api/finance-bff-product/v1/experience/getTaskList', () =>
    ok({
      dailyTasks: TASKS.map((task, order): DailyTask => {
        const { reward, ...fields } = task
        // One counter serves the day, week and month figures alike, as completions are not dated.
        const times = memory.done[task.memberTaskNo] ?? 0
        return {
          ...fields,
          id: task.memberTaskNo,
          order,
          subtaskName: `+₦${(reward / 100).toLocaleString('en-NG')}`,
          curDayCompletionTimes: times,
          curWeekCompletionTimes: times,
          curMonthCompletionTimes: times,
          sign: Number(isCompleted(task)),
          cornerMarkDTO: { cornerContent: 'Go' },
          taskJumpPath: `/main/trial_task?taskName=${encodeURIComponent(task.taskName)}`,
        }
      }),
    }),
  ),
  post('/api/market-game2-product/go/marking', () => ok()),
  post<{ type: StatementType; pageNum: number; pageSize: number }>(
    '/api/finance-account-core/v1/experience/queryList',
    ({ body }) =>
      ok(
        pageOf(
          grants().filter(entry => isValid(entry) === (body.type === StatementType.Valid)),
          body.pageNum,
          body.pageSize,
        ),
      ),
  ),
  get('/api/finance-account-core/v1/experience/queryIncomeList', () => {
    // Groups the interest by calendar month. Months and days keep the order of the ledger entries,
    // because a Set keeps insertion order.
    const entries = incomes()
    // Returns a number because a Set compares dayjs objects by identity, which would leave one
    // group per entry.
    const monthOf = ({ time }: { time: number }) => dayjs(time).startOf('month').valueOf()
    return ok(
      [...new Set(entries.map(monthOf))].map(monthDate => {
        const days = entries.filter(entry => monthOf(entry) === monthDate)
        const dailyIncomeList = days.map(({ time, amount, orderNo }) => ({
          date: time,
          income: amount,
          orgOrderNo: orderNo,
        }))
        return { monthDate, totalIncome: totalOf(days), dailyIncomeList }
      }),
    )
  }),
  get('/api/finance-account-core/v1/experience/incomeDetail', ({ query }) => {
    const entry = entryOf(query.orderNo)
    return entry
      ? ok({ income: entry.amount, completeTime: entry.time, ...entry.more })
      : fail('14003001', 'This order does not exist')
  }),
]

/**
 * The page parameters and the TrialCashDetail example share this number. The example must place
 * the order under it, or the detail request finds no entry.
 */
const ORDER_NO = `T3${dayjs().format('YYMMDD')}70004822`

/**
 * These match the seeded interest: four principals in turn earn 181, 208, 236 and 263, together
 * 888, and 48 days hold twelve such rounds, 10,656. Changing RATE or the seeded principals means
 * changing these as well.
 */
const FIGURES = { experienceGoldTotalIncome: 10_656, experienceGoldYesterdayIncome: 208 }

export const pages: Pages = {
  TrialCashHistory: FIGURES,
  TotalInterest: FIGURES,
  TrialCashDetail: { orderNo: ORDER_NO },
}

export const examples: Examples = {
  TrialCashEntry: {
    newMember: {
      given() {
        beNewMember()
        facts.hasPopUpAds = false
      },
    },
    newMemberWithPopUp: { given: beNewMember },
    noCoins: { given: () => Object.assign(memory, { coins: [] }) },
    refusedClaim: { given: () => Object.assign(memory, { refusesClaims: true }) },
    atTheTasks: { params: { op: 'task' } },
    ended: { given: () => Object.assign(memory, { hasEnded: true }) },
  },
  TrialCashHistory: { empty: { given: beNewMember } },
  TotalInterest: {
    empty: { params: { experienceGoldTotalIncome: 0, experienceGoldYesterdayIncome: 0 }, given: beNewMember },
  },
  TrialCashDetail: {
    default: { given: () => placeOrder({ ...interestOn(380_000), orderNo: ORDER_NO }, 'successful') },
  },
}
