import { getScrollViewProps } from 'app/utils'
import { Box, Button, type ButtonProps, Popup, px, Text, useTheme } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import { ActivityIndicator, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native'

export interface OptionSheetProps {
  title?: string
  visible: boolean
  loading?: boolean
  /** A text shows as it is. */
  error?: unknown
  /** Of the list, in design units. */
  maxHeight?: number
  confirmButtonText?: string
  renderLoading?: () => ReactNode
  renderError?: (error: unknown) => ReactNode
  renderEmpty?: () => ReactNode
  /** Back to the sheet's previous page. */
  onBack?: () => void
  onClose: () => void
  testID?: string
}

interface Contents {
  isEmpty: boolean
  /** Shown above the list; does not scroll. */
  header?: ReactNode
  /** Without it the sheet has no button. */
  onConfirm?: () => void
  canConfirm?: boolean
  confirmLook?: Pick<ButtonProps, 'style' | 'textStyle'>
  listRef?: Ref<ScrollViewInstance>
  /** A new key scrolls the list back to its top. */
  listKey?: number
  children: ReactNode
}

/** The frame of every sheet of options: title, list (or its loader or error), and button. */
export function OptionSheet({
  title,
  visible,
  loading,
  error,
  maxHeight = 300,
  confirmButtonText = 'Confirm',
  renderLoading,
  renderError,
  renderEmpty,
  onBack,
  onClose,
  testID,
  isEmpty,
  header,
  onConfirm,
  canConfirm = true,
  confirmLook,
  listRef,
  listKey,
  children,
}: OptionSheetProps & Contents) {
  const { colors } = useTheme()

  function content() {
    if (loading) return renderLoading?.() ?? <ActivityIndicator color={colors.colorPrimary} style={styles.spinner} />
    if (error)
      return renderError?.(error) ?? <Note text={typeof error === 'string' ? error : 'Failed to load options'} />
    if (isEmpty) return renderEmpty?.() ?? <Note text="No options available" />
    return (
      <>
        {header}
        <ScrollView
          key={listKey}
          ref={listRef}
          nestedScrollEnabled
          style={[styles.list, { maxHeight: px(maxHeight) }]}
          {...getScrollViewProps({ showsVerticalScrollIndicator: true, contentContainerStyle: styles.sides })}
        >
          {children}
        </ScrollView>
        {onConfirm && (
          <Box paddingHorizontal="spacingX8" paddingBottom="spacingX6">
            <Button {...confirmLook} block title={confirmButtonText} disabled={!canConfirm} onPress={onConfirm} />
          </Box>
        )}
      </>
    )
  }

  return (
    <Popup avoidsKeyboard visible={visible} title={title} titleStyle={styles.title} onBack={onBack} onClose={onClose}>
      <Box flexShrink={1} testID={testID}>
        {content()}
      </Box>
    </Popup>
  )
}

const Note = ({ text }: { text: string }) => (
  <Text variant="fontT3" color="colorTextAssist" textAlign="center" padding="spacingX24">
    {text}
  </Text>
)

const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
  spinner: { padding: px(48) },
  list: { marginBottom: px(16) },
  sides: { paddingHorizontal: px(16) },
})
