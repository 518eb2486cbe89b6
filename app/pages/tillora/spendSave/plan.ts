import { SourceType } from 'app/constants'
import { decimalToCents, numToCents, numToYuan, wholeNaira } from 'app/utils'
import { type MemberConfigBean, SavingPlanType } from './constants'
import type { Plan, RateConfig, SwitchConfig } from './service'

const { FIXED_AMOUNT, FIXED_PERCENT } = SavingPlanType

export const PLAN_TEXTS = {
  [FIXED_PERCENT]: { title: 'Percentage of Spend', about: 'Save a percentage of spend after each payment' },
  [FIXED_AMOUNT]: { title: 'Fixed Amount', about: 'Save a fixed amount after each payment' },
}

/** By `payerAccountType`, in the order of the choice. */
export const FUNDING_SOURCES = [
  { code: 3, text: SourceType.ALL },
  { code: 1, text: SourceType.BALANCE },
  { code: 2, text: SourceType.TILLORA },
]
export const DEFAULT_FUNDING_SOURCE = 3

export const getTextWithPayerAccountType = (code: number | undefined) =>
  FUNDING_SOURCES.find(source => source.code === code)?.text ?? ''

/** `value` is minor units for a fixed amount, otherwise whole per cent. */
export const planOf = (savingPlanType: SavingPlanType, value: number): Plan => ({
  savingPlanType,
  fixedAmount: savingPlanType === FIXED_AMOUNT ? value : 0,
  percent: savingPlanType === FIXED_AMOUNT ? 0 : value,
})

export const currentPlan = ({ savingPlanType, fixedAmount = 0, percent = 0 }: SwitchConfig) =>
  savingPlanType === FIXED_AMOUNT ? planOf(FIXED_AMOUNT, fixedAmount) : planOf(FIXED_PERCENT, Number(percent))

/** "₦200" or "20%". */
export const describePlan = ({ savingPlanType, fixedAmount, percent }: Plan) =>
  savingPlanType === FIXED_AMOUNT ? wholeNaira(fixedAmount) : `${percent}%`

/** The yearly rate in per cent, "15"; empty while it is unknown. */
export const rateOf = (config: RateConfig | undefined) => String(numToCents(config?.annualRate) ?? '')

/** Converts minor units to naira, and whole per cent to a fraction. */
export const formatAmount = (value: number) => Number(numToYuan(value))

/** The setup stepper's properties for a plan, in naira or in fractions. */
export function stepperOf(config: MemberConfigBean, type: SavingPlanType) {
  const isAmount = type === FIXED_AMOUNT
  return {
    type: isAmount ? 'amount' : 'percentage',
    min: formatAmount(isAmount ? config.minFixedAmount : config.minDefaultPercent),
    max: formatAmount(isAmount ? config.maxFixedAmount : config.maxDefaultPercent),
    step: formatAmount(isAmount ? config.fixedAmountStep : config.defaultPercentStep),
    tags: (isAmount ? config.optionalAmount : config.optionalPercent).map(formatAmount),
  }
}

/** The initial values of that stepper, for each plan. */
export const startingValues = (config: MemberConfigBean) => ({
  [FIXED_PERCENT]: formatAmount(config.defaultPercent),
  [FIXED_AMOUNT]: formatAmount(config.defaultFixedAmount),
})

export const planOfStepper = (type: SavingPlanType, value: number) => planOf(type, decimalToCents(value))

/** The error that prevents a plan from being switched on with this value, if any. */
export function setupError(config: MemberConfigBean, type: SavingPlanType, value: number) {
  const { min, max } = stepperOf(config, type)
  if (value >= min && value <= max) return undefined
  return type === FIXED_AMOUNT
    ? `Please enter amount between ₦${min} - ₦${max}`
    : `Please enter percent between ${config.minDefaultPercent}% - ${config.maxDefaultPercent}%`
}

/** The error of a value outside the limits, in naira or in whole per cent; undefined if it is within them. */
export function limitError(isAmount: boolean, value: number, { min, max }: { min: number; max: number }) {
  if (value >= min && value <= max) return undefined
  const [side, limit] = value < min ? ['above', min] : ['below', max]
  return isAmount ? `Amount should be ${side} ₦${limit}` : `Percentage should be ${side} ${limit}%`
}

/** The limits in the sheet that changes a plan, in naira or in whole per cent. */
export const limitsOf = (config: MemberConfigBean, type: SavingPlanType) =>
  type === FIXED_AMOUNT
    ? {
        min: formatAmount(config.minFixedAmount),
        max: formatAmount(config.maxFixedAmount),
        step: formatAmount(config.fixedAmountStep),
      }
    : { min: config.minDefaultPercent, max: config.maxDefaultPercent, step: config.defaultPercentStep }

/**
 * The error that prevents a plan from being changed to this value, if any. The value is minor units or whole per cent.
 */
export const changeError = (config: MemberConfigBean, type: SavingPlanType, value: number) =>
  limitError(type === FIXED_AMOUNT, type === FIXED_AMOUNT ? formatAmount(value) : value, limitsOf(config, type))
