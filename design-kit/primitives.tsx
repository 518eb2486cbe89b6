import {
  type BackgroundColorProps,
  type BaseTheme,
  backgroundColor,
  boxRestyleFunctions,
  type composeRestyleFunctions,
  type LayoutProps,
  type BoxProps as RestyleBoxProps,
  type TextProps as RestyleTextProps,
  textRestyleFunctions,
} from '@shopify/restyle'
import type { ComponentRef, ReactNode, Ref } from 'react'
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native'
import { type Theme, useTheme } from './theme'

/** Styles with sizes that change in every render would otherwise let the cache grow without end. */
const MOST_LOOKS = 2000

type Props = Record<string, unknown>
type StyleFunctions = Parameters<typeof composeRestyleFunctions<BaseTheme, Props>>[0]

/**
 * Returns a function that turns a component's style properties into its `style`. A page has hundreds of boxes and
 * texts, but only a few dozen styles: each is computed once for each theme, and cached.
 */
export function styling(functions: StyleFunctions) {
  // The theming library's own `composeRestyleFunctions` is slow at start-up. Of two functions with one name the first
  // counts.
  const byName = new Map(
    functions
      .flat()
      .reverse()
      .map(({ property, func }) => [String(property), func]),
  )
  const looksOf = new WeakMap<Theme, Map<string, object>>()

  function lookOf(tokens: Props, theme: Theme) {
    const looks = looksOf.get(theme) ?? new Map<string, object>()
    const key = JSON.stringify(tokens)
    const known = looks.get(key)
    if (known) return known
    if (looks.size >= MOST_LOOKS) looks.clear()
    // The other properties override the variant, in whatever order they were passed.
    const inOrder = tokens.variant ? { variant: tokens.variant, ...tokens } : tokens
    const styles = Object.keys(inOrder).map(name => byName.get(name)?.(tokens, { theme, dimensions: null }))
    const { look } = StyleSheet.create({ look: Object.assign({}, ...styles) })
    looksOf.set(theme, looks.set(key, look))
    return look
  }

  return (props: object, theme: Theme) => {
    const tokens: Props = {}
    const rest: Props = {}
    for (const name in props) (byName.has(name) ? tokens : rest)[name] = (props as Props)[name]
    rest.style = [lookOf(tokens, theme), rest.style]
    return rest
  }
}

export type BoxProps = RestyleBoxProps<Theme> & ViewProps & { children?: ReactNode }
const styleBox = styling(boxRestyleFunctions)

/** A view that takes theme tokens as style properties; `style` wins over them. */
export function Box(props: BoxProps & { ref?: Ref<ComponentRef<typeof View>> }) {
  return <View {...styleBox(props, useTheme())} />
}

type TextStyleProps = RestyleTextProps<Theme> & LayoutProps<Theme> & BackgroundColorProps<Theme>
export type TextProps = TextStyleProps & PlatformTextProps & { children?: ReactNode }
const styleText = styling([...textRestyleFunctions, backgroundColor] as StyleFunctions)

/** Some phones use a font of their own for texts without a `fontFamily`. An empty one prevents that. */
const ANY_FACE = { fontFamily: '' }

/** How far texts grow with the letters that a member has set on the phone. Screens are checked up to here. */
export const LARGEST_LETTERS = 1.3

/** The only text element of the layer. */
export function Text(props: TextProps & { ref?: Ref<ComponentRef<typeof PlatformText>> }) {
  const { style, ...rest }: PlatformTextProps = styleText(props, useTheme())
  return <PlatformText maxFontSizeMultiplier={LARGEST_LETTERS} {...rest} style={[ANY_FACE, style]} />
}

/** A box that lays its children out in a row, centred across it. */
export function Flex(props: BoxProps) {
  return <View {...styleBox({ flexDirection: 'row', alignItems: 'center', ...props }, useTheme())} />
}

/** A cell that takes an equal share of its row, whatever it holds. */
Flex.Item = function FlexItem(props: BoxProps) {
  return <Box flexGrow={1} flexShrink={1} flexBasis={0} minWidth={0} {...props} />
}
