import RNBridge, { type Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { type ApplyInfo, preVerifyRequest } from '../../api'
import { setChannelEnumToStore } from '../../route/channel'
import { handleCreditAlreadyApprovedRedirect } from '../../shared/dialogs'
import { ErrorHandlers } from '../../shared/errors'
import { behindHostLoader } from '../../shared/host'
import { BusinessLoanApplyStatus } from '../../shared/status'
import { locate, type Position } from './locate'

/** The button stays busy for this long, in ms, while the next page opens. */
const NEXT_PAGE_COMES = 600

const { NOT_ACTIVATED } = BusinessLoanApplyStatus

/** Whether a press opens the result of an application instead of starting one. */
export const hasResult = (applyInfo?: ApplyInfo) =>
  applyInfo?.buttonCanClick === false || Number(applyInfo?.businessLoanStatus ?? NOT_ACTIVATED) !== NOT_ACTIVATED

export const tellLandingFailure = (failure: unknown) =>
  toastFailure(failure, 'Request failed, please try again later.', RNBridge.showLongToast)

/** The differences between the landings. */
interface Landing {
  navigation: Navigation
  channelEnum: string
  /** Its name, for the result page. */
  fromPage: string
  /** Called before the position is read; false stops. */
  confirm?: () => Promise<boolean>
  /** Called after the check. */
  follow: (position: Position, applyId?: string) => unknown
}

/**
 * The main button of a landing. Opens the result of an application, or gets the position, checks, and starts a new one.
 */
export function useLandingStart({ navigation, channelEnum, fromPage, confirm, follow }: Landing) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()

  /** The server's check. It reports its own failure, then rejects. */
  const check = ({ latitude, longitude }: Position) =>
    behindHostLoader(() =>
      preVerifyRequest({
        product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
        channelEnum,
        applicationLatitude: latitude,
        applicationLongitude: longitude,
      }),
    ).catch(failure => {
      if (isOpen.current && !handleCreditAlreadyApprovedRedirect(failure, navigation)) {
        ErrorHandlers.preVerify(failure, { fallbackAction: () => tellLandingFailure(failure) })
      }
      throw failure
    })

  /** Never rejects: each step reports its own failure. */
  const press = (applyInfo: ApplyInfo | undefined, leadsToResult: boolean) =>
    run(async () => {
      // The store may still have the channel of an earlier flow.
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
        const position = await locate(isOpen)
        await check(position)
        if (isOpen.current) await follow(position, applyInfo?.applyId)
      }
      await pause(NEXT_PAGE_COMES)
    }).catch(() => {})

  return { press, isRunning }
}
