import type { Bank } from './service'

export const LETTERS = ['#', ...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

export interface BankSection {
  /** A letter of the index. */
  title: string
  data: Bank[]
}

const nameOf = ({ bankName }: Bank) => bankName ?? ''

/** The banks whose name contains the text, in any letter case. */
export function searchBanks(banks: Bank[], text: string): Bank[] {
  const query = text.trim().toUpperCase()
  return query ? banks.filter(bank => nameOf(bank).toUpperCase().includes(query)) : banks
}

/** Names that begin with no plain letter stand under "#". */
export function getSectionLetter(bank: Bank): string {
  const first = nameOf(bank).trim().charAt(0).toUpperCase()
  return /^[A-Z]$/.test(first) ? first : '#'
}

/** The banks by name, under the letters that have any. */
export function buildSections(banks: Bank[]): BankSection[] {
  const sorted = [...banks].sort((a, b) => nameOf(a).localeCompare(nameOf(b), undefined, { sensitivity: 'base' }))
  return LETTERS.map(title => ({ title, data: sorted.filter(bank => getSectionLetter(bank) === title) })).filter(
    ({ data }) => data.length > 0,
  )
}

export const bankKey = ({ bankCode, bankName }: Bank, position: number) => bankCode || bankName || `bank-${position}`
