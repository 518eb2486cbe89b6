import { useState } from 'react'

/**
 * The state of a tick that accepts certain documents, each named by its link or type. It counts only for the documents
 * that showed when it was set: with a new document, or with none, it is off. Removing the tick revokes all.
 */
export function useConsent(documents: readonly string[]) {
  const [accepted, setAccepted] = useState<readonly string[]>([])
  const isAccepted = documents.length > 0 && documents.every(document => accepted.includes(document))
  const setIsAccepted = (isTicked: boolean) => setAccepted(before => (isTicked ? [...before, ...documents] : []))
  return [isAccepted, setIsAccepted] as const
}
