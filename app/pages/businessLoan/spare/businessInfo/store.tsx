import { useOnComeBack } from 'app/bridge'
import { useLatest } from 'design-kit'
import { type ReactNode, use, useRef } from 'react'
import type { BusinessInfo, OnDataChange } from '../../businessInfo/record'
import {
  BusinessInfoContext,
  BusinessInfoProvider,
  useBusinessInfoStore,
  useBusinessInfo as useForm,
} from '../../businessInfo/store'

/** The form's record. Each change of its flag reloads the saved fields. */
export function useBusinessInfo() {
  const info = useForm()
  const isCacheLoaded = useRef(false)
  return {
    ...info,
    setCacheLoadedStatus(isLoaded: boolean) {
      if (isLoaded !== isCacheLoaded.current) void info.getBusinessInfo()
      isCacheLoaded.current = isLoaded
    },
  }
}

/** For a widget that may be outside a page's store. It then gets its own. */
export const WithBusinessInfo = ({ children }: { children: ReactNode }) =>
  use(BusinessInfoContext) ? children : <BusinessInfoProvider>{children}</BusinessInfoProvider>

/** Reloads the saved fields each time the merchant comes back. */
export function KeepsFresh() {
  const { getBusinessInfo } = useForm()
  useOnComeBack(() => void getBusinessInfo())
  return null
}

/** Calls `onDataChange` with every edit of its children that changes a value, after the store is updated. */
export function HearsEdits({ onDataChange, children }: { onDataChange?: OnDataChange; children: ReactNode }) {
  const store = useBusinessInfoStore()
  const latest = useLatest({ store, onDataChange })

  function updateInfoByJson(changes: BusinessInfo) {
    const { info }: { info: BusinessInfo } = latest.current.store
    if (Object.keys(changes).every(key => info[key] === changes[key])) return
    latest.current.store.info.updateInfoByJson(changes)
    latest.current.onDataChange?.(changes)
  }

  const updateInfo = (key: string, value: unknown) => updateInfoByJson({ [key]: value })
  return (
    <BusinessInfoContext value={{ ...store, info: { ...store.info, updateInfo, updateInfoByJson } }}>
      {children}
    </BusinessInfoContext>
  )
}
