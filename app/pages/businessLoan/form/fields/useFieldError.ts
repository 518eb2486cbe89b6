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
export function useFieldError(props: FieldErrorProps, value?: string | null) {
  const given = errorOf(props)
  const [edited, setEdited] = useState<string>()
  if (edited && edited !== given) setEdited(undefined)
  return { error: edited && isNonBlank(value) ? undefined : given, noteEdit: () => setEdited(given) }
}
