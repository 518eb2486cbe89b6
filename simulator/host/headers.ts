import { facts, fullVersion, isIOS, versionCode } from './facts'

/** Not a real signature: it only changes with the signed text. */
const digest = (text: string) =>
  [...text].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 16777619) >>> 0, 2166136261).toString(16)

/** The headers of a request with the body `text`. */
export function signedHeaders(text = ''): string {
  const time = String(Date.now())
  const memberId = facts.user?.memberId
  return JSON.stringify({
    QB_TOKEN: facts.user ? `token-${digest(String(memberId))}` : '',
    QB_DEVICE_ID: 'b7c1f0a2-5d3e-4f61-9a48-2e6d8c0b91f7',
    QB_DEVICE_TYPE: isIOS() ? 'IOS' : 'ANDROID',
    QB_CLIENT_VER: fullVersion(),
    QB_CLIENT_VER_CODE: versionCode(),
    QB_TIMESTAMP: time,
    QB_REQ_SIGN: digest(`1${text}${time}`),
    QB_REQ_SIGN_2: digest(`2${text}${time}`),
    QB_REQ_SIGN_V2: digest(`v2${text}${time}`),
    QB_COUNTRY_CODE: facts.country,
    QB_BODY_WITH_BLACK_BOX: btoa(JSON.stringify({ blackBox: `box-${digest(time)}` })),
    ...(memberId && text !== 'isIOSRemoveMemberId' ? { memberId: String(memberId) } : {}),
  })
}
