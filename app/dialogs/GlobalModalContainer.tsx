import { useFocusEffect } from '@react-navigation/native'
import { debugLog } from 'app/utils'
import { useIsInFront } from 'design-kit'
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react'
import { type ConfirmModalHandle, CustomConfirmModalWithRef } from './CustomConfirmModal'
import { customConfirmModalManager } from './customConfirm'
import { ReliableModal } from './reliableModal'

/** What points the manager at the dialog of each mounted container. */
const registrations = new Set<() => void>()

/** Points the manager at a mounted dialog again; tells whether there is one. */
export function reregisterGlobalModalRefs() {
  for (const register of registrations) register()
  return customConfirmModalManager.isReady()
}

interface Props {
  children?: ReactNode
  /** Warns developers when dialogs pile up. */
  enableMonitoring?: boolean
}

/** Wraps a screen and mounts the dialogs that any code can open. Those of the screen in front are the ones in use. */
export function GlobalModalContainer({ children, enableMonitoring = false }: Props) {
  const confirmModal = useRef<ConfirmModalHandle>(null)
  const register = () => {
    if (confirmModal.current) customConfirmModalManager.setModalRef(confirmModal.current)
  }
  // The host may lay another container over this one. Its screens keep their focus meanwhile, so no focus tells that they
  // are in front again.
  const isInFront = useIsInFront()
  const registerInFront = () => {
    if (isInFront) register()
  }

  useLayoutEffect(() => {
    const handle = confirmModal.current
    registrations.add(register)
    registerInFront()
    return () => {
      registrations.delete(register)
      if (handle) customConfirmModalManager.clearModalRef(handle)
    }
  }, [])
  useFocusEffect(registerInFront)

  useEffect(() => {
    if (!enableMonitoring) return
    const timer = setInterval(warnOfPileUp, 5000)
    return () => clearInterval(timer)
  }, [enableMonitoring])

  return (
    <>
      {children}
      <CustomConfirmModalWithRef ref={confirmModal} />
    </>
  )
}

function warnOfPileUp() {
  const stats = ReliableModal.getPerformanceStats()
  const { activeModalsCount, queueLength, oldestModalAge } = stats
  if (activeModalsCount > 2 || queueLength > 3 || (oldestModalAge ?? 0) > 30_000) debugLog('Dialogs pile up', stats)
}
