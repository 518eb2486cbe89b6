/*
 * Renders the outcome of a cash loan application. A granted one shows the limit with the costs of
 * borrowing all of it and a link to the agreement, or, when the Velto limit was applied for as
 * well, a shorter card with a notice about that second application. The figures come flattened
 * from cashFigures in the model, which turns most missing terms into 0 or an empty text, so parts
 * are hidden here by testing for those values and not for undefined. The refusal takes no data at
 * all.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { ACCOUNT_TYPE, PRODUCT_TYPE } from 'app/constants'
import { accMul, getAmountWithCurrency, isFastClick, numToCents, wholeNaira } from 'app/utils'
import { Box, Flex, IconFont, px, Text, TextLink, useTheme } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { type LoanInfo, LoanInfoDialog } from '../../components/LoanInfoDialog'
import { useTint } from '../../components/tiles'
import type { DialogControls } from '../../components/useDialog'
import { FittedFigure, GrantedLimit, RefusalTitle, Strong, TickLine } from './components/parts'
import { type CashFigures, spanText } from './model'

/**
 * The reductionWay for which agreementParams describes the discount by ratio and limit instead of
 * by the coupon's own fields.
 */
const BORROW_ALL_DISCOUNT = 2

/** The data for the contract's figures. */
function agreementParams(offer: CashFigures) {
  const { repaymentDate, couponId, productSubId, reductionWay } = offer
  // Both branches give the same three keys, so the agreement page gets one shape. With
  // reductionWay 2 and a discountRatio of 0.1, couponDiscountInfo becomes 10, a percentage;
  // otherwise the coupon's values pass through unchanged. An undefined reductionWay, as when no
  // plan was loaded, takes the coupon branch. nominaValue comes out equal either way, because
  // cashFigures fills it and discountLimit from the same value.
  const discount =
    reductionWay === BORROW_ALL_DISCOUNT
      ? { discountType: 2, couponDiscountInfo: accMul(offer.discountRatio, 100), nominaValue: offer.discountLimit }
      : {
          discountType: offer.couponDiscountType,
          couponDiscountInfo: offer.couponDiscountInfo,
          nominaValue: offer.nominaValue,
        }
  // Treats the plan's amount as naira and converts it, while nominaValue is handed on unconverted.
  // If the unit of the plan's amount changes, this is the line that has to follow.
  const loanAmount = numToCents(String(offer.loanAmount))
  return {
    loanAmount,
    repaymentDate,
    couponId,
    largeLoanTerm: null,
    productSubId,
    reductionWay,
    ...discount,
    accountType: ACCOUNT_TYPE.CASH_LOAN,
  }
}

/**
 * The rest parameter collects all the figures into one object, so the cost strip and
 * agreementParams work from the same offer without listing its fields again.
 */
export function CashOpenSuccess({
  duelOpen,
  onBorrow,
  ...offer
}: CashFigures & { duelOpen: boolean; onBorrow: () => void }) {
  const navigation = useNavigation<Navigation>()
  const color = useLoanAccent()
  const tint = useTint()
  const { loanDays, serviceFeeSum, interestSum, discountInterestSum, stampDuty, stampDutyText, productSubId } = offer
  // True as soon as one of the six figures is neither 0 nor empty; loanDays of 15 alone is enough.
  // Without a plan cashFigures leaves all six at 0 or empty, and the strip is dropped instead of
  // showing "0 Day" and zero costs.
  const hasPlan = [loanDays, serviceFeeSum, interestSum, discountInterestSum, stampDuty, stampDutyText].some(Boolean)
  const head = <GrantedLimit text="You have Velto Cash Loan Amount of" creditLimit={offer.creditLimit} />

  // A quick second tap is ignored, so that it can't open the agreement twice. SHORT_CASH has an
  // agreement page of its own, and every other product goes to the normal one.
  function openAgreement() {
    if (isFastClick()) return
    navigation.navigate(
      productSubId === PRODUCT_TYPE.SHORT_CASH ? 'KovLoanAgreement' : 'NormalLoanAgreement',
      agreementParams(offer),
    )
  }

  // A joint opening leaves out the costs and the agreement link even if a plan was loaded. The
  // hooks above have to stay ahead of this return, since React needs them to run in the same order
  // on each render.
  if (duelOpen) {
    return (
      <>
        <Card marginTop="spacingX6">
          {head}
          <LoanButton title="Borrow Now" onPress={onBorrow} />
          <VeltoLoanService />
        </Card>
        <NewUserDiscounts />
      </>
    )
  }
  // cashFigures turns a missing product id into 0, so the agreement link is left out when there is
  // no plan to draw an agreement up for.
  return (
    <Card marginTop="spacingX6">
      {head}
      {hasPlan && <OpenCardBorrowDetail {...offer} />}
      <Box borderRadius="borderRadiusX6" padding="spacingX6" gap="spacingX4" style={{ backgroundColor: tint }}>
        <Text variant="fontT2" textAlign="center" style={{ color }}>
          Click here to borrow Total Loan Amount
        </Text>
        <LoanButton title="Borrow All" onPress={onBorrow} />
      </Box>
      {productSubId !== 0 && (
        <Box marginTop="spacingX8">
          <TextLink
            variant="fontT2"
            textAlign="center"
            textDecorationLine="underline"
            style={{ color }}
            onPress={openAgreement}
          >
            Click to see Loan Agreement
          </TextLink>
        </Box>
      )}
    </Card>
  )
}

