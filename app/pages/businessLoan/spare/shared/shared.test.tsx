import { act, renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { server } from '../../../../../simulator/testing'
import { useBusinessLoanReview } from './review'
import { useBusinessLoanVersionControl } from './versionControl'

const PENDING = '/api/sme-bff-product/merchant/loan/queryPendingApplyPageInfo'

test('the steps of a review come in order, and built-in texts stand in after a failure', async () => {
  const { result } = renderHook(useBusinessLoanReview)
  const ask = () => act(() => result.current.queryPendingPageInfo('1').catch(() => {}))

  server.use(post(PENDING, () => ok({ processingSections: [{ title: 'B', nodeOrder: 3 }, { title: 'A' }] })))
  await ask()
  expect(result.current).toMatchObject({
    processingSections: [{ title: 'A' }, { title: 'B' }],
    bottomSection: undefined,
  })

  server.use(post(PENDING, () => fail('FX000005', 'Busy')))
  await ask()
  expect(result.current).toMatchObject({ error: 'Busy', isLoading: false, bottomSection: { title: 'Please Note:' } })
})

test.each([
  [ok({ isGray: true }), '1', { isGray: true, error: null }],
  [fail('FX000005'), '1', { isGray: false, error: 'Network error occurred' }],
  [ok({ isGray: true }), '', { isGray: false, error: 'Invalid parameters: channelEnum and version are required' }],
])('the grey group after %j for version "%s"', async (reply, version, state) => {
  server.use(post('/api/sme-bff-product/merchant/loan/versionControl', () => reply))
  const params = { channelEnum: 'CREDIT_APPROVAL', version }
  const { result } = renderHook(() => useBusinessLoanVersionControl(true, params))
  await waitFor(() => expect(result.current).toMatchObject({ ...state, isLoaded: true }))
})
