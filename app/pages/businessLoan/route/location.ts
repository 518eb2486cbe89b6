/*
 * Asks the host app for the device's position and turns its loosely shaped reply, or its failure,
 * into fixed records. The hook wraps the plain reader, keeps the last position, the loading flag
 * and the error in state, and also hands the outcome to the caller through a promise. Failures are
 * sorted by words in their text, and a separate function chooses what the merchant reads.
 */
import RNBridge from 'app/bridge'
import { useState } from 'react'
import { withTimeout } from './withTimeout'

export enum LocationErrorType {
  PERMISSION_DENIED = 'PERMISSION_DENIED',
  LOCATION_DISABLED = 'LOCATION_DISABLED',
  TIMEOUT = 'TIMEOUT',
  NETWORK_ERROR = 'NETWORK_ERROR',
  UNKNOWN_ERROR = 'UNKNOWN_ERROR',
}

interface LocationRecord {
  latitude: number
  longitude: number
  accuracy?: number
  timestamp: number
}

export interface LocationError {
  type: LocationErrorType
  message: string
}

/** The text for the merchant. The message of an unknown error is meant for developers, so it is replaced. */
export const locationFailureText = ({ type, message }: LocationError) =>
  type === LocationErrorType.UNKNOWN_ERROR ? 'Your location could not be found. Please try again.' : message

/** In ms. */
export const LOCATION_TIMEOUT = 10_000

/**
 * The first match wins, and the patterns are case-sensitive. The word that readLocation passes to
 * withTimeout is the one that the first pattern looks for.
 */
const KNOWN_FAILURES: [RegExp, LocationErrorType, string][] = [
  [/timeout/, LocationErrorType.TIMEOUT, 'Location request timeout. Please try again.'],
  [/permission|denied/, LocationErrorType.PERMISSION_DENIED, 'Location permission denied.'],
  [/disabled|unavailable/, LocationErrorType.LOCATION_DISABLED, 'Location service is disabled. Please enable GPS.'],
]

/**
 * 'service unavailable' becomes LOCATION_DISABLED with the fixed text. An unmatched message is
 * kept with UNKNOWN_ERROR, and a failure that is not an Error gets the bridge text.
 */
function locationErrorOf(failure: unknown): LocationError {
  const text = failure instanceof Error ? failure.message : 'Failed to get location by bridge'
  const [, type = LocationErrorType.UNKNOWN_ERROR, message = text || 'Failed to get location.'] =
    KNOWN_FAILURES.find(([words]) => words.test(text)) ?? []
  return { type, message }
}

/** Null must not become 0, which would be a coordinate. */
const numberOf = (value: unknown) =>
  typeof value === 'string' ? Number.parseFloat(value) : Number(value ?? Number.NaN)

/** The device's position. Rejects after the time-out. */
export async function readLocation(): Promise<LocationRecord> {
  const reply = await withTimeout(RNBridge.nativeBridge({ group: 'location', id: 'get' }), LOCATION_TIMEOUT, 'timeout')
  // The position may lie under entry, under data or in the reply itself.
  const place = (reply.entry ?? (reply as { data?: unknown }).data ?? reply) as Record<string, unknown>
  const latitude = numberOf(place.latitude ?? place.lat)
  const longitude = numberOf(place.longitude ?? place.lng ?? place.lon)
  const accuracy = numberOf(place.accuracy)
  // Both coordinates are required, whereas a missing accuracy only becomes undefined. The
  // timestamp is the time of this reply on the phone.
  if (![latitude, longitude].every(Number.isFinite)) throw new Error('Invalid coordinates from bridge: non-finite')
  return { latitude, longitude, accuracy: Number.isFinite(accuracy) ? accuracy : undefined, timestamp: Date.now() }
}

/** The device's position. The options have no effect: the host decides how to find it. */
export function useGetLocation(_options?: { timeout?: number; maximumAge?: number; enableHighAccuracy?: boolean }) {
  const [state, setState] = useState<{ location?: LocationRecord; isLoading: boolean; error?: LocationError }>({
    isLoading: false,
  })

  /** Rejects with a `LocationError`. */
  const getCurrentLocation = () => {
    // Keeps the last position during a new request but drops the earlier error.
    setState(({ location }) => ({ location, isLoading: true }))
    return readLocation().then(
      location => {
        setState({ location, isLoading: false })
        return location
      },
      failure => {
        // The same error goes into state and to the caller, who must therefore handle the
        // rejection.
        const error = locationErrorOf(failure)
        setState(({ location }) => ({ location, isLoading: false, error }))
        return Promise.reject(error)
      },
    )
  }
  const clearError = () => setState(current => ({ ...current, error: undefined }))
  return { ...state, getCurrentLocation, clearError }
}

export default useGetLocation
