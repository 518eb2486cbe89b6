/*
 * Presses checkboxes by their accessible names and checks what is reported and what is shown,
 * first with the group keeping its own choice and then with an owner's fixed value.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Checkbox, ChipsGroup } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

const options = [
  { label: 'Airtime', value: 'a' },
  { label: 'Data', value: 'b' },
  { label: 'Betting', value: 'c', disabled: true },
]
const press = (...names: string[]) => {
  for (const name of names) fireEvent.click(screen.getByRole('checkbox', { name }))
}
/**
 * In the order of the screen, not of the presses.
 */
const checked = () => screen.queryAllByRole('checkbox', { checked: true }).map(box => box.textContent)

test('boxes keep their own choice, and "All" leaves alone what cannot be changed', () => {
  const onChange = vi.fn()
  renderInKit(<Checkbox showCheckAll options={options} defaultValue={['c']} onChange={onChange} />)
  press('Data', 'Betting', 'Airtime')
  expect(checked()).toEqual(['All', 'Airtime', 'Data', 'Betting'])
  // "All" is checked by now, so the first press leaves just the fixed 'c', and the second adds the
  // free values in the order of the options.
  press('All', 'All')
  expect(onChange.mock.calls.map(([value]) => value)).toEqual([['c', 'b'], ['c', 'b', 'a'], ['c'], ['c', 'a', 'b']])
})

test('rows and chips show the value that their owner holds', () => {
  const onChange = vi.fn()
  renderInKit(<Checkbox.CheckboxList showCheckAll options={options} value={['b']} onChange={onChange} />)
  // The owner never updates `value`, so both presses start from ['b'].
  press('Data', 'Airtime')
  expect(onChange.mock.calls.map(([value]) => value)).toEqual([[], ['b', 'a']])
  expect(checked()).toEqual(['Data'])
  expect(screen.getByText('全选')).toBeTruthy()

  const { container } = renderInKit(<ChipsGroup options={options.slice(0, 1)} />)
  // The list is still mounted and has an "Airtime" too, so the search stays within this container.
  const chip = container.querySelector('[role=checkbox]') as HTMLElement
  fireEvent.click(chip)
  expect(chip.getAttribute('aria-checked')).toBe('true')
})
