/*
 * Lets the member choose how long to borrow, in two sheets over the same plan row. The first
 * prices each tenure and reports a tap at once; the second lists the plans of one product, keeps a
 * tap as a highlight and reports it on Confirm. Both close before they call back, and both lock
 * plans that `isAvailable` rejects. The caller holds the selection itself and passes it in to be
 * marked.
 */
import { getCreditPrimaryButtonStyle } from 'app/components/brand'
import { PRODUCT_TYPE } from 'app/constants'
import { accMul, formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import type { RepaymentPlan } from '../../service'
import { isAvailable, type TenureOption } from '../plans'
import { Badge, PlanChoice, Sheet } from './sheets'

export interface TenureChoice {
  /**
   * `onSelect` returns an index into this list, so its order has to match whatever the caller
   * looks up.
   */
  options: TenureOption[]
  /** The option of this plan is marked. A plan without a product matches any. */
  selectedPlanItem?: Pick<RepaymentPlan, 'loanDays' | 'loanTerm' | 'accountType' | 'productSubId'>
  /** The same for sheets with only one product. */
  selectedLoanDays?: number
  selectedLoanTerm?: number
  onSelect: (option: TenureOption, index: number) => void
}

/**
 * A missing or zero `loanTerm` of the plan counts as 1, so it matches an option with one term. A
 * missing account type or product is replaced by the option's own, which makes that comparison
 * true.
 */
const isOptionOf = (option: TenureOption, plan: NonNullable<TenureChoice['selectedPlanItem']>) =>
  option.loanDays === plan.loanDays &&
  option.loanTerm === Math.max(plan.loanTerm ?? 1, 1) &&
  option.accountType === (plan.accountType ?? option.accountType) &&
  option.productSubId === (plan.productSubId ?? option.productSubId)

/**
 * With `loanTerm` 3 and `daysPerTerm` 30 the text reads '3 terms of 30 days', then the payment per
 * term, then the rate. With one term the first two lines shrink to 'Repay' and the amount, and
 * `perTerm` is not used.
 */
function paymentsOf({ loanTerm, daysPerTerm, paymentPerTerm, isAverage, dailyInterestRate }: TenureOption) {
  const payment = getAmountWithCurrency(paymentPerTerm)
  const perTerm = isAverage ? `${payment} each on average` : `First payment ${payment}`
  const payments = loanTerm > 1 ? `${loanTerm} terms of ${daysPerTerm} days\n${perTerm}` : `Repay ${payment}`
  return `${payments}\n${dailyInterestRate}% daily interest`
}

/** The price of each tenure; a tap selects one. */
export function LoanTenureDialog({ ref }: { ref: DialogRef<TenureChoice> }) {
  const { visible, content, hide } = useDialog(ref)
  // Without a plan, days and term alone decide: account type and product are absent here and match
  // any option.
  const marked = content?.selectedPlanItem ?? {
    loanDays: content?.selectedLoanDays,
    loanTerm: content?.selectedLoanTerm,
  }
  const accent = useLoanAccent()
  return (
    <Sheet visible={visible} title="Loan Period" onClose={hide}>
      <ScrollView>
        {content?.options.map((option, index) => (
          <PlanChoice
            key={[option.accountType, option.productSubId, option.loanDays, option.loanTerm].join()}
            title={`${option.loanDays ?? 0} Days`}
            badge={option.recommend && <Badge>{option.tag || 'Recommended'}</Badge>}
            detail={paymentsOf(option)}
            isLocked={!isAvailable(option)}
            isChosen={isOptionOf(option, marked)}
            color={accent}
            onPress={() => {
              hide()
              content.onSelect(option, index)
            }}
          />
        ))}
      </ScrollView>
    </Sheet>
  )
}

export { LoanTenureDialog as VeltoLoanTenureDialog }

/**
 * Units other than 'D', and a missing one, count as months.
 */
const unitOf = (plan: RepaymentPlan) => (plan.termSpanUnit === 'D' ? 'days' : 'months')

/** The length of a plan, in the words of its product. */
export function describePlan(plan: RepaymentPlan, productType?: number) {
  const { termSpan, loanTerm = 1, loanDays = 0, loanAmount, interest } = plan
  if (productType === PRODUCT_TYPE.INSTALLMENT) {
    // A `termSpan` of 30 with 'D' and a `loanTerm` of 3 gives '90 days' and 'Repay in 3 terms'.
    return { title: `${accMul(termSpan, loanTerm)} ${unitOf(plan)}`, detail: `Repay in ${loanTerm} terms` }
  }
  if (productType === PRODUCT_TYPE.SHORT_CASH) {
    const detail = `Borrow ${getAmountWithCurrency(loanAmount)}, ${getAmountWithCurrency(interest)} interest per day`
    return { title: `${loanDays} Days`, detail }
  }
  return { title: formatLocalTime(plan.repaymentDate, 'DD MMM, YYYY'), detail: `Repay in ${loanDays} days` }
}

interface HowLongProps {
  ref: DialogRef
  productType?: number
  repaymentPlanList: RepaymentPlan[]
  /** The index of the selected plan, among the plans in terms or among those with a single repayment. */
  curIndex?: number
  singleCurIndex?: number
  /** In place of the loan brand's colour. */
  themeColor?: string
  /** `kind` is 0 for a plan in terms. */
  onChange: (kind: 0 | 1, index: number) => void
}

/**
 * The plans of one product. A highlighted plan that was not confirmed is still highlighted when the sheet opens again.
 */
export function HowLongToKeep({ ref, productType, repaymentPlanList, themeColor, ...props }: HowLongProps) {
  const { visible, hide } = useDialog(ref)
  const accent = useLoanAccent()
  const isInstallment = productType === PRODUCT_TYPE.INSTALLMENT
  // One string in place of three values, so that a plain comparison shows whether the caller's
  // selection or product has changed.
  const inputs = [productType, props.curIndex, props.singleCurIndex].join()
  const [touched, setTouched] = useState<{ inputs: string; index: number }>()
  // Setting state during render makes React render again at once, before the old highlight is
  // seen. If an installment's `curIndex` goes from 1 to 2, a tap on 0 is forgotten and 2 is
  // highlighted.
  if (touched && touched.inputs !== inputs) setTouched(undefined)
  // The tap comes first, then the caller's index for this kind of product, else -1, for which no
  // plan is found and Confirm stays disabled.
  const index = touched?.index ?? (isInstallment ? props.curIndex : props.singleCurIndex) ?? -1
  const highlighted = repaymentPlanList[index]
  // A locked plan cannot be tapped but can come in through the caller's index; it must not be
  // confirmed either.
  const canConfirm = !!highlighted && isAvailable(highlighted)

  return (
    <Sheet visible={visible} title={isInstallment ? 'How Long to Keep' : 'When to Repay'} onClose={hide}>
      {isInstallment && (
        <Flex
          justifyContent="space-between"
          minHeight={px(36)}
          paddingHorizontal="spacingX4"
          borderRadius="borderRadiusX4"
          backgroundColor="colorBackgroundGray"
        >
          <Text variant="fontT3_M" color="colorTextMain">
            Installment Repayment
          </Text>
          <Text variant="fontT3" color="colorTextNormal">
            {highlighted && `${highlighted.termSpan ?? 0} ${unitOf(highlighted)} per term`}
          </Text>
        </Flex>
      )}
      <ScrollView showsVerticalScrollIndicator={false} style={{ maxHeight: px(300) }}>
        {repaymentPlanList.map((plan, place) => (
          <PlanChoice
            key={`${plan.loanDays}/${plan.loanTerm}`}
            {...describePlan(plan, productType)}
            isLocked={!isAvailable(plan)}
            isChosen={place === index}
            color={themeColor ?? accent}
            onPress={() => setTouched({ inputs, index: place })}
          />
        ))}
      </ScrollView>
      <LoanButton
        title="Confirm"
        marginTop="spacingX6"
        useThemePrimary={!!themeColor}
        style={!!themeColor && canConfirm && getCreditPrimaryButtonStyle(themeColor)}
        disabled={!canConfirm}
        onPress={() => {
          hide()
          // Kind 1 means that the index belongs to `singleCurIndex`. The tap is not cleared here;
          // it lasts until the caller's values change.
          props.onChange(isInstallment ? 0 : 1, index)
        }}
      />
    </Sheet>
  )
}
