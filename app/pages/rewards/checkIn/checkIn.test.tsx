/*
 * Drives both reward pages through the simulated back-end and host, and checks the requests sent
 * as well as the texts shown. The check-in test walks through one chain in which each step needs
 * the state left by the one before: today, a missed day, then the bonus task. The other two cover
 * the page without its check-in block and the coupon page with its question.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { wait } from 'app/utils'
import { expect, test } from 'vitest'
import { host, openPage, requests } from '../../../../simulator/testing'

const CHECK_IN = '/api/cfront/v2/activity/signIn/V2'

/** Buttons take their new handlers a moment after they are drawn. */
async function loaderGone() {
  await expect.poll(() => screen.queryByLabelText('Loading')).toBeNull()
  await act(() => wait(30))
}

test('today is checked in, a day made up, and the next one asks for a task', async () => {
  await openPage('RewardCheckInPage')
  // The prize in the text tells which day is current: ₦20 belongs to day 4, and ₦10 to day 3,
  // which is offered once day 4 is done.
  for (const prize of ['₦20', '₦10']) {
    const button = (await screen.findByText(`You can get ${prize} cashback`)).nextElementSibling as HTMLElement
    await loaderGone()
    fireEvent.click(button)
    // The second click comes while the first check-in is still running and must not send another
    // request; the list of requests at the end would show it.
    fireEvent.click(button)
  }
  await expect.poll(() => screen.queryByText('Day 3')).toBeNull()
  await loaderGone()
  fireEvent.click(screen.getByText('Re-Claim'))
  fireEvent.click(await screen.findByText('Receive'))
  // Polled because the sheet gets time to close before the host is asked to open the page.
  await expect.poll(() => host.calls('navigateToPage')).toEqual([['/transfer/to_bank', {}]])
  // `toMatchObject` also compares the length of an array, so exactly one request per day passes,
  // today's first.
  expect(requests(CHECK_IN)).toMatchObject([{ signInorder: 4 }, { signInorder: 3 }])
})

test('without its switch the block stays away; a card claims its coupon', async () => {
  await openPage('RewardCheckInPage', {}, { example: 'switchedOff' })
  fireEvent.click((await screen.findAllByText('Claim'))[0] as HTMLElement)
  await expect.poll(() => screen.getAllByText('Use')).toHaveLength(2)
  expect(screen.queryByText('Daily Check-in')).toBeNull()
})

test('the coupon page claims after the question, and shows one description at a time', async () => {
  await openPage('RewardCouponPage')
  // Opens the cards one after the other. Each opening has to close the one before, so a single
  // description is left.
  for (const details of await screen.findAllByText('Details')) fireEvent.click(details)
  expect(screen.getAllByText(/taken off at the checkout/)).toHaveLength(1)
  // Takes the second word of each validity line, so "Valid until …" counts as `until`, in the
  // order of the cards.
  expect(screen.getAllByText(/^Valid (until|through)/).map(line => line.textContent?.split(' ')[1])).toEqual([
    'until',
    'until',
    'through',
  ])
  fireEvent.click(screen.getAllByText('Claim')[0] as HTMLElement)
  // The press on the card has only opened the question; the claim goes out after Confirm.
  expect(requests('/api/scene-activity-product/rewards/claim')).toEqual([])
  fireEvent.click(await screen.findByText('Confirm'))
  await expect.poll(() => screen.getAllByText('Use')).toHaveLength(2)
  expect(requests('/api/scene-activity-product/rewards/claim')).toEqual([{ couponId: 501 }])
})
