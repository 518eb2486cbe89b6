/*
 * Shows the hidden targets as a page of their own, with the side padding set to 0 because
 * TargetListView pads its cards itself.
 */
import type { Navigation } from 'app/bridge'
import { SavingsPage } from 'app/components/savings'
import { ListType } from '../constants'
import { TargetListView } from './TargetListView'

export default function TargetHiddenList({ navigation }: { navigation: Navigation }) {
  return (
    <SavingsPage isNotUseScroll navigation={navigation} title="Hidden Targets" viewStyle={{ paddingHorizontal: 0 }}>
      <TargetListView type={ListType.Hidden} />
    </SavingsPage>
  )
}
