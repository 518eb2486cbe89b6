/*
 * Tests the bill detail page against bills made up by the test, from the reply of the server to
 * the visible text and the effects of a tap. A bill is a list of groups, and a group is a list of
 * items whose kind and style decide how they are shown. The two tables feed one such bill per case
 * through `openWith`. The other tests cover the ordinary path with the simulator's own bill, the
 * colours, and what remains on the page when loading fails.
 */
import Clipboard from '@react-native-clipboard/clipboard'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { BillDetailItem } from 'app/components'
import { expect, test, vi } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { enterContainer, host, openPage, requests, server } from '../../../../simulator/testing'

const DETAIL = '/api/c-bff-product/bill/v2/detail'

/** Opens the page with what the server sends, and waits until it is there. */
async function openWith(component: unknown, phone?: Parameters<typeof openPage>[2]) {
  // The handler must be in place before the page opens, as the page asks for its bill on opening.
  server.use(post(DETAIL, () => ok({ component })))
  await openPage('CommonDetail', { orderNo: '7', transType: 'u3' }, phone)
  // Without this wait, `shown` could read the page before the bill is there, and the cases that
  // expect no text would pass too early.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
}

/**
 * The text that follows the page title, run together without separators. If the title is missing
 * this is undefined, which also fails the cases that expect an empty text.
 */
const shown = () => document.body.textContent?.split('Transaction Details')[1]
const words = (content: string) => ({ content })
/**
 * `more` is spread last, so a case can replace the name or the value as well as add fields.
 */
const row = (style: string | undefined, value: string, more?: BillDetailItem): BillDetailItem => ({
  component: 'leftRight',
  style,
  name: words('Name'),
  value: words(value),
  ...more,
})

test('a transfer is understood, its fees are explained, its number copied and its receipt shared', async () => {
  // Replaces the native clipboard, so that the copied text can be checked.
  const copy = vi.spyOn(Clipboard, 'setString').mockImplementation(() => {})
  await openPage('CommonDetail', { orderNo: 'TF2606181405', transType: '01' })
  await screen.findByText('-₦25,000.00')
  screen.getByText('Successful')

  fireEvent.click(screen.getByRole('button', { name: 'About Fees' }))
  await screen.findByText('Electronic levy')
  fireEvent.click(screen.getByText('Got it'))

  fireEvent.click(screen.getByText('TF2606181405'))
  expect(copy).toHaveBeenCalledWith('TF2606181405')
  await waitFor(() => expect(host.toasts).toEqual(['successfully copied to clipboard']))

  const share = screen.getByRole('button', { name: 'Share Receipt' })
  fireEvent.click(share)
  fireEvent.click(share)
  // Both taps came at once, and one page was opened.
  expect(host.pages).toHaveLength(1)
  // The receipt opens in a container of its own, which the test has to enter before it can look
  // for the text.
  await enterContainer()
  await screen.findByText('Transaction Receipt')
  await screen.findByText('Share as Image')
})

/**
 * 5 June 2024, 9:05 in local time, as months count from 0. The expected text is therefore the same
 * in any time zone.
 */
const nineFive = new Date(2024, 5, 5, 9, 5).getTime()

