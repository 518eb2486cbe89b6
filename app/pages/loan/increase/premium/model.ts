import { LOAN_PRODUCT } from 'app/constants'
import { isToday, parseFiniteNumber, wholeNaira } from 'app/utils'
import { RNPageMap } from '../../credit/route/pages'
import type { QueryDataInfo } from '../../service'

/** An increase that is not from today does not count, however it stands. */
export function shouldForceCreateByGmtCreated(gmtCreated: unknown) {
  const time = parseFiniteNumber(gmtCreated) ?? 0
  return time <= 0 || !isToday(time)
}

/** The token has to be one of the map's keys; holding one is not enough. */
export function resolveRouteScreenName(pageUrl: unknown) {
  const token = typeof pageUrl === 'string' ? pageUrl.toLowerCase() : ''
  return Object.hasOwn(RNPageMap, token) ? RNPageMap[token] : undefined
}

export const buildCreditIncreaseRouteParams = (applyId: string) => ({
  applyId,
  loanProduct: LOAN_PRODUCT.INSTALLMENT_LOAN,
  isHighValueIncrease: true,
})

/** The installment loan's limit, written out. */
export function mapCurrentLimit({ data }: { data?: QueryDataInfo }) {
  const products = Array.isArray(data?.productContentInfo) ? data.productContentInfo : []
  const amount = parseFiniteNumber(
    products.find(product => product?.loanProduct === LOAN_PRODUCT.INSTALLMENT_LOAN)?.amount,
  )
  return amount === undefined ? undefined : wholeNaira(amount)
}
