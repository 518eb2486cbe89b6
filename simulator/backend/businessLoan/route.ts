/*
 * Takes an application from its start to the reviewers. Starting it fixes the list of nodes and
 * gives the path of the first open one; confirming a node saves its data and gives the next path;
 * submitting hands the application in. An empty path means that no open node follows. Progress is
 * kept in `applications`, and `merchant` remembers which application was started last.
 */
import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { fail, ok, post } from '../reply'
import { awaitDecision } from './decisions'
import { APPLY_ID, handIn, merchant } from './merchant'
import {
  type Application,
  applicationOf,
  applications,
  describeNode,
  isKnown,
  listedNode,
  NOT_FOUND,
  nodeChecks,
  nodeOf,
  nodeReplies,
  routeOf,
} from './nodes'

/**
 * These precede the list sent to the app but are not in `application.nodeIds`, so they count
 * neither as open nodes nor in the node total.
 */
const SYSTEM_NODES = [
  { nodeId: 'permission', nodeType: 'permission', routeName: 'Permission', isUsrConfirmNode: false },
  { nodeId: 'deviceInfo', nodeType: 'SYSTEM_SUBMIT', routeName: 'DeviceInfo', isUsrConfirmNode: false },
]

/** The first open node after this one; empty if there is none, or if the reviewers have the application. */
function nextNodePath({ applyId, nodeIds, isSubmitted }: Application, after = '') {
  // Without `after` the search starts at the first node, because `indexOf` gives -1. After
  // `personInfo` in the route personInfo, microMerchantInfo, cac it starts at index 1. Open nodes
  // before `after` are not revisited.
  if (isSubmitted) return ''
  const next = nodeIds.slice(nodeIds.indexOf(after) + 1).find(nodeId => !nodeOf(nodeId, applyId).isDone)
  return next ? listedNode(next, applyId).nodePath : ''
}

/**
 * Adds the number of existing applications to the number in `APPLY_ID`: the first application gets
 * `APPLY_ID` itself, the third gets that number plus 2.
 */
const newApplyId = () => `BL${Number(APPLY_ID.slice(2)) + Object.keys(applications.byId).length}`

interface NodeBody {
  applyId: string
  nodeId: string
  isSkip: boolean
  isFinalSubmit: boolean
  nodeConfirmParam: Record<string, unknown>
}

export const handlers = [
  post<{ applyId: string; channelEnum: string }>('/api/sme-bff-product/merchant/loan/route/initApply', ({ body }) => {
    if (applications.startRefusal) return applications.startRefusal
    const { channelEnum = CHANNEL_ENUM.CREDIT_APPROVAL } = body
    // An unknown id is refused before `applicationOf` runs, while a missing id starts a new
    // application.
    if (body.applyId && !isKnown(body.applyId)) return NOT_FOUND
    const applyId = body.applyId || newApplyId()
    const application = applicationOf(applyId)
    // A returned application starts from its first node again.
    if (application.isSubmitted && merchant.status === BusinessLoanApplyStatus.CREDIT_REJECTED) {
      // Both flags must be cleared, or `nextNodePath` would stay empty. The saved data of the
      // nodes is kept.
      application.isSubmitted = false
      for (const nodeId of application.nodeIds) nodeOf(nodeId, applyId).isDone = false
    }
    // Has to come before the reply is built, which reads `nodeIds`. `start` keeps the request body
    // for the preference form and the record list.
    Object.assign(application, { channelEnum, nodeIds: routeOf(channelEnum), start: body })
    merchant.applyId = applyId
    const routeInfoList = [...SYSTEM_NODES, ...application.nodeIds.map(nodeId => listedNode(nodeId, applyId))]
    return ok({ applyId, routeInfoList, nextNodePath: nextNodePath(application) })
  }),

  post<NodeBody>('/api/sme-bff-product/merchant/loan/node/queryNodeInfo', ({ body: { applyId, nodeId } }) => {
    if (!isKnown(applyId) || !nodeId) return NOT_FOUND
    const { nodeIds } = applicationOf(applyId, nodeId)
    const { data, topMsg } = nodeOf(nodeId, applyId)
    const { title, jump = false } = describeNode(nodeId)
    const place = { curNodeIndex: Math.max(nodeIds.indexOf(nodeId), 0), totalNodeLength: nodeIds.length }
    // A page may have sent the frame's fields back with its own, so they are set again.
    const saved = { ...data, title, topMsg, nodeConfig: { jump: jump && nodeIds.length > 1 }, ...place }
    // A node's own reply is spread last, so it can override the saved fields.
    return ok({ ...saved, ...nodeReplies[nodeId]?.(data) })
  }),

  post<NodeBody>('/api/sme-bff-product/merchant/loan/node/nodeConfirm', ({ body }) => {
    const { applyId, nodeId, isSkip, isFinalSubmit = true, nodeConfirmParam = {} } = body
    if (!isKnown(applyId) || !nodeId) return NOT_FOUND
    const node = nodeOf(nodeId, applyId)
    // Skipping passes over both the prepared refusal and the node's check. A refused confirmation
    // saves nothing.
    const refusal = !isSkip && (node.refusal ?? nodeChecks[nodeId]?.(nodeConfirmParam))
    if (refusal) return refusal
    Object.assign(node.data, nodeConfirmParam)
    // With `isFinalSubmit` false the data is saved, but the node stays open and keeps its message.
    if (isFinalSubmit) Object.assign(node, { isDone: true, topMsg: undefined })
    return ok({ nextNodePath: nextNodePath(applicationOf(applyId, nodeId), nodeId) })
  }),

  post('/api/sme-bff-product/merchant/loan/node/commonInfoConfirm', () => ok(true)),

  post<{ applyId: string }>('/api/sme-bff-product/merchant/loan/route/submit', ({ body: { applyId = '' } }) => {
    if (!isKnown(applyId)) return NOT_FOUND
    const application = applicationOf(applyId)
    // Stops a second submission from handing the application in again. A returned application can
    // be submitted once `initApply` has reopened it.
    if (application.isSubmitted) return fail('50100001', 'This application is with our reviewers already.')
    application.isSubmitted = true
    handIn(applyId)
    awaitDecision(applyId)
    return ok(true)
  }),
]
