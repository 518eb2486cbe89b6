/*
 * Answers the requests of the pre-approval page, the limit page and the short assessment, and
 * lists the situations in which three screens can be shown. The handlers build their replies at
 * request time from `offers`, `merchant` and the approved account, so an example has to change
 * that state before the page asks. `homeRefusal` takes precedence over the normal data of both
 * home pages. The assessment keeps no state: its estimate follows from the option codes in the
 * submitted answers.
 */
import { staticFile } from 'app/constants'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { wholeNaira } from 'app/utils'
import { commands } from '../../host/commands'
import { refusePosition } from '../../host/commands/phone'
import { facts } from '../../host/facts'
import type { Example, Examples } from '..'
import { fail, get, ok, post, type Reply, remember } from '../reply'
import { APPROVED_ALREADY, approvedAccount, hasCredit } from './account'
import { landingPage } from './landing'
import { applyInfo, merchant, setApplication } from './merchant'

const { NOT_ACTIVATED, CREDIT_REVIEW, CREDIT_REJECTED, COOLING_PERIOD, PDF_REVIEW } = BusinessLoanApplyStatus

/** The offer on the newer landings. */
export const offers = remember(() => ({
  preApprovedAmount: '₦8??,???',
  mayIncrease: true,
  /** Replaces the data of the offer's and the limit's page with this reply. */
  homeRefusal: undefined as Reply | undefined,
  hasQuestions: true,
}))

/**
 * The icon's file name comes from the first four characters of the title in lower case: "Ngozi E.,
 * …" needs `avatar-ngoz.png`. Changing the start of a title therefore requires a matching image.
 */
const testimonial = (title: string, subTitle: string) => ({
  title,
  subTitle,
  icon: staticFile(`business-loan/avatar-${title.slice(0, 4).toLowerCase()}.png`),
})

/**
 * Built anew for each request, so that a changed `preApprovedAmount` shows. The amount is passed
 * on as text and never parsed, which is why a masked one works.
 */
const preCreditHome = () => ({
  headerSection: { totalCreditLimit: offers.preApprovedAmount, dailyRate: '0.2%', maxDays: '180' },
  midSection: { tips: 'Reserved for you today. No collateral needed.' },
  bottomSection: {
    header: 'What merchants say',
    sectionList: [
      testimonial(
        'Ngozi E., provisions store in Onitsha',
        '“I restocked before Christmas and had paid it all back by February. The money came the day I applied.”',
      ),
      testimonial(
        'Musa A., phone repairs in Kano',
        '“No queue at a bank and no collateral. I opened my second counter with it.”',
      ),
      testimonial(
        'Funke O., fabrics in Balogun market',
        '“My limit has grown twice, because I repay every week from my sales.”',
      ),
    ],
  },
  applyInfo: applyInfo(),
  antiFraud: landingPage().antiFraud,
})

/**
 * Statuses without an entry leave `buttonText` undefined.
 */
const LIMIT_BUTTON_TEXTS: Record<number, string> = {
  [CREDIT_REVIEW]: 'Your request is under review',
  [CREDIT_REJECTED]: 'Your request needs changes',
}

/**
 * The target is twice the approved limit, and `slice(1)` drops the first character of the
 * formatted amount. `increase` needs both `mayIncrease` and a status of `NOT_ACTIVATED`, whereas
 * `upTips` looks at `mayIncrease` alone. During a review there is thus neither an increase nor the
 * tip about instalments.
 */
const creditHome = () => ({
  topSection: {
    totalCreditLimit: wholeNaira(approvedAccount().limit),
    targetCreditLimit: wholeNaira(2 * approvedAccount().limit).slice(1),
    targetRate: '0.15%',
    targetDay: 270,
  },
  midSection: {
    increase: offers.mayIncrease && merchant.status === NOT_ACTIVATED,
    businessLoanStatus: merchant.status,
    buttonText: LIMIT_BUTTON_TEXTS[merchant.status],
    upTips: offers.mayIncrease ? undefined : 'Repay two more instalments on time to unlock an increase.',
    bottomTips: 'Asking does not affect your current limit.',
  },
  bottomSection: {
    header: 'It takes about five minutes. Please have these ready:',
    sectionList: [
      { title: 'Statement', subTitle: '1. A bank statement of the last six months' },
      { title: 'Premises', subTitle: '2. A recent photo of your shop or office' },
      { title: 'Certificate', content: '3. Your CAC certificate, if your business is registered' },
    ],
    tips: 'Your new limit depends on our review.',
  },
  applyInfo: applyInfo(),
})

/**
 * Option codes are positions counted from 1, so the order of `labels` decides what an answer is
 * worth in `estimate`.
 */
const question = (questionCode: string, questionTitle: string, questionDesc: string, labels: string[]) => ({
  questionCode,
  questionTitle,
  questionDesc,
  options: labels.map((label, index) => ({ code: index + 1, label })),
})

