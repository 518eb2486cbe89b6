export { SaveFrequency as ETsSaveWay } from 'app/components/savings'

export enum ETsStatus {
  Active = 1,
  /** The end date has passed, and the payout is being made. */
  InRedemption = 2,
  UnReachRedemption = 3,
  ReachRedemption = 4,
  Break = 5,
  Cancel = 6,
}

export enum TargetType {
  Private = 1,
  Public = 2,
}

/** The first three are also sent to the back-end. The last two are cards of the home. */
export enum ListType {
  Active = 1,
  Ended = 2,
  Hidden = 3,
  HomeActive = 4,
  HomeEnded = 5,
}

export enum Operation {
  None = 0,
  Pin = 1,
  Hide = 2,
  Unhide = 3,
}

/** The payout into fixed savings, whose terms have to be accepted. All other options pay into Tillora. */
export const FIXED_SAVINGS_PAYOUT = '3'

export const TOP_UP = { transType: 'x4', subTransType: 'x4_02' }

export const BREAK_PAYOUT = { transType: 'x5', subTransType: 'x5_02', payerAccountType: '55', payeeAccountType: '40' }

export const FAQ_PAGE = '/h5/faq/faqList?id=108'
export const INTEREST_SETTING_PAGE = '/tillora/interest-setting'

export const TRY_LATER = 'Please try again later.'
