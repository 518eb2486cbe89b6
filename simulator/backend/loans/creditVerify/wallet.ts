import type { WalletLogin } from 'app/pages/loan/creditVerify/service'
import type { Examples, Pages } from '../..'
import { ok, post, remember } from '../../reply'
import { credit } from '../credit'
import { step } from '../creditSteps'

/**
 * The outside wallet. The PIN 000000 is wrong, and 999999 locks the account. For codes and BVNs, all zeros are wrong,
 * and all nines go back to the PIN page. Of the phone's photos, only the selfie is accepted.
 */
const wallet = remember(() => ({
  /** The second factors that it still asks for, in order. */
  factors: ['OTP'],
}))

const refuse = (failCode: string) => ok({ loginResult: 'FAIL', failCode, failTips: 'Login failed' })

export const handlers = [
  post<WalletLogin>('/api/velto-service/opay/login', ({ body: { pin, verifyType = '', verifyData = '' } }) => {
    if (pin === '000000') return refuse('PIN_INVALID')
    if (pin === '999999') return refuse('ACCOUNT_LOCKED')
    if (/^9+$/.test(verifyData)) return refuse('RELOGIN')
    if (verifyType === 'FACE' ? !verifyData.includes('selfie') : /^0+$/.test(verifyData))
      return refuse(`${verifyType}_INVALID`)
    const place = wallet.factors.indexOf(verifyType) + 1
    const next = verifyType && !place ? undefined : wallet.factors[place]
    return ok(next ? { loginResult: 'VERIFY', verifyType: next, eventId: `EV-${next}` } : { loginResult: 'SUCCESS' })
  }),
]

const STEP = step(26, 'ya_opay_reverse_router')
const secondFactor = { ...STEP, eventId: 'EV-1', pinCode: '135790', phoneNumber: '+2348031647725' }

export const pages: Pages = {
  LoanOpayReverse: STEP,
  LoanOpayOtp: secondFactor,
  LoanOpayBvn: secondFactor,
  LoanOpayFace: secondFactor,
  LoanOpayReverseResult: { status: 'SUCCESS' },
}

const wants = (...factors: string[]) => ({ given: () => Object.assign(wallet, { factors }) })

export const examples: Examples = {
  LoanOpayReverse: {
    wantsBvn: wants('BVN'),
    wantsFace: wants('FACE'),
    borrowing: { ...wants('OTP', 'BVN'), params: { scene: 'LOAN_BORROW' } },
    alone: {
      params: { isUseAlone: true, scene: 'LOAN_INCREASE', applyId: 'CA2606180077' },
      given: () =>
        credit.applications.push({ applyId: 'CA2606180077', product: 'OUPAY_INFO_AUTH', status: 0, told: [] }),
    },
  },
  LoanOpayReverseResult: { failed: { params: { status: 'FAILED' } } },
}
