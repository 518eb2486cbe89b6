import { useEffect, useEffectEvent, useState } from 'react'
import { keepEntries, useKeptEntries, useOptimizedRouteNodeSafe } from '../route'

const NO_NODE = { applyId: '', nodeId: '' }

/**
 * What the merchant has entered into one of the page's forms; `form` is its name. On a node's page the entries are
 * stored until the node is confirmed, and are there on the next visit. A BVN and a file's password are not stored.
 */
export function useEntries<Fields extends object>(form: string) {
  const node = useOptimizedRouteNodeSafe()?.routeParams
  const [entries, setEntries] = useState<Partial<Fields>>()
  // Once there are entries, the page uses its own state: it then renders once per key, and a confirm only clears the
  // stored copy.
  const isKept = !!node && !entries
  const kept = useKeptEntries(node ?? NO_NODE, isKept ? form : undefined) as Partial<Fields> | undefined
  if (kept) setEntries(kept)

  const keep = useEffectEvent(() => node && entries && keepEntries(node, form, entries))
  useEffect(() => void keep(), [entries])

  /** Like a state's setter, it also takes a function. That gets the latest entries, or undefined if there are none. */
  const edit = (change: Partial<Fields> | ((entries?: Partial<Fields>) => Partial<Fields>)) =>
    setEntries(entries => ({ ...entries, ...(change instanceof Function ? change(entries) : change) }))
  return [entries, edit] as const
}
