/*
 * Shows what became of a submitted application. panelOf picks the product's panel from the route
 * parameters, and useCreditResult supplies the state of the decision. content() turns both into
 * one view: a migration comes first, then an offer, then a refusal, and waiting if there is none
 * of these. The frame's title and colours are derived from the same values, so they must follow
 * the same order.
 */
import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { isFastClick } from 'app/utils'
import { useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { trackLoanView } from '../shared/tracking'
import { PlainPage, useWayToLoanHome } from './components/PlainPage'
import { BusinessOpenFail, BusinessOpenSuccess } from './result/business'
import { CashOpenFail, CashOpenSuccess } from './result/cash'
import { HighValueInstallmentOpenFail, HighValueInstallmentOpenSuccess } from './result/highValue'
import { InstallmentOpenFail, InstallmentOpenSuccess } from './result/installment'
import {
  type CreditResultParams,
  cashFigures,
  installmentFigures,
  type Offer,
  panelOf,
  raiseFigures,
} from './result/model'
import { InstallmentRaiseOpenSuccess } from './result/raise'
import { useCreditResult } from './result/useCreditResult'
import { Migrating, Waiting } from './result/waiting'

/** Waits for the decision on a submitted application, and shows the offer or the refusal. */
export default function LoanCreditResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: CreditResultParams }
}) {
  const { colors } = useTheme()
  const params = route.params ?? {}
  const panel = panelOf(params)
  const leave = useWayToLoanHome(navigation)
  const { isRefused, offer, migrateUrl, isMigrated } = useCreditResult(navigation, params)

  function onBorrow(accountType?: number) {
    // A quick second press ends here, before tracking, so it is neither counted nor opens a second
    // screen.
    if (isFastClick()) return
    trackLoanView('Loan_Credit_Success_Borrow', { product_name: params.loanProduct, action_source: 'manual' })
    // Only a business loan passes its account type on; for the others the type merely selects the
    // other screen.
    if (accountType === ACCOUNT_TYPE.BUSINESS_LOAN) navigation.navigate('LoanBorrowHome', { accountType })
    else navigation.navigate('LoanBorrowVeltoLoan')
  }

  function granted(given: Offer): ReactNode {
    // The account type comes from the granted record, not from the panel. The business panel below
    // passes its type itself.
    const borrow = () => onBorrow(given.record.accountType)
    switch (panel) {
      case 'highValue':
        return <HighValueInstallmentOpenSuccess {...installmentFigures(given)} onBorrow={borrow} />
      case 'installment':
        return <InstallmentOpenSuccess {...installmentFigures(given)} onBorrow={borrow} />
      case 'raise':
        return <InstallmentRaiseOpenSuccess {...raiseFigures(given)} onBorrow={borrow} onViewCash={leave} />
      case 'business':
        return (
          <BusinessOpenSuccess
            creditLimit={given.record.creditLimit ?? 0}
            onBorrow={() => onBorrow(ACCOUNT_TYPE.BUSINESS_LOAN)}
          />
        )
      // The cash panel, and any panel without a case of its own, ends here. duelOpen is compared
      // as text, so true and 'true' both count, while a missing value becomes 'undefined' and does
      // not.
      default:
        return (
          <CashOpenSuccess {...cashFigures(given)} duelOpen={String(params.duelOpen) === 'true'} onBorrow={borrow} />
        )
    }
  }

  function refused() {
    if (panel === 'highValue') return <HighValueInstallmentOpenFail onDone={leave} />
    // A refused raise shares the view of a refused installment loan.
    if (panel === 'installment' || panel === 'raise') return <InstallmentOpenFail onDone={leave} />
    return panel === 'business' ? <BusinessOpenFail onDone={leave} /> : <CashOpenFail />
  }

  function content() {
    // Until the migration is done, onGo is undefined, so the view has no action to offer.
    if (migrateUrl)
      return <Migrating onGo={isMigrated ? () => isFastClick() || pageToAppPage(migrateUrl, navigation) : undefined} />
    if (offer) return granted(offer)
    return isRefused ? refused() : <Waiting />
  }

  // Both flags leave out a migration because content() shows it before any offer. A refused cash
  // application gets the grey ground, a refused installment loan gets none, and a granted
  // high-value offer gets black with no title.
  const isBlack = panel === 'highValue' && !!offer && !migrateUrl
  const hasCards = !migrateUrl && (!!offer || (isRefused && (panel === 'cash' || panel === 'business')))
  return (
    <PlainPage
      title={isBlack ? '' : 'Result'}
      isDark={isBlack}
      ground={isBlack ? '#000000' : hasCards ? colors.colorBackgroundGray : undefined}
      onBack={leave}
    >
      {content()}
    </PlainPage>
  )
}
