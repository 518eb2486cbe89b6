/*
 * Opens the receipt page in a simulated host with a fake back-end, and checks what is requested,
 * drawn and reported. The table of receipts compares the whole text of the page, so an item too
 * many fails as surely as a missing one. The other tests look at the commands that reach the host,
 * at taps on the items, and at a refused request.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { BillDetailItem } from 'app/components'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../simulator/testing'

const RECEIPT = '/api/c-bff-product/bill/v2/receipt'
/**
 * Both buttons hand over a JPEG file. The document is made from the picture by the host.
 */
const PICTURE = expect.stringMatching(/\.jpg$/)

test('a receipt is shared as a picture and saved as a document', async () => {
  await openPage('TransactionReceiptPage', { orderNo: 'EL2606160730', transType: '05', wardMemberId: '42' })
  await screen.findByText('4928 1775 0366 1490 2385')
  // `wardMemberId` is among the parameters of the page but not in the request: only the two fields
  // of a receipt request are passed on.
  expect(requests(RECEIPT)).toEqual([{ orderNo: 'EL2606160730', transType: '05' }])

  fireEvent.click(screen.getByText('Save as PDF'))
  await waitFor(() => expect(host.commandsSent('photo/save')).toEqual([{ images: [PICTURE], type: 2 }]))

  // The host itself reports what it refuses.
  host.commands['shareCommon/shareImage'] = () => Promise.reject({ code: 1 })
  // The tap on "Save as PDF" came just before. With its time reset, the first of the next two taps
  // goes through and the second is dropped as too fast, which leaves one command.
  resetLastTime()
  fireEvent.click(screen.getByText('Share as Image'))
  fireEvent.click(screen.getByText('Share as Image'))
  await waitFor(() => expect(host.commandsSent('shareCommon/shareImage')).toEqual([{ imagePath: PICTURE }]))
})

const words = (content: string) => ({ content })
/**
 * Each item has both a name and a value, so the text on the page tells which of them were drawn.
 * The space at the end of the name reveals where it is trimmed.
 */
const item = (component: string, style?: string, more?: BillDetailItem): BillDetailItem => ({
  component,
  style,
  name: words('Name '),
  value: words('A'),
  ...more,
})

// Each case has a name, the groups, the text expected between title and buttons, and the number of
// lines. The five styles of rows give four rows: "Name A" for common, "NameA" for money, whose
// name is trimmed, "Name A" for phone, and "Name " for time, because "A" is not a time. "1_Line"
// draws nothing. In the case with four groups, the lines follow the first and the third: the token
// draws nothing itself but still makes its group count, while the empty group gets no line.
test.each<[string, unknown, string, number]>([
  ['no groups', undefined, '', 0],
  ['every group, whatever its position', [[item('logo', undefined, { position: 'head' }), item('amount')]], 'A', 0],
  ['titles of two styles', [[item('title', 'common'), item('title', 'time'), item('title', 'money')]], 'AA', 0],
  [
    'rows of four styles',
    [['common', 'money', 'phone', 'time', '1_Line'].map(style => item('leftRight', style))],
    'Name ANameAName AName ',
    0,
  ],
  [
    'a second line, and no price before a discount',
    [
      [
        item('leftRight', 'common', { additionalFunc: { func: 'subValue', subValue: words('below') } }),
        item('leftRight', 'money', { additionalFunc: { func: 'crossed_price', crossedPrice: words('₦9') } }),
      ],
    ],
    'Name AbelowNameA',
    0,
  ],
  ['a note from its value', [[item('tips'), { component: 'tips', content: words('B') }]], 'A', 0],
  ['a line after each group but the last', [[item('token')], [], [item('tips')], [item('status')]], 'A', 2],
  ['a line above an empty last group', [[item('tips')], [item('tips')], []], 'AA', 2],
])('shows %s', async (_what, component, text, lines) => {
  server.use(post(RECEIPT, () => ok({ component })))
  await openPage('TransactionReceiptPage')
  // While the receipt loads, its items are missing from the text, so the comparison has to wait
  // for the end of loading.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  expect(document.body.textContent).toBe(`Transaction Receipt${text}Share as ImageSave as PDF`)
  expect(screen.queryAllByRole('separator')).toHaveLength(lines)
})

test('nothing on a receipt answers to a tap', async () => {
  server.use(
    post(RECEIPT, () =>
      ok({
        component: [[item('leftRight', 'phone'), item('leftRight', 'common', { additionalFunc: { func: 'copy' } })]],
      }),
    ),
  )
  await openPage('TransactionReceiptPage')
  for (const value of await screen.findAllByText('A')) fireEvent.click(value)
  // The phone row starts no call, and the row with the "copy" function shows no toast.
  expect([...host.calls('callPhone'), ...host.toasts]).toEqual([])
})

test('a refusal is told and leaves an empty card, and the arrow leaves', async () => {
  server.use(post(RECEIPT, () => fail('10003001', 'This order cannot be found')))
  await openPage('TransactionReceiptPage', { orderNo: '7' })
  await waitFor(() => expect(host.toasts).toEqual(['This order cannot be found']))
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  fireEvent.click(screen.getByRole('button', { name: 'Back' }))
  expect(host.showsLayer).toBe(false)
})
