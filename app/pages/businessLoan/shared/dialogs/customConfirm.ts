import { wait } from 'app/utils'
import type { ConfirmConfig, ConfirmModalHandle } from './CustomConfirmModal'

const ATTEMPTS = 5

/** Shows dialogs on the one confirm dialog that the screen in front has mounted. */
class CustomConfirmModalManager {
  private modalComponent: ConfirmModalHandle | null = null
  /** The dialog last used. Its screen may no longer be the one in front. */
  private shownOn: ConfirmModalHandle | null = null
  /** Settles the dialog that is waiting for its answer. */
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
   * Resolves with true after OK; with false after Cancel, after closing, and when the dialog is hidden or replaced.
   * A screen that is just opening gets half a second to mount its dialog; then the call rejects.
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
        // The action may show the next dialog, which must wait for an answer of its own.
        if (this.currentResolve === resolve) this.currentResolve = null
        try {
          action?.()
        } catch {
          // The user has answered all the same.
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

/** The themed confirm dialog of the screen in front. One at a time: a later call replaces the dialog on screen. */
export const showCustomConfirm = (config: ConfirmConfig) => customConfirmModalManager.show(config)

export const isCustomConfirmModalReady = () => customConfirmModalManager.isReady()

/** Waits until a screen has mounted its confirm dialog; tells whether one has. Times in ms. */
export async function waitForCustomConfirmModalReady(timeout = 500, interval = 50): Promise<boolean> {
  const end = Date.now() + timeout
  while (!isCustomConfirmModalReady() && Date.now() < end) await wait(interval)
  return isCustomConfirmModalReady()
}
