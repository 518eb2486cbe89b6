import { A_TO_Z, sectionsByLetter } from 'app/utils'
import type { Bank } from './service'

export const LETTERS = ['#', ...A_TO_Z]

interface BankSection {
  /** A letter of the index. */
  title: string
  data: Bank[]
}

const nameOf = ({ bankName }: Bank) => bankName ?? ''

/** The banks whose name contains the text, in upper or lower case. */
export function searchBanks(banks: Bank[], text: string): Bank[] {
  const query = text.trim().toUpperCase()
  return query ? banks.filter(bank => nameOf(bank).toUpperCase().includes(query)) : banks
}

/** The banks in alphabetical order, by first letter. */
export const buildSections = (banks: Bank[]): BankSection[] => sectionsByLetter(banks, nameOf, LETTERS)

export const bankKey = ({ bankCode, bankName }: Bank, position: number) => bankCode || bankName || `bank-${position}`
