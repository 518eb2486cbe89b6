import { EmptyNote, LoadFailed } from 'app/components'
import type { Load } from 'app/request'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box } from 'design-kit'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface OverviewCardProps {
  /** While it loads, the previous month is still on screen. */
  load: Pick<Load<unknown>, 'isLoading' | 'hasFailed' | 'reload'>
  categories?: ReactNode
  children?: ReactNode
}

/** The content of a tab: the categories, a line, and more about them. Joined to the tabs above. */
export function OverviewCard({ load, categories, children }: OverviewCardProps) {
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
      {load.hasFailed ? (
        <LoadFailed onRetry={load.reload} style={styles.failure} />
      ) : !load.isLoading && !categories && !children ? (
        <EmptyNote text="No Data" paddingVertical="spacingX8" />
      ) : (
        <View style={load.isLoading && styles.waiting}>
          {categories}
          <Box backgroundColor="colorSeparateLine" style={styles.line} />
          {children}
        </View>
      )}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  card: {
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderBottomLeftRadius: pxToDp(16),
    borderBottomRightRadius: pxToDp(16),
  },
  failure: { marginTop: 12, marginBottom: 24 },
  waiting: { opacity: 0.5 },
  line: { height: 1, marginVertical: 12 },
})
