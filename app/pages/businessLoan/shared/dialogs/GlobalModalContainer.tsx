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

/** One function for each mounted container. It registers the container's dialogs at the managers. */
const registrations = new Set<() => void>()

/** Registers the dialogs of a mounted container again. Returns false if there is none. */
export function reregisterGlobalModalRefs() {
  for (const register of registrations) register()
  return customConfirmModalManager.isReady()
}

/** Wraps a screen, and renders the dialogs that any code can open. Only those of the screen in front are used. */
export function GlobalModalContainer({ children }: { children?: ReactNode }) {
  const confirmModal = useRef<ConfirmModalHandle>(null)
  const upgradePrompt = useRef<FeatureOfflineHandle>(null)
  const registerGlobalModalRefs = () => {
    if (upgradePrompt.current) featureOfflineModalManager.setModalRef(upgradePrompt.current)
    if (confirmModal.current) customConfirmModalManager.setModalRef(confirmModal.current)
  }
  // The host may open another container on top of this one. The screens below keep their focus, so the focus event does
  // not fire when they are in front again.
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
