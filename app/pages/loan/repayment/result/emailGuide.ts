import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { fromJson, ok_any, ok_str } from 'app/utils'
import { isIOS } from 'design-kit'
import { getLoadEmailGuideAddPop } from '../service'

/** The pop-up that asks for an e-mail address. The server defines all of it. */
export interface EmailGuide {
  title: string
  topIcon?: string
  message: string
  mainButtonText: string
  mainButtonIosLink?: string
  mainButtonAndroidLink?: string
  showAtBottom: boolean
}

const TO_PLAIN: [RegExp, string][] = [
  [/<br\s*\/?>|<\/p>/gi, '\n'],
  [/<[^>]*>/g, ''],
  [/&nbsp;/gi, ' '],
  [/&amp;/gi, '&'],
  [/&lt;/gi, '<'],
  [/&gt;/gi, '>'],
  [/&quot;/gi, '"'],
  [/&#39;/g, "'"],
  [/\n{3,}/g, '\n\n'],
]

export const htmlToPlainText = (html: string) =>
  TO_PLAIN.reduce((text, [pattern, plain]) => text.replace(pattern, plain), html).trim()

export function parseEmailGuideAddPop(raw: unknown): EmailGuide | null {
  const config = fromJson(raw)
  const content = fromJson(ok_any(config, 'content'))
  const text = (field: string) => ok_str(content, field)
  const guide = {
    title: text('title').trim(),
    topIcon: text('topIcon').trim() || undefined,
    message: htmlToPlainText(text('message')),
    mainButtonText: text('mainButtonText').trim(),
    mainButtonIosLink: text('mainButtonIosLink') || undefined,
    mainButtonAndroidLink: text('mainButtonAndroidLink') || undefined,
    showAtBottom: ok_any(content, 'showAtBottom') !== false,
  }
  return ok_str(config, 'type') === 'dialog_style_1' && guide.title && guide.mainButtonText ? guide : null
}

export const queryLoadEmailGuideAddPopOnce = () =>
  getLoadEmailGuideAddPop().then(
    ({ data }) => parseEmailGuideAddPop(data?.addition),
    () => null,
  )

/** Some links are percent-encoded as a whole. */
export function resolveMainButtonLink(guide: EmailGuide) {
  const link = (isIOS() ? guide.mainButtonIosLink : guide.mainButtonAndroidLink)?.trim() ?? ''
  try {
    return /^(https?|kovalo)%3A/i.test(link) ? decodeURIComponent(link) : link
  } catch {
    return link
  }
}

export function openMainButtonLink(guide: EmailGuide) {
  const link = resolveMainButtonLink(guide)
  // The web view treats an address as a path unless its scheme is in lower case.
  if (/^https?:\/\//i.test(link)) pageToWebView(link.replace(/^https?/i, scheme => scheme.toLowerCase()))
  else if (link) RNBridge.navigateToPage(link)
}
