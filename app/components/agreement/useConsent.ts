import { useState } from 'react'

/**
 * The state of a tick that holds only for the documents that it was given for, each named by its link or type. Where no
 * document is known there is no consent either. `ticked` are those whose tick is there from the start. Whoever takes the
 * tick away accepts nothing any more.
 */
export function useConsent(documents: readonly string[], ticked: readonly string[] = []) {
  const [accepted, setAccepted] = useState(ticked)
  const isAccepted = documents.length > 0 && documents.every(document => accepted.includes(document))
  const setIsAccepted = (isTicked: boolean) => setAccepted(before => (isTicked ? [...before, ...documents] : []))
  return [isAccepted, setIsAccepted] as const
}
