/** Icons for categories of expenses and income: lines on a square of 24, each in its own colour. */
const categories: Record<string, [hue: number, shape: string]> = {
  salary: [258, '<path d="M5.5 9h13v9.5h-13zM9.5 9V6.5h5V9M5.5 13h13"/>'],
  'transfer-in': [158, '<path d="M16.5 7.5l-9 9M7.5 9.5v7h7"/>'],
  'transfer-out': [214, '<path d="M7.5 16.5l9-9M9.5 7.5h7v7"/>'],
  savings: [38, '<path d="M6.5 8.5c0-2 11-2 11 0s-11 2-11 0zM6.5 8.5V16c0 2 11 2 11 0V8.5M6.5 12.2c0 2 11 2 11 0"/>'],
  refund: [190, '<path d="M9 6.5L5.5 10 9 13.5M5.5 10H14a3.8 3.8 0 0 1 0 7.6h-3"/>'],
  market: [12, '<path d="M5 10.5h14l-1.8 8H6.8zM8.5 10.5l2.5-5M15.5 10.5l-2.5-5"/>'],
  electricity: [45, '<path d="M13 5l-6 8.2h4.5L11 19l6-8.2h-4.5z"/>'],
  airtime: [282, '<path d="M8.5 5h7v14h-7zM11.3 16.5h1.4"/>'],
  betting: [140, '<circle cx="12" cy="12" r="7"/><path d="M12 9l3 2.2-1.1 3.5h-3.8L9 11.2z"/>'],
  goal: [340, '<circle cx="12" cy="12" r="7"/><circle cx="12" cy="12" r="3"/>'],
  transport: [28, '<path d="M6 15.5v-6a3 3 0 0 1 3-3h6.5l2.5 5.5v3.5zM6 12h12M12 6.5V12M8.5 15.5v2M15.5 15.5v2"/>'],
}

/** "…/categories/market.png", and "market-dark.png" for dark pages. */
export function drawCategory(path: string): string | undefined {
  // The name is matched lazily so that a final "-dark" goes to its own group: "market-dark.png"
  // gives "market" and "-dark", where a greedy match would take both as the name. Without a match
  // the name is empty and finds no category.
  const [, name = '', dark] = path.match(/\/categories\/([\w-]+?)(-dark)?\.png$/) ?? []
  const category = categories[name]
  if (!category) return undefined
  const [hue, shape] = category
  // Saturation and lightness, to be put after the hue. Market, with hue 12, gets a ground of
  // hsl(12 80% 92%) under ink of hsl(12 55% 42%); for dark pages the ground turns dark and the ink
  // light.
  const [ground, ink] = dark ? ['35% 24%', '75% 76%'] : ['80% 92%', '55% 42%']
  // The shapes inherit the stroke and the empty fill from the svg element. The ground has to
  // switch its stroke off, or it would get a coloured border.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="hsl(${hue} ${ink})" stroke-width="1.6" stroke-linejoin="round" stroke-linecap="round"><rect width="24" height="24" stroke="none" fill="hsl(${hue} ${ground})"/>${shape}</svg>`
}
