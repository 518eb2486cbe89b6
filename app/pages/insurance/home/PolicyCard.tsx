/*
 * Draws one policy as a card with two separate targets. The upper part, with name, insured person,
 * duration and status, runs onPress; the reminder beneath it, drawn when the policy carries one,
 * runs onRenew. The component keeps no state, so policy and callbacks come from the caller. isPast
 * greys background, name and status together and thereby overrides the colour that belongs to the
 * status.
 */
import { FormCard } from 'app/components/savings'
import { Box, type ColorToken, Flex, Text } from 'design-kit'
import { Pressable } from 'react-native'
import { Link, Notice } from '../components/parts'
import { PolicyStatus } from '../constants'
import { coverPeriod, statusText } from '../model'
import type { Policy } from '../types'

const COLORS: Record<number, ColorToken> = {
  [PolicyStatus.Inactive]: 'colorTextMain',
  [PolicyStatus.Active]: 'colorTextMain',
  [PolicyStatus.Pending]: 'colorTargetStatus3',
  [PolicyStatus.Suspension]: 'colorTextAssist',
}

/**
 * A missing status counts as 0, and a number without an entry gets the normal text colour instead
 * of undefined.
 */
export const statusColor = (status = 0) => COLORS[status] ?? 'colorTextNormal'

interface Props {
  policy: Policy
  /** Greyed, as in the history. */
  isPast?: boolean
  onPress: () => void
  /**
   * Runs from the notice, which stands beside the Pressable and not inside it, so renewing does
   * not open the policy as well.
   */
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
          <Text variant="fontT2" color="colorTextNormal">{`Insured: ${policy.insuredName ?? ''}`}</Text>
          <Text variant="fontT2" color="colorTextNormal">{`Duration: ${coverPeriod(policy)}`}</Text>
          <Text variant="fontT2" color="colorTextNormal">
            {'Status: '}
            <Text variant="fontT2_M" color={isPast ? 'colorTextNormal' : statusColor(policy.policyStatus)}>
              {statusText(policy.policyStatus)}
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
