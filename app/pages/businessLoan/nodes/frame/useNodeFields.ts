import { useEffect, useEffectEvent, useState } from 'react'
import { keepEntries, type PageData, useKeptEntries, useOptimizedRouteNode } from '../../route'

/** The node's data as it was last loaded and merged; empty until then. */
export const useNodeData = (): PageData => useOptimizedRouteNode().apiResponseData

export const useCanSkip = () => useNodeData().nodeConfig?.jump === true

/**
 * What the merchant has entered into one form of the page, which `form` names. Until the node is confirmed it is there again
 * on the next visit, but for a BVN and a file's password.
 */
export function useNodeEntries<Fields extends object>(form: string) {
  const { routeParams: node } = useOptimizedRouteNode()
  const kept = useKeptEntries(node, form) as Partial<Fields> | undefined
  const [edits, setEdits] = useState<Partial<Fields>>({})
  const entries: Partial<Fields> = { ...kept, ...edits }

  const keep = useEffectEvent(() => Object.keys(edits).length && keepEntries(node, form, entries))
  useEffect(() => void keep(), [edits])

  const edit = (change: Partial<Fields>) => setEdits(before => ({ ...before, ...change }))
  return [entries, edit] as const
}

/**
 * A form's fields: what `read` finds in the node's data, under what the merchant has entered. Data that comes late, or
 * again, therefore never wipes an entry.
 */
export function useNodeFields<Fields extends object>(form: string, read: (data: PageData) => Fields) {
  const stored = read(useNodeData())
  const [entries, edit] = useNodeEntries<Fields>(form)
  const fields: Fields = { ...stored, ...entries }
  return [fields, edit] as const
}
