import { useEntries } from '../../form/useEntries'
import { type PageData, useOptimizedRouteNode } from '../../route'

/** The node's data as it was last loaded and merged; empty until then. */
export const useNodeData = (): PageData => useOptimizedRouteNode().apiResponseData

export const useCanSkip = () => useNodeData().nodeConfig?.jump === true

/**
 * A form's fields: what `read` finds in the node's data, under what the merchant has entered. Data that comes late, or
 * again, therefore never wipes an entry.
 */
export function useNodeFields<Fields extends object>(form: string, read: (data: PageData) => Fields) {
  const stored = read(useNodeData())
  const [entries, edit] = useEntries<Fields>(form)
  const fields: Fields = { ...stored, ...entries }
  return [fields, edit] as const
}
