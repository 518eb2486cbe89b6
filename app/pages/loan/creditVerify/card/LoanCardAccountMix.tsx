import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { dataOf, isVerdict } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Box } from 'design-kit'
import { useRef, useState } from 'react'
import { DataSafeView } from '../../components/DataSafeView'
import { LoanButton } from '../../components/LoanButton'
import { NoticeDialog, type NoticeHandle } from '../../components/NoticeDialog'
import { HOST_PAGE_COMES } from '../../credit/useHandOver'
import { PlainPage } from '../../creditNodes'
import { reasonOf, toastRefusal } from '../model'
import { type CardBank, checkCardBindNum, getBankInfoByCardNoV2 } from '../service'
import { type CardInput, isComplete, payToBind } from './binding'
import { BankCardFragment } from './components/BankCardFragment'
import { CardFields } from './components/CardFields'

/** Finds the bank by the card's number, and sends the card's PIN along. */
function CardLookupBindForm({ navigation }: { navigation: Navigation }) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const [card, setCard] = useState<CardInput>({ bankCardNo: '', expiry: '', payerCardCvv: '', payerCardPin: '' })
  const [hasTried, setHasTried] = useState(false)
  const [lookup, setLookup] = useState<{ bankCardNo: string; bank?: CardBank; error?: string }>()
  const failure = useRef<NoticeHandle>(null)
  const { bankCardNo } = card
  const current = lookup?.bankCardNo === bankCardNo ? lookup : undefined

  async function bind() {
    const bank = await getBankInfoByCardNoV2({ bankCardNo })
      .then(dataOf)
      .catch(error => {
        if (!isVerdict(error)) throw error
        setLookup({ bankCardNo, error: reasonOf(error) })
      })
    if (!bank) return
    setLookup({ bankCardNo, bank })
    await checkCardBindNum({ bankCode: bank.bankCode, cardNo: bankCardNo }, true)
    if (navigation.isFocused()) await payToBind(navigation, card, bank, failure.current)
  }

  function confirm() {
    setHasTried(true)
    if (isComplete(card)) run(() => behindHostLoader(bind).then(() => pause(HOST_PAGE_COMES))).catch(toastRefusal)
  }

  return (
    <Box gap="spacingX8" paddingVertical="spacingX8">
      <BankCardFragment found={current?.bank} />
      <CardFields
        card={card}
        showsErrors={hasTried}
        numberError={current?.error}
        onChange={changes => setCard(before => ({ ...before, ...changes }))}
      />
      <LoanButton title="Add Card" marginTop="spacingX8" disabled={isRunning} onPress={confirm} />
      <NoticeDialog ref={failure} />
    </Box>
  )
}

/** Binds a debit card outside an application's route. */
export default function LoanCardAccountMix({ navigation }: { navigation: Navigation }) {
  return (
    <PlainPage avoidsKeyboard title="Add a Bank Card" foot={<DataSafeView />} onBack={() => RNBridge.pop(navigation)}>
      <CardLookupBindForm navigation={navigation} />
    </PlainPage>
  )
}
