/*
 * Plays the host against the layer's copy of its route: a test sends route notices or finishes
 * steps on screen, then compares the `router` commands that come back. In the host's own route an
 * answer holds the step with its neighbours; in a run that the layer has started it holds only an
 * id. The later tests cover runs left behind and moves that must stay unanswered.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { routerMap, routes } from 'app/main/routes'
import { Text } from 'design-kit'
import { beforeEach, expect, test } from 'vitest'
import { enterContainer, host, openPage } from '../../../../../simulator/testing'
import { CreditManagerProvider, CreditRouteSession, navigateNextFromRN, navigatePreFromRN, syncCreditData } from '.'
import './testing.steps'
import { run, tapNext } from './testing'

/** A screen from which the host may start a route. */
const Entry = () => (
  <CreditManagerProvider>
    <Text>Loans</Text>
  </CreditManagerProvider>
)
routes.Entry = { screen: async () => ({ default: Entry }) }
routerMap.set('Entry', 'Entry')

beforeEach(() => {
  run.isActive = false
})

const info = { routeId: 11, routeName: 'Personal Information', routePath: 'ya_person_info_router' }
const bank = { routeId: 12, routeName: 'Bank Authorization', routePath: 'ya_bank_auth_router?from=home' }
const card = { routeId: 13, routeName: 'Card', routePath: '/coreImpl/add_new_card' }
const application = { applyId: 'CA1', loanProduct: 'CASH_LOAN', customerTag: 'NORMAL' }

const start = (notice: string, steps: unknown = [info, bank, card]) =>
  host.notify(notice, {
    rn_key_params: JSON.stringify(steps),
    rn_key_params_ext: JSON.stringify(application),
    rn_key_event_tag: 'start-1',
  })

interface Answer {
  key: string
  node: string
  page?: string
}
const answers = () => (host.commandsSent('credit/router') as Answer[]).filter(({ key }) => key.startsWith('router'))
/** The step of each answer. */
const walked = () => answers().map(({ key, node }) => `${key} ${JSON.parse(node).current?.routeId ?? node}`)

test.each(['android', 'ios'] as const)(
  'the host walks its route over screens of the layer and its own: %s',
  async platform => {
    await openPage('Entry', {}, { platform })
    await start('NoticeCreditRouteStart')
    await enterContainer()
    await tapNext()
    await waitFor(() => expect(walked()).toEqual(['routerStart 11', 'routerNext 12']))
    await enterContainer()
    expect(await screen.findByText('Bank Authorization')).toBeTruthy()

    // Back to the first step, and on again.
    await host.back()
    expect(walked().slice(2)).toEqual(['routerPre 11'])
    await tapNext()
    await waitFor(() => expect(walked().slice(3)).toEqual(['routerNext 12']))
    await enterContainer()
    fireEvent.click(await screen.findByText(/^I agree/))
    await tapNext()
    await waitFor(() => expect(host.showing).toMatchObject({ title: 'credit/step' }))
    await host.answer()
    // The card step has no descriptor, so 13 is answered without a link and the host shows its own
    // screen. Going on from there finds the tail: the copy stays at 13 and `routerEnd` is sent.
    expect(walked().slice(4)).toEqual(['routerNext 13', 'routerEnd 13'])
    expect(host.showing).toMatchObject({ title: 'credit/result' })
    expect(screen.queryByText('Bank Authorization')).toBeNull()
  },
)

// `describePage` returns undefined for a null path. If it threw, the handler would swallow the
// whole notice and `routerStart` would never go out.
test('a step without a path is the host’s', async () => {
  await openPage('Entry')
  await start('NoticeCreditRouteStart', [info, { routeId: 1, routeName: 'SYSTEM_PERMISSION', routePath: null }])
  expect(walked()).toEqual(['routerStart 11'])
})

