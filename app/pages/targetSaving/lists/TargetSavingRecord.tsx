/*
 * Shows a member's targets on two tabs, active and ended, each a TargetListView with its own type.
 * The link at the right of the header opens the hidden targets, which have a separate page. The
 * side padding is 0 because the list pads its cards.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { SavingsPage } from 'app/components/savings'
import { px, Tabs, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { ListType } from '../constants'
import { TargetListView } from './TargetListView'

/**
 * Built once outside the component, so Tabs gets the same array and scene functions on each
 * render.
 */
const SCENES = [
  { key: '1', title: 'Active Targets', scene: () => <TargetListView type={ListType.Active} /> },
  { key: '2', title: 'Ended Targets', scene: () => <TargetListView type={ListType.Ended} /> },
]

export default function TargetSavingRecord({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // Logs the page itself; TargetListView logs a view of its own besides.
  useScreenView('Kovalo_TrialCashStatement', 'evetType')
  return (
    <SavingsPage
      isNotUseScroll
      navigation={navigation}
      title="My Targets"
      navBgColor={colors.colorBackgroundWhite}
      viewStyle={{ paddingHorizontal: 0 }}
      navRight={
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => navigation.navigate('TargetHiddenList')}
        >
          <Text variant="fontT3" color="colorPrimary">
            Hidden Targets
          </Text>
        </TouchableOpacity>
      }
    >
      <Tabs lazy scenes={SCENES} indicatorStyle={{ width: px(48) }} />
    </SavingsPage>
  )
}
