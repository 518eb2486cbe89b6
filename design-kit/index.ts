import * as helpers from './helpers'
import { darkTheme, lightTheme } from './theme'

export { deviceHeight, deviceWidth, isIOS, ONE_PIXEL, px } from './helpers'
export * from './IconFont'
export * from './NavBar'
export { Box, type BoxProps, Flex, Text, type TextProps } from './primitives'
export { ThemeProvider } from './ThemeProvider'
export { type AppColors, type ColorToken, type KitTheme, type Theme, useTheme } from './theme'
export { helpers }
export const theme = { lightTheme, darkTheme }
