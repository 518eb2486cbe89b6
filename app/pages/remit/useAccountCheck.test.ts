/*
 * Races the back-end's answer about one bank account against an edit that enters another, and
 * expects the new account to end up without a holder name. The hook runs on a draft in real React
 * state, because its protection sits partly in the updater functions that it passes to `setDraft`.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import { wait } from 'app/utils'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { ok, post } from '../../../simulator/backend/reply'
import { later, server } from '../../../simulator/testing'
import { emptyDraft, type RecipientDraft } from './recipient'
import { useAccountCheck } from './useAccountCheck'

const entered = { ...emptyDraft, selectedBank: { bankCode: 'GH310' }, accountNumber: '1441002387653' }

// With the edit first, the late answer finds another account key in the current draft and leaves
// it alone. With the reply first, the name is filled in and the edit then empties it.
test.each(['edit, reply', 'reply, edit'])('no name passes to another account within one render: %s', async order => {
  const { answer, reply } = later(ok({ accountName: 'Kofi Boateng' }))
  server.use(post('/api/transfer-product/cross-border/bankValidate', reply))
  const { result } = renderHook(() => {
    const [draft, setDraft] = useState<RecipientDraft>(entered)
    return { draft, ...useAccountCheck(draft, setDraft) }
  })
  act(() => result.current.commitRecipientInput())
  await waitFor(() => expect(reply).toHaveBeenCalled())
  // An async `act` holds back the render until its callback ends, so both steps work with the
  // closures of the same render.
  await act(async () => {
    for (const step of order.split(', ')) {
      if (step === 'reply') answer()
      else result.current.edit({ accountNumber: '1441002387654' })
      // Gives the reply time to reach the hook before the next step.
      await wait(50)
    }
  })
  expect(result.current.draft).toMatchObject({ accountNumber: '1441002387654', bankAccountName: '' })
})
