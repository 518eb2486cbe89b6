/*
 * Checks how a route path becomes a screen, and how a list of steps becomes the descriptors that
 * the host receives, which differ by platform for web paths. The last test uses `RouteListManager`
 * without a host and looks at the result of each move by id.
 */
import { Platform } from 'react-native'
import { expect, test } from 'vitest'
import { isBindCardRoutePath, RouteListManager, resolveCreditScreenName } from '.'

test.each([
  ['ya_verify_kyc_bvn_rn_router', 'LoanKycHome'],
  ['YA_VERIFY_KYC_BOTH_RN_ROUTER', 'LoanKycVerify'],
  ['/h5/velto/personal-info?step=LoanContact', 'PersonalInfoV2'],
  ['kovalo://yacard/ya_otp_verify?scene=1', 'LoanOtpVerify'],
  ['https://m.kovalo.example/#/upGrapeByBVN?from=loan', 'LoanKycHome'],
  ['/settings/upgrape-kyc/verify', 'LoanKycVerify'],
  ['/velto/ng/bvn', undefined],
  ['/main/home', undefined],
  ['/COREIMPL/add_new_card', undefined],
  ['', undefined],
])('the step at "%s" shows as %s', (routePath, screen) => {
  expect(resolveCreditScreenName(routePath)).toBe(screen)
  expect(isBindCardRoutePath(routePath)).toBe(routePath.endsWith('card'))
})

const routes = [
  '/h5/velto/personal-info?from=home',
  'kovalo://yacard/ya_otp_verify',
  '/coreImpl/add_new_card',
  '/account/upgrade?level=2',
  '/velto/ng/bvn?level=2&businessType=OTHER',
  '/main/home',
].map((routePath, index) => ({ routeId: index + 1, routeName: 'Step', routePath }))

const link = (pairs: string) => `internal/base/rn?rn_module_name=${pairs}`
/**
 * The step's own query appears twice: unescaped inside `routePath`, and again as pairs at the end.
 */
const personalInfo = {
  id: 1,
  all: link(
    'PersonalInfoV2&applyId=CA1&routeId=1&routePath=/h5/velto/personal-info?from=home&scene=LOAN_CREDIT&loanProduct=CASH_LOAN&businessType=NEW&from=home',
  ),
}
const otp = {
  id: 2,
  all: link(
    'LoanOtpVerify&applyId=CA1&routeId=2&routePath=yacard/ya_otp_verify&scene=LOAN_CREDIT&loanProduct=CASH_LOAN&businessType=NEW',
  ),
}

// Steps 3 and 6 have no descriptor. Step 5 has a `businessType` of its own: the iOS link holds
// both, NEW and then OTHER, while the Android record has one key, where the query's OTHER replaces
// NEW.
test.each([
  {
    platform: 'ios',
    pages: [
      personalInfo,
      otp,
      { id: 4, all: link('LoanKycHome&applyId=CA1&routeId=4&scene=CASH_LOAN&level=2') },
      {
        id: 5,
        all: link('LoanKycHome&applyId=CA1&routeId=5&scene=CASH_LOAN&businessType=NEW&level=2&businessType=OTHER'),
      },
    ],
  },
  {
    platform: 'android',
    pages: [
      personalInfo,
      otp,
      { name: 'LoanKycHome', type: 0, params: expect.any(String), externalParams: '{"level":"2"}' },
      {
        name: 'LoanKycHome',
        type: 0,
        params: expect.any(String),
        externalParams: '{"businessType":"OTHER","level":"2"}',
      },
    ],
  },
] as const)('the host learns how to open the steps that are screens of the layer: $platform', ({ platform, pages }) => {
  Platform.OS = platform
  const route = new RouteListManager(routes)
  expect(JSON.parse(route.prepareRouteInfo('CA1', 'CASH_LOAN', 'NEW', false, routes) ?? '')).toEqual(pages)
  // A call without an application gives nothing, and the descriptors of the call before it remain
  // available by id.
  expect(route.prepareRouteInfo('', '', '', false, routes)).toBeUndefined()
  expect(route.fetchNativePageInfoFromRN('2')).toEqual(otp)
})

test('a move by id tells why it leads nowhere', () => {
  const step = (routeId: number) => ({ routeId, routeName: 'Step', routePath: '' })
  const route = new RouteListManager([step(7), step(8), step(0)])
  let ends = 0
  route.onRouteEndCallback = () => void ends++
  // The methods are passed without their object, so they must not depend on the caller for `this`.
  // The given id sets the position: 8 is refused because the step after it has the id 0, 0 is the
  // tail, and 7 leads to 8.
  expect(['abc', '9', '8', '0', '7'].map(route.nextFromRN)).toEqual([
    'ROUTE_ID_NOT_NUMBER',
    'ROUTE_CURRENT_NODE_MISMATCH',
    'ROUTE_NEXT_NODE_STATUS_MISMATCH',
    'ROUTE_AT_TAIL_NODE',
    '8',
  ])
  expect(['7', '8'].map(route.previousFromRN)).toEqual(['ROUTE_AT_HEAD_NODE', '7'])
  expect(ends).toBe(1)

  // Moves by id have not set `currentNode`, so there is no position to end. After `start` it is 7,
  // and a refused `end` leaves it there.
  expect(route.end()).toBe('ROUTE_ENDED_BUT_NULL')
  route.start()
  expect(route.end()).toBe('ROUTE_ENDED_BUT_NOT_TAIL_NODE')
  expect(route.currentNode).toBe(route.targetNode(7))
})
