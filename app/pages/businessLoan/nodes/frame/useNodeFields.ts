import { useState } from 'react'
import { type PageData, useOptimizedRouteNode } from '../../route'

/** The node's data as it was last loaded and merged; empty until then. */
export const useNodeData = (): PageData => useOptimizedRouteNode().apiResponseData

export const useCanSkip = () => useNodeData().nodeConfig?.jump === true

/**
 * A page's fields: what `read` finds in the node's data, under what the merchant has changed on this page. Data that
 * comes late, or again, therefore never wipes an entry.
 */
export function useNodeFields<Fields extends object>(read: (data: PageData) => Fields) {
  const stored = read(useNodeData())
  const [edits, setEdits] = useState<Partial<Fields>>({})
  const edit = (change: Partial<Fields>) => setEdits(before => ({ ...before, ...change }))
  const fields: Fields = { ...stored, ...edits }
  return [fields, edit] as const
}
