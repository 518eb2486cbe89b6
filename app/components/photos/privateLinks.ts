import RNBridge from 'app/bridge'
import environments, { AppEnv, getENVData, isTestEnvironment } from 'app/bridge/environment'
import { convertPrivateLink } from './service'

// UNCONFIRMED(operations): the names of the buckets, and the host of the test bucket.
export const BUCKETS = {
  upload: 'kovalo-upload',
  developmentUpload: 'kovalo-upload-dev',
  testImages: 'kovalo-private-test',
  images: 'kovalo-private',
}
const TEST_IMAGES_HOST = 'kovalo-private-test.obs.kovalo.example'

export const BUCKET_FOLDERS = Object.values(BUCKETS).map(bucket => `/${bucket}/`)

/** A file's path begins behind the first of these that its address holds. */
export const buckets = [...BUCKET_FOLDERS, `${TEST_IMAGES_HOST}/`]
export const private_buckets = [...BUCKET_FOLDERS, BUCKETS.testImages, `${BUCKETS.images}/faceImage/`]

/** Where the host's environment keeps private files. Pre-production has the bucket of the test environments. */
export function privateStore() {
  const environment = RNBridge.getAppEnv()
  const isLive = environment === AppEnv.Prem || environment === AppEnv.Release
  return {
    baseUrl: (isTestEnvironment() ? environments.test : getENVData()).baseUrl,
    bucketName: isLive ? BUCKETS.images : BUCKETS.testImages,
  }
}

const PRIVATE_FOLDERS = ['/private/', '/faceCapture/', '/faceImage/']

export interface PrivateLinkRules {
  /** Converts an address in a private folder also when its bucket is unknown. */
  isPrivate?: boolean
  /** How long the viewable address is to work. */
  expiration?: number
  /** For pictures in another storage: its private folders, and what to use instead of `buckets`. */
  folders?: string[]
  pathMarkers?: string[]
}

export const isPresignedImageUrl = (address?: string) =>
  /[?&](X-Amz-|Signature=|Expires=|x-obs-|AWSAccessKeyId=)/i.test(address ?? '')

export function needsConversion(address: string, { isPrivate, folders = PRIVATE_FOLDERS }: PrivateLinkRules) {
  const holds = (marker: string) => address.includes(marker)
  return !isPresignedImageUrl(address) && folders.some(holds) && (!!isPrivate || private_buckets.some(holds))
}

/** Both by the stored address. A viewable address is kept for the whole run, also beyond its validity. */
const converted = new Map<string, string>()
const pending = new Map<string, Promise<string>>()

export const getCachedPublicImageUrl = (stored: string) => converted.get(stored)

export function setCachedPublicImageUrl(stored: string, viewable: string) {
  if (stored && viewable) converted.set(stored, viewable)
}

/** Simultaneous calls for the same address share one conversion. */
export async function dedupePrivateImageConvert(stored: string, convert: () => Promise<string>) {
  const known = converted.get(stored) ?? pending.get(stored)
  if (known) return known
  const conversion = convert()
    .then(viewable => {
      setCachedPublicImageUrl(stored, viewable)
      return viewable
    })
    .finally(() => pending.delete(stored))
  pending.set(stored, conversion)
  return conversion
}

export const viewableAddressOf = (stored: string, { expiration = 3000, pathMarkers = buckets }: PrivateLinkRules) =>
  dedupePrivateImageConvert(stored, async () => {
    const { baseUrl, bucketName } = privateStore()
    const marker = pathMarkers.find(each => stored.includes(each))
    const { data } = await convertPrivateLink({
      baseUrl,
      data: {
        bucketName,
        contentType: 'image/jpeg',
        expiration,
        filePath: marker ? stored.slice(stored.indexOf(marker) + marker.length) : '',
      },
    })
    return data ?? ''
  })
