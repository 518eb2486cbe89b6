/*
 * Presses the start of a loan application against the simulated back-end, and checks which
 * application it asks for, what it opens or submits, and what is still known after a failure.
 * `openStart` mounts the route hook and returns the press; `asked` lists the application ids that
 * the recorded starts carried. What one start learns outlives its hook, so tests press again or
 * mount anew to see what was remembered, and each test begins with a reset. Handlers added within
 * a test take precedence over the simulator's own.
 */
import { renderHook } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { HttpResponse, http } from 'msw'
import { beforeEach, expect, test, vi } from 'vitest'
import { approvedAccount } from '../../../../simulator/backend/businessLoan/account'
import { awaitDecision, decide } from '../../../../simulator/backend/businessLoan/decisions'
import { APPLY_ID } from '../../../../simulator/backend/businessLoan/merchant'
import { applicationOf, applications, listedNode } from '../../../../simulator/backend/businessLoan/nodes'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../simulator/testing'
import { requestNodeConfirm } from './requests'
import { useBusinessLoanRoute } from './start'
import { resetBusinessLoanRoute } from './testing'

const START = '/api/sme-bff-product/merchant/loan/route/initApply'
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'
const SUBMIT = '/api/sme-bff-product/merchant/loan/route/submit'
const PROGRESS = '/api/sme-bff-product/merchant/loan/queryProgressPageInfo'
const DETAIL = '/api/sme-bff-product/merchant/loan/route/detail'
const RECORDS = '/api/sme-bff-product/merchant/loan/route/page'

const STEP = { path: listedNode('microMerchantInfo').nodePath }

beforeEach(async () => {
  await resetBusinessLoanRoute()
  // One step is enough to tell an application with work left from a finished one, for which tests
  // empty this list.
  applications.nodeIds = ['microMerchantInfo']
})

/** The reply to a start names no next path: the back-end wants the device report first. */
const withoutPath = post(START, () => {
  // Read when the request arrives, so a test may change the steps after installing the handler.
  const steps = (applications.nodeIds ?? []).map(nodeId => listedNode(nodeId))
  return ok({ applyId: APPLY_ID, routeInfoList: [{ nodeId: 'deviceInfo', nodeType: 'SYSTEM_SUBMIT' }, ...steps] })
})

/** Returns a function that presses a start button. It resolves with what has happened since the first press. */
function openStart(applyId?: string) {
  const navigate = vi.fn()
  // Mounted once per `openStart`, so repeated presses share a hook, while a second `openStart`
  // stands for another page.
  const { result } = renderHook(useBusinessLoanRoute)
  const navigation = { navigate } as unknown as Navigation
  const body = { product: 'KOVALO_BUSINESS_LOAN', channelEnum: 'INCREASE_AMOUNT', applyId, navigation }
  return async () => {
    // An error resolves this promise instead of rejecting it, so a test can compare it as
    // `failure` beside the counts.
    const failure = await new Promise(resolve => {
      result.current
        .requestAndHandleRoute(body, async begin => {
          // If this rejects, the next line is skipped and the error arrives through the `catch`
          // below.
          const start = await begin()
          resolve(undefined)
          return start
        })
        .catch(resolve)
    })
    // `results` counts the navigation of this hook alone; the other two come from records that the
    // whole test shares.
    return {
      opened: host.commandsSent('page/open'),
      submits: requests(SUBMIT).length,
      results: navigate.mock.calls.length,
      failure,
    }
  }
}

/**
 * Device reports that fail or lead nowhere. They are functions so that a handler is installed when
 * called, on top of those already there.
 */
const REPORTS = {
  refused: () => server.use(post(CONFIRM, () => fail('50100001', 'Not now'))),
  // A network error: the app gets no answer at all, unlike a refusal, which has a code.
  lost: () => server.use(http.post(`*${CONFIRM}`, () => HttpResponse.error())),
  'not possible': () => Object.assign(host.commands, { 'businessLoan/getDeviceInfo': () => 'not a record' }),
  'without a next path': () => server.use(post(CONFIRM, () => ok({}))),
}

const FIRST_STEP = { opened: [STEP], submits: 0, results: 0 }
const RESULT = { opened: [], submits: 0, results: 1 }
const SUBMITTED = { opened: [], submits: 1, results: 1 }

