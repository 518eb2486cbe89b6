import type { RejectionReason } from '../api'

export const isNonBlank = (value: unknown): value is string => typeof value === 'string' && value.trim() !== ''

/** The texts of a server's list that are not blank, untrimmed. */
export const textsOf = (list: unknown): string[] => (Array.isArray(list) ? list.filter(isNonBlank) : [])

/** "1. …", "2. …". A blank reason gets no number. */
export const numberReasons = (reasons?: RejectionReason[] | null) =>
  textsOf(Array.isArray(reasons) && reasons.map(reason => reason?.secondReasonDesc)).map(
    (text, index) => `${index + 1}. ${text}`,
  )
