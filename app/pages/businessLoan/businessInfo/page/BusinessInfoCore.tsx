/*
 * Renders the business information form inside the loan page frame and connects the hooks that
 * load, fill and save it. The hooks come first: `useFirstLoad` decides whether the form, the
 * loader or the failure notice is shown, and `useFormActions` supplies the current step and the
 * handlers for Next and Submit. The adapter passed in decides how a step is saved and which steps
 * header appears. Inside a route node the data state comes from the node, elsewhere from the
 * business info store.
 */
import { useBackHandler } from 'app/bridge/back'
import { LoadFailed } from 'app/components'
import { useRef, useState } from 'react'
import { Animated } from 'react-native'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { ValidationErrorDialog } from '../../form/uploads'
import { BusinessLoanFormPageContainer, type StepInfo, useOptimizedRouteNodeSafe } from '../../route'
import type { BusinessInfoAdapter } from '../adapters'
import { PAGE_CONFIG, STEP_CONFIG } from '../constants'
import { type BusinessInfoScreenProps, isAddCreditOf } from '../params'
import { isContactOnly } from '../record'
import { useBusinessInfoStore } from '../store'
import { BusinessInfoContent, NavigatorBottomButton } from './content'
import { useKeyboardHandler } from './keyboard'
import { BusinessLoanSteps, NodeSteps } from './stepsHeader'
import { useBusinessInfoNavigation } from './useBusinessInfoNavigation'
import { useFormActions } from './useFormActions'
import { useValidationDialog } from './useValidationDialog'

interface BusinessInfoCoreProps extends BusinessInfoScreenProps {
  adapter: BusinessInfoAdapter
  /** The node's position in its route. */
  stepInfo?: StepInfo
  /** Replaces the form's own back action. */
  onClosePage?: () => void
}

const { TITLES } = PAGE_CONFIG

/** Whether the form can be shown. The store loads behind the host's loader; a node's load needs the page's loader. */
function useFirstLoad() {
  // Empty when the page does not run inside a route node; the store's own load then decides.
  const node = useOptimizedRouteNodeSafe()
  const { load } = useBusinessInfoStore()
  if (!node) return { isReady: !!load.data, hasFailed: load.hasFailed, retry: load.refresh }
  // Node data only has its `stepInfo` after it, or its draft, has been merged with a reply of the server.
  const isReady = !!node.stepInfo
  // Counts only until the form is ready, so a later refresh does not cover a form in use. With no
  // `stepInfo` and both loading flags off, the load has failed and the retry is offered.
  const isLoading = !isReady && (node.loading.initial || node.loading.query)
  return { isReady, isLoading, hasFailed: !isReady && !isLoading, retry: node.refreshPageData }
}

/** The form of all three pages. It needs a `BusinessInfoProvider` around it, and saves with the adapter. */
export function BusinessInfoCore({ navigation, route, adapter, stepInfo, onClosePage }: BusinessInfoCoreProps) {
  const params = route.params ?? {}
  const isAddCredit = isAddCreditOf(params)
  const isStep2Only = isContactOnly(params)
  const node = useOptimizedRouteNodeSafe()
  const isSimplified = !!node?.apiResponseData.hideSimplifiedFields
  const { handleBack } = useBusinessInfoNavigation({ ...params, navigation, isAddCredit })
  const load = useFirstLoad()
  const { isUploading } = useBusinessInfoStore()
  const dialog = useValidationDialog()
  // A ref, so that noting the focus does not render the form again. The keyboard hook gets the
  // same object.
  const isFocusBusinessName = useRef(false)
  // The initializer runs once, so the content and the keyboard hook keep working on one animated
  // value across renders.
  const [keyboardOffset] = useState(() => new Animated.Value(0))
  const form = useFormActions({ navigation, params, adapter, isSimplified, dialog })
  // The header's back button and the back handler registered below both use this one action, so
  // they cannot behave differently.
  const onBack = onClosePage ?? handleBack

  useKeyboardHandler({ keyboardOffset, isFocusBusinessName })
  useBackHandler(navigation, onBack)

  const noteNameFocus = () => {
    isFocusBusinessName.current = true
  }

  // In a route node the position comes from the `stepInfo` prop, otherwise from the page's params.
  const steps =
    adapter.mode === 'routeNode' ? (
      <NodeSteps {...stepInfo} />
    ) : (
      <BusinessLoanSteps index={params.index} steps={params.steps} />
    )
  // `isUploading` keeps the button disabled while a photo is on its way, so that the record is not
  // submitted with the old photo or none. On the step that ends the form, `forceSubmit` is set;
  // the short form ends on its second.
  const button = (
    <NavigatorBottomButton
      currentStep={form.step}
      forceSubmit={form.endsOnThisStep}
      disabled={!form.isFilled || isUploading}
      isSubmitting={form.isBusy}
      onNext={form.onNext}
      onSubmit={form.onSubmit}
    />
  )

  // An empty title falls through to the next source: params, then the node's metadata, then the
  // fixed title. The content and the button wait for `isReady`, so nothing can be entered before
  // the first data is there.
  return (
    <BusinessLoanFormPageContainer
      title={params.title || node?.pageMetadata?.title || (isAddCredit ? TITLES.ADD_CREDIT : TITLES.BUSINESS_INFO)}
      onBack={onBack}
      showCustomerService
      scrollEnabled={false}
      // The contact step moves above the keyboard itself.
      avoidsKeyboard={form.step !== STEP_CONFIG.CONTACT_DETAIL}
      loadingMask={load.isLoading}
      bottomContent={load.isReady && button}
    >
      {load.isReady && (
        <BusinessInfoContent
          scrollRef={form.scrollRef}
          isLocked={form.isLocked}
          at={form.at}
          stepsComponent={!isStep2Only && steps}
          businessInformationErrors={node?.pageMetadata?.topMsg}
          currentStep={form.step}
          adapterMode={adapter.mode}
          hideSimplifiedFields={isSimplified}
          isStep2Only={isStep2Only}
          useContactAddressCopy={isStep2Only}
          keyboardOffset={keyboardOffset}
          onFocusBusinessName={noteNameFocus}
          apiResponseData={node?.apiResponseData}
          backgroundGradient={<InfoGradientBanner withHorizontalMargin={false} />}
        />
      )}
      {load.hasFailed && <LoadFailed onRetry={() => void load.retry()} />}
      <ValidationErrorDialog ref={dialog} />
    </BusinessLoanFormPageContainer>
  )
}
