/**
 * Draws the loan screens' icons, banners and backgrounds as SVG text. A request path enters at
 * drawLoanCard, which reduces it to a name and a dark flag, then tries the "fact-" icons, the
 * table of pictures and finally the product logos. Small helpers return bare shapes, and fitted or
 * stretched wraps those shapes into a whole picture, so a helper's result can't be served by
 * itself. Nothing is kept between calls, and a name that none of the steps knows gives undefined.
 */
export const TEAL = '#00A49A'
export const GOLD = '#F7B940'

/**
 * The outer element has no size or viewBox, so the 100% of the view nested in it follows whatever
 * space the picture is shown in.
 */
const svg = (inside: string) => `<svg xmlns="http://www.w3.org/2000/svg">${inside}</svg>`
/** Keeps its proportions, at the given position of its view. */
export const fitted = (box: string, inside: string, place = 'xMidYMid') =>
  svg(`<svg viewBox="0 0 ${box}" width="100%" height="100%" preserveAspectRatio="${place} meet">${inside}</svg>`)
/**
 * Fills the space in both directions by distorting the drawing, its letters included. It suits
 * grounds that must reach all the edges.
 */
const stretched = (box: string, inside: string) =>
  svg(`<svg viewBox="0 0 ${box}" width="100%" height="100%" preserveAspectRatio="none">${inside}</svg>`)
/**
 * The y is the baseline of the letters, not their top. Both the text and the extra attributes go
 * in as raw markup, so a text with "&" or "<" has to be escaped first.
 */
