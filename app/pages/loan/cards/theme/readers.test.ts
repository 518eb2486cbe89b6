/*
 * Feeds incomplete or oddly typed tokens to readers of the three theme modules and compares the
 * results. A row holds a reader, a token and the expected value, and the rows don't depend on each
 * other.
 */
import { expect, test } from 'vitest'
import { getKingKongButtonBgColor, getKingKongButtonSize } from './kingKong'
import * as outstanding from './outstanding'
import * as product from './product'

test.each([
  [getKingKongButtonBgColor, { button: { bgColor: null, buttonBgColor: ['#111111', '#222222'] } }, '#111111'],
  [outstanding.getButtonBgColor, { button: { bgColor: [] } }, '#00A49A'],
  [outstanding.getTopLineHeight, { topLine: { height: 0 } }, 0],
  [outstanding.getButtonSize, { button: { height: '30', size: { height: 20 } } }, { width: 62, height: 30 }],
  [
    outstanding.getAmountFont,
    { text: { amountFont: { fontSize: '24', fontWeight: null } } },
    { fontSize: 24, fontWeight: 700 },
  ],
  [getKingKongButtonSize, { button: { buttonSize: { width: 70 } } }, { width: 70, height: 24 }],
  [product.getCardCornerRadius, { card: { cornerRadius: { topLeft: 0, topRight: 'round' } } }, { topLeft: 0 }],
  [product.getButtonCornerRadius, { button: { cornerRadius: { bottomLeft: 8 } } }, 8],
  [product.getButtonCornerRadius, { button: { cornerRadius: 6 } }, 6],
  [product.getTitleFont, { text: 'none' }, { fontSize: 12, fontWeight: 400 }],
])('reader %# takes what it can of %j', (read, token, value) => {
  // The strict comparison also tells a missing key from one set to undefined, so `{ topLeft: 0 }`
  // proves that the unusable `topRight` was left out.
  expect(read(token)).toStrictEqual(value)
})
