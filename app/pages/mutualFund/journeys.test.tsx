/*
 * Walks through the fund pages as a member would, from the first page to the request that reaches
 * the backend. Each test opens a page in a simulated host, types and presses by visible text or
 * label, and answers the host's own pages, such as the PIN or the checkout, through the host
 * object. Failures come from two sides: the network object changes how requests travel, and
 * server.use replaces a single reply. The checks look at the screen, at the host's pages and
 * toasts, and at the bodies of the requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fundOf, holdingOf } from '../../../simulator/backend/funds/book'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { host, later, layOut, network, openPage, paste, requests, server } from '../../../simulator/testing'

const api = (path: string) => `/api/finance-fund-product/v1/${path}` as const
/**
 * Waits for at least one match and takes the last in document order, so a text that occurs more
 * than once is no error.
 */
const shown = async (text: string | RegExp) => (await screen.findAllByText(text)).at(-1) as HTMLElement

/**
 * Clears the time of the last click first. Otherwise two presses in quick succession would look
 * like a double click to the fast-click guard, and the second would be dropped.
 */
async function press(text: string) {
  const element = await shown(text)
  resetLastTime()
  fireEvent.click(element)
}
/**
 * Replaces the whole value in one change event; it does not type key by key.
 */
const type = async (label: string | RegExp, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } })

// The form takes whole units of money and the request hundredths: 20000 becomes 2_000_000. The
// total of ₦20,100.00 shows a fee of 100, which is 0.5%.
test('a purchase is ordered once, paid at the checkout, and its result leads past the form', async () => {
  await openPage('FundDetail', { fundId: 'AGF' })
  await shown('Equity')
  await press('Invest')
  await type('Amount to invest', '20000')
  await shown('₦20,100.00')
  // Held before the first press, so that the second click hits the same button even if the page
  // has changed by then.
  const button = await shown('Purchase')
  await press('Purchase')
  // With the time cleared, the fast-click guard lets the second click through. What has to stop it
  // is the form's own protection against a second order.
  resetLastTime()
  fireEvent.click(button)
  await host.answer('paid')
  expect(JSON.stringify(host.pages)).toContain('Olbrix Aggressive Growth Fund')
  await shown('Successful')
  // toEqual on the whole list proves that there was exactly one order.
  expect(requests(api('order/createPurchaseOrder'))).toEqual([{ fundId: 'AGF', amount: 2_000_000 }])
  await press('Complete')
  await expect.poll(() => screen.queryByLabelText('Amount to invest')).toBeNull()
  // The journey began on the detail page, so "Complete" goes back inside the layer and does not
  // close it.
  expect(host.showsLayer).toBe(true)
})

// A running order empties the form, since a second press would buy again. A refused one keeps the
// amount for another try.
test.each([
  ['running', ''],
  ['refused', '20,000'],
])('after an order that is %s, the back key finds the amount "%s"', async (outcome, value) => {
  await openPage('FundPurchase', {}, { example: 'default' })
  await type('Amount to invest', '20000')
  await press('Purchase')
  await host.answer(outcome)
  await shown('Complete')
  await host.back()
  // The result has to be gone before the form is read, as going back takes a moment.
  await expect.poll(() => screen.queryByText('Complete')).toBeNull()
  await expect.poll(() => screen.getByLabelText<HTMLInputElement>('Amount to invest').value).toBe(value)
})

// The host page is left without an answer, so the order may or may not have been paid. The form
// treats that like a running order and empties itself.
test('after a checkout without an outcome, nothing is left to order again', async () => {
  await openPage('FundPurchase', {}, { example: 'default' })
  await type('Amount to invest', '20000')
  await press('Purchase')
  await host.leave()
  await expect.poll(() => screen.getByLabelText<HTMLInputElement>('Amount to invest').value).toBe('')
})

test('a web checkout, which tells no outcome, leaves no order to repeat', async () => {
  // Set before the page opens. This version on iOS leads to the web checkout, which the path among
  // the host's pages confirms.
  host.facts.version = '5.10.2'
  await openPage('FundPurchase', {}, { example: 'default', platform: 'ios' })
  await type('Amount to invest', '20000')
  await press('Purchase')
  await expect.poll(() => JSON.stringify(host.pages)).toContain('/tillora/checkout')
  expect(screen.getByLabelText<HTMLInputElement>('Amount to invest').value).toBe('')
})

