/*
 * Ties the shared boost flow and the shared tracking to the statement channel. The landing page
 * takes its palette, its start flow and its trackers from here, and passes the same channel
 * settings on to the detail and history pages.
 */
import type { Navigation } from 'app/bridge'
import { useBoostStart } from '../../creditUse/boost/useBoostStart'
import { CHANNEL_ENUM } from '../../shared/channels'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'

export { boostPalette as useFinancialProofBoostPalette } from '../../creditUse/boost/model'

export const STATEMENT_BOOST = {
  channelEnum: CHANNEL_ENUM.BANK_STATEMENT_INCREASE_AMOUNT,
  fromPage: 'BusinessLoanFinancialProofBoostLanding',
  moduleName: 'BusinessLoanFinancialProofBoostPrimaryClick',
}

export const useFinancialProofBoostPrimaryInitFlow = (navigation: Navigation) =>
  useBoostStart(navigation, STATEMENT_BOOST)

export enum BusinessLoanBankStmtModuleName {
  ADD_MY_BANK_STATEMENT = 'AddMyBankStatement',
  BANK_STATEMENT_BOOST_HISTORY = 'BankStatementBoostHistory',
}

const PAGE = 'BusinessLoanBankStatementBoostLanding'

/**
 * Returns a function, so nothing is logged while the table below is built. The one name fills both
 * module fields and both button arguments.
 */
const click = (name: BusinessLoanBankStmtModuleName) => () =>
  trackStandardButtonClick(
    trackingRecord('BusinessLoanBankStmtClick', PAGE, { ModuleName: name, businessModuleName: name }),
    name,
    name,
  )

const TRACKING = {
  // Wrapped in a function so that the record is built at the time of the visit.
  trackPageShow: () => trackStandardPageShow(trackingRecord('BusinessLoanBankStmtShow', PAGE)),
  trackAddMyBankStatementClick: click(BusinessLoanBankStmtModuleName.ADD_MY_BANK_STATEMENT),
  trackBankStatementBoostHistoryClick: click(BusinessLoanBankStmtModuleName.BANK_STATEMENT_BOOST_HISTORY),
}

export const useFinancialProofBoostLandingTracking = () => TRACKING
