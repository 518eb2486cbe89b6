/*
 * Walks through a whole registration in the simulator, from buying the warranty to its result, and
 * then leaves. It runs once for each way of going back, since the host's back and the page's
 * button reach the same function by different paths.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { wait } from 'app/utils'
import { expect, test } from 'vitest'
import { host, openPage, requests } from '../../../../simulator/testing'

const API = '/api/finance-insure-product/v1'
/** Screens below the top one stay mounted, so this taps the last match. */
const tap = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
const tick = async () => fireEvent.click((await screen.findAllByRole('checkbox')).at(-1) as HTMLElement)

/**
 * Waits for the page's title first, because the earlier picture page stays mounted and its upload
 * button would match too. The pause within `act` lets the updates that follow the host's answer
 * settle.
 */
async function takePicture(page: string) {
  await screen.findByText(page)
  fireEvent.click(screen.getAllByLabelText('Upload the picture').at(-1) as HTMLElement)
  await host.answer('Selfie photo')
  await act(() => wait(100))
}

test.each([
  () => host.back(),
  async () => void fireEvent.click(screen.getAllByLabelText('Back').at(-1) as HTMLElement),
])('whoever leaves the result of a registration is not asked to register again', async leave => {
  await openPage('InsuranceHome', {}, { example: 'default' })
  await tap('Screen Warranty')
  await screen.findByText('Your Plan')
  await tick()
  await tap('Next')
  await host.answer('paid')
  await tap('Register Now')
  fireEvent.change(await screen.findByLabelText('IMEI'), { target: { value: '352099001761481' } })
  await tick()
  await tap('Next')
  await takePicture('IMEI Picture')
  await tap('Next')
  await takePicture('Phone Picture')
  await tap('Submit')
  await screen.findByText(/currently reviewing/)
  // Exactly one upload shows that the pictures were submitted, and not twice.
  expect(requests(`${API}/screen/insurance/uploadPhonePngUrl`)).toHaveLength(1)
  await leave()
  await act(() => wait(100))
  // Neither the page that asks for the registration nor the result may remain, while the layer
  // itself must still be open: there were pages left below, so `leaveTwo` popped and did not exit.
  expect(screen.queryByText('Register Now')).toBeNull()
  expect(screen.queryByText(/currently reviewing/)).toBeNull()
  expect(host.showsLayer).toBe(true)
})