test('nothing is bought while fee and minimum are not known', async () => {
  // Only this one request fails. The rest of the page loads, so what appears is due to the missing
  // fee and minimum alone.
  Object.assign(network, { mode: 'offline', only: api('order/getProductBeforeOrder') })
  await openPage('FundPurchase', {}, { example: 'riskReminder' })
  const retry = await shown('Retry')
  // The button is absent, not merely disabled, until a retry has brought the figures.
  expect(screen.queryByText('Purchase')).toBeNull()
  network.mode = 'normal'
  fireEvent.click(retry)
  await shown('Risk Reminder')
  await shown('Purchase')
})

// The counterpart of the test before: the reminder is only advice, so its failure must not keep
// the purchase from the checkout.
test('a risk reminder that cannot be read holds nothing up', async () => {
  Object.assign(network, { mode: 'offline', only: api('fund/riskRemind') })
  await openPage('FundPurchase', {}, { example: 'riskReminder' })
  await type('Amount to invest', '5000')
  await press('Purchase')
  await expect.poll(() => host.showing?.kind).toBe('checkout')
})

test('who has redeemed all of a fund can invest again', async () => {
  // An ok reply without data is how the backend says that nothing is held any more.
  server.use(get(api('fund/myHoldingFundDetail'), () => ok()))
  await openPage('MutualFundHoldDetail', {}, { example: 'default' })
  await press('Invest')
  // The lookup of the field is the check: it fails if "Invest" did not lead to the purchase form.
  await type('Amount to invest', '5000')
})

// The same steps with four reasons to stop. The last amount, 999.99, lies one hundredth below the
// minimum of 1,000.00 and so tests the edge.
test.each([
  ['default', '600000', 'Upgrade Portfolio Account'],
  ['lowVersion', '5000', /update your Kovalo app/],
  ['closed', '5000', /Please check back later/],
  ['default', '999.99', 'The minimum amount is ₦1,000.00'],
])('%s: %s does not reach the checkout', async (example, amount, reason) => {
  await openPage('FundPurchase', {}, { example })
  await type('Amount to invest', amount)
  await press('Purchase')
  await shown(reason)
  // The message alone would not prove it; the empty list shows that the host was not asked to open
  // a page.
  expect(host.pages).toEqual([])
})

// Here the result is the first page of the layer, so there is no page of the app to return to, and
// "Complete" closes the layer.
test('"Complete" leaves the layer when the host opened the result', async () => {
  await openPage('MutualFundTransResult', {}, { example: 'default' })
  await press('Complete')
  expect(host.showsLayer).toBe(false)
})

test('a redemption asks to stay, then for the PIN, and takes the units', async () => {
  await openPage('FundRedeem', {}, { example: 'default' })
  // The leading zeros are dropped on the way: the request further down carries '12.5'.
  await type('Units to redeem', '0012.5')
  // The estimate is a range, so the pattern fixes the whole part of both ends and leaves the
  // decimals open.
  await shown(/^580\.\d\d-586\.\d\d$/)
  await press('Confirm')
  await shown(/achieved a yield of 38.64%/)
  await press('Redeem')
  await host.answer()
  await press('Join Now')
  // The order carries isJoinRanking false although "Join Now" is pressed in this journey.
  expect(requests(api('order/createRedeemOrder'))).toMatchObject([
    { units: '12.5', receiveAccountTyp: 40, isJoinRanking: false },
  ])
  // Read from the simulated backend itself: 5,015.6493 units less 12.5 leave 5,003.1493.
  expect(holdingOf(fundOf('AGF')).units).toBe(5003.1493)
  await expect.poll(() => screen.queryByTestId('sheet-background')).toBeNull()
  await shown('Complete')
  await host.back()
  // The form beneath has to show the new number of units, not the one it was opened with.
  await shown('Available units: 5,003.1493')
})

