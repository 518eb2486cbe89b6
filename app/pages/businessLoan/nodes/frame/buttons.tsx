import { Box, type BoxProps, Button, Flex, useTheme } from 'design-kit'
import { type ConfirmAndNext, useNodeSubmit } from './useNodeSubmit'

interface SkipWrapperProps {
  handleConfirmAndNext: ConfirmAndNext
  logAction?: () => void
  skipButtonText?: string
}

/** The text button that skips a node. */
export function SkipWrapper({ handleConfirmAndNext, logAction, skipButtonText = 'Skip' }: SkipWrapperProps) {
  const { colors } = useTheme()
  const { skip } = useNodeSubmit(handleConfirmAndNext)
  return (
    <Button
      block
      type="text"
      title={skipButtonText}
      textStyle={{ color: colors.colorTextNormal }}
      marginTop="spacingX8"
      onPress={() => void skip(logAction)}
    />
  )
}

interface SubmitWithSkipButtonsProps {
  submitTitle?: string
  onSubmit: () => unknown
  /** Only for the submit button. */
  disabled?: boolean
  showSkip?: boolean
  skipTitle?: string
  handleConfirmAndNext: ConfirmAndNext
  onSkipLog?: () => void
  layout?: 'vertical' | 'horizontal'
  containerStyle?: BoxProps
}

/** The buttons at the foot of a node's page. */
export function SubmitWithSkipButtons({
  submitTitle = 'Submit',
  onSubmit,
  disabled = false,
  showSkip = false,
  skipTitle = 'Skip',
  handleConfirmAndNext,
  onSkipLog,
  layout = 'vertical',
  containerStyle,
}: SubmitWithSkipButtonsProps) {
  const { skip } = useNodeSubmit(handleConfirmAndNext)
  const submit = <Button block title={submitTitle} disabled={disabled} onPress={() => void onSubmit()} />
  return (
    <Box
      paddingHorizontal="spacingX8"
      paddingVertical="spacingX5"
      backgroundColor="colorBackgroundWhite"
      {...containerStyle}
    >
      {layout === 'horizontal' ? (
        <Flex gap="spacingX8">
          {showSkip && (
            <Box flex={1}>
              <Button block type="secondary" title={skipTitle} onPress={() => void skip(onSkipLog)} />
            </Box>
          )}
          <Box flex={1}>{submit}</Box>
        </Flex>
      ) : (
        <>
          {submit}
          {showSkip && (
            <SkipWrapper handleConfirmAndNext={handleConfirmAndNext} logAction={onSkipLog} skipButtonText={skipTitle} />
          )}
        </>
      )}
    </Box>
  )
}
