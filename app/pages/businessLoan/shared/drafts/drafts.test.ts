/*
 * Runs the drafts store and its merge rules against fake timers and checks what reaches
 * AsyncStorage, not just what memory holds. Most cases seed the storage with `entry`, open a new
 * store through `start`, change drafts and then compare the stored map with `stored`. The order
 * matters: seeding has to come before the store's first read or write, because it reads the
 * storage by itself only once, ahead of its first write. Time moves only when a test advances it,
 * so the 500 ms save delay can be checked to the step.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { mergeData } from './model'

const KEY = 'business_loan_page_cache'
/**
 * A missing key reads as null, which is how a test sees that everything was removed.
 */
const stored = async () => JSON.parse((await AsyncStorage.getItem(KEY)) ?? 'null')
const entry = (data: object) => ({ data, createdAt: 1, updatedAt: 1 })

/** The store as a new run of the layer finds it. */
async function start() {
  // Dropping the loaded modules makes the import build a new store, with empty memory and no
  // knowledge of what is stored.
  vi.resetModules()
  return (await import('./store')).useBusinessLoanPageCacheStore.getState
}

// Only these two are faked, so `Date` and promises keep running as usual.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

// The last two rows turn on what counts as business data: a `loanAmount` of 0 does, while a
// `bankCode` alone does not, so that side is ignored.
test.each([
  [
    { loanAmount: 1000, loanUsage: 'Stock' },
    { loanAmount: 2000 },
    'cache_first',
    { loanAmount: 1000, loanUsage: 'Stock' },
  ],
  [
    { loanAmount: 1000, loanUsage: 'Stock' },
    { loanAmount: 2000 },
    'ext_first',
    { loanAmount: 2000, loanUsage: 'Stock' },
  ],
  [{ loanAmount: 0 }, { bankCode: '058' }, 'ext_first', { loanAmount: 0 }],
  [{ loanAmount: '', bankCode: '058' }, null, 'cache_first', {}],
])('%j with %j, %s', (cached, extra, strategy, merged) => expect(mergeData(cached, extra, strategy)).toEqual(merged))

test('a burst of typing is written once it ends, beside the drafts of an earlier run', async () => {
  await AsyncStorage.setItem(KEY, JSON.stringify({ A0_cac: entry({}) }))
  const drafts = await start()
  for (const businessName of ['A', 'Ad', 'Ada']) {
    await drafts().setPageData('A1', 'info', { businessName })
    await vi.advanceTimersByTimeAsync(400)
  }
  // Each key restarts the delay. Only 400 ms have passed since the last one, so nothing is written
  // yet; the next 100 ms complete the 500.
  expect(Object.keys(await stored())).toEqual(['A0_cac'])
  await vi.advanceTimersByTimeAsync(100)
  expect(await stored()).toMatchObject({ A0_cac: entry({}), A1_info: { data: { businessName: 'Ada' } } })
})

test('a phone stops the timers of an app that is left: what was typed is written before', async () => {
  const drafts = await start()
  // Imported after `start`, because a static import would give the instance from before the module
  // reset.
  const { stage } = await import('../../../../../simulator/host/stage')
  await drafts().setPageData('A1', 'info', { businessName: 'Ada' })
  stage.setState({ away: true })
  // Advancing by 0 lets the pending promises settle without reaching the 500 ms of the save timer.
  await vi.advanceTimersByTimeAsync(0)
  expect(await stored()).toMatchObject({ A1_info: { data: { businessName: 'Ada' } } })
})

test('a load loses neither what is pending nor what is typed meanwhile', async () => {
  const drafts = await start()
  await drafts().setPageData('A1', 'one', { email: 'a@b.ng' })
  const loading = drafts().loadCacheFromStorage()
  // Each await gives way to the load, so that the changes fall before, during and after its read.
  // With the first draft, 41 entries must remain.
  for (let tick = 0; tick < 40; tick++) await drafts().setPageData('A1', `typed${tick}`, { loanAmount: tick })
  await loading
  expect(await drafts().getPageData('A1', 'one')).toEqual({ email: 'a@b.ng' })
  await vi.advanceTimersByTimeAsync(500)
  expect(Object.keys(await stored())).toHaveLength(41)
})

test('clearing an application spares others; clearing all leaves nothing, also after a write under way', async () => {
  // `A10` begins with `A1`, so comparing by prefix would clear too much; `A1_node_2` has a node id
  // that contains "_".
  await AsyncStorage.setItem(KEY, JSON.stringify({ A1_info: entry({}), A1_node_2: entry({}), A10_info: entry({}) }))
  const drafts = await start()
  await drafts().clearPageData('A1')
  expect(Object.keys(await stored())).toEqual(['A10_info'])

  await drafts().setPageData('A2', 'info', { loanAmount: 1 })
  // Both start in the same tick, so the write of the first clear is queued ahead of the removal.
  // The removal comes last and leaves no key behind.
  await Promise.all([drafts().clearPageData('A10', 'info'), drafts().clearAllCache()])
  await vi.advanceTimersByTimeAsync(500)
  expect(await stored()).toBeNull()
})

test('a stored text that is no JSON is an error, and memory stays', async () => {
  const drafts = await start()
  await drafts().setPageData('A1', 'info', { loanAmount: 1 })
  // Stores the pending change first. Otherwise the load would write the map over the broken text
  // before reading it.
  await vi.advanceTimersByTimeAsync(500)
  await AsyncStorage.setItem(KEY, '{broken')
  await drafts().loadCacheFromStorage()
  // Checked before `getPageData`, which resets the error.
  expect(drafts().error).toMatch(/^JSON parse error: /)
  expect(await drafts().getPageData('A1', 'info')).toEqual({ loanAmount: 1 })
})
