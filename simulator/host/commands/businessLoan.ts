import { LOAN_PRODUCT } from 'app/constants'
import { handIn } from '../../backend/businessLoan/merchant'
import { openVeltoPay } from '../../backend/loans/veltoPayAccount'
import type { Commands } from '../commands'
import { openPage, showPage } from '../pages'

interface Launch {
  key?: string
  loanProduct?: string
  applyId?: string
}

/** The host's own credit flow. A merchant who finishes it has applied; a card holder then has the credit line. */
function openCreditFlow(launch: Launch) {
  openPage('credit/application', launch).then(
    () => {
      if (launch.loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN) handIn(launch.applyId)
      if (launch.loanProduct === LOAN_PRODUCT.KOVALO_CARD) openVeltoPay()
    },
    () => {},
  )
}

/** On iOS the layer opens the same flow with a notice. */
const LAUNCH_KEYS: unknown[] = ['openBusinessLoan', 'openKovaloCard']

export const commands: Commands = {
  'credit/open': openCreditFlow,
  'notify/send': (notice: Launch) => {
    if (LAUNCH_KEYS.includes(notice.key)) openCreditFlow(notice)
    if (notice.key === 'backToKovaloCard') showPage('card/home')
  },
}
