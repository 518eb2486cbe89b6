/*
 * Takes the card's barcode by typing or scanning, asks whether this customer may buy this card,
 * and moves on to IssueCardConfirmAccount with the reply. The phone comes from the route without
 * its country code and gets the prefix for the request. A route type, if there is one, is first
 * greeted with a success message.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { Card } from 'app/components'
import { useVersion } from 'app/components/brand'
import { useOneAtATime } from 'app/utils'
import { Button, Input, Modal } from 'design-kit'
import { useEffect, useState } from 'react'
import { tellFailure, tellSuccess } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { StorePicture, Tap } from '../components/parts'
import { CustomerType, PHONE_PREFIX } from '../constants'
import { issueCard } from '../service'
import { isBarcode, REFUSALS } from './model'

/**
 * Compared as a plain number, and the limit is included: 51100 offers the scanner in the field,
 * 51099 does not.
 */
const FIRST_WITH_SCANNER = 51100
const GREETINGS: Record<string, string> = { register: 'Registration Successful', nameVerify: 'Verification Successful' }

interface Props {
  navigation: Navigation
  /** The customer's 11 digits, and what they have just done on the sign-up page. */
  route: { params?: { phone?: string; type?: string } }
}

export default function LinkCardPage({ navigation, route }: Props) {
  const { phone = '', type } = route.params ?? {}
  const [barCode, setBarCode] = useState('')
  const [hasError, setHasError] = useState(false)
  const { run, isRunning } = useOneAtATime()
  const canScan = useVersion() >= FIRST_WITH_SCANNER

  useEffect(() => {
    // A type without its own greeting gets the general text. The effect depends on the type alone,
    // so typing a barcode does not repeat it.
    if (type) tellSuccess(GREETINGS[type] ?? 'Operation Successful', 2000)
  }, [type])

  // An empty result is ignored, which keeps what was already typed. Any other replaces it.
  const scan = () => navigation.navigate('QBScanner', { onResult: code => code && setBarCode(code) })

  async function next() {
    // The button only checks for 13 characters, so "123456789012-" gets this far and is stopped
    // here. The test is repeated on the next line because the new state is not readable until the
    // next render.
    setHasError(!isBarcode(barCode))
    if (!isBarcode(barCode)) return
    const reply = await run(() => withPageLoading(() => issueCard.canBuyCard({ phone: PHONE_PREFIX + phone, barCode })))
    const refusal = REFUSALS[reply?.data.type ?? 0]
    // A type with a refusal text ends in an alert and the agent stays here. Of the others, only
    // MayBuy leads on.
    if (refusal) Modal.alert({ ...refusal, okText: 'Got it' })
    else if (reply?.data.type === CustomerType.MayBuy)
      navigation.navigate('IssueCardConfirmAccount', { data: reply.data })
  }

  return (
    <AgentPage isWhite avoidsKeyboard title="Link Card to Customer">
      <Input.Phone
        autoFormat={false}
        wingBlank={false}
        clearCoverInputAfter={false}
        maxLength={13}
        placeholder={canScan ? 'Scan or enter 13 digits barcode' : 'Enter 13 digits barcode'}
        addonInputAfter={
          canScan && (
            <Tap accessibilityLabel="Scan" hitSlop={10} onPress={scan}>
              <StorePicture name="scan" width={24} height={24} />
            </Tap>
          )
        }
        value={barCode}
        error={hasError && !isBarcode(barCode) && 'Please enter 13 digits barcode'}
        onChangeText={setBarCode}
      />
      <Button
        block
        marginVertical="spacingX6"
        title="Next"
        disabled={barCode.length !== 13}
        loading={isRunning}
        onPress={() => next().catch(tellFailure)}
      />
      <Tap accessibilityLabel="Where to find the barcode" activeOpacity={1} onPress={scan}>
        <Card flex={1} backgroundColor="colorBackgroundGray">
          <StorePicture name="barcode-example" height={170} />
        </Card>
      </Tap>
    </AgentPage>
  )
}
