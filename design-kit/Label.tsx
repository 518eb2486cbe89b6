import { Text, type TextProps } from './primitives'

/** A text in the given look. An element, which callers may hand over in place of any text, stays as it is. */
export function Label({ children, ...look }: TextProps) {
  if (typeof children !== 'string' && typeof children !== 'number') return children
  return children !== '' && <Text {...look}>{children}</Text>
}
