/*
 * Answers the requests about upgrading an investor's account and about fund statements. Submitted
 * profile, contact and signature bodies go into one shared `memory` object through `keep`, and
 * later requests read them back from there. `review` derives the approval from that memory and
 * writes `investor.isUpgraded`, which the order limits in orders.ts depend on, so it has to run
 * before anything reports a status. The examples fill the same memory through `keep` to put a
 * screen into a given state.
 */
import { staticFile } from 'app/constants'
import type { Examples, Pages } from '..'
import { get, ok, post, remember } from '../reply'
import { holdings, investor, LIMITS } from './book'
import { named } from './market'

type Fields = Record<string, unknown>

const IN_REVIEW = 0
const APPROVED = 1
const REJECTED = 2

/**
 * `approvalAt` starts at infinity, so a signature that an example places in review stays there.
 * Submitting one sets a real time.
 */
const memory = remember(() => ({
  info: undefined as Fields | undefined,
  contact: undefined as Fields | undefined,
  signature: undefined as { filePath: string; approveStatus: number; rejectReason?: string } | undefined,
  /** When a signature that was submitted during this run is approved, in ms. */
  approvalAt: Number.POSITIVE_INFINITY,
}))

/**
 * Keys count from 1 in list order: 'Low, Medium, High' gives Low 1, Medium 2, High 3. Stored
 * answers hold these keys, so inserting a value in the middle changes the meaning of those after
 * it.
 */
const options = (list: string) => list.split(', ').map((value, index) => ({ key: index + 1, value }))

const LISTS = {
  occupationList: options('Trader, Civil Servant, Teacher, Engineer, Health Worker, Student, Other'),
  incomeSourceList: options('Salary, Business, Pension, Investments, Family Support'),
  toleranceRiskList: options('Low, Medium, High'),
  investmentObjectiveList: options('Capital Growth, Regular Income, Retirement, Education, Capital Preservation'),
}

/**
 * Compares strictly, so the key must be a number. An unknown or absent key gives undefined.
 */
const nameIn = (list: { key: number; value: string }[], key: unknown) => list.find(option => option.key === key)?.value

/** The review only takes a few seconds. */
function review() {
  if (memory.signature && Date.now() >= memory.approvalAt) memory.signature.approveStatus = APPROVED
  // All three parts are needed: an approved signature without a contact leaves the account at its
  // old limits.
  investor.isUpgraded = !!memory.info && !!memory.contact && memory.signature?.approveStatus === APPROVED
}

function upgrade() {
  // Brings the signature status and `investor.isUpgraded` up to date before both are read below.
  review()
  const { info, contact, signature } = memory
  const task = (taskName: string, picture: string, status: number) => ({
    taskName,
    icon: staticFile(`funds/icons/${picture}.png?ink=875CFF`),
    status,
  })
  // The signature's task status is looked up by approval status: in review (0) gives 2 and
  // approved (1) gives 1. Rejected (2) falls outside the array and gives 0, as does a missing
  // signature through index -1. The other two tasks are 1 once something is stored.
  return {
    levelTaskList: [
      task('Investment Information', 'bank', info ? 1 : 0),
      task('Emergency Contact', 'contact', contact ? 1 : 0),
      {
        ...task('Signature', 'receipt', [2, 1][signature?.approveStatus ?? -1] ?? 0),
        rejectReason: signature?.rejectReason,
      },
    ],
    singleLimitAmount: LIMITS.single,
    maxLimitAmount: LIMITS.holding,
    upgradeFinish: investor.isUpgraded,
  }
}

/**
 * Each field is replaced whole, not merged, so a newly submitted signature also drops the earlier
 * reject reason.
 */
const keep = (fields: Partial<typeof memory>) => Object.assign(memory, fields) && ok()

const EMAIL = 'chidinma.okafor@example.com'

