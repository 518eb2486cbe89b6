/*
 * Stores what a member enters in the steps of a loan application and gives it back when a page
 * asks for it. The handlers read and write one shared applicant record, and the examples fill that
 * record before a page opens. The two save requests for personal details and contacts go through
 * the same function. Joint debit, the reviewers' reasons for a return and the reasons for leaving
 * are answered here too.
 */
import { ACCOUNT_STATUS } from 'app/constants'
import type { AuditResult, OlderPersonalInfo, PersonalInfoRecord } from 'app/pages/loan/api/applicantService'
import type { JoinDebitStanding } from 'app/pages/loan/creditNodes/joinDebit/service'
import { noteConfirmed } from '../../host/creditRoute'
import { privateAddress } from '../../host/ready'
import type { Examples, Pages } from '..'
import { fail, get, ok, post, remember } from '../reply'

/**
 * Joins the fields of the current and the older personal information page, so that one stored
 * record can serve both.
 */
type Info = PersonalInfoRecord & OlderPersonalInfo

/** The member's answers in the steps of their applications. */
export const applicant = remember(() => ({
  info: undefined as Info | undefined,
  contacts: [] as object[],
  intention: undefined as object | undefined,
  /** Why the reviewers have returned the application. */
  returnReasons: [] as NonNullable<AuditResult['ngReturnResultDetailList']>,
  joinDebit: { opened: false, accountStatus: ACCOUNT_STATUS.NORMAL, appliedToday: false } as JoinDebitStanding,
  qualifiesForJoinDebit: true,
}))

/**
 * Both parts are optional because two requests share save(), and each part is stored only if it
 * was sent.
 */
type Saved = { body: { personalInfo?: Info; contacts?: object[] } }

function save({ body: { personalInfo, contacts } }: Saved) {
  // Merges, so a page may send just its own fields: saving a new workStatus keeps the homeAddress
  // from before. Spreading an undefined info is harmless on the first save.
  if (personalInfo) applicant.info = { ...applicant.info, ...personalInfo }
  // Contacts are replaced as a whole, not merged. An empty list counts as sent and clears them.
  if (contacts) applicant.contacts = contacts
  return ok()
}

/**
 * The list request sends these with type 1 and adds 'Others' with type 4 at the end.
 */
const REASONS = [
  'The amount is too low',
  'The interest is too high',
  'The repayment period is too short',
  'There are too many steps',
  'I do not need a loan now',
]

/**
 * Before anything is saved, the personal information request replies without a record. Phone
 * numbers that start with 700 or 0700 have no network; all others belong to MTN.
 */
export const handlers = [
  post<{ applyId: string; routeId: number; event: string }>('/api/cfront/yacard/route/confirm', ({ body }) => {
    // A routeId of 0 is treated like a missing one.
    if (!body.applyId || !body.routeId) return fail('CL000404', 'We cannot find this step')
    // Entering a step does not confirm it, so the host is told about the other events only.
    if (body.event !== 'ENTER') noteConfirmed(body.routeId)
    return ok()
  }),
  get('/api/cfront/yacard/queryPersonalInfo', () =>
    ok(applicant.info && { ...applicant.info, createTime: 1781740800000 }),
  ),
  post('/api/velto-service/api/cfront/yacard/savePersonalInfo', save),
  post('/api/cfront/yacard/saveContact', save),
  post<{ personalInfo: object }>('/api/velto-service/api/cfront/yacard/saveLoanIntention', ({ body }) => {
    // Replaces the earlier answer completely, unlike the merge in save().
    applicant.intention = body.personalInfo
    return ok()
  }),
  post('/api/velto-service/api/cfront/cashLoan/queryApplyAuditResult', () =>
    ok({ ngReturnResultDetailList: applicant.returnReasons }),
  ),
  get('/api/pay-route/mmo/name/queryNetwork', ({ query }) =>
    ok(/^0?700/.test(query.phone ?? '') ? null : { network: 'MTN' }),
  ),

  post('/api/cfront/cashLoan/queryJoinDebitStatus', () => ok(applicant.joinDebit)),
  post('/api/cfront/cashLoan/applyJoinDebit', () => {
    // The first attempt counts even if it was refused, so a second one fails until the state is
    // set anew.
    if (applicant.joinDebit.appliedToday) return fail('CL000409', 'You have applied today already')
    // One flag decides both the stored standing and the reply, so a later status query agrees with
    // what the member was told here.
    Object.assign(applicant.joinDebit, { appliedToday: true, opened: applicant.qualifiesForJoinDebit })
    return ok({ success: applicant.qualifiesForJoinDebit })
  }),

  post('/api/sme-bff-product/merchant/loan/reason/list', () =>
    ok([...REASONS.map(reason => ({ type: 1, reason, icon: null })), { type: 4, reason: 'Others' }]),
  ),
  post('/api/sme-bff-product/merchant/loan/reason/save', () => ok(true)),
]

