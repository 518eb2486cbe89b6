/*
 * Turns the path of a credit picture into an SVG string. Names that start with "line-" and the
 * numbered scam scenes are worked out from the name itself, and the rest are looked up in
 * PICTURES. The scenes take their captions from the app's own SCAM_CASES, so the pictures follow
 * the texts used there. PICTURES holds finished strings built once on loading, which is why the
 * helpers and the confetti have to be defined above it. A name found nowhere gives undefined, and
 * draw goes on to its next source.
 */
import { SCAM_CASES } from 'app/pages/loan/creditNodes/antiFraud/constants'
import { CENTRED, coin, disc, fitted, GOLD, gift, TEAL, words } from './loans'

const RED = '#FE5455'
const mark = (sign: string, color = TEAL) => fitted('24 24', disc(sign, color))
/**
 * The pale form puts the sign in full colour on the same colour at about 13% alpha. The alpha is
 * appended as two hex digits, so the colour has to be written #RRGGBB.
 */
const pale = (sign: string, color = TEAL) => fitted('24 24', disc(sign, `${color}22`, color))
/**
 * Grey bars that stand for lines of text, one for each width, with their tops a step apart: widths
 * of [48, 48] from y 88 give bars at 88 and 102.
 */
const bars = (x: number, y: number, widths: number[], step = 14) =>
  widths
    .map((width, at) => `<rect x="${x}" y="${y + at * step}" width="${width}" height="5" rx="2.5" fill="#D5D8DE"/>`)
    .join('')

/**
 * The colour applies to the large star; the small one beside it stays gold.
 */
const star = (color: string) =>
  fitted(
    '24 24',
    `<path d="M11 3l2.5 7.5L21 13l-7.5 2.5L11 23l-2.5-7.5L1 13l7.5-2.5z" fill="${color}"/><path d="M20 1l.9 2.6 2.6.9-2.6.9L20 8l-.9-2.6-2.6-.9 2.6-.9z" fill="${GOLD}"/>`,
  )

/**
 * The caller draws the shackle, and that is what tells the two states apart. The body starts at y
 * 11: the locked path comes back down to it on the right, while the unlocked one stops in the air.
 */
const lock = (color: string, shackle: string) =>
  fitted(
    '24 24',
    `<circle cx="12" cy="12" r="12" fill="${color}"/><rect x="7" y="11" width="10" height="7.5" rx="1.5" fill="#FFF"/><path d="${shackle}" fill="none" stroke="#FFF" stroke-width="1.5" stroke-linecap="round"/>`,
  )

/**
 * The coloured band rounds its upper corners by 8, as the sheet under it does, and ends in a
 * straight edge at 26. A different radius on one of them would let the corners show.
 */
const workCard = (color: string) =>
  fitted(
    '120 120',
    `<rect x="20" width="80" height="120" rx="8" fill="#FFF"/><path d="M20 26V8q0-8 8-8h64q8 0 8 8v18z" fill="${color}"/>${words('ABC LIMITED', 60, 17, 9, '#FFF', CENTRED)}<circle cx="60" cy="46" r="10" fill="#B8BDC7"/><path d="M43 76a17 17 0 0 1 34 0z" fill="#B8BDC7"/>${bars(36, 88, [48, 48])}`,
  )

/**
 * The places come from the index and not from chance, so the picture is the same on each start.
 */
const confetti = Array.from({ length: 28 }, (_, at) => {
  // The remainders scatter the pieces over the width and the upper 130 units. Piece 5 lands at 485
  // % 328 = 157 and 775 % 130 = 125.
  const [x, y] = [(at * 97) % 328, (at * at * 31) % 130]
  // Every third piece, starting with the first, is brown. The rotation names the piece's own
  // corner as its centre; without that the piece would swing round the origin and could leave the
  // picture.
  return `<rect x="${x}" y="${y}" width="7" height="3" fill="${at % 3 ? GOLD : '#8C6A2B'}" transform="rotate(${at * 37} ${x} ${y})"/>`
})

