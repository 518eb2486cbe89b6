import { Page } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { Box, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import { LoanButton } from '../../components/LoanButton'

interface GateNoticeProps {
  icon: GlyphName
  /** The loan brand's colour unless given. */
  iconColor?: string
  title: string
  message: string
  button: string
  onPress: () => void
  onBack: () => void
}

/** A page that says why the gate is closed to the member, with a button for what to do. */
export function GateNotice({ icon, iconColor, title, message, button, onPress, onBack }: GateNoticeProps) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  return (
    <Page statusBar={{ backgroundColor: colors.colorBackgroundWhite }} title="" onBack={onBack}>
      <Box flex={1} alignItems="center" paddingHorizontal="spacingX8" paddingTop="spacingX24">
        <IconFont name={icon} size={px(48)} color={iconColor ?? primaryColor} />
        <Text variant="fontT5" fontWeight="500" color="colorTextMain" marginTop="spacingX8">
          {title}
        </Text>
        <Text variant="fontT3" color="colorTextMain" textAlign="center" marginTop="spacingX4" marginBottom="spacingX16">
          {message}
        </Text>
        <LoanButton type="secondary" title={button} onPress={onPress} />
      </Box>
    </Page>
  )
}
