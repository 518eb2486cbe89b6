import { palette } from 'design-kit'

/**
 * The chart's colours are the same in both themes, so it has its own light background, which is softer on dark pages.
 */
export const SURFACE = { light: '#FFFFFF', dark: '#F0EDF8' }
export const INK = palette.navy
export const INCOME = palette.green
export const EXPENSE = palette.purple
export const SELECTED = '#2a2e5b'
export const ON_COLOR = '#ffffff'