test('the holding from before a redemption does not stay when it cannot be read again', async () => {
  await openPage('MutualFundHoldDetail', {}, { example: 'default' })
  await press('Redeem')
  await type('Units to redeem', '12.5')
  await shown(/^580\./)
  await press('Confirm')
  await shown(/achieved a yield/)
  await press('Redeem')
  await host.answer()
  await press('Join Now')
  await expect.poll(() => screen.queryByTestId('sheet-background')).toBeNull()
  await shown('Complete')
  // The reply fails only from here on, after the holding has been shown once. The old figures are
  // thus at hand, and the test proves that they are not used.
  server.use(get(api('fund/myHoldingFundDetail'), () => fail('1')))
  // Two steps back: the first returns to the form, the second to the holding.
  await host.back()
  await expect.poll(() => screen.queryByText('Complete')).toBeNull()
  await host.back()
  await expect.poll(() => screen.queryByText('Units to redeem')).toBeNull()
  await shown('Retry')
  expect(screen.queryByText('Redeem')).toBeNull()
})

test('a figure of a holding that was not sent is no 0', async () => {
  // Only the total return is sent, as a real 0, which must read ₦0.00. Figures that are absent
  // must read "--", because a 0 would be a false statement about the holding.
  server.use(get(api('fund/myHoldingFundDetail'), () => ok({ fundType: 1, totalReturnAmount: 0 })))
  await openPage('MutualFundHoldDetail', {}, { example: 'default' })
  await shown('₦0.00')
  // The amount, yesterday's return, and three figures about the units.
  expect(screen.getAllByText('--')).toHaveLength(5)
})

test('whoever comes back to a redemption sees what it costs by now', async () => {
  await openPage('FundRedeem', {}, { example: 'default' })
  await type('Units to redeem', '12.5')
  await shown(/^580\./)
  await press('Confirm')
  await shown(/achieved a yield/)
  await press('Redeem')
  // Waits for the PIN page before the preview is replaced, so the new fee can only come from a
  // preview asked for after the return.
  await expect.poll(() => host.showing?.kind).toBe('pin')
  server.use(post(api('order/redeemPreview'), () => ok({ penaltyFee: 12_345 })))
  await host.leave()
  // The fee arrives in hundredths: 12_345 reads ₦123.45.
  await shown('₦123.45')
})

// With an initial loss the sheet offers "Continue" where the other redemptions offer "Redeem". The
// order is refused after the PIN, and the message of the backend is shown word for word.
test('the initial loss is explained in place of "Stay Invested", and a failed order is told', async () => {
  server.use(post(api('order/createRedeemOrder'), () => fail('1', 'Not today')))
  await openPage('FundRedeem', {}, { example: 'initialLossAndPenalty' })
  await press('All')
  await shown('Penalty Fee')
  await press('Confirm')
  await press('Continue')
  await host.answer()
  await expect.poll(() => host.toasts).toEqual(['Not today'])
})

test('after a failed preview, Confirm shows the penalty before anything is redeemed', async () => {
  server.use(post(api('order/redeemPreview'), () => fail('1', 'No price now')))
  await openPage('FundRedeem', {}, { example: 'initialLossAndPenalty' })
  await press('All')
  await expect.poll(() => host.toasts).toEqual(['No price now'])
  const confirm = screen.getByRole('button', { name: 'Confirm' })
  // The button is disabled while a preview runs. A press before that ends would do nothing.
  await waitFor(() => expect(confirm.getAttribute('aria-disabled')).not.toBe('true'))
  // Brings back the normal replies, so the preview that "Confirm" asks for succeeds.
  server.resetHandlers()
  await press('Confirm')
  await shown('Penalty Fee')
  // The first press only fetches and shows the penalty. Neither the sheet nor the check of the
  // limit may follow until the member, now knowing the penalty, confirms again.
  expect(screen.queryByText('Continue')).toBeNull()
  expect(requests(api('order/checkRedeemAmountLimit'))).toEqual([])
})

