/*
 * Lays out a popup from top to bottom: the title, the content as small text, and a row of buttons
 * chosen by the action type. It holds no state: visibility comes in as a property, and presses go
 * out through the owner's handlers.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { px } from '../helpers'
import { Label } from '../Label'
import { Popup, type PopupProps } from '../overlay/Popup'
import { Box, Flex } from '../primitives'
import { Button } from './Button'

export type QBActionBarProps = Pick<PopupProps, 'avoidsKeyboard'> & {
  visible?: boolean
  title?: ReactNode
  header?: ReactNode
  content?: ReactNode
  /** "alert": one button; "confirm": two; anything else, such as "none": no buttons. */
  actionType?: 'alert' | 'confirm' | (string & {})
  okText?: string
  cancelText?: string
  /**
   * The buttons run only their own handler and never `onClose`, so an owner that wants a button to
   * end the sheet has to change `visible` in that handler.
   */
  onOK?: () => void
  onCancel?: () => void
  onClose?: () => void
}

/** A sheet with a centred title, some content and up to two buttons. Its owner hides it. */
export function QBActionBar({
  avoidsKeyboard,
  visible,
  title = 'About',
  header = true,
  content,
  actionType,
  okText = 'Confirm',
  cancelText = 'Cancel',
  onOK,
  onCancel,
  onClose,
}: QBActionBarProps) {
  // Both layouts use this one element. Their conditions exclude each other, so it is drawn once at
  // most, and in "confirm" it stands after the cancel button.
  const ok = <Button block title={okText} onPress={onOK} />
  return (
    <Popup
      avoidsKeyboard={avoidsKeyboard}
      visible={visible}
      title={title}
      titleStyle={styles.title}
      header={header}
      onClose={onClose}
    >
      <Box paddingHorizontal="spacingX8" paddingVertical="spacingX2" flexShrink={1}>
        <Label variant="fontT3" color="colorTextNormal" lineHeight={px(18)}>
          {content}
        </Label>
      </Box>
      {actionType === 'alert' && (
        <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
          {ok}
        </Box>
      )}
      {actionType === 'confirm' && (
        <Flex paddingHorizontal="spacingX8" paddingVertical="spacingX6">
          <Flex.Item paddingRight="spacingX3">
            <Button block type="secondary" title={cancelText} onPress={onCancel} />
          </Flex.Item>
          <Flex.Item paddingLeft="spacingX3">{ok}</Flex.Item>
        </Flex>
      )}
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
})
