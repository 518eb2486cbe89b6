/*
 * Checks a form that edits a record, with rows that depend on each other. `buildForm` fills an
 * amount, a state and a city with their original values, and the test then changes them through
 * the rendered rows. It follows how a new state empties the city, how that blocks the submission,
 * and what the request finally contains.
 */
import { fireEvent, screen } from '@testing-library/react'
import { useReducer } from 'react'
import { expect, test } from 'vitest'
import { host, renderInKit } from '../../../../simulator/testing'
import {
  onCheckSubmitError,
  onCheckSubmitStatus,
  onExtractBody,
  PIMotorEditGroup,
  PIMotorEditInputItem,
  PIMotorEditSelectItem,
} from './items'
import { PIViewEdit } from './PIViewEdit'

const CITIES: Record<string, string[]> = { Lagos: ['Ikeja'], Kano: ['Fagge'] }

function buildForm() {
  const option = { isAmountStyle: true }
  const value = new PIMotorEditInputItem('Vehicle Value', { key: 'vehicleValue', option })
  const state = new PIMotorEditSelectItem('State', {
    key: 'stateName',
    source: Object.keys(CITIES),
    // A new state replaces the cities, which also empties the chosen city. `city` is declared
    // further down, which works because `map` first runs when an index is set, after both items
    // exist.
    map({ source, index = 0 }, hasMoved) {
      const name = source[index] ?? ''
      if (hasMoved) city.onResetSource(CITIES[name])
      return [name, name]
    },
  })
  const city: PIMotorEditSelectItem = new PIMotorEditSelectItem('City', {
    key: 'cityName',
    // An empty row needs an undefined value, not just an empty text, to count as not filled.
    map: ({ source, index = 0 }) => [source[index] ?? '', source[index]],
  })
  // The original is in minor units: 100,000,000 is shown as 1,000,000.00.
  value.onSetOriginText(100_000_000)
  state.onSetOriginIndex(0)
  // Setting the state's original index does not count as a move, so the cities are loaded here,
  // and before the index that is looked up in them.
  city.onResetSource(CITIES.Lagos)
  city.onSetOriginIndex(0)
  return [new PIMotorEditGroup(' ', [value, state, city])]
}

function Form({ sections }: { sections: PIMotorEditGroup[] }) {
  'use no memo'
  // The items are mutated, so the counter exists only to force a new render.
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  return sections.flatMap(({ items }) =>
    items.map(item => <PIViewEdit key={item.title} item={item} isLastRow={false} refreshSuper={redraw} />),
  )
}

test('a form submits what was changed, once the row that a choice has emptied is filled', async () => {
  const sections = buildForm()
  renderInKit(<Form sections={sections} />)
  // In a form that edits a record, nothing can be submitted until a row differs from its original.
  expect(onCheckSubmitStatus(sections, true)).toBe(false)

  fireEvent.click(screen.getByRole('button', { name: 'State' }))
  await host.answer('Kano')
  await screen.findByText('Kano')
  // Kano moves the state from index 0 to 1, so the city loses Ikeja. An emptied row differs from
  // its original and is reported with its prompt.
  expect(onCheckSubmitError(sections, true)).toBe('Please select city')
  fireEvent.click(screen.getByRole('button', { name: 'City' }))
  await host.answer('Fagge')
  await screen.findByText('Fagge')

  const value = screen.getByLabelText('Vehicle Value')
  // Leaving the field formats the amount, and the request carries it in minor units: 2,000,000.50
  // becomes 200,000,050.
  fireEvent.change(value, { target: { value: '2000000.5' } })
  fireEvent.blur(value)
  await screen.findByDisplayValue('2,000,000.50')
  expect(onCheckSubmitStatus(sections, true)).toBe(true)
  expect(onCheckSubmitError(sections, true)).toBeUndefined()
  expect(onExtractBody(sections, true)).toEqual({ vehicleValue: 200_000_050, stateName: 'Kano', cityName: 'Fagge' })
})
