import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { unlessFastClick } from 'app/utils'
import { Box, Text } from 'design-kit'
import { queryLoanHomeData } from '../../api/homeService'
import { LoanButton } from '../../components/LoanButton'
import { ProvideBy } from '../../components/ProvideBy'
import { backToLoanHome } from '../../credit/loanHome'
import { PlainPage } from '../../creditNodes'
import { CreditLimitCompareCard } from './components/CreditLimitCompareCard'
import { COPY, CREDIT_INCREASE_UI } from './constants'
import { useCreditIncreaseApplyFlow } from './flow'
import { mapCurrentLimit } from './model'

function useCreditIncreaseCurrentLimit() {
  const { data, isLoading, hasFailed } = useLoad(() => queryLoanHomeData().then(mapCurrentLimit), { keepsFresh: true })
  return { state: isLoading ? 'loading' : hasFailed ? 'error' : 'ready', displayAmount: data ?? '--' }
}

const PremiumHeroSection = () => (
  <Box gap="spacingX4">
    <Text accessibilityRole="header" variant="fontT5" fontWeight="700" color="colorTextMain" textAlign="center">
      {COPY.heroTitle}
    </Text>
    <Text variant="fontT3" color="colorTextNormal" textAlign="center">
      {COPY.heroSubtitle}
    </Text>
  </Box>
)

/** Offers a chosen customer a much higher limit on the installment loan. */
export default function CreditIncreasePremiumLanding({ navigation }: { navigation: Navigation }) {
  const { displayAmount } = useCreditIncreaseCurrentLimit()
  const { loading, apply } = useCreditIncreaseApplyFlow()
  return (
    <PlainPage
      title={COPY.navTitle}
      ground={CREDIT_INCREASE_UI.pageBg}
      footGround={CREDIT_INCREASE_UI.pageBg}
      foot={<ProvideBy />}
      onBack={unlessFastClick(() => backToLoanHome(navigation))}
    >
      <Box gap="spacingX16" paddingVertical="spacingX12">
        <PremiumHeroSection />
        <CreditLimitCompareCard currentLimitDisplay={displayAmount} />
        <LoanButton title={COPY.cta} loading={loading} disabled={loading} onPress={apply} />
      </Box>
    </PlainPage>
  )
}
