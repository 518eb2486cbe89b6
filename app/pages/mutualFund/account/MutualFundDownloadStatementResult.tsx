/*
 * Shows the shared statement result for mutual funds, with the email from the route if one was
 * passed.
 */
import type { Navigation } from 'app/bridge'
import { StatementResult } from 'app/components/savings'

export default function ResultPage({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { email?: string } }
}) {
  return <StatementResult navigation={navigation} product="mutual funds" email={route.params?.email} />
}
