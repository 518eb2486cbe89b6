/*
 * Answers the requests of the loan's landing pages: which landing to show, its content, the
 * questions and answers, the check before an application, the reasons for a rejection and the ways
 * to reach customer service. The texts are constants, and what varies is read from `merchant` at
 * each request, so an example can change a reply without touching the handlers.
 */
import { staticFile } from 'app/constants'
import { fail, get, ok, post } from '../reply'
import { APPROVED_ALREADY, hasCredit } from './account'
import { applyInfo, merchant } from './merchant'

const icon = (name: string) => staticFile(`icons/business-loan/${name}.png?ink=875CFF`)

/**
 * The two icons are the same picture in different inks, one for the light and one for the dark
 * theme.
 */
const feature = (name: string, title: string, subTitle: string) => ({
  title,
  subTitle,
  icon: staticFile(`icons/${name}.png?ink=6A35FF`),
  iconDark: staticFile(`icons/${name}.png?ink=A98BFF`),
})

/**
 * Sent in two formats: `midSectionV2` gets these entries as they are, and `midSection` gets
 * `value` as `subTitle` and `desc` as `upText`, so "Up to" belongs to "180 Days" in both.
 */
const TERMS = [
  { title: 'Flexible Term', value: '180 Days', desc: 'Up to' },
  { title: 'Daily Interest', value: '0.2%', desc: 'As low as' },
]

/**
 * A function, because `applyInfo()` has to be read anew for each reply. A constant would keep the
 * status that the application had when the module loaded.
 */
export const landingPage = () => ({
  headerSection: { title: 'Grow your business with up to', totalCreditLimit: '₦5,000,000' },
  midSection: TERMS.map(({ title, value, desc }) => ({ title, subTitle: value, upText: desc })),
  midSectionV2: { tips: 'Apply today and get a decision within 1 hour', descList: TERMS },
  bottomSection: [
    feature('limit', 'Money in minutes', 'Paid into your Kovalo wallet as soon as you are approved'),
    feature('receipt', 'No collateral', 'Your BVN and a few details of your business are enough'),
    feature('flag', 'A limit that grows', 'Repay on time and you can borrow more'),
  ],
  applyInfo: applyInfo(),
  antiFraud: {
    display: true,
    bodyContents: [
      '1. Kovalo never asks for a fee before a loan is paid out.',
      '2. Never tell anyone your PIN or a one-time code.',
      '3. Repay only in the Kovalo app.',
    ],
    bottomContent: 'If in doubt, contact customer service.',
  },
})

const FAQ = [
  {
    question: 'Who can apply?',
    answer: 'Owners of a business in Nigeria that has been trading for at least six months.',
  },
  {
    question: 'How long does the review take?',
    answer: 'Most applications are decided within one hour on working days. We tell you as soon as yours is.',
  },
  {
    question: 'How do I repay?',
    answer: 'Daily, weekly or monthly, from your Kovalo wallet. You can repay early at no extra cost.',
  },
]

/**
 * The order counts, since `merchant.serviceChannels` cuts the list from its end: 1 leaves only the
 * phone, 0 leaves an empty list. The chat opens by `jumpLinkUrl`, the other two carry a number in
 * `useText`.
 */
const SERVICE_CHANNELS = [
  { showText: 'Call 0000 000 003', icon: icon('phone'), type: 'phone', useText: '0000000003' },
  { showText: 'WhatsApp', icon: icon('contact'), type: 'whatsApp', useText: '+2340000000003' },
  { showText: 'Live Chat', icon: icon('service'), type: 'chat', jumpLinkUrl: '/main/echat' },
]

/**
 * A merchant with credit gets `APPROVED_ALREADY` instead of the landing's content.
 * `preCheckRefusal` is not cleared by a request, so a repeated check is refused again until the
 * field changes. The rejection reasons are only given for the merchant's current application, and
 * another id gets FX000004.
 */
export const handlers = [
  post('/api/sme-bff-product/merchant/loan/preCredit/landingPageRouteType', () =>
    ok({ routeType: merchant.routeType }),
  ),
  get('/api/sme-bff-product/merchant/loan/queryProgressPageInfo', () =>
    hasCredit() ? APPROVED_ALREADY : ok(landingPage()),
  ),
  get('/api/sme-bff-product/merchant/loan/queryFaq', () => ok({ faqSections: FAQ })),
  post('/api/sme-bff-product/merchant/loan/versionControl', () => ok({ isGray: merchant.isGray })),
  post('/api/sme-bff-product/merchant/loan/route/preCheck', () => merchant.preCheckRefusal ?? ok({})),
  post<{ applyId: string }>('/api/sme-bff-product/merchant/loan/queryAuditResult', ({ body }) =>
    body.applyId === merchant.applyId
      ? ok({
          ngReturnResultDetailList: merchant.rejectionReasons,
          remark: 'Please correct these points and submit your application again.',
        })
      : fail('FX000004', 'We cannot find this application'),
  ),
  get('/api/merchant/micro/loan/queryCommonConfig', () =>
    ok({
      customerServiceConfigV2: {
        title: 'How would you like to reach us?',
        cacheTime: 5,
        customerServiceList: SERVICE_CHANNELS.slice(0, merchant.serviceChannels),
      },
      marquee_list: ['Kovalo never asks for a fee before a loan is paid out. Beware of anyone who does.'],
    }),
  ),
]
