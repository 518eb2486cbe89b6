/*
 * Collects one confirmation for the loan agreements. There is no checkbox here: the sentence above
 * the button says that pressing it means consent. The press sends the signature behind the host's
 * loader, and a truthy result starts the hand-over to the loan tab.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import FilePen from 'lucide-react-native/icons/file-pen-line'
import { signProtocol } from '../../api/homeService'
import { LoanButton } from '../../components/LoanButton'
import { useHandOver } from '../../credit/useHandOver'
import { PlainPage, Verdict } from '../../creditNodes'
import { openLoanTab as backToTabLoan } from '../../shared/loanTab'
import { Emblem } from '../components/pieces'
import { SIGN_TYPE } from '../service'
import { AgreementLinks } from './components/AgreementLinks'

const PROTOCOL_TYPE = 3

/** Asks a member to accept the loan agreements, then returns to the host's loan tab. */
export default function CreditProtocolConfirm({ navigation }: { navigation: Navigation }) {
  const { run, isRunning } = useOneAtATime()
  const { handOver, isHandingOver } = useHandOver()

  // The result is checked because a run can end without a signature, and the page must then stay
  // open. The error handler is the second argument of `then`, so it reports failures of the
  // signing but not those of the hand-over.
  const handleConfirm = () =>
    void run(() => behindHostLoader(() => signProtocol({ protocolType: PROTOCOL_TYPE }))).then(
      isSigned => isSigned && handOver(backToTabLoan),
      error => toastFailure(error, 'Unknown Error', RNBridge.showLongToast),
    )

  // The button stays disabled through both phases, first the request and then the hand-over, so
  // that a second press cannot sign again between them.
  const foot = (
    <Box gap="spacingX6">
      <AgreementLinks lead="By confirming, you agree to the" signType={SIGN_TYPE.DOUBLE_SIGN} />
      <LoanButton title="Confirm" disabled={isRunning || isHandingOver} onPress={handleConfirm} />
    </Box>
  )
  return (
    <PlainPage title="Agreements" foot={foot} onBack={() => RNBridge.pop(navigation)}>
      <Verdict
        picture={<Emblem Icon={FilePen} size={96} />}
        title="Confirm Your Agreements"
        text="Please read and confirm the agreements below to go on using our loan services."
      />
    </PlainPage>
  )
}
