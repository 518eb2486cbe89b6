import type { Navigation } from 'app/bridge'
import { useOneAtATime, usePause } from 'app/utils'
import type { ApplyInfo } from '../../api'
import { setChannelEnumToStore } from '../../route/channel'
import { BusinessLoanApplyStatus } from '../../shared/status'
import { handleBusinessLoanStatus, type Position, useBusinessLoanApplicationCore } from './core'
import { useBusinessLoanPreVerifyV2 } from './preVerify'
import type { PurposeParams } from './purposePage'

/** The button rests this long, in ms, while the next page comes over it. */
const NEXT_PAGE_COMES = 600

const { NOT_ACTIVATED } = BusinessLoanApplyStatus

/** Whether a press leads to the result of an application, and starts none. */
export const hasResult = (applyInfo?: ApplyInfo) =>
  applyInfo?.buttonCanClick === false || Number(applyInfo?.businessLoanStatus ?? NOT_ACTIVATED) !== NOT_ACTIVATED

/** How one landing differs from the others. */
interface Landing {
  navigation: Navigation
  channelEnum: string
  /** Its name, for the result page. */
  fromPage: string
  /** Asked before the position is. */
  confirm?: () => Promise<boolean>
  /** What follows the pre-check. Without it, the loan-preference page with `navigateParams`. */
  follow?: (position: Position) => unknown
  navigateParams?: PurposeParams
}

/** The main button of a landing. */
export function useLandingStart({ navigation, channelEnum, fromPage, confirm, follow, navigateParams }: Landing) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const check = useBusinessLoanPreVerifyV2({ navigation, channelEnum, autoNavigate: !follow, navigateParams })
  const { executeApplicationFlow, isInFlight } = useBusinessLoanApplicationCore(check)

  /** Never rejects: each step tells of its own failure. */
  const press = (applyInfo: ApplyInfo | undefined, leadsToResult: boolean) =>
    run(async () => {
      // The store still holds the channel of an earlier flow.
      setChannelEnumToStore(channelEnum)
      if (leadsToResult) {
        const applyId = applyInfo?.applyId || 'unknown'
        navigation.navigate('BusinessLoanResultDetail', {
          applyId,
          fromPage,
          source: 'Detail',
          needBack: true,
          channelEnum,
        })
      } else {
        if (confirm && !(await confirm())) return
        await handleBusinessLoanStatus({
          applicationData: { applyInfo },
          executeApplicationFlow,
          continueAfterPreVerification: true,
          onPreVerificationComplete: follow,
        })
      }
      await pause(NEXT_PAGE_COMES)
    }).catch(() => {})

  return { press, isInFlight, isRunning }
}
