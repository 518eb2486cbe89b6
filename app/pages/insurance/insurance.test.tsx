import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fail, post } from '../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../simulator/testing'

const API = '/api/finance-insure-product/v1'
const open = (page: string, example = 'default') => openPage(page, {}, { example })
/** Screens beneath the topmost one stay in the document. */
const tap = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
const tick = async () => fireEvent.click((await screen.findAllByRole('checkbox')).at(-1) as HTMLElement)
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } })

test('cover needs the terms, is ordered once, and ends on its result', async () => {
  await open('InsurancePreview')
  await tap('Yearly')
  await screen.findByText('₦5,400.00')
  await tap('Next')
  await screen.findByText(/please read and accept/)
  await tick()
  await tap('Next')
  await tap('Next')
  await expect.poll(() => JSON.stringify(host.pages)).toContain('"mOrderAmount":600000')
  await host.answer('paid')
  await screen.findByText('Successful')
  expect(requests(`${API}/insure/order/create`)).toMatchObject([{ durationType: 3, renewalSwitch: 0 }])
})

test('a person whose preview fails is not ordered at the price of another', async () => {
  await open('InsurancePreview')
  await tap('Modify')
  server.use(post(`${API}/insure/product/previewV2`, () => fail('1', 'No price')))
  await tap('Emeka Okafor (Spouse)')
  await expect.poll(() => host.toasts).toEqual(['No price'])
  await tick()
  await tap('Next')
  await expect
    .poll(() => requests(`${API}/insure/order/create`))
    .toMatchObject([{ insured: { firstName: 'Chidinma' } }])
})

test.each(['InsurancePreview', 'LifeInsurancePreview', 'ScreenInsurancePreview', 'Renew'])(
  'without a price %s does not go on',
  async page => {
    await openPage(page, {}, { example: 'default', backend: 'offline' })
    await screen.findByText('Loading Failed')
    screen.getByText('--')
    expect(screen.getByRole('button', { name: 'Next' }).getAttribute('aria-disabled')).toBe('true')
  },
)

test('a policy that is held leads to the policies tab', async () => {
  server.use(post(`${API}/insure/order/create`, () => fail('14020019', 'Held')))
  await openPage('InsuranceHome')
  await tap('Hospital Cash')
  await tick()
  await tap('Next')
  await tap('GO')
  await screen.findByText('Policy History')
  expect(host.toasts).toEqual([])
})

test('an edited vehicle is quoted again, and ordered at its new premium', async () => {
  await open('AutoMotorInsurance')
  await screen.findByText('₦600,000.00')
  await tap('Change')
  fireEvent.click((await screen.findAllByText('Edit'))[0] as HTMLElement)
  await type('Vehicle Value', '999,999.99')
  await tap('Submit')
  await screen.findByText('Vehicle value can not be less than 1,000,000')
  expect(requests(`${API}/auto/insurance/quotation`)).toEqual([])
  await type('Vehicle Value', '20000000')
  await tap('Submit')
  await screen.findByText('₦1,000,000.00')
  expect(requests(`${API}/auto/insurance/editVehicleInfo`)).toMatchObject([
    { id: 1, vehicleValue: 2_000_000_000, cityName: 'Ikeja' },
  ])
})

test('the automatic debit stays on when the PIN page is left', async () => {
  await open('InsurancePayRecord')
  const toggle = await screen.findByRole('switch')
  fireEvent.click(toggle)
  await tap('Turn off')
  await expect.poll(() => host.showing).toBeTruthy()
  expect(toggle.getAttribute('aria-checked')).toBe('false')
  await host.leave()
  await expect.poll(() => toggle.getAttribute('aria-checked')).toBe('true')
  expect(requests(`${API}/insure/period/updateAutoDebitSwitch`)).toEqual([])
})
