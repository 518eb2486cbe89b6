/*
 * Runs the server's check for a business loan application and then shows the saved address for the
 * merchant to confirm. handlePreVerifyRequest remembers its arguments and hands them to check,
 * which reports a failure through tell or moves on to the address dialog. With waitsForAnswer the
 * promise settles only after the dialog is answered and rejects unless the answer is yes; without
 * it, the promise resolves while the address step is still going on. This hook opens no next page
 * on confirmation: that is left to the caller.
 */
import type { Navigation } from 'app/bridge'
import { BUSINESS_INFO_SOURCE } from 'app/constants'
import { failureOf, isLeftToHost, toastFailure } from 'app/request'
import { isCreditReassessmentNotEligibleRespCode } from 'app/request/responseCodes'
import { isAndroid, useIsOpen, usePause } from 'app/utils'
import { Toast } from 'design-kit'
import { useRef, useState } from 'react'
import { preVerifyRequest, queryBusinessInformation } from '../../api'
import { showAddressBusinessErrorModal } from '../../shared/businessInfo/AddressBusinessErrorModal'
import { getAddressBusinessPreVerifyMessage, isAddressBusinessApiError } from '../../shared/businessInfo/addressErrors'
import { CHANNEL_ENUM } from '../../shared/channels'
import {
  CREDIT_REASSESSMENT_NOT_ELIGIBLE_DEFAULT_MESSAGE,
  showApplicationFailedModal,
  showCustomConfirm,
} from '../../shared/dialogs'
import { ErrorHandlers } from '../../shared/errors'
import { behindHostLoader } from '../../shared/host'
import { AddressConfirmationModal, type SavedAddress, useAddressComparisonTracking } from './AddressConfirmationModal'
import { BUSINESS_LOAN, MODAL, TIMEOUTS } from './constants'

interface Options {
  navigation: Navigation
  channelEnum: string
  handleModify(applyId?: string): void
  onCloseResetState?: () => void
  /** Whether the promise waits for the merchant's answer. */
  waitsForAnswer?: boolean
}

/**
 * The type lets a caller tell this apart from a failed request. It also serves when the page was
 * closed during the check.
 */
const cancelled = () =>
  Promise.reject(Object.assign(new Error('Address confirmation cancelled'), { type: 'user_cancelled' }))

const showFailure = (content: string) => Toast.failed({ content })

/** Loaded on each press, because the merchant may have changed it since the page opened. */
const readAddress = () => queryBusinessInformation<SavedAddress>({ source: BUSINESS_INFO_SOURCE.PreVerifyForIncrease })

/** The server's check before an application. The merchant then confirms the business address. */
export function useAddressConfirmPreVerify({
  navigation,
  channelEnum,
  handleModify,
  onCloseResetState,
  waitsForAnswer,
}: Options) {
  const tracking = useAddressComparisonTracking()
  const isOpen = useIsOpen()
  const pause = usePause()
  const [isPreVerifying, setIsPreVerifying] = useState(false)
  // A ref, because remembering the arguments for a retry needs no render.
  const lastCall = useRef<Parameters<typeof check>>(undefined)

  async function askAboutAddress(applyId?: string) {
    const { data } = await behindHostLoader(readAddress)
    // The dialog waits until the loader has gone: 300 ms on Android, 0 elsewhere.
    await pause(isAndroid() ? TIMEOUTS.ADDRESS_CONFIRM_DELAY_ANDROID : 0)
    tracking.trackAddressCompariSuccessShow()
    // The result is passed up as the merchant's answer; check takes a truthy one as confirmed.
    return showCustomConfirm({
      title: MODAL.CONFIRM_TITLE,
      content: <AddressConfirmationModal data={data} comparisonResult="success" />,
      okText: MODAL.CONFIRM_OK_TEXT,
      cancelText: MODAL.CONFIRM_CANCEL_TEXT,
      maskClosable: false,
      onOk: () => tracking.trackAddressComparisonSuccessClick('Confirm'),
      onCancel() {
        tracking.trackAddressComparisonSuccessClick('Modify')
        // Opens the editing step with the id of this call, not one read later.
        handleModify(applyId)
      },
      onClose() {
        // Leaving without a choice is tracked apart from Modify and opens no form; the owner can
        // reset its own state here.
        tracking.trackAddressComparisonSuccessClick('Quit')
        onCloseResetState?.()
      },
    })
  }

  // A failed load of the address becomes false, so a waiting check treats it like an address that
  // was not confirmed.
  const navigateToNextStep = (applyId?: string) =>
    askAboutAddress(applyId).catch(failure => {
      if (isOpen.current) toastFailure(failure, 'Failed to confirm address. Please try again.', showFailure)
      return false
    })

  function tell(failure: unknown, applyId?: string) {
    const { respCode, respMsg } = failureOf(failure)
    // The code counts as not eligible only in the reassessment channel; in any other channel the
    // same code goes on to the branches below.
    if (isCreditReassessmentNotEligibleRespCode(respCode) && channelEnum === CHANNEL_ENUM.CREDIT_REASSESSMENT) {
      showApplicationFailedModal(respMsg || CREDIT_REASSESSMENT_NOT_ELIGIBLE_DEFAULT_MESSAGE)
    } else if (isAddressBusinessApiError(respCode)) {
      tracking.trackAddressCompariFailedShow()
      const message = respMsg || getAddressBusinessPreVerifyMessage(respCode)
      // Not awaited, so the catch keeps a rejection of the dialog from going unhandled.
      showAddressBusinessErrorModal(respCode, message, { onOk: () => handleModify(applyId) }).catch(() => {})
    } else {
      const fallbackAction = () => toastFailure(failure, 'Request failed, please try again later.', showFailure)
      ErrorHandlers.preVerify(failure, { applicationFailedContext: 'preCheck', navigation, fallbackAction })
    }
  }

  async function check(applyId: string | undefined, applicationLatitude: number, applicationLongitude: number) {
    const body = { product: BUSINESS_LOAN.LOAN_PRODUCT, channelEnum, applicationLatitude, applicationLongitude }
    await behindHostLoader(() => preVerifyRequest(body)).catch(failure => {
      // Reported only while the page is open and when the failure is not left to the host. It is
      // passed on in either case, so the address step never starts after a failed check.
      if (isOpen.current && !isLeftToHost(failure)) tell(failure, applyId)
      return Promise.reject(failure)
    })
    // The check succeeded, but there is no page left to ask on; rejecting keeps the caller from
    // navigating.
    if (!isOpen.current) return cancelled()
    const answer = navigateToNextStep(applyId)
    // Without waitsForAnswer the answer is dropped here, which does no harm to errors because
    // navigateToNextStep turns them into false.
    if (waitsForAnswer && !(await answer)) return cancelled()
  }

  /** Rejects when the check fails, which has then been reported, and when the address is not confirmed. */
  function handlePreVerifyRequest(...call: Parameters<typeof check>) {
    lastCall.current = call
    // With waitsForAnswer this stays true until the dialog is answered, otherwise only until the
    // server's check has settled.
    setIsPreVerifying(true)
    return check(...call).finally(() => setIsPreVerifying(false))
  }

  // Does nothing before the first call. Later it repeats the check with the same id and position,
  // without locating again.
  const retryPreVerify = () => lastCall.current && handlePreVerifyRequest(...lastCall.current)

  return { handlePreVerifyRequest, retryPreVerify, isPreVerifying }
}
