/*
 * Draws the bank cards and the signs around them as SVG strings. The part of the name before the
 * first hyphen picks the form: a card alone, the same card in a page header, a sign without ground
 * or a sign on a disc. The part after it picks the entry in CARDS or SIGNS. Names with another
 * first part are looked up whole in PICTURES, and undefined means that the path is not for this
 * module.
 */
import { CENTRED, coin, fitted, words } from './loans'

const PURPLE = '#6A35FF'

const CARDS: Record<string, [from: string, to: string, ink: string, mark: string, slogan: string]> = {
  purple: ['#8B5CFF', '#4B1FD1', '#FFF', 'Verve', 'Pay everywhere'],
  black: ['#3A3A44', '#0E0E14', '#E6C98F', 'Verve', 'Made to stand out'],
  blue: ['#3FA0FF', '#1652C9', '#FFF', 'Verve', 'Your everyday card'],
  afrigo: ['#22B57A', '#0A6B4A', '#FFF', 'Afrigo', 'Proudly Nigerian'],
  virtual: ['#FF9F7A', '#C64BD6', '#FFF', 'Virtual', 'Shop online today'],
}

/** Lines on a square of 24. */
const RING = 'M12 3a9 9 0 1 0 .01 0'
/**
 * These paths are stroked, not filled. Pieces as short as "v.1" show as dots because sign gives
 * the strokes round caps.
 */
const SIGNS: Record<string, string> = {
  lock: 'M5 10h14v11H5zM8 10V7a4 4 0 0 1 8 0v3m-4 4v3',
  gauge: 'M5 19a9 9 0 1 1 14 0zM12 14l4-5',
  sliders: 'M4 7h16M4 17h16M9 4v6m6 4v6',
  card: 'M3 5h18v14H3zM3 10h18M7 15h4',
  shop: 'M5 11v9h14v-9M3 11l2-7h14l2 7zM10 20v-5h4v5',
  truck: 'M2 6h12v11H2zM14 10h5l3 4v3h-8M7 17v3m11-3v3',
  bolt: 'M13 2L5 14h6l-1 8 9-12h-6z',
  coin: `${RING}M9 16V8l6 8V8m-8 4h10`,
  shield: 'M12 3l8 3v6c0 5-3.5 8-8 9-4.5-1-8-4-8-9V6z',
  question: `${RING}M9.5 9.5a2.5 2.5 0 1 1 2.5 2.5v2m0 3v.1`,
  information: `${RING}M12 11v6m0-9.5v.1`,
  pencil: 'M4 20l1-5L16 4l4 4L9 19z',
  agreements: 'M5 3h14v18H5zM9 8h6M9 12h6M9 16h3',
}
/**
 * The name has to be a key of SIGNS, because the path goes into the picture without a fallback.
 */
const sign = (name: string, ink: string) =>
  `<path d="${SIGNS[name]}" fill="none" stroke="${ink}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`

/**
 * Header and plain card share one fragment, so a change to the card shows in both. An unknown kind
 * gives undefined.
 */
function drawCard(kind: string, isHeader: boolean) {
  const look = CARDS[kind]
  if (!look) return undefined
  const [from, to, ink, mark, slogan] = look
  // The gradient is found by its id "g", so a picture may hold one such card; a second with other
  // colours would need its own id. The virtual card goes without the chip.
  const card = `<linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="153" height="96" rx="8" fill="url(#g)"/><path d="M0 74C50 40 100 90 153 26V88q0 8-8 8H8q-8 0-8-8z" fill="#FFF" opacity=".1"/>${words('Kovalo', 12, 21, 12, ink)}${words(mark, 141, 86, 10, ink, 'text-anchor="end" font-style="italic"')}${kind === 'virtual' ? '' : '<rect x="12" y="36" width="19" height="14" rx="3" fill="#F0D48E"/>'}`
  if (!isHeader) return fitted('153 96', card)
  // The transforms apply from right to left: the card is enlarged, tilted by 4 degrees around its
  // corner and then moved to the middle.
  return fitted(
    '360 192',
    `<rect width="360" height="192" fill="#F6F6FA"/><circle cx="180" cy="210" r="165" fill="${from}" opacity=".14"/>${words(slogan, 180, 28, 19, '#202046', CENTRED)}<g transform="translate(91 56) rotate(-4) scale(1.14)">${card}</g>`,
  )
}

const PICTURES: Record<string, () => string> = {
  licence: () =>
    fitted('328 20', words('Licensed by CBN  ·  Deposits insured by NDIC', 164, 14, 10, '#9CA2AA', CENTRED)),
  // The notches at the left and right are arcs of radius 10 from 38 to 58, around the middle of
  // the height. Their sweep flag of 0 makes them bend into the coupon.
  coupon: () =>
    fitted(
      '224 96',
      `<path d="M10 0H214q10 0 10 10V38a10 10 0 0 0 0 20V86q0 10-10 10H10Q0 96 0 86V58a10 10 0 0 0 0-20V10Q0 0 10 0" fill="${PURPLE}"/><rect x="18" y="9" width="188" height="78" rx="6" fill="none" stroke="#FFF" opacity=".35" stroke-dasharray="4 4"/>`,
    ),
  'bill-calendar': () =>
    fitted(
      '88 88',
      `<rect x="8" y="10" width="68" height="68" rx="12" fill="#E7DEFF"/><path d="M8 32V22q0-12 12-12H64q12 0 12 12V32z" fill="${PURPLE}"/><path d="M26 5v12M58 5v12M22 46h38M22 60h22" stroke="#B9A1FF" stroke-width="6" stroke-linecap="round"/>${coin(70, 70, 16)}`,
    ),
}

/** The debit cards, and the icons of their pages: "line-…" has no ground, "tile-…" has a pale disc behind it. */
export function drawDebitCard(path: string): string | undefined {
  const [, name = ''] = path.match(/\/debit-card\/(.+)\.png$/) ?? []
  // "tile-lock" splits into "tile" and "lock". "bill-calendar" splits as well, but "bill" is no
  // form, so the whole name is used for the lookup below.
  const [form, key = ''] = name.split('-')
  if (form === 'card' || form === 'header') return drawCard(key, form === 'header')
  if (form === 'line') return fitted('24 24', sign(key, '#202046'))
  if (form !== 'tile') return PICTURES[name]?.()
  const disc = '<circle cx="20" cy="20" r="20" fill="#F0ECFC"/>'
  // A sign of 24 in a square of 40 leaves 8 on each side.
  return fitted('40 40', `${disc}<g transform="translate(8 8)">${sign(key, PURPLE)}</g>`)
}
