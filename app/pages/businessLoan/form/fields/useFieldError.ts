import { ok_str } from 'app/utils'
import { useState } from 'react'
import { isNonBlank } from '../../shared/texts'
import { extractFieldError } from '../rules'

export interface FieldErrorProps {
  fieldName?: string
  /** Comes before the server's. */
  error?: string | null
  /** A reply, or a node's data, in which the field finds its error by `fieldName`. */
  apiData?: object | null
}

export const errorOf = ({ error, apiData, fieldName }: FieldErrorProps) =>
  error || extractFieldError(apiData, fieldName) || undefined

/** What is wrong with a field, until it is filled in anew: to empty it is no answer. */
export function useFieldError({ error, apiData, fieldName = '' }: FieldErrorProps, value?: string | null) {
  // The server speaks of the text that it holds itself, which an earlier visit may have corrected.
  const stored = ok_str(apiData, fieldName)
  const isCorrected = !!stored && isNonBlank(value) && value !== stored
  const given = errorOf({ error, apiData: isCorrected ? null : apiData, fieldName })
  const [edited, setEdited] = useState<string>()
  if (edited && edited !== given) setEdited(undefined)
  return { error: edited && isNonBlank(value) ? undefined : given, noteEdit: () => setEdited(given) }
}
