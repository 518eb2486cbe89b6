/*
 * Keeps a fixed catalogue of insurance products and works out what a product code costs and
 * covers. A code goes through `productOf`, which splits it into a listed product and a package.
 * `coversOf` and `premiumsOf` build on that result, and `previewOf` joins them into one reply. The
 * handlers here answer for the product list and the coupons, while the order code in
 * `purchases.ts` uses the same previews and premiums, so the price shown and the price charged
 * agree. Nothing here changes while the program runs.
 */
import { staticFile } from 'app/constants'
import { DAY } from 'app/utils'
import { get, ok, post } from '../reply'

const picture = (name: string) => staticFile(`insurance/${name}.png`)

/**
 * Takes the price in whole naira and stores it in hundredths: 1200 gives a `premium` of 120_000
 * and the text "₦1,200", while 0 gives "Free". The start of the code alone decides the insurer's
 * name and logo.
 */
const product = (
  insuranceCode: string,
  insuranceType: number,
  kind: string,
  insuranceName: string,
  naira: number,
  introduction: string,
) => ({
  insuranceCode,
  insuranceType,
  kind,
  insuranceName,
  introduction,
  /** Per month; for motor cover per year. */
  premium: naira * 100,
  premiumDesc: naira ? `₦${naira.toLocaleString('en-US')}` : 'Free',
  premiumDurationDesc: kind === 'motor' ? '/year' : '/month',
  headerImageUrl: picture(kind),
  orgLogoImageUrl: picture(insuranceCode.startsWith('nem') ? 'noble-logo' : 'aegis-logo'),
  orgName: insuranceCode.startsWith('nem') ? 'Noble Assurance' : 'Aegis Insurance',
})

/**
 * No code here may be the beginning of another one, because `productOf` takes the first product
 * whose code starts the requested code. The type number does not follow from the kind:
 * `mb_ywx_001` is accident cover of type 4, so `previewOf` gives it no free-month pop-up.
 */
const PRODUCTS = [
  product('axa_jkx_001', 4, 'health', 'Hospital Cash', 500, 'Cash for each night in hospital, and a doctor on chat'),
  product('nem_jkx_010', 4, 'health', 'Family Health', 1200, 'Clinic visits, tests and medicine'),
  product('lw_jkx_030', 4, 'health', 'Malaria Care', 300, 'Tests and treatment, paid in instalments'),
  product('axa_jkx_002', 4, 'health', 'Maternity Care', 2500, 'For mothers-to-be, from scan to delivery'),
  product('axa_ywx_018', 1, 'accident', 'Personal Accident', 200, 'Up to ₦1,000,000 for you or your beneficiary'),
  product('aco_ywx_053', 1, 'accident', 'Commuter Cover', 0, 'Your first month on the road is on us'),
  product('mb_ywx_001', 4, 'accident', 'Accident Plus', 450, 'Income while you recover'),
  product('mb_sx_001', 5, 'life', 'Term Life', 1000, 'Provide for those who depend on you'),
  product('lw_cx_003', 2, 'motor', 'Comprehensive Motor', 50_000, 'Accident, fire and theft'),
  product('nem_cx_019', 2, 'motor', 'Third-Party Motor', 15_000, 'The cover that the law asks for'),
  product('nem_cx_020', 2, 'motor', 'Enhanced Third-Party', 25_000, 'With repairs to your own car'),
  product('axa_spx_001', 3, 'screen', 'Screen Warranty', 600, 'A new screen when yours breaks'),
]

/** Each package is a separate product. Its code ends with a letter. */
const PACKAGES = { '': ['Basic', 1], s: ['Standard', 2], p: ['Premium', 4] } as const

/**
 * Finds the product by the start of the code and reads the rest as the package. For `mb_sx_001p`
 * it finds `mb_sx_001`, the rest is `p`, and the premium becomes 100_000 * 4 = 400_000. The
 * returned `insuranceCode` is the listed one, without the letter.
 */
export function productOf(code = '') {
  // An unlisted or empty code still gets a product, so callers need no check for a missing one.
  // That product carries the whole requested code, which leaves nothing over and makes it a Basic
  // package.
  const found =
    PRODUCTS.find(({ insuranceCode }) => code.startsWith(insuranceCode)) ??
    product(code, 1, 'accident', 'Insurance', 500, '')
  // The cast only satisfies the type checker. The rest of the code can be any text, and an unknown
  // ending counts as Basic.
  const [, times] = PACKAGES[code.slice(found.insuranceCode.length) as 's'] ?? PACKAGES['']
  return { ...found, times, premium: found.premium * times }
}

/**
 * The keys are the `kind` values of the products. Amounts are whole naira here, not hundredths as
 * in `premium`. An empty third entry keeps the description in fourth place.
 */
const COVERS: Record<string, [title: string, naira: number, per?: string, desc?: string][]> = {
  health: [
    ['Hospital stay', 5000, 'per night', 'From the second night, for up to 30 nights a year'],
    ['Medicine', 40_000, 'per year'],
  ],
  accident: [
    ['Accidental death', 1_000_000, '', 'Paid to your beneficiary'],
    ['Medical expenses', 100_000, 'per year'],
  ],
  life: [
    ['Life benefit', 2_000_000, '', 'Shared among your beneficiaries'],
    ['Funeral expenses', 200_000],
  ],
  motor: [
    ['Damage to the property of others', 3_000_000],
    ['Towing', 50_000],
  ],
  screen: [['Screen repair', 80_000, 'per year', 'At any of our service centres']],
}

