/*
 * Shows a sheet that sets the customer's chosen loan against a cheaper one and passes on the
 * decision. The offer arrives through the dialog ref and supplies both the figures and the
 * callbacks. Both buttons and the sheet's own close go through `answer`, which lets only the first
 * of them act until the flag is cleared again.
 */
import { DashedLine } from 'app/components'
import { AdaptStyleSheet, counted, getAmountWithCurrency, numberFont } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import { formatDailyInterestPct } from '../plans'
import { Sheet } from './sheets'

/** Amounts in minor units, rates as daily fractions. Exactly one of the three functions is called. */
export interface BetterLoanOffer {
  /**
   * Displayed as given: the sheet does not check it against the difference between the two
   * interest totals.
   */
  expectedSavings: number
  borrowDays: number
  currentDailyRate: number
  betterDailyRate: number
  currentTotalInterest: number
  betterTotalInterest: number
  onTakeBetterLoan: () => void
  onKeepCurrentLoan: () => void
  /**
   * Runs when the sheet is closed without pressing either button.
   */
  onClose: () => void
}

/**
 * Takes finished strings, because one row shows percentages and the other money. The label fills
 * the spare width, which pushes both figures to the right.
 */
function Comparison({ label, current, better }: Record<'label' | 'current' | 'better', string>) {
  const accent = useLoanAccent()
  return (
    <Flex gap="spacingX3" marginTop="spacingX6">
      <Text variant="fontT3" color="colorTextNormal" flex={1}>
        {label}
      </Text>
      <Text color="colorTextAssist" style={[styles.figure, styles.struck]}>
        {current}
      </Text>
      <Text style={[styles.figure, { color: accent }]}>{better}</Text>
    </Flex>
  )
}

/** Compares the chosen plan with a cheaper one. */
export function BetterLoanSheet({ ref }: { ref: DialogRef<BetterLoanOffer> }) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  // A ref changes at once, whereas state would wait for the next render and could let a quick
  // second tap through.
  const isAnswered = useRef(false)
  const {
    visible,
    content: offer,
    hide,
  } = useDialog(ref, () => {
    // Without this reset, a sheet that was answered once would ignore every later answer for as
    // long as it stays mounted.
    isAnswered.current = false
  })

  // The flag is set before `hide`, so a close event caused by hiding could not count as a second
  // answer. For example, on a double tap of "Take the Better Loan" the first call sets the flag,
  // hides the sheet and runs the callback; the second returns at the check.
  function answer(callback?: () => void) {
    if (isAnswered.current) return
    isAnswered.current = true
    hide()
    callback?.()
  }

  // Used on both sides of the text about the days; equal flex keeps that text centred.
  const dashes = (
    <Box flex={1}>
      <DashedLine borderColor={colors.colorSeparateLineDark} />
    </Box>
  )
  // There may be no offer yet, so every read of it is optional and the day count falls back to 0.
  return (
    // Closing the sheet orders the loan, so a stray tap on the mask must not close it.
    <Sheet visible={visible} title="A better loan for you" maskClosable={false} onClose={() => answer(offer?.onClose)}>
      <Box borderRadius="borderRadiusX8" style={[styles.panel, { backgroundColor: accent }]}>
        <Flex gap="spacingX3">
          <IconFont name="ThumbupFill" size={px(18)} color={colors.iconWhite} />
          <Text variant="fontT4" color="iconWhite">
            Expected savings
          </Text>
        </Flex>
        <Text color="iconWhite" numberOfLines={1} adjustsFontSizeToFit style={styles.savings}>
          {getAmountWithCurrency(offer?.expectedSavings)}
        </Text>
      </Box>
      <Flex gap="spacingX6">
        {dashes}
        <Text variant="fontT3" color="colorTextMain">
          Borrow for {counted(offer?.borrowDays ?? 0, 'day')}
        </Text>
        {dashes}
      </Flex>
      <Comparison
        label="Daily interest"
        current={`${formatDailyInterestPct(offer?.currentDailyRate)}%`}
        better={`${formatDailyInterestPct(offer?.betterDailyRate)}%`}
      />
      <Comparison
        label="Total interest"
        current={getAmountWithCurrency(offer?.currentTotalInterest)}
        better={getAmountWithCurrency(offer?.betterTotalInterest)}
      />
      <LoanButton title="Take the Better Loan" marginTop="spacingX10" onPress={() => answer(offer?.onTakeBetterLoan)} />
      <LoanButton
        type="secondary"
        title="Continue with My Choice"
        marginTop="spacingX6"
        onPress={() => answer(offer?.onKeepCurrentLoan)}
      />
    </Sheet>
  )
}

/**
 * `figure` is the base of both compared amounts; the line through the old one and the accent
 * colour of the new one are added on top.
 */
const styles = AdaptStyleSheet.create({
  panel: { alignItems: 'center', marginTop: 4, marginBottom: 16, padding: 20 },
  savings: { ...numberFont(40), marginTop: 4 },
  figure: numberFont(14),
  struck: { textDecorationLine: 'line-through' },
})
