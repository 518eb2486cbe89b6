import { dataOf, useLoad } from 'app/request'
import { tellInsuranceFailure } from '../form'
import { isRelative } from '../insured/model'
import { getInsureV2Preview } from '../service'
import type { Purchase } from '../types'

/**
 * The price of a cover at the last step of its purchase, because the product page may have loaded its price a day ago.
 * Undefined for a duration that is no longer sold.
 */
export function usePrice({ insuranceCode, insured = {}, durationType }: Purchase) {
  const subject = isRelative(insured) ? { insured, isSelf: false } : { insured: {}, isSelf: true }
  const pricedBy = useLoad(() => getInsureV2Preview({ insuranceCode, ...subject }).then(dataOf), {
    keepsFresh: true,
    onFailure: tellInsuranceFailure,
  })
  const option = pricedBy.data?.premiumList?.find(offered => offered.durationType === durationType)
  return { pricedBy, price: pricedBy.isLoading ? undefined : option }
}
