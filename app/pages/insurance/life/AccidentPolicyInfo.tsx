import type { Navigation } from 'app/bridge'
import { useOrder } from '../order/useOrder'
import { usePrice } from '../order/usePrice'
import type { Purchase } from '../types'
import { lifeOrder } from './model'
import { PolicyholderForm } from './PolicyholderForm'

/** Accident cover of the life insurer: ordered as soon as the policyholder is known. */
export default function AccidentPolicyInfo({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: Purchase }
}) {
  const purchase = route.params ?? {}
  const sale = usePrice(purchase)
  const { placeOrder } = useOrder(navigation, sale)
  return (
    <PolicyholderForm
      navigation={navigation}
      purchase={purchase}
      sale={sale}
      onDone={insured => placeOrder(lifeOrder({ ...purchase, insured }))}
    />
  )
}
