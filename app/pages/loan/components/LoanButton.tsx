import { Button, type ButtonProps, useTheme } from 'design-kit'
import { getCreditPrimaryButtonStyle, useVeltoCashPrimaryColor } from '../brand'

/** The business loan wears the theme's primary colour, all other loans the loan brand's. */
export function useLoanAccent(useThemePrimary?: boolean) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  return useThemePrimary ? colors.colorPrimary : primaryColor
}

/** The brand's pale grounds would glare on a dark screen. */
const DARK_TINT = getCreditPrimaryButtonStyle('#232E2D')

/** A button in the loan brand's looks, as wide as its place. With `useThemePrimary` it keeps the kit's. */
export function LoanButton({ useThemePrimary, style, ...props }: ButtonProps & { useThemePrimary?: boolean }) {
  const brand = useVeltoCashPrimaryColor()
  const { theme } = useTheme()
  if (useThemePrimary || !brand.isAppV710OrAbove) return <Button block {...props} style={style} />
  const pale = props.disabled ? brand.disabledButtonStyle : props.type === 'secondary' && brand.secondaryButtonStyle
  return (
    <Button
      block
      {...props}
      style={[pale || brand.primaryButtonStyle, pale && theme === 'dark' && DARK_TINT, style]}
      textStyle={[pale && brand.secondaryTextStyle, props.textStyle]}
    />
  )
}
