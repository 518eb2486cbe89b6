import { remember } from '../../memory'
import type { Commands } from '../commands'
import { isIOS } from '../facts'
import { privateAddress } from '../ready'
import { ask } from '../stage'

/** Android tells by a number of its own that the user left the capture. */
const CANCELLED = () => ({ code: -1, msg: isIOS() ? 'cancel' : '5' })

/** The code with which the next selfie of a credit application fails, whatever the camera saw. */
export const selfie = remember(() => ({ errorCode: undefined as string | undefined }))

/** iOS tells of a failure in its reply, Android by refusing. */
async function takeSelfie() {
  const isRecognised = await ask('face', {})
  const errorCode = isRecognised === undefined ? CANCELLED().msg : (selfie.errorCode ?? (!isRecognised && 'VL000075'))
  if (errorCode && !isIOS()) throw { code: -1, msg: errorCode }
  const entry = errorCode ? { errorCode } : { s3Url: privateAddress('selfie-photo.jpg') }
  return isIOS() ? entry : JSON.stringify(entry)
}

/** The identity screens name a scene by a text; the face step of an application does not. */
export async function captureFace(args?: object) {
  if (typeof (args as { scene?: unknown } | undefined)?.scene !== 'string') return takeSelfie()
  const isRecognised = await ask('face', {})
  if (isRecognised === undefined) throw CANCELLED()
  return isRecognised
    ? { result: 1, param: 'face-token-1' }
    : { result: 0, errorMessage: 'The face was not recognised' }
}

export const commands: Commands = { 'credit/faceRec': captureFace }
