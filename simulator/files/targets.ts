/** Icons for saving goals: lines on a square of 24, each in its own colour. */
const goals: Record<string, [hue: number, shape: string]> = {
  rent: [258, 'M5.5 12L12 6l6.5 6M7.5 10.5V18h9v-7.5M10.7 18v-4h2.6v4'],
  gadget: [214, 'M8.5 5.5h7v13h-7zM11.3 16.3h1.4'],
  festival: [340, 'M6.5 11.5h11V18h-11zM5.5 9h13v2.5h-13zM12 9v9M12 9c-4 0-4-4-2-3.5S12 9 12 9s0-3 2-3.5S16 9 12 9'],
  education: [158, 'M4.5 10.5L12 7l7.5 3.5L12 14zM8 12.3V16c2 1.8 6 1.8 8 0v-3.7M19.5 10.5V14'],
  travel: [190, 'M6 9.5h12V17H6zM10 9.5V7h4v2.5M9 9.5V17M15 9.5V17'],
  business: [28, 'M7 12v6h10v-6M5.5 11.5L7 6.5h10l1.5 5zM10.5 18v-3.5h3V18'],
  emergency: [4, 'M5.5 12a6.5 6 0 0 1 13 0zM12 12v5a1.5 1.5 0 0 1-3 0'],
  wedding: [310, 'M12 18c-9-5.5-6.5-13 0-9c6.5-4 9 3.5 0 9z'],
  car: [140, 'M5.5 16v-4l2-4.5h9l2 4.5v4zM5.5 12h13M7.5 16v1.5M16.5 16v1.5'],
}

/**
 * The opacity applies to each hill separately, so the ground looks darker where they overlap.
 * Without a fixed ratio, the hills stretch to the full width of the page.
 */
const HILLS =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 119" preserveAspectRatio="none" fill="#1BC286" fill-opacity=".1"><path d="M0 50q90-60 190 10t170-10v69H0z"/><path d="M0 95q110-50 210-10t150-10v44H0z"/></svg>'

/** "…/targets/rent.png", and the picture at the bottom of the page for new savers. */
export function drawTarget(path: string): string | undefined {
  // Hyphens are allowed for the sake of "new-user-foot". Without a match the name is empty and the
  // result is undefined.
  const [, name = ''] = path.match(/\/targets\/([\w-]+)\.png$/) ?? []
  if (name === 'new-user-foot') return HILLS
  if (!goals[name]) return undefined
  const [hue, shape] = goals[name]
  // The order matters: ground, two pale circles cropped by the corners, then the lines on top. For
  // "rent" the ground is hsl(258 70% 62%) and its house is drawn in white.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><rect width="24" height="24" fill="hsl(${hue} 70% 62%)"/><circle cx="21" cy="2" r="9" fill="#FFF" opacity=".14"/><circle cx="1" cy="24" r="7" fill="#FFF" opacity=".1"/><path d="${shape}" fill="none" stroke="#FFF" stroke-width="1.1" stroke-linejoin="round" stroke-linecap="round"/></svg>`
}
