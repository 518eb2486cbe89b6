import { LOAN_PRODUCT } from 'app/constants'

export const BUSINESS_LOAN = { LOAN_PRODUCT: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN }

/** In ms. On Android the host's loader needs a moment to close. */
export const TIMEOUTS = { ADDRESS_CONFIRM_DELAY_ANDROID: 300, MODAL_READY: 800, NEXT_PAGE_COMES: 600 }

// UNCONFIRMED(operations): these texts.
export const MODAL = {
  CONFIRM_TITLE: 'Confirm Business Address',
  CONFIRM_OK_TEXT: 'Confirm',
  CONFIRM_CANCEL_TEXT: 'Modify',
}