/**
 * Labels run from the strongest answer to the weakest. Reordering them changes the estimate
 * without any error.
 */
const QUESTIONS = [
  question('PREMISES', 'Where do you trade?', 'Choose your main place of business.', [
    'In my own shop',
    'At a market stall or kiosk',
    'At no fixed address',
  ]),
  question('AGE', 'How long have you been trading?', 'Count from your first sale.', [
    'More than 2 years',
    '6 months to 2 years',
    'Less than 6 months',
  ]),
  question('SALES', 'What do you sell in a month?', 'Take the average of the last three months.', [
    'Above ₦5,000,000',
    '₦500,000 to ₦5,000,000',
    'Under ₦500,000',
  ]),
]

/** The first option of a question has the highest value. */
function estimate(answers: { optionCode: string }[] = []) {
  // Codes 1, 2 and 3 give 3, 2 and 1 points; a code that is missing, zero or not a number counts
  // as 2. Three first options make 9 points, or ₦1,350,000, three last ones make 3 points, or
  // ₦450,000, and no answers at all give ₦0.
  const points = answers.reduce((sum, { optionCode }) => sum + 4 - (Number(optionCode) || 2), 0)
  return {
    topDesc: 'You could borrow up to',
    amount: `₦${(points * 150_000).toLocaleString('en')}`,
    bottomDesc: 'Your final limit depends on our review',
    tips: 'You are ahead of 82% of merchants, and interest starts at 0.2% a day.',
  }
}

/**
 * On the pre-approval page a refusal set by an example wins, then existing credit, then the offer.
 * The limit page skips the credit check, because `creditHome` calls `approvedAccount` itself.
 * Without questions the reply is still a success, with an empty list.
 */
export const handlers = [
  get(
    '/api/sme-bff-product/merchant/loan/preCredit/home',
    () => offers.homeRefusal ?? (hasCredit() ? APPROVED_ALREADY : ok(preCreditHome())),
  ),
  get('/api/sme-bff-product/merchant/loan/credit/home', () => offers.homeRefusal ?? ok(creditHome())),
  post('/api/sme-bff-product/merchant/loan/assessment/assessmentQuestions', () =>
    ok({ questions: offers.hasQuestions ? QUESTIONS : [] }),
  ),
  post<{ answers: { optionCode: string }[] }>(
    '/api/sme-bff-product/merchant/loan/assessment/assessmentSubmit',
    ({ body }) => ok(estimate(body.answers)),
  ),
]

/**
 * Changes the shared object in place, since the handlers hold a reference to that same object.
 * Fields that are not named in `changes` keep their values.
 */
const given = <Known extends object>(known: Known, changes: Partial<Known>): Example => ({
  given: () => Object.assign(known, changes),
})
const withStatus = (status: number): Example => ({ given: () => setApplication(status) })

const NOT_ELIGIBLE = fail('50100054', 'Your business does not meet our requirements at the moment.')

/** The possible outcomes on each of the three. */
const STARTS = {
  underReview: withStatus(CREDIT_REVIEW),
  returned: withStatus(CREDIT_REJECTED),
  noPosition: given(facts, { hasPosition: false }),
  positionOnSecondTry: {
    // The replacement works once: it puts the earlier command back before it refuses, so the next
    // request for a position reaches the earlier one. `found` is read when the example starts,
    // which keeps whatever command is in place by then.
    given() {
      const found = commands['location/get']
      commands['location/get'] = () => {
        Object.assign(commands, { 'location/get': found })
        return refusePosition()
      }
    },
  },
  locationServiceOff: given(facts, { hasLocationService: false }),
  checkRefused: given(merchant, { preCheckRefusal: NOT_ELIGIBLE }),
}

/**
 * One refusal can arrive at different moments. `checkRefused` lets the page load and sets
 * `NOT_ELIGIBLE` as the refusal of the pre-check, while `refusedAtStart` sends the same reply
 * instead of the page's data.
 */
export const examples: Examples = {
  BusinessLoanCreditApplyCompt: {
    ...STARTS,
    coolingPeriod: withStatus(COOLING_PERIOD),
    statementUnderReview: withStatus(PDF_REVIEW),
    approvedAtCheck: given(merchant, { preCheckRefusal: APPROVED_ALREADY }),
    builtInQuestions: given(offers, { hasQuestions: false }),
    outsideGreyGroup: given(merchant, { isGray: false }),
  },
  BusinessLoanCreditPreApply: {
    ...STARTS,
    wholeAmount: given(offers, { preApprovedAmount: '₦1,250,000' }),
    approvedAlready: { given: approvedAccount },
  },
  BusinessLoanCreditLimit: {
    ...STARTS,
    noIncrease: given(offers, { mayIncrease: false }),
    refusedAtStart: given(offers, { homeRefusal: NOT_ELIGIBLE }),
    loadFailed: given(offers, { homeRefusal: fail('FX000005', 'The service is busy. Please try again.') }),
  },
}
