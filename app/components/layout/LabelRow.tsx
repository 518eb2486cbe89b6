import { type ColorToken, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ComponentProps, ReactNode } from 'react'

interface LabelRowProps extends ComponentProps<typeof Flex> {
  label?: string
  value?: ReactNode
  /** Of both texts. */
  variant?: 'fontT2' | 'fontT3'
  valueColor?: ColorToken
  /** Cuts the value off after so many lines. */
  valueLines?: number
  /** Adds a copy icon after the value. */
  onCopy?: () => void
  /** Shown right after the label. */
  children?: ReactNode
}

/** A label, and at the right end its value, which wraps in the room that is left. */
export function LabelRow(props: LabelRowProps) {
  const { label, value, variant = 'fontT3', valueColor = 'colorTextMain', valueLines, onCopy, children, ...row } = props
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX2" {...row}>
      <Text variant={variant} color="colorTextNormal" maxWidth="60%">
        {label}
      </Text>
      {children}
      <Text
        variant={variant}
        color={valueColor}
        numberOfLines={valueLines}
        textAlign="right"
        flex={1}
        marginLeft="spacingX2"
      >
        {value}
      </Text>
      {onCopy && (
        <IconFont
          name="Copy"
          size={px(14)}
          color={colors.colorTextAssist}
          accessibilityLabel={`Copy ${label}`}
          onPress={() => onCopy()}
          style={{ alignSelf: 'center' }}
        />
      )}
    </Flex>
  )
}
