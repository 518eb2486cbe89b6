/*
 * Lays out the announcement of an approved installment loan: a ribbon over the edge of a card,
 * then the amount, the daily interest, the loan period and a borrow button. The payload goes
 * through small label helpers, and the results are drawn directly without any state. It returns a
 * fragment and no modal, so the caller provides the window. The ribbon is also used by the coupon
 * alert, so a change to its size or margins affects both cards.
 */
import { Celebration, Coin, PointingHand } from 'app/assets/loan/home/offers'
import { DashedLine } from 'app/components'
import { wholeNaira } from 'app/utils'
import { IconFont } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import type { InstallmentOpenPayload } from '../openingPayloads'
import { INK, loanPeriodsLabel, loanRatioLabel, periodUnit, termsDetailLabel } from '../texts'
import { CloseMark, PrimaryButton } from './AlertModalShell'
import { Accent, Words } from './Words'

/** The title across the upper edge of a card. */
export const Ribbon = ({ children }: { children: string }) => (
  <View style={styles.ribbon}>
    <Words size={16} face="medium" color={INK.white}>
      {children}
    </Words>
  </View>
)

/**
 * The wrapper's flex gives the line on each side of the interest text an equal share of the free
 * width, which keeps the text centred.
 */
const Dashes = () => (
  <View style={styles.half}>
    <DashedLine borderColor={INK.teal} />
  </View>
)

interface InstallmentOpenProps {
  payload: InstallmentOpenPayload
  onBorrow: () => void
  onClose: () => void
}

/** Announces an approved installment loan and its terms. Has its own card. */
export function InstallmentOpenAlertContent({ payload, onBorrow, onClose }: InstallmentOpenProps) {
  // Formatted once for both the sentence and the large figure, so the two can't differ.
  const amount = wholeNaira(payload.amount)
  // May be empty, in which case the line under the loan period is left out.
  const terms = termsDetailLabel(payload)
  return (
    <>
      <Celebration />
      <Ribbon>Installment Loans</Ribbon>
      <View style={styles.card}>
        <CloseMark onPress={onClose} />
        <View style={styles.row}>
          <IconFont name="checkCircleFilled" size={28} color={INK.teal} />
          <View style={styles.half}>
            <Words size={13} face="medium" style={styles.left}>
              Approved of {amount} installment amount
            </Words>
            <View style={styles.row}>
              <Words size={12} color={INK.grey}>
                waiting for you to experience
              </Words>
              <Coin size={14} />
            </View>
          </View>
        </View>
        <View style={[styles.row, styles.apart]}>
          <Dashes />
          <Words color={INK.teal}>Daily interest {loanRatioLabel(payload)}</Words>
          <Dashes />
        </View>
        <View style={[styles.figures, styles.apart]}>
          <View style={styles.half}>
            <Words size={12} color={INK.grey}>
              Loanable Amount
            </Words>
            <Words size={22} face="number">
              {amount}
            </Words>
          </View>
          <View style={styles.half}>
            <Words size={12} color={INK.grey}>
              Loan Period
            </Words>
            <Words size={22} face="number">
              {loanPeriodsLabel(payload)} <Accent style={styles.unit}>{periodUnit(payload)}</Accent>
            </Words>
            {terms && (
              <Words size={11} color={INK.orange}>
                {terms}
              </Words>
            )}
          </View>
        </View>
        <View>
          <PrimaryButton title="Borrow" marginTop={24} onPress={onBorrow} />
          <Words size={10} color={INK.white} style={styles.badge}>
            Valid for 3 Days
          </Words>
          <View style={styles.hand}>
            <PointingHand size={40} />
          </View>
        </View>
      </View>
    </>
  )
}

/**
 * The ribbon's bottom margin of -18 pulls the card up beneath it, and `zIndex` keeps the later
 * card from being painted over it. Of the card's top padding of 44, 44 - 18 = 26 remains clear
 * below the ribbon. The badge and the hand lie over the button and ignore touches, so a tap on
 * them still reaches it. The button starts 24 down in its wrapper and the badge 15 down, so the
 * badge rises 9 above the button's edge.
 */
const styles = StyleSheet.create({
  ribbon: {
    zIndex: 1,
    alignSelf: 'center',
    marginTop: -22,
    marginBottom: -18,
    paddingHorizontal: 20,
    paddingVertical: 7,
    borderRadius: 18,
    backgroundColor: INK.teal,
  },
  card: { padding: 16, paddingTop: 44, paddingBottom: 24, borderRadius: 24, backgroundColor: INK.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  figures: { flexDirection: 'row' },
  apart: { marginTop: 16 },
  half: { flex: 1 },
  left: { textAlign: 'left' },
  unit: { fontSize: 12 },
  badge: {
    position: 'absolute',
    top: 15,
    right: 0,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: INK.orange,
    pointerEvents: 'none',
  },
  hand: { position: 'absolute', right: 36, bottom: -18, pointerEvents: 'none' },
})
