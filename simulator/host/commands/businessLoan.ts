import { LOAN_PRODUCT } from 'app/constants'
import { handIn } from '../../backend/businessLoan/merchant'
import type { Commands } from '../commands'
import { openPage } from '../pages'

interface Launch {
  key?: string
  loanProduct?: string
  applyId?: string
}

/** The host's own credit flow. A merchant who finishes it has applied. */
function openCreditFlow(launch: Launch) {
  openPage('credit/application', launch).then(
    () => launch.loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN && handIn(launch.applyId),
    () => {},
  )
}

/** iOS is asked for the same flow by a notice. */
const LAUNCH_KEYS: unknown[] = ['openBusinessLoan', 'openKovaloCard']

export const commands: Commands = {
  'credit/open': openCreditFlow,
  'notify/send': (notice: Launch) => (LAUNCH_KEYS.includes(notice.key) ? openCreditFlow(notice) : undefined),
}
