/*
 * Sends loan requests through the real request, flag and SDK modules to a simulated host and
 * back-end, and checks which road each takes, what the caller gets and what the user sees.
 * `loanBank.protocol` and the host's version decide the road, and a `vod/VODNetworking` command is
 * the sign that the bank was asked. Flags are cached per member, so a test that closes the gate
 * halfway has to force a refresh before its next request.
 */
import { act, screen } from '@testing-library/react'
import { wait } from 'app/utils'
import { byItself } from 'app/utils/interaction/byItself'
import { Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { loanBank } from '../../../../simulator/backend/loans/bank'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, renderInKit, requests, server } from '../../../../simulator/testing'
import { queryPhoneNumValid } from '../api/applicationService'
import { preVerifyRequest } from '../api/merchantService'
import { getLoanHomeRnScreenAsync, isLoanBankAuthEnabledAsync } from './flags'
import { businessLoanRequest, type LoanRequestConfig, loanRequest, toVodBusinessLoanPath } from './request'
import { setBankTokenFailHandler } from './sdk'

/**
 * Neither the path nor the data marks this as phone financing, so `useMobileInstallmentDomain`
 * alone can make it so.
 */
const PLAN = { url: '/api/velto-service/plan', method: 'post', data: { amount: 5 } } as const

const sentToBank = () => host.commandsSent('vod/VODNetworking') as { method: string; path: string; body: string }[]

/** Sets the reply of the bank's SDK to every request. */
const bankAnswers = (answer: () => unknown) => {
  // The function runs for each request, so it may also return a promise that the test settles
  // later.
  host.commands['vod/VODNetworking'] = answer
}

/**
 * `newVersionEnabled` stays true here because the gate's flags are not derived from it: with the
 * other three off, everything is off.
 */
const off = { rnEnabled: false, rnNewEnabled: false, newVersionEnabled: true, useNewDomain: false }

// The version counts only for ordinary loans: 7.17.9 is below the required 71800 and goes direct,
// yet its loan home is still "LoanHome". Phone financing follows `useNewDomain` alone, so it
// reaches the bank even on 7.17.9, and on 7.32.0 it goes direct although the gate is open for
// loans.
test.each([
  // version, flags, hire purchase, through the bank, the loan home
  ['7.17.9', { ...off, rnEnabled: true }, false, false, 'LoanHome'],
  ['7.18.0', { ...off, rnEnabled: true }, false, true, 'LoanHome'],
  ['7.18.0', { ...off, rnNewEnabled: true }, false, true, 'LoanTabHome'],
  ['7.32.0', off, false, false, undefined],
  ['7.32.0', { ...off, useNewDomain: true }, false, false, undefined],
  ['7.17.9', { ...off, useNewDomain: true }, true, true, undefined],
  ['7.32.0', { ...off, rnNewEnabled: true }, true, false, 'LoanTabHome'],
])(
  'version %s with %o, phone financing %s: through the bank %s',
  async (version, protocol, financing, viaBank, home) => {
    // Echoing the body lets one assertion on the reply hold for both roads.
    server.use(post('/api/velto-service/plan', ({ body }) => ok(body)))
    host.facts.version = version
    loanBank.protocol = protocol

    await expect(loanRequest({ ...PLAN, useMobileInstallmentDomain: financing })).resolves.toMatchObject({
      data: { amount: 5 },
    })
    expect(sentToBank()).toEqual(
      viaBank ? [{ key: 'request', method: 'post', path: PLAN.url, body: '{"amount":5}' }] : [],
    )
    // Reads the flags that the request above has cached, without a refresh.
    expect(await getLoanHomeRnScreenAsync()).toBe(home)
  },
)

test('many questions at once ask for the flags once, and another member gets flags of their own', async () => {
  const asked = vi.fn()
  server.use(
    get('/api/velto-service/mainLoan/querySignedProtocol', ({ headers }) => {
      const member = headers.get('memberId')
      asked(member)
      return ok({ rnEnabled: member !== '2' })
    }),
  )
  // Both calls share one load, so `asked` is called once for them.
  expect(await Promise.all([isLoanBankAuthEnabledAsync(), isLoanBankAuthEnabledAsync()])).toEqual([true, true])
  // The cached flags carry the first member's id, so they do not match and a second load starts.
  host.facts.user = { memberId: 2 }
  expect(await isLoanBankAuthEnabledAsync()).toBe(false)
  expect(asked.mock.calls).toEqual([['256621090418'], ['2']])
})

