import { remember } from '../../memory'
import type { Commands } from '../commands'
import { isIOS } from '../facts'
import { privateAddress } from '../ready'
import { ask } from '../stage'

/** Android has a separate code for a capture that the user has left. */
const CANCELLED = () => ({ code: -1, msg: isIOS() ? 'cancel' : '5' })

/** The error code of the next selfie in a credit application, whatever the camera saw. */
export const selfie = remember(() => ({ errorCode: undefined as string | undefined }))

/** iOS resolves with the error, Android rejects. */
async function takeSelfie() {
  const isRecognised = await ask('face', {})
  const errorCode = isRecognised === undefined ? CANCELLED().msg : (selfie.errorCode ?? (!isRecognised && 'VL000075'))
  if (errorCode && !isIOS()) throw { code: -1, msg: errorCode }
  return errorCode ? { errorCode } : JSON.stringify({ s3Url: privateAddress('selfie-photo.jpg') })
}

/** The identity screens pass a text as the scene; the face step of an application does not. */
export async function captureFace(args?: object) {
  if (typeof (args as { scene?: unknown } | undefined)?.scene !== 'string') return takeSelfie()
  const isRecognised = await ask('face', {})
  if (isRecognised === undefined) throw CANCELLED()
  const capture = isRecognised
    ? { result: 1, param: 'face-token-1' }
    : { result: 0, errorMessage: 'The face was not recognised' }
  return isIOS() ? capture : JSON.stringify(capture)
}

export const commands: Commands = { 'credit/faceRec': captureFace }
