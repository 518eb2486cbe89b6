/** Codes of the back-end and the host about a member's identity, for all screens that verify it. */

/** The result of an application for a higher tier. */
export enum VERIFY_STATUS {
  SUCCESSFUL = 1,
  OTP = 2,
  /** The number is not enough: the back-end also needs a face. */
  NEED_COMPLETE_INFO = 3,
}

export enum VERIFY_TYPE {
  BANK_ACCOUNT = 2,
  BVN = 3,
  NIN = 4,
  PHONE = 5,
}

/** The purpose of a face capture by the host. */
export const FACE_CAPTURE_SCENE = {
  BVN: '16',
  NIN: '17',
  FACE_COLLECTION: '23',
  AGENT_FACE_COLLECTION: '9',
  ACCOUNT_MANAGEMENT: '24',
  GUARDIAN_AUTHORIZATION: '50',
} as const

export enum SCENE_TYPE {
  SignUp = 1,
  Login = 2,
  H5Verify = 3,
}

/** The status of a member's identity. */
export enum USER_TYPE {
  NoNinT1 = 0,
  NoBvnT1 = 1,
  NormalT2 = 2,
  Degrade = 3,
  Frozen = 4,
  ShouldFrozen = 5,
  Abnormal = 6,
}

export const YES_OR_NO = { Yes: '1', No: '0' } as const

/** The lists of answers for a member's profile. */
export const BASIC_DATA_TYPE = {
  Industry: '0',
  Occupation: '1',
  SourceOfFunds: '2',
  AnnualIncome: '3',
  PositionHeld: '4',
  Nationality: '5',
} as const

export const FACE_ERROR_CODE = {
  /** Too many captures today. */
  EXCEED_LIMIT: 'VL000073',
  SERVICE_UNABLE: 'VL000074',
  REC_FAILED: 'VL000075',
  /** Do not show this message to the user. */
  NOT_SHOW: 'VL000014',
  /** The user left the capture. */
  REC_CANCEL_ANDROID: '5',
  REC_CANCEL_IOS: 'cancel',
} as const

/** Whether the member's e-mail address is verified. */
export const MAIL_STATUS = { Unbound: '0', Verified: '1', Unverified: '2' } as const

/**
 * The host setting with the four characters that are added to the PIN's digits before the digest. The back-end uses the
 * same.
 */
// UNCONFIRMED(host): the name of this setting.
export const PIN_SALT_SETTING = 'pinSalt'

const NIN = {
  type: VERIFY_TYPE.NIN,
  name: 'NIN',
  label: 'NIN Number',
  /** If the member dials this code, the phone shows their number. */
  dialCode: '*346#',
  faceScene: FACE_CAPTURE_SCENE.NIN,
}
const BVN = {
  type: VERIFY_TYPE.BVN,
  name: 'BVN',
  label: 'BVN Code',
  dialCode: '*565*0#',
  faceScene: FACE_CAPTURE_SCENE.BVN,
}

/** The types of ID that can verify a member, in the order of the choice. */
export const ID_TYPES = [NIN, BVN]

export const idTypeOf = (type: VERIFY_TYPE) => (type === VERIFY_TYPE.BVN ? BVN : NIN)
