/*
 * Plays loan applications against a simulated back-end and host, and checks what outlasts the end
 * of the app: the application itself, its entries and its channel. The helpers open a start page,
 * press its buttons and enter the step that was opened, and `endApp` separates one visit from the
 * next. Progress is read from what the simulators record: pages opened, toasts shown and requests
 * received. Faults are set on the shared `network` object or by overriding a reply, and have to be
 * lifted again before the flow can go on.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { approvedAccount, validity } from '../../../../simulator/backend/businessLoan/account'
import { decide } from '../../../../simulator/backend/businessLoan/decisions'
import { APPLY_ID, merchant } from '../../../../simulator/backend/businessLoan/merchant'
import {
  applicationOf,
  applications,
  listedNode,
  nodeOf,
  nodeParams,
} from '../../../../simulator/backend/businessLoan/nodes'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { enterContainer, host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { endApp, resetBusinessLoanRoute } from './testing'
import './testing.nodes'

/**
 * The full paths serve as keys: `requests` lists the calls to one, `network.only` limits a fault
 * to one, and `post` overrides the reply of one.
 */
const START = '/api/sme-bff-product/merchant/loan/route/initApply'
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'
const SUBMIT = '/api/sme-bff-product/merchant/loan/route/submit'
const RECORDS = '/api/sme-bff-product/merchant/loan/route/page'
const DETAIL = '/api/sme-bff-product/merchant/loan/route/detail'

beforeEach(resetBusinessLoanRoute)

/**
 * A running total that `endApp` does not set back. The tests therefore expect 1 after the first
 * start and 2 after the second, or compare with a count taken before.
 */
const steps = () => host.commandsSent('page/open').length

/** By its text: a search by role takes seconds on the largest of these pages. */
async function press(name: string, page: Pick<typeof screen, 'getAllByText'> = screen) {
  // Looked up anew on each call, as a render may replace the element. `at(-1)` takes the last
  // match in the document where a text occurs more than once.
  const button = () => page.getAllByText(name).at(-1)?.closest('[role="button"]') as HTMLElement
  // While the text is missing, `getAllByText` throws, and `waitFor` tries again. A button that is
  // still disabled is waited for in the same way.
  await waitFor(() => expect(button().getAttribute('aria-disabled')).not.toBe('true'), { timeout: 5000 })
  fireEvent.click(button())
}

async function start(channelEnum: string, params = {}) {
  await openPage('IncreaseLoanPurpose', { channelEnum, ...params }, { example: 'filledIn' })
  await choosePreference()
}

/**
 * The amount appears once the form is filled, so waiting for it keeps Confirm from being pressed
 * too early.
 */
async function choosePreference() {
  await screen.findByDisplayValue('750,000')
  await press('Confirm')
}

/** From the page to which a merchant returns. */
const STARTS: Record<string, [page: string, ...presses: string[]]> = {
  CREDIT_APPROVAL: ['BusinessLoanCreditApplyCompt', 'Apply Now'],
  INCREASE_AMOUNT: ['BusinessLoanCreditLimit', 'Increase credit limit'],
  CREDIT_REASSESSMENT: ['BusinessLoanCreditUseInfo', 'Reassess Credit', 'Confirm'],
  GUARANTOR_INCREASE_AMOUNT: ['BusinessLoanGuarantorStatus', 'Add a Guarantor'],
  BANK_STATEMENT_INCREASE_AMOUNT: ['BusinessLoanFinancialProofBoostLanding', 'Add my bank statement'],
}

/**
 * Guarantor and bank statement starts have no preference page, so they end after their own
 * presses. CREDIT_REASSESSMENT presses "Reassess Credit" and "Confirm" on its way, and then
 * "Confirm" once more on the preference page.
 */
async function startFromHome(channelEnum: string) {
  const [page = '', ...presses] = STARTS[channelEnum] ?? []
  await openPage(page)
  for (const button of presses) await press(button)
  if (!/GUARANTOR|STATEMENT/.test(channelEnum)) await choosePreference()
}

