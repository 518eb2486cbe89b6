import { AdaptStyleSheet } from 'app/utils'
import { Box, type ColorToken, Flex } from 'design-kit'
import type { ReactNode } from 'react'

interface TimelineStepProps {
  /** 18 design units wide and high. */
  mark: ReactNode
  /** The colour of the line to the next step; the last step has none. */
  line: ColorToken | false
  children: ReactNode
}

/** One step of a vertical timeline. */
export const TimelineStep = ({ mark, line, children }: TimelineStepProps) => (
  <Flex alignItems="stretch">
    <Box alignItems="center">
      {mark}
      {line && <Box flex={1} backgroundColor={line} style={styles.line} />}
    </Box>
    <Box flex={1} style={[styles.text, line && styles.distance]}>
      {children}
    </Box>
  </Flex>
)

const styles = AdaptStyleSheet.create({
  line: { width: 1 },
  text: { marginLeft: 8 },
  distance: { paddingBottom: 16 },
})
