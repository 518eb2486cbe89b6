/*
 * Checks that an action throwing synchronously reaches the caller as a rejection and still
 * releases the lock, so that the next action runs and its result comes through.
 */
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useOneAtATime } from './useOneAtATime'

test('an action that throws before its first wait leaves the button free', async () => {
  const { result } = renderHook(() => useOneAtATime())
  const fault = () => {
    throw new Error('A field is missing')
  }
  await act(() => expect(result.current.run(fault)).rejects.toThrow('A field is missing'))
  expect(result.current.isRunning).toBe(false)
  await act(async () => expect(await result.current.run(async () => 'paid')).toBe('paid'))
})
