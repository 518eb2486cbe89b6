/*
 * Checks the steps sheet when a host notice opens it, when a payload was queued before its host
 * existed, and when the landing's variant is drawn directly. Fake timers drive both the countdown
 * and the window for repeats.
 */
import { act, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { samples } from '../../../../../simulator/host/notices'
import { host, renderInKit } from '../../../../../simulator/testing'
import { resetBusinessLoanRoute } from '../testing'
import { BusinessLoanCreditApplicationModalHost as Host } from './BusinessLoanCreditApplicationModalHost'
import { dispatchBusinessLoanCreditApplicationModal, registerCreditAppCountdownCallback } from './channel'
import { ModalCreditApplication } from './sheets'

const NOTICE = 'NoticeShowCreditApplicationModal'
const payload = { ...samples[NOTICE]?.(), callbackKey: 'go' }
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time))
/**
 * Counts the tracked show events, which stand for openings of the sheet.
 */
const showings = () =>
  host.events.filter(({ name }) => name === 'BusinessLoanCreditIncreaseLimitPreparationShow').length

beforeEach(async () => {
  await resetBusinessLoanRoute()
  vi.useFakeTimers()
})
afterEach(() => vi.useRealTimers())

test.each([payload, { rn_key_params: JSON.stringify(payload) }])(
  'the notice lists the user steps, counts down and calls back once',
  async notice => {
    const callback = vi.fn()
    registerCreditAppCountdownCallback('go', callback)
    renderInKit(<Host />)
    await host.notify(NOTICE, notice)
    await pass(1000)
    expect(document.body.textContent).toMatch(/To apply for a loan.*Personal Information.*CAC Verification3S/)
    expect(screen.queryByText('Device Report')).toBeNull()
    await pass(3000)
    // By now 4000 ms have passed, so the same notice is accepted again. The sheet opens a second
    // time, but its callback was removed by the first run, hence one call and two showings.
    await host.notify(NOTICE, notice)
    await pass(4000)
    expect([callback.mock.calls.length, showings()]).toEqual([1, 2])
  },
)

test('a payload waits for its host, and a repeat within 1500 ms is dropped', async () => {
  expect(dispatchBusinessLoanCreditApplicationModal(payload)).toEqual({ delivered: false, queued: true })
  renderInKit(<Host />)
  await pass(1499)
  // Another `callbackKey` does not make it a new payload, so at 1499 ms it is still dropped.
  await host.notify(NOTICE, { ...payload, callbackKey: 'other' })
  expect(showings()).toBe(1)
  await pass(1)
  await host.notify(NOTICE, { ...payload, callbackKey: 'other' })
  // The first sheet is still open here. The new `callbackKey` changes the React key, so the sheet
  // mounts afresh and is tracked again.
  expect(showings()).toBe(2)
})

test("the landing's sheet closes before its end action, and stops when it is hidden", async () => {
  const calls: string[] = []
  const sheet = (visible: boolean) => (
    <ModalCreditApplication
      visible={visible}
      onClose={() => calls.push('close')}
      onCountdownEnd={() => calls.push('end')}
    />
  )
  const { rerender } = renderInKit(sheet(true))
  await pass(2000)
  rerender(sheet(false))
  await pass(5000)
  rerender(sheet(true))
  // Hiding the sheet at 2000 ms discarded that progress: the reopened sheet needs the full 4000
  // ms, so nothing has been called at 3999.
  await pass(3999)
  expect(calls).toEqual([])
  await pass(5000)
  // `visible` stays true after the end, yet each action runs once, because the timer stops at 0.
  expect(calls).toEqual(['close', 'end'])
})
