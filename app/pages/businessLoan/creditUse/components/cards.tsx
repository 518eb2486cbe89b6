/*
 * Building blocks that the credit pages share: headings, icons, chips, and several kinds of
 * pressable row or card. `Touch` is the base of the pressable ones, and they hand it an optional
 * handler. Without one they look much the same but are neither dimmed nor announced as buttons.
 * Texts and icons that the server left out are skipped together with their spacing, so callers can
 * pass optional fields straight through. Colours come from the theme, apart from a few fixed
 * tints.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import { Image, Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Arrow } from '../../../loan/components/parts'
import { WarningCircleSmallIcon } from '../../shared/components'
import { pressFor } from '../links'
import type { CreditUseCardModule, CreditUseDetailRow } from '../model'
import { filled } from '../readers'

/**
 * `!!` turns an empty title into false. The empty string itself would end up outside a `Text`,
 * which React Native does not allow.
 */
export const SectionTitle = ({ title }: { title?: string }) =>
  !!title && (
    <Text variant="fontT4_M" color="colorTextMain" marginTop="spacingX10" role="heading">
      {title}
    </Text>
  )

/** Dims while it is pressed. Without `onPress` it is not a button. */
export const Touch = ({ style, ...props }: Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }) => (
  <Pressable
    accessible={!!props.onPress}
    accessibilityRole={props.onPress && 'button'}
    {...props}
    style={({ pressed }) => [style, pressed && props.onPress && styles.pressed]}
  />
)

/** `size` is in design units. */
export const ServerIcon = ({ uri, size }: { uri?: string; size: number }) =>
  !!uri && <Image aria-hidden source={{ uri }} resizeMode="contain" style={{ width: px(size), height: px(size) }} />

/** A card with one line that opens something. */
export function CardRow({
  title,
  note,
  value,
  onPress,
}: {
  title?: string
  note?: string
  value?: string
  onPress?: () => void
}) {
  // `theme` is needed besides the colours, because only the dark card gets a thin outline. The
  // arrow appears only with a handler, so a row without one does not look like a link.
  const { colors, theme } = useTheme()
  return (
    <Touch
      onPress={onPress}
      style={[styles.cardRow, { backgroundColor: colors.colorBackgroundWhite }, theme === 'dark' && styles.outlined]}
    >
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3_M" color="colorTextMain">
          {title}
        </Text>
        {!!note && (
          <Text variant="fontT2" color="colorTextAssist">
            {note}
          </Text>
        )}
      </Box>
      {!!value && (
        <Text variant="fontT3_M" color="colorPrimary">
          {value}
        </Text>
      )}
      {onPress && <Arrow />}
    </Touch>
  )
}

/** The links of these rows open in the host. */
export function DetailRows({ rows, isOverdue }: { rows: CreditUseDetailRow[]; isOverdue?: boolean }) {
  // The rows are returned as a bare array without a wrapper, so the parent decides how they are
  // laid out.
  const { colors } = useTheme()
  // One ink for each `valueTone`. On the overdue page errors take a fixed red and plain values the
  // main text colour; the other two tones are the same everywhere.
  const inks = {
    error: isOverdue ? '#FF4D4F' : colors.colorError,
    assist: colors.colorTextAssist,
    accent: colors.colorPrimary,
    plain: isOverdue ? colors.colorTextMain : colors.colorTextNormal,
  }
  // A row without a tone falls back to "plain". The key joins label and value, so two rows may
  // share a label as long as their values differ. `pressFor` gets no navigation here, unlike in
  // the page bodies.
  return rows.map(({ label, value, valueTone, jumpUrl }) => (
    <Touch key={`${label} ${value}`} onPress={pressFor(jumpUrl)} style={styles.row}>
      <Text style={[styles.small, styles.label]}>{label}</Text>
      <Text style={[styles.small, styles.value, { color: inks[valueTone ?? 'plain'] }]}>{value}</Text>
    </Touch>
  ))
}

