/*
 * Draws the plan section in its two states: one row for an active plan, or two tabs to choose from
 * when there is none. Each tab holds its own value, while the funding source belongs to the parent
 * and is common to both. Turning a plan on only reports the type and value of that tab; the
 * request and the change to the other state are left to the caller.
 */
import { SpendSaveIcon } from 'app/assets/savings/pictures'
import { logScreenView } from 'app/bridge/analytics'
import { FormCard } from 'app/components/savings'
import { Box, Button, IconRight, px, Separator, Tabs, Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { type MemberConfigBean, SavingPlanType } from '../constants'
import { currentPlan, describePlan, PLAN_TEXTS, startingValues, stepperOf } from '../plan'
import type { SwitchConfig } from '../service'
import { FundingSourceRow } from './FundingSource'
import { ReadOnly } from './steppers'

/** The active plan. */
export function SSOpenStatusView({ rspSwitchConfig, onClick }: { rspSwitchConfig: SwitchConfig; onClick: () => void }) {
  const { colors } = useTheme()
  // Depends on the identity of the config object, so the view is logged on mount and again for
  // each new object. A caller that builds the config anew on each render would log each time.
  useEffect(() => {
    logScreenView('SpendSave_Close_Page_View', 'evetType')
  }, [rspSwitchConfig])
  return (
    <FormCard paddingVertical="spacingNull">
      <TouchableOpacity accessibilityRole="button" onPress={() => onClick()} style={styles.row}>
        <SpendSaveIcon size={20} />
        <Text variant="fontT2_M" color="colorTextMain" flex={1} numberOfLines={1} adjustsFontSizeToFit>
          {`Save ${describePlan(currentPlan(rspSwitchConfig))} after each payment`}
        </Text>
        <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX2" padding="spacingX2">
          <Text variant="fontT1_M" color="colorPrimary">
            Activated
          </Text>
        </Box>
        <IconRight size={px(16)} color={colors.colorTextAssist} />
      </TouchableOpacity>
    </FormCard>
  )
}

interface PlanTabsProps {
  memberConfig: MemberConfigBean
  source: number
  setSource: (code: number) => void
  handleTurnOn: (type: SavingPlanType, value: number) => void
}

/** The two plans to choose from while none is active. */
export function PlanTabs(props: PlanTabsProps) {
  const { colors } = useTheme()
  // The order here is the order of the tabs, with the percentage first.
  const scenes = [SavingPlanType.FIXED_PERCENT, SavingPlanType.FIXED_AMOUNT].map(type => ({
    key: String(type),
    title: PLAN_TEXTS[type].title,
    // Both tabs get the same props apart from `type`, so a funding source chosen in one is also
    // shown in the other.
    scene: () => <PlanTab {...props} type={type} />,
  }))
  // The height is fixed and overflow is hidden, so content added to a tab has to fit into it or it
  // is cut off.
  return (
    <FormCard padding="spacingNull" height={px(300)} overflow="hidden">
      <Tabs lazy scenes={scenes} activedColor={colors.colorPrimary} textStyle={{ fontSize: px(14) }} />
    </FormCard>
  )
}

function PlanTab({ type, memberConfig, source, setSource, handleTurnOn }: PlanTabsProps & { type: SavingPlanType }) {
  // Taken from the config on the first render only; a config that changes later does not reset
  // what the user has set.
  const [value, setValue] = useState(startingValues(memberConfig)[type])
  // Dims the button but does not disable it: a press still calls `handleTurnOn`, with a percentage
  // of 0, and the caller has to deal with that. The fixed amount is never dimmed.
  const isEmpty = type === SavingPlanType.FIXED_PERCENT && value <= 0
  return (
    <Box padding="spacingX6">
      <Text variant="fontT2" color="colorTextNormal" marginBottom="spacingX5">
        {PLAN_TEXTS[type].about}
      </Text>
      <ReadOnly {...stepperOf(memberConfig, type)} value={value} onChange={setValue} />
      <Separator thin marginTop="spacingX6" />
      <FundingSourceRow value={source} onChange={setSource} />
      <Box alignSelf="center" opacity={isEmpty ? 0.5 : 1} marginTop="spacingX3">
        <Button size="middle" width={px(156)} title="Turn On" onPress={() => handleTurnOn(type, value)} />
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({ row: { height: px(44), flexDirection: 'row', alignItems: 'center', gap: px(6) } })
