import { fireEvent, screen, waitFor } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { approvedAccount } from '../../../../simulator/backend/businessLoan/account'
import { merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { applications, nodeParams } from '../../../../simulator/backend/businessLoan/nodes'
import { enterContainer, host, openPage, requests } from '../../../../simulator/testing'
import { endApp, resetBusinessLoanRoute } from './testing'

const START = '/api/sme-bff-product/merchant/loan/route/initApply'
const DETAIL = '/api/sme-bff-product/merchant/loan/route/detail'

beforeEach(resetBusinessLoanRoute)

const steps = () => host.commandsSent('page/open').length

async function press(name: string) {
  const button = async () => (await screen.findAllByRole('button', { name })).at(-1) as HTMLElement
  await waitFor(async () => expect((await button()).getAttribute('aria-disabled')).not.toBe('true'))
  fireEvent.click(await button())
}

async function start(channelEnum: string) {
  if (channelEnum === 'GUARANTOR_INCREASE_AMOUNT') {
    await openPage('BusinessLoanGuarantorStatus')
    return press('Add a Guarantor')
  }
  await openPage('IncreaseLoanPurpose', { channelEnum }, { example: 'filledIn' })
  await screen.findByDisplayValue('750,000')
  await press('Confirm')
}

test.each(['CREDIT_APPROVAL', 'INCREASE_AMOUNT', 'CREDIT_REASSESSMENT', 'GUARANTOR_INCREASE_AMOUNT'])(
  '%s: the start goes on with the application that was under way when the phone ended the app',
  async channelEnum => {
    if (channelEnum !== 'CREDIT_APPROVAL') approvedAccount()
    await start(channelEnum)
    await expect.poll(steps).toBe(1)
    await enterContainer()
    const { applyId } = merchant
    await endApp()
    await start(channelEnum)
    await expect.poll(() => requests(START)).toMatchObject([{}, { applyId }])
  },
  10_000,
)

test('another member starts an application of their own', async () => {
  await start('CREDIT_APPROVAL')
  await expect.poll(steps).toBe(1)
  await endApp()
  host.facts.user = { ...host.facts.user, memberId: '7' } as typeof host.facts.user
  await start('CREDIT_APPROVAL')
  await expect.poll(() => requests(START)).toHaveLength(2)
  expect(requests(START)[1]).not.toHaveProperty('applyId')
}, 10_000)

test('a step that the phone opens anew is handed in, and decided, under the channel of its application', async () => {
  applications.nodeIds = ['bvnCredit']
  await start('CREDIT_APPROVAL')
  await expect.poll(steps).toBe(1)
  await endApp()
  await enterContainer()
  fireEvent.change(await screen.findByPlaceholderText('Enter your 11-digit BVN'), { target: { value: '22190418773' } })
  await press('Confirm')
  await expect.poll(() => requests(DETAIL).at(-1)).toMatchObject({ channelEnum: 'CREDIT_APPROVAL' })

  // It is over: the next start is a new one.
  await endApp()
  await start('CREDIT_APPROVAL')
  await expect.poll(() => requests(START)).toHaveLength(2)
  expect(requests(START)[1]).not.toHaveProperty('applyId')
}, 10_000)

test('what was entered at a step is there when the app has been ended', async () => {
  const open = () => openPage('BusinessLoanNodeContacts', nodeParams('contactInfo'))
  await open()
  const [name] = await screen.findAllByLabelText("Contact's Name")
  fireEvent.change(name as HTMLElement, { target: { value: 'Emeka Nwosu' } })
  await endApp()
  await open()
  await screen.findByDisplayValue('Emeka Nwosu')
})
