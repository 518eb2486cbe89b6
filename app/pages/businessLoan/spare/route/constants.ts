import type { PageData } from '../../route/data/fields'

/** Written into node data. */
export const BUSINESS_LOAN_DATA_VERSION = '1.0.0'

export const BUSINESS_LOAN_ROUTE_CONSTANTS = { LOG_PREFIX: 'BusinessLoanRoute' } as const

export const ROUTE_EVENTS = { ENTER: 'ENTER', NEXT: 'NEXT', SKIP: 'SKIP' } as const

export const ADDRESS_FIELDS = ['stateName', 'stateCode', 'lgaName', 'lgaCode', 'areaName', 'areaCode', 'addressDetail']

export const createDefaultAddressFields = () => Object.fromEntries(ADDRESS_FIELDS.map(field => [field, '']))

export const cacheStateOf = (record: PageData | null) => ({
  hasCache: !!record,
  lastSaveTime: Number(record?.lastSaveTime ?? 0),
  cacheSize: record ? JSON.stringify(record).length : 0,
})
