/*
 * Decides whether a bank has a web page of steps, builds its address and opens it, and splits a
 * list of banks into rows for the grid.
 */
import RNBridge from 'app/bridge'
import { BASE_URL, H5_HREFS, H5_HREFS_ENUM } from 'app/bridge/environment'
import { trimStr } from '../../creditUse/readers'

// UNCONFIRMED(web pages): the site of this page.
export function getBankStepsUrl(bankType: string) {
  // Each environment other than production uses the daily site.
  const site = H5_HREFS[H5_HREFS_ENUM.OLD][RNBridge.getAppEnv() === BASE_URL.PROD ? BASE_URL.PROD : BASE_URL.DAILY]
  return `${site}/merchant-service-h5/businessLoan/nodeBankDesc?bankType=${encodeURIComponent(bankType)}`
}

/** `bankType` is the bank's name. One bank has no such page. */
export const canOpenBankStepsPage = (bankType?: string) => !['', 'ALAT'].includes(trimStr(bankType))

export function openBankStepsPage(bankType?: string) {
  // The name is trimmed here as in the check, so both work on the same text.
  if (canOpenBankStepsPage(bankType)) RNBridge.navigateToPage(getBankStepsUrl(trimStr(bankType)))
}

export const BANKS_IN_A_ROW = 3

/**
 * The last row may be short: 7 banks give Math.ceil(7 / 3) = 3 rows, of 3, 3 and 1. An empty list
 * gives no rows.
 */
export const chunkBanks = <Bank>(banks: Bank[]) =>
  Array.from({ length: Math.ceil(banks.length / BANKS_IN_A_ROW) }, (_, row) =>
    banks.slice(row * BANKS_IN_A_ROW, (row + 1) * BANKS_IN_A_ROW),
  )
