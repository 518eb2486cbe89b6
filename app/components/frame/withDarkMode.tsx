import { useRoute } from '@react-navigation/native'
import { type KitTheme, theme } from 'design-kit'
import type { ComponentType } from 'react'

/** The kit's colours for the mode in which a screen was opened. */
type Appearance = KitTheme['colors']

/** Passes the kit's colours to a component as `appearance`: light or dark, by the route parameter `isDarkMode`. */
export function withDarkMode<Props extends { appearance: Appearance }>(Part: ComponentType<Props>) {
  function WithDarkMode(props: Omit<Props, 'appearance'>) {
    const params = useRoute().params as { isDarkMode?: unknown } | undefined
    const { colors } = params?.isDarkMode ? theme.darkTheme : theme.lightTheme
    return <Part {...(props as Props)} appearance={colors} />
  }
  WithDarkMode.displayName = `withDarkMode(${Part.displayName || Part.name})`
  return WithDarkMode
}
