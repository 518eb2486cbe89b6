import { A_TO_Z, sectionsByLetter } from 'app/utils'
import type { SecurityPageItem, StateOption } from '../model'

export const MAX_STATES = 6

export const getStateKey = ({ stateIsoCode, stateName }: StateOption) => stateIsoCode || stateName || ''

export const includesState = (states: StateOption[], state: StateOption) =>
  states.some(other => getStateKey(other) === getStateKey(state))

export const withoutState = (states: StateOption[], state: StateOption) =>
  states.filter(other => getStateKey(other) !== getStateKey(state))

export const areSameStates = (some: StateOption[], others: StateOption[]) =>
  some.length === others.length && some.every(state => includesState(others, state))

/**
 * The allowed states, which the server sends by name. One that is no longer available stays, with its name as its code.
 */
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

/** The states that have a name, by their first letter. All others are under "#". */
export function groupStates(states: StateOption[]) {
  const nameOf = ({ stateName = '' }: StateOption) => stateName.trim()
  const sections = sectionsByLetter(states.filter(nameOf), nameOf, [...A_TO_Z, '#'])
  return sections.map(({ title, data }) => ({ letter: title, states: data }))
}

export const hasVisibleRichText = (text: string | undefined) =>
  !!text
    ?.replace(/&nbsp;|&#160;/gi, '')
    .replace(/<[^>]*>/g, '')
    .trim()
