import { getAmountWithCurrency } from 'app/utils'
import { type BoxProps, Flex, IconFont, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import type { EarlyDeductResultInfo } from '../../api/recordsService'
import { Card as PlainCard } from '../../components/parts'

export const Card = (props: BoxProps) => <PlainCard marginTop="spacingX6" gap="spacingX6" {...props} />

export const Figure = ({ label, mark, value }: { label?: string; mark?: ReactNode; value?: string }) => (
  <Flex gap="spacingX2">
    <Text variant="fontT2" color="colorTextNormal">
      {label}
    </Text>
    {mark}
    <Text variant="fontT2_M" color="colorTextMain" textAlign="right" flex={1}>
      {value}
    </Text>
  </Flex>
)

/** A line of a card that leads on. */
export const Entry = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={6} onPress={onPress}>
    <Flex minHeight={px(28)}>
      <Text variant="fontT3" color="colorTextMain" flex={1}>
        {title}
      </Text>
      <IconFont name="right" size={px(16)} color="#9CA2AA" />
    </Flex>
  </Pressable>
)

/** What a merchant has chosen to have deducted before the due date. */
export function EarlyDeductResultCard({ info }: { info?: EarlyDeductResultInfo }) {
  if (!info) return null
  const { selectedDesc, deductLabel, earlyDeductAmount: amount, deductUnit = '', leftOnDueDateDesc = '-' } = info
  return (
    <Card gap="spacingX4">
      <Figure label="You have selected:" value={selectedDesc} />
      <Figure label={deductLabel} value={amount == null ? '-' : `${getAmountWithCurrency(amount)}/${deductUnit}`} />
      <Figure label="Outstanding at Due Date:" value={leftOnDueDateDesc} />
    </Card>
  )
}
