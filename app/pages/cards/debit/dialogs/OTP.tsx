/*
 * Verifies the member by an SMS code before card details are shown. The form sends a code, counts
 * down to the next possible resend, and exchanges the entered code for a token. The token goes to
 * the parent through `onOk`, after the sheet has been asked to close. Sending and checking share
 * one error text.
 */
import { getSignedInUser } from 'app/bridge/user'
import { useLoad } from 'app/request'
import { useOneAtATime, useResendCountdown } from 'app/utils'
import { Box, Button, ErrorText, Flex, Input, useLatest } from 'design-kit'
import { useState } from 'react'
import { Note } from '../components/parts'
import { failureText } from '../model'
import { CODE_LENGTH, DebitCardService } from '../service'
import type { DialogProps } from './CardDialog'
import { CardSheet } from './CardSheet'

type OTPProps = DialogProps & { onOk: (token: string) => void }

/** Lives as long as the sheet shows, so that each opening sends a code and begins empty. */
function CodeForm({ visible, onClose, onOk }: OTPProps) {
  const [code, setCode] = useState('')
  const [error, setError] = useState('')
  const { run, isRunning } = useOneAtATime()
  const isVisible = useLatest(visible)
  const resend = useResendCountdown()
  const sending = useLoad(DebitCardService.sendSmsV2, {
    dropsWhileBusy: true,
    onData() {
      setError('')
      // Starts only after a successful send, so a failed one leaves the Resend button ready for
      // another try.
      resend.start()
    },
    onFailure: failure => setError(failureText(failure)),
  })

  const check = () =>
    run(async () => {
      const { data } = await DebitCardService.checkSms(code)
      // A reply without a token counts as a failure, so the member sees an error and the sheet
      // stays open.
      if (!data?.smsToken) throw new Error('The reply has no token')
      return data.smsToken
    }).then(
      token => {
        // The sheet may have been closed while the check ran. Its token is then dropped, so that
        // card details do not open unasked.
        if (!token || !isVisible.current) return
        onClose()
        onOk(token)
      },
      failure => setError(failureText(failure)),
    )

  // Only the last four digits are shown: a number ending in 5550123 gives "0123". Without a number
  // the sentence leaves this part out.
  const ending = getSignedInUser().phoneNumber?.slice(-4)
  return (
    <>
      <Note>{`To see your card details, enter the ${CODE_LENGTH}-digit code from the SMS to your phone${ending ? ` ending in ${ending}` : ''}.`}</Note>
      <Box>
        <Input.Mask
          autoFocus
          wingBlank={false}
          placeholder="Enter code"
          maxLength={CODE_LENGTH}
          value={code}
          onChangeText={text => {
            setCode(text)
            // The old error was about the previous code, so typing clears it.
            setError('')
          }}
        />
        <Flex gap="spacingX4" minHeight={32}>
          <ErrorText flex={1}>{error}</ErrorText>
          {sending.isLoading ? (
            <Note>Sending…</Note>
          ) : resend.seconds ? (
            <Note>{`Resend in ${resend.seconds}s`}</Note>
          ) : (
            <Button type="text" title="Resend" onPress={() => void sending.reload()} />
          )}
        </Flex>
      </Box>
      <Button
        block
        title="Verify"
        disabled={code.length < CODE_LENGTH}
        loading={isRunning}
        onPress={() => void check()}
      />
    </>
  )
}

/** Asks for a one-time code, and hands over the token that the right one earns. */
export const OTP = (props: OTPProps) => (
  <CardSheet avoidsKeyboard visible={props.visible} title="Verify it is you" onClose={props.onClose}>
    <CodeForm {...props} />
  </CardSheet>
)
