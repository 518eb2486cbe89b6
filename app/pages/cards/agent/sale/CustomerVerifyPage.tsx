/*
 * Collects the customer's mobile number and a four-digit code, checks the code, asks the service
 * what state the customer is in and branches on the answer. useCustomerCode holds the number, code
 * and countdown, while this component holds which overlay is open and what the customer was sent
 * to the web page for. Control runs from send through verify to handleResult, which opens an
 * alert, a web page, a dialog or LinkCardPage. Sending and verifying go through the same run
 * guard. Coming back from the web page verifies again without a press.
 */
import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { useBackHandler } from 'app/bridge/back'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { Card } from 'app/components'
import { SMS_TYPE } from 'app/constants'
import { listIn } from 'app/request'
import { acceptLocalDigits, getPhoneNumberWithoutCountryCode, useOneAtATime, usePause } from 'app/utils'
import axios from 'axios'
import { Button, Flex, Glyph, Input, Modal, QBActionSheet, useLatest } from 'design-kit'
import { useRef, useState } from 'react'
import { tell, tellFailure } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { Body, Hint, StorePicture, Tap, Warning } from '../components/parts'
import { APP_SOURCE_NG, CustomerType, DIALOG_CLOSES, pictureOf, WEB_PAGES } from '../constants'
import type { Eligibility } from '../model'
import { type CodeChannel, judgeCustomer } from '../service'
import { ConfirmAccountDialog, VerifyOopsDialog } from './dialogs'
import { REFUSALS } from './model'
import { useCustomerCode } from './useCustomerCode'

const REGISTER = {
  event: 'CustomerVerifyRegisterDialogClick',
  button: 'Help costumer to sign up',
  message: 'This mobile number is not registered with Kovalo yet.',
  webEvent: '1',
  greeting: 'register',
}
const NAME_VERIFY = {
  event: 'CustomerVerifyNameVerifyDialogClick',
  button: 'Help customer to verify',
  message: "The customer's account is not verified with a BVN or NIN yet.",
  webEvent: '2',
  greeting: 'nameVerify',
}
type SignUp = typeof REGISTER
/**
 * A type listed here can be put right by the customer on the web page, so handleResult sends them
 * there. The other types fall through to its later branches.
 */
const SIGN_UPS: Record<number, SignUp> = {
  [CustomerType.NotRegistered]: REGISTER,
  [CustomerType.NotVerified]: NAME_VERIFY,
}

const CHANNEL_NAMES: Record<number, string> = { [SMS_TYPE.VOICE]: 'Voice Call', [SMS_TYPE.EMAIL]: 'Email' }
const FIELD = { autoFormat: false, wingBlank: false, viewSize: 'small' } as const

const logClick = (element: string) => logClickEvent(element, 'CustomerVerifyPageClick')

