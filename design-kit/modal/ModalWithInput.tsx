import { isValidElement } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'
import { px } from '../helpers'
import { isIOS } from '../platform'
import { Box } from '../primitives'
import { CloseControl, type ModalProps, ModalView, places, type SpaceProps } from './ModalView'

/** Keeps the body above the keyboard. */
export function KeyboardSpace({ position, children }: SpaceProps) {
  if (isIOS()) {
    return (
      <ScrollView
        automaticallyAdjustKeyboardInsets
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.scrolled, places[position]]}
      >
        {children}
      </ScrollView>
    )
  }
  // Some phones make the window shorter by the keyboard, others lay it over: only what is covered needs room.
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.screen, places[position]]}>
      {children}
    </KeyboardAvoidingView>
  )
}

/** A modal for bodies that hold text fields. */
export function ModalWithInput({
  header = true,
  closeable = true,
  ...props
}: Omit<ModalProps, 'onShow' | 'headerStyle' | 'headerContent'>) {
  const close = () => {
    if (props.visible) props.onClose?.()
  }
  return (
    <ModalView
      {...props}
      Space={KeyboardSpace}
      header={
        isValidElement(header) || header === false ? (
          header
        ) : (
          <Box paddingHorizontal="spacingX6" style={styles.header}>
            {closeable && <CloseControl onPress={close} />}
          </Box>
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrolled: { flexGrow: 1 },
  header: { height: px(32), alignItems: 'flex-end', justifyContent: 'flex-end' },
})
