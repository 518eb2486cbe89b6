/*
 * Draws a rounded panel around its children. `sidesOf` turns the general, vertical, horizontal and
 * per-side spacings into four explicit sides for the `Box`, once for padding and once for margin.
 */
import { Box, type BoxProps } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

type Side = '' | 'Vertical' | 'Horizontal' | 'Top' | 'Bottom' | 'Left' | 'Right'

interface CardProps extends Pick<BoxProps, `padding${Side}` | `margin${Side}` | 'borderRadius' | 'backgroundColor'> {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Overrides all other properties. */
  boxProps?: BoxProps
  testID?: string
}

/** A general setting is overridden by that of a side. */
const sidesOf = (props: CardProps, kind: 'padding' | 'margin') => ({
  [`${kind}Top`]: props[kind] || props[`${kind}Vertical`] || props[`${kind}Top`],
  [`${kind}Bottom`]: props[kind] || props[`${kind}Vertical`] || props[`${kind}Bottom`],
  [`${kind}Left`]: props[kind] || props[`${kind}Horizontal`] || props[`${kind}Left`],
  [`${kind}Right`]: props[kind] || props[`${kind}Horizontal`] || props[`${kind}Right`],
})

/** A white panel that groups the questions of a form. */
export function Card(props: CardProps) {
  // The default for `paddingTop` matters only without `padding` and `paddingVertical`, which are
  // read first. With just a `paddingBottom` of `spacingX2`, the top gets `spacingX4`, the bottom
  // `spacingX2`, and left and right stay undefined. Margins have no default.
  const { borderRadius = 'borderRadiusX6', backgroundColor = 'colorBackgroundWhite', paddingTop = 'spacingX4' } = props
  return (
    <Box
      borderRadius={borderRadius}
      backgroundColor={backgroundColor}
      {...sidesOf({ ...props, paddingTop }, 'padding')}
      {...sidesOf(props, 'margin')}
      style={props.style}
      testID={props.testID}
      {...props.boxProps}
    >
      {props.children}
    </Box>
  )
}
