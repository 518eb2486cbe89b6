import { A_TO_Z, sectionsByLetter, sortByName } from 'app/utils'
import type { GiftCardOperatorData as Biller, GiftCardTagData } from './model'

const nameOf = ({ billerName }: Biller) => billerName

export const sortGiftCards = (list: Biller[]) => sortByName(list, nameOf)

export const buildGiftCardSections = (list: Biller[]) => sectionsByLetter(list, nameOf, [...A_TO_Z, '#'])

/** Searches names and short names, in upper or lower case. An empty query finds nothing. */
export function filterGiftCards(list: Biller[], query: string) {
  // An iPhone types ’ for the ' of names.
  const wanted = query.replaceAll('’', "'").trim().toLocaleLowerCase()
  if (!wanted) return []
  const matches = (name = '') => name.toLocaleLowerCase().includes(wanted)
  return sortGiftCards(list.filter(biller => matches(biller.billerName) || matches(biller.billerShortName)))
}

export const filterGiftCardsByTab = (list: Biller[], tabId: GiftCardTagData['tabId']) =>
  list.filter(({ tabIds }) => tabIds?.some(id => String(id) === String(tabId)))
