import { isVerdict, toastFailure } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import {
  accountKey,
  isBankAccountLenValid,
  normalizeBankAccount,
  type ReceiveMethod,
  type RecipientDraft,
  recipientOf,
  toWalletValidatePhone,
  withHolder,
} from './recipient'
import { validateCrossBorderBankAccount, validateCrossBorderWalletAccount } from './service'

/**
 * Asks the back-end whose account the member has entered. A name holds for exactly the account that was asked about:
 * any change of it takes the name away, and answers about the old one no longer count.
 */
export function useAccountCheck(draft: RecipientDraft, onDraftChange: (change: Partial<RecipientDraft>) => void) {
  /** Of the last check, unless it has found a name. */
  const [check, setCheck] = useState<{ method: ReceiveMethod; state: 'running' | 'refused' }>()
  const lastCheck = useRef(0)
  const lastKey = useRef('')
  const forget = () => {
    lastCheck.current++
  }
  useEffect(() => forget, [])

  /** Changes what is entered on the side that the member is on. Gives the new draft. */
  function edit(change: Partial<RecipientDraft>): RecipientDraft {
    const isOther = accountKey({ ...draft, ...change }) !== accountKey(draft)
    if (isOther) {
      forget()
      lastKey.current = ''
      setCheck(undefined)
    }
    const changes = isOther ? { ...change, ...withHolder(draft.receiveMethod) } : change
    onDraftChange(changes)
    return { ...draft, ...changes }
  }

  /** Checks the account once it is complete, and no account twice in a row. */
  async function commitRecipientInput(entered = draft) {
    const key = accountKey(entered)
    if (recipientOf(entered) || key === lastKey.current) return

    const { receiveMethod: method, selectedBank, accountNumber, phoneNumber } = entered
    const bankAccount = normalizeBankAccount(accountNumber)
    const walletPhone = toWalletValidatePhone(phoneNumber)
    if (method === 'bank' ? !selectedBank?.bankCode || !bankAccount : !walletPhone) return
    if (method === 'bank' && !isBankAccountLenValid(bankAccount)) return setCheck({ method, state: 'refused' })

    lastKey.current = key
    const own = ++lastCheck.current
    setCheck({ method, state: 'running' })
    const request =
      method === 'bank'
        ? validateCrossBorderBankAccount({ ...selectedBank, bankAccount })
        : validateCrossBorderWalletAccount({ walletPhone })
    const { holder, failure } = await request.then(
      ({ data }) => ({ holder: data, failure: undefined }),
      (error: unknown) => ({ holder: undefined, failure: { error } }),
    )
    if (own !== lastCheck.current) return
    if (failure) toastFailure(failure.error)
    if (failure && !isVerdict(failure.error)) {
      // Nobody has judged the account: the next press asks again.
      lastKey.current = ''
      return setCheck(undefined)
    }
    setCheck(holder?.accountName ? undefined : { method, state: 'refused' })
    onDraftChange(withHolder(method, holder ?? {}))
  }

  /** The back-end has refused the account after all. */
  function refuse() {
    forget()
    lastKey.current = accountKey(draft)
    setCheck({ method: draft.receiveMethod, state: 'refused' })
    onDraftChange(withHolder(draft.receiveMethod))
  }

  return { state: check?.method === draft.receiveMethod ? check.state : undefined, edit, commitRecipientInput, refuse }
}
