/*
 * Wires the loan preference form to the host's route. The route parameters are normalised first
 * and drive both the ENTER confirmation on arrival and the later save. `form` holds the input,
 * `validateForm` names what is missing, and `passes` decides whether the save may start.
 * `navigateToNext` is handed to `useApiManager`, so moving on belongs to the API calls and not to
 * the button handler.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { type Json, useFormScroll, useOneAtATime, usePause } from 'app/utils'
import { Box, Button } from 'design-kit'
import { useEffect } from 'react'
import { LoanPurposeContent, type LoanPurposeField } from '../../form/purpose'
import { BusinessLoanFormPageContainer } from '../../route'
import { API_CONFIG, PAGE_CONFIG } from './constants'
import {
  useApiManager,
  useBusinessLoanPurposeTracking,
  useFormState,
  useNavigationManager,
  useValidationManager,
} from './hooks'
import { hasValidBusinessParams, processRouteParams } from './routeParams'

/** The loan preference as a step of the host's older route. */
export default function BusinessLoanPurpose({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: Json }
}) {
  const routeParams = processRouteParams(route.params)
  const { applyId, routeId, customerTag, routePath } = routeParams
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const tracking = useBusinessLoanPurposeTracking()
  const form = useFormState()
  const { scrollRef, at, passes } = useFormScroll<LoanPurposeField>()
  const { validateForm, setInputError, inputUsageRef } = useValidationManager(form)
  const { navigateToNext } = useNavigationManager({ routeParams, navigation })
  const { doRouteConfirm, saveExpectedInfo } = useApiManager({
    routeParams,
    setBtnDisable: form.setBtnDisable,
    navigateToNext,
  })

  // Depends on the four values and not on the `routeParams` object, so a new object with equal
  // values neither counts another page view nor confirms again. Without valid parameters only the
  // page view is tracked.
  useEffect(() => {
    tracking.trackPageShow()
    if (hasValidBusinessParams(routeParams)) void doRouteConfirm(API_CONFIG.EVENTS.ENTER)
  }, [applyId, routeId, customerTag, routePath])
  useEffect(() => RNBridge.setIOSStatusBarStyle(false, true), [])

  function choosePurpose(usage: string | null, id: string | number) {
    form.updateLoanUsage(usage, id)
    // Only a real choice clears the errors; a null `usage` leaves them in place.
    if (usage) setInputError([])
  }

  // A failed save skips the pause and ends in the `catch`, so the press never leaves an unhandled
  // rejection.
  const confirm = () =>
    run(async () => {
      tracking.trackConfirmClick()
      // Stops before any request when something is missing; the click has been tracked by then.
      if (!passes(validateForm().missing)) return
      await saveExpectedInfo(form.formState)
      // Keeps `isRunning` set after the save, so the button stays disabled while the host's next
      // page comes up.
      await pause(HOST_PAGE_COMES)
    }).catch(() => {})

  return (
    <BusinessLoanFormPageContainer
      title={PAGE_CONFIG.TITLE}
      scrollRef={scrollRef}
      bottomContent={
        <Box backgroundColor="colorBackgroundWhite" paddingHorizontal="spacingX8" paddingVertical="spacingX6">
          <Button
            block
            title={PAGE_CONFIG.BUTTON_LABELS.CONFIRM}
            disabled={form.btnDisable || isRunning}
            onPress={confirm}
          />
        </Box>
      }
    >
      <Box paddingHorizontal="spacingX8" paddingBottom="spacingX8">
        <LoanPurposeContent {...form} at={at} updateLoanUsage={choosePurpose} inputUsageRef={inputUsageRef} />
      </Box>
    </BusinessLoanFormPageContainer>
  )
}
