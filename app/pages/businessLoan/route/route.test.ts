/*
 * Checks the smaller parts of the route through their functions and hooks, without opening a page:
 * system nodes, the reading of a position, the next path, analytics names and the top error. The
 * tests that wait for a time limit run on a fake clock and move it forward themselves.
 */
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../../../simulator/testing'
import { hasApplicationFailedModalShown, markApplicationFailedModalShown } from '../shared/dialogs'
import { resolveAutoConfig } from './frame/autoConfig'
import { useGetLocation } from './location'
import { extractNextNodePath } from './model'
import { getRouteNodeList, setRouteNodeList } from './routeCache'
import { processSystemRouteNodes, useBusinessLoanRoute } from './start'
import { resetBusinessLoanRoute } from './testing'
import { getNodeNameByNodeId } from './tracking'

beforeEach(resetBusinessLoanRoute)
// Runs after a failed test too, so a fake clock cannot stall the next one.
afterEach(() => vi.useRealTimers())

test('a permission node asks for what its name says, and user nodes pass', async () => {
  setRouteNodeList('A', [
    { nodeId: 'check', nodeType: 'permission', routeName: 'CameraCheck' },
    { nodeId: 'cac', nodeType: 'USER_SUBMIT', routeName: 'CAC' },
  ])
  // The user node counts as processed although nothing is asked for it, hence 2 of 2.
  expect(await processSystemRouteNodes('A', { success: true })).toEqual({ processed: 2, failed: 0, total: 2 })
  expect(host.commandsSent('camera/requestPermission')).toHaveLength(1)
})

test('a position that never comes does not hold up the device report, nor does that open a page once the merchant has left', async () => {
  // `shouldAdvanceTime` lets the fake clock run along with the real one, so the work before the
  // position request is not stuck. The jump of ten seconds below then ends the wait for the
  // position.
  vi.useFakeTimers({ shouldAdvanceTime: true })
  const reply = vi.fn(() => new Promise(() => {}))
  host.commands['location/get'] = reply
  const { result, unmount } = renderHook(useBusinessLoanRoute)
  const start = result.current.requestAndHandleRoute({ product: 'KOVALO_BUSINESS_LOAN' })
  await act(() => vi.waitFor(() => expect(reply).toHaveBeenCalled(), 5000))
  // Leaves while the position is still pending, so the rest of the start runs without its page.
  unmount()
  await vi.advanceTimersByTimeAsync(10_000)
  const { applyId = '' } = await start
  expect(getRouteNodeList(applyId)).toContainEqual(
    expect.objectContaining({ nodeId: 'deviceInfo', status: 'completed' }),
  )
  expect(host.commandsSent('page/open')).toEqual([])
})

test('the rejection of a refused start carries what the pages need', async () => {
  // The start is a result object but the caller gets an Error, so the code, the text and the mark
  // of the shown dialog must all be carried across. Without the mark, the dialog could open twice.
  const start = markApplicationFailedModalShown({ success: false, respCode: '50100054', respMsg: 'No' })
  const error = await processSystemRouteNodes('A', start).catch(e => e)
  expect(error).toMatchObject({ message: expect.stringMatching(/blocked/), respCode: '50100054', respMsg: 'No' })
  expect(hasApplicationFailedModalShown(error)).toBe(true)
})

test('a blank next path gives way to the next place that has one', () => {
  // The path is trimmed as well: ' a ' comes back as 'a'.
  expect(extractNextNodePath({ nextNodePath: ' ', data: { nodeConfirmResponse: { nextNodePath: ' a ' } } })).toBe('a')
})

// '6.5N' is read as 6.5. The null row matters because `Number(null)` is 0, which would pass as a
// real coordinate.
test.each([
  [() => ({ lat: '6.5N', lng: '3.3' }), { latitude: 6.5, longitude: 3.3 }],
  [() => ({ latitude: null, longitude: null }), { message: 'Invalid coordinates from bridge: non-finite' }],
  [() => new Promise(() => {}), { type: 'TIMEOUT' }],
])('the position is read, or its failure named: %#', async (answer, expected) => {
  vi.useFakeTimers()
  host.commands['location/get'] = answer
  const { result } = renderHook(useGetLocation)
  await act(async () => {
    // The rejection is caught before the clock moves, which makes it a plain value that the same
    // matcher can check.
    const outcome = result.current.getCurrentLocation().catch(error => error)
    await vi.advanceTimersByTimeAsync(10_000)
    expect(await outcome).toMatchObject(expected)
  })
  expect(result.current.isLoading).toBe(false)
})

// A step that has no name of its own leaves the node id, and 'CACVERIFICATION' gets its page's
// name without the step.
test.each([
  ['contactInfo', 'Contact2', 'BusinessLoanNodeContactsContact2'],
  ['contactInfo', 'Other', 'contactInfo'],
  ['CACVERIFICATION', 'Address', 'BusinessLoanNodeCAC'],
])('%s at %s is tracked as %s', (nodeId, step, name) => expect(getNodeNameByNodeId(nodeId, step)).toBe(name))

// The node's message wins over the form's and the page's, several form errors are joined with ';
// ', and a blank page message does not hide them.
test.each([
  [{ pageMetadata: { topMsg: 'Node' }, validationStatus: { isValid: false, topMsg: 'Form' }, topMsg: 'Page' }, 'Node'],
  [{ validationStatus: { isValid: false, globalErrors: ['A', 'B'] }, topMsg: ' ' }, 'A; B'],
  [{ topMsg: 'Page', enableAutoConfig: false }, undefined],
])('the top error of %o is %s', (props, text) => {
  // `props` is spread last, so the third row can switch the configuration off.
  expect(resolveAutoConfig({ enableAutoConfig: true, ...props }).autoTopError).toBe(text)
})
