/*
 * Draws the pictures of the business loan's landings as SVG text, in a light and a dark form.
 * drawBusinessLanding splits a path into a name and a dark mark, looks the name up in PICTURES and
 * calls the function found there. These functions put shared shapes into a box that either keeps
 * its ratio, through fitted, or fills the space given, through stretched.
 */
import { CENTRED, coin, disc, fitted, GOLD, words } from './loans'

const PURPLE = '#6A35FF'
const GREEN = '#1BC286'

/**
 * With "none" the drawing fills its space whatever the ratio, and its shapes are distorted along
 * with it. This depends on fitted writing exactly the replaced words.
 */
const stretched = (box: string, inside: string) => fitted(box, inside).replace('xMidYMid meet', 'none')
/**
 * The id is fixed and the shapes refer to it as url(#g), so a picture can contain only one
 * gradient. It runs from top to bottom unless the caller gives another way.
 */
const gradient = (stops: [number, string][], way = 'x2="0" y2="1"') =>
  `<linearGradient id="g" ${way}>${stops.map(([at, color]) => `<stop offset="${at}" stop-color="${color}"/>`).join('')}</linearGradient>`
/**
 * The box of one by one unit has no ratio worth keeping, as it is stretched anyway. Below the last
 * stop its colour continues, so a wash that ends at 0.78 is plain in the lowest 22%.
 */
const wash = (...stops: [number, string][]) =>
  stretched('1 1', `${gradient(stops)}<rect width="1" height="1" fill="url(#g)"/>`)
const pageOf = (isDark: boolean) => (isDark ? '#121212' : '#F6F6FA')
/**
 * The path reaches one unit to each side of its centre, so size is half the width: a size of 9 at
 * x = 298 spans 289 to 307.
 */
const sparkle = (x: number, y: number, size: number, fill = GOLD) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-1Q0 0 1 0Q0 0 0 1Q0 0-1 0Q0 0 0-1" fill="${fill}"/>`
/**
 * Drawn for a box of 24 units. A larger box has to scale it, as "anti-fraud" does: 24 × 4.6 makes
 * about 110 units.
 */
const shield = (color: string) =>
  `<path d="M12 1l9.5 3.5V12c0 6-4 9.5-9.5 11.5C6.5 21.5 2.5 18 2.5 12V4.5z" fill="${color}"/><path d="M7.5 12l3.200 3.200 6-6.5" fill="none" stroke="#FFF" stroke-width="2" stroke-linecap="round"/>`
/**
 * Four leaves at -48, -16, 16 and 48 degrees around a point near the right edge. Each is first
 * tilted by 55 degrees around its own centre, because SVG applies the last transform first. The
 * right half is the same drawing with x turned into 24 - x.
 */
const laurel = (turn = '') =>
  fitted(
    '24 24',
    `<g fill="${GOLD}" transform="${turn}">${[0, 1, 2, 3].map(at => `<ellipse cx="9" cy="12" rx="4" ry="1.7" transform="rotate(${at * 32 - 48} 22 12) rotate(55 9 12)"/>`).join('')}</g>`,
  )
/**
 * Takes the sign now and the theme later, so that the result fits into PICTURES.
 */
const step = (sign: string) => (isDark: boolean) =>
  fitted('24 24', isDark ? disc(sign, '#332161', '#CDBBFF') : disc(sign, '#F0ECFC', PURPLE))

/**
 * Functions without a parameter draw the same picture for both themes.
 */
