/*
 * Walks through whole journeys over several products, and checks that the figures on one screen
 * agree with those on another. Products opened with `open` run in a container above the page,
 * which has to be closed before the page below can be checked again. Balances are read before the
 * journey and compared after it, so the tests do not depend on fixed starting amounts.
 */
import { act, fireEvent, screen, within } from '@testing-library/react'
import { amountFmt, resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { balanceOf } from '../../../simulator/backend/savings/ledger'
import { topLayer } from '../../../simulator/host/stage'
import { enterContainer, host, layOut, openPage } from '../../../simulator/testing'

/** The match on the top screen. */
const top = async (text: string | RegExp) => (await screen.findAllByText(text)).at(-1) as HTMLElement

/**
 * The element is found first and the click time is reset last, so no waiting comes between the
 * reset and the click. Without the reset, taps in quick succession could be dropped as fast
 * clicks.
 */
async function press(text: string | RegExp) {
  const element = await top(text)
  resetLastTime()
  fireEvent.click(element)
}

async function open(product: string) {
  await press(product)
  await enterContainer()
}

const closeContainer = () => act(async () => topLayer()?.leave())

const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } })

/** The amount in the first row or card with this title, in minor units and without its sign. */
async function amountBeside(title: string) {
  // Starts at the first match and climbs through the parents until one contains an amount, so the
  // title and its amount need not be direct neighbours.
  let row = (await screen.findAllByText(title))[0] as HTMLElement
  const amounts = () => within(row).queryAllByText(/^[+-]?₦[\d,]+\.\d\d$/)
  while (!amounts().length) row = row.parentElement as HTMLElement
  // Removing all but the digits turns "+₦1,234.56" into 123456. This works because the pattern
  // above demands exactly two decimals.
  return Number(amounts()[0]?.textContent?.replace(/\D/g, ''))
}

test.each(['android', 'ios'] as const)('on %s the home shows an advance that a target has brought', async platform => {
  host.facts.hasPopUpAds = false
  layOut()
  await openPage('SavingHome', {}, { platform })
  const before = balanceOf('tillora')
  await top(amountFmt(before))
  await open('Target Savings')
  await press('House Rent')
  await press('Break')
  await press('Get Extra Funds Now')
  await type('Advance Amount', '50000')
  // The fee is 0.3% of 50,000. Waiting for it makes sure that the form has taken in the typed
  // amount before the member agrees.
  await top('₦150.00')
  fireEvent.click(screen.getByLabelText('I agree'))
  await press('Confirm')
  await host.answer('paid')
  await top('Successful')
  await closeContainer()
  // The advance of ₦50,000 is 5,000,000 minor units, all of which must have reached the Tillora
  // balance.
  await top(amountFmt(before + 5_000_000))
})

test('the earnings are those that the products tell of', async () => {
  host.facts.hasPopUpAds = false
  layOut()
  await openPage('FinanceEarnings')
  await top('Mutual Funds')
  // Both figures are read before a product opens, because `amountBeside` takes the first match in
  // the document.
  const yesterday = { funds: await amountBeside('Mutual Funds'), wisegain: await amountBeside('Wisegain') }
  await open('Wisegain')
  expect(await amountBeside('Yesterday’s interest')).toBe(yesterday.wisegain)
  await closeContainer()
  await open('Mutual Funds')
  await press('My Portfolio')
  await expect.poll(() => amountBeside('Yesterday’s Return')).toBe(yesterday.funds)
})

test('the portfolio amount on the home takes in a fund that was bought from there', async () => {
  host.facts.hasPopUpAds = false
  await openPage('SavingHome')
  const before = await amountBeside('My Portfolio Amount')
  await press(/Aggressive Growth/)
  await top('Equity')
  await press('Invest')
  await type('Amount to invest', '20000')
  // The total may be up to ₦999 above the 20,000 entered, which leaves room for a charge without
  // fixing its size.
  await top(/^₦20,\d{3}\.00$/)
  await press('Purchase')
  await host.answer('paid')
  await top('Successful')
  await press('Complete')
  await host.back()
  // Polls because the home may still show the old amount right after the return.
  await expect.poll(() => amountBeside('My Portfolio Amount')).toBeGreaterThan(before)
})
