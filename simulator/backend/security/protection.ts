/*
 * Answers the requests of the security pages about limits, night hours, switches and stolen cards.
 * All handlers read and write the one `protection` object, so a change that passes the face check
 * shows in the next query. The examples put a page in a given state by changing that same object
 * before it is shown. Visits to the authentication page reach it too, through the exported
 * constant and object.
 */
import { staticFile } from 'app/constants'
import type { BulkChange, NightChange, WalletSwitchChange } from 'app/pages/security/service'
import { stage } from '../../host/stage'
import type { Examples, Pages } from '..'
import { fail, get, ok, post, remember } from '../reply'
import { iconUrl, screenLink, webLink } from './links'

/**
 * Statuses of `bulk` and `night` are the strings '0' and '1', while the switches are the numbers 0
 * and 1. `features` compares with ===, so a status stored in the other type would read as off. The
 * night runs past midnight, from 23 to 5. The three limits equal the default values that `rule`
 * gives, for example 50,000 * 100 = 5,000,000.
 */
export const protection = remember(() => ({
  bulk: { status: '0', singleLimit: '5000000', dailyLimit: '10000000', monthlyLimit: '100000000' },
  night: { status: '1', timeBegin: '23', timeEnd: '5' },
  switches: { USSD_TRANSACTION_LOCK: 0, LOCATION_GUARD: 0 },
  states: [] as string[],
  cardsLocked: false,
  /** The member has to pass the authentication page first. */
  mustAuthenticate: false,
}))

/**
 * Shared by both sides of the authentication step: the settings answer links to this path, and a
 * visited URL that ends with it clears `mustAuthenticate`. Changing it here keeps the two in
 * agreement.
 */
export const AUTHENTICATION_PAGE = '/security/authentication'

/**
 * Comma and colon are the separators, so a name may hold spaces but neither of these. "Cross
 * River:CR" becomes the name "Cross River" with the code "NG-CR".
 */
const STATES =
  'Abia:AB,Adamawa:AD,Akwa Ibom:AK,Anambra:AN,Bauchi:BA,Bayelsa:BY,Benue:BE,Borno:BO,Cross River:CR,Delta:DE,Ebonyi:EB,Edo:ED,Ekiti:EK,Enugu:EN,FCT Abuja:FC,Gombe:GO,Imo:IM,Jigawa:JI,Kaduna:KD,Kano:KN,Katsina:KT,Kebbi:KE,Kogi:KO,Kwara:KW,Lagos:LA,Nasarawa:NA,Niger:NI,Ogun:OG,Ondo:ON,Osun:OS,Oyo:OY,Plateau:PL,Rivers:RI,Sokoto:SO,Taraba:TA,Yobe:YO,Zamfara:ZA'
    .split(',')
    .map(pair => pair.split(':'))
    .map(([stateName, code]) => ({ stateName, stateIsoCode: `NG-${code}` }))

/**
 * Takes naira and returns hundredths of a naira, except in the messages, which show naira.
 * `rule('single', 50_000, 1_000_000)` gives a default of 5,000,000 and a maximum of 100,000,000,
 * with "₦1,000,000" in the text. The minimum of 50,000 is the ₦500 of its message.
 */
const rule = (name: string, naira: number, most: number) => ({
  defaultValue: naira * 100,
  min: 50_000,
  max: most * 100,
  minMsg: `The ${name} limit must be at least ₦500`,
  maxMsg: `The ${name} limit cannot be above ₦${most.toLocaleString('en')}`,
})

/**
 * Gives the fields that follow from on or off. Callers spread it first and write their own keys
 * after it, so that theirs win.
 */
const feature = (featureCode: string, screen: string, icon: string, isOn: boolean) => ({
  featureCode,
  icon: iconUrl(icon, '875CFF'),
  jumpPath: screenLink(screen),
  status: Number(isOn),
  statusText: isOn ? 'On' : '',
  buttonText: isOn ? 'Manage' : 'Turn on',
})

/**
 * Builds the list anew at each request, so it shows the present state. The USSD entry replaces the
 * texts from `feature`: its button says "Manage" even when the lock is off, and its status is
 * never blank.
 */
function features() {
  const { bulk, night, switches } = protection
  const isLocked = switches.USSD_TRANSACTION_LOCK === 1
  return [
    {
      ...feature('LARGE_TRANSACTION', 'LargeTransaction', 'limit', bulk.status === '1'),
      featureName: 'Large Transactions',
      description: 'Ask for your face when a payment reaches the amount you set.',
    },
    {
      ...feature('NIGHT_GUARD', 'NightGuard', 'moon', night.status === '1'),
      featureName: 'Night Protection',
      description: 'Add a security check to payments made while you sleep.',
    },
    {
      ...feature('LOCATION_GUARD', 'LocationGuard', 'location', switches.LOCATION_GUARD === 1),
      featureName: 'Location Guard',
      badge: staticFile('security/new-label.png'),
      description: 'Ask for your face when a transfer comes from outside your usual states.',
    },
    {
      ...feature('USSD_TRANSACTION_LOCK', 'UssdTransactionLock', 'keypad', isLocked),
      featureName: 'USSD Lock',
      statusText: isLocked ? 'Locked' : 'Available',
      buttonText: 'Manage',
      description: 'Stop transfers and bill payments through USSD codes.',
    },
  ]
}

