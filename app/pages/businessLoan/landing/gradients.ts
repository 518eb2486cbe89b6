import { palette } from 'design-kit'

/** From top to bottom. */
export const BACKGROUND_GRADIENT = {
  light: ['#D8DFFF', palette.mist],
  dark: ['rgba(144, 138, 255, 0.18)', 'rgba(246, 246, 250, 0)'],
}
