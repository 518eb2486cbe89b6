export { INITIAL_ADDRESS_DATA } from '../record'

/**
 * The first three codes each point to one level, which is cleared when a save is refused with
 * them. The last two have a default text but no level, so they clear nothing.
 */
export const ADDRESS_ERROR_CODES = {
  STATE_VALIDATION_FAILED: '50100039',
  LGA_VALIDATION_FAILED: '50100040',
  AREA_VALIDATION_FAILED: '50100041',
  ADDRESS_DETAIL_EMPTY: '50100042',
  ADDRESS_INCOMPLETE: '50100043',
} as const

/**
 * The keys are typed as plain strings because the code comes from an event as text. An unknown
 * code gives undefined, and the lookup then goes on to the shared messages.
 */
export const DEFAULT_ERROR_MESSAGES: Record<string, string | undefined> = {
  [ADDRESS_ERROR_CODES.STATE_VALIDATION_FAILED]: 'State validation failed, please check your input.',
  [ADDRESS_ERROR_CODES.LGA_VALIDATION_FAILED]: 'Local Government Area validation failed, please check your input.',
  [ADDRESS_ERROR_CODES.AREA_VALIDATION_FAILED]: 'Area validation failed, please check your input.',
  [ADDRESS_ERROR_CODES.ADDRESS_DETAIL_EMPTY]: 'Please enter address details.',
  [ADDRESS_ERROR_CODES.ADDRESS_INCOMPLETE]: 'Please complete all address fields.',
}

export const DEFAULT_LABELS = {
  STATE: 'State',
  LGA: 'Local Government Area',
  AREA: 'Area',
  ADDRESS_DETAIL: 'Address Details',
} as const

export const DEFAULT_PLACEHOLDERS = {
  SELECT: 'Select the most appropriate option',
  ADDRESS_DETAIL: 'e.g. 32, Kolawole Street',
} as const

/** The levels of the area tree, from the top. Note that the back-end calls the second "area" and the third "lga". */
export const LEVELS = {
  state: { label: DEFAULT_LABELS.STATE, name: 'stateName', code: 'stateCode' },
  lga: { label: DEFAULT_LABELS.LGA, name: 'areaName', code: 'areaCode' },
  area: { label: DEFAULT_LABELS.AREA, name: 'lgaName', code: 'lgaCode' },
} as const

export type Level = keyof typeof LEVELS

/**
 * Follows the order in which LEVELS is written, so moving an entry there changes what `emptyFrom`
 * clears. For 'lga' the slice starts at index 1 and leaves 'lga' and 'area'; for 'area' it leaves
 * that level alone.
 */
const LEVEL_ORDER = Object.keys(LEVELS) as Level[]

/** Empty texts for a level and those below it. */
export const emptyFrom = (level: Level) =>
  Object.fromEntries(
    LEVEL_ORDER.slice(LEVEL_ORDER.indexOf(level)).flatMap(below => [
      [LEVELS[below].name, ''],
      [LEVELS[below].code, ''],
    ]),
  )