test.each(Object.keys(STARTS))(
  '%s: one application reaches its result, though the app ends at each step and each reply is lost',
  async channelEnum => {
    if (channelEnum !== 'CREDIT_APPROVAL') approvedAccount()
    validity.daysLeft = 5
    // The amount is in hundredths: 75,000,000 is shown as 750,000, the value that
    // `choosePreference` waits for.
    applicationOf('DEMO_ID').start = { loanAmount: 75_000_000, frequency: 2, loanTerm: 3, loanPurpose: 15 }
    applications.nodeIds = ['personInfo', 'cac']
    const enterStep = async () => {
      // Read before the start, so that the poll waits for the page that this very start opens.
      const opened = steps()
      await startFromHome(channelEnum)
      await expect.poll(steps).toBe(opened + 1)
      return within((await enterContainer()).container)
    }

    // One round for each node. The app ends once after the entry, which must then come back from
    // the draft, and once after a confirm whose reply is lost. The second round only finds its
    // empty step if the back-end has counted the first confirm.
    for (const entry of ['14 Allen Avenue', 'Shop 22']) {
      fireEvent.change(await (await enterStep()).findByPlaceholderText('Street and number'), {
        target: { value: entry },
      })
      await endApp()
      const step = await enterStep()
      await step.findByDisplayValue(entry)
      // Toasts of the earlier round are still in the list, so only the increase shows that this
      // confirm has failed.
      const told = host.toasts.length
      Object.assign(network, { mode: 'lost', only: CONFIRM })
      await press('Next', step)
      // The network must stay faulty until the toast shows. Set back sooner, it could let the
      // reply through.
      await expect.poll(() => host.toasts.length).toBe(told + 1)
      network.mode = 'normal'
      await endApp()
    }

    // No step is left: the first one opens again, and leads to the submission.
    const step = await enterStep()
    await step.findByDisplayValue('14 Allen Avenue')
    Object.assign(network, { mode: 'lost', only: SUBMIT })
    await press('Next', step)
    await screen.findByText("Don't turn off your internet connection")
    // Although the reply to the submission is lost, the result page must ask for the decision,
    // with the right application and channel.
    await expect.poll(() => requests(DETAIL).at(-1)).toMatchObject({ applyId: merchant.applyId, channelEnum })
    // `toMatchObject` also compares the length of arrays. This proves that there was a single
    // submission, and that all the starts led to one application beside DEMO_ID.
    expect([requests(SUBMIT), Object.keys(applications.byId)]).toMatchObject([
      [{ applyId: merchant.applyId }],
      ['DEMO_ID', merchant.applyId],
    ])
  },
  60_000,
)

test('an application with steps to do is not submitted by a start, though the back-end only names them after a confirm', async () => {
  applications.nodeIds = ['personInfo', 'cac']
  const routeInfoList = applications.nodeIds.map(nodeId => listedNode(nodeId))
  // This override answers each start in the test alike: the same application with both nodes
  // listed.
  server.use(post(START, () => ok({ applyId: APPLY_ID, routeInfoList })))
  await start('CREDIT_APPROVAL')
  await expect.poll(steps).toBe(1)
  await endApp()
  await start('CREDIT_APPROVAL')
  await expect.poll(steps).toBe(2)
  const step = within((await enterContainer()).container)
  await step.findByText('Next')
  Object.assign(network, { mode: 'lost', only: CONFIRM })
  await press('Next', step)
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  // The page has stayed open after the lost reply, so the same button sends the confirm again, and
  // this time the next node opens.
  await press('Next', step)
  await expect.poll(steps).toBe(3)
  await endApp()
  await start('CREDIT_APPROVAL')
  await expect.poll(steps).toBe(4)
  // Four pages were opened: one by each of the three starts and one by the confirm that got its
  // reply. None of the starts may have taken the application for finished.
  expect(requests(SUBMIT)).toEqual([])
}, 20_000)

test.each([
  ['the next start is a new one', false],
  ['it goes on if the merchant presses again, and passes', true],
])(
  'an application that fails at a step keeps its entries; %s',
  async (_, passes) => {
    applications.nodeIds = ['personInfo', 'cac']
    const enterStep = async () => within((await enterContainer()).container)
    await start('CREDIT_APPROVAL')
    await expect.poll(steps).toBe(1)
    const { applyId } = merchant
    const node = nodeOf('personInfo', applyId)
    // With this set, the back-end refuses the confirm. `confirmNode` clears the entries only after
    // a confirmed step, so they have to survive here.
    node.refusal = fail('50100054', 'We cannot offer you a loan at the moment.')
    const step = await enterStep()
    fireEvent.change(await step.findByPlaceholderText('Street and number'), { target: { value: 'Shop 22' } })
    await press('Next', step)
    await screen.findByText('Application failed')
    await endApp()
    // The step is entered again without a start, so the count of starts stays at one.
    const again = await enterStep()
    await again.findByDisplayValue('Shop 22')
    node.refusal = undefined
    if (passes) {
      await press('Next', again)
      await expect.poll(steps).toBe(2)
      await endApp()
    }
    await start('CREDIT_APPROVAL')
    await expect.poll(() => requests(START)).toHaveLength(2)
    // The second start carries the old `applyId` only if the step was passed after all. After a
    // refusal that was left standing, the id must be missing.
    expect(Object.values(requests(START)[1] ?? {}).includes(applyId)).toBe(passes)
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
  await startFromHome('GUARANTOR_INCREASE_AMOUNT')
  // `{}` matches any request, so only the second start is checked: it has to name the returned
  // application.
  await expect.poll(() => requests(START)).toMatchObject([{}, { applyId: APPLY_ID }])
}, 10_000)

