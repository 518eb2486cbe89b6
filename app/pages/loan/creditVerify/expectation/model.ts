import { ordinalOf, type Today } from 'app/utils'
import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import type { LoanIntention } from '../../api/applicantService'

dayjs.extend(customParseFormat)

// The back-end gets the labels unchanged, never the ids.

export const amountList = [
  { id: 0, amount: '< ₦30,000' },
  { id: 1, amount: '₦30,000-₦50,000' },
  { id: 2, amount: '₦50,000-₦100,000' },
  { id: 4, amount: '> ₦100,000' },
]

export const periodList = ['<30 days', '30-60 days', '>60 days'].map((day, id) => ({ id, day }))

export const USAGE_LIST = [
  'Education',
  'Health Insurance',
  'Travel',
  'Renovation',
  'Business Turnover',
  'Living Expenses',
  'Others',
].map((usage, id) => ({ id, usage }))

/** An index of -1 means no answer. */
export const NO_EXPECTATION = {
  selectAmountIndex: -1,
  selectDeadlineIndex: -1,
  /** The payday, "1" to "31". */
  expectRepayDate: null as string | null,
  loanUsage: null as string | null,
  loanUsageIndex: -1,
  /** For these two questions 0 means yes. */
  addressIndex: -1,
  offlineIndex: -1,
  address: '',
  offlineTime: '',
  /** The index of the outside app. */
  selectReverseIndex: -1,
}

type Expectation = typeof NO_EXPECTATION

/** Only the highest range also asks for an address in Lagos and a visit. */
export function questionsOf({ selectAmountIndex, addressIndex, offlineIndex }: Expectation) {
  const isHighest = selectAmountIndex === amountList.length - 1
  return { isHighest, livesInLagos: isHighest && addressIndex === 0, acceptsVisit: isHighest && offlineIndex === 0 }
}

/** The format in which the visit's date is stored and sent. */
export const VISIT_DATE = 'MMM DD,YYYY'

/** A stored visit may be in the past. */
function isAhead(visit: string, today: Today) {
  const day = dayjs(visit, VISIT_DATE, true)
  return day.isValid() && !day.isBefore(today, 'day')
}

const PLEASE_SELECT = 'Please select'

/** In the order of the page. */
export function errorsOf(answers: Expectation, today: Today): Record<string, string | false> {
  const { isHighest, livesInLagos, acceptsVisit } = questionsOf(answers)
  const hasChosen = answers.selectAmountIndex in amountList && answers.selectDeadlineIndex in periodList
  return {
    choice: !hasChosen && 'Please select the loan amount and the loan period',
    payday: !answers.expectRepayDate && PLEASE_SELECT,
    usage: !answers.loanUsage && PLEASE_SELECT,
    lagos: isHighest && answers.addressIndex < 0 && 'Please tell us whether you live in Lagos',
    address: livesInLagos && !answers.address.trim() && 'Input the detailed address of Lagos',
    offline: isHighest && answers.offlineIndex < 0 && 'Please tell us whether we may visit you',
    offlineTime: acceptsVisit && !isAhead(answers.offlineTime, today) && 'Set offline verification time',
  }
}

// UNCONFIRMED(back-end): the form of the payday.
export const expectRepayDateTips = (day: string | null) => (day ? `${ordinalOf(day)} of every month` : '')

export function intentionOf(answers: Expectation): LoanIntention {
  const { livesInLagos, acceptsVisit } = questionsOf(answers)
  return {
    loanAmount: amountList[answers.selectAmountIndex]?.amount ?? '',
    loanIntention: answers.loanUsage ?? '',
    loanPeriod: periodList[answers.selectDeadlineIndex]?.day ?? '',
    loanRepaymentDate: expectRepayDateTips(answers.expectRepayDate),
    liveStates: '',
    liveCity: '',
    liveArea: '',
    liveDetail: livesInLagos ? answers.address : '',
    acceptAudit: acceptsVisit,
    loanDate: acceptsVisit ? answers.offlineTime : '',
  }
}

export const NO_BUSINESS_EXPECTATION = {
  loanAmount: null as string | null,
  loanAmountIndex: -1,
  selectFrequencyIndex: -1,
  selectLoanTermIndex: -1,
  loanUsage: null as string | null,
  loanUsageIndex: -1,
}

let lastSave: Promise<unknown> = Promise.resolve()

/** The page that links an outside app opens while the answers are still being saved, and waits for this. */
export const intentionSave = {
  hold(save: Promise<unknown>) {
    lastSave = save
  },
  outcome: () => lastSave,
}