function ussdPage() {
  // Tested for truth below, so a switch that was never stored reads as "available" in the title.
  const switchFlag = protection.switches.USSD_TRANSACTION_LOCK
  return {
    ussdTransactionPage: [
      {
        switchFlag,
        title: `USSD transactions are ${switchFlag ? 'locked' : 'available'}`,
        operatorContent: ['Lock USSD Transactions'],
      },
      { title: 'USSD codes', content: ['See what you can do without data'], jumpUrl: screenLink('UssdService') },
      {
        title: 'While it is locked',
        content: [
          'Transfers and bill payments by USSD code are <span style="color:#FF9900">refused</span>, from any phone.',
          'You can still check your balance and pay in the app.',
        ],
      },
    ],
  }
}

const locationPage = () => ({
  selectableStates: STATES,
  locationGuardPage: [
    { switchFlag: protection.switches.LOCATION_GUARD, title: 'Your usual states', operatorContent: protection.states },
    {
      content: [
        'Transfers from your usual states go through as always.',
        'Elsewhere, each transfer needs <span style="color:#FF9900">face verification</span>.',
        '<br/>&nbsp;',
      ],
    },
  ],
})

/** Every change needs the token of a face capture. */
const withFace =
  <Body extends { faceToken: string }>(change: (body: Body) => void) =>
  ({ body }: { body: Partial<Body> }) => {
    // An empty token is refused like a missing one, and `change` does not run, so the state stays
    // as it was.
    if (!body.faceToken) return fail('SEC_0001', 'Verify your face first')
    // The cast vouches only for the token. The other fields of the body are passed on unchecked.
    change(body as Body)
    return ok()
  }

/**
 * The bulk change drops `faceToken` and `isBlackBox` before merging, because `protection.bulk`
 * goes back to the app as it is; limits absent from the body keep their values. The night change
 * always writes its three keys, so an absent hour would replace the stored one with undefined. For
 * an item page, a business code other than LOCATION_GUARD gets the USSD page.
 */
export const handlers = [
  post('/api/wallet-base-service/securityCenter/queryTransactionProtectionPage', () =>
    ok({ rules: ['We ask for your face at each change.'], list: features() }),
  ),
  get('/api/member-product/setting/queryNightAndBulkSettings', () =>
    ok({
      bulkProtectionSettings: protection.bulk,
      nightProtectionSettings: protection.night,
      singleNumberLimit: rule('single', 50_000, 1_000_000),
      dailyNumberLimit: rule('daily', 100_000, 5_000_000),
      monthlyNumberLimit: rule('monthly', 1_000_000, 50_000_000),
      authenJumpUrl: protection.mustAuthenticate ? webLink(AUTHENTICATION_PAGE) : '',
    }),
  ),
  post(
    '/api/member-product/setting/bulkTradeProtection',
    withFace<BulkChange>(({ faceToken: _, isBlackBox: __, ...change }) => Object.assign(protection.bulk, change)),
  ),
  post(
    '/api/member-product/setting/nightTradeProtection',
    withFace<NightChange>(({ status, timeBegin, timeEnd }) =>
      Object.assign(protection.night, { status, timeBegin, timeEnd }),
    ),
  ),
  post('/api/wallet-base-service/securityCenter/querySecurityItemPage', ({ body }) =>
    ok(body.businessCode === 'LOCATION_GUARD' ? locationPage() : ussdPage()),
  ),
  post(
    '/api/wallet-base-service/securityCenter/updateWalletSwitch',
    withFace<WalletSwitchChange>(({ businessCode, switchFlag, configData }) => {
      protection.switches[businessCode] = switchFlag
      // Without `configData` only the switch changes and the chosen states stay. The list is
      // replaced, not appended to, so this also works when `states` is undefined, as in the
      // `neverSetUp` example.
      if (configData) protection.states = configData.states.map(({ stateName = '' }) => stateName)
    }),
  ),
  get('/api/finance-qrc-product/qbCard/getStolenLockInfo', () => ok({ lock: protection.cardsLocked })),
  post<{ lock: boolean }>('/api/finance-qrc-product/qbCard/lockAllQbCard', ({ body }) => {
    // A missing `lock` counts as false, so such a request unlocks the cards.
    protection.cardsLocked = !!body.lock
    return ok()
  }),
]

export const pages: Pages = { GuardOpenResult: {} }

/**
 * The flag makes the settings query return a link in `authenJumpUrl`, and it stays set until that
 * page is visited.
 */
const authenticationFirst = { given: () => Object.assign(protection, { mustAuthenticate: true }) }
export const behindHostLoader = { params: { useLoading: true }, given: () => stage.setState({ loader: '' }) }

export const examples: Examples = {
  LargeTransaction: {
    on: { given: () => Object.assign(protection.bulk, { status: '1' }) },
    authenticationFirst,
    behindHostLoader,
  },
  NightGuard: { off: { given: () => Object.assign(protection.night, { status: '0' }) }, authenticationFirst },
  UssdTransactionLock: {
    locked: { given: () => Object.assign(protection.switches, { USSD_TRANSACTION_LOCK: 1 }) },
    authenticationFirst,
  },
  LocationGuard: {
    on: {
      given() {
        protection.switches.LOCATION_GUARD = 1
        // Names as spelled in `STATES`, not ISO codes, which is also what the update handler
        // stores.
        protection.states = ['Lagos', 'Ogun', 'Cross River', 'Akwa Ibom']
      },
    },
    // Its item then has only a title.
    neverSetUp: { given: () => Object.assign(protection, { switches: {}, states: undefined }) },
    authenticationFirst,
  },
  CardPhoneStolen: { locked: { given: () => Object.assign(protection, { cardsLocked: true }) } },
}
