import { Figures } from 'app/components/savings'
import { Box, Text } from 'design-kit'
import { useIncomes } from '../reads'

/** What the typed amount, in minor units, would earn. */
export function Incomes({ title, amount }: { title: string; amount: number }) {
  const incomes = useIncomes(amount)
  return (
    <Box gap="spacingX6" marginTop="spacingX8">
      <Text variant="fontT2" color="colorTextMain">
        {title}
      </Text>
      <Figures figures={incomes} />
    </Box>
  )
}
