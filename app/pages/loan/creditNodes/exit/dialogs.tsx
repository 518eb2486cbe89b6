/*
 * Builds the options for the dialogs of the exit flow: the installment offer, its two outcomes and
 * the plain exit question. The builders return looks and texts, which `useCancelCreditProcess`
 * spreads into its own options together with the button actions. The offer and the granted dialog
 * share one decorated frame. Amounts are held in minor units and become naira when they are
 * formatted.
 */
import { DashedLine } from 'app/components'
import { LOAN_PRODUCT } from 'app/constants'
import { amountFormat, numberFont, rateFmt, wholeNaira } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import type { InstallmentLoanData } from '../../api/homeService'
import { useLoanAccent } from '../../components/LoanButton'
import type { LoanMessageOptions } from '../../components/loanMessages'
import { CreditPicture } from '../components/CreditPicture'
import { creditPicture } from '../pictures'

/** The dialogs for users who want to leave a step. The caller passes the actions. */

const size = (width: number, height: number) => ({ width: px(width), height: px(height) })

/**
 * The common frame of offer and grant: header picture, title on a ribbon and pointing finger.
 * Callers spread it first, so that a key they set themselves wins.
 */
const privilege = (title: string): LoanMessageOptions => ({
  headerImageSource: creditPicture('offer-header'),
  headerImageStyle: size(283, 91),
  headerImageOffset: 172,
  titleBgImageSource: creditPicture('offer-ribbon'),
  titleBgImageStyle: size(261, 33),
  titleBgImageOffset: 56,
  title,
  titleOffset: 35,
  titleStyle: { fontSize: px(12), color: '#AA9153' },
  fingerImageSource: creditPicture('finger'),
  fingerImageStyle: size(40, 40),
  hintStyle: { fontWeight: '500' },
})

/**
 * The amount is in minor units: 5,000,000 is ₦50,000.
 */
export const installmentOffer = (): LoanMessageOptions => ({
  ...privilege('Privilege for High-Quality Customers'),
  content: (
    <Text variant="fontT3" color="colorTextMain" textAlign="center">
      {'There is a chance to obtain installment\namount'}
    </Text>
  ),
  amount: wholeNaira(5_000_000),
  hint: 'Limited Time',
  contentImageSource: creditPicture('offer-installments'),
  contentImageStyle: size(176, 73),
  okText: 'Claim',
})

/**
 * Shows the amount, interest and period of a grant. Each figure falls back to 0 if its part of the
 * reply is missing, so the dialog still renders; the line that breaks the period into terms is
 * left out without a plan. The period is the product of both numbers: 3 terms of 30 days show as
 * 90 days, with "3 terms × 30 days" below. The headline rounds down to whole naira first:
 * 30,000,050 becomes 30,000,000, shown as ₦300000.
 */
function GrantedTerms({ data }: { data: InstallmentLoanData }) {
  const color = useLoanAccent()
  const amount = data.installmentLoanCardInfo?.availableBalance ?? 0
  const { loanRatio = 0, riskLevelResp: plan } = data.loanConfig ?? {}
  const { term = 0, termSpan = 0, termSpanUnit } = plan ?? {}
  // Any unit other than "D", also a missing one, is shown as "month".
  const unit = termSpanUnit === 'D' ? 'days' : 'month'
  // One element used on both sides of the interest rate. The equal flex shares the free width
  // evenly and keeps the text centred.
  const line = (
    <Box flex={1}>
      <DashedLine borderColor={color} />
    </Box>
  )
  return (
    <Box gap="spacingX6" marginBottom="spacingX4">
      <Flex gap="spacingX4">
        <CreditPicture name="installment" width={24} />
        <Box flex={1}>
          <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit>
            {`Approved of ₦${amountFormat(Math.floor(amount / 100) * 100, 0, false)} installment amount`}
          </Text>
          <Flex gap="spacingX2">
            <Text variant="fontT3_M" color="colorTextMain">
              waiting for you to experience
            </Text>
            <CreditPicture name="coin" width={27} />
          </Flex>
        </Box>
      </Flex>
      <Flex gap="spacingX3">
        {line}
        <Text variant="fontT2_M" style={{ color }}>
          Daily interest {rateFmt(loanRatio)}
        </Text>
        {line}
      </Flex>
      <Flex alignItems="flex-start">
        <Box flex={1}>
          <Text variant="fontT2" color="colorTextNormal">
            Loanable Amount
          </Text>
          <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(26))}>
            {wholeNaira(amount)}
          </Text>
        </Box>
        <Box alignItems="flex-end" width={px(120)}>
          <Text variant="fontT2" color="colorTextNormal">
            Loan Period
          </Text>
          <Text color="colorTextMain" style={numberFont(px(26))}>
            {term * termSpan}
            <Text fontSize={px(12)}> {unit}</Text>
          </Text>
          {plan && (
            <Text variant="fontT1" style={{ color: palette.orange }}>{`${term} terms × ${termSpan} ${unit}`}</Text>
          )}
        </Box>
      </Flex>
    </Box>
  )
}

