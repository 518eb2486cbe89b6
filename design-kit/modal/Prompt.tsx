/*
 * Asks the user for a text in a modal that stays above the keyboard. `usePrompt` holds the text,
 * the visibility and the loading flags; this component connects them to the caller's input element
 * and to the two buttons. Typing goes from the input to the hook and comes back as the input's
 * value.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '../button/Button'
import { px } from '../helpers'
import { Label } from '../Label'
import { Box, Flex, Text } from '../primitives'
import { type ModalProps, ModalView } from './ModalView'
import { KeyboardSpace } from './ModalWithInput'
import { type DialogAction, usePrompt } from './useConfirm'

/**
 * Takes unknown because one handler serves both props below: React Native's `TextInput` passes an
 * event to `onChange` and a string to `onChangeText`.
 */
type Change = (text: unknown) => void
type InputElement = ReactElement<{ value?: string; onChange?: Change; onChangeText?: Change }>
export type PromptProps = Pick<ModalProps, 'position' | 'statusBarTranslucent' | 'onAnimationEnd'> & {
  title?: ReactNode
  content?: ReactNode
  okText?: string
  cancelText?: string
  /** The prompt controls its text. */
  input?: InputElement
  /** The prompt stays open unless this returns or resolves with a truthy value. */
  onOk?: (value: string) => unknown
  onCancel?: DialogAction
}

export function PromptContainer({
  title,
  content,
  okText = 'Confirm',
  cancelText = 'Cancel',
  input,
  onOk,
  onCancel,
  position = 'center',
  statusBarTranslucent,
  onAnimationEnd,
}: PromptProps) {
  const prompt = usePrompt({ onOk, onCancel })
  // `cloneElement` replaces the value and both change handlers of the input, so its own are not
  // called; its other props stay. Without an input the buttons are still drawn. Neither `header`
  // nor `closeable` is passed, so `ModalView` adds its usual header with the close control.
  return (
    <ModalView
      Space={KeyboardSpace}
      visible={prompt.visible}
      onClose={prompt.hide}
      position={position}
      maskClosable={false}
      statusBarTranslucent={statusBarTranslucent}
      onAnimationEnd={onAnimationEnd}
      bodyContainerStyle={styles.body}
    >
      <Box marginBottom="spacingX6">
        <Box alignItems="center" marginBottom="spacingX6">
          <Flex justifyContent="center" marginVertical="spacingX6">
            <Text accessibilityRole="header" variant="fontT6" color="gray500" textAlign="center">
              {title}
            </Text>
          </Flex>
          <Label variant="fontT4_M" color="gray500" textAlign="center">
            {content}
          </Label>
        </Box>
        <Box marginHorizontal="spacingX6">
          {input &&
            cloneElement(input, { value: prompt.value, onChange: prompt.onChange, onChangeText: prompt.onChange })}
        </Box>
      </Box>
      <Flex>
        <Flex.Item paddingRight="spacingX6">
          <Button
            type="secondary"
            loading={prompt.cancelBtnLoading}
            title={cancelText}
            style={styles.button}
            onPress={prompt.handleCancel}
          />
        </Flex.Item>
        <Flex.Item paddingLeft="spacingX6">
          <Button loading={prompt.okBtnLoading} title={okText} style={styles.button} onPress={prompt.handleOk} />
        </Flex.Item>
      </Flex>
    </ModalView>
  )
}

/**
 * The padding also surrounds the close control's header, which `ModalView` draws inside this body.
 */
const styles = StyleSheet.create({
  body: { marginHorizontal: px(12), borderRadius: px(4), padding: px(24) },
  button: { height: px(54) },
})
