/*
 * Shows a pressable heading with an information icon above a set of figures, one block for both
 * the interest a deposit earns and the interest a withdrawal costs.
 */
import { Figures } from 'app/components/savings'
import { Box, IconFont, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'

interface EstimatedInterestProps {
  /** If false, it is the interest that is lost by a withdrawal. */
  isDeposit?: boolean
  /** Values in minor units. */
  interests: { title: string; value?: number }[]
  onPressInfo: () => void
}

/**
 * Leaving out `isDeposit` gives the loss heading, since undefined counts as false; a deposit page
 * has to pass true.
 */
export function EstimatedInterest({ isDeposit, interests, onPressInfo }: EstimatedInterestProps) {
  const { colors } = useTheme()
  return (
    <Box gap="spacingX6" marginTop="spacingX8">
      <TouchableOpacity accessibilityRole="button" onPress={onPressInfo} style={styles.title}>
        <Text variant="fontT2" color="colorTextMain">
          {isDeposit ? 'Estimated interest return' : 'Estimated interest loss'}
        </Text>
        <IconFont name="information" size={px(14)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      <Figures figures={interests} />
    </Box>
  )
}

const styles = StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: px(4) } })
