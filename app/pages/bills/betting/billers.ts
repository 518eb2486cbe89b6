import type { BettingBiller, BettingBillerLists } from './service'

export const getBillerDisplayName = ({ shortName, abbreviatedName, billerName }: BettingBiller) =>
  shortName || abbreviatedName || billerName || ''

export const getBillerLogoUri = ({ billerIcon, institutionLogo }: BettingBiller) => billerIcon || institutionLogo || ''

export const getBillerLabelUrl = (biller: BettingBiller) =>
  biller.billerLabelDarkPicture || biller.billerLabelPicture || biller.billerLable || ''

/** A site that says nothing of its status takes deposits. */
export const isUnavailable = ({ status }: BettingBiller) => status != null && status !== 1

const nameHas = (query: string, name = '') => name.toUpperCase().includes(query)

/** A row is one site of the list, or all sites of a grid. */
export interface BillerSection {
  title: string
  layout: 'recommended' | 'history' | 'list'
  data: BettingBiller[][]
}

/** What the list of sites shows; a search goes through all sites by their full and short names. */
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
