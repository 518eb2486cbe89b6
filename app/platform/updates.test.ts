/*
 * Runs the real update module against a mocked client and checks which offers are installed, when
 * the layer restarts and what the host is told before that. The module is started once for the
 * file; after that each `comeBack` plays one return to the app, which makes it ask the client
 * again.
 */
import { nativeHost } from 'app/bridge/native'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../simulator/testing'
import { keepUpToDate } from './updates'

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be created by
 * `vi.hoisted`.
 */
const client = vi.hoisted(() => ({
  init: vi.fn(),
  setReloadBehavior: vi.fn(),
  checkForUpdate: vi.fn(),
  reload: vi.fn(),
  getAppVersion: () => '7.19.0',
  // While `getBundleId` gives this same id, the code of the build is running. Another id, such as
  // 'update' below, counts as a running update.
  getMinBundleId: () => 'build',
  getBundleId: vi.fn(),
}))
vi.mock('@hot-updater/react-native', () => ({ HotUpdater: client }))
// Browsers and tests otherwise get a module that does nothing. The root view starts this one.
vi.mock('./updates', () => vi.importActual('./updates.ts'))

const updateBundle = vi.fn(async () => true)
const SIGNED = { fileUrl: 'https://updates.example/1.zip', fileHash: 'sig:c2ln' }
const WITHDRAWN = { fileUrl: null, fileHash: null }

/** The member returns to the app, and the update server answers. */
async function comeBack(offer: object) {
  // The reset drops the calls of earlier returns, so that the count below is about this return
  // alone.
  client.checkForUpdate.mockReset().mockResolvedValueOnce({ updateBundle, ...offer })
  await host.show('another app')
  await host.show('this app')
  expect(client.checkForUpdate).toHaveBeenCalledOnce()
}

// The module listens for returns before it makes its first check. Once that call is seen,
// `comeBack` is heard.
beforeAll(() => vi.waitFor(() => expect(client.checkForUpdate).toHaveBeenCalled(), 10_000))
beforeEach(() => {
  vi.clearAllMocks()
  client.getBundleId.mockReturnValue('build')
})

test('only signed packages are installed, and only a running update can be withdrawn', async () => {
  // Without an address the client downloads nothing, and so checks no signature.
  const refused = [
    { ...SIGNED, fileHash: '0a1b' },
    { ...SIGNED, fileHash: null },
    { ...SIGNED, manifestFileHash: '0a1b' },
    { ...SIGNED, fileUrl: null },
    { ...SIGNED, fileUrl: '' },
    { ...WITHDRAWN, fileHash: '0a1b' },
    { ...WITHDRAWN, fileUrl: '' },
    { fileHash: null },
  ]
  for (const offer of [WITHDRAWN, ...refused]) await comeBack(offer)
  client.getBundleId.mockReturnValue('update')
  // With an update running, a withdrawal is possible, but only with a `fileUrl` that is exactly
  // null and without a hash: an empty or missing address does not count.
  for (const offer of refused) await comeBack(offer)
  expect(updateBundle).not.toHaveBeenCalled()

  await comeBack(WITHDRAWN)
  expect(client.reload).toHaveBeenCalledTimes(1)
  await comeBack(SIGNED)
  expect(client.reload).toHaveBeenCalledTimes(2)

  // The third installation rejects and the module goes on: 3 calls of `updateBundle`, but still 2
  // restarts.
  updateBundle.mockRejectedValueOnce(new Error('The signature does not fit'))
  await comeBack(SIGNED)
  expect(updateBundle).toHaveBeenCalledTimes(3)
  expect(client.reload).toHaveBeenCalledTimes(2)
})

test.each(['android', 'ios'] as const)(
  "the restart hides the host's loaders on %s, and needs no host",
  async platform => {
    host.facts.platform = platform
    const hidden = () => [host.calls('dismissVeltoCashLoading'), host.calls('showHud')]
    // Checked inside `reload`, because only there it is certain that the hiding came first. The
    // module swallows an error thrown here, so the test counts the times that `reload` returned,
    // not its calls.
    client.reload.mockImplementationOnce(() => expect(hidden()).toEqual([[[]], platform === 'ios' ? [[false]] : []]))
    await comeBack({ ...SIGNED, updateBundle: async () => false })
    expect(hidden()).toEqual([[], []])
    await comeBack(SIGNED)
    expect(client.reload).toHaveReturnedTimes(1)

    vi.spyOn(nativeHost(), 'dismissVeltoCashLoading').mockImplementationOnce(() => {
      throw new Error('The host is gone')
    })
    await comeBack(SIGNED)
    expect(client.reload).toHaveReturnedTimes(2)
  },
)

test('the start looks for an update, too', async () => {
  client.checkForUpdate.mockResolvedValueOnce({ ...SIGNED, updateBundle })
  // This call adds a second listener that stays. A `comeBack` after it would see two checks and
  // fail, so this test has to remain the last.
  await keepUpToDate(() => {})
  expect(client.reload).toHaveBeenCalledOnce()
})
