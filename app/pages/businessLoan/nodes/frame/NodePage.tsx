import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LoadFailed } from 'app/components'
import { Box } from 'design-kit'
import { useRef } from 'react'
import { RetryLine } from '../../form/fields/RetryLine'
import { BusinessLoanFormPageContainer, type BusinessLoanPageProps, useOptimizedRouteNode } from '../../route'
import { NoticeBox } from '../../shared/components'

interface NodePageProps extends BusinessLoanPageProps {
  /** The way back from a later step of the page, in place of leaving it. */
  onBack?: () => void
  /** Records the "Quit" click. */
  onQuit: () => void
  /** The page waits for its data under the host's loader. */
  waits?: boolean
  /** The page has nothing to offer: it then shows the failure view. Others stay usable after a failed load. */
  isEmpty?: boolean
  /** A load of the page's own, which is waited for and retried along with the node's. */
  alsoNeeds?: { isLoading: boolean; hasFailed: boolean; reload: () => unknown }
}

/** The frame of a node's page. Back, by arrow or button, closes the page's container unless `onBack` is given. */
export function NodePage({ onQuit, onBack, waits, isEmpty, alsoNeeds, children, ...frame }: NodePageProps) {
  const node = useOptimizedRouteNode()
  const { loading, errors, refreshPageData } = node
  const isLoading = loading.initial || loading.query || !!alsoNeeds?.isLoading
  const hasFailed = !!errors.query || !!alsoNeeds?.hasFailed
  // A page that comes back to the front loads again unseen.
  useHostLoader(!!waits && isLoading && (!node.isMergedDataReady || !!isEmpty || !!alsoNeeds?.isLoading))

  const hasLeft = useRef(false)
  function quit() {
    // A second exit would close the container beneath.
    if (hasLeft.current) return
    hasLeft.current = true
    onQuit()
    RNBridge.exit()
  }
  const back = onBack ?? quit
  useBackHandler(useNavigation<Navigation>(), back)

  function retry() {
    if (errors.query || isEmpty) void refreshPageData()
    if (alsoNeeds?.hasFailed) alsoNeeds.reload()
  }

  return (
    <BusinessLoanFormPageContainer
      enableAutoConfig
      pageMetadata={node.pageMetadata}
      stepInfo={node.stepInfo}
      {...frame}
      onBack={back}
    >
      {hasFailed && !isEmpty && (
        <NoticeBox marginHorizontal="spacingX8">
          <RetryLine text="Some of your details could not be loaded." onRetry={retry} />
        </NoticeBox>
      )}
      {isEmpty ? !isLoading && <LoadFailed onRetry={retry} /> : children}
      <Box height={12} />
    </BusinessLoanFormPageContainer>
  )
}
