import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { pageToAppHome, pageToWebView } from 'app/bridge/links'
import { untilInFront } from 'app/bridge/sight'
import { failureOf, toastFailure, useLoad } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import { showAlert, showRateChanged } from './alerts'
import { AmountView } from './components/AmountView'
import { type RecipientStep, RecipientView } from './components/RecipientView'
import { CROSS_BORDER_CREATE_STATUS, SOURCE_COUNTRY, TARGET_COUNTRY } from './constants'
import { normalizeCrossBorderItemList } from './model'
import { hasValidQuoteRates } from './quote'
import {
  draftFromDefaults,
  emptyDraft,
  hasRestorableDraft,
  normalizeRemarkList,
  payeeOf,
  type Recipient,
} from './recipient'
import {
  type Bank,
  createCrossBorderOrder,
  queryCrossBorderBankDefault,
  queryCrossBorderBankList,
  queryCrossBorderWalletDefault,
} from './service'
import type { ConfirmedOrder } from './usePayStep'
import { useQuote } from './useQuote'

/** The recipient's account was refused when the order was created. */
const INVALID_ACCOUNT = '10001067'

/** Sends money from Nigeria to Ghana: first the amount, then the recipient. */
export default function RemitHome({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  /** With "appHome" the way back leads to the home of the host. */
  route: { params?: { back?: string } }
}) {
  const quote = useQuote()
  const { rateInfo, typed, fetchRate, clearAmounts } = quote
  const [step, setStep] = useState<'amount' | 'recipient'>('amount')
  const banks = useLoad(async () => normalizeCrossBorderItemList<Bank>((await queryCrossBorderBankList()).data))
  const defaultBankAccount = useLoad(queryCrossBorderBankDefault).data?.data
  const defaultWalletAccount = useLoad(queryCrossBorderWalletDefault).data?.data
  const [draft, setDraft] = useState(emptyDraft)
  const recipientStep = useRef<RecipientStep>(null)
  const isAddingBvn = useRef(false)
  useOnComeBack(() => {
    if (isAddingBvn.current) void fetchRate()
    isAddingBvn.current = false
  })

  function addRecipient() {
    if (!hasValidQuoteRates(rateInfo)) return
    if (rateInfo.needBvnValidation) {
      showAlert({
        title: 'BVN Required',
        content: "To use Remit, you'll need to add your BVN first.",
        okText: 'Add BVN',
        // On the way back the rates are read again, and with them whether a BVN is there.
        onPress() {
          isAddingBvn.current = true
          pageToWebView('/settings/upgrape-kyc/verify?type=3&scene=Remit')
        },
      })
      return
    }
    if (!hasRestorableDraft(draft)) setDraft(draftFromDefaults(defaultBankAccount, defaultWalletAccount))
    setStep('recipient')
  }

  /** The order that is being created. Going back gives it up, but no other is created until its reply is here. */
  const creation = useRef<{ isGivenUp: boolean }>(undefined)
  const [submitting, setSubmitting] = useState(false)
  const giveUpCreation = () => {
    if (creation.current) creation.current.isGivenUp = true
  }
  useEffect(() => giveUpCreation, [])

  async function handleContinue(recipient: Recipient) {
    const { targetAmount = 0, sourceAmount = 0 } = rateInfo ?? {}
    if (creation.current || !navigation.isFocused()) return
    if (!hasValidQuoteRates(rateInfo) || targetAmount <= 0 || sourceAmount <= 0) return

    const { inputType } = typed
    const own = { isGivenUp: false }
    creation.current = own
    setSubmitting(true)
    const order = {
      targetCountry: rateInfo.targetCountry || TARGET_COUNTRY,
      sourceCountry: rateInfo.sourceCountry || SOURCE_COUNTRY,
      targetAmount,
      sourceAmount,
      inputType,
      rateQuery: rateInfo.rateQuery,
      ...payeeOf(recipient),
    }
    try {
      const { data } = await createCrossBorderOrder(order)
      await untilInFront(navigation)
      if (!own.isGivenUp) confirm({ ...data, inputType })
    } catch (error) {
      if (!own.isGivenUp) {
        if (failureOf(error).respCode === INVALID_ACCOUNT) recipientStep.current?.setAccountValidateError()
        toastFailure(error)
      }
    }
    creation.current = undefined
    setSubmitting(false)
  }

  function confirm(created: ConfirmedOrder & { createStatus?: CROSS_BORDER_CREATE_STATUS }) {
    if (created.createStatus === CROSS_BORDER_CREATE_STATUS.RATE_CHANGED) showRateChanged(startAnew)
    else if (created.orderId) navigation.navigate('RemitConfirmDetails', { orderData: created })
    else toastFailure(new Error('There is no order to confirm'))
  }

  function startAnew() {
    clearAmounts()
    setStep('amount')
    void fetchRate()
  }

  function goBack() {
    if (step === 'recipient') {
      giveUpCreation()
      setStep('amount')
    } else if (params?.back === 'appHome') pageToAppHome()
    else RNBridge.pop(navigation)
  }
  useBackHandler(navigation, goBack)

  if (step === 'amount') {
    return <AmountView navigation={navigation} quote={quote} onBack={goBack} onAddRecipient={addRecipient} />
  }
  return (
    <RecipientView
      ref={recipientStep}
      navigation={navigation}
      onBack={goBack}
      bankList={banks.data}
      onRetryBanks={banks.hasFailed ? banks.reload : undefined}
      draft={draft}
      onDraftChange={change => setDraft(current => ({ ...current, ...change }))}
      remarkList={normalizeRemarkList(rateInfo?.remarkList)}
      onContinue={handleContinue}
      submitting={submitting}
    />
  )
}
