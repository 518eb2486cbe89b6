/*
 * Gives the debug pages their page lists, made-up test data, a parameter check and a log text.
 * Page lists and log details come from PAGE_CONFIGS, while the check uses the separate NEEDS
 * table, so a new route that needs parameters must be added to both. Nothing here navigates or
 * stores anything: the methods only return values.
 */
import { isRecord } from '../../route/model'
import { PAGE_CONFIGS, type PageCategory } from './pageConfigs'

/**
 * Joins the kind, the time in milliseconds and five base-36 characters, so IDs made in the same
 * millisecond still tend to differ. Short fractions are padded: 0.5 is "0.i" in base 36 and gives
 * "i0000".
 */
const testId = (kind: string) => `test-${kind}-${Date.now()}-${Math.random().toString(36).slice(2, 7).padEnd(5, '0')}`

/**
 * Each row lists fields and the routes that need all of them. A route in no row needs none.
 */
const NEEDS: [fields: string[], routes: string[]][] = [
  [
    ['applyId', 'routeId'],
    ['BusinessLoanPurpose', 'BusinessInfo', 'BusinessInfoUnified', 'BusinessLoanCreditLimit'],
  ],
  [
    ['applyId', 'nodeId'],
    [
      'BusinessLoanNodeFaceVerification',
      'BusinessLoanNodeBvn',
      'BusinessLoanNodeCAC',
      'BusinessLoanNodeContacts',
      'BusinessLoanNodeVisitTime',
      'BusinessLoanNodeBusinessInfo',
      'BusinessLoanNodePurpose',
      'BusinessLoanNodeContactInfo',
    ],
  ],
  [['applyId'], ['BusinessLoanReview', 'BusinessLoanRejection', 'BusinessLoanResult', 'BusinessLoanResultDetail']],
]

const inCategory = (wanted: PageCategory) => PAGE_CONFIGS.filter(({ category }) => category === wanted)

/**
 * The default time is taken anew at each call, and both timestamps share it. The three IDs are new
 * each time too; the rest is fixed.
 */
const generateTestDataSet = (now = new Date().toISOString()) => ({
  applyId: testId('apply'),
  routeId: testId('route'),
  loanId: testId('loan'),
  userInfo: { name: '测试商户', phone: '08000000001', email: 'merchant@test.example', bvn: '22200000001' },
  businessInfo: {
    businessName: '测试商店有限公司',
    businessCategory: '零售',
    businessSubCategory: '便利店',
    businessType: '有限责任公司',
    businessPremise: '自有',
    yearStarted: '2020',
    annualTurnover: '1000000-5000000',
    employmentCount: '1-5',
    businessDescription: '面向周边居民的日用品零售',
    address: { state: 'Lagos', lga: 'Ikeja', area: 'Allen Avenue', streetAddress: '123 Test Street' },
  },
  loanInfo: { amount: 100000, purpose: '补充库存', term: 12, frequency: 'monthly', interestRate: 2.5 },
  contactInfo: {
    emergencyContact: { name: '测试联系人甲', phone: '08000000002', relationship: '配偶' },
    businessContact: { name: '测试联系人乙', phone: '08000000003', relationship: '合伙人' },
  },
  documents: {
    cacCertificate: 'mock_cac_certificate.pdf',
    bankStatement: 'mock_bank_statement.pdf',
    businessPhotos: ['mock_photo1.jpg', 'mock_photo2.jpg'],
  },
  timestamps: { created: now, lastModified: now },
})

export const BusinessLoanDebugNavigationHelper = {
  // Returns the shared list itself, so callers must not change it. The category methods return new
  // arrays, but with the same config objects.
  getAllPageConfigs: () => PAGE_CONFIGS,
  getPageConfigsByCategory: inCategory,
  getMainFlowPages: () => inCategory('main'),
  getResultPages: () => inCategory('result'),
  getHelperPages: () => inCategory('helper'),
  getRouteNodePages: () => inCategory('routeNode'),
  getBugfixPages: () => inCategory('bugfix'),

  generateTestApplyId: () => testId('apply'),
  generateTestRouteId: () => testId('route'),
  generateTestLoanId: () => testId('loan'),
  generateTestDataSet: () => generateTestDataSet(),

  // Fields must be truthy, not just present: "BusinessLoanReview" with an empty applyId fails, and
  // so does "BusinessInfo" with an applyId but no routeId. An unlisted route passes with an empty
  // object, but not with null.
  validatePageParams(route: unknown, params: unknown) {
    if (!route || typeof route !== 'string' || !isRecord(params)) return false
    return NEEDS.every(([fields, routes]) => !routes.includes(route) || fields.every(field => params[field]))
  },

  // An unknown route still gives a full text, with the route as its title and fallbacks for the
  // description and category. The parameters must be serializable: JSON.stringify throws on
  // circular ones.
  getNavigationLogInfo(route: string, params: unknown) {
    const config = PAGE_CONFIGS.find(page => page.route === route)
    return [
      `页面导航 [${new Date().toLocaleString()}]`,
      `页面: ${config?.title ?? route}`,
      `路由: ${route}`,
      `参数: ${JSON.stringify(params, null, 2)}`,
      `描述: ${config?.description ?? '无描述'}`,
      `分类: ${config?.category ?? 'unknown'}`,
    ].join('\n')
  },
}
