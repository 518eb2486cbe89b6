/*
 * Turns a flat list of dictionary items into lists by field name, keeping their order. Codes and
 * names become texts: 0 gives "0", null gives "".
 */
import type { CommonDictItem } from '../../api'

export interface CodeName {
  code: string
  name: string
}

export type DictByField = Record<string, CodeName[] | undefined>

/** Leaves out items without a dictionary. */
export function groupCommonDictByFieldName(items: CommonDictItem[]) {
  const groups: DictByField = {}
  for (const { filedName, code, name } of items)
    if (filedName)
      groups[filedName] = [...(groups[filedName] ?? []), { code: String(code ?? ''), name: String(name ?? '') }]
  return groups
}
