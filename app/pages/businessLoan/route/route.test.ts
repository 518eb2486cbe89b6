import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../../../simulator/testing'
import { hasApplicationFailedModalShown, markApplicationFailedModalShown } from '../shared/dialogs'
import { resolveAutoConfig } from './frame/autoConfig'
import { useGetLocation } from './location'
import { extractNextNodePath, nodeHostLink } from './model'
import { useRouteStore } from './routeStore'
import { processSystemRouteNodes, useBusinessLoanRoute } from './start'
import { resetBusinessLoanRoute } from './testing'
import { getNodeNameByNodeId } from './tracking'

beforeEach(resetBusinessLoanRoute)
afterEach(() => vi.useRealTimers())

const store = useRouteStore.getState
const ESCAPED = encodeURIComponent(encodeURIComponent('app://next?a=1&b=2'))
const NODES = [
  { nodeId: 'check', nodeType: 'permission', routeName: 'CameraCheck', nodePath: `app://x?nextNodePath=${ESCAPED}` },
  { nodeId: 'cac', nodeType: 'USER_SUBMIT', routeName: 'CAC', nodePath: 'app://cac', isUsrConfirmNode: true },
  { nodeId: 'face', nodeType: 'USER_SUBMIT', routeName: 'Face', nodePath: 'app://face' },
] as const

test.each([
  ['check', 'app://next?a=1&b=2'],
  ['cac', nodeHostLink(NODES[2], 'A')],
  ['CAC', 'app://face'],
  ['undefined', nodeHostLink(NODES[1], 'A')],
  ['face', undefined],
])('after %s comes %s, also after a restart', async (id, path) => {
  store().setRouteNodeList('A', [...NODES])
  useRouteStore.setState({ routeCache: {} })
  await store().initializeStore()
  expect(store().getNextNodePath('A', id)).toBe(path)
})

test('a permission node asks for what its name says, and user nodes pass', async () => {
  store().setRouteNodeList('A', [...NODES])
  expect(await processSystemRouteNodes('A', { success: true })).toEqual({ processed: 3, failed: 0, total: 3 })
  expect(host.commandsSent('camera/requestPermission')).toHaveLength(1)
})

test('a position that never comes does not hold up the device report, nor does that open a page once the merchant has left', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true })
  const reply = vi.fn(() => new Promise(() => {}))
  host.commands['location/get'] = reply
  const { result, unmount } = renderHook(useBusinessLoanRoute)
  const start = result.current.requestAndHandleRoute({ product: 'KOVALO_BUSINESS_LOAN' })
  await act(() => vi.waitFor(() => expect(reply).toHaveBeenCalled(), 5000))
  unmount()
  await vi.advanceTimersByTimeAsync(10_000)
  const { applyId = '' } = await start
  expect(store().getRouteNodeList(applyId)).toContainEqual(
    expect.objectContaining({ nodeId: 'deviceInfo', status: 'completed' }),
  )
  expect(host.commandsSent('page/open')).toEqual([])
})

test('the rejection of a refused start carries what the pages need', async () => {
  const start = markApplicationFailedModalShown({ success: false, respCode: '50100054', respMsg: 'No' })
  const error = await processSystemRouteNodes('A', start).catch(e => e)
  expect(error).toMatchObject({ message: expect.stringMatching(/blocked/), respCode: '50100054', respMsg: 'No' })
  expect(hasApplicationFailedModalShown(error)).toBe(true)
})

test('a blank next path gives way to the next place that has one', () => {
  expect(extractNextNodePath({ nextNodePath: ' ', data: { nodeConfirmResponse: { nextNodePath: ' a ' } } })).toBe('a')
})

test.each([
  [() => ({ lat: '6.5N', lng: '3.3' }), { latitude: 6.5, longitude: 3.3 }],
  [() => ({ latitude: null, longitude: null }), { message: 'Invalid coordinates from bridge: non-finite' }],
  [() => new Promise(() => {}), { type: 'TIMEOUT' }],
])('the position is read, or its failure named: %#', async (answer, expected) => {
  vi.useFakeTimers()
  host.commands['location/get'] = answer
  const { result } = renderHook(useGetLocation)
  await act(async () => {
    const outcome = result.current.getCurrentLocation().catch(error => error)
    await vi.advanceTimersByTimeAsync(10_000)
    expect(await outcome).toMatchObject(expected)
  })
  expect(result.current.isLoading).toBe(false)
})

test.each([
  ['contactInfo', 'Contact2', 'BusinessLoanNodeContactsContact2'],
  ['contactInfo', 'Other', 'contactInfo'],
  ['CACVERIFICATION', 'Address', 'BusinessLoanNodeCAC'],
])('%s at %s is tracked as %s', (nodeId, step, name) => expect(getNodeNameByNodeId(nodeId, step)).toBe(name))

test.each([
  [{ pageMetadata: { topMsg: 'Node' }, validationStatus: { isValid: false, topMsg: 'Form' }, topMsg: 'Page' }, 'Node'],
  [{ validationStatus: { isValid: false, globalErrors: ['A', 'B'] }, topMsg: ' ' }, 'A; B'],
  [{ topMsg: 'Page', enableAutoConfig: false }, undefined],
])('the top error of %o is %s', (props, text) => {
  expect(resolveAutoConfig({ enableAutoConfig: true, ...props }).autoTopError).toBe(text)
})
