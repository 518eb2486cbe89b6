/*
 * Keeps the e-mail address, the typed code and the sending state, and makes the requests that send
 * and check a code. The address and its verified flag live in the node's fields, the rest in local
 * state. Sending comes first and starts the countdown; checkEmail then answers true or false,
 * which the page awaits before it submits.
 */
import { getSignedInUser } from 'app/bridge'
import { failureOf, isLeftToHost, TRY_AGAIN, toastFailure } from 'app/request'
import { ok_str, useOneAtATime, useResendCountdown } from 'app/utils'
import { type BaseInputHandle, Toast } from 'design-kit'
import { useRef, useState } from 'react'
import type { PageData } from '../../route'
import { useNodeFields } from '../frame'
import { checkSmsForEmail, sendSmsForEmail } from '../service'
import { PERSONAL_INFO_CONSTANTS } from './constants'

const { COUNTDOWN_SECONDS, EMAIL_REGEX, OTP_LENGTH, SMS_CONFIG } = PERSONAL_INFO_CONSTANTS

/**
 * Only a literal true counts as verified. A missing flag leads to the e-mail step.
 */
const readEmail = (data: PageData) => ({ email: ok_str(data, 'email'), emailVerified: data.isEmailVerified === true })

const requestFor = (email: string) => ({ ...SMS_CONFIG, email, phoneNo: getSignedInUser().phoneNumber ?? '' })

/** Verifies an e-mail address with a code. */
export function useEmailVerification() {
  const [{ email, emailVerified }, edit] = useNodeFields('email', readEmail)
  const [verifyCode, setVerifyCode] = useState('')
  const resend = useResendCountdown(COUNTDOWN_SECONDS)
  const [hasSent, setHasSent] = useState(false)
  const [emailError, setEmailError] = useState(false)
  const inputRef = useRef<BaseInputHandle>(null)
  /** A code only works once, so this address is not checked again. */
  const passed = useRef<string>(undefined)
  const { run } = useOneAtATime()

  // Does nothing while the countdown runs. The sent state, countdown and toast are set before the
  // request is answered, so a failure has to take all three back; otherwise the user would wait
  // for a code that is not coming.
  async function sendEmail() {
    if (resend.seconds > 0) return
    await run(() => {
      setHasSent(true)
      resend.start()
      Toast.success({ content: `Your code has been sent to Email address ${email}`, duration: Toast.LONG })
      return sendSmsForEmail(requestFor(email))
    }).catch(error => {
      Toast.hide()
      toastFailure(error, 'Failed to send verification code', content =>
        Toast.failed({ content, duration: Toast.LONG }),
      )
      setHasSent(false)
      resend.stop()
    })
  }

  // Resolves to false on failure instead of rejecting, so the caller needs no catch of its own.
  const checkEmail = async () =>
    passed.current === email ||
    checkSmsForEmail({ ...requestFor(email), smsCode: verifyCode, showErrorToast: false }).then(
      () => {
        passed.current = email
        setEmailError(false)
        return true
      },
      error => {
        // An error left to the host gets no message on the field.
        if (isLeftToHost(error)) return false
        setEmailError(true)
        inputRef.current?.setErrors([failureOf(error).respMsg || TRY_AGAIN, 'error'])
        return false
      },
    )

  const isEmailValid = EMAIL_REGEX.test(email)
  const isCodeValid = verifyCode.length === OTP_LENGTH
  return {
    email,
    /** The node's data is about the stored address, so it no longer applies. No code has been sent to the new one. */
    setEmail(address: string) {
      edit({ email: address, emailVerified: false })
      // The same text reported again keeps the sent state and the running countdown.
      if (address === email) return
      setHasSent(false)
      resend.stop()
    },
    emailVerified,
    setEmailVerified: (isVerified: boolean) => edit({ emailVerified: isVerified }),
    verifyCode,
    setVerifyCode,
    countdown: resend.seconds,
    resetCountdown: resend.stop,
    hasSent,
    emailError,
    inputRef,
    sendEmail,
    checkEmail,
    isEmailValid,
    isCodeValid,
    isEmailStepValid: isEmailValid && isCodeValid,
  }
}
