import { nativeHost } from './native'

/** The signed-in user, as far as screens read it. */
interface SignedInUser {
  memberId?: string | number
  /** Another spelling of `memberId`, on some hosts. */
  memberID?: string | number
  /** With the country code: "+2348031647725". */
  phoneNumber?: string
  fullName?: string
  nickName?: string
  firstName?: string
  lastName?: string
  accountNumber?: string
  accountNo?: string
  mobileNo?: string
  useLoginPassword?: boolean
}

/** Empty when nobody is signed in. */
export function getSignedInUser(): SignedInUser {
  try {
    return JSON.parse(nativeHost().getUserInfo?.() || '{}') ?? {}
  } catch {
    return {}
  }
}

/** An empty text when nobody is signed in. */
export function getMemberId(): string {
  const { memberId, memberID } = getSignedInUser()
  return String(memberId || memberID || '')
}
