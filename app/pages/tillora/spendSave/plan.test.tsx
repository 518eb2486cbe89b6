/*
 * Drives the main page and the settings of Spend & Save through turning on, changing and turning
 * off a plan. A change that needs approval goes through pages of the host, so `host.answer` passes
 * the one that is showing and `host.leave` abandons it. `network.mode` makes requests fail in
 * different ways; with "lost" the server acts but its reply does not arrive, so the page cannot
 * know the outcome. The tests compare what the member sees with what was sent.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import RNBridge from 'app/bridge'
import { amountFmt } from 'app/utils'
import { describe, expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { balanceOf, placeOrder } from '../../../../simulator/backend/savings/ledger'
import { host, later, network, openPage, renderInKit, requests, server } from '../../../../simulator/testing'
import { AllowEdit } from './components/steppers'

const CONFIG = '/api/finance-saving-product/v1/spendSave/config/get'
const VERIFY = '/api/finance-saving-product/v1/spendSave/config/isNeedVerify'

/**
 * `press` waits for its text to appear, whereas `type` needs the field to be there already. So a
 * `type` has to follow a step that has waited for the page or sheet.
 */
const press = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text))
const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } })

/**
 * Leaves the page ready for Start Saving, with its checkbox ticked. The example selects the
 * simulated member, and with it how the server reacts.
 */
async function startAsNewMember(example = 'newMember') {
  await openPage('SpendSaveHome', {}, { example })
  fireEvent.click(await screen.findByRole('checkbox'))
}

describe('a first plan', () => {
  // The second press must not open a second PIN page or send a second request: exactly two host
  // pages and one request are expected. The plan is a percentage, so the fixed amount is sent as
  // 0.
  test('is on once PIN and risk page are passed, however often Start is tapped', async () => {
    await startAsNewMember()
    type('Percentage', '7')
    await press('Start Saving')
    await press('Start Saving')
    await host.answer()
    await host.answer()
    await screen.findByText(/We will save 7% of the amount/)
    expect(host.pages.map(({ path }) => path)).toEqual(['/account/authentication', '/coreImpl/risk_control_verify'])
    expect(requests(VERIFY)).toEqual([
      expect.objectContaining({ operateType: 1, savingPlanType: 1, percent: 7, fixedAmount: 0, payerAccountType: 3 }),
    ])
    await press('Start')
    await screen.findByText('Save 7% after each payment')
  })

  // The network fails just for the reply to the change. The handler sets it back to normal, so the
  // page can read the plan again and find it on at 20%, which it shows along with the network
  // error.
  test('shows as on although the reply was lost', async () => {
    await startAsNewMember()
    await press('Start Saving')
    await expect.poll(() => host.showing).toBeTruthy()
    network.mode = 'lost'
    server.use(
      post(VERIFY, () => {
        network.mode = 'normal'
        return ok()
      }),
      get(CONFIG, () => ok({ configSwitch: 1, savingPlanType: 1, percent: 20 })),
    )
    await host.answer()
    await screen.findByText('Save 20% after each payment')
    expect(host.toasts).toEqual(['Network error, please try again.'])
  })

  test('is not left between the press and the PIN page', async () => {
    // With the check doing nothing, the PIN page never opens, and the test stays in the gap after
    // the press. Going back must not close the page there.
    const check = vi.spyOn(RNBridge, 'onComplianceVerification').mockImplementation(() => {})
    await startAsNewMember()
    await press('Start Saving')
    await host.back()
    expect(host.showsLayer).toBe(true)
    // Other tests need the PIN page to open again.
    check.mockRestore()
  })

  // The first answer passes the PIN page, then the risk page is left. By then the request has been
  // sent, with 20000 in minor units for ₦200, but the plan must not show as activated. The last
  // press proves that the abandoned try does not block a new one.
  test('stays off when the risk page is left, and can be started again', async () => {
    await startAsNewMember()
    await press('Fixed Amount')
    await press('Start Saving')
    await host.answer()
    await host.leave()
    expect(requests(VERIFY)).toEqual([expect.objectContaining({ savingPlanType: 2, percent: 0, fixedAmount: 20000 })])
    expect(screen.queryByText('Spend & Save Activated!')).toBeNull()
    await press('Start Saving')
    await expect.poll(() => host.showing?.kind).toBe('pin')
  })

  // One value is just below its range and one just above. The empty list of host pages shows that
  // the limits are checked before the member is asked for a PIN.
  test.each([
    ['Percentage of Spend', 'Percentage', '4', 'Please enter percent between 5% - 100%'],
    ['Fixed Amount', 'Amount', '1050', 'Please enter amount between ₦50 - ₦1000'],
  ])('is not sent out of range: %s', async (plan, field, value, toast) => {
    await startAsNewMember()
    await press(plan)
    type(field, value)
    await press('Start Saving')
    expect(host.toasts).toEqual([toast])
    expect(host.pages).toEqual([])
  })

  // The reason must stay until it is read, so no toast may appear beside the dialog.
  test.each([
    ['refused', 'Unable to Turn On'],
    ['bankRefuses', /could not be opened/],
  ])('tells of a refusal in a dialog: %s', async (example, text) => {
    await startAsNewMember(example)
    await press('Start Saving')
    await host.answer()
    await screen.findByText(text)
    expect(host.toasts).toEqual([])
  })
})

