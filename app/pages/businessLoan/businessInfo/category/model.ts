export interface Category {
  code: string
  name: string
  children?: Category[]
  /** Only for a sub-category that was found by search or confirmed. */
  parent?: Category
  /** "input" asks for the merchant's own words. */
  type?: string
  disabled?: boolean
  customInput?: string
}

export const CUSTOM_INPUT_LENGTH = 128

export const takesCustomText = ({ type, name }: Category) => type === 'input' || name.toLowerCase() === 'others'

/** Both levels, in the order of the tree. */
export function searchCategories(tree: Category[], text: string) {
  const wanted = text.trim().toLowerCase()
  return tree
    .flatMap(parent => [parent, ...(parent.children ?? []).map(child => ({ ...child, parent }))])
    .filter(({ name }) => name.toLowerCase().includes(wanted))
}
