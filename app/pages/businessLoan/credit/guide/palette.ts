import { useTheme } from 'design-kit'

export const CREDIT_INCREASE_GUIDE_DARK = {
  pageBg: '#000000',
  cardBg: '#1C1C1E',
  cardBgDeep: '#121212',
  bankTileBg: '#121212',
  iconCellBg: '#252031',
  textMain: '#FFFFFF',
  textSub: '#8E8E93',
}

const LIGHT: typeof CREDIT_INCREASE_GUIDE_DARK = {
  pageBg: '#F6F6FA',
  cardBg: '#FFFFFF',
  cardBgDeep: '#F6F6FA',
  bankTileBg: '#F6F6FA',
  iconCellBg: '#EDE7FC',
  textMain: '#202046',
  textSub: '#6F7B85',
}

export const useGuidePalette = () => (useTheme().theme === 'dark' ? CREDIT_INCREASE_GUIDE_DARK : LIGHT)
