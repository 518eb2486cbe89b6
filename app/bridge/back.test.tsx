/*
 * Tests the ways back: between the screens of one navigator, between containers that lie on each
 * other, and out to the host. `openStack` renders a navigator of three screens, while `openPage`
 * puts whole pages on the simulated host. The cases then press the hardware button, call the
 * bridge or leave the app, and check the current route or the surfaces on the stage. The stage
 * lies outside React, so the order in which a test opens things decides which container is in
 * front.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, type RenderOptions, render, renderHook, screen } from '@testing-library/react'
import { useLoad } from 'app/request'
import { usePause, wait } from 'app/utils'
import { ThemeProvider } from 'design-kit'
import { ContainerId, frontId } from 'design-kit/overlay/portal'
import { type ComponentProps, useContext, useEffect } from 'react'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { ask, stage } from '../../simulator/host/stage'
import { host, openPage } from '../../simulator/testing'
import { backToPage, registerBackHandler, useBackHandler, useLeaveUnseen } from './back'
import RNBridge, { type Navigation, runTimeRoute } from './index'

const Stack = createNativeStackNavigator()
/**
 * What a screen gets from `getId` is this id, the one of the container around it. The faked
 * navigations below have to supply it by hand.
 */
const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
  <Stack.Navigator {...props} id={useContext(ContainerId)} />
)

/** Three screens, the last of which takes the way back into its own hands. */
function openStack(onBack?: () => void, options?: RenderOptions) {
  const container = createNavigationContainerRef<ParamListBase>()
  let navigation: Navigation | undefined
  function Form(props: { navigation: Navigation }) {
    navigation = props.navigation
    // What `registerBackHandler` returns becomes the effect's cleanup, so it runs when the form
    // unmounts.
    useEffect(() => registerBackHandler(props.navigation, onBack), [props.navigation])
    return null
  }
  // Puts the layer on the stage that the expectations below know as `Home`. It is not awaited, so
  // `openStack` stays synchronous.
  void ask('layer', { pageName: 'Home', params: {} })
  render(
    <NavigationContainer ref={container}>
      <Navigator>
        <Stack.Screen name="Home" initialParams={{ from: 'host' }}>
          {() => null}
        </Stack.Screen>
        <Stack.Screen name="List">{() => null}</Stack.Screen>
        <Stack.Screen name="Form">{props => <Form navigation={props.navigation} />}</Stack.Screen>
      </Navigator>
    </NavigationContainer>,
    options,
  )
  // One step per `act`, so that `List` is in place beneath before `Form` comes on top.
  act(() => container.navigate('List'))
  act(() => container.navigate('Form'))
  // `Form` has rendered by now and set the variable; the compiler cannot see that, hence the cast.
  return { container, navigation: navigation as Navigation }
}

test('back to a screen further down, which keeps its parameters and gets new ones', () => {
  const { container, navigation } = openStack()
  act(() => backToPage(navigation, runTimeRoute('Home'), { tabIndex: 1 }))
  // A single route is left, so `List` and `Form` are gone. `from` was there at the start and
  // `tabIndex` has been merged in.
  expect(container.getRootState()?.routes).toMatchObject([{ name: 'Home', params: { from: 'host', tabIndex: 1 } }])
})

test('on Android a screen has gone before the host page that it opened is left', async () => {
  const { container, navigation } = openStack()
  const { result } = renderHook(() => useLeaveUnseen(navigation))
  act(result.current)
  expect(container.getCurrentRoute()?.name).toBe('List')

  await openPage('RemitHome')
  // Stands for the first screen of the container in front: focused, with nothing to go back to
  // inside its navigator.
  const first = { isFocused: () => true, canGoBack: () => false, getId: frontId } as Navigation
  act(renderHook(() => useLeaveUnseen(first)).result.current)
  // The call alone closes nothing yet. The container goes once the member is in another app.
  expect(host.showsLayer).toBe(true)
  await host.show('another app')
  expect(stage.getState().surfaces.map(({ kind }) => kind)).toEqual(['layer'])
  // Leaves time for a second exit to turn up, which would break the count of one.
  await wait(600)
  expect(host.calls('exit')).toHaveLength(1)
})

test('the hardware button runs the screen’s own way back while the screen is on top', async () => {
  const onBack = vi.fn()
  const { container } = openStack(onBack)
  await host.back()
  expect(onBack).toHaveBeenCalledOnce()
  expect(container.getCurrentRoute()?.name).toBe('Form')

  // `Form` is gone now, so the next press must pass its handler by: it takes `List` off, and the
  // count stays at one.
  act(() => container.goBack())
  await host.back()
  expect(onBack).toHaveBeenCalledOnce()
  expect(container.getCurrentRoute()?.name).toBe('Home')
})

test('without one it leaves the screen', async () => {
  const { container } = openStack()
  await host.back()
  expect(container.getCurrentRoute()?.name).toBe('List')
})

test('a container whose screens leave the button alone closes, and none beneath it goes back', async () => {
  const onBack = vi.fn()
  // One page below the stack and one above it. The press may close the upper one alone, so neither
  // the handler in the middle nor the page at the bottom reacts.
  await openPage('NotFoundPage')
  openStack(onBack)
  await openPage('NotFoundPage')
  await host.back()
  expect(onBack).not.toHaveBeenCalled()
  expect(stage.getState().surfaces).toMatchObject([{ pageName: 'NotFoundPage' }, { pageName: 'Home' }])
})

