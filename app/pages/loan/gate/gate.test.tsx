import { useNavigation, useRoute } from '@react-navigation/native'
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { type Navigation, runTimeRoute } from 'app/bridge'
import { routerMap, routes } from 'app/main/routes'
import { Text } from 'design-kit'
import { expect, test } from 'vitest'
import { loanBank } from '../../../../simulator/backend/loans/bank'
import { fail, get, post } from '../../../../simulator/backend/reply'
import { stage } from '../../../../simulator/host/stage'
import { host, openPage, requests, server } from '../../../../simulator/testing'
import { ensureLoanBankSilentAuth } from '../bank/authorization'
import { loanRequest } from '../bank/request'
import { useLoanBankEntryGate } from './useLoanBankEntryGate'

/** What a loan home that was held back hands to the gate's pages. */
const GATED = { triggerRouteName: 'LoanHome', scene: 'BANK_GATE', network: 1, homeSource: 'banner' }

/** A business-loan screen that tells whether it may load, and leads on to others. */
function Business({ bankGateReady }: { bankGateReady?: boolean }) {
  const navigation = useNavigation<Navigation>()
  return (
    <>
      <Text>Business, ready: {String(bankGateReady)}</Text>
      <Text onPress={() => navigation.push(runTimeRoute('BusinessLoanPre'))}>Next</Text>
      <Text onPress={() => void loanRequest({ url: '/api/velto-service/plan' })}>Load</Text>
      <Text onPress={() => navigation.push('LoanBankAuthorize', GATED)}>Agree</Text>
    </>
  )
}

/** A loan screen that checks each time it is seen. */
function Loans() {
  const navigation = useNavigation<Navigation>()
  const { ready } = useLoanBankEntryGate()
  const { name, params } = useRoute()
  return (
    <>
      <Text>
        {name} from {(params as { homeSource: string }).homeSource}
      </Text>
      <Text>Loans, ready: {String(ready)}</Text>
      <Text onPress={() => navigation.push(runTimeRoute('BusinessLoanDebug'))}>Next</Text>
    </>
  )
}

const business = { screen: async () => ({ default: Business }), isGated: true }
Object.assign(routes, {
  BusinessLoanPre: business,
  BusinessLoanDebug: business,
  LoanHome: { screen: async () => ({ default: Loans }) },
  LoanTabHome: { screen: async () => ({ default: Loans }) },
})
for (const name of Object.keys(routes)) routerMap.set(name, name)

const tokensAsked = () => host.commandsSent('vod/bankSDKManager').length
const loader = () => stage.getState().loader

test('a business-loan screen that the host opens waits behind the loader until the bank is ready', async () => {
  let giveToken = () => {}
  host.commands['vod/bankSDKManager'] = () =>
    new Promise<void>(resolve => {
      giveToken = resolve
    })
  await openPage('BusinessLoanPre')
  await waitFor(() => expect(tokensAsked()).toBe(1))
  expect(loader()).toBe('')
  expect(screen.queryByText(/Business/)).toBeNull()
  giveToken()
  expect(await screen.findByText('Business, ready: true')).toBeTruthy()
  await waitFor(() => expect(loader()).toBeUndefined())

  // The next screen opens on top of one that has passed the gate. Neither that nor going back asks for a new token.
  fireEvent.click(screen.getByText('Next'))
  await waitFor(() => expect(screen.getAllByText('Business, ready: true')).toHaveLength(2))
  await host.back()
  expect(screen.getByText('Business, ready: true')).toBeTruthy()
  expect(tokensAsked()).toBe(1)
})

test('a screen without need of the gate is drawn as it is', async () => {
  await openPage('BusinessLoanDebug')
  expect(await screen.findByText('Business, ready: undefined')).toBeTruthy()
  expect(tokensAsked()).toBe(0)
})

test('an app without the partner bank asks it nothing', async () => {
  host.facts.version = '7.17.9'
  loanBank.hasAgreed = false
  await openPage('BusinessLoanPre')
  expect(await screen.findByText('Business, ready: true')).toBeTruthy()
})

