import type { Commands } from '../commands'
import { isIOS } from '../facts'
import { ask } from '../stage'

/** Android tells by a number of its own that the user left the capture. */
const CANCELLED = () => ({ code: -1, msg: isIOS() ? 'cancel' : '5' })

export async function captureFace() {
  const isRecognised = await ask('face', {})
  if (isRecognised === undefined) throw CANCELLED()
  return isRecognised
    ? { result: 1, param: 'face-token-1' }
    : { result: 0, errorMessage: 'The face was not recognised' }
}

export const commands: Commands = { 'credit/faceRec': captureFace }
