/*
 * Runs one style through `VXStyleSheet.create` with parts of `app/utils` replaced, so that a
 * doubled number in the result marks a key that was scaled.
 */
import { expect, test, vi } from 'vitest'
import { VXStyleSheet } from './VXStyleSheet'

/** A screen 720 wide with three physical pixels to a unit. */
vi.mock('app/utils', async load => ({
  ...(await load<object>()),
  getWidth: () => 720,
  getHeight: () => 1480,
  kOnePx: 1 / 3,
  pxToDp: (n: number) => n * 2,
}))

test('sizes are scaled, lines of one physical pixel and all else stay', () => {
  const { row } = VXStyleSheet.create({
    row: {
      height: 1 / 3,
      top: 0.5,
      marginLeft: -4,
      borderRadius: 8,
      lineSpacing: 3,
      width: '50%',
      flex: 1,
      opacity: 0.5,
    },
  })
  // `height` stays, as it lies within 0.01 of `kOnePx`; `top`, at 0.5, does not and doubles to 1.
  expect(row).toEqual({
    height: 1 / 3,
    top: 1,
    marginLeft: -8,
    borderRadius: 16,
    lineSpacing: 6,
    width: '50%',
    flex: 1,
    opacity: 0.5,
  })
})
