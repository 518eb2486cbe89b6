/*
 * Checks the rules behind the payment code's pages: how results, host replies, refusals, limits
 * and the header picture are interpreted. Most tests call pure functions with small tables of
 * input and expected output. The PIN and account tests set up the simulated `host` first, because
 * the code under test reads from it.
 */
import { requestPinToken } from 'app/bridge/pin'
import { expect, test } from 'vitest'
import { host } from '../../../simulator/testing'
import { buildPayResultShowParams, resolveErrorSceneFromDto } from './analytics'
import { getUserAccountNumberFromBridge, parseNetworkPayload } from './host'
import { heroPictureStyle, readSettings, resolveLimitRow } from './model'
import { getDescription, getMainAmount, getStatusTitle, resolvePayResultVariant } from './payResult'
import { shouldHandleEnhancedVerify } from './qrPoll'
import type { OrderResult, VerificationRequest } from './service'

/**
 * Written out here instead of taken from the constants, so that a change of the wording makes a
 * test fail.
 */
const LATE = "We're processing your payment. Status updates may take up to 60s."
const FAILED = 'Your payment could not be completed. Please try again or use another method.'

// Each row holds a result, then its variant, title, description and main amount. The rows cover
// the borders between variants, such as a discount without `payAmount`, which falls back to plain
// and shows `amount`. `tips` of only spaces gives way to the default text, and a failed order does
// not show its `payAmount`.
test.each<[OrderResult, string, string, string | undefined, number | undefined]>([
  [{ orderStatus: 1, payAmount: 0, discountAmount: 500 }, 'successFree', 'Congrats! Your Order is Free!', undefined, 0],
  [{ orderStatus: 1, payAmount: 0, discountAmount: 0 }, 'successPlain', 'Successful', undefined, 0],
  [{ orderStatus: 1, discountAmount: 500, amount: 700 }, 'successPlain', 'Successful', undefined, 700],
  [{ orderStatus: 1 }, 'successPlain', 'Successful', undefined, undefined],
  [{ orderStatus: 1, payAmount: 700, discountAmount: 300 }, 'successDiscount', 'Successful', undefined, 700],
  [{ orderStatus: 3, amount: 9, tips: ' ' }, 'pending', 'Processing', LATE, 9],
  [{ orderStatus: 3, amount: 9, tips: ' Wait ' }, 'pending', 'Processing', 'Wait', 9],
  [{ orderStatus: 2, orderFailType: '1' }, 'failInsufficientBalance', 'Failed', 'Insufficient Balance.', undefined],
  [{ orderStatus: 2, orderFailType: 2, payAmount: 5 }, 'failGeneric', 'Failed', FAILED, undefined],
  [{ orderStatus: 4, amount: 5 }, 'failGeneric', 'Failed', FAILED, 5],
])('the result %j shows as %s', (result, variant, title, description, amount) => {
  const found = resolvePayResultVariant(result)
  expect([found, getStatusTitle(found), getDescription(result, found), getMainAmount(result, found)]).toEqual([
    variant,
    title,
    description,
    amount,
  ])
})

// `flag` wins over the other fields, even when it is false. `businessData` is read only if
// `orderData` is null or missing, and `verifyMethod` only if both are. A `verifyMethod` of 0 still
// asks for the check, because it is present.
test.each<[VerificationRequest | undefined, boolean]>([
  [undefined, false],
  [{}, false],
  [{ flag: false, orderData: {} }, false],
  [{ flag: true }, true],
  [{ orderData: '', verifyMethod: 1 }, false],
  [{ orderData: null, businessData: {} }, true],
  [{ verifyMethod: 0 }, true],
])('whether the host checks a payment: %j', (record, isChecked) => {
  expect(shouldHandleEnhancedVerify(record)).toBe(isChecked)
})

