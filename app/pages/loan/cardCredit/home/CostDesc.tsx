import { Card, Figure } from 'app/components'
import { Box, Flex } from 'design-kit'
import { Heading, Note, RepayPage } from '../../repayment'
import { EmptyRecordView } from '../components/RecordList'
import { FEE_TYPE } from '../constants'
import { formatRate } from '../model'
import type { FeeRatio } from '../service'

// UNCONFIRMED(legal): these texts.
const FEES: Record<number, { title: string; text: string }> = {
  [FEE_TYPE.INTEREST]: { title: 'Daily Interest', text: 'Charged every day on what you still owe.' },
  [FEE_TYPE.SERVICE_FEE]: { title: 'Service Fee', text: 'Charged once on a purchase, where it applies.' },
  [FEE_TYPE.PENALTY]: { title: 'Overdue Interest', text: 'Charged for each day after the due date of a bill.' },
}

/** The rates of the credit line. */
export default function CostDesc({ route }: { route: { params?: { feeRatioList?: FeeRatio[] } } }) {
  const rates = route.params?.feeRatioList ?? []
  return (
    <RepayPage title="Rates and Fees">
      {!rates.length && <EmptyRecordView text="No Rates to Show" />}
      {rates.map(({ feeType = 0, interestRate }, index) => (
        <Card key={index} gap="spacingX6">
          <Flex gap="spacingX8">
            <Box flex={1} gap="spacingX2">
              <Heading>{FEES[feeType]?.title ?? 'Other Fee'}</Heading>
              {FEES[feeType] && <Note>{FEES[feeType].text}</Note>}
            </Box>
            <Figure size={20}>{formatRate(interestRate)}</Figure>
          </Flex>
        </Card>
      ))}
    </RepayPage>
  )
}
