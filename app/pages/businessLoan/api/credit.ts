/*
 * Requests for credit usage, guarantors and bank-statement credit. Most replies are typed as loose
 * records by default, and a page can pass its own type instead, which is not checked at run time.
 */
import { get, post, QUIET } from 'app/pages/loan/api/merchantRequest'

// UNCONFIRMED(back-end): the methods and paths of this file.

/** A large record for a single page, which parses it in its own `model.ts`. */
type PageRecord = Record<string, unknown>

export const fetchCreditUsage = <Usage = PageRecord>() =>
  get<Usage>('/api/business-bff-product/merchant/loan/credit/usage')

/**
 * The only request here that passes `QUIET`, so its caller has to deal with a failure itself.
 */
export const queryBorrowerGuaranteeRecords = <Records = PageRecord>(query: { pageNum: number; pageSize: number }) =>
  post<Records>('/api/business-bff-product/merchant/loan/guarantor/borrowerRecords', query, QUIET)

export const queryGuarantorAgreementHome = <Home = PageRecord>() =>
  get<Home>('/api/business-bff-product/merchant/loan/guarantor/agreementHome')

export const queryBankStatementCreditHome = <Home = PageRecord>() =>
  get<Home>('/api/business-bff-product/merchant/loan/bankStatement/creditHome')

type Named = { name?: string }

/**
 * Each field may be missing, also inside a `Named`.
 */
export interface GuarantorInfo {
  bvn?: string
  name?: string
  phone?: string
  state?: Named
  area?: Named
  lga?: Named
  addressDetail?: string
  /**
   * Comes as a plain text or as an object with a `name`, so a reader has to handle both.
   */
  guaranteeBoostLimit?: string | Named
  occupation?: Named
  otherOccupation?: string
  relationShip?: Named
  otherRelationShip?: string
  /** "1" means yes. */
  hasStableIncome?: { code?: string }
}

/**
 * Without an argument an empty object is sent as the body.
 */
export const queryLatestGuarantorInfo = (query: object = {}) =>
  post<{ guarantorList?: GuarantorInfo[] }>('/api/business-bff-product/merchant/loan/guarantor/latest', query)
