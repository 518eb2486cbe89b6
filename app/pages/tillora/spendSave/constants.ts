export { PayeeAccountType, SourceType } from 'app/constants'

/** Where the member came from. */
export enum FROM_TYPE {
  MANAGEMENT = 1,
  HOME = 2,
  ME = 3,
}

export enum SavingPlanType {
  FIXED_PERCENT = 1,
  FIXED_AMOUNT = 2,
}

/** Where a withdrawal is paid to. */
export enum PayoutOptionType {
  KOVALO_BALANCE = 1,
  TILLORA = 2,
}

export enum TransactionStatusType {
  PROCESSING = 1,
  SUCCESS = 2,
  FAILED = 3,
  REFUNDED = 4,
}

export enum OperateType {
  OPEN = 1,
  MODIFY = 2,
  CLOSE = 3,
}

/** The quick choices for a withdrawal, as fractions of the balance. */
export const WithdrawRate = ['0.05', '0.1', '0.2']

/** The limits of a plan: amounts in minor units, percentages in whole per cent. */
export class MemberConfigBean {
  defaultFixedAmount = 20000
  defaultPercent = 20
  fixedAmountStep = 5000
  defaultPercentStep = 5
  maxFixedAmount = 100000
  maxDefaultPercent = 100
  minFixedAmount = 5000
  minDefaultPercent = 5
  optionalPercent = [5, 10, 15, 20]
  optionalAmount = [10000, 30000, 50000, 100000]
}
