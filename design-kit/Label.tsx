import type { ReactNode } from 'react'
import { Text, type TextProps } from './primitives'

export const isText = (node: ReactNode): node is string | number => typeof node === 'string' || typeof node === 'number'

/** A text in the given look. An element, which callers may hand over in place of any text, stays as it is. */
export function Label({ children, ...look }: TextProps) {
  if (!isText(children)) return children
  return children !== '' && <Text {...look}>{children}</Text>
}
