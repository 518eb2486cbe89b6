/*
 * Presses rows in check lists and plain lists, and checks what is reported and what is shown. The
 * first test runs one scenario per table entry; the second draws several kinds of rows at once and
 * looks for each part.
 */
import { fireEvent, screen } from '@testing-library/react'
import { CheckList, List, ListItem } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'
import { CheckListItem } from './CheckList'

// Each entry holds a name, the props, the titles pressed in order and the arrays reported. In the
// first, 'b' is checked at the start: A gives ['a'], A again gives [], and B gives ['b'].
test.each([
  ['one choice', { value: ['b'] }, ['A', 'A', 'B'], [['a'], [], ['b']]],
  ['several', { multiple: true }, ['B', 'A', 'B'], [['b'], ['b', 'a'], ['a']]],
  ['no change while disabled', { disabled: true }, ['A'], []],
  ['no change while read only', { readOnly: true }, ['A'], []],
])('a check list with %s', (_, props, presses, reports) => {
  const onChange = vi.fn()
  const items = [
    { title: 'A', value: 'a' },
    { title: 'B', value: 'b' },
  ]
  renderInKit(<CheckList items={items} onChange={onChange} {...props} />)
  for (const title of presses) fireEvent.click(screen.getByText(title))
  expect(onChange.mock.calls.map(([value]) => value)).toEqual(reports)
  // The rows marked as checked must agree with the last report, titles being the values in upper
  // case: ['a'] expects 'A'. With no report, no row may be checked.
  const checked = screen.queryAllByRole('checkbox', { checked: true }).map(row => row.textContent)
  expect(checked).toEqual((reports.at(-1) ?? []).map(value => value.toUpperCase()))
})

test('rows show their second line, their mark and their header, and report presses unless they are disabled', () => {
  const [open, blocked] = [vi.fn(), vi.fn()]
  renderInKit(
    <>
      <List header="Today" items={[{ title: 'Open', subTitle: '', brief: 'Brief', onPress: open }]} />
      <List header="" items={[{ title: 'Blocked', required: true, diabled: true, onPress: blocked }]} />
      <ListItem title={<b>Element</b>} extra="Extra" />
      <CheckListItem title="Outside a check list" />
    </>,
  )
  // `getByRole` throws when it finds more than one, so this also proves that the empty header of
  // the second list drew no heading.
  expect(screen.getByRole('heading').textContent).toBe('Today')
  for (const text of ['Brief', '*', 'Element', 'Extra']) expect(screen.getByText(text)).toBeTruthy()
  expect(screen.queryByText('Outside a check list')).toBeNull()

  // The clicks land on the titles and bubble up to their rows: one press is reported for the open
  // row, none for the disabled one.
  for (const title of ['Open', 'Blocked']) fireEvent.click(screen.getByText(title))
  expect([open.mock.calls.length, blocked.mock.calls.length]).toEqual([1, 0])
})
