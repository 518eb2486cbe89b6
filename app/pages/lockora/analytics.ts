import RNBridge from 'app/bridge'

export const logClick = (event: string) => RNBridge.logEvent(event, { event_type: 'Click_Event' })

/** Some links use the analytics event of the targets. */
export const logTargetClick = (element_name: string) => RNBridge.logEvent('TargetSavingsElementClick', { element_name })
