import RNBridge from './index'

/** Features tell production-like environments (`Prem`, `Release`) from the others with this. */
export enum AppEnv {
  Dev = 0,
  Test = 1,
  /** Site production. */
  Prem = 2,
  Release = 3,
}

/** The host's numbers for the environments. */
export enum BASE_URL {
  DEV = 0,
  DAILY = 1,
  /** Site production. */
  GRAY = 2,
  PROD = 3,
  /** Pre-production. */
  PRE = 4,
}

/** Addresses end without "/"; paths begin with one. */
export interface EnvRecord {
  /** The back-end. */
  baseUrl: string
  /** The product's web pages. */
  h5BaseUrl: string
}

// UNCONFIRMED(operations): all addresses of this file.
const web = {
  dev: 'https://m-dev.kovalo.example',
  daily: 'https://m-daily.kovalo.example',
  test: 'https://m-test.kovalo.example',
  gray: 'https://m-gray.kovalo.example',
  prod: 'https://m.kovalo.example',
  pre: 'https://m-pre.kovalo.example',
}

const environments = {
  dev: { baseUrl: 'https://api-dev.kovalo.example', h5BaseUrl: web.dev },
  test: { baseUrl: 'https://api-daily.kovalo.example', h5BaseUrl: web.daily },
  siteprod: { baseUrl: 'https://api-gray.kovalo.example', h5BaseUrl: web.gray },
  prod: { baseUrl: 'https://api.kovalo.example', h5BaseUrl: web.prod },
  preprod: { baseUrl: 'https://api-pre.kovalo.example', h5BaseUrl: web.pre },
} satisfies Record<string, EnvRecord>

export default environments

/** The environment in which the host runs; production unless the host names another. */
export function getENVData(): EnvRecord {
  const { dev, test, siteprod, prod, preprod } = environments
  return [dev, test, siteprod, prod, preprod][RNBridge.getAppEnv() ?? AppEnv.Release] ?? prod
}

export enum H5_HREFS_ENUM {
  OLD = 0,
  NEW = 1,
  AGREEMENT = 2,
  BUSINESS = 3,
}

const productSites = {
  [BASE_URL.DEV]: web.dev,
  [BASE_URL.DAILY]: web.test,
  [BASE_URL.GRAY]: web.gray,
  [BASE_URL.PROD]: web.prod,
  [BASE_URL.PRE]: web.pre,
}

/** The web sites of each family, by environment. */
export const H5_HREFS: Record<H5_HREFS_ENUM, Record<BASE_URL, string>> = {
  [H5_HREFS_ENUM.OLD]: productSites,
  [H5_HREFS_ENUM.NEW]: {
    [BASE_URL.DEV]: 'https://merchant-dev.kovalo.example',
    [BASE_URL.DAILY]: 'https://merchant-daily.kovalo.example',
    [BASE_URL.GRAY]: 'https://merchant-gray.kovalo.example',
    [BASE_URL.PROD]: 'https://merchant.kovalo.example',
    [BASE_URL.PRE]: 'https://merchant-pre.kovalo.example',
  },
  [H5_HREFS_ENUM.AGREEMENT]: productSites,
  [H5_HREFS_ENUM.BUSINESS]: {
    [BASE_URL.DEV]: 'https://business-dev.kovalo.example',
    [BASE_URL.DAILY]: 'https://business-daily.kovalo.example',
    [BASE_URL.GRAY]: 'https://business-daily.kovalo.example',
    [BASE_URL.PROD]: 'https://business.kovalo.example',
    [BASE_URL.PRE]: 'https://business-pre.kovalo.example',
  },
}

/** The partner bank's cash-loan pages, by environment number. */
export const Loan_Credit_WebHost = [
  'https://bank-dev.kovalo.example/cash/',
  'https://bank-daily.kovalo.example/cash/',
  'https://bank-pre.kovalo.example/cash/',
  'https://bank.kovalo.example/cash/',
  'https://bank.kovalo.example/cash/',
]

/** The card product's pages, by environment number. */
export const KovaloCard_WebHost = [
  'https://card-dev.kovalo.example',
  web.daily,
  'https://card-sit.kovalo.example',
  web.prod,
  web.prod,
]

/** The address for the host's environment in one of the two lists above; the last one where the list has none. */
export const currentWebHost = (hosts: string[]) => hosts[RNBridge.getAppEnv() ?? -1] ?? hosts[hosts.length - 1]

/** Only these environments have the test pages: some start real applications or show the bank's replies. */
export function isTestEnvironment() {
  const environment = RNBridge.getAppEnv()
  return environment === AppEnv.Dev || environment === AppEnv.Test
}
