import { isValidElement, useEffect, useState } from 'react'
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native'
import { px } from '../helpers'
import { isIOS } from '../platform'
import { Box } from '../primitives'
import { CloseControl, type ModalProps, ModalView, places, type SpaceProps } from './ModalView'

function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates.height))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return height
}

/** Keeps the body above the keyboard. */
function KeyboardSpace({ position, children }: SpaceProps) {
  const keyboardHeight = useKeyboardHeight()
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
  return <View style={[styles.screen, places[position], { paddingBottom: keyboardHeight }]}>{children}</View>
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
