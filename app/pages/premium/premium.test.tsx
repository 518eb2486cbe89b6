/*
 * Drives the premium pages against a simulated host and back end, and checks the screen together
 * with the requests, storage commands, opened pages and toasts that result. The page tests open a
 * page by its route name, press texts and poll the recorded calls, because replies and storage
 * answer later. Single replies are replaced with `server.use` or held back with `later`, and
 * `network.mode` cuts the connection. The rules in the home's model are tested directly, without a
 * page.
 */
import { fireEvent, screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { host, later, layOut, network, openPage, requests, server } from '../../../simulator/testing'
import { isDifferentYearOrMonth, loanOffer, marqueeRows, withCouponStatus } from './home/model'

const VIP = '/api/wallet-base-service/premiumVip'
/**
 * The home's config comes from this address and its data from `/data` below it, so the two loads
 * are counted apart.
 */
const HOME = '/api/online-agent-product/vip/v2/homepage'

/**
 * Waits for the text and takes the first match, as a text may stand in several places. The time of
 * the last press is reset because presses in a test follow each other so quickly that they would
 * count as double taps.
 */
async function press(text: string | RegExp) {
  const [first] = await screen.findAllByText(text)
  resetLastTime()
  fireEvent.click(first as HTMLElement)
}

test.each(['android', 'ios'] as const)(
  'on %s the next visit shows the stored page, to its own member alone',
  async platform => {
    const first = await openPage('KovaloPremium', {}, { platform })
    await screen.findByTestId('opening animation')
    // The three saves are the data, the config and the time of the visit. Leaving earlier could
    // lose one of them, and without the time the next visit would count as the first of a month.
    await expect.poll(() => host.commandsSent('storage/save')).toHaveLength(3)
    first.unmount()

    // With the back end offline, whatever appears now can only come from the storage.
    const second = await openPage('KovaloPremium', {}, { platform, backend: 'offline' })
    await screen.findByText('Chidinma Okafor')
    await screen.findByText('₦12,840.50')
    expect(screen.queryByTestId('opening animation')).toBeNull()
    second.unmount()

    // The keys end with the member's id, so this member finds neither records nor a time. The
    // failed load then leaves nothing to show but the retry.
    host.facts.user = { ...host.facts.user, memberId: '77' }
    await openPage('KovaloPremium', {}, { platform, backend: 'offline' })
    await screen.findByText('Retry')
    expect(screen.queryByText('Chidinma Okafor')).toBeNull()
  },
)

test('the pop-up ad follows the animation, also without its file', async () => {
  // Without its file the animation must still come to an end, or the ad that waits for it would
  // not appear.
  host.commands['lottie/getFile'] = () => Promise.reject(new Error('No such file'))
  await openPage('KovaloPremium')
  await screen.findByTestId('opening animation')
  expect(host.calls('showInterstitialAdView')).toEqual([])
  await expect.poll(() => host.calls('showInterstitialAdView')).toHaveLength(1)
})

test('a coupon is claimed once', async () => {
  await openPage('KovaloPremium', {}, { example: 'default' })
  // The reply is held back so that the second press falls into the running claim. `press` has
  // reset the double-tap check, so that check cannot be what stops the second request. The empty
  // reply has no status, and the home then takes `CLAIMED`, which reads "Use".
  const { answer, reply } = later(ok({}))
  server.use(post('/api/online-agent-product/vip/collectCoupon', reply))
  await press('Claim')
  await press('Claim')
  answer()
  await screen.findByText('Use')
  expect(requests('/api/online-agent-product/vip/collectCoupon')).toEqual([{ actNo: 'ACT2606', couponCode: 'AIR100' }])
})

test('a coupon claimed on the stored page is not undone by a reply from before', async () => {
  const first = await openPage('KovaloPremium', {}, { example: 'default' })
  await expect.poll(() => host.commandsSent('storage/save')).toHaveLength(3)
  first.unmount()

  // This reply belongs to a load that starts before the claim. It still has the coupon as
  // unissued, and its 100 would appear as ₦1.00, which makes a late arrival visible.
  const { answer, reply } = later(ok({ couponSection: { coupons: [{ status: 'UNISSUED' }] }, totalEarned: 100 }))
  server.use(get(`${HOME}/data`, reply))
  await openPage('KovaloPremium')
  await expect.poll(() => requests(`${HOME}/data`)).toHaveLength(1)
  // The held reply stays with the running request. The load that the claim starts gets the
  // simulator's usual answer.
  server.resetHandlers()
  await press('Claim')
  await screen.findByText('Use')
  answer()
  await expect(screen.findByText('₦1.00', {}, { timeout: 500 })).rejects.toThrow()
  expect(screen.getByText('Use')).toBeTruthy()
})

test('a claim marks its own coupon in a row that has changed, or none', () => {
  const data = { couponSection: { coupons: [{ couponCode: 'A' }, { couponCode: 'B' }] } }
  // Index 0 now holds coupon A, so B is looked up by its codes and found at index 1. Neither has
  // an `actNo`, and two missing values count as equal.
  expect(withCouponStatus(data, 0, { couponCode: 'B' }, 'CLAIMED').couponSection?.coupons).toEqual([
    { couponCode: 'A' },
    { couponCode: 'B', status: 'CLAIMED' },
  ])
  // `toBe` asks for the very same object: a coupon that is gone must not cause a changed copy.
  expect(withCouponStatus(data, 0, { couponCode: 'C' }, 'CLAIMED')).toBe(data)
})

test('the month rule and the rows of the marquee', () => {
  // Month 4 is May, and day 32 runs over into 1 June. So 31 May is in the same month, while 1
  // June, May of another year and an invalid time are not.
  const may = (year: number, day: number) => new Date(year, 4, day).getTime()
  expect(
    [may(2025, 31), may(2025, 32), may(2024, 1), Number.NaN].map(time => isDifferentYearOrMonth(time, may(2025, 1))),
  ).toEqual([false, true, true, true])
  // Three notices give 5 × 3 rows and the first one again, 16 in all. A single notice is not
  // repeated.
  expect([[], [1], [1, 2, 3]].map(notices => marqueeRows(notices).length)).toEqual([0, 1, 16])
})

test('a granted trial unlocks the home, and leads to its task', async () => {
  await openPage('KovaloPremium', {}, { example: 'notPremium' })
  await press('Activate')
  await press('Go Check Your Benefits')
  await press('View')
  await screen.findByText('Premium Trial Task')
  // One load on opening, and one after the grant.
  expect(requests(HOME)).toHaveLength(2)
})

test('an activation that got no reply may have unlocked the home', async () => {
  await openPage('KovaloPremium', {}, { example: 'notPremium' })
  await screen.findByText('Activate')
  // From here on the claim gets no reply and rejects. The home reloads after a failed claim too,
  // which is the second request awaited below.
  network.mode = 'lost'
  await press('Activate')
  await expect.poll(() => requests(HOME)).toHaveLength(2)
})

test('the privileges sheet opens above the introduction, and closes before its link opens', async () => {
  await openPage('KovaloPremium', {}, { example: 'default' })
  await press('Bill Payment')
  await press('Pay a Bill')
  await press('Electricity')
  // Comparing the whole list also shows that neither the introduction nor the sheet was opened as
  // a page of the host.
  expect(host.pages.map(({ path }) => path)).toEqual(['/electricity/home'])
  expect(screen.queryByText('Electricity')).toBeNull()
})

// Each row overrides the tag built below, which by itself would offer to double the limit. Amounts
// are in hundredths, so 1000 reads 10.00. The last two rows differ in the first-loan flag alone:
// it brings the offer back to a member with `ifPreCreditPremiumUserFlag`.
test.each([
  [{ ifPremiumUserFlag: false }, 'High Amount Low Interest', undefined],
  [{ ifCashInCreditFlag: true, outstandingAmount: 1000 }, '10.00 to be Repay', 'apply'],
  [{ ifOpenedCashAccountFlag: false }, 'Get Credit Limit in 1min', 'apply'],
  [{ ifPreCreditPremiumUserFlag: true }, '100.00 Credit Limit', 'apply'],
  [{ ifPreCreditPremiumUserFlag: true, ifFirstLoanFlag: true }, 'Double the limit', 'reassess'],
])('the loan tile with %o', (flags, subtitle, action) => {
  const tag = {
    ifPremiumUserFlag: true,
    ifOpenedCashAccountFlag: true,
    ifCanReevaluate: true,
    cashAvailableAmount: 10000,
  }
  expect(loanOffer({ ...tag, ...flags })).toEqual({ subtitle, action })
})

test('a reassessment shows the new limit', async () => {
  await openPage('KovaloPremium', {}, { example: 'default' })
  await press('Double the limit')
  await screen.findByText('120,000.00 Credit Limit')
})

// The refusal may come from either of these two requests, and both must end in a single toast.
test.each(['/api/cfront/yacard/query/loanRoute', '/api/cfront/cashLoan/submit'] as const)(
  'a refusal of %s is told once',
  async path => {
    server.use(post(path, () => fail('CL1', 'Not today')))
    await openPage('KovaloPremium', {}, { example: 'default' })
    await press('Double the limit')
    await expect.poll(() => host.toasts).toEqual(['Not today'])
    // The tag is loaded on opening, and a refusal does not load it again.
    expect(requests('/api/loan/cashLoan/queryPremiumUserTag')).toHaveLength(1)
  },
)

test('free SMS can be claimed when their status does not tell', async () => {
  // The reply lacks `claimable`, and a missing answer must not block the claim.
  server.use(get('/api/online-agent-product/vip/benefit/claim/status', () => ok({})))
  await openPage('KovaloPremiumIntroduction', { businessCode: 'FREE_SMS' })
  await press('Claim')
  await screen.findByText(/^Benefit claimed!/)
})

test('a savings plan shows its exact rate, and opens', async () => {
  await openPage('KovaloPremiumIntroduction', {}, { example: 'savingsPlan' })
  await press('7% p.a.')
  expect(host.pages[0]?.path).toBe('arouter://manage_money/plan_detail_activity?orderNo=FS2606180001&transType=r1')
})

test('whoever may have saved is not asked to save again', async () => {
  await openPage('KovaloPremiumIntroduction', { businessCode: 'SAVING' })
  // The button is disabled at first, and a press would then do nothing, so the test waits until it
  // can be used.
  await expect
    .poll(() => screen.getByRole('button', { name: 'Go Save' }).getAttribute('aria-disabled'))
    .not.toBe('true')
  await press('Go Save')
  await expect.poll(() => host.pages).toHaveLength(1)
  // The member may have saved on the page that was opened. When the question cannot be answered
  // after the return, a retry takes the place of the button.
  network.mode = 'offline'
  await host.leave()
  await screen.findByText('Retry')
  expect(screen.queryByText('Go Save')).toBeNull()
})

test('a call is asked for with a whole number only, and rated when it is finished', async () => {
  await openPage('KovaloPremiumCustomer')
  await press('Request a Call')
  const field = await screen.findByDisplayValue('803 1647 725')
  // The first number is one digit short. The second has eleven digits like a local number, but
  // starts with the country code and is therefore incomplete. Only the third is whole, and it is
  // sent in its local form, 08031647725.
  for (const value of ['0803164772', '23480316477', '2348031647725']) {
    fireEvent.change(field, { target: { value } })
    await press('Confirm')
  }
  await screen.findByText('We have your request.')
  expect(requests(`${VIP}/confirm`)).toEqual([{ phone: '08031647725' }])

  await host.show('another app')
  await host.show('this app')
  await press('Rate Now')
  await screen.findByText('Perfect')
  fireEvent.click(screen.getByLabelText('4 of 5 stars'))
  // The page has several "Confirm" buttons, and the last one belongs to the dialog opened last.
  fireEvent.click(screen.getAllByRole('button', { name: 'Confirm' }).at(-1) as HTMLElement)
  await expect.poll(() => requests(`${VIP}/submitOutboundReviewForCustomer`)).toMatchObject([{ score: 4 }])
})

test('a dismissal sends no stars', async () => {
  await openPage('KovaloPremiumCustomer', {}, { example: 'completed' })
  await press('Cancel')
  // The exact body proves that no `score` goes along with the case number.
  await expect.poll(() => requests(`${VIP}/submitOutboundReviewForCustomer`)).toEqual([{ specificNo: 'VC260600' }])
})

test('a call whose case has no status can be rated', async () => {
  server.use(
    get(`${VIP}/outboundTaskDetail`, () => ok({ specificNo: 'VC260599' })),
    post('/api/crm-customer-service/outboundTask/getOutboundReviewForCustomer', () => ok({ list: [] })),
  )
  await openPage('KovaloPremiumCustomerDetail', { specificNo: 'VC260599' })
  await press('Rate Now')
  await screen.findByText('Rate Our Service')
})

test('a review without stars is not shown as "Perfect"', async () => {
  // This review has a suggestion but no score, and the missing score must not be read as the best
  // one.
  server.use(
    post('/api/crm-customer-service/outboundTask/getOutboundReviewForCustomer', () => ok([{ suggestion: 'Too late' }])),
  )
  await openPage('KovaloPremiumCustomerDetail', { specificNo: 'VC260599' })
  await screen.findByText('Too late')
  expect(screen.queryByText('Perfect')).toBeNull()
})

test('a redeemed value that the home does not get is no 0', async () => {
  // Without a total the page shows dashes, since a 0 would claim that nothing was redeemed.
  server.use(get(`${HOME}/data`, () => ok({})))
  await openPage('KovaloPremium', {}, { example: 'default' })
  await screen.findByText('--')
})

test('a short page ends the history', async () => {
  layOut()
  server.use(
    post(`${VIP}/outboundTaskList`, () => ok({ list: [{ specificNo: 'VC260600' }], curPage: 1, totalPage: 1 })),
  )
  await openPage('KovaloPremiumCustomerHistory')
  await screen.findByText('-End-')
  await press('Case No.VC260600')
  await screen.findByText('Great')
  // The single row on page 1 of 1 ends the list, so page 2 is not asked for.
  expect(requests(`${VIP}/outboundTaskList`)).toEqual([{ pageNum: 1, pageSize: 20 }])
})
