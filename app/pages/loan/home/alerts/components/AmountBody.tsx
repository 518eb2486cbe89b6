/*
 * Draws the middle part of an amount alert: one large figure or a pair of rates, with an optional
 * hint or bullet lines below. The alert type of the payload selects both the heading, through a
 * lookup table, and the layout, through the switch in the body. Amounts and ratios come ready-made
 * from the payload and are only formatted here, so a new alert type needs data as well as a
 * branch. The result is a fragment, which leaves the placing of the hint to whichever view
 * contains it.
 */
import { BubbleTip } from 'app/assets/loan/home/offers'
import { IconFont } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatLoanHomeAmount } from '../../../shared/amounts'
import type { AmountAlertPayload, AmountAlertType } from '../amountPayload'
import { INK, percentOf } from '../texts'
import { Accent, STRUCK, Words } from './Words'

type ByType<T> = Partial<Record<AmountAlertType, T>>

/**
 * Partial on purpose: a type without an entry gets the fallback heading. For example,
 * `temporaryIncrease` is missing here and is headed 'Loanable Amount'.
 */
const TITLES: ByType<string> = {
  cashInterestAndServiceFeeRateLower: 'Loan Daily Interest Rate',
  cashOnlyInterestLower: 'Loan Daily Interest Rate',
  cashOnlyServiceFeeRateLower: 'Service Fee Rate',
  veltoOnlyIncrease: 'Velto Amount',
  cashPeriodicChange: 'Loan Term',
  qbcardIncrease: 'Credit Amount',
  qbcardInterestLower: 'Daily Interest Rate',
}

export const titleFor = ({ alertType }: AmountAlertPayload) => TITLES[alertType] ?? 'Loanable Amount'

/**
 * Read only by the default branch of the switch. The key type admits just those payload fields
 * whose names start with "increase", so a wrong field fails to compile. Two types may share a
 * field, as `cashOnlyIncrease` and `temporaryIncrease` do.
 */
const INCREASES: ByType<[words: string, amount: keyof AmountAlertPayload & `increase${string}`]> = {
  cashOnlyIncrease: ['Loan amount has increased', 'increaseCashAmount'],
  veltoOnlyIncrease: ['Velto limit has increased', 'increaseVeltoAmount'],
  temporaryIncrease: ['Including a temporary loan of', 'increaseCashAmount'],
  qbcardIncrease: ['Credit Amount has increased', 'increaseQBCardAmount'],
  kblIncrease: ['Loan Amount has increased', 'increaseKBLAmount'],
}

/** The back-end calculates the saved service fee for a loan of this amount, in minor units. */
const EXAMPLE_LOAN = 1_000_000

const Gain = ({ children }: { children: ReactNode }) => <Accent color="#F57600">{children}</Accent>

const Figure = ({ children }: { children: ReactNode }) => (
  <Words size={36} face="number" style={styles.figure}>
    {children}
  </Words>
)

/**
 * The baseline alignment of the row lets the old rate at size 16 stand on the same line as the new
 * one at size 36.
 */
const Rates = ({ now, before }: { now: number; before: number }) => (
  <View style={styles.rates}>
    <Figure>{percentOf(now)}</Figure>
    <Words size={16} style={STRUCK}>
      {percentOf(before)}
    </Words>
  </View>
)

interface HintPillProps {
  children: ReactNode
  withIcon?: boolean
  /**
   * Distance from the top of the containing view, of which 5 is taken off: the default 135 places
   * the hint at 130, and 145 places it at 140.
   */
  topOffset?: number
}

/**
 * Positioned absolutely, so it takes no room in the layout and does not push its siblings down.
 * The offset counts from the direct parent, which must be tall enough to hold it.
 */
export const HintPill = ({ children, withIcon, topOffset = 135 }: HintPillProps) => (
  <View style={[styles.hint, { top: topOffset - 5 }]}>
    <BubbleTip color={PILL} />
    <View style={styles.pill}>
      <Words size={12} style={styles.shrinks}>
        {children}
      </Words>
      {withIcon && <IconFont name="Grow" size={14} color={INK.orange} />}
    </View>
  </View>
)

