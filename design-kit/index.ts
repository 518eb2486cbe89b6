import * as helpers from './helpers'
import { darkTheme, lightTheme } from './theme'

export * from './Button'
export { Button as QBButton } from './Button'
export * from './ButtonGroup'
export { deviceHeight, deviceWidth, isIOS, ONE_PIXEL, px } from './helpers'
export * from './IconFont'
export * from './Icons'
export * from './Loading'
export { Loading as QBLoading } from './Loading'
export * from './NavBar'
export { Box, type BoxProps, Flex, Text, type TextProps } from './primitives'
export * from './Tag'
export { ThemeProvider } from './ThemeProvider'
export * from './Toast'
export { type AppColors, type ColorToken, type KitTheme, type Theme, useTheme } from './theme'
export { helpers }
export const theme = { lightTheme, darkTheme }