test('cash on hold that meets the daily limit leads to the upgrade', async () => {
  // The refusal is told by its code alone, without a message, so the page has to recognise the
  // code to offer the upgrade.
  server.use(post(api('order/createWithdrawOrder'), () => fail('14030024')))
  await openPage('FundWithdrawOnHold', { amount: 150_000 })
  // A 0 counts as no amount at all, and the page asks for one.
  await type(/Amount to withdraw/, '0')
  await press('Confirm')
  await shown('Enter Amount')
  await type(/Amount to withdraw/, '1500')
  await press('Confirm')
  await host.answer()
  await press('Upgrade')
  await shown('Emergency Contact')
})

// The country code and the spaces are removed from the pasted number, and the address loses its
// outer blanks: '+234 803 111 2222' is sent as '8031112222'.
test('a pasted phone number and e-mail address of an emergency contact are sent whole', async () => {
  await openPage('MutualFundEmergencyContact')
  await type('Full Name', 'Ada Obi')
  paste(screen.getByLabelText('Phone Number'), '+234 803 111 2222')
  paste(screen.getByLabelText('Email Address'), ' ada@mail.com ')
  await press('Confirm')
  const path = '/api/finance-fund-product/v1/emergencyContact/createOrEdit'
  await expect.poll(() => requests(path)).toMatchObject([{ phoneNo: '8031112222', email: 'ada@mail.com' }])
})

test('an emergency contact may live abroad', async () => {
  await openPage('MutualFundEmergencyContact')
  const phone = screen.getByLabelText<HTMLInputElement>('Phone Number')
  // Each round pastes what the field holds plus one more character, so the field has to cope with
  // unfinished numbers too. The spaces vanish, but a foreign country code stays.
  for (const key of '+44 7911 123456') paste(phone, phone.value + key)
  expect(phone.value).toBe('+447911123456')
})

// The additional terms are only named; the payout still goes on to the PIN without a further step.
test('a payout that opens a Tillora account names its terms beside the others', async () => {
  await openPage('FundWithdrawOnHold', {}, { example: 'tilloraNewcomer' })
  await shown(/Terms and Conditions for Tillora/)
  await type(/Amount to withdraw/, '1500')
  await press('Confirm')
  await expect.poll(() => host.showing?.kind).toBe('pin')
})

test('a payout to Tillora goes on while nobody can tell who is new there', async () => {
  // The lookup decides only which terms are named, so its failure must not block the payout.
  server.use(get('/api/postpay-virtual-bank/v1/postpay/account/isTilloraNewcomer', () => fail('SYS_0500')))
  await openPage('FundWithdrawOnHold', { amount: 150_000 })
  await type(/Amount to withdraw/, '1500')
  await press('Tillora')
  await press('Confirm')
  await expect.poll(() => host.showing?.kind).toBe('pin')
})

test('after a payout whose reply was lost, the page says what is left', async () => {
  await openPage('FundWithdrawOnHold', { amount: 150_000 })
  await type(/Amount to withdraw/, '1500')
  await press('Confirm')
  // Waits for the PIN page before the network changes, so the requests up to there still get their
  // replies.
  await expect.poll(() => host.showing).toBeTruthy()
  // In this mode the request takes effect in the backend, but its reply does not arrive. The page
  // cannot know whether money has moved, so it sends the member to the history instead of calling
  // the payout failed.
  network.mode = 'lost'
  await host.answer()
  await expect.poll(() => host.toasts).toEqual([expect.stringContaining('check your history before you try again')])
  network.mode = 'normal'
  await press('Retry')
  // The amount comes from a fresh load and already lacks the payout.
  await shown('Total amount to be withdrawn: ₦13087.5')
})

// Both pages pay out to an account, so with an empty list they offer "Retry" and leave "Confirm"
// out.
test.each(['FundRedeem', 'FundWithdrawOnHold'])('%s pays nothing out while there is no account', async page => {
  server.use(get(api('fund/allPayeeAccount'), () => ok([])))
  await openPage(page, {}, { example: 'default' })
  await shown('Retry')
  expect(screen.queryByText('Confirm')).toBeNull()
})

