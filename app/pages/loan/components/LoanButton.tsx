import { getCreditPrimaryButtonStyle, useVeltoCashPrimaryColor } from 'app/components/brand'
import { Button, type ButtonProps, useTheme } from 'design-kit'

/** The business loan wears the theme's primary colour, all other loans the loan brand's. */
export function useLoanAccent(useThemePrimary?: boolean) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  return useThemePrimary ? colors.colorPrimary : primaryColor
}

/** The brand's pale grounds would glare on a dark screen. */
const DARK_TINT = getCreditPrimaryButtonStyle('#232E2D')

/** The grounds of a secondary and of a disabled button, in either theme. Before 7.10 there are none. */
export function usePaleGrounds() {
  const { secondaryButtonStyle: secondary, disabledButtonStyle: disabled } = useVeltoCashPrimaryColor()
  const isDark = useTheme().theme === 'dark'
  return secondary && isDark ? { secondary: DARK_TINT, disabled: DARK_TINT } : { secondary, disabled }
}

/** A button in the loan brand's looks, as wide as its place. With `useThemePrimary` it keeps the kit's. */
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
