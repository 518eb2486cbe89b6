import AsyncStorage from '@react-native-async-storage/async-storage'
import { fromJson, is_obj, type Json, ok_arr, ok_obj } from 'app/utils'
import { useEffect } from 'react'
import { create } from 'zustand'
import { queryAppMainConfig } from '../api/homeService'
import { isLoanBankAuthEnabledAsync } from '../bank/flags'
import { DEFAULT_THEME_CONFIG } from '../cards/theme/defaults'
import type { CardThemeToken, KingKongItem, LoanHomeAppearance } from '../shared/homeModel'

/** The look of the loan home, as the server defines it. */
export interface LoanHomeThemePayload {
  themeConfig: Record<LoanHomeAppearance, CardThemeToken[]>
  /** The cards of the entry row. */
  kingkongContentConfig: KingKongItem[]
  mainConfig: Json
}

/** The origin of a theme: Kovalo's back-end or the partner bank. */
type Domain = 'qb' | 'bank'

const DEFAULT_THEME_PAYLOAD: LoanHomeThemePayload = {
  themeConfig: DEFAULT_THEME_CONFIG,
  kingkongContentConfig: [],
  mainConfig: {},
}

const SCENES = {
  kingkongContentConfig: 'MAIN_LOAN_ACTIVITY_CONFIG',
  mainConfig: 'APP_MAIN_CONFIG_250715',
  themeConfig: 'MAIN_LOAN_STYLE_CONFIG_GT690',
}

export const buildThemeConfigRequest = () => ({ scenes: Object.values(SCENES) })

/** A section of the wrong type becomes empty; the half of a style section stays as it is in `held`. */
const toPayload = (sections: unknown, held?: LoanHomeThemePayload['themeConfig']): LoanHomeThemePayload => ({
  themeConfig: {
    light: ok_arr(sections, 'themeConfig.light', held?.light),
    dark: ok_arr(sections, 'themeConfig.dark', held?.dark),
  },
  kingkongContentConfig: ok_arr(sections, 'kingkongContentConfig'),
  mainConfig: ok_obj(sections, 'mainConfig'),
})

/** Each scene of the reply is a JSON text. A section that cannot be read is left out. */
function sectionsOf(data: Json) {
  const read = (scene: string) => (typeof data[scene] === 'string' ? fromJson(data[scene]) : undefined)
  const sections = Object.entries(SCENES).map(([section, scene]) => [section, read(scene)])
  return Object.fromEntries(sections.filter(([, value]) => value)) as Json
}

export const parseLoanHomeThemeResponse = (data: Json) => toPayload(sectionsOf(data))

export const THEME_PAYLOAD_KEY = '@LoanHome:ThemeConfig:payload'
export const THEME_VERSION_KEY = '@LoanHome:ThemeConfig:version'
export const THEME_DOMAIN_KEY = '@LoanHome:ThemeConfig:domain'

export const saveThemeCache = (payload: LoanHomeThemePayload, version: string, domain: Domain) =>
  AsyncStorage.setMany({
    [THEME_PAYLOAD_KEY]: JSON.stringify(payload),
    [THEME_VERSION_KEY]: version,
    [THEME_DOMAIN_KEY]: domain,
  })

export async function loadThemeCache() {
  const stored = await AsyncStorage.getMany([THEME_PAYLOAD_KEY, THEME_VERSION_KEY, THEME_DOMAIN_KEY])
  const payload = fromJson(stored[THEME_PAYLOAD_KEY])
  const domain = stored[THEME_DOMAIN_KEY]
  if (!is_obj(payload) || (domain !== 'qb' && domain !== 'bank')) return undefined
  return { payload: toPayload(payload), domain: domain as Domain, version: stored[THEME_VERSION_KEY] ?? '' }
}

/** Kept after the screen unmounts, so that the next visit starts with it. */
const useHolder = create<{ payload?: LoanHomeThemePayload; domain?: Domain }>(() => ({}))

const applyDefault = () => useHolder.setState({ payload: DEFAULT_THEME_PAYLOAD, domain: undefined })

/** Keeps the old value if the new one is equal: the cards then do not re-render. */
const newer = <T extends object>(next: T, last: T) => (JSON.stringify(next) !== JSON.stringify(last) ? next : last)

function apply(next: LoanHomeThemePayload, domain: Domain) {
  const last = useHolder.getState().payload ?? DEFAULT_THEME_PAYLOAD
  const payload = {
    themeConfig: {
      light: newer(next.themeConfig.light, last.themeConfig.light),
      dark: newer(next.themeConfig.dark, last.themeConfig.dark),
    },
    kingkongContentConfig: newer(next.kingkongContentConfig, last.kingkongContentConfig),
    mainConfig: newer(next.mainConfig, last.mainConfig),
  }
  useHolder.setState({ payload, domain })
  return payload
}

async function applyCache() {
  const cache = await loadThemeCache()
  // The server's theme may already have arrived.
  if (cache && !useHolder.getState().domain) apply(cache.payload, cache.domain)
}

async function applyServerTheme() {
  const domain = (await isLoanBankAuthEnabledAsync()) ? 'bank' : 'qb'
  const { data } = await queryAppMainConfig(buildThemeConfigRequest())
  // Icons that the server no longer sends are withdrawn; other sections then stay.
  const held = { ...useHolder.getState().payload, kingkongContentConfig: [] }
  const payload = toPayload({ ...held, ...sectionsOf(data ?? {}) }, held.themeConfig)
  await saveThemeCache(apply(payload, domain), 'network', domain)
}

/** After a failure the home keeps its current theme. */
const ignore = () => {}

/**
 * Uses the layer's own theme, then the stored one, then the server's, which loads as soon as `canAskServer` is true.
 */
export function useLoanHomeTheme(appearance: LoanHomeAppearance, canAskServer = true) {
  const held = useHolder(({ payload }) => payload)
  useEffect(() => {
    if (useHolder.getState().payload) return
    applyDefault()
    applyCache().catch(ignore)
  }, [])
  useEffect(() => {
    if (canAskServer) applyServerTheme().catch(ignore)
  }, [canAskServer])

  const { themeConfig, kingkongContentConfig, mainConfig } = held ?? DEFAULT_THEME_PAYLOAD
  return {
    theme: themeConfig[appearance],
    kingkongItems: kingkongContentConfig,
    mainConfig,
    loading: !held,
    refresh: applyDefault,
  }
}
