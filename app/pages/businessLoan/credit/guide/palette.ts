/*
 * Holds the colours of the guide in a dark and a light set and picks one by the current theme.
 */
import { palette, useTheme } from 'design-kit'

export const CREDIT_INCREASE_GUIDE_DARK = {
  pageBg: '#000000',
  cardBg: '#1C1C1E',
  cardBgDeep: '#121212',
  bankTileBg: '#121212',
  iconCellBg: '#252031',
  textMain: '#FFFFFF',
  textSub: '#8E8E93',
}

/**
 * Typed by the dark set, so a colour added to one must be added to the other.
 */
const LIGHT: typeof CREDIT_INCREASE_GUIDE_DARK = {
  pageBg: palette.mist,
  cardBg: '#FFFFFF',
  cardBgDeep: palette.mist,
  bankTileBg: palette.mist,
  iconCellBg: '#EDE7FC',
  textMain: palette.navy,
  textSub: palette.slate,
}

export const useGuidePalette = () => (useTheme().theme === 'dark' ? CREDIT_INCREASE_GUIDE_DARK : LIGHT)
