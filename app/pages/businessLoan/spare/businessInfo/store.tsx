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

/** The form's record, with a flag whose change loads the saved part again. */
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

/** For a widget that may stand outside a page's store, and then brings one. */
export const WithBusinessInfo = ({ children }: { children: ReactNode }) =>
  use(BusinessInfoContext) ? children : <BusinessInfoProvider>{children}</BusinessInfoProvider>

/** Loads the saved part again each time the merchant comes back. */
export function KeepsFresh() {
  const { getBusinessInfo } = useForm()
  useOnComeBack(() => void getBusinessInfo())
  return null
}

/** Tells `onDataChange` of every edit within it, after the store. */
export function HearsEdits({ onDataChange, children }: { onDataChange?: OnDataChange; children: ReactNode }) {
  const store = useBusinessInfoStore()
  const latest = useLatest({ store, onDataChange })

  function updateInfoByJson(changes: BusinessInfo) {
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
