import { isInRange } from './amounts'
import { isUnavailable } from './billers'
import type { AmountRange, BettingBiller, BettingHome, BettingOrderRequest, BettingPaymentItem } from './service'

/** The limit of a deposit if there is no other: ₦100,000,000. */
const MAX_AMOUNT = 10_000_000_000

export const limitsOf = (range?: AmountRange): Required<AmountRange> => ({
  minAmount: range?.minAmount || 0,
  maxAmount: range?.maxAmount || MAX_AMOUNT,
})

export interface DepositForm {
  biller: BettingBiller | null
  billerError: string
  /** The accounts of the site that can get the deposit. */
  items: BettingPaymentItem[]
  item: BettingPaymentItem | null
  /** The account that the user typed, or that came with the site. Until then the back-end's known account is used. */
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

/** Sites without an id are never equal. */
export const isSameSite = (one: BettingBiller | null, other: BettingBiller | null) =>
  !!one?.billerId && one.billerId === other?.billerId

const errorOf = (biller: BettingBiller) =>
  isUnavailable(biller) ? 'This site takes no deposits at the moment. Please choose another one.' : ''

/** Selects another site. Only the amount is kept. */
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

/** The back-end's initial site and values. Does not overwrite what the user has already typed. */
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

/** The errors that prevent the payment; an empty text means no error. */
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
