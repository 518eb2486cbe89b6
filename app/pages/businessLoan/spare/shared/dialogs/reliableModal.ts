import { untilCalm } from 'app/utils'
import type { ReactNode } from 'react'
import { Alert, type AlertButton } from 'react-native'
import { showCustomConfirm } from '../../../shared/dialogs'

/** After this time in ms, the next dialog replaces the visible one. */
const MAX_WAIT_TIME = 10_000
/** The longest time without an answer, in ms. */
const CLEANUP_TIMEOUT = 30_000
/** How often the state of the visible dialog is checked, in ms. */
const QUEUE_PROCESS_DELAY = 100

interface ReliableConfirmConfig {
  title?: string
  content?: ReactNode
  okText?: string
  /** If this field exists, there is a cancel button. An empty text shows "Cancel". */
  cancelText?: string | null
  maskClosable?: boolean
  onOk?: () => void
  onCancel?: () => void
  onClose?: () => void
}

interface ModalRequest {
  id: string
  type: 'confirm'
  isShowing: boolean
  /** "fallback" is the platform's alert. */
  displayMethod: 'custom' | 'fallback'
  config: ReliableConfirmConfig
  resolve: (confirmed: boolean) => void
  reject: (error: Error) => void
  createdAt: number
  timeoutId: ReturnType<typeof setTimeout>
}

/**
 * Shows confirm dialogs one after the other. Every request gets a result, even without an answer. If a screen uses
 * this, `ask` of `shared/dialogs/applicationFailed` has to wait while `hasModalShowing`.
 */
class ReliableModalManager {
  private modals = new Map<string, ModalRequest>()
  private modalQueue: ModalRequest[] = []
  private isProcessingQueue = false
  /** A loop over the queue ends when a later one has started. */
  private lastWalk = 0
  private currentModalId: string | null = null
  /** Null after `cleanup`. */
  private cleanupTimer?: ReturnType<typeof setInterval> | null

  /**
   * Resolves with true after OK, and with false after Cancel or without an answer. Rejects with
   * "MODAL_CLOSED_BY_X_BUTTON" if the user closes the dialog without a button.
   */
  confirm(config: ReliableConfirmConfig): Promise<boolean> {
    if (this.cleanupTimer === undefined) {
      this.cleanupTimer = setInterval(() => this.closeForgotten(), CLEANUP_TIMEOUT)
    }
    return new Promise((resolve, reject) => {
      const request: ModalRequest = {
        id: `reliable_modal_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`,
        type: 'confirm',
        isShowing: false,
        displayMethod: 'custom',
        config,
        resolve,
        reject,
        createdAt: Date.now(),
        timeoutId: setTimeout(() => this.forceClose(request), CLEANUP_TIMEOUT),
      }
      this.modals.set(request.id, request)
      this.modalQueue.push(request)
      void this.processQueue()
    })
  }

  destroyAll() {
    for (const request of this.modals.values()) this.forceClose(request)
    this.modalQueue = []
    this.isProcessingQueue = false
    this.lastWalk++
  }

  /** Permanently stops the periodic clean-up. */
  cleanup() {
    clearInterval(this.cleanupTimer ?? undefined)
    this.cleanupTimer = null
    this.destroyAll()
  }

  forceReset() {
    this.cleanup()
  }

  hasModalShowing() {
    const showing = this.showing()
    this.currentModalId ??= showing[0]?.id ?? null
    return showing.length > 0
  }

  getActiveModalCount() {
    return this.showing().length
  }

  getDetailedStatus() {
    const showing = this.showing()
    return {
      hasModalShowing: this.hasModalShowing(),
      activeModalCount: showing.length,
      modalDetails: [...this.modals.values()].map(({ id, type, isShowing, displayMethod }) => ({
        id,
        type,
        isShowing,
        displayMethod,
      })),
      customModalCount: showing.filter(({ displayMethod }) => displayMethod === 'custom').length,
      fallbackModalCount: showing.filter(({ displayMethod }) => displayMethod === 'fallback').length,
    }
  }

  getPerformanceStats() {
    const [oldest] = this.modals.values()
    return {
      totalModalsCreated: this.modals.size,
      activeModalsCount: this.getActiveModalCount(),
      queueLength: this.modalQueue.length,
      isProcessingQueue: this.isProcessingQueue,
      /** In ms. */
      oldestModalAge: oldest ? Date.now() - oldest.createdAt : null,
    }
  }

