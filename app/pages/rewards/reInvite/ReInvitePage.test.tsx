/*
 * Checks how phone numbers are displayed, and what a press on "Invite" sends to the host and
 * changes in the list.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, get, ok } from '../../../../simulator/backend/reply'
import { host, openPage, server } from '../../../../simulator/testing'
import { formatReInvitePhoneDisplay } from './model'

// In the first case the leading 234 is dropped; nine digits are too few to group.
test.each([
  ['+234 803-555-0142', '803 555 0142'],
  [803555014, '803555014'],
  ['none', ''],
])('%s reads "%s"', (phone, text) => expect(formatReInvitePhoneDisplay(phone)).toBe(text))

// The share dialog must open in both cases, even after a refusal.
test.each([
  [ok(), 2],
  [fail('500', 'Busy'), 1],
])('the sheet opens with the number as it came; only a recorded invitation marks its row', async (reply, marked) => {
  server.use(get('/api/social-product/re-invite/updateIsInvite', () => reply))
  await openPage('ReInvitePage')
  fireEvent.click((await screen.findAllByText('Invite'))[0] as HTMLElement)
  await expect
    .poll(() => host.calls('commonShareDialog'))
    .toEqual([['17', expect.any(String), '{"share_phone_number":"2348035550142","entrySource":"3"}']])
  // One row is marked from the start, so success gives two.
  await expect.poll(() => screen.getAllByText('Share Again')).toHaveLength(marked)
})
