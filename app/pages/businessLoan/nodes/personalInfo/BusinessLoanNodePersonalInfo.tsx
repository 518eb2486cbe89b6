/*
 * Shows personal details as a form in two steps: home address and basic information first, then an
 * e-mail check if the address is not yet verified. Two hooks hold the field values, while the
 * component here decides which step is drawn and what the foot button does. Confirming runs the
 * code check if the e-mail step is open, then builds one set of parameters from the details and
 * the e-mail address and gives it to the node's submit. The step is derived on each render from a
 * local wish and the verified flag, so going back and forth loses no input.
 */
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { Box, Button } from 'design-kit'
import { useLayoutEffect, useState } from 'react'
import { NodeElementName, useBusinessLoanNodeTracking, useOptimizedRouteNode } from '../../route'
import { behindHostLoader } from '../../shared/host'
import { DEFAULT_SCENARIO, TRACKING_SOURCE } from '../constants'
import {
  NodeFoot,
  NodePage,
  NodeScreen,
  type NodeScreenProps,
  useNodeClicks,
  useNodeData,
  useNodeSubmit,
} from '../frame'
import { EmailVerificationSection } from './EmailVerificationSection'
import { buildPersonalInfoParams } from './model'
import { BasicInformationSection, HomeAddressSection } from './sections'
import { useEmailVerification } from './useEmailVerification'
import { useFormValidation, usePersonalInfoForm } from './usePersonalInfoForm'

function BusinessLoanPersonalInfo() {
  const { handleConfirmAndNext, routeParams } = useOptimizedRouteNode()
  const { confirm, isSubmitting } = useNodeSubmit(handleConfirmAndNext)
  const { trackNodeShow } = useBusinessLoanNodeTracking()
  const trackClick = useNodeClicks('personInfo')
  // One flag both hides the question about children and drops it from the validation. If the two
  // came apart, a hidden empty answer would keep the button disabled.
  const hideSimplifiedFields = !!useNodeData().hideSimplifiedFields
  const { basicInformation, homeAddress, ...form } = usePersonalInfoForm()
  const { inputRef, ...mail } = useEmailVerification()
  const [wantsEmailStep, setWantsEmailStep] = useState(false)
  // The wish alone does not open the e-mail step. Unverified and not wished gives the details with
  // Next, unverified and wished gives the e-mail step with Confirm, and a verified address gives
  // the details with Confirm, whatever the wish is.
  const isEmailStep = wantsEmailStep && !mail.emailVerified
  const leadsToEmail = !wantsEmailStep && !mail.emailVerified
  const { isConfirmDisabled } = useFormValidation({
    basicInformation,
    homeAddress,
    isEmailStep,
    isEmailStepValid: mail.isEmailStepValid,
    isBusy: isSubmitting,
    skipChildrenNumber: hideSimplifiedFields,
  })
  // The section name comes from the current render, so the click on Next is still logged under
  // HomeAddress although openEmailStep changes the step right after it.
  const track = (element: string) => trackClick(element, '1', isEmailStep ? 'EmailAddress' : 'HomeAddress')

  function openEmailStep() {
    track(NodeElementName.NEXT)
    setWantsEmailStep(true)
    const context = { scenario: routeParams.scenario || DEFAULT_SCENARIO, agentModuleSource: TRACKING_SOURCE }
    trackNodeShow(routeParams.nodeId, context, 'EmailAddress')
  }

  const showDetails = () => setWantsEmailStep(false)

  // A failed code check returns undefined instead of parameters, and the user stays free to
  // correct the code. With a verified address the check is skipped and the details are sent at
  // once.
  const submitPersonalInfo = () =>
    confirm(async () => {
      track(NodeElementName.CONFIRM)
      if (isEmailStep && !(await behindHostLoader(mail.checkEmail))) return undefined
      return buildPersonalInfoParams(basicInformation, homeAddress, mail.email)
    })

  return (
    <NodePage
      waits
      title="Personal Information"
      onQuit={() => track(NodeElementName.QUIT)}
      onBack={isEmailStep ? showDetails : undefined}
      bottomContent={
        <NodeFoot
          submitTitle={leadsToEmail ? 'Next' : 'Confirm'}
          disabled={isConfirmDisabled || isSubmitting}
          onSubmit={leadsToEmail ? openEmailStep : submitPersonalInfo}
          onSkipLog={() => track(NodeElementName.SKIP)}
        />
      }
    >
      {isEmailStep && (
        <>
          <EmailVerificationSection
            email={mail.email}
            verifyCode={mail.verifyCode}
            countdown={mail.countdown}
            hasSent={mail.hasSent}
            emailError={mail.emailError}
            inputRef={inputRef}
            onEmailChange={mail.setEmail}
            onCodeChange={mail.setVerifyCode}
            onSendEmail={mail.sendEmail}
            onCountdownReset={mail.resetCountdown}
          />
          <Button block type="text" title="Edit personal details" onPress={showDetails} />
        </>
      )}
      {!isEmailStep && (
        <Box>
          <HomeAddressSection
            homeAddress={homeAddress}
            onAddressChange={form.handleAddressChange}
            onDetailChange={detail => form.updateHomeAddress('homeAddressDetail', detail)}
          />
          <BasicInformationSection
            basicInformation={basicInformation}
            hideSimplifiedFields={hideSimplifiedFields}
            onPickerChange={form.createPickerChangeHandler}
          />
        </Box>
      )}
    </NodePage>
  )
}

export default function BusinessLoanNodePersonalInfo(screen: NodeScreenProps) {
  // A stored tree may be of any age. This runs before the address rows ask for theirs.
  useLayoutEffect(() => AddressDataService.clearCache(), [])
  return (
    <NodeScreen {...screen} pageName="personalInfo">
      <BusinessLoanPersonalInfo />
    </NodeScreen>
  )
}
