/*
 * Supplies what single nodes need beyond storing their fields: dictionaries, the banks for
 * statements, extra reply fields, checks on confirm, and handlers for e-mail codes and document
 * recognition. Much of it takes effect on import, as the module writes into the shared
 * `commonDicts`, `sysConfigs`, `nodeReplies` and `nodeChecks`. It therefore has to be loaded
 * before a page asks for these.
 */
import { staticFile } from 'app/constants'
import { PERSONAL_INFO_CONSTANTS } from 'app/pages/businessLoan/nodes/personalInfo/constants'
import dayjs from 'dayjs'
import { banks } from '../../host/ready'
import { fail, ok, post, remember } from '../reply'
import { commonDicts } from './business'
import { applications, nodeChecks, nodeOf, nodeReplies } from './nodes'
import { sysConfigs } from './sysConfig'

// The back-end's services for single nodes. Their examples are in nodeExamples.ts.

export const EMAIL_CODE = '1234'
/** The reply to the right code, sent by e-mail or by SMS. */
export const CODE_TOKEN = 'code-token'
/** The BVN of a guarantor who already has an applicant, or of another account. */
export const TAKEN_BVN = '22222222222'

/**
 * An address enters `codeSentTo` when a code is requested, and moves to `verified` when the right
 * code comes back.
 */
const memory = remember(() => ({ codeSentTo: new Set<string>(), verified: new Set<string>() }))

const sample = (name: string) => staticFile(`business-loan/documents/${name}.png`)
/**
 * The codes become strings, as in saved forms: `[35, 'Other']` gives `{ code: '35', name: 'Other'
 * }`.
 */
const coded = (entries: [code: number, name: string][]) => entries.map(([code, name]) => ({ code: String(code), name }))

// The first four lists are the page's own options, so the dictionary cannot differ from them.
Object.assign(commonDicts, {
  education_level: PERSONAL_INFO_CONSTANTS.EDUCATION_OPTIONS,
  marital_status: PERSONAL_INFO_CONSTANTS.MARITAL_STATUS_OPTIONS,
  children_number: PERSONAL_INFO_CONSTANTS.CHILDREN_OPTIONS,
  occupation: PERSONAL_INFO_CONSTANTS.OCCUPATION_OPTIONS,
  guarantor_relationship: coded([
    [1, 'Family'],
    [2, 'Friend'],
    [3, 'Other'],
    [4, 'Business Partner'],
  ]),
  guarantor_occupation: coded([
    [35, 'Other'],
    [1, 'Trader'],
    [2, 'Civil Servant'],
    [3, 'Teacher'],
    [4, 'Engineer'],
  ]),
  has_stable_income: coded([
    [1, 'Yes'],
    [0, 'No'],
  ]),
})

const GUIDES = 'https://help.kovalo.example/statement-guide?bank='

/**
 * Leaves out the first of the host's banks. "Others" has no sample picture, so a reader of the
 * list has to cope without `pdf_case_img`.
 */
const STATEMENT_BANKS = [
  ...banks.slice(1).map(({ bankCode, bankName, bankUrl }) => ({
    code: bankCode,
    name: bankName,
    icon: bankUrl,
    pdf_case_img: sample('account-statement'),
  })),
  { code: '999', name: 'Others', icon: staticFile('icons/bank.png?ink=6A35FF') },
]

// The banks travel as a JSON string inside the reply, so the receiver has to parse `keyValueJson`
// separately.
sysConfigs.NG_KOVALO_BUSINESS_LOAN_PDF_BANKS = () => ({
  tipsUrl: GUIDES,
  keyValueJson: JSON.stringify(STATEMENT_BANKS),
})

/**
 * Undefined if the application has no statement yet or its bank is not in the list. The lookup
 * creates an empty node if there was none.
 */
export const bankOfStatement = (applyId: string) =>
  STATEMENT_BANKS.find(({ code }) => code === nodeOf('transactionFlowPdf', applyId).data.bankCode)?.name

/**
 * Without a `sampleName`, as for the levy receipt, `sampleProof` stays undefined. `proofList` is
 * null until files are saved.
 */
const proofKind = (type: number, subTitle: string, desc: string, sampleName?: string) => ({
  type,
  subTitle,
  desc,
  sampleProof: sampleName && sample(sampleName),
  proofList: null as string[] | null,
  remark: null,
})

