/*
 * Shows a popup that explains how to photograph the premises: a warning, a list of steps and two
 * example pictures side by side. Texts, pictures and measures come from the guide module, and the
 * parts here only arrange them. Colours depend on the theme, so each part reads them while
 * rendering and sets them inline, while the shared style sheet holds layout and type. The popup
 * has no state: the caller decides whether it is visible.
 */
import { AdaptStyleSheet, getScrollViewProps } from 'app/utils'
import { Box, Button, Popup, px, Text, useTheme } from 'design-kit'
import { Image, ScrollView, View } from 'react-native'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { WarningCircleSmallIcon } from '../../shared/components'
import {
  COLORS,
  CONTENT_MAX_HEIGHT,
  DARK_COLORS,
  EXAMPLE_TITLE_IMAGES,
  GOOD_EXAMPLE,
  MODAL_LAYOUT,
  PHOTO_STEPS,
  REJECTED_EXAMPLE,
  SAMPLE_IMAGES,
  SPEED_UP_TEXT,
  TYPOGRAPHY,
  WARNING_TEXT,
} from './guide'

/**
 * A hook, so it may be called only while a component renders. It switches the whole palette at
 * once, which means both palettes need the same keys.
 */
const useGuideColors = () => (useTheme().theme === 'dark' ? DARK_COLORS : COLORS)

export function WarningBanner() {
  const color = useTheme().colors.colorTargetStatus3
  const { WARNING_BG } = useGuideColors()
  // The sentence comes in five pieces so that two of them can be set in bold. Spaces between the
  // pieces must be part of the texts, because nothing is added here.
  const { prefix, you, middle, premise, suffix } = WARNING_TEXT
  const strong = (word: string) => <Text style={[styles.strong, { color }]}>{word}</Text>
  return (
    <InfoGradientBanner
      withHorizontalMargin={false}
      backgroundColor={WARNING_BG}
      icon={<WarningCircleSmallIcon size={px(16)} color={color} />}
      message={
        <Text style={[styles.text, { color }]}>
          {prefix}
          {strong(you)}
          {middle}
          {strong(premise)}
          {suffix}
        </Text>
      }
    />
  )
}

/**
 * Reads the palette itself, so the list need not pass a colour down.
 */
const StepDot = () => <View style={[styles.dot, { backgroundColor: useGuideColors().STEP_DOT }]} />

/**
 * The text of a step is also its key, so no two steps may be the same. The connecting line and the
 * badge are placed absolutely and take no room in the column; the top padding of the box keeps the
 * first step below the badge.
 */
export function PhotoGuideSteps({ title = '📸  How to Take the Perfect Photo', steps = PHOTO_STEPS }) {
  const colors = useGuideColors()
  return (
    <Box gap="spacingX6" marginBottom="spacingX8">
      <Text textAlign="center" style={[styles.title, { color: colors.TEXT_MAIN }]}>
        {title}
      </Text>
      <View style={[styles.steps, { backgroundColor: colors.STEPS_BG }]}>
        <View style={[styles.line, { backgroundColor: colors.VERTICAL_LINE }]} />
        {steps.map(step => (
          <View key={step} style={styles.step}>
            <StepDot />
            <Text style={[styles.text, styles.rest, { color: colors.TEXT_MAIN }]}>{step}</Text>
          </View>
        ))}
        <View style={[styles.badge, { backgroundColor: colors.PRIMARY_SECONDARY }]}>
          <Text numberOfLines={1} textAlign="center" style={[styles.strong, { color: colors.PRIMARY }]}>
            {SPEED_UP_TEXT}
          </Text>
        </View>
      </View>
    </Box>
  )
}

/**
 * Both examples share the shape of GOOD_EXAMPLE, so a key added there is required of the rejected
 * one too. Tips serve as keys and must differ within one example.
 */