test('a plan that a web page has asked for ends on the home, with nothing beneath', async () => {
  // The parameter from marks a plan started from a web page. Such a plan ends on the home, and its
  // form is removed from the pages beneath.
  await openPage('AutomaticeInvestCreate', { fundId: 'AGF', from: 'h5' })
  await type('Auto-Invest Amount', '5000')
  await shown('₦5,025.00')
  await press('Confirm')
  await host.answer()
  await press('Complete')
  await shown('Fund Market')
  await expect.poll(() => screen.queryByLabelText('Auto-Invest Amount')).toBeNull()
})

// An emptied form keeps the same plan from being created twice by going back and confirming again.
test('whoever goes back from a new plan finds an empty form', async () => {
  await openPage('AutomaticeInvestCreate', { fundId: 'AGF' })
  await type('Auto-Invest Amount', '5000')
  await shown('₦5,025.00')
  await press('Confirm')
  await host.answer()
  await shown('Complete')
  await host.back()
  const amount = await screen.findByLabelText<HTMLInputElement>('Auto-Invest Amount')
  expect(amount.value).toBe('')
})

test('a plan passes PIN and risk page, and never shows the fee of an earlier amount', async () => {
  // Holds the reply back until answer is called. Its 777 would read ₦7.77, a text that shows at
  // once if the stale fee gets through.
  const { answer, reply } = later(ok({ feeAmount: 777, totalAmount: 777 }))
  server.use(post(api('order/purchaseTrialCal'), reply))
  await openPage('AutomaticeInvestCreate', { fundId: 'AGF' })
  await type('Auto-Invest Amount', '5000')
  // The request for the first amount must be under way before the handlers are reset; otherwise
  // the second amount would meet the held reply.
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  server.resetHandlers()
  await type('Auto-Invest Amount', '30000')
  await shown('₦30,150.00')
  // The old reply arrives after the new one, which is the order in which a careless page would
  // overwrite the right fee.
  await act(async () => answer())
  expect(screen.queryByText('₦7.77')).toBeNull()

  await press('Confirm')
  // The first answer is for the PIN, the second for the risk page.
  await host.answer()
  await host.answer()
  // The parameters travel as one JSON string, so the check looks for a piece of text. It depends
  // on the order of the two keys and on remark being sent as null.
  const asSent = expect.stringContaining('"checkType":"1","remark":null')
  expect(host.pages.at(-1)).toMatchObject({ params: { extra_rn_data: asSent } })
  await shown('Every Day')
  expect(requests(api('autoInvestment/createAutoInvestment'))).toMatchObject([
    { fundId: 'AGF', autoSaveAmount: 3_000_000, savingFrequencyType: 1, savingFrequencyDate: '0', saveNow: null },
  ])
  await press('Complete')
  expect(host.showsLayer).toBe(false)
})

// The reply of the check decides when the PIN page opens, so the test holds it until another page
// covers the plan. Opening the PIN then would put it over a page that it does not belong to.
test('the PIN page of a plan waits while the host covers the plan with another page', async () => {
  const check = later(ok({}))
  server.use(post(api('autoInvestment/checkPreAuto'), check.reply))
  await openPage('AutomaticeInvestCreate', { fundId: 'AGF' })
  await type('Auto-Invest Amount', '5000')
  await shown('₦5,025.00')
  await press('Confirm')
  await openPage('FundLeaderboardRules')
  await act(async () => check.answer())
  // The reply is in, yet nothing opens until the plan is visible again.
  expect(host.showing).toBeUndefined()
  await host.back()
  await expect.poll(() => host.showing?.kind).toBe('pin')
})

test('a cancelled plan restarts with its own values', async () => {
  layOut()
  await openPage('AutomaticInvestManage')
  fireEvent.click((await screen.findAllByText('Cancel'))[0] as HTMLElement)
  await press('Yes')
  await expect.poll(() => screen.queryAllByText('Restart')).toHaveLength(2)
  fireEvent.click(screen.getAllByText('Restart')[0] as HTMLElement)
  // The form starts with the day of the cancelled plan, not with a default. Wednesday is the '3'
  // in the second request below.
  await screen.findByDisplayValue('Wednesday')
  await press('Confirm')
  await host.answer()
  await shown('Successful')
  // Cancelling and restarting use the same request and the same task id; operateType tells them
  // apart, 2 for the cancellation and 3 for the restart.
  expect(requests(api('autoInvestment/updateAutoInvestment'))).toMatchObject([
    { operateType: 2, autoSaveTaskId: 'AI1', fundId: 'ARMMMF' },
    { operateType: 3, autoSaveTaskId: 'AI1', autoSaveAmount: 500_000, savingFrequencyDate: '3' },
  ])
})

