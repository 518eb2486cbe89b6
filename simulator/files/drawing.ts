/** Quiet pairs of ground and ink; a name always gets the same one. */
const palette = [
  ['#EFE9FF', '#6A4BC4'],
  ['#E4F5F1', '#1F7F70'],
  ['#FDF0E1', '#A8651B'],
  ['#E6F0FC', '#2E64A8'],
  ['#FBE9EC', '#A8405A'],
  ['#EEF2E4', '#5D7A24'],
] as const

/** Shapes on a square of 100, drawn in the ink; the first whose word stands in the name is taken. */
const shapes: [RegExp, string][] = [
  [
    /selfie|avatar|face|portrait|person|user/,
    '<circle cx="50" cy="40" r="16"/><ellipse cx="50" cy="82" rx="30" ry="22"/>',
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
  [/gift|coupon|prize|voucher/, '<path d="M22 44h56v38H22z" opacity=".45"/><path d="M18 32h64v12H18zm28 0h8v50h-8z"/>'],
  [
    /phone|airtime|data/,
    '<rect x="32" y="14" width="36" height="72" rx="7" opacity=".45"/><path d="M44 76h12v4H44z"/>',
  ],
]

const landscape =
  '<svg viewBox="0 0 100 50" width="100%" height="100%" preserveAspectRatio="xMidYMax slice"><circle cx="74" cy="15" r="7" opacity=".3"/><path d="M0 50V36l22-14 20 13 18-9 40 18v6z" opacity=".2"/><path d="M0 50v-6l34-12 30 10 36-8v16z" opacity=".3"/></svg>'

/**
 * Draws what an address names: a shape for the things it knows, a landscape for wide pictures, otherwise initials. The
 * drawing has no proportions of its own, so it fills whatever room a screen gives it; "…-320x200.png" fixes its size.
 */
export function draw(address: string): string {
  const name = decodeURIComponent(new URL(address).pathname.split('/').pop() || 'picture').toLowerCase()
  const words = name.replace(/\.\w+$/, '').match(/\p{L}+/gu) ?? []
  const [ground, ink] =
    palette[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % palette.length] ?? palette[0]
  const [, width, height] = name.match(/(\d+)x(\d+)/) ?? []
  const initials = words
    .slice(0, 2)
    .map(word => word.charAt(0).toUpperCase())
    .join('')
  const shape = shapes.find(([kind]) => kind.test(name))?.[1] ?? `<text x="50" y="63">${initials}</text>`
  const isWide = /banner|background|bg|cover|poster|scene|shop|house/.test(name)
  return `<svg xmlns="http://www.w3.org/2000/svg"${width ? ` width="${width}" height="${height}"` : ''}>
<rect width="100%" height="100%" fill="${ground}"/>
<g fill="${ink}" font-family="sans-serif" font-size="38" font-weight="600" text-anchor="middle">${
    isWide ? landscape : `<svg viewBox="0 0 100 100" width="100%" height="100%">${shape}</svg>`
  }</g></svg>`
}
