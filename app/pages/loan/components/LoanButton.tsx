import { getCreditPrimaryButtonStyle, useVeltoCashPrimaryColor } from 'app/components/brand'
import { Button, type ButtonProps, useTheme } from 'design-kit'

/** The business loan uses the theme's primary colour, all other loans the loan brand's. */
export function useLoanAccent(useThemePrimary?: boolean) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  return useThemePrimary ? colors.colorPrimary : primaryColor
}

/** The brand's pale backgrounds would be too bright on a dark screen. */
const DARK_TINT = getCreditPrimaryButtonStyle('#232E2D')

/** The backgrounds of a secondary and of a disabled button, for the current theme. Undefined in apps before 7.10. */
export function usePaleGrounds() {
  const { secondaryButtonStyle: secondary, disabledButtonStyle: disabled } = useVeltoCashPrimaryColor()
  const isDark = useTheme().theme === 'dark'
  return secondary && isDark ? { secondary: DARK_TINT, disabled: DARK_TINT } : { secondary, disabled }
}

/** A button in the loan brand's style, as wide as its parent. With `useThemePrimary` it has the kit's style. */
export function LoanButton({ useThemePrimary, style, ...props }: ButtonProps & { useThemePrimary?: boolean }) {
  const brand = useVeltoCashPrimaryColor()
  const grounds = usePaleGrounds()
  if (useThemePrimary || !brand.isAppV710OrAbove) return <Button block {...props} style={style} />
  const pale = props.disabled ? grounds.disabled : props.type === 'secondary' && grounds.secondary
  return (
    <Button
      block
      {...props}
      style={[pale || brand.primaryButtonStyle, style]}
      textStyle={[pale && brand.secondaryTextStyle, props.textStyle]}
    />
  )
}
