/*
 * Turns an expiry date and the server's notice texts into a display model, and draws that model as
 * a pill and a notice card. The tone is the link between the two halves: the model sets it, and
 * each component uses it to look up its colours. The pill has colours for all three tones, the
 * card only for the two that come with a notice.
 */
import { AdaptStyleSheet, formatDateTime, mediumFont } from 'app/utils'
import { Box, px, Text, type Theme, useTheme } from 'design-kit'
import { filled } from '../../creditUse/readers'

/**
 * Number.isFinite converts nothing, so the text '1', null and NaN are all no time.
 */
const isTime = (value: unknown): value is number => Number.isFinite(value)

export const formatCreditExpireDateAtNg = (ms: unknown) =>
  isTime(ms) ? filled(formatDateTime(ms, 'DD MMM, YYYY', 'NG')) : undefined

/**
 * The comparison is strict: at exactly the expiry time the limit has not expired. A missing date
 * never counts as expired.
 */
export const isCreditExpiredByTimestamp = (expireMs: unknown, nowMs = Date.now()) =>
  isTime(expireMs) && nowMs > expireMs

type Tone = 'normal' | 'warning' | 'expired'

interface Validity {
  creditExpireDate?: unknown
  creditValidityNotice?: string
  creditValidityNoticeDesc?: string
  nowMs?: number
}

interface ValidityDisplayModel {
  untilLabel?: string
  tone: Tone
  noticeTitle?: string
  noticeContent?: string
}

/** The server sends a notice when a limit is about to expire. */
export function buildCreditValidityDisplayModel({
  creditExpireDate,
  nowMs,
  ...notice
}: Validity): ValidityDisplayModel {
  const date = formatCreditExpireDateAtNg(creditExpireDate)
  const untilLabel = date && `Until ${date}`
  const noticeTitle = filled(notice.creditValidityNotice)
  // The title decides whether there is a notice at all. Without it the description is dropped and
  // the tone stays normal, even if the date has passed.
  if (!noticeTitle) return { untilLabel, tone: 'normal' }
  // An undefined `nowMs` falls back to the current time through the default parameter. A notice
  // without a usable date is a warning.
  const tone = isCreditExpiredByTimestamp(creditExpireDate, nowMs) ? 'expired' : 'warning'
  return { untilLabel, tone, noticeTitle, noticeContent: filled(notice.creditValidityNoticeDesc) }
}

export const getCreditValidityUntilPillStyle = ({ colors }: Theme) => ({
  normal: { background: colors.colorPrimarySecondary, text: colors.colorPrimary },
  warning: { background: colors.colorAssistBackground, text: colors.colorAssist },
  expired: { background: colors.colorErrorBackground, text: colors.colorError },
})

/**
 * There is no normal entry, so a caller must rule that tone out before the lookup. The body colour
 * is the same for both tones and depends only on the theme.
 */
export function getCreditValidityNoticeCardStyle({ colors, theme }: Theme) {
  const isDark = theme === 'dark'
  const body = isDark ? colors.colorTextNormal : '#68717D'
  return {
    warning: { background: colors.colorAssistBackground, title: isDark ? colors.colorTextMain : '#202044', body },
    expired: { background: colors.colorErrorBackground, title: colors.colorError, body },
  }
}

export function CreditValidityUntilPill({ label, tone }: { label: string; tone: Tone }) {
  const inks = getCreditValidityUntilPillStyle(useTheme())[tone]
  return (
    <Box style={[styles.pill, { backgroundColor: inks.background }]}>
      <Text numberOfLines={2} style={[styles.label, { color: inks.text }]}>
        {label}
      </Text>
    </Box>
  )
}

export function CreditValidityNoticeCard({
  title,
  content,
  tone,
}: {
  title?: string
  content?: string
  tone: Exclude<Tone, 'normal'>
}) {
  const inks = getCreditValidityNoticeCardStyle(useTheme())[tone]
  // Empty content is left out altogether, so that its top margin leaves no gap under the title.
  return (
    <Box style={[styles.card, { backgroundColor: inks.background }]}>
      <Text style={[styles.title, { color: inks.title }]}>{title}</Text>
      {!!content && <Text style={[styles.content, { color: inks.body }]}>{content}</Text>}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  pill: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: px(4) },
  label: { ...mediumFont(12), lineHeight: 18 },
  card: { paddingHorizontal: 16, paddingVertical: 12, marginBottom: 24, borderRadius: px(12) },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  content: { fontSize: 13, lineHeight: 18, marginTop: 6 },
})
