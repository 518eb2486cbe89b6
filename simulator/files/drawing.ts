/*
 * Answers a picture URL with SVG text and serves as the entry point to the other drawers. draw
 * lowers the path and offers it to each specialised drawer in turn; the first that returns a
 * picture wins, so their order decides when two accept the same path. If none does, the file name
 * alone decides: a status, an icon, a label, a landscape, a wordmark, a known object or initials.
 * Nothing is stored between calls, and the colours come from the name, so the same address gives
 * the same picture.
 */
import { drawBillPicture } from './bills'
import { drawBusinessLanding } from './businessLandings'
import { drawBusinessResult } from './businessResults'
import { drawCardAgent } from './cardAgent'
import { drawCategory } from './categories'
import { drawCreditPicture } from './credit'
import { drawDebitCard } from './debitCards'
import { drawDocument } from './documents'
import { drawInsurance } from './insurance'
import { drawLoanCard } from './loans'
import { drawPremises } from './premises'
import { drawPremium } from './premium'
import { drawTarget } from './targets'

/** Muted pairs of ground and ink. The same name always gets the same pair. */
const palette = [
  ['#EFE9FF', '#6A4BC4'],
  ['#E4F5F1', '#1F7F70'],
  ['#FDF0E1', '#A8651B'],
  ['#E6F0FC', '#2E64A8'],
  ['#FBE9EC', '#A8405A'],
  ['#EEF2E4', '#5D7A24'],
] as const

const SIGNATURE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 100"><path d="M62 30c-22-8-36 36-14 36 14 0 24-26 22-34-4 10-6 34-4 34 6-22 12-16 12-4 8 6 8-14 12-10-2 18 8 12 14-2m22-20c-18 0-20 36-4 34s18-34 2-32c10 14 16-6 14 30 4-16 12-14 6-6 6 10 12 4 22-6M44 78c40-8 80-8 118-4" fill="none" stroke="#111" stroke-width="1.5" stroke-linecap="round"/></svg>'

/**
 * Pairs of a pattern and the shape to draw for it. The order is the precedence, so a narrow
 * pattern has to stand before a wider one: "close-circle" would be caught by /close/ if that came
 * first.
 */
type Shapes = [RegExp, string][]

/** Shapes on a square of 100, filled with the ink. The first one whose word is in the name is used. */
const things: Shapes = [
  [/version_upgrade/, '<circle cx="50" cy="50" r="32" opacity=".3"/><path d="M50 30l17 19H56v20H44V49H33z"/>'],
  [
    /selfie|avatar|face|portrait|person|user|member/,
    '<circle cx="50" cy="40" r="16"/><ellipse cx="50" cy="82" rx="30" ry="22"/>',
  ],
  [
    /error|fail|frozen|warn|reject|expired/,
    '<circle cx="50" cy="50" r="32" opacity=".3"/><path d="M46 30h8v26h-8zm0 32h8v8h-8z"/>',
  ],
  [
    /success|done|approved|paid/,
    '<circle cx="50" cy="50" r="32" opacity=".3"/><path d="M35 49l-6 6 15 15 27-28-6-6-21 22z"/>',
  ],
  [
    /statement|bill|payslip|offer|document|receipt|letter|contract|\.pdf/,
    '<path d="M28 14h34l12 12v60H28z" opacity=".35"/><path d="M36 38h30v4H36zm0 12h30v4H36zm0 12h20v4H36z"/>',
  ],
  [
    /card|licence|passport/,
    '<rect x="14" y="28" width="72" height="46" rx="6" opacity=".45"/><path d="M14 38h72v9H14zM22 60h22v5H22z"/>',
  ],
  [/coin|cash|money|naira|reward|bonus/, '<circle cx="50" cy="50" r="30" opacity=".35"/><text x="50" y="63">₦</text>'],
  [
    /seal|badge/,
    '<path d="M50 8l34 12v26c0 24-14 38-34 46-20-8-34-22-34-46V20z" opacity=".45"/><path d="M35 49l-6 6 15 15 27-28-6-6-21 22z"/>',
  ],
  [/gift|coupon|prize|voucher/, '<path d="M22 44h56v38H22z" opacity=".45"/><path d="M18 32h64v12H18zm28 0h8v50h-8z"/>'],
  [
    /phone|airtime|data/,
    '<rect x="32" y="14" width="36" height="72" rx="7" opacity=".45"/><path d="M44 76h12v4H44z"/>',
  ],
]

