/*
 * Renders the gradient to static markup and compares its direction, colours and stop positions.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { LinearGradient } from './LinearGradient'

// In the last row the line ends at 0.3 of the height, so location 1 lands at 30%. The last two
// digits of `#0000FF00` are its alpha, hence 0.000.
test.each([
  [{}, 'to bottom', [0, 100]],
  [{ start: { x: 1, y: 0 }, end: { x: 0, y: 1 } }, 'to bottom left', [0, 100]],
  [{ start: { x: 1, y: 0.5 }, end: { x: 0, y: 0.5 }, locations: [0.2, 0.9] }, 'to left', [20, 90]],
  [{ start: { x: 0, y: 0 }, end: { x: 0, y: 0.3 } }, 'to bottom', [0, 30]],
])('a gradient with %j runs %s', (props, side, [first, last]) => {
  const drawn = renderToStaticMarkup(<LinearGradient colors={['#F00', '#0000FF00']} {...props} />)
  expect(drawn).toContain(`linear-gradient(${side}, rgba(255, 0, 0, 1.000) ${first}%, rgba(0, 0, 255, 0.000) ${last}%)`)
})
