import RNBridge from 'app/bridge'
import { FACE_ERROR_CODE } from 'app/pages/security/identity/constants'
import { fromJson } from 'app/utils'
import { isIOS } from 'design-kit'
import type { Notice } from '../../components/NoticeDialog'

export const FACE_VERIFY_CODE = FACE_ERROR_CODE

type Capture =
  | { kind: 'cancelled' }
  | { kind: 'failed'; code?: string }
  /** `entry` is missing if the host's reply could not be read. */
  | { kind: 'taken'; entry?: { s3Url?: string } }

/** Asks the host to take a selfie and upload it. */
export async function captureFace(applyId?: string): Promise<Capture> {
  const command = isIOS()
    ? { group: 'credit', id: 'routeManager', args: { key: 'faceRec', applyId, scene: 0 } }
    : { group: 'credit', id: 'faceRec', args: {} }
  try {
    const reply = await RNBridge.nativeBridge(command)
    const entry = (fromJson(reply.entry) ?? undefined) as { s3Url?: string; errorCode?: string } | undefined
    if (!isIOS() || (reply.entry && !entry?.errorCode)) return { kind: 'taken', entry }
    return entry?.errorCode === FACE_VERIFY_CODE.REC_CANCEL_IOS
      ? { kind: 'cancelled' }
      : { kind: 'failed', code: entry?.errorCode }
  } catch (refusal) {
    const code = (refusal as { msg?: string } | undefined)?.msg
    return code === FACE_VERIFY_CODE.REC_CANCEL_ANDROID ? { kind: 'cancelled' } : { kind: 'failed', code }
  }
}

const NOTICES: Record<string, Notice | undefined> = {
  [FACE_VERIFY_CODE.EXCEED_LIMIT]: {
    content: 'The number of face recognition times has reached the limit today. Please try again tomorrow',
    confirmBtnText: 'Sign Out',
  },
  [FACE_VERIFY_CODE.REC_FAILED]: {
    content: 'Please complete the action as required in a place with clear light',
    cancelBtnText: 'Give up',
    confirmBtnText: 'Try again',
  },
}

export const noticeOf = (code = ''): Notice =>
  NOTICES[code] ?? {
    content: 'This service is experiencing high traffic at the moment. Please try again in 15 minutes.',
    confirmBtnText: 'Got it',
  }
