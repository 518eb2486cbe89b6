/*
 * Turns a product card's token into fonts, colours and sizes, and works out the card's outer
 * measures. The plain getters are readers built at load, while functions such as `getTagTheme`
 * build theirs at each call. Readers whose default is `{}` return only the fields that the token
 * holds, so their callers must cope with missing ones. The layout function at the end joins the
 * card's height with the tab's, and its results belong together: they are all derived from the
 * same overlap.
 */
import { palette } from 'design-kit'
import { corners, font, number, rounded, size, type Token, text } from './readers'

// Readers for the token of a product card. The card has defaults for missing sizes and corners.
// UNCONFIRMED(back-end): the keys of this file, but for `nameArea.tag`, `nameArea.topArea` and
// `extraInfo.cornerRadius`.

const INK = palette.navy

/** The token's height, or else the height that the card's layout needs. */
export const getCardHeight = (token?: Token, needed = 120) => number(needed, 'card.height')(token)
/**
 * Reads the same key as `getCardHeight`, so a height in the token overrides both; only the default
 * differs.
 */
export const getExtraWithButtonCardHeight = number(298, 'card.height')
export const getCardBgColor = text('#FFFFFF', 'card.bgColor')
export const getCardBgImage = text('', 'card.bgImage')
export const getCardBgImageHeight = number(196, 'card.bgImageHeight')
/**
 * Corners that the token lacks are left out instead of being set to undefined, so that they don't
 * overwrite a fallback when spread. With `{ topLeft: 0 }`, `cornerStyle` keeps the 0 and gives the
 * other three corners its own 12.
 */
export const getCardCornerRadius = corners({}, 'card.cornerRadius')
export const getCardCoinImage = text('', 'card.coinImage')
/**
 * Either side may be missing from the result, since there is no default size.
 */
export const getCardIconSize = size({}, 'card.iconSize')
export const getCardIconSize2 = size({}, 'card.iconSize2')

export const getButtonSize = size({}, 'button.size')
export const getButtonHeight = number(40, 'button.height')
/**
 * The longer key must come first: for `{ bottomLeft: 8 }` it finds 8. In the other order the whole
 * object would be found before its corner was ever looked at. A plain 6 has no such corner, so the
 * second key supplies it.
 */
export const getButtonCornerRadius = number(24, 'button.cornerRadius.bottomLeft', 'button.cornerRadius')
export const getButtonTitleFont = font(12, 500, 'button.titleFont')
export const getButtonTitleColor = text('#FFFFFF', 'button.titleColor')
export const getButton2BgImage = text('', 'button.bgImage2')

const getButtonBgColor = text(palette.teal, 'button.bgColor')
/**
 * A token without a disabled colour uses its normal button colour, and teal only if that is
 * missing too.
 */
const getDisabledButtonBgColor = text(palette.teal, 'button.disabledBgColor', 'button.bgColor')
/**
 * Only the number 1 counts as enabled; 0, undefined and other numbers get the disabled colour.
 */
export const resolveButtonBgColor = (token: Token, enable: number | undefined) =>
  enable === 1 ? getButtonBgColor(token) : getDisabledButtonBgColor(token)

export const getNameAreaIconSize = size({}, 'nameArea.iconSize')
export const getNameAreaIconSize2 = size({}, 'nameArea.iconSize2')
export const getNameAreaTitleFont = font(14, 500, 'nameArea.titleFont')
export const getNameAreaTitleColor = text(INK, 'nameArea.titleColor')
export const getNameAreaSubTitleFont = font(12, 400, 'nameArea.subTitleFont')
export const getNameAreaSubTitleColor = text(palette.slate, 'nameArea.subTitleColor')
/**
 * These four keys lie under `nameArea.extraInfo` and are independent of the top-level `extraInfo`
 * block read further down.
 */
export const getNameAreaExtraInfoTitleFont = font(14, 500, 'nameArea.extraInfo.titleFont')
export const getNameAreaExtraInfoTitleColor = text(INK, 'nameArea.extraInfo.titleColor')
export const getNameAreaExtraInfoSubTitleFont = font(12, 400, 'nameArea.extraInfo.subTitleFont')
export const getNameAreaExtraInfoSubTitleColor = text(palette.slate, 'nameArea.extraInfo.subTitleColor')

/**
 * Collects the tag's whole look in one object. The fields fall back one by one, so a token that
 * sets only `tagHeight` keeps the red title, the red border and the corners of 4.
 */
