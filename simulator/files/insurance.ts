/** Types of insurance: lines on a square of 24, each in its own colour. */
const kinds: Record<string, [hue: number, shape: string]> = {
  health: [158, 'M12 18c-9-5.5-6.5-13 0-9c6.5-4 9 3.5 0 9z'],
  accident: [28, 'M12 5l6 2v5c0 4-3 6-6 7-3-1-6-3-6-7V7zM12 9v6M9 12h6'],
  life: [258, 'M5.5 12a6.5 6 0 0 1 13 0zM12 12v5a1.5 1.5 0 0 1-3 0'],
  motor: [214, 'M5.5 16v-4l2-4.5h9l2 4.5v4zM5.5 12h13M7.5 16v1.5M16.5 16v1.5'],
  screen: [330, 'M8.5 5.5h7v13h-7zM11.3 16.3h1.4M13 8l-2 2.5h2L11 13'],
}

/**
 * Keyed by the picture's name. The first entry of a list is its heading, drawn larger and bolder,
 * and the number of entries sets the poster's height.
 */
const posters: Record<string, string[]> = {
  plan: [
    'How it works',
    'Pay from your Kovalo Balance',
    'Your policy arrives in minutes',
    'Claim in the app, any time',
  ],
  claims: ['Real claims', 'Ngozi, Enugu: ₦85,000 paid in 2 days', 'Musa, Kano: ₦240,000 paid in 3 days'],
  pending: ['Your screen warranty is waiting', 'Register your phone to activate it ›'],
}

/** Shows where the number is on a vehicle, in the proportions of the help that contains it. */
const CHASSIS_NUMBER = `<rect width="841" height="601" fill="#F3F0FE"/>
<path d="M110 400v-70c0-20 14-34 34-38l96-20 78-96c12-14 26-20 44-20h176c18 0 34 8 44 22l66 92 78 16c22 5 35 20 35 42v72z" fill="#CFC2FA"/>
<path d="M292 268l60-72c5-6 10-8 18-8h60v80zM458 188h76c9 0 15 3 20 10l52 70H458z" fill="#FFF"/>
<g fill="#43299B"><circle cx="250" cy="404" r="52"/><circle cx="620" cy="404" r="52"/></g>
<path d="M300 268v-138" stroke="#6A35FF" stroke-width="5" stroke-dasharray="10 10"/>
<rect x="110" y="64" width="460" height="72" rx="12" fill="#6A35FF"/>
<text x="340" y="112" font-size="35" font-weight="700" text-anchor="middle" fill="#FFF">JTDBR32E720045181</text>
<text x="420" y="536" font-size="33" text-anchor="middle" fill="#43299B">Under the windscreen, on the driver’s side</text>`

/**
 * The box is a string of ready attributes, because posters pass a size and an aspect rule as well
 * as a viewBox.
 */
const svg = (box: string, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" ${box} font-family="sans-serif" stroke-linejoin="round" stroke-linecap="round">${body}</svg>`

/** "…/insurance/motor.png", "…/motor-header.png", and posters with three pixels per design unit. */
export function drawInsurance(path: string): string | undefined {
  // Needs its own test: the pattern below allows no hyphen except the one in "-header", so
  // "chassis-number" would not match it.
  if (path.endsWith('/insurance/chassis-number.png')) return svg('viewBox="0 0 841 601"', CHASSIS_NUMBER)
  // Without a match the name is empty, which neither table has, so the result is undefined.
  const [, name = '', isHeader] = path.match(/\/insurance\/(\w+)(-header)?\.png$/) ?? []
  if (posters[name]) {
    // A line takes 66 units. The four lines of "plan" give a height of 336 with baselines at 84,
    // 150, 216 and 282, which leaves 54 below the last.
    const height = 72 + posters[name].length * 66
    const lines = posters[name].map(
      (line, row) =>
        `<text x="40" y="${84 + row * 66}" font-size="${row ? 37 : 44}" font-weight="${row ? 400 : 700}">${line}</text>`,
    )
    return svg(
      `width="984" height="${height}" viewBox="0 0 984 ${height}" preserveAspectRatio="none"`,
      `<rect width="984" height="${height}" fill="#E9E1FF"/><g fill="#43299B">${lines.join('')}</g>`,
    )
  }
  if (!kinds[name]) return undefined
  const [hue, shape] = kinds[name]
  const mark = `<path d="${shape}" fill="none" stroke="hsl(${hue} 60% 50%)" stroke-width="1"/>`
  const ground = `<rect width="100%" height="100%" fill="hsl(${hue} 80% 92%)"/>`
  // The header scales the mark from 24 to 14.4 units, so it spans 30 to 44.4 of a view 45 wide.
  // The pale circle behind it runs over the right edge and is cropped.
  return isHeader
    ? svg(
        'viewBox="0 0 45 24"',
        `${ground}<circle cx="38" cy="12" r="13" fill="#FFF" opacity=".5"/><g transform="translate(30 3) scale(.6)">${mark}</g>`,
      )
    : svg('viewBox="0 0 24 24"', ground + mark)
}
