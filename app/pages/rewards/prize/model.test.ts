/*
 * Pins the texts that the model derives from a number of seconds and from the states of a draw and
 * its member.
 */
import { expect, test } from 'vitest'
import { formatCountDown, getStatusText, timeTagOf } from './model'

// The last two rows lie on either side of the limit of two days, where the clock hands over to
// separate days.
test.each([
  [0, ''],
  [3725, '01:02:05'],
  [172_799, '47:59:59'],
  [172_800, '2 Days 00:00:00'],
])('%i seconds read "%s"', (seconds, text) => expect(formatCountDown(seconds)).toBe(text))

test.each([
  [1, 3, 'Subscribed', 'Start time'],
  [2, 1, 'Enter', 'Deadline time'],
  [2, 2, 'Awaiting Draw', 'Draw time'],
  [2, 3, 'Awaiting Draw', ''],
  [3, 1, '', 'Draw time'],
])('a draw in the state %i, with the member in %i', (lotteryStatus, memberStatus, button, tag) => {
  expect(getStatusText({ lotteryStatus, memberStatus })).toBe(button)
  // The rows carry no times, so only the label before the first colon is compared. An empty tag
  // stays empty when split.
  expect(timeTagOf({ lotteryStatus, memberStatus }).split(':')[0]).toBe(tag)
})
