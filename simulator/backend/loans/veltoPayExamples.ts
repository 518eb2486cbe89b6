/*
 * Defines the parameters and example states of the VeltoPay screens. Each given fills the loan
 * book through cardHolders, and the repayment results also place an order and give it an outcome.
 * Several fixed ids in the parameters match records that twoBills creates, so they must change
 * along with it.
 */
import { ACCOUNT_TYPE } from 'app/constants'
import type { Examples, Pages } from '..'
import { checkedOut, placeRepayOrder } from './repayOrders'
import { feeRatioList } from './veltoPay'
import { cardHolders } from './veltoPayAccount'

const holder = { default: { given: cardHolders.twoBills } }
const owesNothing = { given: cardHolders.owesNothing }
const overdue = { given: cardHolders.overdue }

/**
 * The bills are created first, so that the order has debts to repay.
 */
const repaid = (outcome: Parameters<typeof checkedOut>[1]) => ({
  given() {
    cardHolders.twoBills()
    checkedOut(placeRepayOrder({ accountType: ACCOUNT_TYPE.KOVALO_CARD, amount: 2_000_000 }), outcome)
  },
})

/** The bill of `twoBills` that is due next. */
const BILL = { billId: '7002' }

export const pages: Pages = {
  CostDesc: { feeRatioList },
  KovaloCardMultiTerms: { billedFlag: true },
  KovaloCardBillDetails: { ...BILL, cardNo: '6213256621090418' },
  KovaloCardRepayment: BILL,
  KovaloCardOrderDetails: { orderId: 'VP2620001' },
  KovaloCardRepaymentHome: { billId: 0, billedFlag: false },
  KovaloCardRepaymentResult: { orderNo: 'RP260000073001' },
  KovaloCardRepaymentDetails: { payId: 'RP250000000012' },
}

/**
 * Order ids hold the bill's position and the purchase's position. VP2620003 is the third purchase
 * of the second bill, whose amount of -320,000 makes it the refunded one.
 */
export const examples: Examples = {
  LoanKovaloCard: { ...holder, overdue, frozen: { given: cardHolders.frozen }, owesNothing },
  KovaloCardBillRecords: { ...holder, empty: owesNothing },
  KovaloCardMultiTerms: { default: overdue },
  KovaloCardBillDetails: { ...holder, manyOrders: { ...holder.default, params: { billId: '7003' } } },
  KovaloCardRepayment: { default: overdue },
  KovaloCardOrderDetails: { ...holder, refunded: { ...holder.default, params: { orderId: 'VP2620003' } } },
  KovaloCardRepaymentHome: { ...holder, overdue, smallDebt: { given: cardHolders.smallDebt }, owesNothing },
  KovaloCardRepaymentResult: { default: repaid('paid'), failed: repaid('refused'), running: repaid('running') },
  KovaloCardRepaymentRecords: { ...holder, empty: owesNothing },
  KovaloCardRepaymentDetails: holder,
}
