import { useNavigation, useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useIsOpen, wait } from 'app/utils'
import { ERROR_CODES } from '../shared/errors'
import { behindHostLoader } from '../shared/host'
import { getChannelEnumWithPriority } from './channel'
import { NavigationResult } from './constants'
import { forgetEntries } from './data/drafts'
import { showSkipErrorDialog } from './dialogs'
import { getNodeConfirmNavigationDecision, type NodeKey } from './model'
import { navigateToBusinessLoanResult, openNodePath } from './navigation'
import { type NodeConfirmResult, refusalOf, useRouteNodeRequest } from './requests'

interface CommonNodeConfirmOptions extends Partial<NodeKey> {
  errorMessage?: string
  showErrorToast?: boolean
  /** The page tells of a failed confirm itself. */
  hideNodeConfirmErrorToast?: boolean
  /** These two concern `handleSkipNode` alone. */
  enableAutoNavigation?: boolean
  customNavigation?: (reply: NodeConfirmResult, navigation: Navigation) => void
  /** Accepted only: fields go as they are given, and a success shows no toast. */
  transformer?: unknown
  showSuccessToast?: boolean
  successMessage?: string
}

export interface ConfirmOutcome {
  /** False when the back-end has refused and a dialog tells of it: the page stays as it is, and says nothing more. */
  isConfirmed: boolean
  respCode?: string
}

const SKIP_OFFER = 'If you have any problem with uploading, you can skip this step'
/** In ms. */
const PAGE_LEAVES = 100

function requireParams(missing: string[], purpose: string) {
  if (missing.length) throw new Error(`${missing[0]} is required for ${purpose}`)
}

interface Surroundings {
  node: NodeKey
  channelEnum?: string
  navigation: Navigation
  isOpen: () => boolean
  requests: Pick<ReturnType<typeof useRouteNodeRequest>, 'requestNodeConfirm' | 'requestSkipNode' | 'requestSubmit'>
}

function createNodeConfirm(options: CommonNodeConfirmOptions, surroundings: Surroundings) {
  const { node, navigation, isOpen, requests } = surroundings
  const { applyId, nodeId } = node
  const { errorMessage, hideNodeConfirmErrorToast: isQuiet } = options
  const toast = { showErrorToast: !isQuiet && options.showErrorToast }
  const missingParams = (['applyId', 'nodeId'] as const).filter(name => !node[name].trim())
  const skip = () => requests.requestSkipNode(applyId, nodeId, { ...toast, errorMessage })

  /** The application is handed in also when the merchant has left meanwhile: no later start would do it. */
  async function performNodeRoute(reply: NodeConfirmResult, isFinalSubmit = true, mayOpen = isOpen) {
    const decision = getNodeConfirmNavigationDecision(reply, isFinalSubmit)
    if (decision.type === NavigationResult.NEXT_NODE && mayOpen()) openNodePath(decision.nextNodePath)
    if (decision.type !== NavigationResult.SUBMIT_ROUTE) return
    await requests.requestSubmit(applyId, toast)
    const channelEnum = getChannelEnumWithPriority(surroundings)
    if (mayOpen()) navigateToBusinessLoanResult({ applyId, channelEnum, source: 'nodeConfirm', navigation })
  }

  async function handleConfirmAndNext(
    nodeConfirmParam: object | string = {},
    isSkip = false,
    popFirst = false,
    isFinalSubmit = true,
  ): Promise<ConfirmOutcome> {
    const reply = isSkip
      ? await skip()
      : await requests.requestNodeConfirm({ ...node, isSkip, isFinalSubmit }, nodeConfirmParam, {
          errorMessage,
          hideNodeConfirmInterceptorErrorToast: isQuiet,
        })
    const { respCode } = reply

    if (respCode === ERROR_CODES.NODE_CONFIRM_SKIP_ERROR) {
      const onSkip = () => behindHostLoader(() => handleConfirmAndNext({}, true))
      if (isOpen()) void showSkipErrorDialog({ message: reply.reason || SKIP_OFFER, onSkip })
      return { isConfirmed: false, respCode }
    }
    // The request has shown "Application failed".
    if (respCode === ERROR_CODES.BUSINESS_LOAN_CREDIT_APPLY_FX000007) return { isConfirmed: false, respCode }
    if (!reply.isSuccess) throw refusalOf(reply, toast)

    if (popFirst) {
      RNBridge.pop(navigation)
      wait(PAGE_LEAVES)
        .then(() => performNodeRoute(reply, isFinalSubmit, () => true))
        .catch(() => {})
    } else {
      await performNodeRoute(reply, isFinalSubmit)
    }
    if (isFinalSubmit) void forgetEntries(node)
    return { isConfirmed: true }
  }

  return {
    routeParams: node,
    handleConfirmAndNext,
    checkRequiredParams: () => ({ isValid: !missingParams.length, missingParams }),

    async handleSkipNode() {
      requireParams(missingParams, 'node skip')
      const reply = await skip()
      if (options.enableAutoNavigation === false) return
      if (options.customNavigation) options.customNavigation(reply, navigation)
      else performNodeRoute(reply).catch(() => {})
    },

    async handleSubmitRoute() {
      requireParams(applyId.trim() ? [] : ['applyId'], 'route submission')
      await requests.requestSubmit(applyId, toast)
    },
  }
}

/**
 * Confirms or skips a node, and leads on: to the next node, or after the last one through the submit to the result.
 * Nothing here stops a second tap.
 */
export function useCommonNodeConfirm(options: CommonNodeConfirmOptions = {}) {
  const navigation = useNavigation<Navigation>()
  const params: Partial<NodeKey> & { channelEnum?: string } = useRoute().params ?? {}
  const { requestNodeConfirm, requestSkipNode, requestSubmit } = useRouteNodeRequest()
  const isOpen = useIsOpen()
  return createNodeConfirm(options, {
    // A link may bring an id as a number.
    node: {
      applyId: String(options.applyId || params.applyId || ''),
      nodeId: String(options.nodeId || params.nodeId || ''),
    },
    channelEnum: params.channelEnum,
    navigation,
    isOpen: () => isOpen.current,
    requests: { requestNodeConfirm, requestSkipNode, requestSubmit },
  })
}

export default useCommonNodeConfirm
