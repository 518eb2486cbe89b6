/*
 * Shows the user's claims below a navigation bar and opens the tapped one in KovaSafeFeedback,
 * with its feedbackNo as the id. All that useApplicationRecords returns is spread into RecordList,
 * so the names it returns have to match the props there.
 */
import type { Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { Box } from 'design-kit'
import { RecordList } from './components/RecordList'
import { useApplicationRecords } from './useApplicationRecords'

/** The user's claims under the safety guarantee. */
export default function KovaSafeApplicationRecord({ navigation }: { navigation: Navigation }) {
  const records = useApplicationRecords()
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <Box backgroundColor="colorBackgroundWhite">
        <NavigatorBar title="Application Record" navigation={navigation} theme="dark" />
      </Box>
      <RecordList
        {...records}
        onItem={({ feedbackNo }) => navigation.navigate('KovaSafeFeedback', { id: feedbackNo })}
      />
    </Box>
  )
}
