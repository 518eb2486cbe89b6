/*
 * Explains installment loans in three cards, the first with an optional worked example. The
 * route's amount and termSpanUnit change only the text of that first card; the other two are
 * fixed.
 */
import { Card } from 'app/components'
import { Box, Flex, IconFont, px, Text } from 'design-kit'
import { useLoanAccent } from '../../components/LoanButton'
import { formatLoanHomeAmount } from '../../shared/amounts'
import { GreyBorrowPage } from '../components/GreyBorrowPage'

interface Props {
  /** `amount` serves as an example, in minor units. A `termSpanUnit` of "D" means terms of days, any other of months. */
  route: { params?: { amount?: number | string; termSpanUnit?: string } }
}

/**
 * Serves the example only and is not the term count of a real offer.
 */
const EXAMPLE_TERMS = 4

/** What an installment loan is, for a member who is offered one. */
export default function AboutInstallmentLoan({ route: { params = {} } }: Props) {
  const accent = useLoanAccent()
  // A missing or unreadable amount becomes NaN, which fails the test for more than 0 below and
  // drops the example.
  const amount = Number(params.amount)
  // Without a unit the wording stays neutral: only a unit other than "D" yields "each month".
  const rhythm = params.termSpanUnit && params.termSpanUnit !== 'D' ? 'each month' : 'at even intervals'
  // Rounding keeps the share a whole number of minor units: 500000 gives 125000 a term, while 1001
  // / 4 = 250.25 becomes 250.
  const example =
    amount > 0
      ? ` Borrow ${formatLoanHomeAmount(amount)} in ${EXAMPLE_TERMS} terms, and each time you repay ${formatLoanHomeAmount(Math.round(amount / EXAMPLE_TERMS))} plus interest.`
      : ''
  const points = [
    { icon: 'Calendar', title: 'Repay step by step', text: `Your loan is split into terms, due ${rhythm}.${example}` },
    {
      icon: 'InterestSet',
      title: 'Know the cost first',
      text: 'You see every due date, the interest and any fees before you borrow.',
    },
    {
      icon: 'Grow',
      title: 'Grow your limit',
      text: 'Repaying on time builds your credit record. Repaying late costs a late fee.',
    },
  ]
  return (
    <GreyBorrowPage useScroll title="About Installment Loans">
      {points.map(({ icon, title, text }) => (
        <Card key={title} gap="spacingX6" marginTop="spacingX6">
          <Flex alignItems="flex-start" gap="spacingX6">
            <IconFont name={icon} size={px(24)} color={accent} />
            <Box flex={1} gap="spacingX2">
              <Text variant="fontT4_M" color="colorTextMain">
                {title}
              </Text>
              <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
                {text}
              </Text>
            </Box>
          </Flex>
        </Card>
      ))}
    </GreyBorrowPage>
  )
}
