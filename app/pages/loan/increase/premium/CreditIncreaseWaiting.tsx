import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { unlessFastClick } from 'app/utils'
import { CircularCountdown } from '../../components/CircularCountdown'
import { backToLoanHome } from '../../credit/loanHome'
import { PlainPage, Verdict } from '../../creditNodes'
import { ReviewStepList } from './components/ReviewStepList'
import { COPY } from './constants'
import { useCreditIncreaseStatusPolling } from './flow'

interface Props {
  navigation: Navigation
  route: { params?: { increaseOrderNo?: string } }
}

/** Shown while a premium increase is decided. Without a decision it stays until its back arrow is pressed. */
export default function CreditIncreaseWaiting({ navigation }: Props) {
  useCreditIncreaseStatusPolling()
  useBackHandler(navigation, () => {})
  return (
    <PlainPage title=" " onBack={unlessFastClick(() => backToLoanHome(navigation))}>
      <Verdict
        picture={<CircularCountdown duration={10} size={112} />}
        title={COPY.waitingTitle}
        text={COPY.waitingSubtitle}
      >
        <ReviewStepList />
      </Verdict>
    </PlainPage>
  )
}
