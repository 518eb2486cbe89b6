import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box } from 'design-kit'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface OverviewCardProps {
  /** What shows belongs to the month before. */
  isLoading: boolean
  categories?: ReactNode
  children?: ReactNode
}

/** A tab's content: the categories, a line, and what follows from them. It hangs under the tabs. */
export function OverviewCard({ isLoading, categories, children }: OverviewCardProps) {
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
      <View style={isLoading && styles.waiting}>
        {categories}
        <Box backgroundColor="colorSeparateLine" style={styles.line} />
        {children}
      </View>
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
  waiting: { opacity: 0.5 },
  line: { height: 1, marginVertical: 12 },
})
