/*
 * Shows the member's salary for a month and for the year, above a grid of months. Both cards work
 * with the single load from `useSalaryInfo`: the upper one displays it and can retry it, and the
 * grid receives `fetchAccountInfo` as its callback.
 */
import RNBridge from 'app/bridge'
import { Card, WhenRead } from 'app/components'
import { numberFont } from 'app/utils'
import { Box, Button, Flex, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { SalaryMonthGrid } from './components/SalaryMonthGrid'
import { SalaryPage } from './components/SalaryPage'
import { salaryLabel, salaryText } from './model'
import { useSalaryInfo } from './salary'

export default function SalaryDetail() {
  const info = useSalaryInfo()

  // The empty dependency list logs one view per mount, not one per reload.
  useEffect(() => {
    RNBridge.logViewEvent('SalaryHub_MySalary_View')
  }, [])

  // Failure is tested first, so it is never taken for a missing record. After a load that ended
  // without data, `{}` stands in, and the labels appear with undefined amounts; during loading the
  // data stays undefined.
  return (
    <SalaryPage title="My Salary">
      <Card padding="spacingX6">
        {info.hasFailed ? (
          <Button type="text" title="Loading failed. Retry" style={{ alignSelf: 'center' }} onPress={info.reload} />
        ) : (
          // Without a record the amounts are unknown, which is no failure.
          <WhenRead
            load={{ ...info, data: info.data ?? (info.isLoading ? undefined : {}) }}
            style={{ minHeight: 0, paddingVertical: 0 }}
          >
            {({ month, monthlySalary, annualIncome }) => (
              <Flex justifyContent="space-between" gap="spacingX4">
                <Salary label={salaryLabel(month)} amount={monthlySalary} side="left" />
                <Salary label="Annual Salary" amount={annualIncome} side="right" />
              </Flex>
            )}
          </WhenRead>
        )}
      </Card>
      <Card padding="spacingNull" paddingBottom="spacingX4">
        <SalaryMonthGrid callBack={info.fetchAccountInfo} />
        <Text variant="fontT1" color="colorTextDisable" textAlign="center" marginTop="spacingX4">
          Salary Overview only displays data starting from January 2026
        </Text>
      </Card>
    </SalaryPage>
  )
}

/**
 * `side` aligns both lines, so the two columns sit against opposite edges of the card.
 */
const Salary = ({ label, amount, side }: { label: string; amount?: number; side: 'left' | 'right' }) => (
  <Box flexShrink={1} gap="spacingX2">
    <Text variant="fontT2" color="colorTextNormal" textAlign={side}>
      {label}
    </Text>
    <Text color="colorTextMain" style={numberFont(px(18), undefined, side)}>
      {salaryText(amount)}
    </Text>
  </Box>
)