function Example({ title, tips, icon, picture }: typeof GOOD_EXAMPLE & { icon: string; picture: string }) {
  const { TEXT_MAIN, TEXT_NORMAL } = useGuideColors()
  return (
    <Box flex={1} gap="spacingX2">
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap="spacingX2">
        <Image source={{ uri: icon }} style={styles.icon} />
        <Text style={[styles.title, { color: TEXT_MAIN }]}>{title}</Text>
      </Box>
      <Image source={{ uri: picture }} resizeMode="cover" style={styles.picture} />
      {tips.map(tip => (
        <Box key={tip} flexDirection="row" gap="spacingX3">
          <View style={[styles.bullet, { backgroundColor: TEXT_NORMAL }]} />
          <Text style={[styles.text, styles.rest, { color: TEXT_NORMAL }]}>{tip}</Text>
        </Box>
      ))}
    </Box>
  )
}

/**
 * Each half has flex 1, so the two columns stay equally wide whatever the length of their tips.
 */
export const ExampleComparison = () => (
  <Box flexDirection="row" gap="spacingX6">
    <Example {...GOOD_EXAMPLE} icon={EXAMPLE_TITLE_IMAGES.GOOD} picture={SAMPLE_IMAGES.GOOD_EXAMPLE} />
    <Example {...REJECTED_EXAMPLE} icon={EXAMPLE_TITLE_IMAGES.REJECTED} picture={SAMPLE_IMAGES.BAD_EXAMPLE} />
  </Box>
)

interface HelpModalProps {
  visible: boolean
  onClose: () => void
  onConfirm?: () => void
}

/** How to take a photo of the premises that passes the check. */
export function BusinessPremiseHelpModal({ visible, onClose, onConfirm }: HelpModalProps) {
  // Calls onConfirm before onClose, so the caller's action starts while the popup is still open.
  // Closing the popup in any other way calls onClose alone.
  function confirm() {
    onConfirm?.()
    onClose()
  }
  // The button lies outside the ScrollView and stays in view while the guide scrolls. The maximum
  // height on the ScrollView leaves room for it within the fixed height of the popup.
  return (
    <Popup
      visible={visible}
      title="Photo of Your Business Premise"
      titleStyle={styles.heading}
      height={MODAL_LAYOUT.HEIGHT}
      onClose={onClose}
    >
      <ScrollView
        {...getScrollViewProps({ contentContainerStyle: styles.content })}
        style={{ maxHeight: CONTENT_MAX_HEIGHT }}
      >
        <WarningBanner />
        <PhotoGuideSteps />
        <ExampleComparison />
      </ScrollView>
      <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
        <Button block title="Confirm" onPress={confirm} />
      </Box>
    </Popup>
  )
}

/**
 * The line's measures follow from the rows. Scaling aside, the first row starts at 28 and is 28
 * high, so its dot is centred at 42, where the line begins; 56 more reaches the centre of the
 * third row at 98. The padding of 16 plus half a dot gives 20, less half the line's width makes
 * 19.5. Change these together, also if the number of steps or the row height changes. The picture
 * keeps its ratio at any width: 110 wide gives 152 high.
 */
const styles = AdaptStyleSheet.create({
  heading: { justifyContent: 'center' },
  content: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 20 },
  title: TYPOGRAPHY.TITLE,
  strong: TYPOGRAPHY.BADGE,
  text: TYPOGRAPHY.STEP_TEXT,
  rest: { flex: 1 },
  steps: { paddingTop: 28, paddingBottom: 8, paddingHorizontal: 16, borderRadius: px(12) },
  step: { flexDirection: 'row', alignItems: 'center', gap: px(8), minHeight: px(28) },
  dot: { width: 8, height: 8, borderRadius: px(4) },
  line: { position: 'absolute', left: 19.5, top: 42, width: 1, height: 56 },
  badge: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    minWidth: px(234),
    maxWidth: '90%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderBottomLeftRadius: px(8),
    borderBottomRightRadius: px(8),
  },
  icon: { width: 16, height: 16 },
  picture: { width: '100%', aspectRatio: 55 / 76, marginVertical: 4, borderRadius: px(8) },
  bullet: { width: 4, height: 4, marginTop: 6, borderRadius: px(2) },
})
