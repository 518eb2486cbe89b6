import { Toast } from 'design-kit'
import { reliableModalManager } from './reliableModal'

/** Finds and closes dialogs and toasts that are stuck over a screen. */
export const stateResetManager = {
  checkHealth() {
    const { isHealthy, issues } = reliableModalManager.healthCheck()
    return { isHealthy, issues }
  },
  clearAllToasts: () => Toast.hide(),
  async quickReset() {
    reliableModalManager.forceReset()
    stateResetManager.clearAllToasts()
  },
}

export const StateReset = stateResetManager