/**
 * Has the same orange in light and dark mode, since none of its colours come from the theme.
 */
export const Chip = ({ text }: { text: string }) => (
  <Box style={styles.chip}>
    <Text style={styles.chipText}>{text}</Text>
  </Box>
)

/**
 * `isDarkMode` comes from the caller and is not read from the theme here. If it is left out, the
 * tip and the button text take their light colours.
 */
interface PromotionCardProps {
  module: CreditUseCardModule
  isDarkMode?: boolean
  onGoPress?: () => void
}

/** One way to raise the limit. */
export function CreditUseLimitPromotionCard({ module, isDarkMode, onGoPress }: PromotionCardProps) {
  const { colors } = useTheme()
  // Decides whether the strip above the card's content exists, so a module without a usable tip
  // starts directly with its title row.
  const tip = filled(module.tipBannerText)
  // The whole card takes the press, and the outlined pill is only drawn, with "GO" when the module
  // brings no text of its own. The title and its tag sit in a wrapping row, so a tag that no
  // longer fits moves below the title and does not squeeze the pill. A subtitle colour from the
  // module goes before the theme's.
  return (
    <Touch onPress={onGoPress} style={[styles.promotion, { backgroundColor: colors.colorBackgroundWhite }]}>
      {!!tip && (
        <Flex
          gap="spacingX3"
          style={[styles.tip, { backgroundColor: isDarkMode ? colors.colorAssistBackground : '#FFF4E5' }]}
        >
          <WarningCircleSmallIcon size={px(16)} color={palette.orange} />
          <Text style={[styles.small, styles.tipText]}>{tip}</Text>
        </Flex>
      )}
      <Box padding="spacingX8" gap="spacingX4">
        <Flex gap="spacingX4">
          <ServerIcon uri={module.iconUrl} size={18} />
          <Flex flex={1} flexWrap="wrap" columnGap="spacingX3">
            <Text color="colorTextMain" style={styles.title}>
              {module.title}
            </Text>
            {!!module.tag && <Chip text={module.tag} />}
          </Flex>
          <Box borderColor="colorPrimary" style={styles.pill}>
            <Text variant="fontT2_M" color={isDarkMode ? 'iconWhite' : 'colorPrimary'}>
              {module.actionText || 'GO'}
            </Text>
          </Box>
        </Flex>
        {!!module.subtitle && (
          <Text variant="fontT2" style={{ color: module.subTitleColor ?? colors.colorTextAssist }}>
            {module.subtitle}
          </Text>
        )}
      </Box>
    </Touch>
  )
}

/**
 * `label` and `value` both shrink, so two long texts share a detail row and wrap, and neither
 * pushes the other out. `overflow` in `promotion` clips the tip strip to the card's round corners.
 * The minimum width of `pill` keeps the buttons of several cards equally wide while their texts
 * are short.
 */
const styles = AdaptStyleSheet.create({
  pressed: { opacity: 0.92 },
  cardRow: { flexDirection: 'row', alignItems: 'center', gap: px(6), marginTop: 12, padding: 16, borderRadius: px(12) },
  outlined: { borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(255,255,255,0.08)' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: px(12), marginBottom: 8 },
  small: { fontSize: 12, lineHeight: 18 },
  label: { flexShrink: 1, color: palette.slate },
  value: { flexShrink: 1, textAlign: 'right' },
  chip: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#FF9901',
    borderRadius: px(4),
  },
  chipText: { ...mediumFont(10, '#FF9901'), lineHeight: 13 },
  promotion: { marginTop: 12, borderRadius: px(12), overflow: 'hidden' },
  tip: { justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 6 },
  tipText: { flexShrink: 1, color: palette.orange, textAlign: 'center' },
  title: { ...mediumFont(14), lineHeight: 22, flexShrink: 1 },
  pill: {
    alignItems: 'center',
    minWidth: px(48),
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: px(16),
  },
})
