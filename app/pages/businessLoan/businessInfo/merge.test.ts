/*
 * Checks how server replies and node data are merged into the form's record, without rendering
 * anything. The two constants `entered` and `saved` stand for what the merchant has typed and what
 * the server holds, and the tests run them through the different merge functions to show which
 * side wins for which field. Fields named in the `touched` set count as edited.
 */
import { expect, test } from 'vitest'
import { fillGaps, mapReplyFields, mergePageData, mergeRemoteData, replaceKeepingFiles } from './merge'
import { type BusinessInfo, createBusinessInfo } from './record'

// A count that is no number, "many", gets code 0 and keeps its text. The brand code "TAP" is no
// number either and takes its position 1 as code; no name stands at that position, so the code is
// also its value.
test.each<[BusinessInfo, BusinessInfo]>([
  [{ businessPremisesOwnership: 'Owned' }, { businessOwnership: { code: 1, value: 'Owned' } }],
  [{ hasNonKovaloPOS: 'Yes', qbPos: 'No' }, { isQbPos: { code: 1, value: 'Yes' } }],
  [{ qbPos: 'No' }, { isQbPos: { code: 0, value: 'No' } }],
  [{ chainStore: 'No', isChainStore: { code: 7, value: 'Yes' } }, { isChainStore: { code: 7, value: 'Yes' } }],
  [{ chainStoreCountCode: 'many' }, { chainStoreNumber: { code: 0, value: 'many' } }],
  [
    { posBrandCodes: ['12', 'TAP'], posBrandNames: ['Savanna'] },
    {
      posName: [
        { code: 12, value: 'Savanna' },
        { code: 1, value: 'TAP' },
      ],
    },
  ],
])('the reply %j is read as %j', (reply, fields) => expect(mapReplyFields(reply)).toMatchObject(fields))

const entered = { stateName: 'Lagos', businessAddressPhoto: 'https://new', businessName: 'Typed', whatsapp: '' }
const saved = { stateName: 'Lagos', areaName: 'Alausa', businessAddressPhoto: 'https://old', businessName: 'Saved' }

test('a reload keeps the address, the files and the edited WhatsApp number and revenue', () => {
  const current = { ...createBusinessInfo(), ...entered, annualTurnover: '5', employmentCategoryCode: '2' }
  const remote = { ...saved, whatsapp: '023408011112222', annualTurnover1: 30_000_000, employmentCategoryCode: '' }
  // The WhatsApp number was edited to be empty, and stays empty although the reply has one.
  expect(mergeRemoteData(current, remote, new Set(['whatsapp', 'annualTurnover']))).toMatchObject({
    ...entered,
    areaName: 'Alausa',
    businessName: 'Saved',
    annualTurnover: '5',
    employmentCategoryCode: '2',
  })
  // With nothing marked as edited the reply wins. Its revenue of 30,000,000 is divided by 100 and
  // shown as "300,000".
  expect(mergeRemoteData(current, remote, new Set())).toMatchObject({
    whatsapp: remote.whatsapp,
    annualTurnover: '300,000',
  })
})

test("a node's data fills only what is empty and was not edited", () => {
  // `annualTurnover` is passed over in favour of `annualTurnover1`: 100,000 becomes "1,000", not
  // "9,000".
  const pageData = { ...saved, whatsapp: '0801', applyId: 'B', annualTurnover: '9,000', annualTurnover1: 100_000 }
  expect(mergePageData({ ...entered, applyId: 'A' }, pageData, new Set(['whatsapp']))).toMatchObject({
    ...entered,
    areaName: 'Alausa',
    applyId: 'B',
    annualTurnover: '1,000',
  })
})

// Codes are compared before names, so "LAGOS" with code 25 is still the saved state and keeps its
// places. Area code 252 differs from 251, which drops the saved area below it.
test.each<[BusinessInfo, string[]]>([
  [{ stateName: 'Oyo', stateCode: '31' }, ['Oyo', '', '', '']],
  [{ stateName: 'Lagos', areaName: 'Surulere', areaCode: '252' }, ['Lagos', 'Surulere', '252', '']],
  [{ stateName: 'LAGOS', stateCode: '25' }, ['LAGOS', 'Ikeja', '251', 'Allen']],
  [{}, ['Lagos', 'Ikeja', '251', 'Allen']],
])('under the choice %j the saved address gives %j', (choice, [stateName, areaName, areaCode, lgaName]) => {
  const address = { stateName: 'Lagos', stateCode: '25', areaName: 'Ikeja', areaCode: '251', lgaName: 'Allen' }
  for (const merge of [mergeRemoteData, mergePageData, fillGaps]) {
    const merged = merge({ ...createBusinessInfo(), ...choice }, address, new Set())
    expect(merged).toMatchObject({ stateName, areaName, areaCode, lgaName })
  }
})

test('the older store keeps only uploads, that of credit use all that is filled', () => {
  expect(replaceKeepingFiles(entered, saved)).toEqual({ ...saved, businessAddressPhoto: 'https://new' })
  expect(fillGaps(entered, { ...saved, whatsapp: '0801' })).toEqual({
    ...entered,
    areaName: 'Alausa',
    whatsapp: '0801',
  })
})
