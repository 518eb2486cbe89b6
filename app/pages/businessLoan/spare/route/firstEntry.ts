/** The business-information nodes that were opened in this run. Only the first visit has to ask the server. */
const entered = new Set<string>()

export const buildBusinessInfoForceRefreshKey = (applyId = '', nodeId = 'businessInfo') => `${applyId}::${nodeId}`

/** Returns true at a node's first visit. */
export function consumeBusinessInfoFirstEntryForceRefresh(applyId?: string, nodeId?: string) {
  const key = buildBusinessInfoForceRefreshKey(applyId, nodeId)
  const isFirst = !entered.has(key)
  entered.add(key)
  return isFirst
}

export function clearBusinessInfoFirstEntryForceRefresh(applyId?: string, nodeId?: string) {
  if (applyId) entered.delete(buildBusinessInfoForceRefreshKey(applyId, nodeId))
}

export function clearBusinessInfoFirstEntryForceRefreshByApplyId(applyId?: string) {
  for (const key of entered) {
    if (applyId && key.startsWith(`${applyId}::`)) entered.delete(key)
  }
}

export const forgetBusinessInfoEntries = () => entered.clear()
