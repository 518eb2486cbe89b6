import type { Navigation } from 'app/bridge'
import { useOrder } from '../order/useOrder'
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
  const { placeOrder } = useOrder(navigation, { price: purchase })
  return (
    <PolicyholderForm
      navigation={navigation}
      purchase={purchase}
      price={purchase}
      onDone={insured => placeOrder(lifeOrder({ ...purchase, insured }))}
    />
  )
}
