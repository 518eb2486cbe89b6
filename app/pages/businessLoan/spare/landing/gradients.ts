/*
 * Picks the landing's gradients by the kit's theme; a theme other than dark counts as light.
 */
import { useTheme } from 'design-kit'
import { BACKGROUND_GRADIENT } from '../../landing/gradients'

export const useBackgroundGradient = () => BACKGROUND_GRADIENT[useTheme().theme === 'dark' ? 'dark' : 'light']

/** Orange in the middle, transparent at both ends. */
export function useThemeGradient() {
  const { colors, theme } = useTheme()
  if (theme === 'dark') return ['rgba(230, 149, 0, 0)', 'rgba(230, 149, 0, 0.28)', 'rgba(230, 149, 0, 0)']
  // The `00` appended below is the alpha, which needs a six-digit hex tint.
  const tint = colors.colorAssistBackground
  return [`${tint}00`, tint, `${tint}00`]
}
