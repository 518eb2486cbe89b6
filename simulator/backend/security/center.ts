/*
 * Simulates the security home page, the guide list and the account check. The check builds its
 * list of failed items from two shared states, the bulk protection switch and the strange-device
 * flag, and resultOf words the outcome. The examples either set these states before a check or
 * pass a finished result straight to the result page.
 */
import { staticFile } from 'app/constants'
import type { Examples, Pages } from '..'
import { fail, ok, post, remember } from '../reply'
import { icons, screenLink, webLink } from './links'
import { protection } from './protection'

/**
 * readGuides holds guide ids, which start at 1. checkFails makes one check fail and is then
 * cleared.
 */
export const center = remember(() => ({ readGuides: [1], hasStrangeDevice: false, checkFails: false }))

const GUIDES = [
  ['Never share your PIN or OTP', 'Kovalo staff will never ask for them.', 'seal'],
  ['Spot a fake customer-service call', 'Three signs that a caller is not from us.', 'phone'],
  ['Beware of prizes you did not play for', 'No real prize asks for a fee first.', 'gift'],
  ['Keep your card safe at the POS', 'Cover the keypad and keep the card in sight.', 'card'],
  ['Check a transfer alert before you trust it', '', 'receipt'],
]

/**
 * Ids come from the position in GUIDES, so reordering that list changes which guide counts as read
 * and where each link leads.
 */
const guides = () =>
  GUIDES.map(([title, note, picture], index) => ({
    id: index + 1,
    title,
    note,
    photo: staticFile(`security/articles/${picture}.png`),
    jumpPath: webLink(`/security/guide?id=${index + 1}`),
    readStatus: center.readGuides.includes(index + 1),
  }))

const menu = (menuId: string, menuName: string, icon: string, jumpPath: string) => ({
  menuId,
  menuName,
  ...icons(icon),
  jumpPath,
})

/**
 * The two menu groups are fixed. The home page shows the first three guides, while
 * queryPageSecurityGuide returns all of them.
 */
const home = () => ({
  menuGroups: [
    {
      menuGroup: 'SECURITY_FEATURES',
      menus: [
        menu('PIN', 'Payment PIN', 'keypad', '/account/change_pin'),
        menu('PASSWORD', 'Login Password', 'padlock', '/account/change_password'),
        menu('BIOMETRICS', 'Biometrics', 'face', '/account/biometrics'),
        menu('DEVICES', 'My Devices', 'phone', '/account/devices'),
        menu('NIGHT', 'Night Protection', 'moon', screenLink('NightGuard')),
        menu('LOCATION', 'Location Guard', 'location', screenLink('LocationGuard')),
      ],
    },
    {
      menuGroup: 'SECURE_HELP',
      menus: [
        menu('STOLEN', 'Phone or Card Stolen', 'padlock', screenLink('CardPhoneStolen')),
        menu('UNFREEZE', 'Appeal a Freeze', 'snowflake', screenLink('FrozenHomePage')),
        menu('REPORT', 'Report a Scam', 'report', webLink('/security/report')),
      ],
    },
  ],
  secureHelp: { ongoingDisputeCount: 2, ongoingDisputeTip: '', disputeHistoryJumpUrl: webLink('/disputes') },
  securityGuideMoreFlag: true,
  securityGuideList: guides().slice(0, 3),
})

const noLimits = () => ({
  importance: 'MEDIUM',
  checkItemName: 'Large transactions are not protected',
  content: 'Ask for your face above an amount you set.',
  button: 'Turn on',
  jumpPath: screenLink('LargeTransaction'),
  ...icons('limit'),
})

const strangeDevice = {
  importance: 'HIGH',
  checkItemName: 'Sign-in from a new device',
  content: 'A phone in Kano signed in at 02:14 AM.',
  button: 'Review',
  jumpPath: '/account/devices',
  ...icons('phone'),
}

/**
 * The wording follows the number of failed items: none gives 'No risks found', one gives '1 item
 * needs your attention' and two give '2 items need your attention'. The categories stay the same
 * whatever failed.
 */
function resultOf(notPassItems: object[]) {
  const count = notPassItems.length
  return {
    title: count ? `${count} ${count === 1 ? 'item needs' : 'items need'} your attention` : 'No risks found',
    content: count ? 'Fix what is listed below to keep your money safe.' : 'Your account has passed every check.',
    categories: [
      { categoryName: 'Account & Fund Security', ...icons('limit') },
      { categoryName: 'Device & Login Security', ...icons('phone') },
      { categoryName: 'Security & Biometrics', ...icons('face') },
      { categoryName: 'Security Guarantee', ...icons('padlock') },
    ],
    notPassItems,
  }
}

export const handlers = [
  post('/api/wallet-base-service/securityCenter/querySecurityCheckHomePageV2', () => ok(home())),
  post('/api/wallet-base-service/securityCenter/queryPageSecurityGuide', () => ok(guides())),
  post('/api/wallet-base-service/securityCenter/startSecurityCheck', () => {
    if (center.checkFails) {
      // Cleared before the failure is returned, so trying again gets a real result.
      center.checkFails = false
      return fail('SEC_0500', 'The check is busy. Please try again.')
    }
    return ok(
      resultOf([
        ...(protection.bulk.status === '1' ? [] : [noLimits()]),
        ...(center.hasStrangeDevice ? [strangeDevice] : []),
      ]),
    )
  }),
]

/**
 * The page expects its result in a route parameter that is itself called params, which is why the
 * examples below nest params twice. This result is built on loading and ignores the current
 * protection state.
 */
export const pages: Pages = { SecurityCheckResultPage: { params: resultOf([noLimits()]) } }

/**
 * Shared by the home page and the check page, as both can start a check.
 */
const failsOnce = { given: () => Object.assign(center, { checkFails: true }) }

export const examples: Examples = {
  SecurityCenterHome: {
    secure: { given: () => Object.assign(protection.bulk, { status: '1' }) },
    alert: { given: () => Object.assign(center, { hasStrangeDevice: true }) },
    failsOnce,
  },
  SecurityCheck: { failsOnce },
  SecurityCheckResultPage: {
    secure: { params: { params: resultOf([]) } },
    alert: { params: { params: resultOf([noLimits(), strangeDevice]) } },
  },
}