/**
 * The outcome depends on the kind and the steps, not on the report. With no steps left, a new
 * application goes straight to the result, and a resumed one is submitted first.
 */
const OUTCOMES = [
  { kind: 'new', steps: 1, outcome: FIRST_STEP },
  { kind: 'new', steps: 0, outcome: RESULT },
  { kind: 'resumed', steps: 1, outcome: FIRST_STEP },
  { kind: 'resumed', steps: 0, outcome: SUBMITTED },
]
const reports = Object.keys(REPORTS) as (keyof typeof REPORTS)[]

// Four rows times four reports give 16 cases.
test.each(OUTCOMES.flatMap(row => reports.map(report => ({ ...row, report }))))(
  'a $kind application with $steps steps, whose device report is $report',
  async ({ kind, steps, outcome, report }) => {
    if (!steps) applications.nodeIds = []
    server.use(withoutPath)
    REPORTS[report]()
    expect(await openStart(kind === 'new' ? undefined : APPLY_ID)()).toMatchObject(outcome)
    // The merchant is told once of a report that was refused or lost. One that could not be made,
    // or brought no path, stays silent.
    expect(host.toasts).toHaveLength(report === 'refused' || report === 'lost' ? 1 : 0)
  },
)

/**
 * Fails a single request; the next one falls through to the handler beneath.
 */
const lostOnce = (path: string) => http.post(`*${path}`, () => HttpResponse.error(), { once: true })

/**
 * `undefined` stands for a start that named no application.
 */
const asked = () => requests(START).map(({ applyId }: { applyId?: string }) => applyId)

test.each([
  ['under review', () => awaitDecision(APPLY_ID)],
  ['approved', () => decide(APPLY_ID, 'approved')],
  ['rejected', () => decide(APPLY_ID, 'rejected')],
])('an application that was submitted elsewhere, and is %s, shows its result once', async (_, finish) => {
  server.use(withoutPath)
  const press = openStart()
  expect(await press()).toMatchObject(FIRST_STEP)
  finish()
  // Without a path in the reply, the start has to find out where the application stands.
  REPORTS['without a next path']()
  // The counts add up: `opened` still holds the page of the first press, and only the result is
  // new.
  expect(await press()).toMatchObject({ ...FIRST_STEP, results: 1 })
  await press()
  // The third start names no application, because showing the result has ended the second one.
  expect(asked()).toEqual([undefined, APPLY_ID, undefined])
})

test.each([
  ['was returned', () => decide(APPLY_ID, 'returned')],
  ['was returned to a merchant with credit', () => approvedAccount() && decide(APPLY_ID, 'returned')],
  [
    'has no result',
    () =>
      server.use(
        get(PROGRESS, () => ok()),
        post(DETAIL, () => ok()),
      ),
  ],
])('an application that %s opens its first step, and stays known', async (_, given) => {
  given()
  server.use(withoutPath)
  REPORTS['without a next path']()
  expect(await openStart(APPLY_ID)()).toMatchObject(FIRST_STEP)
  // A new hook without an id still asks for the same application, which shows that it was
  // remembered.
  await openStart()()
  expect(asked()).toEqual([APPLY_ID, APPLY_ID])
})

test('a start fails, and forgets nothing, if nobody says where an application stands that is not new', async () => {
  applications.nodeIds = []
  server.use(
    withoutPath,
    http.get(`*${PROGRESS}`, () => HttpResponse.error(), { once: true }),
    lostOnce(DETAIL),
  )
  const press = openStart()
  // A new application is not looked up, so both one-time failures are still waiting.
  expect(await press()).toMatchObject({ ...RESULT, failure: undefined })
  // Now the progress query fails, and so does the detail query that stands in for it. Treating the
  // unknown standing as open could submit the application twice.
  expect(await press()).toMatchObject({ ...RESULT, failure: expect.anything() })
  // Both failures are used up, so the application is found open and submitted. `results` is 2
  // because the first press counts as well.
  expect(await press()).toMatchObject({ ...SUBMITTED, results: 2 })
  expect(asked()).toEqual([undefined, APPLY_ID, APPLY_ID])
})

