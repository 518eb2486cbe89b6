/*
 * A plan proposed by the back-end can be accepted as it is or taken to the editor. The hook holds
 * the proposal, the consent to the terms and the behaviour of both buttons, while a separate
 * component draws the content. That split lets a container place the buttons where it needs them;
 * the sheet version at the end simply puts them below.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { WhenRead } from 'app/components'
import { ButtonPair, FigureRow } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { getAmountWithCurrency, useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Terms } from '../components/Terms'
import { frequencyWord } from '../model'
import { getDefaultAutoConfig } from '../service'
import { savePlan, tellPlanFailure } from './savePlan'

interface OfferOptions {
  navigation: Navigation
  /** The screen on which the plan was set, for the back-end. */
  source: string
  /**
   * Called by either button once the terms are accepted, without waiting for a save to finish.
   */
  onClose: () => void
  /** Called after a plan was saved, here or in the editor. */
  callBack?: () => void
}

/** The `enableType` of an offer that changes an existing plan. */
const CHANGES_PLAN = 2

/** The plan that the back-end offers, and the two buttons for it. */
export function usePlanOffer({ navigation, source, onClose, callBack }: OfferOptions) {
  const { run } = useOneAtATime()
  const proposal = useLoad(() => getDefaultAutoConfig().then(dataOf))
  const plan = proposal.data
  const [isAccepted, setIsAccepted] = useState(true)

  async function enableAutoSaveOp() {
    if (!plan) return
    // `enableType` only chooses between changing and creating, and is not passed on in the body.
    // The other values go back just as they were proposed.
    const { saveAmount, savingFrequencyType, savingFrequencyDate, savingTimeHour, payType, enableType } = plan
    const body = { saveAmount, savingFrequencyType, savingFrequencyDate, savingTimeHour, payType, source }
    const save = () => savePlan(body, enableType === CHANGES_PLAN)
    // Caught within `run`, which drops what fails after its sheet has closed.
    if (await run(() => withBlockingLoader(save).catch(tellPlanFailure))) callBack?.()
  }

  // Wraps both buttons, so neither the editor nor a save can be reached without consent. A press
  // without it shows the hint and leaves the offer open.
  const onceAccepted = (action: () => unknown) => () => {
    if (!isAccepted) {
      return RNBridge.showShortToast('Please agree to the terms and conditions to enable automatic deposits.')
    }
    // The action is started but not awaited, so `onClose` follows at once and a save carries on
    // behind the blocking loader after the offer has gone.
    action()
    onClose()
  }

  // "Edit Plan" hands over the amount alone, so the editor opens for a new plan and takes its
  // other fields from its own defaults. The reload is not wrapped: it needs no consent and must
  // not close the offer.
  const buttons = {
    cancelText: 'Edit Plan',
    confirmText: 'Enable Now',
    isConfirmLoading: proposal.isLoading,
    onCancel: onceAccepted(() =>
      navigation.navigate('LockoraAutoDeposit', { defaultAmount: plan?.saveAmount, callBack }),
    ),
    // A press before the plan has loaded only reloads it.
    onConfirm: plan ? onceAccepted(enableAutoSaveOp) : () => void proposal.reload(),
  }
  return { proposal, isAccepted, setIsAccepted, buttons }
}

/**
 * Takes what the hook returned instead of calling it, so that the checkbox here and the buttons
 * outside share one consent.
 */
export function PlanOffer({ proposal, isAccepted, setIsAccepted }: ReturnType<typeof usePlanOffer>) {
  const { colors } = useTheme()
  return (
    <Box gap="spacingX6">
      <Text variant="fontT3" color="colorTextNormal" textAlign="center">
        Enable an automatic deposits plan to save at your own pace.
      </Text>
      <WhenRead load={proposal}>
        {plan => (
          <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" overflow="hidden">
            <Flex
              alignSelf="flex-start"
              backgroundColor="colorAssistBackground"
              borderBottomRightRadius="borderRadiusX4"
              gap="spacingX2"
              paddingHorizontal="spacingX6"
              paddingVertical="spacingX2"
            >
              <IconFont name="ThumbupFill" size={px(12)} color={colors.colorAssist} />
              <Text variant="fontT2_M" color="colorAssist">
                90% of users’ choice
              </Text>
            </Flex>
            <Box paddingHorizontal="spacingX6" paddingVertical="spacingX2">
              <FigureRow label="Auto Deposit Amount" value={getAmountWithCurrency(plan.saveAmount)} />
              <FigureRow label="Frequency" value={frequencyWord(plan)} />
            </Box>
          </Box>
        )}
      </WhenRead>
      <Terms checked={isAccepted} onChange={setIsAccepted} joiner="&" />
    </Box>
  )
}

/** The same offer as the content of a sheet. */
export function AutoDepositQuickSetup(options: OfferOptions) {
  // Called once, and its result feeds both parts. A second call would create a separate consent
  // and a separate proposal.
  const offer = usePlanOffer(options)
  return (
    <Box paddingBottom="spacingX8">
      <PlanOffer {...offer} />
      <ButtonPair {...offer.buttons} />
    </Box>
  )
}
