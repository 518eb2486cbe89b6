/*
 * Draws the plans of a personal loan, either as one product with a term row or as two tiles, one
 * for installments and one for a single repayment. PersonalProduct picks the layout from the
 * account type and the groups that have plans. The selected plan belongs to the parent: the
 * dialogs report a position, which is turned into a plan and handed up through
 * onRepaymentPlanChange. What is kept here only helps the display, namely the last toggled coupon
 * and the last confirmed position of each tile.
 */
import RNBridge from 'app/bridge'
import { CheckBox } from 'app/components'
import { ACCOUNT_TYPE, PRODUCT_TYPE } from 'app/constants'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { Arrow } from '../../../components/parts'
import type { DialogControls } from '../../../components/useDialog'
import { trackLoanClick } from '../../../shared/tracking'
import type { BorrowCoupon } from '../../service'
import {
  type Group,
  getFormatRepaymentList,
  getInitIndex,
  groupFor,
  hasPlanCoupon,
  indexOfPlan,
  tenureOptionOf,
} from '../plans'
import { Block } from './BorrowPage'
import { CostRows, RepaymentDetails } from './RepaymentDetails'
import { BorrowCouponView, Row } from './rows'
import { describePlan, HowLongToKeep, LoanTenureDialog, type TenureChoice } from './tenure'
import type { ProductProps } from './VeltoLoanProduct'

interface PersonalProps extends ProductProps {
  accountType: number
  /** The number of terms that the member had in mind when opening the page. */
  loanTerm?: number
  /**
   * Called by the tick box of the single-product layout. The two-tile layout has no such box.
   */
  onCouponCheckChange: (coupon: BorrowCoupon, checked: boolean) => void
}

/** The plans of an installment or a cash account. Only a cash account can offer both terms and a single repayment. */
export function PersonalProduct(props: PersonalProps) {
  const { accountType, plan } = props
  // Empty groups are dropped first, so a group that gets past this line has at least one plan.
  const groups = props.groups.filter(group => group.plans.length)
  // The group of the selected plan, or undefined if nothing is selected or the plan is in none of
  // the groups.
  const ofPlan = groups.find(group => indexOfPlan(group.plans, plan) >= 0)
  const install = groupFor(groups, PRODUCT_TYPE.INSTALLMENT)
  // A selected plan outside the installment group decides which group this is. With CASH and
  // SHORT_CASH both on offer and a SHORT_CASH plan selected, the tile must show SHORT_CASH, or the
  // selection would be visible nowhere. Otherwise CASH goes before SHORT_CASH.
  const single =
    (ofPlan !== install && ofPlan) || groupFor(groups, PRODUCT_TYPE.CASH) || groupFor(groups, PRODUCT_TYPE.SHORT_CASH)
  if (accountType === ACCOUNT_TYPE.CASH_LOAN && install && single) {
    return <MultiProduct {...props} installRepaymentPlan={install} singleRepaymentPlan={single} />
  }
  // The fallback for when nothing is selected. An installment account has no single group and
  // takes the first one. A selected plan overrules this through ofPlan, and without any group
  // nothing is drawn.
  const group = single ?? groups[0]
  return group ? <SingleProduct {...props} group={ofPlan ?? group} /> : null
}

const Heading = ({ children }: { children: string }) => (
  <Text variant="fontT3_M" color="colorTextMain">
    {children}
  </Text>
)

function SingleProduct({ group, plan, couponList, loanTerm, ...props }: PersonalProps & { group: Group }) {
  const dialog = useRef<DialogControls<TenureChoice>>(null)
  const { plans } = group
  // The plan marked in the term dialog. With nothing selected, the loanTerm the member came with
  // only suggests a mark: no plan is reported and the row still says "Please select". The index
  // may match no plan, so marked can be undefined.
  const marked = plan ?? plans[getInitIndex(group, loanTerm)]
  /** The coupon's tick box stays, so that it can be ticked again. */
  const [unticked, setUnticked] = useState<BorrowCoupon>()
  // The coupon on the plan comes first, then the last one toggled, then the first of the list. If
  // the list is A, B and the plan carries B, unticking B keeps B in the box instead of jumping to
  // A.
  const coupon = hasPlanCoupon(plan) ? plan?.coupon : (unticked ?? couponList[0])

  function openTenures() {
    RNBridge.logEvent('RepayLoanTenureNew', { accountType: '9' })
    trackLoanClick('Loan_Term_Click')
    dialog.current?.show({
      options: plans.map(one => tenureOptionOf(one)),
      selectedLoanDays: marked?.loanDays,
      selectedLoanTerm: marked?.loanTerm,
      // The options are made from plans one by one and in the same order, so the index of an
      // option is also that of its plan.
      onSelect: (_option, index) => plans[index] && props.onRepaymentPlanChange(plans[index]),
    })
  }

  // The number of terms is added only above one: 90 days in 3 terms reads "90 Days, 3 Terms", and
  // 30 days in 1 term reads "30 Days".
  const terms = plan?.loanTerm && plan.loanTerm > 1 ? `, ${plan.loanTerm} Terms` : ''
  return (
    <>
      <Block>
        <Row
          label="Loan Term"
          value={plan ? `${plan.loanDays ?? 0} Days${terms}` : 'Please select'}
          onPress={openTenures}
        >
          <Arrow color={palette.grey} />
        </Row>
        {plan && (
          <>
            <CostRows plan={plan} />
            <BorrowCouponView
              isInnerStyle
              curRepaymentPlanData={plan}
              couponList={couponList}
              onCouponViewClick={props.onCouponViewClick}
            />
            {coupon && (
              <CheckBox
                checked={hasPlanCoupon(plan)}
                onChange={checked => {
                  // Remembered on ticking and unticking alike, because once the parent takes the
                  // coupon off the plan it can no longer be read from there.
                  setUnticked(coupon)
                  props.onCouponCheckChange(coupon, checked)
                }}
              >
                {`Use ${coupon.couponName ?? 'the coupon'}`}
              </CheckBox>
            )}
          </>
        )}
      </Block>
      {!!plan?.repaymentPlanList?.length && (
        <Block>
          <Heading>Repayment Plan</Heading>
          <RepaymentDetails repaymentPlanData={plan} />
        </Block>
      )}
      <LoanTenureDialog ref={dialog} />
    </>
  )
}

