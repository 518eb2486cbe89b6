import RNBridge from 'app/bridge'
import { sendNotifyByKey } from 'app/bridge/commands'
import { currentWebHost, Loan_Credit_WebHost } from 'app/bridge/environment'
import { pageToWebView } from 'app/bridge/links'
import { LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'

/**
 * Starts the host's application for the credit line. The web page `resultPath` shows afterwards, whatever the outcome.
 * If the caller needs the partner bank, it first awaits `ensureLoanBankSilentAuth`. Never rejects, and does not return
 * the outcome.
 */
export async function openCardCredit(channelEnum: string, resultPath: string) {
  const loanProduct = LOAN_PRODUCT.KOVALO_CARD
  const results = { successUrl: resultPath, errorUrl: resultPath, pendingUrl: resultPath }
  const command = isIOS()
    ? sendNotifyByKey('openKovaloCard', loanProduct, channelEnum, resultPath, resultPath, resultPath)
    : { group: 'credit', id: 'open', args: { loanProduct, ...results, channelEnum } }
  await RNBridge.nativeBridge(command).catch(() => {})
}

export const BILL_AGREEMENT_PATH = 'protocol/debit-card/bill-agreement'

/** Opens a page of the partner bank. */
export const openLoanCreditWebProtocol = (path: string) => pageToWebView(currentWebHost(Loan_Credit_WebHost) + path)
