/*
 * Builds the app's light and dark themes by laying its own colour tokens over those of the design
 * kit. The light table defines which tokens exist; a type taken from its keys binds the dark table
 * to the same set and adds the names to the kit's `AppColors`. Both tables then pass through one
 * merge function.
 */
import { type KitTheme, theme as kit, palette } from 'design-kit'

const lightColors = {
  colorPrimary: palette.purple,
  colorPrimaryDisabled: '#E7DEFF',
  colorPrimarySecondary: '#F0ECFC',
  colorPrimaryAssist: '#FFFFFF',
  colorVeltoCashPrimary: palette.teal,
  colorAssistBannerBg: '#FFF4E5',
  colorTargetStatus3: palette.orange,
  colorTargetNewBg1: '#DFD7FF',
  colorTargetNewBg2: '#E4F8F6',
  color62f: palette.purple,
  color161616: '#161616',
  colorFigmaError: palette.red,
  colorFigmaErrorBackground: '#fff0f0',
  colorSecondary: '#F0ECFC',
  colorTextError: palette.red,
  colorBackground: '#FFFFFF',
  colorBackgroundSecondary: palette.mist,
  colorBorder: '#ECECEC',
  colorBorderFocus: palette.purple,
  colorBorderError: palette.red,
}

/**
 * Values widen to `string`, so the dark table may differ in colour but not in keys: a token
 * missing there fails the type check.
 */
type AppTokens = Record<keyof typeof lightColors, string>
declare module 'design-kit/theme' {
  interface AppColors extends AppTokens {}
}

const darkColors: AppTokens = {
  colorPrimary: '#875CFF',
  colorPrimaryDisabled: '#3D3653',
  colorPrimarySecondary: '#332161',
  colorPrimaryAssist: '#1E1E1E',
  colorVeltoCashPrimary: palette.teal,
  colorAssistBannerBg: '#352B1F',
  colorTargetStatus3: '#E69500',
  colorTargetNewBg1: '#2E1054',
  colorTargetNewBg2: '#072021',
  color62f: '#ffffff',
  color161616: '#161616',
  colorFigmaError: '#ff6b6c',
  colorFigmaErrorBackground: '#4a1c1c',
  colorSecondary: '#332161',
  colorTextError: '#FF6B6C',
  colorBackground: '#1E1E1E',
  colorBackgroundSecondary: '#121212',
  colorBorder: '#2E2E33',
  colorBorderFocus: '#875CFF',
  colorBorderError: '#FF6B6C',
}

/**
 * The app's colour wins where the kit has the same name. Spreading `theme.colors` first keeps the
 * kit's other colours, and the kit's own theme objects stay unchanged.
 */
const withAppColors = (theme: KitTheme, colors: AppTokens) => ({ ...theme, colors: { ...theme.colors, ...colors } })

/** The kit's themes with the app's own colours. Screens test `theme` for "dark". */
export const lightTheme = withAppColors(kit.lightTheme, lightColors)
export const darkTheme = withAppColors(kit.darkTheme, darkColors)
export default { lightTheme, darkTheme }
