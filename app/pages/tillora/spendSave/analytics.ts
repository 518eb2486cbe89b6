import RNBridge from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'

export const logClick = (element: string) => logClickEvent(element, 'SpendSavePageElementClick')

/** Analytics recognise the views of sheets and dialogs by this key and value. */
export const logPopupView = (screen_name: string) =>
  RNBridge.logEvent('SpendSavePageElementView', { evetType: 'element_name', screen_name })
