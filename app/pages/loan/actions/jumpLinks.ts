import { isIOS } from 'design-kit'

/** The links that the server sets on cards, entries and alerts. */

const decode = (text: string) => decodeURIComponent(text.replace(/\+/g, ' '))

/** The pairs of a query text, form-decoded. Nothing when the text is empty or cannot be decoded. */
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

/** "12" is a number; "007" and "1.0" are texts, as something would be lost. */
const typed = (text: string) => (Number.isFinite(Number(text)) && String(Number(text)) === text ? Number(text) : text)

/** The screen of this layer that a link of the host names, with its parameters. Empty when it names none. */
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

/** The link for this phone. Android makes do with that of iOS; the other way round it would open nothing. */
export const pickPlatformLink = ({ iosLink, androidLink, jumpPath }: PlatformLinks) =>
  (isIOS() ? [iosLink, jumpPath] : [androidLink, jumpPath, iosLink]).map(link => link?.trim()).find(Boolean)

/** Of two links, the one for this phone, trimmed; empty when it is missing. */
export const onThisPhone = (ios: string | undefined, android: string | undefined) =>
  (isIOS() ? ios : android)?.trim() ?? ''
