import { theme } from 'design-kit'

/** For the style sheets of pages that stay light in dark mode. */
export const light = theme.lightTheme.colors

/** Such a face has its own weight: at that of the text around, an iPhone would look for another file. */
export const FIGURES = { fontFamily: 'KovaloNum-Regular', fontWeight: '400' } as const
