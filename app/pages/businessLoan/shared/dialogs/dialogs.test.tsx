/*
 * Tests the dialogs in a real navigation stack under fake timers. `openStack` renders a stack
 * whose top page mounts the global dialogs and stores its navigation object for the tests. Helpers
 * then press a button, the mask or the back key and let pending work finish, while `follow`
 * records how a dialog's promise ends. The dialog managers belong to their modules, so a dialog
 * opened by a plain function call appears in whichever container has registered.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { type Navigation, runTimeRoute } from 'app/bridge'
import { lightTheme } from 'app/themes'
import { Text, ThemeProvider } from 'design-kit'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../../../../simulator/testing'
import {
  customConfirmModalManager,
  GlobalModalContainer,
  handleApplicationFailedApiError,
  handleCreditAlreadyApprovedRedirect,
  hasApplicationFailedModalShown,
  showApplicationFailedModal,
  showCustomConfirm,
} from './'

const Stack = createNativeStackNavigator()
const stack = createNavigationContainerRef()
/**
 * Read from the container's ref, so it also works after the page itself has gone.
 */
const routeNames = () => stack.getRootState()?.routes.map(({ name }) => name)

/**
 * Set whenever a Page renders, so it belongs to the one rendered last.
 */
let navigation: Navigation

function Page(props: { navigation: Navigation }) {
  navigation = props.navigation
  return (
    <GlobalModalContainer>
      <Text>Page</Text>
    </GlobalModalContainer>
  )
}

/** A stack whose last screen mounts the global dialogs. */
async function openStack(...names: string[]) {
  // The names lie beneath the page: `openStack('Home')` gives Home, Page, with Page in front.
  const routes = [...names, 'Page'].map(name => ({ name }))
  const container = render(
    <ThemeProvider theme={lightTheme}>
      <NavigationContainer ref={stack} initialState={{ routes }}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => <Text>Home</Text>}</Stack.Screen>
          <Stack.Screen name="BusinessLoanCreditUseInfo">{() => <Text>Credit</Text>}</Stack.Screen>
          <Stack.Screen name="Page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  )
  await pass(0)
  return container
}

/**
 * Advances the clock inside `act`, so that React applies the updates. `pass(0)` lets promises and
 * timers that are already due finish.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await pass(0)
}
const pressMask = async () => {
  fireEvent.click(screen.getByTestId('confirm-mask'))
  await pass(0)
}

/** In a browser, Escape is the back button of an open dialog. */
const pressBack = async () => {
  fireEvent.keyDown(document, { key: 'Escape' })
  await pass(0)
}

/** Returns an object that gets the promise's value or its error message. */
const follow = (promise: Promise<unknown>) => {
  // Stays empty while the promise is pending, which lets a test tell an open dialog from an
  // answered one.
  const result: { value?: unknown } = {}
  promise.then(
    value => Object.assign(result, { value }),
    error => Object.assign(result, { value: error.message }),
  )
  return result
}

const actions = () => ({ onOk: vi.fn(), onCancel: vi.fn(), onClose: vi.fn() })

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

// The mask and the back button count as closing, so they run `onClose` and not `onCancel`.
test.each([
  ['onOk', true, () => press('Yes')],
  ['onCancel', false, () => press('No')],
  ['onClose', false, () => press('Close')],
  ['onClose', false, pressMask],
  ['onClose', false, pressBack],
] as const)('a confirm dialog runs %s and gives %s, even if the action fails', async (name, value, answer) => {
  await openStack()
  const config = actions()
  // The manager catches this error, and the promise still gives the user's answer.
  config[name].mockImplementation(() => {
    throw new Error('failed')
  })
  const result = follow(showCustomConfirm({ title: 'Leave?', okText: 'Yes', cancelText: 'No', ...config }))
  await pass(0)
  await answer()
  // Covers the manager's waits between attempts, 50 + 100 + 150 + 200 ms, so a dialog that opened
  // again would be noticed below.
  await pass(500)

  expect(result).toEqual({ value })
  // Counts the calls of all three actions together: one answer runs one action.
  expect(Object.values(config).flatMap(action => action.mock.calls)).toHaveLength(1)
  expect(screen.queryByText('Leave?')).toBeNull()
})

test('a dialog that opens in the place of another waits for an answer of its own', async () => {
  await openStack()
  const first = follow(showCustomConfirm({ content: 'First', okText: 'Yes' }))
  let third = {}
  const onOk = () => {
    // The second dialog has been answered by now, so this `hide` must not turn its result into
    // false.
    customConfirmModalManager.hide()
    third = follow(showCustomConfirm({ content: 'Third', okText: 'Yes', maskClosable: false }))
  }
  const second = follow(showCustomConfirm({ content: 'Second', okText: 'Yes', onOk }))
  await pass(0)
  // Replacing the first dialog answers it with false.
  expect(first).toEqual({ value: false })

  await press('Yes')
  expect(second).toEqual({ value: true })
  // With `maskClosable: false` the tap changes nothing, and the third promise stays pending.
  await pressMask()
  expect(third).toEqual({})
  expect(screen.getByText('Third')).toBeTruthy()
  await press('Yes')
  expect(third).toEqual({ value: true })
})

