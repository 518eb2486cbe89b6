/*
 * Follows the foreground state through a subscribed callback and through the hook while the
 * simulated host puts another app in front and takes it away.
 */
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ask } from '../../simulator/host/stage'
import { host } from '../../simulator/testing'
import { isAppActive, onAppActiveChange, useIsAppActive } from './appState'

test('leaving the app and coming back are heard once each', async () => {
  void ask('layer', { pageName: 'Home', params: {} })
  const changes: boolean[] = []
  const stop = onAppActiveChange(isActive => changes.push(isActive))
  const { result } = renderHook(useIsAppActive)
  expect(result.current).toBe(true)

  await host.show('another app')
  expect([isAppActive(), result.current]).toEqual([false, false])
  await host.show('this app')
  expect(result.current).toBe(true)
  stop()
  // The handler is unsubscribed by now, so this departure must not add a third entry to `changes`.
  await host.show('another app')
  expect(changes).toEqual([false, true])
})