/**
 * The caller must have made sure that the credit is active and that `data` has a `loanConfig`;
 * nothing here checks the status.
 */
export const installmentGranted = (data: InstallmentLoanData): LoanMessageOptions => ({
  ...privilege('Installment Loans'),
  content: <GrantedTerms data={data} />,
  hint: 'Valid for 3 Days',
  okText: 'Borrow',
})

/**
 * A component of its own because the theme comes from a hook, whereas the options are built in
 * callbacks, outside of rendering.
 */
function RefusalIcon() {
  const { theme } = useTheme()
  return <IconFont name="waringCircle" size={px(44)} color={theme === 'dark' ? '#FFFFFF' : palette.navy} />
}

export const installmentRefused = (): LoanMessageOptions => ({
  icon: <RefusalIcon />,
  title: 'Application Failed',
  content:
    'Sorry, the application for installment experience amount has failed.Please maintain the flexible cash loan and repay it on time, We will evaluate in real-time',
  okText: 'Confirm',
})

/**
 * Typed as `string[]` so that `includes` accepts any product string; a narrower element type would
 * not compile with the plain string passed below.
 */
const LOAN_AMOUNT_PRODUCTS: string[] = [
  LOAN_PRODUCT.CASH_LOAN,
  LOAN_PRODUCT.CASH_INSTANT_LOAN,
  LOAN_PRODUCT.INSTALLMENT_LOAN,
]

function ExitQuestion({ loanProduct }: { loanProduct: string }) {
  const color = useLoanAccent()
  // In minor units: 100,000,000 is ₦1,000,000 and 150,000,000 is ₦1,500,000. The value is used
  // just for products outside `LOAN_AMOUNT_PRODUCTS`; those in the list name ₦500,000 and the
  // interest instead.
  const limit = loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN ? 100_000_000 : 150_000_000
  // Each row is lead, figure and rest, with the figure set in a heavier weight. The lead is also
  // the React key, so two rows of one list must not begin alike.
  const benefits = LOAN_AMOUNT_PRODUCTS.includes(loanProduct)
    ? [
        ['· Up to', wholeNaira(50_000_000), ' loan amount'],
        ['· Lowest to', '0.1', '% interest'],
      ]
    : [['· Up to', wholeNaira(limit), ' credit limit']]
  return (
    <Box alignItems="center" gap="spacingX4">
      <Text accessibilityRole="header" variant="fontT5" fontWeight="500" color="colorTextMain">
        Are you sure want to exit?
      </Text>
      <Text variant="fontT3" color="colorTextNormal" textAlign="center">
        when you complete application can get
      </Text>
      <Box gap="spacingX2">
        {benefits.map(([lead, figure, rest]) => (
          <Text key={lead} variant="fontT3" style={{ color }}>
            {lead} <Text fontWeight="500">{figure}</Text>
            {rest}
          </Text>
        ))}
      </Box>
    </Box>
  )
}

/**
 * "Exit" comes first and is the left button, the one that the hook gives its `leftBtnPress`.
 */
export const exitConfirmation = (loanProduct: string): LoanMessageOptions => ({
  headerImageSource: creditPicture('exit-header'),
  headerImageStyle: size(142, 84),
  content: <ExitQuestion loanProduct={loanProduct} />,
  twoButtons: ['Exit', 'Continue'],
})
