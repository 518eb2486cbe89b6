/*
 * Checks which path the store gives after a node, found by id or route name, after an id that was
 * never filled in, and after the last node. Each case empties the cache in memory and loads it
 * again, so the answer must come from what was saved.
 */
import { beforeEach, expect, test } from 'vitest'
import { nodeHostLink } from '../../route/model'
import { resetBusinessLoanRoute } from '../../route/testing'
import { useRouteStore } from './routeStore'

beforeEach(resetBusinessLoanRoute)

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
