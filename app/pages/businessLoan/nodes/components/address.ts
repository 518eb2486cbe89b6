import type { AreaNode } from '../../api'

export enum AddressLevel {
  STATE = 1,
  CITY = 2,
  AREA = 3,
}

export type AddressItem = AreaNode & { level?: AddressLevel }

/** The city is the local government area. */
export type AddressSelection = Record<'state' | 'city' | 'area', AddressItem | null>

export const NO_ADDRESS: AddressSelection = { state: null, city: null, area: null }

type Code = string | number | null | undefined

export const sameAreaCode = (one: Code, other: Code) => String(one ?? '') === String(other ?? '')

function findIn(nodes: AreaNode[] | undefined, wanted?: AddressItem | null) {
  const node = wanted && nodes?.find(({ areaCode }) => sameAreaCode(areaCode, wanted.areaCode))
  return node ? { ...node, areaCode: String(node.areaCode), children: node.children ?? [] } : null
}

/** Some local government areas have no areas, so none is asked for. */
export const hasNoAreas = (city: AddressItem | null) => city?.children?.length === 0

/**
 * Finds the nodes of an address in the tree by their codes, which are returned as texts. Null if the state is not
 * found.
 */
export function matchInitialAddress(tree?: AreaNode[], initial?: Partial<AddressSelection>): AddressSelection | null {
  const state = findIn(tree, initial?.state)
  const city = findIn(state?.children, initial?.city)
  return state && { state, city, area: findIn(city?.children, initial?.area) }
}