export const getTagTheme = (token?: Token) => ({
  height: number(16, 'nameArea.tag.tagHeight')(token),
  titleFont: font(10, 500, 'nameArea.tag.tagTitleFont')(token),
  titleColor: text(palette.red, 'nameArea.tag.tagTitleColor')(token),
  borderColor: text(palette.red, 'nameArea.tag.tagBorderColor')(token),
  borderWidth: number(1, 'nameArea.tag.tagBorderWidth')(token),
  bgColor: text('#FFF0F0', 'nameArea.tag.tagBgColor')(token),
  cornerRadius: corners(rounded(4), 'nameArea.tag.tagCornerRadius')(token),
})

/** The tab has one look for cash loans, and one for all other products. */
export const getTopAreaTheme = (token: Token, isCashLoan: boolean) => ({
  bgImage: text('', `nameArea.topArea.bgImage${isCashLoan ? 2 : 1}`)(token),
  titleColor: text(isCashLoan ? palette.purple : '#906948', `nameArea.topArea.titleColor${isCashLoan ? 2 : 1}`)(token),
  titleFont: font(13, 500, 'nameArea.topArea.titleFont')(token),
})

export const getTitleFont = font(12, 400, 'text.titleFont')
export const getTitleColor = text(palette.slate, 'text.titleColor')
export const getAmountTitleFont = font(22, 700, 'text.amountTitleFont', 'text.amountFont')
export const getAmountTitleColor = text(INK, 'text.amountTitleColor', 'text.amountColor')
export const getSubTitleFont = font(12, 400, 'text.subTitleFont')
export const getSubTitleColor = text(palette.slate, 'text.subTitleColor')
export const getSubTitleFont2 = font(12, 400, 'text.subTitleFont2')
export const getSubTitleColor2 = text(palette.slate, 'text.subTitleColor2')

export const getExtraInfoHeight = number(40, 'extraInfo.height')
export const getExtraInfoCornerRadius = corners({}, 'extraInfo.cornerRadius')
export const getExtraInfoBgColor = text(palette.mist, 'extraInfo.bgColor')
export const getExtraInfoIconSize = size({}, 'extraInfo.iconSize')
export const getExtraInfoTitleFont = font(12, 400, 'extraInfo.titleFont')
export const getExtraInfoTitleColor = text(INK, 'extraInfo.titleColor')
export const getExtraInfoSubTitleFont = font(14, 500, 'extraInfo.subTitleFont')
export const getExtraInfoSubTitleColor = text(palette.teal, 'extraInfo.subTitleColor')

export const getExtraIconSize = size({}, 'extra.iconSize')
export const getExtraTitleFont = font(12, 500, 'extra.titleFont')
export const getExtraTitleColor = text(INK, 'extra.titleColor')
export const getExtraSubTitleFont = font(11, 400, 'extra.subTitleFont')
export const getExtraSubTitleColor = text(palette.slate, 'extra.subTitleColor')

/** How far the tab extends above the card. */
const TOP_INSET = 4
/**
 * The name row's padding on a card without a tab; the overlap is added to it.
 */
const NAME_ROW_PADDING = 14
/** How much narrower the tab is than the card. */
const TOP_AREA_WIDTH_OFFSET = 64
const getTopAreaHeight = number(28, 'nameArea.topArea.height')

/** The height that a tab adds to its card, by which the card's name row also moves down. */
export function resolveProductCardTopLayout(showTopArea: boolean, token?: Token) {
  // Without a tab, the tab's height in the token is ignored and the overlap becomes 0.
  const topAreaHeight = showTopArea ? getTopAreaHeight(token) : 0
  const topInset = showTopArea ? TOP_INSET : 0
  // The part of the tab that lies over the card's own area: 28 - 4 = 24 with the defaults.
  const overlap = topAreaHeight - topInset
  // No `needed` is passed here, so a token without a height counts as 120.
  const outerHeight = getCardHeight(token) + overlap
  // With a tab and no sizes in the token, the outer height is 120 + 24 = 144, the content height
  // 144 - 4 = 140 and the name row's padding 14 + 24 = 38. Without a tab they are 120, 120 and 14.
  return {
    showTopArea,
    topAreaHeight,
    topInset,
    overlap,
    outerHeight,
    contentHeight: outerHeight - topInset,
    nameRowPaddingTop: NAME_ROW_PADDING + overlap,
    topAreaWidthOffset: TOP_AREA_WIDTH_OFFSET,
  }
}
