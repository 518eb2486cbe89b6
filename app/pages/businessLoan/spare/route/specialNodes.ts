/*
 * Shows a toast with the number of processed nodes and returns the same counts as a result object.
 * An exception on the way becomes a result with `success: false`, so the caller tests that field.
 */
import RNBridge from 'app/bridge'
import type { SystemNodeStats } from '../../route/start'

/** A summary for developers, with a toast text in their language. */
export function buildSpecialNodeConfirmation(applyId: string, specialNodeStats: SystemNodeStats) {
  try {
    const { processed, failed, total } = specialNodeStats
    RNBridge.showShortToast(`已成功处理 ${processed}/${total} 个节点`)
    // The rate is text with one decimal: 2 of 3 gives '66.7'. A total of 0 gives '0' without
    // dividing.
    const data = {
      applyId,
      processedNodes: processed,
      failedNodes: failed,
      totalNodes: total,
      completionRate: total ? ((processed / total) * 100).toFixed(1) : '0',
      timestamp: Date.now(),
      status: 'COMPLETED',
      specialNodeStats,
    }
    const message = `Successfully processed ${processed} special nodes locally`
    return { success: true, type: 'SPECIAL_NODE_CONFIRMATION', data, message }
  } catch (failure) {
    const error = failure instanceof Error ? failure.message : 'Special node confirmation processing failed'
    return { success: false, type: 'ERROR', error, message: `Failed to process special nodes: ${error}` }
  }
}
