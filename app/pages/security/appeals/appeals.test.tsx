/*
 * Tests the time format, then drives the appeal screens against the simulated host. The screen
 * tests open a page, tap by visible text and check which pages and calls the host recorded. The
 * first of them covers the whole path from verification to the appeal under review, so its steps
 * depend on their order.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, onTestFinished, test, vi } from 'vitest'
import { host, openPage, requests } from '../../../../simulator/testing'
import { tap } from '../testing'
import { getTimeFormat1 } from './records'

// Months count from 0, so 5 is June. The clock below stands at 08:00 on 10 June 2026, and 15:07
// that day still reads as today.
test.each([
  [new Date(2026, 5, 10, 15, 7), 'Today, 03:07 PM'],
  [new Date(2026, 5, 9, 0, 5), 'Yesterday, 12:05 AM'],
  [new Date(2026, 2, 5, 9), 'Mar 05, 09:00 AM'],
  [new Date(2023, 2, 5, 9), 'Mar 05, 2023, 09:00 AM'],
])('%s reads "%s"', (time, text) => {
  // Just `Date` is faked; real timers go on running.
  vi.useFakeTimers({ now: new Date(2026, 5, 10, 8), toFake: ['Date'] })
  onTestFinished(() => void vi.useRealTimers())
  expect(getTimeFormat1(time.getTime())).toBe(text)
})

test('a member verifies first, appeals, and finds the appeal under review', async () => {
  await openPage('FrozenHomePage')
  await tap('Appeal')
  await tap('Verify')
  expect(host.pages).toEqual([{ path: '/account/add_extra', params: { showDialog: '0' } }])
  await host.answer()

  await tap('Appeal')
  await screen.findByText('Account Frozen')
  // The list behind may still show its own Appeal button, so the last match is taken.
  const appeal = screen.getAllByText('Appeal').at(-1) as HTMLElement
  // Clears the fast-click time, so the first click counts and the second is dropped. The two pages
  // are then the verification and one form.
  resetLastTime()
  fireEvent.click(appeal)
  fireEvent.click(appeal)
  expect(host.pages).toHaveLength(2)
  // Behind the form: the member does not see it again.
  await waitFor(() => expect(screen.queryByText('Violation Information')).toBeNull())
  await host.leave()
  await expect.poll(() => screen.queryAllByText('Freeze')).toHaveLength(1)
  await tap('In Progress')
  await expect.poll(() => screen.queryAllByText('Under Review')).toHaveLength(2)
})

test('an order that cannot be appealed offers the phone, and asks for no identity', async () => {
  await openPage('FrozenOrderDetail', {}, { example: 'cannotAppeal' })
  await screen.findByText('Sorry, this work order cannot be appealed')
  expect(screen.queryByRole('button', { name: 'Appeal' })).toBeNull()
  await tap('07005682560')
  expect(host.calls('callPhone')).toEqual([['07005682560']])
  expect(requests('/api/cfront/member/getMemberDetailInfo')).toEqual([])
})

test('a record without a form opens nothing', async () => {
  // No order number is given, so no detail is fetched and this record stays.
  await openPage('FrozenOrderDetail', { frozenRecord: { ufOrderStatus: 3, redirectUrl: '' } })
  await tap('Modify Appeal Materials')
  expect(host.pages).toEqual([])
})
