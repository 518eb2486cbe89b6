/*
 * Gives a node's page its actions: confirm, skip and submit. The ids come from the options or else
 * from the route's parameters, and travel in one `page` object to the functions that send requests
 * and navigate. Confirm passes `confirmNode` the function that leads onward. Skip and submit throw
 * before sending if an id they need is blank; skip can then navigate, while submit only sends.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useIsOpen, wait } from 'app/utils'
import { confirmNode, type NodePage, performNodeRoute } from '../../route/confirm'
import type { NodeKey } from '../../route/model'
import { type NodeConfirmResult, requestSkipNode, requestSubmit } from '../../route/requests'

interface CommonNodeConfirmOptions extends Partial<NodeKey> {
  errorMessage?: string
  showErrorToast?: boolean
  /** Set this if the page reports a failed confirm itself. */
  hideNodeConfirmErrorToast?: boolean
  /** These two only apply to `handleSkipNode`. */
  enableAutoNavigation?: boolean
  customNavigation?: (reply: NodeConfirmResult, navigation: Navigation) => void
  /** Ignored: fields are sent unchanged, and a success shows no toast. */
  transformer?: unknown
  showSuccessToast?: boolean
  successMessage?: string
}

/** In ms. */
const PAGE_LEAVES = 100

function requireParams(missing: string[], purpose: string) {
  if (missing.length) throw new Error(`${missing[0]} is required for ${purpose}`)
}

/**
 * Returns at once, and the route goes on after the delay. The page has been popped by then, so a
 * copy of `page` is passed on whose `isOpen` returns true regardless.
 */
async function popAndPerformNodeRoute(page: NodePage, reply: NodeConfirmResult, isFinalSubmit?: boolean) {
  RNBridge.pop(page.navigation)
  wait(PAGE_LEAVES)
    .then(() => performNodeRoute({ ...page, isOpen: () => true }, reply, isFinalSubmit))
    .catch(() => {})
}

/** The actions of a node's page. */
export function useCommonNodeConfirm(options: CommonNodeConfirmOptions = {}) {
  const navigation = useNavigation<Navigation>()
  const params: Partial<NodeKey> & { channelEnum?: string } = useRoute().params ?? {}
  const isOpen = useIsOpen()
  // The id in a link may be a number.
  const node = {
    applyId: String(options.applyId || params.applyId || ''),
    nodeId: String(options.nodeId || params.nodeId || ''),
  }
  const page: NodePage = {
    node,
    channelEnum: params.channelEnum,
    navigation,
    // Reads the ref when called, so a late reply sees whether the page is open now and not at the
    // render.
    isOpen: () => isOpen.current,
    isQuiet: options.hideNodeConfirmErrorToast || options.showErrorToast === false,
    errorMessage: options.errorMessage,
  }
  // An id of spaces counts as missing, although `node` keeps it untrimmed.
  const missingParams = (['applyId', 'nodeId'] as const).filter(name => !node[name].trim())

  return {
    routeParams: node,
    checkRequiredParams: () => ({ isValid: !missingParams.length, missingParams }),

    handleConfirmAndNext: (fields?: object | string, isSkip = false, popFirst = false, isFinalSubmit = true) =>
      confirmNode(page, fields, isSkip, isFinalSubmit, popFirst ? popAndPerformNodeRoute : performNodeRoute),

    async handleSkipNode() {
      requireParams(missingParams, 'node skip')
      const reply = await requestSkipNode(node, page)
      // Only an explicit false stops here, even if `customNavigation` is set; leaving the option
      // out keeps navigation on.
      if (options.enableAutoNavigation === false) return
      if (options.customNavigation) options.customNavigation(reply, navigation)
      else performNodeRoute(page, reply).catch(() => {})
    },

    async handleSubmitRoute() {
      // Submitting concerns the whole application, so a blank node id does not stop it.
      requireParams(node.applyId.trim() ? [] : ['applyId'], 'route submission')
      await requestSubmit(node.applyId, page.isQuiet)
    },
  }
}

export default useCommonNodeConfirm
