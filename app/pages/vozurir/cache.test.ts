/*
 * Drives the page's cache through its exported functions and looks at the raw record only where
 * its owner matters. Each test awaits its changes before it loads, because loading reads the
 * storage at once and does not wait for queued writes.
 */
import { readJson, writeText } from 'app/platform/storage'
import { expect, test } from 'vitest'
import { host } from '../../../simulator/testing'
import { clearVozuRirQrCache, loadVozuRirPersistCache, setVozuRirAuthCache, setVozuRirQrCache } from './cache'

const KEY = '@vozurir/home_cache_v1'
const config = { promotionBannerText: '50% off' }
const code = { qrCode: 'zb-1' }

test('the code is kept while it is authorised, and the configuration for good', async () => {
  await setVozuRirQrCache(code, 'zb-1')
  expect(await loadVozuRirPersistCache()).toEqual({})
  await setVozuRirAuthCache(1, config)
  await setVozuRirQrCache(code, 'zb-1')
  await setVozuRirAuthCache(1)
  expect(await loadVozuRirPersistCache()).toEqual({
    authStatus: 1,
    qrCodeConfig: config,
    qrCodeDTO: code,
    lastQrCode: 'zb-1',
  })
  await clearVozuRirQrCache()
  expect(await loadVozuRirPersistCache()).toEqual({ authStatus: 1, qrCodeConfig: config })
})

// The three calls start together and run in turn. The first stores zb-1, the second sets status 2
// and so drops the code, and the third finds status 2 and writes nothing.
test('a write does not bring back what an earlier one removed', async () => {
  await setVozuRirAuthCache(1, config)
  await Promise.all([setVozuRirQrCache(code, 'zb-1'), setVozuRirAuthCache(2), setVozuRirQrCache(code, 'zb-1')])
  expect(await loadVozuRirPersistCache()).toEqual({ authStatus: 2, qrCodeConfig: config })
})

// Member 7 gets an empty cache, whose missing status makes the write of zb-2 do nothing, so the
// first owner's record survives.
test("another member's code is never shown", async () => {
  await setVozuRirAuthCache(1)
  await setVozuRirQrCache(code, 'zb-1')
  expect(await readJson(KEY)).toMatchObject({ memberId: '256621090418' })
  host.facts.user = { memberID: 7 }
  expect(await loadVozuRirPersistCache()).toEqual({})
  await setVozuRirQrCache(code, 'zb-2')
  host.facts.user = undefined
  await clearVozuRirQrCache()
  await setVozuRirQrCache(code, 'zb-1')
  expect(await readJson(KEY)).toMatchObject({ lastQrCode: 'zb-1', memberId: '256621090418' })
})

test('a record without an owner is not shown to a member', async () => {
  await writeText(KEY, JSON.stringify({ authStatus: 1, qrCodeDTO: code }))
  expect(await loadVozuRirPersistCache()).toEqual({})
})

// The first text is broken JSON; the others parse, but not to a record.
test.each(['{"authStatus":', 'null', '[1]', '7'])('the stored text %s reads as empty', async text => {
  await writeText(KEY, text)
  expect(await loadVozuRirPersistCache()).toEqual({})
})
