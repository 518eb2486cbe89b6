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
  const [edited, setEdited] = useState<Partial<Fields>>()
  // From the first edit on the page holds them itself: it is not drawn a second time for each key.
  const kept = useKeptEntries(node, edited ? undefined : form) as Partial<Fields> | undefined

  const keep = useEffectEvent(() => edited && keepEntries(node, form, edited))
  useEffect(() => void keep(), [edited])

  /** As with a state, a function gets the newest entries: nothing where there are none. */
  const edit = (change: Partial<Fields> | ((entries?: Partial<Fields>) => Partial<Fields>)) =>
    setEdited((entries = kept) => ({ ...entries, ...(change instanceof Function ? change(entries) : change) }))
  return [edited ?? kept, edit] as const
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
