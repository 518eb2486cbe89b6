/*
 * Holds the search text and runs `onSearch` for it after a pause. A text below `minSearchLength`,
 * or a missing `onSearch`, gives no results and no search.
 */
import { useLoad } from 'app/request'
import { useState } from 'react'
import type { Category } from './model'

export interface SearchProps {
  onSearch?: (text: string) => Promise<Category[] | undefined>
  minSearchLength?: number
  /** In ms. */
  searchDebounceDelay?: number
}

const NONE: Category[] = []

/** Searches when the user stops typing. Ignores results for an earlier text. */
export function useSearch({ onSearch, minSearchLength = 3, searchDebounceDelay = 300 }: SearchProps) {
  const [searchText, setSearchText] = useState('')
  const [showToast, setShowToast] = useState(false)
  const [asked, setAsked] = useState<string>()
  const enabled = !!onSearch && searchText.length >= minSearchLength

  async function ask() {
    // Noted when a search starts, so `isSearching` is not true for a text that was never sent.
    setAsked(searchText)
    // A failed search counts as an empty one, so it shows the same message as a miss.
    const found = await onSearch?.(searchText).catch(() => undefined)
    return Array.isArray(found) ? found : NONE
  }
  const search = useLoad(ask, {
    key: searchText,
    enabled,
    delay: searchDebounceDelay,
    keepsPrevious: true,
    onData: found => setShowToast(found.length === 0),
  })

  return {
    searchText,
    searchResults: (enabled && search.data) || NONE,
    isSearching: enabled && search.isLoading && asked === searchText,
    /** Nothing was found. */
    showToast,
    setShowToast,
    handleSearchTextChange: setSearchText,
    handleClearSearch: () => setSearchText(''),
  }
}