test('a dialog waits half a second for a screen that can show it', async () => {
  // No container may be mounted here. The attempts come at 0, 50, 150, 300 and 500 ms, and the
  // last one rejects.
  const lost = follow(showCustomConfirm({ content: 'Lost' }))
  await pass(500)
  expect(lost.value).toContain('GlobalModalContainer')

  void showCustomConfirm({ content: 'Found' })
  // The attempts at 0, 50 and 150 ms have failed by now. The stack opens before the one at 300 ms,
  // which succeeds.
  await pass(200)
  await openStack()
  await pass(300)
  expect(screen.getByText('Found')).toBeTruthy()
})

test('a dialog ends with its screen, also when the next screen is already there', async () => {
  await openStack()
  const result = follow(showCustomConfirm({ content: 'Wait' }))
  await pass(0)
  // The new page registers its dialog while the old one goes. The old page's cleanup must close
  // its own dialog but leave the new registration alone.
  act(() => navigation.replace(runTimeRoute('Page')))
  await pass(500)
  expect(result).toEqual({ value: false })
  void showCustomConfirm({ content: 'Next' })
  await pass(0)
  expect(screen.getByText('Next')).toBeTruthy()
})

test('when the host closes a container, the one beneath shows the dialogs again', async () => {
  await openStack()
  const above = await openStack()
  // This clears the manager's handle, so the next dialog can open only if the lower container
  // registers again.
  above.unmount()
  void showCustomConfirm({ content: 'Back again' })
  await pass(0)
  expect(screen.getByText('Back again')).toBeTruthy()
})

const CREDIT = 'BusinessLoanCreditUseInfo'

// The first code closes the page even after Close. The second leads to the credit screen only when
// confirmed at `preCheck`; at `init` it closes the page. The last, given as a number, leaves the
// stack alone.
test.each([
  ['50100061', 'preCheck', 'Close', ['Home', CREDIT, 'Home']],
  ['50100059', 'preCheck', 'Confirm', ['Home', CREDIT]],
  ['50100059', 'preCheck', 'Close', ['Home', CREDIT, 'Home', 'Page']],
  ['50100059', 'init', 'Confirm', ['Home', CREDIT, 'Home']],
  [1003, undefined, 'Confirm', ['Home', CREDIT, 'Home', 'Page']],
])('application failed with %s at %s: %s leads to %j', async (respCode, context, button, routes) => {
  // Page is the fourth route. Going back to the credit screen therefore pops two, while closing
  // the page pops one.
  await openStack('Home', CREDIT, 'Home')
  const onModalActive = vi.fn()
  // The spaces around the message are trimmed before it is shown.
  const error = { respCode, respMsg: ' Too many loans ' }
  expect(handleApplicationFailedApiError(error, { navigation, context, onModalActive })).toBe(true)
  expect(hasApplicationFailedModalShown(error)).toBe(true)
  await pass(0)
  expect(screen.getByText('Too many loans')).toBeTruthy()
  // A second dialog is refused while the first is open.
  expect(showApplicationFailedModal('Another')).toBe(false)

  await press(button)
  await pass(500)
  expect(onModalActive.mock.calls).toEqual([[true], [false]])
  expect(routeNames()).toEqual(routes)
})

// No stack is opened, so the dialog's attempts run out after 500 ms. The toast has the default
// text because the reply has no message, and the page still gets its closing call.
test('a refused application that cannot be shown becomes a toast, and frees the page', async () => {
  const onModalActive = vi.fn()
  expect(handleApplicationFailedApiError({ respCode: '1003' }, { onModalActive })).toBe(true)
  await pass(500)
  expect(host.toasts).toEqual(['Request failed'])
  expect(onModalActive.mock.calls).toEqual([[true], [false]])
  expect(handleApplicationFailedApiError({ respCode: '9' })).toBe(false)
})

// Without a credit screen in the stack, the page is replaced by one. With one, the two routes
// above it are popped.
test.each([
  [['Home'], ['Home', CREDIT]],
  [
    ['Home', CREDIT, 'Home'],
    ['Home', CREDIT],
  ],
])('an approved credit shows its use in the place of the page: %j', async (below, routes) => {
  await openStack(...below)
  // The second reply finds the guard set: it counts as handled but does not navigate again.
  const guard = { current: false }
  const error = { respCode: '50100062' }
  for (let replies = 0; replies < 2; replies++) {
    act(() => expect(handleCreditAlreadyApprovedRedirect(error, navigation, guard)).toBe(true))
    expect(routeNames()).toEqual(routes)
  }
  expect(handleCreditAlreadyApprovedRedirect({ respCode: '9' }, navigation)).toBe(false)
})