test('what was entered for one application outlasts a step of another one', async () => {
  approvedAccount()
  // Both applications consist of this same node, so only the `applyId` in the key of a draft keeps
  // their entries apart.
  applications.nodeIds = ['cac']
  const enterStep = async () => within((await enterContainer()).container).findByPlaceholderText('Street and number')
  await start('INCREASE_AMOUNT')
  await expect.poll(steps).toBe(1)
  fireEvent.change(await enterStep(), { target: { value: 'Shop 22' } })
  await endApp()
  await startFromHome('GUARANTOR_INCREASE_AMOUNT')
  await expect.poll(steps).toBe(2)
  await enterStep()
  await endApp()
  await start('INCREASE_AMOUNT')
  await expect.poll(steps).toBe(3)
  await enterStep()
  await screen.findByDisplayValue('Shop 22')
}, 10_000)

test('a reassessment is a new application, and goes on, whether or not the page knows that of the credit', async () => {
  approvedAccount()
  decide(APPLY_ID, 'approved')
  await start('CREDIT_REASSESSMENT', { applyId: APPLY_ID })
  await expect.poll(steps).toBe(1)
  // The page was given the id of the approved credit, but a reassessment must not continue that
  // application.
  expect(requests(START)[0]).not.toHaveProperty('applyId')
  // Read after the start, when it is the id of the new application. The next start has to send it.
  const { applyId } = merchant
  await endApp()
  await start('CREDIT_REASSESSMENT')
  await expect.poll(() => requests(START)).toMatchObject([{}, { applyId }])
}, 10_000)

test('a start whose reply the app did not live to see is looked up', async () => {
  approvedAccount()
  // The reply is held back until `answer` is called, so the app ends while the start is still
  // pending.
  const { reply, answer } = later(ok({}))
  server.use(post(START, reply))
  await start('INCREASE_AMOUNT')
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  await endApp()
  // Removes the held reply, so that the next start reaches the simulator's own handler.
  server.resetHandlers()
  // Stands for the application that the unanswered start has created at the back-end. The app was
  // never told its id and has to find it there.
  Object.assign(applicationOf(), { channelEnum: 'INCREASE_AMOUNT', start: {} })
  await start('INCREASE_AMOUNT')
  await expect.poll(() => requests(START)).toMatchObject([{ applyId: APPLY_ID }])
  // Releases the first request, which would otherwise stay pending after the test.
  answer()
}, 10_000)

test('a start that got no reply, and whose application the back-end will not look up, is made anew', async () => {
  approvedAccount()
  Object.assign(network, { mode: 'lost', only: START })
  await start('INCREASE_AMOUNT')
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  await endApp()
  // The look-up of earlier applications is refused. That must not block the merchant, so a new
  // start has to open a step.
  server.use(post(RECORDS, () => fail('50100001', 'Not now')))
  await start('INCREASE_AMOUNT')
  await expect.poll(steps).toBe(1)
}, 10_000)

test('another member starts an application of their own', async () => {
  await start('CREDIT_APPROVAL')
  await expect.poll(steps).toBe(1)
  await endApp()
  // Changed while the app is ended, so the next start finds an application that was kept for a
  // different member.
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
  // Enters the step directly, so no start in this run can have supplied the channel.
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
  // Both visits use the same node parameters and thus the same draft.
  const open = () => openPage('BusinessLoanNodeContacts', nodeParams('contactInfo'))
  await open()
  const [name] = await screen.findAllByLabelText("Contact's Name")
  fireEvent.change(name as HTMLElement, { target: { value: 'Emeka Nwosu' } })
  await endApp()
  await open()
  await screen.findByDisplayValue('Emeka Nwosu')
})
