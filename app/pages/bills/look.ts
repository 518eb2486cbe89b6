import { theme } from 'design-kit'

/** For the style sheets of pages that look the same in the dark theme. */
export const light = theme.lightTheme.colors

/** This font already has its weight: with that of the surrounding text, an iPhone would look for another file. */
export const FIGURES = { fontFamily: 'KovaloNum-Regular', fontWeight: '400' } as const
