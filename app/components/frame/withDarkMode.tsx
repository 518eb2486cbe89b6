import { useRoute } from '@react-navigation/native'
import { type KitTheme, theme } from 'design-kit'
import type { ComponentType } from 'react'

/** The kit's colours for the mode in which a screen was opened. */
type Appearance = KitTheme['colors']

/** Hands a screen part the kit colours, as `appearance`, that the route parameter `isDarkMode` asks for. */
export function withDarkMode<Props extends { appearance: Appearance }>(Part: ComponentType<Props>) {
  function WithDarkMode(props: Omit<Props, 'appearance'>) {
    const params = useRoute().params as { isDarkMode?: unknown } | undefined
    const { colors } = params?.isDarkMode ? theme.darkTheme : theme.lightTheme
    return <Part {...(props as Props)} appearance={colors} />
  }
  WithDarkMode.displayName = `withDarkMode(${Part.displayName || Part.name})`
  return WithDarkMode
}
