import { StackActions, StackRouter } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { type Navigation, runTimeRoute } from 'app/bridge'
import { routerMap, routes } from 'app/main/routes'
import { Text } from 'design-kit'
import { expect, test } from 'vitest'
import { fail, post, type Reply } from '../../../../../simulator/backend/reply'
import { enterContainer, host, openPage, requests, server } from '../../../../../simulator/testing'
import { CreditRouteSession, getDeclineDesc, useCreditRoute } from '.'
import './testing.steps'
import { run, tapNext } from './testing'

const session = CreditRouteSession.getInstance()
const application = { applyId: 'CA1', loanProduct: 'CASH_LOAN', customerTag: 'NORMAL' }
const info = { routeId: 11, routeName: 'Personal Information', routePath: 'ya_person_info_router' }
const bank = { routeId: 12, routeName: 'Bank Authorization', routePath: 'ya_bank_auth_router' }
const kyc = { routeId: 13, routeName: 'Identity', routePath: 'ya_verify_kyc_bvn_rn_router' }

const confirmed = () =>
  requests('/api/cfront/yacard/route/confirm').map(sent => {
    const { routeId, event } = sent as { routeId: number; event: string }
    return `${routeId} ${event}`
  })

test('a run walks its steps back and forth in one container, and ends behind the last one', async () => {
  await openPage('LoanHome')
  expect(session.startInNewContainer([info, bank], application)).toBe(true)
  await enterContainer()

  await screen.findByText('Personal Information')
  expect(screen.getByText('Apply Loan Amount')).toBeTruthy()
  await tapNext()
  fireEvent.click(await screen.findByText(/^I agree/))
  expect(session.getStepsSnapshot()).toMatchObject({ currentIndex: 1 })

  await host.back()
  expect(screen.queryByText('Bank Authorization')).toBeNull()
  expect(session.getStepsSnapshot()).toMatchObject({ currentIndex: 0 })
  await tapNext()
  fireEvent.click(await screen.findByText(/^I agree/))
  await tapNext()
  await waitFor(() => expect(run.ends).toEqual(['RouteEnd']))
  expect(confirmed()).toEqual(['11 ENTER', '11 NEXT', '12 ENTER', '11 NEXT', '12 ENTER', '12 NEXT'])

  // The last step stays, so that a submission that failed can be sent again.
  await tapNext()
  await waitFor(() => expect(run.ends).toEqual(['RouteEnd', 'RouteEnd']))
})

test('a step left open by an earlier application moves nothing any more, and leads to the loan home', async () => {
  await openPage('LoanHome')
  session.startInNewContainer([info], application)
  await enterContainer()
  await screen.findByText('Personal Information')
  session.startInNewContainer([info], { ...application, applyId: 'CA2' })
  await tapNext()
  await waitFor(() => expect(screen.queryByText('Personal Information')).toBeNull())
  expect(host.commandsSent('credit/route')).toEqual([])
  expect(run.ends).toEqual([])
})

test('leaving the first step gives the run up and closes its container', async () => {
  await openPage('LoanHome')
  session.startInNewContainer([info, bank], application)
  await enterContainer()
  await screen.findByText('Personal Information')
  await host.back()
  expect(run.isActive).toBe(false)
  expect(screen.queryByText('Personal Information')).toBeNull()
  expect(host.showsLayer).toBe(true)
})

test('a confirmation that ends after the user went back moves nothing, and its failure is not told', async () => {
  await openPage('LoanHome')
  session.startInNewContainer([info, bank, kyc], application)
  await enterContainer()
  await tapNext()
  fireEvent.click(await screen.findByText(/^I agree/))
  let answer = (_: Reply) => {}
  server.use(
    post('/api/cfront/yacard/route/confirm', () => {
      return new Promise(resolve => {
        answer = resolve
      })
    }),
  )
  await tapNext()
  await host.back()
  answer(fail('LOAN_0001', 'Try again'))
  await waitFor(() => expect(confirmed()).toContain('12 NEXT'))
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(session.getStepsSnapshot().currentIndex).toBe(0)
  expect(host.toasts).toEqual([])
})

test('a route with a step that no screen can show is refused before anything opens', async () => {
  await openPage('LoanHome')
  const hostStep = { routeId: 14, routeName: 'Card', routePath: '/coreImpl/add_new_card' }
  expect(session.startInNewContainer([info, hostStep], application)).toBe(false)
  expect(await screen.findByText('Unsupported credit step. Please try again later.')).toBeTruthy()
  expect(host.pages).toEqual([])
  expect(run).toEqual({ isActive: false, ends: [] })
})

test('a route cannot begin on a screen whose container has closed', async () => {
  const { unmount } = await openPage('PersonalInfoV2', { applyId: 'CA1', curRouteId: '11' })
  session.startInNewContainer([info, bank], application)
  await tapNext()
  await waitFor(() => expect(session.getStepsSnapshot().currentIndex).toBe(1))
  unmount()
  await openPage('LoanHome')
  session.start([info, bank], application)
  expect(await screen.findByText('Navigation unavailable for credit route.')).toBeTruthy()
})

