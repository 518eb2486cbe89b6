/*
 * Builds both models through `init` and checks first what their derived fields hold for a missing
 * and for a paid-out record, then which controls act by themselves and which report to the page's
 * callback.
 */
import { expect, test, vi } from 'vitest'
import { host } from '../../../../simulator/testing'
import { PublicUIModel, UIModel } from './UIModel'

test('a model without a record is empty, and a public target says when it was paid out', () => {
  expect(UIModel.init(undefined)).toMatchObject({
    isValidData: false,
    targetName: '',
    isShowInterest: true,
    targetSchedule: -1,
    proccess_desc: undefined,
  })
  // The month of a `Date` counts from 0, so 2 is March. Schedule 1 selects the on-track line, and
  // status 4 counts as paid out, for which the public model shows its own line instead.
  const ended = { status: 4, targetSchedule: 1, breakDate: new Date(2026, 2, 5).getTime(), interestSwitchStatus: 1 }
  expect(UIModel.init(ended)).toMatchObject({ isShowInterest: false, proccess_desc: [{ str: /on track/ }] })
  expect(PublicUIModel.init(ended).proccess_desc?.[0]?.str).toBe('Funds were paid into your Tillora on 05 Mar 2026')
})

test('the break navigates by itself, all other controls tell the page', () => {
  const navigate = vi.fn()
  const onModelAction = vi.fn()
  const target = UIModel.init({ tsId: 'T', status: 1, isShowBreak: '1', isShowCancel: 0 }, { navigate }, onModelAction)
  for (const { onAction } of [target.btn_info, ...target.handle_btns]) onAction()
  expect(onModelAction.mock.calls.map(([name]) => name)).toEqual(['deposit', 'Settings', 'Lock'])
  expect(navigate.mock.calls).toEqual([['TargetSavingTargetBreak', { tsId: 'T' }]])
  expect([0, 11, 22, 32].map(target.obtainDayInMonth)).toEqual(['', '11th', '22nd', ''])
  expect(host.events).toHaveLength(1)
})
