import { BaseApplyHandler } from './BaseApplyHandler'

/** The steps of a joint debit. Their end is the caller's. */
export class JoinDebitCreditHandler extends BaseApplyHandler {}
