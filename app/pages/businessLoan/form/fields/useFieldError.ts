import { ok_str } from 'app/utils'
import { useState } from 'react'
import { isNonBlank } from '../../shared/texts'
import { extractFieldError } from '../rules'

export interface FieldErrorProps {
  fieldName?: string
  /** Takes precedence over the server's error. */
  error?: string | null
  /** A reply, or a node's data. The field looks up its error there by `fieldName`. */
  apiData?: object | null
}

export const errorOf = ({ error, apiData, fieldName }: FieldErrorProps) =>
  error || extractFieldError(apiData, fieldName) || undefined

/** A field's error, until the field has a new value. Emptying the field does not remove the error. */
export function useFieldError({ error, apiData, fieldName = '' }: FieldErrorProps, value?: string | null) {
  // The server's error is about the text that it has stored, which may have been corrected on an earlier visit.
  const stored = ok_str(apiData, fieldName)
  const isCorrected = !!stored && isNonBlank(value) && value !== stored
  const given = errorOf({ error, apiData: isCorrected ? null : apiData, fieldName })
  const [edited, setEdited] = useState<string>()
  if (edited && edited !== given) setEdited(undefined)
  return { error: edited && isNonBlank(value) ? undefined : given, noteEdit: () => setEdited(given) }
}
