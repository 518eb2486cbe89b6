/*
 * Shows the outcome of purchases and of withdrawals on hold alike; the `transType` in the route
 * tells them apart.
 */
import type { Navigation } from 'app/bridge'
import { TransResultPage } from 'app/components/savings'
import { type ResultParams, useFundResult } from './results'

interface Props {
  navigation: Navigation
  route: { params?: ResultParams }
}

export default function MutualFundTransResult({ navigation, route }: Props) {
  const result = useFundResult(navigation, route.params)
  return <TransResultPage navigation={navigation} result={result} />
}
