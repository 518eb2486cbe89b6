/*
 * Tells the merchant that no position was found and asks whether to try again. The shared confirm
 * dialog comes first; if it rejects, the platform's alert takes its place. The answer goes back to
 * `locate`, which reads the position once more on true, up to its own limit. The show and every
 * button are tracked under one page name.
 */
import RNBridge from 'app/bridge'
import { staticFile } from 'app/constants'
import { Box, Text } from 'design-kit'
import { useEffect } from 'react'
import { Alert, Image } from 'react-native'
import { showCustomConfirm } from '../../shared/dialogs'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'
import { getAppVersionCode } from '../../shared/versions'

/**
 * Both events share these fields and differ only in their name, so the show and its clicks can be
 * matched.
 */
const record = (eventName: string) =>
  trackingRecord(eventName, 'GetLocationFailPage', {
    agentModuleName: 'BusinessLoanCreditIncreaseLimit',
    agentModuleScenario: 'IncreaseAmount',
    agentModuleSource: 'Detail',
  })

/**
 * The union of button types lists the only names that a click may be recorded with.
 */
export const TRACKING = {
  trackGetLocationFailShow: () => trackStandardPageShow(record('BusinessLoanCreditIncreaseLimitGetLocationFailShow')),
  trackGetLocationFailClick: (buttonType: 'TryAgain' | 'Settings' | 'Quit') =>
    trackStandardButtonClick(record('BusinessLoanCreditIncreaseLimitGetLocationFailClick'), buttonType),
}

// UNCONFIRMED(operations): this picture.
const MARKER = staticFile('business-loan/landing/location.png')

/**
 * Joined with line breaks into one string, because a single Text renders all three.
 */
const TIPS = [
  '1. Make sure “Location” is enabled in your phone’s settings (Android users). ',
  '2. Check your internet connection. ',
  "3. If you're indoors, step outside near the store",
].join('\n')

/** The content of the dialog. */
export function LocationNotFoundModal() {
  // The empty dependency list records one show per mount, not one per render.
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

/** From this version on, the host can open the phone's settings. */
const SETTINGS_VERSION = 61800

/** The platform's alert, for a screen without a mounted dialog. */
const askBySystemAlert = () =>
  new Promise<boolean>(resolve => {
    // The click is recorded before the promise resolves, thus before `locate` starts its next
    // read.
    const onPress = () => {
      TRACKING.trackGetLocationFailClick('TryAgain')
      resolve(true)
    }
    const message = 'Unable to get your location. Please check your location settings and try again.'
    // With one button and no way to dismiss it, this can only resolve with true. If it could be
    // dismissed, `onPress` would not run and the caller would wait forever. `locate` still ends
    // the loop after its fourth read.
    Alert.alert('Location not Found', message, [{ text: 'Try Again', onPress }], { cancelable: false })
  })

/** Says that no position was found. Resolves with true for "Try Again". Never rejects. */
export async function openLocationNotFound() {
  // Read before the dialog opens, because the version decides its buttons: 61800 offers
  // "Settings", 61799 passes no cancel text.
  const hasSettings = (await getAppVersionCode()) >= SETTINGS_VERSION
  return showCustomConfirm({
    content: <LocationNotFoundModal />,
    okText: 'Try Again',
    cancelText: hasSettings ? 'Settings' : undefined,
    onOk: () => TRACKING.trackGetLocationFailClick('TryAgain'),
    // Bound to the "Settings" button, so cancelling here means leaving for the phone's settings,
    // while `onClose` is what counts as quitting.
    onCancel() {
      TRACKING.trackGetLocationFailClick('Settings')
      RNBridge.gotoSystemSetting('android.settings.SETTINGS')
    },
    onClose: () => TRACKING.trackGetLocationFailClick('Quit'),
  }).catch(askBySystemAlert)
}
