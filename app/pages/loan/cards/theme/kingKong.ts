/*
 * Each getter here is a reader built once, at load: given a token, it tries its keys from left to
 * right, takes the first value that is not nil, and falls back on the default written beside it.
 * The token itself comes out of a list, where the entry with the style 'normal' goes before the
 * first entry.
 */
import { palette } from 'design-kit'
import type { CardThemeToken } from '../../shared/homeModel'
import { corners, findThemeToken, font, number, rounded, size, text } from './readers'

// Readers for the token of the two large entries.

export const resolveKingKongThemeToken = (tokens?: readonly CardThemeToken[]) =>
  findThemeToken(tokens, 'normal') ?? tokens?.[0]

export const getKingKongCardHeight = number(152, 'card.height')
export const getKingKongCardBgColor = text('#FFFFFF', 'card.bgColor')
export const getKingKongCardBgImage = text('', 'card.bgImage', 'card.cardBgImage')
export const getKingKongCardCornerRadius = corners(rounded(12), 'card.cornerRadius')
export const getKingKongCardIconSize = size({ width: 79, height: 52 }, 'card.iconSize')

export const getKingKongTitleFont = font(16, 500, 'text.titleFont')
export const getKingKongTitleColor = text(palette.navy, 'text.titleColor')
export const getKingKongSubTitleFont = font(12, 400, 'text.subTitleFont')
export const getKingKongSubTitleColor = text(palette.slate, 'text.subTitleColor')

export const getKingKongButtonBgColor = text(palette.purple, 'button.bgColor', 'button.buttonBgColor')
export const getKingKongButtonCornerRadius = corners(rounded(12), 'button.cornerRadius')
/**
 * One key is chosen for the whole size: a `button.size` with only a width hides
 * `button.buttonSize`, and the height is then 24.
 */
export const getKingKongButtonSize = size({ width: 52, height: 24 }, 'button.size', 'button.buttonSize')
export const getKingKongButtonTitleColor = text('#FFFFFF', 'button.titleColor', 'button.buttonTitleColor')
export const getKingKongButtonTitleFont = font(12, 500, 'button.titleFont', 'button.buttonTitleFont')
