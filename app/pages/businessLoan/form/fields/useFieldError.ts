import { useState } from 'react'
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

/** What is wrong with a field, until it is edited. */
export function useFieldError(props: FieldErrorProps) {
  const given = errorOf(props)
  const [answered, setAnswered] = useState<string>()
  if (answered && answered !== given) setAnswered(undefined)
  return { error: answered ? undefined : given, noteEdit: () => setAnswered(given) }
}
