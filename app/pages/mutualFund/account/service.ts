/*
 * The requests behind the account pages: the upgrade tasks, the contact, investment and signature
 * forms, and the statement. The forms for contact and investment each have a request for the
 * options to choose from, one for what was saved, and one to save. Most go through `get` and
 * `post` of the parent folder's service; `getDownloadAddress` uses `pageRequest`, because it needs
 * its own base address and headers.
 */
import { privateStore } from 'app/components/photos/privateLinks'
import { pageRequest } from 'app/request'
import type { Json } from 'app/utils'
import { get, post, QUIET } from '../service'

// UNCONFIRMED(back-end): the methods and paths of this file but those of `getSignatureInfo`, `saveSignature` and
// `getDownloadAddress`.

export interface UpgradeTask {
  icon?: string
  taskName?: string
  rejectReason?: string
  /** 0 not done, 1 completed, any other in review. */
  status?: number
}

/**
 * The wrapper's reply is not unpacked here; the upgrade page does that with `dataOf`. All fields
 * are optional, so a caller needs its own defaults.
 */
export const getInvestmentUpgrade = () =>
  get<{
    levelTaskList?: UpgradeTask[]
    // UNCONFIRMED(back-end): that both limits are minor units.
    singleLimitAmount?: number
    maxLimitAmount?: number
    upgradeFinish?: boolean
  }>('/api/finance-fund-product/v1/account/getInvestmentUpgrade')

/**
 * The same key can come as 2 in one place and as "2" in another. Compare keys with `isSameKey`, as
 * `===` would miss such a pair.
 */
export type OptionKey = string | number
export type Option = { key?: OptionKey; value?: string }

export interface EmergencyContact {
  name?: string
  email?: string
  phoneNo?: string
  residentialAddress?: string
  /**
   * Null is allowed besides undefined, so a check against undefined alone does not tell whether a
   * key is there.
   */
  relationship?: OptionKey | null
  gender?: OptionKey | null
}

export const getEmergencyContactBaseData = () =>
  get<{ relationshipList?: Option[]; genderList?: Option[] }>(
    '/api/finance-fund-product/v1/emergencyContact/getBaseData',
  )

export const getEmergencyContact = () => get<EmergencyContact>('/api/finance-fund-product/v1/emergencyContact/get')

export const contactCreateOrEdit = (body: EmergencyContact) =>
  post('/api/finance-fund-product/v1/emergencyContact/createOrEdit', body, QUIET)

export interface InvestmentInfo {
  employer?: string
  officeAddress?: string
  occupation?: OptionKey
  incomeSource?: OptionKey
  toleranceRisk?: OptionKey
}

export const getInvestmentInfoBaseData = () =>
  get<
    Partial<Record<'incomeSourceList' | 'occupationList' | 'toleranceRiskList' | 'investmentObjectiveList', Option[]>>
  >('/api/finance-fund-product/v1/investmentInfo/getBaseData')

/**
 * Besides the keys the reply can hold the names of the occupation and the income source, so these
 * can be shown without looking them up in the base data.
 */
export const getInvestmentInfo = () =>
  get<
    InvestmentInfo & {
      occupationName?: string
      incomeSourceName?: string
      /**
       * Here the objectives are objects, but `ivestCreateOrEdit` takes bare keys: `[{ objective: 2
       * }]` has to be sent back as `[2]`.
       */
      investmentObjectiveList?: { objective?: OptionKey }[]
    }
  >('/api/finance-fund-product/v1/investmentInfo/get')

export const ivestCreateOrEdit = (body: InvestmentInfo & { objectiveList: OptionKey[] }) =>
  post('/api/finance-fund-product/v1/investmentInfo/createOrEdit', body, QUIET)

export const getSignatureInfo = () => get<Json>('/api/finance-fund-product/v1/signature/getSignatureInfo')

export const saveSignature = (filePath: string) =>
  post('/api/finance-fund-product/v1/signature/createOrEdit', { filePath })

/** Resolves with an address from which a private picture can be loaded for a short time. */
export function getDownloadAddress(filePath: string) {
  // Read at each call and not once at import, so the request uses what the store holds at that
  // moment.
  const { baseUrl, bucketName } = privateStore()
  return pageRequest<string>({
    baseURL: baseUrl,
    url: '/obs/generatePresignedUrlForDownload',
    method: 'post',
    headers: { countryCode: 'NG', 'Content-Type': 'application/json;charset=UTF-8' },
    data: { bucketName, contentType: 'image/jpeg', filePath, expiration: 60, permission: 2 },
  })
}

// UNCONFIRMED(back-end): all fields but `fundOptions` and `fundCode`.
export interface StatementOptions {
  email?: string
  /** `balance` in minor units. */
  fundOptions?: { fundCode?: string; fundName?: string; balance?: number }[]
}

export const getDownloadStatementInit = () => get<StatementOptions>('/api/finance-fund-product/v1/statement/init')

/** `periodType` 1 is since inception, 2 a range of days as "YYYY-MM-DD". */
export const downloadStatementSubmit = (body: {
  email: string
  /**
   * The type does not tie the dates to the period: with 2, the caller has to see to it that both
   * dates are set.
   */
  periodType: 1 | 2
  startDate?: string
  endDate?: string
  fundCodes: string[]
}) => post<{ success?: boolean }>('/api/finance-fund-product/v1/statement/submit', body, QUIET)
