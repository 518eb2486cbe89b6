import type { SecurityPageItem, StateOption } from '../model'

export const MAX_STATES = 6

export const getStateKey = ({ stateIsoCode, stateName }: StateOption) => stateIsoCode || stateName || ''

export const includesState = (states: StateOption[], state: StateOption) =>
  states.some(other => getStateKey(other) === getStateKey(state))

export const withoutState = (states: StateOption[], state: StateOption) =>
  states.filter(other => getStateKey(other) !== getStateKey(state))

export const areSameStates = (some: StateOption[], others: StateOption[]) =>
  some.length === others.length && some.every(state => includesState(others, state))

/** The allowed states, which the server gives by name. One that is not on offer stays, with its name as its code. */
export const resolveSelectedFromPage = (item: SecurityPageItem | undefined, states: StateOption[]): StateOption[] =>
  (item?.operatorContent ?? [])
    .map(name => name?.trim())
    .filter(Boolean)
    .map(
      name =>
        states.find(({ stateName }) => stateName?.toLowerCase() === name.toLowerCase()) ?? {
          stateName: name,
          stateIsoCode: name,
        },
    )

export const buildConfigData = (states: StateOption[]) => ({
  states: states.map(({ stateName, stateIsoCode }) => ({ stateName, stateIsoCode })),
})

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ', '#']

/** The states that have a name, by their first letter; "#" holds those that begin otherwise. */
export function groupStates(states: StateOption[]) {
  const nameOf = ({ stateName = '' }: StateOption) => stateName.trim()
  const letterOf = (state: StateOption) => /^[A-Z]/.exec(nameOf(state).toUpperCase())?.[0] ?? '#'
  const sorted = states.filter(nameOf).sort((one, other) => nameOf(one).localeCompare(nameOf(other)))
  const groups = LETTERS.map(letter => ({ letter, states: sorted.filter(state => letterOf(state) === letter) }))
  return groups.filter(group => group.states.length > 0)
}

export const hasVisibleRichText = (text: string | undefined) =>
  !!text
    ?.replace(/&nbsp;|&#160;/gi, '')
    .replace(/<[^>]*>/g, '')
    .trim()
