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
 * Asks the back-end for the holder of the entered account. When the account changes, the name is removed, and answers
 * about the old account are ignored.
 */
export function useAccountCheck(draft: RecipientDraft, onDraftChange: (change: Partial<RecipientDraft>) => void) {
  /** The state of the last check; undefined if it has found a name. */
  const [check, setCheck] = useState<{ method: ReceiveMethod; state: 'running' | 'refused' }>()
  const lastCheck = useRef(0)
  const lastKey = useRef('')
  const forget = () => {
    lastCheck.current++
  }
  useEffect(() => forget, [])

  /** Changes the entries of the selected method. Returns the new draft. */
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

  /** Checks the account once it is complete. Never checks the same account twice in a row. */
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
      // There was no answer, so the next press checks again.
      lastKey.current = ''
      return setCheck(undefined)
    }
    setCheck(holder?.accountName ? undefined : { method, state: 'refused' })
    onDraftChange(withHolder(method, holder ?? {}))
  }

  /** Call this if the back-end refuses the account later. */
  function refuse() {
    forget()
    lastKey.current = accountKey(draft)
    setCheck({ method: draft.receiveMethod, state: 'refused' })
    onDraftChange(withHolder(draft.receiveMethod))
  }

  return { state: check?.method === draft.receiveMethod ? check.state : undefined, edit, commitRecipientInput, refuse }
}
