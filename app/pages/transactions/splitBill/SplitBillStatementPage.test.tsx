/*
 * Drives the statement page of a split bill against a simulated host and back-end, both as the
 * requester (`OWN`) and as a member who owes a share (`ASKED`). A test opens the page, presses
 * buttons by their text, answers the host's payment page through `host`, and then checks toasts,
 * opened pages and recorded requests. Failures come from handlers put in front of the usual ones
 * with `server.use`, while changes to `splitBills` alter what the back-end reports on the next
 * load.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { wait } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { splitBills } from '../../../../simulator/backend/splitBill'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'

const SPLIT = '/api/cfront/split/bill'
/**
 * These objects serve both as the page's route parameters and as the request bodies expected
 * later.
 */
const [OWN, ASKED] = [{ splitNo: 'SB240618001' }, { splitNo: 'SB240618002' }]
/**
 * `findByText` waits for the button, so a press may directly follow a load or the opening of a
 * dialog.
 */
const press = async (name: string) => fireEvent.click(await screen.findByText(name))

test('the requester reminds the others, and gives the bill up', async () => {
  await openPage('SplitBillStatementPage', OWN)
  await screen.findByText('Earned 5 Point')
  await press('Remind to pay')
  // A double press must lead to one reminder: the list of toasts below holds a single entry.
  await press('Remind to pay')
  await waitFor(() => expect(host.toasts).toEqual(['Notifications has been sent to remind people to pay']))
  await press('Cancel')
  await press('No')
  // The first dialog has to be gone before Cancel is pressed again, so that 'Yes' answers the
  // second one.
  await waitFor(() => expect(screen.queryByText('No')).toBeNull())
  await press('Cancel')
  await press('Yes')
  await screen.findByText('Canceled')
  expect(screen.queryByText('Remind to pay')).toBeNull()
  expect(requests(`${SPLIT}/billCancelled`)).toEqual([OWN])
  expect(host.calls('postEventBus')).toEqual([[{ eventType: 389 }]])
})

test('a payer whose payment fails tries again, and is done', async () => {
  await openPage('SplitBillStatementPage', ASKED)
  await press('Pay now')
  await press('Pay now')
  expect(host.pages).toEqual([{ path: '/sm/aa_bill_pay', params: { extra_data: ASKED.splitNo } }])
  await host.answer('refused')
  await wait(CHECKOUT_COMES)

  // Entry 1 is the payer's own share. Its `orderNo` is what the page sends as `orderId` when it
  // retries.
  const orderId = splitBills[ASKED.splitNo]?.splitBillOrderBos?.[1]?.orderNo
  server.use(post(`${SPLIT}/retry/pay`, () => fail('SB_0001', 'Not yet')))
  await press('Try again')
  // Compared as sets, so the same message may be shown more than once.
  await waitFor(() => expect(new Set(host.toasts)).toEqual(new Set(['Not yet'])))
  server.use(post(`${SPLIT}/retry/pay`, () => ok()))
  await press('Try again')
  await host.answer('paid')
  await screen.findByText('Paid to Tunde Balogun')
  expect(requests(`${SPLIT}/retry/pay`)).toEqual([{ orderId }, { orderId }])
  await wait(CHECKOUT_COMES)
  await press('Confirm')
  expect(host.showsLayer).toBe(false)
})

test.each(['android', 'ios'] as const)('on %s a share is not offered again before it was read', async platform => {
  await openPage('SplitBillStatementPage', ASKED, { platform })
  await press('Pay now')
  await expect.poll(() => host.showing).toBeTruthy()
  // The network goes only after the host's page shows, so it is the reload after the payment that
  // fails. The old statement, with its 'Pay now', must not come back then.
  network.mode = 'offline'
  await host.answer('paid')
  await screen.findByText('Loading Failed')
  expect(screen.queryByText('Pay now')).toBeNull()
  network.mode = 'normal'
  await press('Retry')
  await screen.findByText('Paid to Tunde Balogun')
})

test('a failed share that became payable without a reply can be paid', async () => {
  const own = splitBills[ASKED.splitNo]?.splitBillOrderBos?.[1]
  Object.assign(own ?? {}, { orderStatus: 3, showPayAgain: true })
  server.use(
    http.post(`*${SPLIT}/retry/pay`, () => {
      // The share becomes payable and the reply is dropped: the page sees a failure and learns the
      // new status only by reading the statement again.
      Object.assign(own ?? {}, { orderStatus: 1 })
      return HttpResponse.error()
    }),
  )
  await openPage('SplitBillStatementPage', ASKED)
  await press('Try again')
  await screen.findByText('Pay now')
  expect(host.pages).toEqual([])
})

test('a statement that cannot be renewed stays; one that never came can be asked for again', async () => {
  // This reply succeeds but has no `splitBillOrderBos`, which the page treats as a failed load.
  server.use(get(`${SPLIT}/querySplitBillDetail`, () => ok({ splitStatus: 1 })))
  await openPage('SplitBillStatementPage', OWN)
  await screen.findByText('Loading Failed')
  server.resetHandlers()
  await press('Retry')
  await screen.findByText('Share between 4 members')
  // One failing query of the two is enough to fail the reload. The statement already shown stays,
  // and the reason appears as a toast.
  server.use(post(`${SPLIT}/queryTransferConfig`, () => fail('SB_0001', 'Busy')))
  await host.notify('freshStatement')
  await waitFor(() => expect(host.toasts).toEqual(['Busy']))
  screen.getByText('Share between 4 members')
})

test('a cancel whose reply was lost shows once the statement can be read', async () => {
  await openPage('SplitBillStatementPage', OWN)
  await press('Cancel')
  server.use(
    http.get(`*${SPLIT}/billCancelled`, () => {
      Object.assign(splitBills[OWN.splitNo] ?? {}, { splitStatus: 6 })
      return HttpResponse.error()
    }),
  )
  await press('Yes')
  await screen.findByText('Canceled')
  expect(host.toasts).toEqual(['Network error, please try again.'])
})

test('a cancel that does not reach the back-end says why', async () => {
  server.use(http.get(`*${SPLIT}/billCancelled`, () => HttpResponse.error()))
  await openPage('SplitBillStatementPage', OWN)
  await press('Cancel')
  await press('Yes')
  await waitFor(() => expect(host.toasts).toEqual([expect.stringMatching(/./)]))
  // The host is told about a cancellation only after a successful reply.
  expect(host.calls('postEventBus')).toEqual([])
  await screen.findByText('Remind to pay')
})
