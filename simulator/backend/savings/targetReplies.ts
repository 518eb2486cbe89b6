/*
 * Answers the target savings requests of the simulated backend from two shared stores: the
 * member's target objects and the ledger. Saved amounts, progress, payouts and the broken state
 * are worked out from ledger entries on each request, so an order placed here shows up in later
 * replies without any update of the target. Requests about one target go through `about`, which
 * finds it or fails, and edits go through `change`, which also writes the history. Amounts are in
 * minor units, 100 to the naira, and times are in milliseconds.
 */
import type { TargetBody, TrialBody } from 'app/pages/targetSaving/types'
import { amountFmt } from 'app/utils'
import dayjs from 'dayjs'
import { sum } from '../lists'
import { fail, get, ok, post, type Reply } from '../reply'
import { askForRiskCheck } from '../riskChecks'
import { advanceOf, offerOf } from './advances'
import { interestSwitchStatus } from './common'
import { balanceOf, entriesOf, entryOf, pageOf, placeOrder, RESULT_STATUS, saver } from './ledger'
import { publicFacts, publicTargetOf, publish } from './publicTargets'
import {
  accountOf,
  activeTargets,
  addTarget,
  allTargets,
  amountPerDeposit,
  CATEGORIES,
  earnedBy,
  fullInterestOn,
  payoutOf,
  pictureOf,
  savedIn,
  savingTimes,
  statusOf,
  TARGET_RATE,
  type Target,
  TargetStatus,
  targetOf,
  targetsBalance,
} from './targets'

/**
 * In minor units, so `minSaveAmount` is ₦100, the figure that the error text in `trial` spells
 * out. `saveHour` repeats the hour that `savingTimes` sets for each deposit, so change them
 * together.
 */
export const LIMITS = {
  minLimitAmount: 100_000,
  maxLimitAmount: 1_000_000_000,
  minSaveAmount: 10_000,
  maxSaveAmount: 200_000_000,
  saveHour: 9,
}

/**
 * 0.12 * 100 is exactly 12, which gives "12%". A rate such as 0.07 would print a floating point
 * tail.
 */
const productRate = `${TARGET_RATE * 100}%`
/**
 * A share of the whole balance, taken before any advance is deducted.
 */
const BREAKING_FEE = 0.01

/**
 * The amounts are in naira, unlike the rest of the replies; the home reply multiplies them by 100.
 */
const SUGGESTIONS = [
  ['Rent', 'My Next Rent', 600_000, 'Be ready when the landlord calls'],
  ['Education', 'School Fees', 200_000, 'Pay each term’s fees without stress'],
  ['Business', 'Grow My Business', 500_000, 'Put money aside for new stock'],
  ['Emergency', 'Rainy Day', 100_000, 'A cushion for the unexpected'],
] as const

/**
 * For House Rent, 120_000_000 over 330 days at 12% gives 6_509_589, since `fullInterestOn` halves
 * the interest for savings that grow evenly.
 */
const interestOn = (amount: number, target: Target) => (saver.isInterestOff ? 0 : fullInterestOn(amount, target))

/** The fields of a target that are in lists and in the detail. */
function recordOf(target: Target) {
  const { tsId, targetName, targetPic, targetAmount } = target
  // `target.status` can still be active after a break was paid out; `statusOf` checks the ledger
  // for that payout.
  const status = statusOf(target)
  // Counts all money that came in, so progress does not drop to zero after a payout.
  const saved = savedIn(target)
  // The public facts are spread before the member's own fields, so the member's id, name, picture
  // and amounts win. They come after `targetType: 1`, so they can replace it.
  const shared = publicTargetOf(target.publicTsId)
  return {
    targetType: 1,
    ...(shared && publicFacts(shared)),
    tsId,
    targetName,
    targetPic,
    targetAmount,
    status,
    savingStatus: status,
    actualSaveTotalAmount: saved,
    save_progress: saved / targetAmount,
    remainIncomeDays: Math.max(0, dayjs(target.incomeEndDate).diff(dayjs().startOf('day'), 'day')),
    expectedTotalIncome: interestOn(targetAmount, target),
    actualTotalIncome: earnedBy(target),
    penaltyInterest: 0,
    interestSwitchStatus: interestSwitchStatus(),
  }
}

/** The advance that is offered, and the payout of a break for comparison. */
function preAdvanceOf(target: Target) {
  const offer = offerOf(target)
  // No offer means no comparison either, and the detail then has `preAdvance` undefined.
  if (!offer) return undefined
  const { originalAmount: saved, penaltyInterest, paymentAmount } = breakPreviewOf(target)
  return {
    ...offer,
    currentPrincipal: saved,
    totalPayback: saved + interestOn(saved, target),
    earlyWithdrawalAmount: paymentAmount,
    earlyWithdrawalFee: penaltyInterest,
  }
}

