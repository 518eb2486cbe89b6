import { useTheme as useRestyleTheme } from '@shopify/restyle'
import type { TextStyle } from 'react-native'
import { px } from './helpers'
import { palette } from './palette'

const lightColors = {
  colorPrimary: palette.purple,
  colorPrimaryDisabled: '#E7DEFF',
  colorPrimarySecondary: '#F0ECFC',
  colorTextMain: palette.navy,
  colorTextNormal: palette.slate,
  colorTextAssist: palette.grey,
  colorTextDisable: palette.silver,
  colorTextDisabled: palette.silver,
  colorTextSecondary: palette.slate,
  colorTextWhite: '#FFFFFF',
  colorBackgroundWhite: '#FFFFFF',
  colorBackgroundGray: palette.mist,
  colorSeparateLine: '#ECECEC',
  colorSeparateLineDark: '#D8DADF',
  colorSuccess: palette.green,
  colorSuccessBackground: '#E8F9F3',
  colorError: palette.red,
  colorErrorBackground: '#FFF0F0',
  colorAssist: palette.orange,
  colorAssistBackground: '#FFF4E5',
  /** The misspelt name is in use beside the right one. */
  colorAssisBackground: '#FFF4E5',
  colorLink: palette.purple,
  colorMask: 'rgba(0, 0, 0, 0.7)',
  white: '#FFFFFF',
  black: '#000000',
  transparent: 'transparent',
  gray: palette.grey,
  gray100: '#F3F4F6',
  gray200: '#D8DADF',
  gray300: palette.grey,
  gray500: palette.slate,
  primary50: '#F0ECFC',
  primary200: '#9673FF',
  primary400: '#8F66FF',
  background: '#FFFFFF',
  whiteBg: '#FFFFFF',
  iconWhite: '#FFFFFF',
  whiteFont: '#FFFFFF',
  /** Not white: a disabled label must still be legible on the pale brand colours. */
  whiteDisable: '#8F7FBF',
}

type KitColors = Record<keyof typeof lightColors, string>

/** In the dark theme `white` is a surface under light text; what must stay white takes `iconWhite`. */
const darkColors: KitColors = {
  colorPrimary: '#875CFF',
  colorPrimaryDisabled: '#3D3653',
  colorPrimarySecondary: '#332161',
  colorTextMain: '#FFFFFF',
  colorTextNormal: palette.grey,
  colorTextAssist: '#7E848C',
  colorTextDisable: '#504E56',
  colorTextDisabled: '#504E56',
  colorTextSecondary: palette.grey,
  colorTextWhite: '#FFFFFF',
  colorBackgroundWhite: '#1E1E1E',
  colorBackgroundGray: '#121212',
  colorSeparateLine: '#2E2E33',
  colorSeparateLineDark: '#45454C',
  colorSuccess: '#24CC90',
  colorSuccessBackground: '#12332A',
  colorError: '#FF6B6C',
  colorErrorBackground: '#4A1C1C',
  colorAssist: '#E69500',
  colorAssistBackground: '#352B1F',
  colorAssisBackground: '#352B1F',
  colorLink: '#A385FF',
  colorMask: 'rgba(0, 0, 0, 0.7)',
  white: '#1E1E1E',
  black: '#000000',
  transparent: 'transparent',
  gray: '#5F646C',
  gray100: '#2A2A2E',
  gray200: '#45454C',
  gray300: palette.slate,
  gray500: '#B4B9C1',
  primary50: '#332161',
  primary200: '#A385FF',
  primary400: '#6F48DB',
  background: '#1E1E1E',
  whiteBg: '#2A2A2E',
  iconWhite: '#FFFFFF',
  whiteFont: '#FFFFFF',
  whiteDisable: '#8A8794',
}

/** Step n is 2n design units, for gaps and corners alike. */
const spacing = {
  spacingNull: 0,
  spacingX0_5: px(1),
  spacingX1: px(2),
  spacingX2: px(4),
  spacingX3: px(6),
  spacingX4: px(8),
  spacingX5: px(10),
  spacingX5_5: px(11),
  spacingX6: px(12),
  spacingX7: px(14),
  spacingX8: px(16),
  spacingX9: px(18),
  spacingX10: px(20),
  spacingX11: px(22),
  spacingX12: px(24),
  spacingX13: px(26),
  spacingX14: px(28),
  spacingX15: px(30),
  spacingX16: px(32),
  spacingX17: px(34),
  spacingX18: px(36),
  spacingX20: px(40),
  spacingX23: px(46),
  spacingX24: px(48),
}

const borderRadii = {
  borderRadiusNull: 0,
  borderRadiusX1: px(2),
  borderRadiusX2: px(4),
  borderRadiusX3: px(6),
  borderRadiusX3_5: px(7),
  borderRadiusX4: px(8),
  borderRadiusX5: px(10),
  borderRadiusX6: px(12),
  borderRadiusX8: px(16),
  borderRadiusX10: px(20),
  borderRadiusX12: px(24),
  borderRadiusX21: px(42),
}

/** No line height: a text that is given a larger size must not be clipped. */
const font = (size: number): TextStyle => ({ fontSize: px(size) })
const medium = (size: number): TextStyle => ({ fontSize: px(size), fontWeight: '500' })

const textVariants = {
  defaults: {} as TextStyle,
  fontT1: font(10),
  fontT2: font(12),
  fontT3: font(14),
  fontT4: font(16),
  fontT5: font(18),
  fontT6: font(20),
  fontT1_M: medium(10),
  fontT2_M: medium(12),
  fontT3_M: medium(14),
  fontT4_M: medium(16),
}

type ThemeKind = 'light' | 'dark'
const makeTheme = (kind: ThemeKind, colors: KitColors) => ({
  colors,
  spacing,
  borderRadii,
  textVariants,
  /** Kit components test `key`, screens test `theme`: both say the same. */
  key: kind,
  theme: kind,
  /** The ink of the status bar over a plain page. */
  barStyle: kind === 'dark' ? ('light-content' as const) : ('dark-content' as const),
})

export type KitTheme = ReturnType<typeof makeTheme>

export const lightTheme = makeTheme('light', lightColors)
export const darkTheme = makeTheme('dark', darkColors)

/** Colour tokens that the app lays over the kit's; it declares their names here, so that boxes and texts take them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface AppColors {}

/** The theme in force on a screen. */
export type Theme = Omit<KitTheme, 'colors'> & { colors: KitColors & { [name in keyof AppColors]: string } }
export type ColorToken = keyof Theme['colors']

export const useTheme = () => useRestyleTheme<Theme>()