const PICTURES: Record<string, (isDark: boolean) => string> = {
  // Ends in the page's colour, so that no edge shows where the picture stops on a page of that
  // colour.
  background: isDark => wash([0, isDark ? '#2B2742' : '#D9D1FF'], [1, pageOf(isDark)]),
  'page-title': isDark =>
    fitted(
      '360 95',
      words('BUSINESS LOAN', 180, 46, 32, isDark ? '#CDBBFF' : PURPLE, CENTRED) +
        words('Money for your trade, without collateral', 180, 70, 13, '#8A84A8', CENTRED),
    ),
  coin: () => fitted('24 24', coin(10, 13, 9)),
  'plant-left': () => laurel(),
  'plant-right': () => laurel('matrix(-1 0 0 1 24 0)'),
  // The stroke reaches 76 + 6 = 82 units from the centre, which leaves 13 on each side of the box.
  // The last two digits of the second colour are its opacity, about 13%, so the ring fades towards
  // the bottom.
  ring: () =>
    fitted(
      '190 190',
      `${gradient([
        [0, PURPLE],
        [1, '#A64DFF22'],
      ])}<circle cx="95" cy="95" r="76" fill="${PURPLE}" fill-opacity=".06" stroke="url(#g)" stroke-width="12"/>`,
    ),
  assessment: () =>
    stretched(
      '328 170',
      `<rect width="328" height="170" fill="#875CFF" opacity=".13"/>${coin(14, 20, 20)}${coin(316, 152, 17)}${sparkle(298, 26, 9)}`,
    ),
  shield: () => fitted('24 24', shield(GREEN)),
  'anti-fraud': () =>
    fitted(
      '173 121',
      `<g transform="translate(31 4) scale(4.6)">${shield(PURPLE)}</g>${coin(34, 94, 16)}${coin(140, 100, 12)}${sparkle(148, 30, 10)}`,
    ),
  location: () =>
    fitted(
      '24 24',
      `<path d="M4 9.5a8 8 0 0 1 16 0C20 16 12 23 12 23S4 16 4 9.5" fill="${PURPLE}"/><circle cx="12" cy="9.5" r="3" fill="#FFF"/>`,
    ),
  upgrade: () => fitted('40 40', `<g transform="translate(10 6)">${disc('bolt', PURPLE)}</g>${sparkle(6, 8, 3)}`),
  'under-review': () => fitted('24 24', disc('clock', '#FF9900')),
  'offer-background': isDark =>
    wash([0, isDark ? '#1D0B5C' : '#3B16B5'], [0.45, isDark ? '#3A1D96' : PURPLE], [0.78, pageOf(isDark)]),
  'offer-icons': () =>
    fitted(
      '339 180',
      `${coin(14, 84, 11)}${coin(22, 150, 8)}${sparkle(34, 56, 6, '#FFF')}${sparkle(322, 58, 7)}${coin(330, 146, 12)}`,
    ),
  'offer-title': () =>
    fitted(
      '360 60',
      words('Congratulations!', 180, 32, 28, '#FFF', CENTRED) +
        words('Your business is pre-approved', 180, 54, 14, '#FFE3A3', CENTRED),
    ),
  'offer-hero': () =>
    fitted(
      '134 126',
      `<path d="M70 52L62 38H96L88 52C122 78 114 112 79 112S36 78 70 52" fill="#FFB52E"/><rect x="66" y="49" width="26" height="6" rx="3" fill="#B9770E"/>${words('₦', 79, 97, 30, '#FFF', CENTRED)}${coin(42, 102, 12)}${coin(112, 106, 9)}`,
    ),
  'step-limit': step('tick'),
  'step-identity': step('shield'),
  'step-money': step('cash'),
  'limit-title': isDark =>
    fitted(
      '316 54',
      words('Grow your credit limit', 158, 30, 24, isDark ? '#FFF' : '#202046', CENTRED) + sparkle(302, 10, 7),
    ),
  'limit-card': () =>
    fitted(
      '328 198',
      `${gradient(
        [
          [0, '#4B1FD6'],
          [1, '#9A4DFF'],
        ],
        'x2="1" y2="1"',
      )}<rect y="96" width="170" height="92" rx="14" fill="#E3DAFF"/><path d="M168 14H314q14 0 14 14V174q0 14-14 14H122L150 30q3-16 18-16" fill="url(#g)"/><path d="M30 82Q84 84 112 46" fill="none" stroke="${GOLD}" stroke-width="7" stroke-linecap="round"/><path d="M100 38l26-10-2 28z" fill="${GOLD}"/>`,
    ),
}

/** Pictures for the business loan's landings. The names of dark ones end with "-dark". */
export function drawBusinessLanding(path: string): string | undefined {
  // The name is matched lazily, so that "-dark" falls into the second group: "ring-dark.png" gives
  // "ring" and the mark. A greedy match would take the mark into the name, and the lookup would
  // find nothing. Paths outside this folder give undefined.
  const [, name = '', dark] = path.match(/\/business-loan\/landing\/(.+?)(-dark)?\.png$/) ?? []
  return PICTURES[name]?.(!!dark)
}