type MultiProps = ProductProps & { installRepaymentPlan: Group; singleRepaymentPlan: Group }

/**
 * Both tiles get the same plan and callback, and each finds out for itself whether the plan is one
 * of its own. The costs and the schedule below belong to the selected plan, so they are missing
 * until a tile's sheet has been confirmed.
 */
function MultiProduct({ installRepaymentPlan, singleRepaymentPlan, plan, couponList, ...props }: MultiProps) {
  const kind = { plan, onRepaymentPlanChange: props.onRepaymentPlanChange }
  return (
    <>
      <Block>
        <Heading>How to Repay</Heading>
        <Flex gap="spacingX6" alignItems="stretch" marginTop="spacingX6" marginBottom="spacingX4">
          <ProductTile {...kind} name="Installment" group={installRepaymentPlan} />
          <ProductTile {...kind} name="Single Repayment" group={singleRepaymentPlan} />
        </Flex>
        {plan && (
          <>
            <CostRows plan={plan} onCouponLabelClick={props.onCouponViewClick} />
            <BorrowCouponView
              isInnerStyle
              curRepaymentPlanData={plan}
              couponList={couponList}
              onCouponViewClick={props.onCouponViewClick}
            />
          </>
        )}
      </Block>
      {!!plan?.repaymentPlanList?.length && (
        <Block>
          <Heading>Repayment Plan</Heading>
          {getFormatRepaymentList(plan).map(({ date, repay, fee }) => (
            <Box key={date}>
              <Row label={date} value={repay} />
              <Text variant="fontT2" color="colorTextNormal" textAlign="right" style={styles.fee}>
                Includes {fee} interest
              </Text>
            </Box>
          ))}
        </Block>
      )}
    </>
  )
}

type TileProps = Pick<ProductProps, 'plan' | 'onRepaymentPlanChange'> & { name: string; group: Group }

/** One of two products. While the other one is selected, it keeps the plan that was last confirmed here. */
function ProductTile({ name, group, plan, onRepaymentPlanChange }: TileProps) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const sheet = useRef<DialogControls>(null)
  // A position in plans, not a plan, so it keeps its meaning only while the list keeps its order.
  const [confirmed, setConfirmed] = useState<number>()
  const { plans, productSubId } = group
  const chosen = indexOfPlan(plans, plan)
  const isChosen = chosen >= 0
  // The selected plan goes first, then the position last confirmed here, then the initial one,
  // raised to 0 if negative. If position 2 was confirmed here and the other tile is then selected,
  // chosen falls below 0 and this tile still shows position 2.
  const index = isChosen ? chosen : (confirmed ?? Math.max(getInitIndex(group), 0))
  // Undefined if there is no plan at the index, which leaves the tile with its name only.
  const words = plans[index] && describePlan(plans[index], productSubId)
  return (
    <>
      <Pressable
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={() => sheet.current?.show()}
        style={[styles.tile, { borderColor: isChosen ? accent : colors.colorSeparateLineDark }]}
      >
        <Text variant="fontT2" style={{ color: isChosen ? accent : colors.colorTextNormal }}>
          {name}
        </Text>
        <Flex>
          <Text variant="fontT3_M" color="colorTextMain" flex={1}>
            {words?.title}
          </Text>
          <Arrow color={palette.grey} name="down" />
        </Flex>
        <Text variant="fontT1" color="colorTextNormal">
          {words?.detail}
        </Text>
      </Pressable>
      <HowLongToKeep
        ref={sheet}
        productType={productSubId}
        repaymentPlanList={plans}
        curIndex={index}
        singleCurIndex={index}
        onChange={(_kind, picked) => {
          // Pressing the tile just opens the sheet. The selection changes here, when the sheet
          // reports a position.
          setConfirmed(picked)
          if (plans[picked]) onRepaymentPlanChange(plans[picked])
        }}
      />
    </>
  )
}

/**
 * The negative margin pulls the interest line up towards the row it belongs to.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, gap: px(4), padding: px(10), borderWidth: 1, borderRadius: px(8) },
  fee: { marginTop: px(-8) },
})
