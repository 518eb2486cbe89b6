/*
 * Runs the ID form against a simulated back-end and app host, both inside a small test screen and
 * inside the `LoanBankKycGate` page. A test prepares the simulator first (`identity`, `server`,
 * `host`), then opens a page, types a number through `enter`, and plays the host's part with
 * `host.answer` or `host.leave`. Results are read from the page text, the shared `callback` mock,
 * the requests recorded for `APPLY` and the commands the host received. The screens registered at
 * load time stand at the ends of the flow, so that navigation can be read as text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { type Navigation, runTimeRoute } from 'app/bridge'
import { routerMap, routes } from 'app/main/routes'
import { resetLastTime } from 'app/utils'
import { Text } from 'design-kit'
import { afterEach, expect, test, vi } from 'vitest'
import { identity } from '../../../../simulator/backend/loans/identity'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../simulator/testing'
import { VerifyForm } from './components/VerifyForm'
import { kycActions } from './store'

const APPLY = '/api/c-bff-product/member/tierUpApply'
/**
 * Eleven digits, the length the form asks for; a number one digit shorter is refused in a test
 * below.
 */
const NUMBER = '12345678901'

/**
 * Shared by the tests through `Host`, so its calls are cleared after each one; otherwise the exact
 * call counts would include earlier tests.
 */
const callback = vi.fn()

type ScreenProps = { navigation: Navigation; route: { name: string; params: { verifyMode?: 'single' } } }

/** Hosts the form, as the loan KYC step does. */
const Host = ({ route: { params } }: ScreenProps) => (
  <VerifyForm btnTitle="Next" scene="LOAN" callback={callback} verifyMode={params.verifyMode} />
)
const Start = ({ navigation }: ScreenProps) =>
  ['VerifyHost', 'VerifyStart', 'LoanBankKycGate'].map(name => (
    <Text key={name} onPress={() => navigation.push(runTimeRoute(name), {})}>{`To ${name}`}</Text>
  ))
/**
 * Prints its own route name and parameters, so that a test can check where the flow went and what
 * it handed over.
 */
const NextStep = ({ route: { name, params } }: ScreenProps) => <Text>{`${name} ${JSON.stringify(params)}`}</Text>

const screens = { VerifyHost: Host, VerifyStart: Start, LoanKycCompleteAddress: NextStep }
// Runs at import, before a page is opened. An entry takes the place of any route with the same
// name, so `LoanKycCompleteAddress` shows the printed parameters here.
for (const [name, Screen] of Object.entries(screens)) {
  routes[name] = { screen: async () => ({ default: Screen }) }
  routerMap.set(name, name)
}
afterEach(() => callback.mockClear())

/** A second tap must not send the number again. */
async function enter(number = NUMBER) {
  fireEvent.change(await screen.findByLabelText(/NIN Number|BVN Code/), { target: { value: number } })
  const next = screen.getByRole('button', { name: 'Next' })
  fireEvent.click(next)
  fireEvent.click(next)
}

test('a NIN is verified with a face, and the screen that was held back opens', async () => {
  await openPage('LoanBankKycGate', { triggerRouteName: 'VerifyEmail' })
  await enter()
  await host.answer(true)
  expect(await screen.findByText('Email Address')).toBeTruthy()

  const sent = { memberId: '256621090418', scene: 'BANK_GATE', verifyType: 4, verifyNum: NUMBER, isBlackBox: true }
  // The first request carries only the number; the second repeats it with the token that the face
  // capture gave.
  expect(requests(APPLY)).toEqual([
    expect.objectContaining(sent),
    expect.objectContaining({ ...sent, faceToken: 'face-token-1' }),
  ])
  // `objectContaining` ignores extra keys, so the missing token in the first request needs its own
  // check.
  expect(requests(APPLY)[0]).not.toHaveProperty('faceToken')
  expect(host.commandsSent('credit/faceRec')).toEqual([{ scene: '17' }])
})

test('a member with an ID on file passes the gate at once', async () => {
  identity.hasBvn = true
  await openPage('LoanBankKycGate', { triggerRouteName: 'VerifyEmail' })
  expect(await screen.findByText('Email Address')).toBeTruthy()
  expect(requests(APPLY)).toEqual([])
})

