/*
 * Shows the selected plan of the cash loan and lets the member change it in two steps: a tenure
 * from a dialog, then a way to repay from the buttons of that tenure. Both report a whole plan
 * through `onRepaymentPlanChange` and change nothing here; the marks move when the parent passes a
 * new `plan`. Costs, coupon and receiving account appear once there is a plan, and the schedule
 * once that plan has one.
 */
import RNBridge from 'app/bridge'
import { Flex, palette, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { Arrow } from '../../../components/parts'
import type { DialogControls } from '../../../components/useDialog'
import { trackLoanClick } from '../../../shared/tracking'
import type { BorrowCoupon, RepaymentPlan } from '../../service'
import {
  type Group,
  getRepaymentMethodLabel,
  indexOfPlan,
  planItemsOf,
  resolveSelectedPlan,
  tenureOptionOf,
} from '../plans'
import { Block } from './BorrowPage'
import { CostRows, VeltoLoanRepaymentDetails } from './RepaymentDetails'
import { BorrowCouponView, ReceiveAccountView, Row } from './rows'
import { type TenureChoice, VeltoLoanTenureDialog } from './tenure'

/**
 * The properties of every product view. The views have no selection of their own: they mark `plan`, which would be
 * ordered.
 */
export interface ProductProps {
  groups: Group[]
  plan?: RepaymentPlan
  couponList: BorrowCoupon[]
  onRepaymentPlanChange: (plan: RepaymentPlan) => void
  onCouponViewClick: () => void
}

/** The plans of all accounts: first the tenure, then the way to repay. */
export function VeltoLoanProduct({ groups, plan, couponList, onRepaymentPlanChange, onCouponViewClick }: ProductProps) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const dialog = useRef<DialogControls<TenureChoice>>(null)
  const items = planItemsOf(groups)
  // The tenure that `plan` belongs to, found among its variants. If no tenure has the plan, this
  // is undefined and no repayment buttons are drawn.
  const item = items.find(({ planVariants = [] }) => indexOfPlan(planVariants, plan) >= 0)
  // Compared with the labels in `item.methods`, so the button with the same label as the current
  // plan is marked.
  const method = plan && getRepaymentMethodLabel(plan)

  function openTenures() {
    RNBridge.logEvent('VeltoLoanRepayLoanTenureNew')
    trackLoanClick('Loan_Term_Click')
    // One plan stands for each tenure. The current tenure keeps the current plan, so choosing it
    // again does not change the way to repay; the others take their resolved plan, or the item
    // itself if there is none. The list keeps the order of `items`.
    const offered = items.map(one => (one === item && plan) || resolveSelectedPlan(one) || one)
    dialog.current?.show({
      options: offered.map(one => tenureOptionOf(one, true)),
      selectedPlanItem: plan,
      // The dialog returns the place of the tapped option. `options` is mapped from `offered`, so
      // the same index finds the full plan: a tap on the third option reports `offered[2]`.
      onSelect: (_option, index) => offered[index] && onRepaymentPlanChange(offered[index]),
    })
  }

  return (
    <>
      <Block>
        <Row label="Loan Period" value={plan ? `${plan.loanDays ?? 0} Days` : 'Please select'} onPress={openTenures}>
          <Arrow color={palette.grey} />
        </Row>
        <Flex gap="spacingX4" flexWrap="wrap" marginVertical="spacingX2">
          {item?.methods?.map((label, index) => (
            <Pressable
              key={label}
              accessibilityRole="radio"
              aria-checked={label === method}
              onPress={() => onRepaymentPlanChange(resolveSelectedPlan(item, index) ?? item)}
              style={[styles.method, { borderColor: label === method ? accent : colors.colorSeparateLineDark }]}
            >
              <Text variant="fontT2_M" style={{ color: label === method ? accent : colors.colorTextNormal }}>
                {label}
              </Text>
            </Pressable>
          ))}
        </Flex>
        {plan && (
          <>
            <CostRows plan={plan} />
            <BorrowCouponView
              isInnerStyle
              curRepaymentPlanData={plan}
              couponList={couponList}
              onCouponViewClick={onCouponViewClick}
            />
            <ReceiveAccountView itemType height={40} receiveAccount={plan.loanAccount} />
          </>
        )}
      </Block>
      {!!plan?.repaymentPlanList?.length && (
        <Block>
          <Text variant="fontT3_M" color="colorTextMain" marginBottom="spacingX6">
            Repayment Plan
          </Text>
          <VeltoLoanRepaymentDetails plan={plan} />
        </Block>
      )}
      <VeltoLoanTenureDialog ref={dialog} />
    </>
  )
}

const styles = StyleSheet.create({
  method: { paddingHorizontal: px(14), paddingVertical: px(8), borderWidth: 1, borderRadius: px(8) },
})
