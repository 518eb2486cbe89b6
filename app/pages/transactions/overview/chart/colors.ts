/** The chart's colours are the same in both themes, so it brings a light ground of its own; a softer one on dark pages. */
export const SURFACE = { light: '#FFFFFF', dark: '#F0EDF8' }
export const INK = '#202046'
export const INCOME = '#1BC286'
export const EXPENSE = '#6A35FF'
export const SELECTED = '#2a2e5b'
export const ON_COLOR = '#ffffff'
