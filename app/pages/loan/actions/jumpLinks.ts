import { isIOS } from 'design-kit'

/** Parsers for the links that the server sets on cards, entries and alerts. */

const decode = (text: string) => decodeURIComponent(text.replace(/\+/g, ' '))

/** Parses a form-encoded query text. Returns undefined when it is empty or cannot be decoded. */
export function parseJumpParams(text: string | null | undefined): Record<string, string> | undefined {
  if (!text) return undefined
  const pairs = text.replace(/^\?/, '').split('&').filter(Boolean)
  try {
    return Object.fromEntries(
      pairs.map(pair => {
        const [name = '', ...value] = pair.split('=')
        return [decode(name), decode(value.join('='))]
      }),
    )
  } catch {
    return undefined
  }
}

/** "12" becomes a number. "007" and "1.0" stay texts, because a number would lose digits. */
const typed = (text: string) => (Number.isFinite(Number(text)) && String(Number(text)) === text ? Number(text) : text)

/** The screen of this layer that a host link names, with its parameters; `{}` when it names none. */
export function parseRnModuleLink(link: string | null | undefined): {
  moduleName?: string
  params?: Record<string, string | number>
} {
  if (!link?.includes('rn_module_name=')) return {}
  const { rn_module_name: name, ...pairs } = parseJumpParams(link.slice(link.indexOf('?') + 1)) ?? {}
  if (!name?.trim()) return {}
  const params = Object.fromEntries(Object.entries(pairs).map(([key, value]) => [key, typed(value)]))
  return { moduleName: name.trim(), params }
}

export interface PlatformLinks {
  iosLink?: string
  androidLink?: string
  jumpPath?: string
}

/** The link for this phone's platform. Android can also open the iOS link; iOS cannot open Android's. */
export const pickPlatformLink = ({ iosLink, androidLink, jumpPath }: PlatformLinks) =>
  (isIOS() ? [iosLink, jumpPath] : [androidLink, jumpPath, iosLink]).map(link => link?.trim()).find(Boolean)

/** Whichever of two links is for this platform, trimmed; an empty text when it is missing. */
export const onThisPhone = (ios: string | undefined, android: string | undefined) =>
  (isIOS() ? ios : android)?.trim() ?? ''
