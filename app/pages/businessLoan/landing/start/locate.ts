import RNBridge from 'app/bridge'
import { isAndroid } from 'app/utils'
import { readLocation } from '../../route/location'
import { openLocationNotFound } from './locationDialog'
import { handleAndroidLocationService } from './locationService'
import { hidePageToastLoading, showPageToastLoading } from './pageToast'

export interface Position {
  latitude: number
  longitude: number
}

/** How often the merchant can try again. */
const RETRIES = 3

/** Shows the page toast. Resolves with undefined if the position cannot be read. Rejects if reading must not start. */
async function read(isOpen: { current: boolean }, isRetry: boolean) {
  RNBridge.dismissVeltoCashLoading()
  const toast = await showPageToastLoading('Getting your location...')
  try {
    if (isAndroid() && !isRetry && !(await handleAndroidLocationService()).success) {
      throw new Error('The location service is off')
    }
    if (!isOpen.current) throw new Error('The merchant has left')
    return await readLocation().catch(() => undefined)
  } finally {
    hidePageToastLoading(toast)
  }
}

/**
 * The merchant's position, which the check before every application needs. Rejects if there is none, and if the screen
 * has closed. Everything that the merchant has to know has then been shown.
 */
export async function locate(isOpen: { current: boolean }): Promise<Position> {
  for (let retries = 0; ; retries++) {
    const position = await read(isOpen, retries > 0)
    if (!isOpen.current) break
    // A coordinate of 0 means that there is no position.
    if (position?.latitude && position.longitude) return position
    if (!(await openLocationNotFound()) || retries === RETRIES) break
  }
  throw new Error('There is no position')
}
