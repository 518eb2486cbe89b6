/**
 * Draws the premium badges, titles and posters as SVG text. Fixed pictures are built once, when
 * the module loads, and found by file name, while a path that ends in a size gets a poster made on
 * demand. Text is centred by two parts together: words sets x to 50%, and the anchor comes from
 * the root element made here.
 */
const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif" font-weight="700" text-anchor="middle">${shapes}</svg>`

const crown = (x: number, y: number, scale: number, color = '#F5C670') =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M3 7l5 4 4-7 4 7 5-4-2 11H5zM5 19.5h14V21H5z" fill="${color}"/>`

const words = (text: string, y: number, size: number, color = '#F5C670') =>
  `<text x="50%" y="${y}" font-size="${size}" fill="${color}">${text}</text>`

const tag = (text: string) => svg(44, 13, `<rect width="44" height="13" rx="6" fill="#5E3E1F"/>${words(text, 9.5, 8)}`)

const PICTURES: Record<string, string> = {
  'veltoloan47c60ece-ade7-40': svg(
    36,
    36,
    `<circle cx="18" cy="18" r="15" fill="#F5C670"/>${words('₦', 24, 17, '#5E3E1F')}`,
  ),
  premium_tag: tag('Premium'),
  qb_tag_icon_in_card_default: tag('Member'),
  qb_level_icon_in_card_default: svg(
    52,
    56,
    `<path d="M26 1l24 13v28L26 55 2 42V14z" fill="#5E3E1F"/>${crown(10, 11, 1.33)}`,
  ),
  qb_trial_activate_logo: svg(84, 84, crown(0, -8, 3.5, '#F9E2B4')),
  qb_trial_activate_title: svg(328, 48, words('Try Premium for Free', 38, 22, '#5E3E1F')),
  qb_trial_claimed_top_icon: svg(
    280,
    110,
    `<circle cx="140" cy="54" r="50" fill="#242221" stroke="#F5C670"/>${crown(104, 16, 3)}`,
  ),
}

/** The premium pictures, and posters that show their name: "…/premium/free-sms-alerts-328x260.png". */
export function drawPremium(path: string): string | undefined {
  // "free-sms-alerts-328x260" gives the name "free-sms-alerts", a width of 328 and a height of
  // 260.
  const [, name = '', width, height] = path.match(/\/premium\/([\w-]+)-(\d+)x(\d+)\.png$/) ?? []
  // Paths without a size are looked up by their last part, whatever the folder.
  if (!name) return PICTURES[path.match(/([\w-]+)\.png$/)?.[1] ?? '']
  const [w, h] = [Number(width), Number(height)]
  const title = words(name.replaceAll('-', ' ').toUpperCase(), h * 0.8, w / 14 + 2)
  // The crown's square of 24 is scaled by h / 50, so half its width is h * 0.24. Subtracting that
  // from the middle centres it.
  return svg(
    w,
    h,
    `<rect width="${w}" height="${h}" fill="#242221"/>${crown(w / 2 - h * 0.24, h * 0.12, h / 50)}${title}`,
  )
}
