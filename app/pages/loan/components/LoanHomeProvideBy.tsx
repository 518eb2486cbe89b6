import { CachedImageView } from 'app/components'
import { pickByTheme } from 'app/utils'
import { Box, px } from 'design-kit'
import type { LoanHomeAppearance } from '../shared/homeModel'

interface LoanHomeProvideByProps {
  logoLight?: string
  logoDark?: string
  appearance?: LoanHomeAppearance
}

/** The logos of the loan providers, for the foot of a screen. If one is missing, the other is used in both themes. */
export function LoanHomeProvideBy({ logoLight, logoDark, appearance }: LoanHomeProvideByProps) {
  const uri = pickByTheme(appearance === 'dark', logoLight, logoDark)
  if (!uri) return null
  return (
    <Box alignItems="center" marginVertical="spacingX4">
      <CachedImageView source={{ uri }} resizeMode="contain" style={{ width: px(328), height: px(13) }} />
    </Box>
  )
}