// Only a refusal settles the matter and lets the application go. After a lost reply, a busy
// service or an ended session, the next start asks for it again.
test.each([
  ['lost', () => HttpResponse.error(), APPLY_ID],
  ['answered by a busy service', () => HttpResponse.json(fail('SYS_0500')), APPLY_ID],
  ['answered by an ended session', () => HttpResponse.json(fail('CFRONT_000009')), APPLY_ID],
  ['refused', () => HttpResponse.json(fail('50100001', 'Not now')), undefined],
])('an application whose next start is %s: the start after it asks for %3$s', async (_, reply, next) => {
  const press = openStart()
  await press()
  server.use(
    http.post(`*${START}`, reply, { once: true }),
    post(RECORDS, () => ok()),
  )
  expect(await press()).toMatchObject({ failure: expect.anything() })
  await press()
  // Three presses but two entries: the start that was overridden is not among the recorded ones.
  expect(asked()).toEqual([undefined, next])
})

// 'BL8' is in both lists with status 1 and must not be taken up; only status 0 counts as begun.
test.each([
  ['the one that the back-end has begun', [{ applyId: 'BL9', applyStatus: 0 }], 'BL9'],
  ['the same, if the back-end knows no other', [], APPLY_ID],
])('after lost replies, a start asks for %s, from any page', async (_, underWay, next) => {
  server.use(
    lostOnce(START),
    lostOnce(RECORDS),
    lostOnce(START),
    post(RECORDS, () => ok({ list: [{ applyId: 'BL8', applyStatus: 1 }, ...underWay] })),
  )
  // Four presses on four hooks meet three lost replies, so a single start gets through to be
  // recorded.
  for (const applyId of [APPLY_ID, undefined, undefined, undefined]) await openStart(applyId)()
  expect(asked()).toEqual([next])
})

test.each([
  ['fails, the next start goes on with the other one', post(CONFIRM, () => fail('50100054')), undefined, 'BL9'],
  ['gets no reply, the next press asks for it again', lostOnce(START), APPLY_ID, APPLY_ID],
])('if one of two applications %s', async (_, reply, applyId, next) => {
  // Makes the second application known to the simulated back-end before it is started.
  applicationOf('BL9')
  await openStart('BL9')()
  server.use(reply)
  await openStart(APPLY_ID)()
  await openStart(applyId)()
  // Only the last start matters; the earlier ones merely set up the two applications.
  expect(asked().at(-1)).toBe(next)
})

test.each([
  ['the start', 1, START],
  ['the device report', 1, CONFIRM],
  ['the submission', 0, SUBMIT],
] as const)(
  'an application that has failed at %s is not started again, even if the page names it',
  async (_, steps, path) => {
    // Only an application without steps gets as far as the submission.
    if (!steps) applications.nodeIds = []
    // Within one `use` the first match wins, so a refusal of the start itself comes before
    // `withoutPath`.
    server.use(
      post(path, () => fail('50100054', 'We cannot offer you a loan at the moment.')),
      withoutPath,
    )
    const press = openStart(APPLY_ID)
    expect(await press()).toMatchObject({ opened: [], results: 0 })
    // Saved entries do not finish a step.
    await requestNodeConfirm({ applyId: APPLY_ID, nodeId: 'cac', isSkip: false, isFinalSubmit: false })
    await press()
    // The page still passes its id, yet the second start goes out without one. Saving entries in
    // between has not revived the failed application.
    expect(asked()).toEqual([APPLY_ID, undefined])
  },
)

test('the next step may stand beside the data of the reply to the device report', async () => {
  server.use(
    withoutPath,
    post(CONFIRM, () => ({ ...ok(), nodeConfirmResponse: { nextNodePath: STEP.path } })),
  )
  expect(await openStart(APPLY_ID)()).toMatchObject(FIRST_STEP)
})

test('an application is not submitted again if the reviewers have it, also if the reply itself is its record', async () => {
  applications.nodeIds = []
  // `applyInfo` stands beside `data` here. Status 0 is a real status that counts as handed in;
  // only a missing one falls back to not activated.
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
  // One toast, although the same error also reaches the caller.
  expect(host.toasts).toEqual([respMsg])
  // Removes the override, so the same hook now meets a back-end that accepts the submission.
  server.resetHandlers()
  expect(await press()).toMatchObject({ results: 1, failure: undefined })
})
