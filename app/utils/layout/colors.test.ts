/*
 * Checks which texts count as hex colours and how they become rgba; #f0a is read as #ff00aa, hence
 * 255, 0, 170.
 */
import { expect, test } from 'vitest'
import { hexToRgba, isValidHexColor } from './colors'

test('colours', () => {
  expect(['#fff', '#6A35FF', '6A35FF', '#6A35F', 'red', null].map(isValidHexColor)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ])
  expect([hexToRgba('#6A35FF', 0.16), hexToRgba('#f0a', 1)]).toEqual([
    'rgba(106, 53, 255, 0.16)',
    'rgba(255, 0, 170, 1)',
  ])
})
