/*
 * Supplies the start parameters of the insurance pages and the states in which they can be shown.
 * Small builders turn a product code into parameters, so names and premiums come from the product
 * list and are not repeated here. Other builders return a `given` function that changes the shared
 * policy book or the host's facts before a page opens. The order examples rely on a fresh book, in
 * which the first order gets the number that the pages ask for.
 */
import { staticFile } from 'app/constants'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { areaTree } from '../businessLoan/areas'
import { quoteFor, VEHICLES } from './motor'
import { book, MEMBER, placeOrder } from './policies'
import { previewOf, productOf } from './products'

/**
 * The product's logo is passed on under the name that the pages' parameters use, `topIconUrl`.
 */
function product(insuranceCode: string) {
  const { insuranceName, orgLogoImageUrl: topIconUrl } = productOf(insuranceCode)
  return { insuranceCode, insuranceName, topIconUrl }
}

/**
 * Both amounts equal the plain premium, so a product priced by other rules, such as comprehensive
 * motor cover, needs `quoteFor` instead.
 */
function purchase(code: string) {
  const { premium } = productOf(code)
  return {
    ...product(code),
    insured: MEMBER,
    renewalSwitch: 0,
    durationType: 1,
    amount: premium,
    paymentAmount: premium,
  }
}

const of = (code: string) => ({ params: product(code) })

/**
 * The value is in hundredths, like those of the saved vehicles: 650_000_000 stands for 6.5
 * million.
 */
const motorStep = (code: string) => ({
  ...product(code),
  registrationNo: 'GGE614HT',
  data: { vehicleType: 1 },
  motorInfo: { vehicleMake: 'Toyota', vehicleModel: 'Camry Sport 2.4', vehicleValue: 650_000_000 },
  userAddress: areaTree,
  insured: MEMBER,
})

/**
 * `percent` is text here, whereas the heirs in the policy book have numbers.
 */
const heir = {
  firstName: 'Emeka',
  lastName: 'Okafor',
  relation: 'Spouse',
  percent: '100',
  birthDay: '1988-09-02',
  gender: 1,
  email: 'emeka@example.com',
  mobileNo: '08052219043',
}

/** The first order of a visit. */
const orderId = 'INS2001'

/**
 * The order must be placed first, since the status is written into its entry. That status takes
 * precedence over the outcome of the checkout: 1 is paid, 2 refused and 3 running. If the book
 * already had orders, the new one would get another number and the status would go to the wrong
 * entry.
 */
const ordered = (code: string, status: number) => ({
  given: () => {
    placeOrder(code, productOf(code).premium, { insuredName: 'Chidinma Okafor' })
    Object.assign(book.orders[orderId] ?? {}, { status })
  },
})

const warranty = (status: number) => ordered('axa_spx_001', status)

/**
 * Rewrites the first policy in the book, which keeps its order number and dates. `fields` comes
 * last and wins over the product's values. With an empty book the change goes to a throwaway
 * object.
 */
const holding = (insuranceCode: string, fields: object) => ({
  given: () => Object.assign(book.policies[0] ?? {}, product(insuranceCode), fields),
})

const home = (tabIndex: number, more?: () => unknown) => ({
  params: { tabIndex },
  // Advertisements are switched off before the extra change runs, so that they don't cover the
  // page. The `popUpAd` example does without this builder and leaves the setting alone.
  given: () => {
    facts.hasPopUpAds = false
    more?.()
  },
})

/**
 * INS1001 and INS1002 are seeded policies, so these pages work at once. The pages that use
 * `orderId` need an example that places the order first.
 */
