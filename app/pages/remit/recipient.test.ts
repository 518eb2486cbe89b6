/*
 * Checks what happens to a recipient's entries: phone numbers, drafts and remarks, and the
 * grouping and search of banks. The phone tests matter most, since one number is typed, shown and
 * sent in different forms.
 */
import { expect, test } from 'vitest'
import { buildSections, searchBanks } from './banks'
import {
  acceptGhPhone,
  emptyDraft,
  formatGhPhoneDisplay,
  hasRestorableDraft,
  normalizeGhPhoneDigits,
  normalizeRemarkList,
  toWalletValidatePhone,
} from './recipient'

// With eight digits the field still shows what was typed, but the number to check is empty.
test.each([
  { typed: '241234567', shown: '241 234 567', sent: '0233241234567' },
  { typed: '+233 24 123 4567', shown: '241 234 567', sent: '0233241234567' },
  { typed: '0233241234567', shown: '241 234 567', sent: '0233241234567' },
  // A national number that begins like the country's code.
  { typed: '233123456', shown: '233 123 456', sent: '0233233123456' },
  { typed: '24123456', shown: '241 234 56', sent: '' },
])('the wallet $typed shows as $shown and is checked as "$sent"', ({ typed, shown, sent }) => {
  expect(formatGhPhoneDisplay(normalizeGhPhoneDigits(typed))).toBe(shown)
  expect(toWalletValidatePhone(typed)).toBe(sent)
})

// Ten digits without a leading 0 or 233 are refused, where `normalizeGhPhoneDigits` would cut them
// to nine and so make another number.
test.each([
  ['024 123 4567', '241 234 567'],
  ['+233 24 123 4567', '241 234 567'],
  ['241 234 5678', undefined],
])('the wallet field makes of %s: %s', (typed, shown) => {
  expect(acceptGhPhone(typed)).toBe(shown)
})

// The empty draft already has the method "bank", so only "wallet" counts as a choice.
test('a draft is worth keeping once anything has been entered or chosen', () => {
  expect(hasRestorableDraft(emptyDraft)).toBe(false)
  expect(hasRestorableDraft({ ...emptyDraft, receiveMethod: 'wallet' })).toBe(true)
  expect(hasRestorableDraft({ ...emptyDraft, remark: 'Gift' })).toBe(true)
})

test('remarks come as texts or records', () => {
  expect(normalizeRemarkList([' Gift ', { remark: 'Rent' }, { name: 'Fees' }, { value: 7 }, '', null, {}])).toEqual([
    'Gift',
    'Rent',
    'Fees',
    '7',
  ])
  // A bare text is not treated as a list of one.
  expect(normalizeRemarkList('Gift')).toEqual([])
})

// A missing name, a digit and "É" all go under "#". The space before "Adinkra" does not affect its
// letter, and names that differ only in case keep their given order.
test('banks stand under their letter, whatever their case; other beginnings come first', () => {
  const banks = ['kente', ' Adinkra', '1st Harbour', 'Élan', 'Kente', 'akwaaba', undefined].map(bankName => ({
    bankName,
  }))
  const names = buildSections(banks).map(({ title, data }) => [title, ...data.map(({ bankName }) => bankName)])
  expect(names).toEqual([
    ['#', undefined, '1st Harbour', 'Élan'],
    ['A', ' Adinkra', 'akwaaba'],
    ['K', 'kente', 'Kente'],
  ])
  // The search ignores case and outer spaces, and matches inside a name.
  expect(searchBanks(banks, ' ENT ').map(({ bankName }) => bankName)).toEqual(['kente', 'Kente'])
})