const PICTURES: Record<string, string> = {
  'credit-success': mark('tick'),
  icon_failed: mark('cross', RED),
  'review-failed': mark('cross', RED),
  tick: pale('tick'),
  fast: pale('bolt'),
  rate: pale('percent'),
  safe: pale('shield'),
  activity: pale('exchange'),
  installment: pale('calendar'),
  'required-document': pale('card'),
  coin: fitted('24 24', coin(12, 12, 11)),
  cl_duel_cash_header: mark('cash'),
  cl_top_point: fitted('16 7', '<path d="M0 7L8 0l8 7z" fill="#FFCB7F"/>'),
  cl_temp_amount_fire: fitted(
    '24 24',
    '<path d="M12 1c1 6 8 8 8 14a8 8 0 0 1-16 0c0-3 2-5 3-6 0 2 1 3 2 3 0-4 1-8 3-11z" fill="#FF6A2B"/>',
  ),
  cl_install_loan_result_star: star('#FF9900'),
  cl_install_loan_result_star_green: star(TEAL),
  cl_install_loan_result_period: pale('clock', '#B9770E'),
  cl_install_loan_result_ins: pale('cash', '#B9770E'),
  cl_install_loan_result_terms: pale('calendar', '#B9770E'),
  cl_install_loan_result_period_green: pale('percent'),
  cl_install_loan_result_ins_green: pale('cash'),
  cl_install_loan_result_terms_green: pale('calendar'),
  confetti: fitted('328 140', confetti.join('')),
  'elite-badge': fitted(
    '288 48',
    `<path d="M20 24h56m136 0h56" stroke="#7A5A1E"/>${words('★ ELITE MEMBER ★', 144, 29, 13, '#5E4413', CENTRED)}`,
  ),
  unlocked: lock(TEAL, 'M9 11V8.5a3 3 0 0 1 5.8-1'),
  locked: lock('#9CA2AA', 'M9 11V8.5a3 3 0 0 1 6 0V11'),
  'multiple-loans': fitted(
    '110 150',
    `<rect x="22" y="8" width="72" height="134" rx="12" fill="#FFF" stroke="${TEAL}" stroke-width="4"/>${[28, 58, 88].map(y => `<rect x="32" y="${y}" width="52" height="22" rx="5" fill="${TEAL}" opacity="${y / 100}"/>`).join('')}${coin(20, 116, 18)}${coin(96, 24, 11)}`,
  ),
  'exit-header': fitted('96 56', gift(TEAL) + coin(20, 42, 11) + coin(76, 44, 8)),
  'offer-header': fitted(
    '170 54',
    `<g transform="translate(37)"><rect x="30" y="22" width="36" height="30" rx="3" fill="#fff"/>${gift('#C9A557')}</g>${coin(50, 40, 13)}${coin(120, 42, 11)}${coin(26, 46, 7)}${coin(142, 30, 6)}`,
  ),
  'offer-ribbon': fitted('261 33', '<path d="M0 5H261L253 19L261 33H0L8 19Z" fill="#FCEBD2"/>'),
  'offer-installments': fitted(
    '176 73',
    `<path d="M34 36H142" stroke="#DDB88A" stroke-width="2" stroke-dasharray="4"/>${coin(34, 36, 14)}${coin(88, 36, 18)}${coin(142, 36, 22)}`,
  ),
  finger: fitted(
    '24 24',
    '<path d="M8 14V3.5a1.8 1.8 0 0 1 3.6 0V9l7 1.5q2 .5 1.7 3L19 22H9.5L3.5 14q1.5-2.5 4.5 0z" fill="#FFD9B0" stroke="#C98B4E" transform="rotate(-25 12 12)"/>',
  ),
  'sample-bank-statement': fitted(
    '280 153',
    `<rect width="280" height="153" rx="8" fill="#FFF"/>${words('ACCOUNT STATEMENT', 16, 26, 12, TEAL)}${words('Ada Okoro · 0123456789', 16, 44, 10, '#6F7B85')}${bars(16, 62, [150, 120, 160, 110, 140, 130])}${bars(220, 62, [44, 44, 44, 44, 44, 44])}`,
  ),
  'contacts-verifying': pale('clock', '#6A35FF'),
  'contacts-verifying-dark': pale('clock', '#875CFF'),
  'contacts-verifying-green': pale('clock'),
  'contacts-verifying-green-dark': pale('clock'),
  'increase-failed': pale('cross', '#6A35FF'),
  'increase-failed-green': pale('cross'),
  'limit-increased': fitted(
    '79 60',
    `<g transform="translate(-8 4)">${gift(TEAL)}</g>${coin(14, 46, 10)}${coin(68, 14, 8)}`,
  ),
  cs_cl_current_right: fitted(
    '24 24',
    `<circle cx="12" cy="12" r="12" fill="${GOLD}"/><path d="M7 12h10l-4-4m4 4l-4 4" fill="none" stroke="#202046" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  'sample-work-card': workCard('#6A35FF'),
  'sample-work-card-green': workCard(TEAL),
}

/** A chat, with a caption in lines of up to 24 letters. */
function scamScene(caption: string, isTrap: boolean) {
  // One colour serves the heading, the sign and the band behind the caption, so trap and defence
  // differ at a glance.
  const color = isTrap ? '#FF4D4F' : '#52C41A'
  // Takes up to 24 characters and steps back to the end of a word: "Never share your PIN with a
  // caller" becomes "Never share your PIN" and "with a caller". Each line has to start with a
  // non-space, which drops the space at the break. A word must be no longer than 24 letters to
  // stay whole, and an empty caption gives no lines.
  const lines = caption.match(/\S.{0,23}(?=\s|$)/g) ?? []
  // The block grows evenly up and down around the same height. Two lines have baselines at 131 and
  // 143, three at 125, 137 and 149.
  const text = lines.map((line, at) => words(line, 70, 143 - lines.length * 6 + at * 12, 9, '#FFF', CENTRED))
  const sign = `<g transform="translate(46 40) scale(2)">${disc(isTrap ? 'cross' : 'shield', color)}</g>`
  return fitted(
    '140 165',
    `<rect width="140" height="165" fill="${isTrap ? '#FFF1F0' : '#F0FAEA'}"/>${words(isTrap ? 'Trap' : 'Defense', 70, 24, 12, color, CENTRED)}${sign}<rect y="105" width="140" height="60" fill="${color}"/>${text.join('')}`,
  )
}

/** Pictures for the steps and results of a credit application. */
export function drawCreditPicture(path: string): string | undefined {
  const [, name = ''] = path.match(/\/loan\/credit\/(.+)\.png$/) ?? []
  const [, line] = name.match(/^line-(\w+)/) ?? []
  // This comes before the lookup, so a key starting with "line-" in PICTURES would not be reached.
  // The ground is 'none', which leaves the bare sign in dark ink.
  if (line) return fitted('24 24', disc(line, 'none', '#202046'))
  const [, place, side] = name.match(/^scam-(\d)-(\w+)/) ?? []
  // Scenes count from 1 and the list from 0, so "scam-1-trap" uses the first case. For a name that
  // is no scene, place is undefined and the index becomes NaN, which finds nothing and leads on to
  // PICTURES.
  const scam = SCAM_CASES[Number(place) - 1]
  if (!scam) return PICTURES[name]
  // A side other than "trap" is drawn as the defence.
  return side === 'trap' ? scamScene(scam.trapCaption, true) : scamScene(scam.defenseCaption, false)
}
