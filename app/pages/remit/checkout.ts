/*
 * Sorts the rows of an order by their `functionType`. CASHIER_ONLY rows are held back until the
 * checkout, CASHIER_AND_PREORDER rows show both before and in it, and the others never reach it.
 * Rows without a key or a value are also left out of the checkout.
 */
import { type CashierLine, CashierShowExtra } from 'app/bridge/cashier'
import { CROSS_BORDER_ITEM_FUNCTION_TYPE } from './constants'
import { normalizeCrossBorderItemList } from './model'
import type { OrderItem, OrderItems } from './service'

const { CASHIER_AND_PREORDER, CASHIER_ONLY } = CROSS_BORDER_ITEM_FUNCTION_TYPE

/** Whether a row shows before the checkout opens. */
export const isPreOrderVisibleItem = ({ functionType }: OrderItem) => functionType !== CASHIER_ONLY

/** The rows for the checkout, besides the amount. */
export const buildCashierExtras = (firstItems?: OrderItems, secondItems?: OrderItems): CashierLine[] =>
  [firstItems, secondItems]
    .flatMap(items => normalizeCrossBorderItemList(items))
    .flatMap(({ contentKey, contentValue, functionType }) =>
      contentKey && contentValue && (functionType === CASHIER_AND_PREORDER || functionType === CASHIER_ONLY)
        ? [CashierShowExtra(contentKey, contentValue)]
        : [],
    )
