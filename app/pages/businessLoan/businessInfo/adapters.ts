import RNBridge, { type Navigation, sendDeviceEvent } from 'app/bridge'
import { readPosition } from 'app/pages/loan/shared/device'
import { failureOf, isUntold, isVerdict, markTold, toastFailure } from 'app/request'
import { useIsOpen } from 'app/utils'
import { useGetLocation, useOptimizedRouteNode } from '../route'
import { forgetEntries, peekDraft, saveDraft } from '../route/data/drafts'
import { LOCATION_TIMEOUT } from '../route/location'
import { withTimeout } from '../route/withTimeout'
import { useBusinessInformationApi } from '../shared/businessInfo/useBusinessInformationApi'
import { quietly } from '../shared/quietly'
import { isAddressErrorHeard } from './contact/addressErrorEvents'
import type { BusinessInfoParams } from './params'
import { normalizeWhatsappInPayload } from './phones'
import { type BusinessInfo, isAddressComplete } from './record'
import { sourceOf } from './store'

export interface SaveOptions {
  forceNavigate?: boolean
  /** The page continues with its next step. */
  isFromSave?: boolean
  /** If false, saves a node's data without finishing the node. */
  isFinalSubmit?: boolean
}

/** How one kind of page saves the form. */
export interface BusinessInfoAdapter {
  mode: 'routeNode' | 'legacy'
  isSubmitting: boolean
  /** Resolves with whether it was saved. A failure has already been reported. */
  save(fields: BusinessInfo, options?: SaveOptions): Promise<boolean>
}

type Locate = () => Promise<{ latitude: number; longitude: number } | undefined>

const SUBMIT_FAILED = 'Submit Failed'

const ignore = () => undefined

/** The request for a step's fields. With an address it also contains the position. */
async function preparePayload(fields: BusinessInfo, locate: Locate) {
  const place = isAddressComplete(fields) ? await locate().catch(ignore) : undefined
  const position = place && { applicationLatitude: place.latitude, applicationLongitude: place.longitude }
  return normalizeWhatsappInPayload({ ...fields, ...position })
}

const tellContactStep = (code: string | undefined, message: string) =>
  quietly(() => sendDeviceEvent('businessInfo:addressValidationError', { code, message }))

/** The contact step shows a refusal in a dialog. Other steps, and lost replies, use a toast. */
function reportRefusal(error: unknown, fields: BusinessInfo) {
  // Another page below this one may also be on a contact step.
  const isContactStep = isAddressComplete(fields, true) && isAddressErrorHeard()
  if (isVerdict(error) && isContactStep && isUntold(error)) {
    const { respCode, respMsg = SUBMIT_FAILED } = failureOf(error)
    markTold(error)
    tellContactStep(respCode, respMsg)
  } else toastFailure(error, SUBMIT_FAILED, RNBridge.showLongToast)
  return false
}

/** Saves by confirming the surrounding route node. */
export function useRouteNodeBusinessInfoAdapter(): BusinessInfoAdapter {
  const { handleConfirmAndNext, isSubmitting, routeParams: node } = useOptimizedRouteNode()
  const { getCurrentLocation } = useGetLocation()
  const isOpen = useIsOpen()

  async function save(fields: BusinessInfo, options: SaveOptions = {}) {
    const payload = await preparePayload(fields, getCurrentLocation)
    if (!isOpen.current) return false
    // So that the next visit has this data even without a network. Not after the confirm: that may end the application.
    void saveDraft(node, { ...peekDraft(node), ...fields })
    return handleConfirmAndNext(payload, false, options.isFinalSubmit).then(
      ({ isConfirmed }) => {
        if (!isConfirmed) return false
        if (!options.isFromSave) void forgetEntries(node)
        return true
      },
      error => reportRefusal(error, fields),
    )
  }

  return { mode: 'routeNode', isSubmitting, save }
}

const askHostForPosition: Locate = async () => (await withTimeout(readPosition(), LOCATION_TIMEOUT, 'timeout'))?.place

/** Only the contact step can show a refused address itself. On other steps the page's dialog does. */
function onBusinessValidationError(code: string, message: string) {
  if (isAddressErrorHeard()) tellContactStep(code, message)
  else sendDeviceEvent('businessInfo:validationError', { code, msg: message })
}

interface Screen {
  navigation: Navigation
  route: { params?: BusinessInfoParams }
}

/** Saves through the business-information service, which also makes the host open the next step. Stores no draft. */
export function useLegacyBusinessInfoAdapter({ navigation, route }: Screen): BusinessInfoAdapter {
  const params = route.params ?? {}
  const { applyId = '', customerTag = '', routePath = '', routeId = '', routeInfo = {}, loanProduct = '' } = params
  const isOpen = useIsOpen()
  const { isSubmitting, saveBusinessInfo } = useBusinessInformationApi({
    ...{ applyId, customerTag, routePath, routeId, routeInfo, loanProduct },
    navigation,
    onBusinessValidationError,
  })

  async function save(fields: BusinessInfo, options: SaveOptions = {}) {
    const payload = await preparePayload({ ...fields, source: sourceOf(params) }, askHostForPosition)
    if (!isOpen.current) return false
    return saveBusinessInfo(payload, {
      forceNavigate: !!options.forceNavigate,
      isFromSave: !!options.isFromSave,
      overrideNextRouteId: params.afterSubmitRouteId,
      overrideNextRoutePath: params.afterSubmitRoutePathOverride,
      overrideNextRouteParams: params.afterSubmitRouteParams,
      afterSubmitStep: params.afterSubmitStep,
    })
  }

  return { mode: 'legacy', isSubmitting, save }
}
