/*
 * Lets the phone operator send a code to the applicant's number and has the back-end verify what
 * the applicant enters. The operator is looked up when the screen opens; its code picks the logo
 * and goes into the request for the OTP. An accepted code opens the next step, while a refused one
 * leads to a toast or to a dialog that offers to skip the step. If the step was passed before,
 * only a confirmation and "Continue" are shown.
 */
import { withPageLoading } from 'app/bridge/hostLoader'
import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { failureOf, isVerdict, useLoad } from 'app/request'
import { useOneAtATime, useResendCountdown } from 'app/utils'
import { digits, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { DataSafeView } from '../../components/DataSafeView'
import { CreditAlertDialog } from '../../components/LoanMessage'
import type { MessageHost } from '../../components/loanMessages'
import { NoticeDialog, type NoticeHandle, type NoticeRef } from '../../components/NoticeDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { useCancelCreditProcess } from '../../creditNodes/exit/useCancelCreditProcess'
import { useUploadLocation } from '../../creditNodes/useUploadLocation'
import { Field, ResendLink } from '../components/fields'
import { Passed } from '../components/pieces'
import { ownPhoneNumber, type StepProps, toastRefusal, withoutPrefix } from '../model'
import { queryWavecordInfo, sendWavecordOTP, verifyWavecordOTP } from '../service'
import { useStep } from '../useStep'

/** A time-out and a wrong code: the user may try again. */
const MAY_RETRY = ['408', '40080005']

/**
 * The dialog only passes the choice on. Its caller leaves the step by routeNext('SKIP'), and the
 * 20 minutes are told to the user but not timed here.
 */
const OtpTooManyTimesDialog = ({ ref, onSkipConfirm }: { ref: NoticeRef; onSkipConfirm: () => void }) => (
  <NoticeDialog
    ref={ref}
    title="OTP Incorrect Too Many Times"
    content="Sorry, you've entered the wrong OTP too many times. Please skip this step and proceed, or try again in 20 mins"
    confirmBtnText="Skip This Step"
    onConfirm={onSkipConfirm}
  />
)

/**
 * Spread into the frame only while the step is open, so a passed step shows neither this title nor
 * this text.
 */
const TO_DO = {
  title: 'Phone Operator Verification',
  text: 'Your operator sends you a code to confirm that this number is yours.',
}

/** The step in which the phone operator confirms the applicant's number. */
export default function LoanWavecord({ navigation, route }: StepProps) {
  const { colors } = useTheme()
  const { pageTitle, routeNext, hasPassed } = useStep(navigation, 'LoanWavecord')
  const { run, isRunning } = useOneAtATime()
  const resend = useResendCountdown()
  const [msgCode, setMsgCode] = useState('')
  // Set by the first successful send and not reset afterwards. Until then a typed code does not
  // complete the step, even if it is long enough.
  const [hasSent, setHasSent] = useState(false)
  const tooManyTimes = useRef<NoticeHandle>(null)
  const alert = useRef<MessageHost>(null)
  const { onCancelCreditProcess } = useCancelCreditProcess(navigation, alert)
  const info = useLoad(queryWavecordInfo)
  // The outer data is the reply and the inner one its content. While loading, or after a failure,
  // this is undefined and the logo is left out.
  const operator = info.data?.data?.code
  useUploadLocation()

  // Reuses the operator from the first load and asks again only if that brought no data, so a
  // failed load gets a second attempt when the user requests a code.
  const sendOTP = () =>
    void run(async () => {
      await withPageLoading(async () => {
        // The code can be sent also if the back-end does not name the operator.
        const { data } = info.data ?? (await info.refresh()) ?? {}
        await sendWavecordOTP({ code: data?.code ?? '' })
      })
      // Reached only after the send has succeeded. An error jumps to the toast, and the countdown
      // does not start for a code that was not sent.
      setHasSent(true)
      resend.start()
    }).catch(toastRefusal)

  // Verifies the code, then moves on within the same run, so the frame stays busy until routeNext
  // has finished. On failure the response code decides: a verdict with 40080005 gives a toast,
  // while a verdict with a code outside the list, or with none, opens the skip dialog. An error
  // that is no verdict gives a toast whatever its code.
  const onVerify = () =>
    void run(async () => {
      // The applicant's entry is checked against this application, so applyId goes along with the
      // code.
      await withPageLoading(() => verifyWavecordOTP({ applyId: route.params?.applyId, msgCode }))
      await routeNext()
    }).catch(error => {
      // Only the back-end may offer to skip the check, not a lost connection.
      if (isVerdict(error) && !MAY_RETRY.includes(failureOf(error).respCode ?? '')) tooManyTimes.current?.show()
      else toastRefusal(error)
    })

  // An open step needs both a sent code and at least four characters: "123" is not enough, "1234"
  // is. A passed step needs neither, and its button goes straight to routeNext.
  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      {...(!hasPassed && TO_DO)}
      buttonTitle={hasPassed ? 'Continue' : 'Verify'}
      footNote={<DataSafeView />}
      isBusy={isRunning}
      isDone={hasPassed || (hasSent && msgCode.length >= 4)}
      onPress={hasPassed ? () => void run(routeNext) : onVerify}
      onBack={() => void onCancelCreditProcess()}
    >
      {hasPassed && (
        <Passed title="Phone Number Verified" text="Your operator has confirmed that this number is yours." />
      )}
      {!hasPassed && (
        <>
          <Flex
            gap="spacingX4"
            paddingVertical="spacingX6"
            marginBottom="spacingX8"
            borderBottomWidth={0.5}
            borderColor="colorSeparateLine"
          >
            <IconFont name="Contactperson" size={px(25)} color={colors.colorTextNormal} />
            <Text variant="fontT4_M" color="colorTextMain">
              +234 {withoutPrefix(ownPhoneNumber())}
            </Text>
            <IconFont name="LockFill" size={px(14)} color={colors.colorTextAssist} />
            {!!operator && (
              <CachedImageView
                source={{ uri: staticFile(`operators/${operator.toLowerCase()}-logo.png`) }}
                style={{ width: px(25), height: px(25), borderRadius: px(13), marginLeft: 'auto' }}
              />
            )}
          </Flex>
          <Field
            label="OTP"
            placeholder="Please enter OTP"
            keyboardType="numeric"
            accept={digits(6)}
            value={msgCode}
            clearCoverInputAfter={false}
            addonInputAfter={<ResendLink seconds={resend.seconds} hasSent={hasSent} onPress={sendOTP} />}
            onChangeText={setMsgCode}
          />
        </>
      )}
      <OtpTooManyTimesDialog ref={tooManyTimes} onSkipConfirm={() => void run(() => routeNext('SKIP'))} />
      <CreditAlertDialog ref={alert} />
    </CreditStepFrame>
  )
}
