import {
  type BusinessInfoAdapter as Adapter,
  type SaveOptions as Options,
  useLegacyBusinessInfoAdapter as useLegacy,
  useRouteNodeBusinessInfoAdapter as useRouteNode,
} from '../../businessInfo/adapters'
import { normalizeWhatsappInPayload } from '../../businessInfo/phones'
import type { BusinessInfo } from '../../businessInfo/record'
import { hideValidationLoading, showValidationLoading, validateOcr } from '../form/uploads/photoChecks'
import type { BusinessLoanEvent } from '../route/node/events'
import { useOptimizedRouteNode } from '../route/node/provider'

interface SaveOptions extends Options {
  skipPhotoOcr?: boolean
}

/** The form's adapters for a page that also stores the fields in the node's data, and that can check the photo. */
export interface BusinessInfoAdapter extends Omit<Adapter, 'save'> {
  cacheState: { isLoading: boolean }
  loadCache(): Promise<boolean>
  saveCache(): Promise<boolean>
  updatePageData(data: BusinessInfo, options?: { validateAfterUpdate?: boolean; saveToCache?: boolean }): Promise<void>
  save(data?: BusinessInfo, options?: SaveOptions): Promise<boolean>
  confirmAndNext?(data?: BusinessInfo, isSkip?: boolean): Promise<void>
  emitEvent?(name: string, payload?: BusinessLoanEvent): Promise<void>
}

const ignore = () => undefined

async function passesPhotoCheck({ businessAddressPhoto }: BusinessInfo, options: SaveOptions = {}) {
  if (!options.isFinalSubmit || options.skipPhotoOcr) return true
  showValidationLoading()
  return validateOcr(businessAddressPhoto, 'businessAddressPhoto').finally(hideValidationLoading)
}

export function useRouteNodeBusinessInfoAdapter(): BusinessInfoAdapter {
  const adapter = useRouteNode()
  const node = useOptimizedRouteNode()
  const { initial, query, save, validation, cache } = node.loading

  async function preflush(data: BusinessInfo | undefined, reason: string) {
    if (!data) return
    await node.updatePageData(data, { validateAfterUpdate: false, saveToCache: true })
    await node.saveToCache(reason).catch(ignore)
  }

  return {
    ...adapter,
    cacheState: { isLoading: initial || query || save || validation || cache },
    loadCache: async () => true,
    saveCache: () => node.saveToCache('unified').then(() => true),
    async updatePageData(data, options) {
      const flags = { validateAfterUpdate: !!options?.validateAfterUpdate, saveToCache: !!options?.saveToCache }
      await node.updatePageData(data, { source: 'user_edit', ...flags })
      if (flags.saveToCache) await node.saveToCache('user_edit').catch(ignore)
    },
    async save(data, options) {
      await preflush(data, 'preflush_save')
      const fields: BusinessInfo = data ?? node.getSubmitPayload()
      return (await passesPhotoCheck(fields, options)) && adapter.save(fields, options)
    },
    async confirmAndNext(data = {}, isSkip = false) {
      await preflush(data, 'preflush_confirm')
      if (!isSkip) await adapter.save(data, { isFinalSubmit: true })
      else await node.handleConfirmAndNext(normalizeWhatsappInPayload(data), true, true).catch(ignore)
    },
    emitEvent: node.emitEvent,
  }
}

export const useLegacyBusinessInfoAdapter = (screen: Parameters<typeof useLegacy>[0]): BusinessInfoAdapter => {
  const adapter = useLegacy(screen)
  return {
    ...adapter,
    cacheState: { isLoading: false },
    loadCache: async () => true,
    saveCache: async () => true,
    updatePageData: async () => {},
    save: async (data = {}, options) => (await passesPhotoCheck(data, options)) && adapter.save(data, options),
  }
}
