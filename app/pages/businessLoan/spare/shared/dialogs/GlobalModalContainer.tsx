import type { ReactNode } from 'react'
import { GlobalModalContainer as Container } from '../../../shared/dialogs'
import { useReliableModalMonitor } from './useReliableModalMonitor'

const THRESHOLDS = { maxActiveModals: 2, maxQueueLength: 3, maxModalAge: 30_000 }

/** The container for all screens. It also warns developers if too many dialogs are waiting. */
export function GlobalModalContainer(props: { children?: ReactNode; enableMonitoring?: boolean }) {
  useReliableModalMonitor({ enabled: props.enableMonitoring, performanceThresholds: THRESHOLDS })
  return <Container>{props.children}</Container>
}
