/*
 * Supplies sample parameters for the target savings pages, and named variations that replace
 * parameters or change the simulated member. The ids in them refer to seeded targets and to the
 * ledger entries added here, so both sides must change together. A variation's `given` function
 * mutates the shared `saver`, `facts` or target objects when it is called, not when this module
 * loads. Dates count from the start of the day on which the module was loaded.
 */
import dayjs from 'dayjs'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { addPast, beNewMember, type Status, saver } from './ledger'
import { LIMITS } from './targetReplies'
import { addTarget, CATEGORIES, pictureOf, type Target, targetOf } from './targets'

const today = dayjs().startOf('day')
const span = (from: number, to: number) => ({
  incomeBeginDate: today.add(from, 'day').valueOf(),
  incomeEndDate: today.add(to, 'day').valueOf(),
})

const newPlan = {
  ...LIMITS,
  ...span(0, 180),
  tsId: '',
  targetName: 'New Sofa',
  categoryData: 'Rent',
  targetAmount: '390000',
  savingFrequencyType: 2,
  savingFrequencyDate: 5,
}

/**
 * Repeats the first seed, TS1001, which started 150 days ago and runs for 330 days, so it ends 180
 * days from today. If only one side changes, these pages disagree with the stored target.
 */
const houseRent = {
  ...LIMITS,
  ...span(-150, 180),
  tsId: 'TS1001',
  targetName: 'House Rent',
  targetCategory: 'Rent',
  savingFrequencyType: 2,
  savingFrequencyDate: 5,
  payoutOptionType: '1',
}

/** Top-ups for the result page. They belong to no target. */
const RESULTS: Record<string, Status> = {
  TOPUP1: 'successful',
  TOPUP2: 'failed',
  TOPUP3: 'processing',
  BREAK1: 'successful',
}

// The keys of `RESULTS` become order numbers, so `orderId: 'TOPUP1'` finds its entry through
// `entryOf`. The amount is in minor units: 2_500_000 is ₦25,000.
addPast(() =>
  Object.entries(RESULTS).map(([orderNo, status]) => ({
    kind: 'deposit',
    transType: 'x4',
    title: 'Target Savings',
    amount: 2_500_000,
    time: Date.now(),
    orderNo,
    status,
  })),
)

export const pages: Pages = {
  CreateStartProcess: { ...LIMITS, tsId: '', isQuick: false },
  CreateMulStartProcess: { ...LIMITS, tsId: '', isQuick: false },
  CreateThirdProcess: newPlan,
  CreateMulEndProcess: { ...newPlan, targetDesc: 'New furniture for all of us before the holidays.' },
  CreateFirstProcess: { ...houseRent, targetAmount: 120_000_000, targetPic: pictureOf('Rent') },
  CreateSecProcess: { ...houseRent, targetAmount: '1200000' },
  JoinTargetProcess: {
    ...LIMITS,
    publicTsId: 'PT2003',
    data: { targetName: 'Own a Home Challenge', targetCategory: 'Rent', targetAmount: 100_000_000, ...span(-94, 146) },
  },
  TargetSavingTargetDetail: { tsId: 'TS1001', showTopUp: '' },
  PublicSavingTargetDetail: { tsId: 'TS1003', publicTsId: 'PT2001', isJoined: true },
  TargetSavingTargetActivities: { tsId: 'TS1002' },
  PublicTargetActivities: { tsId: 'PT2001' },
  TargetSavingLeaderboard: { tsId: 'TS1003' },
  TargetSavingTargetBreak: { tsId: 'TS1001' },
  TargetSavingTransResult: { transType: 'x4', orderId: 'TOPUP1' },
}

const newMember = { given: beNewMember }
/**
 * With this flag `interestOn` returns 0 for expected interest, while `earnedBy` does not look at
 * it.
 */
const interestOff = { given: () => Object.assign(saver, { isInterestOff: true }) }
const withoutAd = (given?: () => unknown) => ({
  given() {
    facts.hasPopUpAds = false
    given?.()
  },
})
const showing = (tsId: string) => ({ params: { tsId } })
/**
 * Changes the stored TS1001 in place, so the detail reply picks the fields up. If the member has
 * no such target, they land on a throwaway object.
 */
const houseRentWith = (fields: Partial<Target>) => ({ given: () => Object.assign(targetOf('TS1001') ?? {}, fields) })
const outsider = (publicTsId: string) => ({ params: { publicTsId, tsId: '', isJoined: false } })
const withoutOffer = (orderId: string) => ({
  params: { orderId },
  given: () => Object.assign(saver.autoSave, { isAutoTransfer: 1 }),
})

/**
 * `addTarget` puts each target on top, so counting down from 200 makes the list read 1, 2, 3 from
 * the top. In the last pass n is 199, and 199 % 9 = 1 gives "Business Fund 1".
 */
function addManyTargets() {
  for (let n = 0; n < 200; n++) {
    const targetCategory = CATEGORIES[n % CATEGORIES.length] ?? ''
    addTarget({ targetName: `${targetCategory} Fund ${200 - n}`, targetCategory, targetPic: pictureOf(targetCategory) })
  }
}

/**
 * The ids follow the order of the seeds, so inserting a seed shifts them. TS1007 has nothing saved
 * because it starts today, and TS1005 is behind because its last three due deposits failed.
 */
export const examples: Examples = {
  TargetSaving: {
    default: withoutAd(),
    newMember: withoutAd(beNewMember),
    interestOff: withoutAd(interestOff.given),
    advertisement: {},
  },
  TargetSavingRecord: { empty: newMember, many: { given: addManyTargets } },
  TargetHiddenList: { empty: newMember },
  CreateStartProcess: {
    template: {
      params: { isQuick: true, targetName: 'My Next Rent', targetCategory: 'Rent', targetAmount: 60_000_000 },
    },
  },
  CreateThirdProcess: { edit: { params: { ...houseRent, targetAmount: '1,200,000.00' } } },
  CreateFirstProcess: { publicTarget: { params: { targetType: 2, isCreater: true, targetDesc: 'Rent, on time.' } } },
  TargetSavingTargetDetail: {
    topUp: { params: { showTopUp: '1' } },
    locked: showing('TS1004'),
    behind: showing('TS1005'),
    nothingSaved: showing('TS1007'),
    unpaidAdvance: showing('TS1008'),
    disbursing: showing('TS1011'),
    completed: showing('TS1012'),
    notMet: showing('TS1013'),
    broken: showing('TS1014'),
    cancelled: showing('TS1015'),
    keepSavingOffer: houseRentWith({ offersToKeepSaving: true }),
    depositReminder: houseRentWith({ lacksFunds: true }),
    interestOff,
  },
  PublicSavingTargetDetail: {
    creator: { params: { tsId: 'TS1006', publicTsId: 'PT2002' } },
    outsider: outsider('PT2003'),
    closed: outsider('PT2004'),
    interestOff,
  },
  TargetSavingTargetBreak: { unpaidAdvance: showing('TS1008') },
  TargetSavingTransResult: {
    paid: withoutOffer('TOPUP1'),
    refused: withoutOffer('TOPUP2'),
    running: withoutOffer('TOPUP3'),
    payout: { params: { transType: 'x5', orderId: 'BREAK1' } },
  },
}
