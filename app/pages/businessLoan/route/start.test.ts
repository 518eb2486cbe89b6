import { renderHook } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { HttpResponse, http } from 'msw'
import { beforeEach, expect, test, vi } from 'vitest'
import { APPLY_ID } from '../../../../simulator/backend/businessLoan/merchant'
import { applications, listedNode } from '../../../../simulator/backend/businessLoan/nodes'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../simulator/testing'
import { useBusinessLoanRoute } from './start'
import { resetBusinessLoanRoute } from './testing'

const START = '/api/sme-bff-product/merchant/loan/route/initApply'
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'
const SUBMIT = '/api/sme-bff-product/merchant/loan/route/submit'
const PROGRESS = '/api/sme-bff-product/merchant/loan/queryProgressPageInfo'

const STEP = { path: listedNode('microMerchantInfo').nodePath }

beforeEach(async () => {
  await resetBusinessLoanRoute()
  applications.nodeIds = ['microMerchantInfo']
})

/** The reply to a start names no next path: the back-end wants the device report first. */
const withoutPath = post(START, () => {
  const steps = (applications.nodeIds ?? []).map(nodeId => listedNode(nodeId))
  return ok({ applyId: APPLY_ID, routeInfoList: [{ nodeId: 'deviceInfo', nodeType: 'SYSTEM_SUBMIT' }, ...steps] })
})

/** Returns a function that presses a start button. It resolves with what has happened since the first press. */
function openStart(applyId?: string) {
  const navigate = vi.fn()
  const { result } = renderHook(useBusinessLoanRoute)
  const navigation = { navigate } as unknown as Navigation
  const body = { product: 'KOVALO_BUSINESS_LOAN', channelEnum: 'INCREASE_AMOUNT', applyId, navigation }
  return async () => {
    const failure = await new Promise(resolve => {
      result.current
        .requestAndHandleRoute(body, async begin => {
          const start = await begin()
          resolve(undefined)
          return start
        })
        .catch(resolve)
    })
    return {
      opened: host.commandsSent('page/open'),
      submits: requests(SUBMIT).length,
      results: navigate.mock.calls.length,
      failure,
    }
  }
}

const REPORTS = {
  refused: () => server.use(post(CONFIRM, () => fail('50100001', 'Not now'))),
  lost: () => server.use(http.post(`*${CONFIRM}`, () => HttpResponse.error())),
  'not possible': () => Object.assign(host.commands, { 'businessLoan/getDeviceInfo': () => 'not a record' }),
  'without a next path': () => server.use(post(CONFIRM, () => ok({}))),
}

const NOTHING = { opened: [], submits: 0, results: 0 }
const FIRST_STEP = { opened: [STEP], submits: 0, results: 0 }
const SUBMITTED = { opened: [], submits: 1, results: 1 }

test.each([
  ['new', 1, 'refused', FIRST_STEP],
  ['new', 1, 'lost', FIRST_STEP],
  ['new', 1, 'not possible', FIRST_STEP],
  ['new', 1, 'without a next path', FIRST_STEP],
  ['new', 0, 'refused', NOTHING],
  ['new', 0, 'without a next path', SUBMITTED],
  ['resumed', 1, 'refused', NOTHING],
  ['resumed', 1, 'lost', NOTHING],
  ['resumed', 1, 'not possible', NOTHING],
  ['resumed', 1, 'without a next path', SUBMITTED],
] as const)('a %s application with %i steps, whose device report is %s', async (kind, steps, report, expected) => {
  if (!steps) applications.nodeIds = []
  server.use(withoutPath)
  REPORTS[report]()
  const press = openStart(kind === 'new' ? undefined : APPLY_ID)
  expect(await press()).toMatchObject(expected)
  if (report !== 'refused' && report !== 'lost') return
  expect(host.toasts).toHaveLength(1)
  // It is resumed by now, and its steps are still to do.
  expect(await press()).toMatchObject({ ...expected, opened: [...expected.opened, ...expected.opened] })
  expect(host.toasts).toHaveLength(2)
})

test('after a failed device report, the next press sends it again, and opens the next step', async () => {
  server.use(
    withoutPath,
    http.post(`*${CONFIRM}`, () => HttpResponse.error(), { once: true }),
  )
  const press = openStart(APPLY_ID)
  expect(await press()).toMatchObject(NOTHING)
  expect(await press()).toMatchObject(FIRST_STEP)
})

test('the next step may stand beside the data of the reply to the device report', async () => {
  server.use(
    withoutPath,
    post(CONFIRM, () => ({ ...ok(), nodeConfirmResponse: { nextNodePath: STEP.path } })),
  )
  expect(await openStart(APPLY_ID)()).toMatchObject(FIRST_STEP)
})

test('an application is not submitted again if the reviewers have it, also if the reply itself is its record', async () => {
  applications.nodeIds = []
  server.use(get(PROGRESS, () => ({ ...ok(), applyInfo: { applyId: APPLY_ID, businessLoanStatus: 0 } })))
  expect(await openStart(APPLY_ID)()).toMatchObject({ submits: 0, results: 1 })
})

test.each([
  ['refused', () => post(SUBMIT, () => fail('50100001', 'Not now')), 'Not now'],
  ['lost', () => http.post(`*${SUBMIT}`, () => HttpResponse.error()), 'Submit Failed'],
  [
    'sent to a wrong path',
    () => http.post(`*${SUBMIT}`, () => new HttpResponse(null, { status: 404 })),
    'Submit Failed',
  ],
])('a submission that is %s at a start says so, and the next press repeats it', async (_, given, respMsg) => {
  applications.nodeIds = []
  server.use(given())
  const press = openStart(APPLY_ID)
  expect(await press()).toMatchObject({ results: 0, failure: { respMsg } })
  expect(host.toasts).toEqual([respMsg])
  server.resetHandlers()
  expect(await press()).toMatchObject({ results: 1, failure: undefined })
})