/**
 * The package multiplies the cover as it does the premium: the life benefit of `mb_sx_001p` is
 * 2,000,000 * 4, shown as "₦8,000,000".
 */
export function coversOf(code?: string) {
  const { kind, times } = productOf(code)
  return COVERS[kind]?.map(([coversTitle, naira, coversLimitDurationDesc, coversDesc]) => ({
    coversTitle,
    coversLimitDesc: `₦${(naira * times).toLocaleString('en-US')}`,
    coversLimitDurationDesc,
    coversDesc,
  }))
}

/**
 * Monthly has to stay first, because `premiumsOf` keeps just the first entry for a free product.
 * Orders refer to an entry by its `durationType`.
 */
const DURATIONS = [
  { durationType: 1, durationName: 'Monthly', months: 1 },
  { durationType: 2, durationName: 'Quarterly', months: 3 },
  { durationType: 3, durationName: 'Yearly', months: 12 },
]

/** A relative costs a fifth more. A year costs a tenth less. */
export const premiumsOf = (code?: string, isRelative = false) =>
  DURATIONS.slice(0, productOf(code).premium ? 3 : 1).map(({ months, ...duration }) => {
    // Multiplying by 6 or 5 before dividing by 5 keeps the amounts whole. Three months of
    // `axa_jkx_001` for a relative cost 50_000 * 3 * 6 / 5 = 180_000.
    const amount = (productOf(code).premium * months * (isRelative ? 6 : 5)) / 5
    const isYear = months === 12
    // `amount` is the full price and `paymentAmount` the one to charge. A year of `axa_jkx_001`
    // for the member has 600_000 and 540_000.
    return {
      ...duration,
      months,
      amount,
      paymentAmount: isYear ? (amount * 9) / 10 : amount,
      remindDesc: isYear ? 'You save 10% with a year of cover' : '',
      ...(code === 'nem_jkx_010' && {
        durationDesc: `Covered for ${months * 30} days`,
        markerUrl: isYear ? picture('best-value-label') : '',
      }),
    }
  })

export function previewOf(code?: string, isRelative = false) {
  // This `insuranceCode` has lost its package letter, so the package list can append each ending
  // to it, whichever package was requested. The `code` parameter still has the letter.
  const { insuranceCode, insuranceName, insuranceType, kind } = productOf(code)
  return {
    insuranceName,
    insuranceType,
    detailHeaderImageUrl: picture(`${kind}-header`),
    planImageUrl: picture('plan'),
    realClaimsUrl: picture('claims'),
    insuranceCoversList: coversOf(code),
    premiumList: premiumsOf(code, isRelative),
    isPeriodPay: code === 'lw_jkx_030',
    ...(insuranceCode.startsWith('mb_') && {
      packageList: Object.entries(PACKAGES).map(([end, [packageName]]) => ({
        packageName,
        insuranceCode: insuranceCode + end,
      })),
    }),
    ...(insuranceType === 1 && {
      insurancePopUpData: {
        startFreeDate: Date.now() + DAY,
        endFreeDate: Date.now() + 30 * DAY,
        reminderMessage: 'Nothing is debited after the free month unless Auto-Renewal is on.',
      },
    }),
    ...(kind === 'health' && {
      commentList: [
        { fullName: 'Ngozi E.', renewMonth: 14, comments: 'My claim was paid before I had left the ward.' },
        { fullName: 'Musa B.', renewMonth: 6, comments: 'The doctor answered within minutes, at night.' },
        { fullName: 'Tunde A.', renewMonth: 3, comments: 'I have added both my parents.' },
      ].map((comment, index) => ({ ...comment, gmtCreated: Date.now() - (index + 1) * 9 * DAY })),
    }),
  }
}

const CATEGORIES = { health: 'Health', accident: 'Accident', life: 'Life', motor: 'Motor', screen: 'Phone Screen' }
/**
 * Without a category no product matches, and the list is empty.
 */
const productsIn = (category?: string) => PRODUCTS.filter(({ kind }) => kind === category)

export const categoryList = Object.entries(CATEGORIES).map(([category, title]) => ({
  category,
  title,
  productList: productsIn(category),
}))

export const handlers = [
  get('/api/finance-insure-product/v1/insure/product/list', ({ query }) => ok(productsIn(query.category))),
  post<{ insuranceCode: string }>('/api/finance-insure-product/v1/insure/coupon/retain', ({ body }) =>
    ok({
      isRetain: body.insuranceCode === 'axa_jkx_001',
      content: 'Before you go: here is a coupon for your first premium.',
      insureCoupon: { amount: 10_000, validDate: Date.now() + 7 * DAY },
      existCoupon: 0,
    }),
  ),
  post('/api/finance-insure-product/v1/insure/coupon/claim', () => ok()),
]
