/*
 * Holds the state of a transfer in two steps and shows one step at a time. The quote and the
 * recipient draft live here rather than in the views, so they outlast a view that is unmounted
 * when the step changes. `addRecipient` leads from the amounts to the recipient, `handleContinue`
 * creates the order, and `confirm` goes on to the confirmation page or, after a change of rate,
 * offers a new start through `startAnew`.
 */
import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { pageToAppHome, pageToWebView } from 'app/bridge/links'
import { untilInFront } from 'app/bridge/sight'
import { failureOf, toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useRef, useState } from 'react'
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
  const creation = useOneAtATime()
  /** Going back gives up the order that is being created, but no other is created until its reply is here. */
  const isGivenUp = useRef(false)
  // Set just before the BVN page opens, so that other returns to this page do not read the rates
  // from here.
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
    // The defaults fill only a draft with nothing to restore, so a recipient entered before going
    // back to the amounts is kept. They are taken as they are at this press, loaded or not.
    if (!hasRestorableDraft(draft)) setDraft(draftFromDefaults(defaultBankAccount, defaultWalletAccount))
    setStep('recipient')
  }

  async function handleContinue(recipient: Recipient) {
    // Missing amounts count as 0 and so fail the check below.
    const { targetAmount = 0, sourceAmount = 0 } = rateInfo ?? {}
    if (!navigation.isFocused() || !hasValidQuoteRates(rateInfo) || targetAmount <= 0 || sourceAmount <= 0) return

    const { inputType } = typed
    // Built before the request starts, so the amounts and `inputType` are those of the press, even
    // if the quote changes while the reply is awaited.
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
      const created = await creation.run(async () => {
        // Cleared inside the callback and not before `run`, so that a press made during another
        // creation does not revive an order that was given up.
        isGivenUp.current = false
        const { data } = await createCrossBorderOrder(order)
        // The reply may come while another page is in front. The flag is read after this wait, so
        // going back during the wait gives up the order too.
        await untilInFront(navigation)
        return isGivenUp.current ? undefined : { ...data, inputType }
      })
      if (created) confirm(created)
    } catch (error) {
      // An order that was given up fails silently, as the member has already moved on.
      if (isGivenUp.current) return
      // The ref is null while the recipient step is not shown, hence the `?.`. The toast follows
      // in either case.
      if (failureOf(error).respCode === INVALID_ACCOUNT) recipientStep.current?.setAccountValidateError()
      toastFailure(error)
    }
  }

  function confirm(created: ConfirmedOrder & { createStatus?: CROSS_BORDER_CREATE_STATUS }) {
    // The change of rate is checked first, so an `orderId` that comes with it is not used.
    // `startAnew` runs only when the button of the dialog is pressed.
    if (created.createStatus === CROSS_BORDER_CREATE_STATUS.RATE_CHANGED) showRateChanged(startAnew)
    else if (created.orderId) navigation.navigate('RemitConfirmDetails', { orderData: created })
    else toastFailure(new Error('There is no order to confirm'))
  }

  // The draft is left as it is; only the amounts and the rate are renewed.
  function startAnew() {
    clearAmounts()
    setStep('amount')
    void fetchRate()
  }

  // Serves the header and the device's back button alike. Setting the flag without a running order
  // does no harm, because the next creation clears it.
  function goBack() {
    if (step === 'recipient') {
      isGivenUp.current = true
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
      onDraftChange={setDraft}
      remarkList={normalizeRemarkList(rateInfo?.remarkList)}
      onContinue={handleContinue}
      submitting={creation.isRunning}
    />
  )
}
