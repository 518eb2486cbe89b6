/*
 * Sells insurance: it previews a product, keeps the list of relatives who can be insured, checks
 * an order and places it. All three order routes end in `sell`, which refuses duplicates and sets
 * the price. Relatives live in `family`, policies and orders in the shared `book`. Screen cover
 * takes an extra step: its order starts with policy status 6, and uploading a picture of the phone
 * moves it on.
 */
import { staticFile } from 'app/constants'
import type { Insured, OrderBody } from 'app/pages/insurance/types'
import { areaTree } from '../businessLoan/areas'
import { fail, get, ok, post, remember } from '../reply'
import { book, holds, MEMBER, POLICIES_LINKS, placeOrder } from './policies'
import { premiumsOf, previewOf } from './products'

/** Somebody else has insured the mother, and the husband cannot have maternity cover. */
const family = remember(() => ({
  lastId: 2,
  relatives: [
    {
      id: 1,
      firstName: 'Emeka',
      lastName: 'Okafor',
      relations: 1,
      gender: 1,
      birthDay: '1988-09-02',
      mobileNo: '08052219043',
    },
    {
      id: 2,
      firstName: 'Grace',
      lastName: 'Nwosu',
      relations: 2,
      gender: 0,
      birthDay: '1966-01-27',
      mobileNo: '07033418852',
    },
  ] as Insured[],
}))

/**
 * Without a person this is the member's own name. Names identify the insured, both in the list of
 * relatives and when `holds` looks for an existing policy.
 */
const nameOf = (person: Insured = MEMBER) => `${person.firstName} ${person.lastName}`

const HELD = fail('14020019', 'You already hold this policy')

/**
 * By default the policy is in the name of the insured person. Screen cover passes the make and
 * model of the phone instead, so a second phone of another model can be insured under the same
 * code.
 */
function sell(
  { insuranceCode, insured, durationType, renewalSwitch, beneficiaryList }: OrderBody,
  insuredName = nameOf(insured),
  policyStatus = 2,
) {
  if (holds(insuranceCode, insuredName)) return HELD
  // The price is computed again from the code and never read from the request. An insured person
  // with an `id` other than 0 pays the relative's price.
  const premium = premiumsOf(insuranceCode, !!insured?.id).find(option => option.durationType === durationType)
  // This tests for the option, not its price, so a free product passes with an amount of 0.
  // `aco_ywx_053` offers only duration 1, and asking for duration 2 ends here.
  if (!premium) return fail('14020002', 'This duration is not on offer')
  return placeOrder(insuranceCode, premium.paymentAmount, {
    insuredName,
    durationType,
    renewalSwitch,
    beneficiaryList,
    policyStatus,
  })
}

/** Makes of phone without a plan. */
const UNCOVERED = ['Fairway']

