/*
 * Draws the business loan's part of the order page: the terms, the cost of the chosen plan, the
 * early-pay card, the coupon and the receiving account. The chosen plan belongs to the parent. A
 * tile or the terms sheet reports a position, choose turns it into a plan and hands it up, and the
 * new plan comes back as a prop. The one piece of state kept here is whether the schedule is open.
 * Without a plan, the cost, schedule and coupon parts are left out, but the early-pay card and the
 * account row still show.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT, PRODUCT_TYPE } from 'app/constants'
import { AdaptStyleSheet, getAmountWithCurrency, mediumFont } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { Arrow } from '../../../components/parts'
import type { DialogControls } from '../../../components/useDialog'
import type { EarlyPayOption } from '../../agreements'
import { BORROW_ALL_REDUCTION } from '../../constants'
import type { BorrowAllDiscount, RepaymentPlan } from '../../service'
import { indexOfPlan, isAvailable } from '../plans'
import { trackBusinessClick } from '../tracking'
import { Block } from './BorrowPage'
import { EarlyPayCard, OptionTile } from './EarlyPayCard'
import type { QuotaChange } from './LimitBanner'
import { CostRows, RepaymentDetails } from './RepaymentDetails'
import { BorrowCouponView, ReceiveAccountView, Row } from './rows'
import { HowLongToKeep } from './tenure'
import type { ProductProps } from './VeltoLoanProduct'

interface BusinessProps extends ProductProps {
  /**
   * Decides whether the tile grid is drawn. For any value other than BUSINESS_LOAN the terms can
   * be reached only through the arrow that opens the sheet.
   */
  accountType: number
  /** The product whose limit has changed is marked as new. */
  quotaChangeData?: QuotaChange
  /**
   * The discount tag needs two things: ifMatchTag set here, and a chosen plan whose reductionWay
   * is BORROW_ALL_REDUCTION.
   */
  borrowAllDiscountData?: BorrowAllDiscount
  earlyPayOption: EarlyPayOption
  /**
   * EarlyPayCard also calls this on mounting, so the parent must expect a call that no tap caused.
   */
  onEarlyPayOptionChange: (option: EarlyPayOption) => void
  /** Gets the position of the early-pay card, from the top of this section's parent. */
  onEarlyPayLayoutY?: (y: number) => void
}

/**
 * Translates the loanProduct of a limit change into the productSubId that plans carry, so that the
 * two can be compared. Two loan products share PRODUCT_TYPE.CASH, so the table can't be read
 * backwards.
 */
const PRODUCT_SUB_IDS: Record<string, number> = {
  [LOAN_PRODUCT.CASH_LOAN]: PRODUCT_TYPE.CASH,
  [LOAN_PRODUCT.KOVALO_BUSINESS_LOAN]: PRODUCT_TYPE.CASH,
  [LOAN_PRODUCT.INSTALLMENT_LOAN]: PRODUCT_TYPE.INSTALLMENT,
  [LOAN_PRODUCT.CASH_INSTANT_LOAN]: PRODUCT_TYPE.SHORT_CASH,
}

