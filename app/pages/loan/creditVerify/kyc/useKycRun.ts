import { runTimeRoute } from 'app/bridge'
import { useLoad } from 'app/request'
import { ok_str } from 'app/utils'
import { upgradeByBVNSuccess } from '../../identity/host'
import { useToUpdateStatus, useUpgrapeKYCActions } from '../../identity/store'
import { logClickEvent, logScreenEvent } from '../../identity/tracking'
import { useStep } from '../useStep'
import type { KycProps } from './model'

export const logFailure = (what: string, error: unknown, screen: string) =>
  logScreenEvent(what, `${what} error:${ok_str(error, 'message')}`, screen)

/** For the two screens that can start a run through the identity screens. */
export function useKycRun({ navigation, route: { params } }: KycProps, screen: 'LoanKycHome' | 'LoanKycVerify') {
  const { creditRouteExit } = useStep(navigation, screen)
  const { clear, initData } = useUpgrapeKYCActions()
  const toUpdateStatus = useToUpdateStatus()
  // A second run must not see data of the first.
  const { isLoading } = useLoad(() => clear().then(() => initData(params ?? {})), {
    onFailure: error => logFailure('InitializeKycData', error, screen),
  })

  return {
    isLoading,
    scene: params?.scene ?? 'OTHER',
    /** Gets the screen to open next from the form. */
    onVerified: (target: string, more?: object) => {
      logClickEvent('Verify', 'Verify', 'Button', screen)
      navigation.replace(runTimeRoute(target), target === 'LoanKycResult' ? params : { ...params, ...more })
    },
    leave: () => {
      logClickEvent('Back', 'Back', 'Button', screen)
      if (toUpdateStatus) upgradeByBVNSuccess()
      creditRouteExit()
    },
  }
}
