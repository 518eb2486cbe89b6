import RNBridge, { type Navigation, runTimeRoute, sendDeviceEvent } from 'app/bridge'
import { useVersion } from 'app/components/brand'
import { type RouteEvent, routeConfirm } from 'app/pages/loan/api/applicationService'
import { failureOf, isLeftToHost, isVerdict, markTold, toastFailure } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import { Toast, useLatest } from 'design-kit'
import { type RefObject, useRef, useState } from 'react'
import { askHostForNext } from '../../../loan/credit/route/driver'
import {
  type CacProof,
  cacProofAuthenticate,
  type PdfProof,
  pdfProofAuthenticate,
  saveOrUpdateBusinessInformation,
} from '../../api'
import { behindHostLoader } from '../host'
import { quietly } from '../quietly'
import { SAVE_ERRORS } from './addressErrors'

type Picker = RefObject<{ clearSelection(): void } | null>

export interface BusinessInformationApiInputs {
  applyId?: string
  customerTag?: string
  routePath?: string
  routeId?: string | number
  routeInfo?: unknown
  loanProduct?: string
  /** The reviewers' objections. If there are any, a save with `isFromSave` opens the next step. */
  businessInformationErrors?: string | null
  navigation?: Navigation
  /** Handles refused addresses instead: there is no dialog and no event, and no field is cleared. */
  onBusinessValidationError?: (code: string, message: string) => void
  /** Without it, a refused address is reported by two "businessInfo:…" events. */
  validationErrorDialogRef?: RefObject<{ show(title: string, message: string): void } | null>
  businessInfoUpdateFn?: (field: string, value: string) => void
  pickStateRef?: Picker
  pickAreaRef?: Picker
  pickLGARef?: Picker
}

interface SaveOptions {
  forceNavigate?: boolean
  isFromSave?: boolean
  loadingMessage?: string
  /** A host path. Takes precedence over `overrideNextRouteId`, which is a screen. */
  overrideNextRoutePath?: string
  overrideNextRouteId?: string | number
  overrideNextRouteParams?: object
  /** Ignored. */
  afterSubmitStep?: unknown
}

// In ms.
/** Gives the merchant time to read the toast before the next page opens. */
const MOVE_DELAY = 2000
/** No other save can start for this long after the reply to one. */
const SAVE_LOCK = 2000
/** The dialog opens before the fields below it change. */
const CLEAR_DELAY = 100

const SUBMITTED = 'Submitted Successfully'
const SAVE_FAILED = 'Save failed, please try again.'
/** These refusals are shown beside the field. */
const PDF_FORMAT_CODES: unknown[] = ['PDF_FORMAT_INVALID', 'PDF_CHANNEL_NOT_MATCH']

const setLoadingState = (isOn: boolean, message?: string) =>
  isOn ? RNBridge.showVeltoCashLoaing(message) : RNBridge.dismissVeltoCashLoading()

/**
 * Submits business information and its proofs, and opens the next step. No submission rejects: each resolves with
 * whether it was accepted.
 */
