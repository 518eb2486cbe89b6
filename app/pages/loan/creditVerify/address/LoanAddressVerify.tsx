/*
 * Puts the address form on a page and keeps its submit button outside the form, in the page's
 * foot. A press travels down through the ref to the form's submit. The form answers through
 * onLoadingStateChange, which drives the button, and through onSubmitSuccess, which moves on to
 * the next step.
 */
import { useBackHandler } from 'app/bridge/back'
import { Page } from 'app/components'
import { useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import type { StepProps } from '../model'
import { useStep } from '../useStep'
import { type AddressVerifyHandle, LoanAddressVerifyContent } from './LoanAddressVerifyContent'

/** The step in which applicants prove where they live. */
export default function LoanAddressVerify({ navigation, route }: StepProps<{ bizScene?: number | string }>) {
  // The scene may arrive as text or as a number: "2" and 2 both become 2 below, and everything
  // else, a missing value included, becomes 1.
  const { applyId = '', bizScene } = route.params ?? {}
  const { colors } = useTheme()
  const { pageTitle, routeNext, creditRouteExit } = useStep(navigation, 'LoanAddressVerify')
  const [loading, setLoading] = useState(false)
  const content = useRef<AddressVerifyHandle>(null)
  const grey = { backgroundColor: colors.colorBackgroundGray }
  useBackHandler(navigation, creditRouteExit)

  const button = <LoanButton title="NEXT" loading={loading} onPress={() => content.current?.submit()} />
  return (
    <Page avoidsKeyboard style={grey} onBack={creditRouteExit} navStyle={grey} foot={button}>
      <LoanAddressVerifyContent
        ref={content}
        applyFlowId={applyId}
        bizScene={Number(bizScene) === 2 ? 2 : 1}
        pageTitle={pageTitle || 'Address Verification'}
        onSubmitSuccess={routeNext}
        onLoadingStateChange={({ submitting }) => setLoading(submitting)}
      />
    </Page>
  )
}
