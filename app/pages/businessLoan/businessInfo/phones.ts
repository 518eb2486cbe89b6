import { formatPhoneForSubmission, is_obj, nationalDigits } from 'app/utils'

type Entry = string | null | undefined

export const getLocalPhoneDigits = (entry: Entry) => nationalDigits(entry)

/** A local number has eleven digits, or ten without its leading 0. An empty value is not valid. */
export const isLocalPhoneLengthInvalidRequired = (entry: Entry) => ![10, 11].includes(getLocalPhoneDigits(entry).length)

export {
  getLocalPhoneDigits as getLocalWhatsappDigits,
  isLocalPhoneLengthInvalidRequired as isLocalPhoneLengthInvalidOptional,
}

/** The same, but an empty value is valid. */
export const isWhatsappLocalLengthInvalid = (entry: Entry) =>
  getLocalPhoneDigits(entry) !== '' && isLocalPhoneLengthInvalidRequired(entry)

/** "0234" followed by the local number; undefined if there is none. */
export const normalizeWhatsapp = (entry: Entry) =>
  getLocalPhoneDigits(entry) ? formatPhoneForSubmission(entry) : undefined

export const normalizeWhatsappInPayload = <Payload>(payload: Payload): Payload =>
  is_obj(payload) && typeof payload.whatsapp === 'string'
    ? { ...payload, whatsapp: normalizeWhatsapp(payload.whatsapp) ?? '' }
    : payload
