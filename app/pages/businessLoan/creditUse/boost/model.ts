/*
 * Turns untyped server values into the button, banner and requirement data of the boost pages, and
 * picks their colours. The readers take one record through readFirstRecord and pass its strings
 * through filledText, with defaults from the caller where a text must not be missing. A banner
 * without a text becomes undefined, while a button or a requirement list still comes back as an
 * object. Banner colours from the server win over those of the palette.
 */
import type { Theme } from 'design-kit'
import { filledText, listOf, readFirstRecord, trimStr } from '../readers'

// Parsers that the boosts by guarantor and by bank statement share.

export function readSubStatus(value: unknown) {
  // Text is cut to its leading whole number, so "12" gives 12 and "abc" gives undefined. A value
  // that is already a number passes through unchanged, even a fraction.
  const status = typeof value === 'string' ? Number.parseInt(value, 10) : value
  return typeof status === 'number' && !Number.isNaN(status) ? status : undefined
}

export function readMainButton(value: unknown, defaultText: string, isClickable: (value: unknown) => boolean) {
  const { text, clickable, iconUrl, jumpUrl } = readFirstRecord(value)
  return {
    text: filledText(text) ?? defaultText,
    clickable: isClickable(clickable),
    iconUrl: filledText(iconUrl),
    jumpUrl: filledText(jumpUrl),
  }
}

export interface BoostBannerRecord {
  text: string
  iconUrl?: string
  color?: string
  textColor?: string
}

/** Undefined without a text. `more` reads the fields that only one of the pages has. */
export function readBanner<More>(
  value: unknown,
  more: (banner: Record<string, unknown>) => More,
): (BoostBannerRecord & More) | undefined {
  const banner = readFirstRecord(value)
  const text = filledText(banner.text)
  if (!text) return
  // The result of `more` is spread last, so a field it returns replaces a shared one of the same
  // name.
  return {
    text,
    iconUrl: filledText(banner.iconUrl),
    color: filledText(banner.color),
    textColor: filledText(banner.textColor),
    ...more(banner),
  }
}

export function readRequirements(value: unknown, defaultTitle: string) {
  // Entries that trimStr leaves empty are dropped, so the list may be empty but is never missing.
  const { title, items } = readFirstRecord(value)
  return {
    title: filledText(title) ?? defaultTitle,
    items: listOf(items as unknown[])
      .map(trimStr)
      .filter(Boolean),
  }
}

/** Splits "1. Period: the last six months" into its three parts. A colon in a time or a link does not end the title. */
export function splitRequirement(entry: string) {
  // Each part is optional, so any string matches. The example gives "1.", "Period:" and " the last
  // six months", whose leading space stays in `rest`. "Open 9:30" has no title, because no space
  // follows the colon. A marker needs a space after it, so "1.5%" keeps its number in `rest`.
  const [, marker, title, rest = ''] =
    entry.match(/^(?:(\d{1,2}[.)]|[-•·*])\s+)?([^:]{1,40}:(?=\s|$))?([\s\S]*)$/) ?? []
  return { marker, title, rest }
}

export const boostPalette = ({ colors }: Pick<Theme, 'colors'>, isDark: boolean) => ({
  pageBg: colors.colorBackgroundGray,
  card: colors.colorBackgroundWhite,
  textMain: colors.colorTextMain,
  textSecondary: colors.colorTextAssist,
  primary: colors.colorPrimary,
  btnDisabledBg: colors.colorPrimaryDisabled,
  btnText: colors.colorTextWhite,
  bannerSuccessBg: isDark ? '#1A3D32' : '#E3F8F0',
  bannerSuccessFg: isDark ? '#52E8C8' : '#0B8A5D',
  cardBorder: isDark ? 'rgba(255, 255, 255, 0.1)' : 'rgba(32, 32, 46, 0.06)',
})

export type BoostPalette = ReturnType<typeof boostPalette>

/** The server may omit the "#". */
const colorOf = (value?: string) =>
  filledText(value)?.replace(/^#?([\da-f]{6})$/i, (_, digits) => `#${digits.toUpperCase()}`)

/**
 * "1a3d32" becomes "#1A3D32". A value that is not six hex digits, such as "red", is passed on as
 * it is.
 */
export const resolveOrderEntryBannerColors = (
  entry: Pick<BoostBannerRecord, 'color' | 'textColor'>,
  palette: Pick<BoostPalette, 'bannerSuccessBg' | 'bannerSuccessFg'>,
) => ({ bg: colorOf(entry.color) ?? palette.bannerSuccessBg, fg: colorOf(entry.textColor) ?? palette.bannerSuccessFg })
