/*
 * Draws the repayment tab: a card for each visible account and, under them, a link to the loan
 * history. A card reads the first bill of its account, works out from the date how urgent it is,
 * and takes its colours from that. If there is a waiver, its label, amount and button replace the
 * usual ones, and its validity takes the place of the total. Presses hand the whole item to the
 * parent, which acts on it.
 */
import { Gift } from 'app/assets/loan/gift'
import { VELTO_CASH_SECONDARY_BACKGROUND } from 'app/components/brand'
import { mediumFont, numberFont, useToday } from 'app/utils'
import { IconFont, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native'
import { amountOrDash } from '../../shared/amounts'
import { LOAN_HISTORY_COPY } from '../../shared/constants'
import type { LoanHomeAppearance } from '../../shared/homeModel'
import { useWaiverInfo, WaiverActionButton, WaiverBadge, WaiverSummaryText, WaiverValidityRow } from '../../waiver'
import {
  calcDueStatus,
  dueCopy,
  firstDetail,
  formatLoanTabAmount,
  isUrgent,
  nextAmountOf,
  shouldShowOutstandingRow,
  visibleRepaymentList,
} from '../model'
import type { LoanTabRepaymentData, LoanTabRepaymentItem } from '../service'
import { ACCENT, dueAccent, dueMainText, dueMutedText, groundOf, surfaceOf } from '../theme'
import { ButtonFace, ProductIcon } from './parts'
import { TabList } from './tabViews'

/**
 * The panel passes these on to the cards as the rest of its props. A handler added here reaches
 * them without a change in the panel.
 */
type Presses = Record<'onRepay' | 'onAmount' | 'onOutstandingRow', (item: LoanTabRepaymentItem) => void>

interface LoanTabRepaymentsPanelProps extends Presses {
  data?: LoanTabRepaymentData
  appearance: LoanHomeAppearance
  /**
   * The outcome is ignored: unlike on the loan tab, nothing here waits for a successful refresh.
   */
  onRefresh: () => Promise<unknown>
  onHistory: () => void
}

/** The repayment tab. */
export function LoanTabRepaymentsPanel({
  data,
  appearance,
  onRefresh,
  onHistory,
  ...presses
}: LoanTabRepaymentsPanelProps) {
  // The parent applies the same filter when it chooses this panel. The two must agree, or the
  // panel could be shown with no cards in it.
  const items = visibleRepaymentList(data?.repaymentList)
  const color = dueMutedText(appearance === 'dark')
  // The index makes the keys unique when accounts lack product and card number: two of them become
  // 'r--0' and 'r--1'.
  return (
    <TabList onRefresh={onRefresh}>
      {items.map((item, index) => (
        <RepaymentCard key={`${item.loanProduct ?? 'r'}-${item.cardNo ?? ''}-${index}`} item={item} {...presses} />
      ))}
      {items.length > 0 && (
        <Pressable accessibilityRole="button" hitSlop={8} style={[styles.row, styles.history]} onPress={onHistory}>
          <Text style={{ fontSize: 14, color }}>{LOAN_HISTORY_COPY}</Text>
          <IconFont name="right" size={14} color={color} />
        </Pressable>
      )}
    </TabList>
  )
}

/** The next repayment of one account. A running waiver replaces amount and due date. */
export function RepaymentCard({ item, onRepay, onAmount, onOutstandingRow }: Presses & { item: LoanTabRepaymentItem }) {
  const { theme, colors } = useTheme()
  const isDark = theme === 'dark'
  // An account may have no bill, so each read of it below allows for undefined.
  const bill = firstDetail(item)
  // A waiver on the account itself goes before one on its first bill. The choice is made in the
  // argument because a hook must not be called conditionally.
  const { waiverInfo: offer } = useWaiverInfo(item.waiverInfo ? item : bill)
  // The kind also decides whether there is a due line at all: for 'unknown' it is left out.
  const { kind, days, dateText } = calcDueStatus(bill?.repaymentDateStamp, useToday())
  // Follows the bill's date even during a waiver, so the waiver's button has the colour of the due
  // state as well.
  const accent = dueAccent(kind, isDark)
  const ink = dueMainText(isDark)
  const muted = dueMutedText(isDark)
  // Only a missing title gets the default. An empty one stays empty, and the heading is then not
  // drawn. The product's name in the card's head works differently: there an empty text passes on
  // to the next candidate.
  const heading = offer ? offer.amountLabel : (item.title ?? 'Upcoming Repayment')

  // Amount and button are separate targets with handlers of their own, and the card as a whole
  // takes no press. The amount has the accent colour only when the date is urgent, the button in
  // every case. The row with the total needs two things: no waiver, and a yes from
  // shouldShowOutstandingRow.
  return (
    <View style={[styles.card, { backgroundColor: surfaceOf(isDark) }]}>
      <View style={[styles.row, styles.head, { borderColor: colors.colorSeparateLine }]}>
        <View style={styles.icon}>
          <ProductIcon product={item} isDark={isDark} size={24} />
        </View>
        <Text numberOfLines={1} style={[mediumFont(16, ink), styles.shrinks]}>
          {item.productTitle || item.loanProduct || 'Velto Loan'}
        </Text>
        <WaiverBadge text={offer?.badgeText} />
      </View>
      <View style={styles.debt}>
        {!!heading && <Text style={{ fontSize: 12, color: muted }}>{heading}</Text>}
        <View style={[styles.row, styles.apart]}>
          <Pressable accessibilityRole="button" style={[styles.row, styles.shrinks]} onPress={() => onAmount(item)}>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[numberFont(24, isUrgent(kind) ? accent : ink), styles.shrinks]}
            >
              {amountOrDash(offer ? offer.currentOutstandingAmount : nextAmountOf(item))}
            </Text>
            <IconFont name="right" size={14} color={muted} />
          </Pressable>
          {offer ? (
            <WaiverActionButton
              ctaText={offer.ctaText}
              fallbackTitle="Settle Now"
              backgroundColor={accent}
              onPress={() => onRepay(item)}
            />
          ) : (
            <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => onRepay(item)}>
              <ButtonFace title="Repay" color={accent} />
            </TouchableOpacity>
          )}
        </View>
        {offer && <WaiverSummaryText text={offer.summaryText} fontSize={12} />}
        {!offer && kind !== 'unknown' && (
          <Text style={{ fontSize: 12, color: isUrgent(kind) ? accent : muted }}>
            {dueCopy(kind, days, dateText, bill?.unpaidPenalty)}
          </Text>
        )}
      </View>
      {offer && (
        <View
          style={[styles.row, styles.offer, { backgroundColor: isDark ? '#232E2D' : VELTO_CASH_SECONDARY_BACKGROUND }]}
        >
          <Gift size={18} color={ACCENT} />
          <View style={styles.shrinks}>
            <WaiverValidityRow validUntil={offer.validUntil} prefix="Limited Offer" showGiftIcon={false} />
          </View>
        </View>
      )}
      {!offer && shouldShowOutstandingRow(item) && (
        <Pressable
          accessibilityRole="button"
          style={[styles.row, styles.total, { backgroundColor: groundOf(isDark) }]}
          onPress={() => onOutstandingRow(item)}
        >
          <Text style={{ flex: 1, fontSize: 14, color: muted }}>Total Outstanding</Text>
          <Text style={numberFont(14, ink)}>{formatLoanTabAmount(bill?.totalOutstandingAmount)}</Text>
          <IconFont name="right" size={12} color={muted} />
        </Pressable>
      )}
    </View>
  )
}

/**
 * Both the amount's text and the area around it need to shrink. React Native does not shrink them
 * by default, and a long amount would push the button out of the card instead of getting a smaller
 * font.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  apart: { justifyContent: 'space-between' },
  shrinks: { flexShrink: 1 },
  history: { alignSelf: 'center', marginTop: 4 },
  card: { padding: 16, paddingTop: 12, borderRadius: 12, gap: 12 },
  head: { gap: 8, paddingBottom: 12, borderBottomWidth: StyleSheet.hairlineWidth },
  icon: { width: 24, height: 24 },
  debt: { gap: 4 },
  offer: { padding: 8, borderRadius: 8 },
  total: { height: 52, paddingHorizontal: 12, borderRadius: 8 },
})