/** The figure of an amount alert, and what it means for the member. */
export function Body({ payload }: { payload: AmountAlertPayload }) {
  const { alertType, totalAmount, interestRatio, preInterestRatio, serviceFeeRatio, preServiceFeeRatio } = payload
  const total = formatLoanHomeAmount(totalAmount)
  switch (alertType) {
    case 'cashPeriodicChange':
      return (
        <>
          <Figure>{payload.termDays} Days</Figure>
          <HintPill>
            Loan term extended by <Gain>{payload.extendedDays} days</Gain>
          </HintPill>
        </>
      )
    // Shows the rates alone, because no hint about savings goes with this type.
    case 'qbcardInterestLower':
      return <Rates now={interestRatio} before={preInterestRatio} />
    // Both types show the interest rates only. The combined type leaves its service fee out, in
    // line with its heading.
    case 'cashOnlyInterestLower':
    case 'cashInterestAndServiceFeeRateLower':
      return (
        <>
          <Rates now={interestRatio} before={preInterestRatio} />
          <HintPill>
            Borrow {total}, save interest <Gain>{formatLoanHomeAmount(payload.saveAmount)} </Gain>per day
          </HintPill>
        </>
      )
    // The loan named here is the fixed example and not `total`, because the saved fee was
    // calculated for that example. Changing one without the other would make the sentence untrue.
    case 'cashOnlyServiceFeeRateLower':
      return (
        <>
          <Rates now={serviceFeeRatio} before={preServiceFeeRatio} />
          <HintPill>
            Borrow {formatLoanHomeAmount(EXAMPLE_LOAN)}, save service fee{' '}
            <Gain>{formatLoanHomeAmount(payload.saveServiceFeeAmount)}</Gain>
          </HintPill>
        </>
      )
    case 'cashVeltoIncrease':
    case 'cashIncreaseAndInterestAndServiceFeeRateLower':
    case 'cashIncreaseAndInterestLower':
    case 'cashIncreaseAndServiceFeeRateLower': {
      // Selects the label and both ratios together, so they can't get mixed. The other three types
      // of this group, including the one that lowers both rates, show interest.
      const isFee = alertType === 'cashIncreaseAndServiceFeeRateLower'
      return (
        <>
          <Figure>{total}</Figure>
          <View style={styles.bullets}>
            <Words size={13}>
              • Loan amount increased <Gain>{formatLoanHomeAmount(payload.increaseCashAmount)}</Gain>
            </Words>
            <Words size={13}>
              • {isFee ? 'Service fees rate' : 'Interest rate'}{' '}
              <Gain>{percentOf(isFee ? serviceFeeRatio : interestRatio)}</Gain>{' '}
              <Accent style={STRUCK}>{percentOf(isFee ? preServiceFeeRatio : preInterestRatio)}</Accent>
            </Words>
          </View>
        </>
      )
    }
    default: {
      // Undefined for a type without an entry, which then shows the total and no hint.
      // `kblIncrease`, for example, gives 'Loan Amount has increased' followed by
      // `increaseKBLAmount`.
      const increase = INCREASES[alertType]
      return (
        <>
          <Figure>{total}</Figure>
          {increase && (
            <HintPill withIcon topOffset={alertType === 'qbcardIncrease' ? 145 : 135}>
              {increase[0]} <Gain>{formatLoanHomeAmount(payload[increase[1]])}</Gain>
            </HintPill>
          )}
        </>
      )
    }
  }
}

/**
 * Shared by the tip and the pill so that they look like one shape. It can stand below the
 * components because they read it on render, after the module has run.
 */
const PILL = '#FFF4E5'

/**
 * `shrinks` lets a long hint wrap within the pill's maximum width instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  figure: { marginTop: 6 },
  rates: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 8 },
  bullets: { alignSelf: 'center', alignItems: 'flex-start', gap: 6, marginTop: 12 },
  hint: { position: 'absolute', left: 16, right: 16, alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: PILL,
  },
  shrinks: { flexShrink: 1 },
})
