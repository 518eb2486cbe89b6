/*
 * Draws the part of the borrow screen where the amount is entered, with its "All" button, any
 * refusal, and the rows that follow from the current plan. It keeps no state of its own: text,
 * validity and plan come from `plans`, limits come from `range`, and edits go back through
 * `plans`. A refusal blanks and locks the field, while a valid amount with a plan adds the saving,
 * coupon and stamp duty rows.
 */
import { RichTextFontRenderer } from 'app/components'
import { PRODUCT_TYPE } from 'app/constants'
import { getAmountWithCurrency, numberFont } from 'app/utils'
import { Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { formatLoanHomeAmount } from '../../../shared/amounts'
import { BORROW_ALL_REDUCTION } from '../../constants'
import { type AmountRange, fieldRules, shortfallOf } from '../amounts'
import type { BorrowPlans } from '../useBorrowPlans'
import { BorrowAmountInput } from './BorrowAmountInput'
import { Block } from './BorrowPage'
import { SavingInterestView, StampDutyView } from './rows'

interface AmountBlockProps {
  plans: BorrowPlans
  range: AmountRange
  /**
   * Besides colours and wording, this makes the block flat, shrinks the digits from 40 to 28 and
   * drops the hint about the range and steps.
   */
  isBusiness?: boolean
  /** An order is being created. */
  isBusy: boolean
  /** Why the member cannot borrow; it may be empty. */
  refusal?: string
  banner?: ReactNode
  /**
   * Runs in addition to `plans.fillAll`, and before it.
   */
  onAll?: () => void
}

/** The amount to borrow, and the amount that will be paid out. */
export function AmountBlock({ plans, range, isBusiness, isBusy, banner, onAll, ...props }: AmountBlockProps) {
  const { colors, theme } = useTheme()
  const accent = useLoanAccent(isBusiness)
  const { plan, isAll, discount, lastReply } = plans
  // `??` keeps an empty refusal, so '' still blocks borrowing and is later shown as the general
  // sentence. Only a missing refusal lets the range decide; with `||` here, an empty one would be
  // lost.
  const refusal = props.refusal ?? shortfallOf(range)
  const canBorrow = refusal === undefined
  // A coupon that does not fit the amount takes precedence over the tip of the last reply.
  const couponTip = plans.lacksCoupon ? 'Your coupon cannot be used for this amount' : lastReply?.couponTip
  // The business loan also hides the button once all is chosen; otherwise it stays visible and can
  // be pressed again.
  const hidesAll = !canBorrow || (!!isBusiness && isAll)
  const brandTint = theme === 'dark' ? '#232E2D' : '#E6F5F4'
  // Every condition must hold: an instalment plan shows no saving even when its reduction way
  // matches.
  const savesOnAll =
    isAll &&
    discount?.ifMatchTag &&
    plan?.reductionWay === BORROW_ALL_REDUCTION &&
    plan.productSubId !== PRODUCT_TYPE.INSTALLMENT

  // Hiding is done with opacity, so the button keeps its width and the field does not jump. A
  // transparent button can still be pressed, which is why `disabled` must include `hidesAll`.
  const all = (
    <Pressable
      accessibilityRole="button"
      hitSlop={10}
      disabled={hidesAll || isBusy}
      onPress={() => {
        // The caller's handler comes first, so it runs before the amount is filled in.
        onAll?.()
        plans.fillAll()
      }}
      style={[
        styles.all,
        { backgroundColor: isBusiness ? colors.colorPrimarySecondary : brandTint, opacity: hidesAll ? 0 : 1 },
      ]}
    >
      <Text variant="fontT2_M" style={{ color: accent }}>
        All
      </Text>
    </Pressable>
  )

  // While borrowing is refused the field gets '' in place of `plans.text`, which itself stays
  // unchanged. For a refusal of '', the field and placeholder are blank and the fallback sentence
  // appears below. Rows of a stale plan stay in place, only paler, so the block does not shrink
  // and grow during typing.
  return (
    <Block isFlat={isBusiness}>
      {banner}
      <Text variant={isBusiness ? 'fontT2' : 'fontT3_M'} color={isBusiness ? 'colorTextNormal' : 'colorTextMain'}>
        {isBusiness ? 'How much do you want?' : 'Loan Amount'}
      </Text>
      <BorrowAmountInput
        {...fieldRules(range)}
        value={canBorrow ? plans.text : ''}
        onChangeText={plans.onChangeText}
        editable={canBorrow && !isBusy}
        placeholder={canBorrow ? `Your loan amount is ${getAmountWithCurrency(range.maximum)}` : ''}
        leftIcon={<Text style={numberFont(px(16), colors.colorTextMain)}>₦</Text>}
        rightIcon={all}
        filledFontSize={isBusiness ? 28 : 40}
        emptyFontSize={14}
        inputHeight={isBusiness ? 32 : 48}
        cursorColor={isBusiness ? colors.colorPrimary : palette.teal}
        containerStyle={styles.field}
      />
      {!canBorrow && (
        <Text variant="fontT2" color="colorError" marginTop="spacingX4">
          {refusal || 'You cannot borrow at the moment.'}
        </Text>
      )}
      {canBorrow && !isBusiness && (
        <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX4">
          Up to {formatLoanHomeAmount(range.maximum)}, in steps of ₦100
        </Text>
      )}
      {plans.isValid && plan && (
        <View style={plans.isStale && styles.stale}>
          {savesOnAll && <SavingInterestView currentRepaymentPlan={plan} />}
          {!!couponTip && (
            <Flex gap="spacingX2" marginTop="spacingX2">
              <IconFont name="CouponsFill" size={px(12)} color={palette.orange} />
              <RichTextFontRenderer
                htmlContent={couponTip}
                textStyle={{ flexShrink: 1, fontSize: px(12), color: colors.colorTextNormal }}
              />
            </Flex>
          )}
          <StampDutyView selectedRepaymentPlan={plan} useThemePrimary={isBusiness} />
        </View>
      )}
    </Block>
  )
}

const styles = StyleSheet.create({
  field: { marginTop: px(12) },
  all: { paddingHorizontal: px(12), paddingVertical: px(5), borderRadius: px(14) },
  stale: { opacity: 0.4 },
})
