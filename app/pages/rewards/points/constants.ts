/** `key` is shown, `value` sent; 0 filters nothing. */
export type FilterOption = { key: string; value: number }

// UNCONFIRMED(back-end): the values of both filters.
export const ALL_FLOWS: FilterOption = { key: 'All Records', value: 0 }
/**
 * Lists the ALL_FLOWS object itself, not a copy, because Filters marks the selected option by
 * identity.
 */
export const FLOW_TYPES: FilterOption[] = [
  ALL_FLOWS,
  { key: 'Earned', value: 1 },
  { key: 'Used', value: 2 },
  { key: 'Expired', value: 3 },
]

export const ALL_CATEGORIES: FilterOption = { key: 'All Categories', value: 0 }
/**
 * Only the option's number is sent, without its group, so values must be unique across groups.
 * Titles serve as React keys and must differ too.
 */
export const CATEGORIES: { title: string; data: FilterOption[] }[] = [
  { title: 'All', data: [ALL_CATEGORIES] },
  {
    title: 'Bills',
    data: [
      { key: 'Airtime', value: 1 },
      { key: 'Data', value: 2 },
      { key: 'Electricity', value: 3 },
      { key: 'TV', value: 4 },
      { key: 'Betting', value: 5 },
    ],
  },
  {
    title: 'Others',
    data: [
      { key: 'Transfer', value: 6 },
      { key: 'Check-in', value: 7 },
    ],
  },
]

/**
 * The earliest date that the month picker offers.
 */
export const FIRST_MONTH = '2018-05-01'
