import { fromJson, getQueryObject, is_obj } from 'app/utils'
import dayjs from 'dayjs'
import { VERIFY_TYPE } from './constants'
import type { PreCheck } from './memberService'

const { BVN, NIN } = VERIFY_TYPE

/** The number of digits of a BVN and of a NIN. */
export const ID_LENGTH = 11

/** An unescaped "#" would end the link. */
export const dialLinkOf = (code: string) => `tel:${encodeURIComponent(code)}`

/** Parses the host's link to a tier upgrade. */
export function readUpgradeLink(routerUri: string | undefined) {
  const { type, both, scene } = getQueryObject(routerUri)
  return { type: [BVN, NIN].find(kind => String(kind) === type), both: !!both, scene: scene || 'OTHER' }
}
export type UpgradeLink = ReturnType<typeof readUpgradeLink>

/** The ID that the page starts with, and whether the member can choose the other one. */
export function startOf(known: PreCheck | undefined, { type, both }: UpgradeLink) {
  if (!known) return { type: BVN, canSwitch: true }
  // If both are needed, the missing one comes next, whatever the link's type.
  const wanted = both ? undefined : type
  const canSwitch = !known.hasBvn === !known.hasNin && !wanted
  return { type: canSwitch ? BVN : (wanted ?? (known.hasNin ? BVN : NIN)), canSwitch }
}

/** The action of the result's button. Only "Complete" closes the page. */
export function nextStepOf({ type, both }: UpgradeLink, { hasBvn, hasNin }: PreCheck) {
  if (hasBvn && hasNin) return 'Complete'
  if (!both) return type ? 'Complete' : 'Continue'
  return hasBvn ? 'NIN Verification' : 'BVN Verification'
}

interface FaceCapture {
  /** 1 when the face was recognised, 0 when not. */
  result?: unknown
  /** The face's token. */
  param?: string
  errorMessage?: string
}

/** Some hosts put the record into their answer's `result`, as JSON text. */
export function wrappedCapture(answer: unknown): FaceCapture | undefined {
  const inner = is_obj(answer) && typeof answer.result === 'string' && fromJson(answer.result)
  return is_obj(inner) ? inner : undefined
}

export const readCapture = (answer: unknown): FaceCapture => wrappedCapture(answer) ?? (is_obj(answer) ? answer : {})

/** Formats "1990-03-07" as "Mar 07,1990", wherever the phone is. Undefined unless it is such a date. */
export function birthOf(birthday = '') {
  const parts = birthday.split('-').map(part => Number.parseInt(part, 10))
  const [year = 0, month = 0, day = 0] = parts
  return parts.length === 3 && year && month && day ? dayjs(new Date(year, month - 1, day)).format('MMM DD,YYYY') : ''
}