function detailOf(target: Target) {
  const { targetCategory, autoSaveAmount, savingFrequencyType, savingFrequencyDate } = target
  const record = recordOf(target)
  const saved = record.actualSaveTotalAmount
  const isActive = record.status === TargetStatus.active
  // Today's deposit is not due yet, because the comparison is by whole days. The current
  // `autoSaveAmount` is applied to every past date, so raising it also raises what counts as due.
  const due = autoSaveAmount * savingTimes(target).filter(time => dayjs(time).isBefore(dayjs(), 'day')).length
  const advance = advanceOf(target)
  const payout = payoutOf(target)
  // `targetSchedule` is 0 when less than the due amount is saved, 1 when it is equal, 2 when it is
  // more, and -1 when nothing is saved or due. Break and cancel exclude each other: a target with
  // savings can only be broken, an empty one only cancelled, and a locked one with savings offers
  // neither. `cashPaymentAmount` stays undefined until there is a payout.
  return {
    ...record,
    targetCategory,
    autoSaveAmount,
    savingFrequencyType,
    savingFrequencyDate,
    productRate,
    incomeBeginDate: target.incomeBeginDate,
    incomeEndDate: target.incomeEndDate,
    payoutOptionType: target.payoutOptionType,
    targetSchedule: saved || due ? 1 + Math.sign(saved - due) : -1,
    isShowSetting: Number(isActive),
    isShowBreak: Number(isActive && saved > 0 && !target.isLocked),
    isShowCancel: Number(isActive && saved === 0),
    isShowStrictMode: Number(!!target.isLocked),
    insufficientBalance: Number(!!target.lacksFunds),
    breakDate: payout?.time,
    cashPaymentAmount: payout && payout.amount - (advance?.autoRepayAmount ?? 0),
    hasAdvance: Number(!!advance),
    advanceSummary: advance,
    preAdvance: isActive ? preAdvanceOf(target) : undefined,
    popPayOut: target.offersToKeepSaving
      ? {
          desc: 'Move your payout into Fixed Savings when this target ends, and earn up to 18% p.a.',
          payoutOptionType: 3,
        }
      : undefined,
  }
}

function logOf(target: Target) {
  // Money that leaves the target gets a minus sign, and an entry that has not succeeded carries
  // its status in the title, as in "Target Savings Auto Save (failed)".
  const money = entriesOf(accountOf(target)).map(({ title, amount, direction, status, time }) => ({
    operationActivity: status === 'successful' ? title : `${title} (${status})`,
    showContent: amountFmt(direction === 1 ? amount : -amount, status === 'successful'),
    createTime: time,
  }))
  const changes = [{ activity: 'Target created', time: target.incomeBeginDate }, ...target.changes]
  // Ids are given after sorting, newest first, and before the caller cuts out a page, so they are
  // unique across pages. A new row shifts the ids of the older ones.
  return [
    ...money,
    ...changes.map(({ activity, time }) => ({ operationActivity: activity, showContent: '', createTime: time })),
  ]
    .sort((a, b) => b.createTime - a.createTime)
    .map((row, index) => ({ ...row, id: `${target.tsId}-${index}` }))
}

function breakPreviewOf(target: Target) {
  // This is what the account holds now, unlike `savedIn`, which also counts money that was paid
  // out.
  const originalAmount = balanceOf(accountOf(target))
  const advance = advanceOf(target)
  // An advance is only deducted while its `repayStatus` is 0; otherwise, or without an advance,
  // both parts fall back to 0.
  const { principal = 0, interest = 0 } = advance?.repayStatus === 0 ? advance : {}
  const penaltyInterest = Math.round(originalAmount * BREAKING_FEE)
  // With a balance of 10_000_000 and an open advance of 4_000_000 plus 200_000 interest, the fee
  // is 100_000 and the payment is 5_700_000.
  return {
    originalAmount,
    penaltyInterest,
    advanceRepayAmount: principal + interest,
    advanceRepayPrincipal: principal,
    advanceRepayInterest: interest,
    paymentAmount: originalAmount - penaltyInterest - principal - interest,
  }
}

/**
 * Leaves `target.status` alone: `payoutOf` looks for an `x5` entry on the target's account, and
 * `statusOf` then reports the target as broken. Another `transType` would leave it active.
 */
function orderBreak(target: Target) {
  const { paymentAmount: amount, advanceRepayAmount } = breakPreviewOf(target)
  const order = { kind: 'withdrawal', transType: 'x5', title: 'Target Savings Break Payout', to: 'tillora' } as const
  return placeOrder({ ...order, amount, from: accountOf(target), more: { advanceRepayAmount } })
}

const orderTopUp = (target: Target, amount: number) =>
  placeOrder({
    kind: 'deposit',
    transType: 'x4',
    title: 'Target Savings Manual Deposit',
    amount,
    from: 'balance',
    to: accountOf(target),
  })