export const words = (text: string, x: number, y: number, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" font-family="sans-serif" font-weight="600" ${more}>${text}</text>`
/**
 * Passed as the extra attributes of words, it makes x the middle of the text instead of its left
 * end.
 */
export const CENTRED = 'text-anchor="middle"'

/** Lines on a square of 24. */
const SIGNS: Record<string, string> = {
  cash: 'M8 17V7l8 10V7M5.5 10.8h13M5.5 13.4h13',
  calendar: 'M5 7h14v12H5zM5 11h14M9 4.5V8m6-3.5V8',
  shop: 'M6 12v7h12v-7M4.5 11.5L6.5 6h11l2 5.5zM10.5 19v-4h3v4',
  card: 'M4.5 7h15v10h-15zM4.5 10.5h15M7.5 14h3',
  letter: 'M3 6h18v12H3zM3 6l9 7 9-7',
  tick: 'M6.5 12.5l3.8 3.8 7.2-8',
  clock: 'M12 5a7 7 0 1 0 .01 0M12 8v4.3l2.8 1.7',
  exchange: 'M4 9h16l-4-4M20 15H4l4 4',
  cross: 'M8 8l8 8m0-8l-8 8',
  bolt: 'M13 4.5L7 13h4.5l-.5 6.5 6-8.5h-4.5z',
  airtime: 'M8.5 5h7v14h-7zM11 16.5h2',
  data: 'M9.5 17V7L7 9.5M14.5 7v10l2.5-2.5',
  betting: 'M12 5a7 7 0 1 0 .01 0M12 9l3 2.2-1.2 3.5h-3.6L9 11.2z',
  tv: 'M5.5 8.5h13v9h-13zM9.5 5.5l2.5 3 2.5-3',
  internet: 'M12 5a7 7 0 1 0 .01 0M5 12h14M12 5c-4 4-4 10 0 14 4-4 4-10 0-14',
  percent: 'M7 17L17 7M8.5 7a1.5 1.5 0 1 0 .01 0M15.5 14a1.5 1.5 0 1 0 .01 0',
  shield: 'M12 4.5l6 2.5v5c0 4-2.6 6.4-6 7.5-3.4-1.1-6-3.5-6-7.5V7z',
}
/**
 * The name must be a key of SIGNS. The result is only lines, so it can lie on a disc or stand
 * alone.
 */
const sign = (name: string, ink: string) =>
  `<path d="${SIGNS[name]}" fill="none" stroke="${ink}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`
/**
 * The circle fills the square of 24 and comes first, because later shapes in SVG cover earlier
 * ones.
 */
export const disc = (name: string, ground: string, ink = '#FFF') =>
  `<circle cx="12" cy="12" r="12" fill="${ground}"/>${sign(name, ink)}`

/**
 * All parts scale with the radius. For r = 10 the inner disc has radius 7.6, and the letter has
 * size 10.5 with its baseline 3.8 below the centre, which makes it look centred.
 */
export const coin = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${GOLD}"/><circle cx="${x}" cy="${y}" r="${r * 0.76}" fill="#FFD977"/>${words('₦', x, y + r * 0.38, r * 1.05, '#B9770E', CENTRED)}`
/**
 * Has a fixed place, with the box between 27 and 69 across and its foot at 52, which fits a view
 * of 79 by 52. Callers move or shrink it with a surrounding group. The ribbon stays gold whatever
 * the colour.
 */
export const gift = (color: string) =>
  `<rect x="30" y="22" width="36" height="30" rx="3" fill="${color}" opacity=".75"/><rect x="27" y="14" width="42" height="10" rx="3" fill="${color}"/><path d="M45 14h6v38h-6zM48 14C36 14 36 2 43 4s5 10 5 10-2-8 5-10 7 10-5 10" fill="${GOLD}"/>`

/**
 * The key is the part of a picture's name before the first hyphen, so a key can't contain a hyphen
 * itself.
 */
const PRODUCTS: Record<string, { name: string; short: string; sign: string; color: string }> = {
  cash: { name: 'Cash Loan', short: 'Cash', sign: 'cash', color: '#6A35FF' },
  installment: { name: 'Installment', short: 'Flexi', sign: 'calendar', color: TEAL },
  business: { name: 'Business', short: 'Biz', sign: 'shop', color: '#2E7BE0' },
  card: { name: 'Kovalo Card', short: 'Kovalo Card', sign: 'card', color: '#6A35FF' },
  velto: { name: 'Velto Credit', short: 'Velto', sign: 'card', color: TEAL },
  phone: { name: 'Phone Financing', short: 'Phone', sign: 'airtime', color: '#2E7BE0' },
}

/** "cash-icon", and the icon with the name beside it: "cash-short", "cash-logo", "cash-slogan". */
function drawProduct(name: string, isDark: boolean) {
  // "cash-icon-green" gives the key "cash", the form "icon" and the tint "green". Forms other than
  // "icon", "slogan" and "short", or none, get the full name beside the icon.
  const [key = '', form, tint] = name.split('-')
  const product = PRODUCTS[key]
  if (!product) return undefined
  const mark = disc(product.sign, tint === 'green' ? TEAL : product.color)
  const ink = isDark ? '#FFF' : '#202046'
  if (form === 'icon') return fitted('24 24', mark)
  // The icon grows from 24 to about 28 units and moves down by 4, which centres it in the height
  // of 36 beside the two lines of text.
  if (form === 'slogan') {
    const text = words(product.name, 36, 16, 14, ink) + words('Apply in 3 minutes', 36, 30, 10, '#8A939C')
    return fitted('150 36', `<g transform="translate(0 4) scale(1.17)">${mark}</g>${text}`, 'xMinYMid')
  }
  const text = form === 'short' ? product.short : product.name
  // The view widens by 9 units per letter: "Cash" gives 66 and "Installment" 129. The picture
  // keeps to the left, so icons line up in a list when there is room to spare.
  return fitted(`${30 + text.length * 9} 24`, mark + words(text, 29, 17.5, 15, ink), 'xMinYMid')
}

/** A pale card with coins in the upper corners. */
const alertGround = (color: string) => () =>
  svg(
    `<svg viewBox="0 0 300 290" width="100%" height="100%" preserveAspectRatio="xMidYMin slice"><rect width="300" height="290" fill="#FFF"/><path d="M0 0H300V150Q150 215 0 150Z" fill="${color}" opacity=".1"/>${coin(24, 22, 26)}${coin(60, 14, 11)}${coin(274, 30, 16)}</svg>`,
  )
/**
 * The second coin is larger and overlaps the first, so their order decides which one is in front.
 */
const offerHeader = (isDark: boolean) =>
  fitted(
    '375 173',
    `<rect width="375" height="173" fill="${TEAL}" opacity="${isDark ? 0.25 : 0.14}"/>${words('One more loan for you', 24, 52, 21, isDark ? '#FFF' : '#202046')}${coin(304, 58, 18)}${coin(284, 66, 24)}`,
  )

/** A page of the guide on the loan home with two tabs. It points at one of them. */
const guidePage = (lines: string[], x: number) => (isDark: boolean) =>
  stretched(
    '360 740',
    `<rect width="360" height="740" fill="${isDark ? '#0B3B38' : '#0B6B66'}"/>${coin(180, 270, 48)}${lines.map((line, row) => words(line, 180, 380 + row * 30, row ? 14 : 20, '#FFF', CENTRED)).join('')}<rect x="51" y="650" width="258" height="56" rx="28" fill="#FFF" opacity=".25"/><rect x="${x}" y="654" width="130" height="48" rx="24" fill="#FFF"/>${words('Loan', 120, 683, 13, x < 120 ? TEAL : '#FFF', CENTRED)}${words('Repayment', 240, 683, 13, x < 120 ? '#FFF' : TEAL, CENTRED)}`,
  )

/**
 * Functions, because the dark flag is known only when a picture is asked for; those that ignore it
 * look the same in both modes. The number given to guidePage is the left edge of the white tab: 55
 * puts it behind "Loan", 175 behind "Repayment", and the label on it turns teal.
 */
const PICTURES: Record<string, (isDark: boolean) => string> = {
  band: isDark =>
    stretched(
      '328 196',
      `<rect width="328" height="196" fill="${isDark ? '#0B6B66' : TEAL}"/><path d="M0 120C80 70 180 170 328 60V196H0ZM0 170C120 130 200 200 328 140V196H0Z" fill="#FFF" opacity=".07"/>${words('VELTO CREDIT', 164, 32, 11, '#FFF', `${CENTRED} letter-spacing="2" opacity=".7"`)}`,
    ),
  guide: isDark =>
    stretched(
      '328 326',
      `<rect width="328" height="326" fill="${isDark ? '#0B6B66' : TEAL}"/><path d="M0 240C80 180 180 300 328 170V326H0ZM0 295C120 250 200 330 328 260V326H0Z" fill="#FFF" opacity=".07"/>${words('VELTO CREDIT', 164, 48, 11, '#FFF', `${CENTRED} letter-spacing="2" opacity=".7"`)}`,
    ),
  'provided-by': () => fitted('328 13', words('Loans are provided by VeltoBank', 164, 10, 10, '#8A939C', CENTRED)),
  'onboarding-1': guidePage(['All your loans in one place', 'Tap to go on'], 55),
  'onboarding-2': guidePage(['See what is due, and repay', 'Tap to start'], 175),
  'default-background': alertGround(TEAL),
  'qbcard-background': alertGround('#6A35FF'),
  'kbl-background': alertGround('#2E7BE0'),
  'send-coupon': () =>
    fitted(
      '120 161',
      `<rect width="120" height="161" fill="#FFF"/><path d="M0 0H120V58Q60 76 0 58Z" fill="${TEAL}"/><g transform="translate(22 14) scale(.8)">${gift('#FFF')}</g>${coin(32, 48, 8)}${coin(20, 20, 5)}`,
    ),
  'home-banner': offerHeader,
  'old-home-banner': offerHeader,
  'result-banner': offerHeader,
  'result-banner-green': offerHeader,
  // This key is also a product. The bare name "phone" gets this drawing, while "phone-icon" is not
  // in the table and falls through to the product.
  phone: () =>
    fitted(
      '22 39',
      '<rect width="22" height="39" rx="4" fill="#3B3B5C"/><rect x="1.5" y="1.5" width="19" height="36" rx="3" fill="#B9A1FF"/><circle cx="11" cy="4" r="1" fill="#3B3B5C"/>',
    ),
  'auto-debit': () => fitted('24 24', disc('exchange', '#6A35FF')),
  email: () => fitted('24 24', sign('letter', TEAL)),
  wallet: () => fitted('24 24', disc('card', '#6A35FF')),
  connector: () => fitted('24 24', sign('exchange', '#8A939C')),
  agent: () => fitted('24 24', disc('shop', TEAL)),
  'card-wave': () =>
    stretched('328 120', `<path d="M328 0V120H150C230 100 220 20 290 0Z" fill="${TEAL}" opacity=".08"/>`),
  'gold-button': () => stretched('1 1', '<rect width="1" height="1" fill="#FCEBD2"/>'),
  'coupon-tag': () => stretched('60 14', '<path d="M0 0H60L56 7L60 14H0Z" fill="#FE5455"/>'),
  'gift-strip': () =>
    fitted(
      '335 37',
      `<rect x="42" y="4" width="251" height="29" rx="14.5" fill="#FFF1D6"/>${words('New members: 7 days free of interest', 167, 23, 12, '#906948', CENTRED)}`,
    ),
  // The two coins together span 2 to 46 across and 3 to 42 down, just inside the view. Larger
  // radii would be cropped.
  coin: () => fitted('49 43', coin(32, 17, 14) + coin(19, 25, 17)),
  tick: () => fitted('24 24', disc('tick', TEAL)),
  calendar: () => fitted('24 24', sign('calendar', TEAL)),
  pending: () => fitted('24 24', disc('clock', '#FF9900')),
  declined: () => fitted('24 24', disc('cross', '#FE5455')),
  'entry-coins': () => fitted('79 52', coin(56, 22, 15) + coin(42, 31, 17)),
  'entry-gift': () => fitted('79 52', gift('#875CFF')),
  'waiver-full': () => fitted('79 52', gift(TEAL) + coin(24, 41, 11)),
  'waiver-partial': () => fitted('79 52', gift('#875CFF') + coin(24, 41, 11)),
  'waiver-party': () =>
    fitted('79 52', `<g transform="translate(-8)">${gift('#FE5455')}</g>${coin(10, 16, 6)}${coin(70, 10, 7)}`),
}

/** Pictures for the loan home's cards and pop-ups. The names of dark ones end with "-dark". */
export function drawLoanCard(path: string): string | undefined {
  // The lazy group leaves "-dark" to the optional one: "home-banner-dark" gives "home-banner" and
  // a dark flag. A greedy group would swallow the ending, and the table would not know the name.
  const [, name, dark] = path.match(/\/loan\/(?:cards|alerts|multi-loan)\/(.+?)(-dark)?\.png$/) ?? []
  // This picture lies outside the three folders, so it has no name here and must be tested before
  // the next line returns.
  if (path.endsWith('/loan/credit-status-error.png')) return fitted('24 24', disc('cross', '#FE5455'))
  if (!name) return undefined
  const [, fact] = name.match(/^fact-(\w+)/) ?? []
  // The "22" appended to the colour is its opacity in hexadecimal, 34 of 255 or about 13%, which
  // gives a pale disc under a sign in full teal.
  if (fact) return fitted('24 24', disc(fact, `${TEAL}22`, TEAL))
  return PICTURES[name]?.(!!dark) ?? drawProduct(name, !!dark)
}
