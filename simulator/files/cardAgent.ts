/*
 * Builds SVG pictures as strings from a few shared parts: grounds, line icons, bank cards and rows
 * of text. Helpers that end in fitted give a whole picture, while ground, at, card and cards give
 * fragments to place inside one. The exported function cuts a name out of the path, finds it in
 * PICTURES and runs the function stored there. A path of another form, or a name without an entry,
 * gives undefined, so that draw in drawing.ts can try its next source. SVG paints in the order of
 * the text, so backgrounds are joined first and details after them.
 */
import { CENTRED, coin, disc, fitted, GOLD, TEAL, words } from './loans'

const PURPLE = '#6A35FF'
const INK = '#202046'
const PALE = '#F0ECFC'

/**
 * The rectangle starts at the origin of its surroundings, so to put it elsewhere it has to be
 * wrapped in a moved group, as the barcode example does.
 */
const ground = (width: number, height: number, fill: string, radius = 12) =>
  `<rect width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
/**
 * The scale applies before the move, so x and y stay in the units of the parent. With at(28, 20,
 * 1.8, …) the inner point 12,12 lands on 28 + 21.6 = 49.6 and 20 + 21.6 = 41.6.
 */
const at = (x: number, y: number, scale: number, inside: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${inside}</g>`
/**
 * The path is stroked and not filled, so open strokes stay open and closed shapes show as
 * outlines.
 */
