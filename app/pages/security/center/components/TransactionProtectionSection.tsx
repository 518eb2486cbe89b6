/*
 * A card that presents transaction protection and acts as one large button. It keeps no state and
 * does no navigation: the parent passes `onPress` and decides what opens. The press area wraps the
 * whole card, so the picture, both texts and the arrow all respond to the same touch.
 */
import { ProtectionShield } from 'app/assets/security/pictures'
import { Card } from 'app/components'
import { Box, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'

export function TransactionProtectionSection({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Card flexDirection="row" alignItems="center" gap="spacingX5">
        <ProtectionShield width={px(48)} />
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT4_M" color="colorTextMain">
            Transaction Protection
          </Text>
          <Text variant="fontT2" color="colorTextAssist">
            Protect your payments by amount, time, state and USSD.
          </Text>
        </Box>
        <IconFont name="ArrowRight" size={px(16)} color={colors.colorTextAssist} />
      </Card>
    </Pressable>
  )
}
