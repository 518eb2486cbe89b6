/**
 * Decides by screen name whether a business-loan screen must pass the partner bank's gate. A table
 * maps names to policies, a lookup supplies a default for other names, and a predicate reduces the
 * result to yes or no. `withBusinessLoanRouteGate` asks that predicate when it wraps a screen and
 * returns the screen unwrapped on a no. Neither the sign-in nor the bank is consulted here; that
 * is left to the hook inside the wrapper.
 */
interface RoutePolicy {
  /** Only "required" adds the gate to a screen. */
  policy: 'required' | 'covered' | 'exempt'
  /**
   * The decision compares `policy` alone, so `P0` and `P1` gate a screen alike. Absent on the
   * exempt row and on the default for names without a row.
   */
  tier?: 'P0' | 'P1'
  /**
   * Text for whoever edits the table; the decision does not read it.
   */
  reason?: string
}

/**
 * Makes both arguments mandatory although the type leaves the fields optional, so a row built with
 * it cannot lack its tier or its reason.
 */
const required = (tier: 'P0' | 'P1', reason: string): RoutePolicy => ({ policy: 'required', tier, reason })

/**
 * These shared phrases must stand above the table: its template strings are evaluated while the
 * module loads, and a `const` cannot be read before its declaration.
 */
const FIRST = 'may be the first screen of the container'
const OPENED = 'may be opened by a native page or a jump address as the first screen'
const DIRECT = 'reachable directly by its page name'

/** Which business-loan screens go through the partner bank's gate when the host opens them directly. */
export const BUSINESS_LOAN_ROUTE_POLICIES: Record<string, RoutePolicy> = {
  BusinessLoanPre: required('P0', 'entry request decides the landing (pre-credit, landing-page route type)'),
  BusinessLoanCreditApplyCompt: required('P0', 'entry request: grey-release check'),
  BusinessLoanCreditPre: required('P0', 'entry request: pre-credit home'),
  BusinessLoanCreditUseInfo: required('P0', 'entry request: credit usage'),
  BusinessLoanCreditLimit: required('P0', 'entry request: credit home'),
  BusinessLoanResult: required('P0', 'reads the application result and the route detail'),
  BusinessLoanResultDetail: required('P0', 'reads the application result and the route detail'),
  BusinessLoanReview: required('P0', 'application result under review; reads the route detail'),
  BusinessLoanRejection: required('P0', 'application result rejected; reads the route detail'),
  BusinessLoanApproved: required('P0', 'application result approved; reads the route detail'),
  BusinessLoanGuarantorStatus: required('P1', `guarantor limit-increase status; ${OPENED}`),
  BusinessLoanFinancialProofBoostLanding: required('P1', `bank-statement limit-increase entry; ${OPENED}`),
  BusinessLoanCreditIncreaseGuide: required('P1', `limit-increase guide; ${OPENED}`),
  BusinessLoanPurpose: required('P1', 'borrowing intent; may be opened by a dynamic route as the first screen'),
  BusinessLoanNodeBusiness: required('P1', 'business form; may be opened by a dynamic route as the first screen'),
  BusinessLoanCreditLimitRecord: { policy: 'covered', tier: 'P1', reason: 'already handled' },
  BusinessLoanGuaranteeCreditLimitDetail: required('P1', `guaranteed-limit detail; ${OPENED}`),
  BusinessLoanGuarantorBoostApplication: { policy: 'covered', tier: 'P1', reason: 'already handled' },
  BusinessLoanNodePurpose: required('P1', `dynamic borrowing-intent form; ${FIRST}`),
  BusinessLoanNodeContactInfo: required('P1', `dynamic contact form; ${FIRST}`),
  BusinessLoanPurposeNode: required('P1', `older name of the borrowing-intent form; ${FIRST}`),
  BusinessLoanNodeProof: required('P1', `older name of the proof-of-business-address form; ${FIRST}`),
  IncreaseLoanPurpose: required('P1', `credit or limit-increase intent form; ${FIRST}`),
  LoanBusinessInfo: required('P1', `older entry of the business-information form; ${FIRST}`),
  BusinessContactInfo: required('P1', `older entry of the business contacts; ${FIRST}`),
  BusinessLoanNodeBvn: required('P1', `${DIRECT}; node query and node confirm`),
  BusinessLoanNodeCAC: required('P1', `${DIRECT}; recognition of the CAC certificate`),
  BusinessLoanNodeContacts: required('P1', `${DIRECT}; node endpoints`),
  BusinessLoanNodeStatementPDF: required('P1', `${DIRECT}; system configuration template`),
  BusinessLoanNodeVisitTime: required('P1', `${DIRECT}; node endpoints`),
  BusinessLoanNodePersonalInfo: required('P1', `${DIRECT}; node endpoints`),
  BusinessLoanNodeFaceVerification: required('P1', `${DIRECT}; node endpoints`),
  BusinessLoanNodeGuarantorBoostApplication: required('P1', `${DIRECT}, in four places; guarantor node`),
  BusinessLoanProofOfBusinessAddress: required('P1', `${DIRECT}; node endpoints`),
  BusinessLoanAgreement: required('P1', `${DIRECT}; may call the bank's endpoints`),
  BusinessLoanDebug: { policy: 'exempt', reason: "developer page; calls none of the bank's endpoints" },
}

/** A business-loan screen that is not in the table is gated. */
export const getBusinessLoanRoutePolicy = (routeName: string): RoutePolicy =>
  BUSINESS_LOAN_ROUTE_POLICIES[routeName] ?? { policy: 'required' }

/**
 * `covered` and `exempt` both give false. For example, `BusinessLoanCreditLimitRecord` is covered,
 * so its screen stays unwrapped, while a name without a row falls back to `required` and gives
 * true. The name must equal the key exactly, case included: a misspelt `BusinessLoanDebug` would
 * be gated.
 */
export const isGateRequired = (routeName: string) => getBusinessLoanRoutePolicy(routeName).policy === 'required'