test('a late curve waits for its own period', async () => {
  await openPage('FundDetail', { fundId: 'AGF' })
  await shown('1M')
  const { answer, reply } = later(ok({ titleTypeList: [0, 1], navInfos: [{ date: 'late', price: 1 }] }))
  // Replaced only after the first curve has loaded, so the held reply belongs to the next period
  // that is asked for.
  server.use(post(api('fund/getPriceHistory'), reply))
  const choose = async (period: string) => {
    await press(period)
    // Lets real time pass after each press, so that the choice takes effect and its request is out
    // before the next one.
    await act(() => new Promise(resolve => setTimeout(resolve, 650)))
  }
  await choose('1M')
  await choose('All')
  // The curve for 1M arrives while "All" is on show. It must not appear there, but it must be kept
  // for the next press on 1M.
  await act(async () => answer())
  expect(screen.queryAllByText('late')).toEqual([])
  await press('1M')
  await shown('late')
  // Two requests serve four views: the opening one, 1M, All and 1M again. The later two reuse the
  // kept answers.
  expect(requests(api('fund/getPriceHistory'))).toMatchObject([{ type: -1 }, { type: 1 }])
})

test('the list of all funds is empty while there are no rankings', async () => {
  server.use(get(api('fund/listRankingListType'), () => ok([])))
  await openPage('MutualFundAllFunds')
  await shown('No Data')
  // Without a ranking there is no type to ask for, so the paged request must not go out at all.
  expect(requests(api('fund/pageFundRankingList'))).toEqual([])
})

test('the history loads again after a filter that found nothing', async () => {
  layOut()
  await openPage('MutualFundTransHistoryList')
  await press('Status')
  await press('Processing')
  // The empty result has to be on screen first: the point is that a list which ended with nothing
  // still loads for the next filter.
  await shown('No Transaction')
  await press('Processing')
  await press('Fail')
  await shown('+50,000.00')
})

test('the footer shows no place of another ranking', async () => {
  await openPage('FundLeaderboard', {}, { example: 'joined' })
  await shown('No.228')
  // The next ranking replies without a place. The footer must then show none, rather than leave
  // the number of the ranking before.
  server.use(post(api('rank/myRanking'), () => ok()))
  await press('Return Rate')
  await expect.poll(() => requests(api('rank/myRanking'))).toHaveLength(2)
  expect(screen.queryByText('No.228')).toBeNull()
  await press('Total Return')
  await shown('No.228')
  // Going back to "Total Return" shows its place again without a third request.
  expect(requests(api('rank/myRanking'))).toMatchObject([{ rankType: 2 }, { rankType: 1 }])
})

// A tap beside the sheet is sent as a refusal, joinRanking 0, and is not simply ignored.
test('closing the consent sheet declines', async () => {
  await openPage('FundLeaderboard')
  fireEvent.click(await screen.findByTestId('sheet-background'))
  await shown('Keep earning with Kovalo!')
  expect(requests(api('rank/joinRanking'))).toEqual([{ joinRanking: 0 }])
})

test('the consent sheet is not offered while the state is unknown', async () => {
  server.use(post(api('rank/getIsJoinRanking'), () => fail('1')))
  await openPage('FundLeaderboard')
  await expect.poll(() => requests(api('rank/getIsJoinRanking'))).toHaveLength(1)
  // The sheet could open a moment after the failed reply, so checking its absence at once would
  // prove little.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(screen.queryByTestId('sheet-background')).toBeNull()
})

