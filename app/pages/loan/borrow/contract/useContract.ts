import { useRoute } from '@react-navigation/native'
import { ACCOUNT_TYPE } from 'app/constants'
import { useLoad } from 'app/request'
import { formatLocalTime } from 'app/utils'
import {
  type Contract,
  queryContractInfo,
  queryContractLoanTypeByOrderNo,
  queryExtensionContractInfo,
  type TrialParams,
  trialContractInfo,
  trialExtensionContractInfo,
} from './service'

/** A contract screen shows an existing loan, or one that only has a price so far. */
export type ContractParams = TrialParams & { loanNo?: string; loanType?: number | string }

const useParams = (): ContractParams => useRoute().params ?? {}

const NO_CONTRACT: Contract = {}

/** On the phone's clock; empty without a date. */
export function signingPartsOf({ signingDate }: Contract): { day?: number; month?: string; year?: number } {
  const [day, month, year] = formatLocalTime(signingDate, 'D MMMM YYYY').split(' ')
  return day ? { day: Number(day), month, year: Number(year) } : {}
}

/** The contract of the loan in the route parameters. Empty until it has loaded. */
export function useData() {
  const params = useParams()
  const { loanNo, loanType, loanAmount = 0, largeLoanTerm = 0, productSubId = '', repaymentDate, couponId } = params
  const { reductionWay, discountType, couponDiscountInfo, nominaValue, accountType } = params
  const trial = {
    ...{ loanAmount, repaymentDate, couponId, largeLoanTerm, productSubId, accountType },
    ...{ reductionWay, discountType, couponDiscountInfo, nominaValue },
  }
  const load = useLoad(() => (loanNo ? queryContractInfo({ loanNo }) : trialContractInfo(trial)), {
    key: [loanNo, trial],
    enabled: !!loanNo || !!Number(loanAmount),
  })
  return { data: load.data?.data ?? NO_CONTRACT, largeLoanTerm, loanType, load }
}

/** An extended loan has a contract. For a loan that could be extended it is calculated, except for a business loan. */
async function queryExtension(loanNo?: string) {
  const { loanType, accountType } = (await queryContractLoanTypeByOrderNo({ loanNo })).data ?? {}
  if (loanType === 2 || loanType === 3) return queryExtensionContractInfo({ loanNo })
  return loanType === 0 && accountType !== ACCOUNT_TYPE.BUSINESS_LOAN
    ? trialExtensionContractInfo({ loanNo })
    : undefined
}

/** The extension contract of the loan in the route parameters; `busi` is its signing date. */
export function useExtension() {
  const { loanNo } = useParams()
  const load = useLoad(() => queryExtension(loanNo), { key: loanNo, enabled: !!loanNo })
  const data = load.data?.data ?? NO_CONTRACT
  return { data, busi: signingPartsOf(data), load }
}
