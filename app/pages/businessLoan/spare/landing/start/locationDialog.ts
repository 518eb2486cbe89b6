/*
 * Asks the user what to do when no position was found, and turns the answer into a boolean that
 * decides whether the flow may try again. `openLocationNotFound` first makes sure that no other
 * dialog is in the way, then `ask` shows the custom dialog, and a system alert takes over if that
 * fails. `isOpen` belongs to the module, so all callers share it.
 */
import RNBridge from 'app/bridge'
import { debugLog } from 'app/utils'
import { createElement } from 'react'
import { Alert } from 'react-native'
import { LocationNotFoundModal, TRACKING } from '../../../landing/start/locationDialog'
import { showCustomConfirm, waitForCustomConfirmModalReady } from '../../../shared/dialogs'
import { getAppVersionCode } from '../../../shared/versions'
import { ReliableModal } from '../../shared/dialogs/reliableModal'
import { StateReset } from '../../shared/dialogs/stateReset'

export const useLocationFailTracking = () => TRACKING

export const LOCATION_MESSAGES = {
  locationLoading: 'Getting your location...',
  locationNotFound: 'Location not Found',
  tryAgain: 'Try Again',
  settingsButtonText: 'Settings',
}

export interface LocationDialogOptions {
  /** Closes dialogs that would keep this one from showing. True by default. */
  debugMode?: boolean
  customMessages?: Partial<typeof LOCATION_MESSAGES>
  trackGetLocationFailClick?: typeof TRACKING.trackGetLocationFailClick
}

/** From this version on, the host can open the phone's settings. */
const SETTINGS_VERSION = 61800

let isOpen = false

async function isWayClear(debugMode: boolean) {
  // Nothing is closed in this mode: a dialog that is already showing makes the call resolve with
  // false, without asking.
  if (!debugMode) return !isOpen && !ReliableModal.hasModalShowing()
  if (!StateReset.checkHealth().isHealthy || ReliableModal.hasModalShowing()) await StateReset.quickReset()
  // Checked again, as a dialog may still be showing after the reset.
  return !ReliableModal.hasModalShowing()
}

async function ask(options: LocationDialogOptions) {
  const { customMessages, trackGetLocationFailClick: track = TRACKING.trackGetLocationFailClick } = options
  const { locationNotFound, tryAgain, settingsButtonText } = { ...LOCATION_MESSAGES, ...customMessages }
  await waitForCustomConfirmModalReady(400, 50)
  // The settings button is left out below this version: at 61799 `cancelText` is undefined, at
  // 61800 it has its label.
  const hasSettings = (await getAppVersionCode()) >= SETTINGS_VERSION

  // The alert has one button and can't be cancelled, so its promise can only resolve with true.
  const askBySystemAlert = (failure: unknown) =>
    new Promise<boolean>(resolve => {
      debugLog('Custom confirm modal failed, using Alert fallback', failure)
      const onPress = () => {
        track('TryAgain')
        resolve(true)
      }
      const message = 'Unable to get your location. Please check your location settings and try again.'
      Alert.alert(locationNotFound, message, [{ text: tryAgain, onPress }], { cancelable: false })
    })

  return showCustomConfirm({
    content: createElement(LocationNotFoundModal),
    okText: tryAgain,
    cancelText: hasSettings ? settingsButtonText : undefined,
    onOk: () => track('TryAgain'),
    onCancel() {
      track('Settings')
      RNBridge.gotoSystemSetting('android.settings.SETTINGS')
    },
    onClose: () => track('Quit'),
  }).catch(askBySystemAlert)
}

/** Reports that no position was found. Resolves with true for "Try Again". Never rejects. */
export async function openLocationNotFound(options: LocationDialogOptions = {}) {
  if (!(await isWayClear(options.debugMode ?? true))) return false
  isOpen = true
  // Caught here so that `isOpen` is reset even after a failure. Otherwise later calls with
  // `debugMode` false would be refused.
  const answer = await ask(options).catch(failure => {
    debugLog('Failed to display location not found modal', failure)
    return false
  })
  isOpen = false
  return answer
}
