import type { Navigation } from 'app/bridge'
import { Box, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { RewardsPage } from '../../components/RewardsPage'

type Props = { navigation: Navigation; loading?: boolean; children: ReactNode }

/** What the two pages titled "Reward" share. */
export const RewardFrame = ({ children, ...page }: Props) => (
  <RewardsPage {...page} useScroll title="Reward">
    <Box gap="spacingX6" paddingVertical="spacingX6">
      {children}
    </Box>
  </RewardsPage>
)

export const NoRewards = () => (
  <Text variant="fontT3" color="colorTextAssist" textAlign="center" marginVertical="spacingX24">
    {'Reward is being updated,\n Please stay tuned!'}
  </Text>
)
