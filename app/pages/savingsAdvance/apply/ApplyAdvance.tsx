/*
 * Connects one savings plan, target or fixed, to the shared application form and the checkout.
 * Each exported screen loads its plan, reduces the figures to an offer and passes down fee and
 * order functions already bound to its plan's id. A confirmed amount comes back from the form as a
 * number, becomes an order, and only then opens the withdrawal checkout. A reported result
 * replaces the screen, while a return without one starts the form afresh.
 */
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { openWithdrawalCheckout } from 'app/components/savings'
import { createTargetAdvanceOrder, getTargetDetail } from 'app/pages/targetSaving/service'
import { dataOf, type ResponseEnvelope, useLoad } from 'app/request'
import { nn_num } from 'app/utils'
import { Box, Text } from 'design-kit'
import { useState } from 'react'
import { CollateralFigures, DashedCard } from '../components/parts'
import { MIN_ADVANCE } from '../constants'
import { createFixedSavingsAdvanceOrder, getDailyInterest } from '../fixedService'
import { ADVANCE_APPLY_CONFIG } from '../kinds'
import { getTargetDailyInterest } from '../targetService'
import type { AdvanceKind, AdvanceOrder, BreakFigures, CollateralPlan, TargetOffer } from '../types'
import { ApplyForm, type ApplyFormProps } from './ApplyForm'
import { type FixedProps, type TargetProps, useFixedPlan } from './onePlan'

/**
 * ApplyForm offers an advance only if `max` is above 0 and not below `min`. With no minimum given,
 * `min` is 20,000, so a maximum of 15,000 ends in "No advance available" instead of a form that
 * accepts nothing.
 */
const offerOf = (figures: BreakFigures = {}, min = MIN_ADVANCE) => ({
  min,
  max: nn_num(figures.maxAdvanceAmount),
  dailyFeeRate: figures.advanceDailyFeeRate,
})

/**
 * Flattens the nested `preAdvance` into the target. It is spread last, so its value wins where
 * both have the same key, and a missing `preAdvance` simply adds nothing.
 */
async function readTarget(tsId: string): Promise<TargetOffer> {
  const { preAdvance, ...target } = dataOf(await getTargetDetail({ tsId }))
  return { ...target, ...preAdvance }
}

export function TargetSavingApplyAdvance({ navigation, route }: TargetProps) {
  const { tsId = '', data: given } = route.params ?? {}
  // `given` is what the choosing screen put in the route, in the same flat shape that `readTarget`
  // returns.
  const target = useLoad(() => readTarget(tsId), { key: tsId, given, keepsFresh: true })
  const { data } = target
  return (
    <ApplyAdvance
      kind="TARGET"
      navigation={navigation}
      load={target}
      // The back-end has not said that these figures hold the rate.
      offer={data && offerOf({ maxAdvanceAmount: data.maxAdvanceAmount })}
      plan={{
        productName: data?.targetName,
        principal: data?.actualSaveTotalAmount,
        maturityTime: data?.incomeEndDate,
      }}
      // Its path is not confirmed, so no advance may depend on it: without an answer, the highest fee shows.
      getFee={amount => getTargetDailyInterest(tsId, String(amount)).catch(() => ({}))}
      createOrder={amount => createTargetAdvanceOrder({ tsId, amount })}
    />
  )
}

export function FixedSavingsApplyAdvance({ navigation, route }: FixedProps) {
  // The id is renamed because the advance endpoints call it `planOrderNo`. `showsLoader` only
  // decides what the page displays; the offer below follows `plan.isLoading`, so it stays
  // undefined until the load has ended and ApplyForm cannot announce "No advance available" too
  // early.
  const { orderId: planOrderNo, plan, showsLoader } = useFixedPlan(route.params)
  const { data } = plan
  return (
    <ApplyAdvance
      kind="FIXED"
      navigation={navigation}
      load={{ ...plan, isLoading: showsLoader }}
      offer={plan.isLoading ? undefined : offerOf(data, data?.minAdvanceAmount)}
      plan={{ productName: data?.planName, principal: data?.currentPrincipal, maturityTime: data?.maturityTime }}
      getFee={amount => getDailyInterest(planOrderNo, String(amount))}
      createOrder={amount => createFixedSavingsAdvanceOrder({ planOrderNo, amount })}
    />
  )
}

interface ApplyAdvanceProps extends Pick<ApplyFormProps, 'navigation' | 'load' | 'offer' | 'getFee'> {
  kind: AdvanceKind
  plan: CollateralPlan
  createOrder: (amount: number) => Promise<ResponseEnvelope<AdvanceOrder>>
}

/** An advance against one plan. The checkout pays it out, and its result replaces this screen. */
function ApplyAdvance({ kind, plan, createOrder, ...form }: ApplyAdvanceProps) {
  const { checkout, rateInfo, resultPage } = ADVANCE_APPLY_CONFIG[kind]
  /** Each return from the checkout starts an empty form. */
  const [visit, setVisit] = useState(0)
  // `visit` is the key of ApplyForm, so raising it makes React discard the old form together with
  // its typed amount and refused state.
  const { pay } = useCheckout({
    // The result replaces this form. If the host reports none, the order may have been paid: do not offer it again.
    onReturn: () => setVisit(visit + 1),
    onResult: ({ orderNo }) => form.navigation.replace(resultPage, { transType: checkout.transType, orderId: orderNo }),
  })

  const submitAdvanceOrder = (amount: number) =>
    pay(async () => {
      const { data } = await withBlockingLoader(() => createOrder(amount))
      // The amount the back-end returns wins over the typed one: 50,000 typed and 49,000 returned
      // opens the checkout with 49,000. `??` falls back to the typed amount only for null or
      // undefined, so a returned 0 is kept.
      const open = (orderNo: string) =>
        openWithdrawalCheckout({ ...checkout, amount: data?.paymentAmount ?? amount, orderNo })
      return { orderNo: data?.orderId, open }
    })

  return (
    <ApplyForm key={visit} {...form} rateInfo={rateInfo} submit={submitAdvanceOrder}>
      <DashedCard>
        <Box
          position="absolute"
          top={0}
          right={0}
          backgroundColor="colorPrimary"
          borderBottomLeftRadius="borderRadiusX4"
          paddingHorizontal="spacingX4"
          paddingVertical="spacingX1"
        >
          <Text variant="fontT1_M" color="iconWhite">
            Collateral
          </Text>
        </Box>
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} width="75%">
          {plan.productName || '--'}
        </Text>
        <CollateralFigures plan={plan} />
      </DashedCard>
    </ApplyForm>
  )
}
