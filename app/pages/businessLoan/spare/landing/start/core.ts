import RNBridge, { type Navigation } from 'app/bridge'
import { debugLog, isAndroid, useIsOpen } from 'app/utils'
import { useRef, useState } from 'react'
import type { ApplyInfo } from '../../../api'
import type { Position } from '../../../landing/start/locate'
import { handleAndroidLocationService } from '../../../landing/start/locationService'
import { hidePageToastLoading, type PageToastController, showPageToastLoading } from '../../../landing/start/pageToast'
import { useGetLocation } from '../../../route/location'
import { withTimeout } from '../../../route/withTimeout'
import { StateReset } from '../../shared/dialogs/stateReset'
import { LOCATION_MESSAGES, type LocationDialogOptions, openLocationNotFound } from './locationDialog'

export enum ApplicationFlowStep {
  IDLE = 'idle',
  ANDROID_LOCATION_SERVICE = 'android_location_service',
  LOCATION_ACQUISITION = 'location_acquisition',
  PRE_VERIFICATION = 'pre_verification',
  COMPLETED = 'completed',
  ERROR = 'error',
}

export enum ApplicationErrorType {
  DUPLICATE_CALL = 'duplicate_call',
  LOCATION_SERVICE_FAILED = 'location_service_failed',
  LOCATION_ACQUISITION_FAILED = 'location_acquisition_failed',
  PRE_VERIFICATION_FAILED = 'pre_verification_failed',
  MODAL_DISPLAY_FAILED = 'modal_display_failed',
  USER_CANCELLED = 'user_cancelled',
  UNKNOWN_ERROR = 'unknown_error',
}

type ApplicationError = Error & { type: ApplicationErrorType; cause?: unknown }

const applicationError = (type: ApplicationErrorType, message: string, cause?: unknown): ApplicationError =>
  Object.assign(new Error(message), { type, cause })

interface ApplicationCoreConfig extends LocationDialogOptions {
  /** Runs the pre-check and what follows it. Reports its own failures, and then rejects. */
  handlePreVerifyRequest(applyId: string | undefined, latitude: number, longitude: number): Promise<unknown>
  handleAndroidLocationService?: () => Promise<{ success: boolean }>
  getCurrentLocation?: () => Promise<Partial<Position> | undefined>
  /** The limit for one attempt, in ms. */
  locationTimeout?: number
  maxRetryAttempts?: number
  enableAutoRetry?: boolean
  /** Replaces the phone's position. */
  devCoordinates?: Position
  /** If true, the next two have to show and hide the toast. Otherwise the flow does. */
  manageLocationToastExternally?: boolean
  onLocationPhaseStart?: () => unknown
  onLocationPhaseEnd?: () => void
}

/** One run, from the press to the end of the pre-check. */
class ApplicationFlow {
  private locationAttempt = 0
  private toast?: PageToastController
  private config: ApplicationCoreConfig
  private isOpen: { current: boolean }

  constructor(config: ApplicationCoreConfig, isOpen: { current: boolean }) {
    this.config = config
    this.isOpen = isOpen
  }

  async run(applyId?: string) {
    const position = await this.locate().finally(() => this.endLocationToastPhase())
    this.enter(ApplicationFlowStep.PRE_VERIFICATION, 90, 'Checking the application')
    await this.config.handlePreVerifyRequest(applyId, position.latitude, position.longitude).catch(failure => {
      if (failure?.type === ApplicationErrorType.USER_CANCELLED) throw failure
      throw applicationError(ApplicationErrorType.PRE_VERIFICATION_FAILED, 'Pre-verification failed', failure)
    })
    this.enter(ApplicationFlowStep.COMPLETED, 100, 'Completed')
    return position
  }

  /** Throws if the merchant has left, so that no further step starts. */
  private enter(step: ApplicationFlowStep, percent: number, text: string) {
    if (!this.isOpen.current) throw applicationError(ApplicationErrorType.USER_CANCELLED, 'The screen has closed')
    debugLog('Application flow', step, percent, text)
  }

  private async locate() {
    await this.beginLocationToastPhase()
    if (isAndroid()) {
      this.enter(ApplicationFlowStep.ANDROID_LOCATION_SERVICE, 10, 'Checking the location service')
      const check = await (this.config.handleAndroidLocationService ?? handleAndroidLocationService)()
      if (!check.success)
        throw applicationError(ApplicationErrorType.LOCATION_SERVICE_FAILED, 'Location service call failed', check)
    }
    do {
      const position = await this.acquireLocation()
      if (position) return position
    } while (await this.offerLocationRetry())
    throw applicationError(ApplicationErrorType.USER_CANCELLED, 'The merchant has given up on the position')
  }