// Each case gives a bill and the text it leaves on the page. Missing groups and items, unknown
// kinds and unknown styles are skipped without harming their neighbours. A time is read from the
// digits within its text, and one without digits leaves the name alone. A group is dropped when
// its first item is a head or a footer: `[B, C as footer]` is shown and `[D as footer]` is not.
// The bottom button is the exception, as it is found even in a dropped group, and the first one
// wins.
test.each<[string, unknown, string]>([
  ['nothing', undefined, ''],
  ['no groups', [], ''],
  ['a missing group, an empty one and one with a missing item', [null, [], [null, row('common', 'A')]], 'NameA'],
  ['items without a kind, or of one from the future', [[{ value: words('A') }, { component: 'map' }]], ''],
  ['a title in any style', [[{ component: 'title', style: 'money', value: words('Airtime') }]], 'Airtime'],
  [
    'a status with its note',
    [[{ component: 'status', showName: 'Pending', tipsContent: 'Wait' }, { component: 'status' }]],
    'PendingWait',
  ],
  [
    'notes and services',
    [
      [
        { component: 'tips', content: words('Note') },
        { component: 'crm', title: words('Help'), crmInfo: [{ name: words('Call') }] },
        { component: 'crm' },
      ],
    ],
    'NoteHelpCall',
  ],
  [
    'a token, with a caption where it has one',
    [[{ component: 'token', title: words('PIN'), content: words('1') }]],
    ' PIN 1',
  ],
  [
    'a second line, unless it is empty',
    [
      [
        row('common', 'A', { additionalFunc: { func: 'subValue', subValue: words('below') } }),
        row('common', 'B', { additionalFunc: { func: 'subValue', subValue: words('') } }),
      ],
    ],
    'NameAbelowNameB',
  ],
  ['a time', [[row('time', ` ${nineFive}ms`), row('time', 'soon')]], 'NameJun 05, 2024 9:05:00 AMName'],
  [
    'the price before a discount',
    [
      [
        row('money', '₦5', {
          name: words('Fee  '),
          additionalFunc: { func: 'crossed_price', crossedPrice: words('₦9') },
        }),
        row('money', '₦5', { additionalFunc: { func: 'crossed_price' } }),
      ],
    ],
    'Fee₦9₦5Name₦5',
  ],
  ['rows of other styles', [[row('1_Line', 'A'), row(undefined, 'B')]], ''],
  [
    'groups that begin with a head or a footer',
    [
      [{ component: 'tips', position: 'head' }, row('common', 'A')],
      [row('common', 'B'), row('common', 'C', { position: 'footer' })],
      [row('common', 'D', { position: 'footer' })],
    ],
    'NameBNameC',
  ],
  [
    'the first of two buttons, also from a hidden group',
    [
      [{ position: 'head' }, { component: 'bottomButton', name: words('Share') }],
      [{ component: 'bottomButton', name: words('Call') }],
    ],
    'Share',
  ],
])('shows %s', async (_what, component, text) => {
  await openWith(component)
  expect(shown()).toBe(text)
})

/**
 * Called without an argument it makes a jump with no record of links, which is a case of its own.
 */
const jump = (jumpUrl?: object) => ({ additionalFunc: { func: 'jump', jumpUrl } })
const copies = { additionalFunc: { func: 'copy' } }

// The last column lists the effects of one tap. The phone's own link comes first, and a blank one
// such as `' '` gives way to `h5Url`. A token copies its value where it has one (1234) and
// otherwise the content that is seen (A). A phone number is dialled without its leading 234, so
// 2348034412907 becomes 8034412907.
test.each<[string, BillDetailItem, 'ios' | 'android', string[]]>([
  ['opens the link of the phone', row('common', 'A', jump({ iosUrl: 'ios', androidUrl: 'and' })), 'ios', ['ios']],
  [
    'opens the web page instead of a blank link',
    row('money', 'A', jump({ androidUrl: ' ', h5Url: 'web' })),
    'android',
    ['web'],
  ],
  ['opens nothing without a link', row('common', 'A', jump({ iosUrl: ' ', h5Url: '' })), 'ios', []],
  ['opens nothing without a record', row('common', 'A', jump()), 'ios', []],
  ['copies the value', row('money', 'A', copies), 'ios', ['copied A']],
  ['copies the token that is seen', { component: 'token', content: words('A'), ...copies }, 'ios', ['copied A']],
  [
    'copies the value of a token',
    { component: 'token', content: words('A'), value: words('1234'), ...copies },
    'ios',
    ['copied 1234'],
  ],
  ['does nothing on a plain row', row('common', 'A'), 'ios', []],
  ['calls without the country code', row('phone', '2348034412907'), 'android', ['called 8034412907']],
  ['opens a service', { component: 'crm', crmInfo: [{ name: words('A'), url: 'help' }] }, 'ios', ['help']],
])('a tap %s', async (_what, item, platform, effects) => {
  const copy = vi.spyOn(Clipboard, 'setString').mockImplementation(() => {})
  // Spying again on the same method can hand back the earlier spy with its calls, which would
  // count as effects of this tap.
  copy.mockClear()
  await openWith([[item]], { platform })
  // Finds the value, which begins with A or, for the phone number, with 2. The label "Name" does
  // not match.
  fireEvent.click(screen.getByText(/^[A2]/))
  // Pages, copies and calls go into one list, so an effect of the wrong kind fails the case as
  // well.
  expect([
    ...host.pages.map(({ path }) => path),
    ...copy.mock.calls.map(([text]) => `copied ${text}`),
    ...host.calls('callPhone').map(([number]) => `called ${number}`),
  ]).toEqual(effects)
})

