/*
 * Simulates the form with the merchant's business details: it answers queries for it, hands
 * confirms to `saveBusinessInfo`, and offers pages and examples that open it in various states.
 * The fields live in `merchant.businessInfo` under either node id, while objections and
 * `applicationFailed`'s refusal live in the node from `nodeOf(NODE)`. An example's `given` writes
 * to this shared state, so it has to run before the page sends its query.
 */
import { staticFile } from 'app/constants'
import { onVisit } from '../../host/visits'
import type { Examples, Pages } from '..'
import { fail } from '../reply'
import { saveBusinessInfo } from './business'
import { APPLY_ID, merchant } from './merchant'
import { applications, nodeChecks, nodeOf, nodeParams, nodeReplies } from './nodes'

const NODE = 'microMerchantInfo'

// If a page is opened without a node's id, it loads "businessInfo".
for (const nodeId of [NODE, 'businessInfo']) {
  // A function, so that each query sees the current fields. They are merged over the node's own
  // data, which is how the error messages from `objections` reach the page beside them.
  nodeReplies[nodeId] = () => merchant.businessInfo
  nodeChecks[nodeId] = saveBusinessInfo
}

// The visit alone changes the number, without a save. A query after it gets this number in place
// of the earlier one.
onVisit(address => {
  if (address === 'main/accountNumber') merchant.businessInfo.mobileNum = '023409055501234'
})

export const BASIC_STEP = {
  businessName: 'Okafor Provisions',
  businessTypeName: 'Sole Proprietorship',
  businessTypeCode: '1',
  businessCategoryName: 'Food and Drinks',
  businessCategoryCode: '1',
  businessSubCategoryName: 'Provisions',
  businessSubCategoryCode: '101',
}

export const CONTACT_STEP = {
  stateName: 'Lagos',
  stateCode: 'NG04',
  areaName: 'Ikeja',
  areaCode: 'NG0403',
  lgaName: 'Allen',
  lgaCode: 'NG040302',
  addressDetail: '14, Adeola Street',
  whatsapp: '023408031647725',
}

export const DESCRIPTION_STEP = {
  businessPremiseCode: '1',
  businessPremiseName: 'Shop',
  businessOwnership: { code: 2, value: 'Rented' },
  businessAddressPhoto: staticFile('public/shop-front.jpg'),
  yearOfBusinessStarted: '2019',
  businessArea: { code: 2, value: '10 - 50 m²' },
  annualTurnover1: 1_200_000_000,
  employmentCategoryCode: '2',
  employmentCategoryName: '3 - 9',
  isChainStore: { code: 1, value: 'Yes' },
  chainStoreNumber: { code: 1, value: '2 - 3' },
  isQbPos: { code: 1, value: 'Yes' },
  posName: [{ code: 2, value: 'Tapline' }],
}

/**
 * Copies only the top level: nested values such as `businessOwnership` and `posName` stay shared
 * with the constants, so replace them rather than change them in place. `mobileNum` is in none of
 * the steps and keeps its value.
 */
const filledIn = () => void Object.assign(merchant.businessInfo, BASIC_STEP, CONTACT_STEP, DESCRIPTION_STEP)

/** A form that was filled in earlier, and any other state. */
const filled = (more?: () => unknown) => ({
  // `more` has to run last: `objections` clears `whatsapp`, which `filledIn` would otherwise put
  // back.
  given() {
    filledIn()
    more?.()
  },
})

const refusing = (code: string, message: string) =>
  filled(() => Object.assign(merchant, { addressRefusal: fail(code, message) }))

const REFUSALS = {
  stateRefused: refusing('50100039', 'Business loans are not offered in this state yet.'),
  lgaRefused: refusing('50100040', 'This Local Government Area does not match your location.'),
  elsewhere: refusing('50100053', 'Your current location does not match the business address.'),
}

/**
 * Replaces the node's whole `data`, so anything stored there before is dropped.
 */
function objections() {
  merchant.businessInfo.whatsapp = undefined
  Object.assign(nodeOf(NODE), {
    topMsg: 'Some details could not be verified. Please correct them.',
    data: {
      topStep1: 'The business name differs from the one on your CAC certificate.',
      areaNameErrorMsg: 'Your shop lies in another Local Government Area.',
      addressDetailErrorMsg: 'Add the number of the shop.',
      mobileNumErrorMsg: 'We could not reach this number.',
      whatsappErrorMsg: 'Add your WhatsApp number.',
    },
  })
}

/** The page after the check before a reassessment. */
const CORRECTION = {
  title: 'Business Contact Information',
  displayMode: 'STEP2_ONLY',
  isStep2Only: true,
  afterSubmitRouteId: 'IncreaseLoanPurpose',
  afterSubmitRouteParams: { applyId: APPLY_ID, source: 'credit_reassess', channelEnum: 'CREDIT_REASSESSMENT' },
}

export const pages: Pages = {
  BusinessInfoUnified: nodeParams(NODE),
  BusinessContactInfo: { ...nodeParams(NODE), ...CORRECTION },
  LoanBusinessInfo: { applyId: APPLY_ID, loanProduct: 'KOVALO_BUSINESS_LOAN', customerTag: 'NEW', routeId: 2 },
}

/**
 * `lastNode` has to set `nodeIds` before the application is created, because an application keeps
 * the route it got then. `applicationFailed` stays on the node, whereas the refusals in `REFUSALS`
 * are for one save only.
 */
export const examples: Examples = {
  BusinessInfoUnified: {
    filledIn: filled(),
    short: { given: () => Object.assign(nodeOf(NODE).data, { hideSimplifiedFields: true }) },
    lastNode: filled(() => Object.assign(applications, { nodeIds: ['personInfo', NODE] })),
    objections: filled(objections),
    photoRefused: filled(() => Object.assign(merchant, { premisePhotosToRefuse: 1 })),
    dictionaryFails: filled(() => Object.assign(merchant, { hasDictionaries: false })),
    applicationFailed: filled(() =>
      Object.assign(nodeOf(NODE), { refusal: fail('50100054', 'This application can no longer be continued.') }),
    ),
    ...REFUSALS,
  },
  BusinessContactInfo: { default: filled(), objections: filled(objections), ...REFUSALS },
  LoanBusinessInfo: { filledIn: filled(), correction: { ...filled(), params: CORRECTION }, ...REFUSALS },
}
