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

/** The host's own route of a business loan, at its business information. It counts from 1. */
const businessLoanProcessInfo = JSON.stringify({
  currentIndex: 2,
  routeInfoList: ['PERSONAL_INFO', 'BUSINESS_INFO', 'CONTACT', 'FACE', 'SYSTEM_PERMISSION'].map(routeName => ({
    routeName,
  })),
})

/** What the host knows. A test can change it before the layer asks: `host.facts.version = '7.9.0'`. */
export const facts = remember(() => ({
  platform: 'android' as 'android' | 'ios',
  /** The signed-in user; nothing when nobody is signed in. */
  user: chidinma as Record<string, unknown> | undefined,
  version: '7.32.0',
  /** The number of the host's build, which each platform counts in its own way. */
  build: { android: 732000107, ios: 2606181 },
  /** 1 is the test environment. */
  env: 1,
  country: 'NG',
  phone: { android: { manufacturer: 'TECNO', model: 'CAMON 30' }, ios: { manufacturer: 'Apple', model: 'iPhone 14' } },
  isDarkMode: false,
  system: { android: 34, ios: '18.0' },
  notifications: true,
  /** False keeps the pictures off that the host lays over a screen. */
  hasPopUpAds: true,
  /** False, for the bench: remote pictures are grey. The browser draws ours on the layer's own thread, which no phone does. */
  drawsPictures: true,
  /** False: the phone finds no position. */
  hasPosition: true,
  /** False: Android's location service is off, and the user leaves it so. */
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

/** In points. Screens of the layer lie beneath it. */
export const statusBarHeight = () => (isIOS() ? 47 : 24)

/** As the host writes it for the back-end. */
export const fullVersion = () => `${facts.version}&${facts.build[facts.platform]}`

/** 7.32.0 is 73200. */
export const versionCode = () => facts.version.split('.').reduce((code, part) => code * 100 + Number(part), 0)
