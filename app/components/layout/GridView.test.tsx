/*
 * Renders six entries, the last of them null, in four columns and compares each row's text and
 * number of children.
 */
import { Text } from 'design-kit'
import { expect, test } from 'vitest'
import { renderInKit } from '../../../simulator/testing'
import { GridView } from './GridView'

test('the last row of a grid keeps the width of its cells, but a missing entry gives way to the others', () => {
  const { container } = renderInKit(
    <GridView
      numColumns={4}
      data={['a', 'b', 'c', 'd', 'e', null]}
      renderItem={(item, index) => <Text>{item + index}</Text>}
    />,
  )
  // Only rows have more than two children here: the second holds "e" and two fillers, with no cell
  // for null.
  const rows = [...container.querySelectorAll('*')].filter(({ children }) => children.length > 2)
  expect(rows.map(({ textContent, children }) => [textContent, children.length])).toEqual([
    ['a0b1c2d3', 4],
    ['e4', 3],
  ])
})
