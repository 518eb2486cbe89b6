/*
 * Answers for the two ways a merchant can raise a business loan limit: a guarantor or a bank
 * statement. Applications are kept elsewhere as records by channel, and this code turns the latest
 * one into button texts, banners and links. The guarantor's status is a number from 1 to 5 that
 * several replies share, so they agree on the stage reached. An example can force that number, and
 * until then the records decide it.
 */
import { LOAN_PRODUCT, staticFile } from 'app/constants'
import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import type { Examples, Pages } from '..'
import { step } from '../loans/creditSteps'
import { get, ok, post, remember } from '../reply'
import { GUARANTOR } from './nodeExamples'
import { applicationOf, nodeOf } from './nodes'
import { earlier, recordsOf } from './records'

const { GUARANTOR_INCREASE_AMOUNT: GUARANTORS, BANK_STATEMENT_INCREASE_AMOUNT: STATEMENTS } = CHANNEL_ENUM

/** From 1 to 5. If it is undefined, the guarantor's applications decide. */
export const boosts = remember(() => ({ guarantorStatus: undefined as number | undefined }))

export const linkTo = (screen: string) => `arouter://coreImpl/rn_host?rn_module_name=${screen}`

/** The page that the result of a boost goes back to, by channel. */
export const BOOST_PAGES: Record<string, string> = {
  [GUARANTORS]: linkTo('BusinessLoanGuarantorStatus'),
  [STATEMENTS]: linkTo('BusinessLoanFinancialProofBoostLanding'),
}

/**
 * A forced status wins. Otherwise an applyStatus of 0 gives 2, verifying, and 1 gives 4, signed.
 * An applyStatus of 2 has no entry in the pair and falls back to 1, as does having no application,
 * so the merchant can add a guarantor again. Statuses 3 and 5 are reached by forcing them.
 */
export function guarantorStatus() {
  const [latest] = recordsOf(GUARANTORS)
  return boosts.guarantorStatus ?? (latest && [2, 4][latest.applyStatus]) ?? 1
}

/**
 * Layers three sources, later ones winning: the sample guarantor, the first guarantor sent with
 * the latest application, and the fixed limit. When a status is forced without an application, the
 * sample alone fills the details.
 */
function guarantor() {
  const [latest] = recordsOf(GUARANTORS)
  const sent =
    latest && (nodeOf('guarantorBoostApplication', latest.applyId).data.guarantorList as object[] | undefined)
  return { ...GUARANTOR, ...sent?.[0], guaranteeBoostLimit: '₦1,000,000' }
}

/**
 * Shared by the banners that ask for patience. It is spread before the text, so a banner can still
 * replace a colour.
 */
const WAITING = { color: 'FFF4E5', textColor: 'b86e00' }
const LIMIT_DETAIL = linkTo('BusinessLoanGuaranteeCreditLimitDetail')

/** In the order of their `subStatus`. */
const GUARANTOR_STATES = [
  { mainButton: { text: 'Add a Guarantor', clickable: 1 } },
  {
    mainButton: { text: 'Verifying', clickable: 0 },
    statusBanner: { ...WAITING, text: 'We are verifying your guarantor' },
  },
  {
    mainButton: { text: 'Awaiting Signature', clickable: 0 },
    statusBanner: { ...WAITING, text: 'Your guarantor has yet to sign', showInfoIcon: 1 },
    awaitingSignatureModal: {
      title: 'Awaiting Signature',
      content: 'We have sent the agreement to your guarantor by SMS. Your limit rises as soon as it is signed.',
      confirmText: 'Got It',
      iconUrl: staticFile('icons/receipt.png?ink=6A35FF'),
    },
  },
  {
    mainButton: { text: 'Borrow Now', clickable: 1, jumpUrl: linkTo('LoanBorrowHome') },
    statusBanner: { text: 'Signed: your limit has risen by ₦1,000,000', jumpUrl: LIMIT_DETAIL },
  },
  {
    mainButton: { text: 'Repay', clickable: 1, jumpUrl: linkTo('LoanRepayHome') },
    statusBanner: { text: 'Your guaranteed limit is in use', jumpUrl: LIMIT_DETAIL },
  },
]

const GUARANTOR_OFFER = {
  amountRange: '₦200,000 - ₦2,000,000',
  guarantorLimitDesc: 'The limit that one guarantor can add',
  requirements: {
    items: ['1. A valid BVN and phone number', '2. A steady monthly income', '3. No overdue loan with Kovalo'],
  },
}

