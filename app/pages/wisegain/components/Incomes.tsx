import { Figures } from 'app/components/savings'
import { Box, Text } from 'design-kit'
import { useIncomes } from '../reads'

interface IncomesProps {
  title: string
  /** In minor units. */
  amount: number
  isTyped?: boolean
  /** By default, a refusal shows its reason. */
  onFailure?: (error: unknown) => void
}

/** The expected earnings of the typed amount. */
export function Incomes({ title, amount, isTyped = true, onFailure }: IncomesProps) {
  const incomes = useIncomes(amount, isTyped, onFailure)
  return (
    <Box gap="spacingX6" marginTop="spacingX8">
      <Text variant="fontT2" color="colorTextMain">
        {title}
      </Text>
      <Figures figures={incomes} />
    </Box>
  )
}