test('whether the member has joined is read again when the reply was lost', async () => {
  await openPage('FundLeaderboardRules')
  await shown('Authorization')
  // The authorization takes effect in the backend while its reply is lost, so the page still shows
  // the old state.
  network.mode = 'lost'
  await press('Authorization')
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  // Leaving the app and coming back triggers the new read, which finds the member joined.
  await host.show('another app')
  await host.show('this app')
  await shown('Revoke Authorization')
})

test('a contact is checked, then saved with what was there', async () => {
  await openPage('MutualFundEmergencyContact', {}, { example: 'edit' })
  // Eleven digits are refused before anything is sent; the ten without the leading 1 pass.
  await type('Phone Number', '18035550142')
  await press('Confirm')
  await shown('Invalid phone number')
  await type('Phone Number', '8035550142')
  await press('Confirm')
  await expect.poll(() => host.toasts).toEqual(['successful'])
  // Only the phone number was typed. Name, gender and relationship come from the loaded contact
  // and have to be sent back with it.
  expect(requests(api('emergencyContact/createOrEdit'))).toMatchObject([
    { name: 'Emeka Okafor', gender: 1, relationship: 3, phoneNo: '8035550142' },
  ])
})

// Confirming a form that starts empty after a failed read would replace the stored profile with
// blanks, so only "Retry" is offered.
test('a profile that could not be read cannot be overwritten', async () => {
  server.use(get(api('investmentInfo/get'), () => fail('1')))
  await openPage('MutualFundInvestmentInfo', { mode: 1 })
  await shown('Retry')
  expect(screen.queryByText('Confirm')).toBeNull()
})

// The backend names the tasks by text, so the page has to map each name to its form. A field found
// only on that form proves the match.
test.each([
  ['Upload your signature', 'Auto Capture Signature'],
  ['Next of Kin', 'Relationship'],
  ['Banking Profile', 'Source of Income'],
])('the task "%s" opens its form', async (taskName, field) => {
  server.use(get(api('account/getInvestmentUpgrade'), () => ok({ levelTaskList: [{ taskName, status: 0 }] })))
  await openPage('MutualFundUpgrade')
  await press(taskName)
  await shown(field)
})

test('the home shows the top earners also when they stand in a record', async () => {
  // The list comes wrapped in a record here, as rankList, and the home has to unpack it. An income
  // of 700 hundredths reads +₦7.00.
  server.use(post(api('rank/rank/top'), () => ok({ rankList: [{ ranking: 1, totalIncome: 700 }] })))
  await openPage('MutualFundHome', {}, { example: 'default' })
  await shown('+₦7.00')
})

test('a signature goes into review', async () => {
  await openPage('MutualFundUpgrade')
  await press('Signature')
  await press('Auto Capture Signature')
  await press('Submit')
  await shown('In-review')
  // The order of the steps matters: the picture is uploaded first, and the request then carries
  // only its path, which starts with private/.
  expect(requests(api('signature/createOrEdit'))).toEqual([{ filePath: expect.stringMatching(/^private\//) }])
})

test('a statement is asked for the chosen funds and days', async () => {
  await openPage('MutualFundHome', {}, { example: 'default' })
  // The menu button has no visible text, so it is found by its label.
  fireEvent.click(await screen.findByLabelText('More'))
  await press('Download Statement')
  await press('Custom Range')
  await press('Start Date')
  // Months count from 0 in a JavaScript Date, so 2 is March. The time, 15:00, is dropped: only the
  // day reaches the field and the request.
  await host.answer(new Date(2025, 2, 1, 15).getTime())
  await shown('01/03/2025')
  await press('End Date')
  await host.answer(new Date(2025, 2, 31).getTime())
  await shown('31/03/2025')
  await press('Olbrix Ethical Fund')
  await press('Confirm')
  await shown('Confirm Email Address')
  // The second "Confirm" belongs to the question about the e-mail address; the statement is
  // submitted only after it.
  await press('Confirm')
  await shown('Submit Successful')
  // One press on a fund, yet three codes are sent: the form starts with funds already chosen.
  expect(requests(api('statement/submit'))).toMatchObject([
    { periodType: 2, startDate: '2025-03-01', endDate: '2025-03-31', fundCodes: ['AGF', 'ARMDF', 'ARMMMF'] },
  ])
})
