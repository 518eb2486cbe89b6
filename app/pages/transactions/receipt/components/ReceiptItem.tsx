/*
 * Chooses the component that draws an item, first by the item's type and then, for titles and
 * rows, by its style. An unknown combination is left out without an error, yet the page still
 * counts the item when it places the lines between groups.
 */
import {
  type BillDetailItem,
  COMPONENT_LOGO,
  COMPONENT_TIPS,
  COMPONENT_WORD_AMOUNT,
  COMPONENT_WORD_LEFT_RIGHT,
  COMPONENT_WORD_TITLE,
  STYLE_COMMON,
  STYLE_MONEY,
  STYLE_PHONE,
  STYLE_TIME,
} from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import {
  ReceiptLogoItem,
  ReceiptWordAmountItem,
  ReceiptWordLeftRightAmountItem,
  ReceiptWordLeftRightCommonItem,
  ReceiptWordLeftRightPhoneItem,
  ReceiptWordLeftRightTimeItem,
  ReceiptWordTimeItem,
  ReceiptWordTipsItem,
  ReceiptWordTitleItem,
} from './ReceiptItems'

/** One item of a receipt. Renders nothing for a type that a receipt does not have. */
export function ReceiptItem({ item }: { item: BillDetailItem }) {
  switch (item.component) {
    case COMPONENT_LOGO:
      return <ReceiptLogoItem item={item} />
    case COMPONENT_WORD_TITLE:
      // A title in the time style becomes the small assisting text and one in the common style a
      // heading. Any other style, such as money, draws nothing.
      if (item.style === STYLE_TIME) return <ReceiptWordTimeItem item={item} />
      return item.style === STYLE_COMMON ? <ReceiptWordTitleItem item={item} /> : null
    case COMPONENT_WORD_AMOUNT:
      return <ReceiptWordAmountItem item={item} />
    case COMPONENT_WORD_LEFT_RIGHT:
      return <LeftRightItem item={item} />
    case COMPONENT_TIPS:
      return <ReceiptWordTipsItem item={item} />
    default:
      return null
  }
}

/**
 * A row without a style, or with one that is not listed here, such as "1_Line", draws nothing.
 */
function LeftRightItem({ item }: { item: BillDetailItem }) {
  switch (item.style) {
    case STYLE_COMMON:
      return <ReceiptWordLeftRightCommonItem item={item} style={styles.row} />
    case STYLE_TIME:
      return <ReceiptWordLeftRightTimeItem item={item} style={styles.row} />
    case STYLE_PHONE:
      return <ReceiptWordLeftRightPhoneItem item={item} style={styles.row} />
    case STYLE_MONEY:
      return <ReceiptWordLeftRightAmountItem item={item} style={styles.row} />
    default:
      return null
  }
}

/**
 * The padding is handed down from here, so that the four kinds of rows line up.
 */
const styles = AdaptStyleSheet.create({ row: { paddingVertical: 6, paddingHorizontal: 16 } })
