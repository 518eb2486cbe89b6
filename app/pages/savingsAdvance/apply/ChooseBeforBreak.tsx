/*
 * Lets the member compare an advance with breaking the plan, then sends them to the chosen one.
 * The target screen takes its figures from the route, while the fixed screen loads them through
 * `useFixedPlan` and can offer a retry. Both hand the figures and two navigation callbacks to the
 * same comparison, which holds the selection and draws two option cards. Selecting a card only
 * reveals its button; nothing is left or started until that button is pressed.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { useLeaveUnseen } from 'app/bridge/back'
import { FormCard, SavingsPage } from 'app/components/savings'
import { isFastClick, isIOS } from 'app/utils'
import { Box, Button, Flex, Glyph, px, Text } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Pressable } from 'react-native'
import { DetailRow, type DetailRowProps, Divider } from '../components/parts'
import { formatAmount, formatKnownAmount, formatRate } from '../model'
import type { BreakFigures } from '../types'
import { type FixedProps, type TargetProps, useFixedPlan } from './onePlan'

/**
 * Loads nothing: without route data the figures are an empty object, and the worded rows show
 * "--". `replace` takes this comparison out of the stack, so going back from the next screen does
 * not return to it. The data travels on to the advance screen, which accepts it as `given`.
 */
export function TargetSavingChooseBeforBreak({ navigation, route }: TargetProps) {
  const { tsId, data = {} } = route.params ?? {}
  return (
    <ChooseBeforBreak
      navigation={navigation}
      figures={data}
      feeRow={{ label: 'Breaking Fee' }}
      onAdvance={() => navigation.replace('TargetSavingApplyAdvance', { tsId, data })}
      onBreak={() => navigation.replace('TargetSavingTargetBreak', { tsId })}
    />
  )
}

/**
 * The hooks have to stay above the early return for loading, since React needs them called in the
 * same order at each render.
 */
export function FixedSavingsChooseBeforBreak({ navigation, route }: FixedProps) {
  const { orderId, transType, plan, showsLoader } = useFixedPlan(route.params)
  const leaveUnseen = useLeaveUnseen(navigation)
  useScreenView('SavingsAdvanceChoose_View', 'evetType')

  // The break page is reached by platform. iOS gets `orderId` and `closeSelf` and returns at once;
  // elsewhere the path differs, the same id is sent as `orderNo`, and `leaveUnseen` runs after the
  // navigation call. Keep the parameter names apart when changing either branch.
  const handleBreakAction = () => {
    if (isIOS()) return RNBridge.navigateToPage('kovalo://saving/break_preview', { orderId, closeSelf: true })
    RNBridge.navigateToPage('/manage_money/plan_break_pre_activity', { orderNo: orderId })
    leaveUnseen()
  }

  const info = {
    title: 'You have Enabled Strict Mode',
    content: `Early withdrawal before maturity date incurs a ${formatRate(plan.data?.earlyWithdrawalFeeRate)} principal penalty in addition to losing all accumulated interest.`,
  }

  // Tests `plan.isLoading` rather than `showsLoader`: while the host's own loader covers the page,
  // `showsLoader` is already false though no figures have arrived, and the cards would appear full
  // of dashes. Without an id the load is disabled, so no answer can come and the page is told that
  // it has no data.
  if (plan.isLoading || !orderId) {
    return <SavingsPage navigation={navigation} title={TITLE} hudStatus={showsLoader ? 5 : 0} isNotGetData={!orderId} />
  }
  // A failed load still reaches this point, with empty figures and a retry button, so the member
  // can go on to either option.
  return (
    <ChooseBeforBreak
      navigation={navigation}
      figures={plan.data ?? {}}
      feeRow={{ label: 'Early Withdrawal Fee', info }}
      onRetry={plan.hasFailed ? plan.reload : undefined}
      onAdvance={() => navigation.replace('FixedSavingsApplyAdvance', { orderId, transType, useLoading: false })}
      onBreak={handleBreakAction}
    />
  )
}

/**
 * Declared below its first use, which works because the components read it when they render, after
 * the whole module has run.
 */
const TITLE = 'Before Your Break'

interface ChooseProps {
  navigation: Navigation
  figures: BreakFigures
  /**
   * Only the wording differs between the two kinds of plan; the value and colour are added where
   * the row is drawn.
   */
  feeRow: Pick<DetailRowProps, 'label' | 'info'>
  /** The figures could not be read. Both ways stay open: each reads its own. */
  onRetry?: () => void
  onAdvance: () => void
  onBreak: () => void
}

