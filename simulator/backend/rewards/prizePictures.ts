/** Pictures of the back-end whose words or shapes matter. */
const picture = (width: number, height: number, shapes: string) =>
  `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${shapes}</svg>`)}`

/**
 * Each shape is drawn for a box of 100 by 100 and has no background, so that it can be laid on any
 * ground or scaled into a larger picture.
 */
const THINGS = {
  phone:
    '<rect x="34" y="16" width="32" height="68" rx="6" fill="#202046"/><rect x="37" y="22" width="26" height="54" rx="2" fill="#8F66FF"/>',
  television:
    '<rect x="14" y="24" width="72" height="46" rx="3" fill="#202046"/><path d="M17 27h66v40H17z" fill="#38D79F"/><path d="M46 70h8v6h12v3H34v-3h12z" fill="#202046"/>',
  fridge:
    '<rect x="30" y="14" width="40" height="72" rx="5" fill="#B4B9C1"/><path d="M30 40h40M36 24v9m0 14v14" stroke="#FFF" stroke-width="2.5"/>',
  headphones:
    '<path d="M27 58v-8a23 23 0 0 1 46 0v8" fill="none" stroke="#202046" stroke-width="5"/><rect x="21" y="52" width="15" height="25" rx="6" fill="#FE5455"/><rect x="64" y="52" width="15" height="25" rx="6" fill="#FE5455"/>',
  cash: '<rect x="22" y="28" width="62" height="34" rx="4" fill="#A6E8CF"/><rect x="16" y="38" width="62" height="34" rx="4" fill="#1BC286"/><circle cx="47" cy="55" r="10" fill="#A6E8CF"/>',
}

/**
 * Follows the keys above, so a new shape can be used for a draw without another change here.
 */
export type Thing = keyof typeof THINGS

/**
 * The ground comes first because SVG paints in document order, and a later rectangle would cover
 * the thing.
 */
export const prizePicture = (thing: Thing, ground = '#ECE6FA') =>
  picture(100, 100, `<rect width="100" height="100" fill="${ground}"/>${THINGS[thing]}`)

/**
 * The radius of 10.5 plus half of the stroke of 3 makes 12, so the coin just fills its box of 24.
 */
export const COIN_PICTURE = picture(
  24,
  24,
  '<circle cx="12" cy="12" r="10.5" fill="#FF9F1A" stroke="#FFD04D" stroke-width="3"/><path d="M9 16V8l6 8V8m-8 4h10" fill="none" stroke="#FFF" stroke-width="1.5"/>',
)

/**
 * The naira sign is written as a character reference because `btoa` throws on characters beyond
 * Latin-1. The words passed to `rulesPicture` have to keep to that range too.
 */
export const HEADER_PICTURE = picture(
  360,
  240,
  `<rect width="360" height="240" fill="#5434A5"/><circle cx="290" cy="130" r="78" fill="#6A45C8"/>
  <g transform="translate(225 72) scale(1.1)">${THINGS.headphones}</g>
  <text x="16" y="124" font-size="26" font-weight="700" fill="#FFF">Make a wish</text>
  <text x="16" y="150" font-size="14" fill="#FFE4B1">Big prizes from just &#8358;50</text>`,
)

/** A heading, and below it lines that have to fit without a line break. */
export const rulesPicture = (title: string, ...lines: string[]) =>
  picture(
    328,
    56 + lines.length * 22,
    `<rect width="328" height="100%" fill="#FFF"/><text x="16" y="34" font-size="16" font-weight="700" fill="#202046">${title}</text>
    ${lines.map((line, index) => `<text x="16" y="${60 + index * 22}" font-size="13" fill="#6F7B85">${line}</text>`).join('')}`,
  )
