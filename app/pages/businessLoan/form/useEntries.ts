import { useEffect, useEffectEvent, useState } from 'react'
import { keepEntries, useKeptEntries, useOptimizedRouteNodeSafe } from '../route'

const NO_NODE = { applyId: '', nodeId: '' }

/**
 * What the merchant has entered into one form of the page, which `form` names. On a node's page it is there again on the
 * next visit until the node is confirmed, but for a BVN and a file's password.
 */
export function useEntries<Fields extends object>(form: string) {
  const node = useOptimizedRouteNodeSafe()?.routeParams
  const [edited, setEdited] = useState<Partial<Fields>>()
  // From the first edit on the page holds them itself: it is not drawn a second time for each key.
  const isKept = !!node && !edited
  const kept = useKeptEntries(node ?? NO_NODE, isKept ? form : undefined) as Partial<Fields> | undefined

  const keep = useEffectEvent(() => node && edited && keepEntries(node, form, edited))
  useEffect(() => void keep(), [edited])

  /** As with a state, a function gets the newest entries: nothing where there are none. */
  const edit = (change: Partial<Fields> | ((entries?: Partial<Fields>) => Partial<Fields>)) =>
    setEdited((entries = kept) => ({ ...entries, ...(change instanceof Function ? change(entries) : change) }))
  return [edited ?? kept, edit] as const
}
