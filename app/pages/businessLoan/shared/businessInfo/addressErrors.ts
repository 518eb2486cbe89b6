export const ADDRESS_BUSINESS_API_ERROR_CODES = {
  STATE_VALIDATION_FAILED: '50100039',
  LGA_VALIDATION_FAILED: '50100040',
  ADDRESS_BUSINESS_ERROR: '50100053',
} as const

export const ADDRESS_BUSINESS_API_ERROR_CODE_SET = new Set<string>(Object.values(ADDRESS_BUSINESS_API_ERROR_CODES))

export const isAddressBusinessApiError = (code?: string) => !!code && ADDRESS_BUSINESS_API_ERROR_CODE_SET.has(code)

interface AddressError {
  title: string
  message: string
  /** Shown if the refusal comes before an application starts. */
  preVerifyMessage: string
  /** The fields of the form that are no longer valid, and their pickers. */
  clears?: { fields: string[]; pickers: ('pickStateRef' | 'pickAreaRef' | 'pickLGARef')[] }
}

const BELOW_THE_STATE = ['areaName', 'areaCode', 'lgaName', 'lgaCode', 'addressDetail']

const OTHER: AddressError = {
  title: 'Business Information Error',
  message: 'Submission failed, please check your information and try again.',
  preVerifyMessage:
    'Your current location does not match the store location. Please apply at the business address or correct your business address',
}

const { STATE_VALIDATION_FAILED, LGA_VALIDATION_FAILED, ADDRESS_BUSINESS_ERROR } = ADDRESS_BUSINESS_API_ERROR_CODES

const ADDRESS_ERRORS: Record<string, AddressError> = {
  [STATE_VALIDATION_FAILED]: {
    title: 'State Validation Error',
    message: 'State validation failed, please check your input.',
    preVerifyMessage: 'Your selected state is invalid. Please correct your business address.',
    clears: {
      fields: ['stateName', 'stateCode', ...BELOW_THE_STATE],
      pickers: ['pickStateRef', 'pickAreaRef', 'pickLGARef'],
    },
  },
  [LGA_VALIDATION_FAILED]: {
    title: 'Local Government Area Validation Error',
    message: 'Local Government Area validation failed, please check your input.',
    preVerifyMessage: 'Your selected LGA/Area is invalid. Please correct your business address.',
    clears: { fields: BELOW_THE_STATE, pickers: ['pickAreaRef', 'pickLGARef'] },
  },
}

const addressError = (code = '') => ADDRESS_ERRORS[code] ?? OTHER

export const getAddressBusinessErrorTitle = (code?: string) => addressError(code).title
export const getAddressBusinessDefaultMessage = (code?: string) => addressError(code).message
export const getAddressBusinessPreVerifyMessage = (code?: string) => addressError(code).preVerifyMessage

/** A refused save has one more code, and its own text for a merchant who is not at the address. */
export const SAVE_ERRORS: Record<string, AddressError | undefined> = {
  ...ADDRESS_ERRORS,
  '50100041': OTHER,
  [ADDRESS_BUSINESS_ERROR]: {
    ...OTHER,
    title: 'Address Validation Error',
    message:
      "Your current location doesn't match the business address. Please provide the correct address or start a new application at the store's location.",
  },
}
