/*
 * Runs the hook that submits business information and its proofs against a simulated back-end, and
 * checks the results, toasts, requests and navigation that follow. `open` mounts the hook and
 * hands back `submit`, which runs one submission inside `act`, and `close`, which unmounts it. The
 * clock is fake because the hook's lock, its move and its clearing of fields wait on timers, and
 * `pass` moves that clock on. A test that needs a particular reply sets it with `server.use`
 * before it submits.
 */
import { act, renderHook, screen, waitFor } from '@testing-library/react'
import RNBridge, { type Navigation, onDeviceEvent } from 'app/bridge'
import { ThemeProvider } from 'design-kit'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../../simulator/testing'
import { type BusinessInformationApiInputs, useBusinessInformationApi } from './useBusinessInformationApi'

const SAVE = '/api/velto-service/cfront/user/info/saveOrUpdateBusinessInfo'
const CAC = '/api/sme-bff-product/merchant/loan/cacProofAuthenticate'
const PDF = '/api/sme-bff-product/merchant/loan/pdfProofAuthenticate'
const CONFIRM = '/api/cfront/yacard/route/confirm'
const certificate = { cacProof: 'cac.png', scene: 2 }
const statement = { pdfUrlList: ['statement.pdf'] }

const move = vi.spyOn(RNBridge, 'jump2NextRouter').mockImplementation(() => {})
/**
 * The async variant also lets promises settle between timers, and `act` applies the state updates
 * that they cause.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))

function open(inputs: BusinessInformationApiInputs = {}) {
  const hook = renderHook(() => useBusinessInformationApi({ applyId: 'BL1', routeId: 7, ...inputs }), {
    wrapper: ThemeProvider,
  })
  // Reads `hook.result.current` at the time of the call, so a later submission uses the functions
  // of the latest render.
  const submit = (work: (api: typeof hook.result.current) => Promise<boolean>) => act(() => work(hook.result.current))
  return { submit, close: hook.unmount }
}

beforeEach(() => {
  // The fake clock also follows real time, so the polling of `waitFor` goes on without calls to
  // `pass`.
  vi.useFakeTimers({ shouldAdvanceTime: true })
  // The spy is created once for the whole module, so calls from an earlier test would otherwise be
  // counted in the next one.
  move.mockClear()
  // The confirmation is refused by default, so the tests that expect a move also prove that it
  // doesn't depend on this request.
  server.use(post(CONFIRM, () => fail('CL000500', 'This step is not known')))
})
afterEach(() => void vi.useRealTimers())

test('a save that stays says so, and locks out the next one for a while', async () => {
  const { submit } = open()
  expect(await submit(api => api.saveBusinessInfo({}, { isFromSave: true }))).toBe(true)
  // Refused by the lock, which is held for 2000 ms after the reply to the first save.
  expect(await submit(api => api.saveBusinessInfo({}))).toBe(false)
  await pass(2000)
  expect(await submit(api => api.saveBusinessInfo({}))).toBe(true)
  // Two saves passed but there is one toast, as the second came without `isFromSave`.
  expect(host.toasts).toEqual(['Submitted Successfully'])
  expect(move).not.toHaveBeenCalled()
})

// Only a literal `false` counts as a failed save, so a reply without data passes.
test.each([
  [false, false],
  [undefined, true],
])('a save whose data is %s has passed: %s', async (data, passes) => {
  server.use(post(SAVE, () => ok(data)))
  expect(await open().submit(api => api.saveBusinessInfo({}))).toBe(passes)
  expect(!!screen.queryByText('Save failed, please try again.')).toBe(!passes)
})

test('after a success the route moves one step, whatever is submitted meanwhile', async () => {
  const { submit } = open()
  expect(await submit(api => api.submitCACProof(certificate))).toBe(true)
  // The lock for a certificate ends with its reply, so from here on it is the pending move that
  // refuses submissions.
  expect(await submit(api => api.submitCACProof(certificate))).toBe(false)
  expect(await submit(api => api.submitPDFProof(statement))).toBe(false)
  expect(await submit(api => api.saveBusinessInfo({}, { forceNavigate: true }))).toBe(false)
  await pass(2000)
  expect(move).toHaveBeenCalledOnce()
  await waitFor(() => expect(requests(CONFIRM)).toEqual([{ applyId: 'BL1', routeId: 7, event: 'NEXT' }]))
  // The refused submissions returned before sending anything: one certificate request, no
  // statement and no save.
  expect([CAC, PDF, SAVE].map(path => requests(path).length)).toEqual([1, 0, 0])
  expect(host.toasts).toEqual(['Submitted Successfully'])
})

test('closing the screen calls the move off', async () => {
  const { submit, close } = open()
  await submit(api => api.submitPDFProof(statement))
  await waitFor(() => expect(requests(CONFIRM)).toHaveLength(1))
  // The confirmation has already been sent, so what unmounting has to stop is the jump that waits
  // for 2000 ms.
  close()
  await pass(2000)
  expect(move).not.toHaveBeenCalled()
})

test('a mended application moves on to the screen that the caller names', async () => {
  const navigation = { replace: vi.fn() } as unknown as Navigation
  const options = { isFromSave: true, overrideNextRouteId: 'BusinessLoanPre', overrideNextRouteParams: { a: 1 } }
  // `isFromSave` leads to a move only together with `businessInformationErrors`; without the
  // objections this save would stay on the page.
  await open({ navigation, businessInformationErrors: 'Wrong name' }).submit(api => api.saveBusinessInfo({}, options))
  await waitFor(() => expect(requests(CONFIRM)).toHaveLength(1))
  await pass(2000)
  expect(navigation.replace).toHaveBeenCalledExactlyOnceWith('BusinessLoanPre', { a: 1 })
})

// The numbers are the fields and pickers that get cleared. Rows with 0 and 0 open the dialog but
// leave the form as it is.
test.each([
  ['50100039', 'State Validation Error', 7, 3],
  ['50100040', 'Local Government Area Validation Error', 5, 2],
  ['50100041', 'Business Information Error', 0, 0],
  ['50100053', 'Address Validation Error', 0, 0],
])('%s shows "%s" and clears what no longer holds', async (code, title, fields, pickers) => {
  server.use(post(SAVE, () => fail(code, 'Not there')))
  const [show, businessInfoUpdateFn, clearSelection] = [vi.fn(), vi.fn(), vi.fn()]
  // The three pickers share one mock, so its call count is the number of pickers cleared.
  const picker = { current: { clearSelection } }
  const { submit } = open({
    validationErrorDialogRef: { current: { show } },
    businessInfoUpdateFn,
    pickStateRef: picker,
    pickAreaRef: picker,
    pickLGARef: picker,
  })
  await submit(api => api.saveBusinessInfo({}))
  // Clearing starts 100 ms after the dialog opens, so the counts would still be 0 without this
  // step.
  await pass(100)
  expect(show).toHaveBeenCalledWith(title, 'Not there')
  expect([businessInfoUpdateFn.mock.calls.length, clearSelection.mock.calls.length]).toEqual([fields, pickers])
})

test('without a dialog a refused address goes out as events', async () => {
  server.use(post(SAVE, () => fail('50100040', 'Not there')))
  const heard = vi.fn()
  onTestFinished(onDeviceEvent('businessInfo:validationError', heard))
  onTestFinished(onDeviceEvent('businessInfo:addressValidationError', heard))
  await open().submit(api => api.saveBusinessInfo({}))
  // The two events carry the same text under different names, `msg` and `message`, and go out in
  // this order.
  expect(heard.mock.calls).toEqual([
    [{ code: '50100040', msg: 'Not there' }],
    [{ code: '50100040', message: 'Not there' }],
  ])
})

test('refused proofs reach their callbacks', async () => {
  server.use(
    post(CAC, () => ok({ ocrIsSuccess: false, authIsSuccess: false })),
    post(PDF, () => fail('PDF_FORMAT_INVALID', 'Not a statement')),
  )
  const [unreadable, unauthenticated, wrongFormat] = [vi.fn(), vi.fn(), vi.fn()]
  const { submit } = open()
  await submit(api => api.submitCACProof(certificate, unreadable, unauthenticated))
  await submit(api => api.submitPDFProof(statement, wrongFormat))
  // `[[]]` is one call without arguments and `[]` is no call. Legibility is checked first, so a
  // certificate that fails both checks reaches only the first callback.
  expect([unreadable, unauthenticated, wrongFormat].map(({ mock }) => mock.calls)).toEqual([
    [[]],
    [],
    [['Not a statement']],
  ])
})
