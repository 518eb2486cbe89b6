/*
 * Clicks through three lazy tabs and checks which keys are reported, which pages are built and
 * which tab ends up selected.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Tabs } from 'design-kit'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

test('a page is built when its tab is first shown, and kept from then on', () => {
  const built = vi.fn()
  const onIndexChange = vi.fn()
  // The `useState` initialiser runs once per mounted page, so `built` counts mounts and not
  // renders.
  const page = (name: string) => () => {
    useState(() => built(name))
    return <b>{`${name} page`}</b>
  }
  const scenes = ['Used', 'Valid', 'Expired'].map((title, index) => ({
    title,
    key: `${index + 1}`,
    scene: page(title),
  }))
  renderInKit(<Tabs lazy scenes={scenes} onIndexChange={onIndexChange} />)
  const press = (name: string) => fireEvent.click(screen.getByRole('tab', { name }))

  press('Used')
  press('Expired')
  press('Used')
  // The first press reports nothing because 'Used' is already active; the others give '3', then
  // '1'.
  expect(onIndexChange.mock.calls).toEqual([['3'], ['1']])
  expect(built.mock.calls).toEqual([['Used'], ['Expired']])
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Used')
  expect(screen.queryByText('Valid page')).toBeNull()
})
