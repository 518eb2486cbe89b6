/*
 * Draws one row in a list of loans, with the title on the left and the due tag, the debt and any
 * late fee on the right. The due stamp and the current day are first reduced to a `DueStatus`,
 * whose kind then picks the tag's wording, its colours and the colour of the amount. The row keeps
 * no state, and a tap hands the whole account back to the parent.
 */
import { counted, daysFromToday, formatLocalTime, numberFont, type Time, type Today, useToday } from 'app/utils'
import { Flex, IconFont, palette, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet, View } from 'react-native'
import { amountOrDash, formatLoanHomeAmount } from '../../shared/amounts'
import type { OutstandingAccount } from '../../shared/homeModel'

/**
 * `days` is never negative: an overdue loan carries the distance as a positive number.
 */
type DueStatus =
  { kind: 'overdue' | 'dueSoon'; days: number } | { kind: 'normal'; dateText: string } | { kind: 'unknown' }

/** Uses the phone's calendar. The due day itself counts as overdue by 0 days. */
export function calculateDueStatus(dueDate: Time, today: Today): DueStatus {
  // On 5 March, a due date of 3 March counts -2 and becomes overdue by 2, 8 March counts 3 and is
  // still `dueSoon`, and 9 March counts 4 and shows its date.
  const days = daysFromToday(dueDate, today)
  // Has to come first: `undefined` fails both comparisons below, so it would end up as a normal
  // date.
  if (days === undefined) return { kind: 'unknown' }
  if (days <= 0) return { kind: 'overdue', days: Math.abs(days) }
  return days <= 3 ? { kind: 'dueSoon', days } : { kind: 'normal', dateText: formatLocalTime(dueDate, 'MMM DD') }
}

function tagText(due: Exclude<DueStatus, { kind: 'unknown' }>) {
  if (due.kind === 'normal') return `Due Date ${due.dateText}`
  if (due.kind === 'dueSoon') return due.days === 1 ? 'Due Date(Tomorrow)' : `Due Date(In ${due.days} Days)`
  return due.days === 0 ? 'Due Date(Today)' : `Overdue ${counted(due.days, 'Day')}`
}

const outlined = (color: string) => ({ box: { borderColor: color, borderWidth: 2 * StyleSheet.hairlineWidth }, color })
/**
 * Keyed by the kinds of `DueStatus` except `unknown`, which must be ruled out before a lookup. A
 * new kind needs an entry here.
 */
const TAGS = {
  overdue: { box: { backgroundColor: palette.red }, color: '#FFFFFF' },
  dueSoon: outlined(palette.orange),
  normal: outlined(palette.grey),
}

interface OutstandingCardListItemProps {
  account: OutstandingAccount
  onPress?: (account: OutstandingAccount) => void
}

/** One of several loans: its due date, its debt and its late fee. */
export function OutstandingCardListItem({ account, onPress }: OutstandingCardListItemProps) {
  const { colors } = useTheme()
  const due = calculateDueStatus(account.repaymentDateStamp, useToday())
  // A missing penalty counts as zero. The fee line, the taller row and the lowered figures all
  // depend on this one flag, so they change together.
  const hasFee = (account.penalty ?? 0) > 0
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={5}
      onPress={() => onPress?.(account)}
      style={[styles.row, { minHeight: hasFee ? 31 : 18 }]}
    >
      <Text numberOfLines={1} color="colorTextNormal" style={styles.name}>
        {account.productTitle}
      </Text>
      <View style={styles.figures}>
        <Flex style={hasFee && styles.lowered}>
          {due.kind !== 'unknown' && (
            <View style={[styles.tag, TAGS[due.kind].box]}>
              <Text style={[styles.tagText, { color: TAGS[due.kind].color }]}>{tagText(due)}</Text>
            </View>
          )}
          <Text style={numberFont(11, due.kind === 'overdue' ? palette.red : colors.colorTextMain, 'right')}>
            {amountOrDash(account.billOutstandingAmount)}
          </Text>
        </Flex>
        {hasFee && <Text style={styles.fee}>Late Repayment Fee {formatLoanHomeAmount(account.penalty)}</Text>}
      </View>
      <IconFont name="ArrowRight" size={16} color={colors.colorTextAssist} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, maxWidth: 150, fontSize: 11, textAlign: 'left' },
  figures: { flexGrow: 1, alignItems: 'flex-end', marginLeft: 8 },
  lowered: { marginTop: 2 },
  tag: { marginRight: 4, paddingHorizontal: 4, paddingVertical: 1.5, borderRadius: 4 },
  tagText: { fontSize: 10 },
  fee: { marginTop: 3, fontSize: 11, color: palette.red, textAlign: 'right' },
})
