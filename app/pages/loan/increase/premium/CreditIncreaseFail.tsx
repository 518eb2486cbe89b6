import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isFastClick } from 'app/utils'
import { backToLoanHome } from '../../credit/loanHome'
import { PlainPage } from '../../creditNodes'
import { HighValueInstallmentOpenFail } from '../../creditNodes/result'

interface Props {
  navigation: Navigation
  /** None of them shows. */
  route: { params?: { increaseOrderNo?: string; rejectReason?: unknown; rejectReasonCode?: unknown } }
}

export default function CreditIncreaseFail({ navigation }: Props) {
  const leave = () => void (isFastClick() || backToLoanHome(navigation))
  useBackHandler(navigation, () => {})
  return (
    <PlainPage title=" " onBack={leave}>
      <HighValueInstallmentOpenFail onDone={leave} />
    </PlainPage>
  )
}
