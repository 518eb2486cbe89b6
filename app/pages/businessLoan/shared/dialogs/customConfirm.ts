import { wait } from 'app/utils'
import type { ConfirmConfig, ConfirmModalHandle } from './CustomConfirmModal'

const ATTEMPTS = 5

/** Opens confirm dialogs. They all use the one dialog that the screen in front has mounted. */
class CustomConfirmModalManager {
  private modalComponent: ConfirmModalHandle | null = null
  /** The dialog that was used last. Its screen may no longer be in front. */
  private shownOn: ConfirmModalHandle | null = null
  /** Resolves the promise of the open dialog. */
  private currentResolve: ((confirmed: boolean) => void) | null = null

  setModalRef(handle: ConfirmModalHandle) {
    this.modalComponent = handle
  }

  clearModalRef(handle: ConfirmModalHandle) {
    if (this.shownOn === handle) this.hide()
    if (this.modalComponent === handle) this.modalComponent = null
  }

  isReady() {
    return this.modalComponent !== null
  }

  /**
   * Resolves with true after OK. Resolves with false after Cancel, after closing, and when the dialog is hidden or
   * replaced. Rejects if no screen mounts a dialog within half a second.
   */
  async show(config: ConfirmConfig): Promise<boolean> {
    for (let attempt = 1; ; attempt++) {
      try {
        return await this.showNow(config)
      } catch (error) {
        if (attempt === ATTEMPTS) throw error
        await wait(50 * attempt)
      }
    }
  }

  hide() {
    this.shownOn?.hide()
    this.shownOn = null
    this.currentResolve?.(false)
    this.currentResolve = null
  }

  private showNow({ onOk, onCancel, onClose, ...looks }: ConfirmConfig): Promise<boolean> {
    return new Promise(resolve => {
      if (!this.modalComponent) throw new Error('No confirm dialog is mounted: wrap the screen in GlobalModalContainer')
      this.hide()
      this.shownOn = this.modalComponent
      this.currentResolve = resolve

      let answered = false
      const answer = (confirmed: boolean, action?: () => void) => () => {
        if (answered) return
        answered = true
        // The action may open the next dialog, which has its own promise.
        if (this.currentResolve === resolve) this.currentResolve = null
        try {
          action?.()
        } catch {
          // The user has answered nevertheless.
        }
        resolve(confirmed)
      }
      this.modalComponent.show({
        ...looks,
        onOk: answer(true, onOk),
        onCancel: answer(false, onCancel),
        onClose: answer(false, onClose),
      })
    })
  }
}

export const customConfirmModalManager = new CustomConfirmModalManager()

/** Opens the themed confirm dialog of the screen in front. A later call replaces an open dialog. */
export const showCustomConfirm = (config: ConfirmConfig) => customConfirmModalManager.show(config)

export const isCustomConfirmModalReady = () => customConfirmModalManager.isReady()

/** Waits until a screen has mounted its confirm dialog. Resolves with false after `timeout`. Times are in ms. */
export async function waitForCustomConfirmModalReady(timeout = 500, interval = 50): Promise<boolean> {
  const end = Date.now() + timeout
  while (!isCustomConfirmModalReady() && Date.now() < end) await wait(interval)
  return isCustomConfirmModalReady()
}
