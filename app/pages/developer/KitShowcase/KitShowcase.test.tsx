/*
 * Opens the showcase at each section and checks that its tab is selected and that nothing reaches
 * console.error.
 */
import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { openPage } from '../../../../simulator/testing'
import { sections } from './sections'

test.each(Object.keys(sections))('%s draws without a complaint', async section => {
  // Set before the page opens, to catch the first render too.
  const complaint = vi.spyOn(console, 'error')
  await openPage('KitShowcase', { section })
  expect(screen.getByRole('tab', { name: section, selected: true })).toBeTruthy()
  expect(complaint.mock.calls).toEqual([])
})
