import RNBridge from 'app/bridge'
import { staticFile } from 'app/constants'
import { debugLog } from 'app/utils'
import { Box, Text } from 'design-kit'
import { useEffect } from 'react'
import { Alert, Image } from 'react-native'
import { ReliableModal, StateReset, showCustomConfirm, waitForCustomConfirmModalReady } from '../../shared/dialogs'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'
import { getAppVersionCode } from '../../shared/versions'

const record = (eventName: string) =>
  trackingRecord(eventName, 'GetLocationFailPage', {
    agentModuleName: 'BusinessLoanCreditIncreaseLimit',
    agentModuleScenario: 'IncreaseAmount',
    agentModuleSource: 'Detail',
  })

const TRACKING = {
  trackGetLocationFailShow: () => trackStandardPageShow(record('BusinessLoanCreditIncreaseLimitGetLocationFailShow')),
  trackGetLocationFailClick: (buttonType: 'TryAgain' | 'Settings' | 'Quit') =>
    trackStandardButtonClick(record('BusinessLoanCreditIncreaseLimitGetLocationFailClick'), buttonType),
}

export const useLocationFailTracking = () => TRACKING

// UNCONFIRMED(operations): this picture.
const MARKER = staticFile('business-loan/landing/location.png')

const TIPS = [
  '1. Make sure “Location” is enabled in your phone’s settings (Android users). ',
  '2. Check your internet connection. ',
  "3. If you're indoors, step outside near the store",
].join('\n')

/** The content of the dialog. */
export function LocationNotFoundModal() {
  useEffect(() => TRACKING.trackGetLocationFailShow(), [])
  return (
    <Box alignItems="center" padding="spacingX4">
      <Image source={{ uri: MARKER }} resizeMode="contain" style={{ width: 48, height: 48 }} />
      <Text color="colorTextMain" fontSize={16} fontWeight="600" marginTop="spacingX4">
        Location not Found
      </Text>
      <Box alignSelf="stretch" marginTop="spacingX4">
        <Text color="colorTextMain" fontSize={16} fontWeight="600" marginBottom="spacingX2">
          Possible reasons:
        </Text>
        <Text color="colorTextNormal" lineHeight={20.8}>
          {TIPS}
        </Text>
      </Box>
    </Box>
  )
}

export const LOCATION_MESSAGES = {
  locationLoading: 'Getting your location...',
  locationNotFound: 'Location not Found',
  tryAgain: 'Try Again',
  settingsButtonText: 'Settings',
}

export interface LocationDialogOptions {
  /** Clears dialogs that stand in the way; without it they keep this one from showing. On unless it is given. */
  debugMode?: boolean
  customMessages?: Partial<typeof LOCATION_MESSAGES>
  trackGetLocationFailClick?: typeof TRACKING.trackGetLocationFailClick
}

/** From this version on, the host can open the phone's settings. */
const SETTINGS_VERSION = 61800

let isOpen = false

async function isWayClear(debugMode: boolean) {
  if (!debugMode) return !isOpen && !ReliableModal.hasModalShowing()
  if (!StateReset.checkHealth().isHealthy || ReliableModal.hasModalShowing()) await StateReset.quickReset()
  return !ReliableModal.hasModalShowing()
}

async function ask(options: LocationDialogOptions) {
  const { customMessages, trackGetLocationFailClick: track = TRACKING.trackGetLocationFailClick } = options
  const { locationNotFound, tryAgain, settingsButtonText } = { ...LOCATION_MESSAGES, ...customMessages }
  await waitForCustomConfirmModalReady(400, 50)
  const hasSettings = (await getAppVersionCode()) >= SETTINGS_VERSION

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
    content: <LocationNotFoundModal />,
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

/** Tells the merchant that there is no position. True for "Try Again". Never rejects. */
export async function openLocationNotFound(options: LocationDialogOptions = {}) {
  if (!(await isWayClear(options.debugMode ?? true))) return false
  isOpen = true
  const answer = await ask(options).catch(failure => {
    debugLog('Failed to display location not found modal', failure)
    return false
  })
  isOpen = false
  return answer
}