/** Icons are lines without a ground, on a square of 24. */
const icons: Shapes = [
  [/corner/, '<path d="M24 0v24H0z" fill="#6A35FF" stroke="none"/><path d="M12 17l3 3 6-7" stroke="#fff"/>'],
  [/(arrow|chevron)-?left|back/, '<path d="M15 5l-7 7 7 7"/>'],
  [/(arrow|chevron)-?right|next/, '<path d="M9 5l7 7-7 7"/>'],
  [/(arrow|chevron)-?up/, '<path d="M5 15l7-7 7 7"/>'],
  [/(arrow|chevron)-?down/, '<path d="M5 9l7 7 7-7"/>'],
  [/close-circle|close-filled/, '<circle cx="12" cy="12" r="9"/><path d="M9 9l6 6m0-6l-6 6"/>'],
  [/close/, '<path d="M6 6l12 12M18 6L6 18"/>'],
  [/add|plus/, '<circle cx="12" cy="12" r="9"/><path d="M12 8v8m-4-4h8"/>'],
  [/check|done/, '<path d="M5 12l5 5 9-10"/>'],
  [/notice|notif|bell/, '<path d="M6 17V11a6 6 0 0 1 12 0v6zm-2 0h16m-10 3h4"/>'],
  [/person|contact/, '<circle cx="12" cy="8" r="4"/><path d="M4 21a8 8 0 0 1 16 0"/>'],
  [/bank/, '<path d="M3 9l9-5 9 5zm2 0v9m5-9v9m4-9v9m5-9v9M3 20h18"/>'],
  [/phone/, '<path d="M7 3h10v18H7zm4 15h2"/>'],
  [/receipt|share/, '<path d="M6 3h12v18l-2-1.5-2 1.5-2-1.5-2 1.5-2-1.5L6 21zM9 8h6M9 12h6"/>'],
  [/again|repeat/, '<path d="M5 12a7 7 0 0 1 12-5l2 2m0-5v5h-5M19 12a7 7 0 0 1-12 5l-2-2m0 5v-5h5"/>'],
  [/report|flag/, '<path d="M6 21V4h11l-2 4 2 4H6"/>'],
  [/service|headset/, '<path d="M5 14v-2a7 7 0 0 1 14 0v2M4 13h3v6H5zm13 0h3l-1 6h-2zm1 6c0 2-3 3-5 3"/>'],
  [/padlock/, '<rect x="5" y="10" width="14" height="11" rx="2.5"/><path d="M8 10V7a4 4 0 0 1 8 0v3m-4 4v3"/>'],
  [
    /keypad/,
    '<path d="M7 5v.1M12 5v.1M17 5v.1M7 10v.1M12 10v.1M17 10v.1M7 15v.1M12 15v.1M17 15v.1M12 20v.1" stroke-width="3" stroke-linecap="round"/>',
  ],
  [/face/, '<path d="M4 8V4h4m8 0h4v4m0 8v4h-4m-8 0H4v-4M9 9v2m6-2v2m-6 3a4 4 0 0 0 6 0"/>'],
  [/moon/, '<path d="M11 4a8 8 0 1 0 9 9 7 7 0 0 1-9-9z"/>'],
  [/location/, '<path d="M5 10a7 7 0 0 1 14 0c0 5-7 11-7 11s-7-6-7-11z"/><circle cx="12" cy="10" r="2.5"/>'],
  [/limit/, '<circle cx="12" cy="12" r="9"/><path d="M9 16V8l6 8V8m-8 4h10"/>'],
  [/snowflake/, '<path d="M12 3v18M4 7.5l16 9m0-9l-16 9M9.5 4L12 6l2.5-2m-5 16l2.5-2 2.5 2"/>'],
  [/./, '<circle cx="12" cy="12" r="8"/>'],
]

