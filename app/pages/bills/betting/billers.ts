import { listIn } from 'app/request'
import type { BettingBiller, BettingBillerLists } from './service'

export const getBillerDisplayName = ({ shortName, abbreviatedName, billerName }: BettingBiller) =>
  shortName || abbreviatedName || billerName || ''

export const getBillerLogoUri = ({ billerIcon, institutionLogo }: BettingBiller) => billerIcon || institutionLogo || ''

export const getBillerLabelUrl = (biller: BettingBiller) =>
  biller.billerLabelDarkPicture || biller.billerLabelPicture || biller.billerLable || ''

/** A site without a status accepts deposits. */
export const isUnavailable = ({ status }: BettingBiller) => status != null && status !== 1

const nameHas = (query: string, name = '') => name.toUpperCase().includes(query)

/** The lists of a reply. A list that is neither of the two special ones is that of all sites. */
export function listsIn(data: BettingBiller[] | BettingBillerLists): BettingBillerLists {
  if (Array.isArray(data)) return { allBillers: data }
  const { recommendBillers, historyBillers, ...others } = data
  const allBillers = listIn(others, 'allBillers')
  if (!recommendBillers && !historyBillers && !allBillers) throw new Error('The reply has no sites')
  return { recommendBillers, historyBillers, allBillers }
}

/** A row is one site in a list, or all sites in a grid. */
export interface BillerSection {
  title: string
  layout: 'recommended' | 'history' | 'list'
  data: BettingBiller[][]
}

/** The sections of the list. A search looks at the full and short names of all sites. */
export function sectionsOf({ recommendBillers, historyBillers, allBillers }: BettingBillerLists, search: string) {
  const query = search.trim().toUpperCase()
  const billers = (allBillers ?? []).filter(
    ({ billerName, shortName }) => nameHas(query, billerName) || nameHas(query, shortName),
  )
  const grid = (list?: BettingBiller[]) => (list?.length && !query ? [list] : [])
  const sections: BillerSection[] = [
    { title: 'Recommend Billers', layout: 'recommended', data: grid(recommendBillers) },
    { title: 'Betting History', layout: 'history', data: grid(historyBillers) },
    { title: 'Billers', layout: 'list', data: billers.map(biller => [biller]) },
  ]
  return { isSearch: query !== '', sections: sections.filter(({ data }) => data.length > 0) }
}
