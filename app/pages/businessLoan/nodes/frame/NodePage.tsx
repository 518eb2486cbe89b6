import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { useHostLoader } from 'app/bridge/hostLoader'
import { LoadFailed } from 'app/components'
import { Box } from 'design-kit'
import { RetryLine } from '../../form/fields/RetryLine'
import { BusinessLoanFormPageContainer, type BusinessLoanPageProps, useOptimizedRouteNode } from '../../route'
import { NoticeBox } from '../../shared/components'

interface NodePageProps extends BusinessLoanPageProps {
  /** Goes back from a later step of the page, instead of leaving the page. */
  onBack?: () => void
  /** Records the "Quit" click. */
  onQuit: () => void
  /** The host's loader shows while the page loads its data. */
  waits?: boolean
  /** The page has nothing to show: the failure view replaces it. Other pages stay usable after a failed load. */
  isEmpty?: boolean
  /** The page's own load. The page waits for it, and "Retry" repeats it with the node's. */
  alsoNeeds?: { isLoading: boolean; hasFailed: boolean; reload: () => unknown }
}

/** The frame of a node's page. Going back closes the page's container unless `onBack` is passed. */
export function NodePage({ onQuit, onBack, waits, isEmpty, alsoNeeds, children, ...frame }: NodePageProps) {
  const node = useOptimizedRouteNode()
  const { loading, errors, refreshPageData } = node
  const isLoading = loading.initial || loading.query || !!alsoNeeds?.isLoading
  const hasFailed = !!errors.query || !!alsoNeeds?.hasFailed
  // When the page comes back to the front, it reloads in the background.
  useHostLoader(!!waits && isLoading && (!node.isMergedDataReady || !!isEmpty || !!alsoNeeds?.isLoading))

  function quit() {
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
