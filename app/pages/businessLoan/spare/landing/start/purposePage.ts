import type { Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import type { PreferenceParams } from '../../../form/preference/model'
import { CHANNEL_ENUM } from '../../../shared/channels'

export type PurposeParams = PreferenceParams & Record<string, unknown>

interface CreditOptions {
  channelEnum?: string
  loanProduct?: string
  pageTitle?: string
  additionalParams?: PurposeParams
}

export const buildCreditLoanPurposeRouteParams = ({
  channelEnum,
  loanProduct,
  pageTitle,
  additionalParams,
}: CreditOptions = {}): PurposeParams => ({
  ...additionalParams,
  scenarioId: 'credit',
  from: additionalParams?.from ?? 'BusinessLoanCreditApply',
  source: additionalParams?.source ?? 'credit',
  isCredit: true,
  loanProduct: loanProduct || LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
  channelEnum: channelEnum || CHANNEL_ENUM.CREDIT_APPROVAL,
  ...(pageTitle && { pageTitle }),
})

/** Opens the loan-preference page for an application for credit. */
export const navigateToCreditLoanPurpose = (navigation: Navigation, options?: CreditOptions) =>
  navigation.navigate('IncreaseLoanPurpose', buildCreditLoanPurposeRouteParams(options))
