/*
 * Tests how node data travels from its sources through the batch queue and the load into the
 * store, and from there into the submit payload and the draft. The store, the queue and the drafts
 * are shared by the whole module, so the setup clears them before each test. Some tests call the
 * data flow with stubbed services; others go through a node session, one of them with a simulated
 * server reply.
 */
import { renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ok as accept, post } from '../../../../../../simulator/backend/reply'
import { server } from '../../../../../../simulator/testing'
import { peekDraft, saveDraft } from '../../../route/data/drafts'
import { resetBusinessLoanRoute } from '../../../route/testing'
import { businessLoanBatchUpdateManager as batch } from './batch'
import { BusinessLoanEventType } from './events'
import { type PageData, validatePageData } from './fields'
import { BusinessLoanDataFlowManager as Flow } from './flow'
import { BusinessLoanService } from './pageDataService'
import { useSafeBusinessLoanPageData } from './safeData'
import { createNodeSession } from './session'
import { nodeStore } from './store'

const CAC = { applyId: 'A', nodeId: 'cac' }
const ok = (data: unknown) => ({ respCode: '00000000', respMsg: '', data })

beforeEach(async () => {
  // The flush has to come before the reset. Updates still waiting from the previous test are
  // written now and then wiped, instead of reaching the next test through their timers.
  batch.flushPending()
  nodeStore().resetState()
  await resetBusinessLoanRoute()
})
// Runs after a failed test too, so fake timers cannot leak into the next one.
afterEach(() => vi.useRealTimers())

test('the store refuses data of another node, and nameless data that would empty a filled page', () => {
  const { resetForNewParams, batchUpdate, setPageData, updatePageData, mergePageData } = nodeStore()
  resetForNewParams('A', 'cac')
  batchUpdate({ pageData: { businessName: 'Ada' }, metadata: { isInitialized: true } })
  setPageData({ nodeId: 'face', businessName: 'Other' })
  updatePageData({ businessName: ' ' })
  batchUpdate({ pageData: null })
  mergePageData({ cacProof: 'photo' }, 'api')
  // 'Ada' has survived the other node's record, the blank name and the null, while the merge could
  // still add a field.
  expect(nodeStore().pageData).toEqual({ businessName: 'Ada', cacProof: 'photo' })
})

test('a reply takes the waiting updates along, and the higher priority wins a field', () => {
  batch.addUpdate({ userEditData: { a: 1 } }, { type: 'user_edit' })
  batch.addUpdate({ pageData: { b: 'high' } }, { type: 'cache_load', priority: 'high' })
  expect(nodeStore().pageData).toBeNull()
  // A reply has no hold-back, so it empties the whole queue at once. The entries are merged by
  // rising priority: `b` is first 'normal' and then 'high', while `c` has no rival and stays 3.
  batch.addUpdate({ pageData: { b: 'normal', c: 3 } }, { type: 'api_response' })
  expect(nodeStore()).toMatchObject({ userEditData: { a: 1 }, pageData: { b: 'high', c: 3 } })
})

test('each field comes from the highest source that has it', () => {
  const { mergedData, mergeReport } = BusinessLoanService.mergeDataSources({
    userEditData: { a: '' },
    apiData: { a: 'api', b: null },
    cacheData: { b: 'draft', appointmentTime: { date: '2026-06-18' } },
    routeParams: { nodeId: 'appointmentTime' },
  })
  // An edit to '' and a null from the server both count as values, so neither falls through to the
  // source below. For this node id, the draft's appointment is nested in `nodePayload`.
  expect(mergedData).toMatchObject({ a: '', b: null, nodePayload: { appointmentTime: { date: '2026-06-18' } } })
  expect(mergeReport.fieldSources).toMatchObject({ a: 'USER_EDIT', b: 'API', nodeId: 'ROUTE', version: 'SYSTEM' })
})

