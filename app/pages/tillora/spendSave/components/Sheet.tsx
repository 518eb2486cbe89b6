/*
 * Provides the modal that the sheets share and the title bar to put at its top. The caller owns
 * `visible`; closing is only reported through `onClose`, so a sheet stays open until the caller
 * changes it.
 */
import { Box, CloseButton, Flex, Modal, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The window of a sheet. Its content is mounted again each time it opens. */
export function Sheet({ visible, onClose, children }: { visible: boolean; onClose: () => void; children: ReactNode }) {
  // Added to the padding, so that the content ends above the system's bottom bar.
  const { bottom } = useSafeAreaInsets()
  return (
    <Modal.WithInput visible={visible} onClose={onClose} header={false}>
      <Box paddingHorizontal="spacingX8" style={{ paddingBottom: bottom + px(16) }}>
        {children}
      </Box>
    </Modal.WithInput>
  )
}

export const SheetTitle = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <Flex justifyContent="center" height={px(56)}>
    <Text accessibilityRole="header" variant="fontT5" color="colorTextMain">
      {title}
    </Text>
    <CloseButton onPress={onClose} style={styles.close} />
  </Flex>
)

/**
 * Taken out of the flow, so that the title is centred across the whole width.
 */
const styles = StyleSheet.create({ close: { position: 'absolute', right: 0 } })