const lines = (path: string, ink: string) =>
  fitted(
    '24 24',
    `<path d="${path}" fill="none" stroke="${ink}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
  )

/**
 * A fragment of 80 by 50 without an svg element of its own: it can fill a picture through fitted
 * or be repeated inside a larger one through at.
 */
const card = (fill: string) =>
  `${ground(80, 50, fill, 6)}<circle cx="68" cy="40" r="5" fill="#FFF" opacity=".5"/><rect x="8" y="22" width="13" height="10" rx="2" fill="${GOLD}"/>${words('Kovalo', 8, 14, 9, '#FFF')}`
/**
 * The purple card comes second and so covers part of the blue one. Together they take 102 by 68
 * units before scaling: the blue card is shifted 22 to the right, the purple one 18 down.
 */
const cards = (x: number, y: number, scale: number) =>
  at(x, y, scale, at(22, 0, 1, card('#2E7BE0')) + at(0, 18, 1, card(PURPLE)))

/** Each point is "sign|text|text". */
function points(height: number, title: string, color: string, list: string[]) {
  // A title has its baseline at 30, so the points move down to 52 to clear it. The captions then
  // start at 108 with a title and at 64 without, which is why the callers pass heights of 150 and
  // 100.
  const top = title ? 52 : 8
  const drawn = list.map((point, place) => {
    const [sign = '', ...texts] = point.split('|')
    // The centre of an equal share of the width. Three points get 109.3 units each, with centres
    // at 54.7, 164 and 273.3.
    const x = (328 / list.length) * (place + 0.5)
    // The disc is drawn on a square of 24 and scaled by 1.5 to 36, so x - 18 centres it over its
    // captions. Appending 22 to the colour adds an alpha of about 13%, which needs a colour of the
    // form #RRGGBB.
    return (
      at(x - 18, top, 1.5, disc(sign, `${color}22`, color)) +
      texts.map((text, line) => words(text, x, top + 56 + line * 16, 11, INK, CENTRED)).join('')
    )
  })
  // Without a title there is no white ground either, and the points stand directly on whatever
  // lies behind the picture.
  return fitted(
    `328 ${height}`,
    (title ? ground(328, height, '#FFF') + words(title, 16, 30, 15, INK) : '') + drawn.join(''),
  )
}

/**
 * Divides the height evenly among numbered rows. Each text stays on one line and is not measured,
 * so it has to fit the width to the right of the number.
 */
function steps(width: number, height: number, list: string[]) {
  // Four steps in a height of 342 give rows of 85.5. The box takes 12 less, which leaves 6 above
  // and below it, so neighbouring boxes stand 12 apart and a row has to be higher than 12.
  const row = height / list.length
  const drawn = list.map((text, place) => {
    // The middle of the row, where the circle is centred. The texts go 4 lower because y sets
    // their baseline, not their middle.
    const y = row * (place + 0.5)
    return `<rect x="8" y="${row * place + 6}" width="${width - 16}" height="${row - 12}" rx="8" fill="${PALE}"/><circle cx="32" cy="${y}" r="11" fill="${PURPLE}"/>${words(String(place + 1), 32, y + 4, 12, '#FFF', CENTRED)}${words(text, 52, y + 4, 12, INK)}`
  })
  return fitted(`${width} ${height}`, drawn.join(''))
}

/**
 * The label is centred on 184, the middle of the button that runs from 100 to 268. Moving or
 * widening the button means moving the label too.
 */
const screenWith = (sign: string, label: string) =>
  fitted(
    '296 84',
    `${ground(296, 84, PALE, 8)}${at(28, 20, 1.8, disc(sign, '#FFF', PURPLE))}<rect x="100" y="24" width="168" height="36" rx="10" fill="${PURPLE}"/>${words(label, 184, 47, 13, '#FFF', CENTRED)}`,
  )

/**
 * Positions are counted from half the height, so the same layout serves 130 and 110. At 130 the
 * baselines are 59 and 85, and the cards, 68 high, run from 31 to 99.
 */
const headline = (height: number, first: string, second: string, radius = 12) =>
  fitted(
    `328 ${height}`,
    ground(328, height, '#E1D6FF', radius) +
      words(first, 18, height / 2 - 6, 19, INK) +
      words(second, 18, height / 2 + 20, 14, PURPLE) +
      cards(208, height / 2 - 34, 1) +
      coin(300, height / 2 + 28, 13),
  )

/**
 * The width is passed in by hand for each name because the text is not measured here; a longer
 * name needs a larger width. A radius of 10 on a height of 20 makes the ends fully round.
 */
const level = (name: string, width: number, fill: string) =>
  fitted(`${width} 20`, ground(width, 20, fill, 10) + words(`★ ${name}`, width / 2, 14, 11, '#FFF', CENTRED))
/**
 * The sign's disc shrinks to 85%, or 20.4 units, and the offset of 1.8 centres it in 24. The full
 * circle beneath has the same colour, so the sign gets smaller while the disc keeps its size.
 */
const status = (sign: string, fill: string) =>
  fitted('24 24', `<circle cx="12" cy="12" r="12" fill="${fill}"/>${at(1.8, 1.8, 0.85, disc(sign, fill))}`)

/**
 * Shared by the titled "benefits" picture and the untitled "section" one, so a change of wording
 * reaches both.
 */
const FOR_YOU = [
  'cash|Commission on|every card',
  'shop|More visitors|to your shop',
  'percent|Cheaper cards|at higher levels',
]
const FOR_CUSTOMER = ['bolt|A card|on the spot', 'card|ATM, POS|and web', 'shield|No upkeep|fee']
/**
 * The widths depend on the position alone and repeat as 1, 1.7 and 2.4. The last of the 34 bars
 * starts at 206.8 and is 1 wide, so they end inside the white label, which runs from 80 to 218.
 */
const BARS = Array.from(
  { length: 34 },
  (_, bar) => `<rect x="${88 + bar * 3.6}" y="92" width="${1 + ((bar * 7) % 3) * 0.7}" height="30" fill="${INK}"/>`,
).join('')

/**
 * The values are functions, so a picture is put together when its name is asked for and not on
 * loading. The keys are lower case because draw lowers the path before it passes it on.
 */
const PICTURES: Record<string, () => string> = {
  'level-rookie': () => level('Rookie', 65, '#7C93B2'),
  'level-pro': () => level('Pro', 47, PURPLE),
  'level-master': () => level('Master', 66, '#C98A1B'),
  'status-schedule': () => status('calendar', '#FFAA0C'),
  'status-clock': () => status('clock', '#FFAA0C'),
  'status-success': () => status('tick', '#1BC286'),
  'status-declined': () => status('cross', '#FE5455'),
  'status-cancelled': () => status('cross', '#9CA2AA'),
  'express-transit': () => status('exchange', PURPLE),
  'express-schedule': () => status('shop', PURPLE),
  'express-closed': () => status('cross', '#FE5455'),
  'express-delivered': () => status('tick', PURPLE),
  'express-waiting': () => status('clock', PURPLE),
  'card-purple': () => fitted('80 50', card(PURPLE)),
  'card-blue': () => fitted('80 50', card('#2E7BE0')),
  'tag-naira': () => lines('M7 19V5l10 14V5M3 10h18M3 14h18', '#FFF'),
  'tag-benefits': () => lines('M4 18L3 7l5 4 4-6 4 6 5-4-1 11z', '#FFF'),
  'tag-freebies': () => lines('M4 8h16v12H4zM12 8v12M12 8L8 4m4 4l4-4', '#FFF'),
  copy: () => lines('M9 9h11v11H9zM5 15H4V4h11v1', '#9CA2AA'),
  scan: () => lines('M3 8V3h5m8 0h5v5m0 8v5h-5m-8 0H3v-5m1-4h16', PURPLE),
  // The arc ends .01 away from its start, because SVG leaves out an arc whose two ends are the
  // same point. The gap is too small to see.
  locate: () => lines('M12 5a7 7 0 1 0 .01 0M12 2v5m0 10v5M2 12h5m10 0h5', PURPLE),
  hand: () => lines('M9 14V4.5a1.5 1.5 0 0 1 3 0V11l6 1.5c1 3 0 6-1.5 8.5H10l-5-6 1.5-1.5z', '#FFD23C'),
  'bd-service': () => lines('M12 3a4 4 0 1 0 .01 0M4 21c0-9 16-9 16 0M12 15v4', INK),
  pin: () =>
    fitted(
      '32 40',
      `<path d="M16 40C6 28 1 22 1 15a15 15 0 0 1 30 0c0 7-5 13-15 25" fill="${PURPLE}"/><circle cx="16" cy="15" r="6" fill="#FFF"/>`,
    ),
  avatar: () =>
    fitted(
      '40 40',
      `<circle cx="20" cy="20" r="20" fill="#E7DEFF"/><circle cx="20" cy="15" r="7" fill="#A98BFF"/><path d="M7 35c2-14 24-14 26 0a20 20 0 0 1-26 0" fill="#A98BFF"/>`,
    ),
  'flag-ng': () => fitted('21 14', '<path d="M0 0h21v14H0z" fill="#008751"/><path d="M7 0h7v14H7z" fill="#FFF"/>'),
  'no-history': () =>
    fitted('120 120', `<circle cx="60" cy="60" r="52" fill="#ECE9F6"/><g opacity=".35">${cards(22, 34, 0.75)}</g>`),
  separator: () => fitted('328 2', '<path d="M16 1h296" stroke="#D8DADF" stroke-dasharray="4"/>'),
  // The shape covers the right side alone, and the left stays transparent.
  commission: () =>
    fitted(
      '328 122',
      `<path d="M328 0v122H150C230 100 220 20 290 0z" fill="${PALE}"/>${coin(290, 58, 14)}${coin(268, 64, 9)}`,
    ),
  'guide-header': () => headline(130, 'Be a card partner', 'Up to ₦100,000 a month'),
  'benefit-top': () => headline(130, 'Issue cards', 'and both of you gain'),
  // A radius of 0 gives this one square corners, unlike the other two headlines.
  retention: () => headline(110, 'Cards sell fast', 'Keep your shelf filled', 0),
  'questions-title': () => fitted('296 24', words('What you want to know', 0, 17, 15, INK)),
  'benefits-you': () => points(150, 'Benefits for you', PURPLE, FOR_YOU),
  'benefits-customer': () => points(150, 'Benefits for your customer', TEAL, FOR_CUSTOMER),
  'section-you': () => points(100, '', PURPLE, FOR_YOU),
  'section-customer': () => points(100, '', TEAL, FOR_CUSTOMER),
  'issue-and-earn': () =>
    points(150, 'Issue and earn', '#E08A00', [
      'card|1. Restock|cards',
      'exchange|2. Issue them|to customers',
      'cash|3. Earn your|commission',
    ]),
  'restock-step-1': () => screenWith('card', 'Restock'),
  'restock-step-2': () => screenWith('cash', 'Pay'),
  'restock-step-3': () => screenWith('clock', 'To Be Delivered'),
  'restock-step-4': () => screenWith('tick', 'Confirm Received'),
  'sign-up': () => screenWith('shield', 'Takes two minutes'),
  'answer-restock': () =>
    steps(296, 342, ['Tap "Restock"', 'Choose a quantity', 'Pay for the order', 'Check the cards and confirm']),
  'answer-issue': () =>
    steps(296, 432, [
      'Tap "Issue Card"',
      "Enter the customer's number",
      'Enter the code they get',
      'Scan the barcode',
      'Confirm the account',
    ]),
  'answer-activate': () => steps(296, 198, ['Open "ATM Card" in the app', 'Tap "Activate"', 'Choose a PIN']),
  'answer-transact': () => steps(289, 137, ['Add money to the balance', 'Pay at any ATM or POS']),
  'result-user': () => steps(328, 150, ['Activate the card in the app', 'Make a first payment']),
  'result-new-user': () =>
    steps(328, 216, ['Download Kovalo and sign in', 'Activate the card in the app', 'Make a first payment']),
  'barcode-example': () =>
    fitted(
      '296 170',
      `<g transform="translate(38 4)">${ground(220, 138, PURPLE)}<path d="M0 18h220v26H0z" fill="${INK}"/></g><rect x="80" y="86" width="138" height="50" rx="4" fill="#FFF"/>${BARS}${words('5061 2345 67890', 149, 132, 8, INK, CENTRED)}${words('The barcode is on the back of the card', 148, 163, 11, '#6F7B85', CENTRED)}`,
    ),
  'sell-and-earn': () =>
    fitted(
      '280 410',
      ground(280, 410, '#E1D6FF', 0) +
        words('Sell cards and earn', 140, 84, 23, INK, CENTRED) +
        words('Up to ₦500 extra for each one', 140, 112, 14, PURPLE, CENTRED) +
        cards(48, 160, 1.8) +
        coin(222, 278, 26) +
        coin(50, 170, 15),
    ),
}

/** Pictures for the card agent's store. */
export const drawCardAgent = (path: string) => PICTURES[path.match(/\/card-agent\/(.+)\.png$/)?.[1] ?? '']?.()