  healthCheck() {
    const stats = this.getPerformanceStats()
    const { oldestModalAge, queueLength, activeModalsCount } = stats
    const issues: string[] = []
    if (oldestModalAge !== null && oldestModalAge > CLEANUP_TIMEOUT) {
      issues.push(`Modal exists for ${Math.round(oldestModalAge / 1000)}s`)
    }
    if (queueLength > 5) issues.push(`Queue too long: ${queueLength}`)
    if (activeModalsCount > 1) issues.push(`Multiple modals active: ${activeModalsCount}`)
    return { isHealthy: issues.length === 0, issues, stats, status: this.getDetailedStatus() }
  }

  enableDebugMode() {}
  disableDebugMode() {}

  /** Resolves when the visible dialog is answered, or after the longest wait. */
  waitForCurrentModalClose(): Promise<void> {
    const current = this.modals.get(this.currentModalId ?? '')
    if (!current?.isShowing) return Promise.resolve()
    return new Promise(resolve => {
      const end = () => {
        clearInterval(poll)
        clearTimeout(limit)
        resolve()
      }
      const poll = setInterval(() => current.isShowing || end(), QUEUE_PROCESS_DELAY)
      const limit = setTimeout(end, MAX_WAIT_TIME)
    })
  }

  private showing() {
    return [...this.modals.values()].filter(({ isShowing }) => isShowing)
  }

  private async processQueue() {
    if (this.isProcessingQueue) return
    this.isProcessingQueue = true
    const walk = ++this.lastWalk
    for (let next = this.modalQueue.shift(); next; next = this.modalQueue.shift()) {
      await untilCalm()
      // The request may have ended in the meantime.
      if (this.modals.has(next.id)) {
        this.display(next)
        await this.waitForCurrentModalClose()
      }
      if (walk !== this.lastWalk) return
    }
    this.isProcessingQueue = false
  }

  private display(request: ModalRequest) {
    request.isShowing = true
    this.currentModalId = request.id
    const { title, content, okText, cancelText, maskClosable } = request.config
    showCustomConfirm({
      title,
      content,
      okText: okText || 'Confirm',
      cancelText: 'cancelText' in request.config ? cancelText || 'Cancel' : undefined,
      maskClosable: maskClosable !== false,
      onOk: () => this.confirmed(request),
      onCancel: () => this.cancelled(request),
      onClose: () => this.dismissed(request),
    }).then(request.resolve, () => this.displayAlert(request))
  }

  /** Used if no screen has mounted the themed dialog. */
  private displayAlert(request: ModalRequest) {
    if (!this.modals.has(request.id)) return
    request.displayMethod = 'fallback'
    const { title, content, okText, cancelText, onClose } = request.config
    const buttons: AlertButton[] = [{ text: okText || 'Confirm', onPress: () => this.confirmed(request) }]
    if ('cancelText' in request.config) {
      buttons.unshift({ text: cancelText || 'Cancel', style: 'cancel', onPress: () => this.cancelled(request) })
    }
    const onDismiss = () => {
      // An alert has no close icon. If the caller has an `onClose`, leaving the alert resolves with false.
      if (onClose) request.resolve(false)
      this.dismissed(request)
    }
    try {
      const message = typeof content === 'string' ? content : title
      Alert.alert(title || 'Confirm', message || 'Confirm', buttons, { cancelable: true, onDismiss })
    } catch {
      this.cancelled(request)
    }
  }

  private confirmed(request: ModalRequest) {
    this.close(request)
    attempt(request.config.onOk)
    request.resolve(true)
  }

  private cancelled(request: ModalRequest) {
    this.close(request)
    attempt(request.config.onCancel)
    request.resolve(false)
  }

  private dismissed(request: ModalRequest) {
    this.close(request)
    attempt(request.config.onClose)
    request.reject(new Error('MODAL_CLOSED_BY_X_BUTTON'))
  }

  private close(request: ModalRequest) {
    clearTimeout(request.timeoutId)
    request.isShowing = false
    this.modals.delete(request.id)
    if (this.currentModalId === request.id) this.currentModalId = null
  }

  /** Resolves the request. If its dialog is visible, it stays open. */
  private forceClose(request: ModalRequest) {
    this.close(request)
    request.resolve(false)
  }

  private closeForgotten() {
    for (const request of this.modals.values()) {
      if (Date.now() - request.createdAt > CLEANUP_TIMEOUT) this.forceClose(request)
    }
  }
}

/** An error in the caller's action does not change the user's answer. */
function attempt(action?: () => void) {
  try {
    action?.()
  } catch {
    // The result must still reach the caller.
  }
}

export const reliableModalManager = new ReliableModalManager()
export const ReliableModal = reliableModalManager
