/*
 * Sends one fixed command to the host and turns both outcomes into a result object. `locate`
 * therefore branches on `success`, and asks only before its first read, not on a retry.
 */
import RNBridge from 'app/bridge'

type LocationServiceResult =
  { success: true; method: 'nativeBridge' } | { success: false; error: string; attemptedMethods: ['nativeBridge'] }

const CHECK = { group: 'businessLoan', id: 'locationService', args: { priority: 1, action: 'triggerCheck' } }

/** Asks Android's host to switch on the location service. Never rejects. */
export async function handleAndroidLocationService(): Promise<LocationServiceResult> {
  try {
    await RNBridge.nativeBridge(CHECK)
    return { success: true, method: 'nativeBridge' }
  } catch (failure) {
    // A rejection may carry something other than an Error, which has no dependable message.
    const error = failure instanceof Error ? failure.message : 'Unknown error'
    return { success: false, error, attemptedMethods: ['nativeBridge'] }
  }
}

export const useAndroidLocationService = () => ({ handleAndroidLocationService })
