import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { px, useTheme } from 'design-kit'
import type { ViewStyle } from 'react-native'

/** The pale background of a selected or highlighted tile, for the current theme. */
export function useTint() {
  const { primaryColor, secondaryButtonStyle } = useVeltoCashPrimaryColor()
  const { colors, theme } = useTheme()
  if (theme === 'dark') return `${primaryColor}26`
  return secondaryButtonStyle?.backgroundColor ?? colors.colorPrimarySecondary
}

/** The style of one tile among several. */
export function useTileStyle() {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const grey = useTheme().colors.colorBackgroundGray
  const tint = useTint()
  return (isChosen: boolean): ViewStyle => ({
    borderWidth: 1,
    borderRadius: px(8),
    borderColor: isChosen ? primaryColor : grey,
    backgroundColor: isChosen ? tint : grey,
    overflow: 'hidden',
  })
}
