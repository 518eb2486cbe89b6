/*
 * Checks the rules of the card model that are easiest to break: number and CVV formats, rates,
 * replacement cards and the moments for a credit offer. It also covers how transaction times read
 * and how often a dialog may show. Most tests are tables in which a row holds the input and the
 * expected result.
 */
import { writeText } from 'app/platform/storage'
import { DAY } from 'app/utils'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { CardType, CreditOfferSource, CardShipperStatusEnum as Status } from './constants'
import {
  dailyInterestText,
  decodeCvv,
  findAlternative,
  findNonAfrigoCreditOfferTransition,
  formatCardNo,
} from './model'
import { shouldShowByDays } from './throttle'
import { transactionTime } from './transactions'

const { PurpleCard, VirtualCard, BlackCard, AfrigoCard, BlueCard } = CardType

// Grouping starts from the end, so 19 digits leave a first group of three. In "****1234" no space
// is added, since an asterisk is not a word character.
test.each([
  ['1234', '1234'],
  ['5000001234567890123', '500 0001 2345 6789 0123'],
  ['****1234', '****1234'],
  [undefined, ''],
])('the number %s reads "%s"', (number, text) => expect(formatCardNo(number)).toBe(text))

// "481" does decode as base64, but to bytes that are not printable text; "%%" makes atob throw.
test('a CVV that is not base64 is empty', () =>
  expect(['NDgx', '481', '%%', undefined].map(decodeCvv)).toEqual(['481', '', '', '']))

// A rate of 0 counts as none and gives the usual 0.1%.
test('the daily rate is exact', () => expect([0.0007, 0].map(dailyInterestText)).toEqual(['0.07%', '0.1%']))

// 21:05 may still lie ahead when the test runs, so the wording has to follow the calendar day and
// not the hours passed.
test('times are told from today', () => {
  const evening = dayjs().hour(21).minute(5)
  const times = [evening, evening.subtract(1, 'day'), dayjs('2025-03-04T08:00')]
  expect(times.map(time => transactionTime(+time, Date.now()))).toEqual([
    '09:05 PM',
    'Yesterday 09:05 PM',
    '4 Mar, 2025 08:00 AM',
  ])
})

// Purple is preferred when both are in stock. No alternative comes up if the wanted card is itself
// in stock, as the virtual card always is, or if the member cannot buy the one in stock.
test.each([
  [PurpleCard, { hasBlueCardDayStock: true }, BlueCard],
  [BlackCard, { hasDayStock: true, hasBlueCardDayStock: true }, PurpleCard],
  [BlackCard, { hasDayStock: true, canBuyCardType: [BlackCard] }, undefined],
  [BlueCard, { hasDayStock: true, hasBlueCardDayStock: true }, undefined],
  [VirtualCard, { hasDayStock: true }, undefined],
])('for card %i with %o the alternative is %s', (kind, stock, alternative) =>
  expect(findAlternative(kind, { canBuyCardType: [PurpleCard, BlueCard], ...stock })).toBe(alternative),
)

// Ordering a virtual card brings no offer, but activating it does. Afrigo cards never bring one,
// and unlocking a card is not an activation.
test.each([
  [BlueCard, Status.未领卡, Status.领卡未发货, CreditOfferSource.KOVALO_CARD_OPEN],
  [VirtualCard, Status.未领卡, Status.激活中, undefined],
  [VirtualCard, Status.激活中, Status.已激活, CreditOfferSource.KOVALO_CARD_ACTIVE],
  [AfrigoCard, Status.已收货, Status.已激活, undefined],
  [PurpleCard, Status.已锁卡, Status.已激活, undefined],
])('card %i from status %i to %i leads to offer %s', (cardType, from, to, source) => {
  const card = (cardStatus: Status) => ({ cardType, cardStatus })
  // The cards come in any order.
  const before = { cardDetailDTOS: [{ cardType: AfrigoCard, cardStatus: Status.未领卡 }, card(from)] }
  expect(findNonAfrigoCreditOfferTransition(before, { cardDetailDTOS: [card(to)] })?.source).toBe(source)
})

// An age of a full day is enough, and a stored value that is not a number does not block the
// dialog. The first call must record the time, or the second would be true as well.
test.each([String(Date.now() - DAY), 'soon'])('after "%s" a dialog shows once', async stored => {
  await writeText('ATM_CARD_DIALOG_TIME:A', stored)
  expect([await shouldShowByDays('A', 1), await shouldShowByDays('A', 1)]).toEqual([true, false])
})
