/*
 * Gives the data and airtime records of the back-end the same getters, so that shared code can
 * read an operator's picture, name, code and suspension without knowing which kind it has.
 */
import type { OperatorItem } from '../operators'

export interface DataBillerRecord {
  operatorUrl?: string
  operatorName?: string
  operatorCode?: string
  /** 0 while suspended. */
  status?: number
  network?: string
}

/** An operator that sells data bundles: the back-end's record, with all its fields. */
export class DataBillerItem implements OperatorItem {
  operatorUrl?: string
  operatorName?: string
  operatorCode?: string
  status?: number
  network?: string

  constructor(record: DataBillerRecord) {
    Object.assign(this, record)
  }

  getOperatorUrl() {
    return this.operatorUrl || ''
  }
  getOperatorName() {
    return this.operatorName || ''
  }
  getOperatorCode() {
    return this.operatorCode || ''
  }
  isSuspended() {
    // A missing status counts as suspended too, so an operator must be marked as active to be
    // sold.
    return !this.status
  }
}

export type AirtimeBillerRecord = Partial<Omit<BillerInfo, keyof OperatorItem>> & { network?: string }

/** An operator that sells airtime: these defaults, and the back-end's record. */
export class BillerInfo implements OperatorItem {
  logo = ''
  name = ''
  network = ''
  suspend = false
  billerId = ''
  tips = ''
  userIdTips = ''
  amtTips = ''
  airtimeItems: unknown[] = []
  availablePrompt = ''
  notAvailablePrompt = ''
  minAmount = 0
  maxAmount = 0

  constructor(record: AirtimeBillerRecord) {
    // Runs after the field defaults are set, so the record wins. A null in the record also
    // replaces a default, which is why the getters fall back once more.
    Object.assign(this, record)
  }

  getOperatorUrl() {
    return this.logo || ''
  }
  getOperatorName() {
    return this.name || ''
  }
  getOperatorCode() {
    return this.billerId || ''
  }
  isSuspended() {
    return !!this.suspend
  }
}
