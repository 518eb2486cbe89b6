import { readJson } from 'app/platform/storage'
import { toastFailure } from 'app/request'
import { useRef, useState } from 'react'
import type { AreaNode } from '../../api'
import { type DictEntry, DictType, getBusinessDict } from '../../api/business'
import type { FormItemOption } from './FormItemPicker'

export interface DictOption extends Pick<DictEntry, 'type' | 'disabled'> {
  code: string
  name: string
  /** Only in business categories. */
  children?: DictOption[]
}

const toDictOption = ({ code, dictCode, name, dictName, children, type, disabled }: DictEntry): DictOption => ({
  code: (code === '' ? dictCode : (code ?? dictCode)) ?? '',
  name: name || dictName || '',
  ...(type && { type }),
  ...(disabled && { disabled }),
  ...(Array.isArray(children) && { children: children.map(toDictOption) }),
})

/** Rejects when the request fails, or the reply has no list. */
export async function loadDictionary(type: DictType) {
  const { data = [] } = await getBusinessDict(type)
  return data.map(toDictOption)
}

export const loadCategories = () => loadDictionary(DictType.BusinessCateGory)

const FIRST_YEAR = 1970

/** The years in which a business may have started, beginning with the current one. */
export function startingYears(): DictOption[] {
  const now = new Date().getFullYear()
  return Array.from({ length: now - FIRST_YEAR + 1 }, (_, age) => ({ code: `${now - age}`, name: `${now - age}` }))
}

/**
 * The states, the LGAs of a state, or the areas of an LGA, from the stored address tree. The page has to load and store
 * that tree.
 */
export async function loadAreas(level: 'state' | 'lga' | 'area', parentCode?: string): Promise<FormItemOption[]> {
  if (level !== 'state' && !parentCode) return []
  const stored = await readJson<AreaNode[]>('allCountry')
  const states = Array.isArray(stored) ? stored : []
  const parents = level === 'lga' ? states : states.flatMap(({ children }) => children ?? [])
  const nodes = level === 'state' ? states : parents.find(({ areaCode }) => areaCode === parentCode)?.children
  return (nodes ?? []).map(node => {
    const { areaCode, areaName } = node
    return { code: areaCode, value: areaCode, name: areaName, label: areaName, data: node }
  })
}

/**
 * Loads a list when it is first needed, and again while it is empty. A new `key` resets it. A failure is reported, and
 * keeps the list.
 */
export function useLazyOptions<Option>(load: () => Promise<Option[]>, key?: unknown) {
  const [state, setState] = useState<{ key: unknown; options?: Option[]; loading?: boolean }>({ key })
  if (state.key !== key) setState({ key })
  const newest = useRef(0)

  async function reload() {
    newest.current += 1
    const own = newest.current
    setState(before => ({ ...before, loading: true }))
    const options = await load().catch(error => void toastFailure(error))
    if (own === newest.current)
      setState(before => (before.key === key ? { key, options: options ?? before.options } : before))
    return options ?? []
  }

  const { options = [], loading = false } = state
  return {
    options,
    loading,
    reload,
    async ensure() {
      if (options.length === 0 && !loading) await reload()
    },
  }
}
