import RNBridge from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { isIOS } from 'design-kit'
import Landmark from 'lucide-react-native/icons/landmark'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import { useRef } from 'react'
import { DataSafeView } from '../../components/DataSafeView'
import { NoticeDialog, type NoticeHandle, type NoticeRef } from '../../components/NoticeDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { Verdict } from '../../creditNodes'
import { useUploadLocation } from '../../creditNodes/useUploadLocation'
import { Emblem } from '../components/pieces'
import type { StepProps } from '../model'
import { queryBankVerifyStatus } from '../service'
import { useStep } from '../useStep'

const openMono = () =>
  RNBridge.navigateToPage(
    isIOS() ? 'kovalo://credit_score/mono_connect_activity' : '/credit_score/mono_connect_activity',
    { scene: 'REAL_NAME_AUTH' },
  )

const MonoAuthorizationDialog = ({ ref, onConfirm }: { ref: NoticeRef; onConfirm: () => void }) => (
  <NoticeDialog
    ref={ref}
    picture={<Emblem Icon={Landmark} size={44} />}
    title="Authorization"
    content="To ensure the security of bank card account, please use your bank card account and password for login verification"
    onConfirm={onConfirm}
  />
)

const TO_DO = {
  title: 'Verify Your Bank Account',
  text: 'Sign in to your bank to show that the account is yours.',
}
const DONE = { title: 'Bank Account Verified', text: 'Your bank has confirmed that the account is yours.' }

/** The step in which applicants sign in to their bank. That happens on a page of the host: the back-end knows how it ended. */
export default function BankVerify({ navigation, route }: StepProps) {
  const { pageTitle, routeNext, creditRouteExit } = useStep(navigation, 'BankVerify')
  const { run, isRunning } = useOneAtATime()
  const dialog = useRef<NoticeHandle>(null)
  const status = useLoad(() => queryBankVerifyStatus({ applyId: route.params?.applyId }), { keepsFresh: true })
  const isVerified = !!status.data?.data?.verified
  useUploadLocation()

  function signIn() {
    status.doubt()
    openMono()
  }

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      buttonTitle={isVerified ? 'Next' : 'Verify'}
      footNote={<DataSafeView />}
      loading={status.isLoading}
      isDone={!!status.data}
      isBusy={isRunning}
      onPress={() => (isVerified ? void run(routeNext) : dialog.current?.show())}
      onBack={creditRouteExit}
    >
      {status.data && <Verdict picture={<Emblem Icon={ShieldCheck} size={112} />} {...(isVerified ? DONE : TO_DO)} />}
      {status.hasFailed && <LoadFailed onRetry={status.reload} />}
      <MonoAuthorizationDialog ref={dialog} onConfirm={signIn} />
    </CreditStepFrame>
  )
}
