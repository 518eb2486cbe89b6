/*
 * Turns a group of bill items into one card. drawItem picks an element by the item's component and
 * leaves the left-right rows to drawRow, which picks by the item's style. Taps go on to the
 * handlers in actions, apart from the phone row, which calls directly. DetailCard reads the theme
 * once and passes it down, because the other two are plain functions and not components with hooks
 * of their own.
 */
import { callSomeoneAction } from 'app/bridge/phone'
import {
  type BillDetailItem,
  Card,
  COMPONENT_CRM,
  COMPONENT_LOGO,
  COMPONENT_TIPS,
  COMPONENT_WORD_AMOUNT,
  COMPONENT_WORD_LEFT_RIGHT,
  COMPONENT_WORD_STATUS,
  COMPONENT_WORD_TITLE,
  COMPONENT_WORD_TOKEN,
  OrderWordLeftRightCommonItem,
  STYLE_COMMON,
  STYLE_MONEY,
  STYLE_PHONE,
  STYLE_TIME,
} from 'app/components'
import { AdaptStyleSheet, getPhoneNumberWithoutCountryCode, isFastClick } from 'app/utils'
import { type Theme, useTheme } from 'design-kit'
import { Fragment } from 'react'
import { handleAdditionalFuncMethod, handlePromptMethod, openLink } from '../actions'
import { OrderLogoItem, OrderTipsItem, OrderWordAmountItem, OrderWordStatusItem, OrderWordTitleItem } from './HeadItems'
import { OrderWordLeftRightAmountItem, OrderWordLeftRightPhoneItem, OrderWordLeftRightTimeItem } from './LeftRightItems'
import { OrderCrmItem } from './OrderCrmItem'
import { OrderTokenItem } from './OrderTokenItem'

/** A group of items. An item that renders nothing takes no room. */
export function DetailCard({ items }: { items: BillDetailItem[] }) {
  const theme = useTheme()
  // drawItem is called as a function rather than rendered, so its null can be seen here. For
  // [null, element] the card gets its padding, for [null, null] the style is false and the card
  // has none.
  const drawn = items.map(item => drawItem(item, theme))
  return (
    <Card padding="spacingNull" style={drawn.some(Boolean) && styles.filled}>
      {drawn.map((element, index) => (
        <Fragment key={index}>{element}</Fragment>
      ))}
    </Card>
  )
}

/** Null for a type that this version does not know. */
function drawItem(item: BillDetailItem, theme: Theme) {
  switch (item.component) {
    case COMPONENT_LOGO:
      return <OrderLogoItem item={item} />
    case COMPONENT_WORD_TITLE:
      return <OrderWordTitleItem item={item} />
    case COMPONENT_WORD_AMOUNT:
      return <OrderWordAmountItem item={item} />
    case COMPONENT_WORD_STATUS:
      return <OrderWordStatusItem item={item} />
    case COMPONENT_TIPS:
      return <OrderTipsItem item={item} />
    case COMPONENT_CRM:
      // The callback gets the tapped entry, not the item. openLink ignores an entry without a url.
      return <OrderCrmItem item={item} itemCallback={({ url }) => openLink(url)} />
    case COMPONENT_WORD_LEFT_RIGHT:
      return drawRow(item, theme)
    case COMPONENT_WORD_TOKEN:
      return <OrderTokenItem item={item} itemCallback={() => handleAdditionalFuncMethod(item)} style={styles.inset} />
    default:
      return null
  }
}

function drawRow(item: BillDetailItem, theme: Theme) {
  const actions = {
    itemCallback: () => handleAdditionalFuncMethod(item),
    promptCallback: () => handlePromptMethod(item.prompt, theme, theme.theme === 'dark'),
  }
  switch (item.style) {
    case STYLE_COMMON:
      return <OrderWordLeftRightCommonItem item={item} {...actions} style={styles.inset} />
    case STYLE_MONEY:
      return <OrderWordLeftRightAmountItem item={item} {...actions} style={styles.inset} />
    case STYLE_TIME:
      // The time row takes neither callback, as it has no tap and no prompt.
      return <OrderWordLeftRightTimeItem item={item} style={styles.inset} />
    case STYLE_PHONE: {
      // The number is the row's own value, so this tap does not depend on additionalFunc.
      const call = () => {
        if (!isFastClick()) callSomeoneAction(getPhoneNumberWithoutCountryCode(item.value?.content))
      }
      return <OrderWordLeftRightPhoneItem item={item} itemCallback={call} style={styles.inset} />
    }
    // Counts in DetailCard like an unknown component, so such a row brings no padding either.
    default:
      return null
  }
}

/**
 * Only rows and tokens get inset from here; the head items and the customer service links set
 * their own margins.
 */
const styles = AdaptStyleSheet.create({
  filled: { paddingTop: 4, paddingBottom: 16 },
  inset: { marginTop: 12, marginHorizontal: 16 },
})
