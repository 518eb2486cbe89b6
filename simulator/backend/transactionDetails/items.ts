/*
 * Small builders for the parts of a transaction page, which the records and the page layouts
 * combine. Most return a whole item; others return a fragment with an extra function or a popup,
 * to be passed as the last argument of a row. Fragments of the two kinds can be spread together,
 * as the fees of a transfer do.
 */
import {
  ADDITIONAL_FUNC_COPY,
  ADDITIONAL_FUNC_CROSSED_PRICE,
  ADDITIONAL_FUNC_JUMP,
  ADDITIONAL_FUNC_SUB_VALUE,
  type BillDetailItem,
  COMPONENT_BUTTON,
  COMPONENT_CRM,
  COMPONENT_WORD_LEFT_RIGHT,
  COMPONENT_WORD_TOKEN,
  type DetailColor,
  type DetailJumpUrl,
  PROMPT_POPUP,
  PROMPT_POPUP_LEFT_RIGHT,
  STYLE_COMMON,
  STYLE_MONEY,
  STYLE_PHONE,
  STYLE_TIME,
} from 'app/components'
import { staticFile } from 'app/constants'

/** Short functions that create the items of a transaction. */

export const GREEN: DetailColor = { fontColor: '#1BC286', darkFontColor: '#24CC90' }
export const ORANGE: DetailColor = { fontColor: '#E07B00', darkFontColor: '#FFA733' }
export const RED: DetailColor = { fontColor: '#FE5455', darkFontColor: '#FF6B6C' }
const BUTTON: DetailColor = { backFontColor: '#F0ECFC', darkBackFontColor: '#332161', darkFontColor: '#C9B8FF' }

/**
 * Fixes the style and returns the function that makes rows of it. `more` is spread last, so it can
 * also replace the name or value.
 */
const styled =
  (style: string) =>
  (name: string, value: string, more: Partial<BillDetailItem> = {}): BillDetailItem => ({
    component: COMPONENT_WORD_LEFT_RIGHT,
    style,
    name: { content: name },
    value: { content: value },
    ...more,
  })

export const row = styled(STYLE_COMMON)
export const money = styled(STYLE_MONEY)
export const phone = styled(STYLE_PHONE)
/** The time is written in Nigeria's time zone: "2026-06-18T14:05:12". */
export const instant = (when: string) => Date.parse(`${when}+01:00`)
/**
 * Passes milliseconds as text: 14:05:12 in Nigeria is 13:05:12 UTC.
 */
export const time = (name: string, when: string) => styled(STYLE_TIME)(name, String(instant(when)))

/**
 * This and the next three helpers fill the same `additionalFunc` key. A row can hold one of them;
 * of two spread together, the later wins.
 */
export const copies = { additionalFunc: { func: ADDITIONAL_FUNC_COPY } }
export const opens = (jumpUrl: DetailJumpUrl) => ({ additionalFunc: { func: ADDITIONAL_FUNC_JUMP, jumpUrl } })
export const below = (content: string) => ({
  additionalFunc: { func: ADDITIONAL_FUNC_SUB_VALUE, subValue: { content } },
})
export const insteadOf = (price: string) => ({
  additionalFunc: { func: ADDITIONAL_FUNC_CROSSED_PRICE, crossedPrice: { content: price } },
})

export const explained = (title: string, content: string) => ({
  prompt: { promptMethod: PROMPT_POPUP, popup: { title: { content: title }, content: { content } } },
})
/**
 * The popup lists the parts in the order they are written in the object.
 */
export const itemised = (title: string, parts: Record<string, string>) => ({
  prompt: {
    promptMethod: PROMPT_POPUP_LEFT_RIGHT,
    popupLeftRight: {
      title: { content: title },
      content: Object.entries(parts).map(([name, value]) => ({ name: { content: name }, value: { content: value } })),
    },
  },
})

/**
 * Has a `title` where rows have a `name`, and receipts leave it out for that reason.
 */
export const token = (title: string, content: string): BillDetailItem => ({
  component: COMPONENT_WORD_TOKEN,
  title: { content: title },
  content: { content },
  ...copies,
})

/** A link to a screen of the layer, in its own container. */
export const screen = (name: string, params: Record<string, string>): DetailJumpUrl => {
  // URLSearchParams escapes the values, so a parameter may contain & or spaces. Both platforms get
  // the same link, and only Android's has the scheme in front.
  const link = `coreImpl/rn_host?${new URLSearchParams({ rn_module_name: name, ...params })}`
  return { iosUrl: link, androidUrl: `arouter://${link}` }
}

const icon = (name: string) => staticFile(`icons/${name}.png?ink=8A5CFF`)

/**
 * Entries keep their order, and the second element of each is a picture name, not a URL.
 */
export const services = (...entries: [name: string, icon: string, url: string][]): BillDetailItem => ({
  component: COMPONENT_CRM,
  title: { content: 'Need help with this payment?' },
  crmInfo: entries.map(([name, picture, url]) => ({ name: { content: name }, iconUrl: icon(picture), url })),
})

export const button = (name: string, picture: string, jump: DetailJumpUrl): BillDetailItem => ({
  component: COMPONENT_BUTTON,
  name: { content: name, fontColor: BUTTON },
  iconUrl: icon(picture),
  jump,
})