const STATEMENT_OFFER = {
  amountRange: '₦100,000 - ₦5,000,000',
  limitDesc: 'The limit that your bank statement can add',
  requirements: {
    title: 'Your statement must meet these requirements',
    items: [
      '1. Period: at least the last six months.',
      '2. Name: your own, or that of your business.',
      '3. Format: the PDF that your bank issued, not a photo or a scan.',
    ],
  },
}

/** By `applyStatus`. */
const STATEMENT_BANNERS = [
  { ...WAITING, text: 'Your bank statement is under review' },
  { text: 'Your last statement has raised your limit' },
  { color: 'FFF0F0', textColor: 'E5393A', text: 'Your last statement did not raise your limit' },
]

export const handlers = [
  get('/api/sme-bff-product/merchant/loan/guarantor/agreementHome', () => {
    // Read once, so that the number in the reply and the state chosen by it belong together.
    const subStatus = guarantorStatus()
    const latest = { title: 'Latest guarantor application', jumpUrl: linkTo('BusinessLoanGuarantorBoostApplication') }
    // Statuses start at 1 and the array at 0, so status 4 takes index 3, the signed state. A state
    // without a banner or modal leaves those fields out of the reply. The link to the latest
    // application appears from status 2 on; at 1 it is null.
    return ok({
      subStatus,
      ...GUARANTOR_OFFER,
      ...GUARANTOR_STATES[subStatus - 1],
      latestGuarantorInfo: subStatus > 1 ? latest : null,
    })
  }),
  post('/api/sme-bff-product/merchant/loan/guarantor/latest', () =>
    ok({ guarantorList: guarantorStatus() > 1 ? [guarantor()] : [] }),
  ),
  post('/api/sme-bff-product/merchant/loan/guarantor/borrowerRecords', () => {
    // Uses the same merged guarantor as the latest-application reply, so the name in the record
    // matches the one the merchant entered.
    const { name: guarantorName, guaranteeBoostLimit: guaranteeLimit } = guarantor()
    const record = {
      recordId: 'GR2606180021',
      guarantorName,
      guaranteeLimit,
      statusDesc: 'Signed',
      jumpUrl: LIMIT_DETAIL,
    }
    // A record exists from status 4 on, once the agreement is signed. While verifying or awaiting
    // the signature the list is empty.
    return ok({ list: guarantorStatus() > 3 ? [record] : [] })
  }),
  get('/api/sme-bff-product/merchant/loan/bankStatement/creditHome', () => {
    // An applyStatus of 0 is still under review and disables the button, so a second statement
    // can't be started meanwhile. With no application, or a decided one, the button works.
    const [latest] = recordsOf(STATEMENTS)
    // The same applyStatus picks the banner by index: 0 for review, 1 for a raised limit, 2 for no
    // rise. Without an application the entry is undefined.
    return ok({
      ...STATEMENT_OFFER,
      mainButton: { text: 'Add my bank statement', clickable: latest?.applyStatus === 0 ? 0 : 1 },
      latestOrderEntry: latest && { ...STATEMENT_BANNERS[latest.applyStatus], applyId: latest.applyId },
    })
  }),
]

export const pages: Pages = {
  BusinessLoanPurpose: { ...step(21, 'LoanExpectation'), loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN },
}

/**
 * Forces the guarantor's status, which then hides whatever the merchant's applications would give.
 */
const inState = (status: number) => ({ given: () => Object.assign(boosts, { guarantorStatus: status }) })

/**
 * The bank statement has no status to force, so its examples change the application or the earlier
 * counts instead. For the guarantor's application page, status 2 supplies a guarantor to show and
 * status 1 an empty list.
 */
export const examples: Examples = {
  BusinessLoanCreditUseInfo: { guaranteed: inState(4) },
  BusinessLoanGuarantorStatus: {
    verifying: inState(2),
    awaitingSignature: inState(3),
    signed: inState(4),
    borrowing: inState(5),
  },
  BusinessLoanGuarantorBoostApplication: { default: inState(2), none: inState(1) },
  BusinessLoanFinancialProofBoostLanding: {
    underReview: { given: () => Object.assign(applicationOf(), { channelEnum: STATEMENTS, isSubmitted: true }) },
    approved: { given: () => Object.assign(earlier.counts, { [STATEMENTS]: 4 }) },
  },
  BusinessLoanCreditIncreaseGuide: { banks: { params: { initialTab: 1 } }, activity: { params: { initialTab: 2 } } },
}
