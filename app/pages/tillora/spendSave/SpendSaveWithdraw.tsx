/*
 * Collects an amount and a destination, creates a withdrawal order and passes it to the checkout.
 * The typed text is the source of truth: the amount in cents, the error check and the button state
 * are derived from it on each render. A press on the button runs one chain inside `pay`: settle
 * whether the user is new to Tillora, require consent, create the order behind the blocking
 * loader, then return the order number with a function that opens the checkout. One sheet serves
 * both the destination options and the Tillora terms, and `agree` completes a choice that
 * `chooseOption` held back.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { useConsent } from 'app/components'
import { openTilloraFirst, SavingsPage, TermsLine, TILLORA_TERMS, useTilloraNewcomer } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { decimalToCents, useIsOpen } from 'app/utils'
import { Button } from 'design-kit'
import { useState } from 'react'
import { Keyboard, Pressable } from 'react-native'
import { AmountCard } from './components/AmountCard'
import { HomeFrame } from './components/HomeFrame'
import { TilloraTermsConditionsDialog, WithdrawOptionsDialog, WithdrawToAccountView } from './components/payout'
import { Sheet } from './components/Sheet'
import { FROM_TYPE, PayoutOptionType } from './constants'
import { createWithdrawalOrder, queryAccountInfo } from './service'
import { openCheckout, withdrawalError } from './withdrawal'

/** Takes money out of Spend & Save, to the Kovalo balance or to Tillora. */
export default function WithdrawPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  /** `rate` is the yearly one, in per cent. `onUnsure`: the main page may be stale. */
  route: { params?: { rate?: string; fromType?: FROM_TYPE; onUnsure?: () => void } }
}) {
  const isOpen = useIsOpen()
  const account = useLoad(() => queryAccountInfo().then(dataOf), { keepsFresh: true })
  const newcomer = useTilloraNewcomer()
  const { pay } = useCheckout({
    // The result replaces this form. If the host reports none, the order may have been paid: do not offer it again.
    onReturn: () => setText(''),
    onResult: ({ orderNo }) => navigation.replace('SpendSaveResult', { orderNo }),
  })
  const [text, setText] = useState('')
  const [option, setOption] = useState(PayoutOptionType.KOVALO_BALANCE)
  const [hasAgreed, setHasAgreed] = useConsent([TILLORA_TERMS])
  const [sheet, setSheet] = useState({ isOpen: false, shows: 'options' })

  const newTilloraUser = newcomer.data
  // The zeros cover the renders before the account has arrived as well as an answer without
  // limits.
  const { balance, buyMinLimit = 0, buyMaxLimit = 0 } = account.data ?? {}
  const amountRange = { buyMinLimit, buyMaxLimit }
  const principal = decimalToCents(text)
  // A zero amount is ruled out separately from the error check. The button also waits for the
  // newcomer query, since its answer decides whether consent is needed.
  const canStart = principal > 0 && !withdrawalError(text, balance, amountRange) && !newcomer.isLoading
  // Keeps `shows`, so that a closing sheet does not switch from the terms back to the options.
  const closeSheet = () => setSheet({ ...sheet, isOpen: false })

  // An `isNewcomer` of undefined means the dialog had no answer; it must not overwrite a known
  // one, and the choice goes through without the terms.
  function chooseOption(chosen: PayoutOptionType, isNewcomer: boolean | undefined) {
    if (isNewcomer !== undefined) newcomer.setData(isNewcomer)
    // Returns before `setOption`: until the terms are accepted the former destination stays
    // selected, so closing the terms leaves the form as it was.
    if (chosen === PayoutOptionType.TILLORA && isNewcomer && !hasAgreed)
      return setSheet({ isOpen: true, shows: 'terms' })
    setOption(chosen)
    closeSheet()
  }

  function agree() {
    setHasAgreed(true)
    setOption(PayoutOptionType.TILLORA)
    closeSheet()
  }

  // Resolves to undefined when the user did not finish opening Tillora or has left the page, and
  // throws when the answer has no order id. The caller treats the first as a quiet stop and the
  // second as a failure to show.
  async function createWithdrawOrder(isNewcomer: boolean | undefined) {
    if (isNewcomer) {
      // Tillora has to be opened before the order is made. `isOpen.current` is read after the
      // wait, because the page may have been left meanwhile and no order should be created then.
      if (!(await openTilloraFirst()) || !isOpen.current) return
      // Set before the order is requested, so a retry after a failed order does not go through the
      // opening again.
      newcomer.setData(false)
    }
    const fromType = params?.fromType ?? FROM_TYPE.MANAGEMENT
    const { data } = await createWithdrawalOrder({ principal, isBlackBox: true, fromType, payoutOptionType: option })
    if (!data?.orderId) throw new Error('There is no order to pay out')
    return data.orderId
  }

  function onStartWithdraw() {
    Keyboard.dismiss()
    pay(async () => {
      // Paying out to Tillora asks for the newcomer state at this moment. The other destination
      // uses the value already loaded, so a known newcomer meets the consent check there too.
      const isNewcomer = option === PayoutOptionType.TILLORA ? await newcomer.ask() : newTilloraUser
      if (isNewcomer && !hasAgreed) return void RNBridge.showShortToast(ACCEPT_TC)
      const orderNo = await withBlockingLoader(() => createWithdrawOrder(isNewcomer))
      if (!orderNo) return
      // The order exists from here on, so the balance on this page and on the one that opened it
      // may be out of date, whether or not the checkout is completed.
      account.doubt()
      params?.onUnsure?.()
      return { orderNo, open: () => openCheckout(orderNo, principal, option) }
    }).catch(toastFailure)
  }

  // Stands below all the hooks, because React needs them to run in the same order on each render.
  if (!account.data || account.isLoading)
    return <SavingsPage isWhite navigation={navigation} title="Withdraw" load={account} />
  return (
    <HomeFrame
      navigation={navigation}
      title="Withdraw"
      hasMenu={false}
      foot={
        <>
          {newTilloraUser && (
            <TermsLine checked={hasAgreed} onChange={setHasAgreed} link={TILLORA_TERMS} service="Tillora" />
          )}
          <Button block title="Withdraw" disabled={!canStart} onPress={onStartWithdraw} />
        </>
      }
    >
      <AmountCard balance={balance} amountRange={amountRange} rate={params?.rate} value={text} onChange={setText} />
      <Pressable accessibilityRole="button" onPress={() => setSheet({ isOpen: true, shows: 'options' })}>
        <WithdrawToAccountView payoutOptionType={option} />
      </Pressable>
      <Sheet visible={sheet.isOpen} onClose={closeSheet}>
        {sheet.shows === 'terms' ? (
          <TilloraTermsConditionsDialog onCloseClick={closeSheet} onAgreeClick={agree} />
        ) : (
          <WithdrawOptionsDialog
            newTilloraUser={newTilloraUser}
            payoutOptionType={option}
            onOptionsItemSelected={chooseOption}
            onCloseClick={closeSheet}
          />
        )}
      </Sheet>
    </HomeFrame>
  )
}
