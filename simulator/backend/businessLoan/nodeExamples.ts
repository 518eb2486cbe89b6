/*
 * Prepares each page of a single application node as if it had been filled in, returned or refused
 * before. An example stores data in the node that `nodeOf` finds under `APPLY_ID`, the same
 * application that `nodeParams` puts into the page's parameters, so the page's first query returns
 * it. The checks and replies registered in nodePages.ts then work on this data as on any other.
 */
import { ACCOUNT_TYPE } from 'app/constants'
import { commands } from '../../host/commands'
import { facts } from '../../host/facts'
import { files, photos } from '../../host/ready'
import type { Example, Examples, Pages } from '..'
import { fail } from '../reply'
import { approvedAccount } from './account'
import { proofBlocks, TAKEN_BVN, visitDays } from './nodePages'
import { type Node, nodeOf, nodeParams } from './nodes'

/**
 * `data` is a function, so each run builds its object anew and values such as the visit days are
 * current. It replaces the node's earlier data as a whole, while `more` only sets the fields it
 * names, such as `refusal` or `topMsg`.
 */
const node = (nodeId: string, data: () => object, more?: Partial<Node>): Example => ({
  given: () => Object.assign(nodeOf(nodeId), { data: data(), ...more }),
})

const LAGOS = { areaCode: 'NG04', areaName: 'Lagos' }
const IKEJA = { areaCode: 'NG0403', areaName: 'Ikeja' }
const ALLEN = { areaCode: 'NG040302', areaName: 'Allen' }

export const PERSON = {
  homeAddress: {
    homeAddressState: LAGOS,
    homeAddressCity: IKEJA,
    homeAddressArea: ALLEN,
    homeAddressDetail: '14 Allen Avenue',
    landmark: null,
  },
  educationLevel: { code: 3, value: 'Diploma/OND/NCE' },
  maritalStatus: { code: 2, value: 'Married' },
  childrenNumber: { code: 2, value: '2' },
  occupation: { code: 1, value: 'Self-employed' },
  email: 'chidinma.okafor@mail.example',
}

export const CONTACTS = {
  contactName: 'Emeka Nwosu',
  contactPhone: '023408123309956',
  contactRelationship: 'Family',
  contactName1: 'Amina Bello',
  contactPhone1: '023407061183325',
  contactRelationship1: 'Colleague',
}

/**
 * The guarantor's form names the same areas differently: `LAGOS` becomes `{ code: 'NG04', name:
 * 'Lagos' }`.
 */
const coded = ({ areaCode, areaName }: typeof LAGOS) => ({ code: areaCode, name: areaName })

/**
 * Codes 35 and 3 are "Other" in the dictionaries of nodePages.ts, which is why both free texts are
 * filled in too.
 */
export const GUARANTOR = {
  bvn: '22314598760',
  name: 'Adebayo Ogunleye',
  phone: '023408034412907',
  state: coded(LAGOS),
  area: coded(IKEJA),
  lga: coded(ALLEN),
  addressDetail: '7 Toyin Street',
  occupation: { code: '35', name: 'Other' },
  otherOccupation: 'Surveyor',
  relationShip: { code: '3', name: 'Other' },
  otherRelationShip: 'My landlord',
  hasStableIncome: { code: '1', name: 'Yes' },
}

export const PAPERS = { cacProof: photos[0], cacReportProof: files[2], cacReportType: 0 }
export const STATEMENT = { bankCode: '103', pdfUrlList: [files[0]], filePassword: 'Ok4f0r77' }

/**
 * `proofBlocks()` returns new objects, so the files are added to this copy only. The first kind of
 * proof, the utility bill, gets two files.
 */
function proofWithFiles() {
  const blocks = proofBlocks()
  Object.assign(blocks.mainBlock.proofInfoList[0] ?? {}, { proofList: files.slice(0, 2) })
  return blocks
}

/**
 * The second day on offer, at 11:00 - 13:00. The seven days ahead hold one Sunday, so six remain
 * and the second is never the fully booked last one. Even a Saturday has this slot.
 */
