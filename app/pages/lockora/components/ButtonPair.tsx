/*
 * Puts a secondary cancel button and a confirm button side by side in equal items; it keeps no
 * state, so closing or submitting is up to the callbacks.
 */
import { Button, Flex } from 'design-kit'

export interface ButtonPairProps {
  cancelText?: string
  confirmText?: string
  onCancel: () => void
  onConfirm: () => void
}

export const ButtonPair = ({
  cancelText = 'Cancel',
  confirmText = 'Confirm',
  onCancel,
  onConfirm,
}: ButtonPairProps) => (
  <Flex gap="spacingX6" marginTop="spacingX8">
    <Flex.Item>
      <Button block type="secondary" title={cancelText} onPress={onCancel} />
    </Flex.Item>
    <Flex.Item>
      <Button block title={confirmText} onPress={onConfirm} />
    </Flex.Item>
  </Flex>
)
