import { act, fireEvent, screen } from '@testing-library/react'
import { type Navigation, runTimeRoute } from 'app/bridge'
import { routerMap, routes } from 'app/main/routes'
import { Text } from 'design-kit'
import { expect, test } from 'vitest'
import { loanBank } from '../../../../simulator/backend/loans/bank'
import { ask, stage } from '../../../../simulator/host/stage'
import { host, openPage } from '../../../../simulator/testing'
import { navigateBackToLoanHome } from '../repayment/wayBack'
import { backToLoanHome, backToLoanHomeContainer } from './loanHome'
import { CreditRouteSession } from './route'

const screenLink = (name: string) => `arouter://coreImpl/rn_host?rn_module_name=${name}`

// On iOS the loan tab opens before the gate is read. On Android a closed gate leads to the finance
// tab, while an open one first asks the host for a container; as none exists, a new loan home
// opens with `closeSelf`.
test.each([
  { case: 'iOS', platform: 'ios', isGateOpen: true, path: 'kovalo://yac/tab_home', params: {} },
  { case: 'no partner bank', platform: 'android', isGateOpen: false, path: '/main/home', params: { tab: 'finance' } },
  {
    case: 'no container',
    platform: 'android',
    isGateOpen: true,
    path: screenLink('LoanTabHome'),
    params: { closeSelf: true },
  },
] as const)(
  'the way to the loan home from a stack without one: $case',
  async ({ platform, isGateOpen, path, params }) => {
    host.facts.platform = platform
    Object.assign(loanBank.protocol, { rnEnabled: isGateOpen, rnNewEnabled: isGateOpen })
    await backToLoanHome()
    expect(host.pages).toEqual([{ path, params }])
  },
)

/** A loan screen with one on top of it, and so on. */
function Page({ navigation }: { navigation: Navigation }) {
  CreditRouteSession.getInstance().bindNavigation(navigation)
  return <Text onPress={() => navigation.push(runTimeRoute('Bill'))}>Depth {navigation.getState().index}</Text>
}
// Both names show the same component, but only `LoanHome` is in `LOAN_HOME_SCREENS`, so the search
// passes over every `Bill`.
for (const name of ['LoanHome', 'Bill']) {
  routes[name] = { screen: async () => ({ default: Page }) }
  routerMap.set(name, name)
}

test('a loan home beneath the screen comes back, unless its container has closed', async () => {
  const { unmount } = await openPage('LoanHome')
  fireEvent.click(await screen.findByText('Depth 0'))
  fireEvent.click(await screen.findByText('Depth 1'))
  await screen.findByText('Depth 2')
  await act(() => backToLoanHome())
  expect(screen.queryByText('Depth 1')).toBeNull()
  expect(host.commandsSent('credit/backToRnModule')).toEqual([])

  // Unmounting leaves the session bound to the navigation of the closed container. The return must
  // not count that stack as a success, so the host is now asked once.
  fireEvent.click(await screen.findByText('Depth 0'))
  await screen.findByText('Depth 1')
  unmount()
  await backToLoanHome()
  expect(host.commandsSent('credit/backToRnModule')).toHaveLength(1)
})

test('a container that shows the loan home comes to the front', async () => {
  // The loan home lies beneath the repayment container, which has to be gone afterwards.
  for (const pageName of ['LoanTabHome', 'LoanRepayHome']) void ask('layer', { pageName, params: {} })
  await backToLoanHome()
  expect(stage.getState().surfaces).toEqual([expect.objectContaining({ pageName: 'LoanTabHome' })])
  expect(host.commandsSent('credit/backToRnModule')).toEqual([{ moduleNames: ['LoanTabHome', 'LoanHome'] }])
})

test('a host that cannot look for the container closes this one, or opens its own loans on wish', async () => {
  // Code 2 is not handled as `FAILED`, so `unavailable` decides what happens.
  host.commands['credit/backToRnModule'] = () => {
    throw { code: 2 }
  }
  await backToLoanHomeContainer({ params: { source: 'repay' }, unavailable: 'deepLink' })
  expect(host.pages).toEqual([{ path: '/main/home', params: { tab: 'finance', source: 'repay' } }])
  expect(host.calls('exit')).toHaveLength(0)
  await backToLoanHomeContainer()
  expect(host.calls('exit')).toHaveLength(1)
})

test.each([
  ['closes the container that was left', 'backToRnModule', () => backToLoanHomeContainer()],
  ['opens its loans', 'backToRnModule', () => backToLoanHomeContainer({ unavailable: 'deepLink' })],
  ['opens its loans after a repayment', 'openRnPage', () => navigateBackToLoanHome({})],
] as const)('a host that does not answer %s, but not over a page that has opened meanwhile', async (_, id, goBack) => {
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  let giveUp: (() => void) | undefined
  // Stays pending until `giveUp` rejects it without a value; the missing code also leads to the
  // `unavailable` branch.
  host.commands[`credit/${id}`] = () =>
    new Promise((_, reject) => {
      giveUp = reject
    })
  // Counts exits and opened pages together, because the rows end differently.
  const steps = () => host.calls('exit').length + host.pages.length
  await openPage('LoanHome')
  const left = goBack()
  // Without this wait `giveUp` could still be unset, and awaiting `left` would hang.
  await expect.poll(() => giveUp).toBeTruthy()
  await openPage('Bill')
  giveUp?.()
  await left
  expect(steps()).toBe(0)
  // The step was held back, not dropped: it runs once `Bill` has closed.
  await host.back()
  expect(steps()).toBe(1)
})
