/*
 * Presents automatic renewal in two forms: a strip with three benefits, and a box with a switch.
 * The box keeps no state of its own; it shows the `isOn` it is given and reports a change through
 * `onChange`. While the switch is off, the box includes the strip in its framed form.
 */
import { InfoMark } from 'app/components/savings'
import { Box, Flex, LinearGradient, Modal, px, Switch, Text, useTheme } from 'design-kit'
import CalendarSync from 'lucide-react-native/icons/calendar-sync'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import Undo2 from 'lucide-react-native/icons/undo-2'
import { Pressable, StyleSheet } from 'react-native'

/**
 * The text is also the React key, so no two entries may have the same one. The `\n` fixes the
 * break, which keeps the columns at two lines each as long as neither line wraps.
 */
const BENEFITS = [
  { Icon: ShieldCheck, text: 'Stay insured\ncontinuously' },
  { Icon: CalendarSync, text: 'Automatic debits\non expiry' },
  { Icon: Undo2, text: 'Can be cancelled\nanytime' },
]

/** The advantages of automatic payment. `showView` adds the frame that the renewal box uses. */
export function AutoRenewalIntro({ showView = false }: { showView?: boolean }) {
  const { colors, theme } = useTheme()
  // Built once for both frames. The discs contrast with what lies behind them: tinted on the white
  // frame, white on the gradient. The framed text is a size smaller, 11 instead of 12.
  const columns = BENEFITS.map(({ Icon, text }) => (
    <Box key={text} flex={1} alignItems="center" gap="spacingX4">
      <Box backgroundColor={showView ? 'colorPrimarySecondary' : 'colorBackgroundWhite'} style={styles.disc}>
        <Icon size={px(22)} color={colors.colorPrimary} strokeWidth={1.7} />
      </Box>
      <Text fontSize={px(showView ? 11 : 12)} color={showView ? 'colorTextNormal' : 'colorTextMain'} textAlign="center">
        {text}
      </Text>
    </Box>
  ))

  if (showView) return <Box style={[styles.framed, { backgroundColor: colors.colorBackgroundWhite }]}>{columns}</Box>
  // The dark shades come from the theme, but the light ones are fixed here, so a change to the
  // theme's light colours does not reach them. With equal `y` values the gradient runs straight
  // from left to right.
  const shades = theme === 'dark' ? [colors.colorPrimarySecondary, colors.colorBackgroundGray] : ['#F0ECFC', '#FBFAFF']
  return (
    <LinearGradient colors={shades} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.shaded}>
      {columns}
    </LinearGradient>
  )
}

/**
 * Shared by the label and the info mark of the box. `void` drops the result of the alert, since
 * nothing waits for it.
 */
const explain = () =>
  void Modal.alert({ content: 'The policy will automatically be renewed 7 days before expired.', okText: 'OK' })

/** The choice before an order. Shows the advantages while it is off. */
export const RenewalBox = ({ isOn, onChange }: { isOn: boolean; onChange: (isOn: boolean) => void }) => (
  <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX3" marginTop="spacingX6">
    <Flex gap="spacingX2" padding="spacingX3">
      <Pressable accessibilityRole="button" hitSlop={12} onPress={explain}>
        <Text variant="fontT3" color="colorTextMain">
          Auto-Renewal
        </Text>
      </Pressable>
      <InfoMark label="Auto-Renewal" onPress={explain} />
      <Box flex={1} />
      <Switch accessibilityLabel="Auto-Renewal" checked={isOn} onChange={onChange} />
    </Flex>
    {!isOn && <AutoRenewalIntro showView />}
  </Box>
)

/**
 * The radius of `disc` is half its side, 20 of 40, which makes it a circle. Both frames are rows,
 * so the columns with `flex={1}` share the width equally. `shaded` hides its overflow to cut the
 * gradient at the rounded corners.
 */
const styles = StyleSheet.create({
  disc: { width: px(40), height: px(40), borderRadius: px(20), alignItems: 'center', justifyContent: 'center' },
  framed: { flexDirection: 'row', marginTop: px(6), paddingVertical: px(12), borderRadius: px(8) },
  shaded: {
    flexDirection: 'row',
    minHeight: px(104),
    paddingVertical: px(12),
    borderRadius: px(16),
    overflow: 'hidden',
  },
})