export const handlers = [
  post<OrderBody>('/api/finance-insure-product/v1/insure/product/previewV2', ({ body: { insuranceCode, insured } }) =>
    ok({ ...previewOf(insuranceCode, !!insured?.id), insured: insured?.id ? insured : MEMBER }),
  ),
  get('/api/finance-insure-product/v1/insure/insured/list', () => ok([MEMBER, ...family.relatives])),
  post<Insured>('/api/finance-insure-product/v1/insure/insured/save', ({ body }) => {
    // `holds` gets only a name, so two relatives with the same name could not be told apart.
    if (family.relatives.some(person => nameOf(person) === nameOf(body)))
      return fail('14020011', 'This person is on your list')
    // `id` comes after the spread, so it replaces any `id` in the request. `lastId` never goes
    // down, even after a deletion, so no id is used twice; the first added relative gets 3.
    family.relatives.push({ ...body, id: ++family.lastId })
    return ok()
  }),
  post<Insured>('/api/finance-insure-product/v1/insure/insured/edit', ({ body }) => {
    // Fields that the request leaves out keep their values. An unknown `id` changes nothing, and
    // the reply is still a success.
    family.relatives = family.relatives.map(person => (person.id === body.id ? { ...person, ...body } : person))
    return ok()
  }),
  post<Insured>('/api/finance-insure-product/v1/insure/insured/delete', ({ body }) => {
    family.relatives = family.relatives.filter(({ id }) => id !== body.id)
    return ok()
  }),
  post<OrderBody>('/api/finance-insure-product/v1/insure/order/preCheck', ({ body: { insuranceCode, insured } }) => {
    // This notice comes before the check for a held package, so for this code it is `sell` that
    // refuses a second policy.
    if (insuranceCode === 'mb_sx_001p') {
      return ok({
        isShow: true,
        failType: 2,
        tips: 'The insurer may ask for a medical check before it pays this much.',
      })
    }
    // Only codes with packages get this early notice with a link to the policies. For other
    // products the refusal comes when the order is created.
    if (insuranceCode?.startsWith('mb_') && holds(insuranceCode, nameOf(insured))) {
      const tips = 'You hold this package already. You can renew it in My Policies.'
      return ok({ isShow: true, failType: 1, tips, buttonContent: 'View', isJump: true, ...POLICIES_LINKS })
    }
    return ok({ isShow: false })
  }),
  post<OrderBody>('/api/finance-insure-product/v1/insure/order/create', ({ body }) => {
    const { insuranceCode, insured, beneficiaryList } = body
    // Id 2 is the mother from the initial list. Because ids are not reused, no relative added
    // later can be refused here.
    if (insured?.id === 2) return fail('14020023', 'Insured by someone else')
    if (insuranceCode === 'axa_jkx_002' && insured?.gender === 1)
      return fail('14020057', 'Maternity Care is for women only.')
    // The insured person cannot be a beneficiary too, and the mobile number tells whether they are
    // the same.
    if (beneficiaryList?.some(({ mobileNo }) => mobileNo === insured?.mobileNo)) return fail('14020045')
    return sell(body)
  }),
  get('/api/finance-insure-product/v1/life/insurance/configInfo', () =>
    ok({
      areaList: areaTree,
      maritalStatusList: ['Single', 'Married', 'Divorced', 'Widowed'],
      medicalChallengeList: ['None', 'Asthma', 'Diabetes', 'Hypertension', 'Other'],
      relationList: ['Spouse', 'Child', 'Parent', 'Sibling'],
    }),
  ),
  post<OrderBody>('/api/finance-insure-product/v1/life/insurance/createOrder', ({ body }) => sell(body)),

  post<OrderBody & { phoneMake: string }>('/api/finance-insure-product/v1/screen/insurance/previewV2', ({ body }) =>
    ok({ ...previewOf(body.insuranceCode), ...(UNCOVERED.includes(body.phoneMake ?? '') && { premiumList: [] }) }),
  ),
  post<OrderBody & { phoneMake: string; phoneModel: string }>(
    '/api/finance-insure-product/v1/screen/insurance/createOrder',
    ({ body }) => sell(body, `${body.phoneMake} ${body.phoneModel}`, 6),
  ),
  get('/api/finance-insure-product/v1/screen/insurance/pendingPolicy', () => {
    // Status 6 is the one that the screen order route passes to `sell`. Without such a policy the
    // reply has no `orderId` and an empty picture address.
    const pending = book.policies.find(({ insuranceType, policyStatus }) => insuranceType === 3 && policyStatus === 6)
    return ok({ orderId: pending?.orderId, screenDescUrl: pending ? staticFile('insurance/pending.png') : '' })
  }),
  post<{ orderId: string }>('/api/finance-insure-product/v1/screen/insurance/uploadPhonePngUrl', ({ body }) => {
    const order = book.orders[body.orderId ?? '']
    if (!order) return fail('14020001', 'The policy was not found')
    order.status = 3
    // The policy has to leave status 6 together with the order's change, since that status is what
    // marks it as pending.
    order.policy.policyStatus = 1
    return ok()
  }),
  get('/api/finance-insure-product/v1/screen/insurance/getScreenAudit', () =>
    ok({ auditReason: 'The IMEI in the picture is blurred. Please take it again in daylight.' }),
  ),
]
