/*
 * Shows the statement boost offer: the latest request, the amount with its main button, the
 * requirements, a way to the history and the accepted banks. The home record is loaded and mapped
 * to a view, and the content below is drawn once that view exists. The bank list is a separate
 * load that the page owns and hands to the bank sheet.
 */
import type { Navigation } from 'app/bridge'
import { isFastClick } from 'app/utils'
import { useTheme } from 'design-kit'
import { useEffect } from 'react'
import { queryBankStatementCreditHome } from '../../api'
import { BoostBanner, BoostOffer, BoostPage, BoostRequirements, useBoostHome } from '../../creditUse/boost/BoostPage'
import { CardRow } from '../../creditUse/components/cards'
import { openResultDetail } from '../../creditUse/links'
import { FinancialProofBankSheet, useStatementBanks } from '../guide/FinancialProofBankSheet'
import {
  STATEMENT_BOOST,
  useFinancialProofBoostLandingTracking,
  useFinancialProofBoostPalette,
  useFinancialProofBoostPrimaryInitFlow,
} from './hooks'
import { DEFAULT_NAV_TITLE, mapBankStatementCreditHomeToPageView } from './model'

/** A higher limit by handing in a bank statement. */
export default function BusinessLoanFinancialProofBoostLanding({ navigation }: { navigation: Navigation }) {
  const theme = useTheme()
  const palette = useFinancialProofBoostPalette(theme, theme.theme === 'dark')
  const tracking = useFinancialProofBoostLandingTracking()
  const home = useBoostHome(navigation, queryBankStatementCreditHome, mapBankStatementCreditHomeToPageView)
  // Started here and not in the sheet, so the banks load alongside the home record instead of
  // waiting until the sheet is drawn.
  const banks = useStatementBanks()
  const { press, isBusy } = useFinancialProofBoostPrimaryInitFlow(navigation)
  const view = home.data
  // Undefined if there is no latest request or it has no id. The banner then shows its status but
  // can't be pressed.
  const latestId = view?.latestOrderEntry?.applyId

  useEffect(() => tracking.trackPageShow(), [])

  function addStatement() {
    tracking.trackAddMyBankStatementClick()
    // The click is logged before the flow starts, so it counts whatever the outcome. `void` marks
    // the promise as deliberately not awaited.
    void press(view?.primaryButtonJumpUrl)
  }

  function showHistory() {
    if (isFastClick()) return
    tracking.trackBankStatementBoostHistoryClick()
    // The channel makes the shared record page list the statement boosts, and the two titles
    // replace its defaults.
    navigation.navigate('BusinessLoanCreditLimitRecord', {
      channelEnum: STATEMENT_BOOST.channelEnum,
      pageTitle: 'Boost History',
      listEmptyTitle: 'No Boost History',
    })
  }

  // With no view the child is null or undefined, and the page shows its own loading, failed or
  // empty state. `isBusy` disables the main button while a start is under way, even if the record
  // allows a press.
  return (
    <BoostPage title={DEFAULT_NAV_TITLE} navigation={navigation} home={home}>
      {view && (
        <>
          {view.latestOrderEntry && (
            <BoostBanner
              banner={view.latestOrderEntry}
              palette={palette}
              onPress={
                latestId
                  ? () =>
                      isFastClick() || openResultDetail(navigation, latestId, { ...STATEMENT_BOOST, source: 'Detail' })
                  : undefined
              }
            />
          )}
          <BoostOffer
            amount={view.amountRangeText}
            description={view.limitDescText}
            button={{
              text: view.primaryButtonText,
              isEnabled: view.primaryButtonEnabled && !isBusy,
              iconUrl: view.primaryButtonIconUrl,
            }}
            palette={palette}
            onPress={addStatement}
          />
          <BoostRequirements title={view.requirementsTitle} items={view.requirementItems} palette={palette} />
          <CardRow title="Bank Statement Boost History" onPress={showHistory} />
          <FinancialProofBankSheet variant="boostLanding" banks={banks} />
        </>
      )}
    </BoostPage>
  )
}
