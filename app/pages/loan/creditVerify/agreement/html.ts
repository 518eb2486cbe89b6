/** The markup of an agreement comes from the back-end, and is never trusted. */

const BANNED = 'script|iframe|object|embed|link|meta'

/**
 * The order matters. Whole elements go first, together with what they contain, and then opening
 * tags that have no closing partner. After that come event attributes such as onclick, and last
 * the quoted javascript: addresses, which become "#".
 */
const cleanOnce = (html: string) =>
  html
    .replace(new RegExp(`<\\s*(${BANNED})\\b[\\s\\S]*?<\\s*/\\s*\\1\\s*>`, 'gi'), '')
    .replace(new RegExp(`<\\s*(${BANNED})\\b[^>]*(>|$)`, 'gi'), '')
    .replace(/\son\w+\s*=\s*("[^"]*"|'[^']*'|[^\s>]*)/gi, '')
    .replace(/(href|src)\s*=\s*("javascript:[^"]*"|'javascript:[^']*')/gi, '$1="#"')

/** Removing a tag can join its neighbours into a new one, so this repeats until nothing changes. */
export function sanitizeHtml(html?: string) {
  // For example, '<ifr<meta>ame>' becomes '<iframe>' in the first pass and '' in the second, and a
  // third finds nothing to change. The loop ends because every replacement makes the text shorter.
  // Missing markup gives an empty string.
  let text = html ?? ''
  for (let cleaned = cleanOnce(text); cleaned !== text; cleaned = cleanOnce(text)) text = cleaned
  return text
}

/**
 * The web view recognizes the app's own links by this prefix, so each address in `AGREEMENT_LINK`
 * has to start with it.
 */
export const LINK_SCHEME = 'qbagreement://'

export const AGREEMENT_LINK = {
  MANDATE: 'qbagreement://deduction-agreement',
  BANK_TERMS: 'qbagreement://velto-bank-tc',
  PRIVACY: 'qbagreement://velto-privacy-policy',
}

/**
 * The class has to match the rule in `buildAgreementHtml`, or the link takes the plain text color.
 * The markup is cleaned after the links are injected, so an anchor must not contain anything that
 * `cleanOnce` removes.
 */
const anchor = (link: string, text: string) => `<a class="debit-mandate-link" href="${link}">${text}</a>`

/**
 * The commas sit inside the link texts, so one mention of the mandate reads as a list of three
 * links. `injectAgreementLinks` splits off the tags and replaces only in the text between them,
 * which leaves attributes intact. This string serves as a replacement pattern there, so a dollar
 * sign in it could be read as a special code.
 */
const ANCHORS =
  anchor(AGREEMENT_LINK.MANDATE, 'Automatic Debit Mandate, ') +
  anchor(AGREEMENT_LINK.BANK_TERMS, 'Velto Bank Terms and Conditions, ') +
  anchor(AGREEMENT_LINK.PRIVACY, 'Velto Privacy Policy')

/** The card's terms mention the mandate: this links it, and the partner bank's documents. */
export const injectAgreementLinks = (html: string) =>
  html
    .split(/(<[^>]*>)/)
    .map(piece => (piece.startsWith('<') ? piece : piece.replace(/Automatic Debit Mandate/gi, ANCHORS)))
    .join('')

/**
 * The page hides horizontal overflow, so a long word that did not break would be cut off at the
 * edge.
 */
const BREAK_WORDS = 'word-wrap: break-word; overflow-wrap: break-word;'

/** A page that runs no scripts, and loads only pictures and fonts. */
export const buildAgreementHtml = (content: string, textColor: string, linkColor: string) => `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; img-src https: data:; font-src https: data:;">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1.0">
<style>
html, body { margin: 0; padding: 0; width: 100%; max-width: 100%; background: transparent; overflow-x: hidden; ${BREAK_WORDS} }
#agreement-content { padding: 8px; box-sizing: border-box; width: 100%; max-width: 100%; ${BREAK_WORDS} }
* { font-family: "Times New Roman", "Noto Serif", serif; color: ${textColor}; }
img { max-width: 100%; height: auto; }
h1 { font-size: 22px; }
h2 { font-size: 16px; }
h3 { font-size: 14px; }
ul, ol { padding-left: 14px; }
li { font-size: 14px; margin-bottom: 6px; }
p { font-size: 14px; line-height: 1.3; }
table, th, td { border: 1px solid ${textColor}; font-size: 14px; padding: 4px; width: auto !important; max-width: 100% !important; ${BREAK_WORDS} }
table { width: 100% !important; max-width: 100% !important; table-layout: fixed !important; border-collapse: collapse; }
body, p, div, span, h3, img { user-select: none; -webkit-user-select: none; -webkit-touch-callout: none; }
a.debit-mandate-link { color: ${linkColor} !important; text-decoration: underline; }
</style>
</head>
<body><div id="agreement-content">${content}</div></body>
</html>`