/** Icons for a status: a coloured disc, on a square of 24. */
const statuses: Shapes = [
  [/success/, '<circle cx="12" cy="12" r="10" stroke="none" fill="#1BC286"/><path d="M7.5 12.5l3 3 6-7"/>'],
  [/fail/, '<circle cx="12" cy="12" r="10" stroke="none" fill="#FE5455"/><path d="M8.5 8.5l7 7m0-7l-7 7"/>'],
  [/./, '<circle cx="12" cy="12" r="10" stroke="none" fill="#FF9900"/><path d="M12 6.5v6l3.5 2"/>'],
]

/**
 * Gives undefined when nothing matches. The lists for icons and statuses end in /./ as a
 * catch-all, while things has none, so that draw can fall back to initials. The patterns must not
 * get the g flag, because test would then remember its position from one call to the next.
 */
const shapeIn = (shapes: Shapes, name: string) => shapes.find(([kind]) => kind.test(name))?.[1]

/**
 * "slice" enlarges the scene until it covers the view, and YMax holds it to the lower edge, so in
 * a flat, wide view the sky is cut off and the hills stay.
 */
const landscape =
  '<svg viewBox="0 0 100 50" width="100%" height="100%" preserveAspectRatio="xMidYMax slice"><circle cx="74" cy="15" r="7" opacity=".3"/><path d="M0 50V36l22-14 20 13 18-9 40 18v6z" opacity=".2"/><path d="M0 50v-6l34-12 30 10 36-8v16z" opacity=".3"/></svg>'

/** Fills small pictures. In large ones it stays small, in the middle. */
const inTheMiddle = (shape: string) =>
  `<svg viewBox="0 0 100 100" style="width:min(100%,112px);height:min(100%,112px);x:calc(50% - min(50%,56px));y:calc(50% - min(50%,56px))">${shape}</svg>`