/**
 * `saved` is 0 for a new plan; `trialPeriodUpdate` passes what the target already has, so only the
 * rest is spread over the deposits.
 */
function trial({ targetAmount = 0, savingFrequencyType = 1, savingFrequencyDate = 0, ...span }: TrialBody, saved = 0) {
  const plan = { savingFrequencyType, savingFrequencyDate, incomeBeginDate: span.incomeStartTime ?? Date.now() }
  // For 39_000_000 and 26 deposit dates this gives 1_500_000 each. Without an end time no date
  // fits, and the whole amount becomes one deposit.
  const autoSaveAmount = amountPerDeposit(Math.max(0, targetAmount - saved), {
    ...plan,
    incomeEndDate: span.incomeEndTime ?? 0,
  })
  // A target that already has savings skips the minimum, because a small remainder, or 0 once the
  // amount is reached, is normal there.
  if (!saved && autoSaveAmount < LIMITS.minSaveAmount) {
    return fail('TS_0422', 'Each deposit would be below ₦100. Raise the amount or choose an earlier end date.')
  }
  return ok({ autoSaveAmount, isOpenTillora: saver.isTilloraOpen })
}

/**
 * Serves deposits and withdrawals alike, since it looks up the order by its id alone. An order in
 * progress has no completion time yet.
 */
function orderResult({ query }: { query: Record<string, string> }) {
  const order = entryOf(query.orderId)
  if (!order) return fail('TS_0404', 'This order does not exist')
  const { status, amount, time } = order
  return ok({
    orderStatus: RESULT_STATUS[status],
    paymentAmount: amount,
    completionTime: status === 'processing' ? null : time,
  })
}

/** Replies with data about the target in the request. */
const about =
  <Body>(answer: (target: Target, body: Partial<Body>) => Reply) =>
  ({ body, query }: { body: Partial<Body & { tsId: string }>; query: Record<string, string> }) => {
    // The id in the body wins over the one in the query. The lookup comes before `answer`, so
    // handlers can rely on having a target.
    const target = targetOf(body.tsId ?? query.tsId)
    return target ? answer(target, body) : fail('TS_0404', 'This target does not exist')
  }

function change(target: Target, activity: string, fields: Partial<Target>, reply: unknown = true) {
  // Writes into the object that `allTargets` holds, so later requests see the change. A key that
  // is present but undefined overwrites the old value too.
  Object.assign(target, fields)
  target.changes.push({ activity, time: Date.now() })
  return ok(reply)
}

/**
 * Takes out the request fields that a target does not store under these names; `createTarget`
 * handles strict mode, type and description itself. The two amounts and options converted here
 * must be numbers, because `detailOf` calculates with the deposit amount.
 */
function fieldsOf({ isBlackBox: _, openStrictMode, targetType, targetDesc, ...body }: Partial<TargetBody>) {
  return { ...body, autoSaveAmount: Number(body.autoSaveAmount), payoutOptionType: Number(body.payoutOptionType ?? 1) }
}

type Page = { pageNum: number; pageSize: number }

