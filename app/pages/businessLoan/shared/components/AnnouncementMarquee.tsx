/*
 * Shows a page's announcements as a scrolling strip that the user can dismiss until the Nigerian
 * day changes. The component loads the stored day of dismissal, compares it with today and renders
 * nothing until that check has succeeded and there is text to show. The messages are trimmed and
 * stripped of blanks, then laid out in one row inside `Marquee`. Pressing the cross hides the
 * strip and stores today's date under a key made from the instance id, so pages with different ids
 * are dismissed separately.
 */
import { Marquee } from 'app/components'
import { readText, writeText } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, nigerianDay } from 'app/utils'
import { Flex, px, Text, useTheme } from 'design-kit'
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { CloseIcon, InfoWarningIcon } from './icons'

/**
 * These values become part of the storage keys. Changing one makes a dismissal stored under the
 * old value ineffective.
 */
export const BUSINESS_LOAN_ANNOUNCEMENT_MARQUEE_INSTANCE_IDS = {
  CREDIT_LIMIT: 'BusinessLoanCreditLimit',
  CREDIT_APPLY: 'BusinessLoanCreditApply',
  PRE_APPLY: 'BusinessLoanCreditPreApply',
  CREDIT_USE_HEALTHY: 'BusinessLoanCreditUseInfoHealthy',
  CREDIT_USE_OVERDUE: 'BusinessLoanCreditUseInfoOverdue',
  RESULT_DETAIL: 'BusinessLoanResultDetail',
} as const

/** The key of the Nigerian day on which it was dismissed. */
export const dismissedStorageKey = (instanceId: string) =>
  `@businessLoan/announcement_marquee/dismissed_day_v1:${instanceId}`
/** The key of earlier releases. It is ignored. */
export const legacyDismissedStorageKey = (instanceId: string) =>
  `@businessLoan/announcement_marquee/dismissed_v1:${instanceId}`

export const getNgBusinessCalendarDay = nigerianDay

/**
 * Null and blank entries are dropped and other values become text: `[' Hi ', null, 7]` gives
 * `['Hi', '7']`.
 */
export const normalizeParts = (messages: readonly unknown[] = []) =>
  messages.map(message => String(message ?? '').trim()).filter(Boolean)

/** In the phone's units, and units a second. */
const GAP = 128
/**
 * At this speed a gap of 128 takes 3.2 seconds to pass.
 */
const SPEED = 40

export function MarqueeCycleContent({ parts, fontStyle }: { parts: string[]; fontStyle?: StyleProp<TextStyle> }) {
  // The last part has the gap too, so the end of the row keeps the same distance from whatever
  // follows it. `collapsable={false}` keeps this row as a native view of its own.
  return (
    <View collapsable={false} style={styles.cycle}>
      {parts
        .map((text, place) => ({ text, place }))
        .map(({ text, place }) => (
          <Text
            key={place}
            numberOfLines={1}
            ellipsizeMode="clip"
            style={[styles.part, { marginRight: GAP }, fontStyle]}
          >
            {text}
          </Text>
        ))}
    </View>
  )
}

interface Props {
  instanceId: string
  messages?: readonly string[]
  /** By default it has a margin of 16 at both sides, and of 8 below. */
  style?: StyleProp<ViewStyle>
}

/**
 * The scrolling announcements of a page. If they are dismissed, they do not show on that page for the rest of the day.
 */
export function BusinessLoanAnnouncementMarquee({ instanceId, messages, style }: Props) {
  const { colors } = useTheme()
  const key = dismissedStorageKey(instanceId)
  const due = useLoad(async () => (await readText(key)) !== getNgBusinessCalendarDay(), { key })
  const parts = normalizeParts(messages)
  // `due.data` is empty while storage is being read, so a dismissed strip doesn't flash up first.
  if (!due.data || !parts.length) return null

  const dismiss = () => {
    // Hides the strip at once, without waiting for the write. Since a day is stored and not a
    // flag, nothing has to reset it later.
    due.setData(false)
    void writeText(key, getNgBusinessCalendarDay())
  }
  // The marquee's key is the joined text, so changed announcements mount a new one instead of
  // altering the one that is running.
  return (
    <Flex
      borderRadius="borderRadiusX4"
      backgroundColor="colorBackgroundWhite"
      overflow="hidden"
      style={[styles.box, style]}
    >
      <Flex flex={1} gap="spacingX3" backgroundColor="colorAssistBackground" style={styles.strip}>
        <InfoWarningIcon size={px(16)} color={colors.colorAssist} />
        <Marquee key={parts.join()} speed={SPEED} style={styles.track}>
          <MarqueeCycleContent parts={parts} fontStyle={{ color: colors.colorAssist }} />
        </Marquee>
        <TouchableOpacity
          hitSlop={12}
          onPress={dismiss}
          accessibilityRole="button"
          accessibilityLabel="Dismiss announcement"
        >
          <CloseIcon size={px(16)} color={colors.colorAssist} />
        </TouchableOpacity>
      </Flex>
    </Flex>
  )
}

BusinessLoanAnnouncementMarquee.displayName = 'BusinessLoanAnnouncementMarquee'

export default BusinessLoanAnnouncementMarquee

const styles = AdaptStyleSheet.create({
  box: { marginHorizontal: 16, marginBottom: 8 },
  strip: { paddingVertical: 8, paddingHorizontal: 10 },
  track: { flex: 1 },
  cycle: { flexDirection: 'row', flexShrink: 0, flexGrow: 0, pointerEvents: 'none' },
  part: { flexShrink: 0, fontSize: 12, lineHeight: 16, includeFontPadding: false },
})
