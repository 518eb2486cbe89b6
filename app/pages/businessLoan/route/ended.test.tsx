import { fireEvent, screen, waitFor } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { approvedAccount } from '../../../../simulator/backend/businessLoan/account'
import { decide } from '../../../../simulator/backend/businessLoan/decisions'
import { APPLY_ID, merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { applicationOf, applications, nodeParams } from '../../../../simulator/backend/businessLoan/nodes'
import { ok, post } from '../../../../simulator/backend/reply'
import { enterContainer, host, later, openPage, requests, server } from '../../../../simulator/testing'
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

async function start(channelEnum: string, params = {}) {
  if (channelEnum === 'GUARANTOR_INCREASE_AMOUNT') {
    await openPage('BusinessLoanGuarantorStatus')
    return press('Add a Guarantor')
  }
  await openPage('IncreaseLoanPurpose', { channelEnum, ...params }, { example: 'filledIn' })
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

test('a boost that was being resubmitted goes on from the page of the boost', async () => {
  approvedAccount()
  applicationOf(APPLY_ID, 'guarantorBoostApplication')
  decide(APPLY_ID, 'returned')
  await openPage('BusinessLoanResultDetail', { applyId: APPLY_ID, channelEnum: 'GUARANTOR_INCREASE_AMOUNT' })
  await press('Resubmit')
  await expect.poll(steps).toBe(1)
  await endApp()
  await start('GUARANTOR_INCREASE_AMOUNT')
  await expect.poll(() => requests(START)).toMatchObject([{}, { applyId: APPLY_ID }])
}, 10_000)

test('a reassessment goes on, whether or not the page knows the application of the credit', async () => {
  approvedAccount()
  decide(APPLY_ID, 'approved')
  await start('CREDIT_REASSESSMENT', { applyId: APPLY_ID })
  await expect.poll(steps).toBe(1)
  const { applyId } = merchant
  await endApp()
  await start('CREDIT_REASSESSMENT')
  await expect.poll(() => requests(START)).toMatchObject([{}, { applyId }])
}, 10_000)

test('a start whose reply the app did not live to see is looked up', async () => {
  approvedAccount()
  const { reply, answer } = later(ok({}))
  server.use(post(START, reply))
  await start('INCREASE_AMOUNT')
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  await endApp()
  server.resetHandlers()
  Object.assign(applicationOf(), { channelEnum: 'INCREASE_AMOUNT', start: {} })
  await start('INCREASE_AMOUNT')
  await expect.poll(() => requests(START)).toMatchObject([{ applyId: APPLY_ID }])
  answer()
}, 10_000)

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
