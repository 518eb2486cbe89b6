import { Text } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { VerifyForm } from '../../identity'
import { useVerifyStatusInfo } from '../../identity/store'
import { KycPage } from './components/KycPage'
import type { KycProps } from './model'
import { useKycRun } from './useKycRun'

/** The step in which applicants verify their BVN or NIN. Applicants with both go straight to the result. */
export default function LoanKycVerify({ navigation, route }: KycProps) {
  const { isLoading, scene, onVerified, leave } = useKycRun({ navigation, route }, 'LoanKycVerify')
  const { hasBvn, hasNin } = useVerifyStatusInfo()
  const hasBoth = !isLoading && hasBvn === true && hasNin === true

  const skip = useEffectEvent(() => navigation.replace('LoanKycResult', route.params))
  useEffect(() => {
    if (hasBoth) skip()
  }, [hasBoth])

  return (
    <KycPage navigation={navigation} title="Verify Your ID" onBack={leave}>
      <Text variant="fontT2" color="colorTextNormal">
        After verifying the BVN and NIN, your account will be upgraded to Tier 2, enjoying a daily transaction limit of
        ₦200,000 and a maximum balance of ₦500,000.
      </Text>
      {!isLoading && !hasBoth && <VerifyForm btnTitle="Next" scene={scene} callback={onVerified} />}
    </KycPage>
  )
}
