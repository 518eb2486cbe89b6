import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { fromJson, unlessFastClick, useOneAtATime, usePause } from 'app/utils'
import { Box, isIOS } from 'design-kit'
import { useRef, useState } from 'react'
import { DataSafeView } from '../../components/DataSafeView'
import { NoticeDialog, type NoticeHandle, type NoticeRef } from '../../components/NoticeDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { HOST_PAGE_COMES } from '../../credit/useHandOver'
import { SelectField } from '../components/fields'
import { type StepProps, toastLong } from '../model'
import { bankCardCheck, type CardBank, checkCardBindNum } from '../service'
import { useStep } from '../useStep'
import { type CardInput, isComplete, payToBind } from './binding'
import { BankLogo } from './components/BankCardFragment'
import { CardFields } from './components/CardFields'

const SELECT_BANK_REQUEST = 100

function selectBank(onBank: (bank: CardBank) => void) {
  const take = (bank?: CardBank | null) => bank && onBank({ bankCode: '', bankName: '', bankUrl: '', ...bank })
  if (isIOS()) return RNBridge.selectBank(take)
  RNBridge.navigateToPageForResult<{ result?: string } | undefined>(
    '/sm/select_bank_activity',
    { bank_list_type: 0 },
    SELECT_BANK_REQUEST,
    page => take(fromJson(page?.result) as CardBank | undefined),
  )
}

const DeductConfirmDialog = ({ ref, onBtnClick }: { ref: NoticeRef; onBtnClick: () => void }) => (
  <NoticeDialog
    ref={ref}
    title="Attention"
    content="We will deduct ₦1 from your bank card to verify the support of quick payment, then it will be deposited to your Kovalo account"
    cancelBtnText="Cancel"
    onConfirm={onBtnClick}
  />
)

/** The step in which applicants bind a debit card. The host shows how the binding ended, and moves the route on. */
export default function LoanRouterBankCard({ navigation }: StepProps) {
  const { pageTitle, creditRouteExit } = useStep(navigation, 'LoanRouterBankCard')
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const [bank, setBank] = useState<CardBank>()
  const [card, setCard] = useState<CardInput>({ bankCardNo: '', expiry: '', payerCardCvv: '' })
  const [hasTried, setHasTried] = useState(false)
  const deduction = useRef<NoticeHandle>(null)
  const failure = useRef<NoticeHandle>(null)

  async function check({ bankCode }: CardBank) {
    const { bankCardNo } = card
    const { data } = await bankCardCheck({ verifyType: 1, bankCardNo, bankCode, checkType: 0 })
    if (data?.bankCode !== bankCode) return toastLong('This card is not from the bank that you have selected')
    await checkCardBindNum({ bankCode, cardNo: bankCardNo })
    deduction.current?.show()
  }

  function onNext() {
    setHasTried(true)
    if (bank && isComplete(card)) run(() => behindHostLoader(() => check(bank))).catch(toastFailure)
  }

  const onDeductBtnClick = () =>
    bank && void run(() => payToBind(navigation, card, bank, failure.current).then(() => pause(HOST_PAGE_COMES)))

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      title="Add a Bank Card"
      text="Please use a debit card in your own name."
      footNote={<DataSafeView />}
      isBusy={isRunning}
      onPress={onNext}
      onBack={creditRouteExit}
    >
      <Box gap="spacingX8">
        <SelectField
          label="Bank"
          value={bank?.bankName}
          error={hasTried && !bank && 'Please select'}
          addonInputBefore={<BankLogo bank={bank} />}
          onPress={unlessFastClick(() => selectBank(setBank))}
        />
        <CardFields
          card={card}
          showsErrors={hasTried}
          onChange={changes => setCard(before => ({ ...before, ...changes }))}
        />
      </Box>
      <DeductConfirmDialog ref={deduction} onBtnClick={onDeductBtnClick} />
      <NoticeDialog ref={failure} />
    </CreditStepFrame>
  )
}
