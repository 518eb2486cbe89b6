import { expect, test, vi } from 'vitest'
import { host } from '../../simulator/testing'

const client = vi.hoisted(() => ({
  init: vi.fn(),
  setReloadBehavior: vi.fn(),
  checkForUpdate: vi.fn(),
  reload: vi.fn(),
}))
vi.mock('@hot-updater/react-native', () => ({ HotUpdater: client }))

test('only signed packages are installed, at the start and when the user returns', async () => {
  // Browsers and tests otherwise get a module that does nothing.
  const { keepUpToDate } = await vi.importActual<typeof import('./updates')>('./updates.ts')
  const updateBundle = vi.fn(async () => true)
  const offer = (fileHash: string | null, manifestFileHash?: string) =>
    client.checkForUpdate.mockResolvedValueOnce({ fileHash, manifestFileHash, updateBundle })
  const comeBack = async () => {
    await host.show('another app')
    await host.show('this app')
  }

  offer('0a1b')
  await keepUpToDate()
  offer(null)
  await comeBack()
  offer('sig:c2ln', '0a1b')
  await comeBack()
  expect(client.checkForUpdate).toHaveBeenCalledTimes(3)
  expect(updateBundle).not.toHaveBeenCalled()

  offer('sig:c2ln')
  await comeBack()
  await vi.waitFor(() => expect(client.reload).toHaveBeenCalledOnce())

  offer('sig:c2ln')
  updateBundle.mockRejectedValueOnce(new Error('The signature does not fit'))
  await comeBack()
  expect(updateBundle).toHaveBeenCalledTimes(2)
  expect(client.reload).toHaveBeenCalledOnce()
})
