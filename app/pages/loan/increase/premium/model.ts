import { LOAN_PRODUCT } from 'app/constants'
import { isToday, parseFiniteNumber, wholeNaira } from 'app/utils'
import type { QueryDataInfo } from '../../api/homeService'

/** An increase from an earlier day does not count, whatever its status. */
export function shouldForceCreateByGmtCreated(gmtCreated: unknown) {
  const time = parseFiniteNumber(gmtCreated) ?? 0
  return time <= 0 || !isToday(time, Date.now())
}

/** The installment loan's limit, as text. */
export function mapCurrentLimit({ data }: { data?: QueryDataInfo }) {
  const products = Array.isArray(data?.productContentInfo) ? data.productContentInfo : []
  const amount = parseFiniteNumber(
    products.find(product => product?.loanProduct === LOAN_PRODUCT.INSTALLMENT_LOAN)?.amount,
  )
  return amount === undefined ? undefined : wholeNaira(amount)
}
