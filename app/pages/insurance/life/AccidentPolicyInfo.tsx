import type { Navigation } from 'app/bridge'
import { useState } from 'react'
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
  /** Another purchase starts with an empty form. */
  const [purchases, setPurchases] = useState(0)
  const { placeOrder } = useOrder(navigation, { price: purchase, reset: () => setPurchases(purchases + 1) })
  return (
    <PolicyholderForm
      key={purchases}
      navigation={navigation}
      purchase={purchase}
      price={purchase}
      onDone={insured => placeOrder(lifeOrder({ ...purchase, insured }))}
    />
  )
}