/**
 * From the bottom up. A surface that is not a layer shows as `false`, so it still counts in a
 * comparison.
 */
const openPages = () => stage.getState().surfaces.map(surface => surface.kind === 'layer' && surface.pageName)

test('a container that Android has not unmounted yet leaves the hardware button to the one beneath', async () => {
  const onBack = vi.fn()
  openStack(onBack, { wrapper: ThemeProvider })
  await openPage('NotFoundPage')
  await host.back()
  await host.back()
  // The first press closed the page on top and the second reached the handler of `Home`, which is
  // why the count is 1 and `Home` is still open.
  expect([onBack.mock.calls.length, openPages()]).toEqual([1, ['Home']])

  // The second round closes a container through `exit`, after a press on an element inside it. The
  // next hardware press has to reach `Home` again.
  await openPage('KovaloPremiumCustomer', {}, { example: 'default' })
  fireEvent.click(await screen.findByText('History'))
  act(RNBridge.exit)
  await host.show('this app')
  await host.back()
  expect([onBack.mock.calls.length, openPages()]).toEqual([2, ['Home']])
})

test.each(['android', 'ios'] as const)('on %s a container closes without the one beneath', async platform => {
  for (const pageName of ['Bill', 'NotFoundPage']) await openPage(pageName, {}, { platform })
  const id = frontId()
  // The id is kept from before the close, so this navigation goes on naming a container that no
  // longer exists.
  const closed = { isFocused: () => true, canGoBack: () => false, getId: () => id } as Navigation
  // Three requests in a row for the same container. They must count as one, or `Bill` beneath
  // would close too.
  act(() => {
    RNBridge.exit()
    RNBridge.exit()
    RNBridge.pop(closed)
  })
  await wait(20)
  // After a late reply.
  act(() => RNBridge.pop(closed))
  expect(openPages()).toEqual(['Bill'])
  act(RNBridge.exit)
  expect(openPages()).toEqual([])
})

test('a container that has closed behind a page of the host does not count when the member is back', async () => {
  await openPage('Bill')
  const id = frontId()
  await openPage('NotFoundPage')
  // The host's page opens first, so the container closes while it is covered.
  act(() => {
    RNBridge.navigateToPage('/main/offers')
    RNBridge.exit()
  })
  // Sets the clock 2000 ms ahead and holds it there, so the member's return comes that much later
  // without a real wait. The argument still reads the true time, since a fresh spy calls through.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 2000)
  onTestFinished(() => clock.mockRestore())
  await host.leave()
  expect(frontId()).toBe(id)
})

test('a container that the host does not close goes on, and still counts when the member is back in the app', async () => {
  await openPage('NotFoundPage')
  const usePage = ({ month }: { month: number }) => ({
    pause: usePause(),
    load: useLoad(async () => month, { key: month }),
  })
  const { result, rerender } = renderHook(usePage, { wrapper: ThemeProvider, initialProps: { month: 1 } })
  const id = frontId()
  const goOn = vi.fn()
  // The host ignores one exit, so the container stays open although it was asked to close.
  vi.spyOn(NativeModules.ZOZIRuzara, 'exit').mockImplementationOnce(() => {})
  // Just `setTimeout` is faked; other timers and the clock stay real.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
  act(RNBridge.exit)
  // Both start after the exit: a pause, and a load under a new key. Each has to finish as if
  // nothing had happened.
  void result.current.pause(100).then(goOn)
  rerender({ month: 2 })
  await act(() => vi.advanceTimersByTimeAsync(5000))
  expect(goOn).toHaveBeenCalledOnce()
  expect(result.current.load.data).toBe(2)
  await host.show('another app')
  await host.show('this app')
  // Leaving the app and coming back must not drop the container that asked to exit.
  expect(frontId()).toBe(id)
})

// Each row gives the title, whether the screen is still focused later, and the pages left at the
// end.
test.each([
  ['closes the container then', true, []],
  ['leaves it alone if the member has gone on', false, ['Bill']],
])('a way back that has to wait for another container %s', async (_, isFocused, left) => {
  await openPage('Bill')
  const id = frontId()
  await openPage('NotFoundPage')
  const isOnTop = vi.fn(() => true)
  // The id is that of `Bill`, which lies beneath, so nothing closes yet and the request has to
  // wait.
  RNBridge.pop({ isFocused: isOnTop, canGoBack: () => false, getId: () => id } as unknown as Navigation)
  expect(openPages()).toEqual(['Bill', 'NotFoundPage'])
  // The focus changes between the request and its turn, so the answer has to be asked for again at
  // that time.
  isOnTop.mockReturnValue(isFocused)
  await host.back()
  expect(openPages()).toEqual(left)
})

test('on iOS the host takes no swipe while the screen in front has its own way back', async () => {
  host.facts.platform = 'ios'
  const { container, navigation } = openStack()
  const { unmount } = renderHook(() => useBackHandler(navigation, () => {}))
  const sheet = renderHook(() => useBackHandler(navigation, () => {}))
  // Another handler of the same screen is still there, so this must not give the swipe back to the
  // host.
  sheet.unmount()
  act(() => container.navigate('Home'))
  act(() => container.goBack())
  unmount()
  const takesSwipes = host.commandsSent('popGesture/set').map(sent => (sent as { isEnabled: boolean }).isEnabled)
  // In order: the handler is set, `Home` comes in front, the form is in front again, the last
  // handler goes.
  expect(takesSwipes).toEqual([false, true, false, true])
})
