/*
 * Supplies the layout parts of the guarantor pages: section title, card, page inset and banner,
 * plus spacing styles for fields in the card. The card leaves the side spacing to its rows, so
 * what goes into it needs its own side margin. The parts hold no state; the banner leaves closing
 * to its parent.
 */
import { Card } from 'app/components'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { WarningOutlineIcon } from '../../shared/components'
import { FormSectionTitle } from '../fields/FormSectionTitle'

// The card has no padding at its sides, because each row has a margin of 16, as the form's fields do.
export const GB_GUARANTOR_TEXT_FIELD_CONTAINER_STYLE: ViewStyle = { marginBottom: px(12) }
/**
 * The side margin of 16 lines the error up with the rows, since the card adds none.
 */
export const GB_GUARANTOR_TEXT_FIELD_ERROR_TEXT_STYLE: TextStyle = { marginTop: px(4), marginHorizontal: px(16) }
export const GB_PICKER_IN_GUARANTOR_CARD_STYLE: ViewStyle = { marginBottom: px(12) }

export type SectionTitleVariant = 'toCardNormal' | 'toCardTight'

/**
 * Without a variant the title gets the same margin as "toCardNormal".
 */
export const GuarantorBoostSectionTitle = ({ title, variant }: { title: string; variant?: SectionTitleVariant }) => (
  <FormSectionTitle
    title={title}
    lineHeight={21}
    marginBottom={variant === 'toCardTight' ? 'spacingX4' : 'spacingX6'}
  />
)

export const GuarantorBoostCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <Card paddingHorizontal="spacingNull" paddingBottom="spacingX2" style={style}>
    {children}
  </Card>
)

export const GuarantorBoostPageInset = ({ children }: { children?: ReactNode }) => (
  <Box paddingHorizontal="spacingX8" paddingTop="spacingX6">
    {children}
  </Box>
)

interface AssistBannerProps {
  text: string
  /**
   * Without it there is no close icon, and `onClose` is not used.
   */
  closable?: boolean
  /**
   * The banner does not hide itself. It goes away when the parent stops rendering it.
   */
  onClose?: () => void
}

export function GuarantorBoostAssistBanner({ text, closable, onClose }: AssistBannerProps) {
  // One ink colour serves the icon, the text and the close icon.
  const { colorTargetStatus3: ink, colorAssistBannerBg: backgroundColor } = useTheme().colors
  return (
    <Flex gap="spacingX4" paddingHorizontal="spacingX8" paddingVertical="spacingX4" style={{ backgroundColor }}>
      <WarningOutlineIcon size={px(16)} color={ink} />
      <Text variant="fontT2" style={{ flex: 1, color: ink }}>
        {text}
      </Text>
      {closable && <IconFont name="close" size={px(16)} color={ink} accessibilityLabel="Close" onPress={onClose} />}
    </Flex>
  )
}
