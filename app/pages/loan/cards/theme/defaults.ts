/*
 * Builds the built-in card tokens for light and dark from one table. For an appearance, tokensFor
 * takes the palette, makes a few partial looks from it and lists for each style the looks it
 * needs. Merging them over a common base gives one token per style, so a change to the base
 * reaches all styles that do not override it.
 */
import { staticFile } from 'app/constants'
import { palette } from 'design-kit'
import type { CardThemeToken, LoanHomeAppearance } from '../../shared/homeModel'

/**
 * Shared by both appearances, unlike `band`, which has a darker shade for the dark.
 */
const BRAND = palette.teal
const WHITE = '#FFFFFF'

/**
 * Both halves need the same keys, as tokensFor reads either one by the same names.
 */
const PALETTES = {
  light: {
    card: WHITE,
    tint: '#E6F5F4',
    panel: palette.mist,
    ink: palette.navy,
    grey: palette.slate,
    band: BRAND,
    warning: palette.orange,
    error: palette.red,
    errorGround: '#FFF0F0',
  },
  dark: {
    card: '#1E1E1E',
    tint: '#232E2D',
    panel: '#2A2A2E',
    ink: WHITE,
    grey: palette.grey,
    band: '#0B6B66',
    warning: '#E69500',
    error: '#FF6B6C',
    errorGround: '#4A1C1C',
  },
}

/**
 * Part of a token: the name of a section and some of its fields.
 */
type Sections = Record<string, object>

/**
 * Sets the weight as well: `font(30)` means 400, also over a look that was bolder.
 */
const font = (fontSize: number, fontWeight = 400) => ({ fontSize, fontWeight })
const size = (width: number, height: number) => ({ width, height })

/** Merges looks section by section; later ones win. */
function merged(...looks: Sections[]): Sections {
  // The merge goes one level deep. `named` adds icon sizes to `nameArea` and leaves its colours
  // alone, but a nested object such as `tag` or a font is replaced whole. Sections are copied into
  // new objects, so the shared looks stay unchanged.
  const result: Sections = {}
  for (const [name, section] of looks.flatMap(look => Object.entries(look)))
    result[name] = { ...result[name], ...section }
  return result
}

function tokensFor(appearance: LoanHomeAppearance): CardThemeToken[] {
  const { card, tint, panel, ink, grey, band, warning, error, errorGround } = PALETTES[appearance]
  // UNCONFIRMED(operations): the addresses of these pictures.
  const picture = (name: string) => staticFile(`loan/cards/${name}${appearance === 'dark' ? '-dark' : ''}.png`)

  // The base of every style. It sets no card height, so a card uses its own unless a look adds
  // one, as `normal` does.
  const plain = {
    card: { bgColor: card },
    button: { size: size(76, 28) },
    nameArea: {
      titleColor: ink,
      subTitleColor: grey,
      extraInfo: { titleColor: ink, subTitleColor: grey },
      tag: { tagTitleColor: error, tagBorderColor: error, tagBgColor: errorGround },
    },
    text: { titleColor: grey, amountTitleColor: ink, subTitleColor: grey, subTitleColor2: grey },
    extra: { titleColor: ink, subTitleColor: grey },
    extraInfo: { titleColor: ink, bgColor: panel },
  }
  // Keeps the ground colour of the base, which lies under the picture.
  const pictured = { card: { bgImage: picture('card-wave') } }
  const large = {
    text: { amountTitleFont: font(30) },
    button: { titleFont: font(14, 500), bgImage2: picture('gold-button') },
  }
  const greyed = { text: { amountTitleColor: grey } }
  // Both sizes are equal, so a card that reads the second one looks the same.
  const named = (width: number, height: number) => ({
    nameArea: { iconSize: size(width, height), iconSize2: size(width, height) },
  })
  // A band of 196 has room for the gift banner, which by default ends at 147 + 37 = 184. One of
  // 150 holds just the texts, which end at 131.
  const banded = (bgImageHeight: number) => ({
    // The band's own colour, so that its white texts can be read while the picture loads.
    card: { bgColor: band, bgImage: picture('band'), bgImageHeight, coinImage: picture('coin') },
    text: { titleColor: WHITE, titleFont: font(14), amountTitleColor: WHITE, amountTitleFont: font(44) },
    button: { height: 48, titleFont: font(16, 500) },
  })
  // Changes the ground of the panel and keeps the title colour of the base.
  const withFacts = (ground: string) => ({ ...large, extraInfo: { bgColor: ground } })
  // One colour marks the line, the button and the sub-title; the amount stays in ink unless a
  // later look colours it, as for `delay`.
  const owed = (color: string) => ({
    topLine: { color },
    button: { bgColor: color },
    text: { titleColor: ink, subTitleColor: color },
  })

  // Order matters within a list: `buttonOnRightWithApply` ends with a button of 72 x 24, which
  // replaces the 76 x 28 of the base. An empty list gives the base alone.
  const styles: Record<string, Sections[]> = {
    buttonOnBottom: [large],
    buttonOnBottomWithFrozen: [large, greyed],
    buttonOnBottomV3: [large, pictured],
    expanded: [large],
    buttonOnRight: [],
    buttonOnRightWithFrozen: [greyed],
    buttonOnRightWithInfo: [pictured, { extra: { titleFont: font(10), titleColor: grey } }],
    buttonOnBottomWithApply: [pictured],
    buttonOnRightWithApply: [pictured, named(150, 36), { button: { size: size(72, 24) } }],
    simple: [pictured, named(104, 20)],
    simpleWithFrozen: [named(104, 20)],
    simpleWithButton: [],
    extraWithButton: [large, { button: { height: 44 } }],
    extraWithButtonV2: [banded(196)],
    extraWithButtonV3: [banded(150)],
    extraWithProcessing: [withFacts(panel)],
    extraWithDeclined: [withFacts(errorGround), greyed],
    extraWithAppointedDay: [large, { card: { bgColor: tint } }],
    extraWithAppointedDayV2: [banded(196)],
    extraWithAppointedDayV3: [banded(150)],
    titleWithProcessing: [named(140, 20), { extraInfo: { height: 32, iconSize: size(20, 20) } }],
    titleWithDeclined: [named(140, 20), { extraInfo: { height: 32, iconSize: size(20, 20) } }],

    // What is owed.
    currentSettled: [owed(BRAND), { text: { titleFont: font(14) } }],
    outDays: [owed(BRAND)],
    inDays: [owed(warning)],
    today: [owed(error)],
    delay: [owed(error), { text: { amountTitleColor: error } }],

    // The two large entries.
    normal: [{ card: { height: 132 }, text: { titleColor: ink }, button: { bgColor: BRAND, size: size(52, 24) } }],
  }
  // The key of the table becomes the token's `style`, by which it is matched to a product.
  return Object.entries(styles).map(([style, looks]) => ({ style, ...merged(plain, ...looks) }))
}

/** A token for every style of every card. The loan home uses them until the server has sent its own. */
export const DEFAULT_THEME_CONFIG = { light: tokensFor('light'), dark: tokensFor('dark') }