// `stepInfo` is what makes a draft complete here. A complete draft spares the request unless a
// refresh is forced; a draft with the ids alone does not.
test.each([
  [{ ...CAC, stepInfo: {} }, false, 0],
  [{ ...CAC, stepInfo: {} }, true, 1],
  [CAC, false, 1],
])('with the draft %o and forceRefresh %s the server is asked %i times', async (draft, forceRefresh, times) => {
  nodeStore().switchToNode(CAC)
  const requestNodeInfo = vi.fn(async () => ok({}))
  await Flow.initialize(
    { ...CAC, forceRefresh },
    { requestNodeInfo, loadFromCache: async () => draft, saveToCache: async () => {} },
  )
  expect(requestNodeInfo).toHaveBeenCalledTimes(times)
})

test("a draft that stands in for the server keeps the server's objections, until the page loads again", async () => {
  await saveDraft(CAC, { ...CAC, stepInfo: {}, cacProofErrorText: 'Blurred' })
  server.use(post('/api/sme-bff-product/merchant/loan/node/queryNodeInfo', () => accept({ title: 'CAC' })))
  const session = createNodeSession(CAC)
  session.claim()
  await session.load({})
  expect(nodeStore().pageData).toHaveProperty('cacProofErrorText', 'Blurred')
  // Now a reply arrives, and the draft loses its old objections before the two are merged.
  await session.load({})
  expect(nodeStore().pageData).not.toHaveProperty('cacProofErrorText')
})

test('a query that never answers ends the loading', async () => {
  vi.useFakeTimers()
  nodeStore().switchToNode(CAC)
  const never = () => new Promise<never>(() => {})
  // Not awaited, because the promise can settle only after the clock below has moved. `skipCache`
  // matters here: reading the draft has no timeout, and `never` would block the load before the
  // request.
  void Flow.initialize(
    { ...CAC, skipCache: true },
    { requestNodeInfo: never, loadFromCache: never, saveToCache: never },
  )
  // The async variant also lets promise callbacks run between timers, which the load needs to get
  // as far as its timeout.
  await vi.advanceTimersByTimeAsync(10_000)
  expect([nodeStore().errors.query, Flow.getDataFlowStatus().isLoading]).toEqual(['API request timeout', false])
})

test("a covered node neither writes nor hears another's data, and keeps its own", async () => {
  const [home, shop] = [createNodeSession(CAC), createNodeSession({ ...CAC, nodeId: 'shop' })]
  const heard = vi.fn()
  const stop = home.operations.subscribeToNodeEvents(BusinessLoanEventType.DATA_UPDATED, heard)
  home.claim()
  await home.operations.updatePageData({ addressDetail: 'Home', note: '' })
  home.operations.getSubmitPayload()
  shop.claim()
  // Forgets what the node heard about its own update, so that the last expectation covers just the
  // updates made while it was covered.
  heard.mockClear()
  await home.operations.updatePageData({ addressDetail: 'Late' })
  await shop.operations.updatePageData({ businessName: 'Ada' })
  expect(shop.operations.getSubmitPayload()).toEqual({ businessName: 'Ada' })
  // 'Late' was refused, the empty `note` is left out, and the extra field is added to the payload.
  expect(home.operations.getSubmitPayload({ more: 1 })).toEqual({ addressDetail: 'Home', more: 1 })
  expect(peekDraft(CAC)).toMatchObject({ addressDetail: 'Home' })
  expect(heard).not.toHaveBeenCalled()
  stop()
})

test('a safe reader keeps an equal record, and takes any that differs', () => {
  const { result, rerender } = renderHook(data => useSafeBusinessLoanPageData(data), {
    initialProps: { ...CAC } as PageData,
  })
  const first = result.current
  rerender({ ...CAC, stateName: null })
  // `toBe` compares identity: null and a missing `stateName` are equal for the reader, so it hands
  // out the same object again.
  expect(result.current).toBe(first)
  rerender({ ...CAC, stateName: 'Lagos' })
  expect(result.current).toMatchObject({ stateName: 'Lagos', mobileNum: '' })
})

test('rules replace, switch off and follow the default ones', () => {
  const { errors } = validatePageData(
    { lgaName: 'Ikeja', areaName: 'Opebi', name: 'Al' },
    { stateName: null, name: { minLength: 3 } },
  )
  // The default rules come first, in their own order. `stateName` is switched off, `lgaName` and
  // `areaName` are filled, and 'Al' has 2 of the 3 characters required.
  expect(errors).toEqual(['addressDetail is required', 'name must be at least 3 characters'])
})