export const pages: Pages = {
  InsuranceProductList: { category: 'health', title: 'Health' },
  InsurancePreview: product('axa_jkx_001'),
  InsuranceBeneficiary: { ...purchase('axa_ywx_018'), insurancePopUpData: previewOf('axa_ywx_018').insurancePopUpData },
  LifeInsurancePreview: product('mb_sx_001'),
  PolicyholderInfo: purchase('mb_sx_001'),
  AccidentPolicyInfo: purchase('mb_ywx_001'),
  BeneficiaryInfo: purchase('mb_sx_001'),
  LifeInsuranceInfo: { ...purchase('mb_sx_001'), beneficiaryEntity: heir },
  MotorInsurancePreview: product('lw_cx_003'),
  MotorInformation: motorStep('lw_cx_003'),
  InspectionInformation: motorStep('nem_cx_020'),
  ContactInformation: motorStep('nem_cx_019'),
  AutoMotorInsurance: { ...product('lw_cx_003'), ...quoteFor('lw_cx_003', VEHICLES[0] ?? {}) },
  InsuranceMotorSelect: { ...product('lw_cx_003'), vehicleId: 1 },
  InsuranceMotorEdit: { data: VEHICLES[0] },
  InsuranceTransResult: { transType: 'x9', orderId },
  MyPolicies: { orderId: 'INS1001', insuranceName: 'Hospital Cash' },
  Renew: { orderId: 'INS1001' },
  RenewalManagement: {
    ...product('axa_jkx_001'),
    orderId: 'INS1001',
    renewalSwitch: 1,
    policyStatus: 2,
    expectedRenewalTime: Date.now(),
  },
  InsurancePayRecord: { orderId: 'INS1002' },
  ScreenInsurancePreview: product('axa_spx_001'),
  ScreenInsuranceInfo: { orderId },
  ScreenInsuranceShootImei: { orderId, imei: '352099001761481' },
  ScreenInsuranceShootInfo: { orderId, imei: '352099001761481', imeiPic: staticFile('public/imei.png') },
  ScreenResult: { orderId },
  ScreenAuditResult: { orderId },
}

/**
 * The numbers match the seeds: INS1002 is paid in instalments, INS1003 is the life policy with two
 * heirs and INS1025 has expired. The fourth vehicle is the one that the order refuses as insured
 * elsewhere.
 */
export const examples: Examples = {
  InsuranceHome: {
    default: home(0),
    policies: home(1),
    noPolicies: home(1, () => Object.assign(book, { policies: [] })),
    pendingWarranty: home(0, holding('axa_spx_001', { insuranceType: 3, policyStatus: 6 }).given),
    popUpAd: {},
  },
  InsuranceProductList: { empty: { params: { category: 'travel', title: 'Travel' } } },
  InsurancePreview: {
    cards: of('nem_jkx_010'),
    instalments: of('lw_jkx_030'),
    beneficiary: of('axa_ywx_018'),
    free: of('aco_ywx_053'),
    womenOnly: of('axa_jkx_002'),
  },
  LifeInsurancePreview: { accident: of('mb_ywx_001'), held: holding('mb_sx_001', { insuredName: 'Chidinma Okafor' }) },
  BeneficiaryInfo: { edit: { params: { type: 'edit', item: heir, canDel: true } } },
  MotorInsurancePreview: { thirdParty: of('nem_cx_019'), enhanced: of('nem_cx_020') },
  MotorInformation: { thirdParty: of('nem_cx_019') },
  AutoMotorInsurance: { insuredElsewhere: { params: quoteFor('lw_cx_003', VEHICLES[3] ?? {}) } },
  InsuranceTransResult: {
    default: ordered('axa_jkx_001', 1),
    refused: ordered('axa_jkx_001', 2),
    running: ordered('axa_jkx_001', 3),
    warranty: { ...warranty(1), params: { businessType: 'screen' } },
  },
  MyPolicies: {
    instalments: { params: { orderId: 'INS1002' } },
    life: { params: { orderId: 'INS1003' } },
    expired: { params: { orderId: 'INS1025' } },
  },
  ScreenInsurancePreview: {
    notCovered: { given: () => Object.assign(facts, { phone: { android: UNKNOWN_PHONE, ios: UNKNOWN_PHONE } }) },
  },
  ScreenInsuranceInfo: { default: warranty(1) },
  ScreenInsuranceShootImei: { default: warranty(1) },
  ScreenInsuranceShootInfo: { default: warranty(1) },
  ScreenResult: { default: warranty(3), approved: warranty(1), rejected: warranty(2) },
  ScreenAuditResult: { default: warranty(2) },
}

/**
 * Can stand below `examples`, because the function there reads it when the example is opened,
 * after this line has run.
 */
const UNKNOWN_PHONE = { manufacturer: 'Fairway', model: 'F1' }
