import RNBridge from 'app/bridge'

/** The identity screens use the analytics names of the web pages that they have replaced. */

const element = (id: string, content: string, type: string) => ({
  h5_element_id: id,
  h5_element_content: content,
  h5_element_type: type,
})

export const logScreenEvent = (id: string, content: string, type: string) =>
  RNBridge.logEvent('h5_event_track_dialog_screen', element(id, content, type))

/** `from` is the dialog or screen of the element. */
export const logClickEvent = (id: string, content: string, type: string, from?: string) =>
  RNBridge.logEvent('h5_event_track_click', { ...element(id, content, type), ...(from && { h5_element_from: from }) })
