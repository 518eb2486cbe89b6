import type { Navigation } from 'app/bridge'
import { BillList } from './BillList'

export default function KovaloCardMultiTerms(props: {
  navigation: Navigation
  route: { params?: { billedFlag?: boolean } }
}) {
  return <BillList navigation={props.navigation} shows="unpaid" />
}
