/*
 * Runs the credit flow against a simulated host and back-end and checks what reaches each of them:
 * the location, the consent, a missing device token and the filtered steps. The tests share one
 * manager, so its data is cleared after each of them. Time is faked, and the tests advance it by
 * hand to get past the waits of the flow.
 */
import { waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { credit } from '../../../../../simulator/backend/loans/credit'
import { ok, post } from '../../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../../simulator/testing'
import { CreditType } from '../../shared/constants'
import { CreditInfo, CreditManager } from '..'
import { CreditRouteSession } from '../route'

const manager = CreditManager.getInstance()
const start = (type: CreditType = CreditType.JoinDeBit) =>
  manager.startCredit(new CreditInfo(type, 'CASH_LOAN', 2, 'HOME', { current: null }))

beforeEach(() => {
  // Only these timers and the date are faked, so promises settle as usual. The fake clock also
  // moves along with real time.
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout', 'Date'] })
})
afterEach(() => {
  manager.clearData()
  vi.useRealTimers()
})

const LOCATION = '/api/cfront/cashLoan/syncLocationInfo'

// The values show the rules of normalizePair. '3.40' is read as a number and written back as
// '3.4'. '6,5' is not a number, so the whole pair is dropped, although 3 would do, and the host's
// own position is sent instead. In the second case the consent has no longitude, and the later
// notice brings both values.
test.each([
  { from: 'the consent', consent: { latitude: 6.5, longitude: '3.40' }, sent: ['6.5', '3.4'] },
  { from: 'a later notice', consent: { lat: 6.5 }, later: { lat: '6.6', lng: '3.5' }, sent: ['6.6', '3.5'] },
  { from: 'the host', consent: { latitude: '6,5', longitude: 3 }, sent: ['6.5964', '3.3421'] },
  { from: 'nowhere', consent: {}, hasNoLocation: true, sent: undefined },
])('the location of an application comes from $from', async ({ consent, later, hasNoLocation, sent }) => {
  // The host's own handler does nothing here, so the notice sent below is what answers the
  // consent.
  host.commands['credit/auth'] = () => null
  if (hasNoLocation) {
    host.commands['location/get'] = () => null
    // Silencing the command is not enough for this case: upload also accepts coordinates from the
    // device reply, so the simulated phone must have no position either.
    host.facts.location = {} as typeof host.facts.location
  }
  start()
  await host.notify('NoticeRNCreditAuth', consent)
  if (later) await host.notify('NoticeRNCreditLocationChange', later)
  await vi.advanceTimersByTimeAsync(2500)
  if (sent) {
    // The order matters: upload sends the location first, then the device, then the media counts.
    await waitFor(() => expect(credit.applications.at(-1)?.told).toEqual(['location', 'device', 'media']))
    expect(requests(LOCATION)).toMatchObject([{ latitude: sent[0], longitude: sent[1] }])
  } else {
    await waitFor(() =>
      expect(host.events).toContainEqual({
        name: 'event_creditHandlerError',
        record: expect.objectContaining({ errorMessage: expect.stringMatching(/Latitude or longitude is null$/) }),
      }),
    )
    // The missing location is noticed before the first send, so not even the device details may
    // arrive.
    expect(credit.applications.at(-1)?.told).toEqual([])
  }
})

// A refusal can come directly or as JSON text in rn_key_params, and as false, 0 or the text
// "false". The last case is JSON that breaks off: an answer that cannot be read must not pass as
// consent.
test.each([
  { success: false },
  { success: 0 },
  { rn_key_params: '{"success":false}' },
  { rn_key_params: '{"success":"false"}' },
  { rn_key_params: '{"success":fal' },
])('an application begins only with the consent of the applicant: %j', async refusal => {
  host.commands['credit/auth'] = () => null
  start(CreditType.OpenAccount)
  await host.notify('NoticeRNCreditAuth', refusal)
  await vi.advanceTimersByTimeAsync(2500)
  expect(host.events).toContainEqual(
    expect.objectContaining({ record: expect.objectContaining({ errorMessage: expect.stringMatching(/denied/) }) }),
  )
  expect(requests('/api/cfront/cashLoan/initApplyLog')).toEqual([])
})

test('a host that does not answer holds no application back for more than ten seconds', async () => {
  // This promise never settles, so only a time limit in the flow can end the wait.
  host.commands['faceDeviceToken/get'] = () => new Promise(() => {})
  start(CreditType.OpenAccount)
  await host.answer('Allow')
  await vi.advanceTimersByTimeAsync(9900)
  expect(credit.applications).toHaveLength(1)
  // 9900 ms and 200 ms make 10.1 seconds, just past the limit, so the request must now go out.
  await vi.advanceTimersByTimeAsync(200)
  await waitFor(() => expect(requests('/api/cfront/cashLoan/initApplyLog')).toHaveLength(1))
  expect(requests('/api/cfront/cashLoan/initApplyLog')[0]).not.toHaveProperty('deviceToken')
})

const step = (routeId: number, routeName: string, routePath = 'ya_bank_auth_router') => ({
  routeId,
  routeName,
  routePath,
})

// Only a real true skips the operator check. The text 'true' fails the strict comparison in
// filterWavecordNode, and the step stays.
test.each([true, 'true'])(
  'the layer leaves out the steps of the host, and the operator check when it may be skipped: %o',
  async skips => {
    // The path is the one that filterWavecordNode looks for when the platform is not iOS.
    const operator = step(4, 'Operator', '/credit_score/all_operate_wavecord_activity')
    // The text id and the null icon tell the two forms of a step apart: the session holds the id
    // as the number 5, while the host must get '5' and the null back.
    const bank = { ...step(5, 'Bank'), routeId: '5', iconUrlV2: null }
    server.use(
      post('/api/cfront/wavecord/skip', () => ok(skips)),
      post('/api/cfront/yacard/query/loanRoute', () =>
        ok({
          customerTag: 'NORMAL',
          routeInfoList: [
            { ...step(1, 'SYSTEM_PERMISSION'), routeId: '1', routePath: null },
            step(2, 'SYSTEM_PERMISSION'),
            step(3, 'Card', '/COREIMPL/BIND_NEW_BANK_ACCOUNT'),
            operator,
            bank,
          ],
        }),
      ),
    )
    start()
    await host.answer('Allow')
    const shown = () =>
      CreditRouteSession.getInstance()
        .getStepsSnapshot()
        .routeInfoList.map(({ routeId }) => routeId)
    // Step 1 goes as the permission step, which needs both the id 1 and the name, so step 2 with
    // the same name stays. Step 3 goes because card paths are compared without regard to case.
    // Step 4 depends on the skip reply.
    await waitFor(() => expect(shown()).toEqual(skips === true ? [2, 5] : [2, 4, 5]))
    // The host gets the steps as the back-end has sent them.
    const told = () => host.commandsSent('credit/creditManager') as { routeInfoList?: string }[]
    const steps = () => told().flatMap(({ routeInfoList }) => (routeInfoList ? JSON.parse(routeInfoList) : []))
    await waitFor(() => expect(steps().at(-1)).toEqual(bank))
  },
)
