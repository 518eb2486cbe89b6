import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { Box, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { RewardsPage } from '../../components/RewardsPage'
import type { useSceneCoupons } from '../useSceneCoupons'

type NoRewardsProps = Pick<ReturnType<typeof useSceneCoupons>, 'isEmpty' | 'hasFailed'> & { retry: () => unknown }

type Props = { navigation: Navigation; loading?: boolean; children: ReactNode }

/** What the two pages titled "Reward" share. */
export const RewardFrame = ({ children, ...page }: Props) => (
  <RewardsPage {...page} useScroll title="Reward">
    <Box gap="spacingX6" paddingVertical="spacingX6">
      {children}
    </Box>
  </RewardsPage>
)

/** Shown instead of the coupons if there are none, or if they could not load. */
export const NoRewards = ({ isEmpty, hasFailed, retry }: NoRewardsProps) => (
  <>
    {hasFailed && <LoadFailed onRetry={retry} style={{ marginTop: 0 }} />}
    {isEmpty && <Updating />}
  </>
)

const Updating = () => (
  <Text variant="fontT3" color="colorTextAssist" textAlign="center" marginVertical="spacingX24">
    {'Reward is being updated,\n Please stay tuned!'}
  </Text>
)