test.each([
  [
    'the label cannot be read',
    () => server.use(post('/api/member/label/queryMemberLabelInfo', () => fail('L1', 'No'))),
    'Network Error',
  ],
  ['the bank refuses the member', () => Object.assign(loanBank, { refusesMember: true }), 'Authorization Failed'],
  ['the bank refuses a token', () => Object.assign(loanBank, { tokenFail: 'BusFail' }), 'Authorization Failed'],
  ['the bank does not answer', () => Object.assign(loanBank, { tokenFail: 'NetworkFail' }), 'Network Error'],
])('%s: the failure page leads home', async (_, arrange, title) => {
  arrange()
  await openPage('BusinessLoanPre', { applyId: '7' })
  expect(await screen.findByText(title)).toBeTruthy()
  expect(loader()).toBeUndefined()
  expect(host.toasts).toEqual([])

  const button = screen.getByText('Back to Home')
  expect(screen.queryByText('Try Again')).toBeNull()
  fireEvent.click(button)
  fireEvent.click(button)
  expect(host.pages).toEqual([{ path: '/main/home', params: { tab: 'home' } }])
})

test('on iOS nobody swipes back from the failure page', async () => {
  await openPage('LoanBankFail', { failReason: 'initialize', network: '1' }, { platform: 'ios' })
  expect(await screen.findByText('Network Error')).toBeTruthy()
  expect(host.commandsSent('popGesture/set')).toEqual([{ isEnabled: false }])
  fireEvent.click(screen.getByText('Back to Home'))
  await waitFor(() => expect(host.commandsSent('popGesture/set').at(-1)).toEqual({ isEnabled: true }))
  expect(host.pages.map(({ path }) => path)).toEqual(['kovalo://main/home'])
})

test('a token that is lost later ends the screen that waits for it', async () => {
  await openPage('BusinessLoanPre')
  fireEvent.click(
    await screen.findByText('Load'),
    Object.assign(loanBank, { hasExpired: true, tokenFail: 'NetworkFail' }),
  )
  expect(await screen.findByText('Network Error')).toBeTruthy()
  await host.back()
  expect(host.pages).toEqual([{ path: '/main/home', params: { tab: 'home' } }])
})

test('a token that is lost in a container above is told to its caller: the screen beneath cannot answer', async () => {
  await openPage('LoanTabHome')
  expect(await screen.findByText('Loans, ready: true')).toBeTruthy()
  const above = await openPage('BusinessLoanDebug')
  Object.assign(loanBank, { hasExpired: true, tokenFail: 'BusFail' })
  const request = () => loanRequest({ url: '/api/velto-service/plan' })
  await expect(request()).rejects.toEqual({ tokenFail: 'BusFail' })
  above.unmount()
  void request()
  expect(await screen.findByText('Authorization Failed')).toBeTruthy()
})

test('a signed-out user signs in first, at once or after a second thought, and is then checked', async () => {
  host.facts.user = undefined
  await openPage('BusinessLoanPre')
  await host.leave()
  expect(loader()).toBeUndefined()
  fireEvent.click(await screen.findByText('Sign In'))
  await host.answer()
  expect(await screen.findByText('Business, ready: true')).toBeTruthy()
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(2)
  expect(tokensAsked()).toBe(1)
})

