/*
 * Holds the defaults and keys for one card's top line, frame, button, texts and tag. The getters
 * take the token and share no state, so they can be called in any order. The font helpers are
 * passed on from the readers, which lets a card import its styling from here alone.
 */
import { palette } from 'design-kit'
import { corners, font, number, rounded, type Size, size, type Token, text } from './readers'

// Readers for the token of the card of outstanding debts.

export { fontWeightStyle, textStyleFromFont, themeFontSize } from './readers'

export const getTopLineHeight = number(5, 'topLine.height')
export const getTopLineColor = text(palette.teal, 'topLine.color')

export const getCardBgColor = text('#FFFFFF', 'card.bgColor')
export const getCardBgImage = text('', 'card.bgImage')
/**
 * The default has square corners at the top and a radius of 12 at the bottom; a token may replace
 * single corners.
 */
export const getCardCornerRadius = corners(rounded(0, 12), 'card.cornerRadius')

export const getButtonBgColor = text(palette.teal, 'button.bgColor')
export const getButtonCornerRadius = corners(rounded(12), 'button.cornerRadius')
/**
 * Width and height are read apart because the height may stand in two places. With a
 * `button.height` of '30' and a `button.size.height` of 20, the result is 62 by 30.
 */
export const getButtonSize = (token?: Token): Size => ({
  width: number(62, 'button.size.width')(token),
  height: number(24, 'button.height', 'button.size.height')(token),
})
export const getButtonTitleColor = text('#FFFFFF', 'button.titleColor')
export const getButtonTitleFont = font(12, 500, 'button.titleFont')

export const getTitleColor = text(palette.navy, 'text.titleColor')
export const getTitleFont = font(12, 400, 'text.titleFont')
export const getAmountColor = text(palette.navy, 'text.amountTitleColor', 'text.amountColor')
export const getAmountFont = font(20, 700, 'text.amountTitleFont', 'text.amountFont')
export const getSubTitleColor = text(palette.teal, 'text.subTitleColor')
export const getSubTitleColor2 = text(palette.slate, 'text.subTitleColor2')
export const getSubTitleFont = font(12, 500, 'text.subTitleFont')
export const getSubTitleFont2 = font(12, 400, 'text.subTitleFont2')

export const getTagBgImage = text('', 'tag.bgImage')
export const getTagIconSize = size({ width: 12, height: 12 }, 'tag.iconSize')
export const getTagTitleColor = text('#FFFFFF', 'tag.titleColor')
export const getTagTitleFont = font(10, 400, 'tag.titleFont')
