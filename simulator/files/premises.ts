/*
 * Draws a small shop, or a round tick or cross, depending on words in the path. The shapes are
 * built with the loan pictures' helpers, and scenes swap "meet" for "slice" so that they cover
 * their view.
 */
import { CENTRED, fitted, words } from './loans'

const SHOP = `<path d="M0 0h110v152H0z" fill="#CFE6F7"/><path d="M0 128h110v24H0z" fill="#C9B79C"/>
<path d="M8 34h94v94H8z" fill="#F6E7CF"/><path d="M8 34h94v20H8z" fill="#2E64A8"/>
${words('PROVISIONS', 55, 48, 11, '#FFF', CENTRED)}<path d="M8 54h94l5 12H3z" fill="#E2574C"/>
<path d="M16 74h34v54H16z" fill="#5B4636"/><path d="M60 74h34v30H60z" fill="#9CC7E4"/>`

/**
 * Kept apart from the shop because the rejected sample leaves the person out.
 */
const OWNER = `<circle cx="68" cy="92" r="8" fill="#7A4B2A"/><path d="M57 104q11-6 22 0l3 36H54z" fill="#1F7F70"/>`

/** Fills its view, whatever its proportions. */
const scene = (inside: string) => fitted('110 152', inside).replace(' meet', ' slice')

const mark = (color: string, line: string) =>
  fitted(
    '16 16',
    `<circle cx="8" cy="8" r="8" fill="${color}"/><path d="${line}" fill="none" stroke="#FFF" stroke-width="1.6"/>`,
  )

/** Sample photos of business premises. */
export function drawPremises(path: string) {
  if (!/business-loan\/premise\/|\/shop-front/.test(path)) return undefined
  // Both marks must be tested before the plain "rejected" below, which "rejected-mark" also
  // contains.
  if (path.includes('good-mark')) return mark('#1BC286', 'M4.5 8l2.5 2.5 4.5-5')
  if (path.includes('rejected-mark')) return mark('#FE5455', 'M5 5l6 6m0-6l-6 6')
  if (!path.includes('rejected')) return scene(SHOP + OWNER)
  const blur = '<filter id="blur"><feGaussianBlur stdDeviation="2"/></filter>'
  // The last path has no fill, so it is black by default and darkens the blurred shop.
  return scene(`${blur}<g filter="url(#blur)">${SHOP}</g><path d="M0 0h110v152H0z" opacity=".55"/>`)
}
