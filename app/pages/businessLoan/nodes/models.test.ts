/*
 * Checks the rules behind the node pages without rendering them: guarantor validity, address
 * matching, the e-mail pattern, the local day and the parameters of debug navigation. Most are
 * tables in which a row gives an input and the expected result.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { GUARANTOR } from '../../../../simulator/backend/businessLoan/nodeExamples'
import { matchInitialAddress } from './components/address'
import { BusinessLoanDebugNavigationHelper } from './debug/BusinessLoanDebugNavigationHelper'
import { isGuarantorBoostFormValid, mapGuarantorQueryNodePageDataToFormState } from './guarantor/model'
import { PERSONAL_INFO_CONSTANTS } from './personalInfo/constants'
import { getCountryLocalDateKey } from './statement/sameBankTip'

afterEach(() => void vi.useRealTimers())

// The first row shows that the example itself is valid, so each later result is due to its one
// change. Eleven letters pass as a BVN because only the length counts, and "Orther" asks for own
// words as an occupation but not as a relationship.
test.each([
  [{}, true],
  [{ bvn: 'abcdefghijk' }, true],
  [{ bvn: '123' }, false],
  [{ phone: '803' }, false],
  [{ state: { code: '', name: 'Lagos' } }, false],
  [{ occupation: { code: '9', name: 'Orther' }, otherOccupation: ' ' }, false],
  [{ relationShip: { code: '9', name: 'Orther' }, otherRelationShip: '' }, true],
  [{ occupation: undefined }, false],
  [{ hasStableIncome: { code: '2', name: 'Maybe' } }, false],
])('a guarantor with %j is valid: %s', (change, isValid) => {
  const form = mapGuarantorQueryNodePageDataToFormState({ data: { guarantorList: [{ ...GUARANTOR, ...change }] } })
  // If no form was read, `form &&` yields undefined, which fails both for true and for false.
  expect(form && isGuarantorBoostFormValid(form)).toBe(isValid)
})

test('an address is matched by its codes, level by level', () => {
  const item = (areaCode: unknown, ...children: object[]) => ({ areaCode, areaName: `n${areaCode}`, children }) as never
  const tree = [item(1, item(11, item(111)), item(12, item(121)))]
  // The codes are numbers in the tree and strings in the selection, and still match. Area 121
  // belongs to city 12, not 11, so it is dropped while state and city stay.
  expect(matchInitialAddress(tree, { state: item('1'), city: item('11'), area: item('121') })).toMatchObject({
    state: { areaCode: '1' },
    city: { areaCode: '11' },
    area: null,
  })
  expect(matchInitialAddress(tree, { city: item('11') })).toBeNull()
})

test.each([
  ['ada.obi-1@mail.co.uk', true],
  ['ada+loans@mail.com', false],
  ['ada..obi@mail.com', false],
  ['ada@mail-.com', false],
  ['ada@mail.c0m', false],
])('%s is an address: %s', (email, isValid) => {
  expect(PERSONAL_INFO_CONSTANTS.EMAIL_REGEX.test(email)).toBe(isValid)
})

test("the tip's day is the country's", () => {
  // 22:30 UTC is 23:30 in Nigeria but 01:30 of the next day in Kenya. In South Africa it is 00:30
  // on the 6th, yet the 5th is expected, so 'ZA' does not get its own zone.
  vi.setSystemTime('2027-03-05T22:30:00Z')
  expect(['NG', ' ke', 'ZA'].map(country => getCountryLocalDateKey(country))).toEqual([
    '2027-03-05',
    '2027-03-06',
    '2027-03-05',
  ])
})

test.each([
  ['BusinessLoanNodeContacts', { applyId: 'a' }, false],
  ['BusinessLoanNodeContacts', { applyId: 'a', nodeId: 'n' }, true],
  ['BusinessLoanPre', {}, true],
  ['BusinessLoanPre', undefined, false],
])('%s can be opened with %j: %s', (route, params, isComplete) => {
  expect(BusinessLoanDebugNavigationHelper.validatePageParams(route, params)).toBe(isComplete)
})
