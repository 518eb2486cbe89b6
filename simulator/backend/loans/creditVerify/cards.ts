/*
 * Simulates adding a bank card to a loan application, from the list of banks to the payment that
 * verifies the card. The shared outcome decides where the attempt ends: at the count of cards, at
 * the payment, or with the card bound. The card number matters only for recognising the bank.
 */
import { banks } from '../../../host/ready'
import type { Examples, Pages } from '../..'
import { fail, ok, post, remember } from '../../reply'
import { step } from '../creditSteps'

/** Binding a card. No bank has a number that ends in 0000. Every other number belongs to the requested bank. */
export const binding = remember(() => ({ outcome: 'verify' as 'verify' | 'bound' | 'refused' | 'tooManyCards' }))

/**
 * Built once and returned by both requests that look at a card number.
 */
const UNKNOWN_CARD = fail('CFRONT_600011', 'We do not recognise this card number')

/**
 * The third bank in the list is unavailable. A lookup by number alone has no requested bank, so it
 * answers with the first one. In the payment, 'verify' sets flag and payStatus '2' to ask for an
 * OTP, while 'bound' gives '1' without the flag.
 */
export const handlers = [
  post('/api/cfront/bankCard/supportedBanks', () => ok(banks.map((bank, at) => ({ ...bank, available: at !== 2 })))),
  post<{ bankCardNo: string; bankCode: string }>('/api/cfront/bankCard/bankCardCheck', ({ body }) =>
    body.bankCardNo?.endsWith('0000') ? UNKNOWN_CARD : ok({ bankCode: body.bankCode }),
  ),
  post<{ bankCardNo: string }>('/api/cfront/bankCard/getBankInfoByCardNoV2', ({ body }) =>
    body.bankCardNo?.endsWith('0000') ? UNKNOWN_CARD : ok({ ...banks[0], countryCode: 'NG' }),
  ),
  post('/api/cfront/bankCard/checkCardBindNum', () =>
    binding.outcome === 'tooManyCards' ? fail('CFRONT_600020', 'You cannot bind more than 5 cards') : ok(),
  ),
  post('/api/cfront/payment/payByOrderNo', () =>
    binding.outcome === 'refused'
      ? fail('CFRONT_700010', 'Your bank has declined this card. Please use another one.')
      : ok({
          ...{ flag: binding.outcome === 'verify', payStatus: binding.outcome === 'verify' ? '2' : '1' },
          ...{
            payId: 'PAY260618001',
            subPayId: 'SUB260618001',
            verifyMethod: 'OTP',
            payRouteId: 12,
            bankAmount: '0',
            coupon: null,
          },
          businessData: JSON.stringify({ orderId: 'BC260618001' }),
          orderData: JSON.stringify({ payFee: 0 }),
        }),
  ),
]

/**
 * Step 28 is not in the route list of credit.ts, so the page gets its parameters here.
 */
export const pages: Pages = { LoanRouterBankCard: step(28, '/credit_score/bank_card') }

const endsAs = (outcome: typeof binding.outcome) => ({ given: () => Object.assign(binding, { outcome }) })
/**
 * There is no entry for 'verify' because it is the starting value.
 */
const outcomes = { boundAtOnce: endsAs('bound'), refused: endsAs('refused'), tooManyCards: endsAs('tooManyCards') }

export const examples: Examples = { LoanRouterBankCard: outcomes, LoanCardAccountMix: outcomes }
