import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { fromJson } from 'app/utils'

/** In a link of the host, texts are URI-encoded and lists are JSON. */
export interface AgreementParams {
  /** The bar shows `title` instead of the tab's name. */
  showTitle?: boolean | string
  title?: string
  selectedTabIndex?: number | string
  tabTitles?: string[] | string
  /** One for each tab. */
  agreementTypes?: string[] | string
  loanNo?: string
  loanProduct?: string
  /** The figures of a loan that does not exist yet. */
  contractInfo?: object
}

/** Returns a text unchanged if it cannot be decoded. */
export function decoded(text = '') {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

export function safeParseArray(value: unknown): string[] {
  const list = typeof value === 'string' ? fromJson(decoded(value.trim())) : value
  return Array.isArray(list) ? list : []
}

const { BORROW_CONTRACT, DEDUCTION_AGREEMENT, DEDUCTION_AGREEMENT_V2, EXTENSION_CONTRACT } = AgreementType
const WITH_FIGURES: string[] = [BORROW_CONTRACT, DEDUCTION_AGREEMENT, DEDUCTION_AGREEMENT_V2, EXTENSION_CONTRACT]

export function requestOf(agreementType: string, { loanNo, loanProduct, contractInfo }: AgreementParams) {
  const request = { agreementType, loanProduct }
  if (loanNo) return { ...request, loanNo }
  return contractInfo && WITH_FIGURES.includes(agreementType)
    ? { ...request, trialContractInfoReq: contractInfo }
    : request
}

export const areCardTerms = (types: string[], loanProduct?: string) =>
  types.length === 1 && types[0] === AgreementType.TERMS_AND_CONDITIONS && loanProduct === LOAN_PRODUCT.KOVALO_CARD
