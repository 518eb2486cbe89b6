import type { Navigation } from 'app/bridge'
import BridgeClient from 'app/bridge/client'
import { getChannelEnumFromStore } from './channel'

/** The host opens a node's screen in a container of its own, over the one that asks. */
export function openNodePath(path?: string) {
  if (path) BridgeClient.openPage({ path }).catch(() => {})
}

interface ResultTarget {
  applyId?: string
  channelEnum?: string
  source?: string
  navigation?: Pick<Navigation, 'navigate'>
}

/** The one way to the result page. Tells whether it was taken. */
export function navigateToBusinessLoanResult({ applyId, channelEnum, source, navigation }: ResultTarget) {
  if (!applyId || !navigation) return false
  try {
    navigation.navigate('BusinessLoanResult', { applyId, channelEnum, source })
    return true
  } catch {
    return false
  }
}

/** Opens the node that a reply names, or else the result. */
export function handleSubmitNavigation(
  reply: { data?: { nextNodePath?: string } } | undefined,
  applyId?: string,
  navigation?: ResultTarget['navigation'],
  source = 'routeInitApply',
) {
  const path = reply?.data?.nextNodePath
  if (!path)
    return navigateToBusinessLoanResult({ applyId, channelEnum: getChannelEnumFromStore(), source, navigation })
  openNodePath(path)
  return true
}
