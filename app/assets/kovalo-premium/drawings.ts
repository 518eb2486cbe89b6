/** Drawings for `SvgImageView`, by the names that the designers gave them. */

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shapes}</svg>`

/** Fills with `url(#name)`, from the top left to (x, y). */
const gradient = (name: string, from: string, to: string, x = 0, y = 1) =>
  `<defs><linearGradient id="${name}" x1="0" y1="0" x2="${x}" y2="${y}"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`

/**
 * For lines rather than areas: SVG would fill even an open path with black if the fill were not
 * switched off.
 */
const stroked = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

const GOLD = '#F5C670'

/** On a square of 24. */
const CROWN = 'M3 7l5 4 4-7 4 7 5-4-2 11H5zM5 19.5h14V21H5z'
/**
 * The transform on the right applies first, so the crown is scaled from its top left corner and
 * then moved by `x` and `y` in units of the outer drawing. At a scale of 3 its square is 72 wide,
 * and an `x` of 19 centres it in 110. `color` may also be a gradient's `url(#name)`.
 */
const crown = (x: number, y: number, scale: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="${CROWN}" fill="${color}"/>`

/**
 * The gradient runs from left to right, as its end is (1, 0), beneath two slanting bands of faint
 * white. `name` becomes the gradient's id, so each card needs its own.
 */
const card = (name: string, from: string, to: string) =>
  svg(
    328,
    78,
    `${gradient(name, from, to, 1, 0)}<rect width="328" height="78" fill="url(#${name})"/><path d="M214 0h44l-46 78h-44zM270 0h14l-46 78h-14z" fill="#FFF" opacity=".2"/>`,
  )

export const qbCardBackground = card('premiumCard', '#FFF2D7', '#EBC47C')
export const qbCardBackgroundDefault = card('plainCard', '#F3F0EA', '#CBC4B8')

/**
 * The upper part of a coupon. Its lower corners curve inwards by 3, as do the upper corners of
 * `qbCouponBackground2`, so the two stacked at one width show a notch at each side.
 */
export const qbCouponBackground1 = svg(
  120,
  37,
  `<path d="M6 0h108q6 0 6 6v28q-3 0-3 3H3q0-3-3-3V6q0-6 6-6z" fill="#FFF2D7"/>`,
)
export const qbCouponBackground2 = svg(
  120,
  15,
  `<path d="M3 0h114q0 3 3 3v6q0 6-6 6H6q-6 0-6-6V3q3 0 3-3z" fill="#F2DDB1"/>`,
)

/**
 * The control point of the top edge lies 36 down, so the edge dips by half of that, 18, in the
 * middle. Above it the drawing is transparent.
 */
export const qbTrialActivateBottomBg = svg(
  328,
  68,
  `${gradient('trialBand', '#463832', '#242221')}<path d="M0 0q164 36 328 0v68H0z" fill="url(#trialBand)"/>`,
)

/** The rays alone: a browser loses a drawing's gradient while a covered screen holds the same one. */
export const qbIntroductionBackground = svg(
  360,
  186,
  `<path d="M250 0h50L190 150zM320 0h30L230 140zM60 0h30l50 130z" fill="${GOLD}" opacity=".05"/>`,
)

const inRing = (path: string) =>
  svg(44, 44, `<circle cx="22" cy="22" r="21" fill="#161616" stroke="#6B675E"/>${stroked(path, GOLD, 2)}`)

export const qbSavingArrow = inRing('M12 29l7-8 5 4 8-10m-6 0h6v6')
export const qbSavingNdic = inRing('M22 11l9 3v8q0 8-9 11-9-3-9-11v-8zM18 22l3 3 5-6')
export const vipHeadset = inRing('M13 24v-3a9 9 0 0 1 18 0v3M12 23h4v7h-3zM28 23h4l-1 7h-3zM29 30q-1 4-7 4')

export const premiumCrown = svg(24, 24, crown(0, 0, 1, GOLD))

export const icon_premium_activity_item_default = svg(
  36,
  36,
  `<circle cx="18" cy="18" r="18" fill="#393531"/>${crown(8.4, 8, 0.8, '#6B675E')}`,
)

export const trialTopImage = svg(
  360,
  110,
  `<circle cx="70" cy="55" r="54" fill="${GOLD}" opacity=".08"/><circle cx="70" cy="55" r="42" fill="${GOLD}" opacity=".08"/><path d="M330 14l2 6 6 2-6 2-2 6-2-6-6-2 6-2zM132 12l1 4 4 1-4 1-1 4-1-4-4-1 4-1z" fill="${GOLD}" opacity=".6"/>`,
)
export const trialIcon = svg(
  110,
  89,
  `${gradient('trialCrown', '#FFF2D7', '#E3A94A')}${crown(19, 6, 3, 'url(#trialCrown)')}`,
)

/**
 * The outline has the colour of the fill, so its round joins blunt the points of the star.
 */
const star = (color: string) =>
  svg(
    24,
    24,
    `<path d="M12 2.5l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1L7.3 14 2.5 9.4l6.6-.9z" fill="${color}" stroke="${color}" stroke-width="2" stroke-linejoin="round"/>`,
  )

export const ratingStars = {
  light: { defaultStarImage: star('#E2E4E9'), selectedStarImage: star('#FFB526') },
  dark: { defaultStarImage: star('#45464C'), selectedStarImage: star('#E6A322') },
}

/**
 * Eyes and mouth are one path, so `mouth` has to start with an M of its own; without it the line
 * would go on from the right eye.
 */
const face = (color: string, mouth: string) =>
  svg(20, 20, `<circle cx="10" cy="10" r="10" fill="${color}"/>${stroked(`M6.5 7v1m7-1v1${mouth}`, '#5E3E1F', 1.5)}`)

/**
 * A curve like this reaches half the height of its control point: from 15 with -6, the middle of
 * the mouth rises to 12 and the face looks sad. A positive number bends it into a smile.
 */
export const iv_rating_1_poor = face('#FF9B8A', 'M6 15q4-6 8 0')
export const iv_rating_2_bad = face('#FFB981', 'M6.5 14q3.5-3 7 0')
export const iv_rating_3_normal = face('#FFD979', 'M6.5 13h7')
export const iv_rating_4_great = face('#FFD04D', 'M6.5 12.5q3.5 3 7 0')
export const iv_rating_5_perfect = face('#FFC226', 'M6 11.5q4 8 8 0z')
