import type { ReactNode } from 'react'
import { Text, type TextProps } from './primitives'

export const isText = (node: ReactNode): node is string | number => typeof node === 'string' || typeof node === 'number'

/** Wraps a string in a `Text` with these properties. Callers may also pass an element: it renders unchanged. */
export function Label({ children, ...look }: TextProps) {
  if (!isText(children)) return children
  return children !== '' && <Text {...look}>{children}</Text>
}
