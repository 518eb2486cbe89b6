/*
 * Renders the outcome of an installment loan application. A granted one has two looks, chosen by
 * the app version flag from the brand hook, and both share the headline, the borrow action and the
 * block of figures made by one helper. That block joins the amount and period to BeniHint, which
 * reads the same flag to pick its own columns. While the loan's terms are unknown the figures
 * disappear, but the borrow button remains.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { counted, isFastClick, rateFmt } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { LoanButton } from '../../components/LoanButton'
import { percentText } from '../../shared/amounts'
import { CreditPicture } from '../components/CreditPicture'
import { Verdict } from '../components/Verdict'
import { AmountAndPeriod } from './components/parts'
import { type InstallmentFigures, spanText } from './model'

/**
 * Shown in the newer look only. The texts double as React keys and have to differ from each other.
 */
const BENEFITS = ['Fast approval', 'Velto Borrowing', 'No Collateral']

/** Has a look from app version 7.10 on, and one before. */
export function InstallmentOpenSuccess({ onBorrow, ...offer }: InstallmentFigures & { onBorrow?: () => void }) {
  const navigation = useNavigation<Navigation>()
  const { colors, theme } = useTheme()
  const { isAppV710OrAbove, primaryColor: color } = useVeltoCashPrimaryColor()
  const { availableBalance, maxLoanDays, installInterest, cashInterest, term, termSpan, termSpanUnit } = offer
  // Gathers the props for BeniHint under the names it uses: termSpanUnit becomes spanUnit and
  // installInterest becomes interestRate.
  const terms = { maxLoanDays, term, termSpan, spanUnit: termSpanUnit, interestRate: installInterest }
  // A caller that passes no onBorrow gets plain navigation to the borrowing page.
  const borrow = onBorrow ?? (() => navigation.navigate('LoanBorrowVeltoLoan'))

  // A balance of 0 counts as known, since installmentFigures leaves the balance undefined only
  // when the loan itself is absent. A plain truth test would hide the figures of a member with
  // nothing left to borrow.
  const isKnown = availableBalance !== undefined
  // Each look calls this with its own label. It gives false when the terms are unknown, which
  // React draws as nothing. The newer look passes a margin of 16, and the older one passes none
  // and so gets BeniHint's default of 30.
  const figures = (label: string, marginVertical?: number) =>
    isKnown && (
      <>
        <AmountAndPeriod label={label} amount={availableBalance} days={maxLoanDays} />
        <BeniHint {...terms} marginVertical={marginVertical} />
      </>
    )
  // In the newer look the first text ends in a line break, so the coloured product name starts on
  // a line of its own. In the older look the whole headline is a single text.
  const head = (
    <Flex justifyContent="space-between" marginVertical="spacingX6">
      <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain" flexShrink={1}>
        {isAppV710OrAbove ? 'Congratulations on Getting\n' : 'Congratulations on enjoying \ninstallment loans!'}
        {isAppV710OrAbove && <Text style={{ color }}>Velto Loan</Text>}
      </Text>
      <CreditPicture
        name={isAppV710OrAbove ? 'cl_install_loan_result_star_green' : 'cl_install_loan_result_star'}
        width={52}
      />
    </Flex>
  )

  if (isAppV710OrAbove) {
    return (
      <>
        {head}
        <Flex flexWrap="wrap" gap="spacingX5" marginBottom="spacingX2">
          {BENEFITS.map(benefit => (
            <Flex key={benefit} gap="spacingX2">
              <IconFont name="checkCircleFilled" size={px(14)} color={color} />
              <Text variant="fontT2" style={{ color }}>
                {benefit}
              </Text>
            </Flex>
          ))}
        </Flex>
        <Card marginTop="spacingX6">
          {figures('Available Amount', 16)}
          <LoanButton title="Borrow All" textStyle={{ color: '#FFFFFF' }} onPress={borrow} />
        </Card>
      </>
    )
  }

  // Used for the button's fill and border alike, so that no edge of another colour shows.
  const black = theme === 'dark' ? '#121212' : '#000000'
  // The cash rate appears in brackets only when it is higher than the installment rate, as a
  // comparison. A cash rate that wasn't loaded is 0 and doesn't pass the test. The card has no
  // padding of its own so that the banner can reach its edges; the box below the banner brings the
  // padding back.
  return (
    <>
      {head}
      {isKnown && (
        <Flex gap="spacingX2">
          <IconFont name="LoanFill" size={px(16)} color={colors.colorAssist} />
          <Text variant="fontT3" color="colorTextMain">
            Daily Interest <Text color="colorAssist">{rateFmt(installInterest)}</Text>
            {cashInterest > installInterest && <Text color="colorTextAssist">({rateFmt(cashInterest)})</Text>}
          </Text>
        </Flex>
      )}
      <Card marginTop="spacingX6" padding="spacingNull" overflow="hidden">
        {isKnown && (
          <Text
            variant="fontT2"
            paddingHorizontal="spacingX8"
            paddingVertical="spacingX4"
            style={{ backgroundColor: '#FBEEDC', color: '#906948' }}
          >
            Get money at once, repay in <Text color="colorAssist">{counted(term, 'term')}</Text>
          </Text>
        )}
        <Box padding="spacingX8">
          {figures('Installment Amount')}
          <Button
            block
            title="Borrow All"
            style={{ backgroundColor: black, borderColor: black }}
            textStyle={{ color: '#FFFFFF' }}
            onPress={borrow}
          />
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={{ bottom: 10 }}
            onPress={() => isFastClick() || navigation.navigate('AboutInstallmentLoan', { amount: 500000 })}
          >
            <Flex justifyContent="center" paddingTop="spacingX8" gap="spacingX1">
              <Text variant="fontT2" color="colorTextNormal">
                Learn more about installment
              </Text>
              <IconFont name="right" size={px(12)} color={colors.colorTextNormal} />
            </Flex>
          </TouchableOpacity>
        </Box>
      </Card>
    </>
  )
}

