/*
 * Shows a card with an icon, a title, a message and one button when the parent calls `show`
 * through the ref. The arguments of that call are the whole state, and the card is visible as long
 * as they are set. Handlers and button text from the call win over those in the props, and both
 * ways out pass through `leave`.
 */
import { AdaptStyleSheet } from 'app/utils'
import { Box, Button, px } from 'design-kit'
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { CardText, CardTitle, CentredCard } from '../../../loan/components/CentredCard'
import { WarningCircleIcon } from '../../shared/components'

interface ValidationErrorOptions {
  okText?: string
  /** Does not add a second button. With this text, closing the dialog calls `onCancel`. */
  cancelText?: string
  onOk?: () => void
  onCancel?: () => void
  icon?: ReactNode
}

export interface ValidationErrorHandle {
  show(title?: string, message?: string, options?: ValidationErrorOptions): void
  hide(): void
}

/** The defaults for every `show`. */
interface ValidationErrorDialogProps extends Pick<ValidationErrorOptions, 'okText' | 'cancelText' | 'onCancel'> {
  ref: Ref<ValidationErrorHandle>
  onConfirm?: () => void
}

export const ErrorIcon = ({ size = 48 }: { size?: number }) => <WarningCircleIcon size={px(size)} />

/** Explains a failed check. Without a cancel text or handler, closing it also confirms. */
export function ValidationErrorDialog({ ref, ...defaults }: ValidationErrorDialogProps) {
  const [shown, setShown] = useState<ValidationErrorOptions & { title?: string; message?: string }>()
  useImperativeHandle(ref, () => ({
    // Replaces everything from the previous call, so no old handler or icon stays behind. `title`
    // and `message` come last, so that `options` cannot override them.
    show: (title, message, options) => setShown({ ...options, title, message }),
    // Closes without calling a handler, unlike the button.
    hide: () => setShown(undefined),
  }))

  const onOk = shown?.onOk ?? defaults.onConfirm
  const onCancel = shown?.onCancel ?? defaults.onCancel
  // A cancel text alone is enough. Closing then calls nothing if there is no `onCancel`, instead
  // of falling back to `onOk`.
  const canCancel = !!(onCancel || shown?.cancelText || defaults.cancelText)
  // Clears the state before it calls the handler. In the reverse order, a handler that calls
  // `show` for a next message would have that message closed at once.
  const leave = (then?: () => void) => {
    setShown(undefined)
    then?.()
  }

  return (
    <CentredCard visible={!!shown} onClose={() => leave(canCancel ? onCancel : onOk)} style={styles.card}>
      <Box alignItems="center" marginVertical="spacingX4">
        {shown?.icon ?? <ErrorIcon />}
      </Box>
      <CardTitle style={styles.title}>{shown?.title}</CardTitle>
      <CardText style={styles.message}>{shown?.message}</CardText>
      <Button block title={shown?.okText || defaults.okText || 'Confirm'} onPress={() => leave(onOk)} />
    </CentredCard>
  )
}

const styles = AdaptStyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 24 },
  title: { marginTop: 0, lineHeight: 24 },
  message: { lineHeight: 20, marginBottom: 24 },
})
