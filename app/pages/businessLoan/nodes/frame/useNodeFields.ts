import { useEntries } from '../../form/useEntries'
import { type PageData, useOptimizedRouteNode } from '../../route'

/** The latest data of the node; empty until it has loaded. */
export const useNodeData = (): PageData => useOptimizedRouteNode().apiResponseData

export const useCanSkip = () => useNodeData().nodeConfig?.jump === true

/**
 * A form's fields: the merchant's entries, and the values that `read` finds in the node's data. Entries take
 * precedence, so a late load or a reload never overwrites them.
 */
export function useNodeFields<Fields extends object>(form: string, read: (data: PageData) => Fields) {
  const stored = read(useNodeData())
  const [entries, edit] = useEntries<Fields>(form)
  const fields: Fields = { ...stored, ...entries }
  return [fields, edit] as const
}
