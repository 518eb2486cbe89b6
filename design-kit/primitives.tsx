import {
  type BackgroundColorProps,
  backgroundColor,
  createBox,
  createRestyleComponent,
  type LayoutProps,
  type BoxProps as RestyleBoxProps,
  type TextProps as RestyleTextProps,
  textRestyleFunctions,
} from '@shopify/restyle'
import type { ReactNode } from 'react'
import { Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet, type ViewProps } from 'react-native'
import type { Theme } from './theme'

/** A view that takes theme tokens as style properties; `style` wins over them. */
export const Box = createBox<Theme>()
export type BoxProps = RestyleBoxProps<Theme> & ViewProps & { children?: ReactNode }

/** Some phones swap in a font of their own unless a text names its family, be it the empty one. */
function PlainText({ style, ...rest }: PlatformTextProps) {
  return <PlatformText {...rest} style={{ fontFamily: '', ...StyleSheet.flatten(style) }} />
}

type TextStyleProps = RestyleTextProps<Theme> & LayoutProps<Theme> & BackgroundColorProps<Theme>
export type TextProps = TextStyleProps & PlatformTextProps & { children?: ReactNode }

/** The only text element of the layer. */
export const Text = createRestyleComponent<TextProps, Theme>([...textRestyleFunctions, backgroundColor], PlainText)

/** A box that lays its children out in a row, centred across it. */
export function Flex(props: BoxProps) {
  return <Box flexDirection="row" alignItems="center" {...props} />
}

/** A cell that takes an equal share of its row, whatever it holds. */
Flex.Item = function FlexItem(props: BoxProps) {
  return <Box flexGrow={1} flexShrink={1} flexBasis={0} minWidth={0} {...props} />
}
