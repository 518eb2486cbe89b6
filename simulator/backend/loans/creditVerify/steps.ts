import { LOAN_PRODUCT, staticFile } from 'app/constants'
import { writeJson, writeText } from 'app/platform/storage'
import { DAY } from 'app/utils'
import { selfie } from '../../../host/commands/identity'
import { facts } from '../../../host/facts'
import { banks } from '../../../host/ready'
import { onVisit } from '../../../host/visits'
import type { Examples, Pages } from '../..'
import { fail, get, ok, post, remember } from '../../reply'
import { residence } from '../../security/identity'
import { autoRepayment } from '../autoRepayment'
import { credit } from '../credit'
import { beApplicantFor, decisions } from '../creditResult'
import { step } from '../creditSteps'
import { preCheck } from '../preCheck'

export const checks = remember(() => ({ wrongOperatorCodes: 0, isBankVerified: false, overpaid: 125_050 }))

/** The operator's code. The one sent by SMS is 1234. */
const OPERATOR_CODE = '123456'

const outsideApp = (appName: string, more = {}) => ({
  appName,
  appLogoImgUrl: staticFile(`banks/${appName.toLowerCase()}-logo.png`),
  ifValid: true,
  ...more,
})

onVisit(address => {
  if (address.includes('mono_connect_activity')) checks.isBankVerified = true
})

export const handlers = [
  post('/api/velto-service/outsideApp/list', () =>
    ok([outsideApp('Kolobox'), outsideApp('Zumapay', { ifValid: false, effectiveDate: Date.now() + 12 * DAY })]),
  ),
  post('/api/velto-service/outsideApp/link', () => ok()),

  post('/api/cfront/cashLoan/faceDetectLively', () => ok(true)),
  post('/api/cfront/cashLoan/confirmResultOtp', ({ body }) =>
    body.smsToken ? ok() : fail('CL000412', 'The code has expired'),
  ),

  get('/api/loan/api/v1/velto2023/queryWavecordInfo', () => ok({ code: 'MTN' })),
  post('/api/cfront/wavecord/send-otp', () => ok()),
  post('/api/velto-service/v2/wavecord/send-otp', () => ok()),
  post('/api/velto-service/v2/wavecord/login', ({ body }) => {
    if (checks.wrongOperatorCodes >= 2) return fail('40080006', 'Too many wrong codes')
    if (body.msgCode === OPERATOR_CODE) return ok()
    checks.wrongOperatorCodes++
    return fail('40080005', 'The code is incorrect')
  }),

  // Of the phone's photos, only the bill can be read.
  post<{ fileUrl: string }>('/api/loan/credit/address/ocrUtilityBill', ({ body }) =>
    ok({ readable: !!body.fileUrl?.includes('utility-bill') }),
  ),
  post('/api/loan/credit/address/save', () => ok()),

  post('/api/velto-service/autoDebit/authorize', ({ body }) => {
    const cards = autoRepayment.unauthorisedCards as { bankAccountId?: string }[]
    autoRepayment.unauthorisedCards = cards.filter(({ bankAccountId }) => bankAccountId !== body.bankAccountId)
    return ok()
  }),
  post('/api/velto-service/bankVerify/status', () => ok({ verified: checks.isBankVerified })),

  post('/api/velto-service/mainLoan/queryOverpaymentInfo', () => ok({ totalOverpaymentBalance: checks.overpaid })),
]

export const pages: Pages = {
  LoanExpectation: step(21, 'ya_loan_expectation_router'),
  LoanExpectationLink: { ...step(21, 'ya_loan_expectation_router'), ...outsideApp('Kolobox') },
  LoanBusinessExpectation: { ...step(22, 'ya_business_expectation_rn_router'), loanProduct: 'KOVALO_BUSINESS_LOAN' },
  LoanFaceVerify: step(24, 'ya_verify_face_rn_router'),
  CreditFaceRecognition: step(24, 'creditfacerecognition'),
  LoanOtpVerify: step(25, 'ya_verify_otp_rn_router'),
  LoanWavecord: step(15, '/credit_score/all_operate_wavecord_activity'),
  LoanAddressVerify: step(17, 'loanaddressverify'),
  BankVerify: step(27, '/credit_score/bank_verify'),
}

