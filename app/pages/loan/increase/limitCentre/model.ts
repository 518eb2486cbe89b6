import { fromJson, ok_str } from 'app/utils'
import type { PersonalInfoRecord } from '../../api/applicantService'
import type { CreditLimitCenterMaterial, CreditLimitReviewResult, PersonalInfoDetail } from '../../api/financeService'

// The gauge. Angles are degrees: 180 is its left end, 270 its top, 360 its right end.

export function pointAt(angle: number, radius: number) {
  const radians = (angle * Math.PI) / 180
  return { x: 180 + radius * Math.cos(radians), y: 170 + radius * Math.sin(radians) }
}

function at(angle: number, radius: number) {
  const { x, y } = pointAt(angle, radius)
  return `${x} ${y}`
}

const largeArc = (start: number, end: number) => (Math.abs(end - start) <= 180 ? 0 : 1)

export function bandPath(start: number, end: number) {
  const flag = largeArc(start, end)
  const outer = `M ${at(start, 159)} A 159 159 0 ${flag} 1 ${at(end, 159)}`
  return `${outer} L ${at(end, 131)} A 131 131 0 ${flag} 0 ${at(start, 131)} Z`
}

export const ARC_RADIUS = 145

export const progressPath = (end: number) =>
  `M ${at(180, ARC_RADIUS)} A ${ARC_RADIUS} ${ARC_RADIUS} 0 ${largeArc(180, end)} 1 ${at(end, ARC_RADIUS)}`

export const angleOf = (limit = 0, maximum = 0) =>
  180 + 180 * (maximum > 0 ? Math.min(Math.max(limit / maximum, 0), 1) : 0)

const SHOWN_OF_TASK = ['code', 'applySimpleStatus', 'buttonName', 'name', 'desc', 'tag'] as const

const shownOf = ({ applySimpleStatus, title, description, guideMaterialList = [] }: CreditLimitReviewResult) =>
  JSON.stringify([
    applySimpleStatus,
    title,
    description,
    guideMaterialList.map((task?: CreditLimitCenterMaterial) => SHOWN_OF_TASK.map(field => task?.[field])),
  ])

export const isSameReviewResult = (a: CreditLimitReviewResult, b: CreditLimitReviewResult) => shownOf(a) === shownOf(b)

const addressOf = (text?: string) => ({ detail: ok_str(fromJson(text), 'detail') })

function imagesOf(text?: string): string[] {
  const list = fromJson(text)
  return Array.isArray(list) ? list.filter(Boolean) : []
}

export function personalInfoOf(detail: PersonalInfoDetail): PersonalInfoRecord {
  const { workStatus, maritalStatus, incomeRange, incomeType, companyName } = detail
  return {
    ...{ workStatus, maritalStatus, incomeRange, incomeType, companyName },
    workAddress: addressOf(detail.workAddress),
    businessAddress: addressOf(detail.businessAddress),
    homeAddress: addressOf(detail.homeAddress),
    incomeProofImages: imagesOf(detail.incomeProofImages),
    cacImages: imagesOf(detail.cacImages),
  }
}

/** The addresses are JSON texts, as in the back-end's record. */
export const savedFormOf = ({ workAddress, businessAddress, homeAddress, ...rest }: PersonalInfoRecord) => ({
  ...rest,
  ...(workAddress && { workAddress: JSON.stringify(workAddress) }),
  ...(businessAddress && { businessAddress: JSON.stringify(businessAddress) }),
  ...(homeAddress && { homeAddress: JSON.stringify(homeAddress) }),
})
