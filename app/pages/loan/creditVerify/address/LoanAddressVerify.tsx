import { useBackHandler } from 'app/bridge/back'
import { usePageContainer } from 'app/utils'
import { PageContainer, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import type { StepProps } from '../model'
import { useStep } from '../useStep'
import { type AddressVerifyHandle, LoanAddressVerifyContent } from './LoanAddressVerifyContent'

/** The step in which applicants prove where they live. */
export default function LoanAddressVerify({ navigation, route }: StepProps<{ bizScene?: number | string }>) {
  const { applyId = '', bizScene } = route.params ?? {}
  const { colors, barStyle } = useTheme()
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  const { pageTitle, routeNext, creditRouteExit } = useStep(navigation, 'LoanAddressVerify')
  const [loading, setLoading] = useState(false)
  const content = useRef<AddressVerifyHandle>(null)
  const grey = { backgroundColor: colors.colorBackgroundGray }
  useBackHandler(navigation, creditRouteExit)

  const button = <LoanButton title="NEXT" loading={loading} onPress={() => content.current?.submit()} />
  return (
    <PageContainer
      avoidsKeyboard
      style={grey}
      statusBar={{ barStyle }}
      navigatorBar={{ onBack: creditRouteExit, style: getNavigatorBarStyle(grey) }}
      navigatorBottom={{ style: footStyle, render: () => button }}
    >
      <LoanAddressVerifyContent
        ref={content}
        applyFlowId={applyId}
        bizScene={Number(bizScene) === 2 ? 2 : 1}
        pageTitle={pageTitle || 'Address Verification'}
        onSubmitSuccess={routeNext}
        onLoadingStateChange={({ submitting }) => setLoading(submitting)}
      />
    </PageContainer>
  )
}
