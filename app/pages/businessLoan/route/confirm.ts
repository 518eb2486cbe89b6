import type { Navigation } from 'app/bridge'
import { ERROR_CODES } from '../shared/errors'
import { behindHostLoader } from '../shared/host'
import { getChannelEnumWithPriority } from './channel'
import { NavigationResult } from './constants'
import { forgetEntries } from './data/drafts'
import { showSkipErrorDialog } from './dialogs'
import { getNodeConfirmNavigationDecision, type NodeKey } from './model'
import { navigateToBusinessLoanResult, openNodePath } from './navigation'
import {
  type NodeConfirmResult,
  refusalOf,
  requestNodeConfirm,
  requestSkipNode,
  requestSubmit,
  type Telling,
} from './requests'

export interface ConfirmOutcome {
  /** False if the back-end has refused and a dialog shows why. The page then stays as it is, and reports nothing. */
  isConfirmed: boolean
  respCode?: string
}

/** The page that confirms a node. */
export interface NodePage extends Telling {
  node: NodeKey
  channelEnum?: string
  navigation: Navigation
  isOpen: () => boolean
}

const SKIP_OFFER = 'If you have any problem with uploading, you can skip this step'

/**
 * Opens the next node. After the last one, submits the application and opens the result. It is submitted even if the
 * merchant has left meanwhile: no later start would do that.
 */
export async function performNodeRoute(page: NodePage, reply: NodeConfirmResult, isFinalSubmit = true) {
  const { applyId } = page.node
  const decision = getNodeConfirmNavigationDecision(reply, isFinalSubmit)
  if (decision.type === NavigationResult.NEXT_NODE && page.isOpen()) openNodePath(decision.nextNodePath)
  if (decision.type !== NavigationResult.SUBMIT_ROUTE) return
  await requestSubmit(applyId, page.isQuiet)
  const channelEnum = getChannelEnumWithPriority(page)
  if (page.isOpen())
    navigateToBusinessLoanResult({ applyId, channelEnum, source: 'nodeConfirm', navigation: page.navigation })
}

/** Confirms or skips a node, and opens the next one. Does not prevent a second tap. */
export async function confirmNode(
  page: NodePage,
  nodeConfirmParam: object | string = {},
  isSkip = false,
  isFinalSubmit = true,
  follow = performNodeRoute,
): Promise<ConfirmOutcome> {
  const { node, isOpen, isQuiet } = page
  const reply = isSkip
    ? await requestSkipNode(node, page)
    : await requestNodeConfirm({ ...node, isSkip, isFinalSubmit, nodeConfirmParam }, page)
  const { respCode } = reply

  if (respCode === ERROR_CODES.NODE_CONFIRM_SKIP_ERROR) {
    const onSkip = () => behindHostLoader(() => confirmNode(page, {}, true))
    if (isOpen()) void showSkipErrorDialog({ message: reply.reason || SKIP_OFFER, onSkip })
    return { isConfirmed: false, respCode }
  }
  // The "Application failed" dialog is already open.
  if (respCode === ERROR_CODES.BUSINESS_LOAN_CREDIT_APPLY_FX000007) return { isConfirmed: false, respCode }
  if (!reply.isSuccess) throw refusalOf(reply, isQuiet)

  await follow(page, reply, isFinalSubmit)
  if (isFinalSubmit) void forgetEntries(node)
  return { isConfirmed: true }
}
