/*
 * Builds the small rows and the summary card that show a loan's figures, with a dash where a
 * deduction's amount or remainder is missing.
 */
import { Card } from 'app/components'
import { getAmountWithCurrency } from 'app/utils'
import { Flex, palette, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import type { EarlyDeductResultInfo } from '../../api/recordsService'
import { Entry } from '../../components/parts'

/**
 * The value takes the width that the label and the mark leave, and is aligned to its right edge.
 */
export const LoanFigureRow = ({ label, mark, value }: { label?: string; mark?: ReactNode; value?: string }) => (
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

/**
 * The props are spread last, so a title or handler passed in is never overridden here.
 */
export const TallEntry = (props: { title: string; onPress: () => void }) => (
  <Entry minHeight={px(28)} color={palette.grey} isGuarded={false} {...props} />
)

/** The early deductions that a merchant has chosen. */
export function EarlyDeductResultCard({ info }: { info?: EarlyDeductResultInfo }) {
  if (!info) return null
  // These defaults replace undefined only. The amount is tested with `== null` below, which covers
  // null too, while 0 is still shown as an amount with its unit.
  const { selectedDesc, deductLabel, earlyDeductAmount: amount, deductUnit = '', leftOnDueDateDesc = '-' } = info
  return (
    <Card marginTop="spacingX6" gap="spacingX4">
      <LoanFigureRow label="You have selected:" value={selectedDesc} />
      <LoanFigureRow
        label={deductLabel}
        value={amount == null ? '-' : `${getAmountWithCurrency(amount)}/${deductUnit}`}
      />
      <LoanFigureRow label="Outstanding at Due Date:" value={leftOnDueDateDesc} />
    </Card>
  )
}
