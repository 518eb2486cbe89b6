import { px } from '../helpers'
import { IconFont, type IconProps } from '../icon/IconFont'
import { useTheme } from '../theme'

/** The close mark of a sheet or dialog. */
export function CloseButton({ size = px(20), ...props }: Pick<IconProps, 'size' | 'style' | 'onPress'>) {
  const { colors } = useTheme()
  return <IconFont name="close" size={size} color={colors.colorTextAssist} accessibilityLabel="Close" {...props} />
}