test.each([
  ['signs in', 'Business, ready: true'],
  ['leaves the sign-in', 'Network Error'],
])('in an ended session a member who %s finds "%s"', async (act, text) => {
  server.use(get('/api/velto-service/mainLoan/querySignedProtocol', () => fail('CFRONT_000002')))
  await openPage('BusinessLoanPre')
  await waitFor(() => expect(host.showing).toBeTruthy())
  expect(loader()).toBeUndefined()
  if (act === 'signs in') server.resetHandlers()
  await host.leave()
  expect(await screen.findByText(text)).toBeTruthy()
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

test('who does not want to sign in goes back', async () => {
  host.facts.user = undefined
  await openPage('BusinessLoanPre')
  await host.leave()
  fireEvent.click(await screen.findByLabelText('Back'))
  expect(host.showsLayer).toBe(false)
})

test('a new member agrees, and the screen that was held back opens with its own parameters', async () => {
  loanBank.hasAgreed = false
  await openPage('BusinessLoanPre', { applyId: '7' })
  const button = await screen.findByText('Agree and Continue')
  fireEvent.click(button)
  expect(loanBank.hasAgreed).toBe(false)

  fireEvent.click(screen.getByRole('checkbox'))
  fireEvent.click(button)
  fireEvent.click(button)
  expect(await screen.findByText('Business, ready: true')).toBeTruthy()
})

const LABEL = '/api/member/label/markMemberLabel' as const
const PROTOCOL = '/api/velto-service/mainLoan/signProtocol' as const

test.each([[[LABEL]], [[PROTOCOL]], [[LABEL, PROTOCOL]]])('the consent when %s is refused', async refused => {
  loanBank.hasAgreed = false
  server.use(...refused.map(path => post(path, () => fail('C1', 'Not recorded'))))
  await openPage('LoanTabHome')
  fireEvent.click(await screen.findByRole('checkbox'))
  fireEvent.click(screen.getByText('Agree and Continue'))
  if (refused.length === 2) {
    await expect.poll(() => host.toasts).toEqual(['Not recorded'])
    expect(tokensAsked()).toBe(0)
    return
  }
  // The label may come late: for now, the member's own word counts.
  expect(await screen.findByText('Loans, ready: true')).toBeTruthy()
  expect(host.toasts).toEqual([])

  loanBank.hasAgreed = false
  host.facts.user = { ...host.facts.user, memberId: 'another' }
  // The home beneath starts anew for this member, too.
  const { container } = await openPage('LoanTabHome')
  expect(await within(container).findByText('Agree and Continue')).toBeTruthy()
})

test.each([
  ['android', 'the loan home beneath', ['LoanTabHome from menu']],
  ['ios', 'the one that was held back', ['LoanTabHome from menu', 'LoanHome from banner']],
] as const)('on %s the gate hands back to %s', async (platform, _, homes) => {
  await openPage('LoanTabHome', { homeSource: 'menu' }, { platform })
  fireEvent.click(await screen.findByText('Next'))
  fireEvent.click(await screen.findByText('Agree'))
  fireEvent.click(await screen.findByRole('checkbox'))
  fireEvent.click(screen.getByText('Agree and Continue'))
  await waitFor(() => expect(screen.queryByText('Agree and Continue')).toBeNull())
  await waitFor(() => expect(screen.getAllByText(/ from /).map(home => home.textContent)).toEqual(homes))
})

test('a loan screen checks again each time it is seen, and stays while the bank does not answer', async () => {
  await openPage('LoanTabHome')
  expect(await screen.findByText('Loans, ready: true')).toBeTruthy()
  fireEvent.click(screen.getByText('Next'))
  await screen.findByText(/Business/)
  expect(tokensAsked()).toBe(1)

  server.use(post('/api/member/label/queryMemberLabelInfo', () => fail('SYS_0500', 'Busy')))
  await host.back()
  await expect.poll(() => requests('/api/member/label/queryMemberLabelInfo')).toHaveLength(2)
  expect(await screen.findByText('Loans, ready: true')).toBeTruthy()

  server.resetHandlers()
  fireEvent.click(screen.getByText('Next'))
  await screen.findByText(/Business/)
  loanBank.refusesMember = true
  await host.back()
  expect(await screen.findByText('Authorization Failed')).toBeTruthy()
})

test.each([
  ['a member whom the bank knows', {}, true, [], 0],
  ['a new member', { hasAgreed: false }, true, [], 1],
  [
    'a bank that does not answer',
    { hasAgreed: false, tokenFail: 'NetworkFail' },
    false,
    ['Please check your connection and try again.'],
    1,
  ],
  [
    'a bank that refuses',
    { hasAgreed: false, refusesMember: true },
    false,
    ['You have declined the authorization or did not complete it.'],
    0,
  ],
])('checking in silently: %s', async (_, bank, isReady, toasts, tokens) => {
  Object.assign(loanBank, bank)
  expect(await Promise.all([ensureLoanBankSilentAuth(), ensureLoanBankSilentAuth()])).toEqual([isReady, isReady])
  expect(host.toasts).toEqual(toasts)
  expect(tokensAsked()).toBe(tokens)
  expect(host.calls('showVeltoCashLoaing')).toHaveLength(1)
  expect(loader()).toBeUndefined()
})

test('checking in silently while nobody can tell whether the gate is open', async () => {
  server.use(get('/api/velto-service/mainLoan/querySignedProtocol', () => fail('SYS_0500', 'Busy')))
  expect(await ensureLoanBankSilentAuth()).toBe(false)
  expect([host.toasts, loader()]).toEqual([['Please check your connection and try again.'], undefined])
})
