/*
 * Stores filled agreements in a private bucket and hands out temporary addresses for reading them.
 * An upload takes three steps in a fixed order: ask the back-end for an upload address, PUT the
 * text there, then ask for a download address. Each step throws when it fails, so a caller that
 * gets an address knows that the PUT was accepted.
 */
import RNBridge from 'app/bridge'
import { AppEnv } from 'app/bridge/environment'
import { BUCKETS } from 'app/components/photos/privateLinks'
import { pageRequest } from 'app/request'
import { ACCEPTS_HTML, fillTemplate, type TemplateParams } from './agreementHtml'
import { plainRequest } from './plainHttp'

/**
 * The toast is hidden because a failure is passed on to the caller, who decides whether to report
 * it.
 */
const presign = async (url: string, data: object) =>
  (await pageRequest<string>({ url, method: 'post', data, hideErrorToast: true })).data

/** Agreements have buckets of their own, apart from the pictures. */
function uploadBucket() {
  const environment = RNBridge.getAppEnv()
  const isLive = environment === AppEnv.Prem || environment === AppEnv.Release
  // Every environment other than the two live ones shares the development bucket.
  return isLive ? BUCKETS.upload : BUCKETS.developmentUpload
}

interface PrivateUpload {
  filePath: string
  content: string
  contentType: string
  /** How long the two addresses work, in seconds. */
  uploadExpiration?: number
  /**
   * One hour when it is left out; the upload address gets one minute.
   */
  downloadExpiration?: number
}

/** Stores a text in the private bucket. Returns an address that can read it for a while. */
export async function uploadToPrivateS3(upload: PrivateUpload) {
  const { filePath, content, contentType, uploadExpiration = 60, downloadExpiration = 3600 } = upload
  // Both presign requests use this object, so the download address points to the bucket and path
  // that were written.
  const file = { bucketName: uploadBucket(), filePath }
  const uploadUrl = await presign('/api/m-front/obs/generatePresignedUrlForUpload', {
    ...file,
    contentType,
    expiration: uploadExpiration,
    permission: 2,
  })
  if (!uploadUrl) throw new Error('uploadToPrivateS3: failed to get presigned upload URL')

  // The content type repeats the one named in the presign request, since a signature that covers
  // this header would not fit another.
  const put = await plainRequest(uploadUrl, { method: 'PUT', headers: { 'Content-Type': contentType }, body: content })
  if (!put.ok) throw new Error(`uploadToPrivateS3: S3 PUT failed with HTTP ${put.status}`)

  // If this step fails the text is already stored, but the caller gets an error and no address.
  const accessUrl = await presign('/obs/generatePresignedUrlForDownload', { ...file, expiration: downloadExpiration })
  if (!accessUrl) throw new Error('uploadToPrivateS3: upload succeeded but failed to get presigned download URL')
  return { key: filePath, accessUrl }
}

/** Returns the address of the stored page. */
export async function storeGuarantorAgreement(html: string, agreementId: string) {
  // The time in the name gives a later upload of the same agreement a path of its own, instead of
  // overwriting the earlier page.
  const filePath = `guarantor/agreement/${agreementId}/${Date.now()}.html`
  return (await uploadToPrivateS3({ filePath, content: html, contentType: 'text/html; charset=utf-8' })).accessUrl
}

/** Fetches, fills and stores in one call. */
export async function uploadGuarantorAgreementHtml(
  templateAddress: string,
  params: TemplateParams | undefined,
  agreementId: string,
) {
  // The template is fetched without the browser-like agent that `fetchRemoteLoanAgreementHtml`
  // sends.
  const { ok, status, body } = await plainRequest(templateAddress, { headers: ACCEPTS_HTML })
  if (!ok) throw new Error(`uploadGuarantorAgreementHtml: failed to fetch template (HTTP ${status})`)
  return storeGuarantorAgreement(fillTemplate(body, params), agreementId)
}
