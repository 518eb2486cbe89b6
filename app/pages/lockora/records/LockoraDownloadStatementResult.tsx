/*
 * Shows the shared statement result for Lockora, with the email from the route if one was passed.
 */
import type { Navigation } from 'app/bridge'
import { StatementResult } from 'app/components/savings'

interface Props {
  navigation: Navigation
  route: { params?: { email?: string } }
}

export default function ResultPage({ navigation, route }: Props) {
  return <StatementResult navigation={navigation} product="Lockora" email={route.params?.email} />
}
