import RNBridge from 'app/bridge'
import { APPLY_SOURCE, LOAN_PRODUCT, staticFile } from 'app/constants'
import { loanRoute } from 'app/pages/loan/api/applicationService'
import { type PremiumLoanTag, queryPremiumUserTag, startReassessment } from 'app/pages/loan/api/reassessmentService'
import { isVerdict, toastFailure, useLoad } from 'app/request'
import { isIOS, unlessFastClick, useOneAtATime } from 'app/utils'
import { Toast } from 'design-kit'
import { useEffect } from 'react'
import { Image } from 'react-native'
import { loanOffer } from '../model'
import { BenefitTile, TILE_ICON } from './BenefitTile'

/** Until the first reply the member is treated as premium, without a credit account. */
const START_TAG: PremiumLoanTag = { ifPremiumUserFlag: true }

/**
 * Resolves with whether the application may have been submitted, which is possible without a reply. Reports a failure.
 */
function reassess() {
  const route = () =>
    loanRoute({
      hadLock: false,
      loanProduct: LOAN_PRODUCT.CASH_INSTANT_LOAN,
      applySource: APPLY_SOURCE.Kovalo,
      phoneLockStatus: -1,
      cashInstallment: false,
      channelEnum: 'OTHER',
    })
  return startReassessment(route).then(
    () => true,
    error => {
      toastFailure(error)
      return !isVerdict(error)
    },
  )
}

/** The loan's tile. Loads the member's status, and opens the host's loans or the page for a higher limit. */
export function KovaloPremiumActivityListItemVelto() {
  const tag = useLoad(queryPremiumUserTag, { keepsFresh: true })
  const { run, isRunning } = useOneAtATime()
  const { subtitle, action } = loanOffer(tag.data ? tag.data.data : START_TAG)

  useEffect(() => {
    if (!isRunning) return
    Toast.loading({ content: '', duration: Toast.INFINITY })
    return () => Toast.hide()
  }, [isRunning])

  function press() {
    if (action === 'apply')
      RNBridge.navigateToPage(isIOS() ? 'kovalo://yac/tab_home' : 'arouter://main/home?tab=finance')
    // Until the new status has loaded, the old one still offers the reassessment.
    if (action === 'reassess' && !tag.isLoading)
      void run(reassess).then(isHandedIn => (isHandedIn ? tag.reloadStale() : undefined))
  }

  return (
    <BenefitTile title="Velto Loan" subtitle={subtitle} hasArrow activeOpacity={1} onPress={unlessFastClick(press)}>
      <Image source={{ uri: staticFile('images/VeltoLoan47c60ece-ade7-40.png') }} style={TILE_ICON} />
    </BenefitTile>
  )
}
