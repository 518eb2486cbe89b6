import { Figures } from 'app/components/savings'
import { Box, Text } from 'design-kit'
import { useIncomes } from '../reads'

/** The expected earnings of the typed amount, which is in minor units. */
export function Incomes({ title, amount, isTyped = true }: { title: string; amount: number; isTyped?: boolean }) {
  const incomes = useIncomes(amount, isTyped)
  return (
    <Box gap="spacingX6" marginTop="spacingX8">
      <Text variant="fontT2" color="colorTextMain">
        {title}
      </Text>
      <Figures figures={incomes} />
    </Box>
  )
}
