import { getSignedInUser } from 'app/bridge'
import { BUSINESS_INFO_SOURCE } from 'app/constants'
import { writeJson } from 'app/platform/storage'
import { useLoad } from 'app/request'
import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { queryAllByCountry, queryBusinessInformation } from '../api'
import { useEntries } from '../form/useEntries'
import { useOptimizedRouteNodeSafe } from '../route'
import { behindHostLoader } from '../shared/host'
import { type BusinessInfo, type ContactOnlyParams, createBusinessInfo, isContactOnly, pick } from './record'
import { mergeRemoteData, readSaved } from './saved'

export const sourceOf = (params?: ContactOnlyParams) =>
  isContactOnly(params) ? BUSINESS_INFO_SOURCE.PreVerifyForIncrease : BUSINESS_INFO_SOURCE.CreditFlow

/** Pages of a granted credit pass no parameters. For them a failure shows no toast. */
async function querySaved(params?: ContactOnlyParams): Promise<BusinessInfo> {
  const query = params && { source: sourceOf(params) }
  const { data = {} } = await queryBusinessInformation<BusinessInfo>(query, { hideErrorToast: !params })
  const { firstName, lastName } = getSignedInUser()
  return { ...data, firstName: data.firstName || firstName, lastName: data.lastName || lastName }
}

/** For the address pickers. After a failure they use the stored tree, or load it themselves. */
const cacheAreaTree = () =>
  queryAllByCountry()
    .then(({ data }) => data && writeJson('allCountry', data))
    .catch(() => {})

/** Not part of the form, so the latest reply decides. */
const OWNER_KEYS = ['firstName', 'lastName', 'mobileNum']

/**
 * A merchant's business information for one page. Entries always take precedence over saved values, so no reply, draft
 * or return can overwrite them. On a node's page the node has the saved values; other pages load them.
 */
function useStore(params?: ContactOnlyParams) {
  const node = useOptimizedRouteNodeSafe()
  const load = useLoad(() => behindHostLoader(() => querySaved(params)), { given: node && {} })
  const [entries, edit] = useEntries<BusinessInfo>('businessInfo')
  const [isUploading, setIsUploading] = useState(false)
  useEffect(() => void cacheAreaTree(), [])

  const known = readSaved(load.data ?? {})
  const record: BusinessInfo = {
    // The older service only gets fields that were saved or entered.
    ...(node && createBusinessInfo()),
    ...mergeRemoteData(known, readSaved(node?.apiResponseData ?? {})),
    ...pick(known, OWNER_KEYS),
    ...entries,
  }
  return {
    info: {
      ...record,
      updateInfo: (key: string, value: unknown) => edit({ [key]: value }),
      updateInfoByJson: (changes: BusinessInfo) => edit(changes),
      /** Loads the saved information again, and shows the host's loader. Never rejects. */
      getBusinessInfo: async () => void (await load.refresh()),
    },
    load,
    /** Do not save while this is true: the record still contains the file that is being replaced. */
    isUploading,
    setIsUploading,
  }
}

type Store = ReturnType<typeof useStore>
export type BusinessInfoValue = Store['info']

export const BusinessInfoContext = createContext<Store | undefined>(undefined)

export const BusinessInfoProvider = (props: { routeParams?: ContactOnlyParams; children?: ReactNode }) => (
  <BusinessInfoContext value={useStore(props.routeParams)}>{props.children}</BusinessInfoContext>
)

export function useBusinessInfoStore() {
  const store = use(BusinessInfoContext)
  if (!store) throw new Error('useBusinessInfo must be used within a BusinessInfoProvider')
  return store
}

/** The record's fields, and the functions that change them. */
export const useBusinessInfo = () => useBusinessInfoStore().info
