import { isInRange } from './amounts'
import { isUnavailable } from './billers'
import type { AmountRange, BettingBiller, BettingHome, BettingOrderRequest, BettingPaymentItem } from './service'

/** Where nothing else limits a deposit: ₦100,000,000. */
const MAX_AMOUNT = 10_000_000_000

export const limitsOf = (range?: AmountRange): Required<AmountRange> => ({
  minAmount: range?.minAmount || 0,
  maxAmount: range?.maxAmount || MAX_AMOUNT,
})

export interface DepositForm {
  biller: BettingBiller | null
  billerError: string
  /** What a deposit to the site can go to. */
  items: BettingPaymentItem[]
  item: BettingPaymentItem | null
  /** As it was typed, or given with the site. Until then the account that the back-end knows of counts. */
  userId?: string
  userIdError: string
  /** Minor units, as text. */
  amount: string
  amountError: string
}

export const emptyForm: DepositForm = {
  biller: null,
  billerError: '',
  items: [],
  item: null,
  userIdError: '',
  amount: '',
  amountError: '',
}

/** Sites without an id are never the same. */
export const isSameSite = (one: BettingBiller | null, other: BettingBiller | null) =>
  !!one?.billerId && one.billerId === other?.billerId

const errorOf = (biller: BettingBiller) =>
  isUnavailable(biller) ? 'This site takes no deposits at the moment. Please choose another one.' : ''

/** Another site, with nothing left of the one before but the amount. */
export const chooseSite = (
  { amount }: DepositForm,
  biller: BettingBiller,
  items: BettingPaymentItem[],
  item: BettingPaymentItem | undefined,
): DepositForm => ({
  ...emptyForm,
  biller,
  billerError: errorOf(biller),
  items,
  item: item ?? null,
  userId: biller.customerId || undefined,
  amount,
})

/** The first site and its values, as the back-end proposes them. What the user has typed before they came stays. */
export function fillForm(form: DepositForm, home: BettingHome): DepositForm {
  const { defaultBiller: biller = null, defaultItem: item = null, businessAmount, customerId } = home
  const amount = [businessAmount, item?.amount].find(proposed => Number(proposed) > 0)
  return {
    ...form,
    biller,
    billerError: biller ? errorOf(biller) : '',
    item,
    userId: form.userId || customerId || undefined,
    userIdError: biller?.userIdTips ? '' : form.userIdError,
    amount: form.amount || String(amount ?? ''),
    amountError: biller?.amountTip ? '' : form.amountError,
  }
}

/** What keeps the form from being paid; empty texts where nothing does. */
export const checkForm = ({ biller, userId = '', amount }: DepositForm, limits: AmountRange) => ({
  billerError: biller ? errorOf(biller) : 'Please select a betting site',
  userIdError: userId.trim() ? '' : 'Please enter your User ID',
  amountError: Number(amount) > 0 && isInRange(amount, limits) ? '' : 'Please enter a valid amount',
})

export const orderOf = ({ biller, item, userId = '', amount }: DepositForm): BettingOrderRequest => ({
  billerId: biller?.billerId ?? '',
  billerName: biller?.billerName ?? '',
  paymentItemId: item?.paymentItemId ?? '',
  customerId: userId.trim(),
  businessAmount: Math.round(Number(amount)),
  verifyPhone: true,
})
