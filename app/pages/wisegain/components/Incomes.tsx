import { Figures } from 'app/components/savings'
import { Box, Text } from 'design-kit'
import { useIncomes } from '../reads'

/** What the typed amount, in minor units, would earn. */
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
