/*
 * Opens the USSD page on a simulated host and checks which dialler codes and settings paths its
 * presses send there.
 */
import { fireEvent, screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { host, openPage } from '../../../../simulator/testing'

const press = (name: RegExp) => {
  // The page ignores presses that follow each other quickly, so without this the second and third
  // press of a test could be dropped.
  resetLastTime()
  fireEvent.click(screen.getByRole('button', { name }))
}

test('each service hands the dialler its code, up to the part that the user fills in', async () => {
  await openPage('UssdService')
  press(/^Top up Airtime for Others/)
  press(/^Check Balance/)
  press(/^Password Setting/)
  expect(host.calls('callPhone')).toEqual([['*472*2*'], ['*472*5#'], ['*472*11#']])
  expect(screen.queryByText('Free')).toBeNull()
})

test.each([
  ['android', true, /^Manage password/, 'arouter://main/sub_settings?pageId=4'],
  ['ios', false, /^Password Setting.*Set$/, 'setting/login'],
] as const)('on %s the password leads to its settings', async (platform, useLoginPassword, name, path) => {
  // Set before the page opens, because the header reads it once, on mounting.
  host.facts.user = { useLoginPassword }
  await openPage('UssdService', {}, { platform })
  press(name)
  expect(host.pages).toMatchObject([{ path }])
})
