/*
 * Lets a member choose a first plan, its funding source and agree to the terms, then turns the
 * plan on. The choices live here until Start is pressed; the request and its outcome run through
 * useTurnOn with the callbacks of the entry screen, which then decides what page to show. That
 * split matters because success can replace this page with the main one.
 */
import { CoinJarPicture } from 'app/assets/savings/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { useConsent } from 'app/components'
import { FormCard, TermsLine } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { numberFont } from 'app/utils'
import { Box, Button, Flex, px, Text } from 'design-kit'
import { useState } from 'react'
import { logClick } from './analytics'
import { FixedAmountPercentageView } from './components/FixedAmountPercentageView'
import { FundingSourceRow } from './components/FundingSource'
import { HomeFrame } from './components/HomeFrame'
import { MemberConfigBean, SavingPlanType } from './constants'
import { rateOf, startingValues } from './plan'
import type { Plan, RateConfig, SwitchConfig } from './service'
import { type PlanChanger, useTurnOn } from './usePlanChange'

// UNCONFIRMED(web pages)
const TERMS = '/h5/conditions/ng/spend-save?showTitle=true'

/**
 * What the entry screen hands to either of its pages. It builds one object for both, so a new
 * required field must be filled in there.
 */
export interface EntryPageProps {
  navigation: Navigation
  rspSwitchConfig: SwitchConfig
  /**
   * Missing until the rates have loaded; the page then leaves out its rate line and still works.
   */
  rateConfig?: RateConfig
  /** Belongs to the entry screen, so the result arrives even if a loader has replaced this page. */
  changePlan: PlanChanger
  /** Congratulates the member, and shows the active plan. */
  onTurnedOn: (plan: Plan) => void
  /** For a change that has failed but may have been made: reloads the data, and removes it if that fails. */
  handleRefresh: () => void
}

/**
 * Made once for the module, so each render passes the same object on.
 */
const memberConfig = new MemberConfigBean()

/** The setup of a first plan. */
export function NewUserPage({ navigation, rateConfig, ...entry }: EntryPageProps) {
  // The rest of the props goes in whole: the hook gets the callbacks and the switch config from
  // it.
  const { source, setSource, handleTurnOn } = useTurnOn(memberConfig, entry)
  // Starts with a complete plan, so Start works even if the member never touches the tabs or the
  // value.
  const [plan, setPlan] = useState({
    type: SavingPlanType.FIXED_PERCENT,
    value: startingValues(memberConfig)[SavingPlanType.FIXED_PERCENT],
  })
  const [hasAgreed, setHasAgreed] = useConsent([TERMS])
  const rate = rateOf(rateConfig)

  function onStartClick() {
    logClick('SpendSave_NewPage_Start_Click')
    // The button stays enabled without consent, and a press then explains what is missing. Nothing
    // is sent until the terms are ticked, though the click above is logged either way.
    if (hasAgreed) handleTurnOn(plan.type, plan.value)
    else RNBridge.showShortToast(ACCEPT_TC)
  }

  return (
    <HomeFrame
      navigation={navigation}
      foot={
        <>
          <TermsLine checked={hasAgreed} onChange={setHasAgreed} link={TERMS} service="Spend & Save" />
          <Button block title="Start Saving" onPress={onStartClick} />
        </>
      }
    >
      <Flex gap="spacingX4" paddingTop="spacingX2">
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT6" color="iconWhite" fontWeight="700">
            Save as you spend
          </Text>
          <Text variant="fontT2" color="iconWhite" opacity={0.85}>
            A little is put aside after every payment, and earns interest every day.
          </Text>
          {!!rate && (
            <Text variant="fontT3" color="iconWhite">
              <Text style={numberFont(px(32))}>{rate}%</Text> p.a.
            </Text>
          )}
        </Box>
        <CoinJarPicture size={104} />
      </Flex>
      <FixedAmountPercentageView memberConfig={memberConfig} onChanged={(value, type) => setPlan({ type, value })} />
      <FormCard paddingVertical="spacingX1">
        <FundingSourceRow value={source} onChange={setSource} />
      </FormCard>
    </HomeFrame>
  )
}