/**
 * One column of the cost strip. The icon goes beside the label and the children go below the
 * value, where the struck-out interest is placed. The label row has a minimum height of 14 units,
 * which leaves room for the strip's 12-unit icon and helps to keep the values of neighbouring
 * columns level.
 */
function Cost({
  label,
  value,
  icon,
  children,
}: {
  label: string
  value: string
  icon?: ReactNode
  children?: ReactNode
}) {
  const color = useLoanAccent()
  return (
    <Box alignItems="center" gap="spacingX2" flexGrow={1}>
      <Flex gap="spacingX1" minHeight={px(14)}>
        <Text variant="fontT1" color="colorTextNormal">
          {label}
        </Text>
        {icon}
      </Flex>
      <FittedFigure size={12} color={color}>
        {value}
      </FittedFigure>
      {children}
    </Box>
  )
}

/**
 * The same six fields that hasPlan tests in CashOpenSuccess. A cost added here should be added
 * there too, or a plan with nothing but that cost would not bring up the strip.
 */
type Costs = Pick<
  CashFigures,
  'loanDays' | 'serviceFeeSum' | 'interestSum' | 'discountInterestSum' | 'stampDuty' | 'stampDutyText'
>

/** The costs of a first loan over the whole limit. */
export function OpenCardBorrowDetail({
  loanDays,
  serviceFeeSum,
  interestSum,
  discountInterestSum,
  stampDuty,
  stampDutyText,
}: Costs) {
  const { colors } = useTheme()
  // The dialog is opened through this ref and gets its title and content at the moment of the tap,
  // so the strip needs no state for it.
  const dialog = useRef<DialogControls<LoanInfo>>(null)
  // interestSum is what remains to be paid after the discount. With an interestSum of 300 and a
  // discountInterestSum of 200, the column shows 300 and, struck out below it, 500. Without a
  // discount the struck-out line is absent, and without stamp duty its whole column is.
  return (
    <Flex
      alignItems="flex-start"
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
      paddingVertical="spacingX6"
      paddingHorizontal="spacingX2"
      marginBottom="spacingX6"
    >
      <Cost label="Loan Period" value={spanText(loanDays, 'Day')} />
      <Cost label="Service Fee" value={wholeNaira(serviceFeeSum)} />
      <Cost label="Interest" value={getAmountWithCurrency(interestSum, true)}>
        {discountInterestSum > 0 && (
          <Text variant="fontT1" color="colorTextDisable" textDecorationLine="line-through">
            {wholeNaira(interestSum + discountInterestSum)}
          </Text>
        )}
      </Cost>
      {stampDuty > 0 && (
        <Cost
          label="Stamp Duties"
          value={wholeNaira(stampDuty)}
          icon={
            <IconFont
              name="InformationOutline"
              size={px(12)}
              color={colors.colorTextAssist}
              accessibilityLabel="About stamp duties"
              onPress={() => dialog.current?.show({ title: 'Regarding stamp duties', content: stampDutyText })}
            />
          }
        />
      )}
      <LoanInfoDialog ref={dialog} />
    </Flex>
  )
}

/** The other half of a joint opening. */
export function VeltoLoanService() {
  const color = useLoanAccent()
  // Takes no data: the status is fixed text, and the user is sent to the Loan page for the
  // outcome.
  return (
    <Box
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
      padding="spacingX6"
      marginTop="spacingX8"
      gap="spacingX2"
    >
      <Flex justifyContent="space-between">
        <Text variant="fontT3_M" color="colorTextMain">
          Velto Credit Limit
        </Text>
        <Text variant="fontT3" style={{ color }}>
          Applying
        </Text>
      </Flex>
      <Text variant="fontT2" color="colorTextAssist">
        View the results on the Loan page later.
      </Text>
    </Box>
  )
}

/**
 * Shown below the card of a joint opening. Nothing about the user's coupons is passed in, which is
 * why the first line is worded as a condition.
 */
export function NewUserDiscounts() {
  const color = useLoanAccent()
  return (
    <Card marginTop="spacingX6" gap="spacingX4" marginBottom="spacingX8">
      <Text variant="fontT3_M" color="colorTextMain">
        New User Discounts
      </Text>
      <TickLine color={color}>If you have a coupon, use it when you borrow</TickLine>
      <TickLine color={color}>Repay on time to grow your limit</TickLine>
    </Card>
  )
}

/**
 * The texts also serve as React keys in CashOpenFail, so no two may be the same.
 */
const BENEFITS = [
  'Low interest (as low as 0.1%)',
  'Long repayment period (up to 6 months)',
  'Fast Disbursement (within 2 mins)',
]

/**
 * The waiting time and the advertised amount are constants of this page, not part of the
 * back-end's reply, so a change of either has to be made here. The ticks have a fixed green in
 * place of the loan accent.
 */
export const CashOpenFail = () => (
  <Card marginTop="spacingX6" alignItems="center" gap="spacingX4" paddingBottom="spacingX12">
    <RefusalTitle />
    <Text variant="fontT3" color="colorTextNormal">
      Please try again after<Strong> 3 days</Strong>
    </Text>
    <Text variant="fontT4_M" color="colorTextMain" marginTop="spacingX10">
      Velto Cash Loan
    </Text>
    <FittedFigure size={40}>{wholeNaira(50_000_000)}</FittedFigure>
    <Text variant="fontT2" color="colorTextAssist">
      Loan Amount
    </Text>
    <Box gap="spacingX6" marginTop="spacingX8">
      {BENEFITS.map(benefit => (
        <TickLine key={benefit} color="#3BE47E">
          {benefit}
        </TickLine>
      ))}
    </Box>
  </Card>
)