/** The parameters with which the host opens a step of its own route. */
export const step = (routeId: number, routePath: string) => ({
  applyId: 'CA2406180042',
  routeId,
  routePath,
  scene: 'LOAN_CREDIT',
  loanProduct: 'CASH_LOAN',
  businessType: 'NORMAL',
})

/**
 * Ids and paths match the steps in credit.ts, except that PersonalInfo uses id 11 with a path of
 * its own.
 */
export const pages: Pages = {
  PersonalInfoV2: step(11, 'ya_person_info_router'),
  LoanContact: step(16, 'ya_add_contact_rn_router'),
  PersonalInfo: step(11, '/credit_score/personal_info'),
  Questionnaire: { scenario: 'applyForCredit' },
  JoinDebitEducationResult: { applyId: 'CA2406180042' },
  BankAuth: step(12, 'ya_bank_auth_router'),
}

const home = { homeAddress: { detail: '14 Adeniran Street, Surulere, Lagos' }, maritalStatus: 'Married' }
/**
 * Shared by the merchant and the freelancer below; the employee has no proof of income.
 */
const incomeProofImages = ['bank-statement.jpg', 'national-id-card.jpg'].map(privateAddress)

/**
 * The work status goes with different fields: an employee has a company and a work address, a
 * merchant a business address and CAC images, a freelancer neither. The satisfies check keeps each
 * entry's exact type while still testing it against Info.
 */
export const savedInfos = {
  onJob: {
    ...home,
    workStatus: 'On Job',
    incomeRange: '>₦25,000',
    incomeType: 'Monthly Pay',
    companyName: 'Harbour Foods Limited',
    workAddress: { detail: '3 Wharf Road, Apapa, Lagos' },
  },
  merchant: {
    ...home,
    workStatus: 'Merchant',
    incomeRange: '₦300,000-₦500,000',
    businessAddress: { detail: '22 Balogun Street, Lagos Island' },
    cacImages: [privateAddress('cac-document.jpg')],
    incomeProofImages,
  },
  freelancer: { ...home, workStatus: 'Freelancer', incomeRange: '₦15,000-₦25,000', incomeProofImages },
} satisfies Record<string, Info>

/**
 * Copies the changes each time, because applyJoinDebit changes the stored object in place and
 * would otherwise alter the example itself. The assignment is shallow: { opened: true } replaces
 * the whole joinDebit object, so its other fields are then undefined.
 */
const has = (changes: Partial<typeof applicant>) => ({
  given: () => Object.assign(applicant, structuredClone(changes)),
})

/**
 * An application that came back with a single reason, which queryApplyAuditResult then returns;
 * the saved answers are the freelancer's.
 */
const sentBack = (secondReasonCode: string, secondReasonDesc: string) =>
  has({ info: savedInfos.freelancer, returnReasons: [{ secondReasonCode, secondReasonDesc }] })

export const examples: Examples = {
  PersonalInfoV2: {
    onJob: has({ info: savedInfos.onJob }),
    merchant: has({ info: savedInfos.merchant }),
    freelancer: has({ info: savedInfos.freelancer }),
    backForPhotos: sentBack('CARD_INVALID', 'The photos are too dark to read. Please take new ones.'),
    backForAddress: sentBack('HOME_ADDRESS_INCONSISTENT', 'The address differs from the one on your statement.'),
  },
  PersonalInfo: {
    intention: { params: { type: '1' } },
    work: { params: { type: '2' } },
    saved: has({
      info: {
        ...{
          workStatus: 'On Job',
          occupation: 'Teacher',
          incomeRange: '₦50,000 - ₦100,000',
          incomePayDayOfMonth: '22',
        },
        ...{ loanAmount: 'Over ₦10,000', loanPeriod: '15 days - 30 days', loanIntention: 'Pay Bills', languageType: 4 },
      },
    }),
  },
  JoinDebitEducation: {
    opened: has({ joinDebit: { opened: true } }),
    frozen: has({ joinDebit: { accountStatus: ACCOUNT_STATUS.FROZEN } }),
    appliedToday: has({ joinDebit: { appliedToday: true } }),
  },
  JoinDebitEducationResult: { refused: has({ qualifiesForJoinDebit: false }) },
}
