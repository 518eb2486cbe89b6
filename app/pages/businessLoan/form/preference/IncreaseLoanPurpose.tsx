/*
 * Puts the loan preference form into a page with a title, a back action and a confirm button. The
 * channel from the route decides whether the page is about a first credit or a higher limit. The
 * button sits outside the form, so the two talk in both directions: the form reports through
 * `onActionStateChange` whether the button is disabled or loading, and a press reaches the form
 * through its ref. The form does the checks and starts the application.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { useFormScroll } from 'app/utils'
import { Box, Button, px, useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import {
  BusinessLoanCreditApplicationModalHost,
  BusinessLoanFormPageContainer,
  setChannelEnumToStore,
  useBusinessLoanPreparationTracking,
} from '../../route'
import { PAGE_CONFIG } from '../../route/purposeForm'
import { isCreditChannelEnum } from '../../shared/channels'
import { GlobalModalContainer } from '../../shared/dialogs'
import { FormSectionTitle } from '../fields/FormSectionTitle'
import {
  type ActionState,
  IncreaseLoanPurposeContentSimplified,
  type PreferenceFormHandle,
} from './IncreaseLoanPurposeAdapter'
import { type PreferenceRoute, resolveChannel } from './model'

/**
 * Asks how much the merchant wants, for how long and what for, before an application for credit or for a higher limit.
 */
export default function IncreaseLoanPurpose({ navigation, route }: { navigation: Navigation; route: PreferenceRoute }) {
  const { colors } = useTheme()
  const tracking = useBusinessLoanPreparationTracking()
  const form = useRef<PreferenceFormHandle>(null)
  // The page scrolls with `scrollRef`, while the form gets `at` to attach its fields and `passes`
  // to name the ones without a choice. All three must come from the same call.
  const { scrollRef, at, passes } = useFormScroll<string>()
  // Disabled until the form has reported its own state, so the button cannot be pressed before the
  // amount is checked.
  const [action, setAction] = useState<ActionState>({ disabled: true, loading: false })
  const channel = resolveChannel(route)
  // Selects the default title and the scenario together, so both follow the same channel.
  const isCredit = isCreditChannelEnum(channel)
  const pageTitle = route.params?.pageTitle
  // A blank title such as "  " trims to an empty string and a title that is not text gives false;
  // both fall back to the default below.
  const givenTitle = typeof pageTitle === 'string' && pageTitle.trim()

  // `void` discards the result, because React would take a returned value as the cleanup of the
  // effect.
  useEffect(() => void setChannelEnumToStore(channel), [channel])
  // The empty list reports the page once when it mounts, not again when the channel or the form
  // changes.
  useEffect(() => tracking.trackIntentionChoicePageShow(), [])

  // The click is tracked before the form checks anything, so presses that end in missing choices
  // are counted too.
  function confirm() {
    tracking.trackIntentionChoiceNextClick()
    form.current?.triggerConfirm()
  }

  function back() {
    tracking.trackIntentionChoiceQuitClick()
    RNBridge.pop(navigation)
  }
  // Uses the same function as the button in the header, so both ways out are tracked and leave the
  // page alike.
  useBackHandler(navigation, back)

  return (
    <GlobalModalContainer>
      <BusinessLoanCreditApplicationModalHost>
        <BusinessLoanFormPageContainer
          title={givenTitle || (isCredit ? 'Apply for A Loan' : 'Increase Credit Limit')}
          onBack={back}
          scrollRef={scrollRef}
          contentContainerStyle={{ paddingBottom: px(100) }}
          statusBarBackgroundColor={colors.colorBackgroundGray}
          bottomContent={
            <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8" paddingVertical="spacingX6">
              <Button block title={PAGE_CONFIG.BUTTON_LABELS.CONFIRM} {...action} onPress={confirm} />
            </Box>
          }
        >
          <Box paddingHorizontal="spacingX8" paddingBottom="spacingX5">
            <FormSectionTitle title="Loan Preference" marginTop="spacingX6" />
            <IncreaseLoanPurposeContentSimplified
              ref={form}
              scenarioId={isCredit ? 'credit' : 'increase'}
              navigation={navigation}
              route={route}
              onActionStateChange={setAction}
              at={at}
              passes={passes}
            />
          </Box>
        </BusinessLoanFormPageContainer>
      </BusinessLoanCreditApplicationModalHost>
    </GlobalModalContainer>
  )
}
