/*
 * Tests the page for a new split bill in a simulated host, and separately the functions that
 * divide an amount and pick people, as well as the component that draws the picked members. The
 * page tests fill in the form, send it, and look at the requests. They mainly guard that one bill
 * leads to one accepted request, also when the first attempt was refused, the button is pressed
 * twice, or the reply names no split bill.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { staticFile } from 'app/constants'
import { wait } from 'app/utils'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, openPage, renderInKit, requests, server } from '../../../../simulator/testing'
import { SelectSplitUsersItem } from './components/SelectSplitUsersItem'
import { type Person, pick, splitEvenly } from './people'
import type { NewSplitBill } from './service'

const CREATE = '/api/v2/transfer-product/split/createSplitBill'
const GROUP = '/api/cfront/member/queryGroupByGroupId'
const STATEMENT = '/api/cfront/split/bill/querySplitBillDetail'
/**
 * Waits for the text to appear, so it can be used right after something opens. `type` does not
 * wait: its field has to be there already.
 */
const press = async (name: string) => fireEvent.click(await screen.findByText(name))
const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } })

test('a bill is split with a group and a contact, once', async () => {
  await openPage('SplitBillCreatePage', { groupId: 'G1042' })
  await press('6 members, including you')
  await press('Tunde Balogun(tundeb)')
  await press('Add Contact')
  await host.answer('Blessing Eze')
  await screen.findByText('09025574418')
  await press('Done')

  // No amount has been entered yet, so each share is 0 and nothing can be sent.
  expect(screen.getByRole('button', { name: 'Send Request' }).getAttribute('aria-disabled')).toBe('true')
  type('Total amount', '100')
  type('Remark', ' Lunch ')
  // One of the six members was taken out and a contact added, which makes six again. ₦100 is
  // 10,000 kobo; divided by 6 and rounded down, that is 1,666. The five others pay 8,330 together,
  // which leaves 1,670 for the requester.
  screen.getByText('₦ 16.66')
  screen.getByText('Your own share is ₦16.70')
  server.use(post(CREATE, () => fail('SB_0001', 'Busy')))
  await press('Send Request')
  await waitFor(() => expect(host.toasts).toEqual(['Busy']))
  // Removes the refusal, so that the next request gets the simulator's usual answer.
  server.resetHandlers()
  await press('Send Request')
  await press('Send Request')
  await screen.findByText('Share between 6 members')
  screen.getByText('"Lunch"')

  // The first request is the refused one and is skipped. Of the two presses after it only one may
  // have sent a request, so `more` has to be empty.
  const [, created, ...more] = requests(CREATE) as NewSplitBill[]
  expect(more).toEqual([])
  expect(created).toMatchObject({ totalAmount: 10_000, splitNum: 6, splitRemark: 'Lunch' })
  expect(created?.splitBillOrderBos.map(({ payerPhone, orderAmount }) => [payerPhone, orderAmount])).toContainEqual([
    '09025574418',
    1666,
  ])
})

/** Shares a bill with Ada. `created` is the data of the reply. */
async function sendRequest(created?: unknown) {
  // The second entry has neither a member ID nor a phone number and is not listed. The page
  // therefore counts two members: the requester and the first entry.
  server.use(
    get(GROUP, () => ok([{ payerMemberId: '2', payerName: 'Ada' }, { payerName: 'Nobody' }])),
    post(CREATE, () => ok(created)),
  )
  await openPage('SplitBillCreatePage', { groupId: 'G1042' })
  await screen.findByText('2 members, including you')
  type('Total amount', '100')
  await press('Send Request')
}

// The reply may be the number as a text, as a number, or inside an object. The statement is asked
// for with a text each time, since `stringContaining` matches nothing else.
test.each(['SB240618001', 240618001, { splitNo: 240618001 }])('%j names the new split bill', async created => {
  await sendRequest(created)
  await waitFor(() => expect(requests(STATEMENT)).toEqual([{ splitNo: expect.stringContaining('240618001') }]))
  expect(requests(CREATE)).toMatchObject([{ splitNum: 2, splitBillOrderBos: [{ owner: true }, { payerName: 'Ada' }] }])
})

test('a request that went out is not sent again, although the reply names no split bill', async () => {
  // The host takes a moment to close the page.
  const exit = vi.spyOn(NativeModules.ZOZIRuzara, 'exit').mockReturnValue(undefined)
  await sendRequest()
  await waitFor(() => expect(exit).toHaveBeenCalledOnce())
  // Lets React apply the emptied amount, so that the next press meets the disabled button.
  await act(async () => {})
  await press('Send Request')
  // Leaves time for a second request to arrive, if one were sent, before they are counted.
  await wait(50)
  expect(host.toasts).toEqual(['Your request has been sent'])
  expect(requests(CREATE)).toHaveLength(1)
  exit.mockRestore()
})

/**
 * The name serves as the member ID, and "me" marks the requester.
 */
const people = (...names: string[]): Person[] =>
  names.map(name => ({ payerMemberId: name, owner: name === 'me', isPicked: true }))

// 1,000 among three is 333 each with 1 left over, which makes the requester's share 334 wherever
// he is in the list. 1,001 leaves 2 over; without the requester the first payer gets 335.
test.each([
  ['the requester', 1000, people('a', 'me', 'b'), [333, 334, 333]],
  ['the first payer, when the requester has no share,', 1001, people('a', 'b', 'c'), [335, 333, 333]],
])('%s carries what cannot be divided', (_, total, members, shares) => {
  expect(splitEvenly(total, members).map(({ orderAmount }) => orderAmount)).toEqual(shares)
})

test('whoever is listed already is not listed twice', () => {
  const listed = [{ payerMemberId: 'a', payerPhone: '2348034412907', isPicked: false }]
  // The first person is known by phone number, although it is written with the country code in one
  // place and a leading 0 in the other; the second is known by member ID. Both lead to the listed
  // entry, which becomes picked, so only "b" is added.
  expect(pick(listed, [{ payerPhone: '08034412907' }, { payerMemberId: 'a' }, { payerMemberId: 'b' }])).toMatchObject([
    { payerMemberId: 'a', isPicked: true },
    { payerMemberId: 'b', isPicked: true },
  ])
})

// Without members a prompt shows, and a single one appears with name and tag. Of several, at most
// five pictures are drawn, from the last one back: 7 members give 7 to 3, then "+2".
test.each([
  [0, 'Split bill with'],
  [1, 'Member 1tag1Note'],
  [5, '54321Note'],
  [7, '76543+2Note'],
])('%i picked members are drawn, the last one first', (count, drawn) => {
  const members = Array.from({ length: count }, (_, index) => ({
    payerMemberId: `${index + 1}`,
    payerName: `Member ${index + 1}`,
    payerKovaloTag: `tag${index + 1}`,
    payerHeadPortrait: staticFile(`${index + 1}.png`),
  }))
  const { container } = renderInKit(
    <SelectSplitUsersItem splitUsers={members} splitUsersTips="Note" onPress={() => {}} />,
  )
  // The number in each file name tells whose picture it is. The pictures are compared only when
  // there are several members.
  const pictures = [...container.querySelectorAll('img')].map(({ src }) => src.match(/(\d)\.png/)?.[1])
  expect((count > 1 ? pictures.join('') : '') + container.textContent).toBe(drawn)
})
