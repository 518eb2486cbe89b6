import { isIOS } from 'app/utils'
import { Box, type BoxProps, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ComponentProps, ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Card } from '../layout/Card'

/** A card with 12 around its content, 12 below what stands above it. */
export const FormCard = (props: ComponentProps<typeof Card>) => (
  <Card marginTop="spacingX6" padding="spacingX6" {...props} />
)

/** Around the buttons in the `bottomView` of a `SavingsPage`. */
export function PageFoot(props: BoxProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <Box
      gap="spacingX6"
      paddingHorizontal="spacingX8"
      paddingVertical="spacingX6"
      style={{ marginBottom: isIOS() ? 0 : bottom }}
      {...props}
    />
  )
}

/** The mark that opens the explanation of `label`. */
export function InfoMark({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <IconFont
      name="information"
      size={px(14)}
      color={colors.colorTextAssist}
      accessibilityLabel={`About ${label}`}
      onPress={onPress}
    />
  )
}

interface FigureRowProps {
  label: string
  /** "--" while it is not known. */
  value?: string
  /** Crossed out before the value. */
  formerValue?: string
  onInfo?: () => void
  /** Replaces the value. */
  children?: ReactNode
}

/** A line of a form that shows a figure. */
export const FigureRow = ({ label, value, formerValue, onInfo, children }: FigureRowProps) => (
  <Flex gap="spacingX2" minHeight={px(32)}>
    <Text variant="fontT3" color="colorTextNormal" maxWidth="60%">
      {label}
    </Text>
    {onInfo && <InfoMark label={label} onPress={onInfo} />}
    <Flex flex={1} justifyContent="flex-end" gap="spacingX3" marginLeft="spacingX4">
      {!!formerValue && (
        <Text variant="fontT2" color="colorTextAssist" textDecorationLine="line-through">
          {formerValue}
        </Text>
      )}
      {children ?? (
        <Text variant="fontT3_M" color="colorTextMain" textAlign="right" flexShrink={1}>
          {value || '--'}
        </Text>
      )}
    </Flex>
  </Flex>
)

export interface ButtonPairProps {
  cancelText?: string
  confirmText?: string
  /** Shows a spinner in the confirm button. */
  isConfirmLoading?: boolean
  onCancel: () => void
  onConfirm: () => void
}

/** The two ways out of a sheet or a pop-up. */
export const ButtonPair = ({
  cancelText = 'Cancel',
  confirmText = 'Confirm',
  isConfirmLoading,
  onCancel,
  onConfirm,
}: ButtonPairProps) => (
  <Flex gap="spacingX6" marginTop="spacingX8">
    <Flex.Item>
      <Button block type="secondary" title={cancelText} onPress={onCancel} />
    </Flex.Item>
    <Flex.Item>
      <Button block title={confirmText} loading={isConfirmLoading} onPress={onConfirm} />
    </Flex.Item>
  </Flex>
)
