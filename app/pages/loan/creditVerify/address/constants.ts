/**
 * Supplies the address step with its texts, the choices for the owner relationship, the keyboard
 * spacing and a switch for the reminder. The spacing values are combined in roomUnder, so a change
 * to one shifts the fields that share it.
 */
export const ADDRESS_DETAIL_TIPS = 'Confirm if this is your current address. Please update if not.'
export const PARSE_FAIL_TITLE = 'Upload Failed'
export const PARSE_FAIL_MESSAGE = 'Your document upload failed. Please check your file format and size, then try again.'
export const WHATSAPP_HINT = 'An auditor will add your WhatsApp account to complete video verification.'
export const PROPERTY_PROOF_PHONE_HINT = 'Please contact the owner to confirm. Our team will verify within 30 minutes.'
export const PROPERTY_ACCOUNT_NAME_QUESTION = 'Is the account name on the bill yours?'
export const PROPERTY_OWNER_INFO_HINT =
  'Add property owner info; we will call within 30 mins. Unreached will affect approval.'
export const PHONE_INVALID_MSG = 'Please enter a valid phone number'
export const WHATSAPP_PHONE_INVALID_MSG = PHONE_INVALID_MSG

/**
 * Label and value are the same word, so the form stores exactly what the user reads.
 */
export const OWNER_RELATION_OPTIONS = ['Parent', 'Child', 'Tenant'].map(value => ({ label: value, value }))

/** Keeps a field at the end of the page above the keyboard, in layout units. */
export const ADDRESS_KEYBOARD_BOTTOM_BUTTON_HEIGHT = 88
export const ADDRESS_KEYBOARD_SCROLL_PADDING_EXTRA = 48
export const ADDRESS_KEYBOARD_IOS_OFFSET_ADJUST = 40
export const ADDRESS_KEYBOARD_ANDROID_OFFSET_ADJUST = 0
/**
 * The keys double as the field names that the form accepts as focused. For ownerName on Android,
 * 48 + 0 + 48 - 88 leaves 8.
 */
export const ADDRESS_KEYBOARD_FIELD_RESERVED_EXTRA = {
  whatsapp: { ios: 96, android: 120 },
  ownerName: { ios: 48, android: 48 },
  ownerPhone: { ios: 0, android: 0 },
  default: { ios: 120, android: 160 },
}

/** Developer switch: the reminder shows every time. */
export const EXCLUSIVE_REMINDER_DEBUG_ALWAYS_SHOW: boolean = false