/** Sets an advance beside the break that the member has asked for. */
function ChooseBeforBreak({ navigation, figures, feeRow, onRetry, onAdvance, onBreak }: ChooseProps) {
  // Starts on the advance, so its button is visible at once. The "Recommend" badge is set
  // separately and does not drive this choice.
  const [selected, setSelected] = useState<'advance' | 'break'>('advance')
  // A missing fee counts as 0, and the fee row is drawn only above 0, so a plan without a fee
  // shows no row at all.
  const { totalPayback, currentPrincipal, earlyWithdrawalFee: fee = 0 } = figures
  // The interest at stake is the full payback less the principal: 1,080,000 - 1,000,000 = 80,000,
  // which one card shows as "Keep" and the other as "Lose". If either figure is undefined the
  // result is too, so that an unknown interest is not shown as a number.
  const interest =
    totalPayback === undefined || currentPrincipal === undefined ? undefined : totalPayback - currentPrincipal
  // Tests for undefined and not for falsiness, so a known 0 is still shown as an amount.
  const worded = (word: string, amount?: number) => (amount === undefined ? '--' : `${word} ${formatAmount(amount)}`)

  return (
    <SavingsPage navigation={navigation} title={TITLE} viewStyle={{ paddingBottom: px(16) }}>
      <Text variant="fontT6" fontWeight="700" color="colorTextMain" marginTop="spacingX4">
        Need funds for emergency?
      </Text>
      <Text variant="fontT2" color="colorTextNormal" lineHeight={px(17)} marginTop="spacingX2">
        Compare the fee and interest impact before ending your savings plan.
      </Text>
      {onRetry && (
        <Button
          type="text"
          title="Loading failed. Retry"
          style={{ alignSelf: 'center', marginTop: px(8) }}
          onPress={onRetry}
        />
      )}
      <OptionCard
        isRecommended
        title="Savings Advance"
        description="Keep your plan active and get extra funds."
        action="Get Extra Funds Now"
        isSelected={selected === 'advance'}
        onSelect={() => setSelected('advance')}
        onAction={onAdvance}
      >
        <DetailRow label="Receive Today" value={worded('Up to', figures.maxAdvanceAmount)} />
        <DetailRow isFigure label="Savings Interest" value={worded('Keep', interest)} valueColor="colorSuccess" />
        <DetailRow label="Plan Status" value="Active" />
        <DetailRow label="Daily Fee" value={formatRate(figures.advanceDailyFeeRate)} />
      </OptionCard>
      <OptionCard
        title="Break Now"
        description="End your plan and receive funds today."
        action="Continue to Break"
        isSelected={selected === 'break'}
        onSelect={() => setSelected('break')}
        onAction={onBreak}
      >
        <DetailRow label="Receive Today" value={formatKnownAmount(figures.earlyWithdrawalAmount)} />
        <DetailRow isFigure label="Savings Interest" value={worded('Lose', interest)} valueColor="colorFigmaError" />
        {fee > 0 && <DetailRow isFigure {...feeRow} value={formatAmount(fee)} valueColor="colorFigmaError" />}
        <DetailRow label="Plan Status" value="Broken" />
      </OptionCard>
    </SavingsPage>
  )
}

interface OptionCardProps {
  title: string
  description: string
  action: string
  isRecommended?: boolean
  /**
   * Drives the border, the radio glyph and whether the action button exists at all.
   */
  isSelected: boolean
  onSelect: () => void
  onAction: () => void
  children: ReactNode
}

/**
 * The whole card selects, and the button inside takes its own press, so pressing it acts without
 * calling `onSelect`. The radio role sits on the title row alone, which leaves the rows and button
 * below reachable as separate elements. `isFastClick` swallows a quick second press that would
 * otherwise run `onAction` twice.
 */
const OptionCard = ({
  title,
  description,
  action,
  isRecommended,
  isSelected,
  onSelect,
  onAction,
  children,
}: OptionCardProps) => (
  // Not one element to a screen reader, which could not reach the button then.
  <Pressable accessible={false} onPress={onSelect}>
    <FormCard borderWidth={1} borderColor={isSelected ? 'colorPrimary' : 'transparent'}>
      <Flex accessible role="radio" aria-checked={isSelected} gap="spacingX4">
        <Glyph
          name={isSelected ? 'CircleFill' : 'CircleOutline'}
          size={20}
          color={isSelected ? 'colorPrimary' : undefined}
        />
        <Text variant="fontT4_M" color="colorTextMain">
          {title}
        </Text>
        {isRecommended && (
          <Box
            backgroundColor="colorPrimarySecondary"
            borderRadius="borderRadiusX2"
            paddingHorizontal="spacingX3"
            paddingVertical="spacingX1"
          >
            <Text variant="fontT1_M" color="colorPrimary">
              Recommend
            </Text>
          </Box>
        )}
      </Flex>
      <Text variant="fontT2" color={isRecommended ? 'colorPrimary' : 'colorTextAssist'} marginTop="spacingX3">
        {description}
      </Text>
      <Divider />
      {children}
      {isSelected && (
        <Button
          block
          title={action}
          borderRadius={px(22)}
          style={{ height: px(44), marginTop: px(8) }}
          onPress={() => isFastClick() || onAction()}
        />
      )}
    </FormCard>
  </Pressable>
)
