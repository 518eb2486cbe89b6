/*
 * Runs the layer's root view in a simulated host: `openPage` starts it with a page name, as the
 * host would, and the tests then press texts, send the host's back or call late replies. Small
 * screens are first put into the route tables, which `MainStack` reads when it draws, so this must
 * come before the first `openPage`. What a test steers from outside (`isBroken`, `tellOutcome`,
 * `reply`) lives in module variables that the screens read or fill while they draw, because
 * `screenOf` keeps one component per name for the whole run.
 */
import { CommonActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { onMemberChange } from 'app/bridge/memberChange'
import { BottomSheet } from 'app/components/frame/BottomSheet'
import { Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { host, openPage } from '../../simulator/testing'
import { routerMap, routes, switchThemeRoutes } from './routes'

let isBroken = false
const Start = ({ navigation, route }: { navigation: Navigation; route: { params?: object } }) => (
  <Text onPress={() => navigation.replace(runTimeRoute('Start'), { step: 2 })}>{JSON.stringify(route.params)}</Text>
)
/**
 * Reads the provider around the whole stack, so a covered screen changes its word together with
 * the one on top.
 */
const Theme = () => <Text>{useTheme().theme}</Text>
const Light = ({ navigation }: { navigation: Navigation }) => (
  <>
    <Theme />
    <Text onPress={() => navigation.navigate(runTimeRoute('Dark'))}>Go on</Text>
    <Text onPress={() => navigation.navigate(runTimeRoute('Order'))}>Order</Text>
  </>
)
const Lost = ({ navigation }: { navigation: Navigation }) => (
  <>
    <Text onPress={() => navigation.push(runTimeRoute('Nowhere'))}>Go on</Text>
    <Text onPress={() => navigation.dispatch(CommonActions.reset({ routes: [{ name: 'Nowhere' }] }))}>Start anew</Text>
  </>
)
const Broken = () => {
  if (isBroken) throw new Error('A field is missing')
  return <Text>Mended</Text>
}
/** Keeps what it has first read, as a page keeps the preview of an order. */
const Policy = ({ navigation, route }: { navigation: Navigation; route: { params?: { id?: string } } }) => {
  // State is set only on mounting, so this id tells a reused screen (old id) from a new one (new
  // id).
  const [first] = useState(route.params?.id)
  const name = runTimeRoute('Policy')
  return (
    <>
      <Text>{`${first} priced, ${route.params?.id} ordered`}</Text>
      <Text onPress={() => navigation.navigate(name, { id: 'Health' })}>Another policy</Text>
      <Text onPress={() => navigation.popTo(name, { id: 'Health' }, { merge: true })}>A choice handed back</Text>
    </>
  )
}
const Form = () => {
  // The text lives nowhere else: "Typed" later proves that this very screen has stayed mounted,
  // "Empty" that it was mounted anew.
  const [text, setText] = useState('Empty')
  return <Text onPress={() => setText('Typed')}>{text}</Text>
}
/** A form that also has a former name, and another screen on top. */
const Renamed = ({ navigation }: { navigation: Navigation }) => {
  const [text, setText] = useState('Empty')
  return (
    <>
      <Text onPress={() => setText('Typed')}>{text}</Text>
      <Text onPress={() => navigation.navigate(runTimeRoute('Link'))}>Go on</Text>
    </>
  )
}
const Link = ({ navigation }: { navigation: Navigation }) => (
  <>
    <Text onPress={() => navigation.navigate(runTimeRoute('FormerName'))}>Open</Text>
    <Text onPress={() => navigation.popTo(runTimeRoute('FormerName'))}>Back to the form</Text>
  </>
)
/** An order whose outcome may come while the member is elsewhere. */
let tellOutcome = () => {}
const Order = ({ navigation }: { navigation: Navigation }) => {
  // Set at each draw and kept after the screen has gone, so that a test can also send the outcome
  // of an order that is no longer in the stack.
  tellOutcome = () => navigation.replace(runTimeRoute('Start'), { isPaid: true })
  return <Text onPress={() => navigation.navigate(runTimeRoute('Form'))}>Another form</Text>
}
/** A page whose request is answered later, and then closes it, or opens a step with its own way back. */
const reply = { refuse() {}, accept() {} }
const Waiting = ({ navigation }: { navigation: Navigation }) => {
  reply.refuse = () => RNBridge.pop(navigation)
  reply.accept = () => navigation.navigate(runTimeRoute('Step'))
  return <Text>Waiting</Text>
}
const Step = ({ navigation }: { navigation: Navigation }) => {
  // The empty handler takes the back press and does nothing, so `Step` would swallow a press that
  // was meant for a container above it.
  useBackHandler(navigation, () => {})
  return <BottomSheet visible title="Step" onClose={() => {}} />
}
for (const [name, component] of Object.entries({
  Start,
  Light,
  Dark: Theme,
  Lost,
  Broken,
  Policy,
  Form,
  Renamed,
  Link,
  Order,
  Waiting,
  Step,
})) {
  routes[name] = { screen: async () => ({ default: component }) }
  // `routerMap` was computed on import, so an entry in `routes` alone would not register the
  // screen.
  routerMap.set(name, name)
}
routerMap.set('FormerName', 'Renamed')
switchThemeRoutes.push('Dark')

test('the theme follows the top screen, and every change of screen is told to the host', async () => {
  await openPage('Light', {}, { isDarkMode: true })
  expect(await screen.findByText('light')).toBeTruthy()
  fireEvent.click(screen.getByText('Go on'))
  // Two, because `Light` stays mounted beneath `Dark` and both show the theme of the one on top.
  await waitFor(() => expect(screen.getAllByText('dark')).toHaveLength(2))
  expect(host.events).toContainEqual({
    name: 'event_track_rn_screen',
    record: { element_rn_router: 'Dark', event_type: 'View_Event' },
  })
  expect(host.calls('updateRnDebugModuleName')).toContainEqual(['Dark'])
  await host.back()
  expect(await screen.findByText('light')).toBeTruthy()
})

test.each(['Dark', ''])('a page asked for as "%s" opens, or says that it is missing', async pageName => {
  await openPage(pageName, {}, { isDarkMode: true })
  expect(await screen.findByText(pageName ? 'dark' : 'Refresh Required for New Feature Access')).toBeTruthy()
})

test('a screen opens by its former name, from the host and from a link, and is gone back to by that name', async () => {
  await openPage('FormerName')
  fireEvent.click(await screen.findByText('Empty'))
  fireEvent.click(screen.getByText('Go on'))
  fireEvent.click(await screen.findByText('Back to the form'))
  await waitFor(() => expect(screen.queryByText('Open')).toBeNull())
  // Still "Typed", so `popTo` has found the open screen under its former name and has not made a
  // new one.
  expect(screen.getByText(/Typed|Empty/).textContent).toBe('Typed')

  await openPage('Link')
  fireEvent.click(await screen.findByText('Open'))
  expect(await screen.findByText('Empty')).toBeTruthy()
})

test('the start parameters reach the first screen, and no later one of the same name', async () => {
  await openPage('Start', { orderNo: 'A1' })
  fireEvent.click(await screen.findByText(/"orderNo":"A1"/))
  // The whole text must match: `orderNo` would show up here if the start parameters belonged to
  // the screen's name instead of the first route.
  expect(await screen.findByText('{"step":2}')).toBeTruthy()
})

test.each([
  ['Another policy', 'Health priced, Health ordered'],
  ['A choice handed back', 'Term Life priced, Health ordered'],
])('what the screen on top keeps when it is opened for %s', async (button, shown) => {
  // From "Term Life", a plain `navigate` with the id "Health" becomes a REPLACE, and the new
  // screen reads "Health" first. `popTo` with `merge` only changes the parameters, so "Term Life"
  // stays priced.
  await openPage('Policy', { id: 'Term Life' })
  fireEvent.click(await screen.findByText(button))
  expect(await screen.findByText(shown)).toBeTruthy()
})

test('a screen that another one covers is replaced beneath it, and one that has closed not at all', async () => {
  await openPage('Light')
  fireEvent.click(await screen.findByText('Order'))
  fireEvent.click(await screen.findByText('Another form'))
  fireEvent.click(await screen.findByText('Empty'))
  // The stack is Light, Order, Form. The action's source is Order, so Start takes its place in the
  // middle and the form on top keeps its text.
  act(tellOutcome)
  expect(await screen.findByText('Typed')).toBeTruthy()
  await host.back()
  expect(await screen.findByText('{"isPaid":true}')).toBeTruthy()
  // Order's key has left the stack by now, so the router returns the state unchanged; otherwise
  // the back press would not lead from Start to Light.
  act(tellOutcome)
  await host.back()
  await waitFor(() => expect(screen.queryByText('{"isPaid":true}')).toBeNull())
  expect(screen.getByText('Order')).toBeTruthy()
})

test('a page that the host has covered with another one closes after that one, and leaves the back button alone', async () => {
  await openPage('Policy')
  await openPage('Waiting')
  await openPage('Form')
  fireEvent.click(await screen.findByText('Empty'))
  act(reply.refuse)
  // The second reply reaches a container that has closed already, and must not take another page
  // with it.
  act(reply.refuse)
  expect(await screen.findByText('Typed')).toBeTruthy()
  await host.back()
  await waitFor(() => expect(screen.queryByText('Waiting')).toBeNull())
  // Form and Waiting are gone, but Policy, opened first, still holds the layer open.
  expect(host.showsLayer).toBe(true)

  await openPage('Waiting')
  await openPage('Form')
  act(reply.accept)
  expect(await screen.findByText('Step')).toBeTruthy()
  // The press has to close Form, the container on top, although Step beneath it has mounted last
  // and has a back handler of its own.
  await host.back()
  await waitFor(() => expect(screen.queryByText('Empty')).toBeNull())
  expect(screen.getByText('Step')).toBeTruthy()
})

test.each(['Go on', 'Start anew'])('a screen that this version lacks opens as not found: %s', async button => {
  await openPage('Lost')
  fireEvent.click(await screen.findByText(button))
  expect(await screen.findByText('Refresh Required for New Feature Access')).toBeTruthy()
  await host.back()
  await waitFor(() => expect(screen.queryByText('Refresh Required for New Feature Access')).toBeNull())
})

test('a screen that throws while it draws offers another try and the way back', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  isBroken = true
  await openPage('Broken')
  expect(await screen.findByText('Loading Failed')).toBeTruthy()
  // Mended before the press, since "Retry" only clears `hasFailed` and draws the same children
  // again.
  isBroken = false
  fireEvent.click(screen.getByText('Retry'))
  expect(await screen.findByText('Mended')).toBeTruthy()
})

test('what the screens of a member have left behind is gone once the layer opens for another one', async () => {
  let left = ''
  onMemberChange(() => {
    left = ''
  })
  await openPage('Start')
  left = 'an application'
  const { unmount } = await openPage('Start')
  // The second container opens for the same member, so its call of `noteMember` must leave the
  // value alone.
  expect(left).toBe('an application')
  unmount()
  // Changed while that container is closed: here the first draw of the next one has to notice it,
  // not a return to the page.
  host.facts.user = { memberId: '2' }
  await openPage('Start')
  expect(left).toBe('')
})

test.each([
  ['nobody', ['1', ''], 'Typed'],
  ['the same member again', ['1', '', '1'], 'Typed'],
  ['a visitor who signs in', ['', '1'], 'Typed'],
  ['another member', ['1', '2'], 'Empty'],
  ['another member than the visitor became', ['', '1', '2'], 'Empty'],
])('what was typed in an open layer, for %s', async (_, [first, ...later], shown) => {
  const signIn = (memberId = '') => {
    // A visitor has no user at all, rather than a user without an id.
    host.facts.user = memberId ? { memberId } : undefined
  }
  signIn(first)
  await openPage('Form')
  fireEvent.click(await screen.findByText('Empty'))
  for (const member of later) {
    act(() => RNBridge.navigateToPage('main/account'))
    // The id must change before the layer is resumed, as `useMemberRound` compares it at that
    // moment. For 1, visitor, 1 the owner stays 1 and the form is kept; for visitor, 1, 2 the
    // first step only sets the owner, and the second resets the stack.
    signIn(member)
    await host.leave()
  }
  expect(await screen.findByText(shown)).toBeTruthy()
})

test('a fault of the stack itself gives the phone back to the host', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const fault = () => {
    throw new Error('A field is missing')
  }
  // `available` is called while `MainStack` itself draws, outside every `ScreenBoundary`, so only
  // `Contained` in `App` can catch the error.
  routes.Faulty = { screen: async () => ({ default: Theme }), available: fault }
  routerMap.set('Faulty', 'Faulty')
  await openPage('Light')
  // The name may stay in `routerMap`, because `MainStack` skips names without a record.
  delete routes.Faulty
  expect(host.showsLayer).toBe(false)
})
