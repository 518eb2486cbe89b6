import { failureOf, isLeftToHost, isVerdict } from 'app/request'
import { Toast } from 'design-kit'
import { cacProofAuthenticate, merchantDoorOcr } from '../../../api/business'

type PhotoField = 'businessAddressPhoto' | 'cacCertificatePhoto'

const PREMISE = 'businessAddressPhoto'
const CERTIFICATE = 'cacCertificatePhoto'
const TITLES: Record<string, string | undefined> = {
  [PREMISE]: 'Photo of your Business Premise',
  [CERTIFICATE]: 'CAC Certificate Photo',
}

interface ErrorDialog {
  show(title: string, message?: string): void
}
type UpdateField = (field: PhotoField, value: string) => void

const registered: { dialog?: ErrorDialog | null; update?: UpdateField | null } = {}

/** Returns the function that removes the registration, unless a later one has replaced it. */
function register<Slot extends keyof typeof registered>(slot: Slot, value: (typeof registered)[Slot]) {
  registered[slot] = value
  return () => {
    if (registered[slot] === value) registered[slot] = undefined
  }
}

/** Without a dialog, a refusal is shown in a toast. */
export const setValidationErrorDialogRef = (dialog?: ErrorDialog | null) => register('dialog', dialog)

/** Without this function, a refused photo stays in its form. */
export const setUpdateBusinessInfoFn = (update?: UpdateField | null) => register('update', update)

/** Stays open after a success: the caller hides it. */
export const showValidationLoading = () => Toast.loading({ content: 'Validating photos...', duration: Toast.INFINITY })

export const hideValidationLoading = () => Toast.hide()

function tell(dialog: ErrorDialog | null | undefined, title: string, message?: string) {
  if (dialog) return dialog.show(title, message)
  Toast.hide()
  Toast.bottom({ content: message || 'Validation failed. Please try again.', duration: Toast.LONG })
}

/** A `field` that is not one of the two photo fields is used as the title. */
export const showValidationErrorDialog = (field: string = PREMISE, message?: string) =>
  tell(registered.dialog, TITLES[field] ?? field, message)

export const clearPhotoData = (field: PhotoField) => registered.update?.(field, '')

function refuse(field: PhotoField, message: string, { clears = true } = {}) {
  hideValidationLoading()
  showValidationErrorDialog(field, message)
  if (clears) clearPhotoData(field)
  return false
}

/** Without a reply there is no result, so the photo is kept. */
function failCheck(field: PhotoField, error: unknown, otherwise: string) {
  if (!isLeftToHost(error)) return refuse(field, failureOf(error).respMsg || otherwise, { clears: isVerdict(error) })
  hideValidationLoading()
  return false
}

const isWebAddress = (address?: string) => !!address?.startsWith('http')

/** Like the two below, it never rejects. If it resolves with false, the user has already been told why. */
export async function validateBusinessPremisePhoto(address?: string) {
  if (!address) return refuse(PREMISE, 'Please upload your business premise photo.', { clears: false })
  if (!isWebAddress(address)) return refuse(PREMISE, 'Invalid photo URL. Please upload again.')
  return merchantDoorOcr({ fileName: [address], isCacOnBoarding: false }).then(
    ({ data, respMsg }) =>
      !!data || refuse(PREMISE, respMsg || 'Business premise photo validation failed. Please upload a clear photo.'),
    error => failCheck(PREMISE, error, 'Business premise photo validation failed. Please try again.'),
  )
}

/** Resolves with true without a certificate, because it is optional here. */
export async function validateCacCertificatePhoto(cacProof?: string) {
  if (!cacProof) return true
  if (!isWebAddress(cacProof)) return refuse(CERTIFICATE, 'Invalid CAC photo URL. Please upload again.')
  return cacProofAuthenticate({ cacProof, scene: 2 }).then(
    ({ data }) => {
      if (!data) return refuse(CERTIFICATE, 'CAC validation failed. Please try again.')
      if (data.ocrIsSuccess !== true) return refuse(CERTIFICATE, "CAC Photo isn't Clear, Please Retake")
      return data.authIsSuccess === true || refuse(CERTIFICATE, 'CAC verification failed, please upload again')
    },
    error => failCheck(CERTIFICATE, error, 'CAC certificate photo validation failed. Please try again.'),
  )
}

/** Checks any field's photo. All but the certificate count as premises. `dialog` is only used for an invalid URL. */
export async function validateOcr(
  address: string | undefined,
  field: string,
  dialog?: { current?: ErrorDialog | null } | null,
) {
  const isCertificate = field === CERTIFICATE
  if (isWebAddress(address))
    return isCertificate ? validateCacCertificatePhoto(address) : validateBusinessPremisePhoto(address)
  hideValidationLoading()
  tell(dialog?.current, TITLES[isCertificate ? CERTIFICATE : PREMISE] ?? '', 'Invalid image URL. Please try again.')
  return false
}