// A blank token in `entry` is passed over for the outer one, and an `entry` in JSON text is parsed
// and its token trimmed. Plain text yields no token. Inside `data`, the nested `entry` comes
// before `data.token`, and the number 4 becomes text.
test.each([
  [{ code: 0, entry: { token: ' ' }, token: 'a' }, 'a'],
  [{ code: 0, entry: '{"token":" b "}' }, 'b'],
  [{ code: 0, entry: 'c' }, ''],
  [{ code: 0, entry: null, data: { entry: { token: 4 }, token: 5 } }, '4'],
])('the PIN page gives %j', async (reply, token) => {
  // The reply is thrown, so it reaches the caller as a rejection, and the token must still be read
  // from it.
  host.commands['verification/start'] = () => {
    throw reply
  }
  expect(await requestPinToken('ZUBI_AUTH', 'enable')).toEqual({ token })
})

// An explicit `connected` outweighs the status 'none', and a nested `entry` or `data` outweighs
// the outer fields. Text that holds no usable state counts as connected.
test.each([
  [{ connected: 0 }, false],
  [{ status: 'none' }, false],
  [{ connected: 1, status: 'none' }, true],
  [{ connected: true, entry: { connected: false } }, false],
  ['{"data":{"connected":false}}', false],
  ['null', true],
  ['wifi', true],
])('the network notice %j', (payload, connected) => {
  expect(parseNetworkPayload(payload).connected).toBe(connected)
})

test('an account number is given as others need it', () => {
  // The blank account number is skipped for the mobile number, which loses its country code 234.
  host.facts.user = { accountNumber: ' ', mobileNo: '2348031647725' }
  expect(getUserAccountNumberFromBridge()).toBe('8031647725')
  host.facts.user = undefined
  expect(getUserAccountNumberFromBridge()).toBe('')
})

// Case does not matter: 'DAILY Limit' is still recognised as a limit. Words that match nothing
// give the general scene, and blank `tips` are left out of the tracked parameters.
test('the words of a refusal tell what it is about', () => {
  expect(resolveErrorSceneFromDto({ desc: 'You cannot pay yourself' })).toBe('pay_sameid')
  expect(resolveErrorSceneFromDto({ title: 'DAILY Limit' })).toBe('pay_limit')
  expect(resolveErrorSceneFromDto({ title: 'No' })).toBe('qr_biz_error')
  expect(buildPayResultShowParams({ orderId: '7', orderStatus: 4, amount: 5, tips: ' ' })).toEqual({
    result: 'closed',
    order_id: '7',
    payment_amount: 5,
  })
})

// If two options are marked as set, the first one wins. An empty list means that nothing is set,
// while a missing list shows '--' because the setting is unknown.
test('a limit shows the option in force, or what it is when none is', () => {
  const { singleLimit } = readSettings({
    singleLimitList: [{ amount: 500 }, { amount: 5, amountDesc: '₦5', set: true }, { amountDesc: '₦9', set: true }],
  })
  expect(resolveLimitRow(singleLimit.options, '', 'Default')).toEqual({ isSet: true, value: '₦5' })
  expect(resolveLimitRow([], ' ', 'Default')).toEqual({ isSet: false, value: 'Unset', desc: 'Default' })
  expect(resolveLimitRow(undefined, '', 'Default')).toEqual({ isSet: false, value: '--', desc: 'Default' })
  // Amounts are in kobo, so 300,000 reads as ₦3,000. An option without an amount or text is the
  // one without a limit.
  const { options } = readSettings({ dailyLimitList: [{ amount: 300_000 }, {}] }).dailyLimit
  expect(options?.map(({ amountDesc }) => amountDesc)).toEqual(['₦3,000', 'No Setting'])
})

// A pull of 40 on a height of 800 is 0.05, which gives 100 + 13 = 113% and -10%. A pull of 800
// would give 360% and -200%, so the caps of 138% and -20% apply.
test('the picture stretches with the pull, up to a point', () => {
  const window = { width: 360, height: 800 }
  expect(heroPictureStyle(0, window)).toEqual({ width: 360 })
  expect(heroPictureStyle(40, window)).toEqual({ width: 360, height: '113%', top: '-10%' })
  expect(heroPictureStyle(800, window)).toEqual({ width: 360, height: '138%', top: '-20%' })
})
