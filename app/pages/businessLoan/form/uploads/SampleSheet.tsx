/*
 * Shows a sheet with an optional text, an example picture marked "Sample", and further content
 * from the parent, all in one scrolling part. The sheet holds no state: the parent sets `visible`,
 * and has to clear it in `onClose` for the sheet to go away.
 */
import { getScrollViewProps } from 'app/utils'
import { Box, Button, Popup, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'

interface SampleSheetProps {
  visible: boolean
  title: string
  /**
   * An empty text is left out. The `!!` in the conditions matters, since React Native does not
   * accept a bare string outside a `Text`.
   */
  description?: string
  /** The address of the picture. */
  sampleProof?: string
  confirmButtonText?: string
  /** The maximum height of the scrolling part. The sheet never exceeds 70 % of the screen. */
  maxHeight?: number
  /**
   * Called by the button as well as by the popup, so the parent cannot tell confirming from
   * closing.
   */
  onClose: () => void
  /** Shown below the picture. */
  children?: ReactNode
}

/** Shows an example of a document. */
export function SampleSheet({
  visible,
  title,
  description,
  sampleProof,
  confirmButtonText = 'Confirm',
  maxHeight,
  onClose,
  children,
}: SampleSheetProps) {
  // The button stands outside the scrolling part, so it stays in reach below long content.
  return (
    <Popup visible={visible} title={title} titleStyle={styles.title} onClose={onClose}>
      <ScrollView {...getScrollViewProps({ contentContainerStyle: styles.content })} style={{ maxHeight }}>
        {!!description && (
          <Text color="colorTextNormal" style={styles.description}>
            {description}
          </Text>
        )}
        {!!sampleProof && (
          <Box>
            <Image source={{ uri: sampleProof }} resizeMode="contain" style={styles.picture} />
            <Box backgroundColor="colorPrimary" style={styles.badge}>
              <Text variant="fontT2_M" color="iconWhite">
                Sample
              </Text>
            </Box>
          </Box>
        )}
        {children}
      </ScrollView>
      <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
        <Button block title={confirmButtonText} onPress={onClose} />
      </Box>
    </Popup>
  )
}

/**
 * A remote picture has no size of its own in the layout, so the ratio sets the height: a width of
 * 297 gives 408. The badge sticks out 4 units to the left of the picture, within the content's
 * padding of 16.
 */
const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
  content: { paddingHorizontal: px(16), gap: px(12) },
  description: { fontSize: px(14), lineHeight: px(18) },
  picture: { width: '100%', aspectRatio: 99 / 136 },
  badge: {
    position: 'absolute',
    left: -px(4),
    width: px(60),
    height: px(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(4),
  },
})