// The reply is lost, so the plan may be on by now. Offering Turn On again would claim that it is
// off; the page offers Retry instead.
test('a plan does not read as off while nobody knows whether it was turned on', async () => {
  await openPage('SpendSaveHome', {}, { example: 'turnedOff' })
  await press('Turn On')
  await expect.poll(() => host.showing).toBeTruthy()
  network.mode = 'lost'
  await host.answer()
  await screen.findByText('Retry')
  expect(screen.queryByText('Turn On')).toBeNull()
  expect(host.toasts).toEqual(['Network error, please try again.'])
})

test('a plan that a second try turns on is heard of, also while the page is read again', async () => {
  await openPage('SpendSaveHome', {}, { example: 'turnedOff' })
  // A reply that is held back until `answer` is called, so that the test decides when the second
  // try succeeds.
  const done = later(ok())
  server.use(
    post(VERIFY, () => fail('1', 'Not now')),
    get(CONFIG, later(ok({ configSwitch: 0 })).reply),
  )
  await press('Turn On')
  await host.answer()
  await expect.poll(() => host.toasts).toEqual(['Not now'])
  server.use(post(VERIFY, done.reply))
  await press('Turn On')
  await host.answer()
  // Once the button is gone the second try is under way, and its reply can be released.
  await expect.poll(() => screen.queryByText('Turn On')).toBeNull()
  await act(async () => done.answer())
  await screen.findByText('Spend & Save Activated!')
})

test('the balance is that of today after a night in the background, and stays hidden after a look at the withdrawal', async () => {
  await openPage('SpendSaveHome')
  // Taken from the ledger rather than written out, so the test holds for any starting balance.
  const former = balanceOf('spendSave')
  await screen.findByText(amountFmt(former))
  await host.show('another app')
  // Booked while the app is in the background, so the page can learn of it just by reading again
  // on its return. The amount is in minor units: 1234 adds ₦12.34.
  placeOrder({ kind: 'interest', transType: 'x', title: 'Interest', to: 'spendSave', amount: 1234 }, 'successful')
  await host.show('this app')
  const balance = await screen.findByText(amountFmt(former + 1234))
  fireEvent.click(screen.getByLabelText('Hide amounts'))
  expect(balance.textContent).toBe('****')
  await press('Withdraw')
  await screen.findByLabelText('Amount to withdraw')
  await host.back()
  // The label offers to show the amounts, which means that they are still hidden.
  await screen.findByLabelText('Show amounts')
})

test('a refused read is told, and can be tried again', async () => {
  server.use(get('/api/finance-saving-product/v1/spendSave/config/get', () => fail('1', 'No')))
  await openPage('SpendSaveHome')
  await screen.findByText('Retry')
  expect(host.toasts).toEqual(['Spend save error, please try again.'])
  // Removes the refusal, so that Retry reaches the usual handler. The toast above has the page's
  // own wording, not the "No" of the server.
  server.resetHandlers()
  await press('Retry')
  await screen.findByText('Save 10% after each payment')
})

