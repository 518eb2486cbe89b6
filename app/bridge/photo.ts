import { wait } from 'app/utils/time/wait'
import { isIOS } from 'design-kit/platform'
import BridgeClient from './client'
import RNBridge from './index'

export const PHOTO_SOURCE = { CAMERA: 0, ALBUM: 1 } as const

/** iOS cannot open its picker while the sheet that asked for the source is still sliding away. */
const SHEET_LEAVES = 600

interface PhotoOptions {
  /** A private photo can be shown only by `PrivateImage`. */
  isPrivate: boolean
  /** The screen's `usePause()`: no picker then opens for a screen that has closed. */
  pause?: (ms: number) => Promise<unknown>
}

const isCancel = (reply: unknown) => String((reply as { msg?: string } | undefined)?.msg).toLowerCase() === 'cancel'

/**
 * The host takes or picks a photo and uploads it. `source` is the `index` of the choice in `SelectUploadType`. Resolves
 * with the photo's address, or with nothing when the user backs out; rejects when the upload fails.
 */
export async function uploadPhotoFrom(source: number, { isPrivate, pause = wait }: PhotoOptions) {
  if (isIOS()) {
    await pause(SHEET_LEAVES)
    return new Promise<string | undefined>((resolve, reject) =>
      RNBridge.uploadPhotoWith(
        source === PHOTO_SOURCE.CAMERA,
        isPrivate,
        upload => {
          const [address] = [upload.result].flat()
          if (upload.message === 'success' && address) resolve(address)
          else reject(upload)
        },
        () => resolve(undefined),
      ),
    )
  }
  try {
    const reply = await BridgeClient.uploadPhoto({ type: source, private: isPrivate })
    if (isCancel(reply) || !reply.entry?.photoUrl) throw reply
    return reply.entry.photoUrl
  } catch (reply) {
    if (isCancel(reply)) return undefined
    throw reply
  }
}
