/*
 * Checks how bridge calls, the version lookup and a signed request end when the host never
 * answers. A native method is replaced by one whose promise stays pending, then the fake clock is
 * moved until the caller's own time limit runs out.
 */
import serviceInstance from 'app/request'
import { NativeModules } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host, requests } from '../../simulator/testing'
import RNBridge from './index'
import { clearVersionCode, getLoanBankAuthVersionCode } from './versionCode'

const keepsSilent = (method: string) =>
  vi.spyOn(NativeModules.ZOZIRuzara, method).mockReturnValue(new Promise(() => {}))

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test.each([
  ['credit', 'backToRnModule', 3],
  ['credit', 'creditManager', 60],
  ['credit', 'openRnPage', 3],
  ['businessLoan', 'getDeviceInfo', 60],
  ['location', 'get', 10],
  ['storage', 'get', 10],
  ['vod', 'bankSDKManager', 60],
  ['vod', 'VODNetworking', 90],
])('the command %s/%s fails after %d s without an answer', async (group, id, seconds) => {
  keepsSilent('bridgeToNative')
  const onFailure = vi.fn()
  RNBridge.nativeBridge({ group, id }).catch(onFailure)
  // Stops one millisecond short, at 2999 for a limit of 3 s, so that the next step proves the
  // exact moment and not merely that the call fails in the end.
  await vi.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(onFailure).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(onFailure).toHaveBeenCalledOnce()
})

test('while the host does not tell its version, the one in its headers counts', async () => {
  host.facts.version = '7.19.0'
  clearVersionCode()
  keepsSilent('getVersion')
  const code = getLoanBankAuthVersionCode()
  await vi.advanceTimersByTimeAsync(3000)
  // Each part shifts the code by two digits: 7, then 7 * 100 + 19 = 719, then 719 * 100 + 0 =
  // 71900.
  expect(await code).toBe(71900)
})

test('a request that the host does not sign fails after a minute, and is not said to be under way', async () => {
  host.facts.platform = 'ios'
  keepsSilent('getHttpRequestHeaderInfo')
  // The expectation is attached before the clock moves; otherwise the request would reject with no
  // handler in place.
  const failure = expect(serviceInstance({ url: '/api/pay' })).rejects.not.toHaveProperty('respMsg')
  await vi.advanceTimersByTimeAsync(60_000)
  await failure
  expect(requests('/api/pay')).toEqual([])
})
