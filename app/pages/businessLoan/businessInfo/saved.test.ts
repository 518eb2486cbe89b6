/*
 * Checks how a reply's names and formats are read, and which address wins when two records are
 * merged.
 */
import { expect, test } from 'vitest'
import type { BusinessInfo } from './record'
import { mergeRemoteData, readSaved } from './saved'

// Extra fields in the result are allowed. The brand code 'TAP' has no number and no name, so its
// index 1 becomes the code and 'TAP' itself the name.
test.each<[BusinessInfo, BusinessInfo]>([
  [{ businessPremisesOwnership: 'Owned' }, { businessOwnership: { code: 1, value: 'Owned' } }],
  [{ hasNonKovaloPOS: 'Yes', qbPos: 'No' }, { isQbPos: { code: 1, value: 'Yes' } }],
  [{ qbPos: 'No' }, { isQbPos: { code: 0, value: 'No' } }],
  [{ chainStore: 'No', isChainStore: { code: 7, value: 'Yes' } }, { isChainStore: { code: 7, value: 'Yes' } }],
  [{ annualTurnover1: 30_000_000, annualTurnover: '5' }, { annualTurnover: '300,000' }],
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
])('the reply %j is read as %j', (reply, fields) => expect(readSaved(reply)).toMatchObject(fields))

test('an application without an address takes the known one, and no part of it beside its own', () => {
  const known = { stateName: 'Lagos', areaName: 'Ikeja', businessName: 'Known' }
  // The blank state is dropped on reading, so the application has no address key and the known
  // address stays whole.
  expect(mergeRemoteData(known, readSaved({ businessName: 'Own', stateName: '' }))).toEqual({
    ...known,
    businessName: 'Own',
  })
  // One address key of its own is enough to drop the known area.
  expect(mergeRemoteData(known, { stateName: 'Oyo' })).toEqual({ stateName: 'Oyo', businessName: 'Known' })
})
