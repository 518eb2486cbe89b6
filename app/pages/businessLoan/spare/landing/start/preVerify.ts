import type { Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { useIsOpen } from 'app/utils'
import { useLatest } from 'design-kit'
import { useState } from 'react'
import { preVerifyRequest } from '../../../api'
import { tellLandingFailure } from '../../../landing/start/useLandingStart'
import { CHANNEL_ENUM } from '../../../shared/channels'
import { handleCreditAlreadyApprovedRedirect } from '../../../shared/dialogs'
import { ErrorHandlers } from '../../../shared/errors'
import { behindHostLoader } from '../../../shared/host'
import type { PurposeParams } from './purposePage'

interface PreVerifyOptions {
  navigation?: Navigation
  channelEnum?: string
  /** Whether to open the loan-preference page after a successful check. True by default. */
  autoNavigate?: boolean
  navigateParams?: PurposeParams
}

/** The server's check before an application, with the merchant's position. */
export function useBusinessLoanPreVerifyV2(options: PreVerifyOptions = {}) {
  const { navigation, autoNavigate = true } = options
  const channelEnum = options.channelEnum || CHANNEL_ENUM.CREDIT_APPROVAL
  const navigateParams = useLatest(options.navigateParams)
  const isOpen = useIsOpen()
  const [isPreVerifying, setIsPreVerifying] = useState(false)

  /** Unlike the function of `purposePage`, for an application for credit. */
  const navigateToIncreaseLoanPurpose = (applyId?: string | number) =>
    navigation?.navigate('IncreaseLoanPurpose', {
      channelEnum,
      from: 'BusinessLoanCreditApply',
      source: 'credit',
      isCredit: true,
      ...navigateParams.current,
      ...(applyId ? { applyId: String(applyId) } : undefined),
    })

  const tell = (failure: unknown) => {
    if (handleCreditAlreadyApprovedRedirect(failure, navigation)) return
    ErrorHandlers.preVerify(failure, { fallbackAction: () => tellLandingFailure(failure) })
  }

  /** Rejects if the check fails. The merchant has then been told why. */
  const handlePreVerifyRequest = (applyId: string | undefined, latitude: number, longitude: number) => {
    const position = { applicationLatitude: latitude, applicationLongitude: longitude }
    setIsPreVerifying(true)
    return behindHostLoader(() =>
      preVerifyRequest({ product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, channelEnum, ...position }),
    )
      .finally(() => setIsPreVerifying(false))
      .then(
        () => {
          if (autoNavigate && isOpen.current) navigateToIncreaseLoanPurpose(applyId)
        },
        failure => {
          if (isOpen.current) tell(failure)
          return Promise.reject(failure)
        },
      )
  }

  return { handlePreVerifyRequest, navigateToIncreaseLoanPurpose, isPreVerifying }
}
