import { useRoute } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { isIOS } from 'design-kit'
import { useEffect } from 'react'
import type { CreditStepParams } from '../credit/route'
import { uploadLocationInfo } from '../service'

async function uploadLocation(applyId: string) {
  const { entry } = await RNBridge.nativeBridge<Record<string, unknown>>(getBridgeParams('location', 'get'))
  const [latitude, longitude] = [Number(entry?.latitude), Number(entry?.longitude)]
  if (latitude && longitude) await uploadLocationInfo({ applyId, latitude, longitude, live: false })
}

/** On Android, tells the back-end where a step of an application is filled in. The user hears nothing of it. */
export function useUploadLocation() {
  const { applyId } = (useRoute().params ?? {}) as CreditStepParams
  useEffect(() => {
    if (applyId && !isIOS()) uploadLocation(applyId).catch(() => {})
  }, [])
  return {}
}
