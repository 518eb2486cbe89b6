import { useFocusEffect } from '@react-navigation/native'
import { useIsInFront } from 'design-kit'
import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { type ConfirmModalHandle, CustomConfirmModalWithRef } from './CustomConfirmModal'
import { customConfirmModalManager } from './customConfirm'
import {
  type FeatureOfflineHandle,
  FeatureOfflineModalWithRef,
  featureOfflineModalManager,
} from './FeatureOfflineModal'

/** What points the manager at the dialog of each mounted container. */
const registrations = new Set<() => void>()

/** Points the manager at a mounted dialog again; tells whether there is one. */
export function reregisterGlobalModalRefs() {
  for (const register of registrations) register()
  return customConfirmModalManager.isReady()
}

/** Wraps a screen and mounts the dialogs that any code can open. Those of the screen in front are the ones in use. */
export function GlobalModalContainer({ children }: { children?: ReactNode }) {
  const confirmModal = useRef<ConfirmModalHandle>(null)
  const upgradePrompt = useRef<FeatureOfflineHandle>(null)
  const registerGlobalModalRefs = () => {
    if (upgradePrompt.current) featureOfflineModalManager.setModalRef(upgradePrompt.current)
    if (confirmModal.current) customConfirmModalManager.setModalRef(confirmModal.current)
  }
  // The host may lay another container over this one. Its screens keep their focus meanwhile, so no focus tells that they
  // are in front again.
  const isInFront = useIsInFront()
  const registerInFront = () => {
    if (isInFront) registerGlobalModalRefs()
  }

  useLayoutEffect(() => {
    const handle = confirmModal.current
    registrations.add(registerGlobalModalRefs)
    registerInFront()
    return () => {
      registrations.delete(registerGlobalModalRefs)
      if (handle) customConfirmModalManager.clearModalRef(handle)
    }
  }, [])
  useFocusEffect(registerInFront)

  return (
    <>
      {children}
      <CustomConfirmModalWithRef ref={confirmModal} />
      <FeatureOfflineModalWithRef ref={upgradePrompt} />
    </>
  )
}

export default GlobalModalContainer