function appointment() {
  const { day, time } = visitDays()[1] ?? {}
  return { date: day, time: time?.[1] }
}

/**
 * The address proof also needs its place in the route: it has index 1 among the 4 nodes of a limit
 * increase.
 */
export const pages: Pages = {
  BusinessLoanNodeBvn: nodeParams('bvnCredit'),
  BusinessLoanNodePersonalInfo: nodeParams('personInfo'),
  BusinessLoanNodeContacts: nodeParams('contactInfo'),
  BusinessLoanNodeCAC: nodeParams('cac'),
  BusinessLoanNodeFaceVerification: nodeParams('livingBody'),
  BusinessLoanProofOfBusinessAddress: { ...nodeParams('businessPremiseProof'), index: 1, steps: 4 },
  BusinessLoanNodeStatementPDF: nodeParams('transactionFlowPdf'),
  BusinessLoanNodeVisitTime: nodeParams('appointmentTime'),
  BusinessLoanNodeGuarantorBoostApplication: nodeParams('guarantorBoostApplication'),
  BusinessLoanAgreement: { loanAmount: 50_000_000, largeLoanTerm: 3, accountType: ACCOUNT_TYPE.BUSINESS_LOAN },
}

/**
 * The agreement belongs to an account rather than a node, so its example calls `approvedAccount`.
 * In `canBeSkipped`, a confirm is refused but a skip still succeeds. `refused` opens normally, and
 * the check for `TAKEN_BVN` only objects on confirm. In `noDays`, the empty `setting` counts as
 * given, so the default days are not filled in.
 */
export const examples: Examples = {
  BusinessLoanAgreement: { default: { given: approvedAccount } },
  BusinessLoanNodeBvn: {
    filled: node('bvnCredit', () => ({ bvn: '22190418773' })),
    applicationFailed: node('bvnCredit', () => ({ bvn: '22190418773' }), {
      refusal: fail('50100054', 'We cannot offer you a loan at the moment.'),
    }),
  },
  BusinessLoanNodePersonalInfo: {
    filled: node('personInfo', () => ({ ...PERSON })),
    verified: node('personInfo', () => ({ ...PERSON, isEmailVerified: true })),
    simplified: node('personInfo', () => ({ ...PERSON, childrenNumber: undefined, hideSimplifiedFields: true })),
  },
  BusinessLoanNodeContacts: {
    filled: node('contactInfo', () => ({ ...CONTACTS })),
    returned: node('contactInfo', () => ({ ...CONTACTS }), { topMsg: 'We could not reach your second contact.' }),
  },
  BusinessLoanNodeCAC: {
    filled: node('cac', () => ({ ...PAPERS })),
    refusedPhoto: node('cac', () => ({ ...PAPERS, cacProof: photos[3], cacReportType: 1 })),
    canBeSkipped: node('cac', () => ({ ...PAPERS }), { refusal: fail('50100055') }),
  },
  BusinessLoanProofOfBusinessAddress: { filled: node('businessPremiseProof', proofWithFiles) },
  BusinessLoanNodeStatementPDF: {
    filled: node('transactionFlowPdf', () => ({ ...STATEMENT })),
    oldApp: {
      given() {
        facts.version = '7.1.0'
        // Replaces the host's command for as long as this entry stands, so uploads fail with this
        // plain object, not an `Error`.
        commands['file/upload'] = () => Promise.reject({ code: 1, msg: 'Unknown command' })
      },
    },
  },
  BusinessLoanNodeVisitTime: {
    filled: node('appointmentTime', appointment),
    noDays: node('appointmentTime', () => ({ setting: [] })),
  },
  BusinessLoanNodeGuarantorBoostApplication: {
    filled: node('guarantorBoostApplication', () => ({ guarantorList: [GUARANTOR] })),
    refused: node('guarantorBoostApplication', () => ({ guarantorList: [{ ...GUARANTOR, bvn: TAKEN_BVN }] })),
  },
}
