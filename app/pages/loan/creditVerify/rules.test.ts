/*
 * Pins down the rules behind the loan screens by calling their plain functions directly, without
 * rendering a screen. Tables of inputs and expected results cover agreement texts, phone numbers,
 * links, addresses, visit dates and the choice of product. The area tree comes from the
 * simulator's back-end, so the expected area codes depend on its data.
 */
import { expect, test } from 'vitest'
import { areaTree } from '../../../../simulator/backend/businessLoan/areas'
import { isPdfUrl } from '../components/FileUpload'
import { cascaderValueOf, checkPhoneValid, selectionOf, withTreeCodes } from './address/model'
import { injectAgreementLinks, sanitizeHtml } from './agreement/html'
import { requestOf, safeParseArray } from './agreement/model'
import { offerOf } from './entry/model'
import { errorsOf, NO_EXPECTATION } from './expectation/model'
import { addressFormOf, piecesOf, profileOf, shortPhoneOf } from './kyc/model'

// In the second row, removing the inner tag joins its surroundings into a new meta tag, which has
// to go too; the third row does the same with an attribute. `<metal>` stays, as only whole tag
// names count.
test.each([
  ['a<script>\nx()</ SCRIPT >b<iframe src="x">c</iframe><meta charset="x">', 'ab'],
  ['<me<meta>ta http-equiv="refresh" content="0;url=https://evil.example">a', 'a'],
  ['<img src="a" o onx=""nerror="x()">', '<img src="a">'],
  [`<a HREF='javascript:x()' onclick=x()>a</a><metal>`, '<a HREF="#">a</a><metal>'],
])('an agreement is cleaned: %s', (html, cleaned) => expect(sanitizeHtml(html)).toBe(cleaned))

// The same words stand in the attribute and in the text. Only the text is replaced, whatever its
// case, and one phrase becomes three links in a row.
test('the card terms get their links in the text, never within a tag', () => {
  const html = injectAgreementLinks('<p title="Automatic Debit Mandate">the automatic debit mandate</p>')
  expect(html).toMatch(/^<p title="Automatic Debit Mandate">the (<a [^>]+>[^<]+<\/a>){3}<\/p>$/)
})

// A loan number takes precedence over the trial's figures when both are given. The privacy
// agreement is requested without the figures.
test("an agreement is asked for by its loan, or by the trial's figures where it holds figures", () => {
  const contractInfo = { loanAmount: 1 }
  const [type = ''] = safeParseArray(encodeURIComponent('["EXTENSION_CONTRACT "]'))
  expect(requestOf(type, { contractInfo })).toEqual({ agreementType: type, trialContractInfoReq: contractInfo })
  expect(requestOf(type, { contractInfo, loanNo: 'L1' })).toEqual({ agreementType: type, loanNo: 'L1' })
  expect(requestOf('PRIVACY_AGREEMENT', { contractInfo })).toEqual({ agreementType: 'PRIVACY_AGREEMENT' })
})

// Ten digits must remain after the prefix: "234803164772" leaves nine, and "02341647725" leaves
// seven after 0234.
test.each([
  ['8031647725', true],
  ['+0234 803 164 7725', true],
  ['23408031647725', true],
  ['0803164772', false],
  ['234803164772', false],
  ['02341647725', false],
])('%s is a phone number: %s', (number, isValid) => expect(checkPhoneValid(number)).toBe(isValid))

// The path decides, not the query. `%2E` is an encoded dot, and `%E0%A4%A` is a malformed escape
// on which decodeURIComponent throws, so the function has to cope with that.
test.each([
  ['https://f.example/a.PDF?x=1', true],
  ['https://f.example/a%2Epdf', true],
  ['https://f.example/%E0%A4%A.pdf', true],
  ['https://f.example/a.jpg?name=b.pdf', false],
])('%s is a PDF: %s', (link, isPdf) => expect(isPdfUrl(link)).toBe(isPdf))

// The tree lacks C, so three items are selected but only two positions are given.
test('the picker opens as deep as the tree knows an address', () => {
  const tree = [{ areaCode: 1, areaName: 'A', children: [{ areaCode: 2, areaName: 'B', children: [] }] }] as never
  const items = ['A', 'B', 'C'].map((name, at) => ({ name, code: String(at + 1) }))
  expect(cascaderValueOf(tree, selectionOf(items))).toEqual({ selectedItems: items, selectedIndexes: [0, 0] })
})

// Lagos and Ikeja lose their stored "7" to the tree's codes; Nowhere keeps it.
test('a stored address keeps its own codes only for names that the tree lacks', () => {
  const stored = ['Lagos', 'Ikeja', 'Nowhere'].map(name => ({ name, code: '7' }))
  expect(withTreeCodes(areaTree, stored).map(({ code }) => code)).toEqual(['NG04', 'NG0403', '7'])
})

// Levels are found by name or by code. An unknown area empties itself and the level below, and an
// unknown state empties the street too. Object.values makes the order of the form's fields part of
// the test.
test.each([
  [{ stateName: 'Lagos', areaCode: 'NG0403', lgaName: 'Allen' }, ['NG04', 'NG0403', 'NG040302', 'Street']],
  [{ stateCode: 'NG04', areaName: 'Nowhere' }, ['NG04', '', '', 'Street']],
  [{ stateName: 'Nowhere' }, ['', '', '', '']],
])("the member's address fills the form: %o", (known, form) =>
  expect(Object.values(addressFormOf(areaTree, { ...known, street: 'Street' }))).toEqual(form),
)

test.each([
  ['Mar 05,2025', true],
  ['Mar 04,2025', false],
  ['', false],
])('a visit on "%s" can be sent on March 5: %s', (offlineTime, isFine) => {
  // Only the error for offlineTime is looked at, so other answers may still be faulty. The day
  // itself is accepted; the day before and an empty date are not.
  const answers = { ...NO_EXPECTATION, selectAmountIndex: 3, offlineIndex: 0, offlineTime }
  expect(!errorsOf(answers, '2025-03-05').offlineTime).toBe(isFine)
})

test('identity texts and answers', () => {
  // A mark that does not occur, here "x", changes nothing. The phone number loses 0234 only where
  // it starts with it.
  expect(piecesOf('a b a', ['a', 'x'])).toEqual(['a', ' b ', 'a'])
  expect(['023408031647725', '2348031647725'].map(shortPhoneOf)).toEqual(['08031647725', '2348031647725'])
  expect(profileOf({ politicallyExposedPerson: '0', currentPolitically: '1' })).toMatchObject({
    politicallyExposedPerson: '0',
    currentPolitically: '1',
  })
})

// A status on the installment side wins over one on the cash side. No row supplies a rate, so 0.3%
// is what offerOf gives without one.
test.each([
  [{ applyStatus: 1 }, {}, 'CASH_LOAN'],
  [{ applyStatus: 1 }, { applyStatus: 2 }, 'INSTALLMENT_LOAN'],
  [{ config: { loanMinRatio: 0 } }, {}, 'INSTALLMENT_LOAN'],
])('the landing page applies for the right product: %o %o', (cash, installment, product) =>
  expect(offerOf(cash, installment)).toMatchObject({ product, dailyInterest: '0.3%' }),
)