export function useBusinessInformationApi(inputs: BusinessInformationApiInputs) {
  const latest = useLatest(inputs)
  const versionCode = useLatest(useVersion())
  const isOpen = useIsOpen()
  const pause = usePause()
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isLocked = useRef(false)
  /** True from a success until the next step opens. Another success meanwhile must not skip a step. */
  const isMoving = useRef(false)

  const lock = (isOn: boolean) => {
    isLocked.current = isOn
    setIsSubmitting(isOn)
  }

  const handleError = ({ error, fallbackMessage = '' }: { error?: unknown; fallbackMessage?: string }) => {
    if (!isOpen.current || isLeftToHost(error)) return
    const { onBusinessValidationError, validationErrorDialogRef } = latest.current
    const { respCode: code = '', respMsg } = failureOf(error)
    const text = respMsg || fallbackMessage
    const refusal = SAVE_ERRORS[code]
    if (!refusal) return toastFailure(error, fallbackMessage, content => Toast.middle({ content }))
    markTold(error)
    if (onBusinessValidationError) return quietly(() => onBusinessValidationError(code, text))

    const dialog = validationErrorDialogRef?.current
    if (dialog) dialog.show(refusal.title, text || refusal.message)
    else {
      quietly(() => sendDeviceEvent('businessInfo:validationError', { code, msg: text }))
      quietly(() => sendDeviceEvent('businessInfo:addressValidationError', { code, message: text }))
    }
    void pause(CLEAR_DELAY).then(() => {
      const form = latest.current
      if (!form.businessInfoUpdateFn || !refusal.clears) return
      for (const field of refusal.clears.fields) form.businessInfoUpdateFn(field, '')
      for (const picker of refusal.clears.pickers) form[picker]?.current?.clearSelection()
    })
  }

  const doRouteConfirm = async (event: RouteEvent['event']) => {
    const { applyId = '', customerTag, routePath, routeId = '' } = latest.current
    await routeConfirm({ applyId, customerTag, routePath, event, routeId }, { hideErrorToast: true })
  }

  const moveOn = (move: () => void) => {
    if (isMoving.current || !isOpen.current) return
    isMoving.current = true
    RNBridge.showLongToast(SUBMITTED)
    // The next step opens even if this request fails.
    doRouteConfirm('NEXT').catch(() => {})
    void pause(MOVE_DELAY).then(() => {
      isMoving.current = false
      move()
    })
  }

  const openNextPage = ({ overrideNextRoutePath, overrideNextRouteId, overrideNextRouteParams }: SaveOptions) => {
    const { navigation, ...step } = latest.current
    if (overrideNextRoutePath) RNBridge.jump2NextRouter(overrideNextRoutePath)
    else if (!overrideNextRouteId) askHostForNext({ navigation, step, versionCode: versionCode.current })
    else if (navigation) navigation.replace(runTimeRoute(String(overrideNextRouteId)), overrideNextRouteParams)
    else RNBridge.navigateToPage(String(overrideNextRouteId))
  }

  /** Returns whether the next step opens. */
  const handleSuccessNavigation = (options: SaveOptions = {}) => {
    const moves = !!(options.forceNavigate || (options.isFromSave && latest.current.businessInformationErrors))
    if (moves) moveOn(() => openNextPage(options))
    return moves
  }

  const failed = (error: unknown, fallbackMessage: string) => {
    handleError({ error, fallbackMessage })
    return false
  }

  const proofPassed = () => {
    moveOn(() => RNBridge.jump2NextRouter())
    return true
  }

  const saveBusinessInfo = async (record: object, options: SaveOptions = {}) => {
    if (isLocked.current || isMoving.current) return false
    lock(true)
    return behindHostLoader(() => saveOrUpdateBusinessInformation(record), options.loadingMessage)
      .then(
        ({ data }) => {
          if (data === false) return failed(undefined, SAVE_FAILED)
          if (!handleSuccessNavigation(options) && options.isFromSave) RNBridge.showLongToast(SUBMITTED)
          return true
        },
        error => failed(error, isVerdict(error) ? SAVE_FAILED : 'Network error, please try again later.'),
      )
      .catch(() => failed(undefined, 'An unexpected error occurred, please try again.'))
      .finally(() => void pause(SAVE_LOCK).then(() => lock(false)))
  }

  const submitCACProof = async (payload: CacProof, onUnreadable?: () => void, onUnauthenticated?: () => void) => {
    if (isLocked.current || isMoving.current) return false
    lock(true)
    return behindHostLoader(() => cacProofAuthenticate(payload))
      .then(({ data }) => {
        if (data?.ocrIsSuccess && data.authIsSuccess) return proofPassed()
        if (isOpen.current) (data?.ocrIsSuccess ? onUnauthenticated : onUnreadable)?.()
        return false
      })
      .catch(error => failed(error, 'CAC verification failed, please try again.'))
      .finally(() => lock(false))
  }

  const submitPDFProof = async (payload: PdfProof, onFormatError?: (message?: string) => void) => {
    if (isMoving.current) return false
    return behindHostLoader(() => pdfProofAuthenticate(payload), 'Verifying').then(proofPassed, error => {
      const { respCode, respMsg } = failureOf(error)
      if (!PDF_FORMAT_CODES.includes(respCode)) return failed(error, 'PDF verification failed, please try again.')
      if (isOpen.current) onFormatError?.(respMsg)
      return false
    })
  }

  return {
    isSubmitting,
    saveBusinessInfo,
    submitCACProof,
    submitPDFProof,
    handleError,
    setLoadingState,
    doRouteConfirm,
    handleSuccessNavigation,
  }
}
