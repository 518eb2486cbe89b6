import { useBackHandler } from 'app/bridge/back'
import { LoadFailed } from 'app/components'
import { bvnPreCheck } from 'app/pages/security/identity/memberService'
import { useLoad } from 'app/request'
import { isFastClick, useOneAtATime } from 'app/utils'
import { LOAN_BANK_GATE_FALLBACK_PAGE_NAME } from '../../bank/constants'
import { LoanButton } from '../../components/LoanButton'
import { PlainPage, Verdict } from '../../creditNodes'
import { replaceToBankTrigger } from '../../gate/gateNavigation'
import { upgradeByBVNSuccess } from '../../identity/host'
import { useTriedIdType } from '../../identity/store'
import { logClickEvent, logScreenEvent } from '../../identity/tracking'
import { Outcome } from '../components/pieces'
import { useStep } from '../useStep'
import { isVerified, type KycProps } from './model'

const PASSED = { title: 'Verification Successful', text: 'Your identity is verified. Thank you.' }
const NOT_PASSED = {
  title: 'Verification Not Completed',
  text: 'We could not verify your identity. Please check your information and try again.',
}

/** Ends a run through the identity screens. One that did not succeed ends here too, so the back-end is asked again. */
export default function LoanKycResult({ navigation, route: { params = {} } }: KycProps) {
  const { routeNext, creditRouteExit } = useStep(navigation, 'LoanKycResult', { entersStep: false })
  const { run, isRunning } = useOneAtATime()
  const tried = useTriedIdType()
  const status = useLoad(async () => isVerified((await bvnPreCheck()).data ?? {}, params, tried), {
    onData(hasPassed) {
      logScreenEvent('LoanKycResult', (hasPassed ? PASSED : NOT_PASSED).title, 'Page')
      if (hasPassed) upgradeByBVNSuccess()
    },
  })
  const hasPassed = status.data
  const buttonTitle = hasPassed ? 'Continue' : 'Try Again'
  useBackHandler(navigation, creditRouteExit)

  function goOn() {
    if (isFastClick()) return
    logClickEvent(buttonTitle, buttonTitle, 'Button', 'LoanKycResult')
    if (!hasPassed) navigation.replace(params.fromBankGate ? 'LoanBankKycGate' : 'LoanKycVerify', { ...params })
    else if (typeof params.callback === 'function') params.callback()
    else if (params.fromBankGate) replaceToBankTrigger(navigation, { ...params }, LOAN_BANK_GATE_FALLBACK_PAGE_NAME)
    else void run(routeNext)
  }

  return (
    <PlainPage
      loading={status.isLoading}
      foot={hasPassed !== undefined && <LoanButton title={buttonTitle} loading={isRunning} onPress={goOn} />}
      onBack={creditRouteExit}
    >
      {hasPassed !== undefined && (
        <Verdict picture={<Outcome isGood={hasPassed} />} {...(hasPassed ? PASSED : NOT_PASSED)} />
      )}
      {status.hasFailed && <LoadFailed onRetry={status.reload} />}
    </PlainPage>
  )
}
