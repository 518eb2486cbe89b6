/*
 * Scans one code with the full-screen camera and passes it to the route's onResult callback. The
 * scan view is mounted only once camera access is granted; until then, or after a refusal, the
 * agent sees a black screen with the close button. Leaving sets release, which is handed to the
 * scan view.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { checkCameraStatus } from 'app/bridge/commands'
import { ScanType, ScanView } from 'app/platform/ScanView'
import { useLoad } from 'app/request'
import { ok_str } from 'app/utils'
import { Box, Glyph, isIOS, px, useStatusBarHeight } from 'design-kit'
import { useEffect, useState } from 'react'
import { PermissionsAndroid, StatusBar, StyleSheet } from 'react-native'
import { Tap, Title } from '../components/parts'

const CLEAR = '#00FFFFFF'

async function isCameraGranted() {
  // UNCONFIRMED(host): that on iOS this command asks the user where needed, and answers with `status`.
  if (isIOS()) return ok_str(await RNBridge.nativeBridge(checkCameraStatus()), 'entry.status') === 'granted'
  const { CAMERA } = PermissionsAndroid.PERMISSIONS
  // Checks first, so that Android asks the user only when access is missing. An answer other than
  // GRANTED, including "never ask again", counts as a refusal.
  return (await PermissionsAndroid.check(CAMERA)) || (await PermissionsAndroid.request(CAMERA)) === 'granted'
}

/** Lives for one scan. */
export default function QBScanner({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { onResult?: (code: string) => void } }
}) {
  const [release, setRelease] = useState(false)
  const camera = useLoad(isCameraGranted)
  const marginTop = useStatusBarHeight()

  // Release the camera, however the screen is left.
  useEffect(() => navigation.addListener('beforeRemove', () => setRelease(true)), [navigation])

  // Serves the close button and a finished scan. The beforeRemove listener may set release again,
  // which changes nothing.
  function leave() {
    setRelease(true)
    RNBridge.pop(navigation)
  }

  function onScan(code: string) {
    // A code reported when the screen is no longer in front is dropped, so a late one neither pops
    // another page nor reaches the callback.
    if (!navigation.isFocused()) return
    leave()
    // Called after the pop has been requested. For LinkCardPage this fills in the barcode field.
    route.params?.onResult?.(code)
  }

  return (
    <Box flex={1} backgroundColor="black">
      <StatusBar barStyle="light-content" />
      {camera.data && (
        <ScanView
          style={StyleSheet.absoluteFill}
          scanType={ScanType.SCAN_FULL_SCREEN}
          isContinuous={false}
          lineWidth={0}
          cancelText=""
          successColor={CLEAR}
          pointViewColor={CLEAR}
          release={release}
          onScan={onScan}
        />
      )}
      <Tap
        accessibilityLabel="Close"
        onPress={leave}
        style={{ alignSelf: 'flex-start', marginTop, padding: px(16), gap: px(8) }}
      >
        <Glyph name="close" size={24} color="iconWhite" />
        <Title variant="fontT4_M" color="whiteFont">
          Scan
        </Title>
      </Tap>
    </Box>
  )
}
