/*
 * Puts the simulated merchant into the states that the two pages before an application have to
 * show. Each `given` only writes to shared state, `merchant` or the host's `facts`. The handlers
 * in landing.ts read `merchant` when a page asks, so `given` has to run first.
 */
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { facts } from '../../host/facts'
import type { Example, Examples } from '..'
import { fail } from '../reply'
import { merchant, setApplication } from './merchant'

const { CREDIT_REVIEW, CREDIT_REJECTED, COOLING_PERIOD, PDF_REVIEW } = BusinessLoanApplyStatus

const merchantWith = (known: Partial<typeof merchant>): Example => ({ given: () => Object.assign(merchant, known) })

/**
 * Without an id, `setApplication` keeps the merchant's application or takes `APPLY_ID`. In
 * `coolingPeriod`, the default 12 `remainingDays` make `applyInfo` return "Apply again in 12 days"
 * and a button that cannot be clicked.
 */
export const examples: Examples = {
  BusinessLoanPreEntry: {
    oldApp: { given: () => Object.assign(facts, { version: '7.9.0' }) },
    limitIncrease: merchantWith({ routeType: 1 }),
    preApproved: merchantWith({ routeType: 3 }),
  },
  BusinessLoanPre: {
    underReview: { given: () => setApplication(CREDIT_REVIEW) },
    returned: { given: () => setApplication(CREDIT_REJECTED) },
    coolingPeriod: { given: () => setApplication(COOLING_PERIOD) },
    statementUnderReview: { given: () => setApplication(PDF_REVIEW) },
    checkRefused: merchantWith({
      preCheckRefusal: fail('50100054', 'Your business does not meet our requirements at the moment.'),
    }),
    checkTimesOut: merchantWith({ preCheckRefusal: fail('FX000008', 'The service took too long. Please try again.') }),
    checkCanBeSkipped: merchantWith({ preCheckRefusal: fail('50100055', 'We could not check your details.') }),
    noServiceChannel: merchantWith({ serviceChannels: 0 }),
    oneServiceChannel: merchantWith({ serviceChannels: 1 }),
  },
}
