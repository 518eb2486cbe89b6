/*
 * Tests the page, application and audit stores together against the simulated server. The main
 * concern is answers that arrive late: after another member has signed in, after a newer load, or
 * after a request for another application. The stores are module-wide, so each test starts by
 * resetting them.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { APPLY_ID, setApplication } from '../../../../../simulator/backend/businessLoan/merchant'
import { fail, get, ok, post } from '../../../../../simulator/backend/reply'
import { host, later, requests, server } from '../../../../../simulator/testing'
import { resetBusinessLoanStores } from '../testing'
import { useBusinessLoanAuditResult } from '../useBusinessLoanAuditResult'
import { useBusinessLoanApplicationStore } from './application'
import { useBusinessLoanAuditStore } from './audit'
import { useBusinessLoanApplyPageStore, useBusinessLoanPageStore } from './pages'

const PROGRESS = '/api/sme-bff-product/merchant/loan/queryProgressPageInfo'
const AUDIT = '/api/sme-bff-product/merchant/loan/queryAuditResult'
/**
 * Kept as functions, so that each call reads the state of that moment and not an old snapshot.
 */
const page = useBusinessLoanPageStore.getState
const audit = useBusinessLoanAuditStore.getState

beforeEach(resetBusinessLoanStores)

test('a load replaces all sections of its own store and fills the application; a failure keeps them', async () => {
  setApplication(0)
  await page().fetchPageData()
  expect(page().processingSections).toHaveLength(3)
  expect(useBusinessLoanApplicationStore.getState()).toMatchObject({ applyId: APPLY_ID, isDataReady: true })
  // The two page stores share the application store but not their sections: loading one leaves the
  // other empty.
  expect(useBusinessLoanApplyPageStore.getState().headerSection).toBeUndefined()

  // This answer has no header, so the earlier one must vanish, and its steps 3 and 1 must be
  // stored as 1 and 3.
  server.use(get(PROGRESS, () => ok({ processingSections: [{ nodeOrder: 3 }, { nodeOrder: 1 }] })))
  await page().fetchPageData()
  server.use(get(PROGRESS, () => fail('FX000005')))
  await expect(page().fetchPageData()).rejects.toBeTruthy()
  // The sections are those of the last successful load; the failure only adds the error and marks
  // them as no longer valid.
  expect(page()).toMatchObject({
    headerSection: undefined,
    processingSections: [{ nodeOrder: 1 }, { nodeOrder: 3 }],
    error: 'Failed to load page data',
    isDataValid: false,
  })
})

test('a page that comes after its merchant has signed out is not kept', async () => {
  const { answer, reply } = later(ok({ applyInfo: { applyId: 'BL1' } }))
  server.use(get(PROGRESS, reply))
  const load = page().fetchPageData()
  // The member changes while the answer is held back, so the member noted when the load began no
  // longer matches.
  host.facts.user = { memberId: '7' }
  answer()
  await load
  expect(useBusinessLoanApplicationStore.getState().applyId).toBeUndefined()
})

test('an answer that a later load has overtaken is not kept', async () => {
  const { answer, reply } = later(ok({ applyInfo: { applyId: 'BL1' } }))
  server.use(get(PROGRESS, reply))
  const earlier = page().fetchPageData()
  // Wait until the held handler has the first request; otherwise resetHandlers could remove it too
  // early and both loads would get the regular answer.
  await expect.poll(() => reply.mock.calls).toHaveLength(1)
  setApplication(0)
  server.resetHandlers()
  await page().fetchPageData()
  answer()
  await earlier
  expect(useBusinessLoanApplicationStore.getState().applyId).toBe(APPLY_ID)
})

test('the reasons follow the current application, and never are those of another', async () => {
  setApplication(1)
  const { setApplyId } = useBusinessLoanApplicationStore.getState()
  setApplyId(APPLY_ID)
  const { result } = renderHook(() => useBusinessLoanAuditResult(true))
  await waitFor(() => expect(result.current.rejectionReasons).toHaveLength(2))
  // Only the first of the two reasons has a code that counts as business information, so its text
  // stands alone.
  expect(result.current.businessInformationErrors).toBe(result.current.rejectionReasons[0].secondReasonDesc)

  act(() => setApplyId('BL2'))
  await waitFor(() => expect(result.current.error).toBe('We cannot find this application'))
  expect(result.current).toMatchObject({ rejectionReasons: [], businessInformationErrors: null, isValid: false })
  // Exactly one request for each id. Dropping the old result runs the hook's effect again, but BL2
  // is already loading by then, and its failure does not start another try.
  expect(requests(AUDIT)).toEqual([{ applyId: APPLY_ID }, { applyId: 'BL2' }])
})

test('a late result for an earlier application is not kept', async () => {
  const { answer, reply } = later(ok({ remark: 'earlier' }))
  // Only BL1's reply is held back, so BL2, though asked later, is answered first.
  server.use(post<{ applyId: string }>(AUDIT, ({ body }) => (body.applyId === 'BL1' ? reply() : ok({ remark: 'now' }))))
  const earlier = audit().fetchAuditResult('BL1')
  await audit().fetchAuditResult('BL2')
  answer()
  await earlier
  expect(audit()).toMatchObject({ applyId: 'BL2', auditResult: { remark: 'now' } })
})
