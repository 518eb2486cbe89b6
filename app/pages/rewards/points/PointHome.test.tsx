/*
 * Drives the cashback page against a simulated back-end and host, checking what was sent as well
 * as what is shown. The tests cover claiming, recovery after a lost reply, a slow month overtaken
 * by a newer pick, and hiding the host's loader.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { wait } from 'app/utils'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'

const STATEMENT = '/api/cfront/loyalty/statementView'

/** Buttons take their new handlers a moment after they are drawn. */
async function loaderGone() {
  // Claims and reloads show the loader, so a tap made before it is gone could be ignored.
  await expect.poll(() => screen.queryByLabelText('Loading')).toBeNull()
  await act(() => wait(30))
}

test('one coin is claimed, then all that are left; blank coins are never sent', async () => {
  await openPage('PointHome')
  fireEvent.click(await screen.findByText('Airtime'))
  // This second tap comes while the first claim is running. PT901 is expected in one request only,
  // so the tap must be dropped.
  fireEvent.click(screen.getByText('Airtime'))
  await screen.findByText('185 to be claimed')
  await loaderGone()
  fireEvent.click(screen.getByText('Data'))
  await screen.findByText('155 to be claimed')
  await loaderGone()
  fireEvent.click(screen.getByText('Claim All'))
  await screen.findByText('+₦150.00')
  expect(requests('/api/marketing-service/loyalty/account/batchClaimPoint')).toEqual([
    { bizIdList: ['PT901'] },
    { bizIdList: ['PT904'] },
    { bizIdList: ['PT902', 'PT903'] },
  ])
})

// The claim does reach the simulated back-end: once replies arrive again, the total reads 0
// without a second claim.
test('after a claim whose reply was lost no coin shows that may be gone', async () => {
  await openPage('PointHome')
  await screen.findByText('Airtime')
  await loaderGone()
  network.mode = 'lost'
  fireEvent.click(screen.getByText('Claim All'))
  await screen.findByText('Your coins could not be loaded')
  expect(screen.queryByText('Airtime')).toBeNull()
  network.mode = 'normal'
  fireEvent.click(screen.getAllByText('Retry')[0] as HTMLElement)
  await screen.findByText('0 to be claimed')
})

test('a month that answers late does not replace the one that was picked', async () => {
  const rows = (cashbackBusinessChannel: string) => ok({ list: [{ loyaltyOrderId: 1, cashbackBusinessChannel }] })
  const slow = later(rows('This month'))
  // Months count from 0 here, so this is 1 March 2024. The host answers with 17 March, and the
  // page must turn that into the start of the month.
  const march = new Date(2024, 2).getTime()
  server.use(post(STATEMENT, ({ body }) => (body.startDate === march ? rows('March') : slow.reply())))
  await openPage('PointHome')
  fireEvent.click(await screen.findByText(dayjs().format('MMM')))
  await host.answer(new Date(2024, 2, 17).getTime())
  await screen.findByText('March')
  slow.answer()
  await expect.poll(() => requests(STATEMENT)).toHaveLength(2)
  expect(requests(STATEMENT)).toContainEqual(
    expect.objectContaining({ endDate: new Date(2024, 3).getTime(), pageNum: 1 }),
  )
  // The late rows get 200 ms to appear; the test passes only if they do not.
  await expect(screen.findByText('This month', {}, { timeout: 200 })).rejects.toThrow()
})

// The page is opened with the host's loader showing, so a failed account request must still send
// the hide command exactly once.
test('the host’s loader is hidden also when the account fails', async () => {
  server.use(get('/api/cfront/coin/getPointAccountDetail', () => fail('500', 'Busy')))
  await openPage('PointHome', { useLoading: true })
  await expect.poll(() => host.commandsSent('loadingDialog/hide')).toHaveLength(1)
})