const CHECKS = ['Loan Expectation', 'Face', 'Phone Number', 'Bank Authorization']

const applying = (product: string, steps = CHECKS, verdict: 'granted' | 'refused' = 'granted') => ({
  given() {
    beApplicantFor(product)
    credit.steps = steps
    decisions.verdict = verdict
  },
})

const failsWith = (errorCode: string) => ({ given: () => Object.assign(selfie, { errorCode }) })

const wasReminded = () => writeText(`address_verify_exclusive_reminder_${facts.user?.memberId}`, '1')

/** The same size as the real tree: 37 states, 774 local government areas, 11 areas in each. */
function wholeCountry() {
  const level = (name: string, above: string, count: number, below?: (code: string, at: number) => object[]) =>
    Array.from({ length: count }, (_, at) => {
      const areaCode = `${above}-${at + 1}`
      return { areaCode, areaName: `${name} ${at + 1}`, children: below?.(areaCode, at) }
    })
  return level('State', 'NG', 37, (state, at) => level('LGA', state, at < 34 ? 21 : 20, lga => level('Area', lga, 11)))
}

/** As the account page saves it: `areaCode` is the code of `lgaName`, `lgaCode` that of `areaName`. */
export const HOME_ADDRESS = {
  ...{ stateCode: 'NG04', areaCode: 'NG040302', lgaCode: 'NG0403' },
  ...{ stateName: 'Lagos', areaName: 'Ikeja', lgaName: 'Allen', street: '14 Adeniran Street' },
}

export const examples: Examples = {
  InstallmentHome: {
    default: applying(LOAN_PRODUCT.INSTALLMENT_LOAN),
    reapplyLater: { given: () => Object.assign(preCheck, { daysToReapply: 7 }) },
  },
  CreditApplyHome: {
    default: applying(LOAN_PRODUCT.CASH_LOAN),
    otherChecks: applying(LOAN_PRODUCT.CASH_LOAN, ['Address Verification', 'Identity', 'Outside Wallet']),
    refused: applying(LOAN_PRODUCT.CASH_LOAN, ['Face'], 'refused'),
  },
  LoanExpectation: {
    highestBand: {
      given: () =>
        writeJson(`expectation_cache_${facts.user?.memberId}_CASH_LOAN`, {
          ...{
            selectAmountIndex: 3,
            selectDeadlineIndex: 1,
            expectRepayDate: '25',
            loanUsage: 'Travel',
            loanUsageIndex: 2,
          },
          ...{ addressIndex: 0, address: '14 Adeniran Street, Surulere', offlineIndex: 0 },
        }),
    },
  },
  LoanFaceVerify: { limitReached: failsWith('VL000073'), serviceBusy: failsWith('VL000074') },
  LoanWavecord: { tooManyWrongCodes: { given: () => Object.assign(checks, { wrongOperatorCodes: 2 }) } },
  LoanAddressVerify: {
    known: {
      given() {
        residence.address = HOME_ADDRESS
        return wasReminded()
      },
    },
    wholeCountry: { given: () => Promise.all([wasReminded(), writeJson('allCountry', wholeCountry())]) },
  },
  BankAuth: {
    alone: {
      params: { isUseAlone: true, scene: 'LOAN_BORROW_RESULT', applyId: undefined },
      given() {
        autoRepayment.unauthorisedCards = banks
          .slice(0, 2)
          .map((bank, at) => ({ ...bank, bankAccountId: `BA${at + 1}`, cardNo: `5399********${4821 + at * 1310}` }))
      },
    },
    aloneWithoutCards: { params: { isUseAlone: true, scene: 'LOAN_BORROW_RESULT', applyId: undefined } },
  },
  BankVerify: { verified: { given: () => Object.assign(checks, { isBankVerified: true }) } },
  VeltoOverpayment: { nothing: { given: () => Object.assign(checks, { overpaid: 0 }) } },
}
