/*
 * Sends applicants to the host's bank sign-in and lets them continue afterwards. The back-end's
 * status and a local note of the visit together decide the button and the message. Until the
 * applicant may go on, the button opens a dialog, and confirming that starts the sign-in. After
 * that, the same button leads to the next step.
 */
import RNBridge from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { isIOS } from 'design-kit'
import Landmark from 'lucide-react-native/icons/landmark'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import { useRef, useState } from 'react'
import { DataSafeView } from '../../components/DataSafeView'
import { NoticeDialog, type NoticeHandle, type NoticeRef } from '../../components/NoticeDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { Verdict } from '../../creditNodes'
import { useUploadLocation } from '../../creditNodes/useUploadLocation'
import { isLoanHomeNetworkError } from '../../shared/failures'
import { Emblem } from '../components/pieces'
import type { StepProps } from '../model'
import { queryBankVerifyStatus } from '../service'
import { useStep } from '../useStep'

/**
 * The path depends on the platform, but the scene sent along is the same.
 */
const openMono = () =>
  RNBridge.navigateToPage(
    isIOS() ? 'kovalo://credit_score/mono_connect_activity' : '/credit_score/mono_connect_activity',
    { scene: 'REAL_NAME_AUTH' },
  )

/**
 * The page opens this through the ref. The sign-in starts from the dialog's confirmation and not
 * from the page's button, so applicants read the notice first.
 */
const MonoAuthorizationDialog = ({ ref, onConfirm }: { ref: NoticeRef; onConfirm: () => void }) => (
  <NoticeDialog
    ref={ref}
    picture={<Emblem Icon={Landmark} size={44} />}
    title="Authorization"
    content="To ensure the security of bank card account, please use your bank card account and password for login verification"
    onConfirm={onConfirm}
  />
)

/**
 * Shown when the back-end says no, or when it says nothing and there has been no visit yet.
 */
const TO_DO = {
  title: 'Verify Your Bank Account',
  text: 'Sign in to your bank to show that the account is yours.',
}
const DONE = { title: 'Bank Account Verified', text: 'Your bank has confirmed that the account is yours.' }
/**
 * Shown after a visit when the back-end gives no answer. The wording therefore makes no claim that
 * the account is verified.
 */
const UNKNOWN = { title: 'Continue Your Application', text: 'If you have signed in to your bank, you can go on.' }

/** The step in which applicants sign in to their bank. That happens on a page of the host: the back-end knows how it ended. */
export default function BankVerify({ navigation, route }: StepProps) {
  const { pageTitle, routeNext, creditRouteExit } = useStep(navigation, 'BankVerify')
  const { run, isRunning } = useOneAtATime()
  const dialog = useRef<NoticeHandle>(null)
  const status = useLoad(() => queryBankVerifyStatus({ applyId: route.params?.applyId }), { keepsFresh: true })
  // Records that the applicant left for the bank, not that the sign-in succeeded. It lasts only as
  // long as this page does.
  const [hasVisited, setHasVisited] = useState(false)
  // An explicit false outweighs a visit, so the button still says Verify. Only a missing or null
  // answer lets `hasVisited` decide: before the visit the button says Verify, after it Next.
  const isVerified = status.data?.data?.verified
  // The back-end may not tell. A visit to the bank is then enough.
  const mayGoOn = isVerified ?? hasVisited
  // Only a network failure blocks the page and offers a retry. Any other failure counts as a
  // back-end that does not tell, so applicants can still go on by way of the bank.
  const isLost = status.hasFailed && isLoanHomeNetworkError(status.error)
  const isReady = !status.isLoading && !isLost
  useUploadLocation()

  // Both notes are made before the host's page opens, so that the state is ready when the
  // applicant returns: the old status is in doubt and the visit counts.
  function signIn() {
    status.doubt()
    setHasVisited(true)
    openMono()
  }

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      buttonTitle={mayGoOn ? 'Next' : 'Verify'}
      footNote={<DataSafeView />}
      loading={status.isLoading}
      isDone={isReady}
      isBusy={isRunning}
      onPress={() => (mayGoOn ? void run(routeNext) : dialog.current?.show())}
      onBack={creditRouteExit}
    >
      {isLost && <LoadFailed onRetry={status.reload} />}
      {isReady && (
        <Verdict
          picture={<Emblem Icon={ShieldCheck} size={112} />}
          {...(isVerified ? DONE : mayGoOn ? UNKNOWN : TO_DO)}
        />
      )}
      <MonoAuthorizationDialog ref={dialog} onConfirm={signIn} />
    </CreditStepFrame>
  )
}