test('the information icon tells what the server says, if anything', async () => {
  await openWith([
    [
      row('common', 'A', {
        name: words('Levy'),
        prompt: { promptMethod: 'popup', popup: { content: words('By law') } },
      }),
      row('money', 'B', { name: words('Tax'), prompt: { promptMethod: 'fold' } }),
    ],
  ])
  // The row without a popup is tried first, while no other dialog is open that could show a
  // Confirm button.
  fireEvent.click(screen.getByRole('button', { name: 'About Tax' }))
  expect(screen.queryByText('Confirm')).toBeNull()
  fireEvent.click(screen.getByRole('button', { name: 'About Levy' }))
  await screen.findByText('By law')
  screen.getByText('Confirm')
})

// Row A has a colour for the light theme alone, row B for the dark theme alone. #112233 is 17, 34,
// 51 and #445566 is 68, 85, 102. In the other theme each falls back to the default text colour,
// 32, 32, 70 on light and 255, 255, 255 on dark.
test.each([
  ['light', '17, 34, 51', '32, 32, 70'],
  ['dark', '255, 255, 255', '68, 85, 102'],
])('in the %s theme, a colour of the other one never stands in', async (theme, first, second) => {
  await openWith(
    [
      [
        row('common', 'A', { value: { content: 'A', fontColor: { fontColor: '#112233' } } }),
        row('common', 'B', { value: { content: 'B', fontColor: { darkFontColor: '#445566' } } }),
      ],
    ],
    { isDarkMode: theme === 'dark' },
  )
  // Compares the numbers by `toContain`, so the notation around them does not matter.
  expect(getComputedStyle(screen.getByText('A')).color).toContain(first)
  expect(getComputedStyle(screen.getByText('B')).color).toContain(second)
})

test('the bill of a ward is asked for as such; a refusal is told, and the page says that it has failed', async () => {
  // A bill with a `wardMemberId` has an endpoint of its own.
  const ward = '/api/c-bff-product/bill/v2/wardBill/detail'
  server.use(post(ward, () => fail('10003001', 'This order cannot be found')))
  await openPage('CommonDetail', { orderNo: '7', transType: 'u3', wardMemberId: '42' })
  await waitFor(() => expect(host.toasts).toEqual(['This order cannot be found']))
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  // An exact comparison: one request was made, and it carried the ward's id along with the order.
  expect(requests(ward)).toEqual([{ orderNo: '7', transType: 'u3', wardMemberId: '42' }])
  // Anchored at the start, so nothing of a bill may stand above the failure.
  expect(shown()).toMatch(/^Loading Failed/)

  fireEvent.click(screen.getByRole('button', { name: 'Back' }))
  expect(host.showsLayer).toBe(false)
})

test('on an iPhone, a session that has ended leaves no loader over the page', async () => {
  server.use(post(DETAIL, () => fail('CFRONT_000002', 'Signed out')))
  await openPage('CommonDetail', { orderNo: '7' }, { platform: 'ios' })
  // The request has to be seen first. Otherwise the next check could pass before loading has
  // begun.
  await waitFor(() => expect(requests(DETAIL)).toHaveLength(1))
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
})
