/*
 * Draws one protection feature as a card with its picture, name, status, description and a
 * full-width button. Everything shown derives from the `feature` prop, and the card keeps no state
 * of its own. A press hands the same feature object back through `onPressButton`, so the parent
 * decides where it leads.
 */
import { CachedImageView, Card } from 'app/components'
import { Button, Flex, px, Text } from 'design-kit'
import { SecurityPicture } from '../../components/SecurityPicture'
import { StatusPill } from '../../components/StatusPill'
import type { ProtectionFeature } from '../../model'

type FeatureCardProps = {
  feature: ProtectionFeature
  isLast?: boolean
  onPressButton: (feature: ProtectionFeature) => void
}

export function FeatureCard({ feature, isLast = false, onPressButton }: FeatureCardProps) {
  const { featureCode, featureName, icon, badge, status, statusText, description, buttonText } = feature
  // Compared strictly with the number 1: a status of '1' as text, or none, counts as off.
  const isOn = status === 1
  const isUssd = featureCode === 'USSD_TRANSACTION_LOCK'
  // With status 0 both kinds get 'Unlock'; with status 1 USSD gets 'Lock' and the others
  // 'confirm', which is drawn at 16 instead of 12.
  const glyph = !isOn ? 'Unlock' : isUssd ? 'Lock' : 'confirm'
  return (
    <Card backgroundColor="whiteBg" gap="spacingX6" marginBottom={isLast ? 'spacingNull' : 'spacingX6'}>
      <Flex gap="spacingX4" justifyContent="space-between">
        <Flex flexShrink={1} gap="spacingX3">
          <SecurityPicture round uri={icon} size={24} />
          <Text variant="fontT4_M" color="colorTextMain" numberOfLines={1} flexShrink={1}>
            {featureName}
          </Text>
          {!!badge && (
            <CachedImageView source={{ uri: badge }} resizeMode="contain" style={{ width: px(30), height: px(14) }} />
          )}
        </Flex>
        {!!statusText && (
          <StatusPill
            text={statusText}
            color="colorSuccess"
            ground="colorSuccessBackground"
            glyph={glyph}
            glyphSize={glyph === 'confirm' ? 16 : 12}
          />
        )}
      </Flex>
      <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
        {description}
      </Text>
      <Button
        block
        size="middle"
        type={isOn || isUssd ? 'secondary' : 'primary'}
        title={buttonText || 'Manage'}
        onPress={() => onPressButton(feature)}
      />
    </Card>
  )
}