test('in a run of the layer, the host moves the steps that leave it to the host', async () => {
  await openPage('Entry')
  run.isActive = true
  // The host needs the route first: the move below brings only the id 11, from which no piece of a
  // route can be read.
  syncCreditData('CA1', 'CASH_LOAN', 'NORMAL', false, 'CASH_LOAN_APPLY', JSON.stringify([info, bank]))
  navigateNextFromRN('11')
  await enterContainer()
  fireEvent.click(await screen.findByText(/^I agree/))
  await tapNext()
  // Leaving 12, the last step, ends the route through `onRouteEndCallback`. `answersFromRN` has no
  // entry for the tail, so no third answer follows.
  await waitFor(() => expect(run.ends).toEqual(['RouteEnd']))
  expect(walked()).toEqual(['routerStartFromRN 11', 'routerNextFromRN 12'])

  await host.back()
  navigatePreFromRN('11')
  // Back from 12 leads to 11. Before 11 there is nothing, so the result's name takes the place of
  // the id, and the same result clears the run.
  expect(answers().slice(2)).toEqual([
    expect.objectContaining({ key: 'routerPreFromRN', node: '11' }),
    { key: 'routerPreFromRN', node: 'ROUTE_AT_HEAD_NODE', page: '' },
  ])
  expect(run.isActive).toBe(false)
})

// Each row makes `goesOn` false in another way: the session has no route, its route belongs to
// CA0, or it is CA1's but handed in. Unless the start clears the run, moves get the `FromRN`
// answers.
test.each([
  ['its first sheet', undefined],
  ['a step that the host has closed', { ...application, applyId: 'CA0' }],
  ['its result', application],
])('a run that was left at %s does not take the route of the host for its own', async (place, left) => {
  await openPage('Entry')
  Object.assign(run, { isActive: true, ends: place === 'its result' ? ['RouteEnd'] : [] })
  if (left) CreditRouteSession.getInstance().startInNewContainer([info], left)
  await start('NoticeCreditRouteStart')
  expect(run.isActive).toBe(false)
  await enterContainer()
  await tapNext()
  await waitFor(() => expect(walked()).toEqual(['routerStart 11', 'routerNext 12']))
})

const at = (prev: unknown, current: unknown, next: unknown) => ({ prev, current, next })

test('only a move that fits the route is answered, and once', async () => {
  await openPage('Entry')
  // A random tag makes each move a new notice. The two moves tagged 1 count as one delivered
  // twice, so the second, which would otherwise give `routerEnd 13`, is dropped.
  const move = (name: string, request: unknown, tag = Math.random()) =>
    host.notify(name, { rn_key_params: request, rn_key_event_tag: `${tag}` })

  // Before any start a move brings its own piece of the route along. The last run of the layer has been handed in.
  Object.assign(run, { isActive: true, ends: ['RouteEnd'] })
  await move('NoticeCreditRoutePrevious', JSON.stringify(at(info, bank, null)))
  await move('NoticeCreditRouteNext', 'no record')
  await move('NoticeCreditRouteNext', at(info, bank, card), 1)
  await move('NoticeCreditRouteNext', at(bank, card, null), 1)
  expect(walked()).toEqual(['routerNext 13'])

  await start('NoticeCreditRouteStart')
  await host.notify('NoticeCreditRouteStart', { rn_key_params: 'no list' })
  // The copy is at 11, with nothing before it and 12 after it. Each request contradicts that: 12
  // as the current step, 13 before it, 13 after it, nothing after it, or no current step at all.
  for (const request of [at(null, bank, card), at(card, info, bank), at(null, info, card), at(null, info, null), {}]) {
    await move('NoticeCreditRouteNext', JSON.stringify(request))
    await move('NoticeCreditRoutePrevious', JSON.stringify(request))
  }
  await move('NoticeCreditRouteH5Next', at(null, 12, 13))
  expect(walked().slice(1)).toEqual(['routerStart 11'])

  // These notices carry bare ids, and the text '11' counts as 11. The third move asks for a step
  // before the head, so the copy stays and `routerPre` repeats 11.
  await move('NoticeCreditRouteH5Next', at(null, '11', 12))
  await move('NoticeCreditRouteH5Previous', at(11, 12, 13))
  await move('NoticeCreditRoutePrevious', JSON.stringify(at(null, info, bank)))
  expect(walked().slice(2)).toEqual(['routerNext 12', 'routerPre 11', 'routerPre 11'])
  expect(host.events.map(({ name }) => name)).toEqual(
    expect.arrayContaining([
      'ROUTE_JSON_PARSE_ERROR',
      'ROUTE_CURRENT_NODE_MISMATCH',
      'ROUTE_PREVIOUS_NODE_STATUS_MISMATCH',
      'ROUTE_NEXT_NODE_ID_MISMATCH',
      'ROUTE_NEXT_NODE_STATUS_MISMATCH',
      'ROUTE_AT_HEAD_NODE',
    ]),
  )
})