/** The first step of a sale: who is the customer, and may they buy? */
export default function CustomerVerifyPage({ navigation }: { navigation: Navigation }) {
  const customer = useCustomerCode()
  // Read after a request has finished, when the phone in verify's closure may be out of date.
  const typed = useLatest(customer.phone)
  const [hasNumberError, setHasNumberError] = useState(false)
  // One value instead of a flag for each overlay, so two of them cannot be open at once.
  const [shown, setShown] = useState<'sheet' | 'oops' | 'account'>()
  /** With the number that the code was sent to. */
  const [account, setAccount] = useState<Eligibility>()
  /** What the customer was last sent to the web page for. */
  const [signUp, setSignUp] = useState<SignUp>()
  // True from leaving for the web page until the next return, which tells that return from a
  // return from any other screen.
  const isAtSignUp = useRef(false)
  const { run } = useOneAtATime()
  const pause = usePause()
  const { phone, phoneNo, secondsLeft } = customer
  const channels = listIn(customer.channels.data) ?? []

  const close = () => setShown(undefined)

  function changePhone(text: string) {
    // The flag stays set while the agent types: after a press with 7 digits the message goes at
    // the 10th digit and is back if that digit is deleted. Emptying the field ends this.
    if (!text) setHasNumberError(false)
    // On iOS the keyboard stays under an open dialog, which asks about the number of before.
    close()
    // The detour belonged to the previous number. If it were kept, the new customer would get its
    // greeting on LinkCardPage.
    setSignUp(undefined)
    customer.setPhone(text)
  }

  // The word is undefined for a channel that has no text, and then nothing is told. Every kind of
  // failure ends in tellFailure, so callers can ignore the promise.
  const send = (channel: CodeChannel) =>
    run(() => withPageLoading(() => customer.send(channel))).then(word => word && tell(word), tellFailure)

  function getCode() {
    logClick('Get Code')
    // Ten digits are enough because localNumberOf adds the leading 0: 8000000000 becomes
    // 08000000000. With 9 digits the error shows and nothing is sent.
    setHasNumberError(phone.length < 10)
    if (phone.length >= 10) void send({ type: SMS_TYPE.SMS })
  }

  function offerOtherMethods() {
    logClick('Get Code via Other Methods')
    // A failed load of the channels is tried again here. The sheet opens without waiting for it
    // and fills once the list arrives.
    if (customer.channels.hasFailed) void customer.channels.reload()
    setShown('sheet')
  }

  // Runs straight from a verdict, or from the button of the oops dialog. Both the kind and the ref
  // must be set before leaving, because the handler for coming back reads them.
  function handleConfirmErrorDialog(kind: SignUp) {
    close()
    setSignUp(kind)
    isAtSignUp.current = true
    logClickEvent(kind.button, kind.event)
    const purpose = { activeCode: 'ATM_Card', scene: 'ATM_Card', appSource: APP_SOURCE_NG.Kovalo, event: kind.webEvent }
    // getUri only builds the address with its query string; it sends no request.
    pageToWebView(axios.getUri({ url: WEB_PAGES.signUp, params: { phone: phoneNo, ...purpose } }))
  }

  function handleResult(record: Eligibility, isBackFromSignUp: boolean) {
    const kind = SIGN_UPS[record.type ?? 0]
    if (kind && isBackFromSignUp) {
      // Opening the page again unasked would leave the agent no way out.
      setSignUp(kind)
      setShown('oops')
    } else if (kind) handleConfirmErrorDialog(kind)
    else if (record.type === CustomerType.HasCard) Modal.alert({ ...REFUSALS[record.type], okText: 'Got it' })
    else if (record.type === CustomerType.MayBuy) {
      // The order of the spread matters: phoneNo replaces any phone in the record, so the dialog
      // and LinkCardPage both work with the verified number.
      setAccount({ ...record, phone: phoneNo })
      setShown('account')
    } else if (record.type === undefined) {
      // The next page asks with the card.
      navigation.navigate('LinkCardPage', { phone: customer.number })
    }
  }

  // The code is checked before the customer is judged, and a wrong code rejects, so judgeCustomer
  // is not reached. On a second run for the same number check returns at once, which is why the
  // used code does no harm after the web page. An answer that arrives after the number was edited
  // is dropped.
  const verify = (isBackFromSignUp = false) =>
    run(() => withPageLoading(() => customer.check().then(() => judgeCustomer(phoneNo)))).then(
      record => record && typed.current === phone && handleResult(record, isBackFromSignUp),
      tellFailure,
    )

  // A number changed before leaving has cleared signUp, so there is nothing to verify again. The
  // ref is reset in either case, so that a later return from another screen does not start a
  // request.
  useOnComeBack(() => {
    if (isAtSignUp.current && signUp) void verify(true)
    isAtSignUp.current = false
  })

  // Serves the header button and the system's back action. The question is asked only once a code
  // has gone out, even if the number was changed since.
  function onBack() {
    if (!customer.hasEverSent) return RNBridge.pop(navigation)
    Modal.confirm({
      title: 'Code Maybe Delayed',
      content: 'Code will be sent shortly or get code via other methods',
      okText: 'Wait for Code',
      cancelText: 'Quit',
      btnLayout: 'vertical',
      // The page is popped after a pause of DIALOG_CLOSES, not directly from the press.
      onCancel: () => void pause(DIALOG_CLOSES).then(() => RNBridge.pop(navigation)),
    })
  }
  useBackHandler(navigation, onBack)

  // Must keep the order and length of channels, because the sheet reports an index that is looked
  // up there.
  const items = channels.map(({ type = 0 }) => ({
    text: CHANNEL_NAMES[type] ?? '',
    icon: <Glyph name={type === SMS_TYPE.VOICE ? 'PhoneOutline' : 'EmailOutline'} size={22} color="colorTextMain" />,
  }))
  // The dialog stays mounted while hidden and needs texts even when there was no detour.
  const oops = signUp ?? REGISTER

  return (
    <AgentPage
      avoidsKeyboard
      title="Verify Customer"
      onBack={onBack}
      foot={<Button block title="Next" disabled={!customer.canCheck} onPress={() => verify()} />}
    >
      <Card gap="spacingX6">
        <Input.Phone
          {...FIELD}
          label="Mobile Number"
          placeholder="Customer mobile number"
          addonInputBefore={
            <Flex gap="spacingX2">
              <StorePicture name="flag-ng" width={20} height={14} />
              <Body>+234</Body>
            </Flex>
          }
          accept={acceptLocalDigits}
          value={phone}
          error={hasNumberError && phone.length < 10 && 'Please enter 10-11 digits mobile number'}
          onChangeText={changePhone}
        />
        <Input.Phone
          {...FIELD}
          label="Verification Code"
          placeholder="Customer verification code"
          maxLength={4}
          clearCoverInputAfter={false}
          addonInputAfter={
            secondsLeft ? (
              <Body color="colorTextAssist">{`${secondsLeft}s`}</Body>
            ) : (
              <Tap hitSlop={12} onPress={getCode}>
                <Body color="colorLink">Get Code</Body>
              </Tap>
            )
          }
          value={customer.code}
          onChangeText={customer.setCode}
        />
        <Warning>The code will be sent to the customer via SMS</Warning>
      </Card>
      <Tap hitSlop={8} onPress={offerOtherMethods} style={{ justifyContent: 'center', flexWrap: 'wrap' }}>
        <Hint>Can't receive SMS?</Hint>
        <Hint color="colorLink">Get Code via Other Methods</Hint>
      </Tap>
      <QBActionSheet
        visible={shown === 'sheet'}
        title={
          phone.length < 11
            ? 'Enter all 11 digits of the number first'
            : !items.length && !customer.channels.isLoading && 'No other method is available'
        }
        items={items}
        onCancel={close}
        onPress={({ index, text }) => {
          logClick(text)
          // If the index finds no channel, the empty object makes customer.send use its default,
          // the voice call.
          void send(channels[index] ?? {})
        }}
      />
      <VerifyOopsDialog
        visible={shown === 'oops'}
        msg={oops.message}
        imgUrl={pictureOf('sign-up')}
        btnText={oops.button}
        onClose={close}
        onConfirm={() => handleConfirmErrorDialog(oops)}
      />
      <ConfirmAccountDialog
        visible={shown === 'account'}
        data={account}
        onClose={close}
        onConfirm={() => {
          // Closed before navigating, so the dialog is not still open when the agent comes back to
          // this page.
          close()
          navigation.navigate('LinkCardPage', {
            phone: getPhoneNumberWithoutCountryCode(account?.phone),
            type: signUp?.greeting,
          })
        }}
      />
    </AgentPage>
  )
}