test('a route without steps has ended', () => {
  session.bindNavigation(stackOf('LoanHome'))
  session.start([], application)
  expect(run.ends).toEqual(['RouteEnd'])
})

/** A screen's handle on a stack of the given screens. */
function stackOf(...names: string[]) {
  const router = StackRouter({})
  const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} }
  const routes = names.map((name, index) => ({ name, key: `${name}-${index}` }))
  let state = router.getRehydratedState({ index: names.length - 1, routes }, options)
  const stack = {
    getState: () => state,
    dispatch(action: Parameters<typeof router.getStateForAction>[1]) {
      state = router.getRehydratedState(router.getStateForAction(state, action, options) ?? state, options)
    },
    isFocused: () => true,
    canGoBack: () => state.index > 0,
    goBack: () => stack.dispatch(StackActions.pop()),
  }
  return stack as unknown as Navigation
}

test.each([
  {
    case: 'to the step before',
    from: 13,
    stack: 'LoanHome BankAuth LoanKycHome LoanKycVerify',
    left: 'LoanHome BankAuth',
  },
  { case: 'to a step in another container', from: 13, stack: 'LoanHome LoanKycHome LoanKycVerify', left: 'LoanHome' },
  { case: 'where the step fills the container', from: 13, stack: 'LoanKycHome LoanKycVerify', left: 'LoanKycHome' },
  { case: 'between steps on one screen', from: 15, stack: 'LoanHome BankAuth BankAuth', left: 'LoanHome BankAuth' },
  { case: 'from a screen that is no step', from: 13, stack: 'LoanHome LoanRecord', left: 'LoanHome' },
  { case: 'out of the first step', from: 10, stack: 'LoanHome LoanKycHome LoanKycVerify', left: 'LoanHome' },
])('going back $case leaves $left', ({ from, stack, left }) => {
  const first = { ...kyc, routeId: 10 }
  const again = { ...bank, routeId: 15 }
  const navigation = stackOf(...stack.split(' '))
  session.startInNewContainer([first, ...(from === 15 ? [bank, again] : [bank, kyc])], application)
  session.bindNavigation(navigation)
  session.prev(String(from))
  expect(
    navigation
      .getState()
      .routes.map(({ name }) => name)
      .join(' '),
  ).toBe(left)
  expect(run.isActive).toBe(from !== 10)
})

test('leaving the first step closes a container that shows nothing else', () => {
  session.startInNewContainer([kyc, bank], application)
  session.bindNavigation(stackOf('LoanKycHome', 'LoanKycVerify'))
  session.prev()
  expect(host.calls('exit')).toHaveLength(1)
  expect(run.isActive).toBe(false)
})

test.each([
  { platform: 'android', version: '7.32.0', loanProduct: 'KOVALO_BUSINESS_LOAN', sent: 'credit/route' },
  { platform: 'ios', version: '7.32.0', loanProduct: 'CASH_LOAN', sent: 'credit/route' },
  { platform: 'ios', version: '6.7.99', loanProduct: 'KOVALO_BUSINESS_LOAN', sent: 'credit/route' },
  { platform: 'ios', version: '6.8.0', loanProduct: 'KOVALO_BUSINESS_LOAN', sent: 'credit/router' },
] as const)('a step that the host opened has the host move on: $platform $version $loanProduct', async phone => {
  const { platform, version, loanProduct, sent } = phone
  host.facts.version = version
  await openPage('PersonalInfoV2', { applyId: 'CA1', routeId: 11, loanProduct, routeInfo: { step: 1 } }, { platform })
  await tapNext()
  await waitFor(() => expect(host.commandsSent(sent)).toHaveLength(1))
  if (sent === 'credit/router')
    expect(host.commandsSent(sent)).toEqual([{ key: 'navigateNext', routeInfo: { step: 1 } }])
})

function Step({ navigation }: { navigation: Navigation }) {
  const { creditRouteExitWithPop } = useCreditRoute(navigation)
  return (
    <>
      <Text onPress={() => navigation.push(runTimeRoute('Step'))}>Deeper</Text>
      <Text onPress={creditRouteExitWithPop}>Leave</Text>
    </>
  )
}
routes.Step = { screen: async () => ({ default: Step }) }
routerMap.set('Step', 'Step')

test('without a session a step can take the screen beneath along', async () => {
  await openPage('Step')
  const tap = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
  await tap('Deeper')
  await tap('Deeper')
  expect(screen.getAllByText('Leave')).toHaveLength(3)
  await tap('Leave')
  expect(screen.getAllByText('Leave')).toHaveLength(1)
  await tap('Leave')
  expect(host.showsLayer).toBe(false)
})

test('the reasons of a refusal, as far as a screen can tell them', () => {
  const result = {
    ngReturnResultDetailList: [
      { secondReasonCode: 'A', secondReasonDesc: 'Too dark' },
      { secondReasonCode: 'B', secondReasonDesc: 'Cut off' },
      { secondReasonCode: 'A', secondReasonDesc: null },
    ],
  }
  expect(getDeclineDesc(result, ['A', 'B'])).toBe('Too dark\nCut off')
  expect(getDeclineDesc(result, ['C'])).toBe('')
  expect(getDeclineDesc(result, [])).toBeNull()
})
