import { LOAN_PRODUCT } from 'app/constants'
import { buildFinalLoanAgreementHtml } from '../borrow/addendum/agreementHtml'
import { isPdfUrl } from '../components/FileUpload/links'

/** The path of the business loan at the partner bank. */
export const BUSINESS_LOAN_VOD_PATH_PREFIX = '/api/sme-bff-product/'
/** The requests that the bank has taken over from the back-end: groups of paths, and single ones. */
export const BUSINESS_LOAN_VELTOBANK_PATH_PREFIXES = ['/api/business-bff-product/']
export const BUSINESS_LOAN_VELTOBANK_EXACT_PATHS = [
  '/api/velto-service/cfront/user/info/queryBusinessInfo',
  '/api/velto-service/api/v1/velto/querySysConfigTemplate',
  '/api/velto-service/cfront/user/info/saveOrUpdateBusinessInfo',
  '/api/loan/v1/upload/transaction-flow-pdf',
]

/** Routes whose screens call the gate's hook themselves. */
export const KNOWN_HOOK_BASED: string[] = []

/** Sizes of the loan tab home, for a screen 360 wide. */
export const CONTENT_RADIUS = 28
export const GRADIENT_HEIGHT = 296

/** Each link keeps its index; the other list is empty there. */
export const splitUrlsByType = (links: string[]) => ({
  nextImageUrls: links.map(link => (link && !isPdfUrl(link) ? link : undefined)),
  nextPdfUrls: links.map(link => (isPdfUrl(link) ? link : undefined)),
})

const BUILDER = { buildFinalHtml: buildFinalLoanAgreementHtml }

export const useLoanAgreementHtml = () => BUILDER

export const isCashLikeProduct = (loanProduct?: string) =>
  loanProduct === LOAN_PRODUCT.CASH_LOAN || loanProduct === LOAN_PRODUCT.CASH_INSTANT_LOAN
