import type { Navigation } from 'app/bridge'
import BridgeClient from 'app/bridge/client'
import { getChannelEnumFromStore } from './channel'

/** Asks the host to open a node's screen, in a new container on top of the current one. */
export function openNodePath(path?: string) {
  if (path) BridgeClient.openPage({ path }).catch(() => {})
}

interface ResultTarget {
  applyId?: string
  channelEnum?: string
  source?: string
  navigation?: Pick<Navigation, 'navigate'>
}

/** Opens the result page. Returns false if it cannot. */
export function navigateToBusinessLoanResult({ applyId, channelEnum, source, navigation }: ResultTarget) {
  if (!applyId || !navigation) return false
  try {
    navigation.navigate('BusinessLoanResult', { applyId, channelEnum, source })
    return true
  } catch {
    return false
  }
}

/** Opens the node in the reply, or else the result. */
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
