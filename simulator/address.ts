import { isMode, type Mode } from './backend/modes'

/** Every state of the simulator has a URL: `?page=RemitHome&platform=ios&isDarkMode=true&width=320`. */
export interface Address {
  page: string
  /** The name of one of the page's examples; empty for the default. */
  example: string
  backend: Mode
  /** The path of the only endpoint in this mode; empty for all. */
  only: string
  platform: 'android' | 'ios'
  isDarkMode: boolean
  width: number
  /** Only shows the phone's screen, in the whole window. */
  bare: boolean
  /** The page's start parameters. */
  params: Record<string, unknown>
}

/** Parses `true`, `12`, `{"a":1}` and `"12"` as JSON. A text that this would change (007, long numbers) stays text. */
function readValue(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'number' && String(value) !== text ? text : value
  } catch {
    return text
  }
}

const writeValue = (value: unknown) =>
  typeof value === 'string' && readValue(value) === value ? value : JSON.stringify(value)

export function readAddress(search: string): Address {
  const {
    page = '',
    example = '',
    backend,
    only = '',
    platform,
    isDarkMode,
    width,
    bare,
    ...params
  } = Object.fromEntries(new URLSearchParams(search))
  return {
    page,
    example,
    backend: isMode(backend) ? backend : 'normal',
    only,
    platform: platform === 'ios' ? 'ios' : 'android',
    isDarkMode: isDarkMode === 'true',
    width: Number(width) || 360,
    bare: bare === '1',
    params: Object.fromEntries(Object.entries(params).map(([key, text]) => [key, readValue(text)])),
  }
}

export function writeAddress({
  page,
  example,
  backend,
  only,
  platform,
  isDarkMode,
  width,
  bare,
  params,
}: Address): string {
  const pairs = new URLSearchParams({ page })
  if (example) pairs.set('example', example)
  if (backend !== 'normal') pairs.set('backend', backend)
  if (only) pairs.set('only', only)
  if (platform === 'ios') pairs.set('platform', platform)
  if (isDarkMode) pairs.set('isDarkMode', 'true')
  if (width !== 360) pairs.set('width', String(width))
  for (const [key, value] of Object.entries(params)) pairs.set(key, writeValue(value))
  if (bare) pairs.set('bare', '1')
  return `?${pairs}`
}