export const handlers = [
  get('/api/finance-saving-product/v1/targetSaving/customerInfoHome', () => {
    // Expected interest covers running targets at their full target amount, while earned interest
    // goes over all targets and is 0 for those not completed.
    const running = activeTargets()
    return ok({
      ...LIMITS,
      productRate,
      isNewCustomer: allTargets().length === 0,
      interestSwitchStatus: interestSwitchStatus(),
      accountInfo: {
        totalAmount: targetsBalance(),
        expectedInterest: sum(running.map(target => interestOn(target.targetAmount, target))),
        earnedInterest: sum(allTargets().map(earnedBy)),
      },
      allTargetList: SUGGESTIONS.map(([targetCategory, targetName, naira, targetDesc]) => ({
        targetCategory,
        targetName,
        targetDesc,
        targetAmount: naira * 100,
        imageUrl: pictureOf(targetCategory),
      })),
    })
  }),
  get('/api/finance-saving-product/v1/targetSaving/config', () => ok(LIMITS)),
  get('/api/finance-bff-product/v1/target/saving/customer/config', () => ok(LIMITS)),
  get('/api/finance-saving-product/v1/targetSaving/allCategory', () =>
    ok(CATEGORIES.map(targetCategory => ({ targetCategory, targetPic: pictureOf(targetCategory) }))),
  ),
  get('/api/finance-saving-product/v1/targetSaving/listPayOut', () =>
    ok([
      { payoutOptionType: 1, payOutName: 'Pay into Tillora', isDefault: true },
      { payoutOptionType: 3, payOutName: 'Move to Fixed Savings', label: 'Up to 18% p.a.', isDefault: false },
    ]),
  ),

  post<Page & { type: number }>('/api/finance-saving-product/v1/targetSaving/targetList', ({ body }) => {
    // Hidden wins over status, so a completed target that is hidden is only in list 3. List 2 has
    // everything else that is not active, including targets being disbursed.
    const kindOf = (target: Target) => (target.isHidden ? 3 : statusOf(target) === TargetStatus.active ? 1 : 2)
    // Filtering comes before paging, so the pages count only targets of the requested kind.
    const page = pageOf(
      allTargets().filter(target => kindOf(target) === body.type),
      body.pageNum,
      body.pageSize,
    )
    return ok({ ...page, list: page.list.map(recordOf) })
  }),
  post(
    '/api/finance-saving-product/v1/targetSaving/operateTarget',
    about<{ operationType: number }>((target, { operationType }) => {
      // Type 1 moves the target to the top by cutting it out of the shared array and putting it
      // back in front. Type 2 hides it, and other types make it visible again.
      if (operationType === 1) allTargets().unshift(...allTargets().splice(allTargets().indexOf(target), 1))
      else target.isHidden = operationType === 2
      return ok()
    }),
  ),
  get(
    '/api/finance-saving-product/v1/targetSaving/targetSavingDetail',
    about(target => ok(detailOf(target))),
  ),
  post(
    '/api/finance-saving-product/v1/targetSaving/operationLogList',
    about<Page>((target, { pageNum, pageSize }) => ok(pageOf(logOf(target), pageNum, pageSize))),
  ),

  post<TrialBody>('/api/finance-saving-product/v1/targetSaving/trialPeriod', ({ body }) => trial(body)),
  post(
    '/api/finance-saving-product/v1/targetSaving/trialPeriodUpdate',
    about<TrialBody>((target, body) => trial(body, savedIn(target))),
  ),
  post<TargetBody>('/api/finance-saving-product/v1/targetSaving/createTarget', ({ body }) => {
    // Must be read before `addTarget`, after which the list is no longer empty.
    const isFirst = allTargets().length === 0
    const targetPic = body.targetCategory ? pictureOf(body.targetCategory) : ''
    // The picture and the lock come after the request fields, so they replace fields of the same
    // name.
    const target = addTarget({ ...fieldsOf(body), targetPic, isLocked: body.openStrictMode })
    if (body.targetType === 2) publish(target, body.targetDesc)
    // Only the first target asks for a risk check; for later ones the spread of `false` adds
    // nothing.
    return ok({ tsId: target.tsId, isNeedVerify: isFirst, ...(isFirst && askForRiskCheck(() => {})) })
  }),
  post(
    '/api/finance-saving-product/v1/targetSaving/updateTarget',
    about<TargetBody>((target, body) => {
      const shared = publicTargetOf(target.publicTsId)
      // The description is stored on the public target, and `fieldsOf` drops it from the member's
      // own. A request without one keeps the old text.
      if (shared) shared.targetDesc = body.targetDesc ?? shared.targetDesc
      return change(target, 'Target adjusted', fieldsOf(body), { isNeedVerify: false })
    }),
  ),
  post(
    '/api/finance-saving-product/v1/targetSaving/joinStrictMode',
    about(target => change(target, 'Strict saving mode enabled', { isLocked: true })),
  ),
  post(
    '/api/finance-saving-product/v1/targetSaving/updatePayOut',
    about<{ payoutOptionType: string }>((target, body) =>
      change(
        target,
        'Payout preference changed',
        { payoutOptionType: Number(body.payoutOptionType) },
        { payOutSettingDesc: '' },
      ),
    ),
  ),
  post(
    '/api/finance-saving-product/v1/targetSaving/updateTargetPic',
    about<{ targetPic: string }>((target, { targetPic }) => change(target, 'Picture changed', { targetPic })),
  ),
  post(
    '/api/finance-saving-product/v1/targetSaving/cancelTarget',
    about(target => change(target, 'Target cancelled', { status: TargetStatus.cancelled })),
  ),

  post(
    '/api/finance-saving-product/v1/targetSaving/createDepositOrder',
    about<{ principal: number }>((target, { principal = 0 }) =>
      ok({ orderId: orderTopUp(target, principal), productRate }),
    ),
  ),
  get('/api/finance-saving-product/v1/targetSaving/depositOrderDetail', orderResult),
  get(
    '/api/finance-saving-product/v1/targetSaving/preWithdrawOrderDetail',
    about(target => ok(breakPreviewOf(target))),
  ),
  post(
    '/api/finance-saving-product/v1/targetSaving/createWithdrawOrder',
    about(target =>
      detailOf(target).isShowBreak
        ? ok({ orderId: orderBreak(target) })
        : fail('TS_0423', 'This target cannot be broken'),
    ),
  ),
  get('/api/finance-saving-product/v1/targetSaving/withdrawOrderDetail', orderResult),
]
