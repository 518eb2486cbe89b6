/*
 * Shows an empty page with a title and a Continue button that opens the older landing. Both
 * exported components share it and differ only in the title.
 */
import RNBridge from 'app/bridge'
import { EmptyPage } from 'app/components'
import { usePageContainer } from 'app/utils'
import { Button, PageContainer } from 'design-kit'
import type { LandingProps } from './model'

/** Stands for a newer landing until that is built, and leads to the older one. */
function Placeholder({ title, navigation, route }: LandingProps & { title: string }) {
  const { getNavigatorBarStyle } = usePageContainer()
  // Continue hands on the route's parameters unchanged, so the older page gets the same theme and
  // channel. Back pops this page through the bridge.
  return (
    <PageContainer
      navigatorBar={{ title: 'Business Loan', onBack: () => RNBridge.pop(navigation), style: getNavigatorBarStyle() }}
    >
      <EmptyPage title={title}>
        <Button
          title="Continue"
          marginTop="spacingX8"
          style={{ alignSelf: 'center' }}
          onPress={() => navigation.navigate('BusinessLoanPre', route.params)}
        />
      </EmptyPage>
    </PageContainer>
  )
}

export const BusinessLoanCreditApplyCompt = (props: LandingProps) => (
  <Placeholder {...props} title="Credit for your business" />
)

export const BusinessLoanCreditPreApplyWrapper = (props: LandingProps) => (
  <Placeholder {...props} title="Your pre-approved offer" />
)