/** White words on a colour, as wide as they need: "free-transfer-label.png". */
function label(words: string, colour: string): string {
  // An estimate of 9 units a letter plus 12 for the margins, as the text is not measured: "free
  // transfer" has 13 characters and gets 129.
  const width = words.length * 9 + 12
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="20" viewBox="0 0 ${width} 20"><rect width="${width}" height="20" rx="5" fill="${colour}"/><text x="50%" y="14.5" fill="#FFF" font-family="sans-serif" font-size="12" font-weight="600" text-anchor="middle">${words.toUpperCase()}</text></svg>`
}

/** The logo of a company with a short name is that name: "ndic-logo.png". */
const wordmark = (word: string) =>
  `<svg viewBox="0 0 ${word.length * 29} 40" width="100%" height="100%"><text x="50%" y="34">${word.toUpperCase()}</text></svg>`

/**
 * Draws a picture for a URL: an icon ("…/icons/bank.png?ink=6A35FF" sets its colour), a status, a category of expenses,
 * a known object, a landscape for wide pictures, or else the initials of the name. The picture has no proportions of
 * its own, so it fills its view; "…-320x200.png" sets its size.
 */
export function draw(address: string): string {
  // The address has to be absolute, since URL throws on a relative one without a base.
  const { pathname, searchParams } = new URL(address)
  // The patterns here and the keys in the drawers' tables are lower case, so the path has to be
  // lowered before the first of them sees it.
  const path = decodeURIComponent(pathname).toLowerCase()
  if (path.endsWith('/signature.jpg')) return SIGNATURE
  // ?? goes on to the next drawer on undefined, which is how a drawer says that the path is not
  // its own. These tests precede the general rules below, which would accept nearly any name.
  const category = drawCardAgent(path) ?? drawCategory(path)
  if (category) return category
  const loanCard =
    drawLoanCard(path) ?? drawCreditPicture(path) ?? drawBusinessLanding(path) ?? drawBusinessResult(path)
  if (loanCard) return loanCard
  const debitCard = drawDebitCard(path)
  if (debitCard) return debitCard
  const billPicture = drawBillPicture(path)
  if (billPicture) return billPicture
  const target = drawPremium(path) ?? drawTarget(path) ?? drawInsurance(path)
  if (target) return target
  const paper = drawDocument(path) ?? drawPremises(path)
  if (paper) return paper
  // A path that ends in a slash leaves an empty last part. || replaces it, where ?? would keep it,
  // so the catch-all patterns and the choice of colours have a name to work on.
  const name = path.split('/').pop() || 'picture'
  // Without a size in the name both values are undefined, and the svg element gets no width or
  // height.
  const [, width, height] = name.match(/(\d+)x(\d+)/) ?? []
  const size = width ? ` width="${width}" height="${height}"` : ''
  // The tag is left open on purpose: the branches below add their own attributes and close it.
  const start = `<svg xmlns="http://www.w3.org/2000/svg"${size}`
  const line = `${start} viewBox="0 0 24 24" fill="none" stroke-width="1.8" stroke-linejoin="round"`
  // White is for the sign on the disc; the discs in statuses switch their own stroke off. Statuses
  // are tested before icons, so a path with both folders is drawn as a status.
  if (/\/status\//.test(path)) return `${line} stroke="#FFF">${shapeIn(statuses, name)}</svg>`
  if (/\/icons?\//.test(path)) {
    // The ink comes without its # because that character would start the fragment of the URL and
    // be cut from the query.
    return `${line} stroke="#${searchParams.get('ink') ?? '3B3848'}">${shapeIn(icons, name)}</svg>`
  }
  // Adds up the character codes and takes the remainder by the six pairs: "a.png" sums to 468,
  // which gives the first. The extension and a size are part of the name, so "-320x200" may change
  // the colours. The remainder is within the list, so the last fallback is there for the type.
  const [ground, ink] =
    palette[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % palette.length] ?? palette[0]
  const [, printed] = name.match(/^(.+)-label\b/) ?? []
  // Labels return before the shapes are tried, so "free-card-label.png" shows its words and not a
  // card.
  if (printed) return label(printed.replaceAll('-', ' '), ink)
  // The size and the extension go first, so that the x and "png" do not count as words.
  // "ada-okoro-320x200.png" leaves "ada" and "okoro", and the initials are AO. \p{L} takes
  // accented letters too.
  const words = name.replace(/(\d+x\d+)?\.\w+$/, '').match(/\p{L}+/gu) ?? []
  const initials = words.map(word => word.charAt(0).toUpperCase()).join('')
  // Most of these words match anywhere in the name, even inside "workshop", but "bg" has to stand
  // alone. A wide name gets the landscape even if it also holds a known object.
  const isWide = /banner|background|\bbg\b|cover|poster|scene|shop|house|onboarding|guide/.test(name)
  // From two to five characters before "-logo", counted from the start of the name. A longer name
  // does not match and is drawn as an object or by its initials.
  const [, brand] = name.match(/^(\w{2,5})-logo\b/) ?? []
  const shape = isWide
    ? landscape
    : brand
      ? wordmark(brand)
      : inTheMiddle(shapeIn(things, name) ?? `<text x="50" y="63">${initials.slice(0, 2)}</text>`)
  // The group sets the fill, the font and the centring that the shapes and texts inside inherit,
  // so the fragments above leave them out.
  return `${start}><rect width="100%" height="100%" fill="${ground}"/><g fill="${ink}" font-family="sans-serif" font-size="38" font-weight="600" text-anchor="middle">${shape}</g></svg>`
}
