/*
 * Turns an agreement template into a finished page. The template is fetched if its source is a web
 * address and taken as it stands otherwise; then the caller's parameters fill it, and today's date
 * fills the date blanks that are left. Filling is plain text replacement, so a blank without a
 * parameter stays visible in the page. A failed fetch or an empty source rejects, and the caller
 * decides what to show instead.
 */
import RNBridge from 'app/bridge'
import { is_obj } from 'app/utils'
import dayjs from 'dayjs'
import { Platform } from 'react-native'
import { plainRequest } from './plainHttp'

/** Fills the template of an agreement on the phone. Its blanks look like `{{ name }}`. */

export type TemplateParams = Record<string, unknown> | null

export const ACCEPTS_HTML = { Accept: 'text/html,application/xhtml+xml,application/xml;q=0.9,*/*;q=0.8' }

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/**
 * Null and undefined become an empty text, while 0 and false are printed.
 */
const escapeHtml = (value: unknown) => String(value ?? '').replace(/[&<>"']/g, sign => ENTITIES[sign] ?? sign)

export function applyTemplateParams(html: string, params?: TemplateParams) {
  if (!is_obj(params)) return html
  // Each parameter passes over the result of the one before, and replaces every blank of its name.
  return Object.entries(params).reduce((text, [name, value]) => {
    // The name is escaped, as a dot in it would otherwise match any character.
    const blank = new RegExp(`\\{\\{\\s*${name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}\\s*\\}\\}`, 'g')
    // A function as the replacement keeps a `$` in the value literal; a plain string would have
    // `$$` shortened to `$`.
    return text.replace(blank, () => escapeHtml(value))
  }, html)
}

/** Minutes ahead of UTC. */
const COUNTRY_OFFSETS: Record<string, number> = { NG: 60, GH: 0, AO: 60, UG: 180, TZ: 180, KE: 180 }

/** Dates the agreement with today in the member's country. */
export function applyFixedAgreementPlaceholders(html: string) {
  const offset = COUNTRY_OFFSETS[(RNBridge.getCountryLocale() || 'NG').toUpperCase()] ?? 60
  // The time is shifted by the offset and then read with the UTC getters, so the phone's own time
  // zone plays no part.
  const today = new Date(Date.now() + offset * 60_000)
  const day = today.getUTCDate()
  // The first of the month in local time is formatted, so no time zone can push it into a
  // neighbouring month. UTC month 1 gives "February".
  const month = dayjs(new Date(2000, today.getUTCMonth())).format('MMMM')
  return applyTemplateParams(html, { initialDate: day, addendumDate: day, month })
}

/**
 * The order matters: an `initialDate` among the parameters wins, because its blank is gone before
 * the dates are filled in.
 */
export const fillTemplate = (template: string, params?: TemplateParams) =>
  applyFixedAgreementPlaceholders(applyTemplateParams(template, params))

export const isHttpOrHttpsUrl = (text: string) => /^https?:\/\//i.test(text.trim())

/**
 * Cuts the query and the file name off, so that relative links in the page can resolve: the path
 * `/agreements/a.html?x=1` becomes `/agreements/`, and a missing path becomes `/`. Text without a
 * scheme and host is returned unchanged.
 */
export function getDirectoryBaseUrl(address: string) {
  const [, origin, path = ''] = address.trim().match(/^([a-z][\w+.-]*:\/\/[^/?#]+)([^?#]*)/i) ?? []
  return origin ? origin.toLowerCase() + (path.slice(0, path.lastIndexOf('/') + 1) || '/') : address
}

export async function fetchRemoteLoanAgreementHtml(address: string) {
  const agent = `Mozilla/5.0 (Linux; Android ${Platform.Version || '12'}; Mobile) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0.0.0 Mobile Safari/537.36 Kovalo`
  const { ok, status, statusText, body } = await plainRequest(address, {
    headers: { ...ACCEPTS_HTML, 'User-Agent': agent },
  })
  if (!ok) throw new Error(`HTTP ${status}${statusText ? ` ${statusText}` : ''}`)
  return body
}

/** `templateUrl` is the template's address, or the template itself. */
export async function buildFinalLoanAgreementHtml(source: { templateUrl?: string; templateParams?: TemplateParams }) {
  const template = String(source.templateUrl ?? '').trim()
  if (!template) throw new Error('buildFinalLoanAgreementHtml: empty templateUrl')
  const isRemote = isHttpOrHttpsUrl(template)
  return {
    html: fillTemplate(isRemote ? await fetchRemoteLoanAgreementHtml(template) : template, source.templateParams),
    baseUrl: isRemote ? getDirectoryBaseUrl(template) : undefined,
  }
}