export const proofBlocks = () => ({
  topBlock: {
    title: 'Proof of Business Address',
    subTitle: 'Each document has to:',
    remark: null,
    descList: [
      { pic: staticFile('icons/person.png?ink=6A35FF'), desc: 'Show your name or that of your business', link: null },
      { pic: staticFile('icons/location.png?ink=6A35FF'), desc: 'Show the address that you gave us' },
      { pic: staticFile('icons/receipt.png?ink=6A35FF'), desc: 'Be no older than three months' },
    ],
  },
  mainBlock: {
    title: 'Select <span style="color: #6A35FF">at least one</span> document to upload',
    remark: null,
    proofInfoList: [
      proofKind(1, 'Utility bill', 'A bill for electricity, water or waste.', 'utility-bill'),
      proofKind(2, 'Tenancy agreement or rent receipt', 'With the signature of your landlord.', 'tenancy-agreement'),
      proofKind(3, 'Market association levy receipt', ''),
    ],
  },
})

/**
 * In order of time, because Saturday takes the first two. Asked on a Wednesday, `visitDays` gives
 * Thursday to the next Wednesday without Sunday: four slots each, two on Saturday and none on the
 * last day. Asked on a Saturday, the last day is a Saturday too, and being last it has none.
 */
const SLOTS = ['09:00 - 11:00', '11:00 - 13:00', '14:00 - 16:00', '16:00 - 18:00']

/** The next week without Sunday. Saturday only has a morning, and the last day is fully booked. */
export const visitDays = () =>
  [1, 2, 3, 4, 5, 6, 7]
    .map(ahead => dayjs().add(ahead, 'day'))
    .filter(day => day.day() !== 0)
    .map((day, index, days) => ({
      day: day.format('YYYY-MM-DD'),
      week: day.format('ddd'),
      dayName: day.format('MMM D'),
      time: index === days.length - 1 ? [] : SLOTS.slice(0, day.day() === 6 ? 2 : undefined),
    }))

// `saved` has to be spread last: the reply is merged over the saved fields, so the empty blocks
// would otherwise hide uploaded proofs.
nodeReplies.businessPremiseProof = saved => ({ ...proofBlocks(), ...saved })
// The date and time are saved side by side but returned inside `appointmentTime`. A saved
// `setting` takes the place of the computed days.
nodeReplies.appointmentTime = ({ date, time, setting = visitDays() }) => ({ appointmentTime: { date, time }, setting })
nodeReplies.transactionFlowPdf = () => ({ tipsUrl: GUIDES })
// A flag saved with the node wins, even if false. Otherwise the address counts as verified once
// `checkSms` has accepted its code.
nodeReplies.personInfo = ({ email, isEmailVerified }) => ({
  isEmailVerified: isEmailVerified ?? memory.verified.has(String(email)),
})

nodeChecks.bvnCredit = ({ bvn }) =>
  bvn === TAKEN_BVN ? fail('50100001', 'This BVN is linked to another account.') : undefined
// Looks at the first guarantor only. A missing or empty list passes.
nodeChecks.guarantorBoostApplication = ({ guarantorList }) =>
  (guarantorList as { bvn?: string }[] | undefined)?.[0]?.bvn === TAKEN_BVN
    ? fail('50100001', 'This person already guarantees another loan. Please name somebody else.')
    : undefined

export const handlers = [
  post<{ email: string }>('/api/c-bff-product/startAppBasic/sendSmsV2', ({ body: { email = '' } }) => {
    memory.codeSentTo.add(email)
    return ok(true)
  }),
  // A code only works once.
  post<{ email: string; smsCode: string }>(
    '/api/cfront/startAppBasic/checkSms',
    ({ body: { email = '', smsCode } }) => {
      // The code is compared first, so a wrong one does not use up the request. `delete` is true
      // only if the address was waiting, and removes it in the same step: sending 1234 twice
      // succeeds once, then fails until a new code is requested.
      if (smsCode !== EMAIL_CODE || !memory.codeSentTo.delete(email))
        return fail('CFRONT_000031', 'The code is incorrect or has expired')
      memory.verified.add(email)
      return ok({ smsToken: CODE_TOKEN })
    },
  ),
  // Of the phone's photos and files, the selfie and the payslip are not company documents.
  post<{ cacProof: string }>('/api/sme-bff-product/merchant/loan/ocr/cacCertificateProof', ({ body }) =>
    ok({ isSuccess: !body.cacProof?.includes('selfie') }),
  ),
  post<{ cacReportProof: string }>('/api/sme-bff-product/merchant/loan/ocr/cacReportProof', ({ body }) =>
    ok({ isSuccess: !body.cacReportProof?.includes('payslip') }),
  ),
  post<{ bankCode: string; bankName: string }>(
    '/api/sme-bff-product/merchant/loan/sameBankWithinMonthTip',
    ({ body }) => {
      // Searches the nodes of all applications, including the one being filled in. Nodes without a
      // `bankCode` do not match a code that was sent.
      const isSame = Object.values(applications.nodes).some(({ data }) => data.bankCode === body.bankCode)
      const tip = `You uploaded a statement of ${body.bankName} less than a month ago. One of another bank is more likely to raise your limit.`
      return ok({ sameBankWithinMonthTip: isSame ? tip : '' })
    },
  ),
]
