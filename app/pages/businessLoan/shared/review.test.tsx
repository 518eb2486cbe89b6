/*
 * Checks the review hook's state after a successful answer and then after a failed one, in the
 * same mounted hook.
 */
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { server } from '../../../../simulator/testing'
import { useBusinessLoanReview } from './review'

const PENDING = '/api/sme-bff-product/merchant/loan/queryPendingApplyPageInfo'

test('the steps of a review come in order, and built-in texts stand in after a failure', async () => {
  const { result } = renderHook(useBusinessLoanReview)
  // The catch lets the test go on after a rejected query, to look at the state it leaves.
  const ask = () => act(() => result.current.queryPendingPageInfo('1').catch(() => {}))

  // A has no nodeOrder and is sent last, yet has to come first.
  server.use(post(PENDING, () => ok({ processingSections: [{ title: 'B', nodeOrder: 3 }, { title: 'A' }] })))
  await ask()
  // A section that a successful answer lacks stays undefined; no built-in text fills it.
  expect(result.current).toMatchObject({
    processingSections: [{ title: 'A' }, { title: 'B' }],
    bottomSection: undefined,
  })

  server.use(post(PENDING, () => fail('FX000005', 'Busy')))
  await ask()
  expect(result.current).toMatchObject({ error: 'Busy', isLoading: false, bottomSection: { title: 'Please Note:' } })
})
