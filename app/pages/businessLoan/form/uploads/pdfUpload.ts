import RNBridge from 'app/bridge'
import { ok_num, ok_str } from 'app/utils'
import { Toast } from 'design-kit'
import { openKovaloAppStoreForUpdate } from '../../shared/appStore'
import { showCustomConfirm } from '../../shared/dialogs'
import {
  compareVersions,
  getAppVersionCode,
  PDF_BANK_STATEMENT_UPLOAD_REQUIRED_VERSION as REQUIRED_VERSION,
} from '../../shared/versions'

export const UPLOAD_MESSAGES = {
  UPLOAD_FAILED: 'The photo could not be uploaded. Please try again.',
  PDF_SIZE_LIMITED: 'This file is too large. Please choose a PDF of 10 MB or less.',
  PDF_UPLOAD_FAILED: 'The PDF could not be uploaded. Please try again.',
  PDF_VERSION_LIMIT_TITLE: 'Update Required',
  PDF_VERSION_LIMIT_DESC: 'This version of Kovalo cannot upload PDF files. Please update the app to continue.',
  PDF_VERSION_LIMIT_BTN: 'Update Now',
}

// UNCONFIRMED(host): that `sizeLimit` is in bytes, and that 10 MB is what the back-end takes.
const SIZE_LIMIT = 10 * 1024 * 1024
/** The host's `code` if the merchant has not picked a file. */
export const BACKED_OUT = -1

/** Lets the merchant pick a PDF, and resolves with its address. Rejects with the host's reply. */
export async function uploadPdf() {
  const args = { sizeLimit: SIZE_LIMIT, useExtendedUploadTimeout: true }
  const address = ok_str(await RNBridge.nativeBridge({ group: 'file', id: 'upload', args }), 'entry.fileUrl')
  if (!address) throw new Error('The upload gave no address')
  return address
}

const offerUpdate = () =>
  showCustomConfirm({
    title: UPLOAD_MESSAGES.PDF_VERSION_LIMIT_TITLE,
    content: UPLOAD_MESSAGES.PDF_VERSION_LIMIT_DESC,
    okText: UPLOAD_MESSAGES.PDF_VERSION_LIMIT_BTN,
    maskClosable: true,
    onOk: () => void openKovaloAppStoreForUpdate(),
  }).catch(openKovaloAppStoreForUpdate)

/** Never rejects. */
export async function explainPdfFailure(failure: unknown) {
  if (ok_num(failure, 'code') === BACKED_OUT) return
  if (ok_str(failure, 'msg').includes('sizeLimitError'))
    return void Toast.middle({ content: UPLOAD_MESSAGES.PDF_SIZE_LIMITED, duration: Toast.LONG })
  const version = await getAppVersionCode()
  if (version > 0 && !compareVersions(version, REQUIRED_VERSION)) await offerUpdate()
  else Toast.middle({ content: UPLOAD_MESSAGES.PDF_UPLOAD_FAILED, duration: Toast.LONG })
}
