import { FACE_CAPTURE_SCENE, VERIFY_TYPE } from './constants'

const NIN = {
  type: VERIFY_TYPE.NIN,
  name: 'NIN',
  label: 'NIN Number',
  /** Dialled on the member's phone, it tells them their number. */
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

/** The kinds of ID by which a member can be verified, in the order in which they are offered. */
export const ID_TYPES = [NIN, BVN]

export const idTypeOf = (type: VERIFY_TYPE) => (type === VERIFY_TYPE.BVN ? BVN : NIN)
