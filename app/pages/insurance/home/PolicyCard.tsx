import { FormCard } from 'app/components/savings'
import { Box, Flex, Text } from 'design-kit'
import { Pressable } from 'react-native'
import { Link, Notice } from '../components/parts'
import type { PIHoldPolicyRoughModel } from '../model'

interface Props {
  policy: PIHoldPolicyRoughModel
  /** Greyed, as in the history. */
  isPast?: boolean
  onPress: () => void
  onRenew: () => void
}

export function PolicyCard({ policy, isPast, onPress, onRenew }: Props) {
  return (
    <FormCard backgroundColor={isPast ? 'colorBackgroundGray' : 'colorBackgroundWhite'}>
      <Pressable accessibilityRole="button" onPress={onPress}>
        <Flex gap="spacingX4" marginBottom="spacingX3">
          <Text flex={1} variant="fontT4_M" color={isPast ? 'colorTextNormal' : 'colorTextMain'} numberOfLines={2}>
            {policy.insuranceName}
          </Text>
          <Link text="Details" />
        </Flex>
        <Box gap="spacingX2">
          <Text variant="fontT2" color="colorTextNormal">{`Insured: ${policy.insuredName}`}</Text>
          <Text variant="fontT2" color="colorTextNormal">{`Duration: ${policy.effect_duration}`}</Text>
          <Text variant="fontT2" color="colorTextNormal">
            {'Status: '}
            <Text variant="fontT2_M" color={isPast ? 'colorTextNormal' : policy.status_kv.color}>
              {policy.status_kv.text}
            </Text>
          </Text>
        </Box>
      </Pressable>
      {!!policy.expireRemind && (
        <Notice text={policy.expireRemind} action={{ title: policy.expireRemindButton || 'Renew', onPress: onRenew }} />
      )}
    </FormCard>
  )
}
