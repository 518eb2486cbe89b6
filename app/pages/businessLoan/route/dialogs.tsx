/*
 * Shows the two dialogs for a node that fails to confirm: a skip offer that runs the caller's
 * action, and a plain alert.
 */
import { toastFailure } from 'app/request'
import { Box, Modal, px, Text } from 'design-kit'
import { showCustomConfirm } from '../shared/dialogs'

/** Offers to skip a node that could not be confirmed. Never rejects. */
export async function showSkipErrorDialog({ message, onSkip }: { message: string; onSkip: () => unknown }) {
  const content = (
    <Box paddingVertical="spacingX4">
      <Text color="colorTextNormal" fontSize={px(16)} lineHeight={px(24)} textAlign="center">
        {message}
      </Text>
    </Box>
  )
  // `onSkip` is awaited inside the `try`, so that its rejection ends as a toast too. `confirmNode`
  // does not await this dialog, so nothing else would catch it.
  try {
    if (await showCustomConfirm({ content, okText: 'Skip', maskClosable: false, showCloseIcon: true })) await onSkip()
  } catch (error) {
    toastFailure(error)
  }
}

let lastAlert: { close(): void } | undefined

/** Replaces its own earlier alert. */
export function showGuarantorNodeConfirmErrorModal({
  title = 'Submission failed',
  content,
  okText = 'OK',
}: {
  title?: string
  content?: string
  okText?: string
}) {
  lastAlert?.close()
  lastAlert = Modal.alert({ title, content, okText })
}
