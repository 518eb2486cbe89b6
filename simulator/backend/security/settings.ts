/*
 * Plays the server for the settings pages: member details, notification switches, email alerts,
 * linked platforms and customer reviews. Updates are merged into one remembered `settings` object,
 * which the queries then return. Whether the email address is verified lives in the `identity`
 * object of the loans code instead, so verifying it there or by a page visit changes the answer
 * here too.
 */
import { staticFile } from 'app/constants'
import type { SettingChange } from 'app/pages/security/settings/service'
import { save } from 'app/platform/storage'
import { DAY } from 'app/utils'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { identity } from '../loans/identity'
import { fail, get, ok, post, remember } from '../reply'
import { behindHostLoader } from './protection'

/**
 * Dates are relative to the moment of the call, so "3 days ago" stays true whenever the simulator
 * starts. An id of 1 gives AUTH261, the value that unbinding compares.
 */
const platform = (id: number, merchantName: string, daysAgo: number, icon?: string) => ({
  authorizedId: `AUTH26${id}`,
  merchantName,
  iconUrl: icon ? staticFile(`platforms/${icon}.png`) : '',
  createTime: Date.now() - daysAgo * DAY,
})

/**
 * An email alert is addressed by its `key`, not by its property name: an update for
 * "transfer_alert" changes `transferNotification`.
 */
const settings = remember(() => ({
  notifications: {
    payments_alert: 1,
    message_alert: 1,
    news_alert: 1,
    activities_alert: 1,
    transferAlert: 1,
    addMoneyAlert: 0,
  },
  emails: {
    transferNotification: { key: 'transfer_alert', switchFlag: 1, amountLimit: 500_000 },
    moneyReceivedNotification: { key: 'money_received_alert', switchFlag: 0, amountLimit: 1_000_000 },
    monthlyOverview: { key: 'monthly_alert', switchFlag: 1, amountLimit: 0 },
  },
  platforms: [
    platform(1, 'Oja Market', 3, 'oja-market'),
    platform(2, 'Keke Rides', 41, 'keke-rides'),
    platform(3, 'Naija Tutors', 200),
  ],
}))

/**
 * The position picks the portrait: the first review gets avatar-0.png and the tenth avatar-9.png.
 * Reordering moves the faces, and an eleventh review needs an avatar-10.png.
 */
const REVIEWS = [
  'Transfers land before I even lock my phone.',
  'I save a little every day and hardly notice it.',
  'Customer care solved my issue in minutes.',
  'My shop takes all its payments with Kovalo now.',
  'Data is cheaper here than anywhere else.',
  'The night protection lets me sleep well.',
  'It works even when the network is slow.',
  'My loan came the same morning. Thank you!',
  'So easy that my mother uses it too.',
  'No hidden charges. I check every month.',
]

/**
 * In the member details the fields after `facts.user` win over its own. The email alerts are
 * nested records, so they are cloned deeply; a shallow copy would let later updates alter an
 * answer already given.
 */
export const handlers = [
  post('/api/cfront/member/getMemberDetailInfo', () =>
    ok({
      ...facts.user,
      accountId: '8031647725',
      tier: 2,
      authen: identity.hasBvn || identity.hasNin,
      mailAuthstatus: identity.mailAuthstatus,
      userEmail: 'chidinma.okafor@mail.example',
    }),
  ),
  get('/api/member-product/setting/queryMemberNotifySetting', () => ok({ ...settings.notifications })),
  post('/api/member-product/setting/updateMemberNotifySetting', ({ body: { sceneCode: _, ...record } }) => {
    // `sceneCode` is left out so that it does not turn up among the switches. The other keys are
    // merged, and switches not named keep their values.
    Object.assign(settings.notifications, record)
    return ok()
  }),
  post('/api/wallet-bff-product/appSetting/querySettingConfig', () => ok(structuredClone(settings.emails))),
  post<SettingChange>(
    '/api/wallet-bff-product/appSetting/updateSettingConfig',
    ({ body: { settingKey, ...change } }) => {
      const alert = Object.values(settings.emails).find(({ key }) => key === settingKey)
      if (!alert) return fail('SET_0404', 'There is no such setting')
      // `alert` is the stored record itself, so merging into it is enough to save the change.
      Object.assign(alert, change)
      return ok()
    },
  ),
  get('/api/open-gw-core/oauth/authRelationList', () => ok({ relationList: settings.platforms })),
  post('/api/open-gw-core/oauth/unbind', ({ body }) => {
    // An unknown id removes nothing and still succeeds. A new array is assigned, so a list handed
    // out earlier keeps its entries.
    settings.platforms = settings.platforms.filter(({ authorizedId }) => authorizedId !== body.authorizedId)
    return ok()
  }),
  get('/api/cfront/kova/official/queryRandomKovaOfficial', () =>
    ok(REVIEWS.map((reviewText, index) => ({ reviewText, headPhotoUrl: staticFile(`reviews/avatar-${index}.png`) }))),
  ),
]

/**
 * A separate object with the same id as the first stored platform, so unbinding from this page
 * removes that one from the list.
 */
export const pages: Pages = { LoginAuthorManagementDetail: platform(1, 'Oja Market', 3, 'oja-market') }

/**
 * Writes the same '1' that a visit to the verification page does.
 */
const verifyAddress = () => Object.assign(identity, { mailAuthstatus: '1' })

export const examples: Examples = {
  NotificationSettingsPage: {
    systemOff: { given: () => Object.assign(facts, { notifications: false }) },
    messagesOff: { given: () => Object.assign(settings.notifications, { message_alert: 0 }) },
  },
  EmailNotificationSettingsPage: { default: { given: verifyAddress }, noAddress: {}, behindHostLoader },
  LoginAuthorizationListPage: { empty: { given: () => Object.assign(settings, { platforms: [] }) } },
  OfficialChannelsPage: {
    default: { given: () => save({ key: 'RateAppDialog', data: { rateAppDialog: Date.now() } }) },
    firstVisit: {},
  },
}
