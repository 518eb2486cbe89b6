/*
 * Checks that a text source reaches the player unchanged as an address, and that playing to the
 * end calls `onFinish` exactly once.
 */
import { render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { VectorAnimation } from './VectorAnimation'

test('a file of the host plays by its address, and tells of its end', async () => {
  const onFinish = vi.fn()
  render(<VectorAnimation source="file:///star.json" style={{ width: 36 }} onFinish={onFinish} />)
  expect((await screen.findByTestId('animation')).dataset.source).toBe('file:///star.json')
  await expect.poll(() => onFinish).toHaveBeenCalledOnce()
})
