import { debugLog } from 'app/utils'
import { useEffect, useRef } from 'react'
import { ReliableModal } from './reliableModal'

/** The age is in ms. */
const THRESHOLDS = { maxActiveModals: 3, maxQueueLength: 5, maxModalAge: 30_000 }

interface Settings {
  enabled?: boolean
  monitorInterval?: number
  performanceThresholds?: typeof THRESHOLDS
}

const getCurrentStats = () => ReliableModal.getPerformanceStats()
const getDetailedStatus = () => ReliableModal.getDetailedStatus()

function warnAbove({ maxActiveModals, maxQueueLength, maxModalAge }: typeof THRESHOLDS) {
  const stats = getCurrentStats()
  const age = stats.oldestModalAge ?? 0
  const warnings = [
    stats.activeModalsCount > maxActiveModals && `${stats.activeModalsCount} dialogs are showing`,
    stats.queueLength > maxQueueLength && `${stats.queueLength} dialogs are waiting`,
    age > maxModalAge && `A dialog is ${Math.round(age / 1000)} s old`,
  ].filter(Boolean)
  if (warnings.length) debugLog('Dialogs pile up', { warnings, stats, status: getDetailedStatus() })
}

/** Warns developers if too many dialogs are waiting. */
export function useReliableModalMonitor(settings: Settings = {}) {
  const { enabled = false, monitorInterval = 5000, performanceThresholds = THRESHOLDS } = settings
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)

  const checkPerformance = () => {
    if (enabled) warnAbove(performanceThresholds)
  }
  const stopMonitoring = () => clearInterval(timer.current)
  const startMonitoring = () => {
    if (!enabled) return
    stopMonitoring()
    timer.current = setInterval(checkPerformance, monitorInterval)
    checkPerformance()
  }

  useEffect(() => {
    startMonitoring()
    return stopMonitoring
  }, [enabled, monitorInterval])

  return { checkPerformance, startMonitoring, stopMonitoring, getCurrentStats, getDetailedStatus }
}

export default useReliableModalMonitor
