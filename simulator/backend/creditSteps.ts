import type { Pages } from '.'
import { ok, post } from './reply'

export const handlers = [post('/api/cfront/yacard/route/confirm', () => ok())]

/** As the host opens a step of its own route. */
const step = (routeId: number, routePath: string) => ({
  applyId: 'CA2406180042',
  routeId,
  routePath,
  scene: 'LOAN_CREDIT',
  loanProduct: 'CASH_LOAN',
  businessType: 'NORMAL',
})

export const pages: Pages = {
  PersonalInfoV2: step(11, 'ya_person_info_router'),
  BankAuth: step(12, 'ya_bank_auth_router'),
}
