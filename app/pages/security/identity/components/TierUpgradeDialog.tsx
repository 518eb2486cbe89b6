/*
 * A dialog that its parent opens through a ref instead of props. The parent calls `changeVal` with
 * texts and callbacks; these are kept in one state object together with the visibility. Both
 * buttons close the dialog and then run their callback, while closing it in another way runs
 * neither.
 */
import { boldFont } from 'app/utils'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { CreditButton } from './CreditButton'

interface DialogContent {
  title?: string
  message?: string
  cancelText?: string
  confirmText?: string
  showCancel?: boolean
  onConfirm?: () => void
  onCancel?: () => void
}

export type TierUpgradeDialogHandle = {
  /** Opens it with new content. */
  changeVal: (content: DialogContent) => void
}

export function TierUpgradeDialog({ ref }: { ref: Ref<TierUpgradeDialogHandle> }) {
  const [shown, setShown] = useState<DialogContent & { visible?: boolean }>({})
  const {
    visible,
    title,
    message,
    cancelText = 'Cancel',
    confirmText = 'Confirm',
    showCancel,
    onConfirm,
    onCancel,
  } = shown
  // Replaces the whole content instead of merging it, so a title or callback from an earlier
  // opening cannot linger in the next one.
  useImperativeHandle(ref, () => ({ changeVal: content => setShown({ ...content, visible: true }) }))

  // Returns a handler, so it can be given straight to `onPress`. The content is kept and only the
  // visibility changes.
  const close = (then?: () => void) => () => {
    // Must come before the callback. If the callback opens the dialog again with `changeVal`, that
    // later update wins and the new content shows; in the reverse order, this line would hide it
    // again.
    setShown({ ...shown, visible: false })
    then?.()
  }
  return (
    <Modal
      visible={visible}
      position="center"
      header={false}
      onClose={close()}
      bodyContainerStyle={{ marginHorizontal: px(12), borderRadius: px(24) }}
    >
      <Box gap="spacingX6" paddingTop="spacingX14" paddingBottom="spacingX10" paddingHorizontal="spacingX6">
        {!!title && (
          <Text accessibilityRole="header" color="colorTextMain" style={boldFont(px(22), undefined, 'center')}>
            {title}
          </Text>
        )}
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)} marginBottom="spacingX4">
          {message}
        </Text>
        <Flex justifyContent="space-between">
          {showCancel && <CreditButton type="secondary" width={px(150)} title={cancelText} onPress={close(onCancel)} />}
          <CreditButton width={showCancel ? px(150) : undefined} title={confirmText} onPress={close(onConfirm)} />
        </Flex>
      </Box>
    </Modal>
  )
}
