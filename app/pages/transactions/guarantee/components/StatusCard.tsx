/*
 * Shows a status as an icon on a coloured disc with its name, and the granted amount below if
 * there is one. The name, icon and colour come together from `lookOf`.
 */
import { AdaptStyleSheet, getAmountWithCurrency, numberFont, pxToDp } from 'app/utils'
import { Box, IconFont, Text, useTheme } from 'design-kit'
import { lookOf } from '../model'
import type { ClaimStatus } from '../service'

interface StatusCardProps {
  status?: ClaimStatus | null
  /** Only set once the claim has been decided. */
  amount?: number
}

/** The status of a claim, and the granted amount. Renders nothing until the claim has loaded. */
export function StatusCard({ status, amount }: StatusCardProps) {
  const { colors } = useTheme()
  // Tests for null rather than falsiness, so a status of 0 would still be drawn.
  if (status == null) return null
  // The amount takes part in the choice: `Successful` with no amount, or with 0, reads
  // "Processing" with the clock icon, and the amount line is left out. The same status with 5000
  // reads "Successful" above the formatted amount.
  const { name, icon, color } = lookOf(status, amount)
  return (
    <Box alignItems="center" accessibilityLiveRegion="polite" style={styles.card}>
      <Box backgroundColor={color} style={styles.disc}>
        <IconFont name={icon} size={pxToDp(26)} color={colors.iconWhite} />
      </Box>
      <Text variant="fontT4_M" color="colorTextMain" textAlign="center" style={styles.status}>
        {name}
      </Text>
      {!!amount && (
        <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {getAmountWithCurrency(amount)}
        </Text>
      )}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  card: { marginBottom: 20 },
  disc: { width: 52, height: 52, borderRadius: pxToDp(26), alignItems: 'center', justifyContent: 'center' },
  status: { marginTop: 12 },
  amount: { ...numberFont(28), marginTop: 4 },
})
