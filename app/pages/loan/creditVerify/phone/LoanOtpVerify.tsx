/*
 * Sends a code to the applicant's phone, checks what is typed and then reports the result to the
 * application. Opening the screen asks for an SMS unless the step is already passed, and the last
 * digit starts the check without a button. A correct code yields a token, which the confirmation
 * needs before the next step opens. If that confirmation gets no verdict, the token stays and
 * "Continue" repeats the confirmation alone.
 */
import { getSignedInUser } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { SMS_BUSINESS_TYPE, SMS_TYPE } from 'app/constants'
import { isVerdict, toastFailure } from 'app/request'
import { ok_str, useOneAtATime, useResendCountdown } from 'app/utils'
import { Box, Flex } from 'design-kit'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { TextInputInstance } from 'react-native'
import { CreditAlertDialog } from '../../components/LoanMessage'
import type { MessageHost } from '../../components/loanMessages'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { useCancelCreditProcess } from '../../creditNodes/exit/useCancelCreditProcess'
import { AccentLink, Hint } from '../components/fields'
import { Passed } from '../components/pieces'
import { ownPhoneNumber, type StepProps, toastLong, toastRefusal, withoutPrefix } from '../model'
import { checkSms, confirmResultOtp, sendSms } from '../service'
import { useStep } from '../useStep'
import { CodeCells } from './components/CodeCells'

/**
 * Used for the request, the cells and the automatic check. The texts below spell out "4-digit"
 * themselves and have to change with it.
 */
const CODE_LENGTH = 4
/** After so many wrong codes a new one may be sent without waiting. */
const TRIES_PER_CODE = 3

/** The step in which applicants prove their phone number by a code, which comes by SMS or by a call. */
export default function LoanOtpVerify({ navigation, route }: StepProps) {
  const { pageTitle, routeNext, hasPassed } = useStep(navigation, 'LoanOtpVerify')
  const { run, isRunning } = useOneAtATime()
  const resend = useResendCountdown()
  const [code, setCode] = useState('')
  // Undefined until a send has succeeded. It remembers the channel, which the check must name
  // again, and the refusals since that send.
  const [sent, setSent] = useState<{ voiceSms: number; misses: number }>()
  /** The token of a correct code, kept until the application has confirmed it. */
  const [token, setToken] = useState<string>()
  const input = useRef<TextInputInstance>(null)
  const alert = useRef<MessageHost>(null)
  const { onCancelCreditProcess } = useCancelCreditProcess(navigation, alert)

  const phoneNo = ownPhoneNumber()
  // Drops the first four characters: "+2348031647725" becomes "8031647725".
  const number = withoutPrefix(phoneNo)
  const email = ok_str(getSignedInUser(), 'email')
  const request = { businessType: SMS_BUSINESS_TYPE.LOAN_PHONE, codeCount: CODE_LENGTH, email, phoneNo }

  // Code and token go together, so a token from an earlier code cannot be confirmed after a new
  // one was sent.
  function beginAnew() {
    setCode('')
    setToken(undefined)
  }

  const sendSmsReal = (voiceSms: number) =>
    void run(() => behindHostLoader(() => sendSms({ ...request, voiceSms }))).then(reply => {
      // State changes only after a reply, so a failed send leaves the previous code and its
      // countdown in force.
      if (!reply) return
      setSent({ voiceSms, misses: 0 })
      beginAnew()
      resend.start()
      input.current?.focus()
      toastLong(
        voiceSms === SMS_TYPE.SMS
          ? `A verification code has been sent to your phone number ${number}`
          : `You will receive a call with a verification code on your ${number} shortly`,
      )
    }, toastFailure)
  // The effect event reads the current values without being a dependency. As sendSmsReal is new on
  // each render, listing it would send an SMS after each render.
  const sendFirstCode = useEffectEvent(() => hasPassed || sendSmsReal(SMS_TYPE.SMS))
  useEffect(() => void sendFirstCode(), [])

  function refuse(error: unknown) {
    toastFailure(error)
    setCode('')
    // Digits can be typed although no send has succeeded, and then there is no count to raise.
    if (!sent) return
    setSent({ ...sent, misses: sent.misses + 1 })
    // `sent` keeps its old value within this call, hence the second addition. With two misses so
    // far, 2 + 1 reaches 3 and the countdown stops.
    if (sent.misses + 1 >= TRIES_PER_CODE) resend.stop()
  }

  // The two handlers stand side by side, so an error from routeNext is not mistaken for a refused
  // confirmation.
  const confirmOtpResult = (smsToken?: string) =>
    behindHostLoader(() => confirmResultOtp({ applyId: route.params?.applyId, smsToken })).then(
      () => {
        beginAnew()
        return routeNext()
      },
      error => {
        toastRefusal(error)
        // After a verdict the token is of no more use and the applicant starts over. Otherwise it
        // is kept, which brings up the text about the network.
        if (isVerdict(error)) beginAnew()
        else setToken(smsToken)
      },
    )

  const checkSmsReal = (smsCode: string) =>
    run(async () => {
      const voiceSms = sent?.voiceSms ?? SMS_TYPE.SMS
      // A refusal resolves with undefined, so the confirmation below is skipped.
      const reply = await behindHostLoader(() => checkSms({ ...request, smsCode, voiceSms })).catch(refuse)
      if (reply) await confirmOtpResult(reply.data?.smsToken)
    })

  function type(typed: string) {
    if (isRunning) return
    setCode(typed)
    // Passes on the typed text, because `code` still holds the previous value until the next
    // render.
    if (typed.length === CODE_LENGTH) void checkSmsReal(typed)
  }

  // Three cases: a passed step moves on, a step without a token gives the button no action, and a
  // kept token is confirmed again without a new check.
  const goOn = hasPassed ? routeNext : token === undefined ? undefined : () => confirmOtpResult(token)
  // The non-breaking space keeps the prefix and the number on one line.
  const to = `+234\u00a0${number}`
  const text =
    token !== undefined
      ? 'Your code is correct, but the network failed. Please press "Continue".'
      : sent
        ? `Enter the 4-digit code that was sent to ${to}.`
        : `Press "Send SMS" to get a 4-digit code on ${to}.`

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      {...(!hasPassed && { title: 'Verify Your Phone Number', text })}
      buttonTitle="Continue"
      isBusy={isRunning}
      onPress={goOn && (() => void run(goOn))}
      onBack={() => void onCancelCreditProcess()}
    >
      {hasPassed ? (
        <Passed title="Phone Number Verified" text={`You have confirmed ${to}.`} />
      ) : (
        <Box gap="spacingX12" paddingTop="spacingX8">
          <CodeCells ref={input} length={CODE_LENGTH} code={code} onChange={type} />
          {resend.seconds > 0 ? (
            <Hint variant="fontT3" textAlign="center">{`Resend the code in ${resend.seconds}s`}</Hint>
          ) : (
            <Flex justifyContent="center" gap="spacingX16">
              <AccentLink variant="fontT3_M" onPress={() => sendSmsReal(SMS_TYPE.SMS)}>
                {sent ? 'Resend SMS' : 'Send SMS'}
              </AccentLink>
              <AccentLink variant="fontT3_M" onPress={() => sendSmsReal(SMS_TYPE.VOICE)}>
                Get a Voice Call
              </AccentLink>
            </Flex>
          )}
        </Box>
      )}
      <CreditAlertDialog ref={alert} />
    </CreditStepFrame>
  )
}
