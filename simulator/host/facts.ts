import { remember } from '../memory'

export const BASE_URL = 'https://test-api.kovalo.example'

/** The user who signs in. */
const chidinma: Record<string, unknown> = {
  memberId: '256621090418',
  phoneNumber: '+2348031647725',
  fullName: 'Chidinma Adaeze Okafor',
  firstName: 'Chidinma',
  lastName: 'Okafor',
  nickName: 'Chidinma',
  accountNumber: '8031647725',
  accountNo: '8031647725',
  mobileNo: '+2348031647725',
  useLoginPassword: true,
}

/** The host's own route of a business loan, at the business information. `currentIndex` starts with 1. */
const businessLoanProcessInfo = JSON.stringify({
  currentIndex: 2,
  routeInfoList: ['PERSONAL_INFO', 'BUSINESS_INFO', 'CONTACT', 'FACE', 'SYSTEM_PERMISSION'].map(routeName => ({
    routeName,
  })),
})

/** The host's data. A test can change it before the layer reads it: `host.facts.version = '7.9.0'`. */
export const facts = remember(() => ({
  platform: 'android' as 'android' | 'ios',
  /** The signed-in user; undefined if nobody is signed in. */
  user: chidinma as Record<string, unknown> | undefined,
  version: '7.32.0',
  /** The build number of the host. Each platform counts separately. */
  build: { android: 732000107, ios: 2606181 },
  /** 1 is the test environment. */
  env: 1,
  country: 'NG',
  phone: { android: { manufacturer: 'TECNO', model: 'CAMON 30' }, ios: { manufacturer: 'Apple', model: 'iPhone 14' } },
  isDarkMode: false,
  system: { android: 34, ios: '18.0' },
  notifications: true,
  /** If false, the host shows no advertisements over a screen. */
  hasPopUpAds: true,
  /** False in the bench: remote pictures are grey. The browser draws ours on the layer's thread, unlike a phone. */
  drawsPictures: true,
  /** If false, the phone finds no position. */
  hasPosition: true,
  /** If false, Android's location service is off, and the user does not turn it on. */
  hasLocationService: true,
  location: { latitude: 6.5964, longitude: 3.3421, address: '14 Adeniyi Jones Avenue, Ikeja, Lagos' },
  /** The host's key-value settings. */
  storage: { pinSalt: 'K-4d', enableBioLogin: true, enableBioPay: true, bioType: 1, businessLoanProcessInfo } as Record<
    string,
    unknown
  >,
}))

export const isIOS = () => facts.platform === 'ios'

export const signIn = () => {
  facts.user = chidinma
}

/** In points. Screens of the layer are drawn below it. */
export const statusBarHeight = () => (isIOS() ? 47 : 24)

/** In the format that the host sends to the back-end. */
export const fullVersion = () => `${facts.version}&${facts.build[facts.platform]}`

/** 7.32.0 returns 73200. */
export const versionCode = () => facts.version.split('.').reduce((code, part) => code * 100 + Number(part), 0)