interface BeniHintProps {
  marginVertical?: number
  /**
   * Used by the older look alone; the newer one shows the interest rate in its place.
   */
  maxLoanDays: number
  term: number
  /**
   * The length of one term, counted in spanUnit: 30 with days, for example, or 1 with "M".
   */
  termSpan: number
  /** "M" for months, otherwise days. */
  spanUnit: string
  interestRate: number
}

/** The three key figures of an installment offer. */
export function BeniHint({ marginVertical = 30, maxLoanDays, term, termSpan, spanUnit, interestRate }: BeniHintProps) {
  const { isAppV710OrAbove, primaryColor: color } = useVeltoCashPrimaryColor()
  // Any unit other than exactly "M" is read as days.
  const unit = spanUnit === 'M' ? 'Month' : 'Day'
  // Each entry is a picture suffix, a title and a value. With a term of 3, a termSpan of 30 and
  // days as the unit, the older look gives "3 terms" and "Days/ term" over 30, while the newer one
  // gives "Terms" over 3 and "Days/ Term" over 30. The "ins" picture goes with the number of terms
  // and the "terms" picture with their length. The non-breaking space keeps the rate and "Daily"
  // from being split at that point.
  const columns = isAppV710OrAbove
    ? [
        ['period_green', 'Interest Rate', `${percentText(interestRate)}\u00A0Daily`],
        ['ins_green', 'Terms', term],
        ['terms_green', `${unit}s/ Term`, termSpan],
      ]
    : [
        ['period', 'Loan Period', spanText(maxLoanDays, 'Day')],
        ['ins', 'Installments', spanText(term, 'term')],
        ['terms', `${unit}${termSpan > 1 ? 's' : ''}/ term`, termSpan],
      ]
  // The suffix completes the picture's name and is also the React key, so it has to match an
  // existing picture and be unique among the columns.
  return (
    <Flex alignItems="flex-start" style={{ marginVertical: px(marginVertical) }}>
      {columns.map(([picture, title, value]) => (
        <Box key={picture} flex={1} alignItems="center" gap="spacingX2">
          <CreditPicture name={`cl_install_loan_result_${picture}`} width={36} />
          <Text variant="fontT2" color="colorTextNormal">
            {title}
          </Text>
          <Text variant="fontT3_M" style={{ color }}>
            {value}
          </Text>
        </Box>
      ))}
    </Flex>
  )
}

/**
 * The text is fixed and gives no reason from the back-end; the caller decides where "OK" leads.
 */
export const InstallmentOpenFail = ({ onDone }: { onDone: () => void }) => (
  <Verdict
    picture={<CreditPicture name="icon_failed" width={72} />}
    title="Failed"
    text="Don't lose heart, you can use flexible cash to borrow more and improve your chances of obtaining installment eligibility"
  >
    <LoanButton title="OK" onPress={onDone} />
  </Verdict>
)
