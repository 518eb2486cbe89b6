import { useEffect, useEffectEvent, useState } from 'react'
import { keepEntries, useKeptEntries, useOptimizedRouteNodeSafe } from '../route'

const NO_NODE = { applyId: '', nodeId: '' }

/**
 * What the merchant has entered into one form of the page, which `form` names. On a node's page it is there again on the
 * next visit until the node is confirmed, but for a BVN and a file's password.
 */
export function useEntries<Fields extends object>(form: string) {
  const node = useOptimizedRouteNodeSafe()?.routeParams
  const [entries, setEntries] = useState<Partial<Fields>>()
  // The page holds them itself: it is not drawn a second time for each key, and a confirm forgets only what is kept.
  const isKept = !!node && !entries
  const kept = useKeptEntries(node ?? NO_NODE, isKept ? form : undefined) as Partial<Fields> | undefined
  if (kept) setEntries(kept)

  const keep = useEffectEvent(() => node && entries && keepEntries(node, form, entries))
  useEffect(() => void keep(), [entries])

  /** As with a state, a function gets the newest entries: nothing where there are none. */
  const edit = (change: Partial<Fields> | ((entries?: Partial<Fields>) => Partial<Fields>)) =>
    setEntries(entries => ({ ...entries, ...(change instanceof Function ? change(entries) : change) }))
  return [entries, edit] as const
}