test('the gate leads on to what the back-end still wants to know', async () => {
  identity.needAddress = true
  // Status 1 at once means that no face is asked for, so this test never answers for the host.
  server.use(post(APPLY, () => ok({ status: 1 })))
  await openPage('LoanBankKycGate', { triggerRouteName: 'LoanHome', homeSource: 'banner', scene: 'BANK_GATE' })
  await enter()
  const next = await screen.findByText(/^LoanKycCompleteAddress/)
  // The text is the route name, one space, then the JSON. Splitting on the space works because
  // `JSON.stringify` adds none and no value here contains one. The `scene` given to the gate must
  // not be passed on, or `toEqual` fails.
  expect(JSON.parse(next.textContent?.split(' ')[1] ?? '')).toEqual({
    pageName: 'LoanBankKycGate',
    isDarkMode: false,
    homeSource: 'banner',
    triggerRouteName: 'LoanHome',
    fromBankGate: 1,
    hideClose: 1,
  })
})

test('a member who came to the gate over two screens returns to the first', async () => {
  server.use(post(APPLY, () => ok({ status: 1 })))
  await openPage('VerifyStart')
  fireEvent.click(await screen.findByText('To VerifyStart'))
  await waitFor(() => expect(screen.getAllByText('To LoanBankKycGate')).toHaveLength(2))
  // Both start screens stay mounted, so the link exists twice; index 1 is the one opened later.
  // After the gate only one link is left, which shows that the second start screen was closed too.
  fireEvent.click(screen.getAllByText('To LoanBankKycGate')[1] as HTMLElement)
  await enter()
  await waitFor(() => expect(screen.getAllByText('To LoanBankKycGate')).toHaveLength(1))
})

// Each row gives the reply's status, what the back-end still needs, and the arguments expected in
// `callback`. Industry goes before address when both are needed. Needs count only with status 1:
// status 2 with `needAddress` still leads to the result. In single mode an open need adds
// `fromBankGate`, and no need gives the done marker instead of the result screen.
test.each([
  { status: 1, leads: ['LoanKycResult', { replace: 1 }] },
  { status: 1, needs: { needAddress: true }, leads: ['LoanKycCompleteAddress', { hideClose: 1 }] },
  { status: 1, needs: { needIndustry: true, needAddress: true }, leads: ['LoanKycCollectPEP', { hideClose: 1 }] },
  {
    status: 1,
    needs: { needIndustry: true },
    verifyMode: 'single',
    leads: ['LoanKycCollectPEP', { fromBankGate: 1, hideClose: 1 }],
  },
  { status: 1, verifyMode: 'single', leads: ['__BANK_GATE_DONE__'] },
  { status: 2, needs: { needAddress: true }, leads: ['LoanKycResult', { replace: 1 }] },
  { leads: ['LoanKycResult', { replace: 1 }] },
])('status $status with $needs, $verifyMode: leads to $leads', async ({ status, needs, verifyMode, leads }) => {
  // The needs must be in the simulator before the status query, and the query must finish before
  // the form opens. Rows without `needs` change nothing, as `Object.assign` skips undefined.
  Object.assign(identity, needs)
  await kycActions().queryVerifyStatusInfo()
  server.use(post(APPLY, () => ok({ status })))
  await openPage('VerifyHost', { verifyMode })
  await enter()
  // Comparing the whole call list also proves that the double tap in `enter` led to a single call.
  await waitFor(() => expect(callback.mock.calls).toEqual([leads]))
})

test.each([
  ['VL000100', "BVN Code Doesn't Exist", 'Retry', "BVN Code Doesn't Exist Dialog"],
  ['VL000102', "NIN Code Doesn't Exist", 'Retry', "NIN Doesn't Exist Dialog"],
  [
    'VL000012',
    "The face photo doesn't match the ID information, please update.",
    'Update NIN',
    'Face Capture Failed Dialog',
  ],
])('the refusal %s is explained in a dialog', async (code, text, button, dialogName) => {
  // The reply's own message is 'Refused', so finding the row's text shows that the code chooses
  // the wording.
  server.use(post(APPLY, () => fail(code, 'Refused')))
  await openPage('VerifyHost')
  await enter()
  expect(await screen.findByText(text)).toBeTruthy()
  fireEvent.click(screen.getByText(button))
  await waitFor(() => expect(screen.queryByText(text)).toBeNull())
  expect(host.events).toContainEqual({
    name: 'h5_event_track_click',
    record: {
      h5_element_id: button,
      h5_element_content: button,
      h5_element_type: 'Button',
      h5_element_from: dialogName,
    },
  })
  expect(callback).not.toHaveBeenCalled()
})

test.each([
  ['The service rests', 'The service rests'],
  ['', 'Unknown Error'],
])('another refusal, "%s", is told in passing', async (message, toast) => {
  // An empty message falls back to 'Unknown Error'. The text appears in the page itself, which is
  // why the host's toast list stays empty.
  server.use(post(APPLY, () => fail('VL009999', message)))
  await openPage('VerifyHost')
  await enter()
  expect(await screen.findByText(toast)).toBeTruthy()
  expect(host.toasts).toEqual([])
})

