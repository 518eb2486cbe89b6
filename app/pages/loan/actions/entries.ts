import RNBridge from 'app/bridge'
import { isIOS } from 'design-kit'
import type { LoanHomePopUps } from '../api/financeService'
import { isProductNeedApply, type KingKongItem, type LoanHomeProduct } from '../shared/homeModel'
import { gotoPage } from '../shared/links'
import { isCashOrInstallment } from './model'

/** Whether the member has applied for neither of the two cash products yet. */
export function isCashOrInstallmentNeedApply(products: LoanHomeProduct[] | null | undefined) {
  const loans = products?.filter(isCashOrInstallment) ?? []
  return (loans.length === 1 || loans.length === 2) && loans.every(isProductNeedApply)
}

/** A press on a card of the entry row. The entries are for members who have a cash loan. */
export function onKingKongCardAction(entry: KingKongItem, products: LoanHomeProduct[] | null | undefined) {
  if (isCashOrInstallmentNeedApply(products)) {
    return RNBridge.showLongToast('You have not applied for a cash loan and cannot\nobtain the loan amount.')
  }
  const iosLink = entry.iosLink?.trim()
  if (!isIOS()) gotoPage(entry.jumpType || '0', entry.jumpPath?.trim() || iosLink, entry.jumpParams)
  else if (iosLink) RNBridge.navigateToPage(iosLink)
}

/** The button of the alert about a higher business loan. */
export function actionBusinessLoanJump({ businessInfo }: LoanHomePopUps) {
  if (businessInfo?.jumpType) gotoPage(businessInfo.jumpType, businessInfo.jumpPath, businessInfo.jumpParams)
}