test('flags without an answer hold a loan request back, and a refusal closes the gate this once', async () => {
  server.use(post('/api/velto-service/plan', () => ok('plan')))
  // Both codes must count as "no answer": only then does `load` throw, and the request fails with
  // the code of the flags query instead of guessing a road.
  for (const code of ['SYS_0500', 'CFRONT_000002']) {
    server.use(get('/api/velto-service/mainLoan/querySignedProtocol', () => fail(code, 'Busy')))
    await expect(loanRequest({ ...PLAN, alwaysSettles: true })).rejects.toMatchObject({ respCode: code })
  }
  // A refusal gives "all off" but leaves the cache empty.
  server.use(get('/api/velto-service/mainLoan/querySignedProtocol', () => fail('VL000100', 'Not for you')))
  expect(await isLoanBankAuthEnabledAsync()).toBe(false)
  expect([requests(PLAN.url), host.toasts]).toEqual([[], []])

  // This also drops the handler for the plan, which is why it is registered again. The request
  // then reaches the bank only because the refusal was not cached.
  server.resetHandlers()
  server.use(post('/api/velto-service/plan', () => ok('plan')))
  await loanRequest(PLAN)
  expect(sentToBank()).toHaveLength(1)
})

test('a request of a signed-out user brings up the sign-in once', async () => {
  host.facts.user = undefined
  // Without a member the flags are "all off" and no query is sent for them, so the sign-in comes
  // from the loan request alone and opens once.
  await expect(loanRequest(PLAN)).rejects.toThrow('Nobody is signed in')
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

test('in an ended session a press leads to the sign-in, and what a screen reads on the return from there does not', async () => {
  server.use(get('/api/velto-service/mainLoan/querySignedProtocol', () => fail('CFRONT_000002')))
  // `alwaysSettles` lets `await read()` finish even while the host shows its sign-in. Flags that
  // failed to load are not cached, so each read asks for them again.
  const read = () => loanRequest({ ...PLAN, alwaysSettles: true }).catch(() => {})
  await read()
  await byItself(read)
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
  // What is asked at once would follow from the failure.
  await wait(1100)
  await read()
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(2)
})

// `askBank` wraps whatever has no `respCode` in a success envelope. It parses nothing itself, so
// the JSON text in the second row must arrive from the bridge as an object. An empty `respCode`
// counts as success here.
test.each([
  ['a list', [{ id: 1 }], { respCode: '00000000', data: [{ id: 1 }] }],
  ['a record as JSON text', '{"respCode":"","data":3}', { respCode: '', data: 3 }],
  ['a word', 'done', { respCode: '00000000', data: 'done' }],
])('the bank answers %s', async (_, answer, reply) => {
  bankAnswers(() => answer)
  expect(await loanRequest(PLAN)).toEqual(reply)
})

// 50100060 and VB000129 are left to the screens, so no toast appears; the similar 50100062 is not
// among them. The request rejects in every row, toast or not.
test.each([
  ['LOAN_1', {}, ['No']],
  ['LOAN_1', { hideErrorToast: true }, []],
  ['50100060', {}, []],
  ['VB000129', {}, []],
  ['50100062', {}, ['No']],
])('the bank refuses with %s (%o): the user reads %o', async (respCode, flags, toasts) => {
  bankAnswers(() => fail(respCode, 'No'))
  await expect(loanRequest({ ...PLAN, ...flags })).rejects.toMatchObject({ respCode, respMsg: 'No' })
  expect(host.toasts).toEqual(toasts)
})

// Conversion goes by field as well as by content: `jumpType` and `birthday` hold digits but stay
// texts. The blank `term` matters because `Number(' ')` is 0.
test('codes and figures that come as texts are numbers, on either road; what only looks like one stays a text', async () => {
  const sent = {
    accountType: '7',
    list: [{ unpaidPenalty: '1.5', cardNo: '62', jumpType: '0' }],
    birthday: '19940307',
    term: ' ',
  }
  const read = {
    accountType: 7,
    list: [{ unpaidPenalty: 1.5, cardNo: '62', jumpType: '0' }],
    birthday: '19940307',
    term: ' ',
  }
  server.use(post('/api/velto-service/plan', () => ok(sent)))
  expect(await loanRequest(PLAN)).toMatchObject({ data: read })
  loanBank.protocol = off
  // The first request has cached an open gate. Without the forced refresh the second would go
  // through the bank too, and the direct road would stay untested.
  await isLoanBankAuthEnabledAsync(true)
  expect(await loanRequest(PLAN)).toMatchObject({ data: read })
})

test('an expired bank token is renewed, and the request sent once more', async () => {
  server.use(post('/api/velto-service/plan', () => ok('plan')))
  loanBank.hasExpired = true
  expect(await loanRequest(PLAN)).toMatchObject({ data: 'plan' })
  // One request is answered as expired and one follows the renewal. The SDK layer returns the
  // second answer as it is, so there is no third attempt.
  expect(sentToBank()).toHaveLength(2)
})

test('a lost bank token goes to the last screen that can answer for it; without one the caller is told', async () => {
  // The renewal fails as well, so the reason itself reaches `askBank`, which rejects with it.
  Object.assign(loanBank, { hasExpired: true, tokenFail: 'BusFail' })
  await expect(loanRequest(PLAN)).rejects.toEqual({ tokenFail: 'BusFail' })

  const [lower, upper, settled] = [vi.fn(), vi.fn(), vi.fn()]
  const removeLower = setBankTokenFailHandler(lower)
  const removeUpper = setBankTokenFailHandler(upper)
  // Not awaited, because the promise stays pending once a screen has taken over.
  void loanRequest(PLAN).then(settled, settled)
  await vi.waitFor(() => expect(upper).toHaveBeenCalledWith('BusFail'))
  removeUpper()
  void businessLoanRequest(PLAN).then(settled, settled)
  // One call in total shows that the first failure went to `upper` alone, and that business
  // requests use the same handlers.
  await vi.waitFor(() => expect(lower).toHaveBeenCalledTimes(1))
  removeLower()
  await expect(loanRequest(PLAN)).rejects.toEqual({ tokenFail: 'BusFail' })
  // Checked last, after a later request has settled, so the two pending ones had time to settle
  // wrongly.
  expect(settled).not.toHaveBeenCalled()
})

test('the loader is gone before the caller hears of a time-out', async () => {
  renderInKit(<Text>Loan</Text>)
  let answer = () => {}
  bankAnswers(
    () =>
      new Promise((_, reject) => {
        // Holds the reply back until the test calls `answer`, so that the loader can be seen
        // first.
        answer = () => reject({ code: 1, message: 'timeout of 60000ms exceeded' })
      }),
  )
  const request = loanRequest({ ...PLAN, useLoading: true } as LoanRequestConfig)
  const seen = request.catch(error => error.respMsg)
  expect(await screen.findByRole('progressbar')).toBeTruthy()
  await act(async () => answer())
  expect(await seen).toBe('The request is being processed. Please wait for a while and try it again.')
  expect(screen.queryByRole('progressbar')).toBeNull()
})

// The segment must end at a slash, a query, a hash or the end of the path, so
// "business-bff-products" stays. Only the first match is replaced, as the first row shows.
test.each([
  ['/api/business-bff-product/a/business-bff-product/b', '/api/sme-bff-product/a/business-bff-product/b'],
  ['/api/business-bff-product', '/api/sme-bff-product'],
  ['/api/business-bff-product?a=1', '/api/sme-bff-product?a=1'],
  ['/api/business-bff-products/a', '/api/business-bff-products/a'],
  ['/api/velto-service/cfront/user/info/queryBusinessInfo', '/api/velto-service/cfront/user/info/queryBusinessInfo'],
])('business path %s', (path, sent) => {
  expect(toVodBusinessLoanPath(path)).toBe(sent)
})

// The echoed body shows what was sent. On the bank's road `addBlackBox` adds `blackBox`, and the
// `isBlackBox` mark stays in the body on both.
test('business requests carry the black box, on either road', async () => {
  const body = { product: 'KOVALO_BUSINESS_LOAN', channelEnum: 'HOME', isBlackBox: true }
  server.use(post('/api/sme-bff-product/merchant/loan/route/preCheck', asked => ok(asked.body)))
  const viaBank = await preVerifyRequest(body)
  loanBank.protocol = off
  await isLoanBankAuthEnabledAsync(true)
  const direct = await preVerifyRequest(body)
  expect(sentToBank()).toHaveLength(1)
  for (const { data } of [viaBank, direct]) expect(data).toEqual({ blackBox: expect.any(String), ...body })
})

// Unlike `loanRequest`, a business request rejects an empty `respCode`. The CBN dialog gets the
// path and the check's details as JSON text.
test('the bank answers a business request: the rules of the app hold', async () => {
  bankAnswers(() => ({ respCode: '', data: 3 }))
  await expect(businessLoanRequest(PLAN)).rejects.toMatchObject({ respCode: '' })
  bankAnswers(() => fail('CFRONT_000019', '', { validationCheckResp: { step: 'BVN' } }))
  await expect(businessLoanRequest(PLAN)).rejects.toMatchObject({ respCode: 'CFRONT_000019' })
  expect(host.calls('navigateToCBNDialog')).toEqual([[PLAN.url, '{"step":"BVN"}']])
})

test('a phone number stays one value of the query, on either road', async () => {
  server.use(get('/api/pay-route/mmo/name/queryNetwork', ({ query }) => ok(query)))
  // Unescaped, "&" would cut the number off and start a parameter `all`, and "+" would be read as
  // a space.
  const phone = '+234 803&all=1'
  expect(await queryPhoneNumValid(phone)).toMatchObject({ data: { phone } })
  loanBank.protocol = off
  await isLoanBankAuthEnabledAsync(true)
  expect(await queryPhoneNumValid(phone)).toMatchObject({ data: { phone } })
})
