/*
 * Sends target savings clicks to the host under one event name.
 */
import RNBridge from 'app/bridge'

export const logElementClick = (record: { element_name: string; taskName?: string } | { screen_name: string }) =>
  RNBridge.logEvent('TargetSavingsElementClick', record)
