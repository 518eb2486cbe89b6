/*
 * Collects the applicant's personal details and moves the route on once they are stored.
 * usePersonalInfo holds the form with its validation and payload, submit decides whether a press
 * counts, and save talks to the back-end. The back-end hears ENTER when the step opens and NEXT
 * after the details are saved.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { LoadFailed } from 'app/components'
import { toastFailure } from 'app/request'
import { isFastClick, useOneAtATime } from 'app/utils'
import { Toast } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { savePersonalInfo } from '../api/applicantService'
import { routeConfirm } from '../api/applicationService'
import { DataSafeView } from '../components/DataSafeView'
import { CreditStepFrame } from '../credit/CreditStepFrame'
import { type CreditStepParams, useCreditRoute } from '../credit/route'
import { PersonalInfoForm, usePersonalInfo } from './personalInfo'
import { useUploadLocation } from './useUploadLocation'

/** The step for the applicant's work, income and home. Unlike in other steps, the host always opens the next one. */
export default function PersonalInfoV2({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: CreditStepParams }
}) {
  const { applyId, customerTag, routePath, routeId, loanProduct, isHighValueIncrease } = route.params ?? {}
  const { pageTitle, creditRouteNext, creditRouteExit } = useCreditRoute(navigation, { isMovedByHost: true })
  const form = usePersonalInfo({ applyId })
  const { run, isRunning } = useOneAtATime()
  // A running upload blocks the button too, because save reads the form's payload as it is at that
  // moment.
  const isBusy = isRunning || form.isUploading
  useUploadLocation()

  /** The back-end knows no route of a premium increase. */
  const confirm = async (event: 'ENTER' | 'NEXT') => {
    if (!isHighValueIncrease) await routeConfirm({ applyId, customerTag, routePath, event, routeId })
  }
  // A failed ENTER is ignored, so the applicant can still fill in the form. A failed NEXT is not:
  // it rejects save, and the step stays open.
  const enter = useEffectEvent(() => void confirm('ENTER').catch(() => {}))
  useEffect(() => enter(), [])

  async function save() {
    await withPageLoading(async () => {
      // The details go first, so NEXT is never reported for data that was not stored.
      await savePersonalInfo({ applyId, loanProduct, ...form.getSubmitPayload() })
      await confirm('NEXT')
    })
    // Reached only if both calls succeeded, and after the page loader has ended.
    await creditRouteNext()
  }

  function submit() {
    // Validation comes last, so a press that is ignored anyway does not trigger it.
    if (isBusy || isFastClick() || !form.validateForSubmit()) return
    if (applyId) run(save).catch(toastFailure)
    else Toast.middle({ content: 'applyId or loanProduct is null' })
  }

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      title="Personal Information"
      buttonTitle="Confirm"
      footNote={<DataSafeView />}
      loading={form.loading}
      isDone={!form.hasFailed}
      isBusy={isBusy}
      onPress={submit}
      onBack={creditRouteExit}
    >
      {form.hasFailed ? (
        <LoadFailed onRetry={form.reload} />
      ) : (
        <PersonalInfoForm form={form} returnPhoto={form.returnPhoto} returnHomeAddress={form.returnHomeAddress} />
      )}
    </CreditStepFrame>
  )
}