/** The plans of a merchant, and how the loan is to be repaid. */
export function BusinessLoanProduct({ accountType, groups, plan, couponList, ...props }: BusinessProps) {
  const { colors } = useTheme()
  // Lives outside the plan, so an open schedule stays open when another term is picked and then
  // shows the rows of the new plan.
  const [showsSchedule, setShowsSchedule] = useState(false)
  // The sheet gets its plans and its current position as props, so show() is called without an
  // argument.
  const sheet = useRef<DialogControls>(null)
  // Only the first group is offered here. With no group the list is empty, which leaves the grid
  // without tiles and the sheet without plans.
  const plans = groups[0]?.plans ?? []
  // A position in plans, below 0 if the chosen plan isn't among them. The tiles, the sheet and
  // choose must all count in this same list.
  const index = indexOfPlan(plans, plan)
  const hasDiscount = props.borrowAllDiscountData?.ifMatchTag && plan?.reductionWay === BORROW_ALL_REDUCTION

  // Shared by the tiles and the sheet, so both routes are tracked and reported alike.
  function choose(place: number) {
    trackBusinessClick('TERM')
    // A position outside the list is tracked but changes nothing, so the parent never receives
    // undefined as a plan.
    if (plans[place]) props.onRepaymentPlanChange(plans[place])
  }

  // The plain View around the early-pay card is there to be measured. Its y counts from the parent
  // view of this section, because the fragment adds no view of its own. Wrapping the section in
  // another view would change what onEarlyPayLayoutY reports.
  return (
    <>
      <Block isFlat>
        <Flex marginBottom="spacingX6" gap="spacingX2">
          <Text variant="fontT2" color="colorTextNormal" flex={1}>
            How Long will you use it?
          </Text>
          {hasDiscount && <DisCountTagView saved={plan.discountInterestSum} />}
          <IconFont
            name="right"
            size={px(16)}
            color={palette.grey}
            accessibilityLabel="All terms"
            onPress={() => sheet.current?.show()}
          />
        </Flex>
        {accountType === ACCOUNT_TYPE.BUSINESS_LOAN && (
          <InstallProductView
            plans={plans}
            index={index}
            newProduct={PRODUCT_SUB_IDS[props.quotaChangeData?.loanProduct ?? '']}
            onChoose={choose}
          />
        )}
        {plan && (
          <>
            <CostRows plan={plan} useThemePrimary onCouponLabelClick={props.onCouponViewClick} />
            <Row
              label="Repayment Plan"
              onPress={() => {
                // Sent when the schedule is closed as well as when it is opened.
                trackBusinessClick('REPAYMENT_PLAN')
                setShowsSchedule(!showsSchedule)
              }}
            >
              <Arrow color={palette.grey} name={showsSchedule ? 'up' : 'down'} />
            </Row>
            {showsSchedule && <RepaymentDetails repaymentPlanData={plan} />}
          </>
        )}
      </Block>
      <View onLayout={event => props.onEarlyPayLayoutY?.(event.nativeEvent.layout.y)}>
        <EarlyPayCard
          earlyDeductInfo={plan?.earlyDeductInfo}
          chosen={props.earlyPayOption}
          onOptionChange={props.onEarlyPayOptionChange}
        />
      </View>
      {plan && (
        <BorrowCouponView
          curRepaymentPlanData={plan}
          couponList={couponList}
          onCouponViewClick={props.onCouponViewClick}
        />
      )}
      <ReceiveAccountView receiveAccount={plan?.loanAccount} onPress={() => trackBusinessClick('RECEIVE_ACCOUNT')} />
      <HowLongToKeep
        ref={sheet}
        themeColor={colors.colorPrimary}
        productType={PRODUCT_TYPE.INSTALLMENT}
        repaymentPlanList={plans}
        curIndex={index}
        onChange={(_kind, place) => choose(place)}
      />
    </>
  )
}

const DisCountTagView = ({ saved }: { saved?: number }) => (
  <Box backgroundColor="colorError" borderRadius="borderRadiusX2" style={styles.tag}>
    <Text variant="fontT1" color="iconWhite">
      Saved {getAmountWithCurrency(saved)}
    </Text>
  </Box>
)

interface TilesProps {
  plans: RepaymentPlan[]
  /**
   * The position of the chosen plan. A value below 0 matches no tile, so none is marked.
   */
  index: number
  /**
   * Compared with the productSubId of the last plan to decide on the NEW badge.
   */
  newProduct?: number
  onChoose: (index: number) => void
}

/**
 * Lays the terms out as tiles, three to a row. Plans that isAvailable turns down keep their place
 * but can't be pressed, so positions still match the parent's list. Only the last tile can carry
 * the NEW badge. That badge sits beside the OptionTile and not inside it, because the tile clips
 * what goes over its edge.
 */
function InstallProductView({ plans, index, newProduct, onChoose }: TilesProps) {
  return (
    <View style={styles.tiles}>
      {plans.map((plan, place) => {
        const isChosen = place === index
        return (
          <View key={`${plan.loanDays}/${plan.loanTerm}`} style={styles.cell}>
            <OptionTile
              isChosen={isChosen}
              disabled={!isAvailable(plan)}
              onPress={() => onChoose(place)}
              style={styles.tile}
            >
              <Text color={isChosen ? 'colorPrimary' : 'colorTextMain'} style={styles.days}>
                {plan.loanDays ?? 0} Days
              </Text>
              <Text variant="fontT1" color={isChosen ? 'colorPrimary' : 'colorTextNormal'}>
                Repay in {plan.loanTerm ?? 1} terms
              </Text>
            </OptionTile>
            {place === plans.length - 1 && plan.productSubId === newProduct && (
              <Box backgroundColor="colorError" borderRadius="borderRadiusX2" style={styles.corner}>
                <Text color="iconWhite" allowFontScaling={false} style={styles.new}>
                  NEW
                </Text>
              </Box>
            )}
          </View>
        )
      })}
    </View>
  )
}

/**
 * The negative margin of tiles cancels the outer padding of the cells, so the grid is flush with
 * the block. In a block 360 wide the row is 372, a cell about 124 and a tile about 112, which
 * leaves gaps of 12. The corner badge is 12 high and starts at -6, so half of it stands above the
 * tile, and right: 6 lines it up with the tile's edge.
 */
const styles = AdaptStyleSheet.create({
  tag: { height: 18, paddingHorizontal: 6, justifyContent: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
  cell: { width: '33.33%', paddingHorizontal: 6, marginBottom: 12 },
  tile: { minHeight: px(51), alignItems: 'center', paddingHorizontal: 4 },
  days: { ...mediumFont(16), lineHeight: 21 },
  corner: { position: 'absolute', top: -6, right: 6, width: 24, height: 12, alignItems: 'center' },
  new: { fontSize: 8, lineHeight: 12, fontWeight: '700' },
})
