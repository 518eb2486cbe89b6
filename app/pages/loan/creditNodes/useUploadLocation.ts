import { useRoute } from '@react-navigation/native'
import { isIOS } from 'design-kit'
import { useEffect } from 'react'
import { uploadLocationInfo } from '../api/applicationService'
import type { CreditStepParams } from '../credit/route'
import { readPosition } from '../shared/device'

async function uploadLocation(applyId: string) {
  const position = await readPosition()
  if (position) await uploadLocationInfo({ applyId, ...position.place, live: false })
}

/** On Android, reports to the back-end where the user fills in a step of an application. Runs in the background. */
export function useUploadLocation() {
  const { applyId } = (useRoute().params ?? {}) as CreditStepParams
  useEffect(() => {
    if (applyId && !isIOS()) uploadLocation(applyId).catch(() => {})
  }, [])
  return {}
}
