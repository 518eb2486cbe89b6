import { isVerdict, toastFailure, useLoad } from 'app/request'
import { useState } from 'react'
import {
  accountKey,
  isAccountComplete,
  normalizeBankAccount,
  type RecipientDraft,
  recipientOf,
  toWalletValidatePhone,
  withHolder,
} from './recipient'
import { validateCrossBorderBankAccount, validateCrossBorderWalletAccount } from './service'

const queryHolder = ({ receiveMethod, selectedBank, accountNumber, phoneNumber }: RecipientDraft) =>
  receiveMethod === 'bank'
    ? validateCrossBorderBankAccount({ ...selectedBank, bankAccount: normalizeBankAccount(accountNumber) })
    : validateCrossBorderWalletAccount({ walletPhone: toWalletValidatePhone(phoneNumber) })

/**
 * Asks the back-end for the holder of the entered account. When the account changes, the name is removed, and answers
 * about the old account are ignored.
 */
export function useAccountCheck(
  draft: RecipientDraft,
  onDraftChange: (change: (current: RecipientDraft) => RecipientDraft) => void,
) {
  /** The last check and its entries; undefined if it has found a name or got no answer, and after an edit. */
  const [check, setCheck] = useState<{ entered: RecipientDraft; state: 'running' | 'refused' }>()
  const checked = check?.entered ?? draft
  useLoad(() => queryHolder(checked), {
    key: accountKey(checked),
    enabled: check?.state === 'running',
    onData({ data: holder }) {
      if (!holder?.accountName) return refuse(checked)
      setCheck(undefined)
      onDraftChange(current => {
        // Another account may have been entered since the last render.
        if (accountKey(current) !== accountKey(checked)) return current
        return { ...current, ...withHolder(checked.receiveMethod, holder) }
      })
    },
    onFailure(error) {
      toastFailure(error)
      if (isVerdict(error)) refuse(checked)
      // There was no answer, so the next press checks again.
      else setCheck(undefined)
    },
  })

  /** Call this if the back-end refuses the account later. */
  function refuse(entered = draft) {
    setCheck({ entered, state: 'refused' })
    onDraftChange(current => ({ ...current, ...withHolder(entered.receiveMethod) }))
  }

  /** Changes the entries of the selected method. Returns the new draft. */
  function edit(change: Partial<RecipientDraft>): RecipientDraft {
    const isOther = accountKey({ ...draft, ...change }) !== accountKey(draft)
    if (isOther) setCheck(undefined)
    const changes = isOther ? { ...change, ...withHolder(draft.receiveMethod) } : change
    onDraftChange(current => ({ ...current, ...changes }))
    return { ...draft, ...changes }
  }

  /** Checks the account once it is complete. Never checks the same account twice in a row. */
  function commitRecipientInput(entered = draft) {
    const { receiveMethod, selectedBank, accountNumber } = entered
    if (recipientOf(entered) || (check && accountKey(checked) === accountKey(entered))) return
    if (isAccountComplete(entered)) setCheck({ entered, state: 'running' })
    else if (receiveMethod === 'bank' && selectedBank?.bankCode && accountNumber) refuse(entered)
  }

  const state = accountKey(checked) === accountKey(draft) ? check?.state : undefined
  return { state, edit, commitRecipientInput, refuse }
}
