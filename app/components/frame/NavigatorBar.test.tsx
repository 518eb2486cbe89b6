/*
 * Checks that `false` removes the arrow and keeps the title: `??` falls back only for null or
 * undefined.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderInKit } from '../../../simulator/testing'
import { NavigatorBar } from './NavigatorBar'

test('a bar can do without its back arrow', () => {
  renderInKit(<NavigatorBar title="Orders" headerLeft={false} />)
  screen.getByText('Orders')
  expect(screen.queryByLabelText('Back')).toBeNull()
})
