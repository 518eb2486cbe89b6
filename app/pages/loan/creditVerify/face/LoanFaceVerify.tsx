/*
 * Guides the applicant through a selfie check: capture a face, send the uploaded picture's address
 * to the check, then count down and go to the next step. The outcome of the check steers the page.
 * A pass opens the countdown, a refusal opens the failure dialog, and a missing reply keeps the
 * picture so that the next press checks it again instead of taking a new one. When the step has
 * already been passed, the same button simply continues.
 */
import { FaceMismatch } from 'app/assets/loan/identity'
import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { LOAN_PRODUCT } from 'app/constants'
import { isVerdict, toastFailure } from 'app/request'
import { useCountdown, useOneAtATime } from 'app/utils'
import { Box, px, useTheme } from 'design-kit'
import Glasses from 'lucide-react-native/icons/glasses'
import ScanFace from 'lucide-react-native/icons/scan-face'
import Sun from 'lucide-react-native/icons/sun'
import { useRef, useState } from 'react'
import { CardTitle, CentredCard } from '../../components/CentredCard'
import { DataSafeView } from '../../components/DataSafeView'
import { CreditAlertDialog } from '../../components/LoanMessage'
import type { MessageHost } from '../../components/loanMessages'
import { NoticeDialog, type NoticeHandle, type NoticeRef } from '../../components/NoticeDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { useCancelCreditProcess } from '../../creditNodes/exit/useCancelCreditProcess'
import { useUploadLocation } from '../../creditNodes/useUploadLocation'
import { Accent } from '../components/fields'
import { Emblem, Outcome, Passed, Point } from '../components/pieces'
import { reasonOf, type StepProps } from '../model'
import { faceDetectLively } from '../service'
import { useStep } from '../useStep'
import { captureFace, noticeOf } from './capture'

/**
 * Spread into the frame while the check is still to be done; once passed, the Passed panel carries
 * the title instead.
 */
const TO_DO = { title: 'Face Verification', text: 'Take a selfie, so that nobody else can borrow in your name.' }

const TIPS = [
  { Icon: Glasses, title: 'Uncover your face', text: 'Take off glasses, a hat or a mask.' },
  { Icon: ScanFace, title: 'Stay in the frame', text: 'Hold the phone at eye level and look at it.' },
  { Icon: Sun, title: 'Find good light', text: 'Avoid a dark room, or the sun behind you.' },
]

/** Every control only closes it, whatever its label. */
function FaceRecFailedDialog({ ref }: { ref: NoticeRef }) {
  const { colors } = useTheme()
  const picture = <FaceMismatch size={px(48)} color={colors.colorTextMain} />
  return <NoticeDialog ref={ref} picture={picture} title="Face Recognition Failed" confirmBtnText="Got it" />
}

/**
 * Has no button: the countdown's end is what calls onClose, after three seconds. The label rounds
 * to whole seconds, so 2,600 ms left reads 3s and 2,400 ms reads 2s.
 */
function FaceRecSuccessDialog({ onClose }: { onClose: () => void }) {
  const { remaining } = useCountdown({ milliseconds: 3000, onFinish: onClose })
  return (
    <CentredCard visible>
      <Outcome isGood size={42} />
      <CardTitle>Face recognition successful</CardTitle>
      <Accent variant="fontT3_M" textAlign="center" marginTop="spacingX4">
        {`Continue to Loan(${Math.round((remaining || 3000) / 1000)}s)`}
      </Accent>
    </CentredCard>
  )
}

/** The step in which applicants show with a selfie that they are there in person. */
export default function LoanFaceVerify({ navigation, route }: StepProps) {
  const { applyId, loanProduct } = route.params ?? {}
  const { pageTitle, routeNext, hasPassed } = useStep(navigation, 'LoanFaceVerify')
  const { run, isRunning } = useOneAtATime()
  const [isCounting, setIsCounting] = useState(false)
  /** A selfie whose check got no reply. It may have passed, and each new selfie uses one of the day's attempts. */
  const [unchecked, setUnchecked] = useState<string>()
  const failure = useRef<NoticeHandle>(null)
  const alert = useRef<MessageHost>(null)
  const { onCancelCreditProcess } = useCancelCreditProcess(navigation, alert)
  useUploadLocation()

  // Handles both outcomes itself, so a failed check does not reject into the caller's run.
  async function doFaceDetectLively(filePath: string) {
    // The check is told which kind of application the selfie belongs to; any product other than
    // this one, including an undefined one, counts as a cash loan.
    const takePhotoOperateType = loanProduct === LOAN_PRODUCT.YA_CARD ? 'YA_CARD_APPLY' : 'CASH_LOAN_APPLY'
    const check = () => faceDetectLively({ applyId, filePath, product: loanProduct, takePhotoOperateType })
    await behindHostLoader(check).then(
      () => {
        setUnchecked(undefined)
        setIsCounting(true)
      },
      error => {
        // A verdict means that the back-end judged the picture, so sending it again is pointless:
        // it is dropped and the reason shown. Any other error leaves the result open, so the path
        // is kept and the button offers to check it again.
        const isRefused = isVerdict(error)
        setUnchecked(isRefused ? undefined : filePath)
        if (isRefused) failure.current?.show({ content: reasonOf(error) })
        else toastFailure(error)
      },
    )
  }

  // An unchecked selfie goes first, which avoids a second capture. Otherwise the capture's kind
  // decides: "failed" shows the notice for its code, and anything else but "taken" ends quietly.
  const onConfirm = () =>
    void run(async () => {
      if (unchecked) return doFaceDetectLively(unchecked)
      const capture = await captureFace(applyId)
      if (capture.kind === 'failed') failure.current?.show(noticeOf(capture.code))
      if (capture.kind !== 'taken') return
      // A taken picture can still lack its entry, or the entry its s3Url. Without that URL there
      // is nothing to check, so each case gets its own message and the check is not called.
      if (!capture.entry) failure.current?.show({ content: 'Unknown Error' })
      else if (capture.entry.s3Url) await doFaceDetectLively(capture.entry.s3Url)
      else RNBridge.showLongToast('Face recognition failed, Please try again')
    })

  // Serves both the end of the countdown and the Continue button. Clearing isCounting first
  // removes the success dialog before the page moves on.
  function goOn() {
    setIsCounting(false)
    void run(routeNext)
  }

  // hasPassed takes precedence over an unchecked selfie, in the button's title as well as in its
  // action, so the two must be changed together. Back goes through the cancel process, which
  // receives the alert dialog mounted at the end of this frame.
  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      {...(!hasPassed && TO_DO)}
      buttonTitle={hasPassed ? 'Continue' : unchecked ? 'Check My Selfie Again' : 'Take a selfie now'}
      footNote={<DataSafeView />}
      isBusy={isRunning}
      onPress={hasPassed ? goOn : onConfirm}
      onBack={() => void onCancelCreditProcess()}
    >
      {hasPassed ? (
        <Passed title="Face Verified" text="Your selfie has passed the check." />
      ) : (
        <>
          <Box paddingVertical="spacingX6">
            <Emblem Icon={ScanFace} size={136} />
          </Box>
          {TIPS.map(tip => (
            <Point key={tip.title} size={48} {...tip} />
          ))}
        </>
      )}
      <FaceRecFailedDialog ref={failure} />
      {isCounting && <FaceRecSuccessDialog onClose={goOn} />}
      <CreditAlertDialog ref={alert} />
    </CreditStepFrame>
  )
}
