import type { Navigation } from 'app/bridge'
import { RulesPage } from './RulesPage'

/** Rules whose pictures the opener hands over. */
export default function KovaloPremiumRuleList(props: {
  navigation: Navigation
  route: { params?: { list?: string[] } }
}) {
  return <RulesPage navigation={props.navigation} list={props.route.params?.list} />
}