describe('the settings', () => {
  // Waits for Change Plan, so that the presses that follow act on the settings and not on the main
  // page.
  async function openSettings() {
    await openPage('SpendSaveHome')
    await press('Activated')
    await screen.findByText('Change Plan')
  }

  test('hand a new source and then a new plan to the main page', async () => {
    await openSettings()
    await press('Funding Source')
    await press('Tillora Only')
    await press('Confirm')
    await screen.findByText('Save successfully')
    // Both sheets have a Confirm button. The first must be gone, or the next press could hit the
    // wrong one.
    await expect.poll(() => screen.queryByText('Confirm')).toBeNull()

    await press('Change Plan')
    await press('Set Amount')
    type('Amount', '1050')
    await press('Confirm')
    // 1050 is refused while the sheet stays open, so the amount can be corrected in place.
    expect(host.toasts).toEqual(['Amount should be below ₦1000'])
    type('Amount', '1000')
    await press('Confirm')
    await host.answer()
    await screen.findByText('Save ₦1,000 after each payment')
    // The typed ₦1000 is sent as 100000 minor units. The single entry also shows that neither the
    // change of source nor the refused amount reached this path.
    expect(requests(VERIFY)).toMatchObject([{ operateType: 2, savingPlanType: 2, fixedAmount: 100000, percent: 0 }])
    expect(screen.getByText('Tillora Only')).toBeTruthy()
  })

  // Turning off takes one answer of the host, turning on takes two. The request to turn off still
  // carries the 10% of the old plan, while the plan that is turned on again starts at 20%.
  test('turn the plan off, and the main page turns it on again', async () => {
    await openSettings()
    await press('Turn Off Spend & Save')
    await press('Turn Off')
    await host.answer()
    await press('Turn On')
    await host.answer()
    await host.answer()
    await press('Start')
    await screen.findByText('Save 20% after each payment')
    expect(requests(VERIFY)).toMatchObject([
      { operateType: 3, percent: 10 },
      { operateType: 1, percent: 20 },
    ])
  })

  test('a plan that was turned off stays off when the main page cannot load again', async () => {
    await openSettings()
    await press('Turn Off Spend & Save')
    await press('Turn Off')
    await host.answer()
    await screen.findByText('Turn On')
    await press('Withdraw')
    // The count must rise after the return, which proves that the page did try to load. The failed
    // read then has to leave the known state alone and show no toast.
    const before = requests(CONFIG).length
    network.mode = 'offline'
    await host.back()
    await expect.poll(() => requests(CONFIG).length).toBeGreaterThan(before)
    await screen.findByText('Turn On')
    expect(host.toasts).toEqual([])
  })

  // The server has turned the plan off, but the reply is lost. The settings must not go on showing
  // the old plan; after Retry they show what the server holds.
  test('show no plan while nobody knows whether it was changed', async () => {
    await openSettings()
    await press('Turn Off Spend & Save')
    await press('Turn Off')
    await expect.poll(() => host.showing).toBeTruthy()
    network.mode = 'lost'
    await host.answer()
    await screen.findByText('Retry')
    network.mode = 'normal'
    await press('Retry')
    await screen.findByText('Turn On')
  })

  test('keep the source when its change fails', async () => {
    await openSettings()
    network.mode = 'refuse'
    await press('Funding Source')
    await press('Tillora Only')
    await press('Confirm')
    await screen.findByText('Activation Failed')
    // The text must vanish both from the sheet and from the row, where it would mean that the
    // failed change had been kept.
    await expect.poll(() => screen.queryByText('Tillora Only')).toBeNull()
  })

  test('show the state that a change without a reply has set', async () => {
    await openSettings()
    await press('Lagos')
    await expect.poll(() => host.showing).toBeTruthy()
    network.mode = 'lost'
    await host.answer('Kano')
    // Found before the network is normal again, so the row has really lost its value and does not
    // just wait for a read.
    const retry = await screen.findByText('Retry')
    network.mode = 'normal'
    fireEvent.click(retry)
    await screen.findByText('Kano')
  })

  // The second press opens the picker from the list that is already held. Leaving it must send no
  // change, so there is one request for the states and one update.
  test('read the states once', async () => {
    await openSettings()
    await press('Lagos')
    await host.answer('Kano')
    await press('Kano')
    await host.leave()
    expect(requests('/api/finance-saving-product/cash/saving/stateInfo')).toHaveLength(1)
    expect(requests('/api/velto-service/v1/financialAccount/updateStateInfo')).toEqual([
      { cid: 'SS256621090418', stateName: 'Kano', stateCode: 'KN' },
    ])
  })
})

// The first step goes from 60 to 10, below the minimum of 50. That disables the button, so the
// second press reports nothing. "1a" is refused without a report, and the empty text counts as 0,
// which leaves 10 and 0.
test('a step may leave the range, and letters are refused', () => {
  const reported: number[] = []
  renderInKit(<AllowEdit value={60} step={50} onChange={value => reported.push(value)} />)
  fireEvent.click(screen.getByText('-'))
  fireEvent.click(screen.getByText('-'))
  expect(screen.getByText('Amount should be above ₦50')).toBeTruthy()
  type('Amount', '1a')
  type('Amount', '')
  expect(reported).toEqual([10, 0])
})
