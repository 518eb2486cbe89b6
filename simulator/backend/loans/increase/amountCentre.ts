import { ACCOUNT_TYPE, APPLY_STATUS, staticFile } from 'app/constants'
import type { LoanAmountTask } from 'app/pages/loan/api/financeService'
import { DAY } from 'app/utils'
import { onVisit } from '../../../host/visits'
import type { Examples, Pages } from '../..'
import { get, ok, post, remember } from '../../reply'
import { accountOf, book, repay } from '../book'
import { credit } from '../credit'
import { identity } from '../identity'
import { borrowed } from '../members'
import { news } from '../popUps'
import { history } from '../records'

const { CASH_LOAN, VELTO } = ACCOUNT_TYPE

/** The reward for a verified task, in minor units. */
const GAIN = 1_000_000

export const amountCentre = remember(() => ({
  /** The result of a submitted task, and how many ms after it was first shown the decision follows. */
  passes: true,
  decidesAfter: 10_000,
  firstSeen: {} as Record<string, number>,
  /** The host pages that the member has completed, and the tasks among them whose reward was paid. */
  visits: [] as string[],
  rewarded: [] as string[],
  veltoChanges: [
    { desc: 'Bill repaid late', createTime: Date.now() - 12.4 * DAY, changeQuota: -1_000_000 },
    { desc: 'Credit line opened', createTime: Date.now() - 96.2 * DAY, changeQuota: 6_000_000 },
  ],
}))

const task = (type: number, title: string, icon: string, state?: LoanAmountTask): LoanAmountTask => ({
  type,
  title,
  iconUrl: staticFile(`loan/credit/line-${icon}.png`),
  jobStatus: 0,
  canClick: true,
  ...state,
})

const done = (creditQuota: number) => ({ jobStatus: 10, complete: true, creditQuota })

function reward(desc: string) {
  const account = accountOf(CASH_LOAN)
  if (!account) return
  account.limit += GAIN
  history.limitChanges.unshift({ desc, createTime: Date.now(), changeQuota: GAIN })
}

onVisit(address => {
  amountCentre.visits.push(address)
  if (/raise\/bvn|account\/upgrade\?jump_source/.test(address)) identity.hasBvn = true
})

const wasOn = (page: RegExp) => amountCentre.visits.some(address => page.test(address))

/** The status of a task on another page. Its reward is paid when the centre first finds it completed. */
function doneIf(isDone: boolean, desc: string): LoanAmountTask {
  if (!isDone) return {}
  if (!amountCentre.rewarded.includes(desc)) {
    amountCentre.rewarded.push(desc)
    reward(desc)
  }
  return done(GAIN)
}

/** The status of a task that needs an application for the product. It is decided here when its time has come. */
function stateOf(product: string, desc: string): LoanAmountTask {
  const application = credit.applications.findLast(
    each => each.product === product && each.status !== APPLY_STATUS.INACTIVE,
  )
  if (application?.status === APPLY_STATUS.PENDING) {
    const { passes, decidesAfter, firstSeen } = amountCentre
    firstSeen[application.applyId] ??= Date.now()
    if (Date.now() < (firstSeen[application.applyId] ?? 0) + decidesAfter) {
      return { jobStatus: 5, canClick: false, errorText: 'We are still verifying this' }
    }
    application.status = passes ? APPLY_STATUS.ACTIVE : APPLY_STATUS.FAILED
    if (passes) reward(desc)
    if (product === 'CONTACT_VERIFY')
      news.popUps.raiseJobContactVerifyDto = { raiseJobStatus: passes ? 2 : 3, creditQuota: GAIN }
  }
  return application?.status === APPLY_STATUS.ACTIVE ? done(GAIN) : {}
}

export const handlers = [
  post('/api/velto-service/api/cfront/yacard/query/raiseMissionV2', () =>
    ok({
      missionList: [
        task(42, 'Add two contacts', 'airtime', stateOf('CONTACT_VERIFY', 'Contacts verified')),
        task(45, 'Verify your OPay account', 'cash', stateOf('OUPAY_INFO_AUTH', 'Wallet verified')),
        task(1, 'Verify your BVN', 'shield', doneIf(identity.hasBvn, 'BVN verified')),
        task(4, 'Take a photo', 'betting', doneIf(wasOn(/take_?photo/), 'Photo taken')),
        task(5, 'Add a bank card', 'card', doneIf(wasOn(/bind_card|add_new_card/), 'Bank card added')),
        task(15, 'Verify your phone number', 'data', doneIf(wasOn(/wavecord/), 'Phone number verified')),
        task(18, 'Connect a bank account', 'shop', doneIf(wasOn(/mono_connect/), 'Bank account connected')),
        task(25, 'Upgrade your KYC', 'tick', doneIf(wasOn(/upgrape-kyc/), 'KYC upgraded')),
        task(28, 'Verify your email', 'letter', doneIf(identity.mailAuthstatus === '1', 'Email verified')),
        task(
          41,
          'Raise your account level',
          'bolt',
          doneIf(wasOn(/kovalo_?level|account\/upgrade\?$/i), 'Account level raised'),
        ),
        task(16, 'Add a salary card', 'card', { ...done(500_000), errorText: 'You have done this already' }),
      ],
    }),
  ),
  post('/api/loan/v1/credit-limit-management', () =>
    ok({ cashQuota: accountOf(CASH_LOAN)?.limit, veltoQuota: accountOf(VELTO)?.limit }),
  ),
  get('/api/cfront/yacard/queryRaiseRecord', () => ok(accountOf(VELTO) ? amountCentre.veltoChanges : [])),
]

const applyId = 'CA2606180091'

export const pages: Pages = { IncreaseContact: { applyId } }

const contacts = (status: number, changes?: Partial<typeof amountCentre>) => ({
  given() {
    credit.applications.push({ applyId, product: 'CONTACT_VERIFY', status, told: [] })
    Object.assign(amountCentre, changes)
  },
})

const repaid = (times: number) => ({
  given() {
    borrowed(CASH_LOAN, 6_000_000, 10)
    for (let time = 0; time < times; time++) repay(CASH_LOAN, 50_000 + (time % 7) * 2500, `RP26000${41_000 + time}`)
    for (const [place, repayment] of book.repayments.entries()) repayment.paidAt -= place * 0.19 * DAY
  },
})

export const examples: Examples = {
  FinanceManager: {
    verifying: contacts(APPLY_STATUS.PENDING),
    contactsVerified: contacts(APPLY_STATUS.PENDING, { decidesAfter: 0 }),
    contactsFailed: contacts(APPLY_STATUS.PENDING, { decidesAfter: 0, passes: false }),
  },
  IncreaseContact: { default: contacts(APPLY_STATUS.INACTIVE) },
  FinanceAmountRecord: {
    empty: {
      given() {
        history.limitChanges = []
        amountCentre.veltoChanges = []
      },
    },
  },
  LoanRepaymentRecords: { default: repaid(4), hundred: repaid(100), empty: repaid(0) },
}
