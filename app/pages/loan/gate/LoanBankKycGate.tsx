import { type Navigation, runTimeRoute } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { Page } from 'app/components'
import { usePageContainer } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { BANK_GATE_DONE, LOAN_BANK_GATE_FALLBACK_PAGE_NAME } from '../bank/constants'
import { VerifyForm } from '../identity'
import { type KycEntry, useUpgrapeKYCActions, useVerifyStatusInfo } from '../identity/store'
import { Footer } from './components/Footer'
import {
  BANK_GATE_SCENE,
  type GateParams,
  omitGateParams,
  pickTriggerRouteName,
  replaceToBankTrigger,
} from './gateNavigation'

/** Where a member without a verified ID verifies one before the partner bank's loan service. */
export default function LoanBankKycGate({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: GateParams }
}) {
  const { colors } = useTheme()
  const { fixedButtonBottom } = usePageContainer()
  const { initData, clear } = useUpgrapeKYCActions()
  const { hasBvn, hasNin } = useVerifyStatusInfo()
  const [isLoading, setIsLoading] = useState(true)
  const isVerified = !isLoading && Boolean(hasBvn || hasNin)
  const grey = { backgroundColor: colors.colorBackgroundGray }

  useEffect(() => registerBackHandler(navigation), [])

  useEffect(() => {
    let isOpen = true
    const prepare = async () => {
      await clear()
      await initData({ scene: BANK_GATE_SCENE, ...params } as KycEntry)
      if (isOpen) setIsLoading(false)
    }
    void prepare()
    return () => {
      isOpen = false
    }
  }, [])

  const returnToTrigger = () => replaceToBankTrigger(navigation, params, LOAN_BANK_GATE_FALLBACK_PAGE_NAME)
  useEffect(() => {
    if (isVerified) returnToTrigger()
  }, [isVerified])

  const goOn = (target: string, targetParams?: object) => {
    if (target !== BANK_GATE_DONE) {
      return navigation.replace(runTimeRoute(target), {
        ...omitGateParams(params),
        ...targetParams,
        triggerRouteName: pickTriggerRouteName(params, LOAN_BANK_GATE_FALLBACK_PAGE_NAME),
        fromBankGate: 1,
        hideClose: 1,
      })
    }
    if (navigation.getState().routes.length >= 3) navigation.pop(2)
    else returnToTrigger()
  }

  return (
    <Page
      useScroll
      avoidsKeyboard
      style={grey}
      statusBar={grey}
      title="Verify Your ID"
      navStyle={grey}
      navigatorBottom={{ style: { ...grey, paddingBottom: fixedButtonBottom }, render: () => <Footer /> }}
    >
      {!isLoading && !isVerified && (
        <>
          <Text variant="fontT2" color="colorTextNormal" marginVertical="spacingX6">
            Verify NIN or BVN to continue to VeltoVOD loan service.
          </Text>
          <VerifyForm btnTitle="Next" scene={BANK_GATE_SCENE} callback={goOn} verifyMode="single" />
        </>
      )}
    </Page>
  )
}
