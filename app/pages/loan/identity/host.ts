import RNBridge from 'app/bridge'
import { readHeaderBuildNumber } from 'app/bridge/versionCode'
import { FACE_ERROR_CODE } from 'app/pages/security/identity/constants'
import { isIOS } from 'design-kit'
import { useState } from 'react'

interface FaceCapture {
  /** 1: recognised. */
  result?: number
  /** The token that identifies the face at the back-end. */
  param?: string
  errorMessage?: string
}

/**
 * Lets the host capture the user's face for a `FACE_CAPTURE_SCENE`, and calls back with the face's token or an error
 * message. If the user leaves the capture, Android does not call back, and iOS reports a failure. Resolves when the
 * host has finished, whatever the outcome.
 */
export async function faceRec(scene: string, callback: (ok: boolean, tokenOrMessage: string) => void): Promise<void> {
  const command = isIOS()
    ? { group: 'credit', id: 'routeManager', args: { key: 'faceRec', scene } }
    : { group: 'credit', id: 'faceRec', args: { scene } }
  const capture = await RNBridge.nativeBridge<FaceCapture | null>(command).then(
    ({ entry }) => entry,
    (refusal?: { msg?: string }): FaceCapture | null =>
      refusal?.msg === FACE_ERROR_CODE.REC_CANCEL_ANDROID ? null : { result: 0, errorMessage: refusal?.msg },
  )
  if (capture?.result === 1 && capture.param) callback(true, capture.param)
  else if (capture?.result === 0) callback(false, capture.errorMessage ?? '')
}

/** The first host builds whose face capture works for these screens. */
const FIRST_BUILD = { android: 511300000, ios: 2311301 }

export const supportFaceCapture = (buildNumber: number) => buildNumber >= FIRST_BUILD[isIOS() ? 'ios' : 'android']

/** The host's build number; 0 when it cannot be read. */
export function useClientCode(): { versionCode: number } {
  const [versionCode] = useState(readHeaderBuildNumber)
  return { versionCode }
}

/** Tells the host that the member has reached a higher tier. */
export const upgradeByBVNSuccess = () =>
  void RNBridge.nativeBridge({ group: 'credit', id: 'routeManager', args: { key: 'UpgradeByBVNSuccess' } }).catch(
    () => {},
  )
