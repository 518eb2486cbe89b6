import { Box, px } from 'design-kit'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface TimelineRowProps {
  node: ReactNode
  /** The line to the next term. The last term has none. */
  line?: { color: string; width: number }
  children: ReactNode
}

/** One term of a statement, beside the line that connects the terms. */
export const TimelineRow = ({ node, line, children }: TimelineRowProps) => (
  <Box flexDirection="row" gap="spacingX4">
    <Box width={px(16)} alignItems="center">
      <Box height={px(16)} marginTop="spacingX4" justifyContent="center">
        {node}
      </Box>
      {line && <View style={{ flex: 1, width: line.width, marginBottom: -px(8), backgroundColor: line.color }} />}
    </Box>
    <Box flex={1} gap="spacingX4" paddingBottom={line ? 'spacingX12' : 'spacingNull'}>
      {children}
    </Box>
  </Box>
)
