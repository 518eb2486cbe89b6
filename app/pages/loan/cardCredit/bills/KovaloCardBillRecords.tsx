import type { Navigation } from 'app/bridge'
import { BillList } from './BillList'

export default function KovaloCardBillRecords({ navigation }: { navigation: Navigation }) {
  return <BillList navigation={navigation} shows="all" />
}
