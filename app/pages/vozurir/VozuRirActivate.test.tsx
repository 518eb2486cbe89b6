/*
 * Runs the activation page against the simulated host and server. The agreement is pressed, the
 * host answers or leaves the PIN page, and the tests then look at the cached status, the requests
 * sent and whether the page is still there.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { get, ok, post } from '../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../simulator/testing'
import { loadVozuRirPersistCache } from './cache'

const PATH = '/api/finance-qrc-product/zbCar'

/**
 * The button is pressed twice at once, so the single PIN start expected below also proves that the
 * second press is ignored.
 */
const agree = async () => {
  const button = await screen.findByText('Agree and Get Started')
  fireEvent.click(button)
  fireEvent.click(button)
}

test.each([
  { authStatus: undefined, kept: 1, isActive: true },
  { authStatus: 2, kept: 2, isActive: true },
  { authStatus: 0, kept: 0, isActive: false },
])('one PIN activates the code; the server then says $authStatus', async ({ authStatus, kept, isActive }) => {
  // Without a status in the reply the cache keeps 1; a status of 2 or 0 is taken over, and 0 keeps
  // the passenger here.
  server.use(get(`${PATH}/getAuthInfo`, () => ok({ authStatus })))
  await openPage('VozuRirActivate')
  await agree()
  await host.answer()
  await waitFor(async () => expect(await loadVozuRirPersistCache()).toMatchObject({ authStatus: kept }))
  await waitFor(() => expect(screen.queryByText('Agree and Get Started') === null).toBe(isActive))
  expect(host.commandsSent('verification/start')).toHaveLength(1)
  expect(requests(`${PATH}/passengerAuth`)).toMatchObject([{ token: 'pin-token-1' }])
})

test('a passenger who leaves the PIN page, or is refused, stays', async () => {
  await openPage('VozuRirActivate')
  await agree()
  await host.leave()
  expect(requests(`${PATH}/passengerAuth`)).toEqual([])

  // The refusal comes inside a successful reply, not as a failed request.
  server.use(post(`${PATH}/passengerAuth`, () => ok({ error: { title: 'Top up first' } })))
  await agree()
  await host.answer()
  await screen.findByText('Top up first')
  expect(host.events).toContainEqual({ name: 'zubi_auth_accounttopup_show', record: expect.anything() })
  expect(screen.getByText('Agree and Get Started')).toBeTruthy()
})