  /** A coordinate of 0 is not accepted as a position. */
  private async acquireLocation() {
    this.enter(ApplicationFlowStep.LOCATION_ACQUISITION, 20, 'Acquiring location...')
    const { devCoordinates, getCurrentLocation, locationTimeout = 10_000 } = this.config
    const read = async () => devCoordinates ?? getCurrentLocation?.()
    const fail = (message: string, cause: unknown) =>
      void debugLog(applicationError(ApplicationErrorType.LOCATION_ACQUISITION_FAILED, message, cause))
    return withTimeout(read(), locationTimeout, 'Location acquisition timeout').then(
      found => {
        if (!found?.latitude || !found.longitude)
          return fail('Invalid coordinates received from location service', found)
        this.enter(ApplicationFlowStep.LOCATION_ACQUISITION, 80, 'Location acquired successfully')
        return found as Position
      },
      failure => fail('Failed to acquire location coordinates', failure),
    )
  }

  private async offerLocationRetry() {
    this.enter(ApplicationFlowStep.ERROR, 0, 'Showing location not found dialog')
    const { enableAutoRetry = true, maxRetryAttempts = 3 } = this.config
    this.endLocationToastPhase()
    const wantsRetry = await openLocationNotFound(this.config)
    if (!wantsRetry || !enableAutoRetry || this.locationAttempt >= maxRetryAttempts) return false
    this.locationAttempt++
    await this.beginLocationToastPhase()
    return true
  }

  private async beginLocationToastPhase() {
    const { manageLocationToastExternally, onLocationPhaseStart, customMessages } = this.config
    if (manageLocationToastExternally) return onLocationPhaseStart?.()
    RNBridge.dismissVeltoCashLoading()
    this.toast = await showPageToastLoading(customMessages?.locationLoading ?? LOCATION_MESSAGES.locationLoading)
  }

  private endLocationToastPhase() {
    if (this.config.manageLocationToastExternally) this.config.onLocationPhaseEnd?.()
    else if (this.toast) hidePageToastLoading(this.toast)
  }
}

/**
 * A start with replaceable parts: Android's location service, then the position under the page toast with up to three
 * retries, then the pre-check. The screen needs a `GlobalModalContainer` and a `DesignToastHost`.
 */
export function useBusinessLoanApplicationCore(config: ApplicationCoreConfig) {
  const isOpen = useIsOpen()
  const { getCurrentLocation } = useGetLocation()
  const [isInFlight, setIsInFlight] = useState(false)
  // A second tap may come before the first one has rendered.
  const isBusy = useRef(false)

  /** Resolves with the position after the pre-check. Otherwise it rejects, after a message if one is needed. */
  const executeApplicationFlow = (applyId?: string | null): Promise<Position> => {
    if (isBusy.current)
      return Promise.reject(applicationError(ApplicationErrorType.DUPLICATE_CALL, 'A flow is running'))
    isBusy.current = true
    setIsInFlight(true)
    return new ApplicationFlow({ getCurrentLocation, ...config }, isOpen).run(applyId || undefined).finally(() => {
      isBusy.current = false
      setIsInFlight(false)
    })
  }

  return {
    executeApplicationFlow,
    isInFlight,
    checkSystemHealth: StateReset.checkHealth,
    performManualRecovery: StateReset.quickReset,
  }
}

interface ApplicationData {
  applyInfo?: ApplyInfo
  applyId?: string
  isDataReady?: boolean
}

interface StatusRequest {
  applicationData: ApplicationData
  navigation?: Navigation
  executeApplicationFlow(applyId?: string): Promise<Position>
  continueAfterPreVerification?: boolean
  /** Called if the record has not loaded yet. */
  refreshApplicationData?: () => Promise<ApplicationData>
  onPreVerificationComplete?: (position: Position) => unknown
}

/** Runs the flow for an application that is not active yet. Rejects if the flow rejects. */
export async function handleBusinessLoanStatus({ applicationData: known, ...request }: StatusRequest) {
  const { applyId, applyInfo } = (!known.isDataReady && (await request.refreshApplicationData?.())) || known
  const position = await request.executeApplicationFlow(applyInfo ? applyInfo.applyId : applyId)
  if (request.continueAfterPreVerification) await request.onPreVerificationComplete?.(position)
}
