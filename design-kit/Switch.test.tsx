/*
 * Checks that the switch only reports the wanted state and shows what its owner passes, and that a
 * disabled one stays silent.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Switch } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../simulator/testing'

test('a switch asks for the other state and waits for its owner', () => {
  const onChange = vi.fn()
  const { rerender } = renderInKit(<Switch showText onChange={onChange} />)
  const control = screen.getByRole('switch')
  fireEvent.click(control)
  // `checked` has not changed after the first click, so the second one asks for `true` again.
  fireEvent.click(control)
  expect(onChange.mock.calls).toEqual([[true], [true]])
  expect([control.getAttribute('aria-checked'), control.textContent]).toEqual(['false', 'ON'])

  rerender(<Switch showText checked onChange={onChange} />)
  fireEvent.click(control)
  expect(onChange).toHaveBeenLastCalledWith(false)
  expect([control.getAttribute('aria-checked'), control.textContent]).toEqual(['true', 'OFF'])

  rerender(<Switch checked disabled activeBackground="red" onChange={onChange} />)
  fireEvent.click(control)
  // Still the three calls from before: the click on the disabled switch added none.
  expect(onChange).toHaveBeenCalledTimes(3)
})