test('a face that is not recognised can be captured again; a capture that is left says nothing on Android', async () => {
  await openPage('VerifyHost')
  fireEvent.click(await screen.findByText('BVN'))
  await enter()
  await host.answer(false)
  expect(await screen.findByText('The face was not recognised')).toBeTruthy()
  fireEvent.click(screen.getByText('Rescan Face'))
  await host.leave()
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // Rescanning opens the capture again without a new application: two captures, one request.
  expect(requests(APPLY)).toHaveLength(1)
  expect(host.commandsSent('credit/faceRec')).toEqual([{ scene: '16' }, { scene: '16' }])

  // Entering the number again after leaving the capture shows that the form was released and can
  // still finish.
  await enter()
  await host.answer(true)
  await waitFor(() => expect(callback).toHaveBeenCalledTimes(1))
  expect(requests(APPLY).at(-1)).toMatchObject({ verifyType: 3, faceToken: 'face-token-1' })
})

test('iOS calls a capture that is left a failure', async () => {
  await openPage('VerifyHost', {}, { platform: 'ios' })
  await enter()
  await host.leave()
  expect(await screen.findByText('Face recognition failed')).toBeTruthy()
  // On iOS the capture is opened through the route manager with a `faceRec` key, not through the
  // `credit/faceRec` command used on Android.
  expect(host.commandsSent('credit/routeManager')).toEqual([{ key: 'faceRec', scene: '17' }])
})

test('a host that is too old for the face capture asks for an update', async () => {
  // Set before the page opens, so that the form meets the old build from the start.
  host.facts.build.android = 511299999
  await openPage('VerifyHost')
  await enter()
  expect(await screen.findByText(/current version of Kovalo is outdated/)).toBeTruthy()
  expect(host.commandsSent('credit/faceRec')).toEqual([])
})

test('a number that cannot be right is not sent', async () => {
  await openPage('VerifyHost')
  const next = await screen.findByRole('button', { name: 'Next' })
  expect(next.getAttribute('aria-disabled')).toBe('true')
  // Ten digits, one too few. `enter` still taps the button twice, so the empty request list shows
  // that the taps themselves are refused.
  await enter('1234567890')
  expect(screen.getByText('Enter your 11-digit NIN')).toBeTruthy()
  // Switching the ID type must clear the error, as it names the other kind of number.
  fireEvent.click(screen.getByText('BVN'))
  expect(screen.queryByText(/Enter your 11-digit/)).toBeNull()
  expect(requests(APPLY)).toEqual([])
})

test('the run can ask for one kind of ID', async () => {
  // Type 3 is the same value that the form sends as `verifyType` for a BVN. With the type fixed
  // beforehand, the choice of ID disappears.
  await kycActions().initData({ type: '3' })
  await openPage('VerifyHost')
  expect(await screen.findByLabelText('BVN Code')).toBeTruthy()
  expect(screen.queryByText('ID Type')).toBeNull()
})

test('an answer that comes after the member has left leads nowhere', async () => {
  // The promise executor runs at once, so `answer` already holds the resolver when the test calls
  // it; the empty function only gives the variable a first value.
  let answer = () => {}
  const waits = new Promise<void>(resolve => {
    answer = resolve
  })
  server.use(post(APPLY, () => waits.then(() => ok({ status: 1 }))))
  await openPage('VerifyStart')
  fireEvent.click(await screen.findByText('To VerifyHost'))
  await enter()
  // The order matters: the member leaves while the request is still open, and only then does the
  // reply arrive.
  await host.back()
  answer()
  await waitFor(() => expect(requests(APPLY)).toHaveLength(1))
  // Lets pending promises and updates finish, so that a late `callback` would have happened before
  // the check that it did not.
  await act(async () => {})
  expect(callback).not.toHaveBeenCalled()
})

test('the code that tells a member their number is dialled, or copied on iOS', async () => {
  const { unmount } = await openPage('VerifyHost')
  fireEvent.click(await screen.findByText('Dial *346# to get NIN'))
  // The `#` is written as `%23`, because a bare one would start a fragment in the address.
  expect(host.showing).toMatchObject({ title: 'tel:*346%23' })
  // With the first page still mounted, the next search could find the same text twice and reject.
  unmount()

  resetLastTime()
  await openPage('VerifyHost', {}, { platform: 'ios' })
  fireEvent.click(await screen.findByText('Dial *346# to get NIN'))
  expect(await screen.findByText('Please dial *346# on your dial pad')).toBeTruthy()
  fireEvent.click(screen.getByText('OK'))
  expect(await screen.findByText('*346# copied successful')).toBeTruthy()
})
