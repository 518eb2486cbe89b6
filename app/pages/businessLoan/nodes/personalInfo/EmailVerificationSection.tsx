/*
 * Draws the address field and the code field of the e-mail step, with a control that sends the
 * code or counts down to the next one. Values and requests belong to the parent: typed text goes
 * up through the callbacks and comes back as props. The only state kept here is whether the
 * address field has been left once, which decides when its format error may appear.
 */
import { type BaseInputHandle, Box, digits, Input, Text, useTheme, withoutBlanks } from 'design-kit'
import { type Ref, useState } from 'react'
import { Pressable } from 'react-native'
import { Heading, NodeCard } from '../components/sections'
import { PERSONAL_INFO_CONSTANTS } from './constants'

const { EMAIL_MAX_LENGTH, EMAIL_REGEX, OTP_LENGTH } = PERSONAL_INFO_CONSTANTS

interface EmailVerificationSectionProps {
  email: string
  verifyCode: string
  countdown: number
  hasSent: boolean
  /**
   * Only changes the padding under the fields here. The message itself reaches the code's field
   * through inputRef.
   */
  emailError: boolean
  /** Of the code's field. */
  inputRef: Ref<BaseInputHandle>
  onEmailChange: (email: string) => void
  onCodeChange: (code: string) => void
  onSendEmail: () => unknown
  /** Called when the address becomes invalid, so that a corrected one gets its code without waiting. */
  onCountdownReset: () => void
}

function objectionTo(email: string) {
  if (EMAIL_REGEX.test(email)) return undefined
  return email.length > EMAIL_MAX_LENGTH ? 'Email address cannot exceed 50 characters' : 'Email format incorrect'
}

export function EmailVerificationSection({ inputRef, ...props }: EmailVerificationSectionProps) {
  const { email, verifyCode, countdown, hasSent, emailError } = props
  const { colors } = useTheme()
  // A half-typed address is no error yet.
  const [wasLeft, setWasLeft] = useState(false)
  // Worked out on each render from the current address. After the first blur the error therefore
  // appears and disappears with the typing, since wasLeft never goes back to false.
  const objection = objectionTo(email)
  const labelTextStyle = { color: colors.colorTextMain }

  // The new text is passed up first, so the parent already has the address when the countdown is
  // reset.
  function changeAddress(typed: string) {
    props.onEmailChange(typed)
    if (objectionTo(typed)) props.onCountdownReset()
  }

  // The seconds replace the button while a sent code is still recent, which leaves nothing to
  // press. At 0 the button returns as Resend, and without a sent code it reads Send.
  const control =
    hasSent && countdown > 0 ? (
      <Text variant="fontT3" color="colorTextAssist">
        {countdown}s
      </Text>
    ) : (
      <Pressable accessibilityRole="button" hitSlop={12} disabled={!!objection} onPress={() => props.onSendEmail()}>
        <Text variant="fontT3" color={objection ? 'colorPrimaryDisabled' : 'colorPrimary'}>
          {hasSent ? 'Resend' : 'Send'}
        </Text>
      </Pressable>
    )

  return (
    <>
      <Heading title="Email Address">
        {hasSent ? (
          <>
            A verification code has been sent to your email{' '}
            <Text variant="fontT2_M" color="colorTextMain">
              {!objection && email}
            </Text>
          </>
        ) : (
          'Please provide your primary email address where you would like to receive messages'
        )}
      </Heading>
      <NodeCard paddingBottom={emailError ? 'spacingX6' : 'spacingX8'}>
        <Input.Base
          label="Email Address"
          labelTextStyle={labelTextStyle}
          placeholder="Please enter your Email Address"
          keyboardType="email-address"
          autoCapitalize="none"
          accept={withoutBlanks(EMAIL_MAX_LENGTH)}
          value={email}
          error={wasLeft && objection}
          onChangeText={changeAddress}
          onBlur={() => setWasLeft(true)}
        />
        <Box marginTop="spacingX6">
          <Input.Base
            ref={inputRef}
            label="Enter the Code"
            labelTextStyle={labelTextStyle}
            placeholder="Please enter OTP"
            keyboardType="numeric"
            accept={digits(OTP_LENGTH)}
            value={verifyCode}
            onChangeText={props.onCodeChange}
            clearCoverInputAfter={false}
            addonInputAfter={control}
          />
        </Box>
      </NodeCard>
    </>
  )
}