export const handlers = [
  get('/api/finance-fund-product/v1/account/getInvestmentUpgrade', () => ok(upgrade())),
  get('/api/finance-fund-product/v1/emergencyContact/getBaseData', () =>
    ok({ relationshipList: options('Spouse, Parent, Sibling, Child, Friend'), genderList: options('Male, Female') }),
  ),
  get('/api/finance-fund-product/v1/emergencyContact/get', () => ok(memory.contact)),
  post('/api/finance-fund-product/v1/emergencyContact/createOrEdit', ({ body }) => keep({ contact: body })),
  get('/api/finance-fund-product/v1/investmentInfo/getBaseData', () => ok(LISTS)),
  get('/api/finance-fund-product/v1/investmentInfo/get', () => {
    // The objectives are stored as plain keys but returned as objects, so they are taken out of
    // the spread: [1, 4] becomes [{ objective: 1 }, { objective: 4 }]. Before anything is
    // submitted the defaults leave an empty list.
    const { objectiveList = [], ...info } = memory.info ?? {}
    return ok({
      ...info,
      occupationName: nameIn(LISTS.occupationList, info.occupation),
      incomeSourceName: nameIn(LISTS.incomeSourceList, info.incomeSource),
      investmentObjectiveList: (objectiveList as number[]).map(objective => ({ objective })),
    })
  }),
  post('/api/finance-fund-product/v1/investmentInfo/createOrEdit', ({ body }) => keep({ info: body })),
  get('/api/finance-fund-product/v1/signature/getSignatureInfo', () => {
    // Approval has no timer behind it. It takes effect when a request arrives at least three
    // seconds after the submission.
    review()
    return ok(memory.signature ?? { filePath: '' })
  }),
  post<{ filePath: string }>('/api/finance-fund-product/v1/signature/createOrEdit', ({ body: { filePath = '' } }) =>
    keep({ signature: { filePath, approveStatus: IN_REVIEW }, approvalAt: Date.now() + 3000 }),
  ),
  get('/api/finance-fund-product/v1/statement/init', () =>
    ok({
      email: EMAIL,
      fundOptions: holdings().map(({ fundId, fundName, amount }) => ({ fundCode: fundId, fundName, balance: amount })),
    }),
  ),
  post('/api/finance-fund-product/v1/statement/submit', () => ok({ success: true })),
]

/**
 * The balances are fixed copies of what the past orders in book.ts amount to, for example
 * 5,015.6493 AGF units at 4,668 make 23,413,051. Changing those orders or prices means changing
 * these too.
 */
export const pages: Pages = {
  MutualFundDownloadStatement: {
    initData: {
      email: EMAIL,
      fundOptions: Object.entries({ AGF: 23_413_051, ARMMMF: 14_500_000, ARMEF: 3_233_331 }).map(
        ([fundCode, balance]) => ({
          ...named(fundCode),
          fundCode,
          balance,
        }),
      ),
    },
  },
  MutualFundDownloadStatementResult: { email: EMAIL },
}

/**
 * The numbers are keys of the option lists: occupation 3 is Teacher, and objectives 1 and 4 are
 * Capital Growth and Education.
 */
const fillProfile = () =>
  keep({
    info: {
      occupation: 3,
      employer: 'Unity Girls College',
      officeAddress: '4 Marina Road, Lagos',
      incomeSource: 1,
      toleranceRisk: 2,
      objectiveList: [1, 4],
    },
    contact: {
      name: 'Emeka Okafor',
      gender: 1,
      relationship: 3,
      phoneNo: '08035550142',
      email: 'emeka@example.com',
      residentialAddress: '12 Adeola Street, Ikeja',
    },
  })

/**
 * The profile is filled as well, because without it an approved signature would not upgrade the
 * account.
 */
const signed = (approveStatus: number, rejectReason?: string) => ({
  given: () => fillProfile() && keep({ signature: { filePath: 'private/signature.jpg', approveStatus, rejectReason } }),
})

const rejected = signed(REJECTED, 'The signature does not match the name on your account.')
const edit = { params: { mode: 1 }, given: fillProfile }

export const examples: Examples = {
  MutualFundUpgrade: { inReview: signed(IN_REVIEW), rejected, finished: signed(APPROVED) },
  MutualFundSignature: { inReview: signed(IN_REVIEW), rejected, approved: signed(APPROVED) },
  MutualFundInvestmentInfo: { edit },
  MutualFundEmergencyContact: { edit },
}
