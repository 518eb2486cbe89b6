import { normalizeLocalPhoneNumber, ok_str } from 'app/utils'
import { useEffect } from 'react'
import { useEntries } from '../../form/useEntries'
import { isNonBlank } from '../../shared/texts'
import { type BusinessInfo, pick } from '../record'

/** The reviewers' objections are in a node's data, in fields such as "stateNameErrorMsg". */

type Reply = Record<string, unknown> | null

export function getFieldError(reply: Reply | undefined, field: string) {
  const text = reply?.[`${field}ErrorMsg`]
  return isNonBlank(text) ? text.trim() : undefined
}

const NUMBERS = ['mobileNum', 'whatsapp']
const FIELDS = ['stateName', 'areaName', 'lgaName', 'addressDetail', ...NUMBERS]

const answerTo = (field: string, record: object) => {
  const text = ok_str(record, field).trim()
  return NUMBERS.includes(field) ? normalizeLocalPhoneNumber(text) : text
}

/**
 * Returns a function that finds the reviewers' objection to a field. It is undefined once the field has a new value,
 * entered now or on an earlier visit: until the form is submitted, the server may repeat the objection beside the new
 * value.
 */
export function useObjections(reply: Record<string, unknown> | undefined, info: BusinessInfo) {
  const [reviewed, keep] = useEntries<Record<string, unknown>>('reviewed')
  useEffect(() => {
    if (reply && !reviewed && FIELDS.some(field => getFieldError(reply, field))) keep(pick(reply, FIELDS))
  }, [reply, reviewed])

  return function objectionTo(field: string) {
    const present = answerTo(field, info)
    const isCorrected = !!reviewed && !!present && answerTo(field, reviewed) !== present
    return isCorrected ? undefined : getFieldError(reply, field)
  }
}
