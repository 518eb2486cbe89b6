import { theme } from 'design-kit'

/** For the style sheets of pages that stay light in dark mode. */
export const light = theme.lightTheme.colors

export const FIGURES = { fontFamily: 'KovaloNum-Regular' }
